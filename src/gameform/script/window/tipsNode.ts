// The window that shows the hint pictures of a level, page by page. The level stands still while the window is open.

import { type Node, type Picture, pop, run, type Sprite, stop, TOUCH_END, TOUCH_START } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { Window } from '../../../script/framework/ui/Window';
import { levelRow } from '../../../sheets/vo/LevelCfg';

declare module '../../../script/framework/entity/EntityLogic' {
  interface Entities {
    tipsNode: tipsNode;
  }
}

const PICTURE_RETRY_SECONDS = 3;

export class tipsNode extends Window<null> {
  imgTips!: Sprite;
  btnLeft!: Node;
  btnRight!: Node;
  private mCurPageIndex = 1;
  private mMaxPageIndex = 1;
  private mIsClose = false;
  /** The path of the requested picture. */
  private path = '';
  protected override readonly closesOn = TOUCH_END;

  override willShow(data: null) {
    super.willShow(data);
    this.btnLeft.on(TOUCH_START, this.onLeft, this);
    this.btnRight.on(TOUCH_START, this.onRight, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnLeft.off(TOUCH_START, undefined, this);
    this.btnRight.off(TOUCH_START, undefined, this);
  }

  override onShow() {
    this.mCurPageIndex = 1;
    this.mMaxPageIndex = levelRow(Lite.myGame.gameLevel).tipsNum;
    this.mIsClose = false;
    // The last hint may belong to another level.
    this.imgTips.picture = null;
    this.onSetSprite();
    stop(this.view);
    run(this.view, pop(0.1, 0.1));
  }

  private onLeft() {
    this.mCurPageIndex--;
    this.onSetSprite();
  }

  private onRight() {
    this.mCurPageIndex++;
    this.onSetSprite();
  }

  /**
   * Loads the picture of the current page. If that fails, the old picture stays, and the game tries again after a
   * while.
   */
  private onSetSprite() {
    const page = this.mCurPageIndex;
    this.btnLeft.active = page > 1;
    this.btnRight.active = page < this.mMaxPageIndex;
    const level = Lite.myGame.gameLevel;
    const path = `bigImg/level${level}Tips${this.mMaxPageIndex > 1 ? page : ''}`;
    this.path = path;
    Lite.resource.loadBundleRes(`level${level}`, path, 'picture', (_error, picture?: Picture) => {
      if (path !== this.path || !this.node.activeInHierarchy) return;
      if (picture) this.imgTips.picture = picture;
      else this.scheduleOnce(() => path === this.path && this.onSetSprite(), PICTURE_RETRY_SECONDS);
    });
  }

  override onClose() {
    if (this.mIsClose) return;
    this.mIsClose = true;
    this.close();
  }
}
