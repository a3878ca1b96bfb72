// A monkey test: taps everything that reacts to touches, with one or two fingers, quickly or slowly. Meanwhile
// downloads are slow or fail, videos come late, and the game is interrupted. The monkey does not play levels: the test
// ends them. Now and then the monkey rests, and the test checks that the game still works.
// `SEED=7 RUNS=1 SHORT=1 npx vitest run test/navigation.test.ts` plays one run. If this causes a fault, the test looks
// for the shortest series of steps that causes the same fault. `RUNS=300` takes about ten minutes.

import { expect, test } from 'vitest';
import { addBundle } from '../src/bundles';
import { dice, type Node, type Point, seedRandom, TOUCH_END, TOUCH_START, world } from '../src/engine';
import { bus, type Host, type ShortVideo, type VideoOutcome } from '../src/host';
import { Hand } from '../src/play/hand';
import { BundleMgr } from '../src/script/framework/BundleMgr';
import type { EntityName } from '../src/script/framework/entity/EntityLogic';
import { EntityLogic } from '../src/script/framework/entity/EntityLogic';
import { Lite } from '../src/script/framework/Lite';
import { FMJava } from '../src/script/platform/android/FMJava';
import { LevelCfg } from '../src/sheets/vo/LevelCfg';
import templates from '../src/templates/bundle';
import { Bundles } from '../src/templates/framework/Bundles';
import { samples } from '../src/templates/samples';
import { AGREED, EXPECTED, network, sleep, start, takeFaults, testHost, turn } from './support/game';
import { enter, levels, playsOf } from './support/levels';

const FIRST = Number(process.env.SEED ?? 1);
const RUNS = Number(process.env.RUNS ?? 4);
const TOUCHES = Number(process.env.TOUCHES ?? 1000);
/** Levels with special features, such as their own result screen, clock or music. */
const UNUSUAL = [13, 17, 21, 26, 31, 34, 46, 47, 73, 77];
/** Number of touches between two calls of `rest`, which checks the game. */
const REST = 200;
const FRAME = 1 / 30;
const DAY = 86_400;

// ---- the steps of a run

type Step =
  | { tap: Point[]; on: string[]; pause: number }
  | { drag: [from: Point, to: Point]; pause: number }
  /** The page is hidden for this many seconds, as during a call. */
  | { away: number }
  /** The clock of the device is changed by this many seconds. */
  | { clock: number }
  | { power: number }
  | { wait: number }
  | { end: 'win' | 'loss' | 'mistake' | 'time' }
  | 'rest';

// ---- the environment of the game

/** Returns a random number that depends only on the arguments, so that it stays the same when a step is left out. */
function chance(seed: number, what: string) {
  let mixed = seed * 2_654_435_761;
  for (const letter of what) mixed = Math.imul(mixed ^ letter.charCodeAt(0), 16_777_619);
  return dice(mixed)();
}

class Surroundings {
  /** While true, downloads and videos take no time and never fail. */
  isQuick = true;
  /** Whether a video covers the game. */
  isHeld = false;
  private time = 0;
  private waiting: { at: number; come: () => void }[] = [];
  private readonly asked = new Map<string, number>();
  private readonly sheets = new Map<string, Promise<void>>();

  constructor(readonly seed: number) {}

  get isCalm() {
    return !this.waiting.length && !this.isHeld;
  }

  private chance(what: string) {
    const count = (this.asked.get(what) ?? 0) + 1;
    this.asked.set(what, count);
    return chance(this.seed, `${what} ${count}`);
  }

  private after(seconds: number) {
    return new Promise<void>((come) => void this.waiting.push({ at: this.time + seconds, come }));
  }

  /** Simulates the download of a picture sheet that the game does not have yet. */
  readonly bring = (sheet: string) => {
    const known = this.sheets.get(sheet);
    if (known) return known;
    const coming = this.fetch(sheet);
    this.sheets.set(sheet, coming);
    coming.catch(() => this.sheets.delete(sheet));
    return coming;
  };

  readonly drop = (sheet: string) => void this.sheets.delete(sheet);

  private async fetch(sheet: string) {
    if (this.isQuick) return;
    await this.after(this.chance(sheet) ** 2 * 5);
    if (!this.isQuick && this.chance(`${sheet} fails`) < 0.07) throw EXPECTED;
  }

  /** During the video, nothing else can be touched. */
  async showVideo(): Promise<VideoOutcome> {
    if (this.isQuick) return 'finished';
    this.isHeld = true;
    world.fingers.cancelAll();
    await this.after(this.chance('video') * 5);
    this.isHeld = false;
    const luck = this.chance('outcome');
    return luck < 0.7 ? 'finished' : luck < 0.85 ? 'closed' : 'failed';
  }

  /** In the Android app, the game goes on until the video begins. */
  async showFilm() {
    if (!this.isQuick) await this.after(this.chance('film') * 5);
    const outcome = await this.showVideo();
    if (outcome === 'finished') FMJava.listener_Video_finish();
    else if (outcome === 'failed') FMJava.listener_Video_Error();
    FMJava.listener_Video_Close();
  }

  /** Lets time pass. The game stands still while it is hidden, or covered by a video. */
  async pass(seconds: number, isHidden = false) {
    for (let left = seconds; left > 1e-9; left -= FRAME) {
      this.time += FRAME;
      const come = this.waiting.filter(({ at }) => at <= this.time);
      this.waiting = this.waiting.filter(({ at }) => at > this.time);
      for (const one of come) one.come();
      if (come.length) await turn();
      if (isHidden || this.isHeld) sleep(FRAME);
      else world.step(FRAME);
      await turn();
    }
  }
}

/** Returns the switch file of the short-video host. If the seed is odd, VIP levels have to be unlocked with videos. */
const switches = (seed: number) => ({
  isOpenType2: seed % 2,
  isShowNextBtn: 1,
  isOpenAllLevelLock: 1,
  isOpen: 1,
  isOpenRespawn: 1,
});

/** Returns a plain browser, the short-video host or the Android app, depending on the seed. */
function hostFor(around: Surroundings): Partial<Host> {
  const showVideo = () => around.showVideo();
  if (around.seed % 3 === 1) return { showVideo };
  if (around.seed % 3 === 2)
    return {
      platform: 'android',
      androidApp: { call: (what) => void (what === 'showRewardedVideoAd' && around.showFilm()) },
    };
  let stopped = (_: { videoPath: string }) => {};
  const recorder = {
    onStart() {},
    onStop: (run: typeof stopped) => void (stopped = run),
    start() {},
    stop: () => stopped({ videoPath: 'film' }),
    pause() {},
    resume() {},
  };
  const grant = ({ success }: { success?: (result: never) => void }) =>
    success?.({ isFavorited: true, status: { exist: 0 } } as never);
  const shortVideo = {
    getGameRecorderManager: () => recorder,
    shareAppMessage: grant,
    openAwemeUserProfile: grant,
    showFavoriteGuide: grant,
    addShortcut: grant,
    checkShortcut: grant,
  };
  return {
    showVideo,
    platform: 'tt',
    shortVideo: shortVideo as unknown as ShortVideo,
    loadRemote: async () => switches(around.seed),
  };
}

// ---- the state of the game

/** Number of listeners on the bus while only the home screen is open. */
const LISTENERS = 12;
/** Nodes that the monkey rarely taps, so that it spends more time on the others. */
const DULL =
  /^(shade|shield|transitionForm|catHouse|endForm|btnAddCountdownTime|starNode|[1-9]|soundSlide|musicSlide)$/;
const SCREENS = ['homeForm', 'gameForm', 'endForm', 'catHouse', 'transitionForm'];
const screens = () =>
  Lite.ui.canvas.children.filter(({ active, name }) => active && SCREENS.includes(name)).map(({ name }) => name);

const middleOf = (node: Node) => {
  const { left, right, bottom, top } = node.box();
  return node.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 });
};

const isInWindow = ({ x, y }: Point) => x > 0 && y > 0 && x < world.view.width && y < world.view.height;

/** Whether a touch in the middle of the node reaches it or one of its descendants. */
function isOpen(node: Node) {
  const middle = middleOf(node);
  let hit = isInWindow(middle) ? world.fingers.reach(middle) : null;
  while (hit && hit !== node) hit = hit.parent;
  return hit === node;
}

/** Returns all nodes that react to touches now. Of a level, includes only its result (`gameEndLayer`). */
function buttons(): Node[] {
  const found: Node[] = [];
  const map = Lite?.myGame?.map?.node;
  const search = (node: Node) => {
    if (!node.activeInHierarchy) return;
    if ((node.hears(TOUCH_START) || node.hears(TOUCH_END)) && isInWindow(middleOf(node))) found.push(node);
    const below = node === map ? [node.find('gameEndLayer')] : node.children;
    for (const child of below) if (child) search(child);
  };
  search(world.scene);
  return found.filter(isOpen);
}

const find = (path: string): Node | undefined => new Hand().findAll(path).findLast(isOpen);

/** Wins or loses the current level, makes a mistake in it, or lets its time run out. */
function end(how: 'win' | 'loss' | 'mistake' | 'time') {
  const map = Lite.myGame.map;
  // A player could not end the level before it has started, or while a window is open.
  if (!map || !find('gameForm/btnNode/btnHome') || Lite.myGame.isGameOver || map.isWon) return;
  if (how === 'mistake') return bus.sendEventImmediately('ERROR_GAME_OVER', null);
  if (how === 'time') return void (map.countdownNum = Math.min(map.countdownNum, 1));
  if (how === 'loss') return map.lose();
  map.endNow();
}

// ---- a run

class Run {
  readonly around: Surroundings;
  readonly steps: Step[] = [];
  private readonly chance: () => number;
  private fingers = 0;
  private paid = 0;
  private begun = 0;
  private before?: ReturnType<typeof possessions>;

  constructor(readonly seed: number) {
    this.around = new Surroundings(seed);
    this.chance = dice(seed);
  }

  async begin() {
    const { seed, around } = this;
    Object.assign(network, { bring: around.bring, drop: around.drop });
    const isNew = seed % 5 === 0;
    await start(testHost(isNew ? {} : AGREED, hostFor(around)), seed);
    seedRandom(seed);
    const { data, entity } = Lite;
    const { subPower } = data;
    data.subPower = (count) => {
      this.paid += count;
      subPower.call(data, count);
    };
    const { showEntity } = entity;
    entity.showEntity = ((name: EntityName, ...rest: [Node, never]) => {
      if (/^level\d+$/.test(name)) this.begun++;
      return showEntity.call(entity, name, ...rest);
    }) as typeof showEntity;
    // For some players, only the levels in `UNUSUAL` are open.
    if (seed % 4 === 0)
      for (const { ID } of LevelCfg.getAll())
        if (UNUSUAL.includes(ID)) data.lockUserLevel(ID, true);
        else data.setLevelIsOpen(ID, false);
    // For some players, all levels are open. Some of them also have tools for the cat.
    if (seed % 2) data.setOpenAllLevelVideoTime();
    if (seed % 4 === 3) for (const id of [10001, 10002]) data.addCatTools(id);
    around.isQuick = false;
  }

  // ---- choosing the next step

  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.chance() * list.length)]!;
  }

  next(): Step {
    const luck = this.chance();
    if (Lite.myGame?.map && this.chance() < 0.15) return { end: this.pick(['win', 'win', 'loss', 'mistake', 'time']) };
    if (luck < 0.04) return { away: this.pick([0.2, 2, 30]) };
    if (luck < 0.045) return { clock: this.pick([DAY / 3, DAY, -DAY, -3600]) };
    if (luck < 0.055) return { power: this.pick([0, 1, 3, 3, 3]) };
    const pause = this.chance() < 0.5 ? 0 : this.chance() ** 2 * 3;
    const open = buttons().filter(({ name }) => !DULL.test(name) || this.chance() < 0.1);
    if (luck < 0.09 || !open.length) {
      const [from, to] = [0, 1].map(() => ({ x: this.chance() * world.view.width, y: 375 })) as [Point, Point];
      return { drag: [from, to], pause };
    }
    const nodes = [this.pick(open)];
    if (this.chance() < 0.2) nodes.push(this.pick(open));
    return { tap: nodes.map(middleOf), on: nodes.map(({ name }) => name), pause };
  }

  // ---- doing a step

  /** Does a step and returns the faults that it has caused. */
  async do(step: Step): Promise<string[]> {
    this.steps.push(step);
    if (step === 'rest') return this.rest();
    if ('tap' in step) await this.tap(step.tap, step.on);
    else if ('drag' in step) await this.drag(...step.drag);
    else if ('away' in step) {
      world.fingers.cancelAll();
      await this.around.pass(step.away, true);
    } else if ('clock' in step) sleep(step.clock);
    else if ('power' in step) this.around.isCalm && Lite.data.setPower(step.power);
    else if ('wait' in step) await this.around.pass(step.wait);
    else if (!this.around.isHeld) end(step.end);
    await this.around.pass('pause' in step ? step.pause : 0);
    return [...takeFaults(), ...this.losses()];
  }

  private async tap(points: Point[], names: string[]) {
    const down = points.flatMap((point, i) => {
      if (this.around.isHeld || world.fingers.reach(point)?.name !== names[i]) return [];
      const id = ++this.fingers;
      world.fingers.start(id, point);
      return id;
    });
    await this.around.pass(FRAME);
    for (const id of down) world.fingers.end(id);
    await this.around.pass(FRAME);
  }

  private async drag(from: Point, to: Point) {
    if (this.around.isHeld) return;
    const id = ++this.fingers;
    world.fingers.start(id, from);
    for (let i = 1; i <= 5; i++) {
      world.fingers.move(id, { x: from.x + ((to.x - from.x) * i) / 5, y: to.y });
      await this.around.pass(FRAME);
    }
    world.fingers.end(id);
  }

  // ---- checks

  /** Returns an error for each possession that the player has lost without using it, and for negative energy. */
  private losses(): string[] {
    const { before } = this;
    const now = possessions();
    this.before = now;
    if (!before) return [];
    const less = Object.keys(before).filter((key) => (now[key] ?? 0) < before[key]!);
    const isUsed = (key: string) =>
      key.startsWith('tool') && now[key.replace('tool', 'time')]! > (before[key.replace('tool', 'time')] ?? 0);
    const lost = less.filter((key) => !key.startsWith('time') && !isUsed(key));
    const power = Lite.data.getPower() < 0 ? ['negative energy'] : [];
    return [...power, ...lost.map((key) => `lost: ${key} from ${before[key]} to ${now[key]}`)];
  }

  /** Waits until no download or video is pending. */
  private async calm(seconds = 1) {
    const { around } = this;
    let tries = 0;
    do await around.pass(seconds);
    while (!around.isCalm && ++tries < 60);
    if (tries === 60) throw new Error('a download or video never ends');
  }

  /**
   * Waits until everything has come to rest. Then checks the current screen, the way home, the home screen, and the way
   * from there through a level. Returns the faults.
   */
  async rest(): Promise<string[]> {
    const { around } = this;
    await this.calm(12);
    around.isQuick = true;
    const wrong = [...takeFaults(), ...this.losses()];
    const shown = screens().join();
    if (Lite.ui && !['homeForm', 'catHouse', 'gameForm', 'gameForm,endForm'].includes(shown))
      wrong.push(`screens: ${shown}`);
    if (!wrong.length) wrong.push(...(await this.goHome()));
    if (!wrong.length) wrong.push(...this.atHome());
    if (!wrong.length) wrong.push(...(await this.playOn()));
    wrong.push(...takeFaults(), ...this.losses());
    around.isQuick = false;
    return wrong;
  }

  private async touch(node: Node) {
    await this.tap([middleOf(node)], [world.fingers.reach(middleOf(node))!.name]);
    await this.calm(1.5);
  }

  /** Taps visible buttons until the home screen is open. Returns an error message if that fails. */
  private async goHome(): Promise<string[]> {
    const way: string[] = [];
    for (let tries = 0; tries < 25; tries++) {
      const close = ['privacyAgreement/btnClose', 'btn_agree', 'btnClose', 'btnClose1'].map(find).find(Boolean);
      if (!close && screens().join() === 'homeForm' && find('btnPlayGame')) return [];
      const button = close ?? find('btnHome');
      way.push(button?.path ?? 'no button to tap');
      if (button) await this.touch(button);
      else await this.calm(2);
    }
    const { gameStarted, isGameOver, map, gameLevel } = Lite.myGame;
    return [
      `no way home: ${screens()} ${way.at(-1)} ${JSON.stringify({ gameStarted, isGameOver, map: map?.poolName, gameLevel })}`,
    ];
  }

  private atHome(): string[] {
    const { myGame, entity, audio } = Lite;
    const wrong: string[] = [];
    if (myGame.gameStarted || myGame.map) wrong.push(`a level is still ${myGame.gameStarted ? 'running' : 'loaded'}`);
    const { entityLogics } = entity as unknown as { entityLogics: EntityLogic[] };
    const left = entityLogics.filter(({ node, poolName }) => !node.activeInHierarchy || /^level\d/.test(poolName));
    if (left.length) wrong.push(`entities left behind: ${left.map(({ poolName }) => poolName)}`);
    const { music } = audio as unknown as { music: { name: string } | null };
    if (!audio.isMute && music?.name !== 'bgm') wrong.push(`music at home: ${music?.name}`);
    const { sounds } = audio as unknown as { sounds: Map<number, { name: string; loop: boolean }> };
    const loops = [...sounds.values()].filter(({ loop }) => loop).map(({ name }) => name);
    if (loops.length) wrong.push(`endless sounds at home: ${loops}`);
    if (this.paid !== this.begun) wrong.push(`${this.paid} energy for ${this.begun} levels`);
    if (bus.count !== LISTENERS) wrong.push(`${bus.count} listeners on the bus`);
    return wrong;
  }

  /** Returns the button for the next level, on the result of the level that was just won. */
  private async result(): Promise<Node | undefined> {
    for (let tries = 0; tries < 20; tries++) {
      const next = buttons().find(({ name, path }) => name === 'btnNext' && /endForm|gameEndLayer/.test(path));
      if (next) return next;
      const share = find('btnShare') && find('btnClose');
      if (share) await this.touch(share);
      else await this.calm(1);
    }
    return undefined;
  }

  /** Starts a level from the list, wins it, and goes on to the next one. */
  private async playOn(): Promise<string[]> {
    Lite.data.setPower(3);
    const category = find(`btnLevel/${this.seed % 4 ? 1 + (this.steps.length % 4) : 3}`);
    if (!category) return ['no category can be tapped'];
    await this.touch(category);
    await this.calm(1.5);
    const items = new Hand().findAll('levelSelectItem').filter(isOpen);
    const item = items.find((one) =>
      Lite.data.getLevelIsLock((one.getComponent(EntityLogic)!.LogicData as { ID: number }).ID),
    );
    if (!item) return ['no level can be tapped'];
    await this.touch(item);
    await this.calm(1);
    const { gameLevel, map } = Lite.myGame;
    if (!map || screens().join() !== 'gameForm') return [`no level has started: ${screens()}`];
    await this.calm(3);
    if (levels.includes(gameLevel) && this.steps.length % 3 === 0) await (await playsOf(gameLevel)).win(new Hand());
    else end('win');
    const next = await this.result();
    if (!next) return [`level ${gameLevel} has no result: ${screens()}`];
    await this.touch(next);
    await this.calm(4);
    const hasNext = Lite.data.getNextLevel(gameLevel);
    if (hasNext && (Lite.myGame.gameLevel !== hasNext || !Lite.myGame.map))
      return [`no level follows level ${gameLevel}: ${screens()}`];
    return this.goHome();
  }
}

/** Kinds of faults that earlier runs have found. The test does not look for their shortest steps again. */
const told = new Set<string>();

/** Returns everything that the player owns, with its amount. */
function possessions(): Record<string, number> {
  if (!Lite?.data) return {};
  const { data } = Lite;
  const all: Record<string, number> = {};
  for (const [id, { star = 0, isLock }] of Object.entries(data.getUserLevel())) {
    all[`stars of ${id}`] = star;
    all[`level ${id}`] = Number(isLock);
  }
  for (const [id, { isOpen }] of Object.entries(data.getCatData())) all[`goods ${id}`] = Number(isOpen);
  for (const [id, { videoNum }] of Object.entries(data.getCatStone())) all[`style ${id}`] = videoNum;
  for (const [id, count] of Object.entries(data.getCatTools())) all[`tool ${id}`] = count;
  for (const [id, count] of Object.entries(data.getCatToolsTime())) all[`time ${id}`] = count;
  return all;
}

/** Repeats these steps. Returns the first faults. */
async function replay(seed: number, steps: readonly Step[]) {
  const run = new Run(seed);
  await run.begin();
  for (const step of steps) {
    const wrong = await run.do(step);
    if (wrong.length) return wrong;
  }
  return [];
}

const kind = ([fault = '']: string[]) => fault.split('\n')[0]!.replace(/\d+/g, '#').slice(0, 60);

const lasts = (step: Step) =>
  step === 'rest' ? 0 : 'pause' in step ? step.pause + ('tap' in step ? 2 : 5) * FRAME : 'wait' in step ? step.wait : 0;

/** Returns fewer steps that cause the same kind of fault. Tries to replace steps with waiting, then to remove them. */
async function shorten(seed: number, steps: Step[], wrong: string[]) {
  const wanted = kind(wrong);
  const isSame = async (fewer: Step[]) => kind(await replay(seed, fewer)) === wanted;
  const rested = steps.lastIndexOf('rest', -2) + 1;
  if (await isSame(steps.slice(rested))) steps = steps.slice(rested);
  for (const replace of [
    (part: Step[]): Step[] => [{ wait: part.reduce((sum, step) => sum + lasts(step), 0) }],
    () => [],
  ]) {
    for (let size = steps.length >> 1; size >= 1; size = size === 1 ? 0 : size >> 1) {
      for (let at = 0; at < steps.length; ) {
        const part = steps.slice(at, at + size);
        const isWait = part.every((step) => step !== 'rest' && 'wait' in step);
        const put = replace(part);
        const fewer = [...steps.slice(0, at), ...put, ...steps.slice(at + size)];
        if (!(isWait && put.length && size === 1) && (await isSame(fewer))) {
          steps = fewer;
          at += put.length;
        } else at += size;
      }
    }
  }
  return steps;
}

const tell = (step: Step) =>
  JSON.stringify(step, (_, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value));

test.for(Array.from({ length: RUNS }, (_, i) => FIRST + i))(
  'random taps cause no faults with seed %i',
  { timeout: 3_600_000 },
  async (seed) => {
    const run = new Run(seed);
    await run.begin();
    let wrong: string[] = [];
    for (let touch = 1; touch <= TOUCHES && !wrong.length; touch++) {
      wrong = await run.do(run.next());
      if (!wrong.length && touch % REST === 0) wrong = await run.do('rest');
    }
    if (!wrong.length) return;
    const steps =
      process.env.SHORT && !told.has(kind(wrong)) ? await shorten(seed, run.steps, wrong) : run.steps.slice(-6);
    told.add(kind(wrong));
    takeFaults();
    expect.fail(
      `${wrong.join('\n')}\nafter ${run.steps.length} steps. The last ones, or the shortest that cause the same:\n${steps.map(tell).join('\n')}`,
    );
  },
);

/** This game does not use the template screens, but their buttons must not cause errors. */
const TEMPLATES = [
  'boxForm',
  'finishForm',
  'nativeForm',
  'totalForm',
  'endBase',
  'gameBase',
  'tryBase',
  'PolicyPopup',
] as const;

test.for(TEMPLATES)('random taps cause no faults on the template screen %s', { timeout: 600_000 }, async (name) => {
  for (const bundle of [Bundles.boxform, Bundles.nativeform]) addBundle(bundle, async () => ({ default: templates }));
  const run = new Run(1);
  await run.begin();
  await run.around.pass(5);
  for (let touch = 0; touch < TOUCHES; touch++) {
    if (!Lite.ui.hasUIForm(name)) {
      // Each `totalForm` opens another `endForm`. Close the old one, because many open forms slow the test down.
      if (name === 'totalForm') Lite.ui.hideUIForm('endForm');
      Lite.ui.pushUIForm(name, samples[name] ?? {}, null, Bundles.boxform);
    }
    const wrong = await run.do(run.next());
    if (wrong.length)
      expect.fail(`${wrong.join('\n')}\nafter these steps:\n${run.steps.slice(-5).map(tell).join('\n')}`);
  }
});

// ---- faults that the monkey has found, in their shortest form

/** Enters a quiz, with the next level unlocked and loaded. */
async function quiz(more: Partial<Host> = {}) {
  Object.assign(network, { bring: async () => {}, drop: () => {} });
  await enter(17, 1, testHost(AGREED, more));
  const next = Lite.data.getNextLevel(17)!;
  Lite.data.lockUserLevel(next, true);
  await new Promise((go) => BundleMgr.loadRemoteLevelBundle(next, { done: go, overlay: false }));
  await pass(6);
  const hand = new Hand();
  const game = Lite.ui.getUIForm('gameForm')!.node;
  const quiz = Lite.myGame.map!;
  const win = () => quiz.endNow();
  return { hand, game, next, win };
}

async function pass(seconds: number) {
  for (let left = seconds; left > 0; left -= FRAME) {
    world.step(FRAME);
    await turn();
  }
}

test('touching "home" and "next" together on the result of a quiz leads home', async () => {
  const { hand, win } = await quiz();
  win();
  await pass(2);
  const buttons = ['btnHome', 'btnNext'].map((name) => middleOf(hand.find(name)));
  for (const [id, at] of buttons.entries()) world.fingers.start(id, at);
  for (const id of buttons.keys()) world.fingers.end(id);
  await pass(4);
  expect([screens(), Lite.myGame.gameStarted]).toEqual([['homeForm'], false]);
});

test('a quiz that is won while the next level opens does not disturb that level', async () => {
  const { hand, game, next, win } = await quiz();
  const skip = game.find('btnNode')!.find('btnNext')!;
  skip.active = true;
  skip.child('video')!.active = false;
  hand.tap(skip);
  await pass(0.3);
  win();
  await pass(6);
  expect(Lite.myGame.map?.poolName).toBe(`level${next}`);
  Lite.myGame.map!.onGameOver(true);
  await pass(8);
  expect(screens()).toEqual(['gameForm', 'endForm']);
});

test.each(['quiz', 'level'])(
  'a video that ends after the player has left the result of a %s still unlocks the next level',
  async (kind) => {
    const { hand, next, win } = await quiz({ platform: 'android', androidApp: { call() {} } });
    if (kind === 'quiz') win();
    else Lite.myGame.map!.onGameOver(true);
    await pass(8);
    Lite.data.getUserLevel()[next]!.isLock = false;
    const result = kind === 'quiz' ? Lite.ui.canvas.find('gameEndLayer')! : Lite.ui.getUIForm('endForm')!.node;
    result.find('btnNext')!.find('imgVideo')!.active = true;
    hand.tap(result.find('btnNext')!);
    hand.tap(result.find('btnHome')!);
    await pass(4);
    FMJava.listener_Video_finish();
    await pass(4);
    expect([screens(), Lite.data.getLevelIsLock(next)]).toEqual([['homeForm'], true]);
  },
);

test('the hint does not appear if its video ends after the level', async () => {
  const { hand, win } = await quiz({ platform: 'android', androidApp: { call() {} } });
  hand.tap('btnTips');
  win();
  await pass(2);
  hand.tap('btnHome');
  await pass(3);
  FMJava.listener_Video_finish();
  expect(Lite.entity.getAllEntity('tipsNode')).toEqual([]);
});
