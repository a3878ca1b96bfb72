// Adds text to the image file of a hint: how many steps the hint shows, and the fingerprints of the level's steps. With
// this text, `test/everyLevel/won.test.ts` notices an outdated hint. Browsers ignore the text, because it follows the
// image data.

/** Returns the position after the image data. */
const end = (file: Buffer) => 8 + file.readUInt32LE(4);

export interface Told {
  steps: number;
  /** The fingerprints from `src/play/recipe.ts`. */
  recipe: string[];
}

export const tell = (file: Buffer, { steps, recipe }: Told): Buffer =>
  Buffer.concat([file.subarray(0, end(file)), Buffer.from([steps, ...recipe].join(' '))]);

export function told(file: Buffer): Told {
  const [steps, ...recipe] = file.toString('latin1', end(file)).split(' ');
  return { steps: Number(steps), recipe };
}
