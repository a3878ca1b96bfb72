// The three maps of the toy stage. Each tempts the player to make a mistake. This kills the cat, and the map
// starts again.

import {
  backOut,
  call,
  clamp,
  clock,
  curveTo,
  DESIGN,
  forever,
  hide,
  inTurn,
  type Node,
  type Point,
  run,
  set,
  show,
  sineIn,
  sineInOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { Collider } from '../../gameform/script/contact/Contacts';
import { bus } from '../../host';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import type { CatData } from './cat';
import { BOX, GROUND, LARGE_HOUSE, SMALL_HOUSE } from './places';
import type { levelMap73 } from './rules';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    level73Map1: level73Map1;
    level73Map2: level73Map2;
    level73Map3: level73Map3;
  }
}

interface MapData {
  mapType: number;
}

/** Lets a node pop up: it grows slightly too large, and then shrinks to `size`. */
const appear = (size = 1) =>
  inTurn(set({ scale: size * 0.5 }), to(0.2, { scale: size * 1.1 }), to(0.1, { scale: size }));

const FAILS_TO_LEARN = 2;

/** The common parts of the three maps: the cat, and the lights that go out when it has died. */
export abstract class TrickMap extends EntityLogic<MapData> {
  catPos!: Node;
  /** Covers the whole map while the lights are out. */
  mask!: Node;
  private mFirstShowCat = true;
  private fails = 0;

  override willShow(data: MapData) {
    super.willShow(data);
    bus.addListener('LEVEL_73_MAP_RESPAWN', this, this.onShowMask);
    bus.addListener('LEVEL_73_MAP1_BOX_CHANGE', this, this.onBoxChange);
  }

  override willHide() {
    bus.removeAll(this);
    Lite.entity.hideAllEntity('level73Cat', true);
  }

  override onShow(_data: MapData) {
    this.node.scale = Math.min(1, world.view.width / DESIGN.width);
    // The lights are out between two maps.
    this.mask.opacity = 255;
    this.onShowMask();
  }

  /** Turns the lights off and on again. In the dark, everything is reset. */
  onShowMask() {
    const { mask } = this;
    stop(mask);
    run(
      mask,
      set({ zIndex: 999 }),
      to(0.5, { opacity: 255 }),
      call(() => this.tidy()),
      to(0.5, { opacity: 0 }),
      set({ zIndex: 0 }),
      call(() => this.onShowInit()),
    );
  }

  /** Resets everything to how it was at the start. */
  protected tidy() {
    this.unscheduleAll();
  }

  /** Starts the map with a new cat. */
  protected onShowInit() {
    Lite.entity.hideAllEntity('level73Cat', true);
    const data: CatData = {
      ...this.catPos.position,
      mapType: this.LogicData.mapType,
      firstShowCat: this.mFirstShowCat,
      isWiser: this.fails >= FAILS_TO_LEARN,
    };
    this.mFirstShowCat = false;
    this.fails++;
    const cat = Lite.entity.showEntity('level73Cat', this.node, data);
    // A thumb that still lies on an arrow controls the new cat, too.
    (Lite.myGame.map as levelMap73).walk();
    return cat;
  }

  /**
   * Called when the cat has set off the thorns, bumped the box or emptied a bowl. `count` is how often this cat has
   * done so.
   */
  protected abstract onBoxChange(count: number): void;

  /**
   * What the player should use now: a direction button, the jump button, or a node on the stage. Null if the player has
   * to wait.
   */
  abstract get due(): Way | 'jump' | Node | null;
}

type Way = 'left' | 'right';

const shownCat = () => Lite.entity.getAllEntity('level73Cat')[0]?.node;

/**
 * The map that is played first. Jumping is forbidden: a flower pot hits a cat that jumps. Thorns shoot up, and an eagle
 * comes. But the thorns are made of paper, and the cat can walk through them.
 */
export class level73Map2 extends TrickMap {
  sunkensNode!: Node;
  eagleNode!: Node;
  private initPos?: Point;

  protected override tidy() {
    super.tidy();
    this.initPos ??= this.sunkensNode.position;
    stop(this.sunkensNode);
    this.sunkensNode.position = this.initPos;
    Lite.entity.hideAllEntity('level73Eagle');
  }

  protected override onShowInit() {
    this.scheduleOnce(() => Lite.entity.showEntity('level73Eagle', this.node, this.eagleNode.position), 1.5);
    return super.onShowInit();
  }

  override get due(): Way {
    return 'right';
  }

  protected override onBoxChange() {
    const { sunkensNode } = this;
    Lite.audio.playAudio('冒刺');
    run(sunkensNode, to(0.5, { y: this.initPos!.y + sunkensNode.height }, backOut));
  }

  /** Bends the thorns around the cat like grass. */
  override onFwUpdate(dt: number) {
    const cat = shownCat();
    if (!cat) return;
    const at = cat.x - this.sunkensNode.x;
    for (const thorn of this.sunkensNode.children) {
      const far = thorn.x - at;
      const bend = Math.abs(far) < 80 ? -Math.sign(far || 1) * (80 - Math.abs(far)) * 1.1 : 0;
      thorn.angle += (clamp(bend, -74, 74) - thorn.angle) * Math.min(1, dt * 16);
    }
  }

  override willHide() {
    super.willHide();
    Lite.entity.hideAllEntity('level73Eagle', true);
  }
}

/** A cat that moves this far into the soft bed of the second map does so on purpose. */
const INTO_BED_UNITS = 25;
/** Scales of the soft bed (`small`) and the house (`large`) while they are inside the box of the second map. */
const HOUSES = { small: 0.7, large: 0.5 };
const DOUBLE_KNOCK_SECONDS = 1;
/** A quick double knock opens the door of the house. So does this number of slow knocks. */
const KNOCKS = 3;

/**
 * The map that is played second. Two beds come out of a box. A notice recommends the soft bed, which is a trap. The
 * other bed is a house. The player has to knock at its door.
 */
export class level73Map1 extends TrickMap {
  /** The box. Its child "box" is the picture, and its child "mask" contains the beds. */
  box!: Node;
  /** The soft bed, which is a trap. */
  catHouse5!: Node;
  /** The house with the door. */
  catHouse!: Node;
  /** The look of the box after a bump. */
  usedNode!: Node;
  /** The speech bubble that says that there is more in the box. */
  moreNode!: Node;
  /** The parent of the notices, one of which is visible. */
  titleNode!: Node;
  private mTitleType = 0;
  private mClickGoodNum = 0;
  private mClickTime = 0;
  private knocks = 0;
  /** True once the soft bed has been out of the box for a while. From then on, a bump releases the house. */
  private isOver = false;

  override willShow(data: MapData) {
    super.willShow(data);
    bus.addListener('LEVEL_73_MAP1_TITLE_CHANGE', this, (name) => {
      this.titleType = Number(name);
    });
    this.catHouse.on(TOUCH_START, this.onClickCatHouse, this);
  }

  /** Number of the visible notice, from 1. */
  set titleType(type: number) {
    if (type === this.mTitleType) return;
    this.mTitleType = type;
    this.titleNode.children.forEach((title, i) => {
      title.active = i === type - 1;
    });
    run(this.titleNode, set({ scale: 0.8 }), to(0.3, { scale: 1 }, backOut));
  }

  override onShow(data: MapData) {
    this.titleType = 2;
    super.onShow(data);
  }

  protected override tidy() {
    super.tidy();
    const { catHouse, catHouse5, usedNode, moreNode } = this;
    this.mClickGoodNum = this.knocks = 0;
    for (const [house, scale] of [
      [catHouse, HOUSES.large],
      [catHouse5, HOUSES.small],
    ] as const) {
      stop(house);
      house.set({ x: 0, y: 0, scale, active: false });
      house.getComponent(Collider)!.enabled = false;
    }
    usedNode.active = moreNode.active = false;
    stop(usedNode.parent!);
    usedNode.parent!.set({ y: 0, angle: 0 });
    this.answer(null);
    catHouse.child('logo')!.active = true;
  }

  /** The cat has to bump the box twice. Then the player has to knock at the door. */
  override get due() {
    const { catHouse, usedNode } = this;
    const cat = shownCat();
    if (!cat || (usedNode.active && !this.isOver)) return null;
    if (catHouse.active && catHouse.child('logo')!.active) return catHouse;
    const goal = BOX.x + (catHouse.active ? catHouse.x : 0);
    if (Math.abs(cat.x - goal) < BOX.size / 2) return 'jump';
    return cat.x < goal ? 'right' : 'left';
  }

  protected override onBoxChange(count: number) {
    const { catHouse, catHouse5, usedNode } = this;
    if (count === 1) {
      usedNode.active = true;
      this.popOut(catHouse5, -140, -210, (BOX.size + SMALL_HOUSE.height * HOUSES.small) / 2);
      this.scheduleOnce(() => this.lureIntoBed(), 1.5);
      this.scheduleOnce(() => {
        this.isOver = true;
        if (!catHouse.active) this.callForMore();
      }, 3.5);
    } else if (this.isOver && !catHouse.active) {
      usedNode.active = true;
      this.moreNode.active = false;
      this.popOut(catHouse, 156, -145, (BOX.size + LARGE_HOUSE.height * HOUSES.large) / 2);
    }
  }

  /** Closes the box, because there is more in it. The box rattles until the cat bumps it again. */
  private callForMore() {
    const { usedNode, moreNode } = this;
    usedNode.active = false;
    const rattle = [-7, 7, -5, 5, 0].map((angle) => to(0.08, { angle }));
    run(usedNode.parent!, forever(inTurn(...rattle, wait(1.2))));
    run(moreNode, show, appear());
  }

  /**
   * Makes the soft bed dangerous. If the bed has landed on the cat, the danger begins later: when the cat steps out or
   * moves farther in. `from` is the cat's distance from the bed at the first check.
   */
  private lureIntoBed(from?: number) {
    const { catHouse5 } = this;
    const cat = shownCat();
    const far = cat ? Math.abs(catHouse5.inSpaceOf(cat.parent!).x - cat.x) : Number.POSITIVE_INFINITY;
    const isBelow = far < SMALL_HOUSE.width * 0.65 && far > (from ?? far) - INTO_BED_UNITS;
    if (isBelow) this.scheduleOnce(() => this.lureIntoBed(from ?? far), 0.1);
    else catHouse5.getComponent(Collider)!.enabled = true;
  }

  /** Moves a bed up out of the box, to the side, and down to the floor. */
  private popOut(house: Node, x: number, y: number, high: number) {
    Lite.audio.playAudio('金色砖块');
    run(
      house,
      show,
      to(0.5, { x: 0, y: high }, sineInOut),
      to(0.5, { x, y: high }, sineInOut),
      together(to(0.5, { x, y }, sineIn), to(0.5, { scale: 1 })),
      set({ scaleX: 1.12, scaleY: 0.86 }),
      to(0.2, { scale: 1 }, backOut),
    );
  }

  private onClickCatHouse() {
    const { catHouse } = this;
    Lite.audio.playAudio('咚咚咚');
    run(catHouse.child('logo')!, set({ angle: 3 }), to(0.05, { angle: -3 }), to(0.05, { angle: 0 }));
    const isSecond = ++this.mClickGoodNum === 2;
    const isKnock = isSecond && clock.play - this.mClickTime <= DOUBLE_KNOCK_SECONDS;
    if (++this.knocks === KNOCKS || isKnock) {
      this.answer('door');
      return this.scheduleOnce(() => this.open(), 0.2);
    }
    if (isSecond) this.answer('who');
    if (this.mClickGoodNum > 2) return;
    this.mClickGoodNum = 1;
    this.mClickTime = clock.play;
  }

  /** Shows a speech bubble at the house: "who" asks who is there, "door" invites the cat in. Null hides both. */
  private answer(words: 'who' | 'door' | null) {
    for (const name of ['who', 'door']) {
      const dialog = this.catHouse.child(name)!;
      dialog.active = name === words;
      if (dialog.active) run(dialog, appear());
    }
  }

  private open() {
    this.catHouse.getComponent(Collider)!.enabled = true;
    this.catHouse.child('logo')!.active = false;
  }
}

const TRAP_SIZE = 0.88;

/** The player must not do anything on this map, but false windows tempt them to touch the screen. */
export class level73Map3 extends TrickMap {
  titleNode!: Node;
  /** False windows whose buttons must not be pressed. */
  trapNode!: Node;
  foodNode!: Node;
  secondNode!: Node;
  /** Roses from the audience, when the map is won. */
  flowersNode!: Node;

  override willShow(data: MapData) {
    super.willShow(data);
    this.mask.on(TOUCH_START, this.onClickMask, this);
  }

  /** Draws the map above the arrow buttons, so that touching them also kills the cat. */
  override onShow(data: MapData) {
    this.node.zIndex = 1000;
    super.onShow(data);
  }

  protected override tidy() {
    super.tidy();
    const { titleNode, trapNode, foodNode, secondNode } = this;
    stop(titleNode);
    titleNode.set({ y: 250, active: true });
    foodNode.active = secondNode.active = true;
    trapNode.active = true;
    for (const trap of trapNode.children) {
      stop(trap);
      trap.active = false;
    }
  }

  protected override onShowInit() {
    const { titleNode, trapNode } = this;
    const start = trapNode.child('开始游戏')!;
    // A touch hides the false windows. The player may have touched the map while it was dark, so show them again.
    trapNode.active = true;
    run(start, show, appear(TRAP_SIZE));
    this.scheduleOnce(() => {
      run(titleNode, to(0.5, { y: 750 }), hide);
      start.active = false;
      this.tempt('奖励', () => bus.sendEventImmediately('LEVEL_73_MAP3_MOVE', null));
    }, 4);
    const cat = super.onShowInit();
    if (!cat) return null;
    cat.node.scale = 1.5;
    cat.dialog.scale = 0.66;
    return cat;
  }

  override get due() {
    return null;
  }

  /** Shows one of the false windows in `trapNode` for four seconds, then calls `then`. */
  private tempt(name: string, then: () => void) {
    run(this.trapNode.child(name)!, show, appear(TRAP_SIZE), wait(4), hide, call(then));
  }

  /** Called when the player touches the map. This kills the cat. */
  private onClickMask() {
    if (!Lite.myGame.map?.isPlaying) return;
    const { trapNode } = this;
    trapNode.active = false;
    for (const trap of trapNode.children) stop(trap);
    this.unscheduleAll();
    bus.sendEventImmediately('LEVEL_73_MAP_BULLET', null);
  }

  takeBow() {
    Lite.entity.getAllEntity('level73Cat')[0]?.takeBow();
    this.flowersNode.children.forEach((rose, i) => {
      const end = { x: (i - 2.5) * 130 + (i % 2) * 30, y: GROUND + 4 - (i % 3) * 12 };
      const top = { x: end.x * 1.1, y: 260 };
      const flight = together(curveTo(0.9, top, top, end), to(0.9, { angle: i % 2 ? 70 : -80 }));
      run(rose, wait(1.4 + i * 0.16), show, set({ x: end.x * 1.4, y: -460 }), flight);
    });
  }

  protected override onBoxChange(count: number) {
    if (count !== 1) {
      this.secondNode.active = false;
      return;
    }
    this.foodNode.active = false;
    this.tempt('失败', () => bus.sendEventImmediately('LEVEL_73_MAP3_RESPAWN', null));
  }
}
