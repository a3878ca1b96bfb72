// How a level ends. A win is celebrated; after a loss, the items are swept off the screen. Then the result is reported,
// and the result screen follows. A level only sets the values that differ from one of the endings below.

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
  /** Played together, or with a gap of `winGap` seconds. */
  winSounds: string[];
  winGap?: number;
  /** Seconds until the win is reported. With `winCurtain`, until the curtain closes. */
  winWait: number;
  /** Whether a curtain closes before the win is reported. */
  winCurtain?: boolean;
  /** Name of the effect for a win. By default, it is shown in the middle of the map. */
  effect?: { name: keyof Effects; x?: number; y?: number; scale?: number };
  /** Whether the items that were put away hop in a wave after a win. */
  hops: boolean;
  /** Whether an item does not hop, because others stand on it or hang from it. */
  isFixed?: (thing: Node) => boolean;
  /** Show confetti, and then let the whole scene glitter. */
  confetti: boolean;
  /**
   * Where our cat comes up to see the result: x from the middle of the screen. Only for levels without a cat at the
   * end.
   */
  visitor?: number;
  /** Whether the cat meows when five seconds are left. */
  calls: boolean;
  /** Seconds from a loss until the items are swept away, so that the player sees the consequences. */
  mourns?: number;
  /** After a loss, the items slide by the width of the window plus this distance. */
  extra: number;
  /** Slide the items to the left instead of to the right. */
  toLeft: boolean;
  /** Returns the nodes that slide off the screen after a loss. */
  slides: (map: Level) => (Node | null | undefined)[];
  /** Close a curtain before the loss is reported. */
  curtain: boolean;
  /** Seconds from the start of the slide until the curtain closes. Without a curtain, until the loss is reported. */
  lossWait: number;
}

/** The parents of the items, and items that lie directly in the view. */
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

/** Like `PLAIN_ENDING`, but a curtain closes after a loss. */
export const CURTAIN_ENDING: Ending = { ...PLAIN_ENDING, extra: 0, curtain: true };

/** For levels with tools on a tray. After a loss, the tray slides off to the left, and the curtain closes soon. */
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

/** After a loss, the tray slides off to the right, without a curtain. A win plays two sounds, one after the other. */
export const TRAY_ENDING: Ending = {
  ...PLAIN_ENDING,
  winSounds: ['变干净', '收纳成功'],
  winGap: 1,
  effect: { name: 'ef_ganjing' },
  hops: false,
  slides: CARE_ENDING.slides,
};

/** After a loss, the tray slides off to the right, and the curtain closes later than in `CARE_ENDING`. */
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
    // The cat's tail was held back while rings marked the reason for the loss. Now it sweeps across the screen.
    if (isExplained) bus.sendEventImmediately(FrameworkEvent.ONLY_SHOW_TAIL, null);
    sweep(map, ending);
  };
  if (seconds) map.scheduleOnce(goOn, seconds);
  else goOn();
}

function sweep(map: Level, ending: Ending) {
  Lite.audio.playAudio('清扫');
  const x = (world.view.width / map.view.scaleX + ending.extra) * (ending.toLeft ? -1 : 1);
  // Rubbish that was hidden is swept off as well.
  if (!ending.curtain) map.dropItemNode.active = true;
  for (const node of ending.slides(map)) if (node) run(node, wait(0.1), by(0.4, { x }));
  const report = () => {
    // The player may have left in the meantime.
    if (!map.isValid) return;
    Lite.audio.playAudio('收纳失败');
    reportEnd(false);
  };
  if (ending.curtain) map.scheduleOnce(() => Lite.myGame.curtain(2, report), ending.lossWait);
  else map.scheduleOnce(report, ending.lossWait);
}

export const reportEnd = (isWin: boolean) => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_OVER, { isWin });
