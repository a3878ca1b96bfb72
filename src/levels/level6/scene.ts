// The pegboard, the workbench with its items, and our cat behind the board.

import { type Figure, Mask, Node, Particles, Sprite } from '../../engine';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import { BOARD, COLUMNS, EDGE, NEEDED, PENS, PLANK, placeOf, ROWS, STEP } from './board';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap6 } from './rules';
import sounds from './sounds';

/** x of the place of the cup. */
const CUP = 404;
/** x of the cat. Its right paw, as seen by the player, is above the place of the cup. */
const CAT = CUP - 64;
/** y of the upper edges of the shelves. */
const UPPER = 56;
const LOWER = -34;

function holes() {
  const size = STEP / 2;
  const all = Array.from({ length: COLUMNS * ROWS }, (_, i) => ({
    x: (i % COLUMNS) + 1,
    y: Math.floor(i / COLUMNS) + 1,
  }));
  return all.map((vec) => new Node(`${vec.x}-${vec.y}`, { ...placeOf(vec), width: size, height: size }));
}

const pegs = () =>
  Array.from(
    { length: Object.values(NEEDED).flat().length },
    (_, i) => new Sprite('木钉', pic('木钉'), { x: -606 + (i % 3) * 46, y: -214 - Math.floor(i / 3) * 46 }),
  );

/**
 * Adds the places of the pens to their holder, so that they move with it. Their faint shapes appear when the holder is
 * on its shelf.
 */
function addPens(holder: Node, shelf: Node) {
  const shapes = new Node('shapes', { zIndex: -1 });
  for (const name of ['笔1', '笔2'] as const) {
    const place = new Node(name, { ...PENS[name], width: 40, height: 40 });
    const shape = shapeFor(place, pic(`影${name}`));
    shape.state.after = [shelf];
    holder.add(place);
    shapes.add(shape);
  }
  holder.add(shapes.with(Outlines));
}

const BOOKS = ['书1', '书2', '书3', '书4', '书5', '书6', '书7', '书8'] as const;

/** Each book has its own place in the row, wherever on the shelf it is dropped. */
function books() {
  let left = 270 - PLANK / 2 + 12;
  const places = BOOKS.map((name) => {
    const { width, height } = pic(name);
    left += width + 1;
    return new Node(name, { x: left - width / 2, y: UPPER + height / 2, width, height });
  });
  return {
    places,
    shapes: BOOKS.map((name, i) => shapeFor(places[i]!, pic(`影${name}`))),
    things: BOOKS.map((name, i) => {
      const { width, height } = pic(name);
      const lying = { x: -412 + (i % 4) * 108, y: -277 - Math.floor(i / 4) * 37, angle: 90 + ((i * 5) % 9) - 4 };
      return new Node(name, { ...lying, width, height }).add(new Sprite('book', pic(name)));
    }),
  };
}

/** Creates the cat behind the board. Only its paws and what is above the edge are visible. */
function watcher() {
  const [cat, ...paws] = catBehind(0, 0, 0.5) as [Figure, ...Node[]];
  cat.y -= 130;
  // The paws hold on to the edge, so the cat must not raise its own.
  for (const arm of ['armLeft', 'armRight']) cat.part(arm)!.active = false;
  const head = new Mask('猫', { x: CAT, y: EDGE + 130, width: 320, height: 260 }).add(cat);
  return { paw: paws[1]!, nodes: [head, new Node('爪', { x: CAT, y: EDGE }).add(...paws)] };
}

const tune = (speaker: Node) =>
  new Particles(
    speaker.name,
    {
      pictures: [pic('音符')],
      rate: 1,
      life: [1.4, 2],
      area: [40, 10],
      direction: [60, 110],
      speed: [50, 80],
      size: [[0.5, 0.8], 0.9],
      fade: [0.2, 1, 0],
      turn: [-14, 14],
      tints: [0xff8474, 0x57b27a, 0x6fb6ea],
    },
    { x: speaker.x, y: speaker.y + 52, active: false },
  );

function level6() {
  const { things, places, shapes } = strays(
    {
      木板1: { from: [588, 16, 85], to: [270, 41] },
      木板2: { from: [-590, 16, 95], to: [-270, -49] },
      画: { from: [-396, -198, 4], to: [-360, 135] },
      钟: { from: [-142, -199, -6], to: [-180, 141] },
      相框: { from: [-16, -198, 6], to: [0, -37] },
      剪刀: { from: [382, -310, -84], to: [-23, 137, 180] },
      胶带卷: { from: [244, -308], to: [360, -80] },
      杯子: { from: [102, -200], to: [CUP, UPPER + 41] },
      音箱1: { from: [-262, -202], to: [-430, LOWER + 51] },
      盆栽: { from: [214, -202], to: [-345, LOWER + 53] },
      笔筒: { from: [144, -310], to: [-260, LOWER + 43] },
      音箱2: { from: [324, -202], to: [-150, LOWER + 51] },
      便签1: { from: [420, -200, 8], to: [104, -74] },
      便签2: { from: [512, -206, -8], to: [184, -74] },
      便签3: { from: [504, -300, 6], to: [264, -74] },
    },
    pic,
  );
  // The shapes of items that hang on the board are visible even before their pegs are there.
  for (const shape of shapes) shape.state.isEarly = shape.state.place!.name in NEEDED;
  const named = (nodes: Node[], wanted: string) => nodes.find(({ name }) => name === wanted)!;
  addPens(named(things, '笔筒'), named(places, '笔筒'));
  const pens = [
    new Sprite('笔1', pic('笔1'), { x: 38, y: -281, angle: 94 }),
    new Sprite('笔2', pic('笔2'), { x: 34, y: -314, angle: 86 }),
  ];
  const row = books();
  const nailNode = new Node('nailNode').add(...holes());
  const marks = new Node('标记').add(
    ...Object.values(NEEDED)
      .flat()
      .map((vec) => new Sprite(`${vec.x}-${vec.y}`, pic('标记'), placeOf(vec))),
  );
  const { paw, nodes: watching } = watcher();
  const arm = new Sprite('猫手', pic('猫手'), { y: 300, scale: 0.62 });
  const reach = new Mask('够', { x: CUP, y: EDGE - 200, width: 240, height: 400 }).add(arm);
  const tunes = new Node('旋律').add(...places.filter(({ name }) => name.includes('音箱')).map(tune));
  const areaNode = new Node('areaNode', BOARD);
  /** The area in which books can be dropped: the whole width of the upper shelf. */
  const bookNode = new Node('bookNode', { x: 270, y: 110, width: PLANK, height: 150 });
  const parts = levelParts(pic('room'), {
    scenery: [...watching, marks],
    shapes: [...shapes, ...row.shapes],
    behind: [nailNode, areaNode, bookNode],
    places: [...places, ...row.places],
    things: [...pegs(), ...things, ...pens, ...row.things],
    front: [reach, tunes],
  });
  return levelRoot(6, parts).with(levelMap6, { ...parts, nailNode, marks, areaNode, bookNode, paw, arm, tunes });
}

export default levelBundle(6, { map: level6, sheet, hint, sounds });
