// The player answers a question about a cat and a glass of water. The answers are cards on a table. The cat sweeps a
// card off the table if the player only taps it, so the player has to hold the right one.

import {
  angleBetween,
  backOut,
  by,
  Component,
  call,
  cubicIn,
  distance,
  type Figure,
  fadeIn,
  hide,
  inTurn,
  type Node,
  type Particles,
  type Picture,
  type Point,
  pop,
  run,
  type Sprite,
  set,
  sineIn,
  sineOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { CARDS, CARDS_Y, CAT, CUP, EDGE, SHOULDER } from './places';
import type { Answer } from './texts';

const ANSWER_HELD_SECONDS = 2;
/** Seconds from an answer until the tick or cross beside it appears. */
const MARK_SECONDS = 0.5;
/** Seconds from a wrong answer to the next try, or from the right one to the photo that proves it. */
const AGAIN_SECONDS = 1;
/** Seconds from a wrong answer until it counts as a mistake. */
const ERROR_SECONDS = 1.3;
/** Seconds from the right answer to the ending. */
const WON_SECONDS = 2.5;
/** The scale of the cat's reaching arm. */
export const REACH = 0.66;
/** The length of the arm before it stretches. */
const SHORT = 130;
/** x to which the last remaining card moves. */
const MIDDLE = (CARDS.A + CARDS.D) / 2;

/** Trembles more and more, to announce that something will happen. */
const tremble = (seconds: number) =>
  inTurn(...Array.from({ length: 20 }, (_, i) => to(seconds / 20, { angle: (i % 2 ? -1 : 1) * (i / 5) })));

export class level69Item extends Component {
  spr!: Node;
  /** True for the card that must be held. */
  isTiming = false;
  /** True once the player has held the card long enough. From then on, a tap on it wins. */
  isCorrect = false;
  /** Whether the card accepts touches. */
  isClick = true;
  /** The touch that holds the card. */
  private finger: Touch | null = null;
  private calm?: () => void;

  private get map() {
    return Lite.myGame.map as levelMap69;
  }

  override onLoad() {
    this.node.on(TOUCH_START, this.begin, this);
    this.node.on(TOUCH_END, this.release, this);
    this.node.on(TOUCH_CANCEL, this.release, this);
  }

  private begin(touch: Touch) {
    if (!this.isClick || this.finger || !this.map.isPlaying) return;
    this.finger = touch;
    this.map.isBegun = true;
    stop(this.node);
    this.node.set({ scale: 0.94, angle: 0 });
    if (!this.isTiming || this.isCorrect) return;
    this.scheduleOnce(this.reveal, ANSWER_HELD_SECONDS);
    this.calm = run(this.node, tremble(ANSWER_HELD_SECONDS));
  }

  /** Lets the card tremble as if it were held, so that the player gets the idea to hold it. */
  tempt() {
    if (!this.finger) run(this.node, to(0.1, { scale: 0.94 }), tremble(1.2), to(0.15, { scale: 1, angle: 0 }, backOut));
  }

  private release(touch: Touch) {
    if (touch !== this.finger) return;
    this.letGo();
    if (!touch.isInterrupted && this.map.isPlaying) this.map.gameOver(this);
  }

  private readonly reveal = () => {
    this.letGo();
    this.map.onDisappear(this);
  };

  /** Releases the card without choosing its answer. */
  letGo() {
    this.finger = null;
    this.unschedule(this.reveal);
    this.calm?.();
    this.node.set({ scale: 1, angle: 0 });
  }
}

export class levelMap69 extends levelMap {
  /** The answer in the gap of the question. */
  serial!: Node;
  /** The tick or cross beside the answer. */
  mark!: Node;
  /** The cat's remark. */
  remark!: Node;
  cat!: Figure;
  arm!: Node;
  cup!: Node;
  splash!: Node;
  /** The photo that proves the answer. */
  endItemNode!: Node;
  looks!: {
    answers: Record<Answer, Picture>;
    remarks: Record<Answer | 'yields' | 'innocent', Picture>;
    marks: { right: Picture; wrong: Picture };
  };

  /** The answers cannot be moved. */
  override readonly items = [row('', null)];

  /** Whether the cat has swept away the other cards. A tap on the last one wins. */
  private isSwept = false;
  /** How often the player has got more time or another chance. */
  private respites = 0;

  private get cards() {
    return this.showItemNode.children.map((card) => card.getComponent(level69Item)!);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    for (const node of [this.serial, this.mark, this.remark, this.arm, this.endItemNode]) node.active = false;
  }

  /** If the time runs out while the cat sweeps, the player can still tap the last card. */
  protected override get isUnderWay() {
    return super.isUnderWay || this.isSwept;
  }

  /** Lets some answers hop. Later, or once the player has begun, the card that must be held trembles. */
  override showDue() {
    const { turn } = this.guide;
    const card = this.cards.find(({ isTiming }) => isTiming)!;
    if (card.isCorrect) return hop(card.node);
    if (!card.isClick) return;
    if (this.isBegun || turn > 2) card.tempt();
    else hop(this.cards[turn - 1]!.node);
  }

  /** Ends all touches: no card can be chosen for now. */
  private dropCards() {
    for (const card of this.cards) {
      card.isClick = false;
      card.letGo();
    }
  }

  gameOver(card: level69Item) {
    const answer = card.node.name as Answer;
    this.dropCards();
    (this.serial as Sprite).wear(this.looks.answers[answer]);
    run(this.serial, set({ active: true }), pop(0.12, 0.08));
    this.scheduleOnce(() => this.stamp(card.isCorrect), MARK_SECONDS);
    if (card.isCorrect) this.prove();
    else this.refuse(card, answer);
  }

  private stamp(isRight: boolean) {
    (this.mark as Sprite).wear(this.looks.marks[isRight ? 'right' : 'wrong']);
    run(this.mark, set({ active: true, scale: 1.8 }), to(0.15, { scale: 1 }, backOut));
  }

  /** Shows a remark of the cat until the next one. Slow readers need the time. */
  private say(what: keyof levelMap69['looks']['remarks']) {
    (this.remark as Sprite).wear(this.looks.remarks[what]);
    run(this.remark, set({ active: true }), pop(0.14, 0.08));
  }

  private refuse({ node, spr }: level69Item, answer: Answer) {
    Lite.audio.playAudio('cuowu');
    spr.active = true;
    this.say(answer);
    this.scheduleOnce(() => {
      this.reach({ x: node.x - 30, y: CARDS_Y + 40 }, 0.14, 10);
      this.sweep(node, 0.14);
    }, MARK_SECONDS - 0.1);
    this.scheduleOnce(() => this.clear(), AGAIN_SECONDS);
    const { respites } = this;
    // If the player watches a video before the mistake counts, forgive it. Otherwise, the next offer would follow at once.
    this.scheduleOnce(() => respites === this.respites && this.onErrorGameOver(), ERROR_SECONDS);
  }

  override onAddCountdownTime(seconds = 0) {
    super.onAddCountdownTime(seconds);
    this.respites++;
  }

  /** Brings all cards back, and clears the answer. */
  private clear() {
    if (!this.isPlaying) return;
    Lite.audio.playAudio('咻xiu');
    for (const node of [this.serial, this.mark]) node.active = false;
    for (const card of this.cards) {
      const { node, spr } = card;
      card.isClick = true;
      spr.active = false;
      if (node.opacity === 255) continue;
      stop(node);
      node.set({ x: CARDS[node.name as Answer], y: CARDS_Y, angle: 0, opacity: 255 });
      run(node, pop(0.14, 0.08));
    }
  }

  // ---- the cat

  /** Stretches an arm of the cat to `place`. The arm then turns by `sweeps` degrees, to sweep cards off the table. */
  private reach(place: Point, seconds = 0.14, sweeps = 0) {
    const { arm, cat } = this;
    const isLeft = place.x < CAT.x;
    stop(arm);
    arm.x = CAT.x + (isLeft ? -SHOULDER.x : SHOULDER.x);
    arm.set({ active: true, height: SHORT, angle: angleBetween(arm, place) + 90 });
    for (const side of ['armLeft', 'armRight']) cat.part(side)!.active = (side === 'armLeft') !== isLeft;
    run(
      arm,
      to(seconds, { height: distance(arm, place) / REACH }, sineOut),
      by(0.16, { angle: -sweeps }, sineIn),
      to(0.2, { height: SHORT }, sineIn),
      hide,
      call(() => {
        for (const side of ['armLeft', 'armRight']) cat.part(side)!.active = true;
      }),
    );
  }

  /** Lets a card fall off the table. */
  private sweep(card: Node, after: number) {
    run(
      card,
      wait(after),
      call(() => Lite.audio.playAudio('扫')),
      together(by(0.36, { x: 70, y: -260, angle: -50 }, sineIn), inTurn(wait(0.14), to(0.22, { opacity: 0 }))),
    );
  }

  /** The cat sweeps all cards off the table except the one that is held. */
  onDisappear(held: level69Item) {
    this.isSwept = true;
    this.dropCards();
    this.reach({ x: CARDS.C + 50, y: CARDS_Y + 60 }, 0.14, 26);
    this.say('yields');
    for (const { node } of this.cards) {
      if (node === held.node) continue;
      const after = 0.12 + ((CARDS.C - node.x) / (CARDS.C - CARDS.A)) * 0.1;
      this.sweep(node, after);
      run(node, wait(0.5), hide);
    }
    run(
      held.node,
      wait(0.6),
      to(0.5, { x: MIDDLE }, backOut),
      call(() => {
        held.isClick = held.isCorrect = true;
      }),
    );
  }

  /** The cat pushes the glass off the table, which proves the answer. */
  private prove() {
    const { cup, endItemNode } = this;
    this.winIn(WON_SECONDS);
    Lite.audio.playAudio('物品吸附音效');
    this.say('innocent');
    this.reach({ x: EDGE + 20, y: CUP.y + 50 }, 0.5);
    run(
      cup,
      wait(0.2),
      to(0.35, { x: EDGE - 10 }, sineOut),
      call(() => Lite.audio.playAudio('落')),
      together(by(0.45, { x: -46, y: CUP.y - 240 }, cubicIn), by(0.45, { angle: 130 })),
      hide,
      call(() => (this.splash as Particles).set({ active: true })),
    );
    run(endItemNode, wait(AGAIN_SECONDS), fadeIn(0.5));
  }
}
