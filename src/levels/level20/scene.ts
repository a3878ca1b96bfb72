// The garage, the frame on the lift, and all the parts.

import { Component, Mask, Node, Particles, run, Sprite, to, wait } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { CAP, GATE, middleOf, type Part, SEAT, SIGN } from './bike';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { Cutter, levelMap20 } from './rules';
import sounds from './sounds';

type Loose = readonly [x: number, y: number, angle?: number];

interface Row {
  /** Where the part lies at the start. */
  from: Loose;
  /** zIndex on the bike. */
  depth: number;
  /** The common name of two parts that fit into each other's places. By default, the part's name in `BIKE`. */
  name?: string;
  /** The name of the picture, if two parts share it. By default, the part has its own picture. */
  look?: '车轮' | '绑带';
  /**
   * The part that has to be in its place before the faint shape of this part appears. Otherwise, the shapes of both
   * parts would overlap.
   */
  after?: Part;
}

/** zIndex of the frame: between wheels and engine. */
const FRAME = -40;
/** zIndex of the rider: behind the tank. */
const RIDER = -21;

const PARTS: Partial<Record<Part, Row>> = {
  后轮: { from: [-546, -96, 20], depth: -50, name: '车轮', look: '车轮' },
  前轮: { from: [552, -96, -14], depth: -50, name: '车轮', look: '车轮' },
  发动机: { from: [-548, -272, -6], depth: -30 },
  排气管: { from: [-322, -322, 4], depth: -28, after: '后轮' },
  挡泥板: { from: [-86, -314, 0], depth: -27, after: '前轮' },
  车座: { from: [-118, -214, -6], depth: -24 },
  边箱: { from: [-392, -240, 6], depth: -23, after: '后轮' },
  睡袋: { from: [-258, -232, -8], depth: -23 },
  油箱: { from: [46, -236, 6], depth: -20 },
  后视镜: { from: [-436, 110], depth: -18, after: '车把' },
  车把: { from: [176, -232, -12], depth: -17 },
  车灯: { from: [566, 98], depth: -16 },
  仪表: { from: [446, -268, 8], depth: -14 },
  绑带1: { from: [554, -272, 14], depth: -10, look: '绑带' },
  绑带2: { from: [248, -308, -66], depth: -10, look: '绑带' },
  钥匙: { from: [84, -322, 12], depth: -15 },
};

const ROOM = 100;

function bikeParts() {
  const rows = (Object.entries(PARTS) as [Part, Row][]).map(([part, row]) => {
    const name = row.name ?? part;
    const look = row.look ?? (part as Exclude<Part, '车架' | '后轮' | '前轮' | '绑带1' | '绑带2'>);
    const { width, height } = pic(look);
    const size = { width: Math.max(width, ROOM), height: Math.max(height, ROOM) };
    const place = new Node(name, { ...middleOf(part), ...size, zIndex: row.depth });
    const [x, y, angle = 0] = row.from;
    return {
      part,
      row,
      place,
      shape: shapeFor(place, pic(`影${look}`)),
      thing: new Sprite(name, pic(look), { x, y, angle }),
    };
  });
  const placeOf = (part: Part) => rows.find((row) => row.part === part)!.place;
  for (const { part, row, shape } of rows) {
    if (row.after) shape.state.after = [placeOf(row.after)];
    // The faint shape of the key in the ignition lock appears only when all other places are filled.
    if (part === '钥匙') shape.state.after = rows.map(({ place }) => place).filter((place) => place !== placeOf(part));
  }
  return rows;
}

/** A neon sign that flickers now and then. */
class Flicker extends Component {
  override onLoad() {
    this.schedule(() => {
      run(
        this.node,
        to(0.04, { opacity: 90 }),
        to(0.05, { opacity: 255 }),
        wait(0.08),
        to(0.03, { opacity: 120 }),
        to(0.1, { opacity: 255 }),
      );
    }, 3.4);
  }
}

/** A car that passes outside now and then. */
class Passing extends Component {
  override onLoad() {
    this.schedule(() => {
      const { node } = this;
      node.x = -210;
      run(node, to(0.4, { x: -90, opacity: 200 }), to(0.6, { x: 90 }), to(0.4, { x: 210, opacity: 0 }));
    }, 4.2);
  }
}

/** Neon tubes around the gate, in the order in which they light up. The sign follows as the last one. */
const TUBES = [
  [-342, 50, 90, 0xff8fcb],
  [342, 50, 90, 0x7fd8ff],
  [-170, 240, 0, 0xff8fcb],
  [170, 240, 0, 0x7fd8ff],
] as const;

const smoke = () =>
  new Particles(
    '尾气',
    {
      pictures: [effects('smoke'), effects('puff')],
      rate: 22,
      life: [0.5, 1],
      direction: [160, 200],
      speed: [90, 220],
      drag: 1,
      size: [[0.3, 0.6], 2.4],
      fade: [0.7, 0.4, 0],
      tints: [0xffffff, 0xe4dcf4],
    },
    { x: -112, active: false },
  );

function level20() {
  const rows = bikeParts();
  const thingOf = (part: Part) => rows.find((row) => row.part === part)!.thing;

  const cap = new Sprite('油箱盖', pic('油箱盖'), CAP.shut);
  thingOf('油箱').add(cap);
  const beam = new Sprite('光束', pic('光束'), { x: 30, anchorX: 0, zIndex: -1, active: false });
  thingOf('车灯').add(beam);
  const exhaust = smoke();
  thingOf('排气管').add(exhaust);

  const rider = catFigure('骑手', 'home', { ...SEAT, scale: SEAT.size, zIndex: RIDER, active: false }).with(Idle);
  const helmetPlace = new Node('头盔', { y: 176, width: 170, height: 150 });
  rider.part('head')!.add(helmetPlace);

  const slit = new Sprite('划痕', pic('划痕'), { y: 40, scaleX: 0 });
  const opened = new Sprite('纸箱开', pic('纸箱开'), { active: false });
  const carton = new Sprite('纸箱', pic('纸箱'), { x: 502, y: -272 }).add(slit, opened);
  const knife = new Sprite('美工刀', pic('美工刀'), { x: 322, y: -230, angle: 8 }).with(Cutter);

  const can = new Sprite('油桶', pic('油桶'), { x: 452, y: 116 });
  const pours = new Node('油桶', { x: 112, y: 176, width: 130, height: 130, angle: 62 });
  // The faint shape of the key appears last, so it also waits for the petrol and the helmet.
  rows.find(({ part }) => part === '钥匙')!.shape.state.after!.push(pours, helmetPlace);
  const petrol = new Sprite('汽油', pic('汽油'), { x: 44, y: 150, anchorY: 1, active: false });

  const shutter = new Sprite('卷帘', pic('卷帘'));
  const sign = new Sprite('招牌', pic('招牌'), { ...SIGN, angle: 3 }).with(Flicker);
  const tubes = TUBES.map(([x, y, angle, color]) => new Sprite('灯管', pic('灯管'), { x, y, angle, color }));

  const areaNode = new Node('areaNode', { y: 50, width: 660, height: 400 });
  const parts = levelParts(pic('room'), {
    scenery: [
      new Sprite('车流', pic('车流'), { y: -84, opacity: 0 }).with(Passing),
      new Mask('门', { ...GATE, y: GATE.y + 6, height: GATE.height - 12 }).add(shutter),
      ...tubes,
      sign,
    ],
    shapes: rows.map(({ shape }) => shape),
    behind: [areaNode],
    places: [...rows.map(({ place }) => place), pours],
    things: [
      new Sprite('车架', pic('车架'), { ...middleOf('车架'), zIndex: FRAME }),
      carton,
      rider,
      ...rows.map(({ thing }) => thing).filter(({ name }) => name !== '钥匙'),
      can,
      new Sprite('头盔', pic('头盔'), { x: -558, y: 104 }),
      thingOf('钥匙'),
    ],
    front: [petrol, knife],
  });
  return levelRoot(20, parts).with(levelMap20, {
    ...parts,
    areaNode,
    carton,
    slit,
    opened,
    knife,
    cap,
    petrol,
    rider,
    helmetPlace,
    shutter,
    lamps: [...tubes, sign],
    wheels: [thingOf('后轮'), thingOf('前轮')],
    running: [beam, exhaust],
  });
}

export default levelBundle(20, { map: level20, sheet, hint, sounds });
