// The eye doctor's room.

import { Label, Layout, Node, pictures, Sprite, WHITE } from '../../engine';
import { pic as game } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { resultLayer } from '../../gameform/script/quiz/OwnResult';
import { opening } from '../../gameform/script/quiz/opening';
import { quizCat } from '../../gameform/script/quiz/quizCat';
import { stuck } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { level21Item, levelMap21 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const SQUARE = { width: 120, height: 120 };
const SCREEN = { x: -32, y: 24 };
const BOX = { x: 506, y: -34 };

const item = () => {
  const sprNode = new Sprite('sprNode', WHITE, SQUARE);
  return new Node('level21Item', SQUARE).add(sprNode, new Sprite('corners', pic('square'))).with(level21Item, {
    sprNode,
  });
};

function level21() {
  const doctor = quizCat('doctor', { x: -532, y: -344, scale: 0.72 });
  doctor.part('eyes')!.add(new Sprite('glasses', pic('glasses'), { y: -2 }));

  const panelContent = new Node('panelContent', { ...SCREEN, height: 380 }).with(Layout, { type: 'grid', spacing: 10 });
  const itmeSprList = ([0, 1, 2] as const).map(
    (left) => new Sprite('itmeSpr', pic(`time/${left}`), { x: BOX.x + 4, y: BOX.y + 82, active: false }),
  );
  const number = (name: string, text: string, x: number, fontSize: number) =>
    new Label(name, text, { x: BOX.x + 4 + x, y: BOX.y - 88, fontSize, color: 0xffe59a, width: 70, height: 80 });
  const curLevel = number('curLevel', '0', -32, 54);
  const counter = [curLevel, number('of', '/', 8, 36), number('maxLevel', '40', 42, 34)];

  const lifeNode = new Node('lifeNode').add(
    ...[-1, 0, 1].map((at) => new Sprite('life', game('quiz/life'), { x: at * 84, active: false })),
  );
  const layer_panel = opening({
    color: 0xc9aef2,
    heading: '色盲测试',
    wears: new Sprite('glasses', pic('glasses'), { y: 82 }),
    rules: [
      [pic('odd'), '找出颜色', '不一样的一块'],
      [pic('time/3'), '三秒一题', '一共四十题！'],
    ],
  });
  const gameEndLayer = resultLayer(
    '眼力报告',
    new Label('caption', '得分', { x: 60, y: 50, fontSize: 36 }),
    new Label('scoreNum', '', { x: 190, y: 52, fontSize: 64, color: 0xff6b5c, width: 150, height: 80 }),
    new Node('people', { x: 150, y: -20 }).add(
      new Label('before', '超过了', { x: -92, fontSize: 34 }),
      new Label('peopleNum', '', { x: 0, fontSize: 44, color: 0xff6b5c, width: 80, height: 60 }),
      new Label('after', '%人类', { x: 88, fontSize: 34 }),
    ),
    new Node('towerNode', { x: 150, y: -98 }).add(
      ...[-1, 0, 1].map((at) => new Sprite('eye', pic('eye'), { x: at * 98 })),
    ),
  );
  const parts = levelParts(pic('room'), {
    behind: [
      new Sprite('box', pic('box'), BOX),
      new Sprite('machine', pic('machine'), { ...SCREEN, y: SCREEN.y - 30 }),
    ],
    things: [panelContent, ...counter, ...itmeSprList],
  });
  const root = levelRoot(21, parts);
  parts.bg.add(doctor);
  root.add(stuck(lifeNode.set({ height: 80 }), { top: 12 }), layer_panel, gameEndLayer);
  return root.with(levelMap21, {
    ...parts,
    doctor,
    layer_panel,
    panelContent,
    lifeNode,
    curLevel,
    itmeSprList,
    gameEndLayer,
  });
}

export default levelBundle(21, { map: level21, sheet, hint, sounds, entities: { level21Item: item } });
