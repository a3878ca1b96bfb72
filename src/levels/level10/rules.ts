// The player builds a computer: fits the parts, shuts the lid, and plugs it in. Plugging it in too early causes a short
// circuit. Each part lights a lamp, and at the end our cat has a warm place to sleep.

import { type Figure, meet, type Node, run, to } from '../../engine';
import { caseLidNode } from '../../gameform/script/item/caseLidNode';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs, needsAll } from '../../gameform/script/item/missing';
import { PowerPlug } from '../../gameform/script/item/PowerPlug';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { strewConfetti } from '../../gameform/script/level/joy';
import { lightUp, putOut } from '../../gameform/script/level/lamps';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { endWithMotor, endWithShortCircuit } from '../../gameform/script/level/machines';
import { showReason } from '../../gameform/script/level/reason';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LID } from './places';

declare module '../../host/bus' {
  interface Payloads {
    /** Whether the plug of the machine is visible. */
    SHOW_PLUG: boolean;
  }
}

/** A part of the computer. It cannot be fitted behind the lid. */
export class level10PutItem extends levelPutItem<levelMap10> {
  override missing = needsAll(
    // The cooler sits on the processor.
    needs(() => (this.node.name.includes('水冷散热') ? this.map.thing('bindOver1_CPU') : null)),
    // While a finger holds the lid aside, it does not count as open, but no longer covers the place.
    (_item, place) => {
      const { caseLidNode: lid } = this.map;
      return !lid.state.isOpen && place && meet(lid, place) ? lid : null;
    },
  );

  /** Shows the cable and its plug once the power supply is fitted. */
  protected override placed() {
    super.placed();
    if (this.node.name.includes('电源')) bus.sendEventImmediately('SHOW_PLUG', true);
  }
}

/** A part that belongs on the main board. */
export class level10BindItem extends level10PutItem {}

export class levelMap10 extends levelMap {
  caseNode!: Node;
  caseLidNode!: Node;
  mainBoard!: Node;
  /** Plug, socket and cables. */
  plugNode!: Node;
  /** The bright picture on the screen, shown while the computer boots. */
  mask!: Node;
  /** The glow of a booting computer (motion "liugaung") and an electric arc (motion "dianhu"). */
  anim!: Figure;
  /** One lamp for each part. */
  lamps!: Node[];
  /** The light that the lamps cast on the wall. */
  halo!: Node;
  /** Our cat, which waits for a warm place to sleep. */
  cat!: Figure;
  dream!: Node;
  private mIsCut = false;

  override readonly ending = CURTAIN_ENDING;

  override readonly items = [
    row('bind', level10BindItem, () => ({ missGoes: 'home', initParent: this.mainBoard })),
    row('', level10PutItem, () => ({ missGoes: 'home', initParent: this.caseNode.child('机箱节点1') })),
  ];

  protected override placesOf(part: Node) {
    const holder = part.name.includes('bind') ? this.mainBoard : this.hideItemNode;
    return holder.children.filter(({ name }) => name === part.name);
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.addListener('SHOW_PLUG', this, (isShown) => {
      this.plugNode.active = isShown;
    });
    bus.addListener(FrameworkEvent.SHORT_CUT, this, () => {
      this.mIsCut = true;
      this.lose({ isTold: true });
    });
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.plugNode.active = this.mask.active = this.anim.active = false;
    this.mIsCut = false;
    putOut(this.lamps);
  }

  /** All parts count, and so does the plug. */
  protected override get total() {
    return this.things.length + 1;
  }

  protected override setUpItems() {
    super.setUpItems();
    const { uuid } = this.node;
    for (const place of this.things.flatMap((part) => this.placesOf(part))) place.active = false;
    this.adopt(this.plugNode.child('插头')!, PowerPlug);
    this.caseLidNode.getComponent(caseLidNode)!.setData({ uuid });
  }

  protected override counted() {
    const share = this.things.filter(({ state }) => state.tss!.isPutOver).length / this.things.length;
    lightUp(this.lamps, share);
    run(this.halo, to(0.5, { opacity: 255 * share }));
  }

  protected override playEnding(isWin: boolean) {
    if (isWin) this.boot();
    else if (this.mIsCut) this.shortCircuit();
    else super.playEnding(false);
  }

  /** When every part is in, the lid has to be shut, and then the plug is due. */
  override get dueThings() {
    if (this.things.some(({ state }) => !state.tss!.isPutOver)) return super.dueThings;
    return [this.caseLidNode.state.isOpen ? this.caseLidNode : this.plugNode.child('插头')!];
  }

  private boot() {
    this.mask.active = this.anim.active = true;
    // A thumb may still hold the lid aside.
    run(this.caseLidNode, to(0.3, { x: LID.x }));
    this.anim.play('liugaung', 0);
    strewConfetti(this);
    this.cat.play('sleep', 0);
    this.dream.active = true;
    Lite.audio.playAudio('呼噜');
    endWithMotor('开机音效');
  }

  /** The arc flashes over one of the fitted parts. Rings mark the plug, and what had to come before it. */
  private shortCircuit() {
    showReason({ wrong: this.plugNode.child('插头'), right: this.dueThings[0] });
    const fitted = this.things.filter((part) => part.state.tss?.isPutOver);
    const [over = this.caseNode] = Common.getRandomArrayElements(fitted, 1);
    endWithShortCircuit(this, { arc: this.anim, over, smoke: 'fx_dianyan' });
  }
}
