// Nine boxes with prizes, and keys for some of them. Players get more keys for watching a video.

import { type Label, type Node, type Picture, pop, run, type Sprite } from '../engine';
import { bus } from '../host';
import { EntityLogic } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';
import { loadBoxBundle } from './framework/Bundles';
import { Common } from './framework/Common';
import { PRIZE_BOX_UNLOCAK, PRIZE_KEY_CHANGE, type PrizeBox, PrizeBoxCfg, PrizeData } from './framework/PrizeData';
import { UIForms } from './framework/UIForms';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    boxForm: boxBase;
  }
}

declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    boxItem: boxItem;
  }
}

const KEYS = 3;

export class boxBase extends UIForm<{ callback?: () => void } | null> {
  override isMask = true;
  /** The tick of the checkbox. */
  checked!: Node;
  /** The square around the tick. A tap on it sets or removes the tick. */
  unchecked!: Node;
  noKey!: Picture;
  hasKey!: Picture;
  boxContainer!: Node;
  /** Replaces the keys when there are none left, or when all boxes are open. */
  noKeyContainer!: Node;
  keysContainer!: Node;
  /** The row with the checkbox. */
  checkContainer!: Node;
  /** Gives more keys after a video. */
  btnReceive!: Node;
  btnClose!: Node;
  boxList: PrizeBox[] = [];
  readonly maxBoxNum = 9;

  override onLoad() {
    applyClickAnim(this.unchecked, () => this.tick(!this.checked.active));
    applyClickAnim(this.btnReceive, () => GamePlatform.offerVideo(() => PrizeData.addPrizeKey(KEYS)));
    applyClickAnim(this.btnClose, () => this.close());
  }

  override willShow(data: { callback?: () => void } | null) {
    super.willShow(data);
    this.boxList = Common.getRandomArrayElements(PrizeBoxCfg, this.maxBoxNum);
    PrizeData.clearPrizeKey();
    PrizeData.clearBoxes();
    PrizeData.addPrizeKey(KEYS);
    this.checkContainer.active = true;
    this.tick(true);
    this.showKeys();
    bus.addListener(PRIZE_KEY_CHANGE, this, this.showKeys);
    bus.addListener(PRIZE_BOX_UNLOCAK, this, this.showKeys);
    loadBoxBundle({ done: (ok) => ok && this.showBoxes(), overlay: false });
  }

  override willHide(_data: unknown) {
    bus.removeAll(this);
  }

  private showBoxes() {
    Lite.entity.hideAllEntity('boxItem');
    this.boxContainer.clear();
    for (const box of this.boxList) Lite.entity.showEntity('boxItem', this.boxContainer, box);
  }

  /** With the tick, shows the button for a video. Without it, shows the close button. */
  private tick(isChecked: boolean) {
    this.checked.active = this.btnReceive.active = isChecked;
    this.btnClose.active = !isChecked;
  }

  private showKeys() {
    const keys = PrizeData.getPrizeKey();
    const isOver = PrizeData.openBoxNum() >= this.maxBoxNum;
    this.keysContainer.children.forEach((key, i) => {
      (key as Sprite).picture = i < keys ? this.hasKey : this.noKey;
    });
    this.noKeyContainer.active = keys <= 0 || isOver;
    this.keysContainer.active = !this.noKeyContainer.active;
    if (!isOver) return;
    this.checkContainer.active = false;
    this.tick(false);
  }

  private close() {
    this.FormData?.callback?.();
    Lite.ui.hideUIForm(UIForms.BoxForm);
  }
}

/** A box. A tap opens it if there is a key. */
export class boxItem extends EntityLogic<PrizeBox> {
  closed!: Node;
  /** The open box with its content. */
  opened!: Node;
  labCoin!: Label;

  override onLoad() {
    applyClickAnim(this.node, () => this.open());
  }

  override onShow({ ID, coin }: PrizeBox) {
    this.labCoin.text = `+${coin}`;
    this.opened.active = PrizeData.isBoxOpen(ID);
    this.closed.active = !this.opened.active;
  }

  private open() {
    if (this.opened.active) return;
    if (!PrizeData.openBox(this.LogicData)) return Lite.ui.showToast('没有钥匙啦，看视频再拿三把吧！');
    this.onShow(this.LogicData);
    run(this.opened, pop());
  }
}
