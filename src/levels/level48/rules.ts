// The player cleans and repairs a crocodile's teeth in seven steps. Then the crocodile goes on a date.

import { hide, inTurn, type Node, pop, repeat, run, type Sprite, set, show, wait } from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { CARE_ENDING, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { beginFestival, FESTIVAL_SECONDS } from './festival';
import type { Patient } from './patient';
import { pic } from './pictures';

/** Seconds from the last stroke until the teeth sparkle. */
const SPARKLE = 1;
/** Seconds from the last stroke until the date begins. */
const DATE = SPARKLE + 2;

/** The angle at which the player holds most tools, so that they reach into the mouth from the right. */
const pen = { angle: 50 };

export class levelMap48 extends levelStepMap {
  patient!: Patient;
  magpie!: Sprite;
  bridge!: Node;

  override readonly steps: Step[] = [
    { tool: '水枪', wipes: ['剩饭'] },
    { tool: '刮刀', wipes: ['糖'] },
    { tool: '磨牙器', wipes: ['蛀'] },
    { tool: '蓝光灯', wipes: ['磨'], before: () => this.flicker() },
    {
      tool: '刮刀',
      paints: ['补'],
      seen: 70,
      shows: ['新牙'],
      before: () => this.mixPaste(),
      after: () => this.usePaste(),
    },
    { tool: '牙膏', paints: ['蓝胶'] },
    {
      all: [
        { tool: '牙刷', wipes: ['茶渍'], along: ['蓝胶'], fades: ['蓝胶'] },
        { tool: '牙刷', wipes: ['补'], touched: 10 },
      ],
      after: () => this.getReady(),
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    水枪: { sound: '冲牙', always: true, working: '水柱' },
    刮刀: { ...pen, sound: '刮黑头' },
    磨牙器: {
      ...pen,
      sound: '打磨机',
      motions: { 头: inTurn(set({ angle: 8 }), wait(0.04), set({ angle: -8 }), wait(0.04)) },
    },
    蓝光灯: { ...pen, sound: '照蓝光', strikes: true, working: '光' },
    牙膏: { ...pen, sound: '蓝色的线' },
    牙刷: { angle: 20, sound: '刷牙' },
  };

  override readonly brush = 50;
  override readonly brushes = { 剩饭: 96, 糖: 80, 蛀: 70, 磨: 100, 补: 100, 蓝胶: 76, 茶渍: 76 };
  override readonly limits = { left: 5, seen: 90 };
  /** No tool may touch anything in the mouth before its turn. */
  override readonly mistakes = 'layers';
  /** Dim the tools that are not due, because there are many to choose from. */
  override readonly shades = true;
  override readonly rest = DATE + FESTIVAL_SECONDS;
  override readonly ending = {
    ...PLAIN_ENDING,
    winWait: 1,
    hops: false,
    extra: 300,
    curtain: true,
    slides: CARE_ENDING.slides,
  };

  protected override flinch() {
    this.patient.shiver();
  }

  /** Lets the lamp flicker, to show that it is next. The germs in the drilled teeth cannot bear its light. */
  private flicker() {
    run(this.thing('蓝光灯')!.child('闪')!, repeat(3, inTurn(show, wait(0.3), hide, wait(0.25))));
  }

  /** Puts filling on the scraper, and marks the gaps that the player can now fill. */
  private mixPaste() {
    run(this.paste.set({ active: true }), pop());
    for (const gap of this.named('缺')) run(gap.set({ active: true }), pop());
  }

  private usePaste() {
    this.paste.active = false;
    for (const gap of this.named('缺')) gap.active = false;
  }

  private get paste() {
    return this.thing('刮刀')!.child('补料')!;
  }

  private getReady() {
    this.magpie.wear(pic('喜欢'));
    this.patient.fallInLove();
    this.scheduleOnce(() => {
      Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
      Lite.audio.playAudio('变干净');
    }, SPARKLE);
    this.scheduleOnce(() => beginFestival(this.bridge), DATE);
  }
}
