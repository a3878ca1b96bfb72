// The player shaves a man with a very long beard, and then treats and washes his face.

import { by, hide, inTurn, type Node, run, set, sineIn, sineOut, together, wait } from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { answersFinger } from '../../gameform/script/level/answering';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

const snip = (angle: number) => inTurn(wait(0.2), set({ angle }), wait(0.1), set({ angle: 0 }));

/** Snippets of the long beard. */
const LONG = [pic('碎胡子1'), pic('碎胡子2'), pic('碎胡子3')];
/** Snippets of the short beard. */
const SHORT = [pic('碎胡子4'), pic('碎胡子5'), pic('碎胡子6')];

export class levelMap23 extends levelStepMap {
  override readonly praises = 'steps';
  override readonly ending = { ...CARE_ENDING, visitor: 440 };

  override readonly steps: Step[] = [
    { tool: '剪刀_10', wipes: ['长胡子'], sweeps: '住客', fades: ['住客'] },
    { tool: '电动剃须刀_5', wipes: ['胡子'] },
    { tool: '剃须泡沫_6', paints: ['泡沫'], on: '胡茬' },
    { tool: '剃须刀_4', wipes: ['胡茬'], left: 5, along: ['泡沫'] },
    { tool: '挤痘针_1', touches: '痘痘', shows: ['大黑头'] },
    {
      tool: '挤痘器_2',
      wipes: ['油脂'],
      touched: 45,
      on: '痘痘',
      fades: ['油脂'],
      hides: ['大黑头', '痘痘'],
      shows: ['痘印'],
    },
    { tool: '面签棒_3', paints: ['药膏'], fades: ['药膏'], hides: ['痘印'], shows: ['眼睛', '油光'] },
    { tool: '洗面奶_9', paints: ['洗面泡'] },
    { tool: '毛巾_8', wipes: ['洗面泡'], hides: ['油光'] },
    { tool: '爽肤水_7', passes: '洗面泡', hides: ['眼睛'], shows: ['笑'], praised: true },
  ];

  override readonly tools: Record<string, ToolRow> = {
    剪刀_10: { angle: 30, sound: '剪刀', motions: { 剪刀1: snip(-15), 剪刀2: snip(15) }, crumbs: LONG },
    电动剃须刀_5: { angle: 30, sound: '电动剃须刀', crumbs: SHORT },
    剃须泡沫_6: { angle: 50, sound: '泡沫清洁', working: 'anim', resting: '盖子' },
    // The razor hurts bare skin.
    剃须刀_4: { angle: 30, sound: '刮', hurts: ['脸部'] },
    挤痘针_1: { angle: 30, sound: '扎针', strikes: true },
    挤痘器_2: { angle: 30, sound: '刮黑头' },
    面签棒_3: { angle: 30, sound: '涂抹保湿霜' },
    洗面奶_9: { angle: 50, sound: '涂洗面奶', working: 'anim' },
    毛巾_8: { sound: '擦脸' },
    爽肤水_7: { sound: '喷雾', always: true, effect: 'ef_penwu' },
  };

  protected override setUpItems() {
    super.setUpItems();
    for (const lodger of this.named('住客')) answersFinger(lodger, lodger.children.length ? '喵' : '叽');
  }

  /** Animals and things in the beard fly off as soon as the scissors touch them: in an arc to the nearer side. */
  override sweep(name: string | undefined, isMet: (thing: Node) => boolean) {
    for (const lodger of this.named(name)) {
      if (lodger.state.isOver || !isMet(lodger)) continue;
      lodger.state.isOver = true;
      const side = Math.sign(lodger.x);
      if (lodger.children.length) Lite.audio.playAudio('喵');
      run(
        lodger.set({ zIndex: 10 }),
        together(
          by(1.1, { x: side * 560, angle: -side * 60 }),
          inTurn(by(0.35, { y: 150 }, sineOut), by(0.75, { y: -620 }, sineIn)),
        ),
        hide,
      );
    }
  }

  override readonly brush = 30;
  override readonly brushes = { 长胡子: 80, 胡子: 80, 泡沫: 80, 胡茬: 80, 油脂: 50, 药膏: 70, 洗面泡: 100 };
}
