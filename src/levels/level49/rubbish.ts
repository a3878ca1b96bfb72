// The rubbish in the fridge. The player puts the bin into its place, and then throws the rubbish into it. Moving the
// bin off the tray during any other step is a mistake.

import { call, hide, inTurn, meet, type Node, run, type Touch, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import type { LevelItemData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import type { levelMap49 } from './rules';

/** Rubbish falls into the bin if it is dropped closer than this to the middle of the bin. */
const REACH = 140;
const GULP = inTurn(to(0.1, { scaleX: 1.15, scaleY: 0.85 }), to(0.14, { scaleX: 1, scaleY: 1 }));

const isDue = (map: levelMap49) => map.isAt('扔垃圾');

export class Bin extends levelPutItem<levelMap49> {
  override inHand = { scale: 1 };
  override hits = closerThan(100);

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (!isDue(this.map)) this.map.correct(this.node);
  }

  override onHoming() {
    if (isDue(this.map)) return super.onHoming();
    if (!meet(this.node, this.map.thing('盘')!)) bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
    this.goHome();
    return false;
  }
}

export class Rubbish extends levelItem<levelMap49, Pick<LevelItemData, 'uuid'> & { bin: Node }> {
  protected override canMove() {
    return !this.isPutOver;
  }

  override get destination() {
    return this.data.bin.inSpaceOf(this.node.parent!);
  }

  /** Highlights a door or the bin if the player has to deal with it first. */
  override onTouchStart(touch: Touch) {
    // Check this first: picking up the item moves it out of the fridge, where `dueThings` looks for rubbish.
    const isFirst = this.map.dueThings.includes(this.node);
    super.onTouchStart(touch);
    if (!isFirst) this.map.correct(this.node);
  }

  protected override dropped() {
    const { node } = this;
    const { bin } = this.data;
    const isBinThere = bin.state.tss!.isPutOver;
    const { x, y } = bin.inSpaceOf(node.parent!);
    if (!isDue(this.map) || !isBinThere || Math.hypot(x - node.x, y - node.y) >= REACH) {
      this.goBack();
      return;
    }
    this.isPutOver = true;
    Lite.audio.playAudio('物品吸附音效');
    run(bin, GULP);
    run(
      node,
      to(0.2, { x, y: y + 40, scale: 0.4 }),
      hide,
      call(() => this.report(true)),
    );
  }
}
