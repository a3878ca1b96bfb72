// The texts in the shed.

/** On the bag: "melon seeds". */
export const SEEDS = '瓜子';
/** On the sock, in the handwriting of an old man: "no money". */
export const SOCK_TAG = '没有钱';
/** Grandma at the window: "Where is the money?" */
export const ASKS = '钱呢？';
/** Grandma at the end: "How well the door is repaired!" */
export const PRAISES = '门修得真好！';
/** Grandpa, at the end: "Shh ..." */
export const HUSHES = '嘘……';
