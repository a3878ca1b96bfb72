// The nodes of the cat house.

import {
  DESIGN,
  Edges,
  type Effect,
  FullWindow,
  Label,
  Layout,
  Mask,
  Node,
  Particles,
  Scroll,
  Sprite,
  WHITE,
} from '../engine';
import { catLook } from '../resources/cat/figure';
import { pic as ui } from '../resources/pictures';
import { button, stuck } from '../resources/ui';
import { ButtonEx } from '../script/framework/ui/ButtonEx';
import { FitAcross } from '../script/framework/ui/FitAcross';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { CatBuildingCfg } from '../sheets/vo/cat';
import { catHouse } from './catHouse';
import { goodsPicture, pic } from './pictures';
import { BOXES, LEDGE, SLOTS } from './places';

// ---- particles in the air of each style

const DUST: Effect = {
  pictures: [pic('mote')],
  rate: 2.4,
  life: [5, 8],
  area: [1500, 560],
  direction: [20, 70],
  speed: [8, 26],
  size: [[0.3, 0.8], 1],
  fade: [0, 0.9, 0],
  tints: [0xffffff, 0xfff3b0],
};

/**
 * At 3 per second and 1.4 to 2.6 seconds of life, about 4 to 8 sparks are in the air at once. The
 * strip of 90 is narrower than the fireplace's opening, which is 148 wide, so none starts beside
 * it.
 */
const SPARKS: Effect = {
  pictures: [pic('mote')],
  rate: 3,
  life: [1.4, 2.6],
  area: [90, 10],
  direction: [80, 100],
  speed: [30, 70],
  size: [[0.3, 0.6], 0.4],
  fade: [1, 0.9, 0],
  tints: [0xffd06a, 0xff9a4a],
};

/**
 * Petals must live long enough to reach the floor. The slowest covers about 64 × 9 = 576, which
 * takes it from y 430 to about -146, well below the horizon at -60.
 */
const PETALS: Effect = {
  pictures: [pic('petal')],
  rate: 1.8,
  life: [9, 12],
  area: [1700, 40],
  direction: [250, 290],
  speed: [64, 96],
  size: [[0.7, 1.2], 1],
  fade: [1, 1, 0.6],
  turn: [0, 360],
  spin: [-70, 70],
  tints: [0xffb9d2, 0xffd9e6, 0xffffff],
};

/**
 * Without an area, all puffs leave from one point. Both ends of the fade are 0, so that none
 * appears or vanishes abruptly while it grows.
 */
const STEAM: Effect = {
  pictures: [pic('mote')],
  rate: 4,
  life: [1.2, 2],
  direction: [80, 110],
  speed: [24, 44],
  size: [[0.6, 1], 2.4],
  fade: [0, 0.7, 0],
};

const GLITTER: Effect = {
  pictures: [pic('star'), pic('heart')],
  burst: 14,
  seconds: 0,
  life: [0.6, 1.1],
  area: [120, 80],
  direction: [0, 360],
  speed: [140, 340],
  drag: 1.5,
  size: [[0.5, 1], 0.3],
  fade: [1, 1, 0],
  spin: [-160, 160],
};

// ---- the room

/** Creates a node with one child per place. `make` creates the child, and names it after the place. */
const inPlaces = (name: string, make: (posID: number, id: number) => Node) =>
  new Node(name).add(...CatBuildingCfg.getAll().map(({ ID, posID }) => make(posID, ID)));

/**
 * Shared by the goods and their ghosts, so both stand on the same spot. With anchorY 0 the slot's
 * y is the picture's lower edge: place 1 has its foot at -322, however tall the picture is. A
 * place that is missing in SLOTS throws here.
 */
const standing = (posID: number) => {
  const { x, y } = SLOTS[posID]!;
  return { x, y, anchorY: 0 };
};

/** A pale picture of goods that the player does not have. */
const ghost = (posID: number, id: number) =>
  new Sprite(`${posID}`, goodsPicture(id), { ...standing(posID), opacity: 90 });

/**
 * The steam depends on the place, not on the ID. Its offset counts from the middle of the base, so
 * it rises at 232 - 116 = 116 across and -108 + 206 = 98 up.
 */
function goods(posID: number, id: number) {
  const node = new Sprite(`${posID}`, goodsPicture(id), standing(posID));
  // Steam from the teapot's spout.
  return posID === 2 ? node.add(new Particles('steam', STEAM, { x: -116, y: 206 })) : node;
}

/**
 * The name is the place number, but the label comes from the table row of the ID: an addMoodNum of
 * 20 reads "+20". A missing row throws.
 */
function buyButton(posID: number, id: number) {
  const { offer } = SLOTS[posID]!;
  const { addMoodNum } = CatBuildingCfg.get(id)!;
  const node = button(`${posID}`, {
    face: 'honey',
    icon: ui('video'),
    text: `+${addMoodNum}`,
    width: 156,
    height: 76,
    ...offer,
  });
  // Changes this button's own component, so the other buttons of the house do not pulse.
  // Object.assign does not check the field names against ButtonEx.
  Object.assign(node.getComponent(ButtonEx)!, { autoScale: true, scaleMin: 0.95, scaleMax: 1.04 });
  return node;
}

// ---- the sign

function moodSign() {
  const imgMood = new Node('imgMood', { x: -150, y: -8 }).add(
    catLook('3001', 'happy', { scale: 0.3 }),
    catLook('3002', 'angry', { scale: 0.3 }),
  );
  // The gauge is a child of the groove and is anchored at its left end. The groove is 208 wide, so
  // -104 is its left edge, and a change of width moves only the right end.
  const gauge = new Sprite('gauge', pic('gauge/full'), { mode: 'sliced', anchorX: 0, x: -104 });
  const groove = new Sprite('groove', pic('gauge/groove'), { mode: 'sliced', width: 208, y: -32 });
  const number = { width: 70, height: 50, fontSize: 40, color: 0xffffff, outline: 0xa9592c, outlineWidth: 8 };
  const labGoods = new Label('labGoods', '', { ...number, x: 160, y: -30 });
  // The overrides must follow the spread, or the shared width, size and colour would win.
  const labAddGoods = new Label('labAddGoods', '', { ...number, x: 160, width: 110, fontSize: 52, color: 0xffe27a });
  const titleNode = new Sprite('title', pic('sign')).add(imgMood, groove.add(gauge), labGoods, labAddGoods);
  return { titleNode, imgMood, gauge, labGoods, labAddGoods };
}

// ---- the shelf

const CELL = { width: 104, height: 132 };

function toolShelf() {
  // Two cells of 104 and the gap of 4 take 212 of the window's 216, so a third tool has to be
  // scrolled into view.
  const toolsContent = new Node('toolsContent', { height: CELL.height }).with(Layout, { spacing: 4, fit: 'parent' });
  const labNoTools = new Label('labNoTools', '开礼盒，得神器！', { width: 200, fontSize: 26 });
  const toolsWindow = new Mask('toolsWindow', { width: 216, height: CELL.height, active: false })
    .add(labNoTools, toolsContent)
    .with(Scroll, { content: toolsContent, direction: 'across' });
  // Reaches from -185 to -119, while the panel begins at -126. The panel is added later and covers
  // the overlap of 7.
  const btnShowTools = button('btnShowTools', { face: 'honey', width: 66, height: 92, x: -152 }).add(
    new Sprite('show', ui('arrow-left'), { y: 4 }),
    new Sprite('hide', ui('arrow-right'), { y: 4 }),
  );
  const panel = new Sprite('panel', ui('panel'), { mode: 'sliced', width: 252, height: 172 });
  // Takes the panel's size, so the distance to the screen edge is measured from the panel, and the
  // button sticks out to the left of it.
  const toolsSc = new Node('toolsSc', panel.size).add(btnShowTools, panel, toolsWindow);
  const toolsEdges = stuck(toolsSc, { right: 10, top: 124 }).getComponent(Edges)!;
  return { toolsSc, toolsEdges, toolsWindow, toolsContent, labNoTools, btnShowTools };
}

/**
 * Builds the whole tree first and attaches the catHouse component last, when every node it
 * receives exists. The keys of that object must match the component's fields, including those that
 * moodSign and toolShelf return.
 */
export function catHousePrefab() {
  // Has no picture yet, because rooms other than the first style's load later.
  const bg = new Sprite('bg', null, { width: 1800, height: 1000, mode: 'mirrored' });
  const ghostNode = inPlaces('ghostNode', ghost);
  const goodsNode = inPlaces('goosNode', goods);
  const btnNode = inPlaces('btnNode', buyButton);
  const catNode = new Node('catNode');
  const talkNode = new Node('talkNode');
  const sparkles = new Particles('sparkles', GLITTER);
  // The boxes are named 1 to 3, one more than their index in BOXES.
  const blindBoxNode = new Node('blindBoxNode').add(
    ...BOXES.map((place, i) => new Sprite(`${i + 1}`, pic('texture/blindBox1'), { ...place, anchorY: 0 })),
  );
  // The children are named after the style numbers that styleOn gives for pages 1 to 3. The sparks
  // start at y -84, next to the hearth, whose base is at HORIZON - 22 = -82.
  const air = new Node('air').add(
    new Particles('10001', DUST),
    new Particles('10002', SPARKS, { x: LEDGE.x, y: -84 }),
    new Particles('10003', PETALS, { y: 430 }),
  );
  // Later children cover earlier ones, so the cat passes in front of goods and boxes, and the
  // offers stay above the cat. The talk layer has the same width and FitAcross, which keeps
  // positions in both layers aligned.
  const view = new Node('view', { width: DESIGN.width })
    .with(FitAcross)
    .add(bg, ghostNode, goodsNode, blindBoxNode, catNode, air, btnNode, sparkles);
  // The cat's speech bubbles are above everything else, including the shelf.
  const talk = new Node('talk', { width: DESIGN.width }).with(FitAcross).add(talkNode);

  // The sign is taken out because it also needs a place in the tree. The rest is only passed on to
  // the component.
  const { titleNode, ...mood } = moodSign();
  const { toolsSc, ...shelf } = toolShelf();
  const btnClose = button('btnClose', { face: 'honey', icon: ui('home'), width: 90, height: 86 });
  const btnStone = button('btnStone', { face: 'mint', icon: pic('style'), text: '装修', width: 178, height: 86 });
  const labTips = new Label('text', '', { fontSize: 30, color: 0xffffff, y: 2, width: 520 });
  const tips = new Sprite('tips', ui('toast'), { mode: 'sliced', width: 560, height: 64 }).add(labTips);
  const toolsItemNode = new Node('useToolsItemNode', { width: 160, height: 140 }).with(Layout, {
    type: 'column',
    spacing: 8,
    from: 'start',
  });
  return new Node('catHouse')
    .with(FullWindow)
    .with(StopPropagation)
    .add(
      new Sprite('ground', WHITE, { color: 0xffedd2 }).with(FullWindow),
      view,
      stuck(toolsItemNode, { left: 22, top: 120 }),
      stuck(titleNode, { top: 0 }),
      stuck(tips, { bottom: 16 }),
      stuck(btnClose, { left: 26, top: 20 }),
      stuck(btnStone, { right: 26, top: 20 }),
      toolsSc,
      talk,
    )
    .with(catHouse, {
      bg,
      air,
      titleNode,
      ...mood,
      btnNode,
      goodsNode,
      ghostNode,
      sparkles,
      catNode,
      talkNode,
      btnClose,
      btnStone,
      tips,
      labTips,
      blindBoxNode,
      toolsSc,
      ...shelf,
      toolsItemNode,
    });
}
