// Characters in the scene that react to a touch. The reaction has no effect on the game.

import { backOut, inTurn, type Node, run, TOUCH_START, to } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';

const DUCK = inTurn(to(0.08, { scaleY: 0.88, scaleX: 1.05 }), to(0.25, { scaleX: 1, scaleY: 1 }, backOut));

/** Makes a character duck and plays a sound whenever the player touches the character. */
export function answersFinger(somebody: Node, sound: string) {
  somebody.on(TOUCH_START, () => {
    Lite.audio.playAudio(sound);
    run(somebody, DUCK);
  });
}
