// The paw that made the dress dirty. It comes back to pat the dress, and flees when the player rinses the dress.

import { Component, call, forever, inTurn, run, sineInOut, stop, to, wait } from '../../engine';

const REACH = 230;
const PAT = inTurn(to(0.12, { angle: 188 }), to(0.16, { angle: 176 }));

export class Sneaking extends Component {
  private home = 0;

  override onLoad() {
    this.home = this.node.y;
    this.sneak();
  }

  private sneak() {
    const { home } = this;
    const back = to(0.4, { y: home }, sineInOut);
    const visit = inTurn(wait(5), to(1, { y: home + REACH }, sineInOut), PAT, PAT, wait(0.8), PAT, back);
    run(this.node, forever(visit));
  }

  flee() {
    const { node, home } = this;
    if (node.y <= home) return;
    stop(node);
    run(
      node,
      to(0.12, { y: home }),
      wait(4),
      call(() => this.sneak()),
    );
  }
}
