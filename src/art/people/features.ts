// The moving parts of a face: eyes, lids, brows and mouth. They are drawn around the point between the eyes and fit any
// head.

import { darker, down, glow, lighter, line, oval, path, put, rect } from '../paint.ts';
import { SKINS, type Skin } from './face.ts';

const LASH = '#4A2A18';
/**
 * Draws the left side of the picture first, then the right. `side` serves as a factor that mirrors
 * x.
 */
const both = (draw: (side: -1 | 1) => string) => draw(-1) + draw(1);

export type Eyes = 'open' | 'wide' | 'sleepy' | 'shut' | 'happy' | 'sad' | 'wink' | 'dizzy';

export interface EyeLook {
  colour?: string;
  /** How far the eyes look to the right and down. 8 is a lot. */
  look?: [x: number, y: number];
  lashes?: boolean;
}

/**
 * `size` enlarges the white alone, so wide eyes show more white around the same iris. The iris and
 * its highlights move together with `look`. At 8 to the right the iris reaches 8 + 18 = 26, just
 * inside the white's 27, and at 8 down it reaches 31, exactly its edge. Larger values would push
 * it over.
 */
function ball({ colour = '#5E3B29', look: [x, y] = [0, 0] }: EyeLook, size = 1): string {
  return [
    oval(0, 0, 27 * size, 31 * size, down('#F1E7E2', '#FFFFFF', '#FFFFFF')),
    oval(x, y + 1, 18, 22, down(colour, darker(colour, 0.85))),
    oval(x, y + 12, 13, 9, glow(`${lighter(colour, 0.35)}BB`, `${lighter(colour, 0.35)}00`)),
    oval(x - 6, y - 9, 7.5, 8.5, '#fff'),
    oval(x + 7, y + 11, 4, 4, '#fff', 'opacity=".85"'),
  ].join('');
}

/**
 * The three outer lashes turn with `side` and point away from the nose. The line of the lid is
 * symmetrical and needs no mirroring.
 */
const lashes = (side: number) =>
  line(`M${side * 20}-23l${side * 12}-9M${side * 26}-12l${side * 14}-5M${side * 12}-29l${side * 7}-12`, 5, LASH) +
  line('M-25-14C-14-33 14-33 25-14', 6, LASH);

export function eyes(kind: Eyes = 'open', look: EyeLook = {}): string {
  // A closed eye is one curve. Its optional lashes point down and outwards, while those of an open
  // eye point up.
  const arc = (side: number, d: string) =>
    line(d, 9, LASH) +
    (look.lashes ? line(`M${side * 24} 4l${side * 12} 5M${side * 16} 10l${side * 8} 10`, 5, LASH) : '');
  const shut = (side: number) => arc(side, 'M-25 2c10 14 40 14 50 0');
  const open = (side: number, size = 1) => ball(look, size) + (look.lashes ? lashes(side) : '');
  const happy = 'M-26 10C-18-18 18-18 26 10';
  return both((side) => {
    // Functions, so that just the chosen kind is drawn. The `Record` type demands an entry for
    // each new kind of eyes.
    const draw: Record<Eyes, () => string> = {
      open: () => open(side),
      wide: () => open(side, 1.2),
      // The clip cuts off the eye above y -3, and the lid line covers the cut. Both eyes use the
      // same id, which works because the clip is the same in each eye's own coordinates.
      sleepy: () =>
        `<clipPath id="sleepy"><path d="M-50-3H50V50H-50z"/></clipPath><g clip-path="url(#sleepy)">${ball(look)}</g>${line('M-29-2H29', 8, LASH)}`,
      shut: () => shut(side),
      happy: () => arc(side, happy),
      sad: () => `${open(side, 1.08)}${oval(0, 20, 15, 7, '#fff', 'opacity=".6"')}`,
      // The left eye of the picture stays open and the right one closes.
      wink: () => (side < 0 ? open(side) : arc(side, happy)),
      dizzy: () => line('M0 0c6-8 14 2 6 10S-16 10-14-6 10-26 22-12 20 24 2 26', 6, LASH),
    };
    // The kinds are drawn around 0, 0 and moved into place here. The lids and the glasses use the
    // same distance of 78.
    return put(side * 78, 0, draw[kind]());
  });
}

/** Closed lids. Lay them over open eyes for a blink. */
export const eyelids = (tone: Skin = 'fair') => {
  // The ovals, 34 by 39, are larger than even the wide eye, whose white is 27 * 1.2 = 32.4 by
  // 37.2, so nothing shows around the lids.
  const skin = SKINS[tone];
  return both((side) =>
    put(
      side * 78,
      0,
      `${oval(0, 0, 34, 39, down(lighter(skin, 0.14), lighter(skin, 0.06)))}${line('M-27 10c12 15 42 15 54 0', 8, LASH)}`,
    ),
  );
};

export type Brows = 'calm' | 'up' | 'sad' | 'angry' | 'cheeky';

/**
 * Drawn for the left side, from the outer end to the inner end near the nose.
 */
const BROWS = {
  calm: 'M-116-48C-102-66-66-68-44-54',
  up: 'M-116-64C-102-86-66-88-44-72',
  sad: 'M-116-44C-100-50-70-66-50-78',
  angry: 'M-116-70C-98-72-66-60-44-42',
};

export const brows = (kind: Brows = 'calm', colour = '#6B422C', width = 17) =>
  both((side) => {
    // `cheeky` has no shape of its own: it raises the left brow and lowers the right one. Handling
    // it first also leaves a kind that is a key of `BROWS`.
    const d = kind === 'cheeky' ? (side < 0 ? BROWS.up : BROWS.angry) : BROWS[kind];
    // The shapes are those of the left side, so the sign is turned round: side -1 gives scale 1,
    // and side 1 flips the brow.
    return `<g transform="scale(${-side} 1)">${line(d, width, colour)}</g>`;
  });

export type Mouth = 'smile' | 'laugh' | 'grin' | 'ah' | 'o' | 'sad' | 'flat' | 'wobbly' | 'tongue' | 'crying';

const LIP = '#A8483C';
const INSIDE = down('#8E2F2A', '#B5483F');
const TONGUE = down('#FF9A8C', '#FF7D70');

/** An open mouth. `inside` is clipped to it. */
const opened = (id: string, d: string, inside: string) =>
  `<clipPath id="${id}"><path d="${d}"/></clipPath>${path(d, INSIDE)}<g clip-path="url(#${id})">${inside}</g>`;

/**
 * These strings are built once, when the module loads. Each open mouth has its own clip id, so
 * different mouths in one picture don't clip each other; give a new one a new id. Teeth and
 * tongues may overlap the lips because the clip trims them: the tongue of `laugh` reaches y 202,
 * but the mouth ends at y 178.
 */
const MOUTHS: Record<Mouth, string> = {
  smile: line('M-38 122C-24 146 24 146 38 122', 9, LIP),
  laugh: opened(
    'laugh',
    'M-54 112C-20 120 20 120 54 112C58 112 58 118 56 124C50 164 24 178 0 178S-50 164-56 124C-58 118-58 112-54 112z',
    `${oval(0, 176, 36, 26, TONGUE)}${path('M-43 106H43V123C20 133-20 133-43 123z', '#fff')}`,
  ),
  grin: opened(
    'grin',
    'M-54 112C-20 124 20 124 54 112C60 112 60 118 56 126C44 152 22 158 0 158S-44 152-56 126C-60 118-60 112-54 112z',
    `${path('M-70 100H70V170H-70z', down('#FFFFFF', '#F3ECE6'))}${line('M-28 110V160M0 110V160M28 110V160M-56 137H56', 2.5, '#D9CBC2')}`,
  ),
  ah: opened(
    'ah',
    'M0 92C36 92 54 112 54 140S34 192 0 192-54 168-54 140-36 92 0 92z',
    `${oval(0, 180, 38, 30, TONGUE)}${line('M0 160v26', 4, '#E8685C', 'opacity=".7"')}${rect(-31, 99, 62, 17, 7, '#fff')}${line('M0 100v16M-16 100v15M16 100v15', 2.5, '#DDD0C8')}`,
  ),
  o: opened('o', 'M0 112C16 112 22 124 22 136S14 160 0 160-22 148-22 136-16 112 0 112z', oval(0, 160, 16, 12, TONGUE)),
  sad: line('M-34 142C-20 120 20 120 34 142', 9, LIP),
  flat: line('M-28 132H28', 9, LIP),
  wobbly: line('M-42 134c8-14 18-14 26-2s18 12 26 0 20-10 30 2', 9, LIP),
  tongue: `${path('M-4 136C-2 168 32 168 32 134z', TONGUE)}${line('M14 140v14', 3, '#E8685C', 'opacity=".6"')}${line('M-38 122C-24 146 24 146 38 122', 9, LIP)}`,
  crying: opened(
    'crying',
    'M0 104C34 104 52 132 56 156C58 166 50 170 42 166C16 156-16 156-42 166C-50 170-58 166-56 156C-52 132-34 104 0 104z',
    `${oval(0, 166, 30, 18, TONGUE)}${path('M-34 100H34V118C12 124-12 124-34 118z', '#fff')}`,
  ),
};

export const mouth = (kind: Mouth = 'smile') => MOUTHS[kind];

/** A tear under each eye. */
export const tears = () =>
  both((side) =>
    put(
      side * 92,
      66,
      `${path('M0-26C14-8 18 2 18 10A18 18 0 0 1-18 10C-18 2-14-8 0-26z', down('#E2F6FF', '#8FD2F5'))}${oval(-6, 8, 4, 6, '#fff')}`,
    ),
  );
