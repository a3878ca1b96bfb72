// The player cares for the chapped lips of a camel in twelve steps, until it can kiss the cat. Only the tool that is
// due lies on the carpet, so the level can only be lost by time.

import {
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  hide,
  inTurn,
  type Node,
  pop,
  run,
  type Sprite,
  sineInOut,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import type { Feeling } from '../../gameform/script/bench/Feeling';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { SLOW_TRAY_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { Gentle, Peeler } from './tools';

const swab = { type: Gentle, angle: 45, sound: '刮黑头' };

/** The tool shakes back and forth, harder each time. */
const SQUEEZE = inTurn(
  ...[4, 7, 10].map((far) => inTurn(by(0.07, { x: far, y: far }), by(0.07, { x: -far, y: -far }))),
);

export class levelMap93 extends levelStepMap {
  feeling!: Feeling;
  /** The flying carpet on which the tools lie. At the end, it takes the cat to the camel. */
  carpet!: Node;
  cat!: Figure;

  override readonly steps: Step[] = oneByOne([
    {
      tool: '刮刀',
      all: [
        { tool: '刮刀', wipes: ['胡子层'] },
        { tool: '刮刀', paints: ['红肿层'] },
      ],
    },
    { tool: '挤逗器', touches: '痘痘', acts: (tool) => this.squeeze(tool) },
    { tool: '芦荟胶', paints: ['芦荟层'], seen: 80 },
    {
      tool: '棉签',
      all: [
        { tool: '棉签', wipes: ['芦荟层', '红肿层'] },
        { tool: '棉签', paints: ['匀层'] },
      ],
      hides: ['痘痘'],
      fades: ['匀层'],
    },
    {
      tool: '药膏',
      all: [
        { tool: '药膏', wipes: ['疱疹层'] },
        { tool: '药膏', paints: ['药膏层'] },
      ],
      fades: ['药膏层'],
    },
    { tool: '镊子', removes: '撕皮肤' },
    { tool: '唇膜', paints: ['唇膜1层'] },
    {
      tool: '棉签',
      all: [
        { tool: '棉签', wipes: ['唇膜1层', '伤口层'] },
        { tool: '棉签', paints: ['唇膜2层'] },
      ],
    },
    { tool: '棉片', wipes: ['唇膜2层'] },
    {
      tool: '唇油',
      all: [
        { tool: '唇油', wipes: ['唇纹层'] },
        { tool: '唇油', paints: ['唇油层'] },
      ],
    },
    { tool: '膜', places: '膜', after: () => this.plump() },
    { tool: '口红', paints: ['口红层'], praised: true, after: () => this.kiss() },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    刮刀: { type: Gentle, angle: 45, sound: '刮刀', crumbs: [pic('胡茬')] },
    挤逗器: { angle: 45, sound: '挤大黑头', strikes: true },
    芦荟胶: { type: Gentle, angle: 45, sound: '涂抹保湿霜' },
    棉签: swab,
    药膏: swab,
    镊子: { type: Peeler, angle: 45, sound: '嘶皮', strikes: true },
    唇膜: { type: Gentle, angle: 45, sound: '涂抹保湿霜', colours: { 唇: pic('膜团') } },
    棉片: { type: Gentle, sound: '毛巾擦' },
    唇油: { ...swab, colours: { 唇: pic('油团') } },
    膜: {},
    口红: { type: Gentle, angle: 35, sound: '涂抹保湿霜' },
  };

  override readonly praises = 'strokes';
  override readonly mistakes = 'never';
  override readonly limits = { left: 10, seen: 90 };
  override readonly brush = 90;
  override readonly brushes = { 胡子层: 145, 红肿层: 145, 芦荟层: 145, 匀层: 145 };
  override readonly rest = 1.6;
  override readonly ending = SLOW_TRAY_ENDING;

  /** Puts the ring of the tool around the pimple, and squeezes it. */
  private squeeze(tool: Node) {
    const [pimple] = this.named('痘痘') as [Sprite];
    this.feeling.wince(1);
    Lite.audio.playAudio('挤大黑头');
    run(
      pimple,
      to(0.42, { scaleX: 0.82, scaleY: 1.3 }, sineOut),
      call(() => {
        pimple.wear(pic('痘瘪'));
        this.freeTheBean();
      }),
      to(0.3, { scaleX: 1, scaleY: 1 }, backOut),
    );
    const { x, y } = pimple!.inSpaceOf(tool.parent!);
    const ring = tool.child('trigger')!.inSpaceOf(tool.parent!);
    return inTurn(to(0.1, { x: tool.x + x - ring.x, y: tool.y + y - ring.y }, sineOut), SQUEEZE, wait(0.4));
  }

  /** A bean jumps out of the pimple. */
  private freeTheBean() {
    const [bean] = this.named('豆');
    run(
      bean!.set({ active: true, scale: 0.3 }),
      together(
        to(0.3, { scale: 1.15 }, backOut),
        inTurn(by(0.5, { x: -60, y: 180, angle: 24 }, sineOut), by(0.9, { x: -120, y: -430, angle: 300 }, cubicIn)),
      ),
      hide,
    );
  }

  /** The lips absorb the oil and become full and smooth. The film that covers them fades out. */
  private plump() {
    const [film] = this.named('膜');
    run(film!, wait(0.5), to(0.7, { opacity: 0 }), hide);
    for (const name of ['干唇', '唇油层'])
      for (const part of this.named(name)) run(part, wait(0.3), to(0.7, { opacity: 0 }), hide);
    for (const lips of this.named('润唇')) run(lips, wait(0.6), pop());
  }

  /** The cat comes close to have a look, and gets a kiss. */
  private kiss() {
    const { carpet, cat, roleNode } = this;
    const home = carpet.position;
    this.showItemNode.active = false;
    Lite.audio.playAudio('飞毯');
    run(
      carpet,
      to(0.5, { x: 200, y: -386, scale: 1.1 }, sineInOut),
      wait(0.5),
      to(0.6, { x: home.x - 30, y: -350, scale: 1.35 }, backOut),
    );
    const pout = inTurn(
      wait(0.4),
      to(0.16, { scaleX: 0.66, scaleY: 1.14, x: 50 }, sineOut),
      wait(0.3),
      to(0.3, { scaleX: 1, scaleY: 1, x: 0 }, backOut),
    );
    for (const name of ['润唇', '口红层']) for (const lips of this.named(name)) run(lips, pout);
    run(roleNode, wait(0.4), by(0.16, { x: 24 }, sineOut), wait(0.3), by(0.3, { x: -24 }, sineInOut));
    this.scheduleOnce(() => {
      Lite.audio.playAudio('亲');
      this.feeling.tickle(true);
      const mark = cat.part('head')!.child('吻')!;
      run(mark.set({ active: true }), pop());
      cat.play('kissed', 0);
      run(cat, by(0.3, { y: 44 }, backOut));
      this.named('心')[0]!.active = true;
    }, 0.58);
  }
}
