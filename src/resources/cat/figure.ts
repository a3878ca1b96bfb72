// The cat as a figure with joints, and all that it can do.

import { Figure, type FigureData, type Motion, type NodeProps, type Part, type Picture, pictures } from '../../engine';
import type art from './art';
import sheet from './art?sheet';

const pic = pictures<typeof art>(sheet);

export const catSheet = sheet;
export const tailPicture = () => pic('sweep');

type Name = 'tail' | 'body' | 'paw-left' | 'paw-right' | 'head' | 'ear-left' | 'ear-right' | 'eyes' | 'mouth';

const SIZE = 420;

/** Joints in the drawing, y downwards; the cat stands on its feet. */
const JOINTS: Record<Name | 'feet', [number, number]> = {
  feet: [210, 392],
  tail: [288, 352],
  body: [210, 388],
  'paw-left': [170, 318],
  'paw-right': [250, 318],
  head: [210, 250],
  'ear-left': [122, 108],
  'ear-right': [298, 108],
  eyes: [210, 168],
  mouth: [210, 212],
};

const part = (name: Name, on: Name | null, picture: Picture = pic(name as 'body'), z = 0): Part => {
  const [x, y] = JOINTS[name];
  const [baseX, baseY] = JOINTS[on ?? 'feet'];
  return { name, picture, on: on ?? undefined, x: x - baseX, y: baseY - y, pivot: [x / SIZE, 1 - y / SIZE], z };
};

const PARTS = () => [
  part('body', null),
  part('tail', 'body', pic('tail'), -1),
  part('paw-left', 'body'),
  part('paw-right', 'body'),
  part('head', 'body'),
  part('ear-left', 'head', pic('ear-left'), -1),
  part('ear-right', 'head', pic('ear-right'), -1),
  part('eyes', 'head', pic('eyes/open')),
  part('mouth', 'head', pic('mouth/smile')),
];

const LOOKS = [
  'eyes/open',
  'eyes/shut',
  'eyes/happy',
  'eyes/cheeky',
  'eyes/angry',
  'eyes/sad',
  'mouth/smile',
  'mouth/open',
  'mouth/sad',
] as const;

/** What a cat does depends on where it is: the motion "newAnimation" of each of them is its own. */
const MOTIONS = {
  home: {
    /** Breathes, blinks, flicks an ear. */
    idle: {
      seconds: 6,
      parts: {
        body: {
          scaleY: [
            [0, 1],
            [1, 1.025],
            [2, 1],
            [3, 1.025],
            [4, 1],
            [5, 1.025],
            [6, 1],
          ],
        },
        head: {
          angle: [
            [0, 0],
            [2.2, 0],
            [2.7, 5],
            [4, 5],
            [4.5, 0],
            [6, 0],
          ],
        },
        tail: {
          angle: [
            [0, 0],
            [1, 14],
            [2, -4],
            [3, 14],
            [4, -4],
            [5, 14],
            [6, 0],
          ],
        },
        'ear-left': {
          angle: [
            [0, 0],
            [3.2, 0],
            [3.3, 14],
            [3.4, 0],
            [3.5, 10],
            [3.6, 0],
            [6, 0],
          ],
        },
        eyes: {
          look: [
            [0, 'eyes/open'],
            [1.6, 'eyes/shut'],
            [1.75, 'eyes/open'],
            [2.9, 'eyes/cheeky'],
            [3.9, 'eyes/open'],
            [5, 'eyes/shut'],
            [5.15, 'eyes/open'],
          ],
        },
      },
    },
  },
  meow: {
    newAnimation: {
      seconds: 2,
      parts: {
        head: {
          angle: [
            [0, 0],
            [0.3, -6],
            [0.6, 6],
            [0.9, -4],
            [1.2, 0],
            [2, 0],
          ],
        },
        'ear-left': {
          angle: [
            [0, 0],
            [0.3, -10],
            [0.6, 0],
          ],
        },
        'ear-right': {
          angle: [
            [0, 0],
            [0.3, 10],
            [0.6, 0],
          ],
        },
        eyes: {
          look: [
            [0, 'eyes/open'],
            [0.25, 'eyes/happy'],
            [1.1, 'eyes/cheeky'],
          ],
        },
        mouth: {
          look: [
            [0, 'mouth/smile'],
            [0.25, 'mouth/open'],
            [1.1, 'mouth/smile'],
          ],
          scaleY: [
            [0.25, 0.6],
            [0.45, 1.15],
            [0.9, 1],
            [1.1, 1],
          ],
        },
      },
    },
  },
  win: {
    newAnimation: {
      seconds: 2.4,
      parts: {
        body: {
          y: [
            [0, 0],
            [0.2, 0],
            [0.45, 70],
            [0.7, 0],
            [0.85, 0],
            [1.1, 50],
            [1.35, 0],
            [2.4, 0],
          ],
          scaleY: [
            [0, 1],
            [0.2, 0.86],
            [0.4, 1.06],
            [0.7, 0.9],
            [0.85, 0.9],
            [1.1, 1.04],
            [1.35, 0.94],
            [1.6, 1],
            [2.4, 1],
          ],
        },
        'paw-left': {
          angle: [
            [0, 0],
            [0.4, -150],
            [1.35, -150],
            [1.7, -20],
            [2.4, 0],
          ],
        },
        'paw-right': {
          angle: [
            [0, 0],
            [0.4, 150],
            [1.35, 150],
            [1.7, 20],
            [2.4, 0],
          ],
        },
        tail: {
          angle: [
            [0, 0],
            [0.3, 20],
            [0.6, -10],
            [0.9, 20],
            [1.2, -10],
            [1.5, 14],
            [2.4, 0],
          ],
        },
        eyes: {
          look: [
            [0, 'eyes/open'],
            [0.2, 'eyes/happy'],
            [2.1, 'eyes/open'],
          ],
        },
        mouth: {
          look: [
            [0, 'mouth/smile'],
            [0.2, 'mouth/open'],
            [1.6, 'mouth/smile'],
          ],
        },
      },
    },
  },
  lose: {
    newAnimation: {
      seconds: 2.6,
      parts: {
        body: {
          scaleY: [
            [0, 1],
            [0.5, 0.9],
            [2.6, 0.92],
          ],
        },
        head: {
          angle: [
            [0, 0],
            [0.5, 9],
            [1.2, 5],
            [1.9, 9],
            [2.6, 7],
          ],
          y: [
            [0, 0],
            [0.5, -14],
            [2.6, -12],
          ],
        },
        'ear-left': {
          angle: [
            [0, 0],
            [0.5, 34],
            [2.6, 30],
          ],
        },
        'ear-right': {
          angle: [
            [0, 0],
            [0.5, -34],
            [2.6, -30],
          ],
        },
        tail: {
          angle: [
            [0, 0],
            [0.6, -22],
            [2.6, -20],
          ],
        },
        eyes: {
          look: [
            [0, 'eyes/open'],
            [0.3, 'eyes/sad'],
          ],
        },
        mouth: {
          look: [
            [0, 'mouth/smile'],
            [0.3, 'mouth/sad'],
          ],
        },
      },
    },
  },
} satisfies Record<string, Record<string, Motion>>;

export type Cat = keyof typeof MOTIONS;

export function catFigure(name: string, cat: Cat, props: NodeProps = {}): Figure {
  const looks = Object.fromEntries(LOOKS.map((look) => [look, pic(look)]));
  const data: FigureData = { parts: PARTS(), looks, motions: MOTIONS[cat] };
  return new Figure(name, data, { width: 300, height: 360, anchorY: 0, ...props });
}

/** The cat's head alone, in a mood. */
export function catLook(name: string, mood: 'happy' | 'angry'): Figure {
  const figure = catFigure(name, 'meow', { y: -150 });
  figure.part('eyes')!.picture = pic(`eyes/${mood}`);
  figure.part('mouth')!.picture = pic(mood === 'happy' ? 'mouth/open' : 'mouth/sad');
  return figure;
}
