// The bath with the cat and its paw, and the tray with the tools.

import { PAW_TOES } from '../../art/animals/places';
import { tipOf } from '../../art/tools/tips';
import {
  by,
  type Effect,
  forever,
  inTurn,
  Node,
  Particles,
  type Picture,
  run,
  Sprite,
  sineInOut,
  to,
} from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { Bather } from './bather';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { COVER, SIZE, WATER } from './places';
import { levelMap8 } from './rules';
import sounds from './sounds';

const STEAM: Effect = {
  pictures: [effects('smoke'), effects('puff')],
  rate: 5,
  life: [3, 5],
  area: [1300, 120],
  direction: [80, 100],
  speed: [24, 60],
  size: [[0.8, 1.6], 2.4],
  fade: [0, 0.3, 0],
  spin: [-12, 12],
};

const SNOW: Effect = {
  pictures: [effects('dot')],
  rate: 7,
  life: [7, 9],
  area: [1500, 10],
  direction: [255, 285],
  speed: [40, 70],
  size: [[0.15, 0.5], 1],
  fade: [0.9, 0.9, 0],
};

const PAW = { x: -50, y: -74 };

/** Creates a claw at the tip of each toe. */
function nails() {
  const looks = [pic('指甲1'), pic('指甲2'), pic('指甲3'), pic('指甲1')];
  return PAW_TOES.map(({ x, y, turn }, i) => {
    const angle = (turn * Math.PI) / 180;
    const place = { x: (x - Math.sin(angle) * 116) * SIZE, y: (y + Math.cos(angle) * 116) * SIZE };
    const nail = new Node('指甲', { ...place, width: 64, height: 74, zIndex: -1, angle: turn });
    return nail.add(new Sprite('画', looks[i], { scaleX: x < 0 ? 1 : -1 }));
  });
}

const covering = (name: string, picture: Picture) => layer(name, picture).set({ x: COVER.x, y: COVER.y });

function paw() {
  return new Node('role', PAW).add(
    new Sprite('短指甲', pic('短指甲'), { y: 140 }),
    ...nails(),
    new Sprite('爪', pic('爪'), { y: -22 }),
    covering('粉肉垫', pic('粉肉垫')),
    covering('污垢', pic('污垢')),
    covering('乱毛', pic('乱毛')),
    covering('泡沫', pic('泡沫')),
  );
}

const BOB = inTurn(by(1.4, { y: 8, angle: 4 }, sineInOut), by(1.4, { y: -8, angle: -4 }, sineInOut));
const SPREAD = inTurn(to(1.5, { scaleX: 1.05 }, sineInOut), to(1.5, { scaleX: 0.97 }, sineInOut));

const floating = (node: Node, motion = BOB) => {
  run(node, forever(motion));
  return node;
};

function level8() {
  const cat = catFigure('猫', 'home', { x: -404, y: -262, scale: 1.12 }).with(Idle);
  const slices = [-54, 54].map((x) => new Sprite('黄瓜', pic('黄瓜'), { x, y: 82, zIndex: 2 }));
  cat
    .part('head')!
    .add(
      ...slices,
      new Sprite('头巾', pic('头巾'), { y: 190, zIndex: 1 }),
      new Sprite('橘子', pic('橘子'), { y: 240, zIndex: 1 }),
    );
  // Hide the tail: it would be under water.
  cat.part('tail')!.active = false;
  cat.with(Bather, { slices });
  const roleNode = paw();
  const behind = [
    new Particles('雪', SNOW, { y: 390 }),
    cat,
    new Sprite('水', pic('水面1'), { x: cat.x, y: WATER.cat - 100 }),
    floating(new Sprite('波纹', pic('波纹'), { x: cat.x, y: WATER.cat - 4 }), SPREAD),
    floating(new Sprite('浮橘', pic('浮橘'), { x: -590, y: -250 })),
    floating(new Sprite('浮橘', pic('浮橘'), { x: 262, y: -150, scale: 0.7 })),
    roleNode,
    new Sprite('水', pic('水面2'), { x: PAW.x, y: WATER.leg - 115 }),
    floating(new Sprite('波纹', pic('波纹'), { x: PAW.x, y: WATER.leg }), SPREAD),
    new Particles('雾', STEAM, { y: -230 }),
  ];
  const things = [
    new Sprite('盘', pic('tray'), { x: 490, y: -66 }),
    new Node('指甲剪', { x: 424, y: 116, width: 100, height: 160 }).add(
      new Node('trigger', { y: 50, width: 36, height: 36 }),
      new Sprite('剪2', pic('剪2')),
      new Sprite('剪1', pic('剪1')),
    ),
    tool('剃毛刀', pic('剃毛刀'), 556, 116, [0, 66, 50, 40]),
    tool('香波', pic('香波'), 424, -70, [-40, 50, 40, 40]),
    tool('喷雾', pic('喷雾'), 556, -70, [-90, 62, 50, 50]),
    tool('护脚膏', pic('护脚膏'), 490, -250, [0, tipOf('tube').y, 40, 40], new Sprite('盖子', pic('盖子'), { y: 62 })),
  ];
  const parts = levelParts(pic('room'), { behind, things });
  return levelRoot(8, parts).with(levelMap8, { ...parts, roleNode, bather: cat.getComponent(Bather)! });
}

export default levelBundle(8, { map: level8, sheet, hint, sounds });
