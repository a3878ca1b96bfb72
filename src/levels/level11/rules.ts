// A bear of a rug is washed from both sides; in between it is thrown up into the air to turn over.

import {
  backOut,
  by,
  call,
  cubicIn,
  inTurn,
  type Node,
  run,
  type Sprite,
  sineIn,
  sineOut,
  type Touch,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { oneByOne, WASHING_TOOLS, washed } from '../../gameform/script/bench/washing';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';

const UPWARDS = inTurn(by(0.5, { y: 150 }, sineIn), by(0.01, { y: -150 }), wait(0.4));

/** Thrown up it reports itself; let go too low it lies down again. */
class thrown extends levelItem {
  override inHand = { scale: 1 };

  protected override canMove() {
    return (this.map as levelMap11).isAt('翻面');
  }

  override onTouchEnd(touch: Touch) {
    const { y } = this.node;
    super.onTouchEnd(touch);
    const isHigh = y > this.initPos.y + 60;
    this.goHome();
    if (!isHigh) return;
    this.node.y = y;
    run(
      this.node,
      to(0.25, { y: world.view.height }, cubicIn),
      call(() => this.report(true)),
      wait(0.3),
      to(0.8, this.initPos, backOut),
    );
  }
}

export class levelMap11 extends levelStepMap {
  cat!: Node;

  override readonly steps: Step[] = oneByOne([
    { part: '正面', ...washed('清洁剂', '打磨机', '刮水器', '泥', 2)[0]! },
    ...washed('清洁剂', '打磨机', '刮水器', '泥', 2).slice(1),
    ...washed('洒水壶', '清洁刷', '水枪', '果酱'),
    ...washed('洒水壶', '打磨机', '刮水器', '茶渍', 2),
    ...washed('滚轮打沫机', '清洁刷', '小水枪', '灰'),
    { name: '翻面', things: 1, before: () => this.askForThrow() },
    { part: '背面', ...washed('洒水壶', '打磨机', '刮水器', '泥', 2)[0]! },
    ...washed('洒水壶', '打磨机', '刮水器', '泥', 2).slice(1),
    ...washed('滚轮打沫机', '清洁刷', '小水枪', '灰'),
  ]);

  override readonly tools = WASHING_TOOLS;
  override readonly brush = 220;
  override readonly trayWay = 'stays';
  /** It turns over while it is out of sight. */
  override readonly partWay = 'at once';

  protected override setUpItems() {
    super.setUpItems();
    this.roleNode.need(thrown).setData({ uuid: this.node.uuid, targetNodeArr: [] });
  }

  /** Its face tells how it feels. */
  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    const mood = Math.min(3, 1 + Math.floor(this.itemNumCur / 5));
    for (const number of [1, 2, 3]) for (const face of this.named(`脸${number}`)) face.active = number === mood;
  }

  private askForThrow() {
    const [fur] = this.named('毛') as Sprite[];
    fur!.look = 'shine';
    this.scheduleOnce(() => fur!.set({ look: 'none' }), 3);
    this.beckon(this.roleNode, UPWARDS);
  }

  /** The bear lies on its back again, and the cat has waited long enough. */
  override onGameOver(isWin: boolean, extra?: number) {
    const wasOver = Lite.myGame.isGameOver;
    super.onGameOver(isWin, extra);
    if (wasOver || !isWin) return;
    const { roleNode, cat } = this;
    const turned = call(() => {
      for (const side of roleNode.children) side.active = side.name === '正面';
    });
    run(roleNode, to(0.18, { scaleX: 0 }), turned, to(0.3, { scaleX: 1 }, backOut));
    const leap = inTurn(to(0.25, { y: 60 }, sineOut), to(0.25, { y: -200 }, sineIn));
    run(cat, wait(0.6), together(to(0.5, { x: -30 }), leap));
  }
}
