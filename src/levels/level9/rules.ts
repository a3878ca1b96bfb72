// The player packs ice creams into a freezer. One ice cream is far too expensive. At the end, the player has to throw
// it off the screen. A player who opens it has to pay for it, and loses.

import {
  backOut,
  by,
  type Figure,
  inTurn,
  isMoving,
  type Node,
  run,
  type Sprite,
  sineInOut,
  stop,
  to,
  together,
  turnTo,
  wait,
  world,
} from '../../engine';
import { demonstrate } from '../../gameform/script/guide/pointing';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import type { levelItem } from '../../gameform/script/item/levelItem';
import { inOwnPlace, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needsCount } from '../../gameform/script/item/missing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

/**
 * Ice cream of these kinds fits into every compartment for its kind. It counts only in the compartment with its own
 * name.
 */
const KINDS = ['棒冰', '冰杯'];

/** Scale of loose items. There are many, so they are slightly smaller. */
export const LOOSE = 0.86;

const TAP_SECONDS = 0.15;
/** The player needs this time to read the price. Until then, the second half of a double tap opens nothing. */
const READ_SECONDS = 0.4;

const turn = (angle: number) => by(0.1, { angle });
const WOBBLE = inTurn(turn(5), turn(-10), turn(10), turn(-10), turn(10), turn(-5));
/** The expensive ice cream tries to sneak away. */
const SNEAKS = inTurn(by(0.25, { x: 36, angle: -12 }, sineInOut), by(0.3, { x: -36, angle: 12 }, sineInOut));

export class levelMap9 extends levelMap {
  /** The area in front of the freezer where everything lies at the start. */
  counter!: Node;
  /** Our cat behind the till. */
  keeper!: Figure;
  bill!: Node;
  private taps = 0;
  /** Whether the player has opened the expensive ice cream. */
  private isBought = false;

  override readonly ending: Ending = { ...PLAIN_ENDING, effect: { name: 'ef_ganjing' } };

  override readonly items = [
    row('刺客', levelDropItem, {
      missing: needsCount(),
      missGoes: 'back',
      ground: () => this.counter,
      tapped: (ice) => this.tempt(ice),
      tapTime: TAP_SECONDS,
      isDelicate: true,
    }),
    ...KINDS.map((kind) =>
      row(kind, levelPutItem, {
        counts: inOwnPlace,
        tilts: false,
        loose: { scale: LOOSE },
        isPutOverCanMove: true,
      }).into(kind),
    ),
    row('', levelPutItem, { loose: { scale: LOOSE }, isPutOverCanMove: true }),
  ];

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.taps = 0;
    this.schedule(this.sneak, 2.5);
  }

  /** When only the expensive ice cream is left, it shows where it wants to go. */
  private readonly sneak = () => {
    const ice = this.thing('刺客')!;
    const { isHeld, isPutOver } = ice.state.tss!;
    if (!this.isPlaying || this.itemNumCur < this.itemNumTotal - 1) return;
    if (isMoving(ice) || isHeld || isPutOver) return;
    run(ice, SNEAKS);
    // A point beyond the left edge of the screen.
    const edge = { x: -world.view.width / 2 / this.view.scaleX - 60, y: ice.y + 40 };
    demonstrate(ice, (ice as Sprite).picture!, edge, wait(0), 40);
  };

  /** The first tap only shows the price. */
  private tempt({ node }: levelItem) {
    const tag = node.child('价签')!;
    if (isMoving(tag)) return;
    stop(node);
    if (this.taps++) return this.openUp(node);
    run(node, WOBBLE);
    tag.set({ active: true, scale: 0 });
    run(tag, to(0.3, { scale: 1 }, backOut), wait(READ_SECONDS));
    this.keeper.play('wave', 1, () => this.keeper.play('idle', 0));
  }

  /** The level is lost immediately. The bill appears afterwards. */
  private openUp(ice: Node) {
    if (!this.isPlaying) return;
    this.isBought = true;
    this.lose({ isTold: true });
    Lite.audio.playAudio('开始营业');
    Lite.ui.showToast('-160元，恭喜你打开雪糕刺客！', 2);
    run(ice.child('盖子')!, together(turnTo(0.2, -50), to(0.2, { x: -100, y: -130 })));
    run(this.bill, to(0.4, { y: this.bill.y + 96 }, backOut));
    this.keeper.play('wave', 0);
  }

  /** Delays the ending, so that the player sees the bill first. */
  protected override playEnding(isWin: boolean) {
    if (!this.isBought) return super.playEnding(isWin);
    this.scheduleOnce(() => {
      bus.sendEventImmediately(FrameworkEvent.ONLY_SHOW_TAIL, null);
      super.playEnding(isWin);
    }, 1.7);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.keeper.play('wave', 0);
  }
}
