// The parts of PixiJS that the game needs. A build leaves out all others (see tools/slim.ts).

import 'pixi.js/unsafe-eval';
import { AlphaMask, extensions, FilterPipe, FilterSystem, StencilMask, Ticker } from 'pixi.js';

extensions.add(AlphaMask, StencilMask, FilterSystem, FilterPipe);

// PixiJS's own ticker would run in every frame, only to tidy up.
Ticker.system.autoStart = false;
Ticker.system.stop();
setInterval(() => Ticker.system.update(), 1000);
