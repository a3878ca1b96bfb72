// The eyes of the person or animal on the bench. They show its mood: glad while a pleasant tool (`FeltTool`) works, for
// example.

import { Component, call, forever, inTurn, type Picture, run, type Sprite, stop, wait } from '../../../engine';
import { levelScratchToolItem } from './levelScratchToolItem';
import type { levelStepMap } from './levelStepMap';

export class Feeling extends Component {
  looks!: { open: Picture; shut: Picture; glad: Picture; hurt: Picture };
  private isTickled = false;

  private get eyes() {
    return this.node as Sprite;
  }

  override onEnable() {
    this.rest();
  }

  /** Changes the mood by replacing these pictures of the eyes. */
  feel(looks: Partial<Feeling['looks']>) {
    this.looks = { ...this.looks, ...looks };
    this.rest();
  }

  /** Must be called when a pleasant tool starts or stops working. */
  tickle(isTickled: boolean) {
    if (isTickled === this.isTickled) return;
    this.isTickled = isTickled;
    this.rest();
  }

  wince(seconds = 0.5) {
    stop(this.node);
    this.eyes.wear(this.looks.hurt);
    run(
      this.node,
      wait(seconds),
      call(() => this.rest()),
    );
  }

  private rest() {
    const { open, shut, glad } = this.looks;
    stop(this.node);
    this.eyes.wear(this.isTickled ? glad : open);
    if (this.isTickled) return;
    const look = (picture: Picture) => call(() => void this.eyes.wear(picture));
    run(this.node, forever(inTurn(wait(2.6), look(shut), wait(0.13), look(open))));
  }
}

export class FeltTool<Map extends levelStepMap & { feeling: Feeling }> extends levelScratchToolItem<Map> {
  protected override work(isAtWork: boolean) {
    super.work(isAtWork);
    // `map` is null when the tool is hidden because the player has left the level.
    this.map?.feeling?.tickle(isAtWork);
  }
}
