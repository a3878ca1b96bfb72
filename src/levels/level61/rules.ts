// The player takes off an old rocker's earrings, cleans his ear outside and inside, and puts the earrings on again.

import {
  backOut,
  by,
  type Figure,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  repeat,
  run,
  type Sprite,
  set,
  sineInOut,
  sineOut,
  stop,
  to,
  wait,
} from '../../engine';
import { Feeling } from '../../gameform/script/bench/Feeling';
import type { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { LevelJewelItem } from '../../gameform/script/item/LevelJewelItem';
import { PLAIN_ENDING } from '../../gameform/script/level/ending';
import { VANISH } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { JEWELS } from './places';
import { Thread, Tickler, Tweezers } from './tools';

/** Pulls the thread to and fro through a hole in the ear. */
const PULL = inTurn(
  by(0.12, { x: 16, y: 8 }, sineInOut),
  by(0.16, { x: -30, y: -14 }, sineInOut),
  by(0.12, { x: 14, y: 6 }, sineInOut),
);
const SWAY = inTurn(to(0.35, { angle: 7 }, sineInOut), to(0.35, { angle: -7 }, sineInOut));

const brushing = { type: Tickler, angle: 45 };

export class levelMap61 extends levelStepMap {
  feeling!: Feeling;
  private isStirring = false;

  override readonly steps: Step[] = [
    { name: '摘下', things: 3, part: '耳朵外', tray: ['首饰盒'], due: () => this.looseJewels },
    { tool: '耳线', reveals: '耳洞', tray: ['耳线', '小刷子', '刮片', '镊子'], before: () => this.showHoles() },
    { tool: '小刷子', wipes: ['灰尘'] },
    { tool: '刮片', wipes: ['亮片'] },
    { name: '进去', taps: '耳朵' },
    { tool: '耳勺', removes: '耳垢', part: '耳朵内', tray: ['耳勺', '耳扒', '鹅毛棒'] },
    { tool: '耳扒', wipes: ['蜂蜜'], left: 8 },
    { name: '掸灰', tool: '鹅毛棒', wipes: ['绒毛'], left: 8 },
    {
      tool: '镊子',
      removes: '耳毛',
      part: '耳朵外',
      tray: ['耳线', '小刷子', '刮片', '镊子'],
      praised: false,
      before: () => this.seeWhetherHairsAreLeft(),
    },
    {
      name: '戴上',
      things: 3,
      tray: ['首饰盒'],
      before: () => this.openBox(),
      after: () => this.sing(),
      due: () => this.looseJewels,
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    耳线: { type: Thread, sound: '拉线', strikes: true },
    小刷子: { ...brushing, sound: '小刷子', motions: { 刷: inTurn(to(0.3, { angle: 15 }), to(0.3, { angle: -15 })) } },
    刮片: { ...brushing, sound: '刮黑头' },
    镊子: { type: Tweezers, angle: 45 },
    耳勺: { ...brushing, sound: '挖', strikes: true },
    耳扒: { ...brushing, sound: '刮黑头', hurts: ['床'] },
    鹅毛棒: { ...brushing, sound: '毛巾擦', hurts: ['床'] },
  };

  /** Dims the tools that are not due. Inside the ear, the player could not guess which tool comes next. */
  override readonly shades = true;
  override readonly praises = 'steps';
  override readonly brush = 50;
  override readonly brushes = { 灰尘: 120, 亮片: 116, 蜂蜜: 100, 绒毛: 120 };
  override readonly tray = { way: 'right' } as const;
  override readonly partWay = 'below';
  override readonly rest = 0;
  override readonly ending = { ...PLAIN_ENDING, hops: false, slides: () => [this.showItemNode] };

  protected override setUpItems() {
    const outside = this.roleNode.child('耳朵外')!;
    this.feeling = outside.child('眼')!.getComponent(Feeling)!;
    super.setUpItems();
    for (const name of Object.keys(JEWELS)) {
      const hollow = this.box.child(name)!;
      this.bind(outside.child(name)!, hollow).intoBox(this.box);
    }
  }

  /** The jewels that the player has to take off, or to put on again. */
  private get looseJewels(): Node[] {
    const jewels = [...this.part.children, ...this.box.children].filter(
      ({ state }) => state.tss instanceof LevelJewelItem,
    );
    return jewels.filter(({ state }) => !state.tss!.isPutOver);
  }

  private get box() {
    return this.boxNode!.child('首饰盒')!;
  }

  private bind(jewel: Node, place: Node) {
    const item = this.adopt(jewel, LevelJewelItem, [place]);
    return item;
  }

  /** Shows the dirt in the holes where the earrings were. */
  private showHoles() {
    for (const [i, dirt] of this.named('洞脏').entries()) run(dirt, wait(0.9 + i * 0.2), set({ active: true }), pop());
  }

  /** Called when the thread has gone into a hole. Pulls it out again, and the dirt with it. */
  thread(hole: Node) {
    const dirt = this.named('洞脏')[this.named('耳洞').indexOf(hole)]!;
    run(hole.child('穿线')!, PULL, PULL, to(0.2, { x: 60, opacity: 0 }), hide);
    run(dirt, wait(0.5), VANISH);
  }

  /** Using the tweezers is never a mistake. */
  override verdictOn(tool: levelScratchToolItem, isLetGo: boolean) {
    return tool.node.name === '镊子' ? 'fine' : super.verdictOn(tool, isLetGo);
  }

  private seeWhetherHairsAreLeft() {
    const [job] = this.jobs;
    if (this.named('耳毛').every(({ state }) => state.isOver)) this.scheduleOnce(() => this.finish(job!), 1);
  }

  private openBox() {
    for (const shape of this.named('处')) shape.active = true;
    for (const name of Object.keys(JEWELS)) {
      const place = this.part.child(name)!;
      place.state.lock = false;
      this.bind(this.box.child(name)!, place);
    }
  }

  /** Wakes the worm for a moment, as a warning that a tool is too close to the bed. */
  stir() {
    if (this.isStirring) return;
    this.isStirring = true;
    const worm = this.part.child('虫') as Sprite;
    worm.wear(pic('虫醒'));
    run(worm, repeat(3, inTurn(to(0.06, { angle: 7 }), to(0.06, { angle: -7 }))), to(0.06, { angle: 0 }));
    this.scheduleOnce(() => {
      this.isStirring = false;
      worm.wear(pic('虫睡'));
    }, 1.2);
  }

  /** Called after a mistake with a tool on the worm's bed. */
  wake() {
    Lite.audio.playAudio('吱');
    this.stir();
  }

  /** The old rocker's sunglasses slide onto his nose. The worm comes out and sings. The cat on his head joins in. */
  private sing() {
    run(this.part.child('墨镜')!, to(0.4, { x: -246, y: 42, angle: 0 }, backOut));
    const singer = this.part.child('虫唱')!;
    run(singer.set({ active: true }), pop(), forever(SWAY));
    const cat = this.part.child('猫') as Figure;
    stop(cat);
    (cat.child('头') as Sprite).wear(pic('猫醒'));
    run(cat, forever(inTurn(by(0.18, { y: 12 }, sineOut), by(0.18, { y: -12 }))));
    Lite.audio.playAudio('唱歌');
  }
}
