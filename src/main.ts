// temp entry
import { startGame } from './app';
import { world } from './engine';
import { chooseHost } from './host/choose';
import { openStage } from './screen/stage';
import { BrowserSpeaker } from './sound/speaker';

const stage = await openStage();
const host = chooseHost({ hold: () => () => {} });
startGame({ host, sheets: { load: stage.loadSheet, drop: stage.dropSheet }, speaker: new BrowserSpeaker() });
const manual = new URLSearchParams(location.search).has('manual');
Object.assign(window, { world, step(seconds: number) { for (let t = seconds; t > 1e-6; t -= 1 / 30) world.step(Math.min(t, 1 / 30)); stage.draw(1 / 30); } });
let last = performance.now();
const frame = (now: number) => { if (!manual) { world.step((now - last) / 1000); stage.draw((now - last) / 1000); } last = now; requestAnimationFrame(frame); };
requestAnimationFrame(frame);
// temp: ?level=5
import { Lite } from './script/framework/Lite';
import { bus } from './host';
const q = new URLSearchParams(location.search).get('level');
if (q) { localStorage.setItem('AGREEMENT', 'true'); const t = setInterval(() => { if (world.scene.name === 'Main' && Lite.audio && Lite.ui.getUIForm('homeForm')) { clearInterval(t); Lite.data.setPower(99); bus.sendEventImmediately('GAME_STATE_START', Number(q)); } }, 50); }
