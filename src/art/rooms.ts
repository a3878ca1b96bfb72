// What rooms are built from: walls, floors, windows, furniture. A room is drawn 1800 x 1000 around the middle of the
// screen, so that no phone or tablet ever sees its edge. Places are given as in the game: from the middle, y upwards.

import { type Art, iconBody, svg } from '../../tools/art/define.ts';

export const ROOM = { width: 1800, height: 1000 };

/** From the game's places to the drawing's. */
const X = (x: number) => x + ROOM.width / 2;
const Y = (y: number) => ROOM.height / 2 - y;

let ids = 0;

/** A soft vertical gradient, used at once: `fill="${tone('#fff', '#eee').use}"` needs its `def` before. */
export function gradient(light: string, deep: string): { id: string; def: string } {
  const id = `g${++ids}`;
  const stops = `<stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/>`;
  return { id, def: `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>` };
}

/** Elements filled with a soft gradient from light to deep. */
export function shaded(light: string, deep: string, draw: (fill: string) => string): string {
  const { id, def } = gradient(light, deep);
  return `<defs>${def}</defs>${draw(`url(#${id})`)}`;
}

export type Pattern = 'dots' | 'stripes' | 'hearts' | 'paws' | 'tiles' | 'plain';

const MOTIFS: Record<Exclude<Pattern, 'plain'>, string> = {
  dots: '<circle cx="18" cy="18" r="4.500"/><circle cx="54" cy="54" r="4.500"/>',
  stripes: '<rect width="36" height="72"/>',
  hearts: '<path id="h" d="M18 27c-14-9-9-20 0-13 9-7 14 4 0 13z"/><path d="M54 63c-14-9-9-20 0-13 9-7 14 4 0 13z"/>',
  paws: '<g transform="translate(10 8) scale(.32) rotate(-14)"><ellipse cx="30" cy="38" rx="17" ry="14"/><ellipse cx="9" cy="24" rx="7" ry="9"/><ellipse cx="23" cy="11" rx="7" ry="10"/><ellipse cx="39" cy="11" rx="7" ry="10"/><ellipse cx="52" cy="24" rx="7" ry="9"/></g><g transform="translate(44 40) scale(.32) rotate(16)"><ellipse cx="30" cy="38" rx="17" ry="14"/><ellipse cx="9" cy="24" rx="7" ry="9"/><ellipse cx="23" cy="11" rx="7" ry="10"/><ellipse cx="39" cy="11" rx="7" ry="10"/><ellipse cx="52" cy="24" rx="7" ry="9"/></g>',
  tiles: '<path d="M0 0h72v3H0zM0 36h72v3H0zM0 0h3v36H0zM36 36h3v36h-3z"/>',
};

export interface RoomLook {
  wall?: [light: string, deep: string];
  pattern?: Pattern;
  /** Colour of the pattern and how strongly it shows. */
  ink?: [colour: string, opacity: number];
  floor?: [light: string, deep: string];
  /** Height at which the floor begins. */
  horizon?: number;
  /** Boards on the floor. */
  boards?: boolean;
  skirting?: string;
}

/** A wall and a floor, with whatever stands in the room. */
export function room(look: RoomLook, ...things: string[]): Art {
  const { wall = ['#FFF1DA', '#FFE3BF'], pattern = 'dots', ink = ['#FFFFFF', 0.55] } = look;
  const { floor = ['#F3B27A', '#DB935C'], horizon = -110, boards = true, skirting = '#FFD0A0' } = look;
  const { width, height } = ROOM;
  const ground = Y(horizon);
  const motif =
    pattern === 'plain'
      ? ''
      : `<pattern id="wallpaper" width="72" height="72" patternUnits="userSpaceOnUse"><g fill="${ink[0]}" fill-opacity="${ink[1]}">${MOTIFS[pattern]}</g></pattern><rect width="${width}" height="${ground}" fill="url(#wallpaper)"/>`;
  const lines = boards
    ? Array.from({ length: 13 }, (_, i) => {
        const x = (i - 6) * 150;
        return `<path d="M${900 + x} ${ground + 14}L${900 + x * 1.9} ${height}" stroke="#A9592C" stroke-opacity=".16" stroke-width="4"/>`;
      }).join('')
    : '';
  return svg(
    width,
    height,
    [
      shaded(...wall, (fill) => `<rect width="${width}" height="${ground}" fill="${fill}"/>`),
      motif,
      shaded(...floor, (fill) => `<rect y="${ground}" width="${width}" height="${height - ground}" fill="${fill}"/>`),
      lines,
      `<rect y="${ground - 8}" width="${width}" height="22" fill="${skirting}"/><rect y="${ground + 14}" width="${width}" height="10" fill="#6B3F2A" opacity=".12"/>`,
      ...things,
    ].join(''),
    { density: 1 },
  );
}

/** Stands at a place of the game; what is drawn inside has its own origin there, y downwards. */
export const at = (x: number, y: number, body: string, more = '') =>
  `<g transform="translate(${X(x)} ${Y(y)}) ${more}">${body}</g>`;

/** A thing of the icon package as part of the room. */
export const thing = (name: string, x: number, y: number, size: number, turn = 0, shadow = 'lift') =>
  `<g filter="url(#${shadow})">${iconBody(name, X(x), Y(y), size, turn)}</g>`;

const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

const SKIES = {
  day: ['#A9E3FF', '#E2F6FF', '<circle cx="50" cy="-46" r="24" fill="#FFE27A"/>'],
  evening: ['#FFB38A', '#FFE3B0', '<circle cx="40" cy="-6" r="28" fill="#FF8A5C"/>'],
  night: [
    '#3E4C8A',
    '#6C79B8',
    '<path d="M44-66a26 26 0 1 0 24 36 22 22 0 0 1-24-36z" fill="#FFE9A8"/><g fill="#fff"><circle cx="-40" cy="-60" r="3"/><circle cx="-70" cy="-20" r="2.500"/><circle cx="0" cy="-30" r="2.500"/></g>',
  ],
} as const;

/** A window with its curtains; the middle of the panes is the place. */
export function windowAt(x: number, y: number, curtain = '#FF9C8A', sky: keyof typeof SKIES = 'day') {
  const [high, low, light] = SKIES[sky];
  const hills = sky === 'night' ? '#4C6B7A' : '#9BE0A8';
  return at(
    x,
    y,
    `<g filter="url(#rest)">${rect(-135, -115, 270, 230, 26, '#fff')}</g>
    ${shaded(high, low, (fill) => rect(-117, -97, 234, 194, 14, fill))}
    <clipPath id="w${++ids}"><rect x="-117" y="-97" width="234" height="194" rx="14"/></clipPath>
    <g clip-path="url(#w${ids})">${light}<path d="M-130 110c30-90 90-90 130-20 40-60 100-50 130 30v20h-260z" fill="${hills}"/></g>
    ${rect(-6, -100, 12, 200, 0, '#fff')}${rect(-120, -6, 240, 12, 0, '#fff')}
    <g filter="url(#lift)"><path d="M-165-135h330c6 0 10 4 10 10 0 50-26 88-60 110 14-40 12-70 6-96h-242c-6 26-8 56 6 96-34-22-60-60-60-110 0-6 4-10 10-10z" fill="${curtain}"/></g>
    <path d="M-165-135h330c6 0 10 4 10 10v8h-350v-8c0-6 4-10 10-10z" fill="#fff" opacity=".25"/>`,
  );
}

/** A board on the wall; the place is the middle of its upper edge. */
export const shelfAt = (x: number, y: number, width: number) =>
  at(
    x,
    y,
    `<g filter="url(#rest)">${shaded('#F7C793', '#E5A365', (fill) => rect(-width / 2, 0, width, 26, 13, fill))}</g>${rect(-width / 2 + 10, 4, width - 20, 6, 3, '#fff', 'opacity=".35"')}`,
  );

/** A picture in a frame. */
export const frameAt = (x: number, y: number, width: number, height: number, inside: string, frame = '#E5A365') =>
  at(
    x,
    y,
    `<g filter="url(#rest)">${rect(-width / 2 - 12, -height / 2 - 12, width + 24, height + 24, 18, frame)}</g>${rect(-width / 2, -height / 2, width, height, 10, '#FFF6E6')}${inside}`,
  );

/** An oval rug. */
export const rugAt = (x: number, y: number, width: number, height: number, colours: [string, string, string]) =>
  at(
    x,
    y,
    `<ellipse cy="6" rx="${width / 2}" ry="${height / 2}" fill="#6B3F2A" opacity=".16"/><ellipse rx="${width / 2}" ry="${height / 2}" fill="${colours[0]}"/><ellipse rx="${width * 0.43}" ry="${height * 0.4}" fill="${colours[1]}"/><ellipse rx="${width * 0.33}" ry="${height * 0.29}" fill="${colours[2]}"/>`,
  );

/** A table that reaches over the whole width, seen from the front; the place is its upper edge. */
export const deskAt = (y: number, colours: [string, string] = ['#F3B27A', '#DE9560'], front = '#B9683A') => {
  const top = Y(y);
  const edge = Y(-315);
  return `${shaded(...colours, (fill) => `<rect y="${top}" width="1800" height="${edge - top}" fill="${fill}"/>`)}<rect y="${top}" width="1800" height="14" fill="#FFD0A0"/><rect y="${edge}" width="1800" height="${1000 - edge}" fill="${front}"/><rect y="${edge}" width="1800" height="12" fill="#6B3F2A" opacity=".25"/>`;
};

/** A cupboard or box with hollows; the place is its middle. */
export function cupboardAt(
  x: number,
  y: number,
  width: number,
  height: number,
  hollows: [number, number, number, number][],
) {
  const holes = hollows.map(([left, top, w, h]) =>
    shaded('#8A4A24', '#B66E3C', (fill) => rect(left - width / 2, top - height / 2, w, h, 20, fill)),
  );
  const body = shaded('#F7C793', '#E5A365', (fill) => rect(-width / 2, -height / 2, width, height, 30, fill));
  return at(x, y, `<g filter="url(#rest)">${body}</g>${holes.join('')}`);
}
