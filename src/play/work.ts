// Plays levels with tools (`levelStepMap`). Their steps say what has to be done, so a playthrough only adds what is
// special in its level.

import { isMoving, random } from '../engine';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { type Job, layersOf, placeOf, type Step } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';
import { Lite } from '../script/framework/Lite';
import { levelRow } from '../sheets/vo/LevelCfg';
import { Grip, pass } from './grip';
import type { Attempt, Hand, Play } from './hand';
import { wayTo } from './steps';
import { useTool } from './toolUse';

/**
 * A task that is not done after this many tries makes the playthrough fail. `touches`: for a tool that only has to touch
 * something. The limit is low, so that the playthrough fails if the thing is too small for a child to hit.
 */
const MOST_DRAGS = { usually: 12, touches: 4 };

/**
 * How to play single steps that `work` cannot do, such as putting items or opening doors. The keys are step numbers or
 * names.
 */
export type Own<Level extends levelMap = levelMap> = Record<string, Play<Level>>;

/** A key of `Own`: the moves from a finished part to the next part. */
export const ONWARDS = '下一面';

/**
 * The words below the pictures of the hint, by step number. "" is a picture without words. Steps that are not listed
 * have no picture.
 */
type Words = Record<number, string>;

/**
 * Does all tasks of a level with tools.
 * - `own`: moves that replace the usual ones of a step.
 * - `pictures`: the steps that the hint shows, with their texts. With a number instead, the hint shows every step.
 *   Other playthroughs then stop for about this many screenshots.
 * - `early`: moves that come too early. Each is tried when the step with its number or name begins, and must fail.
 */
export async function work<Level extends levelMap>(
  hand: Hand<Level>,
  own: Own<NoInfer<Level>> = {},
  pictures: number | Words = 6,
  early: Record<string, Attempt<NoInfer<Level>>> = {},
) {
  hand.inOrder();
  const { map } = hand;
  if (!(map instanceof levelStepMap)) throw new Error('`work` can only play levels that extend levelStepMap');
  const told: Words = typeof pictures === 'number' ? {} : pictures;
  const steps = map.allTracks.flat().flatMap(({ name }, at) => [`${at}`, name]);
  const unknown = Object.keys({ ...own, ...told, ...early }).find((step) => step !== ONWARDS && !steps.includes(step));
  if (unknown) throw new Error(`there is no step "${unknown}", only: ${steps.filter(Boolean).join(', ')}`);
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
      // The tray or the part is still moving.
      hand.wait(0.5);
      if (!map.jobs.length) throw new Error('no work is left, but the level is not won');
      const [next] = map.jobs;
      tried.set(next!, (tried.get(next!) ?? 0) + 1);
      if (tried.get(next!)! > MOST_DRAGS.usually) throw new Error(`"${next!.work.tool}" is due, but not on the tray`);
      continue;
    }
    const { part } = map;
    const step = map.stepOf(job);
    const attempt = !begun.has(step) && (early[step?.name ?? ''] ?? early[map.itemNumCur]);
    begun.add(step);
    if (attempt) await hand.inVain(attempt);
    const tries = (tried.get(job) ?? 0) + 1;
    tried.set(job, tries);
    const most = MOST_DRAGS[job.work.touches ? 'touches' : 'usually'];
    if (tries > most)
      throw new Error(`step ${map.itemNumCur} is not done after ${most} tries: ${JSON.stringify(job.work)}`);
    const mark = tries === 1 && isSeen(map.itemNumCur) ? markFor(map, job, told[map.itemNumCur]) : '';
    // In a step with several tasks, `own[step.name]` only plays the tasks without a tool.
    const isByHand = !step?.all || !job.work.tool;
    const ownWay = (isByHand && own[step?.name ?? '']) || own[map.itemNumCur];
    if (ownWay) await ownWay(hand);
    else if (job.work.takes !== undefined) hand.wait(job.work.takes + 0.1);
    else if (job.work.taps) {
      if (mark) await hand.mark(mark);
      hand.tap(map.named(job.work.taps)[0]!);
    } else {
      if (hand.strays(`${job.work.tool}: another tool first`)) tryAnother(map, job);
      await useTool(hand, map, job.work, mark);
    }
    if (map.jobs.some(({ work }) => work === job.work)) continue;
    hand.wait(0.4);
    // Wait until the tray and the part have stopped moving.
    hand.until(() => !isMoving(map.showItemNode) && (map.part === part || !isMoving(map.part)), 1);
  }
}

/**
 * Returns the name of a task's screenshot for the hint: the number of the step, the tool, and where the tool goes.
 * Without a tool, the name contains what the finger taps or rubs.
 */
function markFor(map: levelStepMap, { work }: Job, says = '') {
  const subject = work.tool ?? work.taps ?? layersOf(work)[0] ?? '';
  const finger = work.tool ? '' : ' (tap)';
  const goal = work.places ? map.named(placeOf(work))[0] : map.dishOf(work);
  const way = goal ? wayTo(goal) : finger;
  return `${map.itemNumCur} ${subject}${way}${says && ` "${says}"`}`;
}

/** Uses a tool that is not due, if the level forgives another mistake. */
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

/**
 * Loses a level with tools: twice uses a tool that is not due. The first time, the cat is cross. The second time, the
 * level is lost.
 */
export const misuse =
  (tool: string, place: string): Play =>
  async (hand) => {
    const { map } = hand;
    const { errorStep } = map;
    hand.use(tool, place);
    await hand.mark('cross');
    hand.wait(2);
    if (map.isPlaying && map.errorStep === errorStep && map instanceof levelStepMap)
      throw new Error(`"${tool}" over "${place}" is no mistake in this level: \`mistakes = '${map.mistakes}'\``);
    hand.use(tool, place);
    hand.wait(2);
    await hand.mark('offer');
    hand.tap('respawnWindow/view/btnClose');
    hand.wait(0.4);
    await hand.mark('tray goes');
  };
