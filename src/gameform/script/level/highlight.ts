// Puts a bright disc under the item that comes next, for example after a mistake.

import {
  call,
  forever,
  inTurn,
  type Node,
  run,
  Sprite,
  sineInOut,
  sineOut,
  TOUCH_START,
  to,
  wait,
} from '../../../engine';
import { pic } from '../../pictures';
import { hop } from '../motions';

/** Maximum size of the disc on the screen. A larger one would look like a part of the item. */
const LARGEST = 300;

/** Lets an item hop on a bright disc until it is touched or no longer due. */
export function highlight(thing: Node, isDue: () => boolean) {
  if (thing.child('due')) return;
  const { left, right, top, bottom } = thing.box();
  const around = (length: number) => Math.min(LARGEST / Math.abs(thing.scale), 1.15 * length + 26);
  const size = { width: around(right - left), height: around(top - bottom) };
  const disc = new Sprite('due', pic('disc'), { x: (left + right) / 2, y: (top + bottom) / 2, zIndex: -2, ...size });
  thing.add(disc);
  const beat = call(() => (isDue() ? hop(thing) : disc.destroy()));
  run(disc, forever(inTurn(beat, to(0.24, { scale: 1.15 }, sineOut), to(0.24, { scale: 1 }, sineInOut), wait(0.5))));
  leaveAtTouch(disc, thing);
}

/** Removes a sign as soon as the item is touched. */
export function leaveAtTouch(sign: Node, thing: Node) {
  const leave = () => sign.destroy();
  thing.on(TOUCH_START, leave);
  sign.atEnd(() => thing.off(TOUCH_START, leave));
}
