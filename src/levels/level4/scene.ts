// The worktop with its items, and the clay pot in which the cat sleeps.

import { Animated, forever, inTurn, Node, Particles, Sprite, set, sineInOut, to, together, wait } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap4 } from './rules';
import sounds from './sounds';

/** The middle of the clay pot. */
const POT = { x: 56, y: 96 };

/** Breathes slowly; `scale` is the size after breathing in. */
const breathes = (scale: number) => forever(inTurn(to(1.5, { scale }, sineInOut), to(1.5, { scale: 1 }, sineInOut)));

const RISES = together(
  to(2.4, { x: 34, y: 96, scale: 1 }),
  inTurn(to(0.5, { opacity: 230 }), wait(1), to(0.9, { opacity: 0 })),
);
/** A small z rises out of the pot again and again. */
const DREAMS = forever(inTurn(set({ x: 0, y: 0, scale: 0.4, opacity: 0 }), RISES, wait(0.6)));

function sleeper() {
  const head = new Sprite('头', pic('睡'), { x: -48, y: -18 });
  const cat = new Node('猫', POT)
    .add(new Sprite('身', pic('猫身')), head)
    .with(Animated, { actions: [breathes(1.03)] });
  const love = new Particles(
    '爱心',
    {
      pictures: [effects('heart-bit')],
      rate: 2.4,
      life: [1.2, 1.8],
      area: [150, 60],
      direction: [70, 110],
      speed: [50, 90],
      size: [[0.3, 0.6], 0.9],
      fade: [0.2, 1, 0],
      tints: [0xff8474, 0xffa6b8],
    },
    { x: POT.x - 30, y: POT.y + 60, active: false },
  );
  return { head, love, nodes: [new Sprite('砂锅', pic('砂锅'), POT), cat, new Sprite('锅沿', pic('锅沿'), POT)] };
}

function level4() {
  const { things, places, shapes } = strays(
    {
      叉子: { from: [-246, -152, 74], to: [-600, 141] },
      勺子: { from: [392, -140, -78], to: [-515, 141] },
      餐刀: { from: [70, -318, 80], to: [-432, 141] },
      锅铲: { from: [-118, -214, -30], to: [-341, 141] },
      汤勺: { from: [604, -210, 14], to: [-234, 141] },
      擀面杖: { from: [246, -176, 66], to: [-507, -1, 90] },
      打蛋器: { from: [-600, -190, 16], to: [-276, -1, 90] },
      大碗: { from: [54, -192], to: [572, 78] },
      中碗: { from: [384, -296], to: [572, 78] },
      小碗: { from: [508, -300], to: [572, 78] },
      汤锅: { from: [-424, -228, 10], to: [352, 112] },
      茶巾: { from: [-230, -300, 8], to: [132, 78] },
    },
    pic,
  );
  const place = (name: string) => places.find((node) => node.name === name)!;
  const shape = (name: string) => shapes[places.indexOf(place(name))]!;
  // Each bowl lies in the next larger one, and its shape is a child of that one.
  const inBowls = ['中碗', '小碗'].map(shape);
  ['大碗', '中碗', '小碗'].forEach((name, i) => {
    place(name).zIndex = i - 10;
    const inner = inBowls[i];
    if (!inner) return;
    inner.set({ x: 0, y: 0 }).state.after = [place(name)];
    things.find((thing) => thing.name === name)!.add(new Node('shapes').add(inner).with(Outlines));
  });

  const { width, height } = pic('锅盖');
  const lid = new Node('锅盖', { x: POT.x + 18, y: POT.y + 14, angle: -24, width, height });
  lid.add(new Sprite('盖', pic('锅盖')).with(Animated, { actions: [breathes(1.035)] }));
  const stove = new Node('锅盖', { ...place('汤锅').position, width, height });
  places.push(stove);
  // Draw the shape of the lid in front of the pot on the stove. Among the other shapes, the pot would hide it.
  const onPot = new Node('shapes').add(shapeFor(stove, pic('影锅盖'))).with(Outlines);

  const { head, love, nodes } = sleeper();
  const dreams = new Node('梦', { x: POT.x + 20, y: POT.y + 90 }).add(
    ...[0, 1, 2].map((after) =>
      new Sprite('z', pic('梦'), { opacity: 0 }).with(Animated, { actions: [inTurn(wait(after), DREAMS)] }),
    ),
  );
  const parts = levelParts(pic('room'), {
    scenery: nodes,
    shapes: shapes.filter((one) => !inBowls.includes(one)),
    places,
    things: [...things, lid],
    front: [onPot, dreams, love],
  });
  return levelRoot(4, parts).with(levelMap4, { ...parts, head, dreams, love });
}

export default levelBundle(4, { map: level4, sheet, hint, sounds });
