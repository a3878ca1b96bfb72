// The cutting mat with the unfinished cat.

import { Node, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { INKSTONE, PAGE, PIECES, SHOULDER, STROKES, TAIL_END, TIP } from './places';
import { LOOSE, levelMap19 } from './rules';
import sounds from './sounds';

type Piece = keyof typeof PIECES;
type Stroke = keyof typeof STROKES;

/** Where the pieces lie at the start. */
const LYING: Record<Piece, [x: number, y: number, angle: number]> = {
  尾巴: [-592, -10, 20],
  身体: [-540, -246, -12],
  左耳: [424, 204, 30],
  右耳: [-436, 196, -24],
  左爪: [-418, -60, 24],
  围巾: [-480, 84, 14],
  头: [548, 24, -8],
  口鼻: [416, -66, 10],
  毛线球: [-594, 176, 0],
  右爪: [556, 164, -24],
};

const names = Object.keys(PIECES) as Piece[];
const strokeNames = Object.keys(STROKES) as Stroke[];

/** Creates a part of the finished picture that turns around a joint. */
function jointed(name: Piece, joint: { x: number; y: number }) {
  const { x, y, width, height, depth } = PIECES[name];
  const anchor = { anchorX: (joint.x - x) / width + 0.5, anchorY: (joint.y - y) / height + 0.5 };
  return new Sprite(name, pic(name), { ...joint, ...anchor, zIndex: depth });
}

const painted = (name: Stroke) => new Sprite(name, pic(name), STROKES[name]);

/** Creates the finished picture. It looks the same as the placed items, but its parts can move. */
function awake() {
  const { x, y, height, depth } = PIECES.毛线球;
  const foot = y - height / 2;
  const thread = painted('毛线');
  const hairballNode = new Node('球', { x, y: foot, zIndex: depth }).add(
    new Sprite('毛线球', pic('毛线球'), { y: height / 2 }),
    thread.set({ x: thread.x - x, y: thread.y - foot }),
  );
  const catPawNode = jointed('右爪', SHOULDER);
  const tail = jointed('尾巴', TAIL_END);
  const still = names.filter((name) => !['毛线球', '右爪', '尾巴'].includes(name));
  const strokes = strokeNames.filter((name) => name !== '毛线').map(painted);
  const mouthNode2 = new Node('叫', { active: false }).add(
    new Sprite('大嘴', pic('大嘴'), { x: STROKES.嘴.x, y: STROKES.嘴.y - 10 }),
    new Sprite('喵', pic('喵'), { x: 244, y: 128, angle: 10 }),
  );
  const finallyNode = new Node('finally', { active: false }).add(
    ...still.map((name) => {
      const { x, y, depth } = PIECES[name];
      return new Sprite(name, pic(name), { x, y, zIndex: depth });
    }),
    tail,
    hairballNode,
    catPawNode,
    ...strokes,
    mouthNode2,
  );
  return { finallyNode, hairballNode, catPawNode, tail, mouthNode2, meowNode: finallyNode.child('嘴')! };
}

function level19() {
  const things = names.map((name) => {
    const [x, y, angle] = LYING[name];
    return new Sprite(name, pic(name), { x, y, angle, scale: LOOSE });
  });
  const places = names.map((name) => {
    const { depth, ...box } = PIECES[name];
    return new Node(name, { ...box, zIndex: depth });
  });
  // The strokes lie above placed paper, and below loose paper.
  const strokes = strokeNames.map((name) => painted(name).set({ zIndex: -0.5 }));
  const guides = strokeNames.map((name) => painted(name).set({ active: false }));
  const brush = new Sprite('画笔', pic('画笔'), INKSTONE).add(new Node('trigger', TIP));
  const endPosNode = new Node('endPosNode', INKSTONE);
  const areaNode = new Node('areaNode', PAGE);
  const sketch = new Sprite('草稿', pic('草稿'));
  const thief = new Sprite('猫手', pic('猫手'), { x: 404, y: -640, angle: 180 });
  const picture = awake();
  const parts = levelParts(pic('room'), {
    scenery: [sketch, thief],
    behind: [areaNode, endPosNode, picture.finallyNode],
    places: [...places, ...strokes],
    things: [brush, ...things],
    front: guides,
  });
  const binds = { ...parts, ...picture, areaNode, strokes, guides, endPosNode, sketch, thief };
  return levelRoot(19, parts).with(levelMap19, binds);
}

export default levelBundle(19, { map: level19, sheet, hint, sounds });
