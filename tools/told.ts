// A hint remembers how many steps it tells, and of which work, written behind its picture, where no browser looks. So a level
// whose steps have changed is told that its hint is old.

/** Where the picture ends. */
const end = (file: Buffer) => 8 + file.readUInt32LE(4);

export interface Told {
  steps: number;
  /** See `src/play/recipe.ts`. */
  recipe: string[];
}

export const tell = (file: Buffer, { steps, recipe }: Told): Buffer =>
  Buffer.concat([file.subarray(0, end(file)), Buffer.from([steps, ...recipe].join(' '))]);

export function told(file: Buffer): Told {
  const [steps, ...recipe] = file.toString('latin1', end(file)).split(' ');
  return { steps: Number(steps), recipe };
}
