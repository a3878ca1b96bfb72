// The pier, the pile of cats, and the fish above it.

import { Animated, forever, inTurn, Node, Particles, pictures, Sprite, sineInOut, to, wait } from '../../engine';
import { confetti } from '../../gameform/effects';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { BOXES, CATCH, ROPE } from './places';
import { levelMap14, RESTS_ON } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** The slots of the pile, row by row: name and x. */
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

/**
 * Maximum width of a place. This is narrower than a lying cat. In wider places, a cat that is dropped slightly beside
 * its place could land in the next one.
 */
const WIDEST = 110;

const ROW = 90;

/** Where the cats wait at the start. */
const WAITING: Record<string, [x: number, y: number]> = {
  '0_1': [-606, -92],
  '5_2': [-474, -92],
  '13_2': [-572, -206],
  '9_2': [-420, -222],
  '7_1': [452, -92],
  '6_2': [588, -92],
  '2_2': [420, -222],
  '12_1': [540, -210],
  '4_1': [622, -214],
  '11_2': [-318, -322],
  '3_1': [-186, -318],
  '1_2': [-54, -322],
  '8_1': [84, -318],
  '10_1': [196, -322],
};

/** The fish hang by their tails and sway. */
const SWAYS = forever(inTurn(to(1.3, { angle: 5 }, sineInOut), to(1.3, { angle: -5 }, sineInOut)));

function level14() {
  const slots = ROWS.flatMap((row, i) => row.map(([name, x]) => ({ name, x, y: BOXES.y + 46 + i * ROW })));
  const places = slots.map(({ name, x, y }) => {
    const { width, height } = pic(name);
    return new Node(name, { x, y, width: Math.min(width, WIDEST), height });
  });
  const shapes = places.map((place) => shapeFor(place, pic(`shape/${place.name.endsWith('1') ? '1' : '2'}`)));
  shapes.forEach((shape, slot) => {
    shape.state.after = RESTS_ON[slot]!.map((below) => places[below]!);
  });
  const things = slots.map(({ name }) => {
    const [x, y] = WAITING[name]!;
    return new Sprite(name, pic(name), { x, y });
  });
  const caught = CATCH.map((x, i) => {
    const look = (name: '鱼' | '怕' | '鱼骨') => new Sprite(name, pic(name), { y: -50, active: name === '鱼' });
    const y = ROPE.y - ROPE.sag * (1 - (x / ROPE.half) ** 2) + 4;
    return new Node('挂', { x, y })
      .add(look('鱼'), look('怕'), look('鱼骨'))
      .with(Animated, { actions: [inTurn(wait(i * 0.5), SWAYS)] });
  });
  const particle = new Node('particle').add(
    new Particles('leftParticle', confetti, { x: -380, y: 380 }),
    new Particles('rightParticle', confetti, { x: 380, y: 380 }),
  );
  const parts = levelParts(pic('room'), { shapes, behind: caught, places, things, front: [particle] });
  return levelRoot(14, parts).with(levelMap14, {
    ...parts,
    particle,
    caught,
    rows: ROWS.map((row) => row.map(([name]) => name)),
  });
}

export default levelBundle(14, { map: level14, sheet, hint, sounds });
