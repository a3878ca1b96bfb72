// Slips in a level with tools that nobody notices who only wins it.

import type { Node } from '../engine';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { worksOf } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';

/** Where more may be left of a layer, one sees that it is not clean. */
const DIRTY_PERCENT = 30;
/** Things of one kind differ by no more than this share of their width. */
const ALIKE_SHARE = 0.25;

const stepsOf = (map: levelMap) => (map instanceof levelStepMap ? map.allTracks.flat() : []);

/** Layers that a step calls clean while much of them is left. */
export const halfWiped = (map: levelMap): string[] =>
  stepsOf(map)
    .flatMap(worksOf)
    .flatMap(({ wipes, left = 0 }) => (left > DIRTY_PERCENT ? (wipes ?? []) : []));

/** What lies among things that a step takes away, and looks like one of them, but belongs to no step. */
export function strangers(map: levelMap): Node[] {
  if (!(map instanceof levelStepMap)) return [];
  const steps = stepsOf(map);
  const named = JSON.stringify(steps);
  const taken = steps.flatMap(worksOf).map(({ removes }) => removes);
  return [map.roleNode, ...map.roleNode.children].flatMap(({ children }) =>
    children.filter((thing, i) => {
      const isAlike = (one?: Node) =>
        one && taken.includes(one.name) && Math.abs(thing.width / one.width - 1) < ALIKE_SHARE;
      return !named.includes(`"${thing.name}"`) && [children[i - 1], children[i + 1]].some(isAlike);
    }),
  );
}
