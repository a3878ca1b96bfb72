// The pegboard, the workbench with its items, and our cat behind the board.

import { Mask, Node, Particles, type Point, Sprite } from '../../engine';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import { BOARD, COLUMNS, EDGE, FASTENED, NEEDED, placeOf, ROWS, STEP } from './board';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap6 } from './rules';
import sounds from './sounds';

/** x of the cat. Its left paw, as seen by the player, is above the place of the cup. */
const CAT = 408;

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
    (_, i) => new Sprite('木钉', pic('木钉'), { x: -612 + (i % 5) * 46, y: -230 - Math.floor(i / 5) * 48 }),
  );

/** Adds a place and its faint shape to an item, so that both move with the item. */
function fasten(holder: Node, name: '勺子' | '便签', spot: Point) {
  const place = new Node(name, { ...spot, width: 40, height: 40 });
  holder.add(place, new Node('shapes', { zIndex: -1 }).add(shapeFor(place, pic(`影${name}`))).with(Outlines));
}

/** Each book has its own place in the row, wherever on the shelf it is dropped. */
function books() {
  const lying: [x: number, y: number, angle: number][] = [
    [250, -310, 84],
    [-340, -322, 94],
    [376, -322, 96],
  ];
  const names = ['书1', '书2', '书3'] as const;
  const { width, height } = pic('书1');
  const places = names.map((name, i) => new Node(name, { x: 148 + i * 41, y: 105, width, height }));
  return {
    places,
    shapes: names.map((name, i) => shapeFor(places[i]!, pic(`影${name}`))),
    things: names.map((name, i) => {
      const [x, y, angle] = lying[i]!;
      return new Node(name, { x, y, angle, width, height }).add(new Sprite('book', pic(name)));
    }),
  };
}

/** Creates the cat behind the board. Only its paws and what is above the edge are visible. */
function watcher() {
  const [cat, ...paws] = catBehind(0, 0, 0.5);
  cat!.y -= 130;
  const head = new Mask('猫', { x: CAT, y: EDGE + 130, width: 320, height: 260 }).add(cat!);
  return { paw: paws[0]!, nodes: [head, new Node('爪', { x: CAT, y: EDGE }).add(...paws)] };
}

function level6() {
  const { things, places, shapes } = strays(
    {
      木板1: { from: [588, -14, 84], to: [270, 41] },
      木板2: { from: [-590, -14, 96], to: [-270, -49] },
      锤子: { from: [50, -312, 82], to: [45, 75] },
      相框: { from: [-316, -226, 6], to: [-450, 143] },
      钟: { from: [570, -212, -8], to: [-270, 141] },
      剪刀: { from: [-200, -300, -70], to: [-113, 137, 180] },
      胶带: { from: [-90, -206], to: [360, -80] },
      杯子: { from: [320, -218], to: [338, 97] },
      盆栽: { from: [430, -240], to: [-372, 19] },
      收音机: { from: [40, -208, -4], to: [-226, 14] },
    },
    pic,
  );
  // The shapes of items that hang on the board are visible even before their pegs are there.
  for (const shape of shapes) shape.state.isEarly = shape.state.place!.name in NEEDED;
  const thing = (name: string) => things.find((one) => one.name === name)!;
  fasten(thing('杯子'), '勺子', FASTENED.勺子);
  fasten(thing('相框'), '便签', FASTENED.便签);
  const loose = [
    new Sprite('勺子', pic('勺子'), { x: 508, y: -322, angle: 82 }),
    new Sprite('便签', pic('便签'), { x: 190, y: -212, angle: 10 }),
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
  const reach = new Mask('够', { x: CAT - 64, y: EDGE - 200, width: 240, height: 400 }).add(arm);
  const tune = new Particles(
    '旋律',
    {
      pictures: [pic('音符')],
      rate: 1.6,
      life: [1.4, 2],
      area: [60, 10],
      direction: [60, 110],
      speed: [50, 80],
      size: [[0.5, 0.8], 0.9],
      fade: [0.2, 1, 0],
      turn: [-14, 14],
      tints: [0xff8474, 0x57b27a, 0x6fb6ea],
    },
    { x: -226, y: 66, active: false },
  );
  const areaNode = new Node('areaNode', BOARD);
  /** The area in which books can be dropped: the whole width of the upper shelf. */
  const bookNode = new Node('bookNode', { x: 270, y: 110, width: 300, height: 150 });
  const parts = levelParts(pic('room'), {
    scenery: [...watching, marks],
    shapes: [...shapes, ...row.shapes],
    behind: [nailNode, areaNode, bookNode],
    places: [...places, ...row.places],
    things: [...things, ...loose, ...row.things, ...pegs()],
    front: [reach, tune],
  });
  return levelRoot(6, parts).with(levelMap6, { ...parts, nailNode, marks, areaNode, bookNode, paw, arm, tune });
}

export default levelBundle(6, { map: level6, sheet, hint, sounds });
