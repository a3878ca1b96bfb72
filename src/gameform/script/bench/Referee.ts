// Was that a mistake? One verdict on a tool where its tip is. A level that sees it otherwise overrides `verdictOn` of its
// map; a tool that does no harm too early says `excused` in its row.

import { clock, type Node } from '../../../engine';
import type { levelScratchToolItem } from './levelScratchToolItem';
import type { levelStepMap } from './levelStepMap';
import { goalOf, layersOf, placeOf, type Work, worksOf } from './steps';

/**
 * An excused tool came too early, but does no harm: it goes home like one that errs, what is due shows itself, and no
 * mistake is counted.
 */
export type Verdict = 'fine' | 'excused' | 'mistake';

/** A tool may pass over a wrong place; longer is a mistake. */
const PASSING_SECONDS = 0.6;

export class Referee {
  /** Since when each tool has been over a wrong place. */
  private readonly since = new Map<levelScratchToolItem, number>();

  constructor(private readonly map: levelStepMap) {}

  // ---- when it is judged

  /** At each move: whoever only passes does no harm. */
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

  /** Where it is let go, it is meant. */
  release(tool: levelScratchToolItem): Verdict {
    this.since.delete(tool);
    return this.judge(tool, true);
  }

  /** While the player is asked something, what is still in the hand does no harm. */
  private judge(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    const { map } = this;
    if (map.isInterrupted) return 'fine';
    const verdict = map.verdictOn(tool, isLetGo);
    return verdict === 'mistake' && this.isExcused(tool.node.name) ? 'excused' : verdict;
  }

  private isExcused(tool: string) {
    const { excused = false } = this.map.tools[tool] ?? {};
    return typeof excused === 'function' ? excused(tool) : excused;
  }

  // ---- the rules

  verdictOn(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    const isDue = this.map.jobsOf(tool.node.name).length > 0;
    const isOutOfTurn = isDue ? this.isTooEarly(tool, isLetGo) : this.isWrongTool(tool, isLetGo);
    return this.hurts(tool, isLetGo) || this.isDry(tool) || isOutOfTurn ? 'mistake' : 'fine';
  }

  /** Whoever's turn it is. At the end of a stroke that has done its work the tip may be a little beside. */
  private hurts(tool: levelScratchToolItem, isLetGo: boolean) {
    return tool.isHurting && !(isLetGo && tool.hasWorked);
  }

  private isDry(tool: levelScratchToolItem) {
    return this.map.mistakes !== 'never' && tool.lacksColour;
  }

  /** Side by side: over a place where it has work later, and none now. There it must not stay, but may be let go. */
  private isTooEarly(tool: levelScratchToolItem, isLetGo: boolean) {
    const { map } = this;
    if (isLetGo || map.allTracks.length === 1 || map.mistakes === 'never') return false;
    const { name } = tool.node;
    if (map.jobsOf(name).some(({ work }) => this.isOver(tool, work))) return false;
    return !this.hasWorkedHere(tool) && this.isOverLater(tool);
  }

  private isOverLater(tool: levelScratchToolItem) {
    return this.map.worksLater.some((work) => work.tool === tool.node.name && this.isOver(tool, work));
  }

  private hasWorkedHere(tool: levelScratchToolItem) {
    const { map } = this;
    const done = map.worksDone.filter((work) => work.tool === tool.node.name);
    const places = done.flatMap((work) => [placeOf(work), ...layersOf(work)]).flatMap((place) => map.named(place));
    return places.some((place) => tool.isOn(place));
  }

  /**
   * A tool that has done its work harms nothing: the one used last, and any that has had its turn on this part, unless it
   * comes too early to another place.
   */
  spares(tool: levelScratchToolItem): boolean {
    const { lastTool, worksDone } = this.map;
    const { name } = tool.node;
    if (lastTool === name || this.hasWorkedHere(tool)) return true;
    return worksDone.some((work) => work.tool === name) && !this.isOverLater(tool);
  }

  /** Not due at all, over a place where it has work or, as `mistakes` says, over others. */
  private isWrongTool(tool: levelScratchToolItem, isLetGo: boolean) {
    const { map } = this;
    const { name } = tool.node;
    if (map.mistakes === 'never' || map.isWon || this.spares(tool)) return false;
    if (map.mistakes === 'anywhere' && isLetGo) return !tool.isAtHome;
    if (map.mistakes === 'part' || map.mistakes === 'anywhere') return tool.isOn(map.part);
    const works = map.allTracks.flat().flatMap(worksOf);
    return works.some((work) => {
      // A piece is put where it is let go, and harms no other tool's place.
      const counts = work.places ? isLetGo && work.tool === name : map.mistakes === 'layers' || work.tool === name;
      return work.tool && counts && this.isOver(tool, work);
    });
  }

  /** Where something has come out or was taken away already, there is nothing to be harmed. */
  private isOver(tool: levelScratchToolItem, work: Work) {
    const goal = goalOf(work);
    const isLeft = (part: Node) => part.name !== goal?.name || goal.isLeft(part);
    return this.map.named(placeOf(work)).some((part) => isLeft(part) && tool.isOn(part));
  }
}
