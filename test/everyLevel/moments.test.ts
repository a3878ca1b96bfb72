// Right moves count at any moment: while a palm rests on the screen, when the time has just run out, and when a window
// opens in the middle of a drag.

import { afterEach, expect, test, vi } from 'vitest';
import { clock, Node, type Point, TOUCH_MOVE, world } from '../../src/engine';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { LevelDoor } from '../../src/gameform/script/item/LevelDoor';
import { pass } from '../../src/play/grip';
import { Hand, type Play, type Spot } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, ends, levels, playsOf } from '../support/levels';

const { fingers } = world;

afterEach(() => vi.restoreAllMocks());

/** Calls `does` instead of a method of `fingers`. `does` receives the original method. */
function instead<Name extends 'start' | 'move' | 'end'>(
  name: Name,
  does: (go: (typeof fingers)[Name], ...touch: Parameters<(typeof fingers)[Name]>) => void,
) {
  const go = fingers[name].bind(fingers) as (typeof fingers)[Name];
  vi.spyOn(fingers, name as 'move').mockImplementation((...touch) => does(go, ...(touch as never)));
}

// ---- two hands

/** In these levels, a second finger on the controls drives, walks or lifts the cup. */
const CONTROLS = [51, 66, 73];
/** How far from the working finger a palm rests on the same thing, at least and at most. */
const PALM = { from: 90, to: 320 };

/** Rests a palm on whatever the player writes, cuts, rubs or wipes, before the working finger touches it. */
function restPalms() {
  const covered = new Set<Node>();
  instead('start', (start, id, point) => {
    const thing = fingers.reach(point);
    if (thing?.hears(TOUCH_MOVE) && !thing.state.tss && !covered.has(thing)) {
      covered.add(thing);
      for (let way = PALM.from, angle = 0; way < PALM.to; way += 5, angle += 1) {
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

/** Pushes aside whatever a tap would turn, open or shut: the finger is lifted beside it. */
class PushingHand extends Hand {
  override tap(spot: Spot) {
    const node = typeof spot === 'string' ? this.find(spot) : spot;
    const { map } = Lite.myGame;
    const isDue = ({ name }: Node) => map instanceof levelStepMap && map.jobs.some(({ work }) => work.taps === name);
    if (!(node instanceof Node) || !(isDue(node) || node.getComponent(LevelDoor))) return super.tap(spot);
    const { x, y } = this.point(node);
    this.drag(node, { x, y: y < world.view.height / 2 ? y + 300 : y - 300 });
  }
}

/** Wins a level clumsily. Calls `touched` after each touch before the win is certain. */
async function winClumsily(level: number, touched: () => void) {
  const { win } = await playsOf(level);
  const clumsily: Play = async (hand) => {
    if (!CONTROLS.includes(level)) restPalms();
    instead('end', (end, ...touch) => {
      const isPlaying = Lite.myGame.map?.isPlaying;
      end(...touch);
      if (isPlaying) touched();
    });
    await win(hand);
  };
  await ends(true, level, new PushingHand(), calmly(clumsily));
  vi.restoreAllMocks();
}

test.for(levels)('a resting palm and pushed doors do not keep a player from winning level %i', async (level) => {
  let touches = 0;
  await winClumsily(level, () => touches++);

  // The time runs out just after the last touch.
  const offers: string[] = [];
  await winClumsily(level, () => {
    const map = Lite.myGame.map!;
    if (--touches || !map.isPlaying) return;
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

// ---- windows

/** A point on the way of a finger, and the play time at which the finger was there. */
type Step = Point & { at: number };

/** A window opens at the end of every so many drags. */
const EVERY = 4;
/** A mistake behind a window would show within this time, in seconds. */
const VERDICT = 2.5;
/** The finger that repeats a drag. */
const AGAIN = -1000;

/** Opens a window before the finger of a drag is lifted. The item must go back without a mistake. Repeats the drag. */
function interrupt(way: Step[], finish: () => void) {
  const map = Lite.myGame.map!;
  const { errorStep } = map;
  const held = map.things.find(({ state: { tss } }) => tss?.isHeld)!;
  const end = clock.play;
  Lite.entity.showEntity('tipsNode', Lite.ui.getUIForm('gameForm')!.node, null);
  finish();
  pass(VERDICT);
  Lite.entity.hideAllEntity('tipsNode');
  pass(VERDICT);
  if (!(map.isPlaying || map.isWon) || map.errorStep > errorStep)
    throw new Error(`letting go of "${held.name}" behind a window was a mistake`);
  // A tool may have finished its work before the window opened. Another tool may then lie in its place.
  if (fingers.reach(way[0]!) !== held) return;
  for (const [i, step] of way.entries()) {
    if (i) fingers.move(AGAIN, step);
    else fingers.start(AGAIN, step);
    pass((way[i + 1]?.at ?? end) - step.at);
  }
  fingers.end(AGAIN, way.at(-1));
}

test.for(levels)('what a player lets go behind a window in level %i is no mistake', async (level) => {
  const { win } = await playsOf(level);
  const interrupted: Play = (hand) => {
    const ways = new Map<number, Step[]>();
    let drags = 0;
    instead('start', (start, id, point) => {
      ways.set(id, [{ ...point, at: clock.play }]);
      start(id, point);
    });
    instead('move', (move, id, point) => {
      ways.get(id)!.push({ ...point, at: clock.play });
      move(id, point);
    });
    instead('end', (end, id, point) => {
      const { isPlaying, things = [] } = Lite.myGame.map ?? {};
      const way = ways.get(id)!;
      const isDrag = isPlaying && id !== AGAIN && way.length > 2 && things.some(({ state: { tss } }) => tss?.isHeld);
      if (isDrag && ++drags % EVERY === 0) interrupt(way, () => end(id, point));
      else end(id, point);
    });
    return win(hand);
  };
  await ends(true, level, new Hand(), calmly(interrupted));
});
