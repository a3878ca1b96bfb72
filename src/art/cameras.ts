// Cameras: how the player looks at a scene. Full-screen pictures are 1800 x 1000 around the centre of the screen.

import type { Art } from './define.ts';
import { isDark, type Light, scene, shining } from './light.ts';
import {
  COLOURS,
  darker,
  down,
  glow,
  lighter,
  line,
  mix,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
} from './paint.ts';
import { ROOM } from './places.ts';
import { type Surface, surface } from './surfaces.ts';
import {
  daylight,
  floor,
  type Ground,
  type Pattern,
  patterned,
  skirtingBoard,
  type Wainscot,
  wainscot,
} from './walls.ts';

/** One colour that is shaded softly, or the light and the dark end of a gradient. */
type Tone = string | [light: string, deep: string];

export interface RoomLook {
  light?: Light;
  wall?: Tone;
  pattern?: Pattern;
  /** Colour and opacity of the pattern. */
  ink?: [colour: string, opacity: number];
  /** Panelling on the lower part of the wall. */
  wainscot?: Wainscot;
  floor?: Tone;
  ground?: Ground;
  /** Where the floor begins, in units above the centre of the screen. */
  horizon?: number;
  skirting?: string;
}

const tones = (tone: Tone): [string, string] =>
  typeof tone === 'string' ? [lighter(tone, 0.62), lighter(tone, 0.28)] : tone;

/** A room from the front: a wall, a floor and `things`. */
export function room(look: RoomLook, ...things: string[]): Art {
  const { wall = ['#FFF1DA', '#FFE3BF'], pattern = 'dots', ink = ['#FFFFFF', 0.55], horizon = -110 } = look;
  const { floor: ground = ['#F3B27A', '#DB935C'], ground: kind = 'boards', skirting = '#FFD0A0' } = look;
  const { width, height } = ROOM;
  const top = height / 2 - horizon;
  const walls = tones(wall);
  const floors: [string, string] = typeof ground === 'string' ? [lighter(ground, 0.2), darker(ground, 0.1)] : ground;
  return scene(
    look.light ?? 'noon',
    rect(0, 0, width, top, 0, down(...walls)),
    patterned(pattern, ink, 0, 0, width, top),
    look.wainscot ? wainscot(look.wainscot, top) : '',
    floor(kind, floors, top),
    skirtingBoard(skirting, top),
    daylight(walls[1], floors[1], top),
    ...things,
  );
}

/** Options of `fromAbove`, `closeUp`, `street` and all ready-made places. `colour` is the main colour. */
export interface SceneLook {
  light?: Light;
  colour?: string;
}

/** Darkens the corners slightly, which draws the eyes to the centre. */
const corners = (strength = '3A') =>
  oval(
    ROOM.width / 2,
    ROOM.height / 2 - 40,
    ROOM.width * 0.72,
    ROOM.height * 0.86,
    glow('#6B3F2A00', '#6B3F2A00', '#6B3F2A00', `#6B3F2A${strength}`),
  );

/** A table, desk, floor or lawn from above: `fromAbove('marble', { light: 'morning' }, trayAt(0, 0, 500, 300))`. */
export const fromAbove = (ground: Surface, { light = 'noon', colour }: SceneLook, ...things: string[]): Art =>
  scene(
    light,
    surface(ground, ROOM.width, ROOM.height, colour),
    oval(480, 120, 1000, 700, glow('#FFFFFF66', '#FFFFFF00')),
    corners(),
    ...things,
  );

/**
 * A soft, quiet background for a person or a large object. `ground`: the material of a surface along the lower edge.
 */
export function closeUp(
  { light = 'noon', colour = COLOURS.mint, ground }: SceneLook & { ground?: Surface },
  ...things: string[]
): Art {
  const { width, height } = ROOM;
  const pale = lighter(colour, 0.6);
  return scene(
    light,
    rect(0, 0, width, height, 0, down(pale, lighter(colour, 0.24))),
    scatter(15, width, height, (x, y, i) =>
      oval(
        x,
        y,
        50 + ((i * 5) % 7) * 22,
        50 + ((i * 5) % 7) * 22,
        i % 3 ? '#fff' : colour,
        `opacity="${i % 3 ? 0.22 : 0.16}"`,
      ),
    ),
    oval(width / 2, height / 2 - 30, 760, 560, glow('#FFFFFFD8', '#FFFFFF66', '#FFFFFF00')),
    ground
      ? put(0, 720, surface(ground, width, 280)) +
          rect(0, 720, width, 10, 0, '#fff', 'opacity=".5"') +
          rect(0, 690, width, 30, 0, down('#6B3F2A00', '#6B3F2A1C')) +
          rect(0, 720, width, 280, 0, down('#FFFFFF33', '#6B3F2A22'))
      : '',
    corners('2E'),
    ...things,
  );
}

const HOUSES = [COLOURS.rose, COLOURS.honey, COLOURS.sky, COLOURS.lilac, COLOURS.apricot, COLOURS.mint];

/** A house with a shop on the ground floor. `x`: its left edge. The base is at y 0. */
function house(x: number, width: number, height: number, colour: string, isNight: boolean) {
  const pane = isNight ? down('#FFF0A8', '#FFD06A') : down('#E9F8FF', '#A9DBF2');
  const columns = Math.floor((width - 40) / 84);
  const gap = (width - columns * 54) / (columns + 1);
  const floors = Math.floor((height - 240) / 104);
  const windows = Array.from({ length: columns * floors }, (_, i) => {
    const [left, top] = [x + gap + (i % columns) * (54 + gap), -height + 34 + Math.floor(i / columns) * 104];
    return `${rect(left - 6, top - 6, 66, 84, 12, '#FFF8EE')}${rect(left, top, 54, 70, 8, pane)}${rect(left + 25, top, 4, 70, 0, '#FFF8EE')}${rect(left - 10, top + 74, 74, 10, 5, darker(colour, 0.16))}`;
  });
  const stripes = Math.round(width / 44);
  const step = (width - 16) / stripes;
  const awning = Array.from({ length: stripes }, (_, i) =>
    path(
      `M${x + 8 + i * step}-214h${step}v44a${step / 2} 16 0 0 1${-step} 0z`,
      i % 2 ? '#FFF8EE' : soft(darker(colour, 0.16)),
    ),
  );
  const shop = rect(x + 32, -158, width * 0.52 - 16, 112, 8, pane);
  const halo = oval(x + width * 0.26 + 24, -60, width * 0.5, 150, glow('#FFDC8A70', '#FFDC8A00'));
  const lights = isNight ? `<g opacity=".82">${windows.join('')}${shop}</g>${halo}` : '';
  const body = [
    rect(x, -height, width, height, 14, soft(lighter(colour, 0.14))),
    rect(x - 8, -height - 12, width + 16, 24, 12, soft(lighter(colour, 0.5))),
    ...windows,
    rect(x + 24, -166, width * 0.52, 128, 12, '#FFF8EE'),
    shop,
    path(`M${x + 50}-46l54-112h26l-54 112z`, '#fff', 'opacity=".4"'),
    rect(x + width * 0.52 + 44, -166, width * 0.48 - 70, 166, 12, soft(darker(colour, 0.3))),
    oval(x + width * 0.52 + 60, -76, 6, 6, COLOURS.honey),
    shadowed(awning.join(''), 'lift'),
    rect(x, -18, width, 18, 0, darker(colour, 0.2)),
  ].join('');
  return { body, lights };
}

/** A street with shops. The houses stand at y 20, the pavement reaches down to -150, and the road lies below. */
export function street(
  {
    light = 'noon',
    colour,
    awake = 6,
  }: SceneLook & { /** Number of houses with lit windows at night, counted from the left. */ awake?: number },
  ...things: string[]
): Art {
  const { width, height } = ROOM;
  const isNight = isDark(light);
  const skies: Record<Light, [string, string]> = {
    morning: ['#BFE3FA', '#FFF0D0'],
    noon: ['#8FD8FB', '#E6F8FF'],
    sunset: ['#FFA98A', '#FFE6B8'],
    lamp: ['#4A5796', '#9CA3D8'],
    moon: ['#33408C', '#8A97D8'],
    rain: ['#AFC2D2', '#DCE6EC'],
    neon: ['#3E2F80', '#A867BE'],
  };
  const widths = [300, 260, 340, 280, 320, 300];
  let left = 0;
  const row = widths.map((wide, i) => {
    const hue = colour && i % 2 ? colour : HOUSES[i]!;
    const drawn = house(left, wide, [350, 400, 346, 430, 352, 396][i]!, hue, isNight);
    left += wide + 2;
    return drawn;
  });
  const far = Array.from({ length: 9 }, (_, i) =>
    rect(
      i * 210 - 30,
      480 - 380 - ((i * 5) % 4) * 34,
      190,
      420,
      10,
      mix(skies[light][0], '#FFFFFF', 0.3),
      'opacity=".6"',
    ),
  );
  return scene(
    light,
    rect(0, 0, width, 500, 0, down(...skies[light])),
    ...far,
    put(0, 480, row.map(({ body }) => body).join('')),
    shining(
      put(
        0,
        480,
        row
          .slice(0, awake)
          .map(({ lights }) => lights)
          .join(''),
      ),
    ),
    rect(0, 480, width, 170, 0, down('#F4E3D0', '#E3CBB4')),
    ...Array.from({ length: 15 }, (_, i) =>
      line(`M${i * 130 - 20} 482L${i * 150 - 160} 650`, 3, '#A98668', 'opacity=".25"'),
    ),
    line(`M0 556H${width}`, 3, '#A98668', 'opacity=".25"'),
    rect(0, 480, width, 24, 0, down('#6B3F2A33', '#6B3F2A00')),
    rect(0, 648, width, 24, 0, down('#FFF6EA', '#C9B5A4')),
    put(0, 672, surface('asphalt', width, height - 672)),
    rect(0, 672, width, 30, 0, down('#3F3A5255', '#3F3A5200')),
    ...Array.from({ length: 9 }, (_, i) => path(`M${i * 220 - 40} 820h120l-14 22h-128z`, '#FFF6E6', 'opacity=".85"')),
    ...things,
  );
}
