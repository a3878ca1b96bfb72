// What the cat has to say at the table. She calls herself everybody's big sister.

/** After a lost game. */
export const LOSE = [
  '本想喝酒赢天下，奈何自己实力太差',
  '姐一心虚就冒汗，你怎么知道？',
  '这杯姐喝，不许笑！',
  '哼，让你一局而已',
  '骰子……不听话了',
  '姐没醉，是桌子在转',
];

/** The first two when all is won, the others after each game. */
export const WIN = [
  '不好意思，姐又赢了',
  '回去再练三年吧',
  '手气一好，姐就想哼歌',
  '你的心思全写在脸上',
  '姐的胡子一抖，就知道你在吹牛',
  '要不要给你换成牛奶？',
];

export const WAIT = '快点儿吧，我等到花儿都歇菜了';
export const OPEN = '我不信！开！';
