// Plays bench levels by touches: their steps say what is to be done, so most of them need no playthrough of their own.

import { distance, isMoving, pointBetween, random } from '../engine';
import { brushSize } from '../engine/ink';
import { ticketOf } from '../gameform/script/bench/layers';
import type { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { goalOf, type Job, layersOf, placeOf, type Step } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';
import { Lite } from '../script/framework/Lite';
import { levelRow } from '../sheets/vo/LevelCfg';
import { Grip, linesLeft, mostLeft, pass } from './grip';
import type { Attempt, Hand, Play } from './hand';
import { wayTo } from './steps';

/** With as much touched one sees what a tool does. */
const SHOWS_PERCENT = 35;

/** How many drags one work may take. */
const MOST_DRAGS = 12;

/** What a level does on its own in a step of that number or name: things to put, doors to open. */
export type Own<Level extends levelMap = levelMap> = Record<string, Play<Level>>;

/** What a level does on its own where one part is finished and the next has to be chosen. */
export const ONWARDS = '下一面';

/** By a step's number: what its picture in the hint says, "" for nothing. Other steps have none. */
type Words = Record<number, string>;

/**
 * Does all the work of a bench level, with so many pictures on the way (all of its steps, for the hint), or with just these.
 * `early` is what must not work yet when the step of that number or name begins.
 */
export async function work<Level extends levelMap>(
  hand: Hand<Level>,
  own: Own<NoInfer<Level>> = {},
  pictures: number | Words = 6,
  early: Record<string, Attempt<NoInfer<Level>>> = {},
) {
  hand.inOrder();
  const { map } = hand;
  if (!(map instanceof levelStepMap)) throw new Error('only levels with tools have steps that `work` can read');
  const told: Words = typeof pictures === 'number' ? {} : pictures;
  const steps = map.allTracks.flat().flatMap(({ name }, at) => [`${at}`, name]);
  const unknown = Object.keys({ ...own, ...told, ...early }).find((step) => step !== ONWARDS && !steps.includes(step));
  if (unknown) throw new Error(`there is no step "${unknown}"; they are: ${steps.filter(Boolean).join(', ')}`);
  const isSeen = (step: number) => {
    if (typeof pictures !== 'number') return step in told;
    return hand.marksAll || step % Math.max(1, Math.floor(map.itemNumTotal / pictures)) === 0;
  };
  const tried = new Map<Job, number>();
  const begun = new Set<Step | undefined>();
  while (map.isPlaying) {
    const job = map.jobs.find(
      ({ work }) => !work.tool || map.showItemNode.children.some(({ name, active }) => name === work.tool && active),
    );
    if (!map.jobs.length && own[ONWARDS]) {
      await own[ONWARDS](hand);
      continue;
    }
    if (!job) {
      // A tray or a part is on its way.
      hand.wait(0.5);
      if (!map.jobs.length) throw new Error('nothing is left to do, and the level is not won');
      const [next] = map.jobs;
      tried.set(next!, (tried.get(next!) ?? 0) + 1);
      if (tried.get(next!)! > MOST_DRAGS) throw new Error(`"${next!.work.tool}" does not come to the tray`);
      continue;
    }
    const { part } = map;
    const step = map.stepOf(job);
    const attempt = !begun.has(step) && (early[step?.name ?? ''] ?? early[map.itemNumCur]);
    begun.add(step);
    if (attempt) await hand.inVain(attempt);
    const tries = (tried.get(job) ?? 0) + 1;
    tried.set(job, tries);
    if (tries > MOST_DRAGS) throw new Error(`step ${map.itemNumCur}: "${job.work.tool ?? 'the finger'}" cannot finish`);
    const mark = tries === 1 && isSeen(map.itemNumCur) ? markFor(map, job, told[map.itemNumCur]) : '';
    // Beside what the player does by hand there may be work for tools.
    const isByHand = !step?.all || !job.work.tool;
    const ownWay = (isByHand && own[step?.name ?? '']) || own[map.itemNumCur];
    if (ownWay) await ownWay(hand);
    else if (job.work.takes !== undefined) hand.wait(job.work.takes + 0.1);
    else if (job.work.taps) {
      if (mark) await hand.mark(mark);
      hand.tap(map.named(job.work.taps)[0]!);
    } else {
      if (hand.strays(`${job.work.tool}: another tool first`)) tryAnother(map, job);
      await use(hand, map, job, mark);
    }
    if (map.jobs.some(({ work }) => work === job.work)) continue;
    hand.wait(0.4);
    // Trays and parts come and go.
    hand.until(() => !isMoving(map.showItemNode) && (map.part === part || !isMoving(map.part)), 1);
  }
}

/** What the hint tells of a work: its tool, and where that goes; or what the bare finger taps or rubs. */
function markFor(map: levelStepMap, { work }: Job, says = '') {
  const subject = work.tool ?? work.taps ?? layersOf(work)[0] ?? '';
  const finger = work.tool ? '' : ' (tap)';
  const goal = work.places ? map.named(placeOf(work))[0] : map.dishOf(work);
  const way = goal ? wayTo(goal) : finger;
  return `${map.itemNumCur} ${subject}${way}${says && ` "${says}"`}`;
}

/** A tool that is not due, where mistakes are forgiven. */
function tryAnother(map: levelStepMap, { work }: Job) {
  const { isAllowError } = levelRow(Lite.myGame.gameLevel);
  const mayErr = map.mistakes === 'never' || map.errorStep < (isAllowError ?? 0);
  const others = map.showItemNode.children.filter(
    ({ name, active }) => active && map.tools[name] && !map.jobsOf(name).length,
  );
  const goal = map.named(placeOf(work))[0];
  if (!mayErr || !others.length || !goal) return;
  const other = others[Math.floor(random() * others.length)]!;
  const grip = new Grip(other, other.toWorld());
  grip.go(goal.toWorld());
  grip.release();
  pass(1);
}

/** Does one work with its tool, or the bare finger. `mark` is told once, when one sees what it does; "" is not told. */
async function use(hand: Hand, map: levelStepMap, { work }: Job, mark: string) {
  let isUntold = mark !== '';
  const tell = async () => {
    if (isUntold) await hand.mark(mark);
    isUntold = false;
  };
  hand.ready();
  const layers = layersOf(work)
    .flatMap((name) => map.named(name))
    .filter(({ state }) => !state.isOver);
  const tool = map.showItemNode.children.find(({ name, active }) => name === work.tool && active) ?? null;
  const item = tool?.state.tss as levelScratchToolItem | undefined;
  const goal = goalOf(work);
  const start = tool?.toWorld();
  // The nearest first, so that none is met on the way to another.
  const things = (goal ? map.named(goal.name).filter(goal.isLeft) : []).sort((one, other) =>
    start && !goal?.atRelease ? distance(one.toWorld(), start) - distance(other.toWorld(), start) : 0,
  );
  const goals = layers.map((layer) => {
    const brush = brushSize(map.brushFor(layer));
    const colour = item?.colours.find((name) => layer.name.includes(name));
    return { layer, colour, brush, points: linesLeft(layer, Math.min(brush.width, brush.height)) };
  });
  // One sees where it lies, and where it goes.
  if (work.places) await tell();
  const grip = new Grip(tool, tool?.toWorld() ?? goals[0]!.points[0]!);
  const [layer] = layers;
  if (layer && hand.strays(`${work.tool}: beside its layer`)) {
    const { left, top } = layer.box();
    const beside = layer.toWorld({ x: left - 40, y: top + 40 });
    if (!grip.hurts([beside])) grip.go(beside);
  }
  const total = goals.reduce((sum, { points }) => sum + points.length, 0);
  let count = 0;
  for (const { layer, colour, brush, points } of goals) {
    if (item?.stamps) {
      grip.go(hand.aim(mostLeft(layer, brush), { width: 60, height: 60 }));
      await tell();
      break;
    }
    if (colour) grip.go(map.boxNode!.child(`${work.tool}/${colour}`)!.toWorld());
    for (const [at, point] of points.entries()) {
      // One sees that it is clean, or the tool has gone home.
      if (item?.isHeld === false) break;
      if (tool && isUntold && map.knowsItsEnd(tool)) {
        // It may go home on its way: one looks in time.
        const from = (tool.child('trigger') ?? tool).toWorld();
        for (const share of [0.25, 0.5, 0.75]) {
          grip.go(pointBetween(from, point, share));
          if (ticketOf(layer).calcProgress() > SHOWS_PERCENT) await tell();
        }
      }
      if (isUntold && at && count + 1 > total / 2) {
        // Of few lines one more would be nearly all.
        grip.go(pointBetween(points[at - 1]!, point, 0.5));
        await tell();
      }
      grip.go(hand.aim(point, brush));
      // Some tools go home as soon as enough is touched.
      const isWellTouched = work.touched !== undefined && ticketOf(layer).calcProgress() * 4 > work.touched;
      if (++count > total / 2 || isWellTouched) await tell();
    }
  }
  // It was done before half of it was rubbed.
  if (layers.length) await tell();
  for (const thing of goal?.atRelease ? things.slice(0, 1) : things) {
    grip.go(hand.aim(thing.toWorld(), thing));
    await tell();
    const dish = item?.dish;
    if (dish) grip.go(hand.aim(dish.toWorld(), dish));
  }
  grip.release();
  // What a tool does by itself takes its time.
  if (work.acts) hand.until(() => !map.jobs.some((job) => job.work === work));
}

/** How bench levels are lost: a tool out of its turn. The first time the cat is cross, the second time it is over. */
export const misuse =
  (tool: string, place: string): Play =>
  async (hand) => {
    const { map } = hand;
    const { errorStep } = map;
    hand.use(tool, place);
    await hand.mark('cross');
    hand.wait(2);
    if (map.isPlaying && map.errorStep === errorStep && map instanceof levelStepMap)
      throw new Error(`"${tool}" was let go over "${place}", where \`mistakes = '${map.mistakes}'\` forgives it`);
    hand.use(tool, place);
    hand.wait(2);
    await hand.mark('offer');
    hand.tap('respawnWindow/view/btnClose');
    hand.wait(0.4);
    await hand.mark('tray goes');
  };
