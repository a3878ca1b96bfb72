// Father Winter after his longest night: he is asleep in his chair, and his coat does not close any more.

import { type Art, svg } from '../../art/define.ts';
import { person } from '../../art/people.ts';
import {
  ball,
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { BELLY, FACE, FIGURE, SOOT } from './places.ts';

/**
 * Also the base for the edge and the lip in navel.art.ts, so that the navel and the belly keep
 * matching when this colour changes.
 */
export const SKIN = '#FFD0A8';
/**
 * Sleeves and legs use slightly darker shades of this, 0.05 and 0.08, which sets them off from the
 * body of the coat.
 */
const COAT = '#D9483B';
const CHAIR = '#3F8F7C';
const FUR = '#FFF8EE';

/**
 * Moves a part to each side without flipping it: `draw` gets the sign and decides what to multiply
 * by it. Compare `mirrored`, which flips the whole drawing.
 */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);
/**
 * Flips around x 0, so `body` has to be drawn for the right half, with the origin on the middle
 * line. The flipped copy is painted first.
 */
const mirrored = (body: string) => `<g transform="scale(-1 1)">${body}</g>${body}`;

/** Round tufts of fur along a curve. */
const fur = (points: [x: number, y: number][], r: number) =>
  points.map(([x, y], i) => oval(x, y, r + (i % 3) * 2, r - (i % 2) * 2, soft(FUR))).join('');

/** Creates a picture. Positions in `body` are relative to the navel, with y downwards. */
const around = (size: { x: number; y: number; width: number; height: number }, body: string, look = {}): Art =>
  svg(size.width, size.height, put(size.width / 2 - size.x, size.height / 2 + size.y, body), look);

/**
 * Painted from back to front: feet, backrest, buttons, seat, armrests. The upper buttons are at
 * -200, -70, 70 and 200. The lower row is spread by (i - 1.5) * 10, which gives -215, -75, 75 and
 * 215.
 */
const chair = [
  mirrored(path('M300 300H460V470C460 486 440 486 436 470L420 400H300z', soft('#8A4F2C'))),
  path('M-372 80C-420-200-400-440-300-530C-200-596 200-596 300-530C400-440 420-200 372 80z', soft(CHAIR)),
  path(
    'M-330 80C-374-180-356-400-276-480C-190-540 190-540 276-480C356-400 374-180 330 80z',
    soft(lighter(CHAIR, 0.16)),
  ),
  [-200, -70, 70, 200]
    .flatMap((x, i) =>
      [-440, -330].map((y) => oval(x + (y === -330 ? (i - 1.5) * 10 : 0), y, 11, 11, darker(CHAIR, 0.3))),
    )
    .join(''),
  rect(-360, 150, 720, 230, 60, soft(darker(CHAIR, 0.14))),
  mirrored(
    shadowed(path('M330 40C330-40 490-40 496 50C500 180 490 330 476 400H336z', soft(CHAIR)), 'lift') +
      oval(412, 44, 78, 62, soft(lighter(CHAIR, 0.16))) +
      oval(412, 44, 42, 32, soft(CHAIR)),
  ),
].join('');

/**
 * The fur covers the end of the trouser leg, and the boot is painted over the lower part of the
 * fur. The tufts form a slight arch the other way up: the middle one is at y 470, the outer ones
 * at 463.
 */
const legs = mirrored(
  line('M120 230L176 420', 168, darker(COAT, 0.08)) +
    fur(
      [-70, -35, 0, 35, 70].map((x) => [190 + x, 470 - Math.abs(x) * 0.1]),
      30,
    ) +
    shadowed(path('M96 496C96 470 290 470 292 496L300 560C304 596 84 596 88 560z', soft('#5A4450')), 'lift') +
    path('M90 566C100 590 290 590 298 566L300 580C300 602 88 602 88 580z', '#3E2E38') +
    line('M118 506C112 530 112 544 114 556', 8, '#fff', 'opacity=".3"'),
);

/**
 * The fur cuff has to come last within each arm, because it hides the seam between sleeve and
 * mitten.
 */
const coat = [
  path('M-120-240C-280-230-360-120-352 40C-346 200-260 300 0 300S346 200 352 40C360-120 280-230 120-240z', soft(COAT)),
  mirrored(
    line('M268-140C350-90 392-40 404 6', 116, darker(COAT, 0.05)) +
      line('M250-170C320-140 362-90 384-50', 12, '#fff', 'opacity=".2"') +
      oval(412, 48, 54, 50, soft(COLOURS.leaf)) +
      oval(372, 22, 22, 30, soft(lighter(COLOURS.leaf, 0.1))) +
      fur(
        [
          [362, 2],
          [392, -12],
          [424, -14],
          [452, -4],
        ],
        25,
      ),
  ),
].join('');

/**
 * The tufts have to overlap, or the coat would show between them. Neighbours are at most about 47
 * apart (300 * 2π / 40, at the top and bottom), and the narrowest tuft is 50 wide. A larger
 * ellipse needs more tufts.
 */
const trim = fur(
  Array.from({ length: 40 }, (_, i) => {
    // Dividing by the full count leaves out the last step to 360 degrees, where a tuft would land
    // on the first one.
    const angle = (i / 40) * 2 * Math.PI;
    // The ellipse is centred 8 below the navel. Tuft 10, at 90 degrees, is the lowest, at (0,
    // 250), because y grows downwards.
    return [Math.round(Math.cos(angle) * 300), Math.round(8 + Math.sin(angle) * 242)];
  }),
  25,
);

/** Everything around the belly: chair, coat and boots. */
export const figure = around(FIGURE, chair + legs + coat + trim, { density: 0.6 });

/**
 * The closed outline of the belly, 10 inside the picture on the left and right. Only the width
 * follows BELLY; the top at -232 and the bottom at 246 are fixed numbers, so a change of height
 * has to be made here as well.
 */
const dome = `M${-BELLY.width / 2 + 10} 8C${-BELLY.width / 2 + 10}-150-170-232 0-232S${BELLY.width / 2 - 10}-150 ${BELLY.width / 2 - 10} 8S170 246 0 246S${-BELLY.width / 2 + 10} 166 ${-BELLY.width / 2 + 10} 8z`;

/**
 * The outline serves twice, as the filled shape and as the clip for all that lies on it. Without
 * the clip, the shadow under the coat, centred at y -236, would spill over the upper edge. `more`
 * is painted last, above shadow and blush.
 */
const belly = (more: string) =>
  around(
    BELLY,
    path(dome, ball(lighter(SKIN, 0.5), SKIN, darker(SKIN, 0.2))) +
      cut(
        dome,
        oval(0, -236, 250, 90, glow('#B9714A66', '#B9714A00')) +
          both((side) => oval(side * 176, 70, 74, 52, glow('#FF8B7A70', '#FF8B7A00'))) +
          more,
      ),
    { density: 0.5 },
  );

/**
 * Has the same size, outline and origin as `happy`, so one can replace the other without a jump.
 */
export const tired = belly('');
/** After the treatment, the belly shines. */
export const happy = belly(
  both((side) => oval(side * 176, 60, 92, 66, glow('#FF7F8AAA', '#FF7F8A00'))) +
    line('M-216-86C-186-140-140-176-90-190', 26, '#fff', 'opacity=".75"') +
    oval(-232, -46, 13, 16, '#fff', 'opacity=".75"'),
);

/** The sooty paw prints of the cat, which has walked over the belly. */
export const soot = around(
  SOOT,
  // The cat has walked in circles, as cats do before they lie down.
  Array.from({ length: 13 }, (_, i) => {
    // Thirteen prints, about 27.7 degrees apart. The added 0.3 turns the whole circle by some 17
    // degrees.
    const angle = (i / 13) * 2 * Math.PI + 0.3;
    // Odd prints go on the outer ellipse and even ones on the inner, like left and right paws.
    const [far, high] = i % 2 ? [218, 152] : [176, 118];
    const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * high + 6];
    // The turn runs against the angle. For print 0, the angle of 0.3 is about 17 degrees, so the
    // paw is put at (168, 41) with a turn of 163.
    return put(
      Math.round(x),
      Math.round(y),
      paw('#5E4A50', 'opacity=".85"'),
      Math.round(180 - (angle * 180) / Math.PI),
      0.95,
    );
  }).join(''),
  { cover: true, density: 0.7 },
);

/**
 * The fur band comes last, to hide the lower edge of the cap. It arches over the forehead: its
 * ends are at y -98 and its middle tuft, at x -1, is at -160. The sine divides by 10 for 11 tufts,
 * because this open arc needs both of its ends, unlike the closed ring of `trim`.
 */
const cap =
  path(
    'M-196-100C-204-190-120-262 10-262C130-262 240-190 286-60C296-30 262-12 246-40C226-90 196-120 160-134C80-170-100-170-196-100z',
    soft(COAT),
  ) +
  line('M-110-214C-70-238-20-246 30-244', 15, '#fff', 'opacity=".3"') +
  oval(268, -28, 44, 42, soft(FUR)) +
  fur(
    Array.from({ length: 11 }, (_, i) => [-196 + i * 39, -98 - Math.sin((i / 10) * Math.PI) * 62]),
    30,
  );

/** The white, wavy beard, with an opening for the mouth. */
const beard =
  path(
    'M-196 20C-190 62-178 84-150 90C-110 96-74 96-44 84C-20 72 20 72 44 84C74 96 110 96 150 90C178 84 190 62 196 20C218 70 222 116 212 152A44 44 0 0 1 186 212A46 46 0 0 1 130 262A50 50 0 0 1 50 286A62 62 0 0 1-50 286A50 50 0 0 1-130 262A46 46 0 0 1-186 212A44 44 0 0 1-212 152C-222 116-218 70-196 20zM-66 118C-70 152-38 180 0 180S70 152 66 118C30 104-30 104-66 118z',
    down('#FFFFFF', '#F1E4DE'),
    'fill-rule="evenodd"',
  ) +
  mirrored(
    line(
      'M184 96C196 130 172 150 186 186M146 116C164 152 134 178 150 226M104 150C120 184 90 206 104 248M52 204C66 228 42 246 50 270',
      9,
      '#D9C3BC',
      'opacity=".7"',
    ) +
      path(
        'M0 92C26 66 74 70 100 92C118 106 142 106 156 92C160 130 118 150 76 138C42 128 18 118 0 104z',
        down('#FFFFFF', '#F3E6E0'),
      ) +
      line('M34 98C64 92 84 108 112 118', 7, '#D9C3BC', 'opacity=".6"'),
  );

/**
 * The head is bald because the cap covers it, and clothes and neck are left out because `figure`
 * already has the coat. Only `mood` differs between the faces, so cap and beard stay in place when
 * they are exchanged. The beard is filled with the even-odd rule, which keeps its inner outline
 * open for the mouth.
 */
const face = (mood: 'asleep' | 'delighted' | 'curious') =>
  svg(
    400,
    400,
    put(
      180,
      206,
      person({
        age: 'grandpa',
        cut: 'bald',
        hair: '#FFFAF5',
        mood,
        without: ['clothes', 'neck'],
        more: beard + cap,
      }),
      0,
      FACE.size,
    ),
    { density: 1 },
  );

export const asleep = face('asleep');
export const tickled = face('delighted');

// ---- for the photos

/** The torso, clipped to the edges of the photo. */
const trunk = (open: string) =>
  svg(
    480,
    320,
    cut(
      'M0 0H480V320H0z',
      put(
        240,
        60,
        path('M-90-50C-190-30-204 90-200 260H200C204 90 190-30 90-50z', soft(COAT)) +
          line('M-150 20C-196 60-206 130-196 290M150 20C196 60 206 130 196 290', 62, darker(COAT, 0.08)) +
          open,
      ),
    ),
    { density: 0.8 },
  );

/**
 * `trunk` puts the origin at (240, 60) of a picture 320 high, so the lower edge is at y 260. The
 * strip of fur runs on to 270 and is clipped there.
 */
export const buttoned = trunk(
  rect(-20, -40, 40, 310, 10, FUR) +
    rect(-172, 150, 344, 44, 8, soft('#5A4450')) +
    rect(-36, 142, 72, 60, 12, soft(COLOURS.honey)) +
    rect(-20, 156, 40, 32, 6, '#5A4450') +
    [20, 84].map((y) => oval(0, y, 13, 13, soft(COLOURS.honey))).join(''),
);

/** The coat has burst open, because Father Winter has breathed out. */
export const burst = trunk(
  fur(
    Array.from({ length: 26 }, (_, i) => {
      // A closed ring again, so the division is by all 26 tufts.
      const angle = (i / 26) * 2 * Math.PI;
      // The ring is only 4 larger than the belly, 150 by 122 against 146 by 118. As the belly is
      // painted afterwards, it hides the inner half of the tufts. The lowest tufts reach below 260
      // and are clipped by `trunk`.
      return [Math.round(Math.cos(angle) * 150), Math.round(128 + Math.sin(angle) * 122)];
    }),
    18,
  ) +
    oval(0, 128, 146, 118, ball(lighter(SKIN, 0.5), SKIN, darker(SKIN, 0.2))) +
    put(0, 160, fivePoints('#F2A72E') + put(0, -2, fivePoints('#FFD95E'), 0, 0.86), 0, 1.3) +
    [
      [-186, -8],
      [188, 30],
      [-190, 120],
    ]
      .map(
        ([x, y]) =>
          oval(x!, y!, 13, 13, soft(COLOURS.honey)) +
          line(`M${x! * 0.84} ${y! + 8}L${x! * 0.74} ${y! + 16}`, 5, '#fff', 'opacity=".8"'),
      )
      .join('') +
    gleam(-80, 36, 70, 12, 0.6),
);
