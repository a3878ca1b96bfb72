// The stage with the dolls on it.

import { Node, Particles, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { FLOOR, LAMPS } from './places';
import { levelMap5, PIECES } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** Height of a doll before scaling. */
const DRAWN = 300;
/** Height of the seam above the foot of a doll, before scaling. */
const SEAM = 132;
/** How far the upper half of a doll reaches below the seam, before scaling. */
const LIP = 11;

/** Where each piece lies at the start. */
const SCATTERED: Record<string, [x: number, y: number, angle: number]> = {
  '1': [396, -318, -10],
  '2底': [-78, -306, 0],
  '2盖': [56, -314, 12],
  '3底': [226, -296, 0],
  '3盖': [-322, -164, -10],
  '4底': [-238, -296, 0],
  '4盖': [306, -160, 8],
  '5底': [-520, -96, 0],
  '5盖': [528, -264, 10],
  '6底': [-452, -272, 0],
  '6盖': [508, -58, -5],
};

function standing(name: string) {
  const { height } = pic(name as '1');
  if (!name.endsWith('盖')) return FLOOR + height / 2;
  const whole = (height * DRAWN) / (DRAWN - SEAM + LIP);
  return FLOOR + ((SEAM - LIP) / DRAWN) * whole + height / 2;
}

function level5() {
  const places = PIECES.map((name, zIndex) => {
    const { width, height } = pic(name as '1');
    return new Node(name, {
      y: standing(name),
      width: Math.max(width, 150),
      height: Math.max(height, 150),
      zIndex: zIndex - 50,
    });
  });
  /** Returns the picture of a bowl's opening, which is drawn behind the front of the bowl. */
  const mouthOf = (name: string) => pic(`${name[0]}口` as '2口');
  const mouthHeight = (name: string) => pic(name as '2底').height * (0.5 - LIP / (SEAM + 12));
  // Smaller pieces lie on top of larger ones.
  const pieces = [...PIECES].reverse().map((name) => {
    const [x, y, angle] = SCATTERED[name]!;
    const piece = new Sprite(name, pic(name as '1'), { x, y, angle });
    if (name.endsWith('底')) piece.add(new Sprite('口', mouthOf(name), { y: mouthHeight(name), zIndex: -1 }));
    return piece;
  });
  const mouths = PIECES.filter((name) => name.endsWith('底')).map(
    (name) => new Sprite(`${name[0]}口`, mouthOf(name), { y: standing(name) + mouthHeight(name), active: false }),
  );

  const shape = new Sprite('shape', pic('shape'), { y: FLOOR + pic('shape').height / 2 });
  const lamps = LAMPS.map((place) => new Sprite('灯', pic('灯'), place));
  // The kitten is hidden until the end.
  const kitten = new Sprite('小猫', pic('小猫'), { y: FLOOR + 60, active: false });
  const snow = new Particles(
    '雪',
    {
      pictures: [pic('雪')],
      rate: 7,
      life: [5, 7],
      area: [900, 10],
      direction: [255, 285],
      speed: [46, 70],
      size: [[0.3, 0.8], 0.9],
      fade: [0, 0.95, 0],
    },
    { y: 300 },
  );
  const parts = levelParts(pic('room'), {
    scenery: [snow],
    shapes: [shape],
    behind: [...lamps, ...mouths.reverse(), kitten],
    places,
    things: pieces,
  });
  return levelRoot(5, parts).with(levelMap5, { ...parts, lamps, kitten });
}

export default levelBundle(5, { map: level5, sheet, hint, sounds });
