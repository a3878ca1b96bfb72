// A stall at the night market.

import { Label, Layout, Node, pictures, Sprite } from '../../engine';
import { pic as game } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { resultLayer } from '../../gameform/script/quiz/OwnResult';
import { opening } from '../../gameform/script/quiz/opening';
import { quizCat } from '../../gameform/script/quiz/quizCat';
import { button, stuck } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { GESTURES, levelMap26 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** Puts the anchor of a hand into the middle of its palm. */
const PALM = { anchorY: 1 - 220 / 760 };

const hand = (name: string, whose: 'my' | 'cat', angle: number) =>
  new Node(name, { angle }).add(
    ...GESTURES.map((gesture) => new Sprite(gesture, pic(`${whose}/${gesture}`), { ...PALM, scale: 0.9 })),
  );

const life = () =>
  new Node('life', { width: 64, height: 60 }).add(
    new Sprite('dead', game('quiz/life/lost')),
    new Sprite('live', game('quiz/life')),
  );

function level26() {
  const rival = quizCat('rival', { y: -172, scale: 0.94 });
  const examinNode = new Node('examinNode', { x: 262, y: 132 }).add(
    ...([0, 1, 2] as const).map((outcome) => new Sprite(String(outcome), pic(`examin/${outcome}`))),
  );
  const scheduleNode = new Sprite('scheduleNode', pic('board'), { x: -4, anchorY: 0.33 }).add(
    ...([0, 1, 2, 3, 4] as const).map((left) => new Sprite(String(left), pic(`time/${left}`), { y: -26 })),
  );
  const badCats = ([0, 1, 2] as const).map(
    (who) => new Sprite(`badCat${who}Node`, pic(`badCat${who}`), { x: 1055, y: -40, active: false }),
  );
  const myHandNode = hand('myHandNode', 'my', 7);
  const catHandNode = hand('catHandNode', 'cat', -7);
  const gestureNodes = GESTURES.map((gesture, i) =>
    button(gesture, { icon: pic(`button/${gesture}`), x: (i - 1) * 146, y: -288 }),
  );
  const lifeLayout = new Node('lifeLayout', { width: 220, height: 60 })
    .with(Layout, { spacing: 8, from: 'start' })
    .add(life(), life(), life());

  const layer_panel = opening({
    color: 0xff9c8a,
    heading: '石头剪刀布',
    wears: new Sprite('headband', pic('headband'), { y: 128 }),
    rules: [
      [pic('examin/0'), '看清要求！', '要输还是要赢？'],
      [pic('button/shear'), '点一下出拳', '一共二十回合'],
    ],
  });
  const gameEndLayer = resultLayer(
    '反应年龄',
    new Label('caption', '你的反应年龄是', { x: 150, y: 42, fontSize: 36 }),
    new Label('yearLabel', '', { x: 126, y: -42, fontSize: 96, color: 0xff6b5c, width: 170, height: 120 }),
    new Label('unit', '岁', { x: 234, y: -56, fontSize: 44 }),
  );
  const parts = levelParts(pic('room'), {
    things: [examinNode, scheduleNode, ...badCats, catHandNode, myHandNode, ...gestureNodes],
  });
  parts.bg.add(rival);
  const root = levelRoot(26, parts).add(stuck(lifeLayout, { left: 150, top: 24 }), layer_panel, gameEndLayer);
  return root.with(levelMap26, {
    ...parts,
    rival,
    layer_panel,
    myHandNode,
    catHandNode,
    examinNode,
    scheduleNode,
    lifeLayout,
    badCats,
    gestureNodes,
    gameEndLayer,
  });
}

export default levelBundle(26, { map: level26, sheet, hint, sounds });
