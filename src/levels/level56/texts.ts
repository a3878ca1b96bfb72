// The words of the sentence, and the right answers.

export const ANSWER = ['我', '喜欢', '闻', '奶奶', '煮', '的', '猫', '屎', '咖啡'];

const COFFEE = ['猫', '屎', '咖啡'];
const says = (one: string, other: string, does = '闻', did = '煮') => {
  const [likes, done] = [
    [one, '喜欢', does],
    [other, did, '的'],
  ];
  return [
    [...likes!, ...done!, ...COFFEE],
    [...done!, ...COFFEE, ...likes!],
    [...COFFEE, ...likes!, ...done!],
    [...COFFEE, ...done!, ...likes!],
    [other, did, ...likes!, '的', ...COFFEE],
  ];
};
/**
 * All sentences that make sense. "I" and "granny" can change places. So can "smell" and "brew", and the parts of the
 * sentence.
 */
export const ANSWERS = [
  ...says('我', '奶奶'),
  ...says('奶奶', '我'),
  ...says('我', '奶奶', '煮', '闻'),
  ...says('奶奶', '我', '煮', '闻'),
  ['我', '奶奶', '喜欢', '闻', '煮', '的', ...COFFEE],
  ['煮', '的', ...COFFEE, '我', '奶奶', '喜欢', '闻'],
];
/** The cat's name. It sounds like the word for coffee. */
export const NAME = '卡飞';

/** The words in their order on the plate. */
export const WORDS = ['屎', '喜欢', '猫', '奶奶', '的', NAME, '我', '煮', '闻'];
