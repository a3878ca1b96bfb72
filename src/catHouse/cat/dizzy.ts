// Stars that circle around the cat's head.

import { radians } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    xuanyun_05: xuanyun_05;
  }
}

/** Turns per second. */
const SPEED = 0.7;

export class xuanyun_05 extends EntityLogic<null> {
  private turned = 0;

  override onShow() {
    this.onFwUpdate(0);
  }

  override onFwUpdate(dt: number) {
    this.turned += dt * SPEED * 360;
    const { children } = this.node;
    children.forEach((star, i) => {
      const angle = radians(this.turned + (i * 360) / children.length);
      star.set({ x: 84 * Math.cos(angle), y: 20 * Math.sin(angle), scale: 0.75 - 0.25 * Math.sin(angle) });
    });
  }
}
