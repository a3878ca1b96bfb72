// The player tidies a dressing table. Each item in its place lights another bulb of the mirror. The light wakes the cat
// in the mirror, which then wants to look nice as well.

import { backOut, type Figure, type Node, run, tintTo, to } from '../../engine';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needsOpen } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';

const BULBS_TO_WAKE = 6;
/** Opacity of the dark layer `night` at the start. */
const NIGHT = 100;
/** How much red, green and blue the objects in front of `night` lose at the start. */
const SHADE = [0x4c, 0x58, 0x30] as const;

const inTheDark = (share: number) => SHADE.reduce((colour, less) => colour * 256 + 255 - Math.round(less * share), 0);

/** Position of the bow relative to the cat's head: below the ear on the right. */
const ON_HEAD = { x: 56, y: 172, angle: -14 };

class Bow extends levelPutItem {
  protected override placed() {
    this.node.set(ON_HEAD);
    super.placed();
  }
}

export class levelMap1 extends levelMap {
  /** Our cat in the mirror. */
  cat!: Figure;
  bulbs!: Node;
  night!: Node;
  /** Objects that are dark until the bulbs light up. */
  dim!: Node[];
  /** Everything that is only visible while the jewel box is open. */
  inside!: Node;
  private isAwake = false;

  override readonly ending = CURTAIN_ENDING;

  override readonly items = [
    row('蝴蝶结', Bow, () => ({
      missGoes: 'home',
      missing: () => (this.isAwake ? null : this.nextBulb),
      putDepth: 1,
      initParent: this.cat.part('head'),
    })),
    ...['戒指', '项链'].map((named) =>
      row(named, levelPutItem, () => ({
        // A drop anywhere on the box or its open lid counts.
        hits: (item) => ['首饰盒', '盖'].some((part) => boxesMeet(item, this.thing(part)!)),
        missGoes: 'home',
        missing: needsOpen('首饰盒'),
        putDepth: 1,
        initParent: this.inside,
      })),
    ),
    row('', levelPutItem, { missGoes: 'home' }),
  ];

  /**
   * The next item that lights a bulb when the player puts it away, or the cat if no item is left. The light of the
   * bulbs wakes the cat.
   */
  private get nextBulb() {
    return this.things.find(({ name, state }) => name !== '蝴蝶结' && !state.tss?.isPutOver) ?? this.cat;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.isAwake = false;
    this.night.opacity = NIGHT;
    for (const thing of this.dim) thing.color = inTheDark(1);
    this.cat.play('sleep', 0);
  }

  protected override counted(thing: Node | null, isAdd: boolean) {
    if (isAdd && thing) this.brighten();
  }

  private brighten() {
    const tidy = this.things.filter(({ state }) => state.tss?.isPutOver).length;
    const dark = 1 - tidy / this.things.length;
    run(this.night, to(0.5, { opacity: NIGHT * dark }));
    for (const thing of this.dim) run(thing, tintTo(0.5, inTheDark(dark)));
    const bulb = this.bulbs.children[tidy - 1];
    if (bulb) run(bulb, to(0.4, { opacity: 255, scale: 1 }, backOut));
    if (tidy >= BULBS_TO_WAKE && !this.isAwake) this.wake();
  }

  private wake() {
    this.isAwake = true;
    Lite.audio.playAudio('睡醒');
    this.cat.relax();
    this.cat.play('wave', 1, () => this.cat.play('idle', 0));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.cat.play('wave', 0);
  }
}
