// The fireplace, Father Winter in his chair, a basket with the tools, and the cat. The level starts with two photos.

import { tipOf } from '../../art/tools/tips';
import { type Effect, Node, Particles, type Picture, type Point, Sprite, WHITE } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BASKET, BELLY, CAT, FACE, FAR, FIGURE, FIRE, GUESTS, JAR, PRESENT, SOOT } from './places';
import { levelMap85 } from './rules';
import sounds from './sounds';

/** The drops of oil around the navel. None of them lies under the beard. */
const DROPS: [x: number, y: number][] = [
  [-150, 26],
  [-124, -86],
  [-44, -142],
  [44, -142],
  [124, -86],
  [150, 26],
];

const father = () =>
  new Node('role', FAR).add(
    new Sprite('身', pic('身'), { x: FIGURE.x, y: FIGURE.y }),
    new Sprite('肚子1', pic('肚子1'), { x: BELLY.x, y: BELLY.y }),
    new Sprite('肚子2', pic('肚子2'), { x: BELLY.x, y: BELLY.y, active: false }),
    layer('黑肚子', pic('黑肚子')).set({ x: SOOT.x, y: SOOT.y }),
    new Sprite('皱纹', pic('皱纹')),
    new Sprite('肚脐', pic('肚脐')),
    new Sprite('大污渍', pic('礼物'), { y: 6, scale: 0.74 }),
    new Sprite('污渍', pic('饼干'), { x: -42, y: -8, angle: 14, scale: 0.92 }),
    new Sprite('污渍', pic('铃铛'), { x: 40, y: -6, angle: -16, scale: 0.92 }),
    new Sprite('唇', pic('唇')),
    layer('毛球', pic('毛球')),
    new Sprite('肚脐白', pic('肚脐白'), { active: false }),
    layer('碘伏', pic('碘伏')),
    layer('喷雾', pic('喷雾')),
    layer('精油', pic('精油')),
    layer('素颜霜', pic('素颜霜')).set({ x: SOOT.x, y: SOOT.y }),
    // Marks that show where the drops of oil belong.
    ...DROPS.map(([x, y]) =>
      new Node('滴影', { x, y, active: false }).add(new Sprite('画', pic('精油滴'), { look: 'flash', opacity: 130 })),
    ),
    ...DROPS.map(([x, y]) =>
      new Node('精油滴', { x, y, width: 100, height: 100, active: false }).add(new Sprite('画', pic('精油滴'))),
    ),
    new Sprite('首饰', pic('首饰'), { active: false }),
    new Sprite('肚脐钉', pic('肚脐钉'), { y: 2, scale: 1.35 }),
    new Sprite('脸', pic('脸睡'), { x: 20, y: FACE.y }),
    puff(350, -190).set({ scale: 2 }),
  );

// ---- the photos

const PUFF: Effect = {
  pictures: [shared('smoke')],
  rate: 16,
  life: [0.7, 1.2],
  area: [30, 20],
  direction: [-20, 40],
  speed: [60, 160],
  drag: 1,
  size: [[0.5, 0.9], 2.4],
  fade: [0, 0.75, 0],
  tints: [0xfff3c9, 0xd9f2d0],
};

const puff = (x: number, y: number) => new Particles('duqi', PUFF, { x, y, active: false });

const pose = (name: string, body: Picture, title: Picture, ...more: Node[]) =>
  new Node(name).add(
    new Sprite('衣', body, { y: -42, scale: 0.95 }),
    new Sprite('脸', pic('脸笑'), { x: 18, y: 122, scale: 0.8 }),
    new Sprite('题', title, { y: -246 }),
    ...more,
  );

function photographs(family: Node) {
  return new Node('照片', { zIndex: 90, active: false }).add(
    new Sprite('暗', WHITE, { width: 2400, height: 1600, color: 0x4a2a38, opacity: 150 }),
    new Node('相', { y: -30, angle: 3, scale: 0.98 }).add(
      new Sprite('相片', pic('相片')),
      pose('人物1', pic('扣好'), pic('题1')),
      pose('人物2', pic('崩开'), pic('题2'), puff(190, -120)).set({ active: false }),
      new Sprite('闪光', WHITE, { y: 22, width: 592, height: 488, opacity: 0 }),
    ),
    family,
    new Sprite('闪光', WHITE, { width: 2400, height: 1600, opacity: 0 }),
  );
}

// ---- the tools

/** Creates a tool in the basket. The basket hides the lower end of the tool. */
const held = (name: string, picture: Picture, tip: Point, size: number, ...parts: Node[]) =>
  tool(name, picture, BASKET.x, BASKET.y + 118, [tip.x, tip.y, size, size], ...parts);

function level85() {
  const roleNode = father();
  const cat = catFigure('猫', 'home', { ...CAT, scale: 0.62 }).with(Idle);
  const hat = new Sprite('帽', pic('帽'), { x: -6, y: 166, scale: 1.15, angle: 6 });
  cat.part('head')!.add(hat);
  const present = new Sprite('礼物', pic('礼物'), { ...PRESENT, scale: 0.7, active: false });
  const fish = new Sprite('鱼', pic('鱼'), { x: PRESENT.x, y: PRESENT.y + 92, active: false });
  const cream = new Node('素颜霜', JAR).add(new Sprite('霜', pic('罐')));
  const boxNode = new Node('boxNode').add(cream);
  const pipette = tipOf('pipette');
  const things = [
    held('碘伏棉签', pic('碘伏棉签'), tipOf('swab'), 30, new Sprite('头', pic('碘头'))),
    held('棉签', pic('棉签'), tipOf('swab'), 30),
    held('勺子', pic('勺子'), { x: 0, y: 54 }, 50),
    held('镊子', pic('镊子'), tipOf('tweezers'), 40),
    held('喷雾', pic('喷瓶'), { x: -80, y: 64 }, 60),
    // The tip is tall, so that a drop also falls where the finger points. A wider tip would reach several marks at once.
    tool('精油', pic('滴管'), BASKET.x, BASKET.y + 118, [pipette.x, pipette.y, 40, 90]),
    held('素颜霜', pic('霜刷'), tipOf('makeupBrush'), 40, new Sprite('logo', pic('霜头'), { y: 64 })),
    held('首饰', pic('首饰'), { x: 0, y: 0 }, 110),
  ];
  const family = new Node('全家福', { y: -34, angle: -4, active: false }).add(
    new Sprite('相片', pic('相片'), { scaleX: 1.2, scaleY: 0.868 }),
    new Sprite('题', pic('题3'), { y: -214, scale: 1.1 }),
  );
  const photos = photographs(family);
  const fire = new Sprite('火', pic('火'), { x: FIRE.x, y: FIRE.y + 2, anchorY: 0 });
  const guests = GUESTS.map(({ name, x, y }) => new Sprite(name, pic(name), { x, y, active: false }));
  const parts = levelParts(pic('room'), {
    behind: [
      fire,
      roleNode,
      ...guests,
      cat,
      boxNode,
      new Sprite('篮里', pic('篮里'), { x: BASKET.x, y: BASKET.y + 52 }),
    ],
    things,
    front: [new Sprite('篮', pic('篮'), BASKET), present, fish, photos],
  });
  return levelRoot(85, parts).with(levelMap85, {
    ...parts,
    roleNode,
    fire,
    guests,
    boxNode,
    cat,
    hat,
    present,
    fish,
    photos,
    family,
  });
}

export default levelBundle(85, { map: level85, sheet, hint, sounds });
