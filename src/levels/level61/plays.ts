import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { JEWELS } from './places';

/** The texts in the hint, by step. Two of them warn the player not to touch the worm's bed. */
const TOLD = { 1: '穿过每个耳洞', 2: '', 3: '', 5: '挖走三颗耳屎', 6: '别碰床', 7: '别碰床', 8: '' };

const jewels = Object.entries(JEWELS);

async function intoTheBox(hand: Hand) {
  hand.wait(0.6);
  for (const [i, [name]] of jewels.entries()) {
    if (i === 2) await hand.mark(`0 ${name} (→首饰盒)`);
    hand.drag(name, '首饰盒');
  }
  hand.wait(0.3);
}

async function ontoTheEar(hand: Hand) {
  hand.wait(0.6);
  const ear = hand.find('耳朵外');
  for (const [i, [name, place]] of jewels.entries()) {
    if (i === 2) await hand.mark(`9 首饰盒/${name} (→${ear.x + place.x},${ear.y + place.y})`);
    hand.drag(name, ear.toWorld(place));
  }
  hand.wait(0.3);
}

export default {
  async win(hand) {
    await work(
      hand,
      {
        摘下: intoTheBox,
        async 进去() {
          await hand.mark('4 耳朵 (tap) "点耳朵，进去"');
          await hand.mark('hint');
          hand.tap('耳朵');
        },
        戴上: ontoTheEar,
      },
      TOLD,
      { 2: (own) => own.tap('耳朵'), 5: (own) => own.rub('鹅毛棒', '绒毛', { mark: '' }) },
    );
    hand.gone('洞脏');
    hand.wait(0.8);
    await hand.mark('card 虫唱');
  },

  /** Tries to remove the glitter before the dust. */
  async lose(hand) {
    await intoTheBox(hand);
    hand.wait(1);
    await misuse('刮片', '亮片')(hand);
  },

  gone: ['首饰盒', '洞脏', '耳洞', '穿线', '镜柄', '耳道'],
  seen: ['虫唱'],
} satisfies Plays;
