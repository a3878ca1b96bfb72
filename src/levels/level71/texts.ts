// What is written in the shed.

/** On the bag: "melon". */
export const SEEDS = '瓜子';
/** On the sock, in an old man's hand: "nothing in here". */
export const SOCK_TAG = '没有钱';
/** Who looks in at the window: "Where has the money gone?", and later "How well you have mended the door!" */
export const ASKS = '钱呢？';
export const PRAISES = '门修得真好！';
/** And whose money it is: "hush!" */
export const HUSHES = '嘘……';
