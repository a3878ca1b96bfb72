// What the cat says at the table. She calls herself 姐, the big sister.

/** Lines for a game that the cat has lost. */
export const LOSE = [
  '本想喝酒赢天下，奈何自己实力太差',
  '姐一心虚就冒汗，你怎么知道？',
  '这杯姐喝，不许笑！',
  '哼，让你一局而已',
  '骰子……不听话了',
  '姐没醉，是桌子在转',
];

/** Lines for a game that the cat has won. The first two are for the last game, the others for earlier games. */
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
