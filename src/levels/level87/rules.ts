// The player fills a bottle with fruit. Three kinds fall from above, and the cat knocks the oranges in. Shaking the
// bottle makes room.

import {
  by,
  call,
  clock,
  curveTo,
  type Digits,
  type Figure,
  inTurn,
  type Node,
  type Point,
  random,
  repeat,
  run,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  to,
  wait,
} from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap } from '../../gameform/script/level/levelMap';
import { Solid } from '../../gameform/script/physics/Solid';
import { CONTACT, type Touching } from '../../gameform/script/physics/Space';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { BODY, FRUITS, type Fruit, isOnBottle, MOUTH, SLIPPERY, STICKY, THROAT } from './bottle';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities extends Record<(typeof FRUITS)[Fruit]['entity'], FallingFruit> {}
}

const SETTLING_SECONDS = 3;
/** Time for one more shake, if fruit still lies on the mouth of the bottle. */
const CHANCE_SECONDS = 5;
const REGRET_SECONDS = 0.7;

const CORK_COMES_UNITS = 220;
const CORK_PUSH_UNITS = 50;

const SHAKE = repeat(
  2,
  inTurn(by(0.2, { x: -15 }), by(0.2, { x: 30 }), by(0.2, { x: -30 }), by(0.2, { x: 30 }), by(0.2, { x: -15 })),
);

/**
 * During a shake, fruit above the mouth of the bottle moves sideways to the middle of the mouth. Its speed is its
 * distance from the middle times this number.
 */
const LEADS = 5;
/** During a shake, fruit above the mouth of the bottle falls at least this fast. */
const PRESSES = -200;

/** Speed at which fruit is dropped into the bottle. Fast fruit makes way for the next. */
const DROP = -420;

const NECK_LENGTH = MOUTH - THROAT;

const isFalling = (node: Node) => node.getComponent(Solid)!.speed.y < -120;

/** The table. Fruit that touches it beside the bottle is lost. */
const OUTSIDE = 'floordesk';

const BUMPS: [speed: number, sound: string][] = [
  [420, '水果落下'],
  [130, '水果碰'],
];

export class FallingFruit extends EntityLogic<Point> {
  /** The highlight on the fruit. It does not turn when the fruit rolls. */
  light!: Node;

  private get map() {
    return Lite.myGame.map as levelMap87;
  }

  override willShow(place: Point) {
    super.willShow(place);
    this.node.set({ ...place, angle: random() * 360 });
  }

  override onLoad() {
    this.node.on(CONTACT, this.onContact, this);
  }

  override lateUpdate() {
    this.light.angle = -this.node.angle;
  }

  private onContact({ other, speed }: Touching) {
    const sound = BUMPS.find(([from]) => speed > from)?.[1];
    if (sound) this.map.hear(sound);
    // Ignore contacts below the bottle. Fruit that lands hard in the bottle touches the table through the thin bottom.
    const isBeside = Math.abs(this.node.x - this.map.pingziNode.x) > BODY;
    if (other.name === OUTSIDE && isBeside) this.map.fallen(this.node);
  }
}

export class levelMap87 extends levelMap {
  catAnimNode!: Figure;
  /** Its children are the buttons. They are named like their fruit, and each has a counter "num". */
  buttonsNode!: Node;
  /** The mouth of the bottle. */
  kouziNode!: Node;
  /** The back of the bottle, with the solid walls. */
  pingziNode!: Node;
  /** The glass of the bottle, in front of the fruit. */
  glassNode!: Node;
  fruitNode!: Node;
  /** Marks where an orange appears before the cat strikes it. */
  catAppleNode!: Node;
  corkNode!: Node;
  /** The label at the neck of the bottle. */
  tagNode!: Node;

  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    winSounds: ['变干净', '收纳成功'],
    effect: { name: 'ef_ganjing' },
    hops: false,
    // After a loss, nothing slides away, so that the player can see the fruit beside the bottle.
    slides: () => [],
  };

  private left: Record<string, number> = {};
  private isReady = false;
  private isComplete = false;
  /** Whether the player has been reminded to shake the remaining fruit into the bottle. */
  private isWarned = false;
  /** Whether the player has shaken the bottle since the last fruit came. */
  private isShaken = false;
  /** The orange that is on its way to the bottle. */
  private _chengNode: Node | null = null;
  private _isAnim = false;
  private pointer: Node | null = null;
  private heardAt: Record<string, number> = {};

  get isComple() {
    return this.isComplete;
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) {
      for (const node of [this.glassNode, this.tagNode])
        node.on(type, ({ isInterrupted }) => isInterrupted || this.onYaoHuang(), this);
      // Players may also drag the fruit to the bottle, so the end of a drag counts as a tap.
      for (const button of this.buttonsNode.children)
        button.on(type, ({ isInterrupted }) => isInterrupted || this.onBtn(button.name as Fruit), this);
    }
    // After a window, the player again has enough time for the last shake.
    bus.addListener(FrameworkEvent.GAME_TO_START, this, () => this.isWarned && this.decideIn(CHANCE_SECONDS));
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    for (const [name, { count }] of Object.entries(FRUITS)) this.left[name] = count;
    for (const { name } of this.buttonsNode.children) this.showNumber(name);
    this.catAnimNode.play('daiji', 0);
    // Wait until the bottle has slid onto the screen. Before that, the player cannot drop fruit.
    this.scheduleOnce(() => {
      this.isReady = true;
    }, 1.05);
    this.schedule(this.remindToShake, 1.5);
  }

  private showNumber(name: string) {
    (this.buttonsNode.child(`${name}/num`) as Digits).text = `${this.left[name]}`;
  }

  // ---- fruit

  onBtn(name: Fruit) {
    if (!this.isReady || !this.isPlaying) return;
    this.isBegun = true;
    if (this.left[name]! > 0 && !(name === '橙子' && this._chengNode)) {
      Lite.audio.playAudio('水果');
      this.left[name]!--;
      if (name === '橙子') this.onBtnMiao();
      else this.drop(name);
    }
    this.showNumber(name);
    this.judgeSuccc();
  }

  private show(name: Fruit, place: Point) {
    return Lite.entity.showEntity(FRUITS[name].entity, this.fruitNode, place)!.node;
  }

  private drop(name: Fruit) {
    const { x, y } = this.kouziNode;
    // Vary the position: balls exactly above each other would form a tower.
    this.fall(this.show(name, { x: x + (random() - 0.5) * 24, y: y + 100 }));
  }

  private fall(fruit: Node) {
    fruit.getComponent(Solid)!.speed = { x: 0, y: DROP };
    this.isShaken = false;
  }

  /** The cat strikes an orange, which flies in a high curve into the bottle. */
  onBtnMiao() {
    const from = this.catAppleNode.position;
    const mouth = this.kouziNode.position;
    const thing = this.show('橙子', from);
    const body = thing.getComponent(Solid)!;
    body.enabled = false;
    this._chengNode = thing.set({ scale: 0 });
    this.catAnimNode.play('tui');
    run(
      thing,
      to(0.2, { scale: 1 }),
      wait(0.8),
      call(() => Lite.audio.playAudio('踢')),
      curveTo(0.5, from, { x: (from.x + mouth.x) / 2, y: mouth.y + 300 }, mouth),
      call(() => {
        this._chengNode = null;
        body.enabled = true;
        this.fall(thing);
        this.catAnimNode.play('daiji', 0);
      }),
    );
  }

  /** Plays the sound of a contact, unless it has just been played: many fruits touch at the same time. */
  hear(sound: string) {
    const now = clock.play;
    if (now < (this.heardAt[sound] ?? 0) + 0.06) return;
    this.heardAt[sound] = now;
    Lite.audio.playAudio(sound);
  }

  // ---- the bottle

  onYaoHuang() {
    if (!this.isReady || this._isAnim || !this.isPlaying) return;
    this._isAnim = true;
    this.isShaken = true;
    if (this.isComplete && this.outside.length) {
      this.isWarned = false;
      this.decideIn(SETTLING_SECONDS);
    }
    Lite.audio.playAudio('摇瓶子');
    this.setGrip(SLIPPERY);
    run(this.glassNode, SHAKE);
    run(
      this.pingziNode,
      SHAKE,
      call(() => {
        this._isAnim = false;
        this.setGrip(STICKY);
        if (this.corkNode.active) this.pushCork();
      }),
    );
  }

  /** During a shake, fruit above the mouth is led into the bottle, so that none is thrown out. */
  override lateUpdate() {
    if (!this._isAnim) return;
    for (const node of this.outside) {
      const body = node.getComponent(Solid)!;
      if (body.enabled) body.speed = { x: (this.kouziNode.x - node.x) * LEADS, y: Math.min(body.speed.y, PRESSES) };
    }
  }

  private setGrip(grip: number) {
    for (const node of this.fruitNode.children) node.getComponent(Solid)!.setGrip(grip);
  }

  /**
   * Whether the player has to shake the bottle before the next fruit. A second shake hardly makes more room, so it is only
   * needed if fruit still lies above the mouth.
   */
  private get isFull() {
    const { y } = this.kouziNode;
    const resting = this.fruitNode.children.filter((node) => node.getComponent(Solid)!.isSolid && !isFalling(node));
    return resting.some((fruit) => (this.isShaken ? fruit.y > y : fruit.y + fruit.height / 2 > y - NECK_LENGTH));
  }

  /** The next kind of fruit, if there is room for it. */
  override get dueThings() {
    return this.isFull ? [] : this.buttonsNode.children.filter(({ name }) => this.left[name]! > 0).slice(0, 1);
  }

  /** Swings the label and shows a hand that taps the bottle, if the bottle is full. */
  private readonly remindToShake = () => {
    const isDue = this.isFull && !this._isAnim && this.isPlaying;
    if (!isDue && this.pointer?.isValid) this.pointer.destroy();
    if (!isDue) return;
    if (!this.pointer?.isValid) this.pointer = pointAt(this.glassNode, TAPS);
    run(this.tagNode, ...[24, -18, 14, -8, 0].map((angle) => to(0.14, { angle }, sineInOut)));
    run(this.glassNode, ...[-5, 10, -10, 5].map((x) => by(0.07, { x })));
  };

  // ---- the end

  /** The last fruit may still be falling into the bottle. */
  protected override get isUnderWay() {
    return super.isUnderWay || (this.isComplete && !this.isWarned);
  }

  /** While the last fruit settles, the level may already be won. */
  override get sellsHints() {
    return super.sellsHints && (!this.isComplete || this.isWarned);
  }

  /** A player who leaves while the last fruit settles keeps the win, if all fruit is in the bottle by then. */
  override leave() {
    const { x, y } = this.pingziNode;
    const isInside = this.fruitNode.children.every((fruit) => isOnBottle(fruit.x - x, fruit.y - y));
    if (this.isComplete && !this.outside.length && isInside) this.secureWin();
    return super.leave();
  }

  judgeSuccc() {
    if (this.isComplete || Object.values(this.left).some((count) => count > 0)) return;
    this.isComplete = true;
    this.decideIn(SETTLING_SECONDS);
  }

  private decideIn(seconds: number) {
    this.unschedule(this.cork);
    this.scheduleOnce(this.cork, seconds);
  }

  /** The fruit above the mouth of the bottle. */
  private get outside() {
    const { y } = this.kouziNode;
    return this.fruitNode.children.filter((node) => node.y > y);
  }

  /**
   * Wins if all fruit is in the bottle. Otherwise reminds the player to shake once more, and checks again later. If the
   * player has not shaken the bottle by then, the level is lost.
   */
  private readonly cork = () => {
    if (!this.isPlaying) return;
    const { outside } = this;
    if (!outside.length) return this.onGameOver(true);
    if (this._isAnim) return this.decideIn(SETTLING_SECONDS);
    if (!this.isWarned) {
      this.isWarned = true;
      this.remindToShake();
      return this.decideIn(CHANCE_SECONDS);
    }
    this.fallen(outside[0]!);
  };

  /** Pushes the cork into the neck, together with fruit that sticks out. The bottle must not be moving. */
  private pushCork() {
    this.setGrip(SLIPPERY);
    const knock = inTurn(by(0.1, { y: 24 }), by(0.1, { y: -24 - CORK_PUSH_UNITS / 2 }));
    run(this.corkNode, by(0.35, { y: CORK_PUSH_UNITS - CORK_COMES_UNITS }, sineInOut), knock, knock);
  }

  /** Loses the level, after a moment in which the player can see the lost fruit. */
  fallen(wrong: Node) {
    if (!this.isPlaying) return;
    this.reason = { wrong, right: this.tagNode };
    Lite.audio.playAudio('喵');
    this.onGameState({ gameover: true });
  }

  onGameState({ gameover }: { gameover?: boolean }) {
    if (gameover) this.loseIn(REGRET_SECONDS);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.corkNode.active = true;
    this.corkNode.y += CORK_COMES_UNITS;
    if (!this._isAnim) this.pushCork();
    stop(this.catAnimNode);
    this.catAnimNode.play('newAnimation', 1, () => this.catAnimNode.play('daiji', 0));
  }
}
