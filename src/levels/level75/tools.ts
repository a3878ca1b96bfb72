// The tools that need their own class: tweezers that carry a piece, a comb that collects hairs, and a hair dryer that
// needs some time.

import { by, cubicIn, hide, inTurn, type Node, run, sineOut, to, together, wait } from '../../engine';
import { FeltTool } from '../../gameform/script/bench/Feeling';
import { Load } from '../../gameform/script/bench/Load';
import type { Job } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import type { levelMap75 } from './rules';

/** A piece that the tweezers have dropped falls down and fades out. */
const FALL = together(by(0.6, { y: -260, angle: 140 }, cubicIn), inTurn(wait(0.25), to(0.35, { opacity: 0 })));

/** The tweezers carry one piece at a time. They drop it when they leave the mane or are let go. */
export class Tweezers extends FeltTool<levelMap75> {
  protected override readonly carried = new Load((piece) => this.letFall(piece));

  protected override does(job: Job) {
    if (!this.isOn(this.map.part)) this.carried.putDown();
    return this.carried.piece ? true : super.does(job);
  }

  protected override meets(thing: Node) {
    Lite.audio.playAudio('镊子夹');
    this.map.wince();
    thing.state.isOver = true;
    this.carried.take(thing, this.tip);
    run(thing, to(0.12, { x: 0, y: 0, scaleY: thing.scaleY * 1.25 }, sineOut), to(0.1, { scaleY: thing.scaleY }));
  }

  private letFall(piece: Node) {
    const { map } = this;
    piece.moveInto(map.view);
    piece.zIndex = 30;
    if (piece === map.nest) map.settle();
    else run(piece, FALL, hide);
  }
}

/** The hairs that were combed out stay in the comb. */
export class Comb extends FeltTool<levelMap75> {
  protected override work(isAtWork: boolean) {
    super.work(isAtWork);
    if (isAtWork) this.node.child('发丝')!.active = true;
  }
}

/** The dryer blows from its first touch of the mane until the player lets go of it. */
export class Dryer extends FeltTool<levelMap75> {
  private isBlowing = false;

  protected override does(job: Job) {
    const isHere = super.does(job);
    if (isHere && !this.isBlowing) this.blow(true);
    return isHere;
  }

  override update(dt: number) {
    if (this.isBlowing) this.map.dry(dt);
  }

  private blow(isOn: boolean) {
    if (isOn === this.isBlowing) return;
    this.isBlowing = isOn;
    this.map?.flutter(isOn);
  }

  protected override work(isAtWork: boolean) {
    super.work(isAtWork);
    if (!isAtWork) this.blow(false);
  }

  protected override isDone() {
    return this.map.isDry;
  }
}
