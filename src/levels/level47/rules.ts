// The player controls a fish on a chopping board. For two minutes, the fish has to change lanes and jump to escape the
// torches and the knife of a hungry cat.

import {
  backOut,
  by,
  call,
  clock,
  type Digits,
  draw,
  type Figure,
  forever,
  hide,
  inTurn,
  type Label,
  type Node,
  repeat,
  run,
  type Sprite,
  set,
  show,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { OwnResult } from '../../gameform/script/quiz/OwnResult';
import { QuizMap } from '../../gameform/script/quiz/QuizMap';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LANES, RAISED, REACH } from './lanes';

const LIVES = 3;
const SECONDS = 120;

const ROLL_SECONDS = 0.2;
/** The knife hits 0.8 seconds after it has come out over the lanes. A fish that jumps as soon as it comes out is safe. */
const JUMP_SECONDS = 0.95;
const FLASH_SECONDS = 0.5;
/** After the video, nothing hurts the fish for this time: the player has to look first. */
const SAFE_SECONDS = 1.5;

/** A finger that slips by less than this still taps: on a phone, this is about 2.5 mm. */
const TAP_UNITS = 30;
/** Shorter swipes do not move the fish up, and a finger that leaves a button by less has only slipped off. */
const SWIPE_UNITS = 50;

/**
 * The chances, in percent, that a planned danger really comes. Each row begins with the second of the game from which
 * it applies. The chance of a flame and the chance of a knife follow. The first row that applies counts.
 */
const CHANCES = [
  [40, 100, 100],
  [30, 90, 95],
  [20, 70, 70],
  [0, 50, 50],
] as const;

export const chancesAt = (second: number) => {
  const [, fire, knife] = CHANCES.find(([from]) => second >= from)!;
  return { fire, knife };
};

const KNIFE = 3;

type Button = 'up' | 'down' | 'jump';

/**
 * Returns the order of the dangers. The flames come from the lowest lane up. `slot` is the knife's turn, from 0 to 3.
 */
export function turnsWith(slot: number) {
  const turns = [0, 1, 2];
  turns.splice(slot, 0, KNIFE);
  return turns;
}

/** The fish gasps. */
const GASP = forever(inTurn(to(0.45, { scaleX: 1.04, scaleY: 0.95 }, sineInOut), to(0.45, { scale: 1 }, sineInOut)));

/** Returns the age that the fish reaches, by the number of lives that it has lost. */
export function yearsFor(lost: number) {
  if (lost < 2) return 100 - lost;
  return lost === 2 ? 90 + draw(9) : 1 + draw(89);
}

export class levelMap47 extends QuizMap {
  /** The parent of the markers for the lives. Each marker's child "live" is visible while the fish has that life. */
  lifeNode!: Node;
  gameEndLayer!: Node;
  layer_panel!: Node;
  /** The fish, with its shadow "shadom" and its pictures "fish", "鱼红" (hurt) and "completeAnim" (dead). */
  fishNode!: Node;
  knifeNode!: Node;
  /** The sign that warns of the knife. */
  warningNode!: Node;
  catNode!: Figure;
  /** The raised knife behind the cat. It is visible a second before the knife comes. */
  raisedNode!: Node;
  countdownNode!: Node;
  labCountdown!: Digits;
  /** The parent of the buttons "up", "down" and "jump". */
  buttonsNode!: Node;

  protected override readonly runsBehindHint = true;

  /** The lane of the fish, from 0 for the lowest. */
  yIndex = 0;
  private lives = LIVES;
  private _failureTimes = 0;
  private isStarted = false;
  /** Whether the player is being offered new lives. */
  private isOffered = false;

  private readonly tried = new Set<Button>();
  private isRolling = false;
  private isJumping = false;
  private isRed = false;
  private safeUntil = 0;
  /** The latest touch. It may be over. */
  private touch: Touch | null = null;

  private left = SECONDS;
  private second = 0;
  private turn = 0;
  private turns = turnsWith(KNIFE);
  /** The danger that comes in the next second, or null. */
  private planned: number | null = null;
  /** The dangers in progress: the numbers of lanes with a torch, and `KNIFE`. */
  private readonly running = new Set<number>();

  /** While this is true, no new danger comes, and no life is lost. */
  private get isQuiet() {
    return this.isBehindWindow || this.isOffered || this.isOver;
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    const press = { up: () => this.roll(1), down: () => this.roll(-1), jump: () => this.jump() };
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) {
      this.node.on(type, this.onTouchEnd, this);
      for (const [name, act] of Object.entries(press)) {
        const onPress = (touch: Touch) => {
          // A swipe can begin on a button, because thumbs rest there.
          const isSwipe = type === TOUCH_CANCEL && touch.way >= SWIPE_UNITS;
          if (touch.isInterrupted || isSwipe) return;
          // Otherwise `onTouchEnd` would handle the touch as well.
          touch.stop();
          act();
        };
        this.buttonsNode.child(name)!.on(type, onPress, this);
      }
    }
    this.node.on(TOUCH_START, (touch) => (this.touch = touch), this);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    Lite.audio.stopMusic();
    this.showTime();
    this.look('fish');
    this.catNode.play('嘴馋', 0);
    run(this.fishNode, GASP);
    this.scheduleOnce(() => this.begin(), 3);
  }

  private begin() {
    if (this.isStarted) return;
    this.isStarted = true;
    run(this.layer_panel, to(0.3, { x: -world.view.width - 500 }, sineIn), hide);
    Lite.audio.playAudioMusic('bgmyu');
    this.plan();
    this.schedule(this.nextDanger, 1);
    this.schedule(this.tick, 1);
  }

  // ---- the finger

  private onTouchEnd(touch: Touch) {
    if (touch.isInterrupted) return;
    if (!this.isStarted) return this.begin();
    if (touch.way < TAP_UNITS) this.jump();
    else this.roll(touch.y - touch.startY >= SWIPE_UNITS ? 1 : -1);
  }

  // ---- the fish

  private get isFree() {
    return !this.isRolling && !this.isJumping && !this.isRed && !this.isOver && !this.isOffered;
  }

  /** Whether a torch aims at the lane of the fish, or the knife is coming. */
  private get isAfraid() {
    const torch = this.showItemNode.child(`fire${this.yIndex + 1}`)!;
    return torch.active || this.knifeNode.active;
  }

  override onFwUpdate() {
    this.fishNode.find('怕')!.active = this.isAfraid;
  }

  private look(name: string) {
    for (const each of ['fish', '鱼红', 'completeAnim']) this.fishNode.child(each)!.active = each === name;
  }

  /** Highlights a button that would help now, if the player has never used it. */
  private suggest(name: Button) {
    if (this.tried.has(name)) return;
    run(this.buttonsNode.child(name)!, repeat(3, inTurn(to(0.15, { scale: 1.2 }), to(0.15, { scale: 1 }))));
  }

  /** Rolls the fish into the next lane. */
  private roll(way: 1 | -1) {
    this.tried.add(way > 0 ? 'up' : 'down');
    Lite.audio.playAudio('翻滚');
    const lane = LANES[this.yIndex + way];
    if (!this.isFree || lane === undefined) return;
    this.yIndex += way;
    this.isRolling = true;
    const body = this.fishNode.child('fish')!;
    run(
      body,
      together(
        to(ROLL_SECONDS, { angle: way * 360 }),
        inTurn(to(ROLL_SECONDS / 2, { scaleY: body.scaleX * 0.7 }), to(ROLL_SECONDS / 2, { scaleY: body.scaleX })),
      ),
      set({ angle: 0 }),
    );
    run(
      this.fishNode,
      to(ROLL_SECONDS, { y: lane }),
      call(() => {
        this.isRolling = false;
      }),
    );
  }

  private jump() {
    this.tried.add('jump');
    Lite.audio.playAudio('跳');
    if (!this.isFree) return;
    this.isJumping = true;
    const body = this.fishNode.child('fish')!;
    const { scaleX: scale } = body;
    this.fishNode.zIndex = 200;
    run(
      body,
      together(
        to(JUMP_SECONDS / 2, { scale: scale * 1.45, angle: -16 }, sineOut),
        to(JUMP_SECONDS / 2, { y: 84 }, sineOut),
      ),
      together(to(JUMP_SECONDS / 2, { scale, angle: 0 }, sineIn), to(JUMP_SECONDS / 2, { y: 0 }, sineIn)),
      call(() => this.land()),
    );
    run(
      this.fishNode.child('shadom')!,
      to(JUMP_SECONDS / 2, { scaleX: 0.5 }, sineOut),
      to(JUMP_SECONDS / 2, { scaleX: 1 }, sineIn),
    );
  }

  private land() {
    this.isJumping = false;
    this.fishNode.zIndex = 100;
  }

  private get isSafe() {
    return clock.play < this.safeUntil;
  }

  private hurt(sound: string) {
    if (this.isOver || this.isOffered || this.isSafe) return;
    Lite.audio.playAudio(sound);
    const body = this.fishNode.child('fish')!;
    if (this.isJumping) {
      stop(body);
      body.set({ y: 0, angle: 0, scale: this.fishNode.child('鱼红')!.scaleX });
      this.land();
    }
    this.isRed = true;
    this.look('鱼红');
    const red = this.fishNode.child('鱼红')!;
    run(red, ...[12, -24, 24, -12].map((x) => by(0.05, { x })));
    run(red, to(FLASH_SECONDS / 2, { y: 50 }, sineOut), to(FLASH_SECONDS / 2, { y: 0 }, sineIn));
    this.scheduleOnce(this.recover, FLASH_SECONDS);
    this.loseLife();
  }

  private readonly recover = () => {
    this.isRed = false;
    if (!this.isOffered) this.look('fish');
  };

  // ---- lives

  private showLives() {
    this.lifeNode.children.forEach((life, i) => {
      const live = life.child('live')!;
      const isLit = i < this.lives;
      if (isLit === live.active) return;
      if (isLit) run(live, show, set({ scale: 0 }), to(0.25, { scale: 1 }, backOut));
      else run(live, to(0.07, { scale: 1.4 }), to(0.2, { scale: 0 }), hide);
    });
  }

  private loseLife() {
    if (this.isQuiet) return;
    this._failureTimes++;
    this.lives--;
    this.showLives();
    if (this.lives > 0) return;
    this.isOffered = true;
    this.look('completeAnim');
    // Let the player see how the last life goes: everything stands still behind the window.
    this.scheduleOnce(() => this.offerLives(), 0.5);
  }

  private offerLives() {
    // The player may just have opened the hint.
    if (this.isBehindWindow) return this.scheduleOnce(() => this.offerLives(), 0.5);
    this.openWindow('addLife', {
      cbClose: () => this.lost(),
      cbLook: () => this.revive(),
      isV: true,
      life: (this.fishNode.child('fish') as Sprite).picture!,
    });
  }

  private revive() {
    this.isOffered = false;
    this.safeUntil = clock.play + SAFE_SECONDS;
    this.lives = LIVES;
    this.showLives();
    this.look('fish');
  }

  private lost() {
    this.unscheduleAll();
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
  }

  // ---- the dangers

  private plan() {
    this.second++;
    if (this.turn === this.turns.length) {
      this.turn = 0;
      this.turns = turnsWith(draw(4));
    }
    const danger = this.turns[this.turn++]!;
    const { fire, knife } = chancesAt(this.second);
    const comes = draw(100) < (danger === KNIFE ? knife : fire) && !this.running.has(danger);
    this.planned = comes ? danger : null;
    if (this.planned === KNIFE) this.raiseKnife();
  }

  /** The cat raises the knife. This warns the player one second before the attack. */
  private raiseKnife() {
    const { raisedNode } = this;
    Lite.audio.playAudio('磨刀');
    this.catNode.play('坏笑', 0);
    run(
      raisedNode,
      show,
      to(0.22, { y: RAISED }, backOut),
      repeat(2, inTurn(by(0.16, { angle: 12 }), by(0.16, { angle: -12 }))),
    );
  }

  private lowerKnife() {
    run(this.raisedNode, to(0.12, { y: RAISED - 200 }, sineIn), hide);
  }

  private readonly nextDanger = () => {
    if (this.isQuiet) return;
    const danger = this.planned;
    if (danger !== null) this.running.add(danger);
    this.plan();
    if (danger === KNIFE) this.knife();
    else if (danger !== null) this.fire(danger);
  };

  /** A torch comes down to its lane, aims and fires. The flame hits 1.4 seconds after this call. */
  private fire(lane: number) {
    const torch = this.showItemNode.child(`fire${lane + 1}`)!;
    const flame = torch.child('firefire')!;
    const { x, y } = torch;
    Lite.audio.playAudio('火焰');
    if (this.yIndex === lane) this.suggest(lane < LANES.length - 1 ? 'up' : 'down');
    flame.set({ active: false, scaleX: 0.1, opacity: 255 });
    run(
      torch,
      set({ active: true, y: y + 700 }),
      to(0.3, { y }, sineOut),
      wait(0.5),
      by(0.2, { y: 40 }),
      by(0.2, { y: -40 }),
      by(0.1, { x: 40 }),
      call(() => {
        run(flame, show, to(0.1, { scaleX: 0.5 }), to(0.1, { scaleX: 1 }), wait(0.12), to(0.12, { opacity: 0 }));
      }),
      by(0.1, { x: -40 }),
      call(() => {
        if (this.yIndex === lane) this.hurt('火焰受击');
      }),
      // The torch leaves when the flame begins to fade.
      wait(0.2),
      to(0.16, { y: y + 700 }, sineIn),
      set({ active: false, x, y }),
      call(() => this.running.delete(lane)),
    );
  }

  /** The knife draws back and sweeps over all lanes. A jumping fish is safe. */
  private knife() {
    const { knifeNode, warningNode, catNode } = this;
    this.lowerKnife();
    this.suggest('jump');
    const { x, y } = knifeNode;
    const since = clock.play;
    Lite.audio.playAudio('刀');
    run(warningNode, set({ active: true, scale: 0.8 }), to(0.6, { scale: 1 }), hide);
    run(
      knifeNode,
      show,
      to(0.2, { x: x - 40 }),
      to(0.2, { x: x + 40 }),
      by(0.1, { y: 40 }),
      wait(0.1),
      to(0.2, { x: x - REACH, y }),
      call(() => {
        // Many people tap in time, but lift the finger late. So their tap ends now. A thumb that has been on the screen
        // since before the knife came out does not help.
        const { touch } = this;
        if (this.isFree && touch && touch.since > since && touch.way < TAP_UNITS) world.fingers.end(touch.id);
        // A fish that has just been burnt is safe from the knife: one mistake costs only one life.
        const isHit = !this.isJumping && !this.isRed && !this.isSafe;
        if (isHit) this.hurt('刀受击');
        catNode.play(isHit ? '好吃' : '可惜', 2, () => catNode.play('嘴馋', 0));
      }),
      to(0.2, { x: x - 1400 }),
      set({ active: false, x, y }),
      call(() => this.running.delete(KNIFE)),
    );
  }

  // ---- the clock

  private showTime() {
    this.labCountdown.text = Common.secondToDate3(this.left);
  }

  /** Counts down the time. The clock pauses while new lives are being offered, but not while the hint is open. */
  private readonly tick = () => {
    if (this.isOffered || this.isOver) return;
    this.left--;
    this.showTime();
    if (this.left <= 5) {
      Lite.audio.playAudio('钟表');
      stop(this.countdownNode);
      run(this.countdownNode, to(0.1, { scale: 1.2 }), to(0.1, { scale: 1 }));
    }
    if (this.left <= 0) this.endNow();
  };

  override endNow() {
    this.unschedule(this.tick);
    this.unschedule(this.nextDanger);
    const years = yearsFor(this._failureTimes);
    const isKing = years === 100;
    const { gameEndLayer } = this;
    (gameEndLayer.find('yearLabel') as Label).text = `${years}`;
    for (const name of ['winking', 'king']) gameEndLayer.find(name)!.active = isKing;
    gameEndLayer.find('word')!.active = !isKing;
    const stamps = [59, 60, 90];
    stamps.forEach((age, i) => {
      gameEndLayer.find(`${age}`)!.active = !isKing && (i === 0 || years >= age);
    });
    gameEndLayer.getComponent(OwnResult)!.win(this.lives);
  }
}
