// Some of the things on the tray, and the cat with its boat.

import { curledBody, curledHead } from '../../art/animals.ts';
import { icon, svg } from '../../art/define.ts';
import { across, COLOURS, darker, down, lighter, line, oval, path, put, rect, soft } from '../../art/rooms.ts';
import { pad } from './pond.art.ts';

/**
 * Shared picture options; the boat and the cat spread them to add a density of their own.
 */
const lift = { shadow: 'lift' } as const;

/** A bottle of clear glue, with a long nozzle. */
export const bottle = svg(
  84,
  210,
  path('M36 2H48L54 46H30z', soft('#F6F2FF')) +
    rect(24, 44, 36, 20, 7, soft('#8D66CC')) +
    path(
      'M14 78C14 66 24 62 42 62S70 66 70 78V192C70 204 62 210 42 210S14 204 14 192z',
      across('#B9E8F2', '#F4FEFF', '#A6DCE9'),
    ) +
    rect(14, 104, 56, 66, 4, soft('#B794EC')) +
    path('M42 116C54 132 56 138 56 144A14 14 0 0 1 28 144C28 138 30 132 42 116z', '#F4FEFF') +
    line('M24 76V96', 5, '#fff'),
  lift,
);

/**
 * The brush and its coloured tips share this outline and the same width of 52, so a tip covers the
 * white hair exactly.
 */
const HAIR = 'M13 74C2 50 10 22 26 2C42 22 50 50 39 74z';
/** A soft brush, as it is used on silk. */
export const brush = svg(
  52,
  230,
  path(HAIR, down('#FFFFFF', '#E6DCCB')) +
    rect(12, 70, 28, 20, 6, soft(COLOURS.honey)) +
    rect(16, 88, 20, 140, 9, across('#B5603E', '#F0AE82', '#A85436')) +
    line('M22 100V212', 4, '#fff', 'opacity=".5"') +
    [130, 176].map((y) => rect(15, y, 22, 5, 2, '#8A4428', 'opacity=".5"')).join(''),
  lift,
);
/**
 * The tip is 76 high and the brush 230, so their middles are 115 - 38 = 77 apart when the tops
 * meet. `scene.ts` places the tip at y = 77 for this reason; changing either height means changing
 * that offset.
 */
export const inked = (colour: string) =>
  svg(
    52,
    76,
    path(HAIR, down(darker(colour, 0.08), lighter(colour, 0.2))) +
      line('M20 30C16 42 16 52 19 62', 4, '#fff', 'opacity=".5"'),
  );

/** A dish of colour. */
export const dish = (colour: string) =>
  svg(
    124,
    120,
    oval(62, 60, 60, 58, soft('#FDF8EE')) +
      oval(62, 62, 46, 44, darker(colour, 0.14)) +
      oval(62, 65, 44, 41, soft(colour)) +
      path('M34 52C44 36 62 34 78 38', 'none', 'stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".6"'),
    lift,
  );

/**
 * The dark disc is 6 units larger than the leaf and shows as a rim around it and through its
 * notch.
 */
export const boat = svg(
  286,
  286,
  put(143, 143, oval(0, 0, 138, 138, darker('#5CC38D', 0.2)) + pad(132, '#66CC96'), 200),
  { ...lift, density: 1 },
);
/**
 * Every mood has the same size and the same middle, so the cat does not jump when the rules swap
 * its picture during play.
 */
export const cat = (mood: 'asleep' | 'calm' | 'amazed' | 'sad') =>
  svg(240, 224, put(120, 112, curledBody() + curledHead(mood), 0, 0.8), { ...lift, density: 1.05 });
export const glasses = icon('sunglasses', 104, { turn: 14 });

/** A closed lotus flower. */
export const bud = svg(
  60,
  84,
  path(
    'M30 80C4 74 0 40 14 18C22 30 24 50 30 80zM30 80C56 74 60 40 46 18C38 30 36 50 30 80z',
    down('#FF9DBC', '#E5608F'),
  ) +
    path('M30 80C10 62 12 26 30 4C48 26 50 62 30 80z', down('#FFE3EC', '#FF8FB4')) +
    line('M24 26C20 38 20 50 23 60', 4, '#fff', 'opacity=".7"'),
  lift,
);
