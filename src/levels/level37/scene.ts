// A gamer's room, the computer with a cat on it, and the washing line on which its parts hang while they are cleaned.

import { by, forever, inTurn, Node, run, type Size, Sprite, set, sineInOut, to, wait } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { loosePlug, plugHolder } from '../../gameform/script/item/plugHolder';
import { plugItemNode } from '../../gameform/script/item/plugItemNode';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure } from '../../resources/cat/figure';
import hint from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import { CABLE, CASE, FAN, FANS, LINE, PARTS, SCREWS } from './places';
import { CARE, KINDS, levelMap37 } from './rules';
import sounds from './sounds';

type Kind = keyof typeof PARTS | '风扇';

const sizeOf = (kind: Kind): Size & { near: number; bare?: number } => (kind === '风扇' ? FAN : PARTS[kind]);

/** The dirt that each tool removes: stains, mould, hair or dust. */
const TAKES = { 毛巾_5: '渍', 刷子_6: '霉', 刷子_7: '毛', 空气_8: '灰' } as const;
type Tool = keyof typeof TAKES;
type Dirt = (typeof TAKES)[Tool];

/** Dirt of one kind, as large as the part that it covers. On tall parts it is turned. */
function dirt(name: string, look: Dirt, width: number, height: number) {
  const isTall = height > width * 1.6;
  const isWide = isTall || width > height * 1.6;
  const size = isTall ? { width: height, height: width, angle: 90 } : { width, height };
  return new Sprite(name, pic(`${look}${isWide ? '宽' : '方'}`), size);
}

// ---- the computer

function part(kind: Kind, at: { x: number; y: number }) {
  const { width, height } = sizeOf(kind);
  return new Sprite(kind, pic(kind), at).add(dirt('脏', '灰', width, height).set({ opacity: 170 }));
}

function sleeper() {
  const cat = catFigure('cat', 'home', { x: -196, y: CASE.height / 2 - 26, scale: 0.5 });
  cat.play('sleep', 0);
  return cat;
}

function computer(cat: Node) {
  const lid = new Sprite('主机盖', pic('主机盖')).add(new Sprite('眼', pic('睁眼'), { y: 52 }));
  const bunny = new Sprite('脏', pic('灰团'), { x: 196, y: -146 });
  run(bunny, forever(inTurn(wait(1.6), by(0.14, { y: 14 }), by(0.14, { y: -14 }))));
  return new Node('机箱', CASE).add(
    new Sprite('箱', pic('箱'), { y: -11 }),
    bunny,
    part('主板', PARTS.主板),
    part('CPU', PARTS.CPU),
    part('散热器', PARTS.散热器),
    part('内存', PARTS.内存),
    part('显卡', PARTS.显卡),
    new Sprite('管', pic('管'), { x: -42, y: 140 }),
    part('水冷', PARTS.水冷),
    part('电源', PARTS.电源),
    part('装饰', PARTS.装饰),
    ...FANS.map((at) => part('风扇', at)),
    lid,
    ...SCREWS.map((at) => new Sprite('螺丝', pic('螺丝'), at)),
    layer('污垢', pic('污垢')),
    layer('药水', pic('药水')),
    layer('灰尘', pic('灰尘')),
    new Sprite('灯带', pic('灯带'), { active: false }),
    cat,
  );
}

// ---- the washing line

const wiped = (name: string, look: Dirt, width: number, height: number) =>
  scratchLayer(new Node(name, { y: -LINE.drop, width, height }), true, dirt('画', look, width, height));

function page(name: string) {
  const kind = name.replace('2', '') as Kind;
  const { near, bare = 0, ...size } = sizeOf(kind);
  const [width, height] = [size.width * near, size.height * near];
  const top = -LINE.drop + height / 2 - bare;
  const [upper, lower] = CARE[name]!.map((tool) => TAKES[tool as Tool]) as [Dirt, Dirt];
  return new Node(`${name}页`, { x: LINE.here.x, y: LINE.y }).add(
    new Sprite('绳', shared('texture/common/线'), { mode: 'sliced', y: top / 2, width: -top, height: 10, angle: 90 }),
    new Sprite(kind, pic(kind), { y: -LINE.drop, scale: near }),
    wiped('灰', lower, width, height),
    wiped('脏', upper, width, height),
    new Sprite('夹子', pic('夹子'), { y: top + 14 }),
  );
}

// ---- the room

function monitor() {
  const desktop = new Sprite('桌面', pic('桌面'), { y: 48, active: false }).add(
    new Sprite('图标1', pic('图标1'), { x: -222, y: 92 }),
    new Sprite('图标2', pic('图标2'), { x: -128, y: 92 }),
    new Sprite('图标3', pic('图标3'), { x: -34, y: 92 }),
    new Sprite('战报', pic('战报'), { x: -86, y: -40 }),
  );
  return new Sprite('显示器', pic('显示器'), { x: -120, y: 900, active: false }).add(
    new Sprite('转圈', pic('转圈'), { y: 48, scale: 0.8, active: false }),
    desktop,
  );
}

function level37() {
  const cat = sleeper();
  const machine = computer(cat);
  const rope = { y: LINE.y, mode: 'sliced', width: 1900, height: 10, active: false } as const;
  const line = new Sprite('晾绳', shared('texture/common/线'), rope);
  const roleNode = new Node('role').add(machine, ...KINDS.map(page));
  const cable = { ...CABLE, plugged: pic('线1'), resting: pic('线2') };
  const plugNode = plugHolder(loosePlug(CABLE.rest).with(plugItemNode), cable);
  const screen = monitor();
  const neon = new Sprite('霓虹', pic('霓虹'), { x: -552, y: 16 });
  const flicker = inTurn(wait(2.6), set({ opacity: 120 }), wait(0.06), set({ opacity: 255 }), wait(0.1));
  run(neon, forever(inTurn(flicker, set({ opacity: 90 }), to(0.5, { opacity: 255 }, sineInOut))));
  const hammer = new Node('锤子_2', { x: 562, y: -96, width: 104, height: 166 }).add(
    new Node('trigger', { x: -48, y: 56, width: 30, height: 40 }),
    new Sprite('锤', pic('锤子')),
  );
  const things = [
    new Sprite('盘', pic('盘'), { x: 500, y: -74 }),
    tool('刷子_3', pic('刷子'), 440, 92, [0, 71, 80, 30]),
    tool('清洁剂_6', pic('清洁剂'), 562, 92, [-42, 64, 50, 50]),
    tool('螺丝刀_1', pic('螺丝刀'), 440, -96, [0, 82, 30, 30]),
    hammer,
    tool('毛巾_4', pic('毛巾'), 500, -254, [0, 0, 90, 60]),
    tool('毛巾_5', pic('毛巾'), 500, 40, [0, 0, 80, 70]),
    tool('刷子_6', pic('牙刷'), 500, -170, [-18, 57, 40, 40]),
    tool('刷子_7', pic('刷子'), 500, 40, [0, 71, 80, 30]),
    tool('空气_8', pic('气吹'), 500, -170, [0, 82, 40, 40]),
  ];
  const parts = levelParts(pic('room'), {
    scenery: [neon],
    behind: [plugNode, line, roleNode, screen],
    things,
  });
  return levelRoot(37, parts).with(levelMap37, { ...parts, roleNode, machine, plugNode, line, screen, cat });
}

export default levelBundle(37, { map: level37, sheet, hint: [hint, hint2], sounds });
