// The player prepares a boy for the school photo: clears the blackheads out of his nose, and treats a pimple. The
// player can switch between these two tasks at any time.

import {
  backOut,
  by,
  cubicIn,
  type Figure,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  repeat,
  run,
  type Sprite,
  show,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { TAPS } from '../../gameform/script/guide/pointing';
import { answersFinger } from '../../gameform/script/level/answering';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { NOSE, SIZE } from './places';

const TOWEL_SECONDS = 4;

class Squeezer extends levelScratchToolItem<levelMap16> {
  /** Removes blackheads that the needle has already woken up, even if others are still asleep. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.isHeld && this.map.isAt('叫醒')) this.map.evictOneAt(this);
  }

  protected override takesAway(lodger: Node) {
    this.map.evict(lodger);
  }
}

const PUSHED = inTurn(by(0.06, { x: -4 }), by(0.08, { x: 8 }), by(0.08, { x: -8 }), by(0.06, { x: 4 }));
const BLINK = inTurn(show, wait(0.14), hide);
const TWINKLE = inTurn(
  to(0.35, { scale: 1.1, angle: 40, opacity: 255 }, sineOut),
  to(0.5, { scale: 0.2, angle: 90, opacity: 0 }),
  to(0.9, { angle: 0 }),
);

export class levelMap16 extends levelStepMap {
  cat!: Figure;
  flash!: Node;
  album!: Node;

  override readonly tracks: Step[][] = [
    [
      { tool: '毛巾', touches: '鼻头', acts: () => this.warm() },
      { tool: '挤痘器', wipes: ['油光'], on: '鼻头' },
      { name: '叫醒', tool: '挤痘针', reveals: '惊' },
      { name: '请出', tool: '挤痘器', removes: '黑头' },
      {
        tool: '面签棒',
        paints: ['鼻霜'],
        fades: ['鼻霜', '红'],
        hides: ['毛孔'],
        after: () => this.twinkle(),
      },
    ],
    [
      { tool: '挤痘针', touches: '痘心', shows: ['白头'] },
      {
        tool: '挤痘器',
        wipes: ['岩浆'],
        touched: 45,
        on: '痘痘',
        fades: ['岩浆'],
        hides: ['白头'],
        after: () => this.calm(),
      },
      { tool: '面签棒', paints: ['药膏'], fades: ['药膏', '痘痘'] },
    ],
  ];

  override readonly tools: Record<string, ToolRow> = {
    毛巾: { sound: '毛巾热敷', working: '热气' },
    挤痘针: { angle: 30, sound: '扎针', strikes: true },
    挤痘器: { type: Squeezer, angle: 30, sound: '刮黑头' },
    面签棒: { angle: 30, sound: '涂抹保湿霜' },
  };

  override readonly shades = true;
  override readonly brush = 40;
  override readonly brushes = { 油光: 50, 鼻霜: 60 };
  override readonly ending = { ...CARE_ENDING, hops: false, winWait: 5 };

  private get lids() {
    return this.named('闭眼')[0]!;
  }

  private readonly blinks = () => run(this.lids, BLINK);

  /** First the player has to tap the boy. Then he comes closer, and the tools appear. */
  protected override setUpItems() {
    super.setUpItems();
    const { roleNode, showItemNode } = this;
    const { x, y } = roleNode;
    roleNode.set({ x: 0, y: y - 30, scale: 0.84 });
    showItemNode.active = false;
    this.beckon(roleNode, TAPS, () => !showItemNode.active);
    const come = () => {
      roleNode.off(TOUCH_START, come);
      Lite.audio.playAudio('拖动音效');
      run(roleNode, to(0.8, { x, y, scale: 1 }, sineInOut));
      showItemNode.set({ active: true, x: -700 });
      run(showItemNode, wait(0.3), to(0.6, { x: 0 }, backOut));
    };
    roleNode.on(TOUCH_START, come);
    for (const lodger of this.named('黑头')) answersFinger(lodger, '叽');
    this.schedule(this.blinks, 3.7);
  }

  // ---- the nose

  /** The towel moves onto the nose by itself. */
  private warm() {
    const { x, y } = this.roleNode;
    return inTurn(to(0.25, { x, y: y + NOSE.y * SIZE, scale: 2.5 }, sineOut), wait(TOWEL_SECONDS));
  }

  evictOneAt(tool: levelScratchToolItem) {
    const awake = this.named('惊');
    const lodger = this.named('黑头').find((one, i) => awake[i]!.active && !one.state.isOver && tool.isOn(one));
    if (!lodger) return;
    lodger.state.isOver = true;
    this.evict(lodger);
  }

  /** Lets a blackhead jump off the nose with its suitcase. */
  evict(lodger: Node) {
    Lite.audio.playAudio('挤大黑头');
    this.named('惊')[this.named('黑头').indexOf(lodger)]!.opacity = 0;
    const way = lodger.x < 0 ? -1 : 1;
    stop(lodger);
    lodger.zIndex = 5;
    (lodger as Sprite).wear(pic('房客'));
    const hop = inTurn(by(0.3, { y: 190 }, sineOut), by(0.75, { y: -620 }, cubicIn));
    run(
      lodger,
      by(0.4, { y: 38 }, backOut),
      wait(0.15),
      together(hop, by(1.05, { x: way * 330, angle: way * -300 })),
      hide,
    );
    run(this.named('鼻')[0]!, PUSHED);
  }

  private twinkle() {
    run(this.named('亮')[0]!.set({ active: true, scale: 0.2, opacity: 0 }), forever(TWINKLE));
  }

  /** Flattens the pimple. */
  private calm() {
    run(this.named('痘痘')[0]!, to(0.4, { scaleX: 0.9, scaleY: 0.6 }, backOut));
  }

  // ---- the photo

  private wears(...names: string[]) {
    for (const name of ['斗眼', '看', '愁眉', '眉', '愁嘴', '笑嘴'])
      for (const one of this.named(name)) one.active = names.includes(name);
  }

  protected override winning() {
    this.wears('看', '眉', '笑嘴');
    run(this.named('笑嘴')[0]!, pop());
  }

  /** Shows the tray even if the boy was never tapped, since the ending slides it away. */
  protected override playEnding(isWin: boolean) {
    this.showItemNode.active = true;
    super.playEnding(isWin);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    run(this.roleNode, to(0.6, { x: 40, y: 20, scale: 0.7 }, sineInOut));
    // The boy blinks before the photo is taken, and hopes that his eyes will then stay open.
    this.unschedule(this.blinks);
    run(this.lids, repeat(2, inTurn(BLINK, wait(0.45))));
    this.scheduleOnce(() => this.shoot(), 1.3);
  }

  /** Takes the photo. The boy blinks again, and the cat is in the picture, too. */
  private shoot() {
    const { cat, flash, album } = this;
    Lite.audio.playAudio('咔嚓');
    stop(this.lids);
    this.lids.active = true;
    for (const name of ['相机', '相机带']) cat.part('body')!.child(name)!.active = false;
    cat.set({ x: -190, y: -300, scale: 0.95 });
    cat.play('wave', 0);
    album.active = true;
    run(flash.set({ active: true, opacity: 255 }), wait(0.08), to(0.7, { opacity: 0 }), hide);
  }
}
