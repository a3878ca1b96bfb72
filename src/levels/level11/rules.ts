// The player washes a bear rug from both sides. In between, the player throws it into the air to turn it over.

import {
  backOut,
  call,
  type Figure,
  inTurn,
  type Node,
  run,
  type Sprite,
  sineIn,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import { LevelThrownItem, TURNED, UPWARDS } from '../../gameform/script/bench/LevelThrownItem';
import { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { carpetWashed, holdsFast, oneByOne, onPart, WASHING_TOOLS } from '../../gameform/script/bench/washing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';

/** How the cat lies while the bear is sad, calm or glad. */
const MOODS = ['sulk', 'lie', 'paddle'] as const;

export class levelMap11 extends levelStepMap {
  cat!: Node;

  override readonly steps: Step[] = oneByOne([
    ...onPart('正面', carpetWashed('泥', '清洁剂', '打磨机', '刮水器')),
    ...carpetWashed('果酱', '洒水壶', '清洁刷', '水枪'),
    ...carpetWashed('茶渍', '洒水壶', '打磨机', '刮水器'),
    ...carpetWashed('灰', '滚轮打沫机', '清洁刷', '小水枪'),
    { name: TURNED, things: 1, before: () => this.askForThrow() },
    ...onPart('背面', carpetWashed('泥', '洒水壶', '打磨机', '刮水器')),
    ...carpetWashed('灰', '滚轮打沫机', '清洁刷', '小水枪'),
  ]);

  override readonly tools = WASHING_TOOLS;
  override readonly brush = 320;
  override readonly endsStrokes = true;
  override readonly routine = 1.5;
  /** The other side replaces the first one at once, because the rug turns over above the screen, out of sight. */
  override readonly partWay = 'at once';
  override readonly ending: Ending = { ...PLAIN_ENDING, effect: { name: 'ef_ganjing' } };

  protected override setUpItems() {
    super.setUpItems();
    this.copy(MOODS[0]);
    this.adopt(this.roleNode, LevelThrownItem);
    holdsFast(this, TURNED);
  }

  /** Also updates the bear's face: the cleaner the rug, the happier the bear. */
  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    const mood = Math.min(3, 1 + Math.floor(this.itemNumCur / 5));
    for (const number of [1, 2, 3]) {
      const face = this.part.child(`脸${number}`);
      if (face) face.active = number === mood;
    }
    this.copy(this.part.name === '正面' ? MOODS[mood - 1]! : null);
  }

  /** Lets the cat imitate the bear. Without a mood, the cat lies on its belly. */
  private copy(mood: string | null) {
    const [front, back] = this.cat.children as [Figure, Node];
    back.active = !mood;
    front.active = mood !== null;
    if (mood && front.motion !== mood) front.play(mood, 0);
  }

  private askForThrow() {
    const [fur] = this.named('毛') as Sprite[];
    fur!.look = 'shine';
    this.scheduleOnce(() => fur!.set({ look: 'none' }), 3);
    this.beckon(this.roleNode, UPWARDS);
  }

  /** After a win, the bear turns onto its back again, and the cat jumps on it. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { roleNode, cat } = this;
    const turned = call(() => {
      for (const side of roleNode.children) side.active = side.name === '正面';
      this.copy('paddle');
    });
    run(roleNode, to(0.18, { scaleX: 0 }), turned, to(0.3, { scaleX: 1 }, backOut));
    const leap = inTurn(to(0.25, { scale: 1 }, sineOut), to(0.25, { scale: 0.8 }, sineIn));
    run(cat, wait(0.6), together(to(0.5, { x: -30, y: -150 }), leap));
  }
}
