// Base of the shops: customers hop in one after another, want something, are served and leave. The last one's leaving wins.
// A shop says what is wanted in `gameStart`, and calls `serve` when it has been given.

import { draw, type Node } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { CURTAIN_ENDING, type Ending } from '../level/ending';
import { levelMap } from '../level/levelMap';
import type { LevelMapData } from '../records';
import { Customer } from './customer';
import { Speech } from './speech';

const MUTTERS_SECONDS = { after: 20, every: 6 };
const ANGRY_SECONDS = 2;

export abstract class levelCustomerMap extends levelMap {
  /** In the order in which they come. */
  people!: Node[];
  speech!: Node;

  override readonly ending: Ending = { ...CURTAIN_ENDING, effect: { name: 'ef_ganjing' } };
  /** Where they stand. */
  protected readonly counterX: number = 400;
  /** Seconds until the first one comes. */
  protected readonly opensIn: number = 1;
  /** What they mutter while they wait, by chance. */
  protected readonly chatter: readonly string[] = [];

  /** Where they stand together when all have been served; without places they are gone for good. */
  protected readonly party: readonly number[] = [];

  /** Who is being served, from 1. */
  _currentPerson = 1;
  /** Seconds that this customer has waited; a shop may begin anew. */
  _currentSec = 0;
  /** True while somebody stands at the counter and has not been served. */
  protected isWaiting = false;
  /** True when the extra time was declined between two customers: the next one is angry at once. */
  private isTimeUp = false;

  protected get customer(): Customer {
    return this.people[this._currentPerson - 1]!.getComponent(Customer)!;
  }

  private get isLast() {
    return this._currentPerson === this.people.length;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    for (const person of this.people) person.active = false;
    this.scheduleOnce(() => this.personMoveIn(), this.opensIn);
    this.schedule(() => this.schduleCalu(), 1);
  }

  // ---- what a shop says

  /** The customer stands at the counter and tells what it wants. */
  protected abstract gameStart(): void;

  /** The customer goes, and what it has bought goes too. */
  protected takeAway() {}

  /** Once a second while somebody waits. */
  protected onWait(seconds: number) {
    const late = seconds - MUTTERS_SECONDS.after;
    if (this.chatter.length && late >= 0 && late % MUTTERS_SECONDS.every === 0) this.say(this.oneOf(this.chatter));
  }

  // ---- the customer

  protected say(text: string, seconds?: number, then?: () => void) {
    this.speech.getComponent(Speech)!.say(text, seconds, then);
  }

  protected oneOf<T>(list: readonly T[]): T {
    return list[this.randomNumber(list.length)]!;
  }

  /** A whole number from 0 to one below `n`. */
  protected randomNumber(n = 10) {
    return draw(n);
  }

  private personMoveIn() {
    if (!this.isPlaying) return;
    this.customer.look(null);
    this.customer.come(this.counterX, () => {
      if (!this.isPlaying) return;
      this.isWaiting = true;
      this._currentSec = 0;
      if (this.isTimeUp) this.disappoint();
      else this.gameStart();
    });
  }

  /** The order has been met. With a word of thanks, or at once, the customer leaves. */
  protected serve(thanks?: string, seconds = 1) {
    if (!this.isWaiting || !this.isPlaying) return;
    this.isWaiting = false;
    if (this.isLast) this.secureWin();
    this.customer.look('glad');
    if (thanks) this.say(thanks, seconds, () => this.personMoveOut());
    else {
      this.speech.getComponent(Speech)!.hush();
      this.personMoveOut();
    }
  }

  private personMoveOut() {
    if (this.isOver) return;
    this.takeAway();
    this.customer.leave(() => {
      if (this.isLast) {
        Lite.audio.playAudio('变干净');
        return this.onGameOver(true);
      }
      this._currentPerson++;
      this.personMoveIn();
    });
  }

  /** All customers come back and stand together. */
  protected override playEnding(isWin: boolean) {
    super.playEnding(isWin);
    if (!isWin) return;
    for (const [i, x] of this.party.entries()) {
      const customer = this.people[i]!.getComponent(Customer)!;
      this.scheduleOnce(() => {
        customer.come(x, () => {});
        customer.look('glad');
      }, i * 0.12);
    }
  }

  // ---- patience

  private schduleCalu() {
    if (this.isWaiting && !this.isInterrupted && this.isPlaying) this.onWait(++this._currentSec);
  }

  /** Loses the level: the customer is angry and leaves. */
  protected disappoint(line?: string) {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.customer.look('ang');
    if (line) this.say(line, ANGRY_SECONDS);
    else this.speech.getComponent(Speech)!.hush();
    this.scheduleOnce(() => this.lose(), ANGRY_SECONDS);
  }

  /** Whoever is being served is angry at once; between two customers it is the next one. */
  override onAddTimeGameOver() {
    if (!this.isPlaying) return;
    if (this.isWaiting) this.disappoint();
    else this.isTimeUp = true;
  }

  override onAddCountdownTime(seconds = 0) {
    if (seconds > 0) this.isTimeUp = false;
    super.onAddCountdownTime(seconds);
  }
}
