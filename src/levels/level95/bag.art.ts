// The worn bag, the restored bag, and everything that covers them. All pictures of the whole bag have the same size, so
// that they fit on each other.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
} from '../../art/rooms.ts';
import { BAG, PLATE } from './places.ts';

/**
 * The outlines below are written for 560 by 440, from the upper left corner with y downwards. A
 * new size in BAG changes the frame but not these paths.
 */
const { width, height } = BAG;

/**
 * The upper edge at y 120 needs no finish, since the flap covers it from 88 down to 322.
 */
const BODY = 'M24 170Q24 120 74 120H486Q536 120 536 170V366Q536 420 482 420H78Q24 420 24 366z';
/**
 * Serves as the shadow, the leather and the clip for the gloss and the scratches, so these keep to
 * the same edge.
 */
const FLAP = 'M26 122Q26 88 62 88H498Q534 88 534 122V244C534 300 430 322 280 322S26 300 26 244z';
/**
 * Follows the flap 16 further in at the sides and the bottom, and 15 at the top. If the flap
 * changes, this line must be changed by hand.
 */
const SEAM = 'M42 122Q42 103 64 103H496Q518 103 518 122V240C518 286 420 306 280 306S42 286 42 240z';
/**
 * An open curve that is stroked, not filled. It ends at y 96, below the flap's upper edge at 88,
 * so the flap hides the cut ends. Its peak is at y 27, and half of the widest stroke takes that to
 * 11, still inside the picture.
 */
const HANDLE = 'M190 96C190 4 370 4 370 96';
/**
 * The middles of the straps, each 130 from the bag's middle at 280. The buckles use them too and
 * so stay on the straps.
 */
const STRAPS = [150, 410];

/**
 * Everything in which the worn and the restored bag differ at this stage; the shapes are the same
 * for both.
 */
interface Leather {
  /**
   * The base tone, from which lighter and darker shades give the body, the flap, the straps and
   * the folds.
   */
  colour: string;
  thread: string;
  /** How much the leather shines, from 0 to 1. */
  gloss: number;
}

/**
 * Returns bare markup without a frame, so that `worn` can add bare corners and scratches before
 * `whole` makes a picture of it.
 */
const bag = ({ colour, thread, gloss }: Leather) => {
  const fold = darker(colour, 0.42);
  // Drawn from back to front: handle, body, flap, straps. The handle is stroked 32 wide in the
  // fold colour and then 24 wide in its own, which leaves a dark rim of 4 on either side.
  return [
    line(HANDLE, 32, fold),
    line(HANDLE, 24, colour),
    line('M196 84C202 18 358 18 364 84', 5, lighter(colour, 0.4), `opacity="${gloss}"`),
    path(BODY, down(darker(colour, 0.1), darker(colour, 0.34))),
    line('M46 392Q52 404 78 404H482Q508 404 514 392', 4, thread, 'stroke-dasharray="11 9" opacity=".75"'),
    put(0, 9, path(FLAP, fold, 'opacity=".5"')),
    path(FLAP, across(lighter(colour, 0.22), colour, darker(colour, 0.14))),
    cut(
      FLAP,
      oval(170, 118, 260, 92, glow('#FFFFFF99', '#FFFFFF33', '#FFFFFF00'), `opacity="${gloss}"`) +
        path('M26 290Q280 350 534 290V330H26z', fold, 'opacity=".16"'),
    ),
    line(SEAM, 4, thread, 'stroke-dasharray="11 9" opacity=".85"'),
    ...STRAPS.map((x) =>
      [
        put(0, 5, rect(x - 26, 214, 52, 164, 16, fold, 'opacity=".55"')),
        rect(x - 26, 210, 52, 164, 16, down(lighter(colour, 0.14), darker(colour, 0.2))),
        rect(
          x - 19,
          217,
          38,
          150,
          11,
          'none',
          `stroke="${thread}" stroke-width="3" stroke-dasharray="8 7" opacity=".7"`,
        ),
        ...[236, 262].map((y) => oval(x, y, 4.5, 4.5, fold)),
      ].join(''),
    ),
  ].join('');
};

/**
 * `look` is spread last, so it can replace the density, as the dust does with 0.85.
 */
const whole = (body: string, look = {}): Art => svg(width, height, body, { density: 0.95, ...look });

/** The worn bag: grey, with bare corners. */
export const worn = whole(
  bag({ colour: '#A58C78', thread: '#D9C8B4', gloss: 0.12 }) +
    cut(
      BODY,
      [
        [40, 404],
        [520, 404],
        [280, 424],
      ]
        .map(([x, y]) => oval(x!, y!, 62, 26, '#D2BDA6', 'opacity=".7"'))
        .join(''),
    ) +
    cut(
      FLAP,
      scatter(24, width, 330, (x, y, i) =>
        line(`M${x} ${y}q14-5 ${22 + (i % 3) * 14} 3`, 3, '#C9B49E', 'opacity=".6"'),
      ),
    ),
  { shadow: 'rest' },
);

/**
 * Comes from the same function as the worn bag, so both have identical outlines, and paint that
 * uncovers this picture meets the old leather exactly.
 */
export const fresh = whole(bag({ colour: '#C4682E', thread: '#FFE9C4', gloss: 0.85 }), { cover: true });

// ---- brass

const BRASS = down('#FFEFB4', '#E2AF52', '#B98034');

/**
 * The evenodd rule leaves the inner rectangle of 50 by 28 open, so the strap shows through the
 * frame, in whatever colour it has by then. The prong is drawn afterwards, across the opening.
 */
const buckles = STRAPS.map((x) =>
  put(
    x,
    318,
    path('M-38-27H38V27H-38zM-25-14V14H25V-14z', BRASS, 'fill-rule="evenodd" stroke="#B98034" stroke-width="2"') +
      rect(-4, -27, 8, 46, 4, down('#FFF6CF', '#C99642')) +
      line('M-31-21H31', 3, '#FFFBE6', 'opacity=".9"'),
  ),
).join('');

/**
 * These x values are the ends of HANDLE. At 50 by 22, each ring covers the stroke of 32 and the
 * place where the handle goes under the flap.
 */
const rings = [190, 370]
  .map((x) => put(x, 98, rect(-25, -11, 50, 22, 9, BRASS) + line('M-17-5H17', 3, '#FFFBE6', 'opacity=".9"')))
  .join('');

/**
 * The brass is a picture of its own, which the scene puts above the layer with the new colour.
 * Painting the leather therefore leaves the buckles and rings visible.
 */
export const brass = whole(buckles + rings);

/** The outline of the brass plate, which is the head of a cat. */
const HEAD =
  'M14 62C6 38 8 10 18 6C28 4 42 18 50 26C60 23 72 23 82 26C90 18 104 4 114 6C124 10 126 38 118 62C122 96 96 112 66 112S10 96 14 62z';

/**
 * The plate and its tarnish share this frame and the outline HEAD, so they match when they lie at
 * the same position.
 */
const plate = (body: string, look = {}): Art => svg(PLATE.width, PLATE.height, body, look);

/**
 * The first head is 3 lower and darker and shows as a thick lower edge. HEAD ends at y 112, so
 * this edge ends at 115 and just fits into the height of 116.
 */
export const badge = plate(
  path(HEAD, '#8A5A22', 'transform="translate(0 3)"') +
    path(HEAD, ball('#FFF7CF', '#F0C162', '#C38A38')) +
    line('M38 62q8-12 16 0M78 62q8-12 16 0', 5, '#8F5F22') +
    line('M66 74v5c0 9-14 10-17 2M66 79c0 9 14 10 17 2', 4, '#8F5F22') +
    path('M60 70h12l-6 7z', '#8F5F22') +
    line('M26 76l-12 2M28 84l-11 6M106 76l12 2M104 84l11 6', 3.5, '#8F5F22') +
    line('M22 36C20 24 20 16 24 14M52 34C60 31 70 31 76 33', 4, '#FFFDEB', 'opacity=".9"'),
  { shadow: 'lift' },
);

/** The tarnish on the brass plate. */
export const tarnish = plate(
  cut(
    HEAD,
    rect(0, 0, 132, 116, 0, down('#6E8F7C', '#4C6A5E')) +
      scatter(30, 132, 116, (x, y, i) =>
        oval(x, y, 6 + (i % 4) * 4, 5 + (i % 3) * 4, ['#8FC0A4', '#3F5A50', '#79A68E'][i % 3]!, 'opacity=".6"'),
      ),
  ),
  { cover: true },
);

// ---- dirt and damage

const COVERED = 'M26 122Q26 88 62 88H498Q534 88 534 122V366Q534 420 482 420H78Q26 420 26 366z';

/** Dust and a cobweb. A finger has written "meow" into the dust. */
export const dust = whole(
  `<g opacity=".74">${cut(
    COVERED,
    [
      rect(0, 0, width, height, 0, down('#D8CBBB', '#B3A291')),
      scatter(30, width, height, (x, y, i) =>
        oval(x, y, 40 + (i % 4) * 16, 16 + (i % 3) * 8, i % 2 ? '#E9DFD2' : '#A39180', 'opacity=".4"'),
      ),
      scatter(60, width, height, (x, y, i) =>
        oval(x, y, 2 + (i % 3), 2 + (i % 3), i % 2 ? '#F4ECE0' : '#8E7C6C', 'opacity=".7"'),
      ),
      line('M534 88L440 190M534 88L392 122M534 88L506 220', 3, '#FFFFFF', 'opacity=".85"'),
      line(
        'M500 96Q494 112 500 128M464 104Q462 138 482 152M428 114Q424 164 466 176M500 128Q508 136 522 140M482 152Q496 168 518 176',
        2.5,
        '#FFFFFF',
        'opacity=".8"',
      ),
    ].join(''),
  )}</g><text x="70" y="166" font-family="ZCOOL KuaiLe" font-size="64" fill="#8A7363" transform="rotate(-9 70 166)">喵</text>`,
  { cover: true, density: 0.85 },
);

/**
 * The line that remains faintly visible after sanding. It is written for the crack's frame of 146
 * by 62, so `smooth`, which is 170 by 86, moves it by 14 and 10: its ends at x 6 and 138 come to
 * 20 and 152.
 */
const CRACK = 'M6 34L30 26 46 38 70 22 92 36 118 24 138 34';

/** A crack in the leather, in which the lining is visible. */
export const crack = svg(
  146,
  62,
  path('M4 34L32 18 50 30 72 12 96 28 120 16 142 34 118 40 94 52 70 38 48 54 28 38z', '#5E4636') +
    path('M16 33L32 24 50 35 72 20 94 35 120 24 132 33 116 34 94 44 72 30 50 46 30 33z', '#E9D8BE') +
    line('M36 18l-6-9M74 12l4-10M98 28l8-10M50 54l-4 7M96 52l5 8', 3.5, '#D9C8B4'),
);

/** A thick layer of filler. */
export const filler = svg(
  170,
  86,
  path(
    'M10 46C4 22 34 14 50 20C62 4 88 4 98 14C118 6 148 16 158 34C172 52 150 72 128 68C112 84 84 82 74 72C54 84 14 74 10 46z',
    down('#FFF6E4', '#EAD3B4'),
  ) + line('M30 38q22-14 44-4t46-6M38 56q26-10 48 0t40-4', 6, '#FFFFFF', 'opacity=".85"'),
  { cover: true },
);

/** A repaired crack after sanding. */
export const smooth = svg(
  170,
  86,
  path(
    'M14 46C8 26 34 18 52 24C64 10 88 10 98 20C118 12 146 22 154 36C164 52 148 66 126 62C112 76 84 76 74 66C54 76 18 68 14 46z',
    '#C4AC95',
    'opacity=".8"',
  ) + line(CRACK, 3, '#B59C85', 'opacity=".5" transform="translate(14 10)"'),
);

/**
 * One frame for all stains, so they can be placed and wiped alike whatever their shape.
 */
const stain = (body: string) => svg(100, 90, body, { cover: true });

/** Stains of ink, coffee and jam, and a paw print. */
export const stains = {
  渍1: stain(
    path('M14 46C8 20 40 6 58 18C84 14 96 40 82 56C84 80 50 86 40 72C22 76 12 62 14 46z', down('#4F6BC9', '#33479B')) +
      oval(88, 20, 6, 7, '#3F57B2') +
      oval(12, 78, 5, 5, '#3F57B2') +
      line('M30 36q8-10 18-10', 5, '#fff', 'opacity=".5"'),
  ),
  渍2: stain(
    `<circle cx="50" cy="45" r="33" fill="none" stroke="#5E3A22" stroke-width="10" opacity=".85"/>` +
      oval(50, 45, 28, 28, '#7A5030', 'opacity=".3"') +
      oval(90, 66, 6, 7, '#5E3A22', 'opacity=".85"'),
  ),
  渍3: stain(
    path(
      'M16 42C16 20 44 12 56 20C78 12 92 34 82 50C90 70 62 84 48 72C28 82 12 62 16 42z',
      down('#F0607A', '#C93652'),
    ) +
      [
        [38, 40],
        [58, 50],
        [46, 60],
      ]
        .map(([x, y]) => oval(x!, y!, 2.6, 3.4, '#FFE3A8'))
        .join('') +
      line('M30 34q6-8 16-8', 5, '#fff', 'opacity=".6"'),
  ),
  渍4: stain(put(50, 46, paw('#4E3524'), 14, 1.35)),
};

// ---- the pots

const pot = (content: string, label: string, ring: string): Art =>
  svg(
    150,
    112,
    [
      path('M12 34H138L130 96Q128 110 112 110H38Q22 110 20 96z', across(lighter(ring, 0.3), ring, darker(ring, 0.24))),
      rect(34, 56, 82, 36, 9, '#FFF6E4'),
      put(75, 74, label),
      oval(75, 32, 69, 24, darker(ring, 0.3)),
      oval(75, 30, 63, 20, content),
      line('M34 28q22-12 50-8t34 4', 6, '#fff', 'opacity=".5"'),
    ].join(''),
    { shadow: 'lift' },
  );

/**
 * The content has the same two colours as `filler`, so the pot shows what lands on the cracks. The
 * label is drawn around its own origin, which `pot` puts at the middle of the paper.
 */
export const fillerPot = pot(
  down('#FFF6E4', '#EAD3B4'),
  line('M-26 0l12-7 10 9 12-11 10 9 10-6', 4.5, '#A9744A'),
  '#8FB8C9',
);
/**
 * The paw on the label has the leather colour of `fresh`, the result of painting.
 */
export const paintPot = pot(down('#D9803F', '#B4571F'), paw('#C4682E'), COLOURS.honey);
