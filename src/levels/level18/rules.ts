// The player puts a protective film on a tablet: cleans the glass, dries it, picks up the dust, lays the film, and
// scrapes out the bubbles. A tool that is used too early ruins the glass.

import type { Touch } from '../../engine';
import {
  backOut,
  by,
  call,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  repeat,
  run,
  type Sprite,
  sineInOut,
  sineOut,
  stop,
  to,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { PRESSES } from '../../gameform/script/motions';
import { bus } from '../../host';
import type { LivingCat } from '../../resources/cat/living';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Film } from './film';
import { ARM } from './places';

/**
 * A tool from the kit for the film. If the player drops it on the glass before its turn, the glass is ruined and the
 * level is lost. While the player still holds it over the glass, the reflection of the tablet's owner looks angry as a
 * warning. A tool does no harm if it was already used, or if the work before it is begun.
 */
class Packet extends levelScratchToolItem<levelMap18> {
  private get isSpoiling() {
    const { map, node } = this;
    return !this.jobs.length && !map.referee.spares(this) && !map.spares(node) && this.isOn(map.glass);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.map.frown(this.isSpoiling);
  }

  override onTouchEnd(touch: Touch) {
    const { isSpoiling, map } = this;
    super.onTouchEnd(touch);
    if (isSpoiling && !touch.isInterrupted) map.spoil(this.node);
  }

  protected override drop() {
    super.drop();
    this.map.frown(false);
  }
}

class Sticker extends Packet {
  /** The guiding hand presses the sticker down and does not rub with it. */
  override get gesture() {
    return repeat(3, PRESSES);
  }

  /** If dust is left, shows at once where to press the sticker next. */
  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    if (touch.isInterrupted || !this.hasWorked) return;
    this.map.guide.lower();
    if (this.jobs.length) this.map.showDue('move');
  }

  /** Shows the dust that the sticker has picked up. */
  protected override hit(layer: Node) {
    super.hit(layer);
    this.node.child('粘住')!.active = true;
  }
}

const SWIM = inTurn(by(0.8, { y: 10 }, sineInOut), by(0.8, { y: -10 }, sineInOut));
const BLINK = inTurn(to(0.5, { opacity: 90 }, sineInOut), to(0.5, { opacity: 255 }, sineInOut));
/** The opacity of the haze over the owner's reflection while the owner looks angry. */
const CLEAR = 70;
/** Colours of the marks at the corners of the glass: usually, and while the film would fit. */
const CORNERS = { open: 0x7ff0d8, covered: 0x6dff6a };
const REGRET_SECONDS = 1;
/** What disappears while a layer is painted. */
const DIRT: Record<string, string> = { 湿: '爪印', 毛絮: '水痕' };

export class levelMap18 extends levelStepMap {
  arm!: Node;
  /** The owner's reflection in the dark glass. */
  owner!: LivingCat;
  /** The haze that hides most of the reflection. */
  haze!: Node;
  private dimness = 205;
  private isCross = false;

  override readonly steps: Step[] = [
    { tool: '酒精棉', paints: ['湿'], along: ['爪印'], hides: ['湿'], shows: ['水痕'] },
    { tool: '擦布', paints: ['毛絮'], along: ['水痕'], hides: ['毛絮'], after: () => this.shine() },
    { name: '除尘', tool: '粘纸', wipes: ['絮'], left: 20 },
    { name: '贴膜', things: 1, before: () => this.showCorners(), hides: ['角'], shows: ['膜'] },
    { tool: '刮板', wipes: ['气泡'] },
  ];

  override readonly tools: Record<string, ToolRow> = {
    酒精棉: { type: Packet, sound: '酒精棉' },
    擦布: { type: Packet, sound: '搽拭纸' },
    粘纸: { type: Sticker, sound: '粘纸', strikes: true, stamps: true },
    刮板: { type: Packet, sound: '刮' },
  };
  override readonly items = [row('手膜', Film), row('', null)];

  override readonly brush = 200;
  override readonly brushes = {
    爪印: 150,
    毛絮: 400,
    水痕: 400,
    // A few dabs are enough.
    絮: { width: 330, height: 320 },
    气泡: { width: 200, height: 200 },
  };
  override readonly mistakes = 'anywhere';
  override readonly wearsOut = true;
  override readonly catHangsAt = -330;
  override readonly rest = 0.3;
  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    extra: 500,
    effect: { name: 'ef_ganjing' },
    hops: false,
    winWait: 4,
  };

  /** Returns "fine" for every tool, because the class `Packet` detects the mistakes. */
  override verdictOn() {
    return 'fine' as const;
  }

  // ---- mistakes

  get glass() {
    return this.named('湿')[0]!;
  }

  /**
   * Whether a packet or the film does no harm before its turn: the player may think that the work before it is done. For
   * the film, a single dab with the sticker is enough. The sticker never does any harm after the first step.
   */
  spares({ name }: Node) {
    if (name === '手膜') return this.isAt('除尘') && this.lastTool === '粘纸';
    return this.begunBefore(name).length > 0 || (name === '粘纸' && this.itemNumCur > 0);
  }

  /** The ring marks prints or water that are left. Where there are none, the glass looks clean. */
  protected override get unfinished(): Node[] {
    return super.unfinished.flatMap((layer) => [...this.named(DIRT[layer.name]), layer]);
  }

  /** Lets the owner's reflection look angry, or calm again. */
  frown(isCross: boolean) {
    if (isCross === this.isCross || !this.isPlaying) return;
    this.isCross = isCross;
    this.owner.play(isCross ? 'qi' : 'daiji');
    stop(this.haze);
    run(this.haze, to(0.2, { opacity: isCross ? CLEAR : this.dimness }));
    if (!isCross) return;
    Lite.audio.playAudio('喵');
    this.showDue('hop');
  }

  spoil(wrong: Node) {
    if (!this.isPlaying) return;
    this.reason = { wrong, right: this.dueThings.find((thing) => thing !== wrong) };
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    this.showDue('hop');
    this.loseIn(REGRET_SECONDS);
  }

  // ---- the film

  private shine() {
    this.dimness = 150;
    run(this.haze, to(0.6, { opacity: this.dimness }));
  }

  private showCorners() {
    run(this.named('角')[0]!.set({ active: true, color: CORNERS.open }), forever(BLINK));
  }

  /** Called while the player holds the film. The corners turn green when it would fit. */
  aims(film: Film) {
    const isDue = this.isAt('贴膜');
    this.frown(!isDue && film.isOver && !this.spares(film.node));
    if (isDue) (this.named('角')[0] as Sprite).color = film.fits ? CORNERS.covered : CORNERS.open;
  }

  laid(film: Film) {
    if (!this.isAt('贴膜') || !film.fits) return this.spoil(film.node);
    film.settleOn(this.roleNode);
    run(film.node, wait(0.15), hide);
  }

  // ---- the ending

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    Lite.audio.playAudio('变干净');
    const [pond] = this.named('鱼塘');
    run(pond!, fadeIn(0.3));
    this.slap(pond!.child('鱼')!);
  }

  /** The owner slaps at a fish on the screen, and leaves a paw print on the new film. */
  private slap(fish: Node) {
    const { arm } = this;
    run(fish, to(1.4, { x: -90, y: -40 }, sineInOut), to(0.3, { x: 150, y: 96 }, sineOut), forever(SWIM));
    stop(arm);
    run(
      arm,
      wait(0.7),
      to(0.5, { ...ARM.waits, y: ARM.waits.y - 60 }, sineInOut),
      to(0.28, ARM.slaps, backOut),
      call(() => {
        Lite.audio.playAudio('拍屏');
        this.named('新爪印')[0]!.active = true;
      }),
      wait(0.5),
      to(0.6, ARM.waits, sineInOut),
      call(() => Lite.audio.playAudio('喵')),
    );
  }
}
