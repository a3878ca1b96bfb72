// The player takes down the curtain of a dirty window, washes the fly screen, the curtain and the glass, wipes the
// frame, and puts everything back. Then the rain stops.

import {
  backOut,
  by,
  call,
  curveTo,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  oval,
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
  world,
} from '../../engine';
import { SPLASH } from '../../gameform/script/bench/jet';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { onPart, washed } from '../../gameform/script/bench/washing';
import { anchorInside, closerThan, type Hit, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { VANISH } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { Drape } from './drape';
import { BACK, DOWN } from './parts';
import { pic } from './pictures';
import { NEEDLE } from './places';

/** The number of pieces of the old curtain. At the end, the player puts back the same number of things. */
const CURTAIN_PIECES = 7;

const TOOLS = ['吹风机', '清洁液', '海绵擦', '高压水枪', '刷子', '洗衣液'];

/** Returns the steps that clean a part: the player sprays it, scrubs it, and rinses off the foam. */
const rinsed = (part: string) => onPart(part, washed('污渍', ['清洁液', '海绵擦', '高压水枪']));

/**
 * Whether an item hits a place. Either their distance is less than the item's shorter side, or the middle of the item
 * is anywhere over the place. The second case helps with the valance, which is long and thin.
 */
const closeEnough: Hit = (item, place) =>
  closerThan(Math.min(item.width, item.height))(item, place) || anchorInside()(item, place);

/** Rules for the parts of the window. In the hand and in their places, they are larger than on the tray. */
const LARGE = { hits: closeEnough, inHand: { scale: 1 }, putDepth: 'as the place', putScale: 'as the place' } as const;

/** The tints of the room, from rain to sunshine. */
const GLOOM = [0xc6d3e0, 0xd0dbe6, 0xdce5ec, 0xe8eef3, 0xffffff];

const TUG = inTurn(by(0.4, { y: -70 }, sineOut), wait(0.2), by(0.2, { y: 70 }), wait(0.3));

/** The hair dryer. It blows as long as the player holds it, but hums only where it dries something. */
class Dryer extends levelScratchToolItem {
  private readonly hum = new LoopSound();

  protected override does(job: Job) {
    const isHere = super.does(job);
    if (isHere) this.hum.start('烘干机');
    else this.hum.stop();
    return isHere;
  }

  protected override work(isAtWork: boolean) {
    super.work(isAtWork);
    if (!isAtWork) this.hum.stop();
  }
}

export class levelMap83 extends levelStepMap {
  /** The laundry basket for the old curtain. */
  basket!: Node;
  trough!: Node;
  /** The picture of the sunny sea. It lies over the picture of the rainy sea, and fades in. */
  sunshine!: Node;
  rain!: Node;
  needle!: Node;
  cat!: Sprite;
  /** The sunlight in the room. */
  beams!: Node;
  /** The sunlight on the floor. */
  patches!: Node;
  /** The dust on the frame. A layer replaces this picture when the player has to wipe the dust. */
  dust!: Node;
  web!: Node;
  flowers!: Node;
  /** The outline that shows where the fly screen belongs. */
  outline!: Node;
  private readonly shower = new LoopSound();

  override readonly steps: Step[] = [
    {
      name: DOWN,
      part: '旧窗帘',
      tray: TOOLS,
      things: CURTAIN_PIECES,
      after: () => this.bringTrough(),
      due: () => this.drapes.filter(({ active }) => active),
    },
    ...rinsed('纱窗'),
    { part: '窗帘', tool: '洗衣液', paints: ['皂液'], before: () => this.emptyBasket() },
    { tool: '刷子', paints: ['泡沫'], along: ['皂液'] },
    { tool: '高压水枪', wipes: ['脏布'], along: ['泡沫'] },
    { tool: '吹风机', wipes: ['湿布'] },
    ...rinsed('玻璃'),
    {
      part: '窗框',
      tray: ['抹布'],
      tool: '抹布',
      wipes: ['框灰'],
      before: () => this.clearAway(),
      after: () => run(this.web, VANISH),
    },
    {
      name: BACK,
      part: '新窗帘',
      tray: ['窗户', '纱窗', '边帘', '帘头', '娃娃'],
      things: CURTAIN_PIECES,
      praised: true,
      after: () => this.clearUp(),
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    吹风机: { type: Dryer, always: true, effect: 'ef_penwu', effectScale: 0.8 },
    清洁液: { sound: '清洁剂', effect: 'ef_penwu' },
    海绵擦: { sound: '毛巾擦' },
    高压水枪: { sound: '水枪冲洗', always: true, effect: 'ef_shuiqiang', effectScale: 0.7, working: SPLASH },
    刷子: { angle: 45, sound: '清洁刷' },
    洗衣液: { angle: 45, sound: '毛巾擦', effect: 'xiyifen', effectScale: 1 },
    抹布: { sound: '毛巾擦' },
  };

  override readonly items = [
    row('盘', null),
    row('纱窗', levelPutItem, { ...LARGE, missing: needs('窗户', () => this.lastPane) }),
    row('', levelPutItem, LARGE),
  ];

  override readonly praises = 'steps';
  override readonly tray = { way: 'right' } as const;
  /** The strokes are so large that even slow players can finish in time. */
  override readonly brush = oval(220, 520);
  override readonly endsStrokes = true;
  override readonly leastStroke = 0.45;
  override readonly mistakes = 'part';
  /** Most tools lie on the tray from the start, so those that are not due are dimmed. */
  override readonly shades = true;
  override readonly partWay = 'below';
  override readonly ending = { ...TRAY_ENDING, winWait: 4.5 };

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.bg.color = GLOOM[0]!;
    this.shower.start('海雨');
  }

  protected override setUpItems() {
    super.setUpItems();
    // An item that is dropped outside its place shrinks to its size on the tray.
    for (const piece of this.showItemNode.children) {
      const item = piece.getComponent(levelPutItem);
      if (item) item.loose = { scale: piece.scale };
    }
    const curtain = this.roleNode.child('旧窗帘')!;
    for (const drape of curtain.children) if (drape.name !== '画') this.adopt(drape, Drape);
    this.beckon(curtain.child('娃娃')!, TUG);
  }

  // ---- the old curtain

  private get drapes() {
    return this.roleNode.child('旧窗帘')!.children.filter((piece) => piece.getComponent(Drape));
  }

  throwInBasket(piece: Node) {
    const { basket, view } = this;
    piece.moveInto(view);
    piece.zIndex = 40;
    const { x, y } = basket.inSpaceOf(view);
    const high = { x: (piece.x + x) / 2, y: Math.max(piece.y, y) + 160 };
    run(
      piece,
      together(
        curveTo(0.5, piece.position, high, { x, y: y + 50 }, sineIn),
        to(0.5, { scale: Math.min(0.3, 60 / piece.width), angle: piece.x > x ? 50 : -50 }, sineIn),
      ),
      call(() => {
        const heap = basket.child('衣堆')!;
        heap.set({ active: true, scale: Math.min(1, 0.4 + 0.1 * this.jobCount) });
        run(basket, to(0.08, { scaleY: 0.88 }), to(0.25, { scaleY: 1 }, backOut));
      }),
      hide,
    );
  }

  /** Empties the basket before the player washes the curtain. */
  private emptyBasket() {
    run(this.basket.child('衣堆')!, to(0.4, { scale: 0.3, opacity: 0 }), hide);
  }

  private get jobCount() {
    return this.isAt(DOWN) ? (this.jobs[0]?.count ?? 0) : CURTAIN_PIECES;
  }

  /** Returns the second pane. The fly screen has to wait for both panes. */
  private get lastPane() {
    return this.things.findLast(({ name }) => name === '窗户');
  }

  /** Shows the outline for the fly screen when both panes are in their places. */
  protected override counted() {
    const isIn = ({ state }: Node) => state.tss?.isPutOver === true;
    const panes = this.things.filter(({ name }) => name === '窗户');
    this.outline.active = this.isAt(BACK) && panes.every(isIn) && !isIn(this.thing('纱窗')!);
  }

  // ---- changing parts

  /** The window frame does not slide in: only the previous part moves out. */
  protected override change(before: Node, next: Node) {
    if (next.name !== '窗框') return super.change(before, next);
    run(before, by(0.6, { y: world.view.height + 200 }, sineIn), hide);
    next.active = true;
  }

  private bringTrough() {
    const { trough } = this;
    const { y } = trough;
    run(trough.set({ active: true, y: y - 300 }), wait(0.3), to(0.6, { y }, backOut));
  }

  private clearAway() {
    const { trough, dust } = this;
    dust.active = false;
    run(trough, by(0.5, { y: -300 }, sineIn), hide);
  }

  // ---- the weather

  /** With each step, the barometer rises, and the sky gets brighter. */
  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    const share = this.itemNumCur / this.itemNumTotal;
    const angle = NEEDLE.rain + (NEEDLE.sun - NEEDLE.rain) * share;
    stop(this.needle);
    run(this.needle, to(0.8, { angle }, backOut));
    run(this.bg, tintTo(1, GLOOM[Math.floor(share * (GLOOM.length - 1))]!));
    if (this.isWon) return;
    stop(this.sunshine);
    run(this.sunshine, to(1, { opacity: 130 * share }));
  }

  /** The last step brings sunshine, flowers, and a cat that bumps into the clean glass. */
  private clearUp() {
    const { sunshine, rain, beams, patches, cat } = this;
    this.shower.stop();
    rain.active = false;
    stop(sunshine);
    run(sunshine, to(1, { opacity: 255 }));
    run(beams, fadeIn(1));
    run(patches, fadeIn(1));
    run(this.flowers, fadeIn(1));
    const doll = this.thing('娃娃') as Sprite;
    doll.wear(pic('娃娃笑'));
    run(doll, wait(0.5), forever(inTurn(to(0.5, { angle: 10 }, sineInOut), to(0.5, { angle: -10 }, sineInOut))));
    stop(cat);
    run(
      cat,
      by(0.25, { y: 112 }, sineOut),
      call(() => {
        // The anchor point is on the face. The coat hangs far below it.
        cat.wear(pic('猫贴')).set({ anchorY: 0.62 });
        Lite.audio.playAudio('撞窗');
      }),
      set({ scale: 0.7 }),
      to(0.18, { scale: 1.12 }, sineOut),
      to(0.3, { scale: 1 }, backOut),
      wait(0.7),
      by(1.6, { y: -14 }, sineInOut),
    );
  }
}
