// Somebody in the scene who answers a finger, and means nothing by it.

import { backOut, inTurn, type Node, run, TOUCH_START, to } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';

const DUCK = inTurn(to(0.08, { scaleY: 0.88, scaleX: 1.05 }), to(0.25, { scaleX: 1, scaleY: 1 }, backOut));

/** Whoever touches it hears what it thinks of that. */
export function answersFinger(somebody: Node, sound: string) {
  somebody.on(TOUCH_START, () => {
    Lite.audio.playAudio(sound);
    run(somebody, DUCK);
  });
}
