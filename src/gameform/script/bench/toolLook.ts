// How the player holds, hears and sees a tool of the bench. Several fields name children of the tool.

import type { Action, Picture } from '../../../engine';
import type { Effects } from '../effects';

export interface ToolLook {
  /** The angle in the hand. By default, the same as on the tray. */
  angle?: number;
  /** Played in a loop while the tool works. */
  sound?: string;
  /**
   * Whether the tool makes single sounds instead of a loop. The sound is then played once for each thing that the tool
   * meets, and once for each stroke on a fresh spot.
   */
  strikes?: boolean;
  /** Whether sound, effect and motions run as long as the player holds the tool, even where it has nothing to do. */
  always?: boolean;
  /** Whether the tool works only when it is let go, once per drag. */
  stamps?: boolean;
  /** An effect at the child "nozzle", or else at the tip, while the tool works. */
  effect?: keyof Effects;
  /** The angle of the effect, relative to the tool. */
  effectAngle?: number;
  effectScale?: number;
  /** The child that is visible only while the tool works. */
  working?: string;
  /** The child that is hidden while the player holds the tool. */
  resting?: string;
  /** The motions of children while the tool works: blades that snip, a brush that swings. */
  motions?: Record<string, Action>;
  /** A motion of the whole tool, repeated as long as the player holds it. */
  held?: Action;
  /** Crumbs: one of these pictures falls off at each stroke that reaches a fresh spot. */
  crumbs?: Picture[];
  /**
   * The foam that the tool leaves: its picture (`type`), its size, the seconds between two bubbles (`every`), and their
   * least distance from the layer's edge (`inset`).
   */
  foam?: { type: number; scale?: number; every?: number; inset?: number };
  /** The colour that the layers get when this tool paints them. Lets several tools paint the same layer. */
  coat?: number;
  /** The picture of the tool's child "logo" for each colour. Only for tools that must be dipped into a colour first. */
  colours?: Record<string, Picture>;
  /** The sound when the tool takes another colour. */
  dipSound?: string;
  /** Parts that the tool hurts, even if it is due. */
  hurts?: string[];
}
