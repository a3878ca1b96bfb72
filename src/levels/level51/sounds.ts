// The sounds of this level: a small car that thinks it is a fast one, and the voices on the phone.

import { clips } from '../../sound/clip';
import { beep, clink, motor, smash, squeak, squish, tap, thud, voice, whoosh } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

/** A horn has two notes at once. */
const honk = (seconds: number) =>
  mix(
    [349, 440].map((pitch) => play('saw', { seconds, pitch, low: 2200, attack: 0.02, fall: 0.2, volume: 0.6 })),
    { room: 0.12 },
  );

const ring = mix([0, 0.09, 0.18, 0.27].map((at, i) => later(at, beep(i % 2 ? 660 : 520, 0.08))));

/** A cat on the phone: its voice has no low tones. */
const onTheLine = (...says: ReturnType<typeof voice>[]) =>
  mix(
    says.map((said) => ({ ...said, layers: said.layers.map((layer) => ({ ...layer, high: 500 })) })),
    { room: 0.05 },
  );

export default clips({
  换挡: mix([tap(520), later(0.05, softer(0.7, thud(160)))], { loud: -3 }),
  倒车: mix([beep(980, 0.22)], { loop: 0.7, loud: -1 }),
  跑车启动: mix([
    play('saw', { seconds: 0.25, pitch: [60, 70], low: 700, tremolo: [14, 0.9], fall: 0 }),
    later(
      0.25,
      play('saw', { seconds: 0.8, pitch: [70, 190, 120, 80], low: [900, 1800, 700], tremolo: [30, 0.4], fall: 0.6 }),
    ),
  ]),
  油门: mix([motor(66), softer(0.4, motor(99))], { loud: -3 }),
  轮胎: mix([play('noise', { band: 1900, narrow: 9, vibrato: [7, 0.8], volume: 0.8 })], { loop: 1, loud: -5 }),
  碰轮胎: mix([thud(90), squish(0.2, 260)]),
  撞车: mix([thud(70), smash(), later(0.18, softer(0.5, clink(1500))), later(0.4, softer(0.4, clink(1900)))]),
  停好: mix([beep(880, 0.07), later(0.12, beep(1320, 0.12)), softer(0.6, thud(140))]),
  汽车喇叭声: honk(0.38),
  拨打电话: mix([ring, later(1, ring), later(2, ring)], { loud: -6 }),
  道路救援: mix([
    voice('uau', 0.28, [300, 340, 240], 1.1),
    later(0.34, voice('uau', 0.3, [320, 380, 250], 1.1)),
    later(0.8, softer(0.5, honk(0.18))),
    later(1.06, softer(0.5, honk(0.3))),
  ]),
  小姐姐打招呼: onTheLine(
    voice('miaau', 0.5, [640, 900, 760], 0.6),
    later(0.6, voice('miau', 0.4, [760, 980, 700], 0.6)),
  ),
  小姐姐接电话: onTheLine(
    voice('miau', 0.34, [620, 700, 880], 0.6),
    later(0.5, voice('miaau', 0.5, [600, 680, 900], 0.6)),
  ),
  小姐姐生气: onTheLine(
    voice('mmiaaau', 0.7, [520, 760, 700, 480], 0.62),
    later(0.75, voice('aau', 0.3, [740, 520], 0.62)),
    later(1.1, softer(0.5, whoosh(0.4, 3200))),
    later(1.5, softer(0.3, squeak(700))),
  ),
});
