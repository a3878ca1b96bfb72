// The curtain between two screens. It is loaded once the home screen stands.

import { art, svg } from '../../../tools/art/define.ts';
import { COLOURS, gleam, path, paw, put, soft } from '../../art/paint.ts';

/** The curtain covers the window's height; its waves reach past both ends. */
const CURTAIN = { width: 1830, height: 750, waves: 36 };

/** Cloth between two wavy edges, so far from the upper and the lower end. */
function cloth(margin: number, fill: string) {
  const step = CURTAIN.width / 20;
  const waves = (step: number) => `q${step / 2}-28 ${step} 0t${step} 0`.repeat(10);
  return path(`M0 ${margin}${waves(step)}V${CURTAIN.height + 2 * CURTAIN.waves - margin}${waves(-step)}z`, fill);
}

const pawPrints = Array.from({ length: 28 }, (_, i) => {
  const row = Math.floor(i / 7);
  return put(
    120 + (i % 7) * 270 + (row % 2) * 130,
    170 + row * 160,
    paw('#fff', 'opacity=".28"'),
    (i % 3) * 16 - 16,
    1.3,
  );
}).join('');

export default art({
  panel: svg(
    CURTAIN.width,
    CURTAIN.height + 2 * CURTAIN.waves,
    cloth(18, '#FFD978') + cloth(46, '#FFB03B') + pawPrints,
    { density: 0.7 },
  ),
  strip: svg(
    160,
    400,
    `<rect width="160" height="400" fill="${soft(COLOURS.coral)}"/>${gleam(0, 0, 26, 400, 0.18)}<rect x="134" width="26" height="400" fill="#6B3F2A" opacity=".1"/>`,
    { density: 0.7 },
  ),
});
