// The navel of Father Winter, and everything that has been lost in it.

import { type Art, icon, svg } from '../../art/define.ts';
import {
  ball,
  COLOURS,
  darker,
  down,
  fivePoints,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  soft,
  words,
} from '../../art/rooms.ts';
import { SKIN } from './father.art.ts';
import { AROUND, NAVEL, SOOT } from './places.ts';
import { FOR } from './texts.ts';

/**
 * Most shapes here are measured inwards from these two, so they follow NAVEL when it changes.
 */
const [w, h] = [NAVEL.width, NAVEL.height];
/**
 * Puts the origin in the middle, whatever the size. Pictures of different sizes therefore line up
 * as long as they share a centre: `fluff` is 20 wider and higher, which gives 10 more on each
 * side.
 */
const mid = (body: string, width = w, height = h, look = {}): Art =>
  svg(width, height, put(width / 2, height / 2, body), look);

/**
 * The rim, dark above and light below, which makes the navel look sunken. The inner ovals of
 * `pocket` and `clean` cover all but about 20 of it.
 */
const ring = oval(0, 0, w / 2 - 2, h / 2 - 2, down(darker(SKIN, 0.2), lighter(SKIN, 0.3)));

/** The open navel, deep as a pocket. */
export const pocket = mid(
  ring +
    oval(0, 2, w / 2 - 22, h / 2 - 20, glow('#A8604F', '#B56D5A', '#D6937A')) +
    oval(0, -h / 2 + 34, w / 2 - 44, 18, '#7A4238', 'opacity=".3"'),
);

/**
 * Uses the same two ovals as `pocket`, so it can take its place exactly.
 */
export const clean = mid(
  ring +
    oval(0, 2, w / 2 - 22, h / 2 - 20, ball('#F7B49A', '#EFA287', '#D98470')) +
    line('M-34 6C-30-26 22-30 30 2C32 26-8 30-10 8', 9, '#C9705E', 'opacity=".55"') +
    line('M-66-22C-56-44-34-54-14-56', 9, '#fff', 'opacity=".7"'),
);

/** The lower edge of the navel, which keeps things inside. */
export const lip = mid(
  path(
    `M${-w / 2 + 12} 14C${-w / 4} 74 ${w / 4} 74 ${w / 2 - 12} 14C${w / 2 - 8} 66 50 ${h / 2 - 3} 0 ${h / 2 - 3}S${-w / 2 + 8} 66 ${-w / 2 + 12} 14z`,
    down(SKIN, lighter(SKIN, 0.34)),
  ),
);

/** Lint in several colours. The orange lint comes from the cat. */
export const fluff = mid(
  oval(0, 2, w / 2 - 22, h / 2 - 20, '#A9969C') +
    put(
      -w / 2 + 16,
      -h / 2 + 14,
      scatter(70, w - 32, h - 28, (x, y, i) => {
        // Scattered points fill a rectangle. This moves them to the centre and drops those outside
        // an ellipse of 78 by 58. A point 60 to the right and 50 down gives 0.59 + 0.74 = 1.33 and
        // is left out; the middle gives 0 and stays.
        if (((x - w / 2 + 16) / 78) ** 2 + ((y - h / 2 + 14) / 58) ** 2 > 1) return '';
        const colour = ['#C9B8BE', '#F2A45C', '#A89AB8', '#E0D3D0', '#F4B97E'][i % 5]!;
        // Colour, width and height repeat after 5, 3 and 4 tufts, so the same combination returns
        // only after 60.
        return (
          oval(x, y, 17 + (i % 3) * 4, 14 + (i % 4) * 3, colour) +
          line(`M${x - 9} ${y}q8-12 18 0`, 3, darker(colour, 0.3), 'opacity=".6"')
        );
      }),
    ),
  w + 20,
  h + 20,
  { cover: true, density: 0.8 },
);

/**
 * The angles are 0 and 180, each with a neighbour 38 degrees to either side. The lines run from
 * 126 to 170 away from the centre. Straight up or down they would not fit, because half the height
 * is only 140.
 */
export const creases = mid(
  [0, 38, 142, 180, 218, 322]
    .map((turn) => put(0, 0, line('M126 0q20-9 44 0', 8, darker(SKIN, 0.4), 'opacity=".55"'), turn))
    .join(''),
  360,
  280,
);

// ---- transparent layers

const over = ({ width, height }: { width: number; height: number }, opacity: number, ground: string, more: string) =>
  mid(`<g opacity="${opacity}">${oval(0, 0, width / 2 - 3, height / 2 - 3, ground)}${more}</g>`, width, height, {
    cover: true,
    density: 0.6,
  });

/**
 * `over` sets the opacity on the whole group, so strokes and ground fade as one and do not show
 * through each other.
 */
export const iodine = over(AROUND, 0.72, '#D9853A', '');
/**
 * Subtracting 170 and 130 centres the drops, and the factor 0.86 pulls them in to at most 146 by
 * 112, away from the rim.
 */
export const mist = over(
  AROUND,
  0.8,
  '#DDF3FB',
  scatter(40, 340, 260, (x, y, i) =>
    oval((x - 170) * 0.86, (y - 130) * 0.86, 6 + (i % 5) * 3, 7 + (i % 5) * 3, '#fff'),
  ),
);
export const oil = over(
  { width: 460, height: 370 },
  0.62,
  '#FFD36B',
  line('M-170-60C-140-120-80-146-10-150M-190 0q2-14 6-26M60 140C110 130 150 100 166 66', 18, '#fff'),
);
/**
 * Takes its size from SOOT, like the paw prints in father.art.ts. Only width and height are used
 * here; the offset in SOOT has to come from where the picture is placed.
 */
export const cream = over(
  SOOT,
  0.86,
  '#FFF3EC',
  [-110, -50, 10, 70, 130].map((y) => line(`M-190 ${y}q48-34 96 0t96 0t96 0t70-10`, 12, '#F7D8CC')).join(''),
);

// ---- the things in the navel

export const cookie = icon('cookie', 104);
export const bell = icon('bell', 104);
/**
 * The bow fills the top 40 or so, above the centre at 85. Lifter in lifting.ts hangs the present
 * 64 from the tip of the tweezers, which meets the picture at about y 21, in the middle of the
 * bow.
 */
export const present = svg(
  170,
  170,
  rect(14, 54, 142, 112, 14, soft('#5FA8E0')) +
    rect(4, 38, 162, 36, 12, soft(lighter('#5FA8E0', 0.2))) +
    rect(70, 38, 30, 128, 0, soft(COLOURS.honey)) +
    path(
      'M85 40C50 40 22 20 36 6C52-8 80 12 85 40zM85 40C120 40 148 20 134 6C118-8 90 12 85 40z',
      soft(COLOURS.honey),
    ) +
    put(118, 120, rect(-40, -20, 80, 40, 8, '#FFF8E6') + words(FOR, 0, 10, 28, '#B33A28'), 8),
  { shadow: 'lift' },
);

/** The star that closes the navel at the start. */
export const stud = svg(
  130,
  130,
  put(
    65,
    67,
    fivePoints('#E0901E') + put(0, -2, fivePoints('#FFC93D'), 0, 0.9) + oval(-6, -8, 4, 3, '#fff', 'opacity=".9"'),
    0,
    2.3,
  ),
  { shadow: 'lift' },
);
/** The jewel that replaces the star. */
export const jewel = svg(
  150,
  150,
  oval(75, 78, 70, 70, soft('#E0A02E')) +
    oval(75, 77, 60, 60, ball('#FF9AA8', '#F0465E', '#A82A48')) +
    path('M75 24L112 56L102 112H48L38 56z', '#fff', 'opacity=".16"') +
    put(75, 82, heart('#FFE9C0', 'opacity=".95"'), 0, 1.5) +
    line('M34 62C40 44 52 34 66 30', 9, '#fff', 'opacity=".9"'),
  { shadow: 'lift' },
);
export const drop = svg(
  60,
  70,
  path('M30 2C42 22 56 34 56 48C56 62 44 68 30 68S4 62 4 48C4 34 18 22 30 2z', down('#FFE79A', '#F5B03A')) +
    line('M16 46C17 38 21 33 25 29', 6, '#fff', 'opacity=".9"'),
);
