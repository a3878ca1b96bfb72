// Billiards: first everything to its place, then fifteen balls into the pockets, and then the one that the cat has.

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
    /** The white ball, the cat's ball, or another one has fallen into a pocket. */
    gameover?: boolean;
    win?: boolean;
    qiu?: boolean;
    /** The cat's ball is back on the table. */
    suohui?: boolean;
  }
}

/** A white ball slower than this lies still on the lip of a pocket: bad luck alone does not end a game. */
const LIP = 1000;

/** How far away the player stands when the cat is to be seen. */
const FAR = 0.5;

/** The rack: once it lies around the balls it stays. */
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

/** Cushions turn balls back, pockets swallow them. */
export class wall extends EntityLogic {
  /** 1 to 6 are cushions, 7 to 12 pockets. */
  _wallName = 0;

  override onLoad() {
    if (this._wallName > 6) this.node.on(CONTACT, this.swallow, this);
  }

  private swallow({ other, speed }: Touching) {
    const fallen = other.getComponent(ball);
    if (!fallen) return;
    if (fallen._ballName === CUE_BALL && speed < LIP) return fallen.setBall0LinearVec(0, 0);
    fallen.setSensor();
    Lite.audio.playAudio('进袋');
    for (const burst of this.node.children) {
      burst.active = false;
      burst.active = true;
    }
    const { x, y } = this.node.inSpaceOf(other.parent!);
    run(other, to(0.14, { x, y, scale: 0.7 }, sineOut), to(0.1, { scale: 0.4, opacity: 0 }), hide);
    const { uuid } = fallen.data;
    const what = fallen._ballName === CUE_BALL ? 'gameover' : fallen._ballName === CAT_BALL ? 'win' : 'qiu';
    bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { uuid, isAdd: true, node: other, [what]: true });
  }
}

export class levelMap34 extends levelMap {
  /** Cushions and pockets. */
  wall!: Node;
  ballbarItemNode!: Node;
  allInNode!: Node;
  /** The cat, who has one ball of her own. */
  onBtnAnimNode!: Figure;
  inHoleNode!: Node;
  /** What a fallen ball sets off in the middle of the table. */
  burstsNode!: Node;
  /** Says before the first shot what loses. */
  warningNode!: Node;
  /** Shows that two fingers are asked for. */
  pinchNode!: Node;

  override readonly items = [row('jiaojia', level34PutItem), row('', ball, { missGoes: 'home' })];

  /** On the floor around the table nothing is in the way, and the cat takes whatever she is given. */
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
  /** Moves with two fingers since the last one was lifted. */
  private _touches = 0;
  private hasBegun = false;

  private get balls() {
    return this.showItemNode.children.map((node) => node.getComponent(ball)!).filter(Boolean);
  }

  /** Any object ball may lie in any of their places. */
  protected override placesOf(item: Node) {
    if (!item.name.includes('ball')) return super.placesOf(item);
    return this.hideItemNode.children.filter(({ name }) => name.includes('ball'));
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    // It zooms, and so it lies under the scene's own node for maps.
    this.node.parent = Lite.ui.canvas.child('mapNode');
    this.node.on(TOUCH_MOVE, this.onPinch, this);
    this.node.on(TOUCH_END, this.onPinchOver, this);
    this.onBtnAnimNode.on(TOUCH_END, this.onBtnAnim, this);
    this.pinchNode.on(TOUCH_END, this.stepBack, this);
    this.allInNode.on(TOUCH_END, this.onBtnAllIn, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    // It hangs in the bar of the game screen, which stays.
    this.allInNode.destroy();
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this._originScale = this.view.scale;
    this.allInNode.parent = Lite.ui.getUIForm(UIForms.GameForm)?.node.child('btnNode') ?? this.node;
    const later = [this.allInNode, this.ballbarItemNode, this.inHoleNode, this.pinchNode, this.warningNode];
    for (const node of later) node.active = false;
    this.showItemNode.child(`ball${CAT_BALL}`)!.active = false;
    this.ballbarItemNode.getComponent(ballbarItem)!.setNode(this.showItemNode.child('0')!.getComponent(ball)!);
    this.onBtnAnimNode.play('sleep', 0);
    this.showItemNode.active = false;
  }

  /** The things appear once the table stands. */
  override onShowLevelAnim() {
    super.onShowLevelAnim();
    this.scheduleOnce(() => {
      this.showItemNode.set({ active: true, opacity: 0 });
      run(this.showItemNode, to(0.5, { opacity: 255 }));
    }, 1.05);
  }

  /** The time is without end here. */
  override onChangeCountdown() {}

  /**
   * Put away, play, and in the end look for the cat and her ball. A ball that hopped in the game would not come down
   * where it was.
   */
  override get dueThings() {
    if (this._isDoubleFing) return [this.pinchNode, this.onBtnAnimNode];
    if (!this.hasBegun) return super.dueThings.filter((node) => !node.getComponent(ball)?._putOver);
    const isLeft = this.balls.some(
      ({ node, _ballName, _putOver }) => _ballName !== CUE_BALL && _putOver && node.active,
    );
    if (isLeft) return [this.ballbarItemNode];
    const hers = this.thing(`ball${CAT_BALL}`)!;
    return [hers.active ? hers : this.onBtnAnimNode];
  }

  // ---- what the things report

  override onChangeItemNum(data: ItemNumChangeData) {
    if (!this.isPlaying || data.uuid !== this.node.uuid) return;
    if (data.gameover) return this.lose({ isTold: true });
    if (data.win) {
      this.cheer();
      return this.onGameOver(true);
    }
    if (data.suohui) {
      this.allowPinch(false);
      this._stopScale = true;
      this.zoom(this._originScale, 0.5);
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
    run(this.warningNode, show, pop(), wait(4), to(0.3, { scale: 0 }), hide);
  }

  /** A ring runs over the cloth, and stars fly. */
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

  /** All that could be seen are in; the cat knows of one more. */
  private callTheCat() {
    this.allowPinch(true);
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    Lite.audio.playAudio('胜利喵');
  }

  /** From far away the one who had the last ball is seen, too. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.zoom(FAR, 0.7);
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

  /** Whoever has one finger only, or a mouse, taps the sign. */
  private stepBack() {
    if (!this._isDoubleFing) return;
    this.allowPinch(false);
    this.zoom(FAR);
  }

  /** The room around the table comes along. */
  private zoom(scale: number, seconds = 0) {
    const around = (this.bg.scale / this.view.scale) * scale;
    run(this.view, to(seconds, { scale }, sineOut));
    run(this.bg, to(seconds, { scale: around }, sineOut));
  }

  // ---- buttons

  onBtnAnim() {
    if (!this.isPlaying) return;
    this.onBtnAnimNode.play('wave', 1, () => this.onBtnAnimNode.play('idle', 0));
    Lite.audio.playAudio('胜利喵');
    const hers = this.thing(`ball${CAT_BALL}`)!;
    if (hers.active) return;
    // She lets it roll to where a hand can take it.
    const { x, y } = hers;
    hers.set({ ...this.onBtnAnimNode.position, scale: 1.4, active: true });
    run(hers, to(0.4, { x, y, scale: 2.2 }, sineOut), to(0.1, { scale: 2 }));
  }

  onBtnAllIn() {
    GamePlatform.offerVideo(() => this.allIn());
  }

  /** Every ball but the white one finds a pocket by itself. */
  allIn() {
    if (!this.isPlaying) return;
    for (const one of this.balls) if (one.node.active && one._ballName !== CUE_BALL) this.InHole(one);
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
    this.scheduleOnce(() => {
      if (!this.isPlaying) return;
      if (isCats) this.onGameOver(true);
      else bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    }, 1.8);
  }
}
