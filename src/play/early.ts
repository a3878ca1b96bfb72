// A careful player for the tests of levels. It also tries moves that come too early, and checks what is still visible.

import { countVisible, distance, isMoving, type Node, type Point, world } from '../engine';
import { levelDropItem } from '../gameform/script/item/levelDropItem';
import { levelPutItem } from '../gameform/script/item/levelPutItem';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { CarefulHand } from './careful';
import type { Attempt } from './hand';
import { standing } from './standing';

const ANSWER_SECONDS = 1;
/** If no more than this share of a thing is visible, the player does not notice it. */
const TRACES_PERCENT = 10;
/** An item counts as moved if it lies farther than this from its position before the attempt. */
const MOVED = 30;

const mapNow = () => Lite.myGame.map!;
const isShown = (thing: Node) => thing.activeInHierarchy && thing.opacity > 0;
const isMoved = (thing: Node, place: Point) => distance(thing.toWorld(), place) > MOVED;

/** Whether the player has thrown away rubbish too early, and the rubbish has not returned to its old position. */
const isLeftAsThrown = ([thing, place]: [Node, Point]) =>
  thing.state.tss instanceof levelDropItem && !thing.state.tss.isPutOver && isMoved(thing, place);

/** Returns the visible share of a scratch layer in percent. For other nodes, returns 100 if any part is visible. */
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

/** Returns the item that a touch at this point would hit, even if the finger meets only a part of it. */
function thingAt(point: Point): Node | null {
  const hit = world.fingers.reach(point);
  for (let node = hit; node; node = node.parent) if (node.state.tss) return node;
  return hit;
}

export class EarlyHand extends CarefulHand {
  /** The names of all things that were touched too early. */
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
      const [hit = 'nothing'] = touched;
      if (typeof attempt === 'string' && hit !== attempt)
        throw new Error(`hand.inVain('${attempt}') touched "${hit}" instead. Does it lie on "${attempt}"?`);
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
   * Remembers the state of the level. Returns a function that must be called after an attempt. This function throws an
   * error if the attempt has changed the state. Otherwise, the function undoes the penalty of the attempt.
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
      // An item that leaves the screen may count only when it is out of sight.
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

  /** Drags items back to where they lay before the attempt. */
  private tidy(places: [Node, Point][]) {
    for (const [thing, place] of places)
      if (isShown(thing) && !thing.state.tss?.isRight && isMoved(thing, place)) this.drag(thing, place);
  }

  /**
   * Returns the items that must not be put away yet, although they have a free place. The keys are the names of these
   * items. Each value is the name of the item that has to come first.
   */
  waiting(): Map<string, string> {
    const { things, hideItemNode } = mapNow();
    // Places in `hideItemNode` accept items while hidden. Other places are parts of items, and have to be visible.
    const isFree = (place: Node) => !place.state.lock && (place.parent === hideItemNode || place.activeInHierarchy);
    const waits = things.flatMap(({ name, state, activeInHierarchy }): [string, string][] => {
      const item = state.tss;
      const isHere = activeInHierarchy && !state.hiddenBy && item instanceof levelPutItem;
      const first = isHere && item.data.targetNodeArr.some(isFree) && item.firstMissing();
      return first ? [[name, first.name]] : [];
    });
    return new Map(waits);
  }

  /** Returns the items in `waiting` that were not touched in any call of `inVain`. */
  untried(waiting: Map<string, string>) {
    return [...waiting].filter(([name]) => !this.tried.has(name));
  }

  override gone(...names: string[]) {
    for (const name of names) if (this.sees(name)) throw new Error(`hand.gone('${name}'): it is still visible`);
  }

  /** Whether the player can notice a thing with this name (see `TRACES_PERCENT`). */
  sees(name: string) {
    const isSeen = (node: Node): boolean =>
      node.active && ((node.name === name && seenOf(node) > TRACES_PERCENT) || node.children.some(isSeen));
    return isSeen(mapNow().view);
  }
}
