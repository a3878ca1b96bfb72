// The camel in front of the dunes, and the carpet with the tools.

import { tipOf } from '../../art/tools/tips';
import {
  type Action,
  Animated,
  type Figure,
  forever,
  inTurn,
  type Motion,
  Node,
  Particles,
  Sprite,
  sineInOut,
  to,
  wait,
} from '../../engine';
import { Feeling } from '../../gameform/script/bench/Feeling';
import { layer, tip, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { CAMEL, CARPET, CHIN, FLAKES, LIPS, PIMPLE, SORE } from './places';
import { levelMap93 } from './rules';
import sounds from './sounds';

/** Lets an ear or a tassel sway by `far` degrees to each side, with `pause` seconds between the sways. */
const sways = (far: number, seconds: number, pause = 0) => {
  // Each direction gets half of `seconds`: sways(7, 2.2) takes 1.1 seconds to reach 7 degrees and
  // another 1.1 to reach -7.
  const sway = inTurn(to(seconds / 2, { angle: far }, sineInOut), to(seconds / 2, { angle: -far }, sineInOut));
  // Without a pause the loop swings straight from -far back to far. With one, the part first
  // returns to 0, or it would rest crooked during the wait. A round of sways(9, 0.3, 2.3) thus
  // lasts 0.3 + 0.2 + 2.3 = 2.8 seconds.
  return forever(pause ? inTurn(sway, to(0.2, { angle: 0 }), wait(pause)) : sway);
};

const onLips = (name: string, picture: ReturnType<typeof pic>) => layer(name, picture).set({ x: LIPS.x, y: LIPS.y });
const onChin = (name: string, picture: ReturnType<typeof pic>) => layer(name, picture).set({ x: CHIN.x, y: CHIN.y });

/**
 * Starts inactive, so no heart rises until the node is switched on.
 */
const hearts = () =>
  new Particles(
    '心',
    {
      pictures: [pic('心')],
      rate: 7,
      life: [1.2, 1.9],
      area: [360, 60],
      direction: [50, 130],
      speed: [90, 190],
      size: [[0.5, 1.2], 1.2],
      fade: [0, 1, 0],
      turn: [-25, 25],
    },
    { x: 110, y: 110, active: false },
  );

const LOOKS = { open: pic('眼睁'), shut: pic('眼闭'), glad: pic('眼笑'), hurt: pic('眼痛') };

/**
 * The order of the children is the order of drawing. 润唇 lies right under 干唇 at the same place, and
 * the flakes and care layers follow above both, so a layer moved up the list would vanish behind
 * the lips.
 */
function camel() {
  // The outer node places and mirrors, while the sprite inside sways. One action can therefore
  // serve both sides: at side 1 the scaleX of -1 reverses the turn, and the pair moves
  // symmetrically.
  const bothSides = (name: '耳' | '绒球', x: number, y: number, more: object, sway: Action) =>
    [-1, 1].map((side) =>
      new Node(`${name}边`, { x: side * x, y, scaleX: side === 1 ? -1 : 1 }).add(
        new Sprite(name, pic(name), more).with(Animated, { actions: [sway] }),
      ),
    );
  return new Node('role', CAMEL).add(
    ...bothSides('耳', 190, 356, { anchorX: 0.92, anchorY: 0.28 }, sways(9, 0.3, 2.3)),
    new Sprite('骆驼', pic('骆驼'), { y: 40 }),
    ...bothSides('绒球', 254, 200, { anchorY: 0.95 }, sways(7, 2.2)),
    new Sprite('眼', pic('眼睁'), { y: 312 }).with(Feeling, { looks: LOOKS }),
    new Sprite('润唇', pic('润唇'), LIPS),
    new Sprite('干唇', pic('干唇'), LIPS),
    onLips('唇纹层', pic('唇纹层')),
    onLips('伤口层', pic('伤口层')),
    ...FLAKES.map((flake) => new Sprite('撕皮肤', pic('皮1'), flake)),
    onLips('唇膜2层', pic('唇膜二层')),
    onLips('唇膜1层', pic('唇膜一层')),
    onLips('唇油层', pic('唇油层')),
    onLips('口红层', pic('口红层')),
    layer('疱疹层', pic('疱疹层')).set(SORE),
    layer('药膏层', pic('药膏层')).set(SORE),
    onChin('红肿层', pic('红肿层')),
    onChin('胡子层', pic('胡子层')),
    new Sprite('痘痘', pic('痘痘'), PIMPLE),
    onChin('芦荟层', pic('芦荟层')),
    onChin('匀层', pic('匀层')),
    new Sprite('豆', pic('豆'), { ...PIMPLE, active: false }),
    new Sprite('膜', pic('膜')),
    hearts(),
  );
}

/** The cat after the kiss, with hearts in its eyes. */
const kissed: Motion = {
  seconds: 1.2,
  parts: {
    head: {
      angle: [
        [0, 9],
        [0.3, 15],
        [0.6, 9],
        [0.9, 4],
        [1.2, 9],
      ],
    },
    eyes: { look: [[0, 'eyes/love']] },
    mouth: { look: [[0, 'mouth/open']] },
  },
};

/**
 * `as const` makes this a pair instead of an array of unknown length, which TypeScript needs to
 * accept the spread as the x and y of tool().
 */
const ALONE = [CARPET.x, CARPET.y] as const;
/** The position of the tools that must be dipped: above their pot. */
const ABOVE = [CARPET.x, CARPET.y + 70] as const;

function level93() {
  const roleNode = camel();
  // The cat goes in before the carpet and its paws after it, so the carpet hides the body while
  // the paws lie on top.
  const [cat, ...paws] = catBehind(0, 206, 0.66, { kissed });
  const carpet = new Node('飞毯', CARPET).add(cat!, new Sprite('毯', pic('地毯')), ...paws);
  const figure = cat as Figure;
  // As a child of the head, the mark follows each tilt of `kissed`. It stays hidden until it is
  // switched on.
  figure.part('head')!.add(new Sprite('吻', pic('吻'), { x: -92, y: 34, active: false }));
  // A pot has the same name as the tool that hangs above it, 唇膜 or 唇油. Its child has no picture
  // and only gives an area of 120 by 120.
  const pot = (name: string, picture: ReturnType<typeof pic>) =>
    new Sprite(name, picture, { x: CARPET.x, y: CARPET.y - 118 }).add(new Node('唇', { width: 120, height: 120 }));
  const boxNode = new Node('boxNode').add(pot('唇膜', pic('膜罐')), pot('唇油', pic('油罐')));
  const load = (picture: ReturnType<typeof pic>, y: number) => new Sprite('logo', picture, { y });
  const swab = tip(tipOf('swab'), 30);
  const tools = [
    tool('刮刀', pic('刮刀'), ...ALONE, tip(tipOf('razor'), 50)),
    tool('挤逗器', pic('挤痘器'), ...ALONE, tip(tipOf('squeezer'), 34)),
    tool('芦荟胶', pic('芦荟胶'), ...ALONE, [0, 74, 40, 40]),
    tool('棉签', pic('棉签'), ...ALONE, swab),
    tool('药膏', pic('棉签'), ...ALONE, swab, load(pic('药膏团'), 68)),
    tool('镊子', pic('镊子'), ...ALONE, tip(tipOf('tweezers'), 40)),
    tool('唇膜', pic('膜刷'), ...ABOVE, [0, 68, 40, 40], load(pic('膜团'), 62)),
    tool('棉片', pic('棉片'), ...ALONE, [0, 0, 60, 60]),
    tool('唇油', pic('棉签'), ...ABOVE, swab, load(pic('油团'), 68)),
    tool('膜', pic('膜片'), ...ALONE, [0, 0, 90, 70]),
    tool('口红', pic('口红'), ...ALONE, tip(tipOf('lipstick'), 30)),
  ];
  // The scale also applies to what sits on a tool: a load at y 68 ends up 88.4 above the middle of
  // its swab.
  for (const one of tools) one.scale = 1.3;
  const parts = levelParts(pic('room'), { behind: [roleNode, carpet], things: [boxNode, ...tools] });
  // The eyes are looked up by name among the camel's children, so renaming 眼 in camel() makes the
  // creation of the level fail here.
  return levelRoot(93, parts).with(levelMap93, {
    ...parts,
    roleNode,
    boxNode,
    carpet,
    cat: figure,
    feeling: roleNode.child('眼')!.getComponent(Feeling)!,
  });
}

export default levelBundle(93, { map: level93, sheet, hint, sounds });
