// How level 34 is played. `win` calculates which ball to hit, and where.

import { distance, draw, type Point, polar, random, world } from '../../engine';
import { Space } from '../../gameform/script/physics/Space';
import type { Hand, Plays } from '../../play/hand';
import { beside, think } from '../../play/newcomer';
import { wayTo } from '../../play/steps';
import { firstMeeting, leadsToPocket } from './aim';
import { CLOTH, ORDER, POCKETS, RADIUS } from './table';

const towards = (from: Point, to: Point): Point => {
  const way = distance(from, to) || 1;
  return { x: (to.x - from.x) / way, y: (to.y - from.y) / way };
};
const along = (a: Point, b: Point) => a.x * b.x + a.y * b.y;
const beyond = (point: Point, direction: Point, way: number): Point => ({
  x: point.x + direction.x * way,
  y: point.y + direction.y * way,
});

interface Shot {
  direction: Point;
  /** How far the cue is pulled back. */
  pull: number;
  worth: number;
}

/** Returns how to shoot one ball into one pocket. Null if that is impossible. */
function shotAt(cue: Point, target: Point, pocket: Point, others: Point[]): Shot | null {
  // Aim slightly inside of the corner, so that the ball does not run along the cushion.
  const mouth = { x: Math.sign(pocket.x) * (Math.abs(pocket.x) - 16), y: Math.sign(pocket.y) * (CLOTH.y - 6) };
  const into = towards(target, mouth);
  if (!pocket.x && Math.abs(into.y) < 0.75) return null;
  const rest = others.filter((other) => other !== target);
  const path = firstMeeting(target, into, rest);
  if (path.other && path.way < distance(target, mouth)) return null;
  const spot = beyond(target, into, -2 * RADIUS);
  const direction = towards(cue, spot);
  const cut = along(direction, into);
  if (cut < 0.35 || firstMeeting(cue, direction, others).other !== target) return null;
  // Avoid shots after which the white ball falls into a pocket as well.
  const aside = { x: direction.x - into.x * cut, y: direction.y - into.y * cut };
  const isRisky = leadsToPocket(spot, towards({ x: 0, y: 0 }, aside));
  const way = distance(target, mouth) / cut + distance(cue, spot) * 0.6;
  return { direction, pull: 45 + way * 0.1, worth: cut * 900 - way - (isRisky ? 700 : 0) };
}

const onTable = (hand: Hand) =>
  hand.find('showItemNode').children.filter((node) => node.active && node.name !== 'jiaojia');

/**
 * Returns the white ball and all shots that pot a ball, the best first. If there are none, returns one shot that hits
 * the nearest ball.
 */
function shots(hand: Hand): [Point, Shot[]] {
  const things = onTable(hand);
  const cue = things.find(({ name }) => name === '0')!;
  const others = things.filter((node) => node !== cue);
  const all = others.flatMap((target) =>
    POCKETS.map(([x, y]) => shotAt(cue, target, { x, y }, others)).filter((shot) => shot !== null),
  );
  const nearest = [...others].sort((a, b) => distance(cue, a) - distance(cue, b))[0]!;
  if (!all.length) all.push({ direction: towards(cue, nearest), pull: 95, worth: 0 });
  return [cue, all.sort((a, b) => b.worth - a.worth)];
}

/** Shoots once, and waits until all balls lie still. */
function strike(hand: Hand, from: Point) {
  hand.drag('球杆', hand.at(from.x, from.y));
  untilStill(hand);
}

/** Shoots once like `strike`, but also takes a picture of the aiming lines. */
async function showStroke(hand: Hand, from: Point, mark: string) {
  const [finger, tip] = [9000, hand.at(from.x, from.y)];
  world.fingers.start(finger, hand.find('球杆').toWorld());
  world.fingers.move(finger, tip);
  hand.wait(0.1);
  await hand.mark(mark);
  world.fingers.end(finger, tip);
  hand.wait(0.25);
  untilStill(hand);
}

function untilStill(hand: Hand) {
  const space = hand.find('view').getComponent(Space)!;
  for (let seconds = 0; seconds < 20 && !space.isStill; seconds += 0.2) hand.wait(0.2);
  // The last ball may still be falling into its pocket.
  hand.wait(0.3);
}

/** Returns where to release the cue for the best shot. */
function bestStroke(hand: Hand) {
  const [cue, [best]] = shots(hand);
  return beyond(cue, best!.direction, -best!.pull);
}

const left = (hand: Hand) => onTable(hand).filter(({ name }) => name !== '0').length;

/** Chooses one of the three best shots, pulls too far or not far enough, and releases slightly beside the line. */
function tryShot(hand: Hand) {
  const [cue, all] = shots(hand);
  const { direction, pull } = all[Math.min(draw(3), all.length - 1)]!;
  think(hand, 4);
  strike(hand, beside(beyond(cue, direction, -pull * (0.9 + random() * 0.9)), 5));
}

/** Pinches with two fingers beside the table. */
function pinch(hand: Hand) {
  const fingers = [-1, 1].map((side) => ({ id: 9000 + side, side }));
  const put = (way: number, tell: 'start' | 'move' | 'end') => {
    for (const { id, side } of fingers) world.fingers[tell](id, hand.at(side * way, -320));
    hand.wait(0.05);
  };
  put(240, 'start');
  put(160, 'move');
  put(90, 'move');
  put(90, 'end');
}

const LITTER = ['薯条', '饮料', '手机', '甜甜圈'];

/** Puts everything in its place, so that the cue appears. */
export function tidy(hand: Hand) {
  for (const litter of LITTER.filter((name) => hand.findAll(name).length)) {
    const { x, y } = hand.find(litter).toWorld();
    hand.drag(litter, { x, y: y > 375 ? world.view.height - 5 : 5 });
  }
  for (const thing of ['jiaojia', 'ball3', 'ball8', 'ball13', 'ball6', '0']) hand.put(thing);
  hand.wait(1);
}

export default {
  isGame: true,

  async win(hand) {
    await hand.mark('1 薯条 (→150,-360) "杂物丢到桌外"');
    await hand.mark(`2 ball8${wayTo(hand.find('hideItemNode/ball8'))} "球和框都归位"`);
    tidy(hand);
    // Wait until the sign with the rules of the game has disappeared.
    hand.wait(4.5);
    await hand.mark('card 268,0,440');
    await showStroke(hand, { x: -410, y: -20 }, '3 球杆 (→-600,-38) "球杆往后拉，松手"');
    for (let shots = 0; left(hand) && shots < 60 && hand.isPlaying; shots++) {
      strike(hand, bestStroke(hand));
      if (shots === 6) await hand.mark('4 zhuozi "白球别进洞，其余全进"');
    }
    hand.gone(...ORDER.map((number) => `ball${number}`));
    await hand.mark('5 pinch (tap) "点一下，退远看"');
    pinch(hand);
    hand.wait(0.2);
    await hand.mark('6 猫 (猫) "点猫，要她的球"');
    hand.tap('猫');
    hand.wait(1);
    const onCloth = hand.at(180, 60);
    await hand.mark(`7 ball16${wayTo(onCloth)} "把球拖上桌"`);
    hand.drag('ball16', onCloth);
    hand.wait(1);
    await showStroke(hand, bestStroke(hand), '8 zhuozi "再把它打进洞"');
    for (let shots = 0; left(hand) && shots < 20 && hand.isPlaying; shots++) strike(hand, bestStroke(hand));
  },

  /** Gives up after 90 shots. */
  newcomer(hand) {
    tidy(hand);
    for (let shots = 0; shots < 90 && hand.isPlaying; shots++) {
      if (!left(hand)) {
        pinch(hand);
        hand.tap('猫');
        hand.wait(1);
        hand.drag('ball16', hand.at(180, 60));
        hand.wait(1);
      }
      tryShot(hand);
    }
  },

  thoughtless(hand) {
    tidy(hand);
    for (let shots = 0; shots < 60 && left(hand) && hand.isPlaying; shots++) {
      const cue = hand.find('showItemNode/0');
      strike(hand, beyond(cue, polar(1, random() * 360), 60 + random() * 200));
    }
  },

  /** Only grazes the first ball, so that the white ball rolls on into a pocket. */
  async lose(hand) {
    tidy(hand);
    const [cue, first] = [hand.find('showItemNode/0'), hand.find('ball1')];
    const graze = polar(2 * RADIUS, 125.5);
    const from = beyond(cue, towards(cue, { x: first.x + graze.x, y: first.y + graze.y }), -190);
    hand.drag('球杆', hand.at(from.x, from.y));
    hand.wait(0.8);
    await hand.mark('gone');
  },

  gone: ['虚球', '去向', '白球去向', '好球', '线'],
  seen: ['球杆'],
} satisfies Plays;
