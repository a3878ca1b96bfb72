// Base of every level map: it comes in, hands its items their rules, counts them, forgives errors, and ends in a win or
// a loss.

import { backOut, type Component, call, DESIGN, log, type Node, run, to, world } from '../../../engine';
import { bus } from '../../../host';
import { UIForms } from '../../../script/config/UIForms';
import { Lite } from '../../../script/framework/Lite';
import { starsFor } from '../../../script/framework/modules/GameDataCenter';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { moveOf, thingsDue } from '../guide/due';
import { Guide } from '../guide/Guide';
import type { Move } from '../guide/pointing';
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
  /** Whoever knows levels finds all of one in `Lite.myGame.map`. */
  interface LevelRun extends levelMap {}
}

const LOOK_PAUSE_SECONDS = 0.5;

/**
 * How a level stands. It is `winning` from the last piece of work on: the win is stored and nothing can be lost any more,
 * though the last motions still run and things can still be moved. `left`: the player is on the way out.
 */
type Phase = 'playing' | 'winning' | 'won' | 'lost' | 'left';

/** What there is to say about a loss; otherwise the time is over. */
interface Loss {
  isMistake?: boolean;
  /** The level tells it by itself: the cat's tail does not sweep. */
  isTold?: boolean;
}

/** What the map needs of an item, whatever its class. */
type AnyItem = Component & { setData(data: LevelItemData): void };

/** A row of a level's item table. */
export class ItemRow {
  places?: string | ((item: Node) => Node[]);

  constructor(
    /** The row is for all items whose name contains this text. */
    readonly named: string,
    /** Gives a node the class and rules of the row. Null: scenery that nobody moves. */
    readonly equip: ((node: Node) => AnyItem) | null,
  ) {}

  /**
   * Sets the places of the items: those of their own name, and then all whose name contains this text; or the ones that the
   * function returns. By default, items only fit into places of their own name.
   */
  into(places: ItemRow['places']): this {
    this.places = places;
    return this;
  }
}

/**
 * Makes a row: the class of all items whose name contains a text, and the rules in which they differ from that class. The rules
 * are a function if they need parts of the scene.
 */
export const row = <Item extends AnyItem>(
  named: string,
  type: (new () => Item) | null,
  rules: Rules<Item> | ((item: Node) => Rules<Item>) = {},
) =>
  new ItemRow(named, type && ((node) => setRules(node.need(type), typeof rules === 'function' ? rules(node) : rules)));

export class levelMap extends LevelClocks implements Level {
  /** Holds the places, each named like its thing. They are never seen. */
  hideItemNode!: Node;
  /** Holds the things that are to be put away. */
  showItemNode!: Node;
  /** Holds what is to be thrown away. */
  dropItemNode!: Node;
  /** The level's scaled root; held items hang in it. */
  view!: Node;
  /** The zone of the places, where there is one: over it a held thing turns as it will lie. */
  areaNode?: Node;
  /** The room around it; it stays when the view moves. */
  bg!: Node;

  /** What the things of the level are; the first line that fits counts. */
  readonly items: ItemRow[] = [row('', levelPutItem, { missGoes: 'home' })];
  /** Rules for the things in `dropItemNode`. */
  readonly litter: Rules<levelDropItem> = {};
  override readonly ending: Ending = PLAIN_ENDING;
  /** Seconds from the last piece of work to the win: `winning` fills them. */
  readonly rest: number = 0;
  /** How far from the middle the cat hangs down from above when time is short. */
  readonly catHangsAt: number = 330;

  private allThings: Node[] = [];

  itemNumCur = 0;
  /** The count that wins: `total`, as it was at the start. */
  itemNumTotal = 0;
  errorStep = 0;
  /** Something has been picked up. */
  isBegun = false;
  /** The thing that would have been right instead of the last mistake, where the level knows it. */
  protected right: Node | null = null;
  /** Why it was lost, where the level knows it. It is shown before anything is swept away. */
  reason: Reason = {};
  /** Shows what can be done to a player who has stopped. */
  guide!: Guide;
  private phase: Phase = 'playing';
  /** Which ordered items have counted; number 0 has from the start. */
  mOrderObj: Record<number, boolean> = {};

  /** Whether the level still runs: this is what levels and tools ask. */
  get isPlaying() {
    return this.phase === 'playing';
  }

  /** True as soon as the win is certain, though its last motions may still run. */
  get isWon() {
    return this.phase === 'winning' || this.phase === 'won';
  }

  /** True when no finger moves anything any more: the end is shown, or the level has been left. */
  get isOver() {
    return !this.isPlaying && this.phase !== 'winning';
  }

  /** What lies over the level and takes touches: things are kept clear of it. */
  get buttons(): Node[] {
    return Lite.ui.getUIForm(UIForms.GameForm)?.buttons ?? [];
  }

  /** Listens from `onEnable` on, so that it hears of a new window size before the things in the level do. */
  override onEnable() {
    this.forgetWindow = world.onResize(() => this.refit());
  }

  override onDisable() {
    this.forgetWindow?.();
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    this.phase = 'playing';
    Lite.myGame.map = this;
    bus.addListener(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.onChangeItemNum);
    bus.addListener(FrameworkEvent.ERROR_GAME_OVER, this, this.onErrorGameOver);
    bus.addListener(FrameworkEvent.GAME_ADD_TIME_OVER, this, this.onAddTimeGameOver);
    bus.addListener(FrameworkEvent.ADD_COUNTDOWN_TIME, this, this.onAddCountdownTime);
    bus.addListener(FrameworkEvent.GAME_TO_PAUSE, this, this.stopClocks);
    bus.addListener(FrameworkEvent.GAME_TO_START, this, this.startClocks);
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
    this.reason = {};
    this.guide = new Guide(this);
    this.setUpItems();
    checkItems(this);
    this.isBegun = false;
    this.schedule(this.lookOut, LOOK_PAUSE_SECONDS);
  }

  private readonly lookOut = () => {
    if (this.isOver) this.guide.lower();
    else this.guide.hide(this.isInterrupted);
    if (!this.isPlaying || this.isInterrupted) return;
    this.guide.watch();
    this.each((item) => item.makeWay(), this.node);
  };

  /** The things with which something can be done now. */
  get dueThings(): Node[] {
    return thingsDue(this);
  }

  /** What is due when nothing else is left: somebody who thinks that all is done is shown it at once. */
  get lastThing(): Node | null {
    const { dueThings } = this;
    const isLast = dueThings.length === 1 && this.itemNumTotal - this.itemNumCur === 1;
    return dueThings.find((thing) => (isLast || thing.state.isOpen) && !this.showsItself(thing)) ?? null;
  }

  /** Lets a thing that is due hop; another one for each `turn`, from 1. */
  showDue(turn = 0) {
    const { dueThings } = this;
    if (dueThings.length) hop(dueThings[Math.max(0, turn - 1) % dueThings.length]!);
  }

  /** So often something hops before a hand shows what to do with it. A puzzle keeps that to itself for longer. */
  readonly hopsFirst: number = 3;

  /** What counts now if it is done with this thing, and what the hand shows. Null: nobody knows. */
  moveOf(thing: Node): Move | null {
    return moveOf(thing);
  }

  /** Whether no hand has to show what to do with a thing: it shows that by itself, or to find it out is the game. */
  showsItself(_thing: Node) {
    return false;
  }

  // ---- things

  /** Hands every thing its class and its record, and sets the count that wins. */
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

  /** How many things have to count before the level is won: whatever has a place, and what must be thrown away. */
  protected get total(): number {
    const dropped = this.showItemNode.children.filter((item) => item.getComponent(levelDropItem));
    return this.hideItemNode.children.length + this.dropItemNode.children.length + dropped.length;
  }

  /** All that is to be moved, in the order of the scene, wherever it hangs at the moment. */
  get things(): readonly Node[] {
    return this.allThings;
  }

  /** A thing by its name, or else anything of that name in the level. */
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

  /** Makes a thing of any part of the scene: what is done with it counts here. */
  adopt<Item extends AnyItem>(part: Node, type: new () => Item, places: Node[] = []): Item {
    const item = part.need(type);
    item.setData({ uuid: this.node.uuid, targetNodeArr: places });
    return item;
  }

  /** The places of the same name, in their order, and then those of the same kind. */
  protected placesOf(item: Node, kind?: string): Node[] {
    const places = this.hideItemNode.children;
    const isOwn = ({ name }: Node) => name === item.name;
    const others = kind === undefined ? [] : places.filter((place) => !isOwn(place) && place.name.includes(kind));
    return [...places.filter(isOwn), ...others];
  }

  /** Counts work that no thing reports by itself. */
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

  /** Called when a thing has come to its place, or has left it, before the count may win. */
  protected counted(_thing: Node | null, _isAdd: boolean) {}

  /** Called when the count is full: wins the level, after its `rest`. A level in which the count alone wins nothing overrides it. */
  protected allDone() {
    if (this.rest) this.winIn(this.rest);
    else this.onGameOver(true);
  }

  // ---- coming in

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
          // The buttons have come: things that lie under them move aside.
          this.keepInSight();
        }),
      );
    });
  }

  /** The scales of a window that is wide enough, as the scene has them. */
  private ownScale?: { view: number; bg: number };
  private forgetWindow?: () => void;

  /** On a window narrower than the design the level shrinks to fit. */
  scaleView() {
    const share = Math.min(1, world.view.width / DESIGN.width);
    this.ownScale ??= { view: this.view.scale, bg: this.bg.scale };
    this.view.scale = this.ownScale.view * share;
    this.bg.scale = this.ownScale.bg * share;
    Lite.myGame.view_scale = this.view.scale;
    this.showItemNode.x = 0;
    this.dropItemNode.x = 0;
  }

  /** Called when the window has changed: things that lie about stay in sight. */
  private refit() {
    const at = [this.showItemNode.x, this.dropItemNode.x];
    this.scaleView();
    [this.showItemNode.x, this.dropItemNode.x] = at as [number, number];
    this.keepInSight();
  }

  private keepInSight() {
    if (!this.isOver) this.each((item) => item.keepInSight(), this.node);
  }

  /** All that can be moved, tools too. */
  protected each(run: (item: levelItem) => void, node = this.view) {
    const item = node.getComponent(levelItem);
    if (item) run(item);
    for (const child of node.children) this.each(run, child);
  }

  // ---- errors

  /** Counts a mistake. The level is lost only when no more of them are forgiven. */
  onErrorGameOver(data: Mistake | null = null) {
    if (!this.isPlaying) return;
    const lose = () => this.lose({ isMistake: true });
    this.flinch();
    const { isAllowError } = this.cfg;
    log.info('errors', this.errorStep, 'forgiven', isAllowError);
    if (!isAllowError) {
      const { wrong = data?.by, right = this.dueThings.find((thing) => thing !== data?.by) } = this.reason;
      this.reason = { wrong, right };
      return lose();
    }
    this.correct(data?.by);
    if (this.errorStep >= isAllowError) this.scheduleOnce(() => this.offerToGoOn(lose), 1);
    this.errorStep++;
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
  }

  private offerToGoOn(closeCb: () => void) {
    if (!this.isPlaying) return;
    if (!Lite.myGame.isOpenRespawn) return closeCb();
    // The window stays for another mistake of the same moment: opened anew, it would not listen again.
    if (Lite.entity.getAllEntity('respawnWindow').length) return;
    const right = this.dueThings.find((thing) => thing === this.right);
    Lite.entity.showEntity('respawnWindow', this.formNode, { closeCb, right });
    this.stopClocks();
  }

  /** Called when the offer of more time was declined: the level is lost. */
  onAddTimeGameOver() {
    this.lose();
  }

  /** Shows what would have been right, until it is touched. */
  correct(wrong?: Node) {
    const right = this.dueThings.find((thing) => thing !== wrong) ?? null;
    this.right = right;
    if (right) highlight(right, () => this.dueThings.includes(right));
  }

  /** What a level shows besides when somebody has made a mistake. */
  protected flinch() {}

  /** Loses the level, whatever has happened. The cat's tail sweeps: at once, or after the reason. */
  lose({ isMistake = false, isTold = false }: Loss = {}) {
    if (!this.isValid || !this.isPlaying) return;
    const { wrong, right } = this.reason;
    bus.sendEventImmediately(
      FrameworkEvent.COUNTDOWN_OVER,
      isTold || Boolean(wrong ?? right) || (isMistake ? false : null),
    );
    this.end(false);
  }

  // ---- the end

  /** To be called at the last piece of work: the win is certain now, and shown a little later. */
  winIn(seconds: number) {
    if (this.secureWin()) this.scheduleOnce(() => this.onGameOver(true), seconds);
  }

  /**
   * Stores the win, here and nowhere else. From now on nothing can be lost, however long the last motions take. Answers
   * false when the level was decided before.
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

  /** Called once, as soon as the win is certain: what the level shows before it is told. */
  protected winning() {}

  /**
   * The stars for the time left; undefined where lives decide, for then the level's own result says how many there are.
   */
  private get starsNow() {
    const { starType, countdownTime } = this.cfg;
    return starType === 1 ? starsFor(Lite.myGame.starCountdownTime, countdownTime) : undefined;
  }

  /**
   * Every ending goes through here, once: from now on no tick, error, offer or second ending changes anything. What is held
   * when the level is lost lies where it is.
   * Answers false when the level was decided before.
   */
  decide(isWin: boolean, stars = this.starsNow): boolean {
    if (!this.isValid || this.isOver || (this.isWon && !isWin)) return false;
    if (isWin) this.secureWin(stars);
    this.phase = isWin ? 'won' : 'lost';
    this.each((item) => item.levelEnded(isWin), this.node);
    // A level with an opening of its own may be over before there is a guide.
    this.guide?.lower();
    this.onCloseCountdown();
    Lite.entity.hideAllIn(this.formNode);
    Lite.audio.stopLoops();
    bus.sendEventImmediately(FrameworkEvent.GAME_LEVEL_END, isWin);
    return true;
  }

  /**
   * Called when the player leaves: all that the level has planned is dropped. Answers false when the level is decided,
   * since its result is on the way.
   */
  leave(): boolean {
    if (this.isOver) return false;
    this.phase = 'left';
    this.unscheduleAll();
    return true;
  }

  /** Lets a lost level go on: the player has got another chance. */
  goOn() {
    this.phase = 'playing';
  }

  /** Wins the level as it stands, with the result that it shows. */
  endNow() {
    this.onGameOver(true);
  }

  /** Decides the level and plays its ending. */
  onGameOver(isWin: boolean) {
    if (isWin) this.end(true);
    else this.lose();
  }

  private end(isWin: boolean) {
    if (!this.decide(isWin)) return;
    this.playEnding(isWin);
    this.ended(isWin);
  }

  /** What levels of this kind show at the end. */
  protected playEnding(isWin: boolean) {
    if (isWin) endWithWin(this, this.ending);
    else endWithLoss(this, this.ending);
  }

  /** Called once, when the level has been won or lost and its ending has begun: what this one shows besides. */
  protected ended(_isWin: boolean) {}
}
