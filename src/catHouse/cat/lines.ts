// Remarks of the cat that are not in the data tables.

export const THANKS = ['给我的？谢谢主人，喵！', '哇，最喜欢主人啦！', '本喵就勉为其难收下啦~'];
export const EATS = ['好香好香，嘎嘣脆！', '嗯……再来一碗也可以喵~'];
export const PLAYS = ['这里是本喵的地盘！', '嘿嘿，主人真懂我~'];
export const HUNTS = ['别跑！看本喵的！', '哪里逃，喵！'];
