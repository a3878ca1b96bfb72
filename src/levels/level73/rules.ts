// With three buttons, the player leads a cat through two small maps, and must not touch the screen on a third one.
// Each map tempts the player to do the wrong thing. A failed map starts again, so the level cannot be lost.

import {
  type Node,
  type Point,
  run,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tintTo,
} from '../../engine';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';

import type { TrickMap } from './maps';

const MAPS = ['level73Map1', 'level73Map2', 'level73Map3'] as const;

/** Colour of the light in each map: noon, evening, and late at night. */
const LIGHTS = [0xffffff, 0xffe0c2, 0xb9bdf0];
/** Colour of buttons that do nothing. */
const SHADE = 0x85788f;

export class levelMap73 extends levelMap {
  btnLeft!: Node;
  btnRight!: Node;
  btnJump!: Node;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    winWait: 4,
    effect: { name: 'ef_ganjing', x: 0, y: 0 },
    extra: 200,
  };

  /** The numbers of the maps, in the order of play. */
  readonly mapArr = [2, 1, 3] as const;
  /** The fingers on the arrows, with their directions. The last finger counts. */
  private readonly ways = new Map<Touch, number>();

  override willShow(data: LevelMapData) {
    super.willShow(data);
    for (const button of [this.btnLeft, this.btnRight]) {
      button.on(TOUCH_START, this.onArrow, this);
      button.on(TOUCH_MOVE, this.onArrow, this);
      button.on(TOUCH_END, this.onEnd, this);
      button.on(TOUCH_CANCEL, this.onEnd, this);
    }
    this.btnJump.on(TOUCH_START, this.onJump, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    for (const name of MAPS) Lite.entity.hideAllEntity(name, true);
  }

  protected override get total() {
    return this.mapArr.length;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.onShowMap();
    Lite.audio.playAudioMusic('73bgm');
  }

  /** Nothing is due if the player has to wait. */
  override get dueThings() {
    const [map] = MAPS.flatMap<TrickMap>((name) => Lite.entity.getAllEntity(name));
    const buttons = { left: this.btnLeft, right: this.btnRight, jump: this.btnJump };
    const due = map?.due ?? null;
    return due === null ? [] : [typeof due === 'string' ? buttons[due] : due];
  }

  /** Holding the arrow that is due is playing, too. Holding the other one calls for a reminder. */
  override get isCarrying() {
    return this.way !== 0 && this.dueThings.includes(this.way > 0 ? this.btnRight : this.btnLeft);
  }

  /** In the third map, the player must not do anything, and the arrows do not work. */
  private get isHandsOff() {
    return this.itemNumCur === 2;
  }

  private get controls() {
    return [this.btnLeft, this.btnRight, this.btnJump];
  }

  private onShowMap() {
    const { itemNumCur } = this;
    if (this.isHandsOff) for (const button of this.controls) run(button, tintTo(0.5, SHADE));
    for (const name of MAPS) Lite.entity.hideAllEntity(name, true);
    run(this.bg, tintTo(0.5, LIGHTS[itemNumCur]!));
    Lite.entity.showEntity(`level73Map${this.mapArr[itemNumCur]!}`, this.node, { mapType: itemNumCur });
  }

  protected override counted() {
    Lite.audio.playAudio('成功通关');
    if (this.itemNumCur < this.itemNumTotal) this.onShowMap();
  }

  protected override winning() {
    for (const button of this.controls) button.active = false;
    run(this.bg, tintTo(1, LIGHTS[0]!));
    // A touch just before the win may have released a rock.
    for (const rock of Lite.entity.getAllEntity('level73Bullet')) rock.bounce();
    Lite.entity.getAllEntity('level73Map3')[0]!.takeBow();
  }

  protected override ended(isWin: boolean) {
    if (isWin) this.scheduleOnce(() => Lite.audio.playAudioMusic('bgm'), this.ending.winWait);
  }

  // ---- the buttons

  /** A thumb may slide from one arrow to the other. */
  private onArrow(touch: Touch) {
    const { btnLeft, btnRight, ways } = this;
    const arrows: [Node, Node] = touch.current === btnLeft ? [btnLeft, btnRight] : [btnRight, btnLeft];
    const [own, other] = arrows;
    const { x } = touch.in(this.node);
    const isOther = Math.abs(x - other.inSpaceOf(this.node).x) < Math.abs(x - own.inSpaceOf(this.node).x);
    const way = (isOther ? other : own) === btnRight ? 1 : -1;
    if (ways.get(touch) === way) return;
    this.isBegun = true;
    ways.set(touch, way);
    this.walk();
  }

  private onEnd(touch: Touch) {
    if (this.ways.delete(touch)) this.walk();
  }

  /** The direction of the arrow that is held: -1 is left, 1 is right, 0 is none. */
  private get way() {
    return [...this.ways.values()].at(-1) ?? 0;
  }

  walk() {
    if (this.isHandsOff) return;
    const to: Point = { x: this.way, y: 0 };
    bus.sendEventImmediately('ROCKER_MOVE', to);
  }

  private onJump() {
    bus.sendEventImmediately('ROCKER_JUMP', null);
  }
}
