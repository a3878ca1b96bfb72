// The cat house: its goods, the offers for missing goods, the cat's mood, and the cat tools (see `tools.ts`).

import {
  type Action,
  backOut,
  call,
  type Edges,
  forever,
  hide,
  inTurn,
  type Label,
  type Node,
  repeat,
  run,
  type Sprite,
  set,
  sineInOut,
  sineOut,
  stop,
  TOUCH_END,
  TOUCH_START,
  type TouchType,
  to,
  wait,
} from '../engine';
import { bus } from '../host';
import { UIForms } from '../script/config/UIForms';
import { BundleMgr } from '../script/framework/BundleMgr';
import type { EntityData } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';
import { FULL_MOOD } from '../script/framework/modules/CatHouseData';
import { flourish } from '../script/framework/ui/flourish';
import { UIForm } from '../script/framework/ui/UIForm';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import { CatBuildingCfg } from '../sheets/vo/cat';
import { CAR, DRIVE_SECONDS } from './cat/cat';
import { moodRow } from './mood';
import { bring, dropRooms, goodsPicture, pic, roomOf, wornGoods } from './pictures';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    catHouse: catHouse;
  }
}

/** The windows over the house. Only one can be open at a time. */
const WINDOWS = ['catAddWindow', 'catBlindBox', 'catStone', 'catUseTools', 'catUseToolsEnd'] as const;

/** The mystery box shakes from time to time, as if something moved inside. */
const BOX_STIRS = forever(
  inTurn(
    wait(2),
    to(0.1, { angle: 10 }),
    to(0.2, { angle: -10 }),
    to(0.1, { angle: 0 }),
    to(0.2, { scale: 0.8 }),
    to(0.2, { scale: 1 }),
  ),
);

/** Distance of the tool shelf from the right edge of the screen. */
const SHELF = { open: 10, shut: -210 };

/** Width of the gauge's filling at the lowest mood and at full mood. */
const GAUGE = { least: 24, most: 208 };

type Goods = ReturnType<typeof CatBuildingCfg.getAll>[number];

/** Returns the IDs whose value is above zero. */
const owned = (tools: Record<string, number>) =>
  Object.keys(tools)
    .filter((id) => tools[id]! > 0)
    .map(Number);

/** Animations of goods that move by themselves. The keys are the `posID`s of the goods. */
const STIRS: Record<number, Action> = {
  1: forever(inTurn(wait(3), repeat(6, inTurn(to(0.05, { scaleY: 0.97 }), to(0.05, { scaleY: 1 }))))),
  4: forever(inTurn(to(1.7, { angle: 1.6 }, sineInOut), to(1.7, { angle: -1.6 }, sineInOut))),
};

export class catHouse extends UIForm<null> {
  bg!: Sprite;
  /** The particles in the air. Each child belongs to a style of the house and has the style's ID as its name. */
  air!: Node;
  titleNode!: Node;
  /** The cat's portraits, named by the IDs of the mood table. */
  imgMood!: Node;
  gauge!: Node;
  labGoods!: Label;
  labAddGoods!: Label;
  /** The buttons that offer missing goods. Each is named by the `posID` of its goods. */
  btnNode!: Node;
  /** The pictures of the goods. Each is named by the `posID` of its goods. */
  goodsNode!: Node;
  /** Pale pictures, shown for goods that the player has never had. Each is named by the `posID` of its goods. */
  ghostNode!: Node;
  /** Particles around goods that have just arrived. */
  sparkles!: Node;
  catNode!: Node;
  talkNode!: Node;
  btnClose!: Node;
  btnStone!: Node;
  tips!: Node;
  labTips!: Label;
  blindBoxNode!: Node;
  toolsSc!: Node;
  toolsEdges!: Edges;
  /** The inside of the shelf. */
  toolsWindow!: Node;
  toolsContent!: Node;
  /** Says how to get tools. Visible while the player has none. */
  labNoTools!: Node;
  btnShowTools!: Node;
  toolsItemNode!: Node;
  /** The mood points that are currently shown. */
  private mMoodNum = 0;
  private mBoxType: 1 | 2 | 3 = 1;
  private isShelfOpen = false;
  private readonly unbind: (() => void)[] = [];

  override willShow(data: null) {
    super.willShow(data);
    for (const button of this.btnNode.children) {
      this.bind(TOUCH_START, button, () => this.onClick(Number(button.name)));
    }
    for (const thing of this.goodsNode.children) this.bind(TOUCH_START, thing, () => this.callCat(thing));
    this.bind(TOUCH_START, this.titleNode, this.onClickTitle);
    this.bind(TOUCH_END, this.btnClose, this.onClose);
    this.bind(TOUCH_START, this.btnStone, () => this.open('catStone', null));
    for (const box of this.blindBoxNode.children) {
      this.bind(TOUCH_START, box, () => this.open('catBlindBox', { type: this.mBoxType }));
    }
    this.bind(TOUCH_START, this.btnShowTools, () => this.moveShelf(!this.isShelfOpen));
    bus.addListener(FrameworkEvent.ADD_CAT_GOODS, this, this.onAddGoods);
    bus.addListener(FrameworkEvent.CAT_HOUSE_BG_CHANGE, this, this.onChangeBg);
    bus.addListener(FrameworkEvent.CAT_TOOLS_CHANGE, this, this.onCatToolsChange);
    bus.addListener(FrameworkEvent.CLICK_CAT_TOOLS, this, this.onShowUseTools);
    bus.addListener(FrameworkEvent.USE_CAT_TOOLS, this, this.onShowCatToolsItem);
    bus.addListener(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.showMood);
  }

  /** Adds a listener that is removed when the house is hidden. */
  private bind(type: TouchType, node: Node, action: () => void) {
    node.on(type, action, this);
    this.unbind.push(() => node.off(type, action, this));
  }

  override onShow() {
    // The bundle of the game screen contains the confetti.
    BundleMgr.loadGameBundle({ overlay: false });
    this.showScreenBelow(false);
    for (const goods of CatBuildingCfg.getAll()) this.showGoods(goods);
    this.mMoodNum = Lite.data.getCatMood();
    this.labAddGoods.active = this.tips.active = this.sparkles.active = false;
    this.showMood();
    this.showPoints();
    this.onChangeBg();
    this.onSetBlindBox();
    this.onSetTools();
    this.onShowCatToolsItem();
    Lite.entity.showEntity('cat', this.catNode, { above: this.talkNode });
    Lite.data.setHasNewCat(false);
    this.onClickTitle();
  }

  override willHide() {
    bus.removeAll(this);
    for (const release of this.unbind.splice(0)) release();
    this.unscheduleAll();
    for (const name of ['cat', 'catToolsItem', 'useCatToolsItem'] as const) Lite.entity.hideAllEntity(name);
    Lite.entity.hideAllIn(this.node);
    dropRooms();
    this.showScreenBelow(true);
  }

  /** Hides or shows the home screen below. While it is hidden, it needs neither updates nor drawing. */
  private showScreenBelow(isSeen: boolean) {
    const home = Lite.ui.getUIForm(UIForms.HomeForm);
    if (home) home.node.active = isSeen;
  }

  private onClose() {
    Lite.ui.hideUIForm(UIForms.catHouse);
  }

  /** Opens a window, unless one is already open: two fingers may tap two buttons at the same time. */
  private open<Name extends (typeof WINDOWS)[number]>(name: Name, data: EntityData<Name>) {
    if (WINDOWS.every((window) => !Lite.entity.getAllEntity(window).length)) {
      Lite.entity.showEntity(name, this.node, data);
    }
  }

  // ---- goods

  /** Shows the goods at their place: usable, worn out, or as a pale picture if the player has never had them. */
  private showGoods({ ID, posID }: Goods) {
    const known = Lite.data.getCatDataItemById(ID);
    const isOpen = known?.isOpen === true;
    const [button, sprite, ghost] = [this.btnNode, this.goodsNode, this.ghostNode].map(
      (parent) => parent.child(`${posID}`)!,
    ) as [Node, Sprite, Node];
    button.active = ghost.active = !isOpen;
    stop(sprite);
    sprite.wear(goodsPicture(ID)).set({ active: isOpen, x: ghost.x, angle: 0, scale: 1 });
    for (const more of sprite.children) more.active = isOpen;
    if (isOpen && STIRS[posID]) run(sprite, STIRS[posID]);
    if (!known || isOpen) return;
    bring(wornGoods(ID), (picture) => {
      if (Lite.data.getCatDataItemById(ID)?.isOpen) return;
      sprite.wear(picture).active = true;
      ghost.active = false;
    });
  }

  /** Calls the cat to the goods that were tapped. Worn-out goods do nothing. */
  private callCat(thing: Node) {
    const [cat] = Lite.entity.getAllEntity('cat');
    if (this.btnNode.child(thing.name)!.active || !cat?.enjoy(thing)) return;
    if (thing.name !== CAR) run(thing, to(0.1, { scaleY: 0.92 }), to(0.2, { scaleY: 1 }, backOut));
    else {
      const { x } = thing;
      Lite.audio.playAudio('玩具车');
      run(
        thing,
        set({ scaleX: -1 }),
        to(DRIVE_SECONDS, { x: x + 760 }, sineInOut),
        set({ scaleX: 1 }),
        to(DRIVE_SECONDS, { x }, sineInOut),
      );
    }
  }

  private onClick(posID: number) {
    const goods = CatBuildingCfg.getAll().find((row) => row.posID === posID);
    if (goods) this.open('catAddWindow', { ID: goods.ID });
  }

  private onAddGoods(id: number) {
    const goods = CatBuildingCfg.get(id);
    if (!goods) return;
    this.showGoods(goods);
    const sprite = this.goodsNode.child(`${goods.posID}`)!;
    run(sprite, set({ scaleX: 1.25, scaleY: 0.4 }), to(0.35, { scaleX: 1, scaleY: 1 }, backOut));
    this.sparkles.set({ active: false, x: sprite.x, y: sprite.y + sprite.height / 2 }).active = true;
    Lite.audio.playAudio('变干净');
    this.mMoodNum = Lite.data.getCatMood();
    this.showMood();
    const { labAddGoods } = this;
    labAddGoods.text = `+${goods.addMoodNum}`;
    stop(labAddGoods);
    run(labAddGoods, set({ active: true, opacity: 255, y: -136 }), to(1.2, { opacity: 0, y: -84 }), hide);
    this.scheduleOnce(this.showPoints, 1);
    if (this.mMoodNum < FULL_MOOD) return;
    this.onClickTitle();
    flourish(this.node, 400);
  }

  /** Shows the face that fits the cat's mood, or the happiest face while a cat tool is working. */
  private showMood() {
    const { ID } = moodRow(Lite.data.getIsCatMoodMax() ? FULL_MOOD : this.mMoodNum);
    for (const face of this.imgMood.children) face.active = face.name === `${ID}`;
  }

  private readonly showPoints = () => {
    const { gauge, labGoods } = this;
    labGoods.text = `${this.mMoodNum}`;
    gauge.active = this.mMoodNum > 0;
    stop(gauge);
    run(gauge, to(0.5, { width: GAUGE.least + ((GAUGE.most - GAUGE.least) * this.mMoodNum) / FULL_MOOD }, sineOut));
  };

  private onClickTitle() {
    this.labTips.text =
      this.mMoodNum < FULL_MOOD ? `满意度到 ${FULL_MOOD}，玩关卡就不限时啦！` : '小猫心满意足：今天玩关卡不限时！';
    stop(this.tips);
    run(this.tips, set({ active: true, opacity: 255 }), wait(2), to(1, { opacity: 0 }), hide);
  }

  // ---- the room

  private onChangeBg() {
    const style = Lite.data.getCurCatStone();
    for (const floating of this.air.children) floating.active = floating.name === `${style}`;
    bring(roomOf(style), (picture) => {
      if (style === Lite.data.getCurCatStone()) this.bg.picture = picture;
    });
  }

  /** Shows a random mystery box at a random place. */
  private onSetBlindBox() {
    const boxes = this.blindBoxNode.children as Sprite[];
    const at = Common.randomNumBoth(0, boxes.length - 1);
    this.mBoxType = Common.randomNumBoth(1, 3) as 1 | 2 | 3;
    boxes.forEach((box, i) => {
      box.active = i === at;
      stop(box);
    });
    const box = boxes[at]!;
    box.wear(pic(`texture/blindBox${this.mBoxType}`)).set({ angle: 0, scale: 1 });
    run(box, BOX_STIRS);
  }

  // ---- tools

  /** The shelf is hidden until the player gets the first tool. */
  private onSetTools() {
    const tools = Lite.data.getCatTools();
    this.toolsSc.active = Object.keys(tools).length > 0;
    Lite.entity.hideAllEntity('catToolsItem');
    for (const ID of owned(tools)) Lite.entity.showEntity('catToolsItem', this.toolsContent, { ID });
    this.labNoTools.active = !owned(tools).length;
    this.moveShelf(false);
  }

  private moveShelf(isOpen: boolean) {
    const { toolsSc, toolsEdges, toolsWindow } = this;
    this.isShelfOpen = isOpen;
    this.btnShowTools.child('show')!.active = !isOpen;
    this.btnShowTools.child('hide')!.active = isOpen;
    const { x } = toolsSc;
    toolsEdges.right = isOpen ? SHELF.open : SHELF.shut;
    toolsEdges.align();
    const end = toolsSc.x;
    stop(toolsSc);
    // The shut shelf is empty: beside a notch, more than its edge is visible.
    toolsWindow.active ||= isOpen;
    const arrive = call(() => {
      toolsWindow.active = isOpen;
    });
    run(toolsSc, set({ x }), to(0.25, { x: end }, sineOut), arrive);
  }

  /** Fills the shelf again if there is a new kind of tool. Existing cells update their counts themselves. */
  private onCatToolsChange(id: number) {
    const hasCell = Lite.entity.getAllEntity('catToolsItem').some(({ LogicData }) => LogicData.ID === id);
    if (!hasCell && Lite.data.getCatToolsById(id)) this.onSetTools();
    this.labNoTools.active = !owned(Lite.data.getCatTools()).length;
  }

  private onShowUseTools(ID: number) {
    this.open(Lite.data.getCatToolsTimeById(ID) ? 'catUseToolsEnd' : 'catUseTools', { ID });
  }

  private onShowCatToolsItem() {
    Lite.entity.hideAllEntity('useCatToolsItem');
    const running = owned(Lite.data.getCatToolsTime());
    for (const ID of running) Lite.entity.showEntity('useCatToolsItem', this.toolsItemNode, { ID });
    this.toolsItemNode.active = running.length > 0;
  }
}
