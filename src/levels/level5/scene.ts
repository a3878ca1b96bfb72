// The rug with the dolls on it.

import { Node, Sprite } from '../../engine';
import { pic } from './pictures';
import { levelMap5, PIECES } from './rules';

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

export function level5() {
  const places = PIECES.map((name, zIndex) => {
    const { width, height } = pic(name as '1');
    return new Node(name, {
      y: standing(name),
      width: Math.max(width, 150),
      height: Math.max(height, 150),
      zIndex: zIndex - 50,
    });
  });
  // Lying pieces overlap as they would on a rug: the smaller ones on top.
  const pieces = [...PIECES].reverse().map((name) => {
    const [x, y, angle] = SCATTERED[name]!;
    return new Sprite(name, pic(name as '1'), { x, y, angle });
  });
  const insides = PIECES.filter((name) => name.endsWith('底')).map((name) => {
    const picture = pic(`里${name}` as '里2底');
    const y = standing(name) + pic(name as '2底').height / 2 - picture.height / 2;
    return new Sprite(`里${name}`, picture, { y, active: false, zIndex: -10 });
  });

  const showItemNode = new Node('showItemNode').add(...pieces);
  const hideItemNode = new Node('hideItemNode').add(...places);
  const dropItemNode = new Node('dropItemNode');
  const shape = new Sprite('shape', pic('shape'), { y: FLOOR + pic('shape').height / 2 });
  const view = new Node('view').add(shape, ...insides.reverse(), hideItemNode, showItemNode, dropItemNode);
  const bg = new Sprite('bg', pic('room'));
  return new Node('level5', { height: 750 })
    .add(bg, view)
    .with(levelMap5, { bg, view, showItemNode, hideItemNode, dropItemNode });
}
