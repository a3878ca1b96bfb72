// The cat in the cat house. Its mood determines what it does. What it says depends on the goods that its
// house lacks, such as a bed.

import {
  backOut,
  call,
  distance,
  inTurn,
  type Node,
  type Point,
  repeat,
  run,
  type Sprite,
  set,
  stop,
  TOUCH_START,
  to,
  world,
} from '../../engine';
import { bus } from '../../host';
import type { LivingCat } from '../../resources/cat/living';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { CatActionCfg, CatBuildingCfg, CatToolsCfg } from '../../sheets/vo/cat';
import { moodRow } from '../mood';
import { toolPicture } from '../pictures';
import { SLOTS } from '../places';
import { Errand } from './errand';
import { EATS, HUNTS, PLAYS, THANKS } from './lines';
import { placeOnRoad } from './road';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    cat: cat;
  }
}

export const ACTIONS = {
  idle: 2001,
  walk: 2002,
  sleep: 2003,
  angry: 2004,
  eat: 2006,
  happy: 2007,
  cheer: 2008,
} as const;

/** Interval between two remarks. */
const TALK_SECONDS = 10;
/** How long the cat is busy after the player has used a tool on it. */
const BUSY_SECONDS = 6;
/** How long the cat is happy at the table, at the climbing tree, or after it has caught the toy car. */
const JOY_SECONDS = 2.6;
/** Duration of a meal, and of a nap after a tap on the bed. */
const MEAL_SECONDS = 5;
/** How long the cat stamps its feet when it complains. */
const SULK_SECONDS = 3;
/** Names of the goods' nodes. They equal the numbers of the places in `SLOTS`. */
const BOWL = '3';
export const CAR = '1';
const TABLE = '2';
const BED = '4';
/** Where the cat lies in the bed, measured from the bed's position. */
const HOLLOW = { x: 0, y: 100 };
/** Time that the toy car takes to cross the carpet in one direction. */
export const DRIVE_SECONDS = 2.2;
const UNITS_A_SECOND = 100;
/** Position and scale of the cat at the far end of the carpet. */
const FAR = { y: -180, size: 0.64 };
/** Position and scale of the cat at the near end of the carpet. */
const NEAR = { y: -320, size: 0.78 };
/** Height from the feet to the ears. */
const TALL = 340;
/** Position of speech bubbles. They cover neither the buttons that offer goods nor the shelf with the cat tools. */
const BUBBLE = {
  /** Distance from the cat. */
  aside: 130,
  /** If the cat is to the right of this x, bubbles are on its left. */
  turns: 40,
  /** Maximum y of the upper edge of bubbles. */
  top: 76,
};
/** Position of speech bubbles while the cat walks. */
const HEAD = {
  /** Distance of the cat's head from its centre. */
  before: 100,
  /** Distance of the bubbles from the cat's head. */
  aside: 100,
};

/** Picks a random element. The first and the last are half as likely as the others. */
const pick = <T>(list: readonly T[]): T => list[Common.randomNumBoth(0, list.length - 1)]!;

const isOpen = (goods: number) => Lite.data.getCatDataItemById(goods)?.isOpen === true;

/** Position of the cat next to something, at this distance. */
const beside = ({ x, y }: Point, away: number): Point => ({ x: x + away, y: Math.max(NEAR.y, y - 10) });

export interface CatData {
  /** The node for speech bubbles. It is above everything that could cover them. */
  above: Node;
}

export class cat extends EntityLogic<CatData> {
  body!: LivingCat;
  /** Parent of the speech bubbles. It follows the cat, but is a child of `CatData.above`, so that nothing covers it. */
  speech!: Node;
  /** The tool that the player uses on the cat. */
  toolsNode!: Sprite;
  /** Hearts, steam and the like. The children have the IDs of their actions or tools as names, except for `hearts`. */
  signs!: Node;

  private mDialogArr: string[] = [];
  private mActionObj: Record<string, number> = {};
  private mActionIndex = 0;
  private mBeAttack = false;
  private mState: number = ACTIONS.idle;
  /** Where the cat is hurrying to, instead of walking its usual round. */
  private errand: Errand | null = null;
  /** Whether the cat looks angry. */
  private isCross = false;
  private walkedUnits = 0;
  /** 1 if the cat looks to the left, -1 if it looks to the right. */
  private facing = 1;

  /** The ID of the current action in the table of actions. */
  get state() {
    return this.mState;
  }

  override willShow(data: CatData) {
    super.willShow(data);
    this.speech.parent = data.above;
    this.body.on(TOUCH_START, this.onClickCat, this);
    bus.addListener(FrameworkEvent.ADD_CAT_GOODS, this, this.onAddGoods);
    bus.addListener(FrameworkEvent.USE_CAT_TOOLS, this, this.onUseTools);
    bus.addListener(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.onToolsTimeChange);
  }

  override onShow() {
    this.toolsNode.active = this.mBeAttack = false;
    this.isCross = this.isUnhappy;
    this.errand = null;
    this.walkedUnits = 0;
    this.stand(placeOnRoad(0));
    this.onInitAction();
    this.onSetDialogArr();
    this.onPlayMiao();
    this.schedule(this.onPlayMiao, Common.randomNumBoth(8, 15));
    this.schedule(this.onShowDialog, TALK_SECONDS);
  }

  override willHide() {
    this.body.off(TOUCH_START, this.onClickCat, this);
    bus.removeAll(this);
    this.unscheduleAll();
    stop(this.toolsNode);
    this.clearHead();
    this.speech.parent = null;
  }

  private clearHead() {
    Lite.entity.hideAllEntity('tips');
    Lite.entity.hideAllEntity('xuanyun_05');
  }

  private readonly onPlayMiao = () => {
    if (this.state !== ACTIONS.sleep) Lite.audio.playAudio('喵');
  };

  // ---- actions

  /** Chooses the next few actions according to the mood. */
  private readonly onInitAction = () => {
    this.mActionObj = pick(moodRow(Lite.data.getCatMood()).action);
    this.mActionIndex = 0;
    this.onPlayAction();
  };

  private readonly onPlayAction = () => {
    const home = placeOnRoad(this.walkedUnits);
    if (distance(this.node, home) > 1) return this.hurry(new Errand(() => home, this.onPlayAction));
    const next = Object.entries(this.mActionObj)[this.mActionIndex];
    if (next) this.act(Number(next[0]), next[1]);
    else this.onInitAction();
  };

  private readonly onChangeAction = () => {
    this.mActionIndex++;
    this.onPlayAction();
  };

  private act(id: number, seconds: number) {
    const { bindBuildID } = CatActionCfg.get(id)!;
    // The cat eats only when the player taps the bowl. It is angry only while it is unhappy.
    const cannotBe = id === ACTIONS.eat || (id === ACTIONS.angry && !this.isUnhappy);
    if (cannotBe || (bindBuildID && !isOpen(bindBuildID))) return this.onChangeAction();
    if (id === ACTIONS.sleep) return this.goToBed(seconds, this.onChangeAction);
    // Turn before the side view appears: otherwise, the cat would look the wrong way for a moment.
    if (id === ACTIONS.walk) this.turnTo(placeOnRoad(this.walkedUnits + 1).x);
    this.pose(id);
    this.scheduleOnce(this.onChangeAction, seconds);
  }

  private goToBed(seconds: number, then: () => void) {
    const { x, y } = SLOTS[Number(BED)]!;
    const sleep = () => {
      this.pose(ACTIONS.sleep);
      this.scheduleOnce(then, seconds);
    };
    this.hurry(new Errand(() => ({ x: x + HOLLOW.x, y: y + HOLLOW.y }), sleep));
  }

  private pose(id: number) {
    this.mState = id;
    this.body.play(CatActionCfg.get(id)!.dragonName, this.isCross);
    for (const sign of this.signs.children) sign.active = sign.name === `${id}`;
    this.hangBubble();
  }

  /** Restarts one of the effects in `signs`. */
  private sign(name: number | 'hearts') {
    const sign = this.signs.child(`${name}`)!;
    sign.active = false;
    sign.active = true;
  }

  /** Called when the player gets new goods. The cat may have asked for them, so its remarks are chosen again. */
  private onAddGoods() {
    this.onSetDialogArr();
    if (this.mBeAttack) return;
    this.clearHead();
    this.dropAll();
    this.onInitAction();
    this.speakUp(THANKS);
    this.sign('hearts');
  }

  private readonly calm = () => this.pose(this.state);

  /** Cancels everything that the cat was going to do next. */
  private dropAll() {
    this.errand = null;
    for (const next of [this.onChangeAction, this.onInitAction, this.calm]) this.unschedule(next);
  }

  // ---- errands

  private hurry(errand: Errand) {
    this.dropAll();
    this.errand = errand;
    this.turnTo(errand.goal().x);
    this.pose(ACTIONS.walk);
  }

  /** Sends the cat to goods that the player has tapped. Returns false if the cat is busy. */
  enjoy(goods: Node): boolean {
    if (this.mBeAttack || this.errand) return false;
    if (goods.name === BOWL)
      this.hurry(
        new Errand(
          () => beside(goods, -226),
          () => this.eat(goods),
        ),
      );
    else if (goods.name === CAR) this.hunt(goods);
    else if (goods.name === BED) {
      this.speakUp(PLAYS);
      this.goToBed(MEAL_SECONDS, this.onInitAction);
    } else this.visit(goods);
    return true;
  }

  /** The cat has tea at the table, or jumps for joy at the climbing tree. */
  private visit(goods: Node) {
    const isTea = goods.name === TABLE;
    this.speakUp(PLAYS);
    const enjoy = () => {
      this.turnTo(goods.x);
      this.pose(isTea ? ACTIONS.happy : ACTIONS.cheer);
      this.scheduleOnce(this.onInitAction, JOY_SECONDS);
    };
    this.hurry(new Errand(() => beside(goods, isTea ? -190 : 190), enjoy));
  }

  private eat({ x }: Node) {
    this.turnTo(x);
    this.pose(ACTIONS.eat);
    Lite.audio.playAudio('吃猫粮');
    this.speakUp(EATS);
    this.scheduleOnce(this.onInitAction, MEAL_SECONDS);
  }

  private hunt(prey: Node) {
    let isOver = false;
    this.scheduleOnce(() => {
      isOver = true;
    }, 2 * DRIVE_SECONDS);
    this.speakUp(HUNTS);
    const catchIt = () => {
      this.pose(ACTIONS.cheer);
      this.turnTo(prey.x);
      this.scheduleOnce(this.onInitAction, JOY_SECONDS);
    };
    this.hurry(
      new Errand(
        () => beside(prey, 158 * prey.scaleX),
        catchIt,
        () => isOver,
      ),
    );
  }

  // ---- position

  override onFwUpdate(dt: number) {
    if (this.state !== ACTIONS.walk || this.mBeAttack) return;
    const { errand } = this;
    if (!errand) {
      // On its usual round, the cat is moved only about 30 times a second, like endless animations. On an errand, it is
      // moved in every frame.
      if (!world.calm) return;
      this.walkedUnits += UNITS_A_SECOND * world.calm;
      return this.walkTo(placeOnRoad(this.walkedUnits));
    }
    const [place, isThere] = errand.step(this.node, dt);
    this.walkTo(place);
    if (!isThere) return;
    this.errand = null;
    errand.arrived();
  }

  private walkTo(place: Point) {
    this.turnTo(place.x);
    this.stand(place);
  }

  private turnTo(x: number) {
    if (Math.abs(x - this.node.x) > 0.01) this.facing = x < this.node.x ? 1 : -1;
    this.stand(this.node);
  }

  /** The cat is smaller when it is farther away. */
  private stand({ x, y }: Point) {
    const size = FAR.size + ((NEAR.size - FAR.size) * (y - FAR.y)) / (NEAR.y - FAR.y);
    this.node.set({ x, y });
    this.body.set({ scaleX: this.facing * size, scaleY: size });
    this.signs.scale = size;
    this.speech.position = { x, y: y + TALL * size - 50 };
    this.hangBubble();
  }

  // ---- remarks

  private onSetDialogArr() {
    const all = CatBuildingCfg.getAll();
    const missing = all.filter(({ ID }) => !isOpen(ID));
    this.mDialogArr = this.isUnhappy ? missing.flatMap(({ lackDialog }) => lackDialog) : all[0]!.allHaveDialog;
  }

  private readonly onShowDialog = () => {
    if (this.mBeAttack) return;
    this.say(this.mDialogArr, this.isUnhappy);
    if (!this.isCross || this.state !== ACTIONS.idle) return;
    this.body.play(CatActionCfg.get(ACTIONS.angry)!.dragonName);
    this.scheduleOnce(this.calm, SULK_SECONDS);
  };

  /** Whether the cat lacks goods, and no cat tool is active. */
  private get isUnhappy() {
    return !Lite.data.getIsCatMoodMax();
  }

  private say(lines: string[], isCross = false) {
    Lite.entity.hideAllEntity('tips');
    // The bubble leaves shortly before the next remark. Otherwise, it would seem to jump if the cat has turned.
    Lite.entity.showEntity('tips', this.speech, { str: pick(lines), y: 0, delayTime: TALK_SECONDS - 0.4 });
    this.hangBubble();
    if (isCross === this.isCross) return;
    this.isCross = isCross;
    this.pose(this.state);
  }

  private hangBubble() {
    const side = this.node.x > BUBBLE.turns ? -1 : 1;
    const highest = this.state === ACTIONS.sleep ? 0 : 50;
    const isWalking = this.state === ACTIONS.walk;
    const head = isWalking ? -HEAD.before * this.body.scaleX : 0;
    const { aside } = isWalking ? HEAD : BUBBLE;
    for (const { node } of Lite.entity.getAllEntity('tips')) {
      const bubble = node.child('img')!;
      bubble.scaleX = side;
      node.x = head + side * (aside + bubble.width / 2);
      node.y = Math.min(highest, BUBBLE.top - bubble.height - this.speech.y);
    }
  }

  /** Says something immediately. The next regular remark follows after the usual interval. */
  private speakUp(lines: string[]) {
    this.say(lines);
    this.schedule(this.onShowDialog, TALK_SECONDS);
  }

  private onClickCat() {
    this.onShowDialog();
    if (!this.isUnhappy) this.sign('hearts');
    this.schedule(this.onShowDialog, TALK_SECONDS);
  }

  // ---- tools

  private onUseTools(id: number) {
    const { toolsNode } = this;
    this.mBeAttack = true;
    this.isCross = false;
    this.dropAll();
    this.pose(ACTIONS.idle);
    this.clearHead();
    toolsNode.wear(toolPicture(id));
    stop(toolsNode);
    run(
      toolsNode,
      set({ active: true, angle: 0 }),
      repeat(
        3,
        inTurn(
          to(0.2, { angle: 30 }),
          call(() => this.flinch(id)),
          to(0.2, { angle: 0 }),
        ),
      ),
      set({ active: false }),
      call(() => {
        Lite.entity.showEntity('xuanyun_05', this.speech, null);
        this.say(CatToolsCfg.get(id)!.dialog);
      }),
    );
    this.scheduleOnce(this.calmDown, BUSY_SECONDS);
  }

  /** The cat complains as soon as the last tool has stopped working. */
  private onToolsTimeChange(id: number) {
    this.onSetDialogArr();
    if (this.isUnhappy && !Lite.data.getCatToolsTimeById(id)) this.onClickCat();
  }

  private flinch(id: number) {
    this.sign(id);
    Lite.audio.playAudio(`神器${id}`);
    run(this.body.front, to(0.06, { scaleY: 0.84 }), to(0.14, { scaleY: 1 }, backOut));
  }

  private readonly calmDown = () => {
    this.mBeAttack = false;
    Lite.entity.hideAllEntity('xuanyun_05');
    this.onInitAction();
  };
}
