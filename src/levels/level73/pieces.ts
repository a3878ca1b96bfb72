// Falling and flying objects. They kill the cat when they touch it.

import { by, call, hide, type Node, type Point, run, sineOut, to, together } from '../../engine';
import { Collider, TOUCHED } from '../../gameform/script/contact/Contacts';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { GROUND } from './places';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    level73Bullet: Falling;
    level73Obstacles: Falling;
    level73Eagle: level73Eagle;
  }
}

const WEIGHT = 3600;

/** A rock or a flower pot. It follows the cat while it falls, so it always hits. */
export class Falling extends EntityLogic<Point> {
  /** Speed at the start, upwards. */
  toss = 0;
  private speed = 0;
  /** Distance from the middle of the object to its lower edge. */
  half = 45;
  private falls = false;

  override onLoad() {
    this.node.on(TOUCHED, () => this.bounce(), this);
  }

  override onShow() {
    this.falls = true;
    this.speed = this.toss;
    this.node.set({ angle: 0, opacity: 255, scale: 1 });
    this.node.getComponent(Collider)!.enabled = true;
  }

  override onFwUpdate(dt: number) {
    if (!this.falls) return;
    const { node } = this;
    node.y += this.speed * dt - (WEIGHT * dt * dt) / 2;
    this.speed -= WEIGHT * dt;
    const [cat] = Lite.entity.getAllEntity('level73Cat');
    if (cat) node.x += (cat.node.x - node.x) * Math.min(1, dt * 14);
    if (node.y < GROUND + this.half) {
      node.y = GROUND + this.half;
      this.bounce();
    }
  }

  /** The object bounces off the cat or the floor, and vanishes. */
  bounce() {
    if (!this.falls) return;
    this.falls = false;
    this.node.getComponent(Collider)!.enabled = false;
    run(
      this.node,
      together(by(0.25, { y: 70, x: 60 }, sineOut), by(0.25, { angle: -70 })),
      together(by(0.3, { y: -90, x: 50 }), by(0.3, { angle: -60 }), to(0.3, { opacity: 0 })),
      hide,
      call(() => Lite.entity.hideEntity(this, null, true)),
    );
  }
}

/** A paper eagle on a string. It tempts the player to jump at it. A cat that does not jump is safe from the eagle. */
export class level73Eagle extends EntityLogic<Point> {
  wingNode!: Node;
  private time = 0;

  override onFwUpdate(dt: number) {
    const { node, wingNode } = this;
    const { x, y } = this.LogicData;
    this.time += dt;
    // Fly back and forth across the whole stage.
    const turn = (this.time / 9) % 2;
    const share = turn < 1 ? turn : 2 - turn;
    node.set({ x: x - share * 2 * x, y: y + Math.sin(this.time * 3) * 12, scaleX: turn < 1 ? 1 : -1 });
    wingNode.scaleY = Math.sin(this.time * 9) * 0.9;
  }
}
