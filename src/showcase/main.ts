// Opens the showcase in a browser: `npm run dev`, then /showcase.html.

import { world } from '../engine';
import { Stage } from '../stage/stage';
import { showcase } from './scene';

const stage = await Stage.open();
const { scene, sheet } = showcase();
await stage.sheets.load(sheet);
world.open(scene);
Object.assign(window, { tidora: { step: (seconds: number) => stage.step(seconds), isThere: true } });
if (!location.search) stage.run();
