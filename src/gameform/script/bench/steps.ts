// A bench level as data: what the player has to do, in which order, and with which tool. It reads like a recipe:
//
//   { tool: '剪刀', wipes: ['长胡子'], left: 10 },
//   { tool: '泡沫', paints: ['泡沫层'] },
//   { tool: '剃须刀', wipes: ['胡子'], along: ['泡沫层'], left: 5 },
//
// The names of layers and things are those of the current part's children. If several children have the same name, all
// of them have to be done.

import type { Action, Node } from '../../../engine';

/** Fields for tasks of every kind. */
interface Extras {
  /** The tool on the tray. By default, the player uses the bare finger. */
  tool?: string;
  /**
   * The place over which the tool plays its sound and makes no mistake. By default, this is the place where the tool
   * works. In a task with `things`, `on` has another meaning: only items whose names contain this text count.
   */
  on?: string;
  /** While this returns true, the tool has no effect, because something still covers the place. */
  waits?: () => boolean;
  /** What disappears when the work is done. */
  hides?: string[];
  /** What fades out when the work is done. */
  fades?: string[];
  /** What appears when the work is done. */
  shows?: string[];
  /** Called when the work is done. */
  after?: () => void;
  /** Whether the happy cat pops up after this work. Overrides `praises` of the level. */
  praised?: boolean;
}

/** Side effects of strokes over layers. */
interface Strokes extends Extras {
  /** Layers that the same strokes wipe off. They need not become clean: they disappear when the work is done. */
  along?: string[];
  /**
   * The layer in which bubbles stay. Add the picture (`type`) and size (`scale`) of the bubbles to override the tool's
   * own `foam`.
   */
  foam?: string | [layer: string, type: number, scale?: number];
  /** Things that disappear as soon as the tool touches them. The task can end before all of them are gone. */
  sweeps?: string;
  /** Water that spreads as more of the layer is touched, and disappears when the work is done. */
  floods?: string;
  /**
   * The layer is also finished when strokes have touched this percentage of it, whatever `left` or `seen` says. For
   * layers that fade out afterwards.
   */
  touched?: number;
}

/** The kinds of tasks, each with its own fields. A task cannot have fields of two kinds. */
interface Kinds {
  /** Layers to wipe away. At most `left` percent of a layer may remain. */
  wipes: Strokes & { wipes: string[]; left?: number };
  /** Layers to paint. At least `seen` percent of a layer must be visible. */
  paints: Strokes & { paints: string[]; seen?: number };
  /** A thing that the tool only has to touch. `acts` returns what the tool then does by itself. */
  touches: Extras & { touches: string; acts?: (tool: Node) => Action };
  /** A place over which the tool has to be moved. */
  passes: Extras & { passes: string };
  /**
   * Things to remove. By default, each disappears as soon as the tool touches it. `into`: the dish to which the tool
   * carries the things, one by one. A thing that is dropped on the way goes back.
   */
  removes: Extras & { removes: string; into?: string };
  /** Hidden things. Each appears when the tool touches its place. */
  reveals: Extras & { reveals: string };
  /** Like `reveals`, but a thing appears only when the player lets go of the tool. */
  places: Extras & { places: string };
  /** A thing that the player taps with the bare finger. */
  taps: Extras & { taps: string };
  /** A place for a tool that has its own class. The class decides what happens there, and when the work is done. */
  uses: Extras & { uses: string };
  /** How many items the player has to put in their places, open or take out. */
  things: Extras & { things: number };
  /** A step that runs without the player for this many seconds. */
  takes: Extras & { takes: number };
  /** Several tasks, in any order. */
  all: Extras & { all: Work[] };
}
type Field = { [K in keyof Kinds]: keyof Kinds[K] }[keyof Kinds];
type Only<Kind> = Kind & { [F in Exclude<Field, keyof Kind>]?: undefined };

/** A single task. */
export type Work = { [K in Exclude<keyof Kinds, 'all'>]: Only<Kinds[K]> }[Exclude<keyof Kinds, 'all'>];
type Works = Only<Kinds['all']>;

interface Turn {
  /** A name for `isAt(name)`, which tells whether this step is in progress. */
  name?: string;
  /** The part that the player works on from now on. The previous part leaves. */
  part?: string;
  /**
   * What lies on the tray from now on: tools, their boxes of colours, and items to put in their places. If the list is
   * empty, the tray leaves.
   */
  tray?: string[];
  /** Called when the step begins. */
  before?: () => void;
  /**
   * Returns the things that the player can use now, if the tasks don't name them. They hop, and the guiding hand shows
   * them.
   */
  due?: () => Node[];
}

export type Step = Turn & (Work | Works);

/** Returns the tasks of a step. The player can do them in any order. */
export const worksOf = (step: Step): Work[] => step.all ?? [step as Work];

/** A task that is in progress. */
export interface Job {
  readonly work: Work;
  /** How many things are done, for tasks that count them. */
  count: number;
  /** Tolerance in percentage points: the layers may miss their threshold by this much. */
  leeway: number;
  isDone: boolean;
}

export const layersOf = ({ wipes = [], paints = [] }: Work) => [...wipes, ...paints];

/** Describes the things of a task: whether they are hidden before the task, and which of them are still to be done. */
interface Goal {
  isHidden: boolean;
  isLeft: (thing: Node) => boolean;
  /** Whether the task is done only when the player lets go of the tool. */
  atRelease?: boolean;
}

const GOALS = {
  touches: { isHidden: false, isLeft: () => true },
  passes: { isHidden: false, isLeft: () => true },
  removes: { isHidden: false, isLeft: ({ state }) => !state.isOver },
  reveals: { isHidden: true, isLeft: ({ active }) => !active },
  places: { isHidden: true, isLeft: ({ active }) => !active, atRelease: true },
} satisfies Record<string, Goal>;

/** Returns the name and the `Goal` of the things of a task. Undefined if `GOALS` does not contain this kind of task. */
export function goalOf(work: Work | Step): (Goal & { name: string }) | undefined {
  for (const kind of Object.keys(GOALS) as (keyof typeof GOALS)[]) {
    const name = work[kind];
    if (name) return { name, ...GOALS[kind] };
  }
  return undefined;
}

/** Returns the name of the place where the tool of a task works. */
export const placeOf = (work: Work): string | undefined =>
  work.on ?? layersOf(work)[0] ?? work.uses ?? goalOf(work)?.name;

/** A list of steps, and the current position in it. */
export class Track {
  at = 0;
  jobs: Job[] = [];

  constructor(readonly steps: Step[]) {}

  get step(): Step | undefined {
    return this.steps[this.at];
  }

  /** Creates the jobs of the current step. */
  begin() {
    const { step } = this;
    this.jobs = step ? worksOf(step).map((work) => ({ work, count: 0, leeway: 0, isDone: false })) : [];
  }

  get isStepDone() {
    return this.jobs.every(({ isDone }) => isDone);
  }
}
