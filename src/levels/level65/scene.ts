// The counter: sauces, drinks and shovels on the left, the cold plate in the middle, and the orders on the right.

import { type Effect, Node, Particles, Sprite } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { Reading } from '../../gameform/script/item/reading';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BOWL, BOWL_SIZE, PLATE, POTS, RECEIPT, ROLLS, SHEET, STRIPS } from './places';
import { Receipt } from './receipt';
import { DRINKS } from './recipes';
import { levelMap65 } from './rules';
import sounds from './sounds';

/** Cold mist over the plate. */
const MIST: Effect = {
  pictures: [effects('smoke'), effects('puff')],
  rate: 5,
  life: [2.4, 3.6],
  area: [560, 380],
  direction: [0, 30],
  speed: [14, 40],
  size: [[1.4, 2.6], 1.6],
  fade: [0, 0.42, 0],
  tints: [0xffffff],
};

const plate = () =>
  new Node('role', PLATE).add(
    new Node('面', SHEET),
    new Node('碗', { x: BOWL.x - PLATE.x, y: BOWL.y - PLATE.y, width: 190, height: 190 }),
    new Particles('寒气', MIST),
    new Sprite('奶', pic('奶'), { active: false }),
    layer('酱', pic('酱')),
    new Sprite('水花', pic('水花'), { active: false }),
    layer('奶皮', pic('奶皮')),
    new Node('条'),
    new Node('刀').add(...Array.from({ length: STRIPS - 1 }, () => new Sprite('刀', pic('刀'), { active: false }))),
  );

const bowl = (number: number) =>
  new Sprite('喵家碗', pic('碗'), { ...BOWL, scale: BOWL_SIZE, active: number === 0 }).add(
    new Node('位').add(...ROLLS.map((place) => new Node('卷位', { ...place, width: 64, height: 64 }))),
    new Node('卷'),
  );

const receipt = (_: unknown, i: number) =>
  new Sprite('小票', pic('小票'), { x: RECEIPT.x + (2 - i) * 9, y: RECEIPT.y + (2 - i) * 5, angle: (i - 2) * 4 }).with(
    Receipt,
  );

const halo = () => new Sprite('光', pic('光'), { zIndex: -1, color: 0xfff7b0, active: false });

const LEFT = -526;
const DISHES = [
  ['草莓', LEFT - 58, 148],
  ['芒果', LEFT + 62, 148],
  ['蓝莓', LEFT - 58, 24],
  ['抹茶', LEFT + 62, 24],
] as const;
const TIP: Box = [0, 34, 40, 40];
/** The angle of the spoons. Their handles point to the lower right. */
const LEANS = 45;
/** Offset of a spoon, so that its bowl is in the middle of the dish. */
const IN_DISH = 24;

const spoon = (name: '草莓酱' | '芒果酱' | '蓝莓酱' | '抹茶酱' | '巧克力豆' | '彩虹豆', x: number, y: number) =>
  tool(name, pic(name), x + IN_DISH, y - IN_DISH, TIP).set({ angle: LEANS });

/** A bottle with the stream that comes out of it. */
const flask = (name: '酸奶' | '米酒' | '可乐' | '汽水', x: number, y: number, color: number, ...parts: Node[]) => {
  const { width, height } = pic(name);
  const stream = new Sprite('流', pic('流'), { y: height / 2 + 40, color, active: false });
  return tool(name, pic(name), x, y, [0, 20, width, height - 40], stream, ...parts);
};

function level65() {
  const roleNode = plate();
  const bowlsNode = new Node('碗们').add(bowl(0), bowl(1), bowl(2));
  const receiptsNode = new Node('小票们').add(...[0, 1, 2].map(receipt));
  const arm = new Sprite('猫手', pic('猫手'), { ...BOWL, angle: -90, active: false });
  const crate = new Sprite('箱', pic('箱'), { x: PLATE.x, y: PLATE.y, active: false });
  const things = [
    new Sprite('盘', pic('tray'), { x: LEFT, y: -62 }),
    ...DISHES.map(([name, x, y]) => new Sprite('碟', pic(`${name}碟`), { x, y })),
    new Sprite('罐', pic('巧克力豆罐'), { x: BOWL.x - POTS.apart, y: POTS.y }),
    new Sprite('罐', pic('彩虹豆罐'), { x: BOWL.x + POTS.apart, y: POTS.y }),
    ...DISHES.map(([name, x, y]) => spoon(`${name}酱`, x + 4, y + 2)),
    ...(Object.keys(DRINKS) as (keyof typeof DRINKS)[]).map((name, i) =>
      flask(name, LEFT - 80 + i * 80, -116, DRINKS[name]),
    ),
    flask('酸奶', LEFT - 60, -272, 0xffffff, halo()),
    tool('铲子', pic('铲子'), LEFT + 56, -272, [0, 66, 90, 30], halo()),
    tool('卷铲', pic('卷铲'), LEFT + 56, -272, [0, 74, 130, 20], halo()).set({ active: false }),
    spoon('巧克力豆', BOWL.x - POTS.apart, POTS.y),
    spoon('彩虹豆', BOWL.x + POTS.apart, POTS.y),
  ];
  const parts = levelParts(pic('room'), {
    behind: [roleNode],
    things,
    front: [crate, bowlsNode, arm, receiptsNode],
  });
  return levelRoot(65, parts)
    .with(levelMap65, { ...parts, roleNode, bowlsNode, receiptsNode, arm, crate })
    .with(Reading);
}

export default levelBundle(65, { map: level65, sheet, hint, sounds });
