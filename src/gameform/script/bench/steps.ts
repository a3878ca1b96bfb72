// A bench level as data: what is to be done, in which order, and with which tool. It reads like a recipe:
//
//   { tool: '剪刀', wipes: ['长胡子'], left: 10 },
//   { tool: '泡沫', paints: ['泡沫层'] },
//   { tool: '剃须刀', wipes: ['胡子'], along: ['泡沫层'], left: 5 },
//
// Layers and parts are named as the children of the part that is being worked on; several may share one name,
// and then each of them is a piece of the work.

import type { Action, Node } from '../../../engine';

/** One thing to do. It is one of these kinds: layers, a thing under the tip, a tap, or things that report themselves. */
export interface Work {
  /** The tool on the tray; without it the bare finger. */
  tool?: string;

  /** Layers that are wiped away, or painted in. Each of them has to be finished. */
  wipes?: string[];
  paints?: string[];
  /** Layers that lose what the tool passes, without being judged; they go with the last of the others. */
  along?: string[];
  /** Judged at the release: at most so many percent of a wiped layer are left, */
  left?: number;
  /** at least so many percent of a painted one can be seen, */
  seen?: number;
  /** or strokes have touched at least so many percent. */
  touched?: number;
  /** The layer in which the tool leaves foam, and which picture of it where that is not the tool's own. */
  foam?: string | [layer: string, type: number];
  /** Things that vanish where it passes, without being counted. */
  sweeps?: string;
  /** Water that spreads below the tool as the work goes on, and drains away when it is done. */
  floods?: string;

  /** Done as soon as the tip comes to it. */
  touches?: string;
  /** The same, but the tool has to be let go again: something was sprayed, or dried. */
  passes?: string;
  /** What the tool then does by itself: pour, stamp, dry. The work is done when that has ended. */
  acts?: (tool: Node) => Action;
  /** Things that vanish one by one under the tip; */
  removes?: string;
  /** or appear there: drops, stitches; */
  reveals?: string;
  /** or lie there when the tool is let go over them: a plaster, an earring. */
  places?: string;

  /** The finger taps it. */
  taps?: string;
  /** So many things have been put away, opened, taken out: whatever reports to the map. */
  things?: number;

  /** As long as this is so, something still covers the place, and the tool does nothing there. */
  waits?: () => boolean;

  /** Where the tool belongs, for its sound and for mistakes; without it where it works. */
  on?: string;

  /** What is gone when the work is done, what fades away, and what is there from then on. */
  hides?: string[];
  fades?: string[];
  shows?: string[];
  after?: () => void;
}

export interface Step extends Work {
  /** A name by which the level's things can ask whether it is their turn. */
  name?: string;
  /** Several works, in any order. */
  all?: Work[];
  /** The part that is worked on from now on; the one before it leaves. */
  part?: string;
  /** The tools, and their boxes of colours, that lie on the tray from now on; with none the tray leaves for good. */
  tray?: string[];
  /** Happens when the step begins. */
  before?: () => void;
}

/** A work under way. */
export interface Job {
  readonly work: Work;
  /** How many things have reported. */
  count: number;
  isDone: boolean;
}

export const layersOf = ({ wipes = [], paints = [] }: Work) => [...wipes, ...paints];

/** Where the tool of a work belongs. */
export const placeOf = (work: Work): string | undefined =>
  work.on ?? layersOf(work)[0] ?? work.touches ?? work.passes ?? work.removes ?? work.reveals ?? work.places;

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
    this.jobs = step ? (step.all ?? [step]).map((work) => ({ work, count: 0, isDone: false })) : [];
  }

  get isStepDone() {
    return this.jobs.every(({ isDone }) => isDone);
  }
}
