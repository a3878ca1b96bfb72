// The texts by the fire.

/** On the lost present: "for the cat". */
export const FOR = '给喵';
/** Below the first photo: "I am slim". */
export const POSES = '我很瘦';
/** Below the second photo: "oops". */
export const OOPS = '哎呀';
/** Below the last photo: "family photo". */
export const FAMILY = '全家福';
