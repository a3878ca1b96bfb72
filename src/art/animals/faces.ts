// Eyes and mouths that our cat shares with other animals, drawn in a square of 420 units. The eyes of a sitting animal
// are at (156, 168) and (264, 168). Its mouth is below (210, 210).

import { down, fivePoints, glow, heart, line, oval, path, put } from '../paint.ts';

const LASH = '#4A2A18';
const LIP = '#8A4A24';
const TONGUE = '#FF9C8A';

/** Draws both sides of a face. `side` is -1 on the left. */
const pair = (one: (x: number, side: 1 | -1) => string) => one(156, -1) + one(264, 1);

const lash = (d: string, width = 9) => line(d, width, LASH);

/** A round, dark eye. `look`: how far it looks to the side. */
function eye(x: number, { look = 0, size = 1, light = '' } = {}): string {
  const ball = oval(0, 0, 20, 25, down('#5E3B29', '#2E1A12')) + oval(0, 13, 15, 11, glow('#B9713FCC', '#B9713F00'));
  return put(
    x,
    168,
    ball + (light || oval(look - 7, -10, 8, 8, '#fff') + oval(look + 7, 11, 4, 4, '#fff', 'opacity=".8"')),
    0,
    size,
  );
}

/** An eye under a slanted lid. */
const lidded = (x: number, lid: string, id: string) =>
  `<clipPath id="${id}"><path d="${lid}V230H${x - 40}z"/></clipPath><g clip-path="url(#${id})">${eye(x)}</g>`;

export const EYES = {
  open: pair((x) => eye(x)),
  shut: pair((x) => lash(`M${x - 19} 170c8 10 30 10 38 0`, 8)),
  happy: pair((x) => lash(`M${x - 20} 177c6-21 34-21 40 0`)),
  cheeky: eye(156, { look: 5 }) + lash('M243 174c10-10 32-10 42 2'),
  angry: pair((x, side) => {
    const lid = `M${x - 40} ${158 + side * 18}L${x + 40} ${158 - side * 18}`;
    return `${lidded(x, lid, `lid${side + 1}`)}${lash(`M${x - 22} ${158 + side * 10}L${x + 22} ${158 - side * 10}`)}`;
  }),
  sad: pair(
    (x, side) =>
      `${eye(x, { size: 1.06 })}${oval(x, 184, 13, 6, '#fff', 'opacity=".5"')}${line(`M${x + side * 22} 141c${-side * 10} 0 ${-side * 22}-4 ${-side * 32}-12`, 7, '#B5662B')}`,
  ),
  stars: pair((x) => eye(x, { size: 1.12, light: put(0, -1, fivePoints('#FFE36B'), 0, 0.62) })),
  love: pair((x) => put(x, 170, heart('#F4523F') + oval(-8, -9, 5, 4, '#fff', 'opacity=".8"'), 0, 1.35)),
};

type AnimalEyes = keyof typeof EYES;

const lips = (d: string) => line(d, 5, LIP);
const SMILE = 'M210 210v6c0 12-22 14-26 3M210 216c0 12 22 14 26 3';

const LAUGH = `${path('M186 215c8 5 40 5 48 0 6 28-6 43-24 43s-30-15-24-43z', '#9C352C')}${path('M194 240c6-9 26-9 32 0-3 11-9 18-16 18s-13-7-16-18z', TONGUE)}`;
const FANGS = path('M190 216l10 2-4 10zM230 216l-10 2 4 10z', '#fff');

/** Mouths start at the nose, which is drawn over them. */
export const MOUTHS = {
  smile: lips(SMILE),
  cheeky: `${path('M203 222c2 20 20 20 21 2z', TONGUE)}${lips(SMILE)}`,
  open: LAUGH + FANGS,
  sad: lips('M210 210v8M192 233c6-15 30-15 36 0'),
  angry: `${lips('M210 210v7M190 229c8-12 12 0 20-8 8 8 12-4 20 8')}${path('M222 222l9-1-3 10z', '#fff')}`,
};

type AnimalMouth = keyof typeof MOUTHS;

const MOODS = {
  calm: ['open', 'smile'],
  happy: ['happy', 'open'],
  cheeky: ['cheeky', 'cheeky'],
  amazed: ['stars', 'open'],
  inLove: ['love', 'smile'],
  sad: ['sad', 'sad'],
  angry: ['angry', 'angry'],
  asleep: ['shut', 'smile'],
} as const satisfies Record<string, [AnimalEyes, AnimalMouth]>;

export type AnimalMood = keyof typeof MOODS;

export const eyesFor = (mood: AnimalMood) => EYES[MOODS[mood][0]];
export const mouthFor = (mood: AnimalMood) => MOUTHS[MOODS[mood][1]];
/** Like `mouthFor`, but for grazing animals: the open mouth has no fangs. */
export const mildMouthFor = (mood: AnimalMood) => (MOODS[mood][1] === 'open' ? LAUGH : mouthFor(mood));

/**
 * Moves the drawing of a sitting animal, so that the middle of its feet is at the origin. `body` fills a square of 420
 * units, which is scaled to `width`.
 */
export const sitting = (body: string, width = 300) => put(0, 0, put(-210, -392, body), 0, width / 420);
