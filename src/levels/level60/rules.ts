// The player washes a muddy dress three times, bleaches, dries and irons it, and then gives it to a girl to wear.

import { backOut, by, cubicIn, hide, leap, type Node, repeat, run, set, show, to, wait, world } from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step, Work } from '../../gameform/script/bench/steps';
import { setRules } from '../../gameform/script/item/levelItem';
import { closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import type { Sneaking } from './sneaking';

/** Paints the next look of the dress over the previous one: "样1" is the dirtiest look, "样7" the clean one. */
const becomes = (look: number) => ({ paints: [`样${look}`], hides: [`样${look - 1}`] });

/** Returns the steps for one kind of soap: spread it on the dress, scrub the dress, and rinse it. */
const wash = (soap: string, foam: number, look: number): Step[] => [
  { tool: soap, paints: [`${soap}层`] },
  { tool: '刷子', wipes: [`${soap}层`], foam: ['泡沫', foam] },
  { tool: '花洒', ...becomes(look), along: ['泡沫'], floods: `污水${look - 1}` },
];

const [first, ...others] = wash('洗衣粉', 2, 2);

const JUMP = leap(34, 0.36);
/** The scale of the dress on the girl. */
const WORN = 0.5;
/** The dress may be dropped this far from its place, in units. This includes the girl's head. */
const NEAR = 300;

export class levelMap60 extends levelStepMap {
  /** The clean dress on its hanger. */
  gown!: Node;
  /** The place of the clean dress on the girl. */
  gownPlace!: Node;
  girl!: Node;
  /** The ironing board that slides under the dress when it has to dry. */
  board!: Node;
  paw!: Sneaking;

  override readonly steps: Step[] = [
    { ...first!, part: '盆', tray: ['洗衣粉', '刷子', '花洒', '洗衣液', '香皂', '漂白剂'] },
    ...others,
    ...wash('洗衣液', 3, 3),
    ...wash('香皂', 5, 4),
    { tool: '漂白剂', ...becomes(5) },
    { tool: '吹风机', ...becomes(6), tray: ['吹风机', '烫斗'], before: () => this.lift() },
    { tool: '烫斗', ...becomes(7) },
    { name: '穿上', things: 1, part: '衣帽间', tray: [], after: () => this.rejoice() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    洗衣粉: { angle: 145, sound: '毛巾擦', effect: 'xiyifen', effectAngle: -145, effectScale: 1 },
    刷子: { angle: 30, sound: '清洁刷', foam: { type: 2, scale: 0.5, every: 0.05, inset: 44 } },
    花洒: { sound: '泡沫花洒', always: true, working: '水柱', effect: 'ef_001', effectScale: 0.8 },
    洗衣液: { angle: 145, sound: '蓝月亮', resting: '盖子' },
    香皂: { sound: '毛巾擦' },
    漂白剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    吹风机: { sound: '烘干机', always: true, working: '热风' },
    烫斗: { angle: 20, sound: '熨斗', effect: 'ef_008', effectAngle: -20, effectScale: 1 },
  };

  override readonly praises = 'strokes';
  override readonly brush = 100;
  override readonly tray = { way: 'below' } as const;
  override readonly ending = { ...CARE_ENDING, winWait: 4, hops: false };

  protected override setUpItems() {
    super.setUpItems();
    const item = this.adopt(this.gown, levelPutItem, [this.gownPlace]);
    const sizes = { inHand: { scale: WORN * 1.1 }, loose: { scale: WORN }, putScale: WORN };
    setRules(item, { ...sizes, hits: closerThan(NEAR), putDepth: 'as the place', missGoes: 'home' });
  }

  /** Includes the gown, which hangs in the dressing room. */
  override get things(): readonly Node[] {
    return [...super.things, this.gown];
  }

  /** Lifts the dress out of the water: a board slides under it. */
  private lift() {
    const { x } = this.board;
    run(this.board, set({ x: x - 1100 }), show, to(0.6, { x }, backOut));
    for (const look of this.board.parent!.children) if (look.name === '样5') run(look, leap(40, 0.5));
  }

  /** Moves the tub out before the dressing room comes in from the other side. */
  protected override change(tub: Node, room: Node) {
    const { width } = world.view;
    run(tub, by(0.5, { x: width }, cubicIn), hide);
    const { position } = room;
    run(room, wait(0.5), set({ active: true, x: position.x - width }), to(1, position, backOut));
  }

  override flood(work: Work) {
    super.flood(work);
    this.paw.flee();
  }

  private rejoice() {
    this.girl.child('着急')!.active = false;
    this.girl.child('开心')!.active = true;
    for (const node of [this.girl, this.gown]) run(node, wait(0.5), repeat(3, JUMP));
  }
}
