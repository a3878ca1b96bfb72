// The workbench: the player works on a person or an object in the middle, with tools from a tray, in a given order. A
// level is a list of steps (see steps.ts), a table of tools, and its pictures.

import {
  type Action,
  type Brush,
  by,
  call,
  hide,
  inTurn,
  isMoving,
  type Node,
  type Picture,
  repeat,
  run,
  type Sprite,
  show,
  sineIn,
  sineOut,
  stop,
  type Touch,
  to,
  wait,
} from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { type Help, type Move, RUBS, show as showMove } from '../guide/pointing';
import { CARE_ENDING } from '../level/ending';
import { highlight } from '../level/highlight';
import { levelMap, row } from '../level/levelMap';
import { hop, VANISH } from '../motions';
import type { ItemNumChangeData, LevelMapData } from '../records';
import { circle } from '../scratch/circle';
import { countWhole } from '../scratch/Scratch_ticket';
import { BareFinger } from './BareFinger';
import { dress, showResult } from './dressing';
import { dye, isFinished, leftOf, makeWhole, prepare, ticketOf } from './layers';
import { levelScratchToolItem } from './levelScratchToolItem';
import { checkNames } from './names';
import { Parts, type PartWay } from './Parts';
import { Pointers, type Sign } from './Pointers';
import { Referee, type Verdict } from './Referee';
import { goalOf, type Job, layersOf, type Step, Track, type Work, worksOf } from './steps';
import { Tray, type TrayRules } from './Tray';
import type { ToolLook } from './toolLook';

/** A layer counts as begun if more than this is done. Then a ring can mark what is left. */
const BEGUN_PERCENT = 40;

/**
 * Whether a layer is begun: strokes have touched enough of its area, or changed enough of its picture. The picture
 * needs its own check, because it may fill only a small part of the layer. A few strokes can then wipe most of the
 * picture.
 */
const isBegun = (layer: Node) => ticketOf(layer).calcProgress() > BEGUN_PERCENT || 100 - leftOf(layer) > BEGUN_PERCENT;

/**
 * By how many percentage points an overlooked layer may miss its limit. A layer is overlooked if the player goes on to
 * the next tool before the layer is finished.
 */
const OVERLOOKED_PERCENT = 10;

/** The opacity of tools that are not due. */
const SHADED = 95;

export interface ToolRow extends ToolLook {
  /**
   * Whether the tool does no harm when it is used too early. The tool then goes home, and whatever is due draws
   * attention. A function if the answer depends on the moment.
   */
  excused?: boolean | (() => boolean);
  /** The tool's class, if it does more than steps and looks can describe. */
  type?: new () => levelScratchToolItem;
}

const SWELLS = repeat(2, inTurn(by(0.16, { scale: 0.16 }, sineOut), by(0.2, { scale: -0.16 }, sineIn)));

export class levelStepMap extends levelMap {
  /** The person or object in the middle. Its children are layers and things, or parts that come in turn. */
  roleNode!: Node;
  /** The parent of the boxes of colours. Each box has the name of its brush. */
  boxNode: Node | null = null;

  /** What the player has to do, in this order. */
  readonly steps: Step[] = [];
  /**
   * Several lists of steps instead of `steps`. The player can continue any of them at any time. Each list is about one
   * place, such as the nose or a pimple.
   */
  readonly tracks: Step[][] = [];
  /** The tools by their names on the tray. Anything else on the tray is scenery or has a row in `items`. */
  readonly tools: Record<string, ToolRow> = {};
  override readonly items = [row('', null)];

  /** The width of the strokes on layers that `brushes` does not list. For large layers, use an `oval`. */
  readonly brush?: Brush;
  /** The width of the strokes on each layer, by the layer's name. */
  readonly brushes: Record<string, Brush> = {};
  /**
   * From its second round on, a tool's strokes are wider by this factor. The player has done the work once, and may
   * then be faster.
   */
  readonly routine: number = 1;
  /**
   * The things that lie over a layer, by the layer's name. The player cannot reach under them, so the area that they
   * hide does not count.
   */
  readonly covered: Record<string, string[]> = {};
  /**
   * When a layer is finished, in percent. `left`: at most this much of a wiped layer may remain. `seen`: at least this
   * much of a painted layer must be visible.
   */
  readonly limits = { left: 10, seen: 80 };

  /**
   * Where a tool that is not due makes a mistake. `Referee.spares` makes exceptions.
   *
   *   own        over the places where this tool works
   *   layers     over the places where any tool works
   *   part       anywhere on the current part
   *   anywhere   on the current part, and wherever the player releases the tool, except on the tray
   */
  readonly mistakes: 'own' | 'layers' | 'part' | 'anywhere' | 'never' = 'own';

  /**
   * Whether tools go home by themselves when their work looks finished. If `routine` is above 1, all tools do so from
   * their second round on.
   */
  readonly endsStrokes: boolean = false;
  /** The least time in seconds that a tool works before it goes home by itself. */
  readonly leastStroke: number = 0.8;

  /** Whether a tool fades when it has no more work. */
  readonly wearsOut: boolean = false;

  /** Whether tools without work are dimmed. For levels in which all tools lie on the tray from the start. */
  readonly shades: boolean = false;

  /**
   * When the happy cat pops up: after steps, or only after tools have wiped or painted. A step can override this with
   * `praised`.
   */
  readonly praises: 'steps' | 'strokes' | 'nothing' = 'nothing';

  /** How the tray comes and goes, and where its tools lie. */
  readonly tray: TrayRules = {};
  /** Whether the tray is cleared when the level is won. Items that the player has put in their places stay. */
  readonly clearsTray: boolean = true;
  /** The side from which the next part comes. */
  readonly partWay: PartWay = 'right';
  override readonly rest: number = 1;

  override readonly ending = CARE_ENDING;
  /** After a win, the child "眼睛" of the current part shows these pictures in turn. */
  blink: Picture[] = [];

  /** The name of the tool that was used last. */
  lastTool = '';
  /** The tasks that are finished on each part. A level that repeats its steps clears this before each round. */
  protected readonly done = new Map<Node, Work[]>();
  /** The layers for which `countWhole` still has to be called. */
  private readonly uncounted: Node[] = [];
  /** The tools that have already wiped or painted everything in one of their tasks. */
  private readonly practised = new Set<string | undefined>();
  protected running: Track[] = [];
  private partsInTurn!: Parts;
  protected rack!: Tray;
  private readonly finger = new BareFinger(this);
  readonly referee = new Referee(this);
  protected readonly pointers = new Pointers();
  /**
   * The track whose next step `begin` is starting at the moment. Guiding hands that `beckon` adds meanwhile belong to
   * this step, and end with it.
   */
  private beginning?: Track;

  /** The part that the player works on now. */
  get part(): Node {
    return this.partsInTurn.current;
  }

  // ---- setting up

  override willShow(data: LevelMapData) {
    super.willShow(data);
    // Wait for the items to take the touch.
    bus.addListener(FrameworkEvent.TOUCH_DOWN, this, (touch) => this.scheduleOnce(() => this.answerFinger(touch)));
  }

  /** A touch that picks up nothing shows which tool is due: the bare finger cannot do its work. */
  private answerFinger({ target }: Touch) {
    if (!this.isPlaying || this.isActing || this.guide.isPointing || !this.jobs.every(({ work }) => work.tool)) return;
    if (!target?.state.tss?.isHeld) for (const thing of this.dueThings) hop(thing);
  }

  get allTracks(): Step[][] {
    return this.tracks.length ? this.tracks : [this.steps];
  }

  protected override setUpItems() {
    checkNames(this);
    this.running = this.allTracks.map((steps) => new Track(steps));
    const [first] = this.running;
    this.partsInTurn = new Parts(this.roleNode, first!.steps);
    dress(this.running, this);
    super.setUpItems();
    const tray = first!.steps[0]?.tray;
    this.rack = new Tray(this, this.tray);
    if (tray) this.rack.lay(tray);
    // An empty tray stays hidden until a step fills it.
    this.showItemNode.active = tray?.length !== 0;
    this.running = this.opening(this.running);
    for (const track of this.running) this.begin(track);
    this.dimOthers();
  }

  /** Returns the tracks that start now: all of them, unless the level lets the player choose. */
  protected opening(tracks: Track[]): Track[] {
    return tracks;
  }

  /** The level counts steps, not items. */
  protected override get total() {
    return this.allTracks.flat().length;
  }

  protected override setUpItem(item: Node) {
    const row = this.tools[item.name];
    if (!row) return super.setUpItem(item);
    const { type = levelScratchToolItem, excused, ...look } = row;
    item.need(type).setData({ uuid: this.node.uuid, look });
  }

  /** The tools that the player can use now: those on the tray and those in the hand. */
  get toolsNow(): levelScratchToolItem[] {
    return this.things.flatMap(({ activeInHierarchy, state: { tss } }) =>
      activeInHierarchy && tss instanceof levelScratchToolItem ? tss : [],
    );
  }

  /** Whether a tool finishes its work by itself at the moment. */
  get isActing() {
    return this.toolsNow.some(({ isBusy }) => isBusy);
  }

  protected override get isUnderWay() {
    return this.isActing || super.isUnderWay;
  }

  /** Returns the children with this name on the current part. */
  named(name: string | undefined): Node[] {
    return name ? this.part.children.filter((child) => child.name === name) : [];
  }

  /** Returns the layers on which this task works. */
  layersFor(work: Work): Node[] {
    return layersOf(work).flatMap((name) => this.named(name));
  }

  /** Returns the dish to which a tool carries the things that it removes. Null if this work needs no dish. */
  dishOf({ into }: Work): Node | null {
    return into ? (this.named(into)[0] ?? this.view.find(into)) : null;
  }

  brushFor({ name }: Node): Brush {
    const brush = this.brushes[name] ?? this.brush!;
    const isStroked = ({ work }: Job) => [...layersOf(work), ...(work.along ?? [])].includes(name);
    const isRoutine = this.jobs.some((job) => isStroked(job) && this.practised.has(job.work.tool));
    const times = isRoutine ? this.routine : 1;
    if (typeof brush === 'number') return brush * times;
    return { ...brush, width: brush.width * times, height: brush.height * times };
  }

  /**
   * Whether the tool goes home by itself when its work looks finished. The player does not have to go on rubbing just
   * to be sure.
   */
  knowsItsEnd({ name }: Node) {
    return this.endsStrokes || (this.routine > 1 && this.practised.has(name));
  }

  protected dimOthers() {
    if (!this.shades) return;
    for (const tool of [...this.showItemNode.children, ...this.view.children])
      if (this.tools[tool.name]) tool.opacity = this.jobsOf(tool.name).length ? 255 : SHADED;
  }

  // ---- the order

  get jobs(): Job[] {
    return this.running.flatMap(({ jobs }) => jobs).filter(({ isDone }) => !isDone);
  }

  jobsOf(tool: string) {
    return this.isWon ? [] : this.jobs.filter(({ work }) => work.tool === tool);
  }

  stepOf(job: Job | undefined): Step | undefined {
    return this.running.find(({ jobs }) => job && jobs.includes(job))?.step;
  }

  /** Whether the step with this name is in progress. */
  isAt(name: string) {
    return this.running.some(({ step }) => step?.name === name);
  }

  protected begin(track: Track) {
    const { step } = track;
    track.begin();
    if (!step) return;
    this.beginning = track;
    if (step.part && step.part !== this.part.name) this.bring(step.part);
    if (step.tray && track.at) this.rack.fetch(step.tray);
    step.before?.();
    for (const job of track.jobs) this.open(job);
    this.beginning = undefined;
  }

  /**
   * Calls `countWhole` for one new layer per frame. Several of these slow calls in one frame would cause a noticeable
   * pause. The first call waits until the previous task has been judged, because judging is slow as well.
   */
  private readonly countNext = () => {
    const layer = this.uncounted.shift();
    if (layer) countWhole(layer);
    if (this.uncounted.length) this.scheduleOnce(this.countNext);
  };

  /** Starts a job: prepares its layers, and listens for touches if the bare finger does the work. */
  private open(job: Job) {
    const { work } = job;
    const { wipes = [], paints = [], along = [], tool, taps, takes } = work;
    const coat = tool && this.tools[tool]?.coat;
    if (coat) for (const layer of paints.flatMap((name) => this.named(name))) dye(layer, coat);
    if (takes !== undefined) this.scheduleOnce(() => this.finish(job), takes);
    for (const layer of along.flatMap((name) => this.named(name))) prepare(layer, true, this.brushFor(layer));
    for (const layer of this.layersFor(work)) {
      layer.state.covers = this.covered[layer.name]?.flatMap((name) => this.named(name));
      prepare(layer, wipes.includes(layer.name), this.brushFor(layer));
      this.uncounted.push(layer);
      this.scheduleOnce(this.countNext);
      layer.set({ active: true, opacity: 255 });
      if (tool) continue;
      this.beckon(layer, RUBS, () => !layer.state.isOver);
      this.finger.rubs(layer, job);
    }
    const goal = goalOf(work);
    if (goal?.isHidden) for (const thing of this.named(goal.name)) thing.active = false;
    for (const thing of this.named(taps)) {
      this.beckon(thing);
      this.finger.taps(thing, job);
    }
  }

  /** Lets the guiding hand show what to do with these things, as long as the step lasts and one of them is left. */
  protected beckon(things: Node | Node[], motion?: Action, isLeft: Sign['isLeft'] = () => true, layer?: Node) {
    this.pointers.add([things].flat(), motion, isLeft, this.beginning ?? this.running[0], layer);
  }

  /** Returns whether a layer is finished. Hides a finished layer after wiping, and shows all of it after painting. */
  judge(layer: Node, job: Job): boolean {
    if (layer.state.isOver) return true;
    if (!isFinished(layer, job, this.limits)) return false;
    layer.state.isOver = true;
    if (ticketOf(layer).maskNode.inverted) {
      if (!job.work.fades?.includes(layer.name)) layer.active = false;
    } else makeWhole(layer, this.brushFor(layer));
    return true;
  }

  isDone({ work, count }: Job): boolean {
    if (work.things !== undefined) return count >= work.things;
    if (work.passes) return count > 0;
    const goal = goalOf(work);
    if (goal) return !this.named(goal.name).some(goal.isLeft);
    const layers = this.layersFor(work);
    return layers.length > 0 && layers.every(({ state }) => state.isOver);
  }

  finish(job: Job) {
    const track = this.running.find(({ jobs }) => jobs.includes(job));
    if (job.isDone || !track || !this.isPlaying) return;
    job.isDone = true;
    this.done.set(this.part, [...this.worksDone, job.work]);
    showResult(this, job.work);
    if (layersOf(job.work).length) this.practised.add(job.work.tool);
    if (this.wearsOut) this.wearOut(job.work.tool);
    if (track.isStepDone && track.step?.all) showResult(this, track.step);
    if (this.isPraised(job, track)) this.praise();
    if (!track.isStepDone) return this.dimOthers();
    this.pointers.end(track);
    track.at++;
    this.itemNumCur++;
    if (this.itemNumCur === this.itemNumTotal) return this.allDone();
    // The guide may still demonstrate the tool of the finished step. Check this first: `begin` can raise a new hand.
    const { shows } = this.guide;
    if (shows && this.tools[shows.name] && !this.jobsOf(shows.name).length) this.guide.lower();
    this.begin(track);
    this.dimOthers();
  }

  protected override allDone() {
    this.winIn(this.rest);
  }

  /**
   * Called while the player moves a tool that is not due where it is. If this tool comes next there, the player may have
   * overlooked the rest of a layer. A layer under the tool then counts as finished if it is nearly finished.
   */
  goOnWith(tool: levelScratchToolItem) {
    for (const job of this.begunBefore(tool.node.name)) {
      const layers = this.layersFor(job.work);
      // Skip jobs that already got their tolerance (`leeway`) in an earlier call.
      if (job.leeway || !layers.some((layer) => tool.isOn(layer))) continue;
      job.leeway = OVERLOOKED_PERCENT;
      for (const layer of layers) this.judge(layer, job);
      if (this.isDone(job)) this.finish(job);
    }
  }

  /**
   * Returns the jobs that come right before this tool and whose layers are all begun. The player may think that these
   * jobs are finished.
   */
  begunBefore(tool: string): Job[] {
    const isNext = (step?: Step) => step !== undefined && worksOf(step).some((work) => work.tool === tool);
    const jobs = this.running.filter(({ steps, at }) => isNext(steps[at + 1])).flatMap((track) => track.jobs);
    return jobs.filter(({ isDone, work }) => {
      const layers = this.layersFor(work);
      return !isDone && layers.length > 0 && layers.every((layer) => layer.state.isOver || isBegun(layer));
    });
  }

  /** The tasks that are finished on the current part. */
  get worksDone(): Work[] {
    return this.done.get(this.part) ?? [];
  }

  /** The tasks of all later steps. */
  get worksLater(): Work[] {
    return this.running.flatMap(({ steps, at }) => steps.slice(at + 1).flatMap(worksOf));
  }

  private wearOut(tool: string | undefined) {
    const isWanted = [...this.jobs.map(({ work }) => work), ...this.worksLater].some((work) => work.tool === tool);
    const used = tool && !isWanted && this.thing(tool);
    if (!used) return;
    // Wait until the tool has left the hand: while an action runs on it, it would jump home instead of gliding.
    const fade = () => {
      if (used.state.tss?.isHeld) this.scheduleOnce(fade, 0.1);
      else run(used, to(0.4, { opacity: 110 }));
    };
    this.scheduleOnce(fade);
  }

  /** Called when a tool has put a piece into its place. */
  placed(_spot: Node) {}

  /** Removes the things with this name that the tool or the finger passes. */
  sweep(name: string | undefined, isMet: (thing: Node) => boolean) {
    for (const thing of this.named(name)) {
      if (!thing.active || thing.state.isOver || !isMet(thing)) continue;
      thing.state.isOver = true;
      stop(thing);
      run(thing, VANISH);
    }
  }

  /** Spreads the water that the task names in `floods`, as more of the task's layer is touched. */
  flood({ floods, ...work }: Work) {
    const [layer] = this.layersFor(work);
    const share = layer ? ticketOf(layer).calcProgress() / 100 : 1;
    for (const water of this.named(floods)) water.set({ active: true, opacity: 255, scale: 0.7 + 0.3 * share });
  }

  /** Whether the happy cat appears after this job. By default, not after the last step, because the win follows. */
  private isPraised({ work }: Job, { steps, step, at, jobs, isStepDone }: Track): boolean {
    const isAsked = work.praised ?? (isStepDone ? step?.praised : undefined);
    if (isAsked !== undefined) return isAsked;
    const isLast = isStepDone && this.itemNumCur + 1 === this.itemNumTotal;
    if (this.praises === 'nothing' || isLast) return false;
    const isStroke = work.tool !== undefined && layersOf(work).length > 0;
    if (this.praises === 'strokes') return isStroke && !jobs.some((job) => !job.isDone && job.work.tool === work.tool);
    // If the next step runs by itself, the cat appears only after that step.
    return isStepDone && !work.taps && steps[at + 1]?.takes === undefined;
  }

  protected praise() {
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, true);
  }

  /** Called when an item was put, opened or taken out, or when this was undone. */
  override onChangeItemNum({ uuid, isAdd, node }: ItemNumChangeData) {
    if (!this.isPlaying || uuid !== this.node.uuid) return;
    this.counted(node ?? null, isAdd);
    const job = this.jobs.find(({ work }) => work.things !== undefined && (!work.on || node?.name.includes(work.on)));
    if (!job) return;
    job.count += isAdd ? 1 : -1;
    if (this.isDone(job)) this.finish(job);
  }

  protected override playEnding(isWin: boolean) {
    super.playEnding(isWin);
    if (!isWin) return;
    if (this.clearsTray)
      for (const thing of this.showItemNode.children) if (!thing.state.tss?.isPutOver) thing.active = false;
    const eyes = this.part.child('眼睛') as Sprite | null;
    if (!eyes || !this.blink.length) return;
    const frames = this.blink.flatMap((picture) => [call(() => eyes.wear(picture)), show, wait(0.1)]);
    run(eyes, repeat(2, inTurn(...frames, hide, wait(1))));
  }

  // ---- mistakes

  /** Judges a tool at the current position of its tip. `isLetGo`: the tool is being released there. */
  verdictOn(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    return this.referee.verdictOn(tool, isLetGo);
  }

  /**
   * Returns what the player can use now: the things that `due` of each current step returns. For a step without `due`,
   * these are the tools of its tasks, the things on which the bare finger works, or the items that have to be placed.
   */
  override get dueThings(): Node[] {
    const told = this.running.flatMap(({ step }) => step?.due?.() ?? []);
    const others = this.jobs.filter((job) => !this.stepOf(job)?.due);
    return told.concat(others.flatMap((job) => this.dueFor(job)));
  }

  private dueFor({ work }: Job): Node[] {
    if (work.takes !== undefined || work.waits?.()) return [];
    if (work.tool) return [...this.rack.find(work.tool), ...this.rack.firstDip(work)];
    if (work.taps) return this.named(work.taps);
    const layers = this.layersFor(work);
    if (layers.length) return layers.filter(({ state }) => !state.isOver);
    const shown = this.pointers.things;
    if (shown.length) return shown;
    const due = super.dueThings.filter(({ name }) => !this.tools[name]);
    return due.length ? due : this.looseParts;
  }

  /** Movable items that lie outside the tray, like a plug. */
  private get looseParts(): Node[] {
    const found: Node[] = [];
    this.each(({ node, isPutOver }) => {
      if (!isPutOver && node.activeInHierarchy && !this.tools[node.name]) found.push(node);
    });
    return found;
  }

  /** Always null: `showDue` demonstrates each step, so the guide need not point at the last item sooner. */
  override get lastThing() {
    return null;
  }

  /**
   * Returns the move that demonstrates a tool. `thing` is the tool, or the pot of colour into which the tool must be
   * dipped first. Null if no such tool is due.
   */
  private toolMove(thing: Node): Move | null {
    const isFor = (work: Work) => work.tool === thing.name || this.rack.firstDip(work).includes(thing);
    const work = this.jobs.map((job) => job.work).find((one) => one.tool && !one.waits?.() && isFor(one));
    return work ? this.rack.moveFor(work) : null;
  }

  override moveOf(thing: Node): Move | null {
    return this.toolMove(thing) ?? this.pointers.moveOf(thing) ?? super.moveOf(thing);
  }

  /** A tool needs no guiding hand, because a copy of the tool shows the move. */
  override showsItself(thing: Node) {
    return this.toolMove(thing) !== null;
  }

  /** Makes a pot of colour pulse: the one into which this brush must be dipped. */
  showColour(brush: string) {
    for (const { work } of this.jobsOf(brush))
      for (const pot of this.rack.firstDip(work)) if (!isMoving(pot)) run(pot, SWELLS);
  }

  /** Marks the layers for the colour that the brush has just taken. */
  showPlaceOf(brush: string, colour: string) {
    const layers = this.jobsOf(brush).flatMap(({ work }) => this.layersFor(work));
    for (const { parent } of layers) parent!.child('rest')?.destroy();
    for (const layer of layers) if (layer.name.includes(colour)) circle(layer);
  }

  /** Makes all due things hop, or demonstrates a tool, if one is due: preferably `chosen`, the tool of the player. */
  override showDue(help: Help, chosen?: Node): void {
    if (!this.guide.isPointing) this.pointers.show();
    this.showLeft();
    const isDemonstrated = help === 'move' && !this.guide.isPointing;
    const { dueThings } = this;
    const tools = chosen && dueThings.includes(chosen) ? [chosen, ...dueThings] : dueThings;
    const move = isDemonstrated && tools.map((thing) => this.toolMove(thing)).find(Boolean);
    if (move) {
      showMove(move);
      return;
    }
    for (const thing of dueThings) if (!this.pointers.things.includes(thing)) hop(thing);
  }

  /** The layers that the player has begun but not finished. */
  protected get unfinished(): Node[] {
    const layers = this.jobs.flatMap(({ work }) => this.layersFor(work));
    return layers.filter((layer) => !layer.state.isOver && isBegun(layer));
  }

  /** Draws a ring where most of a begun layer is left. The ring stays until the layer is finished. */
  showLeft() {
    for (const layer of this.unfinished) circle(layer);
  }

  /** Shows what would have been right, with a hand or a bright disc, until the player touches it. */
  override correct(wrong?: Node) {
    const due = this.dueThings.filter((thing) => thing !== wrong);
    const pointed = this.pointers.things.find((thing) => due.includes(thing));
    const right = pointed ?? due[0];
    this.right = right ?? null;
    // If only `wrong` is due, the player used the right tool in a wrong place: demonstrate the right place.
    if (!right || pointed) return this.showDue(right ? 'hop' : 'move');
    highlight(right, () => this.dueThings.includes(right));
    this.showLeft();
  }

  // ---- the parts

  protected bring(name: string) {
    const before = this.partsInTurn.turnTo(name);
    // Take away what the player still holds. Items leave with the part to which they belong. Tools must not harm the
    // next part.
    for (const { name, state } of [...this.view.children])
      if (this.tools[name] || state.tss?.isTakenFrom(before)) state.tss?.leaveHand();
    this.change(before, this.part);
  }

  protected change(before: Node, next: Node, pause = 0) {
    this.partsInTurn.slide(before, next, this.partWay, pause);
  }
}
