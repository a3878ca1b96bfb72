// Tools that work where their jet hits. The jet starts at the child "nozzle", and the water splashes at the tool's tip.
//
//   tool('水枪', pic('水枪'), x, y, [-150, 30, 60, 60], ...jet(tipOf('pressureGun'), { x: -150, y: 30 }))
//
// In the level's table of tools, this tool needs `working: SPLASH`.

import { type Effect, Node, Particles, type Point } from '../../../engine';
import { pic } from '../../pictures';

export const SPLASH = '水花';

export const jet = (nozzle: Point, tip: Point, tints = [0xa9e3ff, 0xd9f3ff, 0xffffff]) => [
  new Node('nozzle', nozzle),
  new Particles(
    SPLASH,
    {
      pictures: [pic('drop'), pic('puff'), pic('dot')],
      rate: 46,
      life: [0.25, 0.5],
      area: [36, 36],
      direction: [0, 360],
      speed: [80, 300],
      gravity: 500,
      size: [[0.25, 0.75], 0.8],
      fade: [0.95, 0.8, 0],
      tints,
    },
    { ...tip, active: false },
  ),
];

const RAIN: Effect = {
  pictures: [pic('streak')],
  rate: 120,
  life: [0.16, 0.22],
  area: [50, 20],
  direction: [234, 242],
  speed: [560, 720],
  size: [[0.4, 0.9], 1],
  fade: [0.9, 0.9, 0.3],
  turn: [234, 242],
  tints: [0xa9e3ff, 0xd9f3ff, 0xffffff],
};

/** Water from a `showerHead`. The tool needs its tip near [-80, -82], and `working: '水柱'`. */
export const rain = () => new Particles('水柱', RAIN, { x: -18, y: 20 });

const WIND: Effect = {
  pictures: [pic('smoke'), pic('puff')],
  rate: 34,
  life: [0.3, 0.5],
  area: [6, 30],
  direction: [168, 192],
  speed: [260, 460],
  size: [[0.2, 0.4], 3],
  fade: [0, 0.6, 0],
  tints: [0xffe2c0, 0xffffff],
};

/** Air from the hair dryer of the drawing kit. The tool needs its tip at [-120, 32] and `working: '热风'`. */
export const warmAir = () => new Particles('热风', WIND, { x: -62, y: 32 });
