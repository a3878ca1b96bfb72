// The player cleans a fridge: opens it, throws away the rubbish, takes out and washes all parts, wipes the wall behind
// the fridge, and puts everything back.

import {
  backOut,
  by,
  type Figure,
  hide,
  leap,
  type Node,
  oval,
  pop,
  repeat,
  run,
  show,
  sineIn,
  sineOut,
  stop,
  to,
  together,
  wait,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import type { Step, Work } from '../../gameform/script/bench/steps';
import { TAPS } from '../../gameform/script/guide/pointing';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { CAT, LIE } from './places';
import { Bin, Rubbish } from './rubbish';

/** Name of the first step in which a part is washed. */
export const WASHED = '清洗';

/** The steps for a shelf: spray, scrub, wipe off foam and dirt, remove what still sticks (`rest`), and rinse. */
const washed = (board: string, rest: Work): Step[] => [
  { part: board, tool: '洗涤剂', paints: ['泡沫'] },
  { tool: '清洁刷', paints: ['细沫'], along: ['泡沫'] },
  { tool: '刮水器', wipes: ['细沫'], along: ['油', '污渍'] },
  rest,
  { tool: '水管', wipes: ['水渍'] },
];
const scraped: Work = { tool: '铲子', wipes: ['硬块'] };
const brushed: Work = { tool: '小刷子', wipes: ['霉'] };

/** The steps for drawers and the side tray. A sponge replaces the brush and the squeegee. */
const sponged = (part: string, spray: string): Step[] => [
  { part, tool: spray, paints: ['泡沫'] },
  { tool: '海绵擦', wipes: ['泡沫'], along: ['油', '污渍'] },
  { tool: '水管', wipes: ['水渍'] },
];

/** Returns the steps. When the first of them begins, the tools in `tray` replace those on the tray. */
const withTray = ([first, ...others]: Step[], ...tray: string[]): Step[] => [{ ...first!, tray }, ...others];

/** Opacity of the darkness while the fridge is closed. */
const NIGHT = 130;
/** The next part slides in from the right over this distance. The sink stays in place. */
const SLIDE_UNITS = 900;
const LEAPS = repeat(4, leap(36, 0.2));

export class levelMap49 extends levelTakeApartMap {
  /** The darkness in the kitchen. */
  night!: Node;
  light!: Node;
  cat!: Figure;
  /** The dust that is visible behind the fridge. When the player has to wipe it, a layer replaces this picture. */
  dust!: Node;

  override readonly steps: Step[] = [
    {
      name: '开门',
      part: '冰箱',
      things: 4,
      tray: ['垃圾桶', '铲子', '清洁剂', '海绵擦'],
      after: () => this.catchCat(),
      due: () => this.shutDoors,
    },
    {
      name: '扔垃圾',
      all: [
        { things: 1, on: '垃圾桶' },
        { things: 7, on: '垃圾' },
      ],
      after: () => void run(this.bin, to(0.5, { opacity: 0 }), hide),
      due: () => this.rubbish,
    },
    { tool: '铲子', wipes: ['果酱'] },
    {
      name: APART,
      before: () => this.beckon(this.pieces, TAPS, this.isNext),
      all: [{ things: 7 }, { tool: '铲子', wipes: ['冰霜'], waits: () => this.isFreezerFull }],
    },
    { tool: '清洁剂', paints: ['内壁沫'] },
    { tool: '海绵擦', wipes: ['内壁沫'], along: ['内壁油'] },
    ...withTray(
      washed('隔板1页', scraped).map((step, i) => (i ? step : { ...step, name: WASHED })),
      '洗涤剂',
      '清洁刷',
      '刮水器',
      '铲子',
      '水管',
    ),
    ...withTray(washed('隔板架页', brushed), '洗涤剂', '清洁刷', '刮水器', '小刷子', '水管'),
    ...withTray(sponged('抽屉页', '洗涤剂'), '洗涤剂', '海绵擦', '水管'),
    ...withTray(sponged('侧槽页', '清洁剂'), '清洁剂', '海绵擦', '水管'),
    { part: '墙', tray: ['毛巾'], tool: '毛巾', wipes: ['墙灰'] },
    { name: REBUILT, part: '冰箱', things: 7, tray: [], after: () => this.feast() },
  ];

  override readonly parts: Record<string, PartRow> = { 隔板: {}, 侧槽: {}, 抽屉: {} };

  override readonly tools: Record<string, ToolRow> = {
    铲子: { angle: 45, sound: '铲子' },
    清洁剂: { sound: '清洁剂', effect: 'ef_penwu' },
    海绵擦: { sound: '毛巾擦' },
    洗涤剂: { sound: '清洁剂', effect: 'ef_penwu' },
    清洁刷: { angle: 45, sound: '清洁刷', effect: 'ef_010' },
    刮水器: { angle: 20, sound: '刮水器', effect: 'ef_003' },
    小刷子: { sound: '小刷子' },
    水管: { sound: '水枪冲洗', effect: 'ef_shuiqiang' },
    毛巾: { sound: '毛巾擦' },
  };

  override readonly items = [row('垃圾桶', Bin), row('', null)];
  override readonly endsStrokes = true;
  override readonly leastStroke = 0.25;
  /** A single stroke across a layer is enough: each brush covers almost the full height of its layer, or more. */
  override readonly brush = oval(180, 350);
  override readonly brushes = {
    内壁沫: oval(200, 620),
    内壁油: oval(200, 620),
    墙灰: oval(200, 640),
    果酱: oval(200, 290),
    冰霜: oval(200, 290),
    霉: oval(200, 580),
  };
  override readonly routine = 1.7;
  override readonly mistakes = 'anywhere';
  override readonly tray = { slots: [130, -50, -236].flatMap((y) => [467, 591].map((x) => ({ x, y }))) };
  override readonly ending: Ending = { ...PLAIN_ENDING, hops: false, effect: { name: 'ef_ganjing' } };

  private get bin() {
    return this.thing('垃圾桶')!;
  }

  private get isFreezerFull() {
    return this.pieces.some((piece) => piece.name.includes('抽屉') && !piece.getComponent(levelTakeApartPut)!.isOut);
  }

  protected override setUpItems() {
    super.setUpItems();
    const { uuid } = this.node;
    const { bin } = this;
    this.pieces.forEach((piece, i) => {
      piece.getComponent(levelTakeApartPut)!.data.lies = LIE[i];
    });
    for (const piece of this.machine.children) {
      if (piece.name.includes('垃圾')) piece.need(Rubbish).setData({ uuid, bin });
      const door = piece.getComponent(LevelDoor);
      if (door) door.onMoved = () => this.opened(door);
    }
    this.night.opacity = NIGHT;
    this.light.opacity = 0;
    this.tint(this.cat, 0x3a3a70);
    this.beckon(this.shutDoors, TAPS, ({ state }) => !state.isOpen);
  }

  private get shutDoors() {
    return this.machine.children.filter((piece) => piece.name === '门' && !piece.state.isOpen);
  }

  /** Returns what the player has to move next: the bin, or the rubbish that is left. */
  private get rubbish(): Node[] {
    const isLeft = ({ name, state }: Node) => name.includes('垃圾') && !state.tss?.isPutOver;
    return isLeft(this.bin) ? [this.bin] : this.machine.children.filter(isLeft);
  }

  // ---- the night

  /** Called when a door was opened. Each door lets out more light. */
  private opened(door: LevelDoor) {
    door.isLocked = true;
    const share = 1 - this.shutDoors.length / 4;
    run(this.night, to(0.2, { opacity: NIGHT * (1 - share) }));
    run(this.light, to(0.2, { opacity: 255 * share }));
    this.machine.child('嘴')!.active = false;
    this.pointers.show();
    this.count();
  }

  private tint(node: Node, color: number) {
    if (node.name === '猫眼') return;
    node.color = color;
    for (const child of node.children) this.tint(child, color);
  }

  /** The light shows the cat with a stolen fish. The cat is startled, and runs away. */
  private catchCat() {
    const { cat } = this;
    this.tint(cat, 0xffffff);
    cat.find('猫眼')!.active = false;
    cat.find('小鱼')!.active = true;
    Lite.audio.playAudio('被抓');
    run(
      cat,
      by(0.08, { y: 30 }, sineOut),
      by(0.08, { y: -30 }, sineIn),
      wait(0.3),
      together(LEAPS, by(0.8, { x: -420 })),
      hide,
    );
  }

  // ---- the sink, and the wall behind the fridge

  /** The sink stays where it is while the next part slides in. */
  protected override change(before: Node, next: Node) {
    const sink = next.child('水槽');
    if (!sink || !before.child('水槽')) return super.change(before, next);
    before.active = false;
    next.active = true;
    for (const child of next.children)
      if (child !== sink) run(child, by(0, { x: SLIDE_UNITS }), by(0.35, { x: -SLIDE_UNITS }, backOut));
  }

  protected override bring(name: string) {
    super.bring(name);
    if (name !== '墙') return;
    stop(this.part);
    this.part.x = 0;
    this.dust.active = false;
  }

  /** Called when all parts are back. Fills the fridge with fresh food, and brings back the cat. */
  private feast() {
    Lite.audio.playAudio('变干净');
    run(this.machine.child('美食')!, show, pop());
    stop(this.cat);
    this.cat.find('小鱼')!.active = false;
    this.cat.set({ ...CAT, active: true });
    this.cat.play('wave', 0);
  }
}
