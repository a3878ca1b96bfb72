// The receipts show what is ordered, and what has already been added. A tap brings the current receipt close.

import { backOut, forever, inTurn, type Node, pop, run, Sprite, sineInOut, stop, type Touch, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Reading } from '../../gameform/script/item/reading';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { ORDERED, PLATE, RECEIPT } from './places';
import { RECIPES } from './recipes';

const PULSE = inTurn(
  to(0.5, { scale: 0.52, opacity: 255 }, sineInOut),
  to(0.5, { scale: 0.4, opacity: 120 }, sineInOut),
);
/** Position and scale of a receipt that is being read. */
const CLOSE = { x: PLATE.x, y: PLATE.y + 10, scale: 2.2 };
/** A tap that slides up to this far still opens the receipt. */
const SLIDES = 40;

export class Receipt extends levelItem {
  recipe = 0;

  override inHand = { scale: 1.05 };
  override tapped = (_receipt: levelItem, { isDouble }: Touch) => {
    // The order may have been served while the finger was on its receipt.
    if (this.isCurrent && !isDouble) this.reading.bring(this.node, CLOSE);
  };

  private get reading() {
    return this.map.node.getComponent(Reading)!;
  }

  protected override canMove() {
    return this.isCurrent && this.reading.near !== this.node;
  }

  /** Whether the player is working on this order. Other receipts cannot be moved. */
  isCurrent = false;

  comeForward() {
    this.isCurrent = true;
    this.initAngle = 0;
    this.onChangeInitPos(RECEIPT);
    run(this.node, to(0.3, { ...RECEIPT, angle: 0 }, backOut));
  }

  protected override dropped(touch: Touch) {
    this.goHome();
    if (touch.way < SLIDES * Lite.myGame.view_scale) this.tapped(this, touch);
  }

  private of(name: string) {
    return this.node.child(name)!;
  }

  /** Makes the ingredients in `names` glow on the receipt, and no others. */
  ask(names: string[]) {
    for (const name of RECIPES[this.recipe]!) {
      const glow = this.of(`光${name}`);
      const isDue = names.includes(name);
      if (glow.active === isDue) continue;
      stop(glow);
      glow.set({ active: isDue, scale: 0.4, opacity: 120 });
      if (isDue) run(glow, forever(PULSE));
    }
  }

  /** Ticks an ingredient on the receipt. */
  tick(name: string) {
    run(this.of(`勾${name}`).set({ active: true }), pop());
  }
}

/** The picture of each ingredient, and its scale on a receipt. */
const PICTURES = {
  草莓酱: ['草莓碟', 0.46],
  芒果酱: ['芒果碟', 0.46],
  蓝莓酱: ['蓝莓碟', 0.46],
  抹茶酱: ['抹茶碟', 0.46],
  米酒: ['米酒', 0.42],
  可乐: ['可乐', 0.42],
  汽水: ['汽水', 0.42],
  巧克力豆: ['巧克力豆罐', 0.46],
  彩虹豆: ['彩虹豆罐', 0.46],
} as const;

const NAMES = ['单0', '单1', '单2', '单3', '单4', '单5'] as const;

/** Writes an order on an empty receipt. */
export function write(receipt: Node, recipe: number) {
  receipt.getComponent(Receipt)!.recipe = recipe;
  receipt.add(new Sprite('物品名', pic(NAMES[recipe]!), { y: 55 }));
  RECIPES[recipe]!.forEach((name, i) => {
    const [picture, scale] = PICTURES[name];
    const { x, y } = ORDERED[i]!;
    receipt.add(
      new Sprite(`光${name}`, pic('光'), { x, y, scale: 0.4, color: 0xffd03a, active: false }),
      new Sprite(`要${name}`, pic(picture), { x, y, scale }),
      new Sprite(`勾${name}`, pic('勾'), { x: x + 16, y: y - 22, active: false }),
    );
  });
}
