// Radishes in which something can be hidden. They open at the mouth.

import { EYES } from '../../art/animals/faces.ts';
import { type Art, svg } from '../../art/define.ts';
import { ball, cut, darker, down, glow, lighter, line, oval, path, put, scatter, soft } from '../../art/rooms.ts';

interface Look {
  width: number;
  up: number;
  down: number;
  leaves: number;
}

interface Skin {
  colour: string;
  /** The colour of the skin below the leaves. */
  shoulders: string;
  flesh: string;
}

export const SKINS = {
  red: { colour: '#E8485F', shoulders: '#F2687A', flesh: '#FFF3F1' },
  white: { colour: '#FFF9EC', shoulders: '#BFE08E', flesh: '#FFFFFF' },
} satisfies Record<string, Skin>;

/** How much lower the middle of the mouth is than its corners. */
const SMILE = 46;
/** The margin around the drawing. */
const RIM = 12;

/** Draws all pictures of a radish in boxes of the same size. Each box is centred between the corners of the mouth. */
export function radish(look: Look, { colour, shoulders, flesh }: Skin) {
  const { width, up, down: low, leaves } = look;
  const half = width / 2;
  const size = { width: width + 2 * RIM, height: 2 * (Math.max(up + leaves, low) + RIM) };
  const around = (body: string, more = {}): Art =>
    svg(size.width, size.height, put(size.width / 2, size.height / 2, body), { density: 0.9, ...more });

  const mouth = `Q0 ${SMILE * 2 - 6} ${half} 0`;
  const upper = `M${-half} 0${mouth}C${half + 4} ${-up * 0.66} ${half * 0.62} ${-up} 0 ${-up}S${-half - 4} ${-up * 0.66} ${-half} 0z`;
  const lower = `M${-half} 0${mouth}C${half + 2} ${low * 0.64} ${half * 0.5} ${low} 0 ${low}S${-half - 2} ${low * 0.64} ${-half} 0z`;
  const whole = `M${-half} 0C${-half - 4} ${-up * 0.66} ${-half * 0.62} ${-up} 0 ${-up}S${half + 4} ${-up * 0.66} ${half} 0C${half + 2} ${low * 0.64} ${half * 0.5} ${low} 0 ${low}S${-half - 2} ${low * 0.64} ${-half} 0z`;

  const skin = ball(lighter(colour, 0.42), colour, darker(colour, 0.26));
  const shine = `${line(`M${-half * 0.72} ${-up * 0.34}C${-half * 0.62} ${-up * 0.62} ${-half * 0.4} ${-up * 0.78} ${-half * 0.2} ${-up * 0.84}`, 13, '#fff', 'opacity=".6"')}`;
  const shoulder = oval(0, -up, half * 0.86, up * 0.5, glow(shoulders, `${shoulders}CC`, `${shoulders}00`));
  const leaf = (turn: number, long: number, tone: string) =>
    put(
      0,
      -up + 8,
      path(`M-7 0C-34 ${-long * 0.4} -26 ${-long} 0 ${-long}S34 ${-long * 0.4} 7 0z`, soft(tone)) +
        line(`M0 0V${-long * 0.78}`, 4, lighter(tone, 0.4), 'opacity=".7"'),
      turn,
    );
  const crown = leaf(34, leaves * 0.92, '#6DB85F') + leaf(-34, leaves * 0.92, '#6DB85F') + leaf(0, leaves, '#86CF70');
  const cheeks = [-1, 1]
    .map((side) => oval(side * half * 0.66, -8, half * 0.2, half * 0.13, glow('#FF6F7FAA', '#FF6F7F00')))
    .join('');
  const eyes = (kind: keyof typeof EYES) => put(0, -up * 0.36, put(-210, -168, EYES[kind]), 0, half / 124);
  const pores = put(
    -half,
    0,
    scatter(9, width, low * 0.7, (x, y, i) =>
      line(`M${x} ${y + SMILE}h${10 + (i % 3) * 7}`, 3, darker(colour, 0.3), 'opacity=".25"'),
    ),
  );

  /** Draws the shadow on the bench as a plain oval, because soft shadows would make the picture file too large. */
  const shade = (y: number, wide: number) => oval(0, y, half * wide, 11, '#6B3F2A', 'opacity=".22"');
  const top = (kind: keyof typeof EYES) =>
    crown + path(upper, skin) + cut(upper, shoulder) + shine + cheeks + eyes(kind);
  const bottom = shade(low - 3, 0.62) + path(lower, skin) + cut(lower, pores);
  const band = (thick: number) => cut(whole, line(`M${-half - 20} -14${mouth.replace(/ 0$/, ' -14')}`, thick, '#fff'));

  return {
    /** The inside of the lower half, seen over its rim. */
    bowl: around(
      path(`M${-half} 0Q0 -52 ${half} 0Q0 ${SMILE * 2} ${-half} 0z`, soft(darker(flesh, 0.06))) +
        path(
          `M${16 - half} 2Q0 -36 ${half - 16} 2Q0 ${SMILE * 2} ${16 - half} 2z`,
          down(darker(colour, 0.5), darker(colour, 0.2)),
        ),
    ),
    bottom: around(
      bottom +
        line(`M${-half + 3} 2${mouth.replace(`${half} 0`, `${half - 3} 2`)}`, 9, flesh) +
        line(
          `M${-half * 0.7} ${low * 0.3}C${-half * 0.6} ${low * 0.6} ${-half * 0.4} ${low * 0.74} ${-half * 0.3} ${low * 0.8}`,
          8,
          '#fff',
          'opacity=".3"',
        ),
    ),
    top: around(
      shade(SMILE - 3, 0.6) +
        top('open') +
        line(`M${-half + 3} -2${mouth.replace(`${half} 0`, `${half - 3} -2`)}`, 9, flesh),
      {
        shadow: 'lift',
      },
    ),
    /** The shut radish, before it is repaired: the crack along the mouth is clearly visible. */
    shut: around(
      bottom +
        top('cheeky') +
        line(`M${-half + 2} 0${mouth.replace(`${half} 0`, `${half - 2} 0`)}`, 9, darker(colour, 0.62)) +
        [-0.62, -0.3, 0.02, 0.36, 0.66]
          .map((share, i) => {
            const y = SMILE * (1 - share * share) - 4;
            return line(
              `M${half * share} ${y}l${i % 2 ? 10 : -9} ${i % 2 ? -17 : 18}`,
              5,
              darker(colour, 0.55),
              'opacity=".75"',
            );
          })
          .join(''),
    ),
    /** The finished radish. Nothing shows that it was ever open. */
    whole: around(
      shade(low - 3, 0.62) +
        crown +
        path(whole, skin) +
        cut(whole, shoulder + put(0, 6, pores)) +
        shine +
        cheeks +
        eyes('happy') +
        line('M-17 16q8 9 17 0q9 9 17 0', 6, darker(colour, 0.66)),
    ),
    /** Draws a stripe along the mouth: glue, sanded skin, or new paint. */
    seam: (fill: string, thick: number, more = '') => {
      const stripe = band(thick);
      const id = `band${thick}${Math.round(width)}`;
      return around(
        `<mask id="${id}" maskUnits="userSpaceOnUse" x="${-half - 30}" y="${-up}" width="${width + 60}" height="${up + low}">${stripe}</mask><g mask="url(#${id})">${path(whole, fill)}${more}</g>`,
        { cover: true, density: 0.6 },
      );
    },
  };
}
