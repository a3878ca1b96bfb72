// The player unpacks groceries from a basket, puts them into a fridge and its drawers, and plugs the fridge in. The cat
// is waiting for the cold.

import { backOut, curveTo, type Figure, fadeIn, type Node, run, to, together } from '../../engine';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import type { Rules } from '../../gameform/script/item/levelItem';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { DRAWERS, EGGS, IN_DRAWERS, MOUTH, SPOTS } from './places';
import { FridgePlug } from './plug';

type Drawer = keyof typeof DRAWERS;

/** Scale of items that lie about. There are many, so they are smaller. */
const LOOSE = 0.72;

const isPut = ({ state }: Node) => state.tss?.isPutOver === true;

export class levelMap33 extends levelMap {
  basketNode!: Node;
  /** Where items may lie about. An item that is dropped anywhere else goes back, unless it hits its place. */
  floors!: Node;
  /** The fronts of the drawers. */
  drawers!: Record<Drawer, Node>;
  /** The nodes that hold the items in the drawers. They are visible while the drawer is open. */
  contents!: Record<Drawer, Node>;
  plug!: Node;
  lamp!: Node;
  mist!: Node;
  /** Our cat, which sits in the basket under the groceries. */
  cat!: Figure;
  private fallen = 0;
  private rolled = 0;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    effect: { name: 'ef_ganjing' },
    slides: (map) => [...CURTAIN_ENDING.slides(map), ...Object.values(this.contents)],
  };

  private get handling(): Rules<levelPutItem> {
    return {
      loose: { scale: LOOSE },
      missGoes: 'back',
      canPutNode: this.floors,
      putDepth: 'as the place',
      isPutOverCanMove: true,
    };
  }

  override readonly items = [
    ...(Object.keys(DRAWERS) as Drawer[]).flatMap((drawer) =>
      [...new Set(IN_DRAWERS[drawer].map(([name]) => name))].map((named) =>
        row(named, levelPutItem, () => ({
          ...this.handling,
          // The faint shapes in a drawer overlap, so the item need not hit its own.
          hits: (item, place) => boxesMeet(item, place) || this.isOn(item, drawer),
          missing: () => (this.drawers[drawer].state.isOpen ? null : this.drawers[drawer]),
          initParent: this.contents[drawer],
        })),
      ),
    ),
    row('', levelPutItem, () => this.handling),
  ];

  /** Whether an item lies on a drawer: in it or on its front. */
  private isOn(item: Node, drawer: Drawer) {
    const inside = this.contents[drawer].parent!.child('里')!;
    return [inside, this.drawers[drawer]].some((part) => part.contains(item.toWorld()));
  }

  /** All items and the plug. */
  protected override get total() {
    return this.things.length + 1;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.adopt(this.plug, FridgePlug);
    this.lamp.active = this.mist.active = false;
    this.fallen = this.rolled = 0;
    for (const drawer of Object.keys(DRAWERS) as Drawer[]) {
      const names = IN_DRAWERS[drawer].map(([name]) => name);
      const door = this.drawers[drawer].getComponent(LevelDoor)!;
      // A drawer can be closed only when all its items are in it.
      door.missing = (opens) =>
        opens ? null : this.things.find((thing) => names.includes(thing.name) && !isPut(thing));
    }
    const basket = this.basketNode.getComponent(LevelPopOutBox)!;
    basket.wayOut = (thing) => this.fly(thing);
    basket.fill(this.things);
  }

  private fly(thing: Node) {
    Lite.audio.playAudio('翻篮子');
    if (thing.name === '鱼') this.cat.play('wave', 1, () => this.cat.play('idle', 0));
    thing.set({ ...MOUTH, scale: 0.4 });
    const end =
      thing.name === '鸡蛋' ? EGGS[this.rolled++ % EGGS.length]! : SPOTS[(this.fallen++ * 13) % SPOTS.length]!;
    // Items nearer to the player are drawn in front.
    thing.state.tss!.onChangeInitZindex(Math.round(400 - end.y));
    const high = { x: (MOUTH.x + end.x) / 2, y: MOUTH.y + 190 };
    return together(curveTo(0.4, { x: MOUTH.x, y: high.y }, high, end), to(0.3, { scale: LOOSE }, backOut));
  }

  /** An item that is not in its place yet, or else an open drawer. Undefined when the plug is due. */
  get undone(): Node | undefined {
    return this.things.find((thing) => !isPut(thing)) ?? Object.values(this.drawers).find(({ state }) => state.isOpen);
  }

  override get dueThings() {
    if (this.things.every(({ state }) => state.hiddenBy)) return [this.basketNode];
    return this.undone ? super.dueThings : [this.plug];
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    Lite.audio.playAudio('通电');
    run(this.lamp, fadeIn(0.5));
    this.mist.active = true;
    this.cat.play('wave', 0);
  }
}
