// The third style: a dreamy garden without walls. The largest mushroom is at the position of `LEDGE`.

import { art } from '../../../art/define.ts';
import {
  at,
  bulbsAt,
  COLOURS,
  cloudAt,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  lanternAt,
  lighter,
  line,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  scatter,
  scene,
  shadowed,
  soft,
  treeAt,
} from '../../../art/rooms.ts';
import { HORIZON, LEDGE } from '../../places.ts';

/**
 * Two systems of coordinates meet in this drawing. The helper at and those with names like treeAt
 * count from the centre with y upwards, while a bare rect, oval or put counts from the upper left
 * corner with y downwards.
 */
const { width, height } = ROOM;
/**
 * The horizon in the second system: HORIZON is -60, so the floor begins 60 below the middle of the
 * picture.
 */
const FLOOR = height / 2 - HORIZON;

/** A mushroom, positioned by the middle of its upper edge. */
const mushroomAt = (x: number, y: number, cap: number, stalk: number, colour: string) =>
  at(
    x,
    y,
    [
      oval(0, stalk, cap * 0.4, 12, '#4A6B4A', 'opacity=".25"'),
      path(
        `M${-cap * 0.17} 30h${cap * 0.34}l${cap * 0.07} ${stalk - 34}q${-cap * 0.24} 14 ${-cap * 0.48} 0z`,
        down('#E9D9E0', '#FFF6F0'),
      ),
      shadowed(
        path(
          `M${-cap / 2} 42C${-cap / 2}-8 ${-cap * 0.3} 0 0 0S${cap / 2}-8 ${cap / 2} 42C${cap * 0.3} 66 ${-cap * 0.3} 66 ${-cap / 2} 42z`,
          soft(colour),
        ),
      ),
      ...[-0.32, -0.08, 0.2, 0.36].map((share, i) =>
        oval(cap * share, 22 + (i % 2) * 16, cap * 0.05 + (i % 3) * 3, 8 + (i % 3) * 2, '#fff', 'opacity=".85"'),
      ),
      gleam(-cap * 0.36, 8, cap * 0.4, 6, 0.4),
    ].join(''),
  );

/**
 * Each band is 24 smaller than the one before but 25 thick, so they overlap by 1 and show no
 * seams. The ellipses are complete, and the ground drawn later hides their lower part.
 */
const rainbow = at(
  -120,
  -40,
  ['#FFB0B8', '#FFD3A0', '#FFF2B0', '#BFEFC9', '#BFE0FF', '#DCC9FA']
    .map(
      (colour, i) =>
        `<ellipse rx="${520 - i * 24}" ry="${386 - i * 24}" fill="none" stroke="${colour}" stroke-width="25" opacity=".62"/>`,
    )
    .join(''),
);

/** A distant castle. */
const castle = at(
  -30,
  36,
  [
    [-74, 120, 44, '#E3C9F5'],
    [70, 140, 46, '#F5C9DD'],
    [0, 190, 60, '#EBD0F7'],
  ]
    .map(([x, high, wide, colour]) => {
      // The rows mix numbers and a colour, so every entry has the type string or number, and these
      // conversions only narrow it. The first tower has its wall from -96 to -52 and a roof that
      // ends at 120 + 44 * 1.25 = 175 above the base.
      const [left, tall, w] = [Number(x), Number(high), Number(wide)];
      return (
        rect(left - w / 2, -tall, w, tall, 6, down(lighter(String(colour), 0.4), String(colour))) +
        path(
          `M${left - w * 0.72}${-tall + 4}L${left}${-tall - w * 1.25}L${left + w * 0.72}${-tall + 4}z`,
          soft('#F29CB7'),
        ) +
        rect(left - 7, -tall + 26, 14, 24, 7, '#B48AC9', 'opacity=".7"')
      );
    })
    .join('') + rect(-96, -70, 190, 76, 8, down('#F8E6FC', '#E3C9F5')),
);

/**
 * The position is the middle of the blossom, not the foot of the stem. One petal is drawn above
 * the middle and turned in steps of 72 degrees. The size scales the stem too: at 0.7 it reaches 18
 * down, at 1.25 about 32.
 */
const flower = (x: number, y: number, colour: string, size: number) =>
  put(
    x,
    y,
    line('M0 0v26', 5, '#5FB57C') +
      [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -11, 8, 11, colour), turn)).join('') +
      oval(0, 0, 7, 7, '#FFF3B0'),
    0,
    size,
  );

/**
 * The flowers index this list modulo 5, so a list of another length needs the same change in both
 * places.
 */
const HUES = [COLOURS.rose, '#FFFFFF', COLOURS.lilac, COLOURS.honey, '#FFB9A0'];

/**
 * Rows of x, y and size. The lower a stone lies, the larger it is, from 58 at y -176 to 100 at y
 * -320, which makes the path come towards the viewer. A height of 0.34 of the width lays the
 * stones flat, and the dark oval 6 lower shows as a shadow at the front edge.
 */
const stones = [
  [-250, -176, 58],
  [-120, -214, 74],
  [40, -236, 84],
  [210, -222, 76],
  [330, -180, 58],
  [-210, -286, 84],
  [-20, -320, 100],
  [190, -308, 92],
].map(([x, y, size]) =>
  at(
    x!,
    y!,
    oval(0, 6, size!, size! * 0.34, '#2F6B4A', 'opacity=".22"') + oval(0, 0, size!, size! * 0.34, round('#F1E4EE')),
  ),
);

/**
 * Layers go from back to front. The sky reaches 10 below the horizon so that no gap shows, and the
 * ground then covers the lower halves of the hills. Grass grows with its distance from the
 * horizon, by y / 500, and the front flowers are larger than the back ones. The large mushroom's
 * cap is 230 + 30 = 260 wide, 15 more than the ledge on either side. The key must equal
 * roomOf(10003).
 */
export default art({
  'bg/bg3': {
    density: 0.96,
    ...scene(
      'noon',
      rect(0, 0, width, FLOOR + 10, 0, down('#B9A8F2', '#F3B9DD', '#FFE3D3')),
      scatter(34, width, 260, (x, y, i) =>
        i % 4
          ? oval(x, y, 2 + (i % 3), 2 + (i % 3), '#fff', 'opacity=".8"')
          : put(x, y, fivePoints('#FFF6C8', 'opacity=".9"'), i * 20, 0.35),
      ),
      rainbow,
      at(420, 250, oval(0, 0, 150, 150, glow('#FFF6D899', '#FFF6D800')) + oval(0, 0, 46, 46, '#FFF6D8')),
      cloudAt(-520, 250, 1.3, '#FFF3FA'),
      cloudAt(250, 190, 0.9, '#FFF3FA'),
      cloudAt(700, 270, 1.3, '#FFF3FA'),
      oval(300, FLOOR, 520, 130, down('#D9C9F0', '#BFE3C9')),
      oval(1480, FLOOR, 560, 160, down('#E3C4E8', '#B5E0C2')),
      castle,
      oval(860, FLOOR + 20, 480, 74, down('#CDEBD3', '#A6DDB5')),
      treeAt(-730, -70, 1.15, '#F5A9C9', '#FFFFFF'),
      treeAt(-330, -56, 0.62, '#F7B9D3'),
      treeAt(330, -52, 0.7, '#C9B4F2'),
      treeAt(800, -76, 1.1, '#F5A9C9', '#FFFFFF'),
      rect(0, FLOOR, width, height - FLOOR, 0, down('#B5EBB8', '#7CCB90')),
      rect(0, FLOOR, width, 14, 0, '#D6F7CF', 'opacity=".8"'),
      ...stones,
      scatter(60, width, height - FLOOR - 50, (x, y, _i) =>
        put(
          x,
          FLOOR + 30 + y,
          line('M-7-10l4 10M0-14v14M7-10l-4 10', 3.5, '#5FB57C', 'opacity=".5"'),
          0,
          0.7 + y / 500,
        ),
      ),
      ...Array.from({ length: 22 }, (_, i) => flower(i * 86 - 10, FLOOR + 6 + (i % 3) * 9, HUES[i % 5]!, 0.7)),
      ...Array.from({ length: 11 }, (_, i) =>
        flower(30 + i * 176, height - 128 + ((i * 37) % 5) * 14, HUES[(i + 2) % 5]!, 1.25),
      ),
      mushroomAt(LEDGE.x, LEDGE.y, LEDGE.width + 30, 132, '#FF8FA3'),
      mushroomAt(690, -36, 130, 70, COLOURS.lilac),
      mushroomAt(-706, -60, 120, 60, COLOURS.honey),
      bulbsAt(-450, 372, 900, ['#FFF0A8', '#FFC9DC', '#CDEBFF'], 60),
      bulbsAt(450, 372, 900, ['#FFF0A8', '#FFC9DC', '#CDEBFF'], 60),
      lanternAt(-300, 220, '#FF9CB5', 0.7),
      lanternAt(318, 232, darker('#FFC457', 0.02), 0.7),
    ),
  },
});
