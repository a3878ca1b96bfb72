// Sounds that several scenes share, grouped by the bundle that loads them.

import { bgm } from './bgm';
import { clips, turns } from './clip';
import { garden } from './garden';
import { bass, marimba, musicBox, ukulele } from './instruments';
import {
  bell,
  burst,
  clink,
  clock,
  drip,
  drop,
  fizz,
  meow,
  motor,
  paper,
  pop,
  purr,
  scrape,
  scrub,
  shortCircuit,
  snap,
  snip,
  spray,
  squeak,
  squish,
  sweep,
  tap,
  thud,
  timer,
  voice,
  whoosh,
} from './palette';
import { later, mix, play, type Recipe, softer, strew } from './recipe';
import type { Score } from './score';

const win: Score = {
  tempo: 172,
  chords: 'C G | C',
  room: 0.2,
  leads: true,
  parts: [
    { play: marimba, notes: 'g5 c6 e6 g6 . a6 b6 . | c7 .7' },
    { play: musicBox, notes: '.8 | c6+e6+g6+c7 .7', volume: 0.7 },
    { play: ukulele, notes: '1+2+3 . 1+2+3 . 1+2+3 . 3+2+1 . | 1+2+3+4 .7', volume: 0.5 },
    { play: bass, notes: 'r . . . r . . . | r .7', lowest: 'g2', volume: 0.6 },
  ],
};

/** For prizes: a flourish with sparkles. */
const prize: Score = {
  tempo: 184,
  chords: 'F G | C',
  room: 0.25,
  leads: true,
  parts: [
    { play: marimba, notes: 'c6,d6 e6,f6 a6 . b6 . d7 . | e7+g6 .7' },
    { play: musicBox, notes: '.8 | g6,c7 e7,g7 c7+e7+g7 .5', volume: 0.8 },
    { play: ukulele, notes: '1+2+3 . . 1+2+3 1+2+3 . 3+2+1 . | 1+2+3+4 .7', volume: 0.5 },
    { play: bass, notes: 'r . . . r . . . | r .7', lowest: 'g2', volume: 0.6 },
  ],
};

/** A sad trombone. */
const lose = mix(
  [
    ...[311, 294, 277].map((pitch, i) => later(i * 0.36, voice('uao', 0.3, [pitch * 0.97, pitch, pitch]))),
    later(1.08, voice('uaoao', 1, [262, 262, 255, 240, 208], 1, { vibrato: [6, 0.7], volume: [1, 1, 0.9, 0.7, 0.3] })),
    later(2.1, softer(0.6, thud(130))),
  ],
  { room: 0.15, leads: true },
);

const boot = mix(
  [
    ...[196, 294, 494, 587].map((pitch, i) =>
      play('saw', {
        seconds: 3,
        pitch,
        low: [400, 1800, 900],
        attack: 0.25,
        volume: 0.16 - i * 0.02,
        vibrato: [4, 0.08],
        fall: 1,
      }),
    ),
    ...[587, 784, 880, 1175].map((pitch, i) =>
      later(0.15 + i * 0.22, play('bell', { seconds: 2, pitch, volume: 0.4 })),
    ),
  ],
  { room: 0.3 },
);

/** Rises through the pentatonic scale, which fits all music of the game. Not too high for a phone's speaker. */
const sparkle = mix(
  [
    ...[784, 880, 1047, 1175, 1319, 1568, 1760].map((pitch, i) =>
      later(i * 0.06, play('bell', { seconds: 0.5, pitch, volume: 0.4 })),
    ),
    play('noise', { seconds: 0.7, high: 6000, attack: 0.2, volume: 0.1 }),
    later(0.42, bell(2093, 0.8)),
  ],
  { room: 0.25 },
);

/** A lever that is pressed several times, each time a little differently. */
const pressed = (press: Recipe, moments: number[], loop: number) =>
  mix(
    moments.map((at, i) => later(at, softer([1, 0.6, 0.85, 0.5][i]!, press))),
    { loop },
  );

export const click = clips({
  btnClick: mix([pop(620), tap(1400)], { loud: -3, steps: [0, 0.6, -0.4] }),
});

export const music = [turns('bgm', bgm, garden)];

/** These sounds are also used on the home screen and in the cat house, so they are loaded before any level. */
export const home = clips({
  呼噜: purr(),
  获得弹窗音效: prize,
  /** Played at every mistake, so its pitch varies. */
  喵: mix([meow()], { steps: [0, 1.6, -1.2, 0.7, -2, 2.4], row: 3600 }),
  变干净: sparkle,
});

export const game = clips({
  开关: mix([clink(1500), later(0.05, tap(420))]),
  挤粉底液: mix([squish(0.3, 620), later(0.12, drop(1100))], { steps: [0, 2, 4, 5, 7] }),
  收纳成功: win,
  收纳失败: lose,
  清扫: mix(
    [0, 0.32, 0.64].map((at) => later(at, sweep())),
    { loud: -8 },
  ),
  钟表: clock(),
  /** Runs while something bakes or freezes. */
  计时器: timer(),
  /** Rises along a scale while items snap into place one after the other. */
  物品吸附音效: mix([snap()], { steps: [0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19], row: 4 }),
  拖动音效: mix([pop(720), softer(0.3, tap(1300)), whoosh(0.14, 2000)], { loud: -4, steps: [0, 0.8, -0.7, 0.3] }),
  打磨机: mix([motor(170), scrub(4200, 11)]),
  扎针: mix([play('sine', { seconds: 0.09, pitch: [1500, 2600, 2100] }), tap(2600), later(0.05, drop(700))]),
  挤大黑头: mix([
    play('saw', { seconds: 0.4, pitch: [90, 130, 240], band: [700, 1500], narrow: 4, fall: 0 }),
    later(0.4, mix([burst(420), squish(0.3, 600)])),
  ]),
  剃毛: mix([motor(118), scrub(5500, 8, 0.8, 1)]),
  刮黑头: scrape(2400, 4),
  毛巾擦: scrub(850, 3, 0.8, 4),
  清洁剂: mix([
    pressed(play('noise', { seconds: 0.45, band: 3200, attack: 0.012 }), [0, 0.45, 1.2], 2),
    fizz(3800, 90),
    softer(0.5, drip(600, 6)),
  ]),
  喷雾: pressed(
    mix([play('noise', { seconds: 0.5, band: 4200, narrow: 0.6, low: 7000, attack: 0.012 }), softer(0.25, tap(1100))]),
    [0, 0.62, 1.5],
    2.1,
  ),
  毛笔: mix([scrub(3600, 2)], { loud: -3 }),
  泡沫清洁: mix([scrub(1300, 3), fizz(3800), softer(0.25, drip(700, 8))]),
  涂抹保湿霜: mix([scrub(650, 2, 1.5, 4), softer(0.35, drip(480, 9, 4))]),
  刮水器: mix([
    softer(0.4, scrub(1200, 2)),
    play('saw', {
      pitch: [760, 900, 1150, 980, 800, 1010, 900, 780, 1060, 1200, 940],
      band: 2000,
      narrow: 2,
      vibrato: [23, 0.3],
      volume: [0, 0.8, 1, 0.2, 0, 0.7, 0, 0, 0.6, 1, 0.5],
    }),
  ]),
  滚轮打磨机: mix([motor(95), strew(tap(700), { times: 36, over: 2, stray: 3, loose: 0.2 })]),
  清洁刷: scrub(3300, 5, 0.8, 4),
  刷头发: mix([scrub(2600, 3), softer(0.3, scrub(5200, 3))]),
  磨砂纸: scrub(4600, 4),
  镊子夹: mix([clink(3200), later(0.1, pop(900))], { steps: [0, 2, 4, 5, 7] }),
  泡沫花洒: mix([softer(0.5, spray(3000)), softer(1.5, fizz(2600, 120)), softer(0.4, drip(1200))]),
  开机音效: boot,
  /** A tiny animal. */
  叽: mix([softer(0.5, squeak(2300)), later(0.14, softer(0.45, squeak(2600)))], { steps: [0, 3, 5] }),
  护脚膏: squish(1),
  鸡毛掸子: mix([paper(0.5), later(0.45, softer(0.8, paper(0.5)))], { loop: 0.9 }),
  风扇开关: mix([softer(0.3, squeak(620)), later(0.12, tap(760))]),
  短路: shortCircuit(),
  水枪冲洗: mix([spray(1500), play('noise', { band: 700, tremolo: [13, 0.7] }), softer(0.8, drip())]),
  烘干机: mix([motor(210), play('noise', { low: 3000, volume: 1.2 })]),
  剪猫指甲: snip(),
  胜利喵: mix([voice('mia', 0.24, [470, 580, 880], 0.6, { high: 900 }), later(0.3, meow(780, 0.7, 'miaaai'))]),
  高压水枪: mix([spray(4200), play('noise', { band: 2000, tremolo: [24, 1] }), softer(0.6, motor(72))]),
});

export const result = clips({
  星星: mix([bell(1047, 1.1), play('marimba', { seconds: 0.5, pitch: 1047, volume: 0.7 })], { steps: [0, 4, 7] }),
});
