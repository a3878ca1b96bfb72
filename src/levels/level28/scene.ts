// The sushi bar: ingredients and other items, the mat and the plate for the food, and our cat as the guest.

import { type Figure, Mask, Node, type Picture, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot, type Stray, strays } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  CRATE,
  CUTS,
  type Cut,
  dishOf,
  EDGE,
  FILLINGS,
  GUEST,
  INGREDIENTS,
  type Ingredient,
  MAT,
  PLATE,
  SLICES,
  TOPPINGS,
  TUB,
} from './places';
import { levelMap28 } from './rules';
import sounds from './sounds';

type Spot = { x: number; y: number };

/** The delivered ingredients, in rows of three in their crate. */
const deliveries = Object.fromEntries(
  INGREDIENTS.map((name, i): [string, Stray] => {
    const { x, y } = dishOf(name);
    const at = [5, 0, 7, 3, 2, 4, 1, 8, 6][i]!;
    return [
      name,
      { from: [CRATE.x + ((at % 3) - 1) * 106, CRATE.y + (1 - Math.floor(at / 3)) * 76], to: [x, y], room: 0 },
    ];
  }),
) as Record<Ingredient, Stray>;

const standing = (x: number, name: Parameters<typeof pic>[0]): [number, number] => [x, EDGE + pic(name).height / 2 - 2];

/** Creates a piece with two pictures: one for the loose piece, and one for the piece laid out. */
function piece(name: string, { x, y }: Spot, loose: Picture, laid: Picture) {
  const { width, height } = loose;
  return new Node(name, { x, y, width, height, active: name === '米饭' }).add(
    new Sprite('juan', loose),
    new Sprite('put', laid, { active: false }),
  );
}

function inDish(cut: Cut) {
  const whole = INGREDIENTS.find((name) => CUTS[name] === cut);
  return piece(cut, whole ? dishOf(whole) : { x: TUB.x, y: TUB.y + 6 }, pic(cut), pic(`${cut}/put` as const));
}

const place = (name: string, x: number, y: number, zIndex = 0) =>
  new Node(name, { x, y, zIndex, width: 60, height: 60 });

/** Adds pieces and their places to the mat or the plate. Their positions are given in the level's space. */
function holding(holder: Node, middle: Spot, size: { width: number; height: number }, pieces: Node[], places: Node[]) {
  const { x, y } = holder;
  for (const node of [...pieces, ...places]) node.position = { x: node.x - x, y: node.y - y };
  return holder.add(
    new Node('areaNode', { ...size, x: middle.x - x, y: middle.y - y }),
    new Node('hideItemNode').add(...places),
    new Node('showItemNode').add(...pieces),
  );
}

function level28() {
  const { things, places, shapes } = strays(
    {
      ...deliveries,
      招财猫: { from: [-606, -292], to: standing(-452, '招财猫'), room: 0 },
      酱油瓶: { from: [-520, -266, 8], to: standing(196, '酱油瓶'), room: 0 },
      味噌汤: { from: [-430, -318], to: [576, -62], room: 0 },
      清酒: { from: [-334, -268], to: standing(344, '清酒'), room: 0 },
      毛巾: { from: [-250, -322, -8], to: [608, -152], room: 0 },
      筷子: { from: [-112, -258, 14], to: [284, -152], room: 60 },
      芥末: { from: [26, -264], to: [536, -152], room: 0 },
      酱油碟: { from: [-6, -322], to: [402, -152], room: 0 },
      茶杯: { from: [124, -318], to: [576, 28], room: 0 },
      姜碟: { from: [218, -266], to: [469, -152], room: 0 },
      醋瓶: { from: [300, -318, -8], to: standing(264, '醋瓶'), room: 0 },
      盆栽: { from: [386, -272], to: standing(438, '盆栽'), room: 0 },
    },
    pic,
  );
  const flag = new Sprite('小旗', pic('小旗'), { x: 468, y: -318, angle: -14 });
  const knife = new Sprite('刀', pic('刀'), { x: 576, y: -300, angle: 72 });

  const slices = SLICES.map((_, i) =>
    piece('寿司', { x: MAT.x + (i - 2.5) * 52, y: MAT.y }, pic('寿司立'), pic('寿司')),
  );
  const onMat = (['海苔', '米饭', ...FILLINGS] as const).map(inDish);
  const onPlate = [...slices, ...TOPPINGS.map(inDish)];

  const comb1 = holding(
    new Mask('comb1', {
      x: MAT.x,
      y: MAT.y + MAT.height / 2,
      width: MAT.width + 12,
      height: MAT.height,
      anchorY: 1,
    }).add(new Sprite('竹帘', pic('竹帘'), { y: -MAT.height / 2 })),
    MAT,
    MAT,
    onMat,
    [
      place('海苔', MAT.x, MAT.y),
      place('米饭', MAT.x, MAT.y, 1),
      ...FILLINGS.map((name, i) => place(name, MAT.x, MAT.y - 62 + i * 25, 2)),
    ],
  );
  const comb2 = holding(new Sprite('comb2', pic('寿司盘'), PLATE), PLATE, PLATE, onPlate, [
    ...SLICES.map(({ x, y }) => place('寿司', PLATE.x + x, PLATE.y + y)),
    ...TOPPINGS.map((name, i) => place(name, PLATE.x - 18, PLATE.y + SLICES[i * 3]!.y + 31, 1)),
  ]);

  const leaves = INGREDIENTS.map((name) => new Sprite('竹叶', pic('竹叶'), { ...dishOf(name), active: false }));
  const roller = new Sprite('帘卷', pic('帘卷'), { x: MAT.x, y: MAT.y + MAT.height / 2 - 26 });
  const juanqi = new Node('卷', { ...MAT, active: false }).add(
    new Sprite('juanqi', pic('卷左'), { x: -74 }),
    new Sprite('juanqi1', pic('卷右'), { x: 74 }),
  );
  const made = new Node('made');
  const cutting = new Node('cutting');
  const xuxian = new Sprite('xuxian', pic('虚线'), { x: MAT.x, y: MAT.y, active: false });
  const forbidTouch = new Node('forbidTouch', { width: 4000, height: 4000, zIndex: 40000, active: false });

  const [guest, ...paws] = catBehind(0, 0, 0.5);
  guest!.y -= 70;
  const head = new Mask('客人', { x: GUEST, y: EDGE + 70, width: 240, height: 140 }).add(guest!);

  const parts = levelParts(pic('room'), {
    scenery: [head, new Node('爪', { x: GUEST, y: EDGE }).add(...paws)],
    shapes,
    behind: leaves,
    places: [
      ...places,
      // This place is as large as the mat, so that the knife can be dropped anywhere on the roll.
      new Node('刀', MAT),
      new Node('小旗', { x: PLATE.x + 126, y: PLATE.y + 40, width: 60, height: 90 }),
    ],
    things: [comb1, comb2, roller, juanqi, made, ...things, flag, knife],
    front: [xuxian, cutting, forbidTouch],
  });
  return levelRoot(28, parts).with(levelMap28, {
    ...parts,
    leaves,
    pieces: [...onMat, ...onPlate],
    made,
    comb1,
    comb2,
    roller,
    juanqi,
    cutting,
    xuxian,
    forbidTouch,
    guest: guest as Figure,
  });
}

export default levelBundle(28, { map: level28, sheet, hint, sounds });
