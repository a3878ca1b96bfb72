// A yeti on a terrace who holds up a foot for a pedicure, a tray of tools, and a cat that sits in a slipper.

import { BIG_TOES } from '../../art/people/places';
import { type Tool, tipOf } from '../../art/tools/tips';
import { Node, type Picture, Sprite } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { ARCH, BALL, FOOT, HEEL, TRAY, UNDER_NAILS } from './places';
import { levelMap53 } from './rules';
import sounds from './sounds';

/**
 * Uses only the position. The width and height of the same box give the picture its size in
 * onFoot.art.ts, which keeps the drawing and its place together.
 */
const at = ([x, y]: Box) => ({ x, y });
const covering = (name: string, picture: Picture, box: Box) => layer(name, picture).set(at(box));
const lying = (name: string, picture: Picture, box: Box, props = {}) =>
  new Sprite(name, picture, { ...at(box), ...props });

/** The long claws. The toes cover their roots. */
const claws = () =>
  BIG_TOES.map(({ x, y, turn, width }, i) => {
    const angle = (turn * Math.PI) / 180;
    // The distance from the toe to the middle of the claw, along the direction of the toe. A toe
    // of width 96 gives about 88. The unscaled claw picture is 104 high, so its root lies 88 - 52
    // = 36 from the toe's centre, hidden behind the toe.
    const way = width * 0.44 + 46;
    const claw = new Sprite('长甲', pic(i ? '长甲2' : '长甲1'), {
      x: x - Math.sin(angle) * way,
      y: y + Math.cos(angle) * way,
      angle: turn,
      zIndex: -1,
    });
    // The other claws shrink with their toe: a width of 72 gives a scale of 0.75.
    return claw.set({ scale: i ? width / 96 : 1 });
  });

/** The paw prints that the cat leaves on the foot after the win. */
const PRINTS = [
  [-70, -110, 20],
  [-30, 70, -6],
  [110, 40, -30],
] as const;

/**
 * With equal `zIndex`, later children lie on top, so the order follows the treatment: shells over
 * the crab, gum over cream over redness, and mud over everything. The steps in rules.ts refer to
 * these children by name.
 */
const foot = () =>
  new Node('role', { x: FOOT.x, y: FOOT.y, scale: FOOT.size, width: 420, height: 560 }).add(
    new Sprite('短甲', pic('短甲'), { zIndex: -2 }),
    ...claws(),
    new Sprite('脚', pic('脚')),
    covering('甲泥', pic('甲泥'), UNDER_NAILS),
    lying('行李贴', pic('行李贴'), BALL, { angle: -7 }),
    covering('硬茧', pic('硬茧'), BALL),
    new Sprite('小旗', pic('小旗'), { x: 24, y: BALL[1] + 88 }),
    lying('红', pic('红'), ARCH),
    covering('乳霜', pic('乳霜'), ARCH),
    covering('口香糖', pic('口香糖'), ARCH),
    lying('夹痕', pic('夹痕'), HEEL),
    covering('药膏', pic('药膏'), HEEL),
    lying('贴布', pic('贴布'), HEEL, { angle: 8 }),
    lying('小蟹', pic('小蟹'), HEEL),
    covering('贝壳', pic('贝壳'), HEEL),
    ...PRINTS.map(([x, y, angle]) => new Sprite('爪印', pic('爪印'), { x, y, angle, active: false })),
    layer('泥', pic('泥')),
  );

/**
 * Gives 410, 502 and 594, each outer column 60 inside the edge of the tray.
 */
const COLUMNS = [TRAY.x - 92, TRAY.x, TRAY.x + 92];
const ROWS = [TRAY.y + 184, TRAY.y, TRAY.y - 184];

/**
 * Reads the working point from the table of tool tips and makes a square of the given size around
 * it.
 */
const tipFor = (name: Tool, size: number): Box => {
  const { x, y } = tipOf(name);
  return [x, y, size, size];
};

function tools() {
  const [left, middle, right] = COLUMNS as [number, number, number];
  const [top, centre, bottom] = ROWS as [number, number, number];
  const roller = new Sprite('磨头', pic('磨头'), { y: 62 });
  // Starts hidden. Its name must match `working` and `motions` in the row of the sprayer.
  const jet = new Sprite('水柱', pic('水柱'), { x: -110, y: 20, active: false });
  return [
    new Sprite('盘', pic('盘'), TRAY),
    tool('水枪', pic('水枪'), left + 4, top, [-152, 20, 60, 60], jet).set({ scale: 0.76 }),
    tool('甲缝勾', pic('甲缝勾'), middle, top, tipFor('nailHook', 24)),
    tool('指甲钳', pic('指甲钳'), right, top, tipFor('nailClippers', 36)),
    tool('刮刀', pic('刮刀'), left, centre, tipFor('scraper', 50)),
    tool('钳子', pic('钳子'), middle, centre, tipFor('pliers', 30)),
    tool('棉签', pic('棉签'), right, centre, tipFor('swab', 24)),
    tool('纱布', pic('纱布'), left, bottom, [0, 0, 80, 80]),
    tool('喷雾', pic('喷雾'), middle, bottom, [-62, 62, 60, 50]).set({ scale: 0.9 }),
    tool('打磨机', pic('打磨机'), right, bottom, [0, 62, 70, 34], roller),
  ];
}

function level53() {
  const roleNode = foot();
  const face = new Sprite('脸', pic('平静'), { y: -22 });
  const head = new Sprite('头', pic('头'), { x: -312, y: 118 }).add(face);
  const cat = catFigure('猫', 'home', { x: -548, y: -338, scale: 0.62 }).with(Idle);
  const jar = new Sprite('霜', pic('霜'), { x: 500, y: -250, active: false });
  // The cat stands between slipper and strap to look seated inside. The foot comes last, in front
  // of the yeti.
  const behind = [
    new Sprite('雪人', pic('雪人'), { x: -312, y: -30 }),
    head,
    new Sprite('拖鞋', pic('拖鞋'), { x: -548, y: -336 }),
    cat,
    new Sprite('鞋带', pic('鞋带'), { x: -548, y: -306 }),
    roleNode,
  ];
  const parts = levelParts(pic('room'), { behind, things: tools(), front: [jar] });
  // Fills the fields that `levelMap53` declares without a value; its animations need them from the
  // start.
  return levelRoot(53, parts).with(levelMap53, { ...parts, roleNode, head, face, cat, jar });
}

export default levelBundle(53, { map: level53, sheet, hint, sounds });
