// The player makes sushi. The delivered ingredients are cut and served on leaves. The mat rolls up nori, rice and
// fillings, the knife cuts the roll into six slices for the plate, and the roe comes last. The player also lays the
// guest's place.

import {
  backOut,
  call,
  type Figure,
  hide,
  linear,
  type Node,
  run,
  sineInOut,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../engine';
import { boxesMeet, closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import type { Missing } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { Worktop } from './pieces';
import { CUTS, DISH_WIDTH, EDGE, GUEST, INGREDIENTS, type Ingredient, KNIFE, MAT, TOPPINGS } from './places';

const ROLL_STEPS = 5;
const ROLL_STEP_SECONDS = 0.2;
const TOP = MAT.y + MAT.height / 2;
const FOOT = MAT.y - MAT.height / 2;
const ROLL_STEP_UNITS = (MAT.height - 30) / ROLL_STEPS;

function popUp(node: Node, after = 0) {
  node.set({ active: true, scale: 0 });
  run(node, wait(after), to(0.25, { scale: 1 }, backOut));
}

/** Items are held upright. */
const inHand = { scale: 1.2, angle: 0 };

/** The flag can be dropped anywhere near the plate. It then snaps into its place. */
const onPlate = closerThan(250);
/** An ingredient can be dropped anywhere in its dish. */
const inDish = closerThan(DISH_WIDTH / 2);

/** A delivered ingredient. It is cut as soon as it is in its dish. */
class ToppingItem extends levelPutItem<levelMap28> {
  protected override placed() {
    super.placed();
    this.map.serve(this.node);
  }
}

/**
 * The knife cuts when the player has moved it this far along the dashed line, even if the finger is still down. The
 * dashed line shows where to cut.
 */
const SLICE_UNITS = 80;

/** The knife. While it is held, a dashed line shows where it will cut. */
class Cutter extends levelPutItem<levelMap28> {
  /** Whether the knife has touched the line. It then cuts, wherever the player drops it. */
  private isDrawn = false;
  /** y at which the knife touched the dashed line. */
  private came: number | null = null;
  override hits: levelPutItem['hits'] = (knife, roll) => this.isDrawn || boxesMeet(knife, roll);

  protected override pickUp() {
    super.pickUp();
    this.isDrawn = false;
    this.came = null;
    this.map.xuxian.active = true;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const { y } = this.node;
    if (!boxesMeet(this.node, this.map.xuxian)) this.came = null;
    else {
      this.isDrawn = true;
      this.came ??= y;
      if (Math.abs(y - this.came) > SLICE_UNITS) this.lift();
    }
  }

  protected override drop() {
    super.drop();
    this.map.xuxian.active = false;
  }

  protected override placed() {
    super.placed();
    this.map.cut(this.node);
  }
}

export class levelMap28 extends levelMap {
  /** The leaves in the dishes, in the order of the ingredients. */
  leaves!: Node[];
  /** All pieces that belong on the mat or the plate, including the six slices. */
  pieces!: Node[];
  /** Parent of `pieces` while they are loose. Drawn above the mat and the plate, and below other items. */
  made!: Node;
  /** The mat. */
  comb1!: Node;
  /** The plate. */
  comb2!: Node;
  /** The rolled-up part of the mat. At first, the whole mat is rolled up. */
  roller!: Node;
  /** The finished roll. */
  juanqi!: Node;
  /** The parent of the knife as soon as the knife starts to cut. Drawn above the roll. */
  cutting!: Node;
  /** The dashed line that shows where the knife will cut. */
  xuxian!: Node;
  /** Blocks all touches while the mat rolls up, and while the knife cuts. */
  forbidTouch!: Node;
  guest!: Figure;
  private isRolled = false;
  private isCut = false;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    effect: { name: 'ef_ganjing' },
    hops: false,
    slides: (map) => [...CURTAIN_ENDING.slides(map), this.cutting, ...this.leaves],
  };

  /** The roll must be finished before the knife and the flag can be used. */
  private readonly roll: Missing = () => (this.isRolled ? null : this.comb1);

  override readonly items = [
    row('comb', Worktop),
    row('made', null),
    row('卷', null),
    row('刀', Cutter, () => ({ inHand, stuck: this.roll, initParent: this.cutting })),
    row('小旗', levelPutItem, { inHand, stuck: this.roll, putDepth: 9, hits: onPlate, isPutOverCanMove: true }),
    ...INGREDIENTS.map((named) => row(named, ToppingItem, { hits: inDish, tilts: false })),
    row('', levelPutItem, { inHand, isPutOverCanMove: true }),
  ];

  private piece(name: string) {
    return this.pieces.find((piece) => piece.name === name)!;
  }

  private readonly isLoose = (piece: Node) => !piece.state.tss?.isPutOver;

  /**
   * Returns the rule for what has to come before a piece: the nori before the rice, the rice before the fillings, the
   * knife before the slices, and all slices before the roe.
   */
  before({ name }: Node): Missing {
    const first = (other: string) => () => this.pieces.find((piece) => piece.name === other && this.isLoose(piece));
    if (name === '海苔') return () => null;
    if (name === '米饭') return first('海苔');
    if (name === '寿司') return () => (this.isCut ? null : this.thing('刀'));
    return first((TOPPINGS as readonly string[]).includes(name) ? '寿司' : '米饭');
  }

  /** The number of places to fill, plus one for the full mat and one for the full plate. */
  protected override get total() {
    return super.total + 2;
  }

  protected override setUpItems() {
    super.setUpItems();
    for (const piece of this.pieces) {
      piece.moveInto(this.made);
      if (piece.state.tss) piece.state.tss.parentNode = this.made;
    }
    this.comb1.active = false;
    this.comb1.state.hiddenBy = this.thing('海苔包');
    for (const [name, cut] of Object.entries(CUTS)) this.piece(cut).state.hiddenBy = this.thing(name);
    this.forbidTouch.on(TOUCH_START, (touch) => touch.stop(), this);
  }

  // ---- serving

  /** Replaces a delivered ingredient with its cut pieces on a leaf. After the nori, also unrolls the mat. */
  serve(whole: Node) {
    const name = whole.name as Ingredient;
    const piece = this.piece(CUTS[name]);
    whole.active = false;
    piece.state.hiddenBy = null;
    popUp(this.leaves[INGREDIENTS.indexOf(name)]!);
    popUp(piece, 0.12);
    if (name === '海苔包') this.unroll();
    if (name !== '三文鱼') return;
    Lite.audio.playAudio('喵');
    this.guest.play('wave', 1, () => this.guest.play('idle', 0));
  }

  /**
   * Returns the motion of the roller to `y`, and resizes the mat in parallel. The mat is visible from its upper edge
   * down to the roller.
   */
  private rollTo(y: number, seconds: number, ease = linear) {
    run(this.comb1, to(seconds, { height: TOP - y }, ease));
    return to(seconds, { y }, ease);
  }

  private unroll() {
    const { comb1, roller } = this;
    comb1.set({ active: true, height: TOP - roller.y });
    comb1.state.hiddenBy = null;
    Lite.audio.playAudio('卷帘');
    run(roller, this.rollTo(FOOT, 0.5, sineInOut), hide);
  }

  // ---- rolling and cutting

  /** The full mat rolls up in steps, and leaves a finished roll. */
  filled(node: Node) {
    if (node !== this.comb1) return;
    const { roller, forbidTouch, juanqi } = this;
    const steps = Array.from({ length: ROLL_STEPS }, (_, i) => FOOT + ROLL_STEP_UNITS * (i + 1));
    const roll = (y: number, seconds = ROLL_STEP_SECONDS) => call(() => run(roller, this.rollTo(y, seconds)));
    forbidTouch.active = true;
    roller.set({ active: true, y: FOOT });
    Lite.audio.playAudio('卷帘');
    run(
      forbidTouch,
      ...steps.flatMap((y) => [roll(y), wait(ROLL_STEP_SECONDS)]),
      call(() => {
        node.child('showItemNode')!.active = false;
        Lite.audio.playAudio('卷帘');
      }),
      ...steps
        .slice(0, -1)
        .reverse()
        .flatMap((y) => [roll(y), wait(ROLL_STEP_SECONDS)]),
      call(() => juanqi.set({ active: true })),
      roll(FOOT, 0.5),
      wait(0.5),
      call(() => {
        roller.active = forbidTouch.active = false;
        this.isRolled = true;
        hop(this.thing('刀')!);
      }),
    );
  }

  cut(knife: Node) {
    const { forbidTouch, juanqi } = this;
    const { y } = knife;
    forbidTouch.active = true;
    const slices = this.pieces.filter(({ name }) => name === '寿司');
    run(
      knife,
      to(0.5, { y: y - 50 }, sineInOut),
      to(0.5, { y: y + 50 }, sineInOut),
      call(() => Lite.audio.playAudio('切菜')),
      to(0.5, { ...KNIFE, angle: 0 }, sineInOut),
      call(() => {
        juanqi.active = forbidTouch.active = false;
        this.isCut = true;
        // The knife may lie on something that the player still needs.
        knife.state.tss!.isAway = true;
        slices.forEach((slice, i) => {
          popUp(slice, i * 0.05);
        });
      }),
    );
  }

  // ---- the end

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.bring();
  }

  /** The plate moves to the guest, with everything on it. */
  private bring() {
    const { comb2, guest } = this;
    Lite.audio.playAudio('变干净');
    this.thing('小旗')!.moveInto(comb2);
    comb2.zIndex = 99;
    run(
      comb2,
      wait(0.4),
      to(0.9, { x: GUEST, y: EDGE - 66, scale: 0.66 }, sineInOut),
      call(() => {
        Lite.audio.playAudio('喵');
        guest.play('wave', 0);
      }),
    );
  }
}
