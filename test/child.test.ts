// Simulates a restless child that taps and drags at random, through all screens, windows and levels.
// `SEED=7` changes the random touches, and `TOUCHES=1000000` their number.

import { expect, test } from 'vitest';
import {
  inDrawOrder,
  type Node,
  type Point,
  random,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  useLog,
  world,
} from '../src/engine';
import { OFFERS } from '../src/gameform/script/level/LevelClocks';
import { bus, type ShortVideo } from '../src/host';
import { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { FrameworkEvent } from '../src/script/framework/utils/FrameworkEvent';
import { AGREED, pass, start, testHost, turn, until } from './support/game';
import { levels, playsOf } from './support/levels';

const SEED = Number(process.env.SEED ?? 1);
const TOUCHES = Number(process.env.TOUCHES ?? 20_000);
/**
 * Number of touches before the test returns to the home screen. With the default `TOUCHES`, each level is visited three
 * times, so that the test can compare the visits.
 */
const ROUND = 65;

/** Aspect ratio of the window. */
const USUAL = 16 / 9;

const chance = (share: number) => random() < share;
const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)]!;

/** Returns all visible nodes that listen to touches, from back to front. */
function touchable(node: Node = world.scene, found: Node[] = []) {
  if ([TOUCH_START, TOUCH_MOVE, TOUCH_END].some((type) => node.hears(type))) found.push(node);
  for (const child of inDrawOrder(node.children)) if (child.active) touchable(child, found);
  return found;
}

/** Returns a random point, usually on a node that listens to touches. Rarely chooses the home button. */
function somewhere(): Point {
  const { width, height } = world.view;
  const things = touchable().filter(({ name }) => name !== 'btnHome' || chance(0.05));
  if (!things.length || chance(0.2)) return { x: random() * width, y: random() * height };
  const thing = pick(things);
  const { left, right, bottom, top } = thing.box();
  return thing.toWorld({ x: left + random() * (right - left), y: bottom + random() * (top - bottom) });
}

let fingers = 0;

async function touch() {
  const id = ++fingers;
  world.fingers.start(id, somewhere());
  pass(0.03);
  for (let moves = chance(0.5) ? 0 : random() * 6; moves > 0; moves--) {
    world.fingers.move(id, somewhere());
    pass(0.03);
  }
  // Sometimes a finger is never lifted, or a phone call cancels all touches.
  if (chance(0.02)) return;
  if (chance(0.02)) world.fingers.cancelAll();
  else world.fingers.end(id);
  if (chance(0.3)) await turn();
  if (chance(0.1)) pass(random() * 2);
  if (chance(0.005)) pass(100);
  if (chance(0.01)) offer();
  // Sometimes the phone is rotated or the window is resized.
  if (chance(0.004)) world.resize(pick([4 / 3, USUAL, 2.17, 2.4]));
}

function offer() {
  const form = Lite.ui.getUIForm('gameForm');
  const nothing = () => {};
  if (form) Lite.entity.showEntity(pick(OFFERS), form.node, { closeCb: nothing, cbClose: nothing, cbLook: nothing });
}

/** A short-video host whose services and videos succeed or fail at random. */
function moodyHost() {
  const answer = ({ success, fail }: { success?(result: never): void; fail?(error: object): void }) =>
    chance(0.5) ? success?.({ status: { exist: 0 } } as never) : fail?.({ errMsg: 'no' });
  const shortVideo: ShortVideo = {
    getGameRecorderManager: () => null,
    shareAppMessage: answer,
    openAwemeUserProfile: answer,
    showFavoriteGuide: answer,
    addShortcut: answer,
    checkShortcut: answer,
  };
  return testHost(AGREED, {
    platform: 'tt',
    shortVideo,
    loadRemote: async () => ({ isOpen: true, isShowNextBtn: true, isOpenAllLevelLock: true, isOpenRespawn: true }),
    showVideo: async () => pick(['finished', 'closed', 'failed'] as const),
  });
}

/** The topmost button that closes a window or leaves a level. */
const wayOut = () => touchable().findLast(({ name }) => name === 'btnClose' || name === 'btnHome');

function press(button: Node) {
  world.fingers.start(0, button.toWorld());
  pass(0.05);
  world.fingers.end(0);
}

/** Goes back to the home screen by pressing the buttons that a player would press. */
async function goHome() {
  world.resize(USUAL);
  world.fingers.cancelAll();
  for (let tries = 0; tries < 60; tries++) {
    const button = wayOut();
    if (!button && !Lite.myGame.map && Lite.ui.getUIForm('homeForm') && !Lite.ui.hasUIForm('transitionForm')) return;
    if (button) press(button);
    pass(0.5);
    await turn();
  }
  throw new Error(`no way home from ${wayOut()?.path}`);
}

/** Returns a count of everything that exists on the home screen while the music plays. */
async function atRest() {
  // The child may have dragged the volume slider to 0.
  if (Lite.audio.isMute || !Lite.audio.volumeMusic) press(world.scene.find('btnMusic')!);
  for (let i = 0; i < 8; i++) await turn();
  pass(8);
  // Use the lowest number of tasks, because additional tasks run while the cat talks.
  let tasks = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 100; i++) {
    pass(0.1);
    tasks = Math.min(tasks, world.census().tasks);
  }
  return { ...world.census(), tasks, heard: bus.count, playing: Lite.audio.playing };
}

test('random touches cause no errors, dead ends or leaks', { timeout: TOUCHES * 10 }, async () => {
  const faults: string[] = [];
  await start(moodyHost(), SEED);
  useLog({
    error(...what) {
      faults.push(what.map((part) => (part instanceof Error ? part.stack : part)).join(' '));
    },
    warn() {},
    info() {},
  });
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');

  /** What exists at the start of each level, and on the home screen. */
  const known = new Map<string, object>();
  const cycle = levels.length + 2;
  for (let round = 0; round * ROUND < TOUCHES; round++) {
    const compare = (place: string, living: object) => {
      // During the first rounds, the game still creates objects that it keeps.
      if (round < cycle) return;
      if (!known.has(place)) known.set(place, living);
      expect(living, `${place} in round ${round}`).toEqual(known.get(place));
    };
    // Compare only rounds in which the cat is in the same state. A working cat tool adds a timer. While the cat is
    // happy, levels have no countdown.
    const gift = () => {
      if (Lite.data.runningCatTool() !== null) return ', a gift at work';
      return Lite.data.getIsCatMoodMax() ? ', a happy cat' : '';
    };
    const next = levels[round % cycle];
    if (next) {
      bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, next);
      await until(() => Lite.myGame.map, `level ${next}`);
      pass(1.5);
      const { nodes, listeners } = world.census();
      compare(`level ${next}${gift()}`, { nodes, listeners, heard: bus.count });
      // Sometimes the level is solved before the child touches it.
      if (chance(0.3)) await (await playsOf(next)).win(new Hand());
    }
    for (let i = 0; i < ROUND; i++) await touch();
    await goHome();
    const before = gift();
    const atHome = await atRest();
    if (gift() === before) compare(`the home screen${before}`, atHome);
    expect(faults, `round ${round}`).toEqual([]);
  }
});
