// The light of a scene. One word sets the view from the windows, the direction of the light, the shadows in the corners
// and a slight tint of the whole scene:
//
//   export default art({
//     room: salon({ light: 'sunset' }),
//     ...lit('sunset', things),
//   });

import { type Art, svg } from './define.ts';
import { across, down, glow, mix, oval, path, put, rect } from './paint.ts';
import { at, ROOM } from './places.ts';
import { openWindows, type View } from './windows.ts';

interface LightLook {
  /** The view from the windows. */
  view: View;
  /** Multiplies the colours of loose items, which are not part of the room's picture. */
  tint: string;
  /** SVG layers over the scene, from back to front. Only things that glow are drawn in front of them. */
  over: string[];
}

const { width, height } = ROOM;

const blended = (mode: 'multiply' | 'screen' | 'soft-light' | 'color-dodge', body: string) =>
  `<g style="mix-blend-mode:${mode}">${body}</g>`;
const all = (fill: string) => rect(0, 0, width, height, 0, fill);

/** Patches of light that fall through a window, side by side. */
const beams = (from: number, lean: number, colour: string) =>
  [0, 210, 400].map((step, i) =>
    path(
      `M${from + step} 0h${150 - i * 26}l${lean} ${height}h${-210 + i * 26}z`,
      down(`${colour}60`, `${colour}1C`, `${colour}00`),
    ),
  );

const LIGHTS = {
  morning: {
    view: 'morning',
    tint: '#FFFAF0',
    over: [
      blended('multiply', all(down('#FFF9EC', '#FFF3E4'))),
      blended('screen', beams(330, 620, '#FFE3A0').join('')),
      blended('soft-light', oval(300, 60, 900, 620, glow('#FFFFFFB0', '#FFFFFF00'))),
    ],
  },
  noon: { view: 'day', tint: '#FFFFFF', over: [] },
  sunset: {
    view: 'evening',
    tint: '#FFEBDC',
    over: [
      blended('multiply', all(across('#FFE9D2', '#FFE0CC', '#EDBFC6'))),
      blended('screen', beams(260, 900, '#FF9A5C').join('')),
      blended('soft-light', oval(380, 420, 900, 520, glow('#FFD08AC0', '#FFD08A00'))),
    ],
  },
  /** Warm lamplight in the middle and dark corners. */
  lamp: {
    view: 'night',
    tint: '#FFF1DE',
    over: [
      blended(
        'multiply',
        rect(-300, -260, width + 600, height + 520, 0, glow('#FFF6E0', '#FFEFD4', '#F7DCC6', '#CDB2C6', '#9A87BC')),
      ),
      blended('soft-light', oval(width / 2, 380, 620, 460, glow('#FFE9A8D0', '#FFE9A800'))),
    ],
  },
  /** No lamps are lit. The moon throws blue light through the window. */
  moon: {
    view: 'night',
    tint: '#EDF0FF',
    over: [
      blended(
        'multiply',
        rect(-300, -260, width + 600, height + 520, 0, glow('#F6F7FF', '#E6EAFF', '#B9C1F2', '#8A93D6', '#6C72BC')),
      ),
      blended('screen', beams(300, 760, '#7FA8FF').join('')),
    ],
  },
  rain: {
    view: 'rain',
    tint: '#EFF3F7',
    over: [
      blended('multiply', all(down('#E3EBF2', '#D3DDE8'))),
      blended('soft-light', oval(500, 160, 900, 520, glow('#FFFFFFA0', '#FFFFFF00'))),
    ],
  },
  /** A city at night, with pink light from the left and blue light from the right. */
  neon: {
    view: 'neon',
    tint: '#F3E6FF',
    over: [
      blended('multiply', all(glow('#F1E8FF', '#D9C8F7', '#A794DC', '#7F6DC4'))),
      blended('screen', oval(180, 360, 760, 640, glow('#FF4FA080', '#FF4FA000'))),
      blended('screen', oval(1640, 420, 760, 640, glow('#22C4FF70', '#22C4FF00'))),
    ],
  },
} satisfies Record<string, LightLook>;

export type Light = keyof typeof LIGHTS;

/** Whether it is night. */
export const isDark = (light: Light) => light === 'lamp' || light === 'neon' || light === 'moon';

const SHINING = '<g class="shining">';

/**
 * Things that glow. `scene` does not dim them. For this, they must be a separate argument, not part of another drawing.
 */
export const shining = (...things: string[]) => `${SHINING}${things.join('')}</g>`;

/** The area that a lamp lights up in a dark scene. Use it inside `shining`. */
export const lamplight = (x: number, y: number, rx: number, ry: number) =>
  at(x, y, blended('color-dodge', oval(0, 0, rx, ry, glow('#604827', '#60482790', '#60482700'))));

/** Returns a full-screen picture of these things in this light. All cameras in `cameras.ts` use this function. */
export function scene(light: Light, ...things: string[]): Art {
  const { view, over } = LIGHTS[light];
  const shines = (thing: string) => thing.startsWith(SHINING);
  const below = things.filter((thing) => !shines(thing)).join('');
  return svg(width, height, openWindows(below, view) + over.join('') + things.filter(shines).join(''));
}

/**
 * Draws furniture as a separate picture, for parts that move in the game. Positions are relative to the middle of the
 * picture, which is `wide` x `high` large: `piece(400, 300, cupboardAt(0, 0, 400, 300, []))`.
 */
export const piece = (wide: number, high: number, ...things: string[]): Art =>
  svg(wide, high, put((wide - width) / 2, (high - height) / 2, openWindows(things.join(''), 'day')));

/** Puts the loose items of a level into the light of its room. Does not change silhouettes and full-screen pictures. */
export const lit = <Things extends Record<string, Art>>(light: Light, things: Things): Things =>
  Object.fromEntries(
    Object.entries(things).map(([name, thing]) => {
      const isScene = thing.kind === 'svg' && thing.width >= width;
      if (light === 'noon' || thing.kind === 'target' || isScene) return [name, thing];
      const { tint } = LIGHTS[light];
      return [name, { ...thing, tint: thing.tint ? mix(thing.tint, tint, 0.5) : tint }];
    }),
  ) as Things;
