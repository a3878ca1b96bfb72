// The desk and what lies on it.

import { type Effect, Node, Particles, type Picture, type Point, pictures, Sprite } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { PLATE, SHELF } from './places';
import { levelMap2 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** The pens: where they lie at the start, and where they stand in the holder. */
const PENS = [
  ['铅笔', [-96, -268, 68], [-28, 56, 10]],
  ['画笔', [420, -270, -74], [4, 62, -2]],
  ['直尺', [160, -150, 82], [32, 54, -12]],
] as const;

/** Makes the pens and their places children of the pen holder. At the start, the pens lie outside of the holder. */
function penHolder(holder: Sprite) {
  const inner = new Node('showItemNode', { zIndex: -1 });
  const places = new Node('hideItemNode');
  for (const [name, [x, y, angle], [toX, toY, toAngle]] of PENS) {
    inner.add(new Sprite(name, pic(name), { x: x - holder.x, y: y - holder.y, angle }));
    places.add(new Node(name, { x: toX, y: toY, angle: toAngle, width: 90, height: 110 }));
  }
  holder.angle = 0;
  return holder.add(inner, places, new Node('areaNode', { width: 240, height: 260 }));
}

const TUNE = [0xff7a66, 0x4cc79b, 0x5fb0d8];

/** Creates particles that rise from an item. They are hidden until the item is placed. */
const rising = (pictures: Picture[], at: Point, more: Partial<Effect>) =>
  new Particles(
    'rising',
    { pictures, rate: 2.4, life: [1.2, 1.8], area: [34, 4], direction: [70, 110], speed: [30, 52], ...more },
    { ...at, active: false },
  );

function level2() {
  const { things, places, shapes } = strays(
    {
      剪刀: { from: [-510, -180, 24], to: [-141, 44] },
      蜡笔: { from: [60, -276, -60], to: [-141, -56] },
      口红: { from: [-400, -262, 70], to: [-2, 48] },
      闹钟: { from: [-610, -262, 12], to: [82, 48] },
      饼干: { from: [-20, -170, 0], to: [0, -62] },
      钥匙: { from: [600, -170, -30], to: [84, -62] },
      杯垫: { from: [300, -274], to: [270, -98] },
      书: { from: [-230, -180, -8], to: [SHELF.x - 11, SHELF.y + 49] },
      小熊: { from: [530, -250, 10], to: [SHELF.x + 107, SHELF.y + 57] },
      咖啡: { from: [330, -176], to: [272, -56] },
      香蕉: { from: [200, -266, 16], to: [PLATE.x, PLATE.y + 30] },
      耳机: { from: [-270, -274, 36], to: [SHELF.x + 107, SHELF.y + 83] },
      灯泡: { from: [460, -168, 100], to: [503, 14], room: 120 },
      笔筒: { from: [-390, -160], to: [-390, -52] },
    },
    pic,
  );
  penHolder(things.find(({ name }) => name === '笔筒')!);
  const light = new Sprite('光', pic('光'), { x: 503, y: -66, active: false });
  const steam = rising([effects('puff')], { x: 272, y: 0 }, { size: [[0.35, 0.6], 1.1], fade: [0, 0.55, 0] });
  const tune = rising([pic('音符')], { x: SHELF.x + 107, y: SHELF.y + 96 }, { turn: [-20, 20], tints: TUNE });
  const lamp = new Sprite('台灯', pic('台灯'), { x: 518, y: -21 });
  const areaNode = new Node('areaNode', { y: 90, width: 1334, height: 380 });
  const parts = levelParts(pic('room'), {
    scenery: [light, lamp],
    shapes,
    behind: [areaNode],
    places,
    things,
    front: [steam, tune],
  });
  return levelRoot(2, parts).with(levelMap2, { ...parts, areaNode, brings: { 灯泡: light, 咖啡: steam, 耳机: tune } });
}

export default levelBundle(2, { map: level2, sheet, hint, sounds });
