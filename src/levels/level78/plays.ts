import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import { misuse, work } from '../../play/work';
import type { levelMap78 } from './rules';
import { PULLED_OFF, TAKEN_OUT } from './tools';

/** Carries the pieces from the tube to the glass until none is left. */
const carry = (tool: string, piece: string) => async (hand: Hand<levelMap78>) => {
  const { glass } = hand.map;
  const item = hand.find(tool);
  const grip = hand.hold(item);
  for (let tries = 0; tries < 6 && hand.map.missingFrom(piece).length; tries++) {
    grip.go(hand.aim(hand.map.named(piece)[0]!.toWorld(), { width: 60, height: 60 }));
    if (!tries) await hand.mark(`${hand.map.itemNumCur} ${tool}${wayTo(glass)}`);
    grip.go(hand.aim(glass.toWorld(), { width: 60, height: 60 }));
  }
  grip.release();
};

/** Holds a vessel over its goal, where it pours by itself. */
const pour = (tool: string, place: string) => async (hand: Hand<levelMap78>) => {
  if (tool === '膏体_8') {
    hand.wait(0.8);
    await hand.mark('hint');
  }
  const [mouth] = hand.map.named(place);
  await hand.mark(`${hand.map.itemNumCur} ${tool}${wayTo(mouth!)}`);
  hand.drag(tool, hand.aim(mouth!.toWorld(), { width: 60, height: 60 }));
  hand.wait(1);
  await hand.mark('pours');
  hand.wait(3);
};

async function brush(hand: Hand<levelMap78>) {
  const [tube] = hand.map.named('外壳范围');
  const item = hand.find('刷子_7');
  const grip = hand.hold(item);
  for (let i = 0; i < 12 && hand.map.isAt('刷管'); i++) {
    grip.go(hand.aim(tube!.toWorld({ x: 0, y: i % 2 ? -70 : 80 }), { width: 40, height: 30 }));
    if (i === 2) await hand.mark('5 管中刷 "上下刷"');
  }
  grip.release();
}

export default {
  async win(hand) {
    await hand.mark('card 红渍');
    await work(
      hand,
      {
        断头: carry('镊子_2', '断头'),
        残根: carry('铲子_3', '残根'),
        刷管: brush,
        倒料: pour('膏体_8', '杯口'),
        浇铸: pour('量杯1', '注口'),
        async 熔化(hand) {
          hand.wait(2.4);
          await hand.mark('9 碎料 "等一等"');
          hand.wait(2);
        },
        async 冷冻(hand) {
          hand.wait(1.6);
          await hand.mark('12 柜门 "等一等"');
          hand.wait(2.4);
        },
        async [TAKEN_OUT](hand) {
          await hand.mark('13 冻磨具 (→330,-100)');
          hand.drag('冻磨具', hand.at(330, -100));
          hand.wait(1);
        },
        async [PULLED_OFF](hand) {
          hand.wait(0.4);
          await hand.mark('15 口红_4/橡胶套 (→-46,330)');
          hand.drag('口红_4/橡胶套', hand.at(-46, 330));
          hand.wait(2.3);
          await hand.mark('a kiss');
          hand.wait(1.6);
          await hand.mark('hint');
        },
      },
      14,
      {
        // The mould and the rubber coat must go back if they are moved only a little.
        [TAKEN_OUT]: (hand) => hand.drag('冻磨具', hand.find('冻磨具').toWorld({ x: 60, y: 0 })),
        [PULLED_OFF]: (hand) => hand.drag('口红_4/橡胶套', hand.find('口红_4/橡胶套').toWorld({ x: 0, y: 50 })),
      },
    );
  },

  /** Uses the brush before there is any liquid in the tube. */
  async lose(hand) {
    await carry('镊子_2', '断头')(hand);
    hand.wait(0.6);
    await carry('铲子_3', '残根')(hand);
    hand.wait(0.8);
    await misuse('刷子_7', '外壳范围')(hand);
  },

  gone: ['残根', '断头', '所取', '药水', '起沫', '管中刷'],
  seen: ['螺杆', '膏体', '唇印'],
} satisfies Plays<levelMap78>;
