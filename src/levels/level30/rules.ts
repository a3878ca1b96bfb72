// The player dyes granny's hair: combs it, mixes the colour, paints the front and the back, and dries the hair under a
// cap and a hood.

import {
  backOut,
  by,
  call,
  clock,
  cubicIn,
  forever,
  inTurn,
  leap,
  type Node,
  repeat,
  run,
  Sprite,
  set,
  sineInOut,
  stop,
  TOUCH_START,
  tintTo,
  to,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import { type Job, layersOf, type Step } from '../../gameform/script/bench/steps';
import { TAPS } from '../../gameform/script/guide/pointing';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

/** The x position that hides the nodes in `front` or `behind`: far outside the screen. */
const AWAY = 4000;
const MIXED = 0xffaba6;
const DYES: Record<string, number> = { 管5: 0xedcc03, 管6: 0xffffff, 管7: 0xff0000 };
const WRONG: Record<string, number> = { 管1: 0x000000, 管2: 0xc02ed0, 管3: 0x1203ed, 管4: 0x1aed03 };
const DRIP_PAUSE_SECONDS = 0.3;
const DRY_HINT_PAUSE_SECONDS = 1.2;
/** Drops fall at most this far to the left or right of the bowl's middle, wherever the tube is. */
const RIM = 50;
/** The number of the step in which granny gets the cap. */
const CAP = 4;
const SHAKE = inTurn(to(0.06, { angle: 2 }), to(0.12, { angle: -2 }), to(0.06, { angle: 0 }));

const HOP = leap(22, 0.24);

/** A tube of dye. It drips while the player moves it over the bowl, and each drop changes the colour in the bowl. */
class DyeTube extends levelScratchToolItem<levelMap30> {
  private lastDrop = Number.NEGATIVE_INFINITY;

  protected override meets(thing: Node, job: Job) {
    super.meets(thing, job);
    this.squeeze();
  }

  /** Also lets the wrong colour drip, so that the player sees the mistake. */
  protected override fail() {
    this.squeeze();
    super.fail();
  }

  private squeeze() {
    if (clock.play - this.lastDrop < DRIP_PAUSE_SECONDS) return;
    this.lastDrop = clock.play;
    const { map } = this;
    const colour = DYES[this.node.name] ?? WRONG[this.node.name]!;
    Lite.audio.playAudio('挤染发膏');
    map.mix(colour);
    // The drop falls into the bowl, even if the tube is only over its rim.
    const [bowl] = map.named('碗');
    const { x, y } = this.tip.inSpaceOf(map.part);
    const inside = Math.min(bowl!.x + RIM, Math.max(bowl!.x - RIM, x));
    const drop = new Sprite('drop', pic('滴'), { x: inside, y, color: colour });
    map.part.add(drop);
    run(
      drop,
      by(0.2, { y: -60 }, cubicIn),
      call(() => drop.destroy()),
    );
  }
}

/** The brush for the dye. It paints nothing until the player has dipped it into the bowl. */
class DyeBrush extends levelScratchToolItem {
  private isWet = false;
  private lastHint = Number.NEGATIVE_INFINITY;

  override get stops() {
    const { map } = this;
    return this.isWet ? [] : [map.named('碗')[0]!, map.named('头')[0]!];
  }

  protected override does(job: Job): boolean {
    if (this.isWet) return super.does(job);
    const { map } = this;
    const [bowl] = map.named('碗');
    if (!bowl) return false;
    if (!this.isOn(bowl)) {
      // If the dry brush is over granny's hair, let the bowl hop.
      if (map.named('头').some((head) => this.isOn(head)) && clock.play - this.lastHint > DRY_HINT_PAUSE_SECONDS) {
        this.lastHint = clock.play;
        run(bowl, HOP, HOP);
      }
      return false;
    }
    this.isWet = true;
    (this.node as Sprite).picture = pic('刷子');
    Lite.audio.playAudio('挤染发膏');
    run(bowl, to(0.3, { opacity: 0 }));
    return true;
  }
}

export class levelMap30 extends levelStepMap {
  /** A picture of the colour that granny wants. */
  logo!: Node;
  /** The nodes that show granny from the front. They are outside the screen while she is turned round. */
  front: Node[] = [];
  /** The nodes that show granny from behind. They are outside the screen while she faces the player. */
  behind: Node[] = [];
  /** The cat, which appears at the end with the same curls as granny. */
  cat!: Node;
  private isOpen = true;

  override readonly steps: Step[] = [
    { name: '愿望', things: 1, tray: [], before: () => this.wish() },
    { tool: '梳子', paints: ['梳顺'], along: ['乱发'], seen: 90, on: '头', tray: ['梳子'] },
    {
      all: Object.keys(DYES).map((tool) => ({ tool, passes: '碗' })),
      tray: ['管1', '管2', '管3', '管4', '管5', '管6', '管7'],
      shows: ['碗'],
      after: () => this.mix(MIXED),
      before: () => {
        this.turnTo(true);
        this.bringOut('碗');
      },
    },
    {
      tool: '刷子',
      paints: ['染色'],
      along: ['梳顺'],
      seen: 90,
      on: '头',
      tray: ['刷子'],
      hides: ['碗'],
      before: () => this.bringOut('碗'),
    },
    // Turn granny to the front again before she gets the cap.
    { tool: '浴帽', places: '戴好', hides: ['染色'], tray: ['浴帽'], before: () => this.turnTo(true) },
    { tool: '烘发机', touches: '头顶', acts: (hood) => this.dry(hood), tray: ['烘发机'] },
  ];

  /** Tubes of a wrong colour must not be squeezed over the bowl, so they have the bowl in `hurts`. */
  override readonly tools: Record<string, ToolRow> = {
    梳子: { angle: 60, sound: '刷头发' },
    ...Object.fromEntries(Object.keys(DYES).map((tube) => [tube, { type: DyeTube, angle: 180 }])),
    ...Object.fromEntries(Object.keys(WRONG).map((tube) => [tube, { type: DyeTube, angle: 180, hurts: ['碗'] }])),
    刷子: { type: DyeBrush, angle: 50, sound: '刷头发' },
    浴帽: {},
    烘发机: {},
  };

  override readonly mistakes = 'never';
  override readonly brush = 90;
  /** In this time, the hood dries the hair. */
  override readonly rest = 3;
  /** Leave some time to look at granny and the cat. */
  override readonly ending = { ...CARE_ENDING, winWait: 5 };

  protected override setUpItems() {
    super.setUpItems();
    this.turnTo(true);
    this.roleNode.on(TOUCH_START, ({ isDouble }) => {
      // From the cap on, granny stays as she is.
      if (!isDouble && this.itemNumCur > 0 && this.itemNumCur < CAP && this.isPlaying) this.turnTo(!this.isOpen);
    });
    const [lids] = this.named('眼睛');
    run(lids!, forever(inTurn(set({ opacity: 0 }), wait(3), set({ opacity: 255 }), wait(0.14))));
  }

  /** Shows granny from the front if `isOpen` is true, otherwise from behind. */
  private turnTo(isOpen: boolean) {
    if (isOpen !== this.isOpen) {
      stop(this.roleNode);
      run(this.roleNode, set({ scaleX: 0.8 }), to(0.2, { scaleX: 1 }, backOut));
    }
    this.isOpen = isOpen;
    for (const node of this.front) node.x = isOpen ? 0 : AWAY;
    for (const node of this.behind) node.x = isOpen ? AWAY : 0;
  }

  private wish() {
    run(
      this.logo,
      set({ active: true, scale: 0 }),
      wait(1.5),
      to(0.2, { scale: 1.25 }, backOut),
      wait(2),
      to(0.5, { scale: 1, x: -498, y: 122 }, sineInOut),
      call(() => this.count()),
    );
  }

  private bringOut(name: string) {
    for (const node of this.named(name)) node.set({ active: true, opacity: 255 });
  }

  mix(colour: number) {
    const dye = this.named('碗')[0]!.child('染膏')!;
    stop(dye);
    run(dye.set({ active: true }), tintTo(0.3, colour));
  }

  /** When the hair on one side is done, the guiding hand shows that a tap turns granny round. */
  override judge(layer: Node, job: Job): boolean {
    const wasOver = layer.state.isOver;
    const isOver = super.judge(layer, job);
    const isTurnedAway = () =>
      layersOf(job.work).some((name) => this.named(name).some(({ x, state }) => x === AWAY && !state.isOver));
    if (isOver && !wasOver && !this.isDone(job)) this.beckon(this.roleNode, TAPS, isTurnedAway);
    return isOver;
  }

  /** The last step counts at once, so the level is already won while the hair dries. */
  private dry(hood: Node) {
    this.finish(this.jobs[0]!);
    const { x, y } = this.named('头顶')[0]!.inSpaceOf(hood.parent!);
    for (const sound of ['物品吸附音效', '烫头发']) Lite.audio.playAudio(sound);
    for (const name of ['支架', '热气']) this.bringOut(name);
    return inTurn(
      to(0.25, { x, y: y + 84, scale: 1, angle: 0 }, backOut),
      repeat(11, SHAKE),
      call(() => this.finale()),
    );
  }

  private finale() {
    this.turnTo(true);
    for (const name of ['戴好', '微笑', '眼睛', '支架', '热气'])
      for (const node of this.named(name)) node.active = false;
    for (const name of ['大笑', '造型正', '墨镜']) this.bringOut(name);
    const [shades] = this.named('墨镜');
    run(shades!, set({ y: 330 }), wait(0.5), to(0.5, { y: 0 }, backOut));
    run(this.cat, wait(1.1), to(0.5, { y: -300 }, backOut), repeat(3, HOP));
  }
}
