// Effects: a shaking screen, and flying coins.

import { by, call, type Node, type Point, polar, run, set, sineOut, to, together, wait } from '../../../engine';
import { store } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { randomNumBoth } from '../../../script/framework/utils/helpers/chance';

/** Shakes the whole screen, unless the player has turned this off. */
export function shakeEffect() {
  const { mainCamera } = Lite.myGame;
  if (mainCamera && store.getBool('VIBRATE_SWITCH', true)) run(mainCamera, by(0.02, { y: 5 }), by(0.02, { y: -5 }));
}

/** Reserved for future games. */
export function enemyBeAttackShakeEffect() {}

/** Shows a few "coin" entities around a point, without giving any coins. */
export function addCoin(parent: Node, { x, y }: Point) {
  for (let left = randomNumBoth(5, 8); left > 0; left--) {
    const aside = polar(randomNumBoth(20, 70), randomNumBoth(0, 360));
    Lite.entity.showEntity('coin', parent, { x: x + aside.x, y: y + aside.y });
  }
}

/** `addHomeCoin` calls `onDone` after this time. All coins have arrived by then. */
const COUNTED_SECONDS = 2.1;

/** Lets thirty "homeCoin" entities fly from the middle of the parent to the target, without giving any coins. */
export function addHomeCoin(parent: Node, target: Node, onDone?: () => void) {
  const end = target.inSpaceOf(parent);
  for (let i = 0; i < 30; i++) {
    const coin = Lite.entity.showEntity('homeCoin', parent, polar(randomNumBoth(0, 90), randomNumBoth(0, 360)));
    if (!coin) break;
    const seconds = 0.5 + i / 60;
    run(
      coin.node,
      set({ opacity: 255 }),
      together(to(seconds, end, sineOut), to(seconds, { opacity: 0 })),
      call(() => Lite.entity.hideEntity(coin)),
    );
  }
  run(
    parent,
    wait(COUNTED_SECONDS),
    call(() => onDone?.()),
  );
}
