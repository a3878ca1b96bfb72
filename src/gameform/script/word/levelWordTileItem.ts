// A tile with a word. A tap adds it to the end of the sentence, another tap takes it back.

import { backOut, inTurn, Layout, type Node, run, set, sineOut, stop, type Touch, to } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { levelItem } from '../item/levelItem';
import type { LevelItemData } from '../records';

/** A tile with two words changes to the second one after it was held for this long. */
export const TURNS_SECONDS = 3;

export class levelWordTileItem extends levelItem {
  /** The sentence. Its layout lines up the tiles in their order. */
  wordLayout!: Node;
  /** Returns true while tiles ignore touches, for example while the sentence is judged. */
  rests?: () => boolean;
  /**
   * The second word of the tile: it appears after the tile was held for long enough. Each of the two words is a child
   * node.
   */
  pun?: string;
  /** The word that the tile shows now. */
  myname = '';
  /** Stops the trembling of a held tile. */
  private cool?: () => void;
  /** True if the current touch has changed the word. */
  private hasTurned = false;

  override setData(data: LevelItemData) {
    super.setData(data);
    this.say(this.node.name);
  }

  protected override canMove() {
    return !this.rests?.();
  }

  override onTouchStart(_touch: Touch) {
    this.map.isBegun = true;
    this.hasTurned = false;
    Lite.audio.playAudio('拖动音效');
    const { pun } = this;
    if (!pun || this.myname === pun) return;
    this.letBe();
    this.scheduleOnce(this.turn, TURNS_SECONDS);
    this.ripen(TURNS_SECONDS);
    // The tile trembles more and more, to announce the change.
    const tremble = Array.from({ length: 24 }, (_, i) => to(TURNS_SECONDS / 24, { angle: (i % 2 ? -1 : 1) * (i / 4) }));
    this.cool = run(this.node, inTurn(...tremble));
  }

  /** Tiles do not follow the finger. */
  override onTouchMove(_touch: Touch) {}

  override onTouchEnd(touch: Touch) {
    this.letBe();
    if (touch.isInterrupted || !this.canMove()) return;
    if (this.isPutOver) this.takeOut();
    // If this touch has changed the word, the tile does not join the sentence yet. So the player sees the new word. The
    // next tap adds the tile to the sentence. Only the last remaining tile joins immediately.
    else if (!this.hasTurned || this.isLast) this.addLayout();
  }

  private get isLast() {
    return this.map.things.every((thing) => thing === this.node || thing.state.tss?.isPutOver);
  }

  override leaveHand() {
    this.letBe();
    this.letGo();
  }

  /** Nothing to do: the tile has not moved. */
  protected override goBack() {}

  private readonly turn = () => {
    this.letBe();
    this.hasTurned = true;
    this.say(this.pun!);
    Lite.audio.playAudio('物品吸附音效');
    run(this.node, to(0.08, { scale: 1.2 }), to(0.2, { scale: 1 }, backOut));
  };

  private letBe() {
    this.unschedule(this.turn);
    this.cool?.();
    this.cool = undefined;
    this.unschedule(this.showWord);
    this.showWord();
    this.node.angle = this.isPutOver ? 0 : this.initAngle;
  }

  /** Briefly shows that the tile has a second word. */
  hint(seconds = 0.5) {
    if (this.myname === this.pun) return;
    this.ripen(seconds);
    this.scheduleOnce(this.showWord, seconds + 0.5);
  }

  /** Fades in the second word of the tile (`pun`). */
  private ripen(seconds: number) {
    const other = this.node.child(this.pun!)!;
    stop(other);
    run(other, set({ active: true, opacity: 0 }), to(seconds, { opacity: 255 }));
  }

  private say(word: string) {
    this.myname = word;
    this.showWord();
  }

  private readonly showWord = () => {
    if (!this.pun) return;
    for (const child of this.node.children) {
      stop(child);
      child.set({ active: child.name === this.myname, opacity: 255 });
    }
  };

  private addLayout() {
    const { node } = this;
    const { wordLayout } = this;
    stop(node);
    node.set({ scale: 1, angle: 0 });
    node.moveInto(wordLayout);
    wordLayout.getComponent(Layout)!.arrange();
    this.isPutOver = true;
    Lite.audio.playAudio('物品吸附音效');
    this.report(true);
  }

  private takeOut() {
    this.isPutOver = false;
    this.node.moveInto(this.parentNode!);
    this.goHome();
    this.report(false);
  }

  /** Moves the tile back to its first position after a wrong sentence. */
  resetPos() {
    const from = this.node.toWorld();
    stop(this.node);
    this.node.scale = 1;
    this.takeOut();
    const { node, initPos } = this;
    node.position = node.parent!.toLocal(from);
    run(node, to(0.35, initPos, sineOut));
  }
}
