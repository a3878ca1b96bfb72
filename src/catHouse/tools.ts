// Cat tools: they keep the cat content for a few minutes, so that levels have no countdown. Unused ones lie on a shelf.

import { type Label, type Node, type Sprite, TOUCH_START } from '../engine';
import { bus } from '../host';
import { EntityLogic } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';
import { FULL_MOOD } from '../script/framework/modules/CatHouseData';
import { Window } from '../script/framework/ui/Window';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import { CatToolsCfg } from '../sheets/vo/cat';
import { toolPicture } from './pictures';

/**
 * Merges the four classes into the framework's Entities interface. It exists only for the type
 * checker, and an entry has to follow when its class is renamed.
 */
declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    catToolsItem: catToolsItem;
    useCatToolsItem: useCatToolsItem;
    catUseTools: catUseTools;
    catUseToolsEnd: catUseToolsEnd;
  }
}

interface ToolData {
  ID: number;
}

/**
 * An ID without a row in the table gives undefined here, and the caller throws as soon as it reads
 * a field.
 */
const rowOf = ({ ID }: ToolData) => CatToolsCfg.get(ID)!;
/**
 * A tool without a recorded time counts as 0, the same as one that has run out.
 */
const timeLeft = ({ ID }: ToolData) => Lite.data.getCatToolsTimeById(ID) ?? 0;

/**
 * A tool on the shelf. It holds only the ID and reads the count afresh at each change, and it
 * hides itself when none is left. A click is sent over the bus to all items, so that each can
 * compare the ID and only the clicked kind stays marked.
 */
export class catToolsItem extends EntityLogic<ToolData> {
  imgSelect!: Node;
  imgLogo!: Sprite;
  labName!: Label;
  labNum!: Label;

  override willShow(data: ToolData) {
    super.willShow(data);
    this.node.on(TOUCH_START, this.onClick, this);
    bus.addListener(FrameworkEvent.CAT_TOOLS_CHANGE, this, this.showCount);
    bus.addListener(FrameworkEvent.CLICK_CAT_TOOLS, this, this.select);
  }

  /**
   * Undoes willShow. The touch handler must be removed with the same function and owner, and
   * removeAll drops both bus listeners, or a hidden item would go on reacting.
   */
  override willHide() {
    this.node.off(TOUCH_START, this.onClick, this);
    bus.removeAll(this);
  }

  override onShow(data: ToolData) {
    this.imgSelect.active = false;
    this.imgLogo.picture = toolPicture(data.ID);
    this.labName.text = rowOf(data).name;
    this.showCount(data.ID);
  }

  private showCount(id: number) {
    // The event reaches every item on the shelf, whichever tool changed.
    if (id !== this.LogicData.ID) return;
    const count = Lite.data.getCatToolsById(id);
    if (count) this.labNum.text = `x${count}`;
    else Lite.entity.hideEntity(this);
  }

  private onClick() {
    bus.sendEventImmediately(FrameworkEvent.CLICK_CAT_TOOLS, this.LogicData.ID);
  }

  private select(id: number) {
    this.imgSelect.active = id === this.LogicData.ID;
  }
}

/**
 * A tool that is working, with its remaining time. Each time change makes it read its own time
 * again, without looking at an ID, and at 0 it hides itself. Its click sends the same event as a
 * shelf item, so a shelf item of the same ID is marked too.
 */
export class useCatToolsItem extends EntityLogic<ToolData> {
  imgLogo!: Sprite;
  labTime!: Label;

  override willShow(data: ToolData) {
    super.willShow(data);
    this.node.on(TOUCH_START, this.onClick, this);
    bus.addListener(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.showTime);
  }

  override willHide() {
    this.node.off(TOUCH_START, this.onClick, this);
    bus.removeAll(this);
  }

  override onShow({ ID }: ToolData) {
    this.imgLogo.picture = toolPicture(ID);
    this.showTime();
  }

  private showTime() {
    const left = timeLeft(this.LogicData);
    if (left > 0) this.labTime.text = Common.secondToDate(left);
    else Lite.entity.hideEntity(this);
  }

  private onClick() {
    bus.sendEventImmediately(FrameworkEvent.CLICK_CAT_TOOLS, this.LogicData.ID);
  }
}

/** Takes a tool from the shelf and starts it. Returns false if there is none. */
function use({ ID }: ToolData): boolean {
  // The check comes before the subtraction, so a failed attempt changes neither the stock nor the
  // time.
  if (!Lite.data.getCatToolsById(ID)) return false;
  Lite.data.subCatTools(ID);
  // Adds to the time instead of setting it: with 50 s left, a tool of 120 s gives 170 s.
  Lite.data.addCatToolsTime(ID, CatToolsCfg.get(ID)!.time);
  return true;
}

/**
 * Common part of the two tool windows: picture, texts and the button that uses the tool.
 * Subclasses supply only the line about time, and they must call super in willShow and willHide,
 * or the button's handler is not added or removed.
 */
abstract class ToolWindow extends Window<ToolData> {
  labName!: Label;
  labDes!: Label;
  imgLogo!: Sprite;
  labAddTime!: Label;
  btnUse!: Node;

  override willShow(data: ToolData) {
    super.willShow(data);
    this.btnUse.on(TOUCH_START, this.onUse, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnUse.off(TOUCH_START, this.onUse, this);
  }

  override onShow(data: ToolData) {
    super.onShow(data);
    this.imgLogo.picture = toolPicture(data.ID);
    this.labName.text = rowOf(data).name;
    this.labDes.text = rowOf(data).des;
    this.showTime(data.ID);
  }

  /**
   * Called at the end of onShow. Implementations read LogicData, so it must be set by then. One
   * subclass also uses the method as a bus listener, which is why the ID is passed.
   */
  protected abstract showTime(id: number): void;

  private onUse() {
    const { LogicData } = this;
    // With full mood the tool is kept and the window stays open, because the return comes before
    // both use and close.
    if (Lite.data.getCatMood() >= FULL_MOOD) return Lite.ui.showToast('小猫已经很乖，玩关卡不限时，神器留着明天用吧！');
    // The tool is used before the window closes, but the result is announced afterwards. LogicData
    // was fetched first, so the ID is still at hand then.
    const isUsed = use(LogicData);
    this.close();
    if (isUsed) bus.sendEventImmediately(FrameworkEvent.USE_CAT_TOOLS, LogicData.ID);
    else Lite.ui.showToast('道具不足，请开盲盒获得！');
  }
}

/** The window of a tool that is not in use. */
export class catUseTools extends ToolWindow {
  btnClose1!: Node;

  override willShow(data: ToolData) {
    super.willShow(data);
    this.btnClose1.on(TOUCH_START, this.onClose, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnClose1.off(TOUCH_START, this.onClose, this);
  }

  protected override showTime() {
    // Shows the same table value that use adds, so the promise and the effect agree.
    this.labAddTime.text = `乖巧时间+${rowOf(this.LogicData).time}s`;
  }
}

/** The window of a tool that is already working. Using another tool of the same kind adds to the remaining time. */
export class catUseToolsEnd extends ToolWindow {
  override willShow(data: ToolData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.showTime);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    bus.removeAll(this);
  }

  protected override showTime(id: number) {
    const { LogicData } = this;
    // Time changes of other tools arrive here as well and must not redraw this window. Unlike the
    // small item, the window does not hide at 0 but shows the formatted zero.
    if (id !== LogicData.ID) return;
    this.labAddTime.text = `${rowOf(LogicData).name} 生效中:${Common.secondToDate(timeLeft(LogicData))}`;
  }
}
