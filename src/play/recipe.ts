// Fingerprints of the steps of a level with tools (`levelStepMap`). The hint stores three characters for each step, so
// that tests notice when the hint no longer shows what the player has to do.

import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import type { Step } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';

/**
 * Fields that change nothing in the pictures of the hint, such as how clean a layer must be or how long something
 * takes.
 */
const UNTOLD = ['name', 'left', 'seen', 'touched', 'takes', 'praised', 'on'];

/** Returns a step as text, without its functions and the `UNTOLD` fields. */
const inWords = (step: Step) => JSON.stringify(step, (key, value) => (UNTOLD.includes(key) ? undefined : value));

/** Returns three letters or digits for a text. Different texts rarely get the same ones. */
function lettersFor(text: string): string {
  let sum = 7;
  for (const letter of text) sum = (sum * 31 + letter.codePointAt(0)!) % 46_655;
  return sum.toString(36).padStart(3, '0');
}

const stepsOf = (map: levelMap) => (map instanceof levelStepMap ? map.allTracks.flat().map(inWords) : []);

export const recipeOf = (map: levelMap): string[] => stepsOf(map).map(lettersFor);

/** Returns a description of the first step that differs from the stored ones. Undefined if nothing has changed. */
export function changedSince(recipe: string[], map: levelMap): string | undefined {
  const steps = stepsOf(map);
  const at = Array.from({ length: Math.max(steps.length, recipe.length) }, (_, i) => i);
  const changed = at.find((i) => !steps[i] || lettersFor(steps[i]) !== recipe[i]);
  return changed === undefined ? undefined : `step ${changed}: ${steps[changed] ?? 'removed'}`;
}
