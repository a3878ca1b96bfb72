// The nodes of the cat and of the effects around it.

import { type Effect, Node, Particles, Sprite } from '../../engine';
import { LivingCat } from '../../resources/cat/living';
import { pic } from '../pictures';
import { ACTIONS, cat } from './cat';
import { xuanyun_05 } from './dizzy';

const SNORE: Effect = {
  pictures: [pic('z')],
  rate: 1.1,
  life: 2.6,
  direction: [105, 125],
  speed: [46, 58],
  size: [[0.5, 0.6], 2],
  fade: [0, 1, 0],
  turn: [-14, 14],
};

const hearts = (rate: number, burst = 0, seconds?: number): Effect => ({
  pictures: [pic('heart')],
  rate,
  burst,
  seconds,
  life: [1, 1.6],
  area: [190, 30],
  direction: [70, 110],
  speed: [70, 130],
  size: [[0.5, 0.9], 0.8],
  fade: [1, 1, 0],
  turn: [-16, 16],
});

const STEAM: Effect = {
  pictures: [pic('mote')],
  rate: 16,
  life: [0.5, 0.9],
  direction: [60, 120],
  speed: [90, 150],
  size: [[0.9, 1.4], 2.6],
  fade: [0.9, 0.6, 0],
  tints: [0xff9a86, 0xffc9bd],
};

const hit = (picture: 'star' | 'mote', tints?: number[]): Effect => ({
  pictures: [pic(picture)],
  burst: 7,
  seconds: 0,
  life: [0.4, 0.8],
  area: [70, 20],
  direction: [20, 160],
  speed: [160, 320],
  gravity: 620,
  size: [[0.5, 0.9], 0.8],
  fade: [1, 1, 0],
  spin: [-200, 200],
  tints,
});

const sign = (name: string | number, effect: Effect, x: number, y: number) =>
  new Particles(`${name}`, effect, { x, y, active: false });

export function catPrefab() {
  const body = new LivingCat('body');
  const speech = new Node('话');
  const toolsNode = new Sprite('tools', null, { x: 128, y: 190, anchorX: 0.9, anchorY: 0.1, active: false });
  const signs = new Node('signs').add(
    sign(ACTIONS.sleep, SNORE, -70, 210),
    new Node(`${ACTIONS.angry}`, { active: false }).add(
      new Particles('left', STEAM, { x: -96, y: 330 }),
      new Particles('right', STEAM, { x: 96, y: 330 }),
    ),
    new Sprite(`${ACTIONS.happy}`, pic('treat'), { y: 152, active: false }),
    sign(ACTIONS.cheer, hearts(5), 0, 400),
    sign('hearts', hearts(0, 7, 0), -110, 260),
    sign(10001, hit('star'), 0, 330),
    sign(10002, hit('mote', [0xffc47d, 0xf59a45, 0xfff1da]), 0, 320),
  );
  return new Node('cat').add(body, signs, toolsNode).with(cat, { body, speech, toolsNode, signs });
}

export function dizzyPrefab() {
  const stars = Array.from({ length: 5 }, () => new Sprite('star', pic('star')));
  return new Node('xuanyun_05', { y: 42 }).add(...stars).with(xuanyun_05);
}
