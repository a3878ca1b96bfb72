// The workbench: somebody or something lies in the middle, tools lie on a tray, and they are used in an order.
// A level is a list of steps (see steps.ts), a table of tools and its pictures.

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
  to,
  wait,
} from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { type Move, RUBS, show as showMove } from '../guide/pointing';
import { CARE_ENDING } from '../level/ending';
import { highlight } from '../level/highlight';
import { levelMap, row } from '../level/levelMap';
import { hop, VANISH } from '../motions';
import type { ItemNumChangeData } from '../records';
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

/** From there on a ring shows what is left of a layer. */
const BEGUN_PERCENT = 40;

/** What is drawn on a layer may fill a small part of it: then one sees much done where little was touched. */
const isBegun = (layer: Node) => ticketOf(layer).calcProgress() > BEGUN_PERCENT || 100 - leftOf(layer) > BEGUN_PERCENT;

/** Left to whoever goes on with the next tool. */
const OVERLOOKED_PERCENT = 10;

/** Opacity of tools that are not due. */
const SHADED = 95;

export interface ToolRow extends ToolLook {
  /** Used too early it does no harm: it goes home, and what is due shows itself. A function where that depends on the moment. */
  excused?: boolean | ((tool: string) => boolean);
  /** The tool's class, where it does more than steps and looks can say. */
  type?: new () => levelScratchToolItem;
}

const SWELLS = repeat(2, inTurn(by(0.16, { scale: 0.16 }, sineOut), by(0.2, { scale: -0.16 }, sineIn)));

export class levelStepMap extends levelMap {
  /** What is worked on: its children are layers and things, or the parts that come one after the other. */
  roleNode!: Node;
  /** Boxes of colours, named like the brush that dips into them. */
  boxNode: Node | null = null;

  /** The work, in its order. */
  readonly steps: Step[] = [];
  /** Several lists of steps instead of one. They go on side by side, each in a place of its own. */
  readonly tracks: Step[][] = [];
  /** The tools by their names on the tray. Whatever else lies there is scenery, or stands in `items`. */
  readonly tools: Record<string, ToolRow> = {};
  override readonly items = [row('', null)];

  /** Width of the strokes, for all layers or by name. */
  readonly brush?: Brush;
  readonly brushes: Record<string, Brush> = {};
  /** From its second round on a tool's strokes are so many times as broad: whoever has shown it once gets on more quickly. */
  readonly routine: number = 1;
  /** What lies over a layer, by the layer's name. Nobody can reach under it, so what it hides does not count. */
  readonly covered: Record<string, string[]> = {};
  /** When a layer is finished: so many percent left of a wiped one, so many seen of a painted one. */
  readonly limits = { left: 10, seen: 80 };

  /**
   * Where a tool out of its turn is a mistake: over a place of its own, over any layer, anywhere over what is worked on,
   * or wherever it goes.
   * The tool that was used last never errs, nor does one that has had its turn where it has worked.
   */
  readonly mistakes: 'own' | 'layers' | 'part' | 'anywhere' | 'never' = 'own';

  /** A tool goes home by itself as soon as nothing worth a stroke can be seen; where there is a routine, it does so from its second round on. */
  readonly endsStrokes: boolean = false;
  /** Seconds that a tool works before it may go home by itself. */
  readonly leastStroke: number = 0.8;

  /** A tool that has done all its work looks used up. */
  readonly wearsOut: boolean = false;

  /** Tools that have nothing to do yet lie in the shade, where all of them lie there from the start. */
  readonly shades: boolean = false;

  /** After what the happy cat pops up: steps, or only what tools have wiped and painted. A step may say otherwise: `praised`. */
  readonly praises: 'steps' | 'strokes' | 'nothing' = 'nothing';

  /** How the tray comes and goes, and in which places its tools lie. */
  readonly tray: TrayRules = {};
  /** What lies on it disappears when the level is won. */
  readonly clearsTray: boolean = true;
  /** Where the parts come from. */
  readonly partWay: PartWay = 'right';
  override readonly rest: number = 1;

  override readonly ending = CARE_ENDING;
  /** The role's "眼睛" wears these one after the other when the level is won. */
  blink: Picture[] = [];

  /** The tool that was used last. */
  lastTool = '';
  /** What has been done on each part, in this round. */
  protected readonly done = new Map<Node, Work[]>();
  /** Layers whose whole picture has yet to be counted. */
  private readonly uncounted: Node[] = [];
  /** The tools that have done a round of strokes. */
  private readonly practised = new Set<string | undefined>();
  protected running: Track[] = [];
  private partsInTurn!: Parts;
  protected rack!: Tray;
  private readonly finger = new BareFinger(this);
  readonly referee = new Referee(this);
  protected readonly pointers = new Pointers();
  /** The list whose step is beginning. Hands that are shown now belong to that step and end with it. */
  private beginning?: Track;

  /** The part that is being worked on. */
  get part(): Node {
    return this.partsInTurn.current;
  }

  // ---- setting up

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

  /** Several tracks go on side by side, unless a level lets its player choose. */
  protected opening(tracks: Track[]): Track[] {
    return tracks;
  }

  /** Steps count here, not things. */
  protected override get total() {
    return this.allTracks.flat().length;
  }

  protected override setUpItem(item: Node) {
    const row = this.tools[item.name];
    if (!row) return super.setUpItem(item);
    const { type = levelScratchToolItem, excused, ...look } = row;
    item.need(type).setData({ uuid: this.node.uuid, look });
  }

  /** The things of that name on the part that is being worked on. */
  named(name: string | undefined): Node[] {
    return name ? this.part.children.filter((child) => child.name === name) : [];
  }

  /** Where a tool lays what it carries away: something on the part, or in the scene. */
  dishOf({ into }: Work): Node | null {
    return into ? (this.named(into)[0] ?? this.view.find(into)) : null;
  }

  brushFor({ name }: Node): Brush {
    const brush = this.brushes[name] ?? this.brush!;
    const isStroked = ({ work }: Job) => [...layersOf(work), ...(work.along ?? [])].includes(name);
    const isRoutine = this.jobs.some((job) => isStroked(job) && this.practised.has(job.work.tool));
    const times = isRoutine ? this.routine : 1;
    return typeof brush === 'number' ? brush * times : { width: brush.width * times, height: brush.height * times };
  }

  /** Nobody has to rub on only to be sure. */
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

  /** Whether the step of that name is under way. */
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

  /** Each layer has a frame of its own, after the one that has judged the last work: together they would hold up the game. */
  private readonly countNext = () => {
    const layer = this.uncounted.shift();
    if (layer) countWhole(layer);
    if (this.uncounted.length) this.scheduleOnce(this.countNext);
  };

  /** Layers are got ready, and what the finger works on starts to listen. */
  private open(job: Job) {
    const { work } = job;
    const { wipes = [], paints = [], along = [], tool, taps, takes } = work;
    const coat = tool && this.tools[tool]?.coat;
    if (coat) for (const layer of paints.flatMap((name) => this.named(name))) dye(layer, coat);
    if (takes !== undefined) this.scheduleOnce(() => this.finish(job), takes);
    for (const layer of along.flatMap((name) => this.named(name))) prepare(layer, true, this.brushFor(layer));
    for (const layer of layersOf(work).flatMap((name) => this.named(name))) {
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

  /** A hand shows what to do with these things, as long as the step lasts and one of them is left. */
  protected beckon(things: Node | Node[], motion?: Action, isLeft: Sign['isLeft'] = () => true, layer?: Node) {
    this.pointers.add([things].flat(), motion, isLeft, this.beginning ?? this.running[0], layer);
  }

  /** At the end of a stroke: a wiped layer that is finished goes, a painted one shows whole. Answers whether it is finished. */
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
    const layers = layersOf(work).flatMap((name) => this.named(name));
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
    this.begin(track);
    this.dimOthers();
  }

  protected override allDone() {
    this.winIn(this.rest);
  }

  /** Whoever takes the next tool to a layer sees nothing left there: what little there is, is done by that. */
  goOnWith(tool: levelScratchToolItem) {
    const isNext = (work: Work) => work.tool === tool.node.name;
    const tracks = this.running.filter(({ steps, at }) => steps[at + 1] && worksOf(steps[at + 1]!).some(isNext));
    for (const job of tracks.flatMap(({ jobs }) => jobs)) {
      const layers = layersOf(job.work).flatMap((name) => this.named(name));
      // To look once is enough: with its leeway the job is judged from now on.
      if (job.isDone || job.leeway || !layers.some((layer) => tool.isOn(layer))) continue;
      // One that nobody has worked on can be seen.
      if (!layers.every((layer) => layer.state.isOver || isBegun(layer))) continue;
      job.leeway = OVERLOOKED_PERCENT;
      for (const layer of layers) this.judge(layer, job);
      if (this.isDone(job)) this.finish(job);
    }
  }

  /** What has been done on the part that is being worked on, in this round. */
  get worksDone(): Work[] {
    return this.done.get(this.part) ?? [];
  }

  /** What comes after the steps that are under way. */
  get worksLater(): Work[] {
    return this.running.flatMap(({ steps, at }) => steps.slice(at + 1).flatMap(worksOf));
  }

  private wearOut(tool: string | undefined) {
    const isWanted = [...this.jobs.map(({ work }) => work), ...this.worksLater].some((work) => work.tool === tool);
    const used = tool && !isWanted && this.thing(tool);
    if (used) run(used, to(0.4, { opacity: 110 }));
  }

  /** Called when a tool has put a piece onto its place. */
  placed(_spot: Node) {}

  /** Takes away the things of that name that the tool meets in passing. */
  sweep(name: string | undefined, isMet: (thing: Node) => boolean) {
    for (const thing of this.named(name)) {
      if (!thing.active || thing.state.isOver || !isMet(thing)) continue;
      thing.state.isOver = true;
      stop(thing);
      run(thing, VANISH);
    }
  }

  /** Lets the water spread as more of the layer is touched. */
  flood({ floods, ...work }: Work) {
    const [layer] = layersOf(work).flatMap((name) => this.named(name));
    const share = layer ? ticketOf(layer).calcProgress() / 100 : 1;
    for (const water of this.named(floods)) water.set({ active: true, opacity: 255, scale: 0.7 + 0.3 * share });
  }

  /** Whether the happy cat comes after this job. The last step brings the win instead, unless it says `praised`. */
  private isPraised({ work }: Job, { steps, step, at, jobs, isStepDone }: Track): boolean {
    const isAsked = work.praised ?? (isStepDone ? step?.praised : undefined);
    if (isAsked !== undefined) return isAsked;
    const isLast = isStepDone && this.itemNumCur + 1 === this.itemNumTotal;
    if (this.praises === 'nothing' || isLast) return false;
    const isStroke = work.tool !== undefined && layersOf(work).length > 0;
    if (this.praises === 'strokes') return isStroke && !jobs.some((job) => !job.isDone && job.work.tool === work.tool);
    // What goes on by itself is praised when it has come to its end.
    return isStepDone && !work.taps && steps[at + 1]?.takes === undefined;
  }

  protected praise() {
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, true);
  }

  /** A thing of the level has come to its place, was opened or taken out, or was taken back. */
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
    // Things that have been put stay in any case.
    if (this.clearsTray)
      for (const thing of this.showItemNode.children) if (!thing.state.tss?.isPutOver) thing.active = false;
    const eyes = this.part.child('眼睛') as Sprite | null;
    if (!eyes || !this.blink.length) return;
    const frames = this.blink.flatMap((picture) => [call(() => eyes.wear(picture)), show, wait(0.1)]);
    run(eyes, repeat(2, inTurn(...frames, hide, wait(1))));
  }

  // ---- mistakes

  /** Whether a tool errs where its tip is, or is let go there. */
  verdictOn(tool: levelScratchToolItem, isLetGo: boolean): Verdict {
    return this.referee.verdictOn(tool, isLetGo);
  }

  /** What the steps say is due; otherwise tools, what the bare finger works on, or things that are to be put. */
  override get dueThings(): Node[] {
    const told = this.running.flatMap(({ step }) => step?.due?.() ?? []);
    const others = this.jobs.filter((job) => !this.stepOf(job)?.due);
    return told.concat(others.flatMap((job) => this.dueFor(job)));
  }

  private dueFor({ work }: Job): Node[] {
    if (work.takes !== undefined || work.waits?.()) return [];
    if (work.tool) return [...this.rack.find(work.tool), ...this.rack.firstDip(work)];
    if (work.taps) return this.named(work.taps);
    const layers = layersOf(work).flatMap((name) => this.named(name));
    if (layers.length) return layers.filter(({ state }) => !state.isOver);
    const shown = this.pointers.things;
    if (shown.length) return shown;
    const due = super.dueThings.filter(({ name }) => !this.tools[name]);
    return due.length ? due : this.looseParts;
  }

  /** What is to be moved and lies neither on the tray nor among the things: a plug, say. */
  private get looseParts(): Node[] {
    const found: Node[] = [];
    this.each(({ node, isPutOver }) => {
      if (!isPutOver && node.activeInHierarchy && !this.tools[node.name]) found.push(node);
    });
    return found;
  }

  /** Hands and likenesses of tools show each step, the last one too. */
  override get lastThing() {
    return null;
  }

  /** What a tool does in its work, or what it is dipped into; unless it carries something elsewhere. */
  private toolMove(thing: Node): Move | null {
    if (thing.state.tss?.destination) return null;
    const isFor = (work: Work) => work.tool === thing.name || this.rack.firstDip(work).includes(thing);
    const work = this.jobs.map((job) => job.work).find((one) => one.tool && !one.waits?.() && isFor(one));
    return work ? this.rack.moveFor(work) : null;
  }

  override moveOf(thing: Node): Move | null {
    return this.toolMove(thing) ?? this.pointers.moveOf(thing) ?? super.moveOf(thing);
  }

  /** Tools fly to their work. */
  override showsItself(thing: Node) {
    return this.toolMove(thing) !== null;
  }

  /** Lets the colour hop that this brush needs. */
  showColour(brush: string) {
    for (const { work } of this.jobsOf(brush))
      for (const pot of this.rack.firstDip(work)) if (!isMoving(pot)) run(pot, SWELLS);
  }

  /** Shows where the colour belongs that a brush has just taken. */
  showPlaceOf(brush: string, colour: string) {
    const layers = this.jobsOf(brush).flatMap(({ work }) => layersOf(work).flatMap((name) => this.named(name)));
    for (const { parent } of layers) parent!.child('rest')?.destroy();
    for (const layer of layers) if (layer.name.includes(colour)) circle(layer);
  }

  /** The tool that is due hops, and its colour with it: me first! Or it shows what it is for. */
  override showDue(turn = 0): void {
    if (!this.guide.isPointing) this.pointers.show();
    this.showLeft();
    const isDemonstrated = turn % 2 === 1 && !this.guide.isPointing;
    const move = isDemonstrated && this.dueThings.map((thing) => this.toolMove(thing)).find(Boolean);
    if (move) {
      showMove(move);
      return;
    }
    for (const thing of this.dueThings) if (!this.pointers.things.includes(thing)) hop(thing);
  }

  /** Layers with which somebody has begun, and of which something is left. */
  protected get unfinished(): Node[] {
    const layers = this.jobs.flatMap(({ work }) => layersOf(work)).flatMap((name) => this.named(name));
    return layers.filter((layer) => !layer.state.isOver && isBegun(layer));
  }

  /** Shows a ring where most of a layer is left, if somebody has begun with it. It stays until that is done. */
  showLeft() {
    for (const layer of this.unfinished) circle(layer);
  }

  /** What would have been right shows itself, by its hand or on a disc, until it is touched. */
  override correct(wrong?: Node) {
    const due = this.dueThings.filter((thing) => thing !== wrong);
    const pointed = this.pointers.things.find((thing) => due.includes(thing));
    const right = pointed ?? due[0];
    this.right = right ?? null;
    // The right tool in a wrong place shows where it belongs.
    if (!right || pointed) return this.showDue(right ? 0 : 1);
    highlight(right, () => this.dueThings.includes(right));
    this.showLeft();
  }

  // ---- the parts

  protected bring(name: string) {
    const before = this.partsInTurn.turnTo(name);
    // Whatever is still in a hand leaves with the part to which it belongs; tools do the next one no harm.
    for (const { name, state } of [...this.view.children])
      if (this.tools[name] || state.tss?.isTakenFrom(before)) state.tss?.leaveHand();
    this.change(before, this.part);
  }

  protected change(before: Node, next: Node) {
    this.partsInTurn.slide(before, next, this.partWay);
  }
}
