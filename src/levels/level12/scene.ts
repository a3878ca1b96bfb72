// The cow on the loft, the trays with the tools, and the cat that helps the vet.

import { tipOf } from '../../art/tools/tips';
import { type Effect, forever, inTurn, Node, Particles, run, Sprite, sineInOut, to } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { Cow } from './cow';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { COVER } from './places';
import { levelMap12 } from './rules';
import sounds from './sounds';

/** Dust in the morning sun. */
const MOTES: Effect = {
  pictures: [effects('dot')],
  rate: 5,
  life: [4, 6],
  area: [1200, 360],
  direction: [0, 360],
  speed: [6, 22],
  size: [[0.1, 0.28], 1],
  fade: [0, 0.8, 0],
  tints: [0xfff3c4],
};

/** The jet of water. It shoots out of the nozzle to the left. */
const JET: Effect = {
  pictures: [effects('streak')],
  rate: 110,
  life: [0.1, 0.14],
  area: [4, 12],
  direction: [177, 183],
  speed: [720, 860],
  size: [[0.5, 1], 1],
  fade: [0.95, 0.9, 0.5],
  turn: [177, 183],
  tints: [0xa9e3ff, 0xd9f3ff, 0xffffff],
};

const HOOF = { x: 90, y: 72 };

function leg() {
  const over = (name: '细菌' | '老茧' | '粗角' | '泥') => layer(name, pic(name)).set(COVER);
  return new Node('role', HOOF).add(
    new Sprite('蹄', pic('蹄'), { y: 118 }),
    new Node('蹄面', { y: -50, width: 400, height: 340 }),
    layer('红肿', pic('红肿')).set({ x: 96, y: -40 }),
    over('细菌'),
    new Sprite('黑斑', pic('黑斑'), { x: -120, y: -8 }),
    new Sprite('黑斑', pic('黑斑'), { x: 78, y: -126, scale: 0.8 }),
    new Sprite('黑斑', pic('黑斑'), { x: -78, y: -150, scale: 0.7 }),
    new Sprite('钉子', pic('钉子'), { x: 128, y: 2 }),
    over('老茧'),
    over('粗角'),
    over('泥'),
    layer('药泡', pic('药泡')).set({ x: 98, y: -36 }),
    new Sprite('绑好', pic('绑好'), { y: -44, active: false }),
  );
}

const SWISH = inTurn(to(0.9, { angle: 15 }, sineInOut), to(0.9, { angle: -15 }, sineInOut));

function level12() {
  const faces = (['难过', '平静', '开心'] as const).map((name) => new Sprite(name, pic(name), { y: -53 }));
  const cow = new Sprite('牛头', pic('牛头'), { x: -262, y: 160 }).add(...faces).with(Cow);
  const neck = new Sprite('牛颈', pic('牛颈'), { x: -262, y: 346 });
  const tail = new Sprite('尾巴', pic('尾巴'), { x: 356, y: 318, anchorY: 1, scale: 1.2 });
  run(tail, forever(SWISH));
  const cat = catFigure('猫', 'home', { x: 520, y: -186, scale: 0.68 }).with(Idle);
  cat.part('head')!.add(new Sprite('草帽', pic('草帽'), { y: 176, zIndex: 1 }));
  const roleNode = leg();
  const grinder = new Node('磨砂刀', { x: -470, y: -272, width: 96, height: 170 }).add(
    new Node('trigger', { y: 36, width: 60, height: 60 }),
    new Sprite('磨机', pic('磨机'), { y: -24 }),
    new Sprite('磨盘', pic('磨盘'), { y: 36 }),
  );
  const things = [
    // Leave the space below the hoof free: tools from there would always pass over the hoof.
    new Sprite('左盘', pic('左盘'), { x: -410, y: -272 }),
    new Sprite('右盘', pic('右盘'), { x: 522, y: -272 }),
    tool('水枪', pic('水枪'), -584, -272, [-150, 20, 60, 60], new Particles('水柱', JET, { x: -64, y: 20 })),
    grinder,
    tool('刮刀', pic('刮刀'), -386, -272, [6, 70, 40, 40]),
    tool('钳子', pic('钳子'), -312, -272, [0, tipOf('pliers').y, 30, 30]),
    tool('消毒液', pic('消毒液'), -218, -272, [-90, 62, 50, 50]),
    tool('药', pic('药'), 452, -272, [-80, 76, 50, 50]),
    tool('绑带', pic('绑带'), 574, -272, [0, 0, 100, 90]),
  ];
  const behind = [new Particles('尘', MOTES), tail, cat, neck, cow, roleNode];
  const parts = levelParts(pic('room'), { behind, things });
  return levelRoot(12, parts).with(levelMap12, { ...parts, roleNode, cow: cow.getComponent(Cow)!, cat });
}

export default levelBundle(12, { map: level12, sheet, hint, sounds });
