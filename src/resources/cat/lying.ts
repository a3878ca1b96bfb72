// The cat on its back, seen from above, for lawns, floors and carpets that are drawn from above as well.

import { Figure, type Motion, type NodeProps, type Part, type PartMotion } from '../../engine';
import { catSheet, type Picture, pic } from './figure';
import { JOINTS, SIZE } from './joints';
import { breath, keys, wag } from './motions';

/** The position of each joint relative to its parent. The cat itself is placed by the middle of its belly. */
const PARTS: [
  name: string,
  on: string | undefined,
  joint: readonly [number, number],
  x: number,
  y: number,
  z: number,
  picture: Picture,
][] = [
  ['shadow', undefined, JOINTS.shadow, 10, 10, -2, 'shadow'],
  ['body', undefined, [210, 316], 0, 0, 0, 'body'],
  ['tail', 'body', JOINTS.tail, 34, -58, -1, 'tail'],
  ['tail2', 'tail', JOINTS.tail2, 42, 4, -1, 'tail2'],
  ['tail3', 'tail2', JOINTS.tail3, 26, 32, -1, 'tail3'],
  ['tail4', 'tail3', JOINTS.tail4, 2, 34, -1, 'tail4'],
  ['legLeft', 'body', JOINTS.armLeft, -52, -44, 0, 'armLeft/up'],
  ['legRight', 'body', JOINTS.armRight, 52, -44, 0, 'armRight/up'],
  ['armLeft', 'body', JOINTS.armLeft, -54, 22, 0, 'armLeft/up'],
  ['armRight', 'body', JOINTS.armRight, 54, 22, 0, 'armRight/up'],
  ['head', 'body', JOINTS.head, 0, 76, 0, 'head'],
  ['earLeft', 'head', JOINTS.earLeft, -88, 142, -1, 'earLeft'],
  ['earRight', 'head', JOINTS.earRight, 88, 142, -1, 'earRight'],
  ['eyes', 'head', JOINTS.eyes, 0, 82, 0, 'eyes/open'],
  ['mouth', 'head', JOINTS.mouth, 0, 38, 0, 'mouth/smile'],
];

/** Poses the four limbs. Angles are measured from straight down. `play` is how far the limbs swing. */
const limbs = (arm: number, leg: number, play = 0, seconds = 1): Record<string, PartMotion> => {
  const swing = (angle: number, way: number) =>
    keys([0, angle + way * play], [seconds / 2, angle - way * play], [seconds, angle + way * play]);
  return {
    armLeft: { angle: swing(-arm, 1), scaleY: keys([0, 1.55]) },
    armRight: { angle: swing(arm, 1), scaleY: keys([0, 1.55]) },
    legLeft: { angle: swing(-leg, -1), scaleY: keys([0, 1.4]), scaleX: keys([0, 1.1]) },
    legRight: { angle: swing(leg, -1), scaleY: keys([0, 1.4]), scaleX: keys([0, 1.1]) },
  };
};

const look = (eyes: Picture, mouth: Picture): Record<string, PartMotion> => ({
  eyes: { look: [[0, eyes]] },
  mouth: { look: [[0, mouth]] },
});

const MOTIONS = {
  /** Lies flat as a rug, and looks sad. */
  sulk: {
    seconds: 5,
    parts: {
      ...wag(5, 2, 10),
      ...limbs(92, 42),
      ...look('eyes/sad', 'mouth/sad'),
      body: { scaleX: breath(5, 2, 0.03) },
    },
  },
  /** Lies flat and smiles. */
  lie: {
    seconds: 5,
    parts: {
      ...wag(5, 2, 16),
      ...limbs(98, 40, 2, 5),
      ...look('eyes/open', 'mouth/smile'),
      body: { scaleX: breath(5, 2, 0.03) },
      earLeft: { angle: keys([0, 0], [3.2, 0], [3.28, 16], [3.4, 0]) },
      eyes: {
        look: [
          [0, 'eyes/open'],
          [1.6, 'eyes/shut'],
          [1.74, 'eyes/open'],
          [2.9, 'eyes/cheeky'],
          [3.9, 'eyes/open'],
        ],
      },
    },
  },
  /** Paddles in the air with all four paws. */
  paddle: {
    seconds: 0.7,
    parts: {
      ...wag(0.7, 1, 24),
      ...limbs(104, 40, 16, 0.7),
      ...look('eyes/happy', 'mouth/open'),
      head: { angle: keys([0, -4], [0.35, 4], [0.7, -4]) },
    },
  },
  /** Lies with its paws behind its head, while others work. */
  sunbathe: {
    seconds: 4,
    parts: {
      ...wag(4, 2, 14),
      ...limbs(152, 30),
      ...look('eyes/shut', 'mouth/smile'),
      body: { scaleX: breath(4, 2, 0.03) },
      legRight: {
        angle: keys([0, 20], [0.5, 34], [1, 20], [1.5, 34], [2, 20], [4, 20]),
        scaleY: keys([0, 1.4]),
        scaleX: keys([0, 1.1]),
      },
    },
  },
} satisfies Record<string, Motion>;

export function lyingCat(name: string, props: NodeProps = {}): Figure {
  const parts = PARTS.map(([name, on, [pivotX, pivotY], x, y, z, picture]): Part => {
    return { name, on, picture: pic(picture), x, y, z, pivot: [pivotX / SIZE, 1 - pivotY / SIZE] };
  });
  const looks = Object.fromEntries(Object.keys(catSheet.pictures).map((look) => [look, pic(look as Picture)]));
  const cat = new Figure(name, { parts, looks, motions: MOTIONS }, { width: 300, height: 340, ...props });
  // A lying cat casts its shadow all around.
  cat.part('shadow')!.set({ scaleX: 1.2, scaleY: 10.5 });
  return cat;
}
