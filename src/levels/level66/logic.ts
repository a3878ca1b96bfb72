// The rules of liar's dice for two players. A call claims that both players together have at least `count` dice with
// the face `face`. Faces are numbered from 0: face 0 has one pip, and face 5 has six. Ones are wild: they also count as
// every other face.

import { draw } from '../../engine';

/** What a person does in the current game. */
export const callState = {
  /** The game is over, or has no call yet. */
  WU: 0,
  /** Has made a call, and waits for an answer. */
  JIAOSAI: 1,
  /** Has opened the game with a bluff. */
  PIANSAI: 2,
  /** Has the turn. */
  KAISAI: 3,
  /** Has a strong hand, and keeps raising. */
  ALLCALL: 5,
} as const;

export type CallState = (typeof callState)[keyof typeof callState];

export interface Call {
  face: number;
  count: number;
}

const ONE = 0;
const FACES = 6;

export class Person {
  dices: readonly number[] = [];
  callTimes = 0;
  callDice = 1;
  callDiceState: CallState = callState.WU;

  /** 0 is the cat, 1 the player. */
  constructor(readonly index: number) {}

  init() {
    this.dices = randomDice();
    this.callDice = 1;
    this.callTimes = 1;
    this.callDiceState = callState.WU;
  }

  get call(): Call {
    return { face: this.callDice, count: this.callTimes };
  }

  set call({ face, count }: Call) {
    this.callDice = face;
    this.callTimes = count;
  }
}

/** Returns five random dice with at least one pair. */
function randomDice(): number[] {
  const dices = Array.from({ length: 4 }, () => draw(FACES));
  return [...dices, dices[draw(dices.length)]!];
}

/** Returns how many dice show each face. */
export const facesOf = (hand: readonly number[]): number[] =>
  Array.from({ length: FACES }, (_, face) => hand.filter((dice) => dice === face).length);

/** Returns 7 if all five dice show this face, 6 if some or all of them are ones instead, and 0 otherwise. */
function isCallBaoZi(faces: readonly number[], face: number): 7 | 6 | 0 {
  if (faces[face] === 5) return 7;
  return face !== ONE && faces[ONE]! + faces[face]! === 5 ? 6 : 0;
}

/**
 * Returns how many of a player's dice count for a face. If all five dice count, returns more: 7 if all show this face,
 * and 6 if some or all of them are ones instead.
 */
export function countOf(hand: readonly number[], face: number): number {
  const faces = facesOf(hand);
  return isCallBaoZi(faces, face) || faces[face]! + (face === ONE ? 0 : faces[ONE]!);
}

export const winOrLoseLogic = {
  /** Whether a call holds: both hands together have at least as many dice as were called. */
  isWin: (one: readonly number[], other: readonly number[], { face, count }: Call) =>
    countOf(one, face) + countOf(other, face) >= count,

  /** Returns 7 if all dice are equal, 6 if they are equal except for ones, and 0 otherwise. */
  isBaoZi(hand: readonly number[]): 7 | 6 | 0 {
    const faces = new Set(hand);
    if (faces.size === 1) return 7;
    return faces.size === 2 && faces.has(ONE) ? 6 : 0;
  },
};

/**
 * Whether a call can follow the current one: it needs a higher count, or a higher face with the same count. Ones rank
 * highest, so only more ones can follow them.
 */
export function isHigher({ face, count }: Call, standing: Call): boolean {
  if (count < standing.count) return false;
  if (standing.face === ONE) return face === ONE && count > standing.count;
  return face === ONE || count > standing.count || face > standing.face;
}

const CALLS = [3, 4, 5, 6, 7, 8, 9, 10].flatMap((count) => [0, 1, 2, 3, 4, 5].map((face): Call => ({ face, count })));

/** Returns all calls that can follow `standing`, sorted by count. `standing` is null before the first call. */
export const callsAfter = (standing: Call | null) => CALLS.filter((call) => !standing || isHigher(call, standing));
