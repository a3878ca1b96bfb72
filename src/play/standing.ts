// Describes the state of a level in words. Messages of failed tests use it to say why the level is not won, or what has
// changed.

import type { Node } from '../engine';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { levelTakeApartPut } from '../gameform/script/bench/levelTakeApartPut';
import { goalOf, type Job } from '../gameform/script/bench/steps';
import { LevelDoor } from '../gameform/script/item/LevelDoor';
import type { levelMap } from '../gameform/script/level/levelMap';

/** A message with more lines than this would be too long to read. */
const MOST = 6;

const countOf = ({ itemNumCur, itemNumTotal }: levelMap) => `${itemNumCur} of ${itemNumTotal} are done`;

/** Returns a text such as " (3 left)" for tasks that count things, otherwise an empty text. */
function leftOf(map: levelStepMap, { work, count }: Job) {
  const goal = goalOf(work);
  const left = goal ? map.named(goal.name).filter(goal.isLeft).length : work.things && work.things - count;
  return left === undefined ? '' : ` (${left} left)`;
}

const jobsOf = (map: levelMap) =>
  map instanceof levelStepMap
    ? map.jobs.map((job) => `still to do: ${JSON.stringify(job.work)}${leftOf(map, job)}`)
    : [];

function inScene<T>(node: Node, look: (node: Node) => T[]): T[] {
  return [...look(node), ...node.children.flatMap((child) => inScene(child, look))];
}

/**
 * Returns a line for each item in its place, each part taken out, each open door and each current task. The last line
 * says how many things are done.
 */
export const standing = (map: levelMap): string[] => [
  ...inScene(map.view, (node) => {
    const { name, state } = node;
    return [
      state.tss?.isRight && `"${name}" is in its place`,
      node.getComponent(levelTakeApartPut)?.isOut && `"${name}" is taken out`,
      state.isOpen && `"${name}" is open`,
    ].filter((line) => typeof line === 'string');
  }),
  ...jobsOf(map),
  countOf(map),
];

/** Explains why the level is not won: what is missing, and what is still open. */
export function lacking(map: levelMap): string {
  const loose = map.things.flatMap(({ name, state: { tss, hiddenBy } }) => {
    if (!tss?.data || tss.isRight || (map instanceof levelStepMap && map.tools[name])) return [];
    const first = tss.firstMissing();
    const why = hiddenBy
      ? `, but still in "${hiddenBy.name}"`
      : first && first.name !== name
        ? `: "${first.name}" has to come first`
        : '';
    return [`"${name}" is not in its place${why}`];
  });
  const open = inScene(map.view, (node) => {
    const door = node.active ? node.getComponent(LevelDoor) : null;
    return door?.counts && door.isOpen ? [`"${node.name}" is still open`] : [];
  });
  const lines = [...new Set([...jobsOf(map), ...open, ...loose])];
  const more = lines.length > MOST ? [`${lines.length - MOST} more`] : [];
  return [countOf(map), ...lines.slice(0, MOST), ...more].join('; ');
}
