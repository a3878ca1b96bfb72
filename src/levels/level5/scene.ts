// The rug with the dolls on it.

import { Node, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap5, PIECES } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** Where the dolls stand in one another. */
const FLOOR = -150;

/** Heights as they are drawn: the seam lies at 132 of 300, the upper half hangs 11 over it. */
const DRAWN = 300;
const SEAM = 132;
const LIP = 11;

/** Where each piece lies at the start. */
const SCATTERED: Record<string, [x: number, y: number, angle: number]> = {
  '1': [330, -120, -12],
  '2底': [-300, 10, 0],
  '2盖': [130, -310, 14],
  '3底': [250, -255, 0],
  '3盖': [-330, -160, -10],
  '4底': [-130, -290, 0],
  '4盖': [330, 40, 8],
  '5底': [-540, 20, 0],
  '5盖': [500, -230, 12],
  '6底': [-420, -270, 0],
  '6盖': [545, 40, -6],
};

function standing(name: string) {
  const { height } = pic(name as '1');
  if (name === '1') return FLOOR + 12 + height / 2;
  const whole = name.endsWith('底') ? (height * DRAWN) / (SEAM + 12) : (height * DRAWN) / (DRAWN - SEAM + LIP);
  return name.endsWith('底') ? FLOOR + height / 2 : FLOOR + ((SEAM - LIP) / DRAWN) * whole + height / 2;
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
  /** The open mouth of a lower half, behind its front. */
  const mouthOf = (name: string) => pic(`${name[0]}口` as '2口');
  const mouthHeight = (name: string) => pic(name as '2底').height * (0.5 - LIP / (SEAM + 12));
  // Lying pieces overlap as they would on a rug: the smaller ones on top.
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
  const parts = levelParts(pic('room'), { shapes: [shape], behind: mouths.reverse(), places, things: pieces });
  return levelRoot(5, parts).with(levelMap5, parts);
}

export default levelBundle(5, { map: level5, sheet, hint, sounds });
