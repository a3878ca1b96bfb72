// How level 47 is played. `win` avoids each danger in time.

import { draw, type Node, random } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, reaction, sway } from '../../play/newcomer';
import { BOARD, FISH, LANES, REACH } from './lanes';
import type { levelMap47 } from './rules';

const laneOf = (y: number) => LANES.findIndex((lane) => Math.abs(lane - y) < 80);

/** Whether the knife has been drawn back and is about to strike. */
const knifeComes = (board: readonly Node[]) =>
  board.some(({ name, active, x, y }) => name === 'knifeNode' && active && y > BOARD.y + 120 && x > FISH + REACH - 60);

const knifeIsBelow = (hand: Hand) => hand.findAll('knifeNode').some(({ x }) => Math.abs(x - FISH) < 120);

/**
 * Leaves a lane with a torch for the nearest safe one, and jumps over the knife. Takes a picture for the hint when a
 * button is used for the first time.
 */
async function dodge(hand: Hand<levelMap47>, told: Set<string>) {
  const { map } = hand;
  const lane = map.yIndex;
  const board = hand.find('showItemNode').children;
  const threatened = LANES.map((_, lane) => board.some(({ name, active }) => active && name === `fire${lane + 1}`));
  const isHot = threatened.includes(true);
  const press = async (button: string, isPlain: boolean) => {
    const isNew = isPlain && !told.has(button);
    if (isNew && button === 'jump') {
      told.add(button);
      await hand.mark(`1 bg (${button}) "刀来就跳"`);
    }
    hand.tap(button);
    // Take no picture if the fish is still in its lane: it cannot change lanes during a jump.
    if (!isNew || button === 'jump' || map.yIndex === lane) return;
    told.add(button);
    // Wait for the flame that the fish has escaped, because the hint shows this flame.
    for (let seconds = 0; seconds < 1.5 && !hand.findAll('firefire').length; seconds += 0.05) hand.wait(0.05);
    hand.wait(0.15);
    await hand.mark(`1 bg (${button}) "火枪对着就换道"`);
  };
  // The hint shows the simplest cases: a jump while there is no torch, and a change to the next lane.
  if (knifeComes(board)) return press('jump', !isHot);
  if (!threatened[lane]) return;
  const safe = [1, 0, 2]
    .filter((other) => !threatened[other])
    .sort((a, b) => Math.abs(a - lane) - Math.abs(b - lane))[0];
  if (safe !== undefined) await press(safe > lane ? 'up' : 'down', Math.abs(safe - lane) === 1);
}

// ---- a new player

/** The nodes that show a danger. "raised" is the knife that the cat raises as a warning. */
const SIGNS = ['fire1', 'fire2', 'fire3', 'knifeNode', 'raised'];

/** Plays like a new player, who reacts with a delay, and to one danger at a time. */
function survive(hand: Hand) {
  hand.tap(hand.at(0, 0));
  /** The time at which the player notices each sign, by its name. */
  const known = new Map<string, number>();
  let now = 0;
  const knows = (sign: string) => known.get(sign)! <= now;
  for (let free = 0; hand.isPlaying && !hand.findAll('addLife').length; now += 1 / 30, hand.wait(1 / 30)) {
    const isReady = knows('raised');
    for (const sign of SIGNS) {
      if (!hand.findAll(sign).length) known.delete(sign);
      else if (!known.has(sign)) {
        // A player who expects the knife reacts faster and rarely misses it.
        const isExpected = sign === 'knifeNode' && isReady;
        const late = isExpected ? 0.35 + sway(0.08) : reaction();
        known.set(sign, notices(isExpected ? 99 : 96) ? now + late : Number.POSITIVE_INFINITY);
      }
    }
    if (now < free) continue;
    const lane = laneOf(hand.find('fishNode').y);
    const way = [1, -1].find((step) => LANES[lane + step] !== undefined && !knows(`fire${lane + step + 1}`));
    if (knows('knifeNode')) {
      hand.tap('jump');
      known.set('knifeNode', Number.POSITIVE_INFINITY);
    } else if (knows(`fire${lane + 1}`) && way) hand.tap(way > 0 ? 'up' : 'down');
    else continue;
    free = now + 0.25;
  }
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    await hand.mark('how to');
    hand.tap(hand.at(0, 0));
    hand.wait(0.4);
    await hand.mark('card fishNode');
    const told = new Set<string>();
    let isHintTaken = false;
    while (hand.isPlaying) {
      await dodge(hand, told);
      if (!isHintTaken && told.size === 3 && knifeIsBelow(hand)) {
        isHintTaken = true;
        await hand.mark('hint "撑过两分钟"');
      }
      hand.wait(1 / 30);
    }
    hand.wait(2);
  },

  newcomer: survive,

  thoughtless(hand) {
    hand.tap(hand.at(0, 0));
    while (hand.isPlaying && !hand.findAll('addLife').length) {
      hand.tap(['up', 'down', 'jump'][draw(3)]!);
      hand.wait(0.2 + random() * 0.4);
    }
  },

  /** The fish does nothing. */
  async lose(hand) {
    hand.tap(hand.at(0, 0));
    for (let seconds = 0; seconds < 100 && !hand.findAll('addLife').length; seconds += 0.1) hand.wait(0.1);
    hand.wait(0.6);
    await hand.mark('offer');
    hand.tap('addLife/view/btnClose');
  },
} satisfies Plays<levelMap47>;
