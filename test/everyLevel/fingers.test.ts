// Fingers as people have them win every level: they tremble, slip while they tap, and tap twice.

import { test } from 'vitest';
import { type Point, polar, random } from '../../src/engine';
import { FRAME } from '../../src/play/grip';
import { Hand, type Spot } from '../../src/play/hand';
import { calmly, ends, levels, playsOf } from '../support/levels';

const TREMBLE_UNITS = 6;
/** On a phone, this is more than two millimetres. */
const SLIP_UNITS = 26;
/** The shortest and the longest pause between the two halves of a double tap, in seconds. */
const PAUSE = [0.05, 0.35] as const;
/** In level 47, the playthrough needs quick taps. In level 66, each tap on an arrow of the dial counts. */
const SKIPPED = [47, 66];

function beside({ x, y }: Point, far: number): Point {
  const way = polar(far, random() * 360);
  return { x: x + way.x, y: y + way.y };
}

class ShakyHand extends Hand {
  override press(spot: Spot) {
    const finger = super.press(spot);
    const { place } = finger;
    for (let i = 0; i < 4; i++) finger.glide(beside(place, TREMBLE_UNITS));
    return finger;
  }

  override tap(spot: Spot) {
    // The second half of an earlier tap may have emptied a box or taken off a part already.
    if (typeof spot === 'string' && !this.findAll(spot).length) return;
    const place = this.point(spot);
    const [least, most] = PAUSE;
    for (const pause of [least + (most - least) * random(), FRAME]) {
      const finger = this.press(place);
      finger.glide(beside(place, SLIP_UNITS));
      finger.lift(pause);
    }
  }
}

test.for(levels)('shaky fingers win level %i', async (level, { skip }) => {
  skip(SKIPPED.includes(level), 'needs quick or single taps');
  const { win } = await playsOf(level);
  await ends(true, level, new ShakyHand(), calmly(win));
});
