// The face in front of the mirror, the tray with the make-up, and the cat.

import { Node, Sprite } from '../../engine';
import { madeUpFace, makeUpTools } from '../../gameform/script/bench/makeUpScene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BULBS } from './places';
import { levelMap76 } from './rules';
import sounds from './sounds';

const TRAY = { x: 446, y: -60 };

function level76() {
  const roleNode = madeUpFace(
    pic,
    { x: -190, y: -36 },
    [new Sprite('长发', pic('长发'), { y: -100, active: false })],
    [
      new Sprite('头发', pic('头发'), { y: 110 }),
      new Sprite('发箍', pic('发箍'), { y: 176 }),
      new Sprite('化妆头发', pic('化妆头发'), { y: -60, active: false }),
    ],
  );
  const cat = catFigure('猫', 'home', { x: TRAY.x, y: -306, scale: 0.95 }).with(Idle);
  cat.part('head')!.add(new Sprite('猫妆', pic('猫妆'), { y: 45 }));
  const { boxNode, tools } = makeUpTools(pic, TRAY);
  const lights = new Node('灯光').add(
    ...BULBS.map((place) => new Sprite('灯', pic('灯'), { ...place, active: false })),
  );
  const things = [new Sprite('盘', pic('tray'), TRAY), boxNode, ...tools];
  const parts = levelParts(pic('room'), { behind: [lights, cat, roleNode], things });
  return levelRoot(76, parts).with(levelMap76, { ...parts, roleNode, boxNode, cat, lights });
}

export default levelBundle(76, { map: level76, sheet, hint, sounds });
