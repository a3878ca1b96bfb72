// Starts the game in a browser.

import './older';
import { startGame } from './app';
import { showExcuse } from './host/browser/excuse';
import { chooseHost } from './host/choose';
import { Lite } from './script/framework/Lite';
import { BrowserSpeaker } from './sound/speaker';
import { Stage } from './stage/stage';

/**
 * Do not await this function at the top level. In the build, the screens import this script, so they would wait as
 * well.
 */
async function begin() {
  const stage = await Stage.open().catch((error) => {
    document.getElementById('wait')!.textContent = '这里画不出小猫：请换一个新一点的浏览器，或者打开它的“硬件加速”';
    throw error;
  });
  const speaker = new BrowserSpeaker();

  const host = chooseHost({
    hold() {
      const goOn = [stage.hold(), speaker.hold()];
      return () => {
        for (const run of goOn) run();
      };
    },
  });

  let forgive = () => {};
  stage.onBlind = (isBlind) => {
    forgive();
    if (isBlind) forgive = showExcuse('画面不见了，小猫也看不见你。别担心，进度都存好了！');
  };

  /** Reloads the page when a script can no longer be loaded, but never during a level. */
  const onLost = () => {
    const isPlaying = Lite?.myGame?.map && !Lite.myGame.isGameOver;
    if (!isPlaying) page!.startAnew();
  };

  const isWatched = import.meta.env.DEV && location.search !== '';
  // Screenshots need no sound, and preparing it takes time.
  const isSilent = isWatched && new URLSearchParams(location.search).has('shot');
  startGame({ host, sheets: stage.sheets, speaker: isSilent ? undefined : speaker, onLost });

  if (isWatched) (await import('./play/show')).show(stage);
  else stage.run();
}

begin();
