// A player who also tries what a level must refuse as yet, and who looks whether all is gone that had to be cleaned away.

import { countVisible, distance, isMoving, type Node, type Point, world } from '../engine';
import { levelDropItem } from '../gameform/script/item/levelDropItem';
import { levelPutItem } from '../gameform/script/item/levelPutItem';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { CarefulHand } from './careful';
import type { Attempt } from './hand';
import { standing } from './standing';

const ANSWER_SECONDS = 1;
/** Nobody sees so little of a thing any more. */
const TRACES_PERCENT = 10;
/** A thing that lies farther from where it was is brought back. */
const MOVED = 30;

const mapNow = () => Lite.myGame.map!;
const isShown = (thing: Node) => thing.activeInHierarchy && thing.opacity > 0;
const isMoved = (thing: Node, place: Point) => distance(thing.toWorld(), place) > MOVED;

/** Whether a thing that may not be thrown away yet lies where the player has thrown it. */
const isLeftAsThrown = ([thing, place]: [Node, Point]) =>
  thing.state.tss instanceof levelDropItem && !thing.state.tss.isPutOver && isMoved(thing, place);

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

/** The thing itself, where a finger meets a part of it. */
function thingAt(point: Point): Node | null {
  const hit = world.fingers.reach(point);
  for (let node = hit; node; node = node.parent) if (node.state.tss) return node;
  return hit;
}

export class EarlyHand extends CarefulHand {
  /** The names of all that it has touched in vain. */
  private readonly tried = new Set<string>();

  override inVain(...attempts: Attempt[]): Promise<void> | void {
    const [attempt, ...others] = attempts;
    if (!attempt) return;
    const judge = this.watch();
    const { fingers } = world;
    const { start } = fingers;
    const touched = new Set<string>();
    fingers.start = (id, point) => {
      touched.add(thingAt(point)?.name ?? 'nothing');
      start.call(fingers, id, point);
    };
    const end = () => {
      fingers.start = start;
    };
    const goOn = () => {
      for (const name of touched) this.tried.add(name);
      judge(touched);
      return this.inVain(...others);
    };
    let tried: unknown;
    try {
      tried = typeof attempt === 'string' ? this.put(attempt) : attempt(this);
    } finally {
      if (!(tried instanceof Promise)) end();
    }
    return tried instanceof Promise ? tried.finally(end).then(goOn) : goOn();
  }

  /**
   * Remembers how the level stands. The function that it returns throws an error if an attempt has changed that, and makes
   * good what the attempt has cost.
   */
  private watch() {
    const map = mapNow();
    const { countdownNum, errorStep } = map;
    const { starCountdownTime } = Lite.myGame;
    const before = standing(map);
    const places = map.things.filter(isShown).map((thing): [Node, Point] => [thing, thing.toWorld()]);
    return (touched: Set<string>) => {
      const tried = places.filter(([{ name }]) => touched.has(name));
      this.wait(ANSWER_SECONDS);
      // A thing that leaves the picture may count only when it is out of sight.
      this.until(() => !tried.some(([thing, place]) => isMoving(thing) && isMoved(thing, place)));
      const after = standing(map);
      const comes = after.filter((line) => !before.includes(line));
      const goes = before.filter((line) => !after.includes(line));
      const changes = [
        ...(map.isPlaying ? [] : ['the level is over']),
        ...(comes.length ? comes : goes.map((line) => `no longer true: ${line}`)),
        ...places.filter(([thing]) => !isShown(thing)).map(([{ name }]) => `"${name}" is gone`),
        ...tried
          .filter(isLeftAsThrown)
          .map(([{ name }]) => `"${name}" stays where it was dropped, as if thrown away (missGoes: 'back' returns it)`),
      ];
      const what = touched.size ? `touched "${[...touched].join('", "')}"` : 'waited';
      if (changes.length) throw new Error(`hand.inVain(...) ${what} and changed something: ${changes.join('; ')}`);
      this.tidy(tried);
      Object.assign(map, { countdownNum, errorStep });
      Lite.myGame.starCountdownTime = starCountdownTime;
    };
  }

  /** What the attempt has left somewhere goes back to where it lay. */
  private tidy(places: [Node, Point][]) {
    for (const [thing, place] of places)
      if (isShown(thing) && !thing.state.tss?.isRight && isMoved(thing, place)) this.drag(thing, place);
  }

  /** Things that one could carry to their places now, and that have to wait: for what, by their names. */
  waiting(): Map<string, string> {
    const { things, hideItemNode } = mapNow();
    // The level's places are never seen; one that is part of a thing has to be there.
    const isFree = (place: Node) => !place.state.lock && (place.parent === hideItemNode || place.activeInHierarchy);
    const waits = things.flatMap(({ name, state, activeInHierarchy }): [string, string][] => {
      const item = state.tss;
      const isHere = activeInHierarchy && !state.hiddenBy && item instanceof levelPutItem;
      const first = isHere && item.data.targetNodeArr.some(isFree) && item.firstMissing();
      return first ? [[name, first.name]] : [];
    });
    return new Map(waits);
  }

  /** Of these, the ones that it has never tried in vain. */
  untried(waiting: Map<string, string>) {
    return [...waiting].filter(([name]) => !this.tried.has(name));
  }

  override gone(...names: string[]) {
    for (const name of names) if (this.sees(name)) throw new Error(`"${name}" can still be seen`);
  }

  /** Whether more than traces of it can be seen in the level. */
  sees(name: string) {
    const isSeen = (node: Node): boolean =>
      node.active && ((node.name === name && seenOf(node) > TRACES_PERCENT) || node.children.some(isSeen));
    return isSeen(mapNow().view);
  }
}
