// The effects that every level can show by name.

import { type Effect, Node, Particles, Sprite } from '../engine';
import type { Prefab } from '../script/framework/bundle';
import { pic } from './pictures';
import { bubbleNode, levelEf } from './script/effects';

declare module './script/effects' {
  interface Effects extends Record<keyof typeof EFFECTS, levelEf> {}
}

const CONFETTI = [0xff6b5c, 0xffc23d, 0x4cc79b, 0x5fb8ea, 0xb794ec, 0xff9fb4];
const WATER = [0xa9e3ff, 0xd9f3ff, 0xffffff];

/** A cloud from a nozzle that points to the left. */
const spray = (...tints: number[]): Effect => ({
  pictures: [pic('puff'), pic('smoke'), pic('dot')],
  rate: 70,
  life: [0.3, 0.65],
  direction: [156, 204],
  speed: [200, 440],
  drag: 1.4,
  size: [[0.15, 0.4], 3],
  fade: [0.85, 0.5, 0],
  tints,
});

/** Soap bubbles and flecks of foam around the spot that is scrubbed. */
const lather = (rate: number, ...area: [width: number, height: number]): Effect => ({
  pictures: [pic('bubble'), pic('foam/6'), pic('bubble'), pic('foam/4')],
  rate,
  life: [0.6, 1.2],
  area,
  direction: [50, 130],
  speed: [30, 130],
  gravity: -30,
  drag: 0.6,
  size: [[0.25, 0.8], 1.15],
  fade: [0.95, 0.9, 0],
});

const EFFECTS = {
  /** The splash where water from a hose, spray or watering can hits something. */
  ef_001: {
    pictures: [pic('drop'), pic('dot'), pic('puff'), pic('drop')],
    rate: 60,
    life: [0.3, 0.6],
    area: [40, 30],
    direction: [0, 360],
    speed: [120, 360],
    gravity: 520,
    size: [[0.25, 0.85], 0.7],
    fade: [0.95, 0.8, 0],
    tints: WATER,
  },
  /** The splash of a small jet. */
  ef_002: {
    pictures: [pic('drop')],
    rate: 40,
    life: [0.4, 0.7],
    area: [44, 12],
    direction: [45, 135],
    speed: [180, 340],
    gravity: 950,
    size: [[0.5, 1], 0.6],
    fade: [1, 1, 0],
  },
  /** Water that runs off ahead of a window wiper. */
  ef_003: {
    pictures: [pic('drop'), pic('dot')],
    rate: 36,
    life: [0.35, 0.6],
    area: [170, 10],
    direction: [240, 300],
    speed: [80, 200],
    gravity: 700,
    size: [[0.3, 0.7], 0.7],
    fade: [1, 0.9, 0],
    tints: WATER,
  },
  /** Sparks of a grinder. */
  ef_004: {
    pictures: [pic('streak')],
    rate: 80,
    life: [0.2, 0.45],
    direction: [20, 160],
    speed: [260, 560],
    gravity: 700,
    size: [[0.2, 0.45], 0.3],
    turn: [0, 360],
    tints: [0xffe27a, 0xffb03b, 0xffffff],
    glow: true,
  },
  /** Foam from a roller. */
  ef_007: lather(34, 190, 60),
  /** Warm steam. */
  ef_008: {
    pictures: [pic('smoke'), pic('puff')],
    rate: 9,
    life: [1.2, 1.9],
    area: [70, 10],
    direction: [78, 102],
    speed: [40, 90],
    size: [[0.5, 0.9], 2.2],
    fade: [0, 0.5, 0],
    spin: [-20, 20],
  },
  /** Bubbles under a brush. */
  ef_010: lather(22, 100, 60),
  /** The sparkle of something that has just become clean. */
  ef_ganjing: {
    pictures: [pic('sparkle'), pic('sparkle'), pic('star')],
    burst: 22,
    rate: 18,
    seconds: 1.6,
    life: [0.5, 1.2],
    area: [800, 440],
    direction: [0, 360],
    speed: [10, 70],
    size: [[0.5, 1.9], 0.1],
    fade: [0, 1, 0],
    spin: [-90, 90],
    tints: [0xffe56e, 0xffd23d, 0xfff8d0],
  },
  ef_penwu: spray(0xffffff, 0xd9f3ff),
  /** A jet of water from a nozzle that points to the left. */
  ef_shuiqiang: {
    pictures: [pic('streak'), pic('streak'), pic('dot')],
    rate: 110,
    life: [0.22, 0.36],
    area: [4, 10],
    direction: [174, 186],
    speed: [720, 980],
    gravity: 260,
    size: [[0.5, 1.1], 1],
    fade: [0.95, 0.9, 0.2],
    turn: [174, 186],
    tints: WATER,
  },
  penwu_bai: spray(0xffffff),
  penwu_hong: spray(0xff8f80, 0xffb3a8),
  /** Dust ahead of a brush. */
  saohui: {
    pictures: [pic('puff'), pic('smoke')],
    rate: 26,
    life: [0.4, 0.8],
    area: [50, 30],
    direction: [20, 160],
    speed: [60, 170],
    size: [[0.4, 0.8], 2],
    fade: [0, 0.7, 0],
    tints: [0xe6d9c8, 0xc9b8a4],
  },
  /** Dark smoke of something that has burnt out. */
  fx_dianyan: {
    pictures: [pic('puff')],
    rate: 14,
    life: [1.2, 2],
    area: [50, 20],
    direction: [75, 105],
    speed: [60, 130],
    size: [[0.8, 1.4], 2.4],
    fade: [0, 0.7, 0],
    tints: [0x5a6478, 0x7d879a],
  },
  /** Water that flows into a pump. */
  choushuibeng: {
    pictures: [pic('drop'), pic('bubble')],
    rate: 34,
    life: [0.35, 0.55],
    area: [130, 70],
    direction: [80, 100],
    speed: [140, 260],
    size: [[0.6, 1], 0.15],
    fade: [0, 1, 0.6],
  },
  /** Washing powder or liquid that is poured out. */
  xiyifen: {
    pictures: [pic('dot')],
    rate: 90,
    life: [0.4, 0.7],
    area: [36, 6],
    direction: [262, 278],
    speed: [140, 260],
    gravity: 600,
    size: [[0.15, 0.42], 1],
    tints: [0xffffff, 0xffffff, 0xa9dcf7],
  },
  /** Dust that flies into a vacuum cleaner. */
  xichengqi: {
    pictures: [pic('puff'), pic('dot')],
    rate: 40,
    life: [0.3, 0.5],
    area: [150, 90],
    direction: [80, 100],
    speed: [180, 320],
    size: [[0.3, 0.6], 0.1],
    fade: [0, 0.8, 0.5],
    tints: [0xc9b29a, 0xa98c70, 0xe2d2c0],
  },
  /** Confetti. */
  particle: {
    pictures: [pic('ribbon'), pic('ribbon'), pic('streamer'), pic('star'), pic('heart-bit'), pic('paw'), pic('dot')],
    burst: 50,
    rate: 36,
    seconds: 1.8,
    life: [1.8, 3],
    area: [1200, 60],
    direction: [230, 310],
    speed: [60, 260],
    gravity: 240,
    drag: 0.5,
    size: [[0.5, 1.05], 0.9],
    fade: [1, 1, 0.4],
    spin: [-280, 280],
    turn: [0, 360],
    tints: CONFETTI,
  },
} satisfies Record<string, Effect>;

/** Confetti, for `Particles` that a level creates itself. */
export const confetti: Effect = EFFECTS.particle;
/** Glitter, for a whole area that has become clean or tidy. */
export const glitter: Effect = EFFECTS.ef_ganjing;
/** Mist from the nozzle of a spray bottle. */
export const mist: Effect = EFFECTS.ef_penwu;

const prefabOf =
  (name: string, effect: Effect): Prefab =>
  () =>
    new Node(name).add(new Particles('particles', effect)).with(levelEf);

export const effectPrefabs: Record<string, Prefab> = {
  ...Object.fromEntries(Object.entries(EFFECTS).map(([name, effect]) => [`entity/${name}`, prefabOf(name, effect)])),
  'entity/bubbleNode': () => {
    const spriteF = Object.fromEntries([1, 2, 3, 4, 5, 6].map((type) => [type, pic(`foam/${type as 1}`)]));
    return new Sprite('bubbleNode').with(bubbleNode, { spriteF: { ...spriteF, 11: pic('foam/2') } });
  },
};
