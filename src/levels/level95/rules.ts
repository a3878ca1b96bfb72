// The player restores an old leather bag: cleans it, repairs its cracks, polishes the brass, and paints the leather.
// Only the tool that is due hangs on the wall, so the level can only be lost by time.

import {
  backOut,
  by,
  call,
  type Figure,
  inTurn,
  type Node,
  run,
  type Sprite,
  set,
  sineInOut,
  sineOut,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { PHOTOS } from './places';

/** The swab. The player can clean with both of its ends, and both get dirty. */
class Swab extends levelScratchToolItem<levelMap95> {
  /** Cleans with the end of the swab that is over a stain. */
  override onTouchMove(touch: Touch) {
    const isOverStain = () => this.map.named('渍').some((stain) => stain.active && this.isOn(stain));
    const { y } = this.tip;
    if (!isOverStain()) this.tip.y = -y;
    if (!isOverStain()) this.tip.y = y;
    super.onTouchMove(touch);
  }

  protected override hit(layer: Node) {
    super.hit(layer);
    const end = this.tip.y > 0 ? '脏' : '脏尾';
    this.node.child(end)!.active = true;
  }
}

export class levelMap95 extends levelStepMap {
  /** The cat, which sits in the bag from the start. */
  cat!: Figure;
  paws!: Node[];
  photo!: Node;

  override readonly steps: Step[] = oneByOne([
    { tool: '清洁剂', paints: ['泡沫'] },
    { tool: '刷子', wipes: ['泡沫'], foam: ['泡', 2], after: () => this.peep() },
    { tool: '酒精棉', wipes: ['灰尘'], along: ['泡'] },
    { tool: '棉签', wipes: ['渍'], after: () => this.peep() },
    { tool: '修复膏', paints: ['膏'], hides: ['裂'], shows: ['磨痕'] },
    { tool: '磨砂', wipes: ['膏'], after: () => this.peep() },
    { tool: '抛光刷', wipes: ['铜绿'], after: () => this.gleam() },
    { tool: '大刷子', paints: ['新色'], hides: ['磨痕'] },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    刷子: { angle: 30, sound: '清洁刷', foam: { type: 2, scale: 0.62, every: 0.04, inset: 50 } },
    酒精棉: { sound: '毛巾擦' },
    棉签: { type: Swab, angle: 35, sound: '刮黑头' },
    修复膏: { angle: 35, sound: '毛巾擦', colours: { 膏: pic('膏团') } },
    磨砂: { sound: '磨砂纸', effect: 'saohui' },
    抛光刷: { sound: '毛巾擦' },
    大刷子: { angle: 35, sound: '毛巾擦', colours: { 色: pic('色团') } },
  };

  override readonly praises = 'strokes';
  override readonly mistakes = 'never';
  override readonly brush = 120;
  override readonly brushes = { 渍: 60, 膏: 70, 铜绿: 64 };
  override readonly ending = { ...CARE_ENDING, hops: false, winWait: 4 };

  /** Lets the cat in the bag peep out for a moment. */
  private peep() {
    run(this.cat, by(0.25, { y: 44 }, backOut), wait(0.7), by(0.2, { y: -44 }, sineOut));
    Lite.audio.playAudio('闷喵');
  }

  private gleam() {
    const [badge] = this.named('铭牌') as [Sprite];
    badge.look = 'shine';
    Lite.audio.playAudio('铜铃');
    run(badge, to(0.14, { scale: 1.2 }, sineOut), to(0.3, { scale: 1 }, backOut));
  }

  /** After a win, the cat looks out of the bag, like the cat in the old photo. Then a new photo is taken. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { cat, paws, photo, part } = this;
    const [leather] = part.children.filter(({ name }) => name === '新色');
    run(leather!.parent!, by(0.1, { angle: 1.5 }), by(0.16, { angle: -3 }), by(0.1, { angle: 1.5 }));
    run(
      cat,
      wait(0.25),
      call(() => Lite.audio.playAudio('喵')),
      by(0.4, { y: 112 }, backOut),
      call(() => {
        for (const paw of paws) run(paw.set({ active: true }), by(0.08, { y: 8 }), by(0.12, { y: -8 }, backOut));
      }),
    );
    const { x, y, angle } = PHOTOS[1];
    run(
      photo,
      wait(1),
      call(() => Lite.audio.playAudio('快门')),
      set({ active: true, scale: 0.4, x: -330, y: -60, angle: 8 }),
      together(to(0.3, { scale: 2 }, backOut), to(0.3, { angle: -4 })),
      wait(0.9),
      inTurn(to(0.5, { x, y, angle, scale: 1 }, sineInOut)),
      by(0.12, { angle: 5 }, sineOut),
      by(0.24, { angle: -8 }, sineInOut),
      by(0.16, { angle: 3 }, sineOut),
    );
  }
}
