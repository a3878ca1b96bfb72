// The phone, with two contacts. The rules decide what they say, and what happens then.

import { backOut, Component, type Digits, hide, type Node, run, set, show, stop, TOUCH_END, to } from '../../engine';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';

export type Contact = 'xiaogaga' | 'sos';

const HOP_SECONDS = 1.5;

export class Phone extends Component {
  /** The list of contacts. Each child is the button of a contact. */
  clickState!: Node;
  /**
   * The calls. Each child is the page for a contact, with a face, a clock, and the speech bubbles "comm", "comm1" and
   * so on.
   */
  callstate!: Node;
  onCall: (who: Contact) => void = () => {};

  private _scheduleNum = 0;
  private left = 0;

  override onLoad() {
    for (const who of ['xiaogaga', 'sos'] as const)
      this.clickState.child(who)!.on(TOUCH_END, () => this.onCall(who), this);
  }

  open(...contacts: Contact[]) {
    this.node.active = true;
    this.clickState.active = true;
    this.callstate.active = false;
    const rows = this.clickState.children;
    for (const row of rows) row.active = contacts.includes(row.name as Contact);
    const phone = this.node.child('phone')!;
    stop(phone);
    run(phone, set({ y: -700 }), to(0.45, { y: -30 }, backOut));
    // With a single contact, the call is all that is left to do.
    if (contacts.length === 1) this.schedule(() => hop(this.clickState.child(contacts[0]!)!), HOP_SECONDS);
  }

  /** Calls a contact. The clock of the call runs for this many seconds. */
  dial(who: Contact, seconds: number) {
    Lite.audio.playAudio('拨打电话');
    this.clickState.active = false;
    this.callstate.active = true;
    for (const page of this.callstate.children) page.active = page.name === who;
    for (const bubble of this.page.child('bubbles')!.children) bubble.active = false;
    this.left = seconds;
    this.schedule(this.tick, 1);
  }

  private get page() {
    return this.callstate.children.find(({ active }) => active)!;
  }

  private readonly tick = () => {
    this._scheduleNum++;
    (this.page.child('scheduleLabel') as Digits).text = Common.secondToDate3(this._scheduleNum);
    if (--this.left <= 0) this.unschedule(this.tick);
  };

  say(bubble: string, sound: string) {
    Lite.audio.playAudio(sound);
    for (const other of this.page.child('bubbles')!.children) if (other.active) run(other, to(0.1, { scale: 0 }), hide);
    run(this.page.child(`bubbles/${bubble}`)!, show, set({ scale: 0 }), to(0.5, { scale: 1 }, backOut));
  }

  /** Switches between the calm and the angry face. */
  frown(isCross: boolean) {
    const [calm, cross] = ['face', 'cross'].map((name) => this.page.child(name));
    if (!cross) return;
    calm!.active = !isCross;
    cross.active = isCross;
  }

  close() {
    this.unscheduleAll();
    this.node.active = false;
  }
}
