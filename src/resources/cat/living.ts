// The cat at home. It has all motions of the table `CatActionCfg`, and switches between its front and side view.

import { type Figure, type Motion, Node, type NodeProps } from '../../engine';
import { catFigure } from './figure';
import { breath, idle, keys, sleep, wag, win } from './motions';
import { walkingCat, zou } from './walking';

/** Stamps its feet, shakes its head and lashes its tail. */
const qi: Motion = {
  seconds: 1.6,
  parts: {
    ...wag(1.6, 4, 34),
    body: { scaleY: breath(1.6, 4, 0.05), scaleX: keys([0, 1.06]) },
    head: {
      angle: keys([0, 0], [0.2, -7], [0.4, 7], [0.6, -7], [0.8, 0], [1.6, 0]),
      y: keys([0, 0], [0.8, 0], [1, -7], [1.2, 0], [1.4, -7], [1.6, 0]),
    },
    earLeft: { angle: keys([0, 30], [0.8, 36], [1.6, 30]) },
    earRight: { angle: keys([0, -30], [0.8, -36], [1.6, -30]) },
    armLeft: { y: keys([0, 0], [0.8, 0], [0.9, 26], [1, 0]), angle: keys([0, 0], [0.8, 0], [0.9, -12], [1, 0]) },
    armRight: { y: keys([0, 0], [1.2, 0], [1.3, 26], [1.4, 0]), angle: keys([0, 0], [1.2, 0], [1.3, 12], [1.4, 0]) },
    eyes: { look: [[0, 'eyes/angry']] },
    mouth: { look: [[0, 'mouth/angry']] },
  },
};

/** Licks a paw and washes behind its ear with it. */
const tian: Motion = {
  seconds: 4,
  parts: {
    ...wag(4, 2, 12),
    body: { scaleY: breath(4, 2), angle: keys([0, 3]) },
    armRight: {
      angle: keys(
        [0, -150],
        [0.3, -158],
        [0.6, -150],
        [0.9, -158],
        [1.2, -150],
        [1.5, -158],
        [1.8, -150],
        [2.2, -206],
        [2.5, -222],
        [2.8, -200],
        [3.1, -222],
        [3.4, -200],
        [4, -150],
      ),
      x: keys([0, -6], [1.8, -6], [2.2, 26], [3.4, 26], [4, -6]),
      y: keys([0, 8]),
      scaleY: keys([0, 1.36], [1.8, 1.36], [2.3, 1.9], [3.4, 1.9], [4, 1.36]),
      look: [[0, 'armRight/up']],
    },
    head: {
      angle: keys(
        [0, -6],
        [0.3, -10],
        [0.6, -6],
        [0.9, -10],
        [1.2, -6],
        [1.5, -10],
        [1.8, -6],
        [2.3, -13],
        [3.4, -13],
        [4, -6],
      ),
      y: keys([0, -8], [0.3, -13], [0.6, -8], [0.9, -13], [1.2, -8], [1.5, -13], [1.8, -8]),
    },
    earRight: { angle: keys([0, 0], [2.3, 0], [2.5, -22], [2.8, 0], [3.1, -22], [3.4, 0]) },
    eyes: { look: [[0, 'eyes/shut']] },
    mouth: {
      look: [
        [0, 'mouth/cheeky'],
        [2, 'mouth/smile'],
        [3.8, 'mouth/cheeky'],
      ],
    },
  },
};

/** Holds a treat with both paws and munches. */
const kaixin: Motion = {
  seconds: 1.2,
  parts: {
    ...wag(1.2, 2, 20),
    body: { scaleY: breath(1.2, 2, 0.03) },
    head: {
      angle: keys([0, -4], [0.3, 3], [0.6, -4], [0.9, 3], [1.2, -4]),
      y: keys([0, -4], [0.3, -11], [0.6, -4], [0.9, -11], [1.2, -4]),
    },
    armLeft: {
      angle: keys([0, 138], [0.3, 144], [0.6, 138], [0.9, 144], [1.2, 138]),
      scaleY: keys([0, 1.12]),
      look: [[0, '']],
    },
    armRight: {
      angle: keys([0, -138], [0.3, -144], [0.6, -138], [0.9, -144], [1.2, -138]),
      scaleY: keys([0, 1.12]),
      look: [[0, '']],
    },
    earLeft: { angle: keys([0, 0], [0.5, 10], [0.7, 0]) },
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

const MOTIONS = { daiji: idle, shui: sleep, qi, tian, kaixin, kaixin1: win };

const CROSS: Record<string, string> = {
  'eyes/open': 'eyes/angry',
  'eyes/cheeky': 'eyes/angry',
  'mouth/smile': 'mouth/angry',
  'mouth/cheeky': 'mouth/angry',
};

/** Returns the same motion with an angry face. */
function crossly({ parts, ...motion }: Motion): Motion {
  const faces = (['eyes', 'mouth'] as const).map((part) => {
    const look = parts[part]?.look?.map(([time, name]): [number, string] => [time, CROSS[name] ?? name]);
    return [part, { ...parts[part], look }];
  });
  return { ...motion, parts: { ...parts, ...Object.fromEntries(faces) } };
}

const FRONT = { ...MOTIONS, 'daiji/cross': crossly(idle) };
const SIDE = { 'zou/cross': crossly(zou) };

/** The cat in its front or side view. Its position is the point between its feet. */
export class LivingCat extends Node {
  readonly front: Figure;
  private readonly side: Figure;

  /** `more` contains additional motions of the front view, which only one level needs. */
  constructor(name: string, props: NodeProps = {}, more: Record<string, Motion> = {}) {
    super(name, { width: 270, height: 340, anchorY: 0, ...props });
    this.front = catFigure('front', 'home', {}, { ...FRONT, ...more });
    this.side = walkingCat('side', { active: false }, SIDE);
    this.add(this.front, this.side);
  }

  /** Repeats a motion, named as in `CatActionCfg`. With `isCross`, the cat looks angry while it waits or walks. */
  play(motion: string, isCross = false) {
    const isAside = !(motion in MOTIONS);
    const cross = `${motion}/cross`;
    this.front.active = !isAside;
    this.side.active = isAside;
    this.front.relax();
    (isAside ? this.side : this.front).play(isCross && (cross in FRONT || cross in SIDE) ? cross : motion, 0);
  }
}
