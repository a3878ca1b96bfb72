// The player gives a pedicure to a yeti who has walked from the mountains to the sea. After the foot has been washed,
// four places can be treated in any order, each with its own steps.

import {
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  forever,
  hide,
  inTurn,
  type Node,
  type Point,
  pop,
  repeat,
  run,
  type Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
} from '../../engine';
import { Load } from '../../gameform/script/bench/Load';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { cutOff } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

/** The crab in the sand on the yeti's heel. */
export const GUEST = '小蟹';

/** The clippers close their jaws for a moment, and the claw flies off in a curve. */
class Clippers extends levelScratchToolItem {
  protected override takesAway(claw: Node) {
    const jaws = this.node as Sprite;
    jaws.wear(pic('合'));
    this.map.scheduleOnce(() => jaws.wear(pic('指甲钳')), 0.12);
    claw.zIndex = 5;
    run(claw, cutOff(claw.x < 0 ? -1 : 1));
  }
}

/** The crab dangles from the pliers until the player lets go of them. */
class Pliers extends levelScratchToolItem<levelMap53> {
  protected override readonly carried = new Load((guest) => this.map.release(guest));

  protected override takesAway(guest: Node) {
    this.carried.take(guest, this.node);
    this.map.pullOut(guest, this.tip);
  }
}

class Spray extends levelScratchToolItem<levelMap53> {
  protected override takesAway(sticker: Node) {
    this.map.blowAway(sticker);
  }
}

const NODS = inTurn(to(1.6, { angle: 2.5 }, sineInOut), to(1.6, { angle: -2.5 }, sineInOut));
const TICKLED = inTurn(to(0.09, { angle: 2 }, sineInOut), to(0.09, { angle: -2 }, sineInOut));
const GUSHES = inTurn(to(0.07, { scaleY: 1.3 }), to(0.07, { scaleY: 0.85 }));
const STRUGGLES = inTurn(to(0.12, { angle: 196 }, sineInOut), to(0.12, { angle: 164 }, sineInOut));

export class levelMap53 extends levelStepMap {
  head!: Node;
  face!: Sprite;
  cat!: Figure;
  jar!: Node;

  override readonly tracks: Step[][] = [
    [{ tool: '水枪', wipes: ['泥'] }],
    [
      { tool: '甲缝勾', wipes: ['甲泥'] },
      { tool: '指甲钳', removes: '长甲', praised: true },
    ],
    [
      { tool: '刮刀', wipes: ['贝壳'] },
      { name: GUEST, tool: '钳子', removes: GUEST },
      { tool: '棉签', paints: ['药膏'] },
      { tool: '纱布', places: '贴布', hides: ['药膏', '夹痕'] },
    ],
    [
      { tool: '刮刀', wipes: ['口香糖'] },
      { tool: '棉签', paints: ['乳霜'], fades: ['乳霜', '红'] },
    ],
    [
      { tool: '打磨机', wipes: ['硬茧'], sweeps: '小旗', hides: ['小旗'] },
      { tool: '喷雾', removes: '行李贴' },
    ],
  ];

  override readonly tools: Record<string, ToolRow> = {
    水枪: {
      sound: '水枪冲洗',
      always: true,
      effect: 'ef_001',
      effectScale: 0.9,
      working: '水柱',
      motions: { 水柱: GUSHES },
    },
    甲缝勾: { angle: 20, sound: '刮黑头' },
    指甲钳: { type: Clippers, angle: 20, sound: '剪猫指甲', strikes: true },
    刮刀: { angle: 45, sound: '刮刀', crumbs: [pic('沙屑'), pic('糖屑')] },
    钳子: { type: Pliers, angle: 30, sound: '夹', strikes: true },
    棉签: { angle: 30, sound: '涂抹保湿霜' },
    纱布: {},
    喷雾: { type: Spray, sound: '喷雾', always: true, effect: 'ef_penwu' },
    打磨机: { angle: 20, sound: '剃毛', always: true, crumbs: [pic('石屑'), pic('雪屑')] },
  };

  override readonly praises = 'strokes';
  override readonly shades = true;
  override readonly brush = 72;
  override readonly brushes = { 泥: 120, 硬茧: 80, 贝壳: 100, 药膏: 100 };
  override readonly limits = { left: 5, seen: 95 };
  override readonly ending = { ...CARE_ENDING, hops: false };

  private get wash(): Job | undefined {
    return super.jobs.find(({ work }) => work.tool === '水枪');
  }

  /** As long as there is mud, only washing is possible. */
  override get jobs(): Job[] {
    return this.wash ? [this.wash] : super.jobs;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.roleNode.on(TOUCH_START, this.giggle);
    run(this.head, forever(NODS));
    run(this.face, forever(inTurn(wait(3.1), this.turns('平静', '眨眼'), wait(0.12), this.turns('眨眼', '平静'))));
  }

  /** Returns an action that changes the look of the face, but only if the face still shows the look `from`. */
  private turns(from: '平静' | '眨眼', into: '平静' | '眨眼') {
    const { face } = this;
    return call(() => void (face.picture === pic(from) && face.wear(pic(into))));
  }

  private feels(look: '平静' | '偷笑' | '好痛' | '陶醉', seconds = 0) {
    this.face.wear(pic(look));
    this.unschedule(this.calm);
    if (seconds) this.scheduleOnce(this.calm, seconds);
  }

  private readonly calm = () => this.feels('平静');

  /** The yeti is ticklish: he giggles when a task is finished, and when the player touches his foot. */
  override finish(job: Job) {
    const wasDone = job.isDone;
    super.finish(job);
    if (!wasDone) this.giggle();
  }

  private readonly giggle = () => {
    if (!this.isPlaying) return;
    this.feels('偷笑', 1.6);
    Lite.audio.playAudio('偷笑');
    stop(this.roleNode);
    run(this.roleNode, repeat(4, TICKLED), to(0.08, { angle: 0 }));
  };

  protected override flinch() {
    this.feels('好痛', 1.4);
    Lite.audio.playAudio('好痛');
  }

  // ---- the crab and the sticker

  /** The crab holds on to the pliers and struggles. */
  pullOut(crab: Node, { x, y }: Point) {
    (crab as Sprite).wear(pic('惊蟹'));
    crab.set({ x, y: y + 40, zIndex: -1, angle: 180 });
    run(crab, forever(STRUGGLES));
  }

  /** The crab lands on its feet and walks off sideways. */
  release(crab: Node) {
    crab.moveInto(this.view);
    (crab as Sprite).wear(pic('小蟹'));
    const step = inTurn(by(0.09, { y: 14, x: -34 }), by(0.09, { y: -14, x: -34 }));
    run(
      crab.set({ angle: 0, scale: 1, zIndex: 30 }),
      to(0.45, { y: -310 }, cubicIn),
      wait(0.2),
      repeat(18, step),
      hide,
    );
  }

  /** A gust blows the sticker away. */
  blowAway(sticker: Node) {
    Lite.audio.playAudio('吹走');
    sticker.zIndex = 6;
    run(
      sticker,
      to(0.3, { angle: 14, scale: 1.15 }, backOut),
      together(by(1.1, { x: -560 }, sineInOut), by(1.1, { y: 420 }, cubicIn), by(1.1, { angle: -220 })),
      hide,
    );
  }

  // ---- the end

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { jar } = this;
    this.feels('陶醉');
    run(jar.set({ active: true, scale: 0 }), to(0.2, { scale: 1 }, backOut));
    run(
      this.roleNode,
      repeat(6, inTurn(to(0.2, { angle: 5 }, sineInOut), to(0.2, { angle: -5 }, sineInOut))),
      to(0.1, { angle: 0 }),
    );
    this.signs();
  }

  /** The cat has stepped into the cream. It hops over the foot to the jar, and leaves paw prints. */
  private signs() {
    const { cat, roleNode, view } = this;
    cat.moveInto(view);
    const hopTo = ({ x, y }: Point, high: number) => {
      const middle = Math.max(cat.y, y) + high;
      const up = inTurn(to(0.22, { y: middle }, sineOut), to(0.22, { y }, sineIn));
      return inTurn(together(to(0.44, { x }), up), to(0.06, { scaleY: 0.52 }), to(0.08, { scaleY: 0.62 }));
    };
    const prints = this.named('爪印');
    const steps = prints.flatMap((print) => [
      hopTo(print.inSpaceOf(view), 60),
      call(() => {
        run(print.set({ active: true }), pop());
        Lite.audio.playAudio('偷笑');
      }),
    ]);
    run(
      cat.set({ zIndex: 40 }),
      wait(0.2),
      ...steps,
      hopTo({ x: 330, y: -342 }, 40),
      call(() => cat.play('cheer', 0)),
    );
    run(roleNode, repeat(12, TICKLED), to(0.1, { angle: 0 }));
  }
}
