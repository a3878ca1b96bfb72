// A river on the evening of Qixi, the festival of lovers. A crocodile with terrible teeth has a date with a magpie.

import { art, svg } from '../../art/define.ts';
import { saying, titled } from '../../art/kit.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  lit,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  scatter,
  scene,
  shining,
  soft,
} from '../../art/rooms.ts';
import { DARK, STEEL } from '../../art/tools/parts.ts';
import { toothbrush, tray, tube, waterGun } from '../../art/tools.ts';
import {
  appalled,
  beau,
  bridgeBird,
  crocodile,
  dab,
  decay,
  filling,
  gel,
  ground,
  leftovers,
  lid,
  loving,
  missingTooth,
  newTooth,
  pupil,
  sign,
  smitten,
  stain,
  sweets,
} from './crocodile.art.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'lamp';
const { width, height } = ROOM;

const stars = (count: number, high: number) =>
  scatter(count, width, high, (x, y, i) =>
    oval(x, y, 1.6 + (i % 3), 1.6 + (i % 3), '#FFF6D8', `opacity="${0.5 + (i % 4) * 0.15}"`),
  );

/** A lamp in a lotus flower, sent down the river with a wish. */
const lotusLamp = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    [
      oval(0, 24, 90, 20, glow('#FFD98A88', '#FFD98A00')),
      oval(0, -6, 110, 96, glow('#FFD98A77', '#FFD98A00')),
      [-58, -30, 30, 58]
        .map((turn) => put(0, 16, path('M0 0C-20-16-18-46 0-60C18-46 20-16 0 0z', down('#FFD0DC', '#F58AAE')), turn))
        .join(''),
      path('M-8-10C-12-28-4-36 0-48C4-36 12-28 8-10z', down('#FFFFFF', '#FFD04A')),
      [-16, 16]
        .map((turn) => put(0, 18, path('M0 0C-22-14-20-40 0-50C20-40 22-14 0 0z', down('#FFE6EC', '#FF9CBB')), turn))
        .join(''),
    ].join(''),
    0,
    size,
  );

const pad = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `${path('M0 0L70-20C96-4 60 24 0 24S-96 4-80-8S-20-28 40-26z', soft('#4F9E86'))}${line('M0 0L-60 6M0 0L-20 18M0 0L40 14M0 0L-30-14', 3, '#fff', 'opacity=".3"')}`,
    0,
    size,
  );

const ripple = (x: number, y: number, wide: number) =>
  at(
    x,
    y,
    line(`M${-wide} 0C${-wide * 0.5}-9 ${-wide * 0.2} 6 0 0S${wide * 0.6}-7 ${wide} 0`, 5, '#E9D6FF', 'opacity=".35"'),
  );

const river = scene(
  LIGHT,
  rect(0, 0, width, 600, 0, down('#5A62B5', '#A98BD0', '#F2B3C4')),
  stars(60, 330),
  at(-560, -40, oval(0, 0, 420, 90, '#8573B8')),
  at(520, -40, oval(0, 0, 520, 120, '#7767AE')),
  at(60, -50, oval(0, 0, 420, 60, '#9A84C4')),
  rect(0, 560, width, height - 560, 0, down('#9C8FD6', '#5B6BB8', '#3F4C96')),
  rect(0, 556, width, 8, 4, '#FFE6F0', 'opacity=".5"'),
  ...[
    [-520, -130, 90],
    [-300, -110, 60],
    [330, -120, 80],
    [600, -220, 70],
    [-420, -400, 110],
    [60, -420, 130],
    [420, -440, 100],
    [-660, -250, 60],
  ].map(([x, y, wide]) => ripple(x!, y!, wide!)),
  pad(-640, -180, 0.9),
  pad(310, -330, 1),
  pad(-360, -440, 1.2),
  // A willow branch on which the magpie sits.
  at(
    -900,
    70,
    [
      line('M0 30C120 10 260 10 420-14', 24, soft('#7A5A5E')),
      [236, 262, 292, 386, 408]
        .map((x, i) =>
          line(`M${x} ${30 - x * 0.09}c10 40-8 80 6 ${110 + (i % 3) * 34}`, 6, i % 2 ? '#7CB98A' : '#5F9E7C'),
        )
        .join(''),
    ].join(''),
  ),
  shining(
    at(
      306,
      236,
      oval(0, 0, 150, 150, glow('#FFF3C488', '#FFF3C400')) +
        oval(0, 0, 42, 42, round('#FFF0B8')) +
        oval(-12, 8, 8, 7, '#F2D68A', 'opacity=".6"'),
    ),
    lotusLamp(-420, -92, 0.5),
    lotusLamp(290, -110, 0.42),
    lotusLamp(270, -300, 0.9),
  ),
);

/** The bridge that the magpies form on this evening, so that two lovers can meet. */
const bridge = {
  ...scene(
    'noon',
    rect(0, 0, width, height, 0, down('#232B6B', '#4A3F94', '#A066B0')),
    put(900, 330, oval(0, 0, 1000, 130, glow('#E6D3FF66', '#B794EC33', '#B794EC00')), 14),
    stars(130, 800),
    at(430, 226, oval(0, 0, 170, 170, glow('#FFF3C488', '#FFF3C400')) + oval(0, 0, 62, 62, round('#FFF0B8'))),
    ...Array.from({ length: 25 }, (_, i) => {
      const x = -840 + i * 70;
      return at(x, -214 - (x / 840) ** 2 * 190, bridgeBird(0, 0, -x / 30), 0, 1.1);
    }),
    ...[-700, -420, -90, 260, 560, 800].map((x, i) =>
      at(x, -420 - (i % 2) * 26, oval(0, 0, 240, 80, down('#FFFFFFCC', '#E6C9F2CC'))),
    ),
  ),
  density: 0.5,
};

// ---- the dentist's tools, with their tips at the top

const pen = (head: string, colour: string) =>
  svg(
    56,
    170,
    `${head}${rect(16, 58, 24, 112, 12, soft(colour))}${gleam(21, 66, 5, 92, 0.5)}${rect(14, 66, 28, 8, 4, STEEL)}`,
    lift,
  );

/** A flat blade, which scrapes and also carries filling. */
const scraperHead =
  rect(24, 34, 8, 30, 3, STEEL) +
  path('M8 2H48L44 32C43 38 40 40 36 40H20C16 40 13 38 12 32z', down('#EEF3F7', '#AEBBC8')) +
  path('M8 2H48L47 9H9z', '#8796A8') +
  path('M24 9H34L28 40H20z', '#fff', 'opacity=".6"');

/** A pointed bit with a spiral groove. */
const drill =
  rect(19, 40, 18, 22, 5, STEEL) +
  path('M28 0L40 34C40 42 16 42 16 34z', soft('#B4BFCA')) +
  line('M24 15L33 12M20 25L37 19M17 35L40 28', 4, '#66737F');

/** A lamp with blue light, which hardens fillings. */
const lamp =
  path('M20 62L10 28H46L36 62z', DARK) +
  oval(28, 28, 19, 9, '#2F95F0') +
  oval(28, 28, 11, 5, '#FFFFFF') +
  line('M28 14V4M10 17L4 8M46 17L52 8', 6, '#2F95F0');

const beam = svg(
  130,
  130,
  oval(65, 65, 64, 64, glow('#6FC4FFEE', '#6FC4FF99', '#6FC4FF00')) +
    oval(65, 65, 26, 26, glow('#FFFFFF', '#FFFFFF00')),
);

const tub = svg(
  230,
  100,
  [
    path('M6 10H224C222 60 190 98 115 98S8 60 6 10z', soft(COLOURS.wood)),
    line(
      'M60 20C62 50 70 76 84 92M115 20V96M170 20C168 50 160 76 146 92',
      4,
      darker(COLOURS.wood, 0.25),
      'opacity=".6"',
    ),
    rect(0, 2, 230, 20, 10, soft(lighter(COLOURS.wood, 0.2))),
    line('M16 48C60 60 170 60 214 48', 9, soft('#B4C0CD')),
  ].join(''),
);

export default art({
  room: river,
  鹊桥: bridge,
  ...lit(LIGHT, {
    tray: { ...tray(308, 470, 'steel'), density: 0.75 },
    鳄鱼: crocodile,
    瞳: pupil,
    眼皮: lid,
    心眼: loving,
    新牙: newTooth,
    剩饭: leftovers,
    糖: sweets,
    蛀: decay,
    磨: ground,
    补: filling,
    缺: missingTooth,
    茶渍: stain,
    蓝胶: gel,
    嫌弃: appalled,
    喜欢: smitten,
    木盆: { ...tub, density: 1 },

    水枪: waterGun(COLOURS.honey, COLOURS.coral),
    磨牙器: pen(drill, COLOURS.lilac),
    刮刀: pen(scraperHead, COLOURS.coral),
    蓝光灯: pen(lamp, COLOURS.mint),
    光: beam,
    牙膏: tube('#5FB4F5', sign, true),
    补料: dab,
    牙刷: toothbrush(COLOURS.rose, '#FFFFFF'),
  }),
  约会: beau,
  七夕快乐: { ...titled('七夕快乐', 110, '#FF5F7E'), density: 1 },
  对话: saying('你的牙好白！'),
});
