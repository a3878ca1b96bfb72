// What the customers say at the till.

export const START = ['老板，结账！', '就这些，多少钱？'];

/** Words of thanks. If the player has given change, the customer uses only the first two. */
export const THANKS = ['一分不差，谢谢！', '算得真快！', '刚刚好，省得找钱！', '爽快，下次还来！'];

export const LOST = '不买了！我走了！';

/** Said again and again until the change is complete. */
export const OWED = '还差我零钱呢！\n放盘子里就行';
export const TOO_MUCH = '给多啦，再算算？';

/** Complaints about slow counting, used in turn. */
export const CHANGELESS = [
  '零钱数好了吗？',
  '你是在数星星吗？',
  '我的冰棍要化了……',
  '数学是猫教的吧？',
  '喵都比你算得快！',
  '后面排队的都睡着了',
  '我赶公交呢！',
  '要不要借你手指头？',
  '加减法，很难吗？',
  '雨都快停了……',
  '这钱数得我心慌',
  '老板，你还好吗？',
  '再等我就长胡子了',
  '我可以自己来吗？',
];
