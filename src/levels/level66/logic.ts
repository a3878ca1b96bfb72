// Liar's dice for two: what a call counts, which one may follow another, and when it holds. Faces are counted from 0; the
// one, face 0, stands for all others.

import { draw } from '../../engine';

export const callState = {
  /** Nothing is open. */
  WU: 0,
  /** Has called, and waits for an answer. */
  JIAOSAI: 1,
  /** Has opened with a bluff. */
  PIANSAI: 2,
  /** May call, or open the cups. */
  KAISAI: 3,
  /** Has so strong a hand that it goes on and on. */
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

  /** 0 is the computer, 1 the player. */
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

/** There is always a pair. */
function randomDice(): number[] {
  const dices = Array.from({ length: 4 }, () => draw(FACES));
  return [...dices, dices[draw(dices.length)]!];
}

/** How often each face was thrown. */
export const facesOf = (hand: readonly number[]): number[] =>
  Array.from({ length: FACES }, (_, face) => hand.filter((dice) => dice === face).length);

/** Five alike are worth seven; with ones among them they are worth six. */
function isCallBaoZi(faces: readonly number[], face: number): 7 | 6 | 0 {
  if (faces[face] === 5) return 7;
  return face !== ONE && faces[ONE]! + faces[face]! === 5 ? 6 : 0;
}

/** What a hand counts for a face. */
export function countOf(hand: readonly number[], face: number): number {
  const faces = facesOf(hand);
  return isCallBaoZi(faces, face) || faces[face]! + (face === ONE ? 0 : faces[ONE]!);
}

export const winOrLoseLogic = {
  /** Whether there are so many of them in both hands. */
  isWin: (one: readonly number[], other: readonly number[], { face, count }: Call) =>
    countOf(one, face) + countOf(other, face) >= count,

  /** Whatever was called: all alike, or all alike but for the ones. */
  isBaoZi(hand: readonly number[]): 7 | 6 | 0 {
    const faces = new Set(hand);
    if (faces.size === 1) return 7;
    return faces.size === 2 && faces.has(ONE) ? 6 : 0;
  },
};

/** Whether a call may follow the one that stands: more, or as many of a higher face. The one ranks above the six. */
export function isHigher({ face, count }: Call, standing: Call): boolean {
  if (count < standing.count) return false;
  if (standing.face === ONE) return face === ONE && count > standing.count;
  return face === ONE || count > standing.count || face > standing.face;
}

const CALLS = [3, 4, 5, 6, 7, 8, 9, 10].flatMap((count) => [0, 1, 2, 3, 4, 5].map((face): Call => ({ face, count })));

/** All that can be said now, the lowest first. */
export const callsAfter = (standing: Call | null) => CALLS.filter((call) => !standing || isHigher(call, standing));
