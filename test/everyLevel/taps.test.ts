// Random taps at the start of a level never lose it, except in levels where a tap can be a mistake (`tapsCount`).

import { expect, test } from 'vitest';
import { boxesOverlap, random, world, worldBox } from '../../src/engine';
import { isDecided } from '../../src/play/careless';
import { Finger, FRAME, pass } from '../../src/play/grip';
import { Lite } from '../../src/script/framework/Lite';
import { enter, levels, playsOf } from '../support/levels';

const SEED = Number(process.env.SEED ?? 1);
const TAPS = 1000;
/** The finger moves at most this far in each direction during a tap, because it is never quite still. */
const TREMBLE = 12;

function isButton(x: number, y: number) {
  const { buttons } = Lite.ui.getUIForm('gameForm')!;
  return buttons.some((button) => boxesOverlap(worldBox(button), { left: x, right: x, bottom: y, top: y }));
}

test.for(levels)('random taps never lose level %i', async (level, { skip }) => {
  skip((await playsOf(level)).tapsCount === true);
  await enter(level, SEED);
  const map = Lite.myGame.map!;
  pass(1.5);
  map.onCloseCountdown();
  const last: string[] = [];
  const isLost = () => isDecided() && !map.isWon;
  for (let i = 0; i < TAPS && !isLost(); i++) {
    const [x, y] = [random() * world.view.width, random() * world.view.height];
    if (isButton(x, y)) continue;
    const hit = world.fingers.reach({ x, y });
    last.push(`${i}: ${hit?.name} ${Math.round(x)} ${Math.round(y)}`);
    const finger = new Finger({ x, y });
    finger.glide({ x: x + (random() * 2 - 1) * TREMBLE, y: y + (random() * 2 - 1) * TREMBLE });
    finger.lift(FRAME);
  }
  expect(isLost(), `lost after these taps: ${last.slice(-4).join('; ')}`).toBeFalsy();
});
