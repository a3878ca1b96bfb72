// A gun that works where its jet hits: the child "nozzle" is where that comes from, and at its tip it splashes.
//
//   tool('水枪', pic('水枪'), x, y, [-150, 30, 60, 60], ...jet(tipOf('pressureGun'), { x: -150, y: 30 }))   with working: '水花'

import { Node, Particles, type Point } from '../../../engine';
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
