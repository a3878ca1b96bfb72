// Finds mistakes that a playthrough does not notice, because the level can still be won. Checks only levels with tools.

import type { Node } from '../engine';
import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { worksOf } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';

/** If more than this is left of a layer, the player can see that the layer is not clean. */
const DIRTY_PERCENT = 30;
/** Things of the same kind differ in width by at most this share. */
const ALIKE_SHARE = 0.25;

const stepsOf = (map: levelMap) => (map instanceof levelStepMap ? map.allTracks.flat() : []);

/** Returns the layers that count as clean although much of them may be left. */
export const halfWiped = (map: levelMap): string[] =>
  stepsOf(map)
    .flatMap(worksOf)
    .flatMap(({ wipes, left = 0 }) => (left > DIRTY_PERCENT ? (wipes ?? []) : []));

/** Returns things that no step mentions, although a step removes a neighbour of about the same width. */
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
