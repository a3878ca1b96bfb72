// The player burns incense on a quiet evening: scrapes powder off a piece of wood, stirs, presses and sweeps the ash,
// fills a mould, lifts it off, and lights the incense.

import {
  backOut,
  by,
  call,
  clamp,
  clock,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  type Point,
  pop,
  run,
  type Sprite,
  set,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { drags } from '../../gameform/script/guide/pointing';
import { levelItem } from '../../gameform/script/item/levelItem';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { CUTS, DISH } from './places';

export const SCRAPED = '刮香';
export const LIFTED = '起篆';
/** The tools for the burner, in the order in which the player needs them. */
const BURNER_TOOLS = ['灰铲', '灰压', '羽扫', '香篆', '香勺', '香铲', '线香', '炉盖'];
const SCRAPES = 3;
/** How far the dish follows the knife to either side. */
const DISH_WAY = 130;
/** The least time between two scrapes. */
const SCRAPE_PAUSE_SECONDS = 1.2;
const SPARKLE_SECONDS = 2;
/** Seconds from closing the lid to the ending. Meanwhile, a fish of smoke and a poem appear. */
const DREAM = 6;

const GLOWS = inTurn(
  to(0.7, { scale: 1.3, opacity: 255 }, sineInOut),
  to(0.7, { scale: 0.9, opacity: 170 }, sineInOut),
);
const UPWARDS = drags({ x: 0, y: 150 });

/** The knife. After each scrape, it needs a short pause. */
class Knife extends levelScratchToolItem<levelMap77> {
  private last = Number.NEGATIVE_INFINITY;

  /** Moves the dish below the knife, so that it catches the powder. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.isHeld) this.map.bringDish(this.tip.inSpaceOf(this.map.part).x);
  }

  protected override does(job: Job): boolean {
    const [block] = this.map.named(job.work.uses);
    if (!this.isOn(block!)) return false;
    if (clock.play - this.last >= SCRAPE_PAUSE_SECONDS && !this.map.isScraped) {
      this.last = clock.play;
      this.map.scrape(this.tip.inSpaceOf(this.map.part));
    }
    return true;
  }

  protected override isDone(): boolean {
    return this.map.isScraped;
  }
}

/** The stick that lights the incense. It catches fire like a match each time the player picks it up. */
class Stick extends levelScratchToolItem {
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    Lite.audio.playAudio('点火');
  }
}

/**
 * The mould and the lid. While they are carried, they are as large as on the burner. Below a thumb that only rests on
 * them, they stay small: otherwise, they would cover the tools beside them.
 */
class Cover extends levelScratchToolItem {
  override onTouchMove(touch: Touch) {
    this.node.scale = 1;
    super.onTouchMove(touch);
  }
}

/** The full mould on the ash. It comes off when the player taps it, or drags it anywhere and lets go. */
class Mould extends levelItem<levelMap77> {
  override inHand = { scale: 1 };
  override loose = { scale: 1 };
  override tapped = () => this.comeOff();

  protected override canMove() {
    return this.map.isAt(LIFTED);
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.map.uncover();
    Lite.audio.playAudio('物品吸附音效');
  }

  protected override dropped() {
    this.comeOff();
  }

  private comeOff() {
    run(this.node, together(by(0.4, { y: 260 }, sineIn), to(0.4, { opacity: 0 })), hide);
    this.report(true);
  }
}

export class levelMap77 extends levelStepMap {
  cat!: Sprite;
  fish!: Node;
  verses: Node[] = [];
  smoke!: Node;
  private scrapes = 0;

  get isScraped() {
    return this.scrapes >= SCRAPES;
  }

  /** The spoon moves to the mould by itself, and shakes out its powder. */
  private readonly pours = (spoon: Node) => {
    const { x, y } = this.named('香篆')[0]!.inSpaceOf(spoon.parent!);
    const shake = inTurn(by(0.12, { x: 14 }), by(0.12, { x: -14 }));
    return inTurn(
      to(0.3, { x: x + 40, y: y - 40, angle: 40 }, sineOut),
      call(() => {
        Lite.audio.playAudio('倒粉');
        const [heap] = this.named('余粉');
        run(heap!.set({ active: true, opacity: 255 }), set({ scale: 0.3 }), to(0.8, { scale: 1 }, sineOut));
      }),
      shake,
      shake,
      shake,
      wait(0.2),
    );
  };

  /** The stick moves to the incense by itself, and stays there until the incense glows. */
  private readonly lights = (stick: Node) => {
    const { x, y } = this.named('火')[0]!.inSpaceOf(stick.parent!);
    return inTurn(
      to(0.3, { x: x + 50, y: y - 62, angle: 38 }, sineOut),
      wait(0.6),
      call(() => this.kindle()),
      wait(0.3),
    );
  };

  override readonly steps: Step[] = [
    { name: SCRAPED, part: '案', tray: ['香刀'], tool: '香刀', uses: '沉香' },
    { part: '炉', tray: BURNER_TOOLS, tool: '灰铲', paints: ['松灰'], hides: ['硬灰'] },
    { tool: '灰压', wipes: ['松灰'] },
    { tool: '羽扫', wipes: ['浮灰'] },
    { tool: '香篆', places: '香篆' },
    { tool: '香勺', touches: '香篆', acts: this.pours, shows: ['粉线'] },
    { tool: '香铲', wipes: ['余粉'] },
    { name: LIFTED, things: 1, before: () => this.beckon(this.named('香篆')[0]!, UPWARDS) },
    { tool: '线香', touches: '香', on: '火', acts: this.lights, praised: false },
    { tool: '炉盖', places: '炉盖', on: '香炉', praised: true, after: () => this.dream() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    香刀: { type: Knife, angle: 30 },
    灰铲: { angle: 20, sound: '搅拌ban' },
    灰压: { angle: 20, sound: '压灰' },
    羽扫: { angle: 30, sound: '刷灰' },
    香篆: { type: Cover },
    香勺: { always: true, working: '粉' },
    香铲: { angle: 20, sound: '刮灰' },
    线香: { type: Stick, angle: 20, sound: '燃烧', always: true, working: '火苗' },
    炉盖: { type: Cover },
  };

  override readonly praises = 'steps';
  /** Eight tools lie on the tray, so those that are not due are dimmed. */
  override readonly shades = true;
  override readonly brush = 110;
  override readonly brushes = { 余粉: 90 };
  override readonly tray = { way: 'right' } as const;
  override readonly partWay = 'below';
  override readonly rest = DREAM;
  override readonly ending = { ...CARE_ENDING, winSounds: [], effect: undefined, hops: false, confetti: false };

  override willShow(data: LevelMapData) {
    super.willShow(data);
    Lite.audio.playAudioMusic('tianfuyue');
  }

  protected override setUpItems() {
    super.setUpItems();
    const [mould] = this.roleNode.child('炉')!.children.filter(({ name }) => name === '香篆');
    this.adopt(mould!, Mould);
  }

  bringDish(x: number) {
    const at = clamp(x, DISH.x - DISH_WAY, DISH.x + DISH_WAY);
    for (const thing of [...this.named('碟'), ...this.named('粉')]) thing.x = at;
  }

  /**
   * Adds a cut to the wood, lets a curl fall off, and enlarges the pile in the dish. Sparkles show when there is enough
   * powder.
   */
  scrape({ x, y }: Point) {
    const [block] = this.named('沉香');
    const cut = block!.children[this.scrapes]!;
    run(cut.set({ x: clamp(x - block!.x, -CUTS.x, CUTS.x) }), fadeIn(0.2));
    this.scrapes++;
    Lite.audio.playAudio('刮木');
    const [curl] = this.named('木花');
    stop(curl!);
    run(
      curl!.set({ active: true, x, y, opacity: 255, angle: 0 }),
      together(by(0.6, { y: -130, angle: 200 }, sineIn), inTurn(wait(0.4), to(0.2, { opacity: 0 }))),
      hide,
    );
    for (const pile of this.named('粉')) {
      (pile as Sprite).wear(pic(`粉${this.scrapes as 1 | 2 | 3}`));
      run(pile.set({ active: true }), this.isScraped ? forever(inTurn(pop(), wait(0.5))) : pop());
    }
    if (!this.isScraped) return;
    Lite.audio.playAudio('变干净');
    Lite.entity.showEntity('ef_ganjing', this.part, { x: DISH.x, y: DISH.y });
    this.scheduleOnce(() => Lite.entity.hideAllEntity('ef_ganjing'), SPARKLE_SECONDS);
  }

  /** Shows the incense that the mould has left on the ash. */
  uncover() {
    const [incense, line] = [...this.named('香'), ...this.named('粉线')];
    line!.active = false;
    run(incense!, fadeIn(0.3));
  }

  private kindle() {
    const [ember] = this.named('火');
    run(ember!.set({ active: true }), forever(GLOWS));
    this.smoke.active = true;
  }

  /** A fish of smoke swims to the sleeping cat, and a poem appears. */
  private dream() {
    const { cat, fish, smoke, verses } = this;
    // Remove the tray, since the poem appears in its place.
    this.rack.fetch([]);
    smoke.set({ active: true, zIndex: 20 });
    const { x, y } = cat;
    run(
      fish.set({ active: true, opacity: 0, scale: 0.3 }),
      together(to(0.8, { opacity: 235, scale: 1 }, sineOut), by(0.8, { y: 90 }, sineOut)),
      together(to(1.9, { x: x + 40 }, sineInOut), to(1.9, { y: y + 96 }, sineIn)),
      call(() => {
        cat.wear(pic('猫笑'));
        Lite.audio.playAudio('喵');
        run(cat, to(0.14, { scale: 1.08 }, sineOut), to(0.3, { scale: 1 }, backOut));
      }),
      to(0.35, { scale: 0.2, opacity: 0 }),
      hide,
    );
    verses.forEach((verse, i) => {
      run(verse, wait(1.2 + i * 1.4), fadeIn(1));
    });
  }
}
