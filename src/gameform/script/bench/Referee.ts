// Judges whether a tool makes a mistake at the current position of its tip. Levels with other rules override
// `verdictOn` of their map. Tools marked as `excused` in the level's table `tools` do no harm before their turn.

import { clock, type Node } from '../../../engine';
import type { levelScratchToolItem } from './levelScratchToolItem';
import type { levelStepMap } from './levelStepMap';
import { goalOf, layersOf, placeOf, type Work, worksOf } from './steps';

/**
 * `excused`: the tool came too early, but does no harm. No mistake is counted. The tool still goes home as after a
 * mistake, and whatever is due draws attention.
 */
export type Verdict = 'fine' | 'excused' | 'mistake';

/** A tool may pass over a wrong place. Staying there for longer than this is a mistake. */
const PASSING_SECONDS = 0.6;

export class Referee {
  /** The time at which each tool came over a wrong place. */
  private readonly since = new Map<levelScratchToolItem, number>();

  constructor(private readonly map: levelStepMap) {}

  // ---- when a tool is judged

  /** Judges a tool at each move. A tool that only passes over a wrong place does no harm. */
  watch(tool: levelScratchToolItem): Verdict | 'passing' {
    const verdict = this.judge(tool, false);
    if (verdict === 'fine') {
      this.since.delete(tool);
      return verdict;
    }
    const since = this.since.get(tool) ?? clock.play;
    this.since.set(tool, since);
    return clock.play - since > PASSING_SECONDS ? verdict : 'passing';
  }

  /** Judges a tool where it is let go. A wrong place counts at once, because the player has chosen it. */
  release(tool: levelScratchToolItem): Verdict {
    this.since.delete(tool);
    return this.judge(tool, true);
  }

  /**
   * A tool does no harm on the tray, even if its tip reaches the object in the middle from there. It also does no harm
   * while another tool finishes its work by itself: for the player, this work is done.
   */
  private judge(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    const { map } = this;
    if (tool.isAtHome || map.isActing) return 'fine';
    const verdict = map.verdictOn(tool, isLetGo);
    return verdict === 'mistake' && this.isExcused(tool) ? 'excused' : verdict;
  }

  private isExcused(tool: levelScratchToolItem) {
    const { name } = tool.node;
    // The player may think that the task before this tool is finished. But a tool that hurts is never excused for this.
    if (!tool.isHurting && this.map.begunBefore(name).length) return true;
    const { excused = false } = this.map.tools[name] ?? {};
    return typeof excused === 'function' ? excused() : excused;
  }

  // ---- the rules

  verdictOn(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    const isDue = this.map.jobsOf(tool.node.name).length > 0;
    const isOutOfTurn = isDue ? this.isTooEarly(tool, isLetGo) : this.isWrongTool(tool, isLetGo);
    return this.hurts(tool, isLetGo) || this.isDry(tool) || isOutOfTurn ? 'mistake' : 'fine';
  }

  /**
   * Whether the tool is over a part that it hurts. Releasing the tool there is allowed if it has worked in this drag.
   * Its tip may have slipped off at the end of a stroke.
   */
  private hurts(tool: levelScratchToolItem, isLetGo: boolean) {
    return tool.isHurting && !(isLetGo && tool.hasWorked);
  }

  private isDry(tool: levelScratchToolItem) {
    return this.map.mistakes !== 'never' && tool.lacksColour;
  }

  /**
   * Whether a tool is at a place that is due only in a later step. The tool may pass over such a place or be released
   * there, but not stay. Always false if the level has only one track of steps.
   */
  private isTooEarly(tool: levelScratchToolItem, isLetGo: boolean) {
    const { map } = this;
    if (isLetGo || map.allTracks.length === 1 || map.mistakes === 'never') return false;
    return !map.jobsOf(tool.node.name).some(({ work }) => this.isOver(tool, work)) && this.isAhead(tool);
  }

  /** Whether the tool is over a place where it works only later, and has not worked there yet. */
  private isAhead(tool: levelScratchToolItem) {
    const { map } = this;
    const isOwn = (work: Work) => work.tool === tool.node.name;
    const done = map.worksDone.filter(isOwn).flatMap((work) => [placeOf(work), ...layersOf(work)]);
    const hasWorkedHere = done.flatMap((place) => map.named(place)).some((place) => tool.isOn(place));
    return !hasWorkedHere && map.worksLater.some((work) => isOwn(work) && this.isOver(tool, work));
  }

  /**
   * Whether a tool that is not due makes no mistake here: it was used last, or it has worked on this part and is not ahead
   * of its turn.
   */
  spares(tool: levelScratchToolItem): boolean {
    const { lastTool, worksDone } = this.map;
    const { name } = tool.node;
    return lastTool === name || (worksDone.some((work) => work.tool === name) && !this.isAhead(tool));
  }

  /**
   * Whether a tool that is not due makes a mistake at its current position. The level's `mistakes` sets which positions
   * are mistakes.
   */
  private isWrongTool(tool: levelScratchToolItem, isLetGo: boolean) {
    const { map } = this;
    const { name } = tool.node;
    if (map.mistakes === 'never' || this.spares(tool)) return false;
    if (map.mistakes === 'anywhere' && isLetGo) return !tool.isAtHome;
    if (map.mistakes === 'part' || map.mistakes === 'anywhere') return tool.isOn(map.part);
    const works = map.allTracks.flat().flatMap(worksOf);
    return works.some((work) => {
      // At the place of a piece, only the tool that places the piece can make a mistake. The mistake counts only when
      // the tool is released.
      const counts = work.places ? isLetGo && work.tool === name : map.mistakes === 'layers' || work.tool === name;
      return work.tool && counts && this.isOver(tool, work);
    });
  }

  /**
   * Whether the tool is over the place of a task. Things that are already revealed or removed don't count: no tool can
   * harm them.
   */
  private isOver(tool: levelScratchToolItem, work: Work) {
    const goal = goalOf(work);
    const isLeft = (part: Node) => part.name !== goal?.name || goal.isLeft(part);
    return this.map.named(placeOf(work)).some((part) => isLeft(part) && tool.isOn(part));
  }
}
