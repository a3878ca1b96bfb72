// The parts of PixiJS that the game needs. A build leaves out all others (see tools/slim.ts).

import 'pixi.js/unsafe-eval';
import { AlphaMask, extensions, FilterPipe, FilterSystem, StencilMask } from 'pixi.js';

extensions.add(AlphaMask, StencilMask, FilterSystem, FilterPipe);
