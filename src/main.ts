// The game in a browser.

import { startGame } from './app';
import { chooseHost } from './host/choose';
import { Lite } from './script/framework/Lite';
import { BrowserSpeaker } from './sound/speaker';
import { Stage } from './stage/stage';

const stage = await Stage.open();
const speaker = new BrowserSpeaker();

const host = chooseHost({
  hold() {
    const goOn = [stage.hold(), speaker.hold()];
    return () => {
      for (const run of goOn) run();
    };
  },
});

// Power comes back also while nobody plays.
stage.onPause((isPaused) => Lite?.myGame?.onPause(isPaused));

const isWatched = import.meta.env.DEV && location.search !== '';
// Who looks at pictures hears nothing, and does not wait for sounds to be made.
startGame({ host, sheets: stage.sheets, speaker: isWatched ? undefined : speaker });

if (isWatched) (await import('./play/show')).show(stage);
else stage.run();
