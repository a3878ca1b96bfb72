// The question in front of the café, and the cat's remarks about each answer.

export const QUESTION = ['桌边有一杯水，', '水边有一只猫。', '水杯掉下去的概率：'];

export const ANSWERS = { A: '0%', B: '25%', C: '50%', D: '100%' };
export type Answer = keyof typeof ANSWERS;

/** What the cat says about each answer. The remark on `D` tells the player that this card must be held. */
export const REMARKS: Record<Answer, [string, string]> = {
  A: ['你是不是', '没养过猫？'],
  B: ['四选一，', '蒙的吧？'],
  C: ['你的数学', '是鱼教的？'],
  D: ['答案没错，', '可惜没按住！'],
};
/** What the cat says while it sweeps away all answers except the one that the player holds. */
export const YIELDS = ['按得真紧，', '算你狠……'];
/** What the cat says while it pushes the glass off the table. */
export const INNOCENT = ['我就', '碰一下下！'];
export const VERDICT = '实验证明：100%';
