// Judges a tool where it must not be: out of its turn, or where it hurts. Whoever only passes there does no harm; whoever
// stays, or lets go, errs.

import { clock, type Node } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { levelScratchToolItem } from './levelScratchToolItem';
import type { levelStepMap } from './levelStepMap';
import { goalOf, placeOf, type Work, worksOf } from './steps';

/** Seconds in which a tool may pass. */
export const PASSING = 0.6;

export class Referee {
  /** Since when tools have been where they do harm. */
  private readonly since = new Map<levelScratchToolItem, number>();

  constructor(private readonly map: levelStepMap) {}

  /** Asked at each move: for how many seconds the tool has been where it does harm. */
  watch(tool: levelScratchToolItem): number | null {
    if (!tool.isHurting && !this.map.harms(tool)) {
      this.since.delete(tool);
      return null;
    }
    const since = this.since.get(tool) ?? clock.play;
    this.since.set(tool, since);
    return clock.play - since;
  }

  /** Asked where a tool is let go. */
  isLeftWrong(tool: levelScratchToolItem): boolean {
    this.since.delete(tool);
    // At the end of a stroke the tip may be a little beside.
    return (tool.isHurting && !tool.hasWorked) || this.map.harms(tool, true) || this.isMisplaced(tool);
  }

  /** A mistake is counted, unless the level pardons it, and what would have been right shows itself. */
  sentence(tool: levelScratchToolItem) {
    const { map } = this;
    if (map.pardons(tool)) map.correct(tool.node);
    else bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, { by: tool.node });
  }

  // ---- out of its turn

  /** Who rubs on with the tool used last does no harm. */
  private isForgiven({ node: { name } }: levelScratchToolItem) {
    const { map } = this;
    return map.mistakes === 'never' || map.isWon || map.jobsOf(name).length > 0 || map.lastTool === name;
  }

  /** Over a place where something is done with it, or with any tool, but not now. */
  isOutOfTurn(tool: levelScratchToolItem, isLetGo: boolean): boolean {
    const { map } = this;
    if (this.isForgiven(tool)) return false;
    if (map.mistakes === 'anywhere' && isLetGo) return !tool.isAtHome;
    if (map.mistakes === 'part' || map.mistakes === 'anywhere') return tool.isOn(map.part);
    return map.allTracks
      .flat()
      .flatMap(worksOf)
      .some(
        (work) =>
          work.tool &&
          !work.places &&
          (map.mistakes === 'layers' || work.tool === tool.node.name) &&
          this.isOver(tool, work),
      );
  }

  /** Side by side: over a place where it has work later, and none now. */
  isTooEarly(tool: levelScratchToolItem): boolean {
    const { map } = this;
    const isDue = map.jobsOf(tool.node.name).some(({ work }) => this.isOver(tool, work));
    if (isDue || map.allTracks.length === 1 || map.mistakes === 'never') return false;
    return map.worksLater.some((work) => work.tool === tool.node.name && this.isOver(tool, work));
  }

  /** Where something has come out or was taken away already, there is nothing to be harmed. */
  private isOver(tool: levelScratchToolItem, work: Work) {
    const goal = goalOf(work);
    const isLeft = (part: Node) => part.name !== goal?.name || goal.isLeft(part);
    return this.map.named(placeOf(work)).some((part) => isLeft(part) && tool.isOn(part));
  }

  /** A piece over its place before its turn. */
  private isMisplaced(tool: levelScratchToolItem) {
    const { map } = this;
    if (map.mistakes === 'never' || map.jobsOf(tool.node.name).length) return false;
    return map.allTracks
      .flat()
      .flatMap(worksOf)
      .some(
        ({ tool: name, places }) =>
          places && name === tool.node.name && map.named(places).some((place) => tool.isOn(place)),
      );
  }
}
