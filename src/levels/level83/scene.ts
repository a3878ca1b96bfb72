// The sea outside, the window with its parts, the tray, and a barometer.

import { tipOf } from '../../art/tools/tips';
import {
  by,
  type Effect,
  forever,
  inTurn,
  Node,
  type NodeProps,
  Particles,
  type Picture,
  run,
  Sprite,
  sineInOut,
  to,
  WHITE,
  wait,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { jet } from '../../gameform/script/bench/jet';
import { layer, lookOf, tip, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BAROMETER, BASKET, CLOTH, DRAPES, NEEDLE, PANE, TRAY, TROUGH, WINDOW } from './places';
import { levelMap83 } from './rules';
import sounds from './sounds';

const { width, height } = WINDOW;
const AT = { x: WINDOW.x, y: WINDOW.y };

/** The rain. It ends at the sill. */
const RAIN: Effect = {
  pictures: [shared('streak')],
  rate: 70,
  life: [0.42, 0.46],
  area: [width - 100, 30],
  direction: [262, 264],
  speed: [820, 860],
  size: [[0.3, 0.6], 1],
  turn: [262, 264],
  fade: [0.2, 0.6, 0.3],
  tints: [0xe9f6ff],
};

function outside() {
  const sunshine = new Sprite('外晴', pic('外晴'), { opacity: 0 });
  const boat = new Sprite('船', pic('船'), { x: 70, y: -6, scale: 0.62 });
  const cat = new Sprite('猫', pic('猫淋'), { x: -128, y: -112 });
  const rain = new Particles('雨', RAIN, { x: 36, y: height / 2 - 14 });
  run(boat, forever(inTurn(by(4, { x: 110, angle: 4 }, sineInOut), by(4, { x: -110, angle: -4 }, sineInOut))));
  // The cat shivers.
  const shiver = inTurn(by(0.05, { x: 3 }), by(0.1, { x: -6 }), by(0.05, { x: 3 }));
  run(cat, forever(inTurn(wait(1.4), shiver, shiver, shiver)));
  return {
    sunshine,
    cat,
    rain,
    sea: new Node('窗外', AT).add(new Sprite('外雨', pic('外雨')), sunshine, boat, cat, rain),
  };
}

// ---- the parts that are taken down and washed

const panes = (name: string) =>
  [-1, 1].map((side) => new Sprite(name, pic('窗户'), { x: (side * PANE.width) / 2, scaleX: -side }));

const GREY = 0xe0d4c6;

/**
 * Creates an item. A `flip` of -1 mirrors its picture. The item itself is not mirrored, because dragging sets the
 * item's scale.
 */
const mirrored = (name: string, picture: Picture, props: NodeProps, flip: number, color = 0xffffff) =>
  new Node(name, { width: picture.width, height: picture.height, ...props }).add(
    new Sprite('画', picture, { scaleX: flip, color }),
  );

function oldCurtain() {
  const piece = (name: keyof typeof DRAPES, picture: Picture, flip = 1) =>
    mirrored(name, picture, DRAPES[name], flip, GREY);
  return new Node('旧窗帘', { width, height }).add(
    ...panes('画'),
    new Sprite('画', pic('玻璃脏')),
    piece('纱帘', pic('纱帘')),
    piece('左帘', pic('边帘')),
    piece('右帘', pic('边帘'), -1),
    piece('左带', pic('绑带')),
    piece('右带', pic('绑带')),
    piece('帘头', pic('帘头')),
    piece('娃娃', pic('娃娃愁')),
  );
}

/**
 * Things hang on cords above the trough. They are smaller there, so that the sea stays visible and washing does not
 * take long.
 */
const ON_LINE = { scale: 0.78, y: -14 };
const cords = ({ width, height: high }: { width: number; height: number }) => {
  const long = (height / 2 - ON_LINE.y) / ON_LINE.scale - high / 2 + 20;
  return [-1, 1].map(
    (side) =>
      new Sprite('绳', WHITE, {
        x: side * (width / 2 - 26),
        y: (high + long) / 2 - 8,
        width: 6,
        height: long,
        color: 0x9a6b45,
      }),
  );
};
const NET = { width: 594, height: 428 };

/** Colours of the soap, which match the tools: green for windows, and pink for cloth. */
const SUDS = { window: 0xdcfabe, cloth: 0xffd0e0 };
const suds = (colour: number) => lookOf('皂液', pic('皂液'), colour);

/** The foam is larger than the thing below it. */
const foam = () => layer('泡沫', pic('泡沫'));

const screen = () =>
  new Node('纱窗', { ...NET, ...ON_LINE }).add(
    ...cords(NET),
    new Sprite('画', pic('纱窗'), { angle: 90, scale: NET.width / PANE.height }),
    layer('污渍', pic('网灰')),
    suds(SUDS.window),
    foam(),
  );

const glass = () =>
  new Node('玻璃', { width, height }).add(...panes('画'), layer('污渍', pic('玻璃脏')), suds(SUDS.window), foam());

const cloth = () =>
  new Node('窗帘', { ...CLOTH, ...ON_LINE }).add(
    ...cords(CLOTH),
    new Sprite('画', pic('帘布')),
    lookOf('湿布', pic('帘布'), 0xb9c3d6, new Sprite('画', pic('水珠'))),
    lookOf('脏布', pic('帘布'), 0xbfae94, new Sprite('画', pic('布污'))),
    suds(SUDS.cloth).set({ y: -4, scaleX: CLOTH.width / width, scaleY: (CLOTH.height - 36) / height }),
    foam(),
  );

const casing = () => new Node('窗框', { width: width + 100, height: height + 100 }).add(layer('框灰', pic('框灰')));

/** The positions of both panes, relative to the middle of the window. */
const SLOTS = [-1, 1].map((side) => ({ x: (side * PANE.width) / 2, y: 0 }));
const newCurtain = () =>
  new Node('新窗帘', { width, height }).add(...SLOTS.map((slot) => new Sprite('影', pic('位'), slot)));

/** Creates the places for everything that is put back. The panes are behind, and the doll is in front. */
function places() {
  const place = (
    name: string,
    { width, height }: Picture,
    { x, y }: { x: number; y: number },
    zIndex: number,
    flip = 1,
  ) => new Node(name, { x: AT.x + x, y: AT.y + y, width, height, zIndex, scaleX: flip });
  return [
    ...SLOTS.map((slot, i) => place('窗户', pic('窗户'), slot, 1, i ? -1 : 1)),
    // The fly screen fits over either pane. The pane where the screen does not hide the cat comes first.
    ...[SLOTS[1]!, SLOTS[0]!].map((slot) => place('纱窗', pic('纱窗'), slot, 2)),
    place('边帘', pic('边帘'), DRAPES.左帘, 3),
    place('边帘', pic('边帘'), DRAPES.右帘, 3, -1),
    place('帘头', pic('帘头'), DRAPES.帘头, 4),
    place('娃娃', pic('娃娃愁'), DRAPES.娃娃, 5),
  ];
}

// ---- the tray

const COLUMN = 62;
/** The water gun works where its jet ends. */
const muzzle = tipOf('waterGun');
const hits = { x: muzzle.x - 120, y: muzzle.y };

/** zIndex of items that are not in their places yet. */
const ABOVE = 10;

/** The bow of a new curtain. Both curtains are alike and fit both sides: the place on the right mirrors them. */
const bow = () => new Sprite('带', pic('绑带'), { x: DRAPES.左带.x - DRAPES.左帘.x, y: DRAPES.左带.y - DRAPES.左帘.y });

function onTray() {
  const { x, y } = TRAY;
  const piece = (name: string, picture: Picture, left: number, high: number, scale: number) =>
    new Sprite(name, picture, { x: x + left, y: y + high, scale, zIndex: ABOVE, active: false });
  return [
    new Sprite('盘', pic('盘'), TRAY),
    tool('清洁液', pic('清洁液'), x - COLUMN, y + 172, [-74, 60, 60, 60]),
    tool('洗衣液', pic('洗衣液'), x + COLUMN, y + 172, [-60, 40, 60, 60]),
    tool('海绵擦', pic('海绵擦'), x - COLUMN, y + 22, [0, 0, 90, 60]),
    tool('刷子', pic('刷子'), x + COLUMN, y + 8, tip(tipOf('scrubBrush'), 70)),
    tool('高压水枪', pic('高压水枪'), x - COLUMN + 4, y - 106, [hits.x, hits.y, 60, 60], ...jet(muzzle, hits)),
    tool('吹风机', pic('吹风机'), x + COLUMN - 6, y - 186, [-100, 30, 60, 60]),
    tool('抹布', pic('抹布'), x, y, [0, 0, 100, 70]).set({ scale: 1.3 }),
    piece('窗户', pic('窗户'), -58, 192, 0.32),
    piece('窗户', pic('窗户'), 58, 192, 0.32),
    piece('纱窗', pic('纱窗'), -58, 42, 0.32),
    piece('娃娃', pic('娃娃愁'), 58, 42, 0.8),
    piece('边帘', pic('边帘'), -58, -106, 0.3).add(bow()),
    piece('边帘', pic('边帘'), 58, -106, 0.3).add(bow()),
    piece('帘头', pic('帘头'), 0, -226, 0.32),
  ];
}

function level83() {
  const { sea, sunshine, cat, rain } = outside();
  const dust = new Sprite('框灰', pic('框灰'), AT);
  const web = new Sprite('蛛网', pic('蛛网'), { x: AT.x + width / 2 + 96, y: AT.y + height / 2 - 30 });
  const needle = new Sprite('指针', pic('指针'), { ...BAROMETER, angle: NEEDLE.rain });
  const patches = new Sprite('光斑', pic('光斑'), { x: AT.x, y: -340, active: false });
  // These are hidden behind the tray until it leaves.
  const corner = [
    new Sprite('塔', pic('塔'), { x: TRAY.x, y: 96 }),
    new Sprite('望远镜', pic('望远镜'), { x: TRAY.x + 4, y: -190 }),
  ];
  const beams = new Sprite('阳光', pic('阳光'), { ...AT, scale: 1.3, active: false });
  const flowers = new Sprite('花', pic('花'), { x: AT.x, y: AT.y - height / 2 + 36, scale: 0.86, active: false });
  const outline = new Sprite('纱窗位', pic('位'), {
    x: AT.x + SLOTS[1]!.x,
    y: AT.y,
    color: 0x2fa583,
    active: false,
  });
  run(outline, forever(inTurn(to(0.5, { opacity: 120 }, sineInOut), to(0.5, { opacity: 255 }, sineInOut))));
  const roleNode = new Node('role', AT).add(oldCurtain(), screen(), cloth(), glass(), casing(), newCurtain());
  const basket = new Node('篮', BASKET).add(
    new Sprite('衣堆', pic('衣堆'), { y: 76, active: false }),
    new Sprite('画', pic('篮')),
  );
  const duck = new Sprite('鸭', pic('鸭'), { x: -150, y: 54 });
  run(duck, forever(inTurn(by(1, { y: 7, angle: 6 }, sineInOut), by(1, { y: -7, angle: -6 }, sineInOut))));
  const trough = new Node('水槽', { ...TROUGH, active: false }).add(duck, new Sprite('画', pic('水槽')));
  const areaNode = new Node('areaNode', { ...AT, width: width + 160, height: height + 160 });
  const parts = levelParts(pic('room'), {
    scenery: [patches, beams, ...corner, sea, dust, web, needle],
    behind: [areaNode, roleNode, trough, basket],
    places: places(),
    things: onTray(),
    front: [outline, flowers],
  });
  return levelRoot(83, parts).with(levelMap83, {
    ...parts,
    areaNode,
    roleNode,
    basket,
    trough,
    sunshine,
    rain,
    needle,
    cat,
    beams,
    patches,
    dust,
    web,
    flowers,
    outline,
  });
}

export default levelBundle(83, { map: level83, sheet, hint, sounds });
