// Windows that offer goods, tools and styles in return for videos. The player receives them even if the window closes
// before the video ends.

import { type Label, type Node, type Picture, type Sprite, TOUCH_START } from '../engine';
import { Lite } from '../script/framework/Lite';
import { FULL_MOOD } from '../script/framework/modules/CatHouseData';
import { flourish } from '../script/framework/ui/flourish';
import { VideoWindow } from '../script/framework/ui/VideoWindow';
import { Common } from '../script/framework/utils/Common';
import { CatBuildingCfg, CatStoneCfg, CatToolsCfg } from '../sheets/vo/cat';
import { bring, goodsPicture, pageOf, pic, roomOf, styleOn, toolPicture } from './pictures';

/**
 * Registers three windows by name and defines how each one pays for a watched video. They share
 * one pattern: earning returns a function that books the gain in the player's data, and reward
 * then updates or closes the window. Where reward needs to know what was gained, the booking
 * function leaves it in a private field, so it has to run first. The style window also counts
 * videos per style and offers the style for use once there are enough.
 */
declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    catAddWindow: catAddWindow;
    catBlindBox: catBlindBox;
    catStone: catStone;
  }
}

/** The confetti starts above the upper edge of the window. */
const RAINS_FROM = 340;

/** The usual scale of the goods' picture, and its maximum height: a higher one would cover the text below. */
const GOODS = { scale: 0.68, height: 214 };

/** Offers goods for one video. */
export class catAddWindow extends VideoWindow<{ ID: number }> {
  /**
   * A label, whatever its prefix suggests. The class never assigns these three nodes, so they must
   * be set before onShow uses them.
   */
  imgTitle!: Label;
  imgLogo!: Sprite;
  labAddMoodNum!: Label;

  override onShow(data: { ID: number }) {
    super.onShow(data);
    const { name, addMoodNum } = CatBuildingCfg.get(data.ID)!;
    const picture = goodsPicture(data.ID);
    this.imgTitle.text = name;
    this.imgLogo.wear(picture);
    // The height limit takes over above about 314 units, since 214 / 0.68 is 314.7. A picture 428
    // high is shown at 0.5.
    this.imgLogo.scale = Math.min(GOODS.scale, GOODS.height / picture.height);
    this.labAddMoodNum.text = `+${addMoodNum}`;
  }

  protected override earning() {
    // Read now and not inside the returned function, so the booking keeps the ID that was on offer
    // when earning was called.
    const { ID } = this.LogicData;
    return () => Lite.data.addCatData(ID);
  }

  protected override reward() {
    this.close();
  }
}

/** Each video brings a random tool. */
export class catBlindBox extends VideoWindow<{ type: 1 | 2 | 3 }> {
  title1!: Node;
  title2!: Node;
  imgVideo1!: Node;
  imgVideo2!: Node;
  labDes!: Label;
  imgLogo!: Sprite;
  halo!: Node;
  /**
   * The ID of the tool drawn last, or 0 before the first draw.
   */
  private won = 0;

  override willHide(data: unknown) {
    super.willHide(data);
    Lite.entity.hideAllEntity('particle');
  }

  override onShow(data: { type: 1 | 2 | 3 }) {
    super.onShow(data);
    // Puts the nodes back to the state before a win, which an earlier showing may have changed.
    this.setWon(false);
    // At full mood the text gets a second line, which says that the tool can be kept for tomorrow.
    const isCalm = Lite.data.getCatMood() >= FULL_MOOD;
    this.labDes.text = `打开神秘礼盒获得喵喵神器！${isCalm ? '\n小猫今天已经很乖，神器可以留到明天用' : ''}`;
    // The type only selects the picture of the box. It has no influence on the tool drawn.
    this.imgLogo.wear(pic(`texture/blindBox${data.type}`));
  }

  /**
   * Switches two opposite sets of nodes, so that the offer and the win are not on view together.
   */
  private setWon(isWon: boolean) {
    this.title1.active = this.imgVideo1.active = !isWon;
    this.title2.active = this.imgVideo2.active = this.halo.active = isWon;
  }

  protected override earning() {
    return () => {
      const tools = CatToolsCfg.getAll();
      // The draw happens when the video is booked, not when earning is called. The range ends at
      // the last index, 4 for five rows, and the table must not be empty.
      this.won = tools[Common.randomNumBoth(0, tools.length - 1)]!.ID;
      Lite.data.addCatTools(this.won);
    };
  }

  /**
   * Relies on the ID stored by the booking function. The window stays open to show the tool.
   */
  protected override reward() {
    this.setWon(true);
    this.labDes.text = `限定神器： ${CatToolsCfg.get(this.won)!.name}`;
    this.imgLogo.wear(toolPicture(this.won));
    flourish(this.node, RAINS_FROM);
  }
}

/** Shows the styles of the house, one per page. */
export class catStone extends VideoWindow<null> {
  btnLeft!: Node;
  btnRight!: Node;
  labDes!: Label;
  imgLogo!: Sprite;
  btnUse!: Node;
  labInUse!: Node;
  labVideoNum!: Label;
  /**
   * Pages count from 1, so the last page equals the number of styles.
   */
  private mCurPageIndex = 1;
  /** The ID of the style for which the player watched the last video. */
  private watched = 0;

  override willShow(data: null) {
    super.willShow(data);
    this.btnLeft.on(TOUCH_START, this.onLeft, this);
    this.btnRight.on(TOUCH_START, this.onRight, this);
    this.btnUse.on(TOUCH_START, this.onUse, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    // Undoes the registrations of willShow, which are made anew at each showing.
    for (const button of [this.btnLeft, this.btnRight, this.btnUse]) button.off(TOUCH_START, undefined, this);
  }

  override onShow(data: null) {
    super.onShow(data);
    this.turnTo(pageOf(Lite.data.getCurCatStone()));
  }

  private onLeft() {
    this.turnTo(this.mCurPageIndex - 1);
  }

  private onRight() {
    this.turnTo(this.mCurPageIndex + 1);
  }

  /**
   * Also serves to refresh the current page after a video. Of the label for the style in use, the
   * use button and the video button, exactly one is active: with 2 of 3 videos watched it is the
   * video button, with 3 of 3 the use button.
   */
  private turnTo(page: number) {
    this.mCurPageIndex = page;
    const style = styleOn(page);
    const { name, videoNum } = CatStoneCfg.get(style)!;
    // A style without an entry counts as having no videos.
    const watched = Lite.data.getCatStone()[style]?.videoNum ?? 0;
    const isInUse = style === Lite.data.getCurCatStone();
    // The arrows vanish at the ends, and this is what keeps the page in range, as the handlers
    // themselves do not check it.
    this.btnLeft.active = page > 1;
    this.btnRight.active = page < CatStoneCfg.getAll().length;
    this.labInUse.active = isInUse;
    this.btnUse.active = !isInUse && watched >= videoNum;
    this.btnVideo.active = !isInUse && watched < videoNum;
    this.labVideoNum.text = `${watched}/${videoNum}`;
    this.labDes.text = name;
    // Cleared first so that the previous style's room does not stay under the new name while the
    // picture is being brought.
    this.imgLogo.picture = null;
    bring(roomOf(style), (picture) => {
      // The player may have turned the page in the meantime, and a late picture must not replace
      // that of the current page.
      if (page === this.mCurPageIndex) this.imgLogo.picture = picture;
    });
  }

  private onUse() {
    // Does not check the number of videos. It depends on turnTo showing the button only when there
    // are enough.
    Lite.data.setCurCatStone(styleOn(this.mCurPageIndex));
    this.close();
  }

  protected override earning() {
    // Fixed before the video, so that turning the page afterwards cannot credit another style.
    const style = styleOn(this.mCurPageIndex);
    return () => {
      Lite.data.addCatStoneVideo(style);
      this.watched = style;
    };
  }

  protected override reward() {
    // Refreshes the page on view, which may differ from the style that the video counted for.
    this.turnTo(this.mCurPageIndex);
    const { name, videoNum } = CatStoneCfg.get(this.watched)!;
    // Equality limits the prize window to the video that completes the number: with 3 required, it
    // appears at 3 but not at 2 or 4.
    if (Lite.data.getCatStone()[this.watched]!.videoNum !== videoNum) return;
    // Taken before the picture is requested, because this window may have left its parent by the
    // time the picture arrives.
    const { parent } = this.node;
    const show = (picture: Picture) => Lite.entity.showEntity('prizeWindow', parent!, { picture, name: name.trim() });
    bring(roomOf(this.watched), show);
  }
}
