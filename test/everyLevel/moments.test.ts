// Right moves count at any moment: while a palm rests on the screen, when the time has just run out, and when a window
// opens in the middle of a drag. And a touch never takes something from under another thing.

import { afterEach, expect, test, vi } from 'vitest';
import { clock, dice, inDrawOrder, Node, type Point, TOUCH_MOVE, world } from '../../src/engine';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { LevelDoor } from '../../src/gameform/script/item/LevelDoor';
import { isInWindow, LOWEST } from '../../src/gameform/script/level/sight';
import { FRAME, pass } from '../../src/play/grip';
import { Hand, type Play, type Spot } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { levelRow } from '../../src/sheets/vo/LevelCfg';
import { calmly, ends, levels, playsOf } from '../support/levels';

const { fingers } = world;

type Gesture = typeof fingers.move;

/** Calls `does` instead of a method of `fingers`. `does` receives the method that was there before. */
function instead(name: 'start' | 'move' | 'end', does: (go: Gesture, id: number, point: Point) => void) {
  const go: Gesture = fingers[name].bind(fingers);
  fingers[name] = (id: number, point?: Point) => does(go, id, point!);
}

function restore() {
  vi.restoreAllMocks();
  // The original methods belong to the class.
  for (const name of ['start', 'move', 'end'] as const) Reflect.deleteProperty(fingers, name);
}

afterEach(restore);

// ---- two hands

/** In these levels, a second finger on the controls drives, walks or lifts the cup. */
const CONTROLS = [51, 66, 73];
/**
 * How far from the working finger a palm rests on the same thing, at least and at most. `onItems` is the least distance on
 * items, which are smaller.
 */
const PALM = { from: 90, onItems: 15, to: 320 };

/** Rests a palm on whatever the player moves, writes on, cuts, rubs or wipes, before the working finger touches it. */
function restPalms() {
  const covered = new Set<Node>();
  instead('start', (start, id, point) => {
    const thing = fingers.reach(point);
    if (thing?.hears(TOUCH_MOVE) && !covered.has(thing)) {
      covered.add(thing);
      for (let way = thing.state.tss ? PALM.onItems : PALM.from, angle = 0; way < PALM.to; way += 5, angle += 1) {
        const palm = { x: point.x + way * Math.cos(angle), y: point.y + way * Math.sin(angle) };
        if (fingers.reach(palm) !== thing) continue;
        start(-covered.size, palm);
        pass(0.3);
        break;
      }
    }
    start(id, point);
  });
}

/** How far a door or knob is pushed. */
const PUSH = 300;

/** Pushes doors open, and pushes or turns whatever a step wants to be tapped. The finger is lifted beside the thing. */
class PushingHand extends Hand {
  override tap(spot: Spot) {
    const node = typeof spot === 'string' ? this.find(spot) : spot;
    if (!(node instanceof Node)) return super.tap(spot);
    const { map } = Lite.myGame;
    const door = node.getComponent(LevelDoor);
    const isDue = map instanceof levelStepMap && map.jobs.some(({ work }) => work.taps === node.name);
    if (!isDue && (!door || door.isOpen)) return super.tap(spot);
    const { x, y } = this.point(node);
    const { width, height } = world.view;
    const isUpright = isDue || door!.opened.y !== undefined;
    const way = isUpright ? { x: 0, y: y < height / 2 ? PUSH : -PUSH } : { x: x < width / 2 ? PUSH : -PUSH, y: 0 };
    this.drag(node, { x: x + way.x, y: y + way.y });
  }
}

/**
 * Wins a level clumsily. Calls `touched` with true when a touch begins, and with false when it ends, until the win is
 * certain.
 */
async function winClumsily(level: number, touched: (isDown: boolean) => void) {
  const { win } = await playsOf(level);
  const clumsily: Play = async (hand) => {
    if (!CONTROLS.includes(level)) restPalms();
    const tell = (isDown: boolean) => Lite.myGame.map?.isPlaying && touched(isDown);
    instead('start', (start, ...touch) => {
      tell(true);
      start(...touch);
    });
    instead('end', (end, ...touch) => {
      end(...touch);
      tell(false);
    });
    await win(hand);
  };
  await ends(true, level, new PushingHand(), calmly(clumsily));
  restore();
}

test.for(levels)('a resting palm and pushed doors do not keep a player from winning level %i', async (level) => {
  let touches = 0;
  let isHeld = false;
  await winClumsily(level, (isDown) => {
    isHeld = isDown;
    touches++;
  });
  // The level was won while the finger was still at work, or has no time limit.
  if (isHeld || !levelRow(level).isShowCountdownTime) return;

  // The time runs out just after the last touch.
  const offers: string[] = [];
  await winClumsily(level, () => {
    const map = Lite.myGame.map!;
    if (--touches) return;
    Object.assign(map, { openCountdown: true, countdownNum: 1 });
    map.scheduleOnce(() => map.onChangeCountdown(), 0.1);
    const { showEntity } = Lite.entity;
    vi.spyOn(Lite.entity, 'showEntity').mockImplementation((name, ...more) => {
      offers.push(name);
      return showEntity.call(Lite.entity, name, ...more) as never;
    });
  });
  expect(offers, 'windows that open although nothing is left to do').not.toContain('addTimeWindow');
});

// ---- things on top of each other

/** In these levels, things can be seen and taken through others: trays with dishes, bottles with caps, and a bicycle. */
const SEE_THROUGH = [28, 46, 67];
/** Distance between the points that are checked. */
const GRID = 60;

const itemOf = (node: Node | null): Node | null => (!node || node.state.tss ? node : itemOf(node.parent));
const isIn = (node: Node | null, holder: Node): boolean =>
  node !== null && (node === holder || isIn(node.parent, holder));

/** Returns the item that is drawn last at this point. */
function itemAt(node: Node, point: Point): Node | null {
  if (!node.active || !node.opacity) return null;
  const above = inDrawOrder(node.children).filter(({ zIndex }) => zIndex >= 0);
  const below = inDrawOrder(node.children).filter(({ zIndex }) => zIndex < 0);
  const find = (nodes: Node[]) => nodes.reduceRight<Node | null>((found, one) => found ?? itemAt(one, point), null);
  return find(above) ?? (node.state.tss && node.contains(point) ? node : find(below));
}

/** Returns the items that a touch would take although another one lies on top. */
function takenFromBelow(): string[] {
  const found = new Set<string>();
  for (let x = GRID / 2; x < world.view.width; x += GRID)
    for (let y = LOWEST; y < world.view.height; y += GRID) {
      const top = itemAt(Lite.myGame.map!.view, { x, y });
      const taken = top && itemOf(fingers.reach({ x, y }));
      if (taken && !isIn(taken, top) && !isIn(top, taken)) found.add(`${taken.name} under ${top.name}`);
    }
  return [...found];
}

// ---- windows

/** A point on the way of a finger, and the play time at which the finger was there. */
type Step = Point & { at: number };

/** A window opens in every so many drags. */
const EVERY = 3;
/** A mistake behind a window would show within this time, in seconds. */
const VERDICT = 2.5;
/** The finger that repeats a drag. */
const AGAIN = -1000;

/** Returns everything that is visible in the level and not as large as the scene. */
function visible(node: Node, found: Node[] = []) {
  if (!node.active || !node.opacity) return found;
  if (node.width > 20 && node.width < 500 && isInWindow(node)) found.push(node);
  for (const child of node.children) visible(child, found);
  return found;
}

/**
 * Opens a window while the finger of a drag passes over anything in the level. The finger is lifted there. The item must
 * go back without a mistake. Then repeats the drag.
 */
function interrupt(id: number, way: Step[], chance: () => number) {
  const map = Lite.myGame.map!;
  const { errorStep } = map;
  const held = map.things.find(({ state: { tss } }) => tss?.isHeld)!;
  const end = clock.play;
  const things = visible(map.view).filter((thing) => thing !== held && thing.parent !== held);
  fingers.move(id, things[Math.floor(chance() * things.length)]!.toWorld());
  pass(FRAME);
  if (!held.state.tss!.isHeld || map.errorStep > errorStep || !map.isPlaying) return;
  Lite.entity.showEntity('tipsNode', Lite.ui.getUIForm('gameForm')!.node, null);
  fingers.end(id);
  pass(VERDICT);
  Lite.entity.hideAllEntity('tipsNode');
  pass(VERDICT);
  if (!(map.isPlaying || map.isWon) || map.errorStep > errorStep)
    throw new Error(`letting go of "${held.name}" behind a window was a mistake`);
  // A tool may have finished its work before the window opened. Another tool may then lie in its place.
  if (!isIn(fingers.reach(way[0]!), held)) return;
  for (const [i, step] of way.entries()) {
    if (i) fingers.move(AGAIN, step);
    else fingers.start(AGAIN, step);
    pass((way[i + 1]?.at ?? end) - step.at);
  }
  fingers.end(AGAIN, way.at(-1));
}

test.for(levels)('touches take what lies on top, and cannot go wrong behind a window, in level %i', async (level) => {
  const { win } = await playsOf(level);
  const taken = new Set<string>();
  const interrupted: Play = (hand) => {
    const ways = new Map<number, Step[]>();
    const chance = dice(level);
    let drags = 0;
    instead('start', (start, id, point) => {
      ways.set(id, [{ ...point, at: clock.play }]);
      start(id, point);
    });
    instead('move', (move, id, point) => {
      ways.get(id)?.push({ ...point, at: clock.play });
      move(id, point);
    });
    instead('end', (end, id, point) => {
      const { isPlaying, things = [] } = Lite.myGame.map ?? {};
      const way = ways.get(id)!;
      ways.delete(id);
      const isDrag = isPlaying && id !== AGAIN && way?.length > 2 && things.some(({ state: { tss } }) => tss?.isHeld);
      if (!isDrag || ++drags % EVERY) return end(id, point);
      interrupt(id, way, chance);
      if (Lite.myGame.map?.isPlaying) for (const one of takenFromBelow()) taken.add(one);
    });
    return win(hand);
  };
  await ends(true, level, new Hand(), calmly(interrupted));
  if (!SEE_THROUGH.includes(level)) expect([...taken], 'items that a touch takes from under others').toEqual([]);
});
