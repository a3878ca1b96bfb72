// How a scene is looked at. Everything that fills the screen is drawn 1800 x 1000 around its middle.

import type { Art } from '../../tools/art/define.ts';
import { type Light, scene } from './light.ts';
import { darker, down, lighter, rect } from './paint.ts';
import { ROOM } from './places.ts';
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

/** One colour, softly shaded, or the light and the deep tone of a gradient. */
type Tone = string | [light: string, deep: string];

export interface RoomLook {
  light?: Light;
  wall?: Tone;
  pattern?: Pattern;
  /** Colour of the pattern and how strongly it shows. */
  ink?: [colour: string, opacity: number];
  /** Covers the lower part of the wall. */
  wainscot?: Wainscot;
  floor?: Tone;
  ground?: Ground;
  /** Height at which the floor begins. */
  horizon?: number;
  skirting?: string;
}

const tones = (tone: Tone): [string, string] =>
  typeof tone === 'string' ? [lighter(tone, 0.62), lighter(tone, 0.28)] : tone;

/** A wall and a floor, with whatever stands in the room. */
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
