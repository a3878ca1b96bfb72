// A hint remembers how many steps it tells, written behind its picture, where no browser looks. So a level whose steps have
// changed is told that its hint is old.

/** Where the picture ends. */
const end = (file: Buffer) => 8 + file.readUInt32LE(4);

export const tell = (file: Buffer, steps: number): Buffer =>
  Buffer.concat([file.subarray(0, end(file)), Buffer.from(`${steps}`)]);

export const told = (file: Buffer): number => Number(file.toString('latin1', end(file)));
