// The table with its round board, and the yard with the oven.

import { tipOf } from '../../art/tools/tips';
import { Node, type Picture, Sprite } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { holds } from '../../resources/cat/motions';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  BOARD,
  CAT,
  GIFT,
  GIFT_PLACE,
  INGREDIENTS,
  KNOB,
  MOON,
  OIL,
  OVEN,
  PIECES,
  PITCH,
  RADIUS,
  ROUND,
  ROUNDS,
  SLOTS,
  TIN,
  TIN_PLACE,
  TRAY,
  WINDOW,
} from './places';
import { KINDS, levelMap90 } from './rules';
import sounds from './sounds';

const hidden = { active: false };

const mixing = () =>
  new Node('和面').add(
    new Sprite('大碗', pic('大碗')),
    new Sprite('油', pic('油'), hidden),
    new Sprite('黄', pic('黄'), hidden),
    new Sprite('糖油', pic('糖油'), hidden),
    new Sprite('面粉', pic('面粉'), hidden),
    new Sprite('面团', pic('面团'), hidden),
    new Node('碗', { width: 360, height: 360 }),
  );

const board = () =>
  new Node('案板').add(
    new Node('擀面杖范围', { width: 520, height: 330 }),
    new Sprite('面团', pic('面团')),
    new Sprite('面条', pic('面条'), { ...hidden, fillFrom: 'right' }),
    ...Array.from({ length: PIECES }, (_, i) => {
      const x = (i + 0.5 - PIECES / 2) * PITCH;
      return new Sprite('条', pic('条'), { x, ...hidden });
    }),
    ...ROUNDS.map((place) => new Sprite('面剂', pic('面剂'), { ...place, ...hidden })),
    ...ROUNDS.map((place) => new Node('馅位', { ...place, width: ROUND, height: ROUND })),
    ...ROUNDS.map((place) => new Sprite('月饼', pic('月饼0'), { ...place, ...hidden, zIndex: 2 })),
    new Sprite('刀片', pic('刀片'), { ...hidden, zIndex: 3 }),
  );

const baking = () =>
  new Node('烤盘').add(
    new Sprite('盘子', pic('烤盘')),
    ...ROUNDS.map((place) => new Sprite('饼', pic('月饼0'), place)),
    layer('油光', pic('油光')),
    new Sprite('油碗', pic('蘸碗'), { x: OIL.x - BOARD.x, y: OIL.y - BOARD.y }).add(
      new Sprite('名', pic('油名'), { y: -50 }),
    ),
  );

/** Creates the oven with three cakes on each rack. */
const oven = () => {
  const middle = { x: OVEN.x - BOARD.x, y: OVEN.y - BOARD.y };
  const pane = { x: middle.x + WINDOW.x, y: middle.y + WINDOW.y };
  return new Node('烤箱').add(
    new Sprite('烤箱', pic('烤箱'), middle),
    ...ROUNDS.map((_, i) => {
      const y = pane.y + (i < 3 ? 18 : -88);
      return new Sprite('侧饼', pic('侧饼'), {
        x: pane.x + ((i % 3) - 1) * (i < 3 ? 88 : 74),
        y,
        anchorY: 0,
        scaleX: i < 3 ? 1 : 0.84,
      });
    }),
    new Sprite('火光', pic('火光'), { ...pane, ...hidden }),
    new Sprite('玻璃', pic('玻璃'), pane),
    new Sprite('旋钮', pic('旋钮'), { x: middle.x + KNOB.x, y: middle.y + KNOB.y }),
  );
};

/** Creates the faint shape of a thing where it belongs. */
const outline = (picture: Picture, place: { x: number; y: number }) =>
  new Sprite('影', picture, { ...place, color: 0x5a1418, opacity: 90 });

const packing = () =>
  new Node('装盒').add(
    new Sprite('红布', pic('红布')),
    outline(pic('盒盖'), GIFT_PLACE),
    outline(pic('月饼盒'), TIN_PLACE),
    new Node('礼盒', { ...GIFT_PLACE, ...GIFT }),
    new Node('月饼盒', { ...TIN_PLACE, width: TIN, height: TIN }),
  );

/** Creates a small bowl with an ingredient. Its label lies close to it, or a touch there would take the next bowl. */
const ingredient = (name: string, row: number, label: Picture, content: Picture, scale: number) =>
  tool(
    name,
    pic('小碗'),
    INGREDIENTS.x,
    INGREDIENTS.y[row]!,
    [0, 0, 70, 70],
    new Sprite('料', content, { y: 2, scale }),
    new Sprite('名', label, { y: -66, zIndex: 1 }),
  );

const small = 0.53;
const cakeInBox = (i: number) =>
  new Sprite('饼', pic(KINDS[i % 3]!.picture), { ...SLOTS[i]!, scale: small, color: KINDS[i % 3]!.baked });

function box() {
  const last = PIECES - 1;
  return new Sprite('礼盒', pic('礼盒'), { x: TRAY.x, y: TRAY.y + 116 }).add(
    ...SLOTS.slice(0, last).map((_, i) => cakeInBox(i)),
    new Node('空位', { ...SLOTS[last]!, width: 80, height: 80 }),
    new Sprite('盒盖', pic('盒盖'), { ...hidden, zIndex: 2 }),
  );
}

const square = ({ x, y }: { x: number; y: number }, size: number): Box => [x, y, size, size];

function level90() {
  const roleNode = new Node('role', BOARD).add(mixing(), board(), baking(), oven(), packing());
  const { x, y } = TRAY;
  const fillings = ROUNDS.map(
    (_, i) =>
      new Sprite(`馅料${i % 3}`, pic('馅料'), {
        x: x + (i < 3 ? -66 : 66),
        y: y + 142 - (i % 3) * 142,
        color: KINDS[i % 3]!.filling,
      }),
  );
  const green = KINDS[2];
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    new Sprite('食谱', pic('食谱'), { x, y: y + 126, angle: 1 }),
    ingredient('油_1', 0, pic('油名'), pic('油'), 0.33),
    ingredient('黄_3', 1, pic('黄名'), pic('黄'), 0.42),
    ingredient('面粉_2', 2, pic('粉名'), pic('面粉'), 0.36).add(new Sprite('盖', pic('盖'), { y: 4 })),
    tool('捣蛋器_4', pic('捣蛋器'), x, y - 102, [0, 56, 50, 50]).set({ scale: 1.3 }),
    tool('刷子_5', pic('刮刀'), x, y - 102, square(tipOf('spatula'), 50)).set({ scale: 1.3 }),
    tool('擀面杖_6', pic('擀面杖'), x, y, [0, 0, 58, 190]).set({ scale: 1.25 }),
    ...fillings,
    tool('磨具_7', pic('磨具'), x, y, [0, 39, 60, 60]),
    tool(
      '刷子1_8',
      pic('刷子'),
      x,
      y,
      square(tipOf('paintbrush'), 50),
      new Sprite('油', pic('油'), { y: 64, scale: 0.2, ...hidden }),
    ).set({ scale: 1.3 }),
    box(),
    new Node('抹茶月饼', { x: x - 84, y: y - 130, width: 90, height: 90 }).add(
      new Sprite('饼', pic(green.picture), { scale: small, color: green.baked }),
    ),
    new Sprite('月饼盒', pic('月饼盒'), { x: x + 56, y: y - 130 }),
  ];
  const moon = new Sprite('月亮', pic('月亮'), MOON);
  const cat = catFigure('猫', 'home', CAT, { holds: holds('eyes/open') }).with(Idle);
  const snack = new Sprite('点心', pic('月饼2'), {
    x: CAT.x,
    y: CAT.y + 92,
    scale: 0.86,
    color: green.baked,
    ...hidden,
  });
  const present = new Sprite('礼物', pic('礼物'), { x: OVEN.x, y: -160, ...hidden });
  const yard = new Node('院子').add(new Sprite('夜', pic('院子'), { mode: 'mirrored' }), moon, present, cat, snack);
  const areaNode = new Node('areaNode', { ...BOARD, width: 2 * RADIUS, height: 2 * RADIUS });
  const parts = levelParts(pic('room'), { behind: [areaNode, yard, roleNode], things });
  return levelRoot(90, parts).with(levelMap90, { ...parts, areaNode, roleNode, yard, moon, cat, snack, present });
}

export default levelBundle(90, { map: level90, sheet, hint, sounds });
