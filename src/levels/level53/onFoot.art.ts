// Everything that sticks to the yeti's foot after his walk from the mountains to the sea.

import { type Art, svg } from '../../art/define.ts';
import { BIG_TOES } from '../../art/people/places.ts';
import { onBigFoot } from '../../art/people.ts';
import {
  ball,
  blob,
  COLOURS,
  darker,
  down,
  fivePoints,
  glow,
  heart,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { plaster } from '../../art/tools.ts';
import { ARCH, BALL, HEEL, UNDER_NAILS, WHOLE } from './places.ts';

/** A picture in the size of the whole foot. */
const whole = (body: string, look = {}): Art =>
  svg(WHOLE.width, WHOLE.height, put(WHOLE.width / 2, WHOLE.height / 2, body), { density: 0.75, ...look });
/**
 * Takes the size from the third and fourth numbers of a place and skips its x and y, which the
 * scene uses to position the picture. The body is drawn around the middle, so for `ARCH` (250 by
 * 128) the visible range is -125 to 125 across and -64 to 64 down. Options in `look` come last and
 * win over the density of 1.1.
 */
const boxed = ([, , width, height]: readonly number[], body: string, look = {}): Art =>
  svg(width!, height!, put(width! / 2, height! / 2, body), { density: 1.1, ...look });

// ---- the mud

const leaf = (x: number, y: number, turn: number, colour: string) =>
  put(
    x,
    y,
    path('M0-34C24-14 24 14 0 34C-24 14-24-14 0-34z', soft(colour)) +
      line('M0-26V40', 4, darker(colour, 0.4), 'opacity=".6"'),
    turn,
  );

/**
 * Later entries lie over earlier ones, so the ground colour must come first and the finds last.
 * Both scattered groups are moved by (-240, -300), because their coordinates start at a corner
 * instead of the middle. The remainders of `i` vary the blots: number 7 gets radii 26 + 2 * 9 = 44
 * and 18 + 3 * 7 = 39 and, being odd, the darker brown. The density of 0.6 replaces the 0.75 from
 * `whole`.
 */
export const mud = whole(
  onBigFoot(
    [
      rect(-240, -300, 480, 620, 0, down('#A9744A', '#7C4F31')),
      put(
        -240,
        -300,
        scatter(46, 480, 600, (x, y, i) =>
          oval(x, y, 26 + (i % 5) * 9, 18 + (i % 4) * 7, i % 2 ? '#8A5A38' : '#BD8A5C', 'opacity=".6"'),
        ),
      ),
      put(
        -240,
        -300,
        scatter(12, 480, 600, (x, y, i) => line(`M${x} ${y}q${18 + i} -14 44 2`, 7, '#D9AE80', 'opacity=".5"')),
      ),
      leaf(-120, 60, 30, '#E8893C'),
      leaf(110, -30, -50, '#7CC98A'),
      leaf(40, 238, 100, '#F2B84B'),
      oval(-40, -70, 22, 17, round('#B9BEC8')),
      oval(90, 140, 27, 20, round('#A4A9B6')),
      oval(-130, -180, 16, 13, round('#B9BEC8')),
      // A ticket of the mountain railway.
      put(
        -6,
        96,
        rect(-46, -26, 92, 52, 6, '#FFE9B8') +
          put(-18, 0, paw('#E5822F'), 0, 0.5) +
          line('M12-10h22M12 2h22M12 14h14', 5, '#C98B4E'),
        -14,
      ),
      put(60, -150, put(0, 0, fivePoints('#FFD04A'), 10, 1.1)),
    ].join(''),
  ),
  { cover: true, density: 0.6 },
);

// ---- claws

/** A claw behind a toe. It grows upwards from the lower edge of the picture. */
const claw = (width: number, bend: number): Art => {
  // The origin is the middle of the root on the lower edge, so heights are negative. The picture
  // is 40 wider than the claw, which leaves 20 on each side for the curve. With width 96 and bend
  // 22, `w` is 48, the picture is 136 by 104, and the tip lies at (22, -98), just 6 below the
  // upper edge.
  const w = width / 2;
  return svg(
    width + 40,
    104,
    put(
      w + 20,
      104,
      path(
        `M${-w} 0C${-w - 4}-40 ${-w * 0.6 + bend * 0.4}-78 ${bend}-98C${w * 0.7 + bend}-84 ${w + 6}-44 ${w} 0z`,
        down('#FFF8E2', '#E0C796'),
      ) +
        line(`M${-w * 0.45}-12C${-w * 0.5}-40 ${-w * 0.2 + bend * 0.3}-62 ${bend * 0.7}-78`, 6, '#fff', 'opacity=".8"'),
    ),
    { shadow: 'lift' },
  );
};
/**
 * The first claw leans right by 22, the second left by 10. The scene has one claw picture for the
 * first toe and another that it scales for the remaining toes. Its divisor of 96 equals the width
 * of the first claw here, so changing that width also concerns the scale there.
 */
export const claws = [claw(96, 22), claw(62, -10)];

/** The nails after clipping: short and round, behind all toes. */
export const shortNails = whole(
  BIG_TOES.map(({ x, y, turn, width }) =>
    put(x, -y, oval(0, -width * 0.42, width * 0.32, width * 0.28, down('#FFFDF2', '#F0DDB8')), turn),
  ).join(''),
);

/** Sand and jam under the nails. */
export const grime = boxed(
  UNDER_NAILS,
  put(
    -UNDER_NAILS[0],
    UNDER_NAILS[1],
    BIG_TOES.map(({ x, y, turn, width }, i) =>
      put(
        x,
        -y,
        path(
          `M${-width * 0.36}-${width * 0.5}C${-width * 0.2}-${width * 0.78} ${width * 0.2}-${width * 0.78} ${width * 0.36}-${width * 0.5}C${width * 0.2}-${width * 0.4}-${width * 0.2}-${width * 0.4} ${-width * 0.36}-${width * 0.5}z`,
          soft(['#8A4B32', '#7B5A3C', '#9A3F4E', '#7B5A3C', '#8A4B32'][i]!),
        ) + oval(-width * 0.1, -width * 0.6, 5, 3, '#E9B07C'),
        turn,
      ),
    ).join(''),
  ),
  { cover: true },
);

// ---- the ball of the foot: hard skin in the shape of mountains

const peak = (x: number, y: number, width: number, height: number, colour: string) =>
  put(
    x,
    y,
    path(
      `M${-width / 2} 0C${-width * 0.3}-${height * 0.4}-${width * 0.14}-${height * 0.9} 0-${height}C${width * 0.16}-${height * 0.86} ${width * 0.3}-${height * 0.4} ${width / 2} 0z`,
      soft(colour),
    ) +
      path(
        `M${-width * 0.2}-${height * 0.62}C${-width * 0.1}-${height * 0.9} ${-width * 0.06}-${height} 0-${height}C${width * 0.08}-${height * 0.96} ${width * 0.14}-${height * 0.8} ${width * 0.2}-${height * 0.62}L${width * 0.08}-${height * 0.72}L0-${height * 0.56}L${-width * 0.09}-${height * 0.7}z`,
        '#FFFFFF',
      ),
  );

/**
 * The side peaks come before the middle one, which overlaps them, and the dark slope then hides
 * the feet of the peaks before the little trees stand on it. The summit is at y = 56 - 126 = -70,
 * close to the upper edge at -79. On the foot, where y grows upwards, that is about (10, 132). The
 * flag has its own fixed position in the scene and must be moved along with this peak.
 */
export const rock = boxed(
  BALL,
  [
    path('M-166 40C-170 0-140-20-100-22H110C150-20 172 4 166 42C150 74-150 76-166 40z', down('#B5AFC0', '#8F8799')),
    peak(-96, 46, 140, 96, '#A39BAF'),
    peak(104, 48, 130, 88, '#A39BAF'),
    peak(4, 56, 190, 126, '#B9B2C6'),
    path('M-160 44C-100 30-60 62 0 50S120 36 162 46C140 76-140 78-160 44z', down('#9A92A6', '#7F778C')),
    [-120, -60, 70, 128].map((x, i) => put(x, 56, path('M-9 6L0-18L9 6z', '#5FA88A'), 0, 1 + (i % 2) * 0.3)).join(''),
  ].join(''),
  { cover: true },
);

/** A flag on the highest peak. */
export const flag = svg(
  50,
  66,
  line('M8 62V6', 5, '#8A5A38') +
    path('M10 6C22 0 32 14 46 6V32C32 40 22 26 10 32z', soft(COLOURS.coral)) +
    put(27, 19, paw('#fff'), 0, 0.3),
  { shadow: 'lift' },
);

/** A luggage sticker from the airport. */
export const sticker = svg(
  190,
  116,
  path(
    'M14 10H176C186 10 188 16 186 24L182 98C181 106 176 108 168 107L20 104C10 104 6 100 7 92L4 22C4 12 6 10 14 10z',
    '#FFFDF4',
  ) +
    rect(16, 20, 158, 78, 8, down('#FFC58A', '#FF8F7A')) +
    oval(94, 62, 26, 26, '#FFF0A8') +
    path('M16 66H174V90C174 96 170 98 166 98H24C18 98 16 94 16 90z', down('#5FB8EA', '#3F8FC4')) +
    line('M30 78q12-8 24 0t24 0 24 0 24 0 24 0', 4, '#fff', 'opacity=".8"') +
    put(
      140,
      46,
      path('M0 30C-2 10 2-4 10-16', 'none', 'stroke="#7A4526" stroke-width="6" stroke-linecap="round"') +
        [150, 200, -40, 10]
          .map((turn) => put(10, -16, path('M0 0C8-10 26-12 38 0C24-2 12 0 0 4z', '#3F9C6E'), turn))
          .join(''),
    ),
  { shadow: 'lift' },
);

// ---- the arch of the foot: chewing gum

export const gum = boxed(
  ARCH,
  [
    path(
      blob([
        [-112, -18],
        [-84, -56],
        [-20, -44],
        [34, -62],
        [96, -40],
        [118, 8],
        [76, 34],
        [60, 58],
        [6, 40],
        [-46, 62],
        [-80, 34],
        [-116, 26],
      ]),
      soft('#FF86B4'),
    ),
    line('M-84-24C-60-40-40-38-20-32M30-40C50-46 70-40 80-30', 9, '#fff', 'opacity=".65"'),
    line('M-60 20q20-14 40 0t40-2 40 4', 8, '#E0588E', 'opacity=".6"'),
    // A button and a coin that stick to the gum.
    put(
      44,
      2,
      oval(0, 0, 21, 20, soft('#5FB8EA')) +
        [
          [-6, -5],
          [6, -5],
          [-6, 6],
          [6, 6],
        ]
          .map(([x, y]) => oval(x!, y!, 3, 3, '#2F6A94'))
          .join(''),
    ),
    put(-52, 0, oval(0, 0, 15, 15, soft('#FFC23D')) + oval(0, 0, 9, 9, 'none', 'stroke="#C98A1E" stroke-width="3"')),
  ].join(''),
  { cover: true },
);

/**
 * The last colour of the glow has an alpha of 00, so the redness runs out without a hard rim. Its
 * radii of 116 by 54 stay inside the half size of `ARCH`, 125 by 64, and are small enough for the
 * oval of the cream to lie over it.
 */
export const sore = boxed(
  ARCH,
  oval(0, 0, 116, 54, glow('#F0574ACC', '#F2685A88', '#F2685A00')) +
    line('M-40-12l24 16 20-18 24 18 18-10', 6, '#D9493F', 'opacity=".5"'),
);

/**
 * Draws the same stroke twice: first a pale copy moved down by 6 as a shadow, then the white one
 * on top. In the other order the shadow would cover the cream. The index only sets the turn: 0 to
 * 4 give -18, -9, 0, 9 and 18 degrees, and 5 starts again at -18.
 */
const swirl = (x: number, y: number, i: number) =>
  put(
    x,
    y,
    put(0, 6, line('M-26 4c8-14 22-16 30-6 6 9 16 9 24-2', 9, '#D9D6EE', 'opacity=".6"')) +
      line('M-26 4c8-14 22-16 30-6 6 9 16 9 24-2', 9, '#FFFFFF'),
    (i % 5) * 9 - 18,
  );
/**
 * The oval has the same centre and width as the redness in `sore` and is 2 taller in radius, so a
 * complete layer of cream covers it. Keep it at least that large. The five swirls use each turn of
 * `swirl` once, so no two of them look alike.
 */
export const cream = boxed(
  ARCH,
  oval(0, 0, 116, 56, down('#FFFFFF', '#ECE9FA')) +
    [
      [-60, -8],
      [0, -22],
      [56, -4],
      [-20, 20],
      [36, 26],
    ]
      .map(([x, y], i) => swirl(x!, y!, i))
      .join(''),
  { cover: true },
);

// ---- the heel: sand, shells and a crab

const shell = (x: number, y: number, colour: string, turn: number, size = 1) =>
  put(
    x,
    y,
    path(
      'M0 24C-14 24-16 18-12 14C-34 4-36-20-18-28C-10-34 10-34 18-28C36-20 34 4 12 14C16 18 14 24 0 24z',
      soft(colour),
    ) + line('M0 12V-26M-6 12L-18-20M6 12L18-20', 3.5, darker(colour, 0.3), 'opacity=".6"'),
    turn,
    size,
  );

/**
 * The sand comes first, then the grains, then the shells and the starfish on top. The grains are
 * scattered over 200 by 132 and moved by half of that, which centres them on the heel. The picture
 * has the size of `HEEL`, 250 by 160, and so has room for the whole crab picture of 160 by 124,
 * which the scene puts underneath.
 */
export const shells = boxed(
  HEEL,
  [
    path(
      blob([
        [-112, -10],
        [-96, -62],
        [-30, -78],
        [40, -74],
        [104, -56],
        [120, 0],
        [98, 50],
        [40, 76],
        [-34, 78],
        [-98, 52],
      ]),
      soft('#F2CF98'),
    ),
    put(
      -100,
      -66,
      scatter(34, 200, 132, (x, y, i) => oval(x, y, 3.5, 3, i % 2 ? '#D9A868' : '#FFF0CC')),
    ),
    shell(-58, -22, '#FFA6B8', -20, 1.1),
    shell(30, -40, '#FFF1DD', 16),
    shell(66, 20, '#C9AEF2', 40, 1.1),
    shell(-20, 38, '#FFC98A', -8, 1.1),
    put(
      -78,
      34,
      fivePoints('#FF8474') +
        [
          [-6, -2],
          [5, -4],
          [0, 7],
        ]
          .map(([x, y]) => oval(x!, y!, 2, 2, '#fff'))
          .join(''),
      12,
      0.9,
    ),
  ].join(''),
  { cover: true },
);

/**
 * `x` places the stalk, and `look` moves only the pupil, to the right if positive. The white has a
 * radius of 13 and the pupil one of 6, so a shift beyond 7 would push the pupil over the edge. The
 * resting crab uses 3 on the left and -3 on the right and thus squints towards the middle.
 */
const eyeOn = (x: number, look: number) =>
  line(`M${x} -20V-40`, 7, '#E5593F') + oval(x, -46, 13, 14, '#fff') + oval(x + look, -44, 6, 7.5, '#3A1F1A');
/** The crab in the sand. With `isOut`, it is startled and raises its claws. */
export const crab = (isOut: boolean): Art =>
  svg(
    160,
    124,
    put(
      80,
      76,
      [
        line('M-40 14L-62 28M-36 24L-54 40M40 14L62 28M36 24L54 40', 8, '#D9493F'),
        ...[-1, 1].map((side) => {
          // `side` is -1 or 1 and mirrors the arm, so both claws share one drawing. A startled
          // crab has its left joint at (-58, -40) instead of (-58, 0), and the claw also tilts the
          // other way. Raised claws reach about 70 above the origin, where the picture has 76. The
          // arms come before the body, which hides their inner ends.
          const [x, y] = isOut ? [side * 58, -40] : [side * 58, 0];
          return (
            line(`M${side * 36} 0L${x} ${y}`, 10, '#E5593F') +
            put(
              x,
              y - 8,
              path('M0 16C-20 14-22-10-8-20L0-4L10-20C22-10 20 14 0 16z', soft('#FF6F52')),
              side * (isOut ? -14 : 24),
              1.05,
            )
          );
        }),
        oval(0, 8, 46, 32, ball('#FFA488', '#FF6F52', '#D9493F')),
        eyeOn(-15, isOut ? 0 : 3),
        eyeOn(15, isOut ? 0 : -3),
        isOut
          ? oval(0, 16, 8, 9, '#7A2A2A')
          : line('M-30-62L-8-54M30-62L8-54', 6, '#9C352C') + line('M-12 20q12-10 24 0', 5, '#7A2A2A'),
        line('M-30-4C-26-14-18-18-10-20', 5, '#fff', 'opacity=".6"'),
      ].join(''),
    ),
    { shadow: 'lift' },
  );

/** The mark where the crab has pinched. */
export const pinched = boxed(
  HEEL,
  oval(0, 4, 92, 60, glow('#F0574ABB', '#F2685A66', '#F2685A00')) +
    put(
      0,
      4,
      line(
        'M-30-12C-12-26 12-26 30-12M-30 14C-12 28 12 28 30 14',
        8,
        '#D9493F',
        'opacity=".75" stroke-dasharray="9 11"',
      ),
    ),
);
/**
 * Smaller than the glow of `pinched`, which has radii of 92 by 60, so a little red can still show
 * around the ointment. The step with the gauze therefore lists both the ointment and the mark
 * under `hides`. The three swirls get the turns -18, -9 and 0.
 */
export const ointment = boxed(
  HEEL,
  path(
    blob([
      [-78, -10],
      [-50, -46],
      [10, -54],
      [66, -36],
      [84, 8],
      [54, 46],
      [-8, 56],
      [-62, 38],
    ]),
    down('#E9FFF4', '#A9EBCF'),
  ) +
    [
      [-30, -14],
      [24, -18],
      [0, 18],
    ]
      .map(([x, y], i) => swirl(x!, y!, i))
      .join(''),
  { cover: true },
);
/**
 * The heart is neither moved nor turned here; `put` only enlarges it to 1.1 before it goes onto
 * the plaster.
 */
export const patch = plaster(put(0, 0, heart(COLOURS.coral), 0, 1.1), '#FFC38F');

/** A crumb that flies off under a tool. */
const crumb = (colour: string, size = 20) =>
  svg(
    size + 8,
    size + 4,
    path(
      blob([
        [2, 8],
        [size * 0.5, 0],
        [size + 4, 6],
        [size, size],
        [size * 0.4, size + 4],
      ]),
      soft(colour),
    ),
  );
/**
 * The colours of sand and gum repeat those of `shells` and `gum`, and the snow is white like the
 * caps of the peaks, so a new colour there needs a new one here. The size also sets the picture:
 * the gum crumb with 18 gets 26 by 22, which leaves room for its outline up to 22 by 22.
 */
export const crumbs = {
  rock: crumb('#A9A1B5'),
  snow: crumb('#FFFFFF', 16),
  sand: crumb('#F2CF98', 16),
  gum: crumb('#FF86B4', 18),
};

/** A jar of cream for the yeti to take home. */
export const jar = svg(
  190,
  176,
  rect(14, 60, 162, 112, 34, soft('#8FD8FB')) +
    rect(4, 40, 182, 40, 18, down('#FFFFFF', '#DCE8F2')) +
    path('M40 44C30 10 70 18 76 10C88-8 124 0 122 18C150 14 164 30 150 44z', down('#FFFFFF', '#EDE9FA')) +
    rect(40, 92, 110, 62, 16, '#FFFDF4') +
    put(95, 124, paw('#6FB6EA'), 0, 0.85) +
    line('M28 92v48', 8, '#fff', 'opacity=".6"'),
  { shadow: 'rest' },
);
