// Small levels for single tests: plain items and places. They are played by touches in the real game.

import { clock, Node, type NodeProps, WHITE, world } from '../../src/engine';
import { levelMap } from '../../src/gameform/script/level/levelMap';
import { levelParts, levelRoot } from '../../src/gameform/script/level/scene';
import { bus, type Payloads } from '../../src/host';
import { Hand } from '../../src/play/hand';
import { BundleMgr } from '../../src/script/framework/BundleMgr';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, settle, start, type TestHost, testHost, until } from '../support/game';

/** Creates an item or a place, 100 by 100 units in size. */
export const thing = (name: string, x = 0, y = 0, more: NodeProps = {}) =>
  new Node(name, { x, y, width: 100, height: 100, ...more });

type Contents = Parameters<typeof levelParts>[1];

/** Returns a function that builds a level's scene. `binds` sets further fields of the map. */
export const scene =
  (contents: Contents, Rules: new () => levelMap = levelMap, binds: object = {}) =>
  () => {
    const parts = levelParts(WHITE, contents);
    return levelRoot(1, parts).with(Rules, { ...parts, ...binds });
  };

/** Numbers of levels, named after what is special about them in the level table. */
export const PLAIN = 1;
export const AFTER_PLAIN = 6;
export const FORGIVES_ONE = 8;
export const NO_COUNTDOWN = 21;

/** Seconds until a level has slid in. */
const INTRO = 1.2;

/** Starts the game and opens this scene as the level with this number. */
export async function open<Map extends levelMap>(build: () => Node, level = PLAIN, host: TestHost = testHost(AGREED)) {
  await start(host);
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  await settle();
  return { host, ...(await enterScene<Map>(build, level)) };
}

/** Replaces the bundle of a level with this scene. */
export function provide(build: () => Node, level: number) {
  for (const bundle of [`script${level}`, `level${level}`]) {
    BundleMgr.bundleLoadCache[bundle] = { loaded: true, callback: [] };
  }
  Lite.entity.addPrefab(`level${level}`, build);
  Lite.data.setLevelIsOpen(level, true);
}

/** Enters the level from the home screen. */
export async function enterScene<Map extends levelMap>(build: () => Node, level = PLAIN) {
  provide(build, level);
  bus.sendEventImmediately('GAME_STATE_START', level);
  await until(() => Lite.myGame.map, 'the level');
  const hand = new Hand<Map>();
  hand.wait(INTRO);
  await settle();
  return { hand, map: hand.map };
}

/** Records all sounds and these events from now on, with their time. */
export function listen(...events: (keyof Payloads)[]) {
  const from = clock.play;
  const heard: [seconds: number, what: string, payload?: unknown][] = [];
  const now = () => Math.round((clock.play - from) * 10) / 10;
  for (const name of events) bus.addListener(name, heard, (payload) => void heard.push([now(), name, payload]));
  const { audio } = Lite;
  const play = audio.playAudio.bind(audio);
  audio.playAudio = (name, ...more) => {
    heard.push([now(), name]);
    return play(name, ...more);
  };
  return heard;
}

let fingers = 1000;

/** Puts a finger on a node and keeps it there. */
export function press(node: Node) {
  const id = ++fingers;
  const { view } = Lite.myGame.map!;
  const hand = new Hand();
  world.fingers.start(id, node.toWorld());
  return {
    /** Moves the finger to a position in the level, measured from the middle of its view. */
    to(x: number, y: number) {
      world.fingers.move(id, view.toWorld({ x, y }));
      hand.wait(0.05);
      return this;
    },
    up(wait = 0.5) {
      world.fingers.end(id);
      hand.wait(wait);
    },
  };
}
