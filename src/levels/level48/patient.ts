// The crocodile's eyes. They follow the tool in the player's hand, or else look at the magpie.

import {
  Component,
  call,
  forever,
  hide,
  inTurn,
  type Node,
  type Point,
  run,
  show,
  sineOut,
  stop,
  to,
  wait,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

const PUPIL_REACH = { x: 22, y: 20 };
const PUPIL_SPEED = 8;

const BLINK = inTurn(show, wait(0.12), hide);
const SHIVER = inTurn(
  to(0.05, { angle: 2.5 }),
  to(0.1, { angle: -2.5 }),
  to(0.1, { angle: 2 }),
  to(0.05, { angle: 0 }),
);

export class Patient extends Component {
  /** The magpie with which the crocodile has a date. */
  beloved!: Node;
  /** The positions of the pupils when the eyes look straight ahead. */
  private readonly homes = new Map<Node, Point>();

  private all(name: string) {
    return this.node.children.filter((child) => child.name === name);
  }

  override onLoad() {
    for (const lid of this.all('眼皮'))
      run(
        lid.parent!,
        forever(
          inTurn(
            wait(3.4),
            call(() => run(lid, BLINK)),
          ),
        ),
      );
  }

  override update(dt: number) {
    const map = Lite.myGame.map;
    const tool = map?.things.find(({ state }) => state.tss?.isHeld);
    const seen = this.node.toLocal((tool ?? this.beloved).toWorld());
    for (const pupil of this.all('瞳')) this.turn(pupil, seen, Math.min(1, dt * PUPIL_SPEED));
  }

  private turn(pupil: Node, seen: Point, share: number) {
    const home = this.homes.get(pupil) ?? pupil.position;
    this.homes.set(pupil, home);
    const [x, y] = [seen.x - home.x, seen.y - home.y];
    const far = Math.max(160, Math.hypot(x, y));
    pupil.x += (home.x + (x / far) * PUPIL_REACH.x - pupil.x) * share;
    pupil.y += (home.y + (y / far) * PUPIL_REACH.y - pupil.y) * share;
  }

  /** Makes the crocodile shiver after a mistake. */
  shiver() {
    stop(this.node);
    run(this.node, SHIVER, SHIVER, to(0.1, { angle: 0 }, sineOut));
  }

  fallInLove() {
    for (const eye of this.all('瞳')) eye.active = false;
    for (const eye of this.all('心眼')) eye.active = true;
  }
}
