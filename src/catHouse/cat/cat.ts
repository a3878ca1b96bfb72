// The cat that lives here. What it does depends on its mood, what it says on what it misses.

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

/** From one remark to the next. */
const TALK_SECONDS = 10;
/** A tool keeps it busy, a catch makes it jump, and a meal takes its time. */
const BUSY_SECONDS = 6;
const JOY_SECONDS = 2.6;
const MEAL_SECONDS = 5;
/** It stamps when it complains. */
const SULK_SECONDS = 3;
/** The places of its food, its toy car, its tea table and its bed. */
const BOWL = '3';
export const CAR = '1';
const TABLE = '2';
const BED = '4';
/** Where it lies in its bed, from the bed's feet. */
const HOLLOW = { x: 0, y: 100 };
/** The car crosses the carpet; then it comes back. */
export const DRIVE_SECONDS = 2.2;
const UNITS_A_SECOND = 100;
/** Its size at the far end of the carpet and at the near one. */
const FAR = { y: -180, size: 0.64 };
const NEAR = { y: -320, size: 0.78 };
/** From its feet to its ears. */
const TALL = 340;
/**
 * What it says hangs so far beside it, on its left from this place on, and no higher than this: what is for sale, and the
 * shelf, stay free.
 */
const BUBBLE = { aside: 130, turns: 40, top: 76 };
/** While it walks, its head is so far before its middle, and its words hang closer to that. */
const HEAD = { before: 100, aside: 100 };

/** Each end of a list comes half as often as what lies between. */
const pick = <T>(list: readonly T[]): T => list[Common.randomNumBoth(0, list.length - 1)]!;

const isOpen = (goods: number) => Lite.data.getCatDataItemById(goods)?.isOpen === true;

/** Where it stands at something. */
const beside = ({ x, y }: Point, away: number): Point => ({ x: x + away, y: Math.max(NEAR.y, y - 10) });

export interface CatData {
  /** Lies over everything that could cover what the cat says. */
  above: Node;
}

export class cat extends EntityLogic<CatData> {
  body!: LivingCat;
  /** Bubbles hang here. It goes with the cat but is no part of it: they are never mirrored. */
  speech!: Node;
  /** The tool that is swung at it. */
  toolsNode!: Sprite;
  /** What else there is to see, named by the action or tool that it belongs to. */
  signs!: Node;

  private mDialogArr: string[] = [];
  private mActionObj: Record<string, number> = {};
  private mActionIndex = 0;
  private mBeAttack = false;
  private mState: number = ACTIONS.idle;
  /** Something has called it away from its round. */
  private errand: Errand | null = null;
  /** Its face goes with what it has said last. */
  private isCross = false;
  private walkedUnits = 0;
  /** -1 while it looks to the right. */
  private facing = 1;

  /** What it is doing: a row of the table of actions. */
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

  // ---- what it does

  /** Draws the next few actions by its mood. */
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
    // It goes to its bowl only when that is tapped: what it likes best it has in its paws when it is happy.
    const cannotBe = id === ACTIONS.eat || (id === ACTIONS.angry && !this.isUnhappy);
    if (cannotBe || (bindBuildID && !isOpen(bindBuildID))) return this.onChangeAction();
    if (id === ACTIONS.sleep) return this.goToBed(seconds, this.onChangeAction);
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

  /** Shows one of the signs from its start. */
  private sign(name: number | 'hearts') {
    const sign = this.signs.child(`${name}`)!;
    sign.active = false;
    sign.active = true;
  }

  /** It may just have asked for that. */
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

  /** Whatever it had in mind. */
  private dropAll() {
    this.errand = null;
    for (const next of [this.onChangeAction, this.onInitAction, this.calm]) this.unschedule(next);
  }

  // ---- what it is called to

  private hurry(errand: Errand) {
    this.dropAll();
    this.errand = errand;
    this.pose(ACTIONS.walk);
  }

  /** The bowl is full, or the car is wound up: it cannot resist. Answers whether there is time for that. */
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

  /** It has its tea at the table, and jumps for joy at its tree. */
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

  // ---- where it is

  override onFwUpdate(dt: number) {
    if (this.state !== ACTIONS.walk || this.mBeAttack) return;
    const { errand } = this;
    if (!errand) {
      // It strolls; only who is expected somewhere has every frame.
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
    if (Math.abs(place.x - this.node.x) > 0.01) this.facing = place.x < this.node.x ? 1 : -1;
    this.stand(place);
  }

  private turnTo(x: number) {
    this.facing = x < this.node.x ? 1 : -1;
    this.stand(this.node);
  }

  /** The smaller the farther off. */
  private stand({ x, y }: Point) {
    const size = FAR.size + ((NEAR.size - FAR.size) * (y - FAR.y)) / (NEAR.y - FAR.y);
    this.node.set({ x, y });
    this.body.set({ scaleX: this.facing * size, scaleY: size });
    this.signs.scale = size;
    this.speech.position = { x, y: y + TALL * size - 50 };
    this.hangBubble();
  }

  // ---- what it says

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

  /** False while a tool works or nothing is missing. The portrait on the sign shows the same. */
  private get isUnhappy() {
    return !Lite.data.getIsCatMoodMax();
  }

  private say(lines: string[], isCross = false) {
    Lite.entity.hideAllEntity('tips');
    Lite.entity.showEntity('tips', this.speech, { str: pick(lines), y: 0 });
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

  /** The next remark waits its time. */
  private speakUp(lines: string[]) {
    this.say(lines);
    this.schedule(this.onShowDialog, TALK_SECONDS);
  }

  private onClickCat() {
    this.onShowDialog();
    if (!this.isUnhappy) this.sign('hearts');
    this.schedule(this.onShowDialog, TALK_SECONDS);
  }

  // ---- what is done to it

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

  /** Complains as soon as the last tool has run out. */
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
