// A category's levels in play order, with an empty slot at the end.

import {
  type Label,
  type Node,
  type Picture,
  run,
  Scroll,
  type Sprite,
  set,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
} from '../../engine';
import { bus } from '../../host';
import { UIForms } from '../../script/config/UIForms';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LevelCfg } from '../../sheets/vo/LevelCfg';

/** Width that each level takes on the bar below the list. */
const MARK = 85;

export class levelWindow extends EntityLogic<{ type: number }> {
  bg!: Sprite;
  /** A picture for each category, in their order. */
  bgSpri: Picture[] = [];
  btnClose!: Node;
  /** Its child "scrollBar" carries the markers. */
  scroll!: Node;
  levelLayout!: Node;
  selectLayout!: Node;

  override willShow(data: { type: number }) {
    super.willShow(data);
    this.btnClose.on(TOUCH_START, this.onClose, this);
    bus.addListener(FrameworkEvent.SHOW_VIDEO_LOCK_LEVEL, this, (ID) => {
      Lite.entity.showEntity('videoLockLevelWindow', this.node, { ID });
    });
  }

  override willHide() {
    this.btnClose.off(TOUCH_START, this.onClose, this);
    bus.removeAll(this);
    this.clearItems();
    Lite.entity.hideAllEntity('starWindow');
    Lite.entity.hideAllEntity('videoLockLevelWindow');
  }

  private clearItems() {
    Lite.entity.hideAllEntity('levelSelectItemShow');
    Lite.entity.hideAllEntity('levelSelectItem');
  }

  override onShow({ type }: { type: number }) {
    this.clearItems();
    const background = this.bgSpri[type - 1];
    if (background) this.bg.picture = background;

    const table = Object.entries(Common.deepCopy(Lite.data.getUserLevel()));
    const levels = table
      .filter(([id]) => LevelCfg.get(id)?.groupType === type && LevelCfg.get(id)?.isOpen)
      .map(([, record]) => record)
      .sort((a, b) => a.order - b.order);
    this.scroll.child('scrollBar')!.width = MARK * (levels.length + 1);
    const [first] = levels;
    if (first && !first.isLock) Lite.data.lockUserLevel(first.prefab, true);

    const offered = levels.filter(({ isOpen }) => isOpen).map(({ prefab }) => prefab);
    for (const ID of [...offered, 0]) {
      Lite.entity.showEntity('levelSelectItem', this.levelLayout, { ID });
      Lite.entity.showEntity('levelSelectItemShow', this.selectLayout, { ID });
    }
    this.scroll.getComponent(Scroll)?.scrollTo(0);
    Lite.data.getOpenAllLevelVideoTime();
    // Whatever can be played is made ready unseen, so that a tap starts it at once.
    BundleMgr.loadAllLevelBundle(offered.filter((level) => Lite.data.getLevelIsLock(level)));
  }

  private onClose() {
    Lite.myGame.curtain(1, () => {
      if (this.node.activeInHierarchy) Lite.entity.hideEntity(this);
    });
  }
}

/** One level of the list; number 0 is the empty slot at its end. */
export class levelSelectItem extends EntityLogic<{ ID: number }> {
  imgIcon!: Sprite;
  imgName!: Label;
  /** The badge that a locked level opens for a video. */
  imgVideo!: Node;
  lockVideoNode!: Node;
  starNode!: Node;
  /** Shown in the empty slot. */
  emptyNode!: Node;
  /** The small picture of a level, if there is one. */
  pictureOf: (level: number) => Picture | null = () => null;

  override willShow(data: { ID: number }) {
    super.willShow(data);
    this.node.on(TOUCH_END, this.onClick, this);
    this.starNode.on(TOUCH_START, this.onStars, this);
    bus.addListener(FrameworkEvent.LEVEL_CHANGED, this, this.refresh);
  }

  override willHide() {
    this.node.off(TOUCH_END, this.onClick, this);
    this.starNode.off(TOUCH_START, this.onStars, this);
    bus.removeListener(FrameworkEvent.LEVEL_CHANGED, this);
  }

  override onShow({ ID }: { ID: number }) {
    this.emptyNode.active = !ID;
    this.imgIcon.active = this.imgName.active = Boolean(ID);
    if (ID) {
      this.imgIcon.picture = this.pictureOf(ID);
      this.imgName.text = LevelCfg.get(ID)!.name.trim();
    }
    this.refresh();
  }

  private get isPlayable() {
    return Lite.data.getLevelIsLock(this.LogicData.ID);
  }

  private refresh() {
    const { ID } = this.LogicData;
    const isLocked = ID !== 0 && !this.isPlayable;
    this.lockVideoNode.active = this.imgVideo.active = isLocked;
    this.starNode.active = ID !== 0 && !isLocked;
    const stars = Lite.data.getLevelStar(ID) ?? 0;
    this.starNode.children.forEach((slot, i) => {
      slot.child('star')!.active = i < stars;
    });
  }

  private onClick() {
    const { ID } = this.LogicData;
    if (!ID) return;
    if (!this.isPlayable) bus.sendEventImmediately(FrameworkEvent.SHOW_VIDEO_LOCK_LEVEL, ID);
    else if (Lite.data.getPower() <= 0) Lite.entity.showEntity('powerWindow', Lite.ui.canvas, { type: 2 });
    else if (Lite.myGame.getLevelBundleLoaded(ID)) bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, ID);
  }

  private onStars(touch: Touch) {
    touch.stop();
    const home = Lite.ui.getUIForm(UIForms.HomeForm);
    if (home) Lite.entity.showEntity('starWindow', home.node, { level: this.LogicData.ID });
  }
}

/** The marker of a level on the bar below the list: lit for levels that can be played. */
export class levelSelectItemShow extends EntityLogic<{ ID: number }> {
  override onShow({ ID }: { ID: number }) {
    const select = this.node.child('select')!;
    select.active = ID !== 0 && Lite.data.getLevelIsLock(ID);
    run(select, set({ scale: 0 }), to(0.3, { scale: 1 }));
  }
}
