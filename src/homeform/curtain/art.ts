// The curtain between two screens: folded cloth with a scalloped hem. It is loaded after the home screen is shown.

import { art, svg } from '../../art/define.ts';
import { across, down, line, oval, path, paw, put, rect, soft } from '../../art/paint.ts';

/** Covers windows up to 2.4 times as wide as high. In wider ones, the pictures are continued or stretched. */
const CURTAIN = { width: 1830, height: 750 };

/** Folds that are lit from the left. */
const folds = (width: number, height: number, fold: number) =>
  Array.from({ length: Math.ceil(width / fold) }, (_, i) =>
    rect(i * fold, 0, fold, height, 0, across('#8A3A0800', '#FFFFFF3C', '#FFFFFF10', '#8A3A0810', '#8A3A0838')),
  ).join('');

/** Cloth with a scalloped hem, a border, and a bobble between every two arcs. */
function hem(width: number, arc: number, top: number, colour: string, border: string) {
  const arcs = `q${arc / 2} 46 ${arc} 0`.repeat(width / arc);
  const ends = Array.from({ length: width / arc + 1 }, (_, i) => i * arc);
  return [
    path(`M0 0V${top}${arcs}V0z`, colour),
    line(`M0 ${top - 6}${arcs}`, 11, border),
    ...ends.map((x) => oval(x, top + 5, 12, 12, soft(border))),
  ].join('');
}

const pawPrints = Array.from({ length: 28 }, (_, i) => {
  const row = Math.floor(i / 7);
  return put(
    120 + (i % 7) * 270 + (row % 2) * 130,
    90 + row * 190,
    paw('#fff', 'opacity=".3"'),
    (i % 3) * 16 - 16,
    1.3,
  );
}).join('');

const ARC = 91.5;

export default art({
  panel: svg(
    CURTAIN.width,
    CURTAIN.height,
    rect(0, 0, CURTAIN.width, CURTAIN.height, 0, down('#FFC556', '#FFB13C')) +
      folds(CURTAIN.width, CURTAIN.height, ARC) +
      pawPrints,
    { density: 0.7 },
  ),
  /** The hem sways below the panel, so it is one arc longer than the panel on each side. */
  hem: svg(CURTAIN.width + 2 * ARC, 90, hem(CURTAIN.width + 2 * ARC, ARC, 44, '#FFB13C', '#FFE9A8'), { density: 0.7 }),
  strip: svg(306, 850, hem(306, 76.5, 800, down('#FF9C8C', '#F27262'), '#FFE0B0') + folds(306, 796, 76.5), {
    density: 0.7,
  }),
});
