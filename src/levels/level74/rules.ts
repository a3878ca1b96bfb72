// The player cleans both sides of an ancient sword with seven tools each, sharpens it, and puts on its hilt.

import { backOut, by, call, type Node, run, type Sprite, set, to, wait } from '../../engine';
import { TURNED, UPWARDS } from '../../gameform/script/bench/LevelThrownItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { drags } from '../../gameform/script/guide/pointing';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import type { Guard } from './guard';
import { pic } from './pictures';
import { BLADE, BOARD, SOLDIERS } from './places';
import { SHARPENED, Sword } from './sword';

/** The steps for one side. Each tool reveals the next look of the blade. */
const cleaned = (side: string): Step[] => [
  { part: side, tool: '洗衣粉', paints: ['绿锈'], along: ['泥壳'] },
  { tool: '钢丝球', paints: ['暗斑'], along: ['绿锈'] },
  { tool: '清洁剂', paints: ['药膜'] },
  { tool: '香皂', paints: ['泡沫'], along: ['药膜'], hides: ['暗斑'] },
  { tool: '小水枪', paints: ['湿剑'], along: ['泡沫'] },
  { tool: '刷子', paints: ['亮剑'], hides: ['湿剑'] },
  { tool: '洗衣液', paints: ['油膜'], fades: ['油膜'] },
];

export class levelMap74 extends levelStepMap {
  guard!: Guard;
  /** The place of the hilt on the blade. */
  hiltPlace!: Node;
  /** The eyes of the soldiers in the front row. */
  eyes: Sprite[] = [];

  override readonly steps: Step[] = oneByOne([
    ...cleaned('正面'),
    { name: TURNED, things: 1, before: () => this.beckon(this.roleNode, UPWARDS) },
    ...cleaned('背面'),
    { name: SHARPENED, part: '剑', tool: '磨刀石', wipes: ['钝刃'], shows: ['锋'], after: () => this.settle() },
    { name: '装柄', things: 1, tray: ['剑柄'], before: () => this.bringHilt() },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    洗衣粉: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    钢丝球: { sound: '磨砂纸', effect: 'saohui' },
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    香皂: { sound: '大刷子', effect: 'ef_010' },
    小水枪: { sound: '高压水枪', effect: 'ef_shuiqiang', effectScale: 0.6 },
    刷子: { sound: '打磨', effect: 'ef_004', effectScale: 1, motions: { 刷头: by(0.5, { angle: 360 }) } },
    洗衣液: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    磨刀石: { angle: 45, sound: '磨刀石', effect: 'ef_004', effectScale: 0.8 },
  };

  override readonly items = [
    row('剑柄', LevelInnerItem, { missGoes: 'home', inHand: { scale: 1, angle: 0 }, putDepth: 1 }).into(() => [
      this.hiltPlace,
    ]),
    row('', null),
  ];

  override readonly praises = 'strokes';
  override readonly endsStrokes = true;
  /** The strokes are wider than the blade, so that one stroke is enough for a layer. */
  override readonly brush = 180;
  override readonly brushes = { 钝刃: 130 };
  override readonly routine = 1.6;
  override readonly tray = { way: 'stays' } as const;
  /** The next side replaces the previous one while the sword turns over in the air. */
  override readonly partWay = 'at once';
  override readonly ending = { ...CARE_ENDING, winSounds: ['变干净', '收纳成功'], winWait: 4.5, hops: false };

  protected override setUpItems() {
    super.setUpItems();
    this.adopt(this.roleNode, Sword);
    this.hilt.active = false;
  }

  /** The sword turns over on its pegs before the player sharpens it. */
  protected override change(before: Node, next: Node) {
    super.change(before, next);
    if (next.name === '剑') run(this.roleNode, set({ scaleY: 0 }), to(0.35, { scaleY: 1 }, backOut));
  }

  private get hilt() {
    return this.thing('剑柄')!;
  }

  /** Moves the sharpened sword back to the middle of its board, even if a finger still holds it. */
  private settle() {
    this.roleNode.state.tss!.leaveHand();
    run(this.roleNode, to(0.25, BOARD, backOut));
  }

  private bringHilt() {
    this.beckon(this.hilt, drags({ x: -260, y: 0 }));
  }

  /** The guard takes the sword, and the soldiers open their eyes. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.guard.rise(this.roleNode, BLADE.width);
    for (const [i, pair] of this.eyes.entries())
      run(
        pair,
        wait(0.7 + i * 0.1),
        call(() => pair.wear(pic('睁眼'))),
        set({ scaleY: 0 }),
        to(0.2, { scaleY: SOLDIERS.size }, backOut),
      );
  }
}
