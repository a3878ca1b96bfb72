// How level 30 is played.

import type { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Hand, Plays } from '../../play/hand';
import { work } from '../../play/work';
import { Lite } from '../../script/framework/Lite';

/** One side, then a tap that turns her, and the other one. */
const bothSides = (tool: string, layer: string) => async (hand: Hand) => {
  const map = Lite.myGame.map as levelStepMap;
  for (const side of map.named(layer)) {
    if (side.state.isOver) continue;
    if (side.x > 1000) hand.tap(hand.at(-40, 130));
    const [bowl] = map.named('碗');
    if (bowl?.active && tool === '刷子') await hand.rub(tool, bowl, { mark: '' });
    await hand.rub(tool, side, { mark: `${map.itemNumCur} ${tool}` });
  }
};

export default {
  async win(hand) {
    await work(hand, {
      愿望: (hand) => hand.wait(4.4),
      1: bothSides('梳子', '梳顺'),
      3: bothSides('刷子', '染色'),
    });
    hand.wait(2.5);
    await hand.mark('card 165,0,970');
  },

  /** Blue was not in the recipe. */
  async lose(hand) {
    const map = Lite.myGame.map as levelStepMap;
    hand.wait(5.8);
    await bothSides('梳子', '梳顺')(hand);
    hand.wait(1.4);
    await hand.rub('管3', map.named('碗')[0]!, { mark: 'blue' });
    hand.wait(1);
  },
} satisfies Plays;
