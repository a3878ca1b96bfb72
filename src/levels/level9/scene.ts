// The freezer, the ice cream, and our cat as the shopkeeper.

import { Node, Particles, Sprite } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { ABOVE, BELOW, FREEZER } from './freezer';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { LOOSE, levelMap9 } from './rules';
import sounds from './sounds';

const TILL = { x: 540, y: -96 };

const above = (column: number): [number, number] => [ABOVE[column]!.x, ABOVE[column]!.y];
const below = (column: number): [number, number] => [BELOW[column]!.x, BELOW[column]!.y];

function shopkeeper() {
  const cat = catFigure('老板', 'home', { x: TILL.x + 44, y: TILL.y - 26, scale: 0.6 }).with(Idle);
  cat.part('head')!.add(new Sprite('草帽', pic('草帽'), { y: 184, zIndex: 9 }));
  return cat;
}

/** Cold air that sinks from the freezer. */
const mist = () =>
  new Particles(
    '冷气',
    {
      pictures: [effects('puff')],
      rate: 9,
      life: [2, 3.2],
      area: [FREEZER.width - 80, 6],
      direction: [250, 290],
      speed: [16, 34],
      size: [[0.7, 1.3], 2.2],
      fade: [0, 0.34, 0],
    },
    { x: FREEZER.x, y: FREEZER.y + FREEZER.height / 2 - 6 },
  );

function level9() {
  const { things, places, shapes } = strays(
    {
      草莓棒冰: { from: [-462, -224, 82], to: above(0) },
      巧克力棒冰: { from: [140, -226, -78], to: above(1) },
      猫猫棒冰: { from: [-598, -262, 10], to: above(2) },
      西瓜棒冰: { from: [372, -222, 84], to: above(3) },
      彩虹棒冰: { from: [606, -266, -12], to: above(4) },
      薄荷棒冰: { from: [-226, -224, -84], to: above(5) },
      草莓冰杯: { from: [-108, -236], to: below(0) },
      甜筒: { from: [252, -312, 64], to: below(1) },
      圣代: { from: [-346, -234, 8], to: below(2) },
      刨冰: { from: [492, -240], to: below(3) },
      夹心: { from: [-250, -318, -8], to: below(4) },
      星星桶: { from: [-430, -316, -6], to: below(5) },
      海盐冰杯: { from: [420, -316], to: below(6) },
    },
    pic,
  );
  for (const thing of things) thing.scale = LOOSE;
  const dear = new Sprite('刺客', pic('刺客'), { x: 14, y: -268 }).add(
    new Sprite('价签', pic('价签'), { x: 66, y: -8, anchorX: 0.1, active: false }),
    new Sprite('盖子', pic('盖子'), { y: 46 }),
  );
  const keeper = shopkeeper();
  const bill = new Sprite('账单', pic('账单'), { x: TILL.x + 66, y: TILL.y - 26 });
  const areaNode = new Node('areaNode', FREEZER);
  const counter = new Node('counter', { y: -280, width: 2400, height: 190 });
  const parts = levelParts(pic('room'), {
    scenery: [keeper, bill, new Sprite('收银台', pic('收银台'), TILL), mist()],
    shapes,
    behind: [areaNode, counter],
    places,
    things: [...things, dear],
  });
  return levelRoot(9, parts).with(levelMap9, { ...parts, areaNode, counter, keeper, bill });
}

export default levelBundle(9, { map: level9, sheet, hint, sounds });
