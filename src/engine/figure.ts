// Figures with joints: parts that turn about their joints, moved by animations given as data.

import { type Ease, sineInOut } from './actions';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { Sprite } from './sprite';
import type { Task } from './tasks';

export interface Part {
  name: string;
  picture: Picture | null;
  /** The part that carries it; without one it hangs on the figure itself. */
  on?: string;
  /** The joint, in the space of the part that carries it, whose origin is that part's own joint. */
  x: number;
  y: number;
  /** Where the joint lies in the picture, from its lower left corner, 0 to 1. */
  pivot?: [number, number];
  /** Below zero it lies behind the part that carries it. */
  z?: number;
  /** Hidden until an animation or the game shows it. */
  hidden?: boolean;
}

/** Times in seconds, each with the change against the part at rest. */
export type Keys = [time: number, value: number][];

export interface PartMotion {
  angle?: Keys;
  x?: Keys;
  y?: Keys;
  /** Factors. */
  scaleX?: Keys;
  scaleY?: Keys;
  /** 0 to 255. */
  opacity?: Keys;
  /** Names of the figure's looks, from that time on. */
  look?: [time: number, look: string][];
}

export interface Motion {
  seconds: number;
  ease?: Ease;
  parts: Record<string, PartMotion>;
}

export interface FigureData {
  parts: Part[];
  /** Pictures that a part can wear instead of its own. */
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
    /** Null when the figure's data could not be had: nothing shows, and every animation ends at once. */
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

  /** A part, to give it another picture or to hang something on it. */
  part(name: string): Sprite | null {
    return this.parts.get(name) ?? null;
  }

  /** The animation being played. */
  get motion() {
    return this.playing?.name ?? null;
  }

  /** Plays an animation `times` times, 0 without end, then tells its name. One that is missing ends at once. */
  play(name: string, times = 1, onEnd?: (name: string) => void) {
    this.halt();
    const motion = this.data?.motions[name];
    this.playing = new Playing(this, name, motion, times, onEnd);
    this.playing.pose(0);
    this.runTask(this.playing);
  }

  /** Ends the animation where it is, without telling. */
  halt() {
    const { playing } = this;
    if (playing) this.endTasks((task) => task === playing);
    this.playing = undefined;
  }

  /** Back to how the figure was drawn. */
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
