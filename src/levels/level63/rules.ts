// The player repairs an old television: takes it apart, washes and solders the parts, rebuilds it, plugs it in, slaps
// it until the picture is clear, and changes the programme.

import {
  backOut,
  call,
  clock,
  forever,
  hide,
  inTurn,
  type Node,
  repeat,
  run,
  type Sprite,
  set,
  show,
  sineIn,
  sineOut,
  stop,
  TOUCH_END,
  to,
  together,
  wait,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import type { Step } from '../../gameform/script/bench/steps';
import { onPart, washed } from '../../gameform/script/bench/washing';
import { TAPS } from '../../gameform/script/guide/pointing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { hop, VANISH } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Plug } from './plug';

/** The steps for a part that is washed: spray it, then wipe off the foam together with the dirt. */
const sponged = (part: string) => onPart(part, washed('污渍', ['清洁剂', '海绵擦']));

/** The picture becomes clear after two slaps within this time, or after `SLOW_SLAPS` slower ones. */
const QUICK_SECONDS = 1;
const SLOW_SLAPS = 3;
/** Duration of the drama, in seconds. The ending of the level begins after it. */
const DRAMA = 8;

const WOBBLE = inTurn(to(0.05, { scale: 1.2 }), to(0.1, { scale: 0.9 }), to(0.05, { scale: 1 }));
const SLAPS = inTurn(repeat(2, inTurn(to(0.1, { scale: 0.8 }, sineIn), to(0.1, { scale: 1 }, sineOut))), wait(0.7));

export class levelMap63 extends levelTakeApartMap {
  /** The plug, its socket and its cables. */
  plugNode!: Node;
  /** Marks the wall socket, where a short circuit causes smoke. */
  socket!: Node;
  private slapped = Number.NEGATIVE_INFINITY;
  private slaps = 0;
  private sound = 0;

  override readonly steps: Step[] = [
    {
      name: APART,
      part: '电视',
      things: 9,
      tray: [],
      before: () => this.beckon(this.pieces, TAPS, this.isNext),
      after: () => this.showPlug(false),
    },
    ...sponged('外壳页').map((step, i) => (i ? step : { ...step, tray: ['海绵擦', '清洁剂', '刷子', '蓝光'] })),
    ...sponged('显示器页'),
    {
      part: '主板页',
      all: [
        { tool: '刷子', wipes: ['灰'] },
        { tool: '蓝光', wipes: ['焦'] },
      ],
    },
    ...sponged('按键页'),
    ...sponged('喇叭页').map((step, i) => (i ? { ...step, after: () => void Lite.audio.playAudio('试音') } : step)),
    { name: REBUILT, part: '电视', things: 9, tray: [], before: () => this.showPlug(true) },
    { name: '插电', things: 1, before: () => this.freePlug(), after: () => this.showSnow() },
    { name: '拍打', things: 1, before: () => this.beckon(this.machine, SLAPS), after: () => this.showNews() },
    { taps: '开关', after: () => this.showDrama() },
  ];

  /** `aside` is where a part lies after a tap: on the bench, and not on the plug. */
  override readonly parts: Record<string, PartRow> = {
    开关: { covers: ['外壳'], aside: { x: 590, y: -122, scale: 0.9 } },
    按钮: { covers: ['外壳'], aside: { x: -232, y: -300, scale: 0.9 } },
    外壳: { covers: ['显示器', '喇叭', '主板1'], aside: { x: -560, y: -172, scale: 0.36 } },
    喇叭: { aside: { x: 380, y: -122, scale: 0.8 } },
    主板1: { aside: { x: -444, y: -304, scale: 0.6 } },
    显示器: { covers: ['主板2', '主板3', '主板4'], aside: { x: -374, y: -168, scale: 0.4 } },
    主板2: { aside: { x: -346, y: -298, scale: 0.6 } },
    主板3: { aside: { x: 488, y: -122, scale: 0.6 } },
    主板4: { aside: { x: -570, y: -302, scale: 0.5 } },
  };

  override readonly ground = -128;

  override readonly tools: Record<string, ToolRow> = {
    海绵擦: { sound: '毛巾擦' },
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    刷子: { angle: 45, sound: '清洁刷', effect: 'saohui' },
    蓝光: { angle: 45, sound: '电焊', effect: 'dianhan', effectScale: 1 },
  };

  override readonly praises = 'strokes';
  override readonly endsStrokes = true;
  override readonly leastStroke = 0.5;
  override readonly brush = 250;
  override readonly brushes = { 灰: 230, 焦: 230 };
  override readonly routine = 1.5;
  override readonly mistakes = 'layers';
  override readonly partWay = 'left';
  override readonly tray = { way: 'right' } as const;
  override readonly rest = DRAMA;
  override readonly ending = {
    ...CURTAIN_ENDING,
    hops: false,
    slides: () => [this.roleNode, this.plugNode, this.showItemNode],
  };

  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.SHORT_CUT, this, this.burnThrough);
    this.machine.on(TOUCH_END, this.slap, this);
  }

  protected override setUpItems() {
    super.setUpItems();
    this.adopt(this.plugNode.child('插头')!, Plug).isPutOverCanMove = false;
  }

  // ---- power

  get isPowerDue() {
    return this.isAt('插电');
  }

  /** Shows or hides the plug. It is hidden while the parts of the television are cleaned. */
  private showPlug(isShown: boolean) {
    const { plugNode } = this;
    stop(plugNode);
    if (isShown) run(plugNode, wait(0.8), set({ opacity: 0 }), show, to(0.2, { opacity: 255 }));
    else plugNode.active = false;
  }

  /** Removes the tag from the plug, which is due now. */
  private freePlug() {
    const plug = this.plugNode.child('插头')!;
    run(plug.child('牌')!, VANISH);
    hop(plug);
  }

  private burnThrough() {
    Lite.audio.playAudio('短路');
    Lite.entity.showEntity('fx_dianyan', this.view, this.socket.position);
    this.reason = { wrong: this.plugNode.child('插头'), right: this.dueThings[0] };
    this.loseIn(2);
  }

  // ---- the programmes

  /** Plays a sound of the television, and stops the previous one. */
  private hear(name: string, isLoop = false) {
    if (this.sound) Lite.audio.stopSound(this.sound);
    this.sound = name ? Lite.audio.playAudio(name, isLoop) : 0;
  }

  private screen(name: string) {
    for (const other of ['雪花', '新闻', '剧']) {
      const picture = this.machine.child(other)!;
      stop(picture);
      picture.set({ active: other === name, opacity: 255 });
    }
    return this.machine.child(name)!;
  }

  private showSnow() {
    this.hear('雪花', true);
    run(
      this.screen('雪花').child('node2')!,
      forever(inTurn(set({ opacity: 0 }), wait(0.1), set({ opacity: 255 }), wait(0.1))),
    );
  }

  private slap() {
    if (!this.isAt('拍打') || !this.isPlaying) return;
    Lite.audio.playAudio('拍打');
    stop(this.machine);
    this.machine.scale = 1;
    run(this.machine, WOBBLE);
    const isQuick = clock.play - this.slapped <= QUICK_SECONDS;
    this.slapped = clock.play;
    if (isQuick || ++this.slaps === SLOW_SLAPS) {
      this.scheduleOnce(() => this.count(), 0.2);
      return;
    }
    // The picture appears for a moment, then disappears again.
    run(this.machine.child('新闻')!, set({ opacity: 200 }), show, to(0.8, { opacity: 0 }), hide);
    this.scheduleOnce(() => this.pointers.show(), QUICK_SECONDS);
  }

  private showNews() {
    this.hear('新闻');
    const news = this.screen('新闻');
    const away = (first: number, x: number, y: number) => inTurn(wait(first), to(3, { x, y }), hide);
    run(news.child('带子1')!, away(0, -650, -500));
    run(news.child('带子2')!, away(2, -650, 500));
    run(news.child('带子3')!, away(3, 650, 500));
    const headline = news.child('头条') as Sprite;
    run(
      headline,
      wait(5),
      set({ opacity: 255, scale: 1.4 }),
      to(2, { scale: 0.7 }, sineIn),
      call(() => {
        headline.look = 'shine';
      }),
    );
  }

  private showDrama() {
    this.hear('电视剧');
    Lite.audio.playAudio('风扇开关');
    // The player only watches from now on.
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, false);
    run(this.machine.child('开关')!, to(0.1, { angle: -45 }));
    run(this.machine, to(1.5, { scale: 1.12 }, sineOut));
    const logo = this.screen('剧').child('片名') as Sprite;
    run(
      logo.set({ scale: 0, opacity: 0 }),
      together(to(2, { opacity: 255 }), to(3, { scale: 1.2 })),
      to(0.5, { scale: 0.9 }, backOut),
    );
  }
}
