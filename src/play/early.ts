// A player who also tries what a level must refuse as yet, and who looks whether all is gone that had to be cleaned away.

import { countVisible, distance, type Node, type Point } from '../engine';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { levelTakeApartPut } from '../gameform/script/bench/levelTakeApartPut';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { CarefulHand } from './careful';
import type { Attempt } from './hand';

/** Seconds until one sees what has come of it. */
const ANSWER = 1;
/** So much of a thing, in percent, nobody sees any more. */
const TRACES = 10;
/** A thing that lies farther from where it was is brought back. */
const MOVED = 30;

const mapNow = () => Lite.myGame.map!;

/** How far the level has come, in words: what lies in its place, what stands open, and what is to be done. */
function standing(): string[] {
  const map = mapNow();
  const told = [`${map.itemNumCur} of ${map.itemNumTotal} are done`];
  const look = (node: Node) => {
    const { name, state, children } = node;
    if (state.tss?.isRight) told.push(`"${name}" lies in its place`);
    if (node.getComponent(levelTakeApartPut)?.isOut) told.push(`"${name}" is taken out`);
    if (state.isOpen) told.push(`"${name}" is open`);
    children.forEach(look);
  };
  look(map.view);
  if (map instanceof levelStepMap)
    told.push(...map.jobs.map(({ work }) => `this is to be done: ${JSON.stringify(work)}`));
  return told;
}

/** The share of a thing that can be seen, in percent. */
function seenOf(node: Node): number {
  if (!node.activeInHierarchy) return 0;
  for (let one: Node | null = node; one; one = one.parent) if (!one.opacity) return 0;
  const mask = node.getComponent(Scratch_ticket)?.maskNode;
  const seen = countVisible(node);
  if (!mask) return seen && 100;
  const { masking } = mask;
  mask.masking = false;
  const whole = countVisible(node);
  mask.masking = masking;
  return whole && (seen / whole) * 100;
}

export class EarlyHand extends CarefulHand {
  override inVain(attempt: Attempt) {
    const judge = this.watch();
    const tried = typeof attempt === 'string' ? this.put(attempt) : attempt(this);
    return tried instanceof Promise ? tried.then(judge) : judge();
  }

  /** Remembers how the level stands; what it answers looks whether that is still so, and makes good what the try has cost. */
  private watch() {
    const map = mapNow();
    const { countdownNum, errorStep } = map;
    const { starCountdownTime } = Lite.myGame;
    const before = standing();
    const places = new Map(map.things.map((thing) => [thing, thing.toWorld()]));
    return () => {
      this.wait(ANSWER);
      if (!map.isPlaying) throw new Error('this must not work yet, but it ends the level');
      const after = standing();
      const comes = after.find((line) => !before.includes(line));
      const goes = before.find((line) => !after.includes(line));
      if (comes ?? goes)
        throw new Error(`this must not work yet, but ${comes ? `now ${comes}` : `no longer: ${goes}`}`);
      this.tidy(places);
      Object.assign(map, { countdownNum, errorStep });
      Lite.myGame.starCountdownTime = starCountdownTime;
    };
  }

  /** What the attempt has left somewhere goes back to where it lay. */
  private tidy(places: Map<Node, Point>) {
    for (const [thing, place] of places) {
      const lies = thing.activeInHierarchy && !thing.state.tss?.isRight && distance(thing.toWorld(), place) > MOVED;
      if (lies) this.drag(thing, place);
    }
  }

  override gone(...names: string[]) {
    for (const name of names) if (this.sees(name)) throw new Error(`"${name}" can still be seen`);
  }

  /** Whether more than traces of it can be seen in the level. */
  sees(name: string) {
    const isSeen = (node: Node): boolean =>
      node.active && ((node.name === name && seenOf(node) > TRACES) || node.children.some(isSeen));
    return isSeen(mapNow().view);
  }
}
