// The car park, the cars in it, the controls, and the phone.

import {
  Digits,
  type Effect,
  forever,
  inTurn,
  Node,
  Particles,
  pictures,
  run,
  Slider,
  Sprite,
  sineInOut,
  to,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { Collider, Contacts } from '../../gameform/script/contact/Contacts';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import type { Form } from '../../gameform/script/physics/Solid';
import { lyingCat } from '../../resources/cat/lying';
import { digit } from '../../resources/pictures';
import { button, shade, stuck } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import { Car } from './car';
import { EVENCAR, Pedal, steeringWheel } from './controls';
import hint from './hint.webp';
import { type Contact, Phone } from './phone';
import { BAY, BAYS, CAR, type CarName, CONES, DRAWN, KERB, OWN, SIZE, STOP, STRAYS } from './places';
import { levelMap51 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** The outline of a car for collisions. Its corners are cut off, which forgives small mistakes. */
const CORNERS = [
  [-36, -62],
  [-26, -78],
  [26, -78],
  [36, -62],
  [36, 62],
  [26, 78],
  [-26, 78],
  [-36, 62],
] as const;
const hull = (name: CarName): Form => ({
  corners: CORNERS.map(([x, y]) => [x * DRAWN[name], y * DRAWN[name]] as const),
});

const lying = ([x, y, angle]: readonly [number, number, number]) => ({ x, y, angle });

const smoke: Effect = {
  pictures: [shared('puff'), shared('smoke')],
  rate: 34,
  life: [0.4, 0.8],
  area: [70, 10],
  direction: [200, 340],
  speed: [20, 90],
  size: [[0.3, 0.5], 2.6],
  fade: [0.7, 0.4, 0],
};

function ownCar() {
  const driverNode = new Sprite('driver', pic('driver'), { scale: 1.08 });
  const brakeNode = new Sprite('brake', pic('brake'), { y: -78 });
  const bodyNode = new Node('body').add(
    new Sprite('hull', pic('mycar')),
    new Node('seat', { y: -18 }).add(driverNode),
    brakeNode,
  );
  const tyreNodes = [-33, 33].map((x) => new Sprite('tyre', pic('tyre'), { x, y: 44 }));
  const ringNode = new Sprite('ring', pic('ring'));
  run(
    ringNode,
    forever(inTurn(to(0.6, { scale: 1.05, opacity: 150 }, sineInOut), to(0.6, { scale: 1, opacity: 255 }))),
  );
  const smokeNode = new Particles('smoke', smoke, { y: -60, active: false });
  return new Node('mycar', { ...lying(STRAYS.mycar), ...CAR, scale: OWN, zIndex: 1 })
    .add(
      ringNode,
      new Sprite('beam', pic('beam'), { y: 66, anchorY: 0, opacity: 120 }),
      new Sprite('under', pic('under')),
      ...tyreNodes,
      smokeNode,
      bodyNode,
    )
    .with(Car, { bodyNode, driverNode, tyreNodes, brakeNode, smokeNode, ringNode })
    .with(Collider, { group: 'car', forms: [hull('mycar')] });
}

const others = (Object.keys(STRAYS) as CarName[])
  .filter((name) => name !== 'mycar')
  .map((name) => ({ name, place: lying(STRAYS[name]) }));

function ownBay() {
  const here = new Sprite('here', pic('here'));
  run(here, forever(to(0.5, { opacity: 110, scale: 0.97 }, sineInOut)), forever(to(0.5, { opacity: 255, scale: 1 })));
  const { x, y } = lying(BAYS.mycar);
  return new Node('parkArea', { x, y, width: 62, height: 34 }).add(here, new Sprite('fits', pic('fits')));
}

const GEAR = { travel: 224, letters: { p: 0, r: 0.4, n: 0.65, d: 1 } } as const;

/** The gear lever. Its handle moves up and down, so the slider is turned by 90 degrees. */
function gears() {
  const handle = new Node('handle');
  const along = (progress: number) => (progress - 0.5) * GEAR.travel;
  const knobNode = new Sprite('knob', pic('knob'), { angle: 90 });
  const letters = Object.entries(GEAR.letters).map(
    ([name, progress]) => new Sprite(name, pic(name as 'p'), { x: along(progress), y: 49, angle: 90 }),
  );
  const pointerNode = new Sprite('pointer', shared('pointer'), { x: along(1) + 26, y: 84, angle: 90 });
  run(pointerNode, forever(to(0.35, { scale: 0.86 }, sineInOut)));
  const slider = new Node('gearSlider', { x: -22, y: 3, width: GEAR.travel, height: 118, angle: -90 }).add(
    handle,
    ...letters,
    knobNode,
    pointerNode,
  );
  // The whole plate can be touched.
  slider.hitTest = ({ x, y }) => Math.abs(x) < 150 && y > -50 && y < 96;
  slider.with(Slider, { handle });
  return { plate: new Sprite('gear', pic('gear')).add(slider), slider, knobNode, pointerNode };
}

function telephone() {
  const contacts: Record<Contact, ['女朋友' | '道路救援', '她' | '救援']> = {
    xiaogaga: ['女朋友', '她'],
    sos: ['道路救援', '救援'],
  };
  const rows = Object.entries(contacts).map(([name, [row, face]], i) =>
    button(name, { icon: pic(row), y: 72 - i * 140 }, new Sprite('face', pic(face), { x: -100, y: 4, scale: 0.5 })),
  );
  const bubbles = (...names: ('先接我' | '停好了吗' | '太久了' | '马上到')[]) =>
    names.map((name) => new Sprite(name, pic(name), { anchorX: 0.14, anchorY: 0 }));
  const named = (nodes: Node[], ...names: string[]) =>
    nodes.map((node, i) => Object.assign(node, { name: names[i] ?? node.name }));
  const page = (name: string, faces: Node[], lines: Node[]) =>
    new Node(name).add(
      ...faces,
      new Digits('scheduleLabel', digit, { y: -112, scale: 0.9 }, 1),
      new Node('bubbles', { x: 90, y: 104 }).add(...lines),
    );
  const clickState = new Node('clickState').add(...rows);
  const callstate = new Node('callstate').add(
    page(
      'xiaogaga',
      [new Sprite('face', pic('她'), { y: 58 }), new Sprite('cross', pic('她生气'), { y: 58, active: false })],
      named(bubbles('先接我', '停好了吗', '太久了'), 'comm', 'comm1', 'comm2'),
    ),
    page('sos', [new Sprite('face', pic('救援'), { y: 58 })], named(bubbles('马上到'), 'comm')),
  );
  const phone = new Sprite('phone', pic('phone'), { mode: 'sliced', width: 380, height: 430, y: -30 });
  return new Node('phoneLayer', { active: false })
    .add(shade(), phone.add(clickState, callstate))
    .with(Phone, { clickState, callstate });
}

function level51() {
  const mycar = ownCar();
  const parkArea = ownBay();
  const { plate, slider, knobNode, pointerNode } = gears();
  const wheelNode = new Sprite('steeringWheel', pic('wheel')).add(new Node('hold', { y: 84 }));
  wheelNode.hitTest = ({ x, y }) => Math.hypot(x, y) < 132;
  const gasNode = new Sprite('gas', pic('gas')).with(Pedal);
  const brakeNode = new Sprite('brakePedal', pic('stop')).with(Pedal, {
    tick: EVENCAR.carbraking,
    end: EVENCAR.carBreakingEnd,
    everySeconds: 0.1,
  });
  const controlLayer = new Node('controlLayer').add(
    stuck(wheelNode.with(steeringWheel), { left: 22, bottom: 16 }),
    stuck(plate, { right: 288, bottom: 16 }),
    stuck(brakeNode, { right: 142, bottom: 18 }),
    stuck(gasNode, { right: 22, bottom: 18 }),
  );
  const phoneBtn = stuck(button('phoneBtn', { icon: pic('call') }), { left: 290, bottom: 24 });
  const phoneLayerNode = telephone();
  const sunbatherNode = new Node('sunbather', { x: -40, y: -30, active: false }).add(
    new Sprite('towel', pic('towel'), { y: -6 }),
    lyingCat('猫'),
  );
  const bangNode = new Sprite('bang', pic('bang'));
  const solid = { group: 'obstacle' };
  const obstacleNode = new Node('obstacles').add(
    ...CONES.map(([x, y]) =>
      new Sprite('cone', pic('cone'), { x, y }).with(Collider, { ...solid, forms: [{ radius: 17 }] }),
    ),
  );
  const tires = [new Node('tires', STOP), new Node('tires', { y: KERB.y, width: 1900, height: KERB.height })].map(
    (stop) => stop.with(Collider, solid),
  );
  const parts = levelParts(pic('room'), {
    behind: [...tires, parkArea, obstacleNode],
    places: (Object.keys(BAYS) as CarName[]).map(
      (name) => new Node(name, { ...lying(BAYS[name]), width: BAY.height, height: BAY.width }),
    ),
    things: [
      ...others.map(({ name, place }) =>
        new Sprite(name, pic(name), { ...place, scale: SIZE }).with(Collider, { ...solid, forms: [hull(name)] }),
      ),
      mycar,
    ],
    front: [sunbatherNode, bangNode, controlLayer, phoneBtn, phoneLayerNode],
  });
  parts.view.with(Contacts, { notices: { car: ['obstacle'] } });
  return levelRoot(51, parts).with(levelMap51, {
    ...parts,
    myCarNode: mycar,
    parkArea,
    obstacleNode,
    controlLayer,
    gearSliderNode: slider,
    knobNode,
    wheelNode,
    gasNode,
    brakeNode,
    pointerNode,
    phoneBtn,
    bangNode,
    sunbatherNode,
    car: mycar.getComponent(Car)!,
    slider: slider.getComponent(Slider)!,
    phone: phoneLayerNode.getComponent(Phone)!,
  });
}

export default levelBundle(51, { map: level51, sheet, hint, sounds });
