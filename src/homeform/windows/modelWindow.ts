// The category picker. The cards of the categories hang from a rope, slightly tilted.

import { type Node, type Picture, run, type Sprite, set, sineInOut, TOUCH_END, TOUCH_START, to } from '../../engine';
import { Bundles } from '../../script/framework/config/Bundles';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { LeveL_Group_Type } from '../../sheets/vo/LevelCfg';
import { openWindow } from '../openWindow';
import { bringList } from '../pictures';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    modelWindow: modelWindow;
    modelItem: modelItem;
  }
}

const { 手作, 收纳, VIP, 解压, 烧脑 } = LeveL_Group_Type;
const CARDS = [手作, 收纳, VIP, 解压, 烧脑];

export class modelWindow extends EntityLogic<null> {
  btnClose!: Node;
  levelLayout!: Node;

  override willShow(data: null) {
    super.willShow(data);
    this.btnClose.on(TOUCH_START, this.onClose, this);
  }

  override willHide() {
    this.btnClose.off(TOUCH_START, this.onClose, this);
    Lite.entity.hideAllEntity('modelItem');
  }

  override onShow() {
    for (const type of CARDS) Lite.entity.showEntity('modelItem', this.levelLayout, { type });
  }

  private onClose() {
    Lite.myGame.curtain(1, () => Lite.entity.hideEntity(this));
  }
}

export class modelItem extends EntityLogic<{ type: number }> {
  imgLogo!: Sprite;
  imgName!: Sprite;
  newNode!: Node;
  /** The clip that holds the card. */
  jiaziNode!: Node;
  card!: Node;
  /** Glitter for VIP. */
  animNode!: Node;

  override willShow(data: { type: number }) {
    super.willShow(data);
    this.node.on(TOUCH_END, this.onClick, this);
  }

  override willHide() {
    this.node.off(TOUCH_END, this.onClick, this);
  }

  override onShow({ type }: { type: number }) {
    this.load(this.imgLogo, `texture/modelSelect/imgLogo${type}`);
    this.load(this.imgName, `texture/modelSelect/imgName${type}`);
    this.newNode.active = Boolean(Lite.data.getHasNewLevelByType(type));
    this.hang(Common.randomNumBoth(-10, 10));
    this.animNode.active = type === VIP;
  }

  /**
   * Tilts the clip and lets the card swing. The card comes to rest at half the tilt, so that it does not touch the next
   * one.
   */
  private hang(tilt: number) {
    this.jiaziNode.angle = tilt;
    const rest = -tilt / 2;
    const swing = [14, -9, 5, -2, 0].map((more) => to(0.28, { angle: rest + more }, sineInOut));
    run(this.card, set({ angle: rest }), ...swing);
  }

  private load(sprite: Sprite, path: string) {
    Lite.resource.loadBundleRes(Bundles.homeform, path, 'picture', (_error, picture?: Picture) => {
      if (picture) sprite.wear(picture);
    });
  }

  private onClick() {
    const { type } = this.LogicData;
    Lite.data.setHasNewLevel(type, false);
    bringList(type);
    this.newNode.active = false;
    Lite.myGame.curtain(1, () => openWindow('levelWindow', { type }));
  }
}
