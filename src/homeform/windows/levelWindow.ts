// The levels of a category in play order, with an empty slot at the end.

import {
  type Label,
  Layout,
  type Node,
  type Picture,
  pop,
  run,
  Scroll,
  type Sprite,
  set,
  stop,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../engine';
import { bus } from '../../host';
import { lightStars } from '../../resources/ui';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { enter } from '../../script/framework/ui/enter';
import { FitAcross } from '../../script/framework/ui/FitAcross';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LeveL_Group_Type, LevelCfg } from '../../sheets/vo/LevelCfg';
import { openWindow } from '../openWindow';
import { bringList, dropList, levelPicture, windowPic } from '../pictures';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    levelWindow: levelWindow;
    levelSelectItem: levelSelectItem;
    levelSelectItemShow: levelSelectItemShow;
  }
}

/** Width of one marker in the bar below the list, including the gap to the next one. */
const MARK = 85;

/** Number of levels to load in advance: about as many as the screen shows. */
const NEAR = 7;
/** Interval for checking whether the list was scrolled. */
const GLANCE_SECONDS = 0.4;

/** The first level appears after `wait`, since the curtain still covers the list. The others follow one by one. */
const ENTRANCE_SECONDS = { wait: 0.2, step: 0.05 };

export class levelWindow extends EntityLogic<{ type: number }> {
  bg!: Sprite;
  /** Names the category. */
  heading!: Label;
  /** The background of each category, in the order of their numbers. */
  bgSpri: Picture[] = [];
  btnClose!: Node;
  /** The scrolling list of levels. Its child "scrollBar" contains the markers. */
  scroll!: Node;
  levelLayout!: Node;
  selectLayout!: Node;
  /** The IDs of the levels in the list. */
  private offered: number[] = [];
  /** Index in `offered` of the level in the middle of the screen. */
  private middle = 0;
  /** Levels that still have to be loaded. */
  private waiting: number[] = [];
  private isPreparing = false;

  override willShow(data: { type: number }) {
    super.willShow(data);
    this.btnClose.on(TOUCH_START, this.onClose, this);
    bus.addListener(FrameworkEvent.SHOW_VIDEO_LOCK_LEVEL, this, (ID) => {
      // Open only one window, even if two fingers tap locked levels at the same time.
      if (Lite.entity.getAllEntity('videoLockLevelWindow').length) return;
      Lite.entity.showEntity('videoLockLevelWindow', this.node, { ID });
      // Load the level now, so that it is ready after the video.
      BundleMgr.loadRemoteLevelBundle(ID, { overlay: false });
    });
    this.schedule(this.look, GLANCE_SECONDS);
    BundleMgr.choose(true);
  }

  override willHide() {
    this.btnClose.off(TOUCH_START, this.onClose, this);
    bus.removeAll(this);
    this.waiting = [];
    this.unschedule(this.look);
    this.clearItems();
    Lite.entity.hideAllEntity('starWindow');
    Lite.entity.hideAllEntity('videoLockLevelWindow');
    dropList(this.LogicData.type);
    BundleMgr.choose(false);
  }

  private clearItems() {
    Lite.entity.hideAllEntity('levelSelectItemShow');
    Lite.entity.hideAllEntity('levelSelectItem');
  }

  override onShow({ type }: { type: number }) {
    this.clearItems();
    bringList(type);
    const background = this.bgSpri[type - 1];
    if (background) this.bg.picture = background;
    this.heading.text = `${LeveL_Group_Type[type as 1]}关卡`;

    const table = Object.entries(Common.deepCopy(Lite.data.getUserLevel()));
    const levels = table
      .filter(([id]) => LevelCfg.get(id)?.groupType === type && LevelCfg.get(id)?.isOpen)
      .map(([, record]) => record)
      .sort((a, b) => a.order - b.order);
    const trail = this.scroll.child('scrollBar')!;
    trail.width = MARK * (levels.length + 1);
    trail.getComponent(FitAcross)?.align();
    const first = levels.find(({ isOpen }) => isOpen);
    if (first && !first.isLock) Lite.data.lockUserLevel(first.prefab, true);

    const offered = levels.filter(({ isOpen }) => isOpen).map(({ prefab }) => prefab);
    for (const ID of [...offered, 0]) {
      Lite.entity.showEntity('levelSelectItem', this.levelLayout, { ID });
      Lite.entity.showEntity('levelSelectItemShow', this.selectLayout, { ID });
    }
    Lite.data.getOpenAllLevelVideoTime();
    this.offered = offered;
    this.middle = this.goToNext(offered);
    // Start loading in a later frame: this one is busy with showing the list.
    this.scheduleOnce(() => this.prepare());
  }

  /** Scrolls to the first playable level without stars, or else to the first level. Returns its index. */
  private goToNext(levels: number[]): number {
    const { data } = Lite;
    const next = Math.max(
      0,
      levels.findIndex((level) => data.getLevelIsLock(level) && !data.getLevelStar(level)),
    );
    this.levelLayout.getComponent(Layout)?.arrange();
    const items = this.levelLayout.children;
    const { x } = items[next]!;
    this.scroll.getComponent(Scroll)?.scrollTo(x - this.levelLayout.box().left - this.scroll.width / 2);
    const shown = items.filter((item) => Math.abs(item.x - x) < this.scroll.width);
    shown.forEach((item, i) => {
      stop(item);
      run(item, set({ scale: 0 }), wait(ENTRANCE_SECONDS.wait + ENTRANCE_SECONDS.step * i), pop());
    });
    return next;
  }

  /** Loads other levels when the player has scrolled to them. */
  private readonly look = () => {
    const { offered, scroll } = this;
    const items = this.levelLayout.children;
    const centre = scroll.toWorld().x;
    const away = offered.map((_, i) => Math.abs(items[i]!.toWorld().x - centre));
    const middle = away.indexOf(Math.min(...away));
    if (middle === this.middle) return;
    this.middle = middle;
    this.prepare();
  };

  /** Loads the playable levels near the middle in the background, so that a tap starts them immediately. */
  private prepare() {
    const { offered, middle } = this;
    const away = (level: number) => Math.abs(offered.indexOf(level) - middle);
    const near = [...offered].sort((a, b) => away(a) - away(b)).slice(0, NEAR);
    this.waiting = near.filter((level) => Lite.data.getLevelIsLock(level));
    if (!this.isPreparing) this.prepareNext();
  }

  private prepareNext() {
    const level = this.waiting.shift();
    this.isPreparing = level !== undefined;
    if (level) BundleMgr.loadRemoteLevelBundle(level, { done: () => this.prepareNext(), overlay: false });
  }

  private onClose() {
    Lite.myGame.curtain(1, () => {
      if (this.node.activeInHierarchy) Lite.entity.hideEntity(this);
    });
  }
}

/** A level in the list. ID 0 is the empty slot at the end. */
export class levelSelectItem extends EntityLogic<{ ID: number }> {
  imgIcon!: Sprite;
  imgName!: Label;
  /** The badge of levels that a video unlocks. */
  imgVideo!: Node;
  lockVideoNode!: Node;
  starNode!: Node;
  /** Paw prints that light up in turn while the level loads. */
  waitNode!: Node;

  override willShow(data: { ID: number }) {
    super.willShow(data);
    this.node.on(TOUCH_END, this.onClick, this);
    this.starNode.on(TOUCH_END, this.onStars, this);
    bus.addListener(FrameworkEvent.LEVEL_CHANGED, this, this.onLevelChanged);
  }

  override willHide() {
    this.node.off(TOUCH_END, this.onClick, this);
    this.starNode.off(TOUCH_END, this.onStars, this);
    bus.removeListener(FrameworkEvent.LEVEL_CHANGED, this);
  }

  override onShow({ ID }: { ID: number }) {
    (this.node as Sprite).picture = windowPic(ID ? 'slot' : 'slot/empty');
    this.imgIcon.picture = ID ? levelPicture(ID) : null;
    this.imgName.text = ID ? LevelCfg.get(ID)!.name.trim() : '敬请期待';
    this.waitNode.active = false;
    this.refresh();
  }

  private get isPlayable() {
    return Lite.data.getLevelIsLock(this.LogicData.ID);
  }

  private refresh() {
    const { ID } = this.LogicData;
    const { isPlayable } = this;
    this.lockVideoNode.active = this.imgVideo.active = ID !== 0 && !isPlayable;
    this.starNode.active = ID !== 0;
    lightStars(this.starNode, Lite.data.getLevelStar(ID));
  }

  private onLevelChanged(level: number) {
    this.refresh();
    if (level === this.LogicData.ID) run(this.node, pop());
  }

  private onClick({ target }: Touch) {
    const { ID } = this.LogicData;
    if (!ID || target === this.starNode) return;
    if (!this.isPlayable) bus.sendEventImmediately(FrameworkEvent.SHOW_VIDEO_LOCK_LEVEL, ID);
    else this.play(ID);
  }

  private play(ID: number) {
    const begin = () => {
      // Start the level only if this list item still shows the same level.
      if (ID === this.LogicData.ID) bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, ID);
    };
    enter(ID, this.node, begin, (isWaiting) => {
      this.waitNode.active = isWaiting;
    });
  }

  private onStars() {
    openWindow('starWindow', { level: this.LogicData.ID });
  }
}

/** The marker of a level on the bar below the list. It is lit if the level can be played. */
export class levelSelectItemShow extends EntityLogic<{ ID: number }> {
  override willShow(data: { ID: number }) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.LEVEL_CHANGED, this, (level) => {
      if (level === this.LogicData.ID) this.light();
    });
  }

  override willHide() {
    bus.removeAll(this);
  }

  override onShow() {
    this.light();
  }

  private light() {
    const { ID } = this.LogicData;
    const select = this.node.child('select')!;
    select.active = ID !== 0 && Lite.data.getLevelIsLock(ID);
    run(select, set({ scale: 0 }), to(0.3, { scale: 1 }));
  }
}
