// The man with the long beard, and a tray of tools on each side.

import { Node, Sprite } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap23 } from './rules';
import sounds from './sounds';

const CHIN: Box = [0, -90, 392, 292];
const PIMPLE = { x: -96, y: 40 };

/** Animals and things that have settled in the beard. */
function lodgers() {
  const sleeper = new Node('住客', { x: 10, y: -252, width: 120, height: 90 }).add(
    ...catBehind(0, 26, 0.46),
    new Sprite('窝', pic('胡子窝'), { y: -34, zIndex: -1 }),
  );
  return [
    new Sprite('住客', pic('梳子'), { x: 120, y: -76 }),
    new Sprite('住客', pic('鱼骨'), { x: 128, y: -190 }),
    new Sprite('住客', pic('鸟窝'), { x: -138, y: -150 }),
    sleeper,
  ];
}

function uncle() {
  return new Sprite('role', pic('uncle'), { y: -12 }).add(
    new Sprite('cape', pic('cape'), { y: -449 }),
    // The skin that the razor hurts. This area keeps a distance from the beard, whose exact edge is hard to see.
    new Node('脸部', { y: 170, width: 260, height: 130 }),
    new Sprite('痘痘', pic('痘痘'), PIMPLE),
    new Sprite('痘印', pic('痘印'), { ...PIMPLE, active: false }),
    new Sprite('油光', pic('油光'), { active: false }),
    layer('油脂', pic('scar')).set({ ...PIMPLE, active: false }),
    new Sprite('大黑头', pic('大黑头'), { x: PIMPLE.x, y: PIMPLE.y + 3, active: false }),
    layer('药膏', pic('cream')).set(PIMPLE),
    layer('胡茬', pic('stubble'), CHIN),
    layer('泡沫', pic('foam'), CHIN),
    layer('胡子', pic('beard'), CHIN),
    layer('长胡子', pic('long'), [0, -136, 410, 400]),
    ...lodgers(),
    new Sprite('笑', pic('笑'), { y: -78, active: false }),
    layer('洗面泡', pic('wash'), [0, -24, 380, 404]),
    new Sprite('眼睛', pic('眼睛2'), { active: false }),
  );
}

const scissors = (x: number, y: number) =>
  new Node('剪刀_10', { x, y, width: 90, height: 170 }).add(
    new Node('trigger', { y: 56, width: 40, height: 40 }),
    new Sprite('剪刀2', pic('剪刀2')),
    new Sprite('剪刀1', pic('剪刀1')),
  );

const puff = (y: number) => new Sprite('anim', pic('puff'), { y, active: false });

function level23() {
  const roleNode = uncle();
  const things = [
    new Sprite('左盘', pic('tray'), { x: -492, y: -70 }),
    new Sprite('右盘', pic('tray'), { x: 492, y: -70 }),
    scissors(-560, 90),
    tool('电动剃须刀_5', pic('电动剃须刀'), -430, 90, [0, 54, 60, 40]),
    tool(
      '剃须泡沫_6',
      pic('剃须泡沫'),
      -560,
      -100,
      [0, 84, 40, 40],
      new Sprite('盖子', pic('盖子'), { y: 62 }),
      puff(92),
    ),
    tool('剃须刀_4', pic('剃须刀'), -430, -100, [0, 66, 80, 30]),
    tool('毛巾_8', pic('毛巾'), -492, -262, [0, 0, 90, 60]),
    tool('挤痘针_1', pic('挤痘针'), 400, 90, [0, 80, 10, 10]),
    tool('挤痘器_2', pic('挤痘器'), 490, 90, [0, 66, 20, 20]),
    tool('面签棒_3', pic('面签棒'), 580, 90, [0, 70, 24, 24]),
    tool('洗面奶_9', pic('洗面奶'), 430, -130, [0, 80, 40, 40], puff(88)),
    tool('爽肤水_7', pic('爽肤水'), 555, -130, [-50, 60, 40, 40]),
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode], things });
  return levelRoot(23, parts).with(levelMap23, {
    ...parts,
    roleNode,
    blink: [pic('眼睛1'), pic('眼睛2'), pic('眼睛1')],
  });
}

export default levelBundle(23, { map: level23, sheet, hint, sounds });
