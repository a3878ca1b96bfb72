// The player gets a goalkeeper's foot ready for the second half: washes and shaves it, treats its toes, and paints its
// nails. The tray holds one tool at a time.

import {
  backOut,
  by,
  call,
  type Figure,
  hide,
  inTurn,
  type Node,
  pop,
  repeat,
  run,
  type Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  to,
  together,
  wait,
} from '../../engine';
import { LevelLimbMap } from '../../gameform/script/bench/LevelLimbMap';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { cutOff } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

class Cutter extends levelScratchToolItem {
  protected override takesAway(piece: Node) {
    piece.zIndex = 9;
    run(piece, cutOff(piece.x < -100 ? -1 : 1));
  }
}

class Clippers extends Cutter {
  protected override takesAway(piece: Node) {
    super.takesAway(piece);
    const jaws = this.node as Sprite;
    jaws.wear(pic('合'));
    this.map.scheduleOnce(() => jaws.wear(pic('指甲刀')), 0.15);
  }
}

/** The hook. It brings out lost things and shows each of them for a moment. */
class Hook extends levelScratchToolItem {
  protected override takesAway(find: Node) {
    find.zIndex = 9;
    run(
      find,
      together(to(0.4, { scale: 1.7, angle: 0 }, backOut), by(0.4, { y: 90 }, sineOut)),
      wait(0.5),
      to(0.4, { scale: 0.3, opacity: 0 }, sineIn),
      hide,
    );
  }
}

const TAPS = inTurn(by(0.1, { y: 14 }, sineOut), by(0.1, { y: -14 }, sineIn));
const FLAPS = inTurn(to(0.07, { scaleX: 1.1 }), to(0.07, { scaleX: 1.5 }));
const TICKLED = inTurn(to(0.08, { angle: 1.6 }, sineInOut), to(0.08, { angle: -1.6 }, sineInOut));

export class levelMap72 extends LevelLimbMap {
  cat!: Figure;
  boot!: Node;
  ball!: Node;

  override readonly steps: Step[] = oneByOne([
    {
      tool: '搓泥海绵_11',
      wipes: ['泥'],
      along: ['草'],
      fades: ['草'],
      floods: '浑水',
      sweeps: '瓢虫',
      after: () => this.sweep('瓢虫', () => true),
    },
    { tool: '刷子_2', paints: ['泡沫'] },
    { tool: '毛巾_3', wipes: ['泡沫'] },
    { tool: '剃毛刀_6', wipes: ['腿毛'], left: 8 },
    { tool: '打磨机_8', wipes: ['老茧'], left: 8, fades: ['磨红'] },
    { tool: '纠甲器_12', places: '直甲', fades: ['卷甲'], shows: ['甲角'] },
    { tool: '切甲刀_5', removes: '甲角', fades: ['直甲'] },
    {
      tool: '棉签_1',
      wipes: ['红肿'],
      touched: 40,
      fades: ['红肿'],
      before: () => this.swell(),
      after: () => this.shrink(),
    },
    { tool: '指甲刀_9', removes: '甲尖' },
    {
      tray: ['弯头钩针_7'],
      all: [
        { tool: '弯头钩针_7', wipes: ['趾缝'], left: 8 },
        { tool: '弯头钩针_7', removes: '宝贝' },
      ],
    },
    {
      tool: '喷雾药_4',
      wipes: ['臭气'],
      left: 8,
      before: () => this.stink(),
      after: () => this.cat.play('sunbathe', 0),
    },
    { tray: ['指甲油瓶_10', '油瓶'], tool: '指甲油瓶_10', paints: ['甲油'], seen: 92 },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    搓泥海绵_11: { sound: '搓泥', effect: 'ef_002' },
    刷子_2: { angle: 30, sound: '毛巾擦', effect: 'ef_010', effectScale: 1 },
    毛巾_3: { sound: '毛巾擦' },
    剃毛刀_6: { angle: 20, sound: '刮刀', crumbs: [pic('毛1'), pic('毛2'), pic('毛3')] },
    打磨机_8: { angle: 30, sound: '打磨', crumbs: [pic('茧屑')] },
    纠甲器_12: {},
    切甲刀_5: { type: Cutter, angle: 30, sound: '切指甲', strikes: true },
    棉签_1: { angle: 30, sound: '刮黑头' },
    指甲刀_9: { type: Clippers, angle: 20, sound: '剪猫指甲', strikes: true },
    弯头钩针_7: { type: Hook, angle: 20, sound: '抠', strikes: true },
    喷雾药_4: { sound: '清洁剂', effect: 'ef_penwu', effectScale: 0.7 },
    指甲油瓶_10: { angle: -135, sound: '涂指甲油' },
  };

  override readonly brush = 100;
  override readonly brushes = { 泥: 110, 泡沫: 120, 腿毛: 80, 老茧: 60, 红肿: 50, 趾缝: 44, 甲油: 70 };
  override readonly ending = TRAY_ENDING;

  override readonly limbFrom = 'above';
  override readonly limbSound = '水花';

  /** The foot comes first, and then the tray. */
  override onShowLevelAnim() {
    super.onShowLevelAnim();
    run(this.showItemNode.set({ x: 700 }), wait(0.7), to(0.35, { x: 0 }, backOut));
  }

  /** Both feet twitch after each task. */
  override finish(job: Job) {
    const wasDone = job.isDone;
    super.finish(job);
    if (wasDone) return;
    run(this.boot, repeat(3, TAPS));
    run(this.roleNode, repeat(3, TICKLED), to(0.06, { angle: 0 }));
  }

  /** The ladybird is not washed off: it flies away when the sponge touches it. */
  override sweep(name: string, isMet: (thing: Node) => boolean) {
    for (const thing of this.named(name)) {
      if (thing.state.isOver || !isMet(thing)) continue;
      thing.state.isOver = true;
      Lite.audio.playAudio('飞走');
      stop(thing);
      run(
        thing.set({ zIndex: 9 }),
        together(by(1.3, { x: 460, y: 560 }, sineIn), to(0.4, { scale: 1.5, angle: -40 }), repeat(9, FLAPS)),
        hide,
      );
    }
  }

  // ---- the swollen toe

  private swell() {
    const [toe, referee] = [...this.named('红肿'), ...this.named('裁判')];
    Lite.audio.playAudio('鼓泡');
    run(toe!.set({ scale: 0.75 }), to(0.6, { scale: 1 }, backOut));
    this.scheduleOnce(() => {
      Lite.audio.playAudio('哨子');
      run(referee!.set({ active: true }), pop(), repeat(40, TICKLED));
    }, 0.5);
  }

  /** Lets the toe shrink. The referee, a germ that has made the toe swell, gives up and flies away. */
  private shrink() {
    const [toe, referee] = [...this.named('红肿'), ...this.named('裁判')];
    Lite.audio.playAudio('漏气');
    run(toe!, to(0.8, { scale: 0.7 }, sineInOut));
    (referee as Sprite).wear(pic('认输'));
    run(referee!, wait(0.5), together(by(1, { y: 120 }, sineIn), to(1, { opacity: 0 }, sineIn)), hide);
  }

  /** Lets the smell spread. The cat sulks until it is gone. */
  private stink() {
    const [cloud] = this.named('臭气');
    run(cloud!.set({ scale: 0.4 }), to(0.7, { scale: 1 }, sineOut));
    this.cat.play('sulk', 0);
  }

  // ---- the start of the second half

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { ball, boot, cat } = this;
    for (const badges of this.named('队徽')) run(badges.set({ active: true }), pop());
    Lite.audio.playAudio('哨子');
    run(boot, wait(0.5), by(0.16, { y: 40 }), by(0.12, { y: -80 }, sineIn), by(0.4, { y: 40 }, sineOut));
    run(
      ball.set({ zIndex: 20 }),
      wait(0.76),
      call(() => Lite.audio.playAudio('踢球')),
      together(
        to(0.9, { x: cat.x + 4, y: cat.y - 8 }),
        by(0.9, { angle: -540 }),
        inTurn(to(0.45, { scale: 1.7 }, sineOut), to(0.45, { scale: 0.72 }, sineIn)),
      ),
      call(() => {
        cat.play('paddle', 0);
        Lite.audio.playAudio('喵');
      }),
      repeat(6, inTurn(to(0.17, { scale: 0.86 }, sineOut), to(0.17, { scale: 0.72 }, sineIn))),
    );
  }
}
