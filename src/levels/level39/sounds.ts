import { clips } from '../../sound/clip';
import { beep, bell, clink, paper, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, type Recipe, softer } from '../../sound/recipe';

/** Returns notes that sound one after the other. A pitch of 0 is a rest. */
const tune = (pitches: number[], seconds: number, note: (pitch: number) => Recipe) =>
  pitches.flatMap((pitch, i) => (pitch ? [later(i * seconds, note(pitch))] : []));

export default clips({
  按键: mix([softer(0.5, tap(1100)), beep(1480, 0.09)], { loud: -7 }),
  插卡: mix([softer(0.4, paper(0.9)), later(0.95, clink(1700))], { loud: -6 }),
  翻面: mix([whoosh(0.25, 900), later(0.2, softer(0.7, thud(180)))], { loud: -5 }),
  揭膜: mix([paper(0.3), later(0.08, softer(0.5, whoosh(0.3, 2400)))], { loud: -5 }),
  开机: mix(
    tune([523, 0, 784, 698, 0, 1047, 0, 0, 1319, 0, 1568], 0.24, (pitch) => bell(pitch, 0.9)),
    { loud: -4 },
  ),
  来电: mix(
    tune([988, 1175, 988, 1175, 1480, 0, 988, 1175, 1318, 1175], 0.13, (pitch) => beep(pitch, 0.11)),
    { loop: 2.1, loud: 1 },
  ),
});
