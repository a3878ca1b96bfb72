import type { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import { work } from '../../play/work';

/** Combs or dyes the hair on one side, turns granny round with a tap, and does the other side. */
const bothSides = (tool: string, layer: string) => async (hand: Hand<levelStepMap>) => {
  const { map } = hand;
  for (const side of map.named(layer)) {
    if (side.state.isOver) continue;
    const isBehind = side.x > 1000;
    if (isBehind) {
      await hand.mark(`${map.itemNumCur} 头顶 (tap) "点一下转身，${tool === '刷子' ? '刷' : '梳'}背面"`);
      hand.tap(hand.at(-40, 130));
    }
    const [bowl] = map.named('碗');
    if (bowl?.active && bowl.opacity && tool === '刷子') {
      await hand.mark(`${map.itemNumCur} 刷子${wayTo(bowl)}`);
      await hand.rub(tool, bowl, { mark: '' });
    }
    await hand.rub(tool, side, { mark: isBehind ? `${tool} behind` : `${map.itemNumCur} ${tool}` });
  }
};

/** Drags the drying hood from the tray onto granny's head. */
async function dry(hand: Hand) {
  await hand.mark(`${hand.map.itemNumCur} 烘发机 (→头顶)`);
  hand.drag('烘发机', '头顶');
  hand.wait(3);
}

export default {
  async win(hand) {
    await work(hand, {
      愿望: (hand) => hand.wait(4.4),
      1: bothSides('梳子', '梳顺'),
      3: bothSides('刷子', '染色'),
      5: dry,
    });
    hand.wait(2.5);
    await hand.mark('card 165,0,970');
  },

  /** Drips a wrong colour into the bowl: blue. */
  async lose(hand) {
    const { map } = hand;
    hand.wait(5.8);
    await bothSides('梳子', '梳顺')(hand);
    hand.wait(1.4);
    await hand.rub('管3', map.named('碗')[0]!, { mark: 'blue' });
    hand.wait(1);
  },

  gone: ['微笑', '乱发', '梳顺', '染膏', '眼睛', '染色'],
  seen: ['大笑', '造型正', '墨镜'],
} satisfies Plays<levelStepMap>;
