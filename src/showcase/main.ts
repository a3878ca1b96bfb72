// Opens the showcase in a browser: `npm run dev`, then /showcase.html.

import { world } from '../engine';
import { Hand } from '../play/hand';
import { Stage } from '../stage/stage';
import { showcase } from './scene';

const stage = await Stage.open();
const { scene, sheet } = showcase();
await stage.sheets.load(sheet);
world.open(scene);
// With `?shot`, the page stands still, and the screenshot tool advances the time with `step`.
const step = (seconds: number) => stage.step(seconds);
Object.assign(window, { tidora: { stage, hand: new Hand(), step, isThere: true } });
if (!location.search) stage.run();
