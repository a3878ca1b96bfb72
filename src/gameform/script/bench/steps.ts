// A bench level as data: what is to be done, in which order, and with which tool. It reads like a recipe:
//
//   { tool: '剪刀', wipes: ['长胡子'], left: 10 },
//   { tool: '泡沫', paints: ['泡沫层'] },
//   { tool: '剃须刀', wipes: ['胡子'], along: ['泡沫层'], left: 5 },
//
// Layers and parts are named as the children of the part that is being worked on; several may share one name,
// and then each of them is a piece of the work.

import type { Action, Node } from '../../../engine';

/** What any work may say besides its kind. */
interface Extras {
  /** The tool on the tray; without it the bare finger. */
  tool?: string;
  /** Where the tool belongs, for its sound and for mistakes; without it where it works. */
  on?: string;
  /** While this answers true the tool does nothing: something still covers the place. */
  waits?: () => boolean;
  /** What is gone when the work is done, what fades away, and what is there from then on. */
  hides?: string[];
  fades?: string[];
  shows?: string[];
  after?: () => void;
  /** Whether the happy cat pops up when it is done, where that differs from the level's `praises`. */
  praised?: boolean;
}

/** What strokes over layers leave and take besides. */
interface Strokes extends Extras {
  /** Layers that come off with the strokes. They need not be clean: when the work is done, they are gone. */
  along?: string[];
  /** The layer in which bubbles stay; their picture and size, where they differ from the tool's own `foam`. */
  foam?: string | [layer: string, type: number, scale?: number];
  /** Things that vanish as soon as they are met. The work does not wait for them. */
  sweeps?: string;
  /** Water that spreads as more of the layer is touched, and runs off when the work is done. */
  floods?: string;
  /** For what goes on by itself once strokes have touched so many percent, whatever is left to be seen. */
  touched?: number;
}

/** The kinds of work. Each has fields of its own, and none has two kinds' fields. */
interface Kinds {
  wipes: Strokes & { wipes: string[]; left?: number };
  paints: Strokes & { paints: string[]; seen?: number };
  touches: Extras & { touches: string; acts?: (tool: Node) => Action };
  passes: Extras & { passes: string };
  /** Without `into` they are gone at once; else the tool carries them there one by one, and what it drops on its way goes back. */
  removes: Extras & { removes: string; into?: string };
  reveals: Extras & { reveals: string };
  places: Extras & { places: string };
  taps: Extras & { taps: string };
  /** A tool with a class of its own, which says what it does there and when it is done. */
  uses: Extras & { uses: string };
  things: Extras & { things: number };
  /** A step without a player: it lasts so many seconds. */
  takes: Extras & { takes: number };
  all: Extras & { all: Work[] };
}
type Field = { [K in keyof Kinds]: keyof Kinds[K] }[keyof Kinds];
type Only<Kind> = Kind & { [F in Exclude<Field, keyof Kind>]?: undefined };

/** One thing to do. */
export type Work = { [K in Exclude<keyof Kinds, 'all'>]: Only<Kinds[K]> }[Exclude<keyof Kinds, 'all'>];
/** Several works, in any order. */
type Works = Only<Kinds['all']>;

interface Turn {
  /** A name by which the level's things can ask whether it is their turn. */
  name?: string;
  /** The part that is worked on from now on; the one before it leaves. */
  part?: string;
  /** The tools, and their boxes of colours, that lie on the tray from now on; with none the tray leaves for good. */
  tray?: string[];
  /** Happens when the step begins. */
  before?: () => void;
  /** Returns the things that can be used now, if the works don't tell. They hop, and the guiding hand shows them. */
  due?: () => Node[];
}

export type Step = Turn & (Work | Works);

/** What is to be done in a step, in any order. */
export const worksOf = (step: Step): Work[] => step.all ?? [step as Work];

/** A work under way. */
export interface Job {
  readonly work: Work;
  /** How many things have reported. */
  count: number;
  /** So many points short of their threshold its layers are finished all the same. */
  leeway: number;
  isDone: boolean;
}

export const layersOf = ({ wipes = [], paints = [] }: Work) => [...wipes, ...paints];

/** How the things of a work change: whether they are hidden before, and whether one is still to be done. */
interface Goal {
  isHidden: boolean;
  isLeft: (thing: Node) => boolean;
  /** True where it is done only when the tool is let go. */
  atRelease?: boolean;
}

const GOALS = {
  touches: { isHidden: false, isLeft: () => true },
  passes: { isHidden: false, isLeft: () => true },
  removes: { isHidden: false, isLeft: ({ state }) => !state.isOver },
  reveals: { isHidden: true, isLeft: ({ active }) => !active },
  places: { isHidden: true, isLeft: ({ active }) => !active, atRelease: true },
} satisfies Record<string, Goal>;

/** The things that a work is about, by their name. */
export function goalOf(work: Work | Step): (Goal & { name: string }) | undefined {
  for (const kind of Object.keys(GOALS) as (keyof typeof GOALS)[]) {
    const name = work[kind];
    if (name) return { name, ...GOALS[kind] };
  }
  return undefined;
}

/** Where the tool of a work belongs. */
export const placeOf = (work: Work): string | undefined =>
  work.on ?? layersOf(work)[0] ?? work.uses ?? goalOf(work)?.name;

/** An ordered list of steps and how far it has come. */
export class Track {
  at = 0;
  jobs: Job[] = [];

  constructor(readonly steps: Step[]) {}

  get step(): Step | undefined {
    return this.steps[this.at];
  }

  /** Opens the works of the current step. */
  begin() {
    const { step } = this;
    this.jobs = step ? worksOf(step).map((work) => ({ work, count: 0, leeway: 0, isDone: false })) : [];
  }

  get isStepDone() {
    return this.jobs.every(({ isDone }) => isDone);
  }
}
