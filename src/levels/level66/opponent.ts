// How the computer plays: it bluffs now and then when it has nothing, trusts what it could have itself, and holds on to a
// strong hand. It has no poker face: who looks at the cat can beat it.

import { draw } from '../../engine';
import { type Call, callState, countOf, facesOf, Person, winOrLoseLogic } from './logic';

const ONE = 0;
const OTHERS = [1, 2, 3, 4, 5];

const OPENING_COUNT = 3;
/** Of a hundred openings with a weak hand. */
const BLUFFS = 50;

/** From this count on it believes nobody, with five or with four of a face in its hand. */
const LIMITS = { five: 8, four: 7 };

/** How she waits for an answer: the name of a motion, and so many drops of sweat or notes of a tune. */
type Mood = ['xinxu' | 'daiji' | 'deyi', signs: 0 | 1 | 2];

/** By how many she has herself of what she has called. */
const MOODS: Mood[] = [
  ['xinxu', 2],
  ['xinxu', 1],
  ['daiji', 0],
  ['deyi', 1],
  ['deyi', 2],
];

const pick = (faces: readonly number[]) => faces[draw(faces.length)];

export class Opponent {
  readonly person = new Person(0);
  /** It has opened with what it does not have. */
  private _aiPiansai = 0;

  deal() {
    this.person.init();
    this._aiPiansai = 0;
  }

  /** So many of what she has called she seems to have herself: she has no poker face. */
  get seems() {
    return Math.min(MOODS.length - 1, countOf(this.person.dices, this.person.callDice));
  }

  get mood(): Mood {
    return MOODS[this.seems]!;
  }

  private get faces() {
    return facesOf(this.person.dices);
  }

  /** The highest face of which it has so many, ones included. */
  private strongest(least: number) {
    const { faces } = this;
    return OTHERS.findLast((face) => faces[face]! + faces[ONE]! >= least);
  }

  /** Opens a game. */
  aiCallDice(): Call {
    const { person, faces } = this;
    const missing = OTHERS.filter((face) => !faces[face]);
    const isHonest = faces[ONE]! > 0 || winOrLoseLogic.isBaoZi(person.dices) === 7 || draw(100) >= BLUFFS;
    const bluff = isHonest ? undefined : pick(missing);
    let face = bluff;
    if (bluff !== undefined) {
      person.callDiceState = callState.PIANSAI;
      this._aiPiansai++;
    } else {
      face = pick(OTHERS.filter((own) => faces[own]));
      const strong = this.strongest(4);
      if (strong !== undefined) {
        face = strong;
        person.callDiceState = callState.ALLCALL;
      }
      const triple = OTHERS.find((own) => faces[own] === 3);
      if (triple !== undefined) face = triple;
    }
    return (person.call = { face: face!, count: OPENING_COUNT });
  }

  /** Answers the player's call with a higher one, or with null: it opens the cups. */
  aiFollowCallDice({ face, count }: Call): Call | null {
    const { person } = this;
    // So the player has seen through it, or has the very dice that it lacks.
    if (this._aiPiansai === 1 && face === person.callDice) return null;
    this._aiPiansai = 0;
    if (person.callDiceState !== callState.ALLCALL && !this.aiHaveDice(face, count)) return null;
    const hand = [
      [this.strongest(5), LIMITS.five],
      [this.strongest(4), LIMITS.four],
    ].find(([strong]) => strong !== undefined);
    if (!hand) return (person.call = { face, count: count + 1 });
    const [strong, limit] = hand as [number, number];
    person.callDiceState = callState.ALLCALL;
    return count >= limit ? null : (person.call = { face: strong, count: count + 1 });
  }

  /** Whether it can believe a call, by what it has of that face itself. */
  private aiHaveDice(face: number, count: number): boolean {
    const { person, faces } = this;
    const own = faces[face]! + (face === ONE ? 0 : faces[ONE]!);
    if (own >= 4) person.callDiceState = callState.ALLCALL;
    return own >= 4 || (own === 3 && count <= 6) || (own > 0 && count <= 4);
  }
}
