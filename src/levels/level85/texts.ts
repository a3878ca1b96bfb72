// What is written by the fire.

/** On the present that has been lost for years: "for the cat". */
export const FOR = '给喵';
/** Below the photographs: "before", and what he had not meant to show: "oh!" */
export const POSES = '我很瘦';
export const OOPS = '哎呀';
/** Below the last one: "the whole family". */
export const FAMILY = '全家福';
