// Sets how the parts look before the first step and after each task.

import { hide, type Node, run, stop, to } from '../../../engine';
import { rinse, ticketOf } from './layers';
import type { levelStepMap } from './levelStepMap';
import { goalOf, layersOf, type Step, type Track, worksOf } from './steps';

/**
 * Sets how the layers look before their first task. Layers that are wiped first are visible. Layers that are painted
 * first are hidden. Things that a task reveals or places are hidden, too.
 */
export function dress(tracks: Track[], { part: first, roleNode }: levelStepMap) {
  const seen = new Set<Node>();
  for (const { steps } of tracks) {
    let part = first;
    for (const step of steps) {
      if (step.part) part = roleNode.child(step.part)!;
      for (const work of worksOf(step)) {
        const goal = goalOf(work);
        for (const layer of part.children) {
          if (goal?.isHidden && layer.name === goal.name) layer.active = false;
          if (seen.has(layer) || !layersOf(work).includes(layer.name)) continue;
          seen.add(layer);
          ticketOf(layer).maskNode.inverted = work.wipes?.includes(layer.name) === true;
        }
      }
    }
  }
}

/** Applies the results of a finished task: rinses off its foam, and hides and shows the things that it names. */
export function showResult(
  map: levelStepMap,
  { along = [], wipes = [], hides = [], fades = [], shows = [], floods, after }: Step,
) {
  const all = (names: string[]) => names.flatMap((name) => map.named(name));
  for (const layer of all([...along, ...wipes])) rinse(layer, map.brushFor(layer));
  for (const water of map.named(floods)) run(water, to(2, { opacity: 0 }), hide);
  for (const part of all([...along.filter((name) => !fades.includes(name)), ...hides])) part.active = false;
  for (const part of all(fades)) run(part, to(1, { opacity: 0 }), hide);
  for (const part of all(shows)) {
    stop(part);
    part.set({ active: true, opacity: 255 });
  }
  after?.();
}
