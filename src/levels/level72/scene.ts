// The basin on the lawn, one foot in it and one beside it, a tray with one tool, and the cat in the sun.

import { BIG_NAILS, BIG_TOES } from '../../art/people/places';
import { type Tool, tipOf } from '../../art/tools/tips';
import { by, forever, inTurn, Node, type Picture, run, Sprite, sineInOut, to, wait } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { lyingCat } from '../../resources/cat/lying';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BALL, BASIN, BIG, BIG_NAIL, BOOT, CAT, CORN, FOOT, GAPS, SHIN, TOES, TRAY, WHOLE } from './places';
import { levelMap72 } from './rules';
import sounds from './sounds';

const at = ([x, y]: Box) => ({ x, y });
const covering = (name: string, picture: Picture, box: Box) => layer(name, picture).set(at(box));
const lying = (name: string, picture: Picture, box: Box, props = {}) =>
  new Sprite(name, picture, { ...at(box), ...props });

/** Creates the long ends of all nails except the big one. */
const tips = () =>
  BIG_TOES.slice(1).map(({ x, y, turn, width }) => {
    const angle = (turn * Math.PI) / 180;
    const way = width * (BIG_NAILS.down + 0.42);
    return new Sprite('甲尖', pic('甲尖'), {
      x: x - Math.sin(angle) * way,
      y: -y - Math.cos(angle) * way,
      angle: -turn,
      scale: width / 96,
    });
  });

const corner = (side: number) =>
  new Sprite('甲角', pic('甲角'), { x: BIG_NAIL[0] + side * 40, y: BIG_NAIL[1] - 22, scaleX: -side, active: false });

/** Creates the ladybird, which walks about on the foot. */
function ladybird() {
  const she = new Sprite('瓢虫', pic('瓢虫'), { x: -52, y: -104, angle: 24 });
  run(she, forever(inTurn(wait(1.2), by(0.7, { x: 20, y: 34 }), wait(0.8), by(0.9, { x: -20, y: -34 }))));
  return she;
}

const foot = () =>
  new Node('role', { x: FOOT.x, y: FOOT.y, scale: FOOT.size, width: 420, height: 560 }).add(
    new Sprite('浑水', pic('浑水'), {
      x: (BASIN.x - FOOT.x) / FOOT.size,
      y: (BASIN.y - FOOT.y) / FOOT.size,
      active: false,
    }),
    new Sprite('脚', pic('脚'), { y: 140 }),
    lying('刺青', pic('刺青'), SHIN),
    covering('腿毛', pic('腿毛'), SHIN),
    lying('磨红', pic('磨红'), CORN),
    covering('老茧', pic('老茧'), CORN),
    new Sprite('宝贝', pic('硬币'), { x: 30, y: -146, angle: 20, scale: 0.8 }),
    new Sprite('宝贝', pic('蚯蚓'), { x: 106, y: -124, scale: 0.8 }),
    covering('趾缝', pic('趾缝'), GAPS),
    covering('甲油', pic('甲油'), TOES),
    lying('队徽', pic('队徽'), TOES, { active: false }),
    lying('卷甲', pic('卷甲'), BIG_NAIL),
    lying('直甲', pic('直甲'), BIG_NAIL),
    corner(-1),
    corner(1),
    ...tips(),
    covering('红肿', pic('红肿'), BIG).set({ active: false }),
    new Sprite('裁判', pic('裁判'), { x: BIG[0] - 30, y: BIG[1] + 150, active: false }),
    covering('泥', pic('泥'), WHOLE),
    covering('草', pic('草'), WHOLE),
    ladybird(),
    covering('泡沫', pic('泡沫'), WHOLE),
    covering('臭气', pic('臭气'), TOES).set({ active: false }),
  );

const tipFor = (name: Tool, size: number): Box => {
  const { x, y } = tipOf(name);
  return [x, y, size, size];
};

/** Creates the tools, all in the same place. Only one of them is visible at a time. */
function tools() {
  const { x, y } = TRAY;
  const one = (name: string, picture: Picture, tip: Box, ...parts: Node[]) =>
    tool(name, picture, x, y, tip, ...parts).set({ scale: 1.3 });
  return [
    new Sprite('盘', pic('盘'), TRAY),
    one('搓泥海绵_11', pic('海绵'), [0, 0, 80, 50]),
    one('刷子_2', pic('刷子'), tipFor('scrubBrush', 60)),
    one('毛巾_3', pic('毛巾'), [0, 0, 90, 60]),
    one('剃毛刀_6', pic('剃毛刀'), tipFor('razor', 50)),
    one('打磨机_8', pic('打磨机'), [0, 62, 60, 34], new Sprite('磨头', pic('磨头'), { y: 62 })),
    one('纠甲器_12', pic('纠甲器'), [0, 0, 90, 60]),
    one('切甲刀_5', pic('切甲刀'), tipFor('knife', 24)),
    one('棉签_1', pic('棉签'), tipFor('swab', 30)),
    one('指甲刀_9', pic('指甲刀'), tipFor('nailClippers', 36)),
    one('弯头钩针_7', pic('钩针'), tipFor('nailHook', 24)),
    one('喷雾药_4', pic('喷雾药'), [-58, 62, 60, 50]),
    tool('指甲油瓶_10', pic('油刷'), x, y + 12, [0, -40, 26, 26]).set({ scale: 1.8 }),
    new Sprite('油瓶', pic('油瓶'), { x, y: y - 8, scale: 1.8 }),
  ];
}

const SPREAD = inTurn(to(1.6, { scale: 1.05 }, sineInOut), to(1.6, { scale: 0.96 }, sineInOut));
const ROCKS = inTurn(by(1.8, { angle: 5 }, sineInOut), by(1.8, { angle: -5 }, sineInOut));

function level72() {
  const roleNode = foot();
  const cat = lyingCat('猫', { ...CAT, scale: 0.5, angle: 6 });
  cat.play('sunbathe', 0);
  const ripple = new Sprite('水圈', pic('水圈'), BASIN);
  run(ripple, forever(SPREAD));
  const boot = new Sprite('靴', pic('靴'), { x: BOOT.x, y: BOOT.y + 130 });
  const ball = new Sprite('球', pic('球'), BALL);
  run(ball, forever(ROCKS));
  const behind = [ripple, cat, boot, roleNode, ball];
  const parts = levelParts(pic('room'), { behind, things: tools() });
  return levelRoot(72, parts).with(levelMap72, { ...parts, roleNode, cat, boot, ball });
}

export default levelBundle(72, { map: level72, sheet, hint, sounds });
