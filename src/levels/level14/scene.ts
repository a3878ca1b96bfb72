// The garden bench on which cats are stacked.

import { Node, Particles, pictures, Sprite } from '../../engine';
import { confetti } from '../../gameform/effects';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap14, RESTS_ON } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** The slots of the pile: name and place across; each row is one cat high. */
const ROWS = [
  [
    ['0_1', -244],
    ['1_2', -100],
    ['2_2', 100],
    ['3_1', 244],
  ],
  [
    ['4_1', -244],
    ['5_2', -100],
    ['6_2', 100],
    ['7_1', 244],
  ],
  [
    ['8_1', -160],
    ['9_2', 0],
    ['10_1', 160],
  ],
  [
    ['11_2', -134],
    ['12_1', 0],
    ['13_2', 134],
  ],
] as const;

/** A place is narrower than a cat that lies: what comes down a little beside it is not taken for the next one. */
const WIDEST = 110;

const BENCH = -150;
const ROW = 90;

/** Where the cats wait, in no order. */
const WAITING: [x: number, y: number][] = [
  [-572, -190],
  [-470, -120],
  [-390, -290],
  [-565, -310],
  [-330, -180],
  [-250, -320],
  [-110, -310],
  [600, -180],
  [470, -110],
  [400, -300],
  [560, -310],
  [320, -190],
  [240, -325],
  [60, -320],
];

function level14() {
  const slots = ROWS.flatMap((row, i) => row.map(([name, x]) => ({ name, x, y: BENCH + 46 + i * ROW })));
  const places = slots.map(({ name, x, y }) => {
    const { width, height } = pic(name);
    return new Node(name, { x, y, width: Math.min(width, WIDEST), height });
  });
  const shapes = places.map((place) => shapeFor(place, pic(`shape/${place.name.endsWith('1') ? '1' : '2'}`)));
  shapes.forEach((shape, slot) => {
    shape.state.after = RESTS_ON[slot]!.map((below) => places[below]!);
  });
  const order = [5, 0, 9, 13, 2, 7, 11, 3, 8, 1, 12, 6, 4, 10];
  const things = order.map((slot, i) => {
    const [x, y] = WAITING[i]!;
    const { name } = slots[slot]!;
    return new Sprite(name, pic(name), { x, y });
  });
  const particle = new Node('particle').add(
    new Particles('leftParticle', confetti, { x: -380, y: 380 }),
    new Particles('rightParticle', confetti, { x: 380, y: 380 }),
  );
  const parts = levelParts(pic('room'), { shapes, places, things, front: [particle] });
  return levelRoot(14, parts).with(levelMap14, { ...parts, particle });
}

export default levelBundle(14, { map: level14, sheet, hint, sounds });
