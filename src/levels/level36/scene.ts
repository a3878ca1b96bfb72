// The workbench of a letter cutter.

import { type Effect, forever, inTurn, Node, pictures, run, Sprite, sineInOut, to } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { CELL, CELLS } from './places';
import { levelMap36 } from './rules';
import sounds from './sounds';
import { CHARACTERS, HEAP, kindOf } from './texts';

const pic = pictures<typeof art>(sheet);
type Picture = keyof typeof art;

const CHIPS: Effect = {
  pictures: [pic('chip')],
  burst: 14,
  life: [0.35, 0.7],
  area: [50, 30],
  direction: [20, 160],
  speed: [120, 300],
  gravity: 700,
  size: [[0.5, 1.1], 0.8],
  spin: [-400, 400],
  fade: [1, 1, 0],
};

/** The stroke of 千 is tilted at first, so that it looks like part of another character. */
const angleOf = (name: string, i: number) => (name === '丿' ? 60 : ((i * 47) % 25) - 12);

const parts = () =>
  HEAP.flatMap((row, line) =>
    row.map((name, i) => {
      const at = { x: -556 + i * 139 + (line % 2 ? 14 : -8), y: -48 - line * 114 + ((i * 5) % 3) * 8 };
      return new Sprite(name, pic(kindOf(name) as Picture), {
        ...at,
        angle: name === '山' ? 0 : angleOf(name, i + line * 3),
      });
    }),
  );

/** Dishes that appear on the mat after a win, when no parts lie there any more. */
const FEAST = {
  cooking: [-492, -128],
  rice: [-300, -226],
  dumpling: [-262, -92],
  noodles: [262, -100],
  shrimp: [366, -246],
  pot: [512, -122],
} as const;

/** Creates the kitten that serves as the comma. It breathes while it sleeps. */
function comma() {
  const kitten = new Sprite('kitten', pic('逗号'));
  run(
    kitten,
    forever(inTurn(to(1.3, { scaleX: 1.03, scaleY: 1.06 }, sineInOut), to(1.3, { scaleX: 1, scaleY: 1 }, sineInOut))),
  );
  const kittenAwake = new Sprite('awake', pic('逗号醒'), { active: false });
  const node = new Node('逗号', { x: 548, y: -272, width: CELL, height: CELL }).add(kitten, kittenAwake);
  return { node, kitten, kittenAwake };
}

function level36() {
  const { node, kitten, kittenAwake } = comma();
  const characters = Object.keys(CHARACTERS).map((name) => new Sprite(name, pic(name as Picture), { active: false }));
  const places = CELLS.filter(({ isEmpty }) => isEmpty).map(
    ({ text, x, y }) => new Node(text === '，' ? '逗号' : text, { x, y, width: CELL, height: CELL }),
  );
  const fixed = new Node('fixed').add(
    ...CELLS.filter(({ isEmpty }) => !isEmpty).map(
      ({ text, x, y }) => new Sprite(text, pic(text as Picture), { x, y }),
    ),
  );
  const feast = (Object.keys(FEAST) as (keyof typeof FEAST)[]).map((dish) => {
    const [x, y] = FEAST[dish];
    return new Sprite(dish, pic(dish), { x, y, active: false });
  });
  const scene = levelParts(pic('room'), {
    scenery: [fixed],
    behind: feast,
    places,
    things: [...parts(), ...characters, node],
  });
  return levelRoot(36, scene).with(levelMap36, { ...scene, fixed, kitten, kittenAwake, feast, chips: CHIPS });
}

export default levelBundle(36, { map: level36, sheet, hint, sounds });
