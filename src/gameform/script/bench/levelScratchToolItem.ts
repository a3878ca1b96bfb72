// A tool of the bench. The player drags it from the tray, and it works with its tip, the child "trigger". When it is
// let go, it is judged and goes home. The steps of the map say when it is due, and for which work.

import {
  type Action,
  call,
  clock,
  distance,
  forever,
  type Node,
  overlap,
  type Point,
  pointBetween,
  pop,
  run,
  set,
  sineOut,
  stop,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { Help } from '../guide/pointing';
import { levelItem } from '../item/levelItem';
import { VANISH } from '../motions';
import type { LevelItemData } from '../records';
import { BrushColour } from './BrushColour';
import { Load } from './Load';
import { isDrawnAt, isFinished, leftOf, ticketOf } from './layers';
import type { levelStepMap } from './levelStepMap';
import type { Verdict } from './Referee';
import { goalOf, type Job, layersOf, placeOf, type Work } from './steps';
import { ToolShow } from './ToolShow';
import { Traces } from './Traces';
import type { ToolLook } from './toolLook';

export interface ToolData extends Pick<LevelItemData, 'uuid'> {
  look: ToolLook;
}

/** A tool that is let go this close to the place of a tool, in units, has been put back. */
const PUT_BACK = 110;

const LOOK_PAUSE_SECONDS = 0.2;
/** Exact measurements are slow, so they start only when at most this much of each layer is left. */
const LITTLE_LEFT_PERCENT = 12;

export class levelScratchToolItem<Map extends levelStepMap = levelStepMap> extends levelItem<Map, ToolData> {
  protected tip!: Node;
  /** The position of the tip at the previous move of this drag, in world space. */
  private before: Point | null = null;
  private ownScale = 1;
  private toolShow!: ToolShow;
  private traces!: Traces;
  /** Only for brushes that must be dipped into colour. */
  private brushColour?: BrushColour;
  /** The piece that the tool carries, if any. */
  protected readonly carried = new Load();
  /** The piece that the tool still carried when it last left the hand. Null if it carried none. */
  protected returned: Node | null = null;
  /** True once this drag has finished a step or was a mistake. The rest of the drag has no effect. */
  protected isSpent = false;
  /** The time of the next check whether the work is done. 0 before the tool has begun. */
  private nextLook = 0;
  /** How much was left at the last exact measurement (see `isEnough`), in percent. */
  private lastLeft = 100;
  /** True once the tool has worked in this drag. */
  hasWorked = false;
  /** True while the tool moves by itself. The player cannot pick it up meanwhile. */
  isBusy = false;

  protected get look() {
    return this.data.look;
  }

  protected get jobs(): Job[] {
    return this.isSpent ? [] : this.map.jobsOf(this.node.name);
  }

  override setData(data: ToolData) {
    super.setData(data);
    this.tip = this.node.child('trigger') ?? this.node;
    this.ownScale = this.node.scaleX;
    const { working, colours, dipSound } = this.look;
    this.toolShow = new ToolShow(this.node, this.tip);
    this.traces = new Traces(this.tip);
    if (colours) this.brushColour = new BrushColour(this.node, colours, dipSound);
    this.toolShow.show(working, false);
    this.toolShow.show('logo', !colours);
  }

  override onDisable() {
    super.onDisable();
    this.work(false);
  }

  protected override canMove() {
    return !this.isBusy && !this.map.isWon;
  }

  /** The dish for the piece that the tool carries. Null if it carries none. */
  get dish(): Node | null {
    return this.dishFor(this.carried.piece);
  }

  private dishFor(piece: Node | null): Node | null {
    const job = this.map.jobsOf(this.node.name).find(({ work }) => work.into && work.removes === piece?.name);
    return job ? this.map.dishOf(job.work) : null;
  }

  /**
   * The nodes that the tool visits in a demonstration, in this order. If the list is empty, the tool visits its colour,
   * its work and its dish. By default, the list is empty unless the player has dropped a piece on the way to its dish.
   * Then the list contains this piece and the dish. The dropped piece comes first, because the tool would pick it up on
   * the way to any other piece.
   */
  get stops(): Node[] {
    const { returned } = this;
    const dish = returned?.state.isOver ? null : this.dishFor(returned);
    return dish ? [returned!, dish] : [];
  }

  /** Whether the box of the tip overlaps the box of this part, even if the part is hidden. */
  isOn(part: Node, factor = 1) {
    return overlap(this.tip.inSpaceOf(part.parent!), this.tip, part, part, factor);
  }

  /**
   * Whether the tool is held over the tray: close to its own place or to the place of another tool, or over the scenery
   * beside the tools, such as the picture of the tray.
   */
  get isAtHome() {
    const { things, toolsNow } = this.map;
    const here = this.node.inSpaceOf(this.parentNode!);
    const isNear = (tool: levelScratchToolItem) => distance(here, tool.initPos) < PUT_BACK;
    const isOver = (tray: Node) => tray.active && !tray.state.tss && tray.contains(this.node.toWorld());
    return distance(here, this.initPos) < this.node.width / 2 || toolsNow.some(isNear) || things.some(isOver);
  }

  // ---- the drag

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const { angle, always, resting, held } = this.look;
    this.node.scale = this.ownScale;
    // The tool may still be tilted if it is caught on its way home.
    this.node.angle = angle ?? this.initAngle;
    if (held) run(this.node, forever(held));
    this.isSpent = this.hasWorked = false;
    this.nextLook = 0;
    this.lastLeft = 100;
    this.before = null;
    this.toolShow.show(resting, false);
    if (always) this.work(true);
    if (this.brushColour) this.map.showColour(this.node.name);
    // If the player has picked up a wrong tool, show the right one before this one does any harm.
    if (!this.jobs.length) this.map.correct(this.node);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.isSpent) return;
    const { map, look } = this;
    if (this.brushColour) this.dip(this.brushColour);
    if (!this.jobs.some((job) => this.isAtPlace(job))) map.goOnWith(this);
    if (!this.isHeld) return;
    // If the brush is still dry, point at the colour before this counts as a mistake.
    if (this.lacksColour) map.showColour(this.node.name);
    const { jobs } = this;
    const verdict = map.referee.watch(this);
    if (verdict !== 'fine') {
      if (!look.always) this.work(false);
      return verdict === 'passing' ? undefined : this.dismiss(verdict);
    }
    if (jobs.length) map.lastTool = this.node.name;
    let isAtWork = false;
    for (const job of jobs) {
      isAtWork = this.does(job) || isAtWork;
      this.hasWorked ||= isAtWork;
      if (!this.isHeld) return;
    }
    if (!look.always) this.work(isAtWork);
    this.before = this.tip.toWorld();
  }

  override onTouchEnd(touch: Touch) {
    const { jobs, map } = this;
    const from = this.node.toWorld();
    // Before the tool goes home, place its piece or leave its stamp where the player has released it.
    for (const job of touch.isInterrupted ? [] : jobs) {
      if (job.work.places) this.place(job);
      if (this.look.stamps) this.strokes(job);
    }
    const help = this.helpAfter(touch, jobs.length > 0);
    const verdict = this.hasMoved(touch) && !this.isSpent ? map.referee.release(this) : 'fine';
    if (verdict !== 'fine') this.dismiss(verdict);
    super.onTouchEnd(touch);
    this.rest();
    if (verdict !== 'fine') return;
    this.conclude(jobs);
    if (jobs.length && !this.isSpent) map.showLeft();
    if (help && (!jobs.length || jobs.some(({ isDone }) => !isDone))) {
      // Let the tool glide home first. If `showDue` made it hop now, it would jump there.
      if (distance(this.node.toWorld(), from) >= 1) this.settle(from);
      map.showDue(help, this.node);
    }
  }

  /** Which help follows this drag, if it was no mistake. The first line that applies counts. */
  private helpAfter(touch: Touch, isDue: boolean): Help | null {
    if (touch.isInterrupted || this.isSpent) return null;
    if (!isDue) return this.hasMoved(touch) ? 'hop' : null;
    if (!this.hasMoved(touch)) return 'move';
    return this.hasWorked || this.isAtHome ? null : 'move';
  }

  /** Ends a stroke: judges the layers, and finishes the jobs that are done. */
  protected conclude(jobs: Job[]) {
    const { map } = this;
    for (const job of jobs) {
      const layers = map.layersFor(job.work);
      for (const layer of layers) ticketOf(layer).touchEndEvent();
      for (const layer of layers) map.judge(layer, job);
      if (this.isDone(job)) map.finish(job);
    }
  }

  // ---- the work

  /** Applies one move of the tool to a job. Returns whether the tool is where it belongs. */
  protected does(job: Job): boolean {
    const { work } = job;
    if (work.waits?.() || this.lacksColour) return false;
    const { map } = this;
    if (work.into && this.carried.piece) return this.unload(job);
    const goal = goalOf(work);
    const isMet = (thing: Node) => this.isOn(thing) || (work.removes !== undefined && this.cameOver(thing));
    const met = goal?.atRelease ? [] : map.named(goal?.name).filter((thing) => goal!.isLeft(thing) && isMet(thing));
    for (const thing of work.removes ? met : met.slice(0, 1))
      if (!job.isDone && !this.carried.piece) this.meets(thing, job);
    if (layersOf(work).length && !this.look.stamps) this.strokes(job);
    if (map.knowsItsEnd(this.node) && this.isEnough(job)) this.lift();
    // A task with `places` is done only when the tool is let go.
    return met.length > 0 || (!work.places && this.isAtPlace(job));
  }

  /** Whether the tip has passed a thing since the last move. Without this, a quick finger would miss small things. */
  private cameOver(thing: Node) {
    const { tip, before } = this;
    const now = tip.toWorld();
    const steps = before ? Math.ceil(distance(before, now) / tip.width) : 0;
    return Array.from({ length: steps }, (_, i) => pointBetween(before!, now, i / steps)).some((point) =>
      overlap(thing.parent!.toLocal(point), tip, thing, thing),
    );
  }

  protected isAtPlace({ work }: Job) {
    return this.map.named(placeOf(work)).some((part) => this.isOn(part));
  }

  /** Called when the tip meets a thing that the tool has to touch, pass, remove or reveal in this job. */
  protected meets(thing: Node, job: Job) {
    const { touches, passes, removes, into, acts } = job.work;
    const { map } = this;
    const { sound, strikes } = this.look;
    if (passes) {
      job.count = 1;
      return;
    }
    // Play the sound for each thing, even if the tool meets several in quick succession.
    if (sound && strikes) Lite.audio.playAudio(sound);
    if (touches) {
      if (acts) return this.act(acts(this.node), () => map.finish(job));
      this.isSpent = true;
      map.finish(job);
    } else if (into) this.takeUp(thing);
    else if (removes) {
      thing.state.isOver = true;
      this.takesAway(thing);
      if (map.named(removes).every(({ state }) => state.isOver)) {
        map.finish(job);
        // The tool goes on if the step has more tasks.
        this.isSpent = !map.stepOf(job);
      }
    } else run(thing.set({ active: true }), pop());
  }

  /** Takes hold of a piece. Its size and angle on the screen stay the same. */
  private takeUp(thing: Node) {
    const { node, tip } = this;
    const [before, now] = [thing.parent!, node].map((one) => one.worldMatrix());
    const times = Math.hypot(before!.a, before!.b) / Math.hypot(now!.a, now!.b);
    if (!this.look.sound) Lite.audio.playAudio('镊子夹');
    this.carried.take(thing, node);
    thing.set({
      angle: thing.angle - node.angle,
      scaleX: thing.scaleX * times,
      scaleY: thing.scaleY * times,
      zIndex: -1,
    });
    run(thing, to(0.1, { x: tip.x, y: tip.y }));
  }

  /**
   * Drops the carried piece if the tool is over the dish of this job. Always returns false, so that the tool makes no
   * sound on its way.
   */
  private unload(job: Job): boolean {
    const { carried, map } = this;
    const { piece } = carried;
    const dish = map.dishOf(job.work);
    this.hasWorked = true;
    // Keep pieces of another job: they have their own dish.
    if (!piece || piece.name !== job.work.removes || !dish || !this.isOn(dish)) return false;
    piece.state.isOver = true;
    carried.layInto(dish);
    Lite.audio.playAudio('物品吸附音效');
    if (map.isDone(job)) {
      this.isSpent = true;
      map.finish(job);
    }
    return false;
  }

  protected takesAway(thing: Node) {
    run(thing, VANISH);
  }

  /**
   * Whether the task is finished while the player is still rubbing. To save time, checks only now and then. Takes an
   * exact measurement only when little is left.
   */
  protected isEnough(job: Job): boolean {
    const { map } = this;
    const layers = map.layersFor(job.work);
    if (!layers.length || !this.isAtPlace(job)) return false;
    this.nextLook ||= clock.play + map.leastStroke;
    if (clock.play < this.nextLook) return false;
    this.nextLook = clock.play + LOOK_PAUSE_SECONDS;
    const left = Math.max(...layers.map(leftOf));
    if (left > LITTLE_LEFT_PERCENT || left > this.lastLeft - 1) return false;
    this.lastLeft = left;
    return layers.every((layer) => isFinished(layer, job, map.limits));
  }

  private strokes({ work }: Job) {
    const { map, look, brushColour } = this;
    // A dry brush paints nothing, not even at the edge of a layer.
    if (brushColour && !brushColour.name) return;
    const point = this.tip.toWorld();
    for (const layer of map.layersFor(work)) {
      if (layer.state.isOver || (brushColour && !layer.name.includes(brushColour.name))) continue;
      if (ticketOf(layer).setClearMask(point)) this.hit(layer);
      if (look.effect && work.paints) ticketOf(layer).spatter(point);
    }
    for (const layer of (work.along ?? []).flatMap((name) => map.named(name)))
      if (layer.active) ticketOf(layer).setClearMask(point);
    if (work.foam) this.lather(work, work.foam);
    if (work.sweeps) map.sweep(work.sweeps, (thing) => this.isOn(thing));
    if (work.floods) map.flood(work);
  }

  /** Called when a stroke reaches a spot that no stroke has touched before. */
  protected hit(_layer: Node) {
    this.toolShow.strike(this.look);
    if (this.look.crumbs) this.traces.crumble(this.map.part, this.look.crumbs);
  }

  /**
   * Leaves foam, but only over the picture of a layer that is being washed. The work's settings for foam override the
   * tool's.
   */
  private lather(work: Work, foam: NonNullable<Work['foam']>) {
    const washed = this.map.layersFor(work);
    if (!washed.some((one) => isDrawnAt(one, this.tip.inSpaceOf(one)))) return;
    const usual = this.look.foam ?? { type: 1 };
    const [name, type = usual.type, scale = usual.scale] = typeof foam === 'string' ? [foam] : foam;
    const layer = this.map.named(name).find((one) => this.isOn(one));
    if (layer) this.traces.lather(layer, { ...usual, type, scale });
  }

  /** Sticks the tool's piece onto the free place under the tip. */
  private place({ work }: Job) {
    const { map } = this;
    const spot = map.named(work.places).find((place) => !place.active && this.isOn(place));
    if (!spot) return;
    this.hasWorked = true;
    run(spot.set({ active: true }), pop());
    Lite.audio.playAudio(this.look.sound ?? '物品吸附音效');
    map.placed(spot);
    // If several tools have this name, each is a single piece and is used up now. Otherwise the tool is a box of
    // pieces, which is used up when all places are filled.
    const isOneOfMany = map.things.some((thing) => thing !== this.node && thing.name === this.node.name);
    this.node.state.isOver = isOneOfMany || map.named(work.places).every(({ active }) => active);
  }

  /** Takes the tool from the finger and lets it finish the work by itself. */
  protected act(action: Action, ends: () => void) {
    this.letGo();
    this.isBusy = this.isSpent = true;
    this.work(true);
    run(
      this.node,
      action,
      call(() => {
        this.isBusy = false;
        this.drop();
        const { node } = this;
        const { position, angle } = node;
        this.rest();
        ends();
        // Let the tool glide home, unless its action has already moved it there.
        const home = { ...node.position, angle: node.angle };
        if (distance(position, home) >= 1) run(node, set({ ...position, angle }), to(0.25, home, sineOut));
      }),
    );
  }

  /** Whether a job is done. Called when the tool is let go. */
  protected isDone(job: Job): boolean {
    return this.map.isDone(job);
  }

  // ---- the colour on a brush

  /** The colour on the brush. Empty if the brush is dry or the tool needs no colour. */
  get colour() {
    return this.brushColour?.name ?? '';
  }

  /** The colours that the tool can take. */
  get colours() {
    return this.brushColour?.choice ?? [];
  }

  /** Whether the brush is dry although it is over the place where it has to paint. */
  get lacksColour() {
    return this.brushColour?.name === '' && this.jobs.some((job) => this.isAtPlace(job));
  }

  /** Whether everything that the brush has to paint in this colour is finished. */
  private isUsedUp(colour: string) {
    const layers = this.jobs.flatMap(({ work }) => this.map.layersFor(work));
    const inColour = layers.filter(({ name }) => name.includes(colour));
    return inColour.length > 0 && inColour.every(({ state }) => state.isOver);
  }

  /** Lets the brush take the colour that it passes, unless this colour is used up. */
  private dip(colour: BrushColour) {
    const chips = this.map.boxNode?.child(this.node.name)?.children ?? [];
    const chip = this.dippedInto(chips.filter(({ name }) => colour.choice.includes(name) && !this.isUsedUp(name)));
    if (chip && colour.dip(chip)) this.map.showPlaceOf(this.node.name, chip.name);
  }

  /**
   * Returns the colour chip into which the brush is dipped: the chip under the tip, or else one that the tip's box
   * touches. A brush that is dry, or whose colour is used up, also takes the colour of a chip under its middle.
   */
  protected dippedInto(chips: Node[]): Node | undefined {
    const tip = this.tip.toWorld();
    const near = chips.find((chip) => chip.contains(tip)) ?? chips.find((chip) => this.isOn(chip));
    const isHeldOver = (chip: Node) => distance(this.node.inSpaceOf(chip), { x: 0, y: 0 }) < chip.height / 3;
    return near ?? (this.colour && !this.isUsedUp(this.colour) ? undefined : chips.find(isHeldOver));
  }

  // ---- mistakes

  /** The parts that this tool hurts. */
  get dangers(): Node[] {
    const { map, look } = this;
    return (look.hurts ?? []).flatMap((name) => map.named(name));
  }

  /** Whether the tool works only when it is let go, once per drag. */
  get stamps() {
    return this.look.stamps === true;
  }

  get isHurting() {
    const tip = this.tip.toWorld();
    return this.dangers.some((part) => part.contains(tip));
  }

  private dismiss(verdict: Verdict) {
    if (verdict === 'mistake') return this.fail();
    this.isSpent = true;
    this.lift();
    this.map.correct(this.node);
  }

  /** Reports a mistake and sends the tool home. */
  protected fail() {
    this.isSpent = true;
    this.lift();
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, { by: this.node });
  }

  // ---- the way home

  protected override drop() {
    if (this.look.held) stop(this.node);
    this.returned = this.carried.piece;
    this.carried.putDown();
    super.drop();
  }

  private rest() {
    this.goHome();
    this.node.scale = this.ownScale;
    this.work(false);
    this.toolShow.show(this.look.resting, true);
    if (this.node.state.isOver) this.node.active = false;
  }

  protected work(isAtWork: boolean) {
    this.toolShow.work(isAtWork, this.look);
  }

  /** The tool goes home after a win, too. */
  override levelEnded() {
    this.leaveHand();
  }

  /** Puts the tool back on its tray, even if it works by itself at the moment. */
  override leaveHand() {
    if (!this.letGo() && !this.isBusy) return;
    stop(this.node);
    this.isBusy = false;
    this.drop();
    this.rest();
  }
}
