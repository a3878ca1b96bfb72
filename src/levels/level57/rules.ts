// The player marks the pauses in three sentences, and hands in the paper.

import {
  backOut,
  distance,
  inTurn,
  type Node,
  overlap,
  pop,
  run,
  set,
  sineOut,
  stop,
  TOUCH_START,
  tintTo,
  to,
  wait,
} from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { Reason } from '../../gameform/script/level/reason';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { ANSWERS } from './texts';

const VERDICT_SECONDS = 1;
/** The tint of a painting until the player has given the right answer. */
const FAINT = 0xc4a68c;
/** How far the paw comes down to stamp the paper. */
const ABOVE = 640;

export class level57Pausing extends levelPutItem<levelMap57> {
  override putScale = 0.86;
  override missGoes = 'home' as const;
  override isPutOverCanMove = true;
  /** The hit test uses half the size of the mark. */
  override hits = (mark: Node, gap: Node) => {
    const half = { width: mark.width / 2, height: mark.height / 2 };
    return overlap(mark, half, gap.inSpaceOf(mark.parent!), gap);
  };

  protected override canMove() {
    return super.canMove() && !this.map.isHandedIn;
  }

  /** Prefers the nearest gap, because gaps are close to each other. */
  override onHoming() {
    this.data.targetNodeArr.sort((a, b) => distance(a, this.node) - distance(b, this.node));
    return super.onHoming();
  }

  protected override placed() {
    super.placed();
    this.map.onAdd();
  }

  /**
   * Takes a held mark out of the hand, because the paper is handed in. The mark counts if it is over one of these gaps.
   * Otherwise, it goes back to where it was.
   */
  settleIn(gaps: Node[]) {
    if (!this.isHeld) return;
    const from = this.node.toWorld();
    this.leaveHand();
    const gap = gaps.find((one) => !one.state.lock && this.hits(this.node, one));
    if (gap) this.put(gap);
    else this.goBack();
    this.settle(from);
  }

  /** Moves the punctuation mark back into the dish, and sets the gaps into which it fits. */
  lay(targetNodeArr: Node[]) {
    this.leaveHand();
    stop(this.node);
    this.goHome();
    this.node.set({ scale: 1, zIndex: this.initZindex });
    this.setData({ uuid: '', targetNodeArr });
  }
}

export class levelMap57 extends levelMap {
  /** The sentences. */
  titles!: Node[];
  /** The gaps of each sentence. */
  gaps!: Node[][];
  tips!: Node;
  btnPapers!: Node;
  btnRest!: Node;
  /** The paw print that appears on the paper after a right answer. */
  win!: Node;
  /** The scratches that appear on the paper after a wrong answer. */
  fail!: Node;
  /** The cat's arm, which stamps the paw print or the scratches onto the paper. */
  arm!: Node;
  /** The number of the current sentence, from 1. */
  curType = 1;
  isHandedIn = false;
  private armAt = 0;

  override readonly ending = { ...CARE_ENDING, visitor: -60 };
  override readonly items = [row('', level57Pausing)];

  override onLoad() {
    this.armAt = this.arm.y;
    this.btnPapers.on(TOUCH_START, this.onPapers, this);
    this.btnRest.on(TOUCH_START, this.onRest, this);
  }

  protected override get total() {
    return this.titles.length;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.arm.active = false;
    this.onSetTitle();
  }

  private get marks() {
    return this.things.map((thing) => thing.getComponent(level57Pausing)!);
  }

  /** A painting of what the sentence means. It gets its colours after the right answer. */
  private get painting() {
    return this.titles[this.curType - 1]!.child('painting')!;
  }

  private onSetTitle() {
    const gaps = this.gaps[this.curType - 1]!;
    this.isHandedIn = false;
    this.titles.forEach((title, i) => {
      title.active = i === this.curType - 1;
    });
    for (const node of [this.win, this.fail]) node.active = false;
    for (const button of [this.btnPapers, this.btnRest]) button.active = true;
    this.painting.set({ color: FAINT, opacity: 165 });
    this.marks.forEach((mark, i) => {
      mark.lay([...gaps]);
      mark.node.active = i < gaps.length;
    });
  }

  /** Hides the instructions after the first mark. */
  onAdd() {
    this.tips.active = false;
  }

  private onRest() {
    if (!this.isPlaying || this.isHandedIn) return;
    this.onSetTitle();
  }

  private get answer() {
    return ANSWERS[this.curType - 1]!;
  }

  /** The numbers of the gaps that hold a mark, counted from 1. */
  private get filled() {
    return this.gaps[this.curType - 1]!.flatMap(({ state }, i) => (state.lock ? [i + 1] : []));
  }

  private get isRight() {
    return this.filled.join() === this.answer.join();
  }

  /** The gaps of the current sentence that must contain a mark. */
  private get rightGaps() {
    return this.answer.map((number) => this.gaps[this.curType - 1]![number - 1]!);
  }

  /**
   * Returns the marks in the dish. If the sentence has enough marks, returns those in wrong gaps. If there are none,
   * returns the button that hands in the paper.
   */
  override get dueThings() {
    if (this.isHandedIn) return [];
    if (this.isRight) return [this.btnPapers];
    const { rightGaps } = this;
    const isFull = this.filled.length >= this.answer.length;
    const isDue = ({ mUnlockNode: gap }: level57Pausing) => (gap ? isFull && !rightGaps.includes(gap) : !isFull);
    return this.marks.filter((mark) => mark.node.active && isDue(mark)).map(({ node }) => node);
  }

  /** The guiding hand never shows where a mark belongs, because that would be the answer. */
  override showsItself() {
    return true;
  }

  private onPapers() {
    if (!this.isPlaying || this.isHandedIn) return;
    // An empty paper is never handed in: the tap was meant for the last sentence, or a thumb rests on the button. The
    // player may go on with a mark that is in the hand.
    if (!this.filled.length) return this.showDue('hop');
    for (const mark of this.marks) mark.settleIn(this.rightGaps);
    this.isHandedIn = true;
    for (const button of [this.btnPapers, this.btnRest]) button.active = false;
    if (this.isRight) this.pass();
    else this.refuse();
  }

  private pass() {
    this.stamp(this.win);
    run(this.painting, wait(0.2), tintTo(0.35, 0xffffff));
    run(this.painting, wait(0.2), to(0.35, { opacity: 255 }), pop(0.14, 0.06));
    Lite.audio.playAudio('盖章');
    this.curType++;
    this.itemNumCur++;
    if (this.itemNumCur === this.itemNumTotal) this.winIn(VERDICT_SECONDS);
    else this.scheduleOnce(() => this.turnPage(), VERDICT_SECONDS);
  }

  private refuse() {
    this.reason = this.misread;
    for (const gap of Object.values(this.reason)) if (gap) gap.active = true;
    this.stamp(this.fail);
    Lite.audio.playAudio('抓');
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
    this.loseIn(VERDICT_SECONDS, { isMistake: true });
  }

  /** The first gap with a wrong mark, and the first gap in which a mark is missing. */
  private get misread(): Reason {
    const gaps = this.gaps[this.curType - 1]!;
    const isMisread = (isFilled: boolean) => (gap: Node, i: number) =>
      Boolean(gap.state.lock) === isFilled && this.answer.includes(i + 1) !== isFilled;
    return { wrong: gaps.find(isMisread(true)), right: gaps.find(isMisread(false)) };
  }

  private turnPage() {
    if (!this.isPlaying) return;
    this.onSetTitle();
    Lite.audio.playAudio('翻卷');
    run(this.titles[this.curType - 1]!, set({ opacity: 0, x: 60 }), to(0.3, { opacity: 255, x: 0 }, sineOut));
  }

  /** The paw comes down and leaves its verdict: a print or scratches. */
  private stamp(print: Node) {
    const { arm, armAt } = this;
    stop(arm);
    run(
      arm,
      set({ active: true, y: armAt + ABOVE }),
      to(0.14, { y: armAt }),
      wait(0.12),
      to(0.3, { y: armAt + ABOVE }),
      set({ active: false }),
    );
    run(print, wait(0.14), inTurn(set({ active: true, scale: 1.3 }), to(0.15, { scale: 1 }, backOut)));
  }

  /** Removes the marks that were not needed. */
  protected override ended(isWin: boolean) {
    if (isWin) for (const { node, isPutOver } of this.marks) node.active &&= isPutOver;
  }
}
