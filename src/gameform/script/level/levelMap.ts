// The base of every level map. It shows the level, gives the items their rules, counts them, forgives mistakes, and
// ends in a win or a loss.

import { backOut, type Component, call, DESIGN, log, type Node, run, to, world } from '../../../engine';
import { bus } from '../../../host';
import { UIForms } from '../../../script/config/UIForms';
import { Lite } from '../../../script/framework/Lite';
import { starsFor } from '../../../script/framework/modules/GameDataCenter';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { moveOf, thingsDue } from '../guide/due';
import { Guide } from '../guide/Guide';
import type { Help, Move } from '../guide/pointing';
import { levelDropItem } from '../item/levelDropItem';
import { levelItem, type Rules, setRules } from '../item/levelItem';
import { levelPutItem } from '../item/levelPutItem';
import { hop } from '../motions';
import type { ItemNumChangeData, LevelItemData, LevelMapData, Mistake } from '../records';
import { type Ending, endWithLoss, endWithWin, PLAIN_ENDING } from './ending';
import { highlight } from './highlight';
import type { Level } from './Level';
import { LevelClocks, WINDOWS } from './LevelClocks';
import { checkItems } from './names';
import type { Reason } from './reason';

declare module '../../../script/framework/entity/EntityLogic' {
  interface Entities {
    [name: `level${number}`]: levelMap;
  }
}

declare module '../../../script/framework/modules/GameState' {
  /** Gives `Lite.myGame.map` the type of the whole level map. */
  interface LevelRun extends levelMap {}
}

const LOOK_PAUSE_SECONDS = 0.5;

/**
 * State of a level. 'winning' begins with the last piece of work. The win is then stored, and the level can no longer
 * be lost. But the last animations still run, and items can still be moved. 'losing': the player sees why the level is
 * lost, and can no longer move or buy anything. 'left': the player is leaving.
 */
type Phase = 'playing' | 'winning' | 'losing' | 'won' | 'lost' | 'left';

/** Details of a loss. By default, the time has run out. */
interface Loss {
  isMistake?: boolean;
  /** Whether the level itself shows the loss. By default, the cat's tail sweeps across the screen. */
  isTold?: boolean;
}

/** What the map needs from items of any class. */
type AnyItem = Component & { setData(data: LevelItemData): void };

/** A row of the item table of a level. */
export class ItemRow {
  places?: string | ((item: Node) => Node[]);

  constructor(
    /** The row applies to all items whose name contains this text. */
    readonly named: string,
    /** Adds the item class to a node, and sets its rules. Null for scenery that cannot be moved. */
    readonly equip: ((node: Node) => AnyItem) | null,
  ) {}

  /**
   * Sets the places of the items. By default, these are only the places with the item's own name. With a text, all
   * other places whose name contains the text follow after them. With a function, these are the places that it returns.
   */
  into(places: ItemRow['places']): this {
    this.places = places;
    return this;
  }
}

/**
 * Creates a row of the item table, for all items whose name contains `named`. `type` is their class. `rules` has only
 * the values that differ from the class. It can be a function, if the values depend on the scene.
 */
export const row = <Item extends AnyItem>(
  named: string,
  type: (new () => Item) | null,
  rules: Rules<Item> | ((item: Node) => Rules<Item>) = {},
) =>
  new ItemRow(named, type && ((node) => setRules(node.need(type), typeof rules === 'function' ? rules(node) : rules)));

export class levelMap extends LevelClocks implements Level {
  /** Parent of the places. Each place has the name of its item, and is hidden when the level starts. */
  hideItemNode!: Node;
  /** Parent of the items to put away. */
  showItemNode!: Node;
  /** Parent of the items to throw away. */
  dropItemNode!: Node;
  /** Everything except the room, scaled to fit the window. Held items become its children. */
  view!: Node;
  /** The drop zone, if the level has one. Over it, a held item takes the angle of its place. */
  areaNode?: Node;
  /** The room around the level. It stays when the view moves. */
  bg!: Node;

  /** The item table. For each item, the first matching row counts. */
  readonly items: ItemRow[] = [row('', levelPutItem, { missGoes: 'home' })];
  /** Rules for the items in `dropItemNode`. */
  readonly litter: Rules<levelDropItem> = {};
  override readonly ending: Ending = PLAIN_ENDING;
  /** Seconds from the last piece of work to the ending. `winning` can show something in this time. */
  readonly rest: number = 0;
  /** x of the cat that hangs down from above when time is short. */
  readonly catHangsAt: number = 330;

  private allThings: Node[] = [];

  itemNumCur = 0;
  /** The count at which the level is won: the value of `total` at the start. */
  itemNumTotal = 0;
  errorStep = 0;
  /** Whether the player has made one mistake too many, and the offer to continue is about to appear. */
  private isOfferDue = false;
  /** Whether the player has picked up anything yet. */
  isBegun = false;
  /** The item that would have been right instead of the last mistake, if the level knows it. */
  protected right: Node | null = null;
  /** Why the level was lost, if the level knows it. Shown before the items are swept off the screen. */
  reason: Reason = {};
  /** Shows idle players what they can do. */
  guide!: Guide;
  private phase: Phase = 'playing';
  /** Each function ends something that `onEnable` has begun. */
  private ends: (() => void)[] = [];
  /** Whether each `levelOrderItem` has counted, by its number. 0 is always true, because no item precedes item 1. */
  mOrderObj: Record<number, boolean> = {};

  /** Whether the level is still running. Levels and tools check this. */
  get isPlaying() {
    return this.phase === 'playing';
  }

  /** Whether the win is certain. The last animations may still be running. */
  get isWon() {
    return this.phase === 'winning' || this.phase === 'won';
  }

  /** Whether the player can no longer move anything: the ending is shown, or the level has been left. */
  get isOver() {
    return !this.isPlaying && this.phase !== 'winning';
  }

  /** The buttons that lie over the level. Items are kept clear of them. */
  get buttons(): Node[] {
    return Lite.ui.getUIForm(UIForms.GameForm)?.buttons ?? [];
  }

  /** Adds the resize listener here, so that it is called before those of the nodes in the level. */
  override onEnable() {
    this.ends = [world.onResize(() => this.refit()), world.haltWhile(this.node, () => this.standsStill)];
  }

  override onDisable() {
    for (const end of this.ends) end();
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    this.phase = 'playing';
    Lite.myGame.map = this;
    bus.addListener(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.onChangeItemNum);
    bus.addListener(FrameworkEvent.ERROR_GAME_OVER, this, this.onErrorGameOver);
    bus.addListener(FrameworkEvent.GAME_ADD_TIME_OVER, this, this.onAddTimeGameOver);
    bus.addListener(FrameworkEvent.ADD_COUNTDOWN_TIME, this, this.onAddCountdownTime);
    bus.addListener(FrameworkEvent.GAME_TO_PAUSE, this, this.interrupt);
    bus.addListener(FrameworkEvent.GAME_TO_START, this, this.endInterruption);
  }

  override willHide(_data: unknown) {
    if (Lite.myGame.map === this) Lite.myGame.map = null;
    this.onCloseCountdown();
    bus.removeAll(this);
  }

  override onShow(_data: LevelMapData) {
    this.onCloseCountdown();
    this.scaleView();
    this.onShowLevelAnim();
    this.onShowCountdown();
    this.errorStep = 0;
    this.isOfferDue = false;
    this.reason = {};
    this.guide = new Guide(this);
    this.setUpItems();
    checkItems(this);
    this.isBegun = false;
    this.schedule(this.lookOut, LOOK_PAUSE_SECONDS);
  }

  /** Called when a window opens. What the player holds goes back, and never counts as a mistake. */
  private interrupt() {
    this.stopClocks();
    world.fingers.cancelAll();
    this.guide?.hide(true);
    Lite.audio.hushLoops(true);
  }

  /** Called when a window closes. */
  private endInterruption() {
    this.startClocks();
    Lite.audio.hushLoops(false);
  }

  /** Whether the player carries an item. A thumb that only rests on an item does not carry it. */
  get isCarrying() {
    let isCarrying = false;
    this.each((item) => {
      isCarrying ||= item.isCarried;
    });
    return isCarrying;
  }

  private readonly lookOut = () => {
    if (this.isOver) this.guide.lower();
    else this.guide.hide(this.isBehindWindow);
    if (!this.isPlaying || this.isBehindWindow) return;
    this.guide.watch();
    this.each((item) => item.makeWay(), this.node);
  };

  /** The items with which something can be done now. */
  get dueThings(): Node[] {
    return thingsDue(this);
  }

  /**
   * The last item that is due, or a lid that was left open. The guide points at it sooner, since the player may think
   * that all is done.
   */
  get lastThing(): Node | null {
    const { dueThings } = this;
    const isLast = dueThings.length === 1 && this.itemNumTotal - this.itemNumCur === 1;
    return dueThings.find((thing) => (isLast || thing.state.isOpen) && !this.showsItself(thing)) ?? null;
  }

  /** Lets an item that is due hop, another one in each turn of the guide. Levels with tools also demonstrate moves. */
  showDue(_help: Help) {
    const { dueThings, guide } = this;
    if (dueThings.length) hop(dueThings[Math.max(0, guide.turn - 1) % dueThings.length]!);
  }

  /** Whether finding out what to do is the game. The guiding hand then comes later, because it tells a part of it. */
  readonly isPuzzle: boolean = false;

  /**
   * Returns the move that the guiding hand demonstrates for this item: a move that would count now. Null if there is
   * none.
   */
  moveOf(thing: Node): Move | null {
    return moveOf(thing);
  }

  /** Whether the guiding hand never shows what to do with this item: it is obvious, or finding it out is the game. */
  showsItself(_thing: Node) {
    return false;
  }

  // ---- items

  /** Gives every item its class and its data, and sets the count at which the level is won. */
  protected setUpItems() {
    this.itemNumCur = 0;
    this.mOrderObj = { 0: true };
    for (const place of this.hideItemNode.children) place.active = false;
    this.showItemNode.active = this.dropItemNode.active = true;
    this.allThings = [...this.showItemNode.children, ...this.dropItemNode.children];
    for (const item of this.showItemNode.children) this.setUpItem(item);
    for (const item of this.dropItemNode.children) this.setUpDropItem(item);
    this.itemNumTotal = this.total;
  }

  /** The count at which the level is won. By default, all places must be filled and all rubbish thrown away. */
  protected get total(): number {
    const dropped = this.showItemNode.children.filter((item) => item.getComponent(levelDropItem));
    return this.hideItemNode.children.length + this.dropItemNode.children.length + dropped.length;
  }

  /** All items in the order of the scene, wherever they are in the tree at the moment. */
  get things(): readonly Node[] {
    return this.allThings;
  }

  /** Returns the item with this name, or else any node with this name in the level. */
  thing(name: string): Node | null {
    return this.things.find((thing) => thing.name === name) ?? this.view.find(name);
  }

  rowOf({ name }: Node): ItemRow | undefined {
    return this.items.find(({ named }) => name.includes(named));
  }

  protected setUpItem(item: Node) {
    const { equip, places } = this.rowOf(item) ?? {};
    equip?.(item).setData({
      uuid: this.node.uuid,
      targetNodeArr: typeof places === 'function' ? places(item) : this.placesOf(item, places),
      areaNode: this.areaNode,
    });
  }

  protected setUpDropItem(item: Node) {
    setRules(this.adopt(item, levelDropItem), this.litter);
  }

  /** Turns any node of the scene into an item that counts in this level. */
  adopt<Item extends AnyItem>(part: Node, type: new () => Item, places: Node[] = []): Item {
    const item = part.need(type);
    item.setData({ uuid: this.node.uuid, targetNodeArr: places });
    return item;
  }

  /** Returns the places that have the item's name, followed by the other places whose name contains `kind`. */
  protected placesOf(item: Node, kind?: string): Node[] {
    const places = this.hideItemNode.children;
    const isOwn = ({ name }: Node) => name === item.name;
    const others = kind === undefined ? [] : places.filter((place) => !isOwn(place) && place.name.includes(kind));
    return [...places.filter(isOwn), ...others];
  }

  /** Adds one to `itemNumCur`, for work that no item reports. */
  count(node?: Node) {
    this.onChangeItemNum({ uuid: this.node.uuid, isAdd: true, node });
  }

  onChangeItemNum({ uuid, isAdd, node }: ItemNumChangeData) {
    if (!this.isPlaying || uuid !== this.node.uuid) return;
    this.itemNumCur += isAdd ? 1 : -1;
    log.info('in place', this.itemNumCur, 'of', this.itemNumTotal);
    this.counted(node ?? null, isAdd);
    if (this.itemNumCur === this.itemNumTotal) this.allDone();
  }

  /** Called when the count has changed, for example because an item was placed. If it is full, `allDone` follows. */
  protected counted(_thing: Node | null, _isAdd: boolean) {}

  /**
   * Called when the count is full. Wins the level after `rest` seconds. Override it if the count alone does not win the
   * level.
   */
  protected allDone() {
    if (this.rest) this.winIn(this.rest);
    else this.onGameOver(true);
  }

  // ---- entrance

  onShowLevelAnim() {
    const { view } = this;
    view.opacity = 0;
    this.scheduleOnce(() => {
      view.opacity = 255;
      view.y = -(world.view.height + this.node.height) / 2;
      run(
        view,
        to(1, { y: 0 }, backOut),
        call(() => {
          this.LogicData?.cb?.();
          // The buttons are visible now: move items out from under them.
          this.keepInSight();
        }),
      );
    });
  }

  /** The scales that `view` and `bg` have in the scene, before they are reduced for a narrow window. */
  private ownScale?: { view: number; bg: number };

  /** Shrinks the level to fit into windows that are narrower than the design. */
  scaleView() {
    const share = Math.min(1, world.view.width / DESIGN.width);
    this.ownScale ??= { view: this.view.scale, bg: this.bg.scale };
    this.view.scale = this.ownScale.view * share;
    this.bg.scale = this.ownScale.bg * share;
    Lite.myGame.view_scale = this.view.scale;
    this.showItemNode.x = 0;
    this.dropItemNode.x = 0;
  }

  /** Called when the window size has changed. Keeps loose items in sight. */
  private refit() {
    const at = [this.showItemNode.x, this.dropItemNode.x];
    this.scaleView();
    [this.showItemNode.x, this.dropItemNode.x] = at as [number, number];
    this.keepInSight();
  }

  private keepInSight() {
    if (!this.isOver) this.each((item) => item.keepInSight(), this.node);
  }

  /** Calls `run` for everything in this node that the player can move, including tools. */
  protected each(run: (item: levelItem) => void, node = this.view) {
    const item = node.getComponent(levelItem);
    if (item) run(item);
    for (const child of node.children) this.each(run, child);
  }

  // ---- mistakes

  /**
   * Counts a mistake. The level is lost only when no more of them are forgiven. If it forgives none, the player first sees
   * the consequences for `seconds`.
   */
  onErrorGameOver(data: Mistake | null = null, seconds = 0) {
    if (!this.isPlaying) return;
    this.flinch();
    const { isAllowError } = this.cfg;
    log.info('errors', this.errorStep, 'forgiven', isAllowError);
    if (!isAllowError) {
      const { wrong = data?.by, right = this.dueThings.find((thing) => thing !== data?.by) } = this.reason;
      this.reason = { wrong, right };
      return seconds ? this.loseIn(seconds, { isMistake: true }) : this.lose({ isMistake: true });
    }
    this.correct(data?.by);
    if (this.errorStep >= isAllowError && !this.isOfferDue) {
      this.isOfferDue = true;
      this.scheduleOnce(this.offerToGoOn, 1);
    }
    this.errorStep++;
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
  }

  private readonly offerToGoOn = () => {
    this.isOfferDue = false;
    if (!this.isPlaying) return;
    const closeCb = () => this.lose({ isMistake: true });
    if (!Lite.myGame.isOpenRespawn) return closeCb();
    // One video is enough: the offer of more time, which follows now, also lets the player go on.
    if (this.isTimeUp) return;
    const right = this.dueThings.find((thing) => thing === this.right);
    this.openWindow('respawnWindow', { closeCb, right });
  };

  /** Whether hints are for sale. They are not while an offer to go on is due: it would ask for a second video at once. */
  get sellsHints() {
    return !this.isOfferDue && !this.isTimeUp;
  }

  /** A player who has just watched a video for more time can go on without another one. */
  override onAddCountdownTime(seconds = 0) {
    super.onAddCountdownTime(seconds);
    if (!seconds) return;
    this.unschedule(this.offerToGoOn);
    this.isOfferDue = false;
  }

  /** Called when the offer of more time was declined: the level is lost. */
  onAddTimeGameOver() {
    this.lose();
  }

  /** Highlights what would have been right, until the player touches it. */
  correct(wrong?: Node) {
    const right = this.dueThings.find((thing) => thing !== wrong) ?? null;
    this.right = right;
    if (right) highlight(right, () => this.dueThings.includes(right));
  }

  /** Called after a mistake. Override it to show a reaction of the scene. */
  protected flinch() {}

  /**
   * Call this when the loss is certain, but the player first has to see why. From now on, the level cannot be won, and
   * nothing is sold any more. The ending begins after `seconds`.
   */
  loseIn(seconds: number, how: Loss = {}) {
    if (!this.isPlaying) return;
    // What the player holds goes back, while it still can.
    world.fingers.cancelAll();
    // It may have been the last piece of work.
    if (!this.isPlaying) return;
    this.phase = 'losing';
    this.onCloseCountdown();
    this.scheduleOnce(() => this.lose(how), seconds);
  }

  /** Loses the level, whatever the cause. If `reason` is set, rings mark it before the cat's tail sweeps the screen. */
  lose({ isMistake = false, isTold = false }: Loss = {}) {
    if (!this.isValid || !(this.isPlaying || this.phase === 'losing')) return;
    const { wrong, right } = this.reason;
    bus.sendEventImmediately(
      FrameworkEvent.COUNTDOWN_OVER,
      isTold || Boolean(wrong ?? right) || (isMistake ? false : null),
    );
    this.end(false);
  }

  // ---- the end

  /** Call this at the last piece of work. The win is certain immediately, and the ending begins after `seconds`. */
  winIn(seconds: number) {
    if (this.secureWin()) this.scheduleOnce(() => this.onGameOver(true), seconds);
  }

  /**
   * Stores the win. This is the only place that does so. From now on, the level cannot be lost, however long the last
   * animations take. Returns false if the level was already won, lost or left.
   */
  protected secureWin(stars = this.starsNow): boolean {
    if (!this.isPlaying) return false;
    this.phase = 'winning';
    Lite.data.keepWin(Lite.myGame.gameLevel, stars);
    this.onCloseCountdown();
    for (const name of WINDOWS) Lite.entity.hideAllEntity(name);
    this.winning();
    return true;
  }

  /** Called once, as soon as the win is certain. Override it to show something before the ending. */
  protected winning() {}

  /** The stars for the remaining time. Undefined in levels with lives, whose own result determines the stars. */
  private get starsNow() {
    const { starType, countdownTime } = this.cfg;
    return starType === 1 ? starsFor(Lite.myGame.starCountdownTime, countdownTime) : undefined;
  }

  /**
   * Begins the ending: stops the countdown, closes all offers, and ignores later mistakes. Returns false if the ending
   * has already begun. Also returns false if the opposite has become certain before.
   */
  decide(isWin: boolean, stars = this.starsNow): boolean {
    const isOpen = this.isPlaying || this.phase === (isWin ? 'winning' : 'losing');
    if (!this.isValid || !isOpen) return false;
    if (isWin) this.secureWin(stars);
    this.phase = isWin ? 'won' : 'lost';
    this.each((item) => item.levelEnded(isWin), this.node);
    // A level with its own opening may be over before the guide exists.
    this.guide?.lower();
    this.onCloseCountdown();
    Lite.entity.hideAllIn(this.formNode);
    Lite.audio.stopLoops();
    bus.sendEventImmediately(FrameworkEvent.GAME_LEVEL_END, isWin);
    return true;
  }

  /**
   * Called when the player leaves, even if the loss is already certain. Cancels everything that the level has scheduled.
   * Returns false if the ending has already begun, since the result is about to be shown.
   */
  leave(): boolean {
    if (this.isOver && this.phase !== 'losing') return false;
    this.phase = 'left';
    this.unscheduleAll();
    return true;
  }

  /** For future games, unused in this one: continues a lost level after the player got another chance. */
  goOn() {
    this.phase = 'playing';
  }

  /** Wins the level in its current state. Levels with their own result override this. */
  endNow() {
    this.onGameOver(true);
  }

  /** Wins or loses the level, and plays the ending. */
  onGameOver(isWin: boolean) {
    if (isWin) this.end(true);
    else this.lose();
  }

  private end(isWin: boolean) {
    if (!this.decide(isWin)) return;
    this.playEnding(isWin);
    this.ended(isWin);
  }

  /** Plays the ending. Override it for levels that end differently. */
  protected playEnding(isWin: boolean) {
    if (isWin) endWithWin(this, this.ending);
    else endWithLoss(this, this.ending);
  }

  /** Called once, when the ending has begun. Override it to show something more. */
  protected ended(_isWin: boolean) {}
}
