// The wall with the sayings and the snake. The player can wipe off only the extra strokes and the snake's feet.

import {
  by,
  Component,
  inTurn,
  type Node,
  OneFinger,
  repeat,
  run,
  sineInOut,
  stop,
  type Touch,
  to,
} from '../../engine';
import { hop, showSnap } from '../../gameform/script/motions';
import { isComplete, Scratch_ticket, setPixelsLen, thickestLeft } from '../../gameform/script/scratch/Scratch_ticket';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';

export const GameEventName = { GAME_OVER97: 'GAME_OVER97' } as const;

declare module '../../host/bus' {
  interface Payloads {
    GAME_OVER97: { gameWin: boolean };
  }
}

/** The width of the strip that the sponge wipes. */
export const SPONGE = 44;
/** How much of a stroke may remain, in percent. */
const LEFT = 14;

export class level97 extends Component {
  /** The scratch layers: the extra strokes, and the snake's feet. */
  strokes!: Node[];
  sponge!: Node;
  private readonly finger = new OneFinger(this);
  /** Whether this touch has reached a new spot on one of the scratch layers. */
  private hasWiped = false;
  private home = { x: 0, y: 0 };

  private get map() {
    return Lite.myGame.map!;
  }

  override onLoad() {
    this.home = this.sponge.position;
    for (const stroke of this.strokes) setPixelsLen(stroke, SPONGE);
    this.finger.listen(this.node);
  }

  /**
   * Demonstrates how to wipe. The sponge moves to one of the strokes, then back and forth. If the player has not begun
   * yet, turn 1 is different: the sponge only hops.
   */
  show(turn: number) {
    if (turn === 1 && !this.map.isBegun) return hop(this.sponge);
    const left = this.strokes.filter(({ active }) => active);
    const next = left[turn % left.length];
    if (this.finger.isAtWork || !next) return;
    const { x, y } = this.sponge.parent!.toLocal(next.toWorld(thickestLeft(next)));
    const rub = inTurn(by(0.12, { x: 22 }), by(0.12, { x: -22 }));
    run(this.sponge, to(0.5, { x, y }, sineInOut), repeat(2, rub), to(0.4, this.home, sineInOut));
  }

  accepts() {
    return this.map.isPlaying;
  }

  begin(touch: Touch) {
    this.map.isBegun = true;
    stop(this.sponge);
    this.hasWiped = false;
    Lite.audio.playAudio('擦');
    this.follow(touch);
  }

  follow(touch: Touch) {
    this.sponge.position = touch.in(this.sponge.parent!);
    for (const stroke of this.strokes) {
      if (stroke.active && stroke.getComponent(Scratch_ticket)!.setClearMask(touch)) this.hasWiped = true;
    }
  }

  release() {
    this.sponge.position = this.home;
    if (!this.map.isPlaying) return;
    for (const stroke of this.strokes) {
      stroke.getComponent(Scratch_ticket)!.touchEndEvent();
      if (stroke.active && isComplete(stroke, LEFT)) this.clear(stroke);
    }
    if (this.strokes.every(({ active }) => !active)) {
      bus.sendEventImmediately(GameEventName.GAME_OVER97, { gameWin: true });
    } else if (!this.hasWiped) {
      this.map.count();
    }
  }

  private clear(stroke: Node) {
    stroke.active = false;
    Lite.audio.playAudio('物品吸附音效');
    showSnap(this.map, stroke);
  }
}
