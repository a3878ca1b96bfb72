// The table, the lunch box, and the items to pack.

import { Animated, forever, inTurn, Node, Sprite, sineInOut, to } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  BOWL,
  blocksOf,
  CELL,
  COOKIE,
  CRACKED,
  CRUMBS,
  cellAt,
  GRID,
  HAM,
  PAW,
  type Packed,
  SHAPES,
  sizeOf,
  YOGURT,
} from './places';
import { levelMap70 } from './rules';
import sounds from './sounds';

const marks = (cells: Parameters<typeof blocksOf>[0]) => blocksOf(cells).map((at) => new Node('xiaobaikuai', at));

/** The cat's paw feels for something to eat. */
const FEELS = forever(inTurn(to(0.9, { angle: 7 }, sineInOut), to(0.9, { angle: -7 }, sineInOut)));

function thing(name: Packed) {
  const {
    cells,
    from: [x, y, angle = 0],
  } = SHAPES[name] as { cells: Parameters<typeof blocksOf>[0]; from: [number, number, number?] };
  const props = { x, y, angle, ...sizeOf(cells) };
  if (name !== 'chuiPhone') return new Sprite(name, pic(name), props).add(...marks(cells));
  return new Node(name, props).add(
    new Sprite('nor', pic('手机')).add(...marks(cells)),
    new Sprite('sui', pic('手机碎'), { active: false }),
    new Sprite('chuip', pic('手机折'), { active: false }).add(...marks(CRACKED)),
  );
}

function level70() {
  const things = (Object.keys(SHAPES) as Packed[]).map(thing);
  const dish = things.find(({ name }) => name === 'toastDish')!;
  dish.add(
    new Node('targetsuannai', BOWL),
    new Sprite('dan', pic('酸奶面'), { x: BOWL.x, y: BOWL.y, active: false }),
    new Node('碎', CRUMBS),
  );
  const cookie = new Node('cookie', { ...COOKIE, width: 92, height: 92 }).add(
    new Sprite('nor', pic('饼干')),
    new Sprite('sui', pic('饼干碎'), { active: false }),
  );
  const ham = new Sprite('ham', pic('火腿'), HAM);
  const suannai = new Sprite('suannai', pic('酸奶'), YOGURT);

  const boxNode = new Sprite('饭盒', pic('饭盒'), { x: GRID.x, y: GRID.y });
  const left = new Node('left').add(
    ...Array.from({ length: GRID.columns * GRID.rows }, (_, i) => {
      const at = cellAt(i % GRID.columns, Math.floor(i / GRID.columns));
      return new Sprite(String(i), pic('格'), { ...at, width: CELL, height: CELL });
    }),
  );
  const paw = new Sprite('猫手', pic('猫手'), { ...PAW, anchorY: 0.1 }).with(Animated, { actions: [FEELS] });
  // An item may lie anywhere in the box, so each place is as large as the box.
  const places = things.map(
    ({ name }) => new Node(name, { ...GRID, width: GRID.columns * CELL, height: GRID.rows * CELL }),
  );
  const parts = levelParts(pic('room'), {
    behind: [boxNode, left],
    places,
    things: [...things, cookie, suannai, ham],
    front: [paw],
  });
  return levelRoot(70, parts).with(levelMap70, { ...parts, left, boxNode, paw });
}

export default levelBundle(70, { map: level70, sheet, hint, sounds });
