// Head, ears, nose, and the signs of age. All parts are drawn around the point between the eyes.

import { darker, down, glow, lighter, line, oval, path, put, round, soft } from '../paint.ts';

/**
 * Base tones from which shadows and highlights are mixed. Keep them as six-digit hex colours,
 * because `blush` appends two digits of opacity to the colours it uses and `head` does so to a
 * lightened skin.
 */
export const SKINS = {
  pale: '#FFE2CB',
  fair: '#FFD6B0',
  honey: '#F3BF8D',
  tan: '#D99C69',
  brown: '#AD7048',
  deep: '#80503A',
} as const;

export type Skin = keyof typeof SKINS;

export type Age = 'man' | 'woman' | 'child' | 'granny' | 'grandpa';

/**
 * The right half of the skull, from the crown to the temple at 190, -12. All ages share it, so
 * hair drawn for one head fits the others.
 */
const TOP = 'M0-192C120-192 190-118 190-12';
/**
 * Joins one outline clockwise; it mirrors nothing itself. `side` must lead from the right temple
 * to the chin at x 0, and `back` from there to the left temple. `back` starts with S, which
 * reflects the last control point and keeps the chin smooth.
 */
const mirrored = (side: string, back: string) => `${TOP}${side}${back}C-190-118-120-192 0-192z`;

/** Outlines of the faces. */
export const HEADS: Record<Age, string> = {
  man: mirrored('C190 40 188 66 180 100C166 170 96 216 0 216', 'S-166 170-180 100C-188 66-190 40-190-12'),
  woman: mirrored('C190 50 184 96 152 142C118 190 62 217 0 217', 'S-118 190-152 142C-184 96-190 50-190-12'),
  child: mirrored('C190 30 200 66 192 104C178 172 96 204 0 204', 'S-178 172-192 104C-200 66-190 30-190-12'),
  granny: mirrored('C190 40 194 78 180 116C162 178 92 212 0 212', 'S-162 178-180 116C-194 78-190 40-190-12'),
  grandpa: mirrored('C190 40 194 78 184 112C168 176 96 216 0 216', 'S-168 176-184 112C-194 78-190 40-190-12'),
};

/**
 * Drawn as the left ear and flipped for the right. It reaches from 163 to 229 off the middle, so
 * the head, painted later, hides its inner part.
 */
const ear = (skin: string, side: number) =>
  put(
    side * 196,
    28,
    `<g transform="scale(${-side} 1)">${oval(0, 0, 33, 46, soft(skin))}${line('M-4-24c-18 2-20 20-16 32 3 8 8 10 14 12', 7, darker(skin, 0.32), 'opacity=".55"')}</g>`,
  );

/**
 * `strength` is the opacity as two hex digits. The skin is compared by its colour value, so it
 * must come straight from `SKINS` for the deeper blush to be chosen.
 */
const blush = (skin: string, strength = 'AA') => {
  const colour = skin === SKINS.deep || skin === SKINS.brown ? '#E0604F' : '#FF7F70';
  return [-118, 118].map((x) => oval(x, 70, 40, 27, glow(`${colour}${strength}`, `${colour}00`))).join('');
};

/**
 * Half widths. They match the neckline in clothes.ts after `shoulders` has scaled it, so change
 * both together.
 */
const NECKS: Record<Age, number> = { man: 84, woman: 71, child: 62, granny: 74, grandpa: 80 };

/**
 * The neck starts at y 130, behind the chin, and ends in a curve at y 300, lower than the neckline
 * of the clothes. This leaves no gap at either end. The darker top is the shadow of the chin.
 */
const neckOf = (age: Age, skin: string) => {
  const neck = NECKS[age];
  return path(
    `M${-neck} 130h${neck * 2}v110c0 40-30 60-${neck} 60s-${neck}-20-${neck}-60z`,
    down(darker(skin, 0.34), darker(skin, 0.12)),
  );
};

/** Neck and ears in this skin colour. */
export const neckAndEars = (age: Age, skin: string) => neckOf(age, skin) + ear(skin, -1) + ear(skin, 1);

/** A head with ears and neck. Draw eyes, brows, mouth and hair over it. */
export function head(age: Age = 'man', tone: Skin = 'fair', hasNeck = true): string {
  const skin = SKINS[tone];
  const old = age === 'granny' || age === 'grandpa';
  const lines = darker(skin, 0.34);
  const nose = { man: 32, woman: 21, child: 20, granny: 27, grandpa: 36 }[age];
  // Neck and ears come first because the face has to cover their edges. The nose follows its own
  // shadow, which is moved by 3 and 6. All its parts grow with `nose`: for a man, 32 gives an oval
  // 64 wide with the highlight about 10 left of the middle.
  return [
    hasNeck ? neckOf(age, skin) : '',
    ear(skin, -1),
    ear(skin, 1),
    path(HEADS[age], down(lighter(skin, 0.24), darker(skin, 0.06))),
    oval(-50, -104, 110, 56, glow(`${lighter(skin, 0.45)}77`, `${lighter(skin, 0.45)}00`)),
    blush(skin, age === 'child' ? 'CC' : '99'),
    old
      ? line(
          'M-52-112c30-8 74-8 104 0M-40-88c24-6 56-6 80 0M-122 26c8 8 18 12 28 14M122 26c-8 8-18 12-28 14M-74 92c-10 10-14 22-14 34M74 92c10 10 14 22 14 34',
          5,
          lines,
          'opacity=".4"',
        )
      : '',
    oval(3, 62, nose, nose * 0.82, darker(skin, 0.3), 'opacity=".35"'),
    oval(0, 56, nose, nose * 0.86, round(darker(skin, 0.07))),
    put(-nose * 0.3, 56 - nose * 0.36, oval(0, 0, nose * 0.28, nose * 0.18, '#fff', 'opacity=".75"'), 12),
  ].join('');
}

/**
 * The spots are listed for the right cheek, and multiplying x by `side` repeats them on the left.
 */
export const freckles = (tone: Skin = 'fair') =>
  [-1, 1]
    .flatMap((side) =>
      [
        [92, 50],
        [112, 44],
        [132, 54],
        [102, 66],
        [122, 70],
      ].map(([x, y]) => oval(side * x!, y!, 4.5, 4, darker(SKINS[tone], 0.4), 'opacity=".7"')),
    )
    .join('');

/**
 * The lenses sit on the eyes, at 78 to each side. With a radius of 52 their inner edges are at 26
 * and their outer ones at 130, which is where the bridge and the side pieces start. Move these
 * numbers together.
 */
export const glasses = (colour = '#7A4526') =>
  `${[-78, 78]
    .map(
      (x) =>
        `<circle cx="${x}" cy="4" r="52" fill="#fff" fill-opacity=".16" stroke="${colour}" stroke-width="9"/>${line(`M${x - 32}-10c4-10 10-16 18-20`, 6, '#fff', 'opacity=".7"')}`,
    )
    .join('')}${line('M-26-2c14-12 38-12 52 0M-130-4l-52-8M130-4l52-8', 9, colour)}`;
