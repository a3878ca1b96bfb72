// The untidy table of a nail salon, seen from above: oil, used tissues, and everything out of its place.

import { pawCloseUp } from '../../art/animals.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { hand, layer } from '../../art/people.ts';
import {
  across,
  at,
  COLOURS,
  cut,
  darker,
  down,
  filled,
  fivePoints,
  fromAbove,
  ghosts,
  gleam,
  heart,
  inside,
  lighter,
  line,
  moulded,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { makeupBrush, polishBottle, polishBrush, tray } from '../../art/tools.ts';
import { BIN, JARS, LOOSE, MAT, NAIL, RACK, SHEET, slotOf, TOOLS } from './places.ts';
import { nailPath, STICKERS } from './stickers.art.ts';

const lift = { shadow: 'lift' } as const;

export const POLISH = ['#9EBBBB', '#E2ABA6', '#F3A599', '#EA5A4D', '#EECEB0'] as const;

const polishes = Object.fromEntries(
  POLISH.flatMap((colour, i) => [
    [`瓶${i + 1}`, svg(60, 94, polishBottle(colour), lift)],
    [`刷${i + 1}`, svg(60, 94, polishBrush(colour), lift)],
    [
      `影指甲油${i + 1}`,
      svg(60, 94, `<g opacity=".42">${polishBrush(colour)}${polishBottle(colour)}</g>`, { density: 1 }),
    ],
  ]),
) as Record<`瓶${1 | 2 | 3 | 4 | 5}` | `刷${1 | 2 | 3 | 4 | 5}` | `影指甲油${1 | 2 | 3 | 4 | 5}`, Art>;

const file = svg(
  40,
  170,
  [
    rect(0, 0, 40, 170, 20, soft('#B58BF0')),
    rect(5, 5, 30, 118, 15, '#E7D9F7'),
    scatter(70, 26, 108, (x, y, i) => oval(x + 7, y + 10, 1.5, 1.5, i % 2 ? '#B7A2D6' : '#FFFFFF')),
    put(20, 146, paw('#FFFFFF'), 0, 0.4),
    gleam(12, 4, 16, 4, 0.7),
  ].join(''),
  lift,
);

/** Returns an irregular closed outline with this many bays. */
function blob(width: number, height: number, bays: number, deep: number, turn = 0): string {
  const count = bays * 6;
  const points = Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    const reach = 1 - deep + deep * Math.sin(angle * bays + turn) * Math.cos(angle * 2 + turn * 3);
    return [width * (0.5 + 0.5 * reach * Math.cos(angle)), height * (0.5 + 0.5 * reach * Math.sin(angle))] as const;
  });
  const middle = (i: number) => {
    const [one, next] = [points[i % count]!, points[(i + 1) % count]!];
    return `${Math.round((one[0] + next[0]) / 2)} ${Math.round((one[1] + next[1]) / 2)}`;
  };
  return `M${middle(0)}${points.map((_, i) => `Q${points[(i + 1) % count]!.map(Math.round).join(' ')} ${middle(i + 1)}`).join('')}z`;
}

const crumpled = (turn: number) => {
  const outline = blob(96, 88, 7, 0.09, turn);
  return (
    path(outline, soft('#FFFFFF')) +
    cut(
      outline,
      put(
        48,
        44,
        oval(-20, -16, 26, 18, '#FFFFFF') +
          oval(16, 18, 30, 20, '#E9DDD2', 'opacity=".7"') +
          line(
            'M-44-6C-26-18-18-2-4-8S20-34 44-26M-4-8C2 8-14 20-12 44M-4-8C14-2 24 10 46 8M-34 24c10-8 16-4 24-4M14 30c6-6 14-6 20-4',
            3,
            '#CDBBA9',
          ) +
          path('M6-24c10-4 20 2 18 10s-16 8-20 4-4-12 2-14z', '#EA5A4D', 'opacity=".55"'),
        turn * 57,
      ),
    )
  );
};

const tissue = (turn: number) => svg(96, 88, crumpled(turn), lift);

type Drop = [x: number, y: number, rx: number, ry: number];

/** Spilled massage oil: flat and golden. Its drops have run together. */
function oil(width: number, height: number, drops: Drop[]): Art {
  const pool = (less: number, fill: string) =>
    moulded(
      `oil-${width}-${less}`,
      drops.map(([x, y, rx, ry]) => oval(x, y, rx - less, ry - less, '#fff')).join(''),
      [0, 0, width, height],
      fill,
    );
  return svg(
    width,
    height,
    [
      pool(0, '#C07F2070'),
      pool(4, '#FFBE48B8'),
      pool(16, '#FFF0B058'),
      ...drops.map(([x, y, rx, ry]) =>
        rx > 20
          ? line(
              `M${x - rx * 0.66} ${y - ry * 0.1}c2-${ry * 0.3} ${rx * 0.2}-${ry * 0.5} ${rx * 0.5}-${ry * 0.56}`,
              6,
              '#fff',
              'opacity=".85"',
            )
          : oval(x - rx * 0.3, y - ry * 0.35, rx * 0.25, ry * 0.2, '#fff'),
      ),
    ].join(''),
    { cover: true },
  );
}

/** A closed jar, seen from above, with a sign on its lid. */
const jar = (colour: string, sign: string) =>
  svg(
    104,
    104,
    [
      oval(52, 54, 52, 50, darker(colour, 0.35)),
      oval(52, 49, 52, 49, soft(colour)),
      oval(52, 47, 41, 38, lighter(colour, 0.18)),
      put(52, 48, sign, 0, 1.05),
      line('M16 36c6-14 16-22 30-25', 6, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );

const things = {
  锉刀: file,
  毛刷: makeupBrush(COLOURS.mint, '#8FE0C2'),
  罐1: jar('#FF8FA8', heart('#fff')),
  罐2: jar('#6FB6EA', fivePoints('#fff')),
};

const loose = Object.fromEntries(LOOSE.map((i) => [`nail${i}` as const, STICKERS[`nail${i}`]!])) as Record<
  `nail${number}`,
  Art
>;

const gem = (shape: string) =>
  svg(
    40,
    40,
    put(20, 21, shape) + path('M10 14l7-5 5 7zM24 12l7 3-3 8z', '#fff', 'opacity=".65"') + oval(12, 13, 3, 3, '#fff'),
    lift,
  );

const sheet = [
  shadowed(rect(-SHEET.width / 2, -SHEET.height / 2, SHEET.width, SHEET.height, 26, soft('#FFFDF8')), 'lift'),
  rect(
    -SHEET.width / 2 + 8,
    -SHEET.height / 2 + 8,
    SHEET.width - 16,
    SHEET.height - 16,
    20,
    'none',
    'stroke="#F3B9C4" stroke-width="3" stroke-dasharray="9 8"',
  ),
  ...Array.from({ length: 30 }, (_, i) => {
    const { x, y } = slotOf(i);
    return put(x - SHEET.x - NAIL.width / 2, SHEET.y - y - NAIL.height / 2, path(nailPath(NAIL), '#F4E3DF'));
  }),
].join('');

const basket = [
  oval(4, 12, 82, 76, '#6B3F2A', 'opacity=".22"'),
  oval(0, 0, 78, 74, soft('#8FD8C0')),
  oval(0, 0, 66, 62, down('#3F7D6C', '#6DB8A2')),
  oval(0, 12, 50, 42, '#2F6657', 'opacity=".5"'),
  // A faint tissue shows what belongs in the basket.
  put(-27, -20, path(blob(96, 88, 7, 0.09, 2.6), '#1F4A41', 'opacity=".4"'), 0, 0.56),
  line('M-64-30c10-18 26-30 46-34', 7, '#fff', 'opacity=".7"'),
].join('');

const jarPlace = ({ x, y }: { x: number; y: number }) =>
  at(x, y, oval(0, 0, 58, 56, '#E9B7C1', 'opacity=".4"') + oval(0, 2, 50, 48, '#FFFFFF', 'opacity=".5"'));

export default art({
  room: fromAbove(
    'marble',
    { light: 'noon', colour: '#FBE1E4' },
    at(
      MAT.x,
      MAT.y,
      shadowed(
        put(-MAT.width / 2, -MAT.height / 2, filled('plush', MAT.width, MAT.height, { colour: '#B9E9DA' })),
        'lift',
      ),
    ),
    at(SHEET.x, SHEET.y, sheet),
    at(RACK.x, RACK.y, inside(tray(RACK.width, RACK.height, 'rose'), 0, 0)),
    at(TOOLS.x, TOOLS.y, inside(tray(TOOLS.width, TOOLS.height, 'mint'), 0, 0)),
    ...JARS.map(jarPlace),
    at(BIN.x, BIN.y, basket),
  ),
  ...STICKERS,
  ...polishes,
  ...things,
  ...ghosts({ ...things, ...loose }),
  纸1: tissue(0),
  纸2: tissue(140),
  油1: oil(246, 160, [
    [86, 84, 82, 66],
    [160, 66, 66, 50],
    [196, 116, 40, 32],
    [24, 138, 14, 12],
  ]),
  油2: oil(206, 178, [
    [96, 74, 80, 66],
    [134, 122, 58, 46],
    [60, 130, 38, 30],
    [186, 42, 13, 12],
  ]),
  油3: oil(256, 150, [
    [90, 66, 74, 56],
    [176, 86, 70, 54],
    [104, 108, 50, 34],
    [234, 26, 14, 12],
  ]),
  手: layer(hand('fair', '#8FC7F0'), 470, 720, { x: -20, y: -60 }),
  /** A rough nail that needs a file. */
  糙: svg(
    NAIL.width,
    NAIL.height,
    cut(
      nailPath(NAIL),
      rect(0, 0, 52, 56, 0, down('#F3E0CF', '#E9B9A6')) +
        path('M-2-2H54V12L46 8 40 15 33 9 26 16 19 9 12 15 6 8-2 13z', '#FFF6EA') +
        line('M14 24v20M26 22v24M38 24v20', 2, '#C99684', 'opacity=".5"'),
    ),
  ),
  净: svg(
    NAIL.width,
    NAIL.height,
    path(nailPath(NAIL), soft('#FFC9BC')) + line('M13 19v18', 6, '#fff', 'opacity=".75"'),
  ),
  /** Nail polish, white so that it can be tinted. */
  色: svg(NAIL.width, NAIL.height, path(nailPath(NAIL), down('#FFFFFF', '#F6F1F1'))),
  /** Highlights that make the polish look wet. */
  光: svg(
    NAIL.width,
    NAIL.height,
    cut(
      nailPath(NAIL),
      oval(26, 2, 30, 20, '#FFFFFF', 'opacity=".3"') + oval(26, 60, 30, 10, '#FFFFFF', 'opacity=".16"'),
    ) +
      line('M12 18v20', 6, '#fff', 'opacity=".85"') +
      oval(12, 47, 3, 3, '#fff', 'opacity=".8"'),
  ),
  灰: svg(
    86,
    70,
    scatter(46, 78, 60, (x, y, i) => oval(x + 4, y + 5, 2 + (i % 4), 1.6 + (i % 3), i % 3 ? '#FFFDF8' : '#E3CFC2')),
  ),
  开1: svg(
    104,
    104,
    oval(52, 52, 52, 50, across('#FFF3F5', '#FFD3DC')) + oval(52, 53, 43, 41, down('#C97F92', '#F0B3C0')),
  ),
  开2: svg(
    104,
    104,
    oval(52, 52, 52, 50, across('#F1FAFF', '#CDE8F8')) + oval(52, 53, 43, 41, down('#5E93BD', '#A6D3EF')),
  ),
  钻心: gem(heart(round('#FF6F8E'), '')),
  钻星: gem(put(0, 0, fivePoints(round('#FFD257')), 0, 0.86)),
  爪: svg(
    46,
    60,
    path(
      'M4 58C6 26 17 14 27 6C33 20 41 36 42 58z',
      down('#FFFFFF', '#F1E9E4'),
      'stroke="#B98A6E" stroke-width="1.5" stroke-opacity=".5"',
    ),
  ),
  猫爪: layer(pawCloseUp(), 400, 640, { x: 0, y: -110 }),
  相框: svg(
    548,
    356,
    shadowed(rect(0, 0, 548, 356, 12, soft('#FFFFFF')), 'lift') +
      rect(16, 16, 516, 290, 6, '#F0DCCB') +
      put(274, 332, heart(COLOURS.coral), 0, 0.7) +
      put(236, 332, paw('#F7AE62'), 0, 0.4) +
      put(312, 332, paw('#F7AE62'), 0, 0.4),
  ),
});
