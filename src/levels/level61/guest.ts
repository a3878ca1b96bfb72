// The guest's face: it says how an ear feels.

import { Component, call, forever, inTurn, run, type Sprite, stop, wait } from '../../engine';
import { pic } from './pictures';

export class Feeling extends Component {
  private isTickled = false;

  private get eye() {
    return this.node as Sprite;
  }

  override onEnable() {
    this.rest();
  }

  /** What works in his ear does him good. */
  tickle(isTickled: boolean) {
    if (isTickled === this.isTickled) return;
    this.isTickled = isTickled;
    this.rest();
  }

  wince() {
    stop(this.node);
    this.eye.wear(pic('疼眼'));
    run(
      this.node,
      wait(0.5),
      call(() => this.rest()),
    );
  }

  private rest() {
    stop(this.node);
    this.eye.wear(pic(this.isTickled ? '笑眼' : '睁眼'));
    if (this.isTickled) return;
    const look = (name: '睁眼' | '笑眼') => call(() => void this.eye.wear(pic(name)));
    run(this.node, forever(inTurn(wait(2.6), look('笑眼'), wait(0.13), look('睁眼'))));
  }
}
