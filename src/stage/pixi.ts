// Loads the parts of PixiJS that the game needs. The build removes all others (see tools/slim.ts).

import 'pixi.js/unsafe-eval';
import { AlphaMask, extensions, FilterPipe, FilterSystem, StencilMask, Ticker } from 'pixi.js';

extensions.add(AlphaMask, StencilMask, FilterSystem, FilterPipe);

// PixiJS's own ticker would run in every frame, but it only frees unused memory. Once per second is enough.
Ticker.system.autoStart = false;
Ticker.system.stop();
setInterval(() => Ticker.system.update(), 1000);
