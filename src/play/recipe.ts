// What the steps of a level with tools say about what one does and sees. Its hint remembers them, each in three letters, and is
// old as soon as one has changed.

import { levelStepMap } from '../gameform/script/bench/levelStepMap';
import type { Step } from '../gameform/script/bench/steps';
import type { levelMap } from '../gameform/script/level/levelMap';

/** How clean is clean, how long something takes and what is praised can't be told from the pictures. */
const UNTOLD = ['name', 'left', 'seen', 'touched', 'takes', 'praised', 'on'];

/** A step in words, without what its functions do. */
const inWords = (step: Step) => JSON.stringify(step, (key, value) => (UNTOLD.includes(key) ? undefined : value));

/** Three letters that hardly any other text has. */
function lettersFor(text: string): string {
  let sum = 7;
  for (const letter of text) sum = (sum * 31 + letter.codePointAt(0)!) % 46_655;
  return sum.toString(36).padStart(3, '0');
}

const stepsOf = (map: levelMap) => (map instanceof levelStepMap ? map.allTracks.flat().map(inWords) : []);

export const recipeOf = (map: levelMap): string[] => stepsOf(map).map(lettersFor);

/** The first step that is not as it was told, in words; undefined if nothing has changed. */
export function changedSince(recipe: string[], map: levelMap): string | undefined {
  const steps = stepsOf(map);
  const at = Array.from({ length: Math.max(steps.length, recipe.length) }, (_, i) => i);
  const changed = at.find((i) => !steps[i] || lettersFor(steps[i]) !== recipe[i]);
  return changed === undefined ? undefined : `step ${changed}: ${steps[changed] ?? 'is gone'}`;
}
