// The effects that every level can show by name.

import { type Effect, Node, Particles, Sprite } from '../engine';
import type { Prefab } from '../script/framework/bundle';
import { pic } from './pictures';
import { bubbleNode, levelEf } from './script/effects';

const CONFETTI = [0xff6b5c, 0xffb03b, 0x4cc79b, 0x5fb8ea, 0xb794ec];

const spray = (tint: number): Effect => ({
  pictures: [pic('puff'), pic('dot')],
  rate: 60,
  life: [0.3, 0.6],
  direction: [150, 210],
  speed: [220, 420],
  size: [[0.2, 0.5], 2.4],
  fade: [0.8, 0.5, 0],
  tints: [tint],
});

const EFFECTS = {
  /** Bubbles of foam under a scrubbing tool. */
  ef_001: {
    pictures: [pic('foam/6')],
    rate: 26,
    life: [0.5, 0.9],
    area: [90, 50],
    direction: [60, 120],
    speed: [30, 90],
    size: [[0.3, 0.8], 0.2],
    fade: [0.9, 0.9, 0],
  },
  /** Splashing drops. */
  ef_002: {
    pictures: [pic('drop')],
    rate: 34,
    life: [0.4, 0.7],
    area: [50, 20],
    direction: [40, 140],
    speed: [160, 320],
    gravity: 900,
    size: [[0.5, 1], 0.6],
  },
  /** Dust that is brushed away. */
  ef_003: {
    pictures: [pic('puff')],
    rate: 20,
    life: [0.4, 0.8],
    area: [70, 40],
    direction: [0, 360],
    speed: [20, 80],
    size: [[0.4, 0.9], 1.8],
    fade: [0.5, 0.3, 0],
    tints: [0xd9b48f, 0xc49a74],
  },
  /** Sparks of a grinder. */
  ef_004: {
    pictures: [pic('dot')],
    rate: 70,
    life: [0.2, 0.45],
    direction: [20, 160],
    speed: [260, 520],
    gravity: 700,
    size: [[0.15, 0.35], 0.3],
    tints: [0xffe27a, 0xffb03b, 0xffffff],
    glow: true,
  },
  /** Shavings and crumbs. */
  ef_007: {
    pictures: [pic('ribbon')],
    rate: 24,
    life: [0.5, 0.9],
    direction: [30, 150],
    speed: [120, 260],
    gravity: 800,
    size: [[0.3, 0.6], 1],
    spin: [-400, 400],
    tints: [0xffe9d2, 0xf0c79a],
  },
  /** Warm steam. */
  ef_008: {
    pictures: [pic('puff')],
    rate: 9,
    life: [1.2, 1.8],
    area: [60, 10],
    direction: [80, 100],
    speed: [40, 80],
    size: [[0.5, 0.9], 2],
    fade: [0, 0.45, 0],
  },
  /** A shine that follows a polishing cloth. */
  ef_010: {
    pictures: [pic('sparkle')],
    rate: 14,
    life: [0.4, 0.7],
    area: [110, 80],
    size: [[0.3, 0.8], 0.1],
    fade: [0, 1, 0],
    tints: [0xffffff, 0xfff3b0],
    glow: true,
  },
  /** The sparkle of something that has become clean. */
  ef_ganjing: {
    pictures: [pic('sparkle'), pic('star-bit')],
    burst: 18,
    rate: 16,
    seconds: 1.4,
    life: [0.6, 1.2],
    area: [760, 420],
    speed: [20, 70],
    direction: [0, 360],
    size: [[0.5, 1.4], 0.1],
    fade: [0, 1, 0],
    spin: [-60, 60],
  },
  ef_penwu: spray(0xe6f7ff),
  /** A jet of water. */
  ef_shuiqiang: {
    pictures: [pic('drop'), pic('dot')],
    rate: 90,
    life: [0.25, 0.4],
    direction: [172, 188],
    speed: [700, 900],
    gravity: 300,
    size: [[0.5, 0.9], 0.8],
    tints: [0xa9e3ff, 0xe2f6ff],
  },
  penwu_bai: spray(0xffffff),
  penwu_hong: spray(0xff8f80),
  /** Water drawn into a pump. */
  choushuibeng: {
    pictures: [pic('drop')],
    rate: 30,
    life: [0.4, 0.6],
    area: [120, 60],
    direction: [80, 100],
    speed: [140, 240],
    size: [[0.6, 1], 0.2],
  },
  /** Washing powder. */
  xiyifen: {
    pictures: [pic('dot')],
    rate: 60,
    life: [0.5, 0.8],
    area: [40, 6],
    direction: [262, 278],
    speed: [120, 220],
    gravity: 500,
    size: [[0.15, 0.3], 1],
    tints: [0xffffff, 0xbfe6ff],
  },
  /** Dust that flies into a vacuum cleaner. */
  xichengqi: {
    pictures: [pic('puff'), pic('dot')],
    rate: 34,
    life: [0.3, 0.5],
    area: [130, 90],
    direction: [80, 100],
    speed: [180, 300],
    size: [[0.3, 0.6], 0.1],
    tints: [0xc9b29a, 0xa98c70],
  },
  /** Confetti. */
  particle: {
    pictures: [pic('ribbon'), pic('heart-bit'), pic('star-bit')],
    burst: 40,
    rate: 30,
    seconds: 1.6,
    life: [1.6, 2.6],
    area: [1100, 40],
    direction: [240, 300],
    speed: [60, 220],
    gravity: 260,
    drag: 0.4,
    size: [[0.6, 1.1], 0.9],
    spin: [-260, 260],
    turn: [0, 360],
    tints: CONFETTI,
  },
} satisfies Record<string, Effect>;

/** For levels that let it rain on their own. */
export const confetti: Effect = EFFECTS.particle;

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
