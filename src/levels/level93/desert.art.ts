// The desert in the early sun, and the flying carpet.

import { icon, svg } from '../../art/define.ts';
import { inside } from '../../art/paint.ts';
import {
  at,
  cloudAt,
  cut,
  darker,
  down,
  glow,
  heart,
  lighter,
  line,
  oval,
  palmAt,
  path,
  paw,
  put,
  ROOM,
  rect,
  scatter,
  scene,
  soft,
} from '../../art/rooms.ts';

/**
 * Used by the scene below and by lit in art.ts, so the room and the things in it change their
 * light together.
 */
export const LIGHT = 'morning';

/** A dune with its sharp crest: one side in the sun, the other in the shade. */
const dune = (d: string, crest: string, light: string, deep: string) =>
  path(d, down(lighter(light, 0.2), light)) + path(crest, down(deep, lighter(deep, 0.2)), 'opacity=".75"');

/**
 * The position goes through at, which accepts negative x as the hump does, whereas the dune paths
 * count from 0 to 1800. The two kinds of coordinates can't be exchanged.
 */
const rider = (x: number, y: number, size: number) => at(x, y, inside(icon('camel', 60), 0, -28, size));

/** The hump of the camel with its blanket, beside its head. */
const BACK = 'M-420 700C-420 330-290 190-190 50C-130-50-90-176-10-182C70-176 110-50 160 50C220 170 330 300 340 700z';
/**
 * Both the cloth and the clip for its pattern, so stripes may run well past the edge.
 */
const BLANKET = 'M-330 300C-250 160-210 90-160 10C-70 60 70 60 130 0C190 110 260 200 320 330C160 440-160 430-330 300z';
/**
 * Stripes come in pairs, a broad one of 18 and a narrow one of 8; i >> 1 gives 0, 0, 1, 1 and so
 * colours the first pair yellow and the second teal. The diamonds sit between the pairs: near the
 * middle they lie at about 196, with stripes at about 155 and 241, and the square term lowers them
 * to 230 at the ends to follow the sag.
 */
const hump = at(
  -530,
  -40,
  [
    path(BACK, soft(darker('#DDA063', 0.14))),
    path(
      'M-66-124C-74-160-58-176-46-178C-44-204-22-212-10-202C6-214 30-204 32-180C50-176 58-152 48-122C40-138 30-138 22-118C12-136-2-136-10-114C-20-136-32-136-40-118C-48-138-58-138-66-124z',
      soft(darker('#DDA063', 0.42)),
    ),
    path(BLANKET, soft('#C93B4E')),
    cut(
      BLANKET,
      [60, 104, 190, 234]
        .map((y, i) =>
          line(
            `M-380 ${y + 90}C-200 ${y + 30} 180 ${y + 40} 380 ${y + 110}`,
            i % 2 ? 8 : 18,
            ['#FFD04A', '#3FC2B4'][i >> 1]!,
          ),
        )
        .join('') +
        Array.from({ length: 12 }, (_, i) =>
          put(-300 + i * 52, 196 + ((i - 5.5) / 5.5) ** 2 * 34, path('M0-17L13 0L0 17L-13 0z', '#FFF3DC')),
        ).join(''),
    ),
  ].join(''),
);

/**
 * Painted from far to near. The sky stops at 640, which works because the first dune covers its
 * lower edge. The riders stand between the two dunes, so the nearer one can hide their feet, and
 * the ripples must follow the dune they lie on.
 */
export const desert = scene(
  LIGHT,
  rect(0, 0, ROOM.width, 640, 0, down('#38B6C4', '#8FE0D6', '#FFF0C4')),
  oval(360, 300, 420, 380, glow('#FFF8D8', '#FFE9A0AA', '#FFE9A000')),
  oval(360, 300, 62, 62, '#FFFBE6'),
  cloudAt(160, 300, 0.8, '#FFFDF2'),
  cloudAt(-470, 60, 0.5, '#FFFDF2'),
  dune(
    'M0 560C200 470 380 470 560 540C760 470 980 430 1180 520C1380 440 1600 450 1800 540V1000H0z',
    'M1180 520C1080 540 1040 600 900 640H1300C1240 600 1220 560 1180 520z',
    '#FFC98A',
    '#E59A6A',
  ),
  rider(-600, 0, 0.8),
  rider(-548, 4, 0.9),
  rider(480, 20, 0.7),
  dune(
    'M0 700C180 590 340 600 480 680C760 620 1120 560 1340 640C1520 590 1660 600 1800 660V1000H0z',
    'M1340 640C1260 690 1180 760 1000 840H1560C1460 780 1380 720 1340 640z',
    '#FFB566',
    '#D97F4C',
  ),
  scatter(16, ROOM.width, 260, (x, y, i) =>
    line(`M${x - 40} ${y + 730}q${30 + (i % 3) * 10}-14 ${70 + (i % 3) * 20} 0`, 5, '#FFE2AE', 'opacity=".7"'),
  ),
  palmAt(252, -70, 1.1),
  hump,
);

/**
 * The blanket on the hump repeats this value as a literal.
 */
const RED = '#C93B4E';

/** The carpet from above. The tools lie on it. */
export function carpet(width: number, height: number) {
  // The way is -1 for threads that point up and 1 for those that point down. The threads are
  // painted before the rug, whose edge covers their inner ends by 2 units.
  const fringe = (y: number, way: number) =>
    Array.from({ length: 18 }, (_, i) => {
      // Eighteen threads have 17 gaps, so they reach from 14 to width - 14; at a width of 300 they
      // are 16 apart.
      const x = 14 + (i * (width - 28)) / 17;
      return line(`M${x} ${y}q${i % 2 ? 3 : -3} ${way * 12} 0 ${way * 24}`, 6, i % 2 ? '#FFE2A0' : '#F6C660');
    }).join('');
  // Leaves 26 for the fringe at each end, so a height of 470 gives a rug of 418.
  const [w, h] = [width, height - 52];
  const diamonds = (x: number, y: number, dx: number, dy: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      put(x + dx * i, y + dy * i, path('M0-11L11 0L0 11L-11 0z', ['#3FC2B4', '#FFD04A', '#FFF3DC'][i % 3]!)),
    ).join('');
  // The number of gaps between diamonds, rounded down so that no gap is narrower than 28: (300 -
  // 44) / 28 is 9.14, which gives 9. A side shorter than 72 would give 0 and make the next
  // division useless.
  const across = Math.floor((w - 44) / 28);
  const along = Math.floor((h - 44) / 28);
  // Stretches the gaps to fill the side exactly: 256 / 9 is about 28.4, and the last diamond lands
  // at 22 + 256 = 278, as far from its edge as the first.
  const stepX = (w - 44) / across;
  const stepY = (h - 44) / along;
  // The rows draw across + 1 diamonds and include the corners; the columns start one step lower
  // and draw along - 1, so no corner is painted twice.
  return svg(
    width,
    height,
    [
      fringe(28, -1),
      fringe(height - 28, 1),
      put(
        0,
        26,
        [
          rect(0, 0, w, h, 12, soft(RED)),
          diamonds(22, 22, stepX, 0, across + 1),
          diamonds(22, h - 22, stepX, 0, across + 1),
          diamonds(22, 22 + stepY, 0, stepY, along - 1),
          diamonds(w - 22, 22 + stepY, 0, stepY, along - 1),
          rect(44, 44, w - 88, h - 88, 10, soft('#2E7F8C')),
          rect(52, 52, w - 104, h - 104, 8, 'none', 'stroke="#FFD88A" stroke-width="4" opacity=".8"'),
          put(
            w / 2,
            h / 2,
            oval(0, 0, 84, 84, '#3FA3A8') +
              oval(
                0,
                0,
                84,
                84,
                'none',
                'stroke="#FFD88A" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round"',
              ),
          ),
          put(w / 2, h / 2, paw('#FFD88A', 'opacity=".8"'), 0, 1.7),
          ...[
            [72, 72],
            [w - 72, 72],
            [72, h - 72],
            [w - 72, h - 72],
          ].map(([x, y]) => put(x!, y!, heart('#FFD88A', 'opacity=".75"'), 0, 0.7)),
          rect(6, 5, w - 12, 5, 2.5, '#fff', 'opacity=".35"'),
        ].join(''),
      ),
    ].join(''),
    { shadow: 'rest', density: 0.75 },
  );
}

/** An earthen pot with something for the lips. */
export const pot = (colour: string, mark: string) =>
  svg(
    132,
    132,
    [
      oval(66, 66, 65, 65, soft('#C9774A')),
      Array.from({ length: 12 }, (_, i) => put(66, 66, oval(0, -57, 4.5, 4.5, '#FFF3DC'), i * 30)).join(''),
      oval(66, 66, 50, 50, darker('#C9774A', 0.5)),
      oval(66, 69, 47, 46, down(darker(colour, 0.1), lighter(colour, 0.25))),
      cut(
        'M19 69a47 46 0 0 1 94 0a47 46 0 0 1-94 0z',
        line('M30 80C44 60 56 92 72 72S98 62 108 84', 11, '#FFFFFF', 'opacity=".5"'),
      ),
      put(66, 62, mark),
      line('M34 48C42 36 54 30 64 30', 7, '#fff', 'opacity=".7"'),
    ].join(''),
    { shadow: 'lift', density: 1.1 },
  );
