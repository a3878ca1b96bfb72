// The cat seen from the side, walking to the left. It shares its face and its tail with the front view.

import { Figure, type Keys, type Motion, type NodeProps, type Part, type PartMotion } from '../../engine';
import { catSheet, type Picture, pic } from './figure';
import { JOINTS, SIZE } from './joints';
import { breath, keys, wag } from './motions';

/** The position of each joint relative to its parent. The cat's anchor is between its feet. */
const PARTS: [
  name: string,
  on: string | undefined,
  joint: keyof typeof JOINTS,
  x: number,
  y: number,
  z: number,
  picture: Picture,
][] = [
  ['shadow', undefined, 'shadow', 0, -4, -2, 'shadow'],
  ['body', undefined, 'trunk', 10, 36, 0, 'trunk'],
  ['legFrontFar', 'body', 'leg', -62, 44, -1, 'leg/far'],
  ['legBackFar', 'body', 'leg', 88, 44, -1, 'leg/far'],
  ['legFront', 'body', 'leg', -94, 40, 1, 'leg'],
  ['legBack', 'body', 'leg', 116, 40, 1, 'leg'],
  ['tail', 'body', 'tail', 134, 100, -1, 'tail'],
  ['tail2', 'tail', 'tail2', 42, 4, -1, 'tail2'],
  ['tail3', 'tail2', 'tail3', 26, 32, -1, 'tail3'],
  ['tail4', 'tail3', 'tail4', 2, 34, -1, 'tail4'],
  ['head', 'body', 'head', -112, 84, 2, 'head'],
  ['earLeft', 'head', 'earLeft', -88, 142, -1, 'earLeft'],
  ['earRight', 'head', 'earRight', 88, 142, -1, 'earRight'],
  ['eyes', 'head', 'eyes', -12, 82, 0, 'eyes/open'],
  ['mouth', 'head', 'mouth', -14, 38, 0, 'mouth/smile'],
];

/** One step forward and back. `late` shifts its phase: 1 is a whole step. */
function step(late: number, seconds: number): PartMotion {
  const at = (share: number) => share * seconds;
  const swing = (time: number) => -24 * Math.cos((time + late) * Math.PI * 2);
  const lift = (time: number) => 11 * Math.max(0, Math.sin((time + late) * Math.PI * 2));
  const all = (value: (time: number) => number): Keys =>
    [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1].map((time) => [at(time), value(time)]);
  return { angle: all(swing), y: all(lift) };
}

const PACE = 0.8;

export const zou: Motion = {
  seconds: PACE,
  parts: {
    ...wag(PACE, 1, 14),
    legFront: step(0, PACE),
    legBack: step(0.5, PACE),
    legFrontFar: step(0.5, PACE),
    legBackFar: step(0, PACE),
    body: { y: keys([0, 0], [0.2, 6], [0.4, 0], [0.6, 6], [0.8, 0]), angle: keys([0, -1.5], [0.4, 1.5], [0.8, -1.5]) },
    head: { angle: keys([0, 2], [0.4, -3], [0.8, 2]) },
    eyes: { look: [[0, 'eyes/open']] },
    mouth: { look: [[0, 'mouth/smile']] },
  },
};

/** Keeps all four feet on the ground. */
export const still: Record<string, PartMotion> = Object.fromEntries(
  ['legFront', 'legBack', 'legFrontFar', 'legBackFar'].map((leg) => [leg, { angle: [[0, 0]], y: [[0, 0]] }]),
);

const daiji: Motion = {
  seconds: 4,
  parts: {
    ...wag(4, 2, 16),
    ...still,
    body: { y: keys([0, 0]), angle: keys([0, 0]), scaleY: breath(4, 2) },
    head: { angle: keys([0, 0], [1.4, 0], [1.8, 6], [2.8, 6], [3.2, 0]) },
    earRight: { angle: keys([0, 0], [2.2, 0], [2.28, -14], [2.4, 0]) },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [1, 'eyes/shut'],
        [1.14, 'eyes/open'],
        [3.4, 'eyes/shut'],
        [3.54, 'eyes/open'],
      ],
    },
    mouth: { look: [[0, 'mouth/smile']] },
  },
};

/** Bends down to something and munches it. */
const chi: Motion = {
  seconds: 1.2,
  parts: {
    ...wag(1.2, 1, 18),
    ...still,
    body: { y: keys([0, 0]), angle: keys([0, 5], [0.6, 6], [1.2, 5]) },
    head: {
      angle: keys([0, 10], [0.3, 15], [0.6, 10], [0.9, 15], [1.2, 10]),
      y: keys([0, -34], [0.3, -40], [0.6, -34], [0.9, -40], [1.2, -34]),
    },
    eyes: { look: [[0, 'eyes/happy']] },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [0.3, 'mouth/smile'],
        [0.6, 'mouth/open'],
        [0.9, 'mouth/smile'],
      ],
    },
  },
};

/** Hops for joy. */
const joy: Motion = {
  seconds: 0.7,
  parts: {
    ...wag(0.7, 1, 26),
    ...still,
    body: {
      y: keys([0, 0], [0.1, -6], [0.32, 46], [0.55, 0], [0.7, 0]),
      angle: keys([0, 0], [0.32, 7], [0.55, 0], [0.7, 0]),
      scaleY: keys([0, 1], [0.1, 0.92], [0.2, 1.04], [0.55, 0.94], [0.7, 1]),
    },
    head: { angle: keys([0, 0], [0.32, 8], [0.7, 0]) },
    eyes: { look: [[0, 'eyes/happy']] },
    mouth: { look: [[0, 'mouth/open']] },
  },
};

/** The names of the motions `zou`, `daiji` and `chi` come from `CatActionCfg`. `more` contains additional motions. */
export function walkingCat(name: string, props: NodeProps = {}, more: Record<string, Motion> = {}): Figure {
  const parts = PARTS.map(([name, on, joint, x, y, z, picture]): Part => {
    const [pivotX, pivotY] = JOINTS[joint];
    return { name, on, picture: pic(picture), x, y, z, pivot: [pivotX / SIZE, 1 - pivotY / SIZE] };
  });
  const looks = Object.fromEntries(Object.keys(catSheet.pictures).map((look) => [look, pic(look as Picture)]));
  return new Figure(
    name,
    { parts, looks, motions: { zou, daiji, chi, joy, ...more } },
    { width: 340, height: 300, anchorY: 0, ...props },
  );
}
