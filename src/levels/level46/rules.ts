// The player builds a bottle rocket piece by piece, and then launches it.

import {
  type Effect,
  hide,
  inTurn,
  type Node,
  Particles,
  repeat,
  run,
  sineInOut,
  sineOut,
  to,
  wait,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Flight } from './flight';
import { pic } from './pictures';
import { BOTTLE, CAP, DRAWN_CAP } from './places';
import { Bottle, Cap, capOf, RocketPart, Scissors, Screw, Strip, Tape, Uncut } from './things';

/** The number of screws that need a cap. The fourth cap is for the upper bottle. */
const CAPPED_SCREWS = 3;
/** Seconds in which the player can admire the finished rocket. */
const ADMIRED = 2;

const FOUNTAIN: Effect = {
  pictures: [shared('bubble'), shared('drop'), shared('puff')],
  rate: 50,
  seconds: 1.4,
  life: [0.6, 1.1],
  area: [24, 4],
  direction: [70, 110],
  speed: [240, 520],
  gravity: 800,
  size: [[0.3, 0.8], 1.2],
  fade: [1, 0.9, 0],
};

const HISS: Effect = { ...FOUNTAIN, seconds: 0.4, speed: [120, 300] };

const BLINKS = inTurn(to(0.2, { scale: 1.7, opacity: 255 }, sineOut), to(0.3, { scale: 1, opacity: 170 }, sineInOut));

const WINKS = inTurn(to(0.2, { opacity: 40 }, sineOut), to(0.25, { opacity: 255 }, sineInOut));

const MARCH = '钢铁洪流进行曲';

export class levelMap46 extends levelMap {
  rocket!: Node;
  /** The sky above the hill, through which the rocket flies. */
  heaven!: Node;
  /** The spectators, and the box with the launch button. */
  crowd!: Node;
  /** The scene above the clouds at the end of the flight. */
  finale!: Node;

  override readonly items = [
    row('雪碧瓶子', Bottle),
    row('螺丝', Screw).into('螺丝'),
    row('白纸', Strip),
    row('红纸', Uncut, { piece: pic('翼') }),
    row('蓝瓶子', Uncut, { piece: pic('舱') }),
    row('小白瓶子', Uncut, { piece: pic('头') }),
    row('剪刀', Scissors),
    row('胶带', Tape),
  ];
  override readonly ending: Ending = { ...PLAIN_ENDING, winSounds: ['变干净', '收纳成功'], hops: false };

  private caps: Node[] = [];
  private isMarching = false;
  private isWarned = false;

  protected override setUpItems() {
    super.setUpItems();
    this.isWarned = false;
    this.caps = this.showItemNode.children.flatMap((thing) => capOf(thing) ?? []);
    for (const cap of this.caps) this.adopt(cap, Cap);
  }

  override get things(): readonly Node[] {
    return [...super.things, ...this.caps];
  }

  private itemsOf<Item>(type: new () => Item): Item[] {
    return this.things.flatMap(({ state: { tss } }) => (tss instanceof type ? [tss] : []));
  }

  // ---- called by the items

  get scissors() {
    return this.thing('剪刀')!;
  }

  get uncut() {
    return this.itemsOf(Uncut).filter(({ isCut }) => !isCut);
  }

  get cutStrips() {
    return this.itemsOf(Strip).filter(({ isCut }) => isCut).length;
  }

  get screws() {
    return this.itemsOf(Screw);
  }

  private get capped() {
    return this.screws.filter(({ node }) => capOf(node)).length;
  }

  /** Whether all screws that need a cap have one. */
  get isCapped() {
    return this.capped >= CAPPED_SCREWS;
  }

  /** The screws that still need a cap, the long one first. One of the four screws needs none. */
  get capless(): Node[] {
    const bare = this.screws.filter(({ isPutOver, node }) => !isPutOver && !capOf(node));
    bare.sort((a, b) => Number(b.isLong) - Number(a.isLong));
    return bare.slice(0, Math.max(0, CAPPED_SCREWS - this.capped)).map(({ node }) => node);
  }

  get looseCap(): Node | null {
    return this.caps.find((cap) => !cap.getComponent(Cap)!.wearer) ?? null;
  }

  /** A cap that can still be put on a screw. */
  get nextCap(): Node | null {
    return this.isCapped ? null : (this.caps.find((cap) => !cap.getComponent(Cap)!.firstMissing()) ?? null);
  }

  /** Returns an item that belongs in this place and is not placed yet. */
  whatFills(place: Node | undefined): Node | undefined {
    const all = place && this.things.filter(({ state: { tss } }) => tss?.data?.targetNodeArr?.includes(place));
    const loose = all?.filter(({ state }) => state.tss instanceof RocketPart && !state.tss.isPutOver);
    return loose?.find(({ name }) => name === place?.name) ?? loose?.[0];
  }

  /**
   * Called when a part came too early. Blinks the place that has to be filled first. If the upper bottle belongs there,
   * its cap blinks as well.
   */
  showWanted({ state: { shape, slot } }: Node) {
    run(shape!, repeat(3, WINKS));
    if (slot?.isCapped) this.showLastCap();
  }

  /**
   * Returns the bottle or screw that should get this cap. The player must have dropped the cap on the picture of a cap
   * at a free place. Otherwise, returns null.
   */
  wearerDrawnAt(cap: Node): Node | null {
    const { x, y } = cap.toWorld();
    const place = this.hideItemNode.children.find((one) => {
      const { slot, lock, after = [] } = one.state;
      const height = DRAWN_CAP[slot!.part];
      const isDrawn = slot!.isCapped || (slot!.part !== '雪碧瓶子' && after.every(({ state }) => state.lock));
      if (height === undefined || lock || !isDrawn) return false;
      const spot = one.toWorld({ x: 0, y: height });
      return Math.hypot(spot.x - x, spot.y - y) < CAP.width * Lite.myGame.view_scale;
    });
    if (!place) return null;
    if (place.state.slot!.isCapped) return this.bareBottle ?? null;
    if (this.isCapped) return null;
    const bare = this.screws.flatMap(({ node, isPutOver }) => (isPutOver || capOf(node) ? [] : [node]));
    return bare.find(({ name }) => name === place.name) ?? bare[0] ?? null;
  }

  /** Returns the nearest bottle or screw without a cap, if it is close enough to get this cap. */
  wearerNear(cap: Node): Node | null {
    const { x, y } = cap.toWorld();
    const wearers = this.things.filter(({ state: { tss }, children }) => {
      const isWearer = tss instanceof Bottle || tss instanceof Screw;
      return isWearer && !tss.isPutOver && !tss.isHeld && !children.some(({ name }) => name === '盖子');
    });
    const away = (wearer: Node) => {
      const head = wearer.toWorld({ x: 0, y: wearer.height / 2 });
      return Math.hypot(head.x - x, head.y - y) / Lite.myGame.view_scale;
    };
    // The last cap belongs on a bottle. On a screw it loses the level, so the player has to hit the screw.
    const reach = ({ state }: Node) => (this.isCapped && state.tss instanceof Screw ? CAP.width : 80);
    const near = wearers.filter((wearer) => away(wearer) < reach(wearer));
    return near.sort((a, b) => away(a) - away(b))[0] ?? null;
  }

  /** Returns a loose cap that is close enough to this screw. */
  capNear(screw: Node): Cap | null {
    const { x, y } = screw.toWorld();
    const loose = this.itemsOf(Cap).filter(({ wearer }) => !wearer);
    const isNear = ({ node }: Cap) => {
      const spot = node.toWorld();
      return Math.hypot(spot.x - x, spot.y - y) < 60 * Lite.myGame.view_scale;
    };
    return loose.find(isNear) ?? null;
  }

  get bottlesLeft() {
    return this.itemsOf(Bottle).flatMap(({ node, isPutOver }) => (isPutOver ? [] : [node]));
  }

  /** A bottle that has no cap and is not in its place yet. */
  get bareBottle(): Node | undefined {
    return this.bottlesLeft.find((bottle) => !capOf(bottle));
  }

  /** Blinks the pale cap at the place of the upper bottle, because this bottle needs the last cap. */
  private showLastCap() {
    this.blink(this.node.find('留盖')!);
  }

  blink(ghost: Node) {
    run(ghost, repeat(5, BLINKS));
  }

  /**
   * Warns the player once that a bottle needs the last cap: `bottles` hiss and hop. Returns whether this call has
   * warned.
   */
  warns(bottles = this.bottlesLeft): boolean {
    if (!this.isCapped || this.isWarned) return false;
    this.isWarned = true;
    Lite.audio.playAudio('开盖');
    for (const bottle of bottles) {
      bottle.add(new Particles('嘶', HISS, { y: BOTTLE.cap }));
      hop(bottle, true);
    }
    this.showLastCap();
    return true;
  }

  /**
   * Called when the number of caps on screws may have changed. If all caps are on screws, no bottle can be closed any
   * more. Then everything foams over, and the level is lost. Returns false in that case. `last` is the cap that was
   * put on last.
   */
  countCaps(last?: Node): boolean {
    if (this.capped === CAPPED_SCREWS) this.showLastCap();
    if (this.capped <= CAPPED_SCREWS) return true;
    for (const bottle of this.bottlesLeft) bottle.add(new Particles('喷泉', FOUNTAIN, { y: BOTTLE.cap }));
    // Show the foam first, so that the player sees why the level is lost.
    this.reason = { wrong: last, right: this.bareBottle };
    this.onErrorGameOver(null, 0.7);
    return false;
  }

  // ---- the launch

  protected override allDone() {
    if (!this.secureWin()) return;
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
    Lite.audio.playAudio('变干净');
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, false);
    for (const tool of ['剪刀', '胶带']) run(this.thing(tool)!, wait(0.3), to(0.4, { opacity: 0 }), hide);
    this.scheduleOnce(() => {
      this.isMarching = true;
      Lite.audio.playAudioMusic(MARCH);
      new Flight(this).prepare();
    }, ADMIRED);
  }

  /** Plays the usual music again instead of the march. Called when the level ends or the player leaves. */
  private stopMarch() {
    if (this.isMarching) Lite.audio.playAudioMusic('bgm');
    this.isMarching = false;
  }

  protected override ended() {
    this.stopMarch();
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.stopMarch();
  }
}
