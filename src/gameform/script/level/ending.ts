// How a level ends: a win is heard and reported after a while; a loss sweeps the things off the screen first.
// A level names only what differs.

import { by, type Node, run, wait, world } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { Effects } from '../effects';
import { hopInAWave, strewConfetti } from './joy';
import type { Level } from './Level';
import { cheerOn, comeAndSee } from './onlookers';
import { READING_SECONDS, showReason } from './reason';

export interface Ending {
  /** At once, or one after the other with `winGap` between them. */
  winSounds: string[];
  winGap?: number;
  /** Seconds until a win is reported. */
  winWait: number;
  /** The win is reported behind the closed curtain. */
  winCurtain?: boolean;
  /** The effect of a win: an entity, shown on the map at its middle or elsewhere. */
  effect?: { name: keyof Effects; x?: number; y?: number; scale?: number };
  /** What has been put away hops in a wave. */
  hops: boolean;
  /** Of that, what others stand on or hang from: it stays. */
  isFixed?: (thing: Node) => boolean;
  /** Confetti, and a glitter at its end. */
  confetti: boolean;
  /** Where our cat comes up to see the result, from the middle to the right. Only for levels without a cat. */
  visitor?: number;
  /** When five seconds are left the cat calls. */
  calls: boolean;
  /** Seconds before a loss sweeps anything: first one sees who suffers from it. */
  mourns?: number;
  /** How far the things slide beyond the window's width. */
  extra: number;
  /** They slide to the left instead of to the right. */
  toLeft: boolean;
  slides: (map: Level) => (Node | null | undefined)[];
  /** The loss is reported behind the closed curtain; without it after `lossWait` seconds. */
  curtain: boolean;
  lossWait: number;
}

/** The layers of things, and whatever was taken out of them to lie about. */
const layers = ({ view, showItemNode, dropItemNode }: Level) => [
  showItemNode,
  dropItemNode,
  ...view.children.filter(({ state }) => state.tss),
];

export const PLAIN_ENDING: Ending = {
  winSounds: ['收纳成功'],
  winWait: 3,
  hops: true,
  confetti: true,
  calls: true,
  extra: 200,
  toLeft: false,
  slides: layers,
  curtain: false,
  lossWait: 1.5,
};

/** A curtain falls over a loss: most levels end like this. */
export const CURTAIN_ENDING: Ending = { ...PLAIN_ENDING, extra: 0, curtain: true };

/** The tray slides off to the left, and the curtain follows at once. */
export const CARE_ENDING: Ending = {
  ...PLAIN_ENDING,
  winSounds: ['变干净'],
  effect: { name: 'ef_ganjing' },
  extra: 300,
  toLeft: true,
  slides: ({ showItemNode }) => [showItemNode],
  curtain: true,
  lossWait: 0.5,
};

/** The tray slides off to the right, and no curtain falls. A win is heard twice: it is clean, and it is done. */
export const TRAY_ENDING: Ending = {
  ...PLAIN_ENDING,
  winSounds: ['变干净', '收纳成功'],
  winGap: 1,
  effect: { name: 'ef_ganjing' },
  hops: false,
  slides: CARE_ENDING.slides,
};

/** All that lies beside what is worked on slides off to the right, and the curtain takes its time. */
export const SLOW_TRAY_ENDING: Ending = { ...CARE_ENDING, hops: false, extra: 200, toLeft: false, lossWait: 1.7 };

export function endWithWin(map: Level, ending: Ending) {
  const { winSounds, winGap = 0, winWait, winCurtain, effect, hops, isFixed, confetti, visitor } = ending;
  winSounds.forEach((sound, i) => {
    if (i && winGap) map.scheduleOnce(() => Lite.audio.playAudio(sound), i * winGap);
    else Lite.audio.playAudio(sound);
  });
  if (effect) {
    const { name, x = 0, y = 0, scale = 1 } = effect;
    const shown = Lite.entity.showEntity(name, map.node, { x, y });
    if (shown) shown.node.scale = scale;
  }
  if (hops) hopInAWave(map, isFixed);
  if (confetti) strewConfetti(map);
  cheerOn(map);
  if (visitor !== undefined) comeAndSee(map, visitor);
  const report = () => reportEnd(true);
  map.scheduleOnce(() => (winCurtain ? Lite.myGame.curtain(2, report) : report()), winWait);
}

export function endWithLoss(map: Level, ending: Ending) {
  const isExplained = showReason(map.reason);
  const seconds = Math.max(ending.mourns ?? 0, isExplained ? READING_SECONDS : 0);
  const goOn = () => {
    // The cat's tail has waited until one has seen why.
    if (isExplained) bus.sendEventImmediately(FrameworkEvent.ONLY_SHOW_TAIL, null);
    sweep(map, ending);
  };
  if (seconds) map.scheduleOnce(goOn, seconds);
  else goOn();
}

function sweep(map: Level, ending: Ending) {
  Lite.audio.playAudio('清扫');
  const x = (world.view.width / map.view.scaleX + ending.extra) * (ending.toLeft ? -1 : 1);
  // Litter that was out of sight is swept off with the rest.
  if (!ending.curtain) map.dropItemNode.active = true;
  for (const node of ending.slides(map)) if (node) run(node, wait(0.1), by(0.4, { x }));
  const report = () => {
    // The player has left meanwhile.
    if (!map.isValid) return;
    Lite.audio.playAudio('收纳失败');
    reportEnd(false);
  };
  if (ending.curtain) map.scheduleOnce(() => Lite.myGame.curtain(2, report), ending.lossWait);
  else map.scheduleOnce(report, ending.lossWait);
}

export const reportEnd = (isWin: boolean) => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_OVER, { isWin });
