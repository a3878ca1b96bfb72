// The player tidies a billiard table, then pots fifteen balls, and finally one more ball that the cat has kept.

import {
  call,
  type Figure,
  hide,
  type Node,
  pop,
  random,
  run,
  show,
  sineOut,
  stop,
  TOUCH_END,
  TOUCH_MOVE,
  type Touch,
  to,
  wait,
} from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelNow } from '../../gameform/script/level/Level';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { CONTACT, type Touching } from '../../gameform/script/physics/Space';
import type { ItemNumChangeData, LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { UIForms } from '../../script/config/UIForms';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { GamePlatform } from '../../script/platform/GamePlatform';
import { ball, CAT_BALL, CUE_BALL } from './ball';
import { ballbarItem } from './cue';

declare module '../../gameform/script/records' {
  interface ItemNumChangeData {
    /** Whether the white ball has fallen into a pocket. */
    gameover?: boolean;
    /** Whether the cat's ball has fallen into a pocket. */
    win?: boolean;
    /** Whether one of the other balls has fallen into a pocket. */
    qiu?: boolean;
    /** Whether the player has put the cat's ball back on the table. */
    suohui?: boolean;
  }
}

/** If the white ball is slower than this at a pocket, it stops at the edge. So bad luck alone does not end the game. */
const LIP = 1000;

/** Scale of the level when it is zoomed out to show the cat. */
const FAR = 0.5;

/** The rack. While the player holds it, it already has the angle of its place. */
export class level34PutItem extends levelPutItem {
  override tilts = false;

  override onAreaAngle() {}

  protected override pickUp() {
    super.pickUp();
    this.node.angle = 90;
  }

  protected override miss() {
    this.node.angle = this.initAngle;
  }
}

/** A cushion, which reflects balls, or a pocket, into which they fall. */
export class wall extends EntityLogic {
  /** 1 to 6 are cushions, 7 to 12 pockets. */
  _wallName = 0;

  override onLoad() {
    this.node.on(CONTACT, this._wallName > 6 ? this.swallow : this.reflect, this);
  }

  private reflect({ other }: Touching) {
    const reflected = other.getComponent(ball);
    if (reflected) reflected.hasBounced = true;
  }

  private swallow({ other, speed }: Touching) {
    const fallen = other.getComponent(ball);
    if (!fallen) return;
    // After a cushion, the white ball also stops there, because the aiming line does not show that part of its way.
    if (fallen._ballName === CUE_BALL && (speed < LIP || fallen.hasBounced)) return fallen.setBall0LinearVec(0, 0);
    fallen.setSensor();
    Lite.audio.playAudio('进袋');
    for (const burst of this.node.children) {
      burst.active = false;
      burst.active = true;
    }
    const { x, y } = this.node.inSpaceOf(other.parent!);
    run(other, to(0.14, { x, y, scale: 0.7 }, sineOut), to(0.1, { scale: 0.4, opacity: 0 }), hide);
    const { uuid } = fallen.data;
    if (fallen._ballName === CUE_BALL) levelNow().reason = { wrong: this.node };
    const what = fallen._ballName === CUE_BALL ? 'gameover' : fallen._ballName === CAT_BALL ? 'win' : 'qiu';
    bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { uuid, isAdd: true, node: other, [what]: true });
  }
}

export class levelMap34 extends levelMap {
  /** Cushions and pockets. */
  wall!: Node;
  ballbarItemNode!: Node;
  allInNode!: Node;
  /** The cat, which has one of the balls. */
  onBtnAnimNode!: Figure;
  inHoleNode!: Node;
  /** The effects in the middle of the table when a ball has fallen into a pocket. */
  burstsNode!: Node;
  /** Explains which balls have to be potted. */
  warningNode!: Node;
  /** Asks for a pinch with two fingers. */
  pinchNode!: Node;

  override readonly items = [row('jiaojia', level34PutItem), row('', ball, { missGoes: 'home' })];

  /** Litter is thrown away when it is dropped beside the table or on the cat. */
  override readonly litter = { clears: () => this.view.child('zhuozi')!, eater: () => this.onBtnAnimNode };

  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    slides: (map) => [...PLAIN_ENDING.slides(map), this.view.child('球杆架')],
  };

  _qiuNum = 0;
  readonly _qiuTotal = 15;
  _isDoubleFing = false;
  _stopScale = false;
  _originScale = 1;
  /** Number of moves with two fingers since a finger was last lifted. */
  private _touches = 0;
  private hasBegun = false;
  /** Whether the level is zoomed out. */
  private isFar = false;

  private get balls() {
    return this.showItemNode.children.map((node) => node.getComponent(ball)!).filter(Boolean);
  }

  /** A numbered ball may lie in the place of any other numbered ball. */
  protected override placesOf(item: Node) {
    if (!item.name.includes('ball')) return super.placesOf(item);
    return this.hideItemNode.children.filter(({ name }) => name.includes('ball'));
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    // The player can zoom this map, so it is a child of the canvas node for maps, not of the game screen.
    this.node.parent = Lite.ui.canvas.child('mapNode');
    this.node.on(TOUCH_MOVE, this.onPinch, this);
    this.node.on(TOUCH_END, this.onPinchOver, this);
    this.onBtnAnimNode.on(TOUCH_END, this.onBtnAnim, this);
    this.pinchNode.on(TOUCH_END, this.stepBack, this);
    this.allInNode.on(TOUCH_END, this.onBtnAllIn, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    // `onShow` has moved this button into the game screen, which stays open after the level.
    this.allInNode.destroy();
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.allInNode.parent = Lite.ui.getUIForm(UIForms.GameForm)?.node.child('btnNode') ?? this.node;
    const later = [this.allInNode, this.ballbarItemNode, this.inHoleNode, this.pinchNode, this.warningNode];
    for (const node of later) node.active = false;
    this.showItemNode.child(`ball${CAT_BALL}`)!.active = false;
    this.ballbarItemNode.getComponent(ballbarItem)!.setNode(this.showItemNode.child('0')!.getComponent(ball)!);
    this.onBtnAnimNode.play('sleep', 0);
    this.showItemNode.active = false;
  }

  override scaleView() {
    super.scaleView();
    this._originScale = this.view.scale;
    if (this.isFar) this.zoom(true);
  }

  /** The items appear when the table has come in. */
  override onShowLevelAnim() {
    super.onShowLevelAnim();
    this.scheduleOnce(() => {
      this.showItemNode.set({ active: true, opacity: 0 });
      run(this.showItemNode, to(0.5, { opacity: 255 }));
    }, 1.05);
  }

  /** This level has no time limit. */
  override onChangeCountdown() {}

  /**
   * First the items that have to be put away, then the cue, and finally the cat and its ball. Balls in play are never
   * due, because a hop would move them.
   */
  override get dueThings() {
    if (this._isDoubleFing) return [this.pinchNode, this.onBtnAnimNode];
    if (!this.hasBegun) return super.dueThings.filter((node) => !node.getComponent(ball)?._putOver);
    if (this.balls.some((one) => one.isLeft && one._putOver)) return [this.ballbarItemNode];
    const hers = this.thing(`ball${CAT_BALL}`)!;
    return [hers.active ? hers : this.onBtnAnimNode];
  }

  // ---- reports of the items

  override onChangeItemNum(data: ItemNumChangeData) {
    if (!this.isPlaying || data.uuid !== this.node.uuid) return;
    if (data.gameover) {
      // Another ball may have fallen just before. Now "好球！" and the way to the cat would contradict the loss.
      this.inHoleNode.active = false;
      this.allowPinch(false);
      // The sign must not cover the ring around the pocket.
      if (data.node!.y > 0) this.warningNode.y *= -1;
      this.warn();
      return this.lose({ isTold: true });
    }
    if (data.win) {
      this.cheer();
      return this.onGameOver(true);
    }
    if (data.suohui) {
      this.allowPinch(false);
      this._stopScale = true;
      this.zoom(false, 0.5);
      // A sitting cat would hide a pocket.
      this.onBtnAnimNode.play('sleep', 0);
      if (this._qiuNum === this._qiuTotal) this.callTheCat();
    } else if (data.qiu) {
      this._qiuNum++;
      this.cheer();
      if (this._qiuNum === this._qiuTotal) this.callTheCat();
    } else {
      this.itemNumCur += data.isAdd ? 1 : -1;
      if (this.itemNumCur === this.itemNumTotal && !this.hasBegun) this.begin();
    }
  }

  private begin() {
    this.hasBegun = true;
    for (const one of this.balls) if (one._ballName !== CAT_BALL) one.setSensor(false);
    run(this.showItemNode.child('jiaojia')!, wait(0.3), to(0.35, { scale: 1.3, opacity: 0 }, sineOut), hide);
    this.ballbarItemNode.active = this.allInNode.active = true;
    run(this.allInNode, pop());
    this.warn(4);
  }

  /** Shows for some seconds which balls have to be potted, and that the white one must not fall. */
  warn(seconds = 2) {
    stop(this.warningNode);
    run(this.warningNode, show, pop(), wait(seconds), to(0.3, { scale: 0 }), hide);
  }

  /** Celebrates a potted ball with a ring, stars and the words "好球！" ("good shot"). */
  private cheer() {
    const { inHoleNode, burstsNode } = this;
    for (const burst of burstsNode.children) {
      burst.active = false;
      burst.active = true;
    }
    stop(inHoleNode);
    inHoleNode.active = true;
    run(inHoleNode, pop(0.15, 0.08), wait(0.57), hide);
  }

  /** After all balls on the table have been potted, the cat reminds the player that it has one more. */
  private callTheCat() {
    this.allowPinch(true);
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    Lite.audio.playAudio('胜利喵');
  }

  /** Zooms out, so that the cat is visible. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.zoom(true, 0.7);
    this.onBtnAnimNode.play('cheer', 0);
  }

  // ---- two fingers

  private allowPinch(isAllowed: boolean) {
    this._isDoubleFing = isAllowed && !this._stopScale;
    this.pinchNode.active = this._isDoubleFing;
  }

  private onPinch(touch: Touch) {
    if (this._isDoubleFing && touch.count > 1) this._touches++;
  }

  private onPinchOver() {
    if (this._touches > 1) this.stepBack();
    this._touches = 0;
  }

  /** Zooms out to show the cat. Called after a pinch, or after a tap on `pinchNode`, which also works with a mouse. */
  private stepBack() {
    if (!this._isDoubleFing) return;
    this.allowPinch(false);
    this.zoom(true);
  }

  /** Zooms the level and the room around the table out or in. */
  private zoom(isFar: boolean, seconds = 0) {
    this.isFar = isFar;
    const scale = isFar ? FAR : this._originScale;
    const around = (this.bg.scale / this.view.scale) * scale;
    run(this.view, to(seconds, { scale }, sineOut));
    run(this.bg, to(seconds, { scale: around }, sineOut));
  }

  // ---- buttons

  onBtnAnim() {
    if (!this.isPlaying) return;
    // Sitting up, the cat would hide a pocket of the near table.
    this.onBtnAnimNode.play('wave', 1, () => this.onBtnAnimNode.play(this.isFar ? 'idle' : 'sleep', 0));
    Lite.audio.playAudio('胜利喵');
    const hers = this.thing(`ball${CAT_BALL}`)!;
    if (hers.active) return;
    // The cat rolls its ball to where the player can take it.
    const { x, y } = hers;
    hers.set({ ...this.onBtnAnimNode.position, scale: 1.4, active: true });
    run(hers, to(0.4, { x, y, scale: 2.2 }, sineOut), to(0.1, { scale: 2 }));
  }

  onBtnAllIn() {
    if (this.balls.some((one) => one.isLeft)) GamePlatform.offerVideo(() => this.allIn());
    else this.showDue('hop');
  }

  /** Pots all balls except the white one, which stops: if it fell now, the video would have been for nothing. */
  allIn() {
    if (!this.isPlaying) return;
    // A hand may still point at the cue.
    this.guide.lower();
    this.thing('0')!.getComponent(ball)!.setBall0LinearVec(0, 0);
    for (const one of this.balls) if (one.isLeft) this.InHole(one);
  }

  private InHole(one: ball) {
    const pocket = this.wall.child(`${7 + Math.floor(random() * 6)}`)!;
    const isCats = one._ballName === CAT_BALL;
    one._putOver = true;
    one.setSensor();
    this.allowPinch(!isCats);
    run(
      one.node,
      to(1, pocket.inSpaceOf(this.showItemNode), sineOut),
      call(() => {
        Lite.audio.playAudio('进袋');
        this.cheer();
      }),
      hide,
    );
    if (isCats) return this.winIn(1.8);
    this.scheduleOnce(() => this.isPlaying && bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null), 1.8);
  }
}
