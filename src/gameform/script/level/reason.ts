// Shows why a level was lost: rings mark what was wrong and what would have been right, before anything is swept away.

import { backOut, clamp, type Node, run, Sprite, to } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { pic } from '../../pictures';
import { seenOf } from './sight';

export interface Reason {
  wrong?: Node | null;
  right?: Node | null;
}

export const READING_SECONDS = 1.2;
/** Minimum and maximum size of a ring. */
const RINGS = [110, 320] as const;

/** Draws a ring around each visible node of `reason`. Returns false if no node is visible. */
export function showReason(reason: Reason): boolean {
  const marks = (['wrong', 'right'] as const).filter((mark) => reason[mark] && ring(seenOf(reason[mark]), mark));
  return marks.length > 0;
}

function ring(thing: Node, mark: keyof Reason): boolean {
  if (!thing.activeInHierarchy) return false;
  const { left, right, top, bottom } = thing.box();
  const { a, b, c, d } = thing.worldMatrix();
  const scale = Math.hypot(a, b) / Lite.myGame.view_scale;
  const size = clamp(Math.max(right - left, top - bottom) * scale + 40, ...RINGS) / scale;
  const middle = { x: (left + right) / 2, y: (top + bottom) / 2 };
  // Keep the tick or cross upright, whatever the angle of the item.
  const angle = (Math.atan2(c, d) * 180) / Math.PI;
  const sign = new Sprite(mark, pic(mark), { ...middle, angle, width: size, height: size, zIndex: 200, scale: 0.4 });
  thing.add(sign);
  run(sign, to(0.25, { scale: 1 }, backOut));
  return true;
}
