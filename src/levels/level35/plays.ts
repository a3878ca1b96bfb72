import { linesLeft } from '../../play/grip';
import type { Hand, Plays } from '../../play/hand';
import { work } from '../../play/work';
import { LEFTOVERS } from './places';
import { FILLS, LITTERED } from './rules';

/** The words of the hint for steps that `work` plays by itself. Steps that only repeat earlier ones get no picture. */
const FIRST = { 1: '', 2: '', 7: '重复2-4，再抽水' };

/** Uses the tool from the right to the middle, takes a picture of the half-finished layer, and finishes the layer. */
const halfway = (tool: string, layer: string, mark: string) => async (own: Hand) => {
  const item = own.find(tool);
  const grip = own.hold(item);
  for (const x of [300, 20]) grip.go(own.at(x, -110));
  await own.mark(mark);
  for (const point of linesLeft(own.find(layer), 200)) grip.go(point);
  grip.release();
};

export default {
  async win(hand) {
    await work(
      hand,
      {
        async [LITTERED](own) {
          own.inVain(() => own.drag('杂物排球', own.at(-90, -200)));
          await own.mark('0 杂物排球 (→垃圾桶) "都扔进桶"');
          for (const name of Object.keys(LEFTOVERS)) own.drag(name, '桶盖');
          own.wait(0.5);
        },
        3: halfway('高压水枪', '细沫', '3 高压水枪'),
        8: halfway('花洒', '泡沫', '8 花洒 "改用花洒，重复3-5"'),
        async [FILLS](own) {
          own.wait(0.6);
          await own.mark('16 阀门 (tap) "重复2-5，最后拧开阀门"');
          own.tap('阀门');
          own.wait(2.6);
          await own.mark('water');
        },
      },
      FIRST,
    );
    hand.wait(2.7);
    await hand.mark('leap');
    hand.wait(0.6);
    await hand.mark('splash');
    hand.wait(2.2);
    await hand.mark('card');
    await hand.mark('hint');
  },

  gone: ['污垢1', '污垢2', '污垢3', '浮渣', '桶盖', '泥坑'],
  seen: ['清水', '波光', '企鹅', '熊猫', '阀门'],
} satisfies Plays;
