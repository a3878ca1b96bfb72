// Endings of levels with a machine: it starts running, or there is a short circuit.

import type { Figure, Motion, Node } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { Effects } from '../effects';
import { reportEnd } from './ending';
import type { Level } from './Level';

/** Plays the sound of the running machine, and then reports the win. */
export function endWithMotor(sound: string) {
  Lite.audio.stopMusic();
  Lite.audio.playAudio(sound, false, () => {
    Lite.audio.playAudio('收纳成功');
    Lite.audio.playAudioMusic('bgm');
    reportEnd(true);
  });
}

/** An electric arc, for a figure with the part "电弧". */
export const ARC: Motion = {
  seconds: 0.9,
  parts: {
    电弧: {
      opacity: [
        [0, 255],
        [0.1, 40],
        [0.2, 255],
        [0.35, 60],
        [0.45, 255],
        [0.9, 0],
      ],
      angle: [
        [0, 0],
        [0.2, 40],
        [0.45, -30],
        [0.9, 10],
      ],
      scaleX: [
        [0, 0.6],
        [0.2, 1.2],
        [0.9, 0.8],
      ],
      scaleY: [
        [0, 0.6],
        [0.2, 1.2],
        [0.9, 0.8],
      ],
    },
  },
};

interface ShortCircuit {
  /** A figure with the motion "dianhu", an electric arc. */
  arc: Figure;
  /** The node at which the electric arc flashes. */
  over: Node;
  sound?: string;
  /** The name of the smoke effect that appears at the node `over`. */
  smoke: keyof Effects;
  /** Called after four seconds. By default, the loss is reported then. */
  next?: () => void;
}

/** Plays the ending of a level that was lost by a short circuit: power was switched on too early. */
export function endWithShortCircuit(map: Level, { arc, over, sound = '短路', smoke, next }: ShortCircuit) {
  Lite.audio.playAudio(sound);
  const holder = arc.parent!;
  arc.position = over.inSpaceOf(holder);
  arc.active = true;
  arc.play('dianhu', 1);
  map.scheduleOnce(() => Lite.entity.showEntity(smoke, holder, arc.position), 0.5);
  map.scheduleOnce(next ?? (() => reportEnd(false)), 4);
}
