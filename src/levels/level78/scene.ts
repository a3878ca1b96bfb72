// The bench by moonlight. The parts come in this order: broken lipstick, heater, freezer, repaired lipstick. Around
// them are a rack with the tools, a glass, and the cat as the apprentice of an alchemist.

import { tipOf } from '../../art/tools/tips';
import { type Effect, Node, Particles, type Picture, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import {
  BASE,
  BEAKER,
  BOARDS,
  CAT,
  CAVITY,
  FEET,
  FREEZER,
  GLASS,
  HEATER,
  HERO,
  INSIDE,
  KNOB,
  MOULD,
  RACK,
  STICK,
  TUBE,
} from './places';
import { levelMap78 } from './rules';
import sounds from './sounds';

const hidden = { active: false };

const STEAM: Effect = {
  pictures: [shared('smoke'), shared('puff')],
  rate: 9,
  life: [1.2, 2],
  area: [120, 10],
  direction: [76, 104],
  speed: [60, 110],
  size: [[0.5, 0.9], 2.4],
  fade: [0, 0.5, 0],
  spin: [-20, 20],
  tints: [0xffd3dc, 0xffffff],
};
const BUBBLES: Effect = {
  pictures: [shared('bubble')],
  rate: 12,
  life: [0.6, 1],
  area: [150, 10],
  direction: [85, 95],
  speed: [70, 130],
  size: [[0.15, 0.4], 1.2],
  fade: [0.7, 0.8, 0],
};
const SNOW: Effect = {
  pictures: [shared('dot'), shared('puff')],
  rate: 26,
  life: [1, 1.7],
  area: [400, 60],
  direction: [200, 340],
  speed: [30, 120],
  gravity: 60,
  size: [[0.2, 0.5], 0.8],
  fade: [0, 0.9, 0],
};
/** The bubbles that rise from the green potion on the shelf. */
const BREW: Effect = {
  ...BUBBLES,
  rate: 1.6,
  life: [1, 1.8],
  area: [20, 6],
  speed: [30, 60],
  size: [[0.15, 0.35], 1.3],
};

/** Creates the lipstick, positioned by its base. `inside` lies in the tube, and `above` in front of everything. */
const hero = (name: string, mood: Picture, inside: Node[], above: Node[] = []) =>
  new Node(name, HERO).add(
    new Sprite('光', pic('光'), { y: STICK.y, ...hidden }),
    new Sprite('管背', pic('管背'), TUBE),
    ...inside,
    new Sprite('管前', pic('管前'), TUBE),
    new Sprite('底座', pic('底座'), { y: BASE.height / 2 }),
    new Sprite('脸', mood, { y: 74 }),
    ...above,
  );

const FOOT = STICK.y - STICK.height / 2;
const inTube = { y: TUBE.y - 8 };

const broken = () => {
  const stump = pic('残根');
  return hero(
    '口红_1',
    pic('脸哭'),
    [
      layer('油渍', pic('油渍')).set(inTube),
      layer('红渍', pic('红渍')).set(inTube),
      new Sprite('残根', stump, { y: FOOT + stump.height / 2 }),
      new Sprite('水滴', pic('水滴'), hidden),
      new Sprite('药水', pic('药水'), { y: TUBE.y - TUBE.height / 2 + 10, anchorY: 0, ...hidden }),
      new Sprite('起沫', pic('泡沫'), { ...inTube, mode: 'filled', fillFrom: 'bottom', fill: 0, ...hidden }),
      layer('泡沫', pic('泡沫')).set({ ...inTube, ...hidden }),
      new Sprite('管中刷', pic('刷子'), { angle: 180, ...hidden }),
      new Node('外壳范围', { ...TUBE }),
      // Its middle is the mouth, where the liquid drips in. It also covers the whole tube, because players may point the
      // bottle anywhere at it.
      new Node('管口', { y: TUBE.y + TUBE.height / 2, width: TUBE.width, height: 2 * TUBE.height }),
    ],
    [new Sprite('断头', pic('断头'), { x: 26, y: FOOT + stump.height + 26, angle: -14 })],
  );
};

const mould = (name: string, ...inside: Node[]) => new Sprite(name, pic('磨具')).add(...inside);
const cast = () => new Sprite('膏体', pic('膏体'), CAVITY);

const heating = () =>
  new Node('烧杯_2').add(
    new Sprite('炉子', pic('炉子'), { x: HEATER.x, y: FEET + HEATER.height / 2 }),
    new Sprite('炉火', pic('炉火'), { x: BEAKER.x, y: FEET + HEATER.height, ...hidden }),
    new Sprite('旋钮', pic('旋钮'), { x: HEATER.x + KNOB.x, y: FEET + KNOB.y }),
    new Node('大杯', { x: BEAKER.x, y: BEAKER.y }).add(
      new Sprite('背', pic('大杯背')),
      new Sprite('碎料', pic('碎料'), { y: -BEAKER.height / 2 + 14, anchorY: 0, ...hidden }),
      new Sprite('溶液', pic('溶液'), { mode: 'filled', fillFrom: 'bottom', fill: 0.06, ...hidden }),
      new Particles('气泡', BUBBLES, { y: -70, ...hidden }),
      new Sprite('温度计', pic('温度计'), { x: 62, y: 44, angle: -8 }),
      new Sprite('水银', pic('水银'), { x: 62, y: 54, angle: -8, mode: 'filled', fillFrom: 'bottom', fill: 0.12 }),
      new Sprite('前', pic('大杯前')),
    ),
    new Particles('蒸汽', STEAM, { x: BEAKER.x, y: BEAKER.y + 130, ...hidden }),
    new Node('杯口', { x: BEAKER.x, y: BEAKER.y + 90, width: 230, height: 200 }),
    mould('磨具').set({ x: MOULD.x, y: MOULD.y }),
    new Sprite('膏液', pic('膏体'), {
      x: MOULD.x,
      y: MOULD.y + CAVITY.y,
      mode: 'filled',
      fillFrom: 'bottom',
      fill: 0,
      ...hidden,
    }),
    new Sprite('流', pic('流'), { x: MOULD.x, y: MOULD.y + 262, anchorY: 1, ...hidden }),
    new Node('注口', { x: MOULD.x, y: MOULD.y + MOULD.height / 2, width: 240, height: 220 }),
  );

const freezing = () => {
  const { x, y } = FREEZER;
  return new Node('冰柜_3').add(
    new Sprite('冰柜', pic('冰柜'), { x, y }),
    new Sprite('柜门开', pic('柜门开'), { x: x - 238, y }),
    mould('冻磨具', cast(), new Sprite('霜', pic('霜'), hidden)).set({ x: x + INSIDE.x, y: y + INSIDE.y }),
    new Sprite('柜门', pic('柜门'), { x, y: y + 6, ...hidden }),
    new Particles('雪', SNOW, { x, y: y + 190, ...hidden }),
  );
};

const renewed = () =>
  hero(
    '口红_4',
    pic('脸喜'),
    [new Sprite('螺杆', pic('螺杆'), { y: FOOT + 37 }), new Sprite('膏体', pic('膏体'), { y: STICK.y, ...hidden })],
    [
      new Sprite('橡胶套', pic('橡胶套'), { y: STICK.y + 66, ...hidden }),
      mould('磨具', new Sprite('霜', pic('霜'))).set({ x: MOULD.x - HERO.x, y: MOULD.y - HERO.y }),
    ],
  );

/** Creates a tool that stands on a board. */
const stands = (name: string, picture: Picture, x: number, board: number, tip: Box, ...parts: Node[]) => {
  const scale = Math.min(1.2, 214 / picture.height);
  return tool(name, picture, x, board + (picture.height * scale) / 2, tip, ...parts).set({ scale });
};

const square = ({ x, y }: { x: number; y: number }, size: number): Box => [x, y, size, size];

function level78() {
  const roleNode = new Node('role').add(broken(), heating(), freezing(), renewed());
  const { upper, lower } = BOARDS;
  const { x } = RACK;
  const [left, right] = [x - 58, x + 58];
  const glass = tool(
    '膏体_8',
    pic('杯背'),
    GLASS.x,
    GLASS.y,
    [0, 0, 110, 110],
    new Sprite('断头', pic('断头'), { x: 0, y: -38, scale: 0.5, angle: -8, ...hidden }),
    new Sprite('残根', pic('膏块'), { x: -24, y: 12, scale: 0.86, ...hidden }),
    new Sprite('残根', pic('膏块'), { x: 24, y: 18, scale: 0.82, ...hidden }),
    new Sprite('前', pic('杯前')),
  );
  // On the rack, the tips of the tools point up. In the hand, they point down.
  const things = [
    new Sprite('架子', pic('架子'), RACK),
    glass,
    stands('镊子_2', pic('镊子'), x, upper, square(tipOf('tweezers'), 40)),
    stands(
      '铲子_3',
      pic('铲子'),
      x,
      lower,
      [0, 66, 50, 50],
      new Sprite('所取', pic('膏块'), { y: 70, angle: -158, ...hidden }),
    ),
    stands('棉线_4', pic('棉线'), left, upper, [0, 66, 60, 50]),
    stands('酒精棉_5', pic('酒精棉'), right, upper, [0, 0, 84, 84]),
    stands('透明溶液_6', pic('溶液瓶'), left, lower, square(tipOf('dropper'), 40)),
    stands('刷子_7', pic('刷子'), right, lower, [0, 60, 50, 50]),
    tool(
      '量杯1',
      pic('大杯背'),
      BEAKER.x,
      BEAKER.y,
      [50, 0, 160, 200],
      new Sprite('溶液', pic('溶液')),
      // The liquid in the tilted beaker. It shrinks towards the wall along which it runs out.
      new Sprite('斜液', pic('斜液'), { x: 91, anchorX: 206 / 230, ...hidden }),
      new Sprite('前', pic('大杯前')),
    ),
    tool('磨具2', pic('磨具'), MOULD.x, MOULD.y, [0, 0, 160, 200], cast()),
    tool(
      '新膏',
      pic('膏体'),
      MOULD.x,
      MOULD.y + CAVITY.y,
      [0, 0, 140, 240],
      new Sprite('套', pic('橡胶套'), { y: 66 }),
    ),
  ];
  const cat = catFigure('猫', 'home', CAT).with(Idle);
  const lips = new Sprite('红唇', pic('红唇'), { y: 28, scale: 0.56, ...hidden });
  cat.part('head')!.add(new Sprite('帽子', pic('帽子'), { y: 196, angle: 4 }), lips);
  const kiss = new Sprite('唇印', pic('唇印'), { x: 372, y: -96, ...hidden });
  const brew = new Particles('冒泡', BREW, { x: 268, y: 190 });
  const parts = levelParts(pic('room'), { scenery: [brew], behind: [cat, roleNode], things, front: [kiss] });
  return levelRoot(78, parts).with(levelMap78, { ...parts, roleNode, glass, cat, lips, kiss });
}

export default levelBundle(78, { map: level78, sheet, hint: [hint1, hint2], sounds });
