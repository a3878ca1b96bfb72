// Rubbish is sorted into four bins, and one piece in the wrong bin is one too many. A carton and a lunch box have to be
// emptied first, and the fish is not rubbish at all: somebody behind the wall waits for it.

import {
  backOut,
  call,
  clamp,
  curveTo,
  meet,
  type Node,
  type Point,
  run,
  type Touch,
  to,
  together,
} from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { hop } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING, endWithLoss } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import type { LevelItemData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import type { alleyCat } from './alleyCat';
import type { bin } from './bin';
import { LEFTOVERS, PACKED } from './sorts';

type PieceData = Pick<LevelItemData, 'uuid'>;

class levelPutItem24 extends levelItem<PieceData> {
  /** Nothing is left in it. */
  protected isEmpty = true;

  protected override canMove() {
    return !this.isPutOver;
  }

  protected get level() {
    return this.map as levelMap24;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.level.offer(this.node);
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.level.offer(null);
    if (!this.hasMoved(touch)) return this.goBack();
    const under = this.level.binUnder(this.node);
    if (under) this.goInto(under);
  }

  /** Whatever it is, it is gone; if it was wrong, so is the level. */
  protected goInto(under: bin) {
    const isRight = this.isEmpty && under.takes(this.node.name);
    this.isPutOver = true;
    under.swallow(this.node);
    if (!isRight) return this.level.onGameEndWrong(under);
    Lite.audio.playAudio('物品吸附音效');
    this.report(true);
  }
}

/** Every touch takes something out of it. The first one opens it. */
class carton extends levelPutItem24 {
  protected override isEmpty = false;
  private taps = 0;
  /** A tap moves nothing. */
  override tapped = () => {};

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const next = PACKED[this.taps++ - 1];
    this.node.child('纸箱开')!.active = true;
    if (this.taps === 1) Lite.audio.playAudio('打开纸箱');
    if (next) this.level.takeOut(next, this.node, AROUND_CARTON[this.taps - 2]!);
    this.isEmpty = this.taps > PACKED.length;
    this.node.child('露出')!.active = !this.isEmpty;
  }
}

const AROUND_CARTON: Point[] = [
  { x: -128, y: 4 },
  { x: 126, y: -8 },
  { x: -150, y: 80 },
  { x: -20, y: 86 },
  { x: 108, y: 80 },
  { x: -238, y: -18 },
];

/** After the second touch its food lies beside it. */
class lunchBox extends levelPutItem24 {
  protected override isEmpty = false;
  private taps = 0;
  override tapped = () => this.serve();

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.taps++;
  }

  override onTouchEnd(touch: Touch) {
    if (!touch.isInterrupted) this.serve();
    super.onTouchEnd(touch);
  }

  private serve() {
    if (this.isEmpty || this.taps < 2) return;
    this.isEmpty = true;
    this.node.child('饭')!.active = false;
    LEFTOVERS.forEach((name, i) => void this.level.takeOut(name, this.node, { x: i ? 122 : -118, y: -8 }));
  }
}

/** Far too good for a bin: even the one for kitchen waste gives it back. */
class fish extends levelPutItem24 {
  override onTouchEnd(touch: Touch) {
    const { cat } = this.level;
    if (touch.isInterrupted || !cat.isOut || !meet(this.node, cat.node)) return super.onTouchEnd(touch);
    this.drop();
    this.isPutOver = true;
    cat.eat(this.node);
    this.report(true);
  }

  protected override goInto(under: bin) {
    if (under.node.name !== '厨余垃圾') return super.goInto(under);
    this.goBack();
    under.shake();
    this.level.cat.beckon();
  }
}

export class levelMap24 extends levelMap {
  bins!: bin[];
  cat!: alleyCat;

  override readonly ending = { ...CURTAIN_ENDING, effect: { name: 'ef_ganjing' } };

  override readonly items: ItemRow[] = [
    { named: '纸箱', type: carton },
    { named: '饭盒', type: lunchBox },
    { named: '鱼', type: fish },
    { type: levelPutItem24 },
  ];

  protected override setUpItems() {
    super.setUpItems();
    this.itemNumTotal = this.things.length;
    for (const name of [...PACKED, ...LEFTOVERS]) this.thing(name)!.active = false;
    this.schedule(this.rattle, 5);
  }

  /** Something is in there. */
  private readonly rattle = () => {
    const last = this.thing(PACKED.at(-1)!)!;
    if (!Lite.myGame.isGameOver && !last.active && !last.state.tss!.isPutOver) hop(this.thing('纸箱')!);
  };

  binUnder(thing: Node) {
    return this.bins.find((each) => each.isUnder(thing));
  }

  /** The bin under a held thing opens. */
  offer(thing: Node | null) {
    for (const each of this.bins) each.open(thing !== null && each.isUnder(thing));
  }

  /** Something comes out of a box and falls beside it. */
  takeOut(name: string, box: Node, { x, y }: Point) {
    const thing = this.thing(name)!;
    const from = box.inSpaceOf(this.showItemNode);
    const end = { x: clamp(from.x + x, -610, 610), y: clamp(from.y + y, -322, -100) };
    const top = Math.max(from.y, end.y) + 130;
    const item = thing.state.tss!;
    thing.set({ ...from, scale: 0.3 });
    thing.active = true;
    item.isAway = true;
    Lite.audio.playAudio('掏出');
    run(
      thing,
      together(curveTo(0.4, { x: from.x, y: top }, { x: end.x, y: top }, end), to(0.4, { scale: 1 }, backOut)),
      call(() => {
        item.isAway = false;
        item.onChangeInitPos(end);
      }),
    );
  }

  /** It is lost at that moment; the bin says so first. */
  onGameEndWrong(wrong: bin) {
    if (!this.decide(false)) return;
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    wrong.frown();
    this.scheduleOnce(() => endWithLoss(this, this.ending), 1);
  }

  override onGameOver(isWin: boolean, extra?: number) {
    if (isWin && !Lite.myGame.isGameOver) Lite.audio.playAudio('变干净');
    super.onGameOver(isWin, extra);
    if (isWin) for (const [at, each] of this.bins.entries()) each.cheer(0.4 + at * 0.15);
  }
}
