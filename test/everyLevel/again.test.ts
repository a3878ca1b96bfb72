// Using a tool again where it has already worked is never a mistake.

import { test } from 'vitest';
import type { Node } from '../../src/engine';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { goalOf, type Job, placeOf } from '../../src/gameform/script/bench/steps';
import { Grip, pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { ends, enter, levels, playsOf } from '../support/levels';

/** How long a tool is held over a place, in seconds. If the place is wrong, staying there for so long is a mistake. */
const STAYS = 0.7;

interface Deed {
  tool: string;
  part: Node;
  place: Node;
}

/**
 * Uses tools again where they have already worked. After each finished task, this hand takes every used tool that is
 * not due again. It holds each tool over the place where the tool has worked.
 */
class DoubtingHand extends Hand {
  private deeds: Deed[] = [];
  /** How often a tool was tried again. */
  doubts = 0;
  private underWay: { job: Job; part: Node }[] = [];

  override wait(seconds: number) {
    super.wait(seconds);
    const { map } = Lite.myGame;
    if (!(map instanceof levelStepMap) || !map.isPlaying) return;
    const finished = this.underWay.filter(({ job }) => job.isDone);
    this.underWay = map.jobs.map((job) => ({ job, part: map.part }));
    for (const { job, part } of finished) this.note(job, part);
    this.forgetLastRound(map);
    if (!finished.length || map.things.some(({ state }) => state.tss?.isHeld)) return;
    for (const deed of this.deeds) if (map.isPlaying) this.tryAgain(map, deed);
  }

  private note({ work }: Job, part: Node) {
    const goal = goalOf(work);
    const left = part.children.filter((thing) => thing.name === goal?.name && goal.isLeft(thing)).length;
    if (left && (work.removes || work.reveals))
      throw new Error(`the work on "${goal!.name}" is done, but ${left} are left`);
    const places = part.children.filter(({ name }) => name === placeOf(work));
    if (work.tool && places[0]) this.deeds.push({ tool: work.tool, part, place: places[0] });
  }

  /**
   * Forgets all finished tasks of the current part when a new round begins. A new round has begun if one of these tasks
   * is due again. Using a tool before its task is due can then be a mistake.
   */
  private forgetLastRound(map: levelStepMap) {
    const isAgain = ({ tool, place }: Deed) =>
      map.jobs.some(({ work }) => work.tool === tool && placeOf(work) === place.name && place.parent === map.part);
    if (this.deeds.some(isAgain)) this.deeds = this.deeds.filter(({ part }) => part !== map.part);
  }

  private tryAgain(map: levelStepMap, { tool: name, part, place }: Deed) {
    const tool = map.showItemNode.children.find((one) => one.name === name && one.activeInHierarchy);
    if (part !== map.part || !tool || map.jobsOf(name).length) return;
    this.doubts++;
    const before = map.errorStep;
    const grip = new Grip(tool, tool.toWorld());
    if (!grip.hurts([place.toWorld()])) grip.go(place.toWorld());
    pass(STAYS);
    grip.release();
    if (map.errorStep > before)
      throw new Error(`step ${map.itemNumCur}: using "${name}" on "${place.name}" again was a mistake`);
  }
}

test.for(levels)('using a tool again is no mistake in level %i', { timeout: 60_000 }, async (level, { skip }) => {
  await enter(level);
  skip(!(Lite.myGame.map instanceof levelStepMap));
  const hand = new DoubtingHand();
  await ends(true, level, hand, (await playsOf(level)).win);
  skip(!hand.doubts, 'no tool is available after its work');
});
