// Base class of the shops. Customers come in one after another, order something, are served and leave. Serving the last
// one wins the level. Subclasses show the order in `gameStart`, and call `serve` when it is fulfilled.

import { draw, type Node } from '../../../engine';
import { UIForms } from '../../../script/config/UIForms';
import { Lite } from '../../../script/framework/Lite';
import { CURTAIN_ENDING, type Ending } from '../level/ending';
import { levelMap } from '../level/levelMap';
import type { LevelMapData } from '../records';
import { Customer } from './customer';
import { Speech } from './speech';

const MUTTERS_SECONDS = { after: 20, every: 6 };
const ANGRY_SECONDS = 2;

export abstract class levelCustomerMap extends levelMap {
  /** The customers, in the order in which they come. */
  people!: Node[];
  speech!: Node;

  override readonly ending: Ending = { ...CURTAIN_ENDING, effect: { name: 'ef_ganjing' } };
  /** The x position of the customer at the counter. */
  protected readonly counterX: number = 400;
  /** Seconds until the first customer comes. */
  protected readonly opensIn: number = 1;
  /** Texts that waiting customers may say, chosen at random. */
  protected readonly chatter: readonly string[] = [];

  /** The x positions at which all customers stand together after a win. If empty, they do not come back. */
  protected readonly party: readonly number[] = [];

  /** The number of the current customer, from 1. */
  _currentPerson = 1;
  /** Seconds that the current customer has waited. Subclasses may reset this. */
  _currentSec = 0;
  /** True while a customer waits at the counter. False as soon as the customer is served or gets angry. */
  protected isWaiting = false;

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

  // ---- for subclasses

  /** Called when the customer has reached the counter. Shows the order. */
  protected abstract gameStart(): void;

  /** Called when the customer leaves. Override it to remove the goods that the customer takes along. */
  protected takeAway() {}

  /** Called once per second while a customer waits. */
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

  /** Returns a whole number from 0 to `n - 1`. */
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
      this.gameStart();
    });
  }

  /** Call this when the order is fulfilled. The customer says thanks, if there is a text, and leaves. */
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

  /** After a win, all customers come back and stand together. */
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
    if (this.isWaiting && this.isPlaying) this.onWait(++this._currentSec);
  }

  /** The customer gets angry, and the level is lost. */
  protected disappoint(line?: string) {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.customer.look('ang');
    if (line) this.say(line, ANGRY_SECONDS);
    else this.speech.getComponent(Speech)!.hush();
    this.loseIn(ANGRY_SECONDS);
  }

  /** Makes the waiting customer angry at once. If no customer is waiting, the level goes on without a clock. */
  override onAddTimeGameOver() {
    if (this.isWaiting) return this.disappoint();
    this.onCloseCountdown();
    Lite.ui.getUIForm(UIForms.GameForm)!.btnAddCountdownTime.active = false;
  }
}
