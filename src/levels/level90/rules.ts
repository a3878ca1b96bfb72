// The player bakes mooncakes: mixes and rolls the dough, fills and presses the cakes, brushes them with oil, bakes
// them, and packs them as a present. At the end, the cat eats a cake.

import {
  type Action,
  backOut,
  call,
  type Figure,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  rock,
  run,
  type Sprite,
  set,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  tintTo,
  to,
  together,
  wait,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import { closerThan } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { VANISH } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { PIECES, PITCH, SHEET } from './places';
import { Mould, OilBrush, RollingPin, Stirrer } from './tools';

/**
 * The three kinds of cakes: lotus, red bean and green tea. Each has a colour for the filling, for the raw cake and for
 * the baked cake.
 */
export const KINDS = [
  { filling: 0xffc75a, raw: 0xfff0cc, baked: 0xf5b04e, picture: '月饼0' },
  { filling: 0xc4606c, raw: 0xfbd0c8, baked: 0xe78d62, picture: '月饼1' },
  { filling: 0x97c25e, raw: 0xdcecb8, baked: 0xc0b352, picture: '月饼2' },
] as const;
const FILLINGS = ['馅料0', '馅料1', '馅料2'];

const INGREDIENTS = ['油_1', '面粉_2', '黄_3'];
const CUT_SECONDS = 0.2;
const BAKING_SECONDS = 1;

/** Returns the place in which an item lies. */
const placeOf = (thing: Node | null) => (thing?.state.tss as LevelInnerItem | undefined)?.mUnlockNode;

export class levelMap90 extends levelStepMap {
  /** The yard with the cat. */
  yard!: Node;
  moon!: Sprite;
  cat!: Figure;
  /** The cake in the paws of the cat. */
  snack!: Sprite;
  present!: Node;

  /** The kind of filling in each of the six pieces. */
  private readonly kinds: number[] = Array.from({ length: PIECES }, () => 0);

  override readonly steps: Step[] = [
    {
      part: '和面',
      all: [
        { tool: '油_1', touches: '碗', acts: this.pours('油'), praised: true },
        { tool: '黄_3', touches: '碗', acts: this.pours('黄'), praised: true },
      ],
      tray: INGREDIENTS,
    },
    { tool: '捣蛋器_4', uses: '碗', before: () => this.offer('捣蛋器_4') },
    {
      tool: '面粉_2',
      touches: '碗',
      acts: this.pours('面粉'),
      tray: INGREDIENTS,
      before: () => this.uncover(),
    },
    { tool: '刷子_5', uses: '碗', before: () => this.offer('刷子_5') },
    {
      part: '案板',
      tool: '擀面杖_6',
      uses: '擀面杖范围',
      tray: ['擀面杖_6'],
      before: () => run(this.thing('食谱')!, VANISH),
    },
    { name: '切', things: PIECES - 1, before: () => this.cut() },
    { name: '填馅', things: PIECES, tray: FILLINGS },
    { tool: '磨具_7', places: '月饼', tray: ['磨具_7'] },
    {
      part: '烤盘',
      all: [
        { tool: '刷子1_8', passes: '油碗' },
        {
          tool: '刷子1_8',
          paints: ['油光'],
          seen: 90,
          waits: () => this.jobs.some(({ work, count }) => work.passes && !count),
        },
      ],
      tray: ['刷子1_8'],
      before: () => this.showCakes('饼', 'raw'),
    },
    { part: '烤箱', taps: '旋钮', tray: [], before: () => this.goOut() },
    { name: '烤', takes: BAKING_SECONDS + 0.75, before: () => this.bake() },
    {
      part: '装盒',
      name: '装盒',
      things: 1,
      tray: ['礼盒', '抹茶月饼', '月饼盒'],
      before: () => run(this.yard, to(0.4, { opacity: 0 }), hide),
    },
    { things: 1, on: '礼盒' },
    { things: 1, on: '月饼盒', praised: true },
  ];

  override readonly tools: Record<string, ToolRow> = {
    油_1: {},
    // Does no harm once the mixing has begun: the player may think that it is finished.
    面粉_2: { excused: () => this.named('糖油').some(({ active }) => active) },
    黄_3: {},
    捣蛋器_4: { type: Stirrer, angle: 30, sound: '搅拌' },
    刷子_5: { type: Stirrer, angle: 30, sound: '搅拌' },
    擀面杖_6: { type: RollingPin, sound: '擀面杖' },
    磨具_7: { type: Mould },
    刷子1_8: { type: OilBrush, angle: 40, sound: '小刷子' },
  };

  override readonly items = [
    row('馅料', LevelInnerItem, {
      hits: closerThan(76),
      inHand: { scale: 1 },
      putDepth: 1,
      putSound: '戴美瞳',
    }).into(() => this.roleNode.child('案板')!.children.filter(({ name }) => name === '馅位')),
    row('抹茶月饼', LevelInnerItem, { hits: closerThan(70), inHand: { scale: 1 }, putDepth: 1 }).into(() => [
      this.thing('礼盒')!.child('空位')!,
    ]),
    ...['礼盒', '月饼盒'].map((named, i) =>
      row(named, LevelInnerItem, {
        hits: closerThan(110),
        missing: needs(i ? '礼盒' : '抹茶月饼'),
        inHand: { scale: 1 },
        putDepth: 1,
      }).into(() => [this.roleNode.child('装盒')!.child(named)!]),
    ),
    row('', null),
  ];

  override readonly praises = 'steps';
  override readonly brush = 190;
  override readonly endsStrokes = true;
  override readonly partWay = 'below';
  override readonly rest = 4.6;
  override readonly ending = TRAY_ENDING;

  protected override setUpItems() {
    super.setUpItems();
    this.yard.active = false;
    // This cake belongs in the gift box, so the box is its drop zone.
    const cake = this.thing('抹茶月饼')!.state.tss!;
    cake.setData({ ...cake.data, areaNode: this.thing('礼盒') });
  }

  // ---- the bowl

  /** Pours an ingredient into the large bowl. */
  private pours(name: string) {
    return (bowl: Node): Action => {
      const { x, y } = this.part.inSpaceOf(bowl.parent!);
      const pour = call(() => {
        Lite.audio.playAudio(name === '面粉' ? '倒粉状' : '倒茶');
        run(bowl.child('料')!, to(0.35, { scale: 0 }, sineIn));
        run(this.named(name)[0]!.set({ active: true, scale: 0.2 }), to(0.5, { scale: 1 }, backOut));
      });
      return inTurn(
        to(0.15, { x: x - 60, y: y + 130, angle: -24 }, sineOut),
        pour,
        to(0.25, { angle: -46 }),
        wait(0.1),
      );
    };
  }

  /** Adds a tool to the tray. The ingredients there are not moved, because one of them may still be on its way home. */
  private offer(name: string) {
    const tool = this.thing(name)!;
    run(tool.set({ active: true }), pop(0.2, 0.1, tool.scale));
  }

  /** Takes the lid off the flour, which is due now. */
  private uncover() {
    const lid = this.thing('面粉_2')!.child('盖')!;
    run(lid, wait(0.3), to(0.4, { x: -90, y: 110, angle: 50, opacity: 0 }, sineOut), hide);
  }

  /** Mixes the ingredients in the bowl. The lumps get smaller, so that the player can see how much is left to do. */
  stir(tool: string, share: number, way: number) {
    const names = tool === '捣蛋器_4' ? ['油', '黄', '糖油'] : ['糖油', '面粉', '面团'];
    const [under, lumps, mix] = names.map((name) => this.named(name)[0]!);
    const isDone = share === 1;
    under!.set({ active: !isDone, scale: 1 - 0.3 * share });
    lumps!.set({ active: !isDone, scale: 1 - 0.6 * share, zIndex: 1 });
    mix!.set({ active: true, opacity: 255 * share });
    for (const part of [under!, lumps!, mix!]) part.angle += way * 0.16;
    if (isDone) run(mix!, pop());
  }

  // ---- the board

  roll(share: number) {
    const [ball] = this.named('面团');
    const [sheet] = this.named('面条');
    if (ball!.active && share > 0.05) {
      ball!.active = false;
      sheet!.active = true;
    }
    sheet!.set({ scaleX: 0.46 + 0.54 * share, scaleY: 0.72 + 0.28 * share });
  }

  /** Cuts the dough into six pieces, which then become round. */
  private cut() {
    const sheet = this.named('面条')[0] as Sprite;
    const strips = this.named('条');
    const [blade] = this.named('刀片');
    const cuts = Array.from({ length: PIECES - 1 }, (_, i) => {
      const x = (i + 1 - PIECES / 2) * PITCH;
      return inTurn(
        set({ active: true, x, y: SHEET.height / 2 + 120, opacity: 255 }),
        to(CUT_SECONDS * 0.6, { y: 20 }, sineIn),
        call(() => {
          Lite.audio.playAudio('切');
          strips[i]!.active = true;
          sheet.fill = 1 - (i + 1) / PIECES;
          if (i === PIECES - 2) this.pressRound();
          this.count(blade!);
        }),
        wait(CUT_SECONDS * 0.4),
      );
    });
    run(blade!, wait(0.2), ...cuts, to(0.15, { opacity: 0 }), hide);
  }

  private pressRound() {
    const strips = this.named('条');
    const rounds = this.named('面剂');
    this.named('面条')[0]!.active = false;
    for (const [i, strip] of strips.entries()) {
      const round = rounds[i]!;
      run(
        strip.set({ active: true }),
        wait(0.06),
        to(0.2, { ...round.position, scaleX: 1.4, scaleY: 0.4 }, sineInOut),
        hide,
      );
      run(round, wait(0.25), set({ active: true }), pop());
    }
  }

  /** Remembers the kind of each filling that was placed. Closes the gift box when the last cake is in it. */
  protected override counted(thing: Node | null) {
    const place = placeOf(thing);
    if (place?.name === '馅位') this.kinds[this.named('馅位').indexOf(place)] = Number(thing!.name.at(-1));
    else if (place?.name === '空位') run(this.thing('礼盒')!.child('盒盖')!, wait(0.3), set({ active: true }), pop());
  }

  private shape(cake: Sprite, kind: number, state: 'raw' | 'baked') {
    cake.wear(pic(KINDS[kind]!.picture));
    cake.color = KINDS[kind]![state];
  }

  private showCakes(name: string, state: 'raw' | 'baked') {
    for (const [i, cake] of this.named(name).entries()) this.shape(cake as Sprite, this.kinds[i]!, state);
  }

  /** Replaces the piece of dough with a raw cake. The filling decides the colour and the pattern of the cake. */
  stamp(spot: Node) {
    Lite.audio.playAudio('盖章');
    run(spot.set({ active: true }), pop());
    const at = this.named('月饼').indexOf(spot);
    this.shape(spot as Sprite, this.kinds[at]!, 'raw');
    this.named('面剂')[at]!.active = false;
    const place = this.named('馅位')[at];
    for (const filling of this.part.children) if (placeOf(filling) === place) filling.active = false;
  }

  // ---- the yard

  private goOut() {
    run(this.yard.set({ active: true }), fadeIn(0.5));
    for (const [i, cake] of this.named('侧饼').entries()) (cake as Sprite).color = KINDS[this.kinds[i]!]!.raw;
  }

  /** Bakes the cakes, which rise and turn brown until the oven rings. */
  private bake() {
    const [knob] = this.named('旋钮');
    const [fire] = this.named('火光');
    Lite.audio.playAudio('开关');
    const sounds = ['加热器', '计时器'].map((name) => Lite.audio.playAudio(name, true));
    run(
      fire!.set({ active: true, opacity: 0 }),
      forever(inTurn(to(0.4, { opacity: 255 }, sineInOut), to(0.4, { opacity: 150 }, sineInOut))),
    );
    for (const [i, cake] of this.named('侧饼').entries())
      run(
        cake,
        wait(i * 0.08),
        together(
          tintTo(BAKING_SECONDS * 0.9, KINDS[this.kinds[i]!]!.baked),
          to(BAKING_SECONDS * 0.9, { scaleY: 1.24 }, sineInOut),
        ),
      );
    run(
      knob!,
      to(0.25, { angle: -120 }, backOut),
      to(BAKING_SECONDS, { angle: 120 }),
      call(() => {
        for (const sound of sounds) Lite.audio.stopSound(sound);
        Lite.audio.playAudio('叮');
        stop(fire!);
        fire!.opacity = 120;
        const steam = Lite.entity.showEntity('saohui', this.part, { x: fire!.x, y: fire!.y + 60 });
        this.scheduleOnce(() => steam && Lite.entity.hideEntity(steam), 1);
        run(this.named('烤箱')[0]!, rock(3, 0.25));
        this.cat.play('cheer', 0);
      }),
    );
  }

  /** After the win, the cat in the yard eats a cake, and a bite is missing from the moon as well. */
  protected override winning() {
    const { yard, moon, cat, snack, present, part } = this;
    for (const thing of this.showItemNode.children) thing.active = false;
    present.active = snack.active = true;
    cat.play('holds', 0);
    run(part, wait(0.9), to(0.4, { opacity: 0 }), hide);
    run(yard, wait(0.9), set({ active: true }), fadeIn(0.5));
    run(
      snack,
      wait(2.2),
      to(0.2, { y: snack.y + 50 }, sineOut),
      call(() => {
        Lite.audio.playAudio('咬');
        snack.wear(pic('咬过')).color = 0xffffff;
      }),
      wait(0.3),
      call(() => {
        moon.wear(pic('月牙'));
        run(moon, set({ scale: 0.9 }), to(0.3, { scale: 1 }, backOut));
      }),
      to(0.2, { y: snack.y }),
      wait(0.9),
      // The cat eats the rest of the cake.
      to(0.2, { y: snack.y + 60, scale: 0.3 }, sineIn),
      hide,
      call(() => {
        Lite.audio.playAudio('吃惊');
        cat.play('idle', 0);
      }),
    );
  }
}
