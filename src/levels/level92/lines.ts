// What the customers say at the counter.

export const GREETINGS = ['阿姨好！', '饿坏了！', '我来啦！'];
export const NUMBERS = ['零', '一', '两', '三'];

/** Complaints about shaking the ladle, used in turn. Each customer starts with a random one. */
export const COMPLAINTS = [
  '阿姨，手别抖！',
  '我的肉呢？',
  '再抖就没了！',
  '这是喂鸟的吗？',
  '都给猫吃了！',
  '我还在长身体！',
  '勺子也怕冷吗？',
  '一粒也是饭呀！',
];

/** What a customer says about one portion too many, by the kind of food. */
export const ENOUGH = { meat: '荤菜够啦！', greens: '素菜够啦！', rice: '饭够啦！' };

export const WRONG = '这不是我点的！';
export const EMPTY = '勺子都空了！';
