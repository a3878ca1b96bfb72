// The player looks after a stray cat in eight steps: cleans its fur, treats its wounds, and feeds it a fish.

import {
  backOut,
  call,
  hide,
  inTurn,
  leap,
  type Node,
  repeat,
  run,
  type Sprite,
  sineOut,
  type Touch,
  to,
  wait,
} from '../../engine';
import { ticketOf } from '../../gameform/script/bench/layers';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { quiver } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

const HOP = leap(40, 0.32);
/** The opacity of a wound after the ointment. */
const SOOTHED = 90;

/** The swab. It can wipe the spray off one wound while other wounds are not sprayed yet. */
class Swab extends levelScratchToolItem<levelMap29> {
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.isHeld) return;
    for (const spray of this.map.named('药水层'))
      if (spray.state.isOver) ticketOf(spray).setClearMask(this.tip.toWorld());
  }
}

export class levelMap29 extends levelStepMap {
  /** The cat that takes the stray cat home. */
  friend!: Node;

  override readonly steps: Step[] = [
    { tool: '毛巾', wipes: ['灰'], left: 5 },
    { tool: '剃毛刀', wipes: ['毛'], left: 5 },
    { tool: '棉球', wipes: ['脏'], left: 5 },
    { tool: '药水', paints: ['药水层'] },
    { tool: '棉签', paints: ['药膏'], along: ['药水层'] },
    { tool: '创口贴', places: '贴好', hides: ['伤口'] },
    {
      tool: '香波',
      paints: ['泡沫层'],
      seen: 95,
      shows: ['干净'],
      hides: ['累了'],
      fades: ['泡沫层'],
      after: () => this.gleam(),
    },
    { tool: '食物', touches: '嘴部', acts: (fish) => this.feed(fish) },
  ];

  /**
   * Many players treat one wound after the other. So a later tool is no mistake while one of these layers is finished on
   * some wounds, but not on all.
   */
  private readonly between =
    (...layers: string[]) =>
    () =>
      layers.some((name) => new Set(this.named(name).map(({ state }) => state.isOver === true)).size > 1);

  override readonly tools: Record<string, ToolRow> = {
    毛巾: { angle: 30, sound: '毛巾擦' },
    剃毛刀: { angle: 40, sound: '剃毛', always: true, crumbs: [pic('毛1'), pic('毛2')], hurts: ['伤口心'] },
    棉球: { sound: '护脚膏', strikes: true },
    药水: { sound: '喷雾', always: true, effect: 'penwu_bai', excused: this.between('脏') },
    棉签: { type: Swab, angle: 40, sound: '涂抹保湿霜', excused: this.between('脏') },
    创口贴: { sound: '创口贴', excused: this.between('脏', '药水层', '药膏') },
    香波: { sound: '泡沫清洁', effect: 'ef_010' },
    // Offering a fish too early is no mistake.
    食物: { excused: true },
  };

  override readonly brush = 44;
  override readonly brushes = { 灰: 110, 毛: 90, 泡沫层: 130, 脏: 70, 药水层: 70, 药膏: 70 };

  /** The swab may touch a wound that is already sprayed, even if others are not. */
  override verdictOn(tool: levelScratchToolItem, isLetGo: boolean) {
    const isSprayed = (wound: Node) => wound.state.isOver === true && tool.isOn(wound);
    if (tool.node.name === '棉签' && this.jobsOf('药水').length && this.named('药水层').some(isSprayed)) return 'fine';
    return super.verdictOn(tool, isLetGo);
  }

  /** Also lets the ointment sink in and the wound fade, as soon as there is enough ointment on the wound. */
  override judge(layer: Node, job: Job) {
    const wasOver = layer.state.isOver;
    const isOver = super.judge(layer, job);
    if (layer.name === '药膏' && isOver && !wasOver) {
      run(layer, to(1, { opacity: 0 }), hide);
      run(this.named('伤口')[this.named('药膏').indexOf(layer)]!, to(1, { opacity: SOOTHED }));
    }
    return isOver;
  }

  /**
   * If the shaver has hurt a wound, shakes the wounds. Showing the same stroke again would not help, and the offer to go
   * on must not name the shaver as the right tool.
   */
  override correct(wrong?: Node) {
    if (!wrong || !this.jobsOf(wrong.name).length) return super.correct(wrong);
    this.right = null;
    for (const name of ['伤口', '脏']) this.named(name).forEach(quiver);
  }

  /** Lets the washed fur shine for a moment, as soon as the foam has faded. */
  private gleam() {
    const fur = this.named('干净')[0] as Sprite;
    const wears = (look: Sprite['look']) =>
      call(() => {
        fur.look = look;
      });
    run(fur, wait(1), wears('shine'), wait(3.3), wears('none'));
  }

  /** Lets the cat eat the fish in two bites. The fish does not go back to the tray. */
  private feed(fish: Node) {
    const [mouth] = this.named('嘴部');
    const { x, y } = mouth!.inSpaceOf(fish.parent!);
    fish.state.isOver = true;
    return inTurn(
      to(0.2, { x: x + 20, y }, sineOut),
      to(0.15, { scale: 0.6, x: x + 10 }),
      wait(0.15),
      to(0.15, { scale: 0, x }),
      call(() => Lite.audio.playAudio('喵')),
    );
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    run(this.friend, to(0.7, { x: 330 }, backOut), repeat(3, HOP));
    run(this.roleNode, repeat(3, HOP));
  }
}
