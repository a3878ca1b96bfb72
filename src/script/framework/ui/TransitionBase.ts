// The loading overlay. It stays until every SHOW_TRANSITION was followed by a HIDE_TRANSITION.

import { log, type Node, run, set, stop, to, wait } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { UIForm } from './UIForm';

/** Above every form, window and toast. */
const TOP = 1e6;

export class TransitionBase extends UIForm {
  /** Its children are the pictures of the loading animation. */
  bar!: Node;
  /** Number of frames for which each picture is shown. */
  private readonly rate = 5;
  private currentRate = 0;
  private showIndex = 0;
  private showNum = 0;

  override onLoad() {
    bus.addListener(FrameworkEvent.SHOW_TRANSITION, this, () => {
      log.info('显示加载过渡页');
      this.count(1);
    });
    bus.addListener(FrameworkEvent.HIDE_TRANSITION, this, () => this.count(-1));
    this.node.active = false;
  }

  private count(change: number) {
    this.showNum = Math.max(0, this.showNum + change);
    this.node.zIndex = TOP;
    this.node.active = this.showNum > 0;
  }

  /** Blocks touches at once, but becomes visible a little later, so that short loads show nothing. */
  override onEnable() {
    run(this.node, set({ opacity: 0 }), wait(0.2), to(0.2, { opacity: 255 }));
  }

  override onDisable() {
    stop(this.node);
  }

  override update() {
    if (++this.currentRate < this.rate) return;
    this.currentRate = 0;
    this.showIndex = (this.showIndex + 1) % this.bar.children.length;
    this.bar.children.forEach((picture, i) => {
      picture.active = i === this.showIndex;
    });
  }
}
