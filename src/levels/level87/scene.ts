// The table in the orchard: the bottle, four crates of fruit, and the cat with its oranges.

import { Digits, Figure, type Motion, Node, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { Solid } from '../../gameform/script/physics/Solid';
import { Space } from '../../gameform/script/physics/Space';
import { catFigure } from '../../resources/cat/figure';
import { idle, keys, wag } from '../../resources/cat/motions';
import { digit } from '../../resources/pictures';
import { button } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import { FRUITS, type Fruit, isOnBottle, MOUTH, NECK, STICKY, WALLS } from './bottle';
import hint from './hint.webp';
import { FallingFruit, levelMap87 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** Where the bottle stands. */
const FOOT = { x: -30, y: -284 };

const CRATES: Record<Fruit, [x: number, y: number]> = {
  蓝莓: [-500, 150],
  猕猴桃: [-500, 4],
  山竹: [-500, -142],
  橙子: [540, 90],
};

const fruitPrefab = (name: Fruit) => () => {
  const { radius } = FRUITS[name];
  const light = new Sprite('light', pic('light'), { width: radius * 2, height: radius * 2 });
  return new Sprite(FRUITS[name].entity, pic(name))
    .add(light)
    .with(Solid, { forms: [{ radius }], bounce: 0.18, grip: STICKY, drag: 0.25, turnDrag: 50 })
    .with(FallingFruit, { light });
};

/** The cat takes aim, swings its paw back, and strikes after a second. */
const tui: Motion = {
  seconds: 1.5,
  parts: {
    ...wag(1.5, 3, 26),
    body: { angle: keys([0, 0], [0.5, -9], [0.92, -12], [1.02, 14], [1.2, 8], [1.5, 0]) },
    head: { angle: keys([0, 0], [0.5, 8], [0.92, 10], [1.04, -8], [1.5, 0]) },
    armLeft: {
      angle: keys([0, 0], [0.5, -150], [0.92, -166], [1.02, -58], [1.2, -80], [1.5, 0]),
      x: keys([0, 0], [0.5, -30], [1.2, -34], [1.5, 0]),
      scaleY: keys([0, 1], [0.5, 1.3], [1.02, 1.7], [1.2, 1.5], [1.5, 1]),
    },
    eyes: {
      look: [
        [0, 'eyes/angry'],
        [1.02, 'eyes/happy'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/cheeky'],
        [1, 'mouth/open'],
        [1.4, 'mouth/smile'],
      ],
    },
  },
};

function cat() {
  const { data } = catFigure('cat', 'win');
  const motions = { ...data!.motions, daiji: idle, tui };
  return new Figure('猫', { ...data!, motions }, { x: 400, y: FOOT.y + 2, scale: 0.78 });
}

const crate = (name: Fruit) => {
  const [x, y] = CRATES[name];
  const size = Math.min(1, 34 / FRUITS[name].radius);
  return button(
    name,
    { icon: pic(`${name}/筐`), x, y },
    new Sprite('fruit', pic(name), { x: -42, y: 5, scale: size }),
    new Digits('num', digit, { x: 42, y: 4, scale: 1.06 }, 1),
  );
};

function level87() {
  const catAppleNode = new Node('catAppleNode', { x: 258, y: FOOT.y + FRUITS.橙子.radius });
  const pingziNode = new Sprite('pingZi', pic('behind'), { ...FOOT, anchorY: 20 / (MOUTH + 40) }).with(Solid, {
    kind: 'led',
    forms: WALLS.map((corners) => ({ corners })),
    bounce: 0.1,
    grip: 0.2,
  });
  const glassNode = new Sprite('glass', pic('before'), { ...FOOT, anchorY: 20 / (MOUTH + 40) });
  glassNode.hitTest = ({ x, y }) => isOnBottle(x, y);
  const tagNode = new Sprite('tag', pic('tag'), {
    x: FOOT.x + NECK + 16,
    y: FOOT.y + MOUTH - 8,
    anchorX: 0.03,
    anchorY: 0.97,
  });
  const corkNode = new Sprite('cork', pic('cork'), { x: FOOT.x, y: FOOT.y + MOUTH - 6, active: false }).with(Solid, {
    kind: 'led',
    forms: [{ width: 130, height: 80 }],
  });
  const fruitNode = new Node('fruits');
  const kouziNode = new Node('kouzi', { x: FOOT.x, y: FOOT.y + MOUTH });
  const desk = new Node('floordesk', { y: FOOT.y }).with(Solid, {
    kind: 'fixed',
    forms: [{ width: 4000, height: 100, y: -50 }],
  });
  const buttonsNode = new Node('buttons').add(...(Object.keys(FRUITS) as Fruit[]).map(crate));
  const catAnimNode = cat();
  const bottle = new Node('bottle').add(pingziNode, fruitNode, corkNode, glassNode, tagNode);
  const parts = levelParts(pic('room'), {
    behind: [
      new Sprite('banner', pic('banner'), { y: 234 }),
      desk,
      buttonsNode,
      catAnimNode,
      kouziNode,
      catAppleNode,
      bottle,
    ],
  });
  parts.view.with(Space, { gravity: 1500, rate: 60, looksAhead: false });
  return levelRoot(87, parts).with(levelMap87, {
    ...parts,
    catAnimNode,
    buttonsNode,
    kouziNode,
    pingziNode,
    glassNode,
    fruitNode,
    catAppleNode,
    corkNode,
    tagNode,
  });
}

const entities = Object.fromEntries(
  (Object.keys(FRUITS) as Fruit[]).map((name) => [FRUITS[name].entity, fruitPrefab(name)]),
);

export default levelBundle(87, { map: level87, sheet, hint, sounds, entities });
