// The street corner: the bins, the wall, and rubbish everywhere.

import { Node, Particles, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { walkingCat } from '../../resources/cat/walking';
import { AlleyCat } from './alleyCat';
import { Bin } from './bin';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap24 } from './rules';
import { BINS, GUSTS, LEFTOVERS, PACKED, SORT_NAMES, type Sort, WALL } from './sorts';
import sounds from './sounds';

const COLOURS: Record<Sort, number> = {
  可回收物: 0x78b8f5,
  有害垃圾: 0xff8578,
  厨余垃圾: 0x7fd68c,
  其他垃圾: 0xa9afc4,
};

function binFor(sort: Sort, at: number) {
  const { first, step, y, width, height } = BINS;
  const color = COLOURS[sort];
  const top = height / 2;
  const lid = new Sprite('桶盖', pic('桶盖'), { x: -width / 2 - 4, y: top - 18, anchorX: 0, anchorY: 0, color });
  const eyes = new Sprite('眼', pic('眼'), { y: 48 });
  const smile = new Sprite('笑', pic('笑'), { y: 24 });
  const scowl = new Sprite('怒', pic('怒'), { y: 40, active: false });
  return new Node(sort, { x: first + at * step, y: y + top, width: width + 14, height: height + 24 })
    .add(
      new Sprite('桶口', pic('桶口'), { y: top - 8 }),
      new Sprite('桶', pic('桶'), { color }),
      lid,
      new Sprite('牌', pic(sort), { y: -34 }),
      eyes,
      smile,
      scowl,
    )
    .with(Bin, { lid, eyes, smile, scowl });
}

/** The loose rubbish, lying at various angles. */
const rubbish = () =>
  GUSTS.flat().map((name, at) => new Sprite(name, pic(name), { angle: [8, -14, 0, 12, -8][at % 5] }));

const leaves = () =>
  new Particles(
    '落叶',
    {
      pictures: [pic('叶')],
      rate: 0.7,
      life: [3, 4.5],
      area: [150, 80],
      direction: [230, 290],
      speed: [40, 70],
      size: [[0.7, 1], 0.9],
      fade: [0, 1, 0],
      turn: [0, 360],
      spin: [-120, 120],
    },
    { x: 614, y: 130 },
  );

function level24() {
  const bins = SORT_NAMES.map(binFor);
  const tail = new Sprite('尾', pic('尾巴'), { x: -54, y: -50, anchorX: 0.1, anchorY: 0.12 });
  const button = new Node('尾巴', { x: WALL.right + 40, y: 20, width: 130, height: 160 }).add(tail);
  const cat = walkingCat('猫', { y: -62 }).with(AlleyCat, { tail, button });
  const wall = new Sprite('墙', pic('墙'), { x: WALL.right - WALL.width / 2, y: WALL.y - 4, anchorY: 0 });

  const carton = new Sprite('纸箱', pic('纸箱'), { x: 452, y: -290 }).add(
    new Sprite('纸箱开', pic('纸箱开'), { active: false }),
    new Sprite('露出', pic('露出'), { y: 40, active: false }),
  );
  const lunch = new Sprite('饭盒', pic('饭盒'), { x: -418, y: -308 }).add(new Sprite('饭', pic('饭'), { y: 22 }));
  const fish = new Sprite('鱼', pic('鱼'), { x: -196, y: -314, angle: -6 }).add(
    new Sprite('闪光', pic('闪光'), { x: -58, y: 40 }),
  );
  const inside = [...PACKED, ...LEFTOVERS].map((name) => new Sprite(name, pic(name)));
  const parts = levelParts(pic('room'), {
    behind: [leaves(), button, cat, wall, ...bins],
    things: [...rubbish(), lunch, fish, carton, ...inside],
  });
  return levelRoot(24, parts).with(levelMap24, {
    ...parts,
    bins: bins.map((each) => each.getComponent(Bin)!),
    cat: cat.getComponent(AlleyCat)!,
  });
}

export default levelBundle(24, { map: level24, sheet, hint, sounds });
