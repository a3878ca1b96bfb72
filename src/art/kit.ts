// Parts of screens and windows: buttons, panels, frames, bars, stars and signs.

import { type Art, type Look, svg } from './define.ts';
import {
  ball,
  COLOURS,
  down,
  fivePoints,
  gleam,
  heart,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  title,
  words,
} from './paint.ts';

/** Light colour, dark colour, and the colour of the edge below. */
const FACES = {
  honey: ['#FFDF85', '#FFB03B', '#D98A1E'],
  mint: ['#A5F0D2', '#4CC79B', '#2F9C77'],
  coral: ['#FFAC9B', '#FF6B5C', '#D8483B'],
  white: ['#FFFFFF', '#FFEFD9', '#D98A52'],
  sky: ['#D0F0FF', '#86CFF5', '#4FA3D1'],
  lilac: ['#E6D3FF', '#B794EC', '#8D66CC'],
} as const;

export type Face = keyof typeof FACES;

/** Height of the visible edge below a button. The face and its content are centred above this edge. */
const EDGE = 7;

/** A pill: the darker edge below, the face, a thin bright rim and a highlight at the top. */
export function pill(
  face: Face,
  width: number,
  height: number,
  radius = Math.min((height - EDGE) / 2, 20 + height * 0.16),
): string {
  const [light, deep, edge] = FACES[face];
  const high = height - EDGE;
  const inset = Math.min(12, width * 0.09);
  return [
    rect(0, EDGE, width, high, radius, down(deep, edge, edge)),
    rect(0, 0, width, high, radius, down(light, deep)),
    rect(3, 3, width - 6, high - 6, radius - 3, 'none', 'stroke="#fff" stroke-width="2.500" stroke-opacity=".28"'),
    rect(inset, 6, width - 2 * inset, high * 0.36, Math.min(radius * 0.7, high * 0.18), down('#FFFFFF99', '#FFFFFF22')),
  ].join('');
}

/** A button. The origin of `inside` is the centre of its face. */
export const button = (face: Face, width: number, height: number, inside = '', look: Look = {}): Art =>
  svg(width, height, pill(face, width, height) + put(width / 2, (height - EDGE) / 2, inside), {
    shadow: 'lift',
    ...look,
  });

/** An empty button, stretchable to any size. */
export const buttonFace = (face: Face): Art => button(face, 96, 90, '', { slice: [40, 38, 40, 44] });

export const roundButton = (face: Face, size: number, inside = ''): Art =>
  svg(size, size, pill(face, size, size, size / 2) + put(size / 2, (size - EDGE) / 2, inside), { shadow: 'lift' });

/** White signs for buttons, about 40 high at size 1. Each is drawn around its centre. */
const SIGNS = {
  play: '<path d="M-12-17L18 0-12 17z" fill="#fff" stroke="#fff" stroke-width="9" stroke-linejoin="round"/>',
  next: line('M-8-15L8 0-8 15', 10, '#fff'),
  back: line('M8-15L-8 0 8 15', 10, '#fff'),
  close: line('M-11-11L11 11M11-11L-11 11', 10, '#fff'),
  yes: line('M-16 1L-5 12 16-11', 10, '#fff'),
  plus: line('M0-13V13M-13 0H13', 9, '#fff'),
  replay: `${line('M14-12a18 18 0 1 0 4 16', 8, '#fff')}<path d="M21-23v18H4z" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
  pause: line('M-8-13V13M8-13V13', 10, '#fff'),
  share: `${line('M0 8V-16M-10-7L0-17 10-7', 8, '#fff')}${line('M-17 4v10c0 4 2 6 6 6H11c4 0 6-2 6-6V4', 8, '#fff')}`,
  note: `${line('M-7 12V-14L14-19V6', 6, '#fff')}${oval(-13, 13, 9, 8, '#fff')}${oval(8, 8, 9, 8, '#fff')}`,
  heart: put(0, 1, heart('#fff'), 0, 1.05),
  star: fivePoints('#fff'),
  paw: put(0, 2, paw('#fff'), 0, 0.8),
} as const;

export type Sign = keyof typeof SIGNS;

export const sign = (name: Sign, size = 1, shade = '#6B3F2A') =>
  put(0, 0, `<g opacity=".22">${put(0, 3, SIGNS[name].replaceAll('#fff', shade))}</g>${SIGNS[name]}`, 0, size);

/** A background for numbers. */
export const plate = (width: number, height: number): Art =>
  svg(width, height, pill('white', width, height, height / 2), { shadow: 'lift' });

/** The stretchable frame of windows and cards: wood around cream. */
export const panelFrame = (): Art =>
  svg(
    160,
    160,
    [
      rect(0, 4, 160, 156, 46, '#C98748'),
      rect(0, 0, 160, 153, 46, down('#FBD3A3', '#E8A968')),
      rect(4, 3, 152, 146, 43, 'none', 'stroke="#fff" stroke-width="3" stroke-opacity=".45"'),
      rect(15, 14, 130, 125, 33, '#C98748', 'opacity=".55"'),
      rect(16, 18, 128, 121, 32, '#FFF7EA'),
    ].join(''),
    { shadow: 'rest', slice: [54, 54, 54, 54] },
  );

/** The stretchable ribbon behind a window's title. */
export const ribbon = (face: Face = 'coral'): Art => {
  const [light, deep, edge] = FACES[face];
  return svg(
    180,
    92,
    [
      path('M2 27h42v58H2c-2 0-3-2-2-4l13-25L0 31c-1-2 0-4 2-4z', down(deep, edge)),
      path('M178 27h-42v58h42c2 0 3-2 2-4l-13-25 13-25c1-2 0-4-2-4z', down(deep, edge)),
      path('M22 78l22 8V70zM158 78l-22 8V70z', edge),
      rect(22, 7, 136, 73, 18, edge),
      rect(22, 0, 136, 74, 18, down(light, deep)),
      rect(32, 7, 116, 18, 9, down('#FFFFFF88', '#FFFFFF22')),
    ].join(''),
    { shadow: 'lift', slice: [62, 30, 62, 30] },
  );
};

export const closeButton = (size = 72): Art => roundButton('coral', size, sign('close', size / 72));

/** Rotating rays behind a reward. */
export const halo = (): Art =>
  svg(
    360,
    360,
    '<defs><radialGradient id="rays" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="178"><stop offset=".3" stop-color="#FFE08A" stop-opacity=".7"/><stop offset="1" stop-color="#FFE08A" stop-opacity="0"/></radialGradient></defs>' +
      Array.from({ length: 12 }, (_, i) => put(180, 180, path('M0 0L-27-178H27z', 'url(#rays)'), i * 30)).join(''),
    { density: 0.5 },
  );

/** A small red badge with text. */
export const badge = (text: string, width = 46 + text.length * 15): Art =>
  svg(
    width,
    44,
    rect(0, 2, width, 42, 21, '#E7C9A8') +
      rect(0, 0, width, 41, 20.5, '#fff') +
      rect(4, 4, width - 8, 33, 16.5, down('#FF9482', '#F4523F')) +
      gleam(14, 7, width - 28, 7, 0.4) +
      words(text, width / 2, 30, 27, '#fff'),
    { shadow: 'lift' },
  );

/** The symbol of offers that give a reward for watching a video. It is 52 wide and drawn around its centre. */
export const film = (size = 1) =>
  put(
    0,
    0,
    `${rect(-26, -18, 52, 38, 12, '#D8483B')}${rect(-26, -20, 52, 37, 12, down('#FF9482', '#FF5F4E'))}${gleam(-18, -16, 36, 8, 0.4)}<path d="M-6-10L10-1.500-6 7z" fill="#fff" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>`,
    0,
    size,
  );

const POINTS =
  'M50 7.500l12.700 26.300 29 4.200-21 20.400 5 28.900L50 73.600 24.300 87.300l5-28.900L8.300 38l29-4.200z';

/** A star, 100 wide: lit, or its empty slot. */
export const star = (lit: boolean): Art => {
  const shape = (fill: string, width: number, more = '') =>
    `<path d="${POINTS}" fill="${fill}" stroke="${fill}" stroke-width="${width}" stroke-linejoin="round" ${more}/>`;
  return lit
    ? svg(
        100,
        100,
        put(0, 5, shape('#E8891C', 13)) +
          shape('#FFB02E', 13) +
          shape(ball('#FFF3A8', '#FFD04A', '#FFB02E'), 5) +
          line('M31 41c4-2 8-2 12-3 2-5 4-9 6-13', 6, '#fff', 'opacity=".85"'),
        { shadow: 'lift' },
      )
    : svg(100, 100, `${shape('#E6BE8C', 13)}${put(0, 3, shape('#FBE9CC', 4))}`);
};

/** The stretchable groove of a bar. `barFill` is its filling. */
export const barGroove = (height = 28): Art =>
  svg(
    height * 2,
    height,
    rect(0, 0, height * 2, height, height / 2, '#C98E5E') +
      rect(2, 4, height * 2 - 4, height - 5, height / 2, '#EBC096') +
      gleam(height * 0.4, height - 5, height * 1.2, 2.5, 0.4),
    { slice: [height / 2 + 2, height / 2 - 1, height / 2 + 2, height / 2 - 1] },
  );

export const barFill = (face: Face = 'honey', height = 28): Art => {
  const [light, deep] = FACES[face];
  return svg(
    height * 2,
    height,
    rect(0, 0, height * 2, height, height / 2, down(light, deep)) +
      gleam(height * 0.4, height * 0.16, height * 1.2, height * 0.22, 0.55),
    { slice: [height / 2 + 2, height / 2 - 1, height / 2 + 2, height / 2 - 1] },
  );
};

/** The knob of a slider. */
export const knob = (size = 60): Art => roundButton('white', size, put(0, 1, paw('#FFB466'), 0, size / 110));

/** A stretchable speech bubble with its tip at the lower left. */
export const speech = (): Art =>
  svg(
    120,
    92,
    path(
      'M34 0h52a34 34 0 0 1 34 34 34 34 0 0 1-34 34H62c-6 10-16 18-30 23-2 1-4-1-3-3 4-6 6-13 6-20h-1A34 34 0 0 1 0 34 34 34 0 0 1 34 0z',
      '#fff',
    ),
    { shadow: 'lift', slice: [66, 33, 36, 50] },
  );

/** A speech bubble that fits its lines of text. */
export function saying(...lines: string[]): Art {
  const size = 32;
  const width = Math.max(...lines.map((text) => text.length)) * (size + 2) + 60;
  const height = lines.length * 42 + 34;
  const r = 34;
  return svg(
    width,
    height + 26,
    path(
      `M${r} 0H${width - r}a${r} ${r} 0 0 1 ${r} ${r}V${height - r}a${r} ${r} 0 0 1${-r} ${r}H88c-8 12-22 21-40 25-2 1-4-2-2-4 5-6 8-13 9-21H${r}a${r} ${r} 0 0 1${-r}${-r}V${r}A${r} ${r} 0 0 1 ${r} 0z`,
      '#fff',
    ) + lines.map((text, i) => words(text, width / 2, 48 + i * 42, size)).join(''),
    { shadow: 'lift' },
  );
}

/** A title as a picture. */
export const titled = (text: string, size: number, fill?: string): Art =>
  svg(
    text.length * size * 1.02 + size * 0.3,
    size * 1.35,
    title(text, (text.length * size * 1.02 + size * 0.3) / 2, size, size, fill),
    {
      shadow: 'lift',
    },
  );

/** The guiding hand. Its fingertip is at the upper left. */
export const pointer = (): Art =>
  svg(
    84,
    96,
    path(
      'M18 6c7-3 14 1 17 8l10 25c3-5 12-6 16 0 5-3 12-1 14 5 6 0 10 5 10 12-1 20-8 39-30 39-14 0-24-6-33-17L6 60c-8-10 3-19 12-13l7 5L12 22C9 15 11 9 18 6z',
      down('#FFFFFF', '#FFE9D0'),
    ) + line('M46 42l5 13M61 40l4 12', 4, '#E9C4A0'),
    { shadow: 'lift' },
  );

/** A padlock, 60 high. */
export const padlock = (): Art =>
  svg(
    52,
    62,
    `${line('M14 30V20a12 12 0 0 1 24 0v10', 8, '#B9C4CF')}${line('M14 24V20a12 12 0 0 1 8-11', 3, '#fff', 'opacity=".7"')}${rect(0, 29, 52, 33, 12, '#D98A1E')}${rect(0, 26, 52, 32, 12, down('#FFDF85', '#FFB03B'))}${gleam(8, 30, 36, 6, 0.5)}${oval(26, 40, 5, 5, COLOURS.ink)}${line('M26 42v7', 5, COLOURS.ink)}`,
    { shadow: 'lift' },
  );
