// The player empties a bag and puts everything into a wardrobe. The chest with the diary belongs behind a sliding door.
// In the end, this door and all boxes have to be shut. Our cat sits in each box that is opened, except the chest.

import { backOut, by, curveTo, type Figure, inTurn, type Node, repeat, run, to, together } from '../../engine';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import type { Rules } from '../../gameform/script/item/levelItem';
import { inOwnPlace, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { Box, Chest, Diary } from './boxes';
import { MOUTH } from './places';

/** Scale of loose items. There are many, so they are slightly smaller. */
const LOOSE = 0.86;

/** Where items from the bag land in front of the wardrobe. Each lands far from the previous one. */
const SPOTS = [0, 10, 5, 13, 2, 8, 14, 3, 11, 6, 1, 9, 12, 4, 7].map((i) => ({
  x: -600 + i * 65,
  y: i % 2 ? -315 : -246,
}));

const lifted = (y: number, angle: number) => by(0.07, { y, angle });
const RATTLE = repeat(2, inTurn(lifted(7, 3), lifted(-7, -3), lifted(5, -3), lifted(-5, 3)));

export class levelMap7 extends levelMap {
  bag!: Node;
  door!: Node;
  /** Everything behind the sliding door. */
  cabinet!: Node;
  earringStand!: Node;
  /** The place of the diary in the chest. */
  secret!: Node;
  /** Our cat. It appears in each box that is opened, except the chest. */
  cat!: Figure;
  private fallen = 0;

  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    slides: (map) => [...PLAIN_ENDING.slides(map), this.bag],
  };

  private readonly onStand = (item: Node) => {
    const { earringStand: stand } = this;
    const { x, y } = stand.inSpaceOf(item.parent!);
    return Math.abs(item.x - x) < stand.width / 2 && Math.abs(item.y - y) < (stand.height + item.height) / 2;
  };

  private readonly rules = (more: Rules<levelPutItem> = {}): Rules<levelPutItem> => ({
    loose: { scale: LOOSE },
    homeDepth: null,
    isPutOverCanMove: true,
    missGoes: 'home',
    ...more,
  });

  override readonly items = [
    row('首饰箱', Chest, () => this.rules({ initParent: this.cabinet })).into('盒子'),
    row('盒子', Box, this.rules()).into('盒子'),
    row('鞋', levelPutItem, this.rules({ counts: inOwnPlace, stands: true })).into('盒子'),
    row('日记', Diary, this.rules()).into(() => [this.secret, ...this.slots]),
    row('耳环', levelPutItem, this.rules({ hits: this.onStand })),
    row('', levelPutItem, this.rules()),
  ];

  get chest() {
    return this.thing('首饰箱')!.getComponent(Chest)!;
  }

  /** The places of the shoes and of all boxes except the chest. */
  private get slots() {
    return this.hideItemNode.children.filter(({ name }) => /盒子|鞋/.test(name));
  }

  protected override get total() {
    return this.things.length;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.fallen = 0;
    this.schedule(this.rattle, 3);
    this.door.getComponent(LevelDoor)!.missing = (opens) => {
      const { isAtHome, isOpen, node } = this.chest;
      return !opens && isAtHome && isOpen ? node : null;
    };
    const bag = this.bag.getComponent(LevelPopOutBox)!;
    bag.wayOut = (thing) => this.fly(thing);
    bag.fill(this.things);
  }

  private fly(thing: Node) {
    Lite.audio.playAudio('翻袋子');
    thing.set({ ...MOUTH, scale: 0.3 });
    const end = SPOTS[this.fallen++ % SPOTS.length]!;
    const high = { x: (MOUTH.x + end.x) / 2, y: MOUTH.y + 150 };
    return together(curveTo(0.5, { x: MOUTH.x, y: high.y }, high, end), to(0.4, { scale: LOOSE }, backOut));
  }

  /** A shut box rattles, since the cat is inside. */
  private readonly rattle = () => {
    const shut = this.things.filter(({ name, state }) => name.includes('盒子') && !state.isOpen && !state.hiddenBy);
    const [node] = Common.getRandomArrayElements(shut, 1);
    if (node && this.isPlaying) run(node.child('盖')!, RATTLE);
  };

  boxTurned({ node, isOpen }: Box) {
    if (node.name === '首饰箱' || !isOpen) return;
    const { cat } = this;
    const { scaleX } = cat;
    Lite.audio.playAudio('盒中猫');
    cat.parent = node.child('盒中');
    cat.scaleY = scaleX / 5;
    run(cat, to(0.3, { scaleY: scaleX }, backOut));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.scheduleOnce(() => this.sayBye(), 1);
  }

  private sayBye() {
    this.thing('盒子1')!.getComponent(Box)!.turn();
    this.cat.play('wave', 0);
  }
}
