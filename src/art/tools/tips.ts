// The tips of most tools. A tip is the point with which a tool works. `tipOf` measures from the centre of the picture,
// with y upwards, like positions of nodes. This file draws nothing, so scenes can import it:
//
//   new Node('trigger', tipOf('scissors'))

/** For each tool: width and height of its picture, and x and y of its tip, measured from the upper left corner. */
export const TIPS = {
  scissors: [92, 170, 46, 6],
  clippers: [80, 162, 40, 6],
  razor: [92, 168, 46, 14],
  comb: [62, 170, 6, 58],
  hairBrush: [76, 170, 38, 52],
  makeupBrush: [60, 170, 30, 12],
  toothbrush: [48, 170, 6, 28],
  hairDryer: [124, 140, 2, 38],
  lipstick: [48, 136, 32, 8],
  cottonPad: [84, 84, 42, 42],
  puff: [86, 86, 43, 43],
  swab: [30, 166, 15, 10],
  tweezers: [50, 168, 25, 4],
  pricker: [44, 168, 22, 2],
  squeezer: [44, 168, 22, 16],
  scrubBrush: [100, 158, 50, 8],
  sponge: [110, 76, 55, 38],
  spray: [99.6, 166, 8, 19],
  tube: [80, 156, 40, 4],
  foamCan: [72, 168, 8, 9],
  shampoo: [82, 168, 4, 28],
  soap: [104, 70, 52, 36],
  showerHead: [104, 160, 42, 48],
  towel: [112, 84, 56, 42],
  wipe: [106, 100, 53, 50],
  waterGun: [132, 110, 2, 35],
  pressureGun: [160, 126, 2, 30],
  foamGun: [160, 140, 2, 31],
  mop: [120, 180, 60, 34],
  vacuum: [104, 168, 52, 6],
  featherDuster: [120, 178, 60, 44],
  flySwatter: [96, 186, 48, 50],
  needle: [64, 160, 32, 2],
  pliers: [92, 162, 46, 10],
  screwdriver: [44, 168, 22, 2],
  hammer: [104, 166, 4, 27],
  spanner: [72, 168, 36, 14],
  glue: [66, 166, 33, 2],
  tape: [100, 104, 18, 92],
  magnifier: [96, 168, 48, 48],
  nailClippers: [64, 150, 32, 8],
  nailHook: [44, 168, 9, 18],
  footFile: [86, 160, 43, 20],
  knife: [44, 170, 30, 20],
  spatula: [70, 170, 35, 20],
  scraper: [86, 150, 43, 3],
  ladle: [78, 170, 39, 28],
  pipette: [44, 168, 22, 2],
  syringe: [60, 170, 30, 2],
  dropper: [64, 140, 32, 2],
  paintbrush: [62, 170, 31, 8],
} as const;

export type Tool = keyof typeof TIPS;

/**
 * Returns the tip of a tool. `turn` (degrees, counter-clockwise) and `size` are those that the level gives the tool.
 */
export function tipOf(tool: Tool, turn = 0, size = 1): { x: number; y: number } {
  const [width, height, left, top] = TIPS[tool];
  const [x, y] = [(left - width / 2) * size, (height / 2 - top) * size];
  const angle = (turn * Math.PI) / 180;
  const tidy = (value: number) => Math.round(value * 10) / 10;
  return { x: tidy(x * Math.cos(angle) - y * Math.sin(angle)), y: tidy(x * Math.sin(angle) + y * Math.cos(angle)) };
}
