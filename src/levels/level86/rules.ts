// The player turns a silk fan into a pond: spreads several coats of clear glue, cures them with a lamp, adds and paints
// a picture, and hangs up five jewels.

import {
  type Action,
  backOut,
  by,
  call,
  cubicIn,
  fadeIn,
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
  together,
  wait,
  world,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import { closerThan } from '../../gameform/script/item/levelPutItem';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { JEWELS } from './places';

const JEWEL_NAMES = Object.keys(JEWELS);

const FLASHES = 4;
const CURING_SECONDS = 2.4;
const FLASH_SECONDS = CURING_SECONDS / FLASHES / 2;
const SHINES = inTurn(to(FLASH_SECONDS, { opacity: 255 }, sineInOut), to(FLASH_SECONDS, { opacity: 0 }, sineInOut));
const SWAYS = inTurn(to(1.6, { scale: 1.035, angle: 2 }, sineInOut), to(1.6, { scale: 1, angle: -2 }, sineInOut));
/** One round of the fish. */
const SWIMS = by(9, { angle: -360 });

export class levelMap86 extends levelStepMap {
  /** The cat in the boat. */
  cat!: Sprite;
  glasses!: Node;
  arm!: Node;
  /** The lotus flowers on the lake, which open at the end. */
  buds: Node[] = [];

  private cured(): Step[] {
    return [
      { tray: ['紫光灯_2'], tool: '紫光灯_2', places: '紫光灯大', shows: ['灯钮'], praised: false },
      { taps: '灯钮' },
      { name: '固化', takes: CURING_SECONDS + 0.8, before: () => this.cure() },
    ];
  }

  override readonly steps: Step[] = [
    { tray: ['UV胶_1'], tool: 'UV胶_1', paints: ['胶'] },
    ...this.cured(),
    { tray: ['UV胶_1'], tool: 'UV胶_1', paints: ['粗胶'] },
    { tray: ['勺_3'], tool: '勺_3', paints: ['水波'], along: ['粗胶'], seen: 90 },
    { tray: ['UV胶_1'], tool: 'UV胶_1', paints: ['亮胶'] },
    ...this.cured(),
    { tray: ['贴纸_4'], tool: '贴纸_4', places: '贴纸', shows: ['白图'] },
    { name: '揭纸', takes: 1.5, before: () => this.peel() },
    {
      tray: ['笔_5'],
      tool: '笔_5',
      paints: ['橙鱼', '绿叶'],
      seen: 75,
      hides: ['白图'],
      before: () => this.wake(pic('猫看')),
    },
    { name: '装饰', things: JEWEL_NAMES.length, tray: JEWEL_NAMES, praised: true, before: () => this.outline() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    UV胶_1: { angle: 45, sound: '涂抹保湿霜' },
    紫光灯_2: {},
    勺_3: { angle: 40, sound: '搅拌' },
    贴纸_4: {},
    笔_5: { angle: 45, sound: '刮黑头', dipSound: '挤大黑头', colours: { 橙: pic('笔头橙'), 绿: pic('笔头绿') } },
  };

  override readonly items = [
    ...JEWEL_NAMES.map((named) =>
      row(named, LevelInnerItem, { hits: closerThan(90), inHand: { scale: 1 }, putDepth: 1 }).into(() => [
        this.part.child(`挂${named}/位${named}`)!,
      ]),
    ),
    row('', null),
  ];

  override readonly praises = 'steps';
  override readonly brush = 132;
  override readonly brushes = { 橙鱼: 92, 绿叶: 92 };
  /** The tray holds only the tool that is due, so nothing counts as a mistake. */
  override readonly mistakes = 'never';
  /** Gives the lotus flowers time to open. */
  override readonly rest = 4.4;
  /** Without the sound 变干净, since `winning` has already played it. */
  override readonly ending = { ...TRAY_ENDING, winSounds: ['收纳成功'] };

  private wake(look: ReturnType<typeof pic>) {
    const { cat } = this;
    cat.wear(look);
    run(cat, to(0.12, { scale: 1.08 }, sineOut), to(0.25, { scale: 1 }, backOut));
  }

  /** The lamp flashes with purple light. Meanwhile, the cat in the boat wears sunglasses. */
  private cure() {
    const [lamp, button, rays] = ['紫光灯大', '灯钮', '紫光'].map((name) => this.named(name)[0]!);
    const isLast = this.named('亮胶')[0]!.state.isOver === true;
    Lite.audio.playAudio('开关');
    const sound = Lite.audio.playAudio('加热器', true);
    run(button!, to(0.08, { scale: 0.88 }), to(0.2, { scale: 1 }, backOut));
    run(this.glasses.set({ active: true }), pop());
    const cured = call(() => {
      Lite.audio.stopSound(sound);
      button!.active = false;
      if (isLast) this.settle();
    });
    const leaves = call(() => {
      this.glasses.active = false;
      lamp!.set({ active: false, opacity: 255, scale: 1 });
      // Make the lamp usable again, since the player needs it a second time.
      this.thing('紫光灯_2')!.state.isOver = false;
    });
    run(rays!.set({ active: true, opacity: 0 }), repeat(FLASHES, SHINES), cured, hide);
    run(lamp!, wait(CURING_SECONDS + 0.3), to(0.4, { opacity: 0, scale: 1.12 }), leaves);
  }

  /** Replaces all coats of glue with moving water. */
  private settle() {
    const [water] = this.named('水纹');
    run(water!.set({ active: true }), fadeIn(0.4), forever(SWAYS));
    for (const coat of ['胶', '水波', '亮胶'].flatMap((name) => this.named(name))) run(coat, wait(0.4), hide);
  }

  /** Shows the outlines of the jewels in their places. */
  private outline() {
    for (const name of JEWEL_NAMES) run(this.part.child(`挂${name}/影`)!.set({ active: true }), fadeIn(0.5));
  }

  /** Hides the outline of a jewel that hangs in its place. */
  protected override counted(jewel: Node | null) {
    const outline = jewel?.parent?.child('影');
    if (outline) outline.active = false;
  }

  private peel() {
    const [sheet] = this.named('贴纸');
    run(
      sheet!,
      wait(0.4),
      call(() => Lite.audio.playAudio('揭纸')),
      together(by(1.1, { x: 60, y: 110, angle: -16 }, cubicIn), inTurn(wait(0.3), to(0.8, { opacity: 0 }))),
      hide,
    );
  }

  /** The pond comes alive: the fish swim, and the cat reaches for them. */
  protected override winning() {
    const { arm, buds } = this;
    const [school, painted] = ['鱼群', '橙鱼'].map((name) => this.named(name)[0]!);
    Lite.audio.playAudio('变干净');
    painted!.active = false;
    run(school!.set({ active: true }), forever(SWIMS));
    run(this.showItemNode, by(0.5, { x: world.view.width }, cubicIn), hide);
    const dips = call(() => {
      Lite.audio.playAudio('落水');
      const drops = Lite.entity.showEntity('ef_001', this.roleNode, { x: -96, y: -8 });
      this.scheduleOnce(() => drops && Lite.entity.hideEntity(drops), 0.5);
      // The fish flee.
      stop(school!);
      run(school!, by(0.8, { angle: -170 }, sineOut), forever(SWIMS));
    });
    run(
      arm,
      wait(0.9),
      set({ active: true, scaleY: 0 }),
      to(0.4, { scaleY: 0.92 }, backOut),
      dips,
      wait(0.4),
      to(0.25, { scaleY: 0 }, sineInOut),
      hide,
      call(() => {
        Lite.audio.playAudio('喵');
        this.wake(pic('猫惊'));
      }),
    );
    for (const [i, bud] of buds.entries()) {
      const { scale } = bud;
      const opens: Action = inTurn(
        wait(2.4 + i * 0.35),
        call(() => Lite.audio.playAudio('开花')),
        set({ active: true, scale: 0 }),
        to(0.5, { scale }, backOut),
      );
      run(bud, opens);
    }
  }
}
