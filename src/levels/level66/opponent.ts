// How the cat plays. She sometimes bluffs with a weak hand, believes calls that fit her own dice, and keeps raising
// with a strong hand. She has no poker face, so players can beat her by watching her.

import { draw } from '../../engine';
import { type Call, callState, countOf, facesOf, Person, winOrLoseLogic } from './logic';

const ONE = 0;
const OTHERS = [1, 2, 3, 4, 5];

const OPENING_COUNT = 3;
/**
 * How often the cat opens with a bluff, in percent. She never bluffs if one of her dice is a one, or if all are equal.
 */
const BLUFFS = 50;

/**
 * The called count at which the cat opens the cups. The limit `five` applies if five of her own dice count for the same
 * face, and the limit `four` if four do.
 */
const LIMITS = { five: 8, four: 7 };

/** How the cat waits for an answer: the name of a motion, and the number of sweat drops or musical notes. */
type Mood = ['xinxu' | 'daiji' | 'deyi', signs: 0 | 1 | 2];

/** The cat's moods, by the number of her own dice that match the called face: 0 to 3, and 4 or more. */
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
  /** 1 after the cat has opened the game with a bluff, until she answers the player's next call. Otherwise 0. */
  private _aiPiansai = 0;

  deal() {
    this.person.init();
    this._aiPiansai = 0;
  }

  /** How many of the called dice the cat seems to have. Her face shows it honestly. */
  get seems() {
    return Math.min(MOODS.length - 1, countOf(this.person.dices, this.person.callDice));
  }

  get mood(): Mood {
    return MOODS[this.seems]!;
  }

  private get faces() {
    return facesOf(this.person.dices);
  }

  /** Returns the highest face of which the cat has at least this many dice. Ones count as any face. */
  private strongest(least: number) {
    const { faces } = this;
    return OTHERS.findLast((face) => faces[face]! + faces[ONE]! >= least);
  }

  /** Returns the call with which the cat opens a game. */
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

  /** Returns the cat's answer to the player's call: a higher call, or null if she opens the cups. */
  aiFollowCallDice({ face, count }: Call): Call | null {
    const { person } = this;
    // Open the cups if the player calls the face with which the cat was bluffing.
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

  /** Whether the cat believes a call, judged by how many of her own dice count for it. */
  private aiHaveDice(face: number, count: number): boolean {
    const { person, faces } = this;
    const own = faces[face]! + (face === ONE ? 0 : faces[ONE]!);
    if (own >= 4) person.callDiceState = callState.ALLCALL;
    return own >= 4 || (own === 3 && count <= 6) || (own > 0 && count <= 4);
  }
}
