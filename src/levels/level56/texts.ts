// The words of the sentence, and how they lie about.

export const ANSWER = ['我', '喜欢', '闻', '奶奶', '煮', '的', '猫', '屎', '咖啡'];
/** The cat's name sounds like coffee. */
export const NAME = '卡飞';

export const WORDS = ['屎', '喜欢', '猫', '奶奶', '的', NAME, '我', '煮', '闻'];
