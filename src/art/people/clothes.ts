// Shoulders and clothes, from the neck down. They reach the lower edge of the screen, even on a tablet. For this, the
// eyes must be at half the height of the screen or lower.

import { COLOURS, darker, gleam, lighter, line, oval, path, put, rect, soft } from '../paint.ts';
import type { Age } from './face.ts';

/**
 * The outline is closed, so it can be filled and can also be the clip path for the jumper's
 * stripes. The neck opening runs from x -84 to 84 at y 232, and the hem is 344 to each side at y
 * 700.
 */
const BODY =
  'M-84 232C-150 252-262 282-306 380C-334 450-342 560-344 700H344C342 560 334 450 306 380C262 282 150 252 84 232C50 262-50 262-84 232z';

/**
 * Two strokes near x -210 and 210 that part the arms from the trunk. Most garments add them last,
 * so that stripes and bibs don't cover them.
 */
const arms = (colour: string) =>
  line('M-214 440C-204 500-204 600-206 700M214 440C204 500 204 600 206 700', 8, darker(colour, 0.3), 'opacity=".3"');

const collar = (colour: string, width: number) => line('M-88 240C-88 286-54 304 0 304S88 286 88 240', width, colour);

/**
 * Parts are painted in the order of the string, so a later part covers an earlier one. Shades come
 * from the one colour passed in, which lets a garment work in any colour. The blouse's lace
 * follows a parabola: y is 300 at x 0 and 242 at x -112 and 112, which keeps it along the
 * neckline.
 */
const WEAR = {
  /** A T-shirt with a round neck. */
  tee: (c: string) => `${path(BODY, soft(c))}${collar(lighter(c, 0.35), 18)}${arms(c)}`,
  shirt: (c: string) =>
    `${path(BODY, soft(c))}${line('M0 290V700', 5, darker(c, 0.3), 'opacity=".45"')}${[340, 420, 500, 580].map((y) => oval(0, y, 9, 9, '#fff')).join('')}${path('M-92 222L0 296L-52 340L-118 250zM92 222L0 296L52 340L118 250z', soft(lighter(c, 0.45)))}${arms(c)}`,
  /** A barber's cape. */
  cape: (c: string) =>
    `${path('M-100 226C-180 250-300 300-344 420C-376 520-384 620-388 700H388C384 620 376 520 344 420C300 300 180 250 100 226C50 262-50 262-100 226z', soft(c))}${line('M-170 330L-210 560M0 350V640M170 330L210 560M-270 440L-310 640M270 440L310 640', 9, '#fff', 'opacity=".35"')}${collar(lighter(c, 0.4), 22)}`,
  // The cords come after the hood because they start on it, at y 318, while its fold hangs down to
  // y 340.
  hoodie: (c: string) =>
    `${path(BODY, soft(c))}${path('M-130 214C-180 250-130 330 0 340S180 250 130 214C90 290-90 290-130 214z', soft(darker(c, 0.14)))}${line('M-40 318V410M40 318V410', 8, '#FFF6E6')}${oval(-40, 414, 8, 10, '#FFF6E6')}${oval(40, 414, 8, 10, '#FFF6E6')}${arms(c)}`,
  /** A knitted, striped jumper. */
  jumper: (c: string) =>
    `<clipPath id="jumper"><path d="${BODY}"/></clipPath>${path(BODY, soft(c))}<g clip-path="url(#jumper)">${[330, 420, 510, 600].map((y) => line(`M-360 ${y + 30}C-200 ${y - 12} 200 ${y - 12} 360 ${y + 30}`, 28, lighter(c, 0.6))).join('')}</g>${collar(darker(c, 0.12), 30)}${arms(c)}`,
  // The colour is that of the dungarees. The top under them stays cream.
  dungarees: (c: string) =>
    `${path(BODY, soft('#FFF0D6'))}${path('M-150 268L-118 256L-104 400H104L118 256L150 268L168 420C190 500 196 600 196 700H-196C-196 600-190 500-168 420z', soft(c))}${oval(-110, 396, 14, 14, soft(COLOURS.honey))}${oval(110, 396, 14, 14, soft(COLOURS.honey))}${rect(-62, 450, 124, 92, 20, darker(c, 0.16))}${line('M-54 474H54', 4, '#fff', 'opacity=".5" stroke-dasharray="9 8"')}${arms(c)}`,
  /** A blouse with a lace collar. */
  blouse: (c: string) =>
    `${path(BODY, soft(c))}${Array.from({ length: 9 }, (_, i) => {
      const x = -112 + i * 28;
      return oval(x, 300 - (x / 112) ** 2 * 58, 24, 22, soft('#FFFFFF'));
    }).join('')}${[370, 450, 530].map((y) => oval(0, y, 10, 10, soft(COLOURS.honey))).join('')}${arms(c)}`,
  // The lapels are painted after the white shirt front and the tie, because they hide the slanted
  // edges of the shirt.
  suit: (c: string) =>
    `${path(BODY, soft(c))}${path('M-84 232L0 460L84 232C50 262-50 262-84 232z', soft('#FFFFFF'))}${path('M-14 276H14L22 400L0 440L-22 400z', soft(COLOURS.coral))}${path('M-18 262H18L12 288H-12z', soft(darker(COLOURS.coral, 0.1)))}${path('M-100 236L-18 470L-150 350zM100 236L18 470L150 350z', soft(darker(c, 0.16)))}${arms(c)}`,
  /** A soft bathrobe. */
  robe: (c: string) => {
    // Drawn for one side, but it runs past the middle to x 84, so that the two mirrored copies
    // overlap like a closed robe.
    const lapel = 'M-124 226C-118 330-40 440 40 540L84 486C10 410-60 330-74 232z';
    const shade = darker(c, 0.26);
    // The mirrored copy is drawn first, so the unmirrored lapel lies on top. Each lapel has a copy
    // of itself under it, moved by 7, as its shadow.
    return `${path(BODY, soft(c))}${arms(c)}${['-1', '1'].map((side) => `<g transform="scale(${side} 1)">${put(-7, 7, path(lapel, shade, 'opacity=".35"'))}${path(lapel, soft(lighter(c, 0.5)))}${line('M-108 244C-96 330-26 430 44 516', 4, shade, 'opacity=".4" stroke-dasharray="2 12"')}</g>`).join('')}`;
  },
  // The bib is 400 high from y 366, so its lower round corners fall below the hem at y 700 and
  // don't show.
  apron: (c: string) =>
    `${path(BODY, soft('#FFFFFF'))}${arms('#EEDDCC')}${line('M-96 236L-80 380M96 236L80 380', 15, darker(c, 0.1))}${rect(-130, 366, 260, 400, 34, soft(c))}${put(0, 470, path('M0 17C-20 4-24-15-10-18-4-19 0-14 0-11c0-3 4-8 10-7C24-15 20 4 0 17z', '#fff', 'opacity=".85"'), 0, 2)}${gleam(-100, 376, 170, 9, 0.5)}`,
} as const;

export type Wear = keyof typeof WEAR;

/** Width of the shoulders, compared to a man's. */
const WIDTHS: Record<Age, number> = { man: 1, woman: 0.86, child: 0.74, granny: 0.88, grandpa: 0.95 };

/**
 * Scaling x alone keeps the neckline and hem at their heights. It also fits the neck: 84 times
 * 0.74 is about 62, the half width of a child's neck in `NECKS`.
 */
export const shoulders = (wear: Wear = 'tee', colour: string = COLOURS.sky, age: Age = 'man') =>
  `<g transform="scale(${WIDTHS[age]} 1)">${WEAR[wear](colour)}</g>`;
