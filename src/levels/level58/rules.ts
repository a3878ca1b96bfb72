// The player repairs a broken powder compact: sorts the shards of powder by colour, cleans the case and the pans,
// grinds the shards, and presses the powder into the pans.

import {
  type Action,
  backOut,
  call,
  clock,
  cubicIn,
  type Figure,
  hide,
  inTurn,
  type Node,
  oval,
  pop,
  repeat,
  run,
  type Sprite,
  set,
  sineInOut,
  sineOut,
  to,
  wait,
  world,
} from '../../engine';
import { makeWhole } from '../../gameform/script/bench/layers';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { VANISH } from '../../gameform/script/motions';
import type { Mistake } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { Dish, Tweezers } from './shards';

/** The colours of the two powders. */
export const COLOURS = { left: 0xff8ca4, right: 0xa287ee } as const;
type Side = keyof typeof COLOURS;

const DISHES = ['透明容器_1', '透明容器_2'] as const;
const WASHING = ['清洁液', '牙刷', '喷瓶', '酒精片'];

/** A short pause after some steps, in which the player can look at the result. */
const ADMIRED: Step = { takes: 0.3, praised: false };

/** Several mistakes within this time count as one. */
const MISTAKE_PAUSE_SECONDS = 2;

/** The time to grind one shard. */
const GRIND_SECONDS = 0.12;
const SHAKE = inTurn(to(0.06, { angle: 5 }), to(0.06, { angle: -5 }));

export class levelMap58 extends levelStepMap {
  /** Five shards of each colour. */
  shards: Node[] = [];
  dishes: Node[] = [];
  /** The cat that has dropped the compact. It looks out of the mirror of the repaired compact. */
  cat!: Figure;
  arm!: Node;
  blush: Node[] = [];
  /** The paw prints that lead away from the compact. The further the player gets, the fewer are left. */
  prints!: Node;
  /** The apology of the cat, with a fish as a present. Both are hidden until the win. */
  letter!: Node;

  /** The colour that belongs in each dish. */
  private readonly kept = new Map<Node, Side>();
  /** The pan into which a dish is being poured. */
  aimed: Node | null = null;
  isPouring = false;
  private lastMistake = Number.NEGATIVE_INFINITY;

  override readonly steps: Step[] = [
    { part: '合盒', taps: '盒盖', tray: [] },
    { part: '碎盒', name: '夹碎片', tool: '镊子', uses: '碎粉', tray: ['镊子', '粉刷', '棉签', ...DISHES] },
    { tool: '粉刷', wipes: ['粉尘'] },
    { tool: '棉签', wipes: ['残粉'], praised: true },
    ADMIRED,
    ...this.cleaned('正面'),
    { name: '翻面', taps: '盒盖' },
    ...this.cleaned('背面'),
    ...this.cleaned('铁盘'),
    ADMIRED,
    {
      all: DISHES.map((_, i) => ({
        tool: '打磨机',
        touches: `研磨${i + 1}`,
        acts: (grinder: Node) => this.grinds(grinder, this.dishes[i]!),
      })),
      tray: ['打磨机', '印章', ...DISHES],
    },
    { name: '倒粉', all: DISHES.map((tool) => ({ tool, touches: '粉位', acts: (dish: Node) => this.pours(dish) })) },
    { name: '压粉', tool: '印章', places: '压粉', praised: true },
    ADMIRED,
    { part: '空盒', tool: '胶水', reveals: '胶', tray: ['胶水'] },
    { name: '装盘', things: 2, tray: ['粉盘_1', '粉盘_2'] },
  ];

  // When the first shards are sorted or the first pan is full, the player may think that it is the next tool's turn.
  override readonly tools: Record<string, ToolRow> = {
    镊子: { type: Tweezers, angle: 40 },
    粉刷: {
      angle: 40,
      sound: '小刷子',
      effect: 'saohui',
      excused: () => this.shards.some(({ state }) => state.isOver),
    },
    棉签: { angle: 40, sound: '刮黑头' },
    清洁液: { angle: 60, sound: '挤清理液', strikes: true },
    牙刷: { angle: 20, sound: '小刷子', effect: 'ef_010' },
    喷瓶: { sound: '喷雾', effect: 'ef_penwu' },
    酒精片: { sound: '毛巾擦', resting: '包装' },
    打磨机: { sound: '打碎器' },
    透明容器_1: { type: Dish },
    透明容器_2: { type: Dish },
    印章: { sound: '印章', excused: () => this.named('粉位').some(({ state }) => state.lock) },
    胶水: { angle: 60, sound: '挤胶水', strikes: true, resting: '胶盖' },
  };

  override readonly items = [
    row('粉盘', levelPutItem, () => ({
      missGoes: 'home',
      inHand: { scale: 1 },
      putDepth: 1,
      initParent: this.emptyCase,
      isPutOverCanMove: true,
    })).into(() => this.emptyCase.children.filter(({ name }) => name === '盘位')),
    row('', null),
  ];

  override readonly praises = 'steps';
  override readonly mistakes = 'layers';
  override readonly endsStrokes = true;
  override readonly leastStroke = 0.37;
  override readonly brush = oval(180, 430);
  override readonly brushes = { 粉尘: oval(170, 330), 残粉: oval(140, 300) };
  override readonly partWay = 'below';
  override readonly rest = 3.6;
  override readonly ending = {
    ...CARE_ENDING,
    winSounds: ['变干净', '收纳成功'],
    toLeft: false,
    extra: 200,
    hops: false,
  };

  protected override setUpItems() {
    super.setUpItems();
    this.letter.active = false;
  }

  private get emptyCase() {
    return this.roleNode.child('空盒')!;
  }

  // ---- the shards

  private colourOf(shard: Node): Side {
    return shard.name.endsWith('left') ? 'left' : 'right';
  }

  accepts(dish: Node, shard: Node): boolean {
    const side = this.colourOf(shard);
    if (!this.kept.size)
      for (const one of this.dishes) this.kept.set(one, (one === dish) === (side === 'left') ? 'left' : 'right');
    return this.kept.get(dish) === side;
  }

  /**
   * Returns the dish for this shard. Before the first shard is in a dish, both dishes are right. Then the result is
   * only a suggestion.
   */
  dishFor(shard: Node): Node {
    const side = this.colourOf(shard);
    const own = this.dishes.find((dish) => this.kept.get(dish) === side);
    return own ?? this.dishes[side === 'left' ? 0 : 1]!;
  }

  // ---- cleaning

  /** Returns the steps that clean a part of the compact. */
  private cleaned(part: string): Step[] {
    return [
      { part, tray: [...WASHING, ...DISHES], tool: '清洁液', reveals: '泡沫' },
      { tool: '牙刷', wipes: ['污渍'], along: ['泡沫'] },
      // After scrubbing, the part already looks clean. So the spray bottle hops to show that there is more to do.
      { tool: '喷瓶', paints: ['水珠'], before: () => this.showDue('hop') },
      { tool: '酒精片', wipes: ['水珠'], praised: true },
    ];
  }

  override finish(job: Job) {
    // Cover the whole part with foam, which the next tool scrubs off.
    if (job.work.reveals === '泡沫') for (const foam of this.named('泡沫')) makeWhole(foam, this.brush);
    super.finish(job);
    const left = this.prints.children.filter(({ active }) => active);
    const share = 1 - this.itemNumCur / this.itemNumTotal;
    const [print] = left.slice(Math.ceil(this.prints.children.length * share));
    if (print) run(print, VANISH);
  }

  /** Counts several mistakes in quick succession as one. */
  override onErrorGameOver(mistake: Mistake | null = null) {
    if (clock.play - this.lastMistake < MISTAKE_PAUSE_SECONDS) return this.correct(mistake?.by);
    this.lastMistake = clock.play;
    super.onErrorGameOver(mistake);
  }

  /** The case opens and turns over in its place. Other parts slide in as usual. */
  protected override change(before: Node, next: Node) {
    if (next.name === '碎盒') {
      Lite.audio.playAudio('物品吸附音效');
      before.active = false;
      next.active = true;
      return run(next.child('镜盖')!, set({ scaleY: 0.1 }), to(0.35, { scaleY: 1 }, backOut));
    }
    if (next.name !== '背面') return super.change(before, next);
    Lite.audio.playAudio('物品吸附音效');
    run(before, to(0.16, { scaleX: 0 }, cubicIn), set({ active: false, scaleX: 1 }));
    run(next, set({ active: true, scaleX: 0 }), wait(0.16), to(0.25, { scaleX: 1 }, backOut));
  }

  // ---- grinding and pressing the powder

  private puff(parent: Node, x = 0, y = 0) {
    const cloud = Lite.entity.showEntity('saohui', parent, { x, y });
    this.scheduleOnce(() => cloud && Lite.entity.hideEntity(cloud), 0.5);
  }

  private grinds(grinder: Node, dish: Node): Action {
    const { x, y } = dish.inSpaceOf(grinder.parent!);
    const shards = this.shards.filter(({ parent }) => parent === dish);
    const heap = dish.child('散粉') as Sprite;
    const home = grinder.state.tss!.initPos;
    heap.set({ active: true, scale: 0 }).color = COLOURS[this.kept.get(dish)!];
    const grind = call(() => {
      for (const [i, shard] of shards.entries()) run(shard, wait(i * GRIND_SECONDS), VANISH);
      run(heap, to(GRIND_SECONDS * shards.length, { scale: 0.64 }));
      run(dish, repeat(Math.round((GRIND_SECONDS * shards.length) / 0.12), SHAKE), set({ angle: 0 }));
    });
    return inTurn(
      to(0.12, { x: x + 16, y: y - 60, angle: 12 }, sineOut),
      grind,
      repeat(shards.length, inTurn(to(GRIND_SECONDS / 2, { angle: 20 }), to(GRIND_SECONDS / 2, { angle: 4 }))),
      to(0.16, { ...home, angle: 0 }, sineInOut),
    );
  }

  /** Returns the node with this name in the pan to which the place `well` belongs. */
  private at(name: string, well: Node) {
    return this.named(name)[this.named('粉位').indexOf(well)]!;
  }

  private pours(dish: Node): Action {
    const well = this.aimed!;
    const { x, y } = well.inSpaceOf(dish.parent!);
    const home = dish.state.tss!.initPos;
    const color = COLOURS[this.kept.get(dish)!];
    const powder = this.at('散粉', well) as Sprite;
    this.isPouring = true;
    // Tint all pictures of this powder: loose, pressed, and in the pan that the player puts into the case.
    for (const one of [powder, this.at('压粉', well), this.blockOf(well).child('压粉')!]) (one as Sprite).color = color;
    const pour = call(() => {
      Lite.audio.playAudio('倒粉状');
      run(dish.child('散粉')!, to(0.4, { scale: 0 }));
      run(powder.set({ active: true, scale: 0.1 }), to(0.4, { scale: 1 }, sineOut));
      this.puff(well);
    });
    return inTurn(
      to(0.15, { x: x - 50, y: y + 70, angle: -30 }, sineOut),
      pour,
      repeat(3, inTurn(to(0.07, { angle: -42 }), to(0.07, { angle: -26 }))),
      to(0.2, { ...home, angle: 0 }, sineInOut),
      call(() => {
        this.isPouring = false;
      }),
    );
  }

  private blockOf(well: Node) {
    return this.thing(`粉盘_${this.named('粉位').indexOf(well) + 1}`)!;
  }

  /** Called when the powder in a pan was pressed. */
  override placed(spot: Node) {
    const at = this.named('压粉').indexOf(spot);
    this.named('散粉')[at]!.active = false;
    this.puff(spot);
    const pan = this.named('盘')[at]!;
    run(pan, set({ scale: 0.92 }), to(0.25, { scale: 1 }, backOut));
  }

  // ---- the cat in the mirror

  /** The cat reaches out of the mirror, dips its paw into both powders, and colours its cheeks with them. */
  protected override winning() {
    const { cat, arm, blush } = this;
    const wells = this.named('盘位');
    // The pans must not move any more, since the paw goes to their positions.
    for (const pan of this.pans) pan.isPutOverCanMove = false;
    const dab = ({ x, y, state }: Node, i: number) => {
      return inTurn(
        set({ active: true, x: x * 0.36, angle: x * 0.17, scale: 0.8, scaleY: 0 }),
        to(0.28, { scaleY: 0.8 }, backOut),
        call(() => {
          this.puff(this.part, x, y);
          Lite.audio.playAudio('偷粉');
        }),
        wait(0.12),
        to(0.22, { scaleY: 0 }, sineInOut),
        call(() => {
          const cheek = blush[i]! as Sprite;
          cheek.color = (state.lock && this.powderIn(i)) || COLOURS.left;
          run(cheek.set({ active: true }), pop());
        }),
        wait(0.15),
      );
    };
    this.letter.active = true;
    run(this.letter.child('鱼')!, pop());
    run(this.thing('盘')!, to(0.5, { x: world.view.width }, cubicIn), hide);
    cat.play('glad', 0);
    run(
      arm,
      wait(0.5),
      ...wells.map(dab),
      set({ active: false }),
      call(() => cat.play('cheer', 0)),
    );
  }

  private get pans() {
    return this.things.flatMap(({ state: { tss } }) => (tss instanceof levelPutItem ? tss : []));
  }

  private powderIn(place: number) {
    const well = this.named('盘位')[place];
    const pan = this.pans.find(({ mUnlockNode }) => mUnlockNode === well);
    return (pan?.node.child('压粉') as Sprite | undefined)?.color;
  }
}
