// Fair moves with tools are never a mistake: putting a tool back somewhere on the tray, and taking the next tool while
// the last one still finishes its work by itself, or has left a part of a layer. A player who rubs with the bare finger
// is shown which tool is due. A tap on this tool shows what it does.

import { expect, test } from 'vitest';
import { isMoving, type Node, type Point, world } from '../../src/engine';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { layersOf, placeOf, type Work } from '../../src/gameform/script/bench/steps';
import { Finger, Grip, linesLeft, pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, ends, enter, levels, playsOf } from '../support/levels';

/** How far the tool is moved before it is put back. A shorter drag would count as a slip. */
const ASIDE = 40;
/** A tool is put back on its place, or this far beside it. Each try takes the next one of these places. */
const BESIDE: Point[] = [
  { x: 0, y: 0 },
  { x: 45, y: 0 },
  { x: -45, y: 0 },
  { x: 0, y: 45 },
  { x: 0, y: -45 },
];
/** How long the tool is held there, in seconds. If a place is wrong, staying there for so long is a mistake. */
const STAYS = 0.7;

/** Tries fair moves between the touches of a playthrough, each time the work that is due changes. */
class TidyHand extends Hand {
  /** How often a tool was put back, or taken while another one was working. */
  tries = 0;
  /** The tools that did not answer when the bare finger touched the scene. */
  silent: string[] = [];
  private due = '';

  override ready() {
    const { map } = Lite.myGame;
    if (!(map instanceof levelStepMap) || !map.isPlaying || isMoving(map.showItemNode)) return;
    const due = map.jobs.map(({ work }) => JSON.stringify(work)).join();
    if (due === this.due || map.toolsNow.some(({ isHeld }) => isHeld)) return;
    this.due = due;
    this.rubBare(map);
    for (const { node } of map.toolsNow) if (map.isPlaying && !map.jobsOf(node.name).length) this.putBack(map, node);
  }

  /** Looks for a tool that works by itself. Uses the next one meanwhile. */
  override wait(seconds: number) {
    const { map } = Lite.myGame;
    if (map instanceof levelStepMap && map.isPlaying && map.isActing && map.jobs.length === 1) this.goOn(map);
    super.wait(seconds);
  }

  private fair(map: levelStepMap, does: string, tries: () => void) {
    const { errorStep } = map;
    this.tries++;
    tries();
    if (map.errorStep > errorStep || !(map.isPlaying || map.isWon))
      throw new Error(`step ${map.itemNumCur}: ${does} was a mistake`);
  }

  private putBack(map: levelStepMap, tool: Node) {
    const home = tool.toWorld();
    const others = map.toolsNow.map(({ node }) => node.toWorld());
    const places = [...BESIDE.map(({ x, y }) => ({ x: home.x + x, y: home.y + y })), ...others];
    this.fair(map, `putting "${tool.name}" back on the tray`, () => {
      const finger = new Finger(home);
      finger.glide({ x: home.x + ASIDE, y: home.y });
      finger.glide(places[this.tries % places.length]!);
      pass(STAYS);
      finger.lift();
    });
  }

  private goOn(map: levelStepMap) {
    const [work] = map.worksLater;
    const item = map.toolsNow.find(({ node }) => node.name === work?.tool);
    const place = work && map.named(placeOf(work))[0];
    if (!item || !place || item.isBusy) return;
    this.fair(map, `using "${item.node.name}" while another tool still works`, () => {
      const grip = new Grip(item.node, item.node.toWorld());
      grip.go(place.toWorld());
      grip.release();
    });
  }

  private rubBare(map: levelStepMap) {
    if (!map.jobs.every(({ work }) => work.tool && !work.waits?.()) || !map.jobs.length) return;
    const { part, dueThings } = map;
    pass(1);
    // The touch must not pick up anything.
    if (dueThings.some(isMoving) || world.fingers.reach(part.toWorld())?.state.tss) return;
    const finger = new Finger(part.toWorld());
    pass(0.1);
    if (!dueThings.some(isMoving) && !map.guide.isPointing)
      this.silent.push(map.jobs.map(({ work }) => work.tool).join());
    finger.lift();
  }
}

test.for(levels)(
  'fair moves with the tools are no mistake in level %i',
  { timeout: 60_000 },
  async (level, { skip }) => {
    await enter(level);
    skip(!(Lite.myGame.map instanceof levelStepMap));
    const hand = new TidyHand();
    await ends(true, level, hand, calmly((await playsOf(level)).win));
    expect(hand.silent, 'tools that do not hop when the bare finger touches the scene').toEqual([]);
    skip(!hand.tries, 'no tool is available before or after its work');
  },
);

/** Rubs a part of the due layers, and then holds the next tool over its place. Returns whether this was possible. */
function leavesRest(map: levelStepMap): boolean {
  const [job, ...others] = map.jobs;
  const [next] = map.worksLater;
  const toolOf = (name?: string) => map.toolsNow.find(({ node, isBusy }) => node.name === name && !isBusy);
  const [tool, other] = [toolOf(job?.work.tool), toolOf(next?.tool)];
  if (!job || others.length || !tool || !other || tool === other || !layersOf(job.work).length) return false;
  const pots = map.dueThings.filter((thing) => thing !== tool.node);
  const grip = new Grip(tool.node, tool.node.toWorld());
  // A dry brush would be a mistake of its own.
  for (const pot of pots) grip.go(pot.toWorld());
  for (const point of map.layersFor(job.work).flatMap((layer) => linesLeft(layer, 20)))
    if (tool.isHeld && !map.begunBefore(next!.tool!).length && !grip.hurts([point])) grip.go(point);
  grip.release();
  const place = map.named(placeOf(next!))[0]?.toWorld();
  if (!place || !map.begunBefore(next!.tool!).length) return false;
  const early = new Grip(other.node, other.node.toWorld());
  if (early.hurts([place])) return false;
  early.go(place);
  pass(STAYS);
  early.release();
  return true;
}

test.for(levels)('a tool explains itself, and may come a little too early, in level %i', async (level, { skip }) => {
  await enter(level);
  const map = Lite.myGame.map as levelStepMap;
  skip(!(map instanceof levelStepMap));
  pass(1.5);
  const unexplained: string[] = [];
  const mistakes: string[] = [];
  let tries = 0;
  const seen = new Set<Work>();
  for (let seconds = 0; seconds < 200 && map.isPlaying; seconds++) {
    const [job] = map.jobs;
    const [tool] = map.dueThings;
    // The tray may still be sliding in.
    const isReady = tool && world.fingers.reach(tool.toWorld()) === tool && !isMoving(map.showItemNode);
    if (isReady && tool.name === job?.work.tool && !job.work.waits?.() && !seen.has(job.work)) {
      seen.add(job.work);
      map.guide.lower();
      new Finger(tool.toWorld()).lift();
      pass(0.1);
      if (!map.guide.isPointing) unexplained.push(tool.name);
      const { errorStep, itemNumCur } = map;
      if (leavesRest(map)) tries++;
      if (map.errorStep > errorStep || !(map.isPlaying || map.isWon)) mistakes.push(`${itemNumCur}: ${tool.name}`);
    }
    // Finish the task without playing it.
    if (job && !job.isDone) map.finish(job);
    pass(1);
  }
  expect({ unexplained, mistakes }).toEqual({ unexplained: [], mistakes: [] });
  skip(!tries, 'no tool follows a layer');
});
