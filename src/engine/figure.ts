// Jointed figures: parts that turn about their joints, animated by data.

import { type Ease, sineInOut } from './actions';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { Sprite } from './sprite';
import type { Task } from './tasks';

export interface Part {
  name: string;
  picture: Picture | null;
  /** Name of the part that carries this one. Without it, the part hangs on the figure itself. */
  on?: string;
  /** Position of the joint, relative to the joint of the part named in `on`. */
  x: number;
  y: number;
  /** Position of the joint in the part's picture, from the lower left corner, 0 to 1. */
  pivot?: [number, number];
  /** Depth. A part below 0 is drawn behind the part that carries it. */
  z?: number;
  /** Whether the part is hidden until the game sets its node to `active`. */
  hidden?: boolean;
}

/** Keyframes, with times in seconds. Unless noted otherwise, a value is added to that of the part at rest. */
export type Keys = [time: number, value: number][];

export interface PartMotion {
  angle?: Keys;
  x?: Keys;
  y?: Keys;
  /** Multiplied by the scale of the part at rest. */
  scaleX?: Keys;
  scaleY?: Keys;
  /** Absolute values, 0 to 255. */
  opacity?: Keys;
  /** Names of entries in `looks`. Each applies from its time on. */
  look?: [time: number, look: string][];
}

export interface Motion {
  seconds: number;
  ease?: Ease;
  parts: Record<string, PartMotion>;
}

export interface FigureData {
  parts: Part[];
  /** Named pictures that parts can show instead of their own. */
  looks?: Record<string, Picture>;
  motions: Record<string, Motion>;
}

type Field = 'angle' | 'x' | 'y' | 'scaleX' | 'scaleY' | 'opacity';
const FIELDS: Field[] = ['angle', 'x', 'y', 'scaleX', 'scaleY', 'opacity'];

export class Figure extends Node {
  private readonly rest = new Map<string, Record<Field, number> & { picture: Picture | null }>();
  private readonly parts = new Map<string, Sprite>();
  private playing?: Playing;

  constructor(
    name: string,
    /** Null if the data could not be loaded: the figure is invisible, and every animation ends at once. */
    readonly data: FigureData | null,
    props: NodeProps = {},
  ) {
    super(name, props);
    for (const part of data?.parts ?? []) {
      const [anchorX, anchorY] = part.pivot ?? [0.5, 0.5];
      const { x, y, z: zIndex = 0 } = part;
      const sprite = new Sprite(part.name, part.picture, { x, y, anchorX, anchorY, zIndex, active: !part.hidden });
      this.parts.set(part.name, sprite);
      this.rest.set(part.name, { x, y, angle: 0, scaleX: 1, scaleY: 1, opacity: 255, picture: part.picture });
      sprite.parent = (part.on && this.parts.get(part.on)) || this;
    }
  }

  /** Returns a part, for example to change its picture or to attach a node. */
  part(name: string): Sprite | null {
    return this.parts.get(name) ?? null;
  }

  /** Name of the running animation, or null. */
  get motion() {
    return this.playing?.name ?? null;
  }

  /**
   * Plays an animation `times` times (0: endlessly), then passes its name to `onEnd`. A missing animation ends at once.
   */
  play(name: string, times = 1, onEnd?: (name: string) => void) {
    this.halt();
    const motion = this.data?.motions[name];
    this.playing = new Playing(this, name, motion, times, onEnd);
    this.playing.pose(0);
    this.runTask(this.playing);
  }

  /** Stops the animation in its current pose, without calling `onEnd`. */
  halt() {
    const { playing } = this;
    if (playing) this.endTasks((task) => task === playing);
    this.playing = undefined;
  }

  /** Stops the animation and resets all parts to their pose at rest. */
  relax() {
    this.halt();
    for (const [name, { picture, ...fields }] of this.rest) Object.assign(this.parts.get(name)!, fields, { picture });
  }

  /** @internal */
  finish(playing: Playing) {
    if (this.playing === playing) this.playing = undefined;
  }

  /** @internal */
  pose(motion: Motion, time: number) {
    for (const [name, moves] of Object.entries(motion.parts)) {
      const part = this.parts.get(name);
      const rest = this.rest.get(name);
      if (!part || !rest) continue;
      for (const field of FIELDS) {
        const keys = moves[field];
        if (!keys) continue;
        const value = between(keys, time, motion.ease ?? sineInOut);
        const added = field === 'angle' || field === 'x' || field === 'y';
        part[field] = field === 'opacity' ? value : added ? rest[field] + value : rest[field] * value;
      }
      const look = moves.look?.findLast(([from]) => from <= time)?.[1];
      if (look !== undefined) part.picture = this.data?.looks?.[look] ?? rest.picture;
    }
  }
}

class Playing implements Task {
  resting = false;
  stopped = false;
  private time = 0;

  constructor(
    private readonly figure: Figure,
    readonly name: string,
    private readonly motion: Motion | undefined,
    private times: number,
    private readonly onEnd?: (name: string) => void,
  ) {}

  get isCalm() {
    return this.times === 0 && this.motion !== undefined;
  }

  pose(time: number) {
    if (this.motion) this.figure.pose(this.motion, time);
  }

  step(dt: number) {
    this.time += dt;
    const seconds = this.motion?.seconds ?? 0;
    while (this.time >= seconds) {
      const last = this.times === 1;
      if (last || seconds === 0) {
        this.pose(seconds);
        this.figure.finish(this);
        this.onEnd?.(this.name);
        return this.time - seconds;
      }
      if (this.times > 1) this.times--;
      this.time -= seconds;
    }
    this.pose(this.time);
    return -1;
  }
}

function between(keys: Keys, time: number, ease: Ease): number {
  const next = keys.findIndex(([at]) => at > time);
  if (next === 0) return keys[0]![1];
  if (next < 0) return keys.at(-1)![1];
  const [start, from] = keys[next - 1]!;
  const [end, to] = keys[next]!;
  return from + (to - from) * ease((time - start) / (end - start));
}
