// The billiard table, the items on it, and the room that is visible after zooming out.

import { type Effect, Node, Particles, pictures, Sprite } from '../../engine';
import { levelEf } from '../../gameform/script/effects';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { type Form, Solid } from '../../gameform/script/physics/Solid';
import { Space } from '../../gameform/script/physics/Space';
import { catFigure } from '../../resources/cat/figure';
import { button, stuck, videoBadge } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import { Rolling } from './ball';
import { ballbarItem } from './cue';
import hint from './hint.webp';
import { levelMap34, wall } from './rules';
import sounds from './sounds';
import { CLOTH, CUSHIONS, HEAD, ORDER, POCKET, POCKETS, RACK, RACKED, RADIUS } from './table';

declare module '../../gameform/script/effects' {
  interface Effects {
    pengzhaung: levelEf;
  }
}

const pic = pictures<typeof art>(sheet);

/** Balls that are not in their places at first, and where they lie. */
const STRAYS: Record<string, [x: number, y: number]> = {
  '0': [60, 150],
  ball3: [-372, 122],
  ball8: [-110, -168],
  ball13: [392, 178],
  ball6: [-300, -96],
};

const RACK_PLACE = { ...RACK, angle: 90 };

function ballAt(name: string, x: number, y: number) {
  const number = Number(name.replace('ball', ''));
  const tone = number === 16 ? 'hers' : number === 0 ? 'white' : (`tone${number}` as 'white');
  const mark = new Sprite('mark', pic(`mark${number}` as 'mark0'));
  return new Sprite(name, pic(tone), { x, y })
    .add(mark, new Sprite('shine', pic('shine')))
    .with(Solid, {
      forms: [{ radius: RADIUS }],
      bounce: 0.94,
      grip: 0,
      drag: 0.62,
      brake: 55,
      isQuick: number === 0,
    })
    .with(Rolling, { mark });
}

const fixed = (name: string, place: { x: number; y: number }, bounce: number, ...forms: Form[]) =>
  new Node(name, place).with(Solid, { kind: 'fixed', forms, bounce, grip: 0 });

/** Sparks that fly out of a pocket when a ball falls into it. */
const burst: Effect = {
  pictures: [pic('spark')],
  burst: 14,
  life: [0.3, 0.6],
  direction: [0, 360],
  speed: [120, 320],
  drag: 2.5,
  size: [[0.4, 1], 0.1],
  tints: [0xffe27a, 0xffffff, 0x9bebcb],
};
/** A ring that spreads around a pocket when a ball falls into it. */
const ripple: Effect = { pictures: [pic('ring')], burst: 1, life: 0.45, size: [0.5, 2.2], fade: [1, 0.6, 0] };
/** A ring that spreads over the whole table when a ball falls into a pocket. */
const wave: Effect = { ...ripple, life: 0.7, size: [1.5, 9], fade: [0.5, 0.3, 0] };
/** Sparks that fly from the middle of the table when a ball falls into a pocket. */
const stars: Effect = { ...burst, burst: 22, life: [0.4, 0.8], speed: [240, 620] };

function walls() {
  const cushions = CUSHIONS.map((corners, i) => {
    // Corners have to be listed counter-clockwise. Reverse their order if it is clockwise.
    const area = corners.reduce((sum, [x, y], at) => {
      const [nextX, nextY] = corners[(at + 1) % corners.length]!;
      return sum + x * nextY - nextX * y;
    }, 0);
    const inOrder = area > 0 ? corners : [...corners].reverse();
    return fixed(`${i + 1}`, { x: 0, y: 0 }, 0.74, { corners: inOrder }).with(wall, { _wallName: i + 1 });
  });
  const pockets = POCKETS.map(([x, y], i) =>
    fixed(`${i + 7}`, { x, y }, 0, { radius: POCKET.falls })
      .add(new Particles('wai_quan', ripple, { active: false }), new Particles('zhuo_glow', burst, { active: false }))
      .with(wall, { _wallName: i + 7 }),
  );
  const [wide, high, thick] = [CLOTH.x * 2 + 400, CLOTH.y * 2 + 400, 150];
  const frame = fixed(
    'frame',
    { x: 0, y: 0 },
    0.2,
    { width: wide, height: thick, y: CLOTH.y + 40 + thick / 2 },
    { width: wide, height: thick, y: -CLOTH.y - 40 - thick / 2 },
    { width: thick, height: high, x: CLOTH.x + 40 + thick / 2 },
    { width: thick, height: high, x: -CLOTH.x - 40 - thick / 2 },
  );
  return new Node('wall').add(...cushions, ...pockets, frame);
}

function cueNode() {
  const stick = new Sprite('stick', pic('cue'), { x: -130, anchorX: 0 });
  const line = new Sprite('线', pic('dash'), { mode: 'tiled', anchorX: 1 });
  const xuxian = new Node('xuxian', { opacity: 190 }).add(
    line,
    new Sprite('虚球', pic('ghost')),
    new Sprite('去向', pic('arrow')),
    new Sprite('白球去向', pic('arrow'), { anchorX: 0, scale: 0.8 }),
  );
  const cue = new Node('球杆', { x: -374.188, y: 4, angle: 180, width: 640, height: 20 }).add(xuxian, stick);
  // Make the touch area larger than the cue, which is thinner than a finger.
  cue.hitTest = ({ x, y }) => x > -150 && x < 520 && Math.abs(y) < 42;
  return cue.with(ballbarItem, { stick, xuxian, ball0: stick });
}

function level34() {
  const balls = ORDER.map((number, i) => {
    const name = `ball${number}`;
    const [x, y] = STRAYS[name] ?? RACKED[i]!;
    return ballAt(name, x, y);
  });
  const places = ORDER.flatMap((number, i) => {
    const [x, y] = RACKED[i]!;
    return STRAYS[`ball${number}`]
      ? [new Node(`ball${number}`, { x, y, width: RADIUS * 2.4, height: RADIUS * 2.4 })]
      : [];
  });
  // The rack always lies under the balls, so that it never takes their touches.
  const rack = new Sprite('jiaojia', pic('rack'), { x: -190, y: 40, angle: -24, zIndex: -1 });
  const litter = [
    new Sprite('薯条', pic('薯条'), { x: 150, y: -150 }),
    new Sprite('饮料', pic('饮料'), { x: -20, y: 40 }),
    new Sprite('手机', pic('手机'), { x: -330, y: 10 }),
    new Sprite('甜甜圈', pic('甜甜圈'), { x: 110, y: 186 }),
  ];
  const cue = cueNode();
  const cat = catFigure('猫', 'home', { x: 400, y: -606, height: 300 });
  const inHoleNode = new Sprite('好球', pic('好球'), { y: 40 });
  const warningNode = new Sprite('warning', pic('warning'), { x: HEAD.x + 20, y: 160 });
  const pinchNode = new Sprite('pinch', pic('pinch'), { y: -150 });
  const table = walls();
  const burstsNode = new Node('bursts').add(
    new Particles('nei_quan', wave, { active: false }),
    new Particles('baozha', stars, { active: false }),
  );
  const parts = levelParts(pic('floor'), {
    behind: [new Sprite('zhuozi', pic('table')), burstsNode, table, cat],
    places: [
      new Node('jiaojia', { ...RACK_PLACE, width: 30, height: 30 }),
      new Node('0', { ...HEAD, width: 90, height: 90 }),
      ...places,
    ],
    things: [rack, ...balls, ballAt('0', ...STRAYS['0']!), ballAt('ball16', 590, -335)],
    litter,
    front: [new Node('球杆架', { x: 224, y: -319 }).add(cue), warningNode, inHoleNode, pinchNode],
  });
  parts.bg.scale = 2;
  parts.view.with(Space, { rate: 240 });
  const allInNode = stuck(button('allIn', { icon: pic('allIn') }, videoBadge('video', { x: 36, y: -38 })), {
    right: 28,
    top: 238,
  });
  const root = levelRoot(34, parts).add(allInNode);
  // The player may pinch anywhere.
  root.hitTest = () => true;
  return root.with(levelMap34, {
    ...parts,
    wall: table,
    ballbarItemNode: cue,
    allInNode,
    onBtnAnimNode: cat,
    inHoleNode,
    burstsNode,
    warningNode,
    pinchNode,
  });
}

const pengzhaung = () =>
  new Node('pengzhaung')
    .add(new Particles('sparks', { ...burst, burst: 5, life: [0.15, 0.3], speed: [80, 240] }))
    .with(levelEf);

export default levelBundle(34, { map: level34, sheet, hint, sounds, entities: { pengzhaung } });
