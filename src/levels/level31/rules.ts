// The player tidies the table of a nail salon, then does a customer's nails and takes a photo of them. The cat wants
// its claws painted, too.

import {
  backOut,
  by,
  call,
  hide,
  type Node,
  type Picture,
  run,
  type Sprite,
  set,
  show,
  sineIn,
  sineOut,
  TOUCH_END,
  TOUCH_START,
  throwAway,
  to,
  together,
  wait,
} from '../../engine';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { highlight } from '../../gameform/script/level/highlight';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop, quiver } from '../../gameform/script/motions';
import { photographLevel, showPrint } from '../../gameform/script/photo';
import { OwnResult } from '../../gameform/script/quiz/OwnResult';
import { Scratch_ticket } from '../../gameform/script/scratch/Scratch_ticket';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { starsFor } from '../../script/framework/modules/GameDataCenter';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { CappedJar, DustBrush, Gem, NailFile, Polish, Sticker, Tissue } from './items';
import { HAND, LOOSE, PAW } from './places';

/** Colours of the five polishes. */
const COLOURS = [0x9ebbbb, 0xe2aba6, 0xf3a599, 0xea5a4d, 0xeeceb0];
const BRUSH = 100;
const DEVELOPING_SECONDS = 1;

export class levelMap31 extends levelMap {
  hand!: Node;
  /** The nails, from the thumb on. Each has the children "糙" (rough), "净" (smooth), "色" (polish) and "灰" (dust). */
  nails!: Node[];
  stains!: Node[];
  /** The opening of the bin. */
  trashKou!: Node;
  /** The whole bin. Tissues may also be dropped on its rim. */
  trashRim!: Node;
  /** Bottles that remain in the rack while their brushes are used. */
  bottles!: Node[];
  openJars!: Node[];
  /** Parent of the gems that appear after the customer's hand. */
  showStarNode!: Node;
  /** Parent of the gems in the jars. */
  jarNode!: Node;
  btnComplete!: Node;
  gameEndLayer!: Node;
  photoSprite!: Sprite;
  paw!: Node;
  claws!: Node[];

  hasHand = false;
  private isFiled = false;
  private photo: Picture | null = null;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    lossWait: 0.5,
    calls: false,
    slides: (map) => [
      ...CURTAIN_ENDING.slides(map),
      ...[this.showStarNode, this.jarNode, this.hand],
      ...[...this.stains, ...this.bottles, ...this.openJars],
    ],
  };

  override readonly items = [
    row('纸', Tissue),
    row('nail', Sticker),
    row('指甲油', Polish),
    row('罐', CappedJar),
    row('锉刀', NailFile),
    row('毛刷', DustBrush),
  ];

  /** The stickers that are in their rows from the start. */
  private get ready() {
    return this.things.flatMap(({ name, state: { tss } }) =>
      tss instanceof Sticker && !LOOSE.includes(Number(name.slice(4))) ? tss : [],
    );
  }

  protected override get total() {
    return this.things.length + this.stains.length - this.ready.length;
  }

  protected override setUpItems() {
    super.setUpItems();
    for (const one of this.ready) one.lieReady();
    for (const stain of this.stains) stain.getComponent(Scratch_ticket)!.onInit(BRUSH, BRUSH);
    this.btnComplete.on(TOUCH_END, this.endNow, this);
    // The bin keeps its touches. Otherwise they would pick up an item beside it, and only rubbish belongs in the bin.
    this.trashRim.on(TOUCH_START, () => quiver(this.trashKou), this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    if (this.photo) throwAway(this.photo);
  }

  // ---- the table

  /** The stains that still have to be wiped. */
  get oil() {
    return this.stains.filter(({ state }) => !state.isClean);
  }

  shine(stain: Node) {
    Lite.audio.playAudio('变干净');
    run(stain, to(0.3, { opacity: 0 }), hide);
  }

  /** Loses the level if the last tissue is in the bin while there is still oil. */
  protected override counted() {
    const tissues = this.things.filter(({ state: { tss } }) => tss instanceof Tissue);
    const [stain] = this.oil;
    if (!stain || tissues.some(({ state }) => !state.tss!.isPutOver)) return;
    this.reason = { wrong: this.trashKou, right: stain };
    this.lose();
  }

  protected override allDone() {
    if (!this.hasHand) this.showHand();
  }

  private showHand() {
    this.hasHand = true;
    Lite.audio.playAudio('伸手');
    run(
      this.hand,
      show,
      to(1, { y: HAND.shown }, backOut),
      call(() => {
        run(this.btnComplete, show, set({ scale: 0 }), to(0.3, { scale: 1 }, backOut));
        this.bringOut(this.showStarNode.children);
      }),
    );
    run(
      this.paw,
      to(0.3, { y: -640 }, sineIn),
      wait(0.6),
      set({ x: PAW.aside.x, scale: PAW.aside.scale }),
      to(0.5, { y: PAW.aside.y }, backOut),
    );
  }

  // ---- the nails

  private dustOf(nail: Node) {
    return nail.child('灰')!;
  }

  get dustyNails() {
    return this.nails.filter((nail) => this.dustOf(nail).active);
  }

  get canDiyNail() {
    return this.isFiled && !this.dustyNails.length;
  }

  /**
   * Whether nails can be painted and decorated now. If not, the tool that is needed first hops, and dusty nails are
   * marked.
   */
  isReady(): boolean {
    if (!this.canDiyNail) hop(this.thing(this.isFiled ? '毛刷' : '锉刀')!);
    for (const nail of this.dustyNails) highlight(nail, () => this.dustOf(nail).active);
    return this.canDiyNail;
  }

  /**
   * Once the customer's hand is there, the file is due first, then the brush, then all bare nails, and finally the
   * button for the photo.
   */
  override get dueThings() {
    if (!this.hasHand) return super.dueThings;
    if (!this.canDiyNail) return [this.thing(this.isFiled ? '毛刷' : '锉刀')!];
    const { bareNails } = this;
    return bareNails.length ? bareNails : [this.btnComplete];
  }

  /** The guiding hand paints bare nails with the first polish. */
  override moveOf(thing: Node) {
    return super.moveOf(this.nails.includes(thing) ? this.thing('指甲油1')! : thing);
  }

  get bareNails() {
    const covered = this.things.filter(({ state }) => state.tss?.isPutOver).map((thing) => this.nailNear(thing));
    return this.nails.filter((nail) => !nail.child('色')!.active && !covered.includes(nail));
  }

  nailNear(thing: Node): Node | undefined {
    const away = (nail: Node) => {
      const { x, y } = nail.inSpaceOf(thing.parent!);
      return Math.hypot(x - thing.x, y - thing.y);
    };
    const [nearest] = [...this.nails].sort((one, other) => away(one) - away(other));
    return nearest && away(nearest) < thing.width * 1.1 ? nearest : undefined;
  }

  file(nail: Node) {
    this.isFiled = true;
    const dust = this.dustOf(nail);
    if (dust.active) return;
    run(dust, show, set({ scale: 0.4, opacity: 0 }), to(0.25, { scale: 1, opacity: 255 }, sineOut));
    nail.child('糙')!.active = false;
  }

  brush(nail: Node) {
    const dust = this.dustOf(nail);
    if (!dust.active) return;
    dust.active = false;
    if (this.canDiyNail) this.smoothen();
  }

  /** Makes all nails smooth and shiny, even those that the player has not filed. */
  private smoothen() {
    Lite.audio.playAudio('变干净');
    for (const nail of this.nails) {
      nail.child('糙')!.active = false;
      const { scaleX: scale } = nail;
      run(nail, to(0.12, { scale: scale * 1.2 }), to(0.2, { scale }, backOut));
    }
  }

  paint(nail: Node, number: number) {
    const colour = COLOURS[number - 1]!;
    const coat = nail.child('色')!;
    if (coat.active && coat.color === colour) return;
    run(coat, set({ active: true, opacity: 60 }), to(0.25, { opacity: 255 }));
    coat.color = colour;
    // The cat wants the same colour on a claw.
    const claw = this.claws[this.nails.indexOf(nail) - 1];
    if (claw) this.scheduleOnce(() => this.paintClaw(claw, number), 0.6);
  }

  paintClaw(claw: Node, number: number) {
    const colour = COLOURS[number - 1]!;
    if (claw.color === colour) return;
    claw.color = colour;
    run(claw, to(0.1, { scale: 1.3 }), to(0.2, { scale: 1 }, backOut));
  }

  /** Hides the polish of a nail on which a sticker lies. */
  cover(nail: Node) {
    const coat = nail.child('色');
    if (coat) coat.active = false;
  }

  open(jar: Node) {
    const i = Number(jar.name.at(-1)) - 1;
    Lite.audio.playAudio('开罐');
    this.openJars[i]!.active = true;
    run(jar, together(by(0.35, { x: 60, y: 80, angle: -200 }, sineOut), to(0.35, { opacity: 0, scale: 1.2 })), hide);
    this.bringOut(this.jarNode.children.filter(({ name }) => name === `钻${i + 1}`));
  }

  private bringOut(gems: readonly Node[]) {
    for (const node of gems) {
      const item = node.need(Gem);
      node.active = true;
      item.setData({ uuid: '', targetNodeArr: [] });
      item.isPutOver = true;
      run(node, set({ scale: 0 }), to(0.3, { scale: 1 }, backOut));
    }
  }

  // ---- the end

  /** Takes the photo. From now on the level cannot be lost, and the clock is stopped. */
  override endNow() {
    if (!this.secureWin()) return;
    this.each((item) => item.leaveHand());
    // The photo shows all nails on their fingers, without marks.
    for (const nail of this.nails) {
      nail.child('due')?.destroy();
      nail.position = nail.positionAtRest;
      // End only the hop, because the nail may also be changing its size.
      nail.endTasks(({ rest }) => rest !== undefined);
    }
    const photo = (this.photo = photographLevel(this));
    Lite.audio.playAudio('咔嚓');
    const print = showPrint(photo, this.node);
    this.scheduleOnce(() => {
      if (print.isValid) print.destroy();
      this.photoSprite.picture = photo;
      const { countdownTime } = this.cfg;
      this.gameEndLayer.getComponent(OwnResult)!.win(starsFor(Lite.myGame.starCountdownTime, countdownTime));
    }, DEVELOPING_SECONDS);
  }

  /** If the time runs out during the manicure, the photo shows the nails as they are. */
  override onAddTimeGameOver() {
    if (this.hasHand) this.endNow();
    else super.onAddTimeGameOver();
  }

  protected override playEnding(isWin: boolean) {
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    // If the ending shows the reason for a loss, it already includes a pause.
    this.scheduleOnce(() => super.playEnding(isWin), this.reason.wrong ? 0 : 1);
  }
}
