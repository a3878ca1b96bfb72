// How a tool of the bench is held, heard and seen. Children of its node are named by what they are.

import type { Action, Picture } from '../../../engine';
import type { Effects } from '../effects';

export interface ToolLook {
  /** In the hand; without it as on the tray. */
  angle?: number;
  /** Goes on while it works; with `always` as long as it is held. */
  sound?: string;
  /** Once for each thing that it meets, and at strokes that come to a fresh spot, instead of going on. */
  strikes?: boolean;
  always?: boolean;
  /** True where the tool works only when it is let go: one dab for each drag. */
  stamps?: boolean;
  /** An effect at the tip, or at the child "nozzle", as long as the sound goes on; `effectAngle` in the tool's own space. */
  effect?: keyof Effects;
  effectAngle?: number;
  effectScale?: number;
  /** Shown only while it works, and only while it rests. */
  working?: string;
  resting?: string;
  /** How its children move while it works: blades that snip, a brush that swings. */
  motions?: Record<string, Action>;
  /** How it moves by itself, again and again, as long as it is held. */
  held?: Action;
  /** One of these falls off at each stroke that comes to a fresh spot. */
  crumbs?: Picture[];
  /** The foam that it leaves: which picture, how large, how often, and how far from its layer's edge it stays. */
  foam?: { type: number; scale?: number; every?: number; inset?: number };
  /** The colour of what it spreads, where several tools share a layer. */
  coat?: number;
  /** It takes colour from its box first; its child "logo" wears the colour's picture. */
  colours?: Record<string, Picture>;
  /** Heard when it takes another colour. */
  dipSound?: string;
  /** Where it hurts, whoever's turn it is: parts of whom is worked on. */
  hurts?: string[];
}
