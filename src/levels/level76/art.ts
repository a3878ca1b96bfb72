// An evening at the beautician's: a tired face before a mirror with lights, and all that will wake it up.

import { type Art, art, svg } from '../../art/define.ts';
import { BEAUTY } from '../../art/people/places.ts';
import {
  bareFace,
  falseLashes,
  fineBrow,
  fineEye,
  fineLid,
  fineLips,
  fineNose,
  iris,
  layer,
  lidPowder,
  overFace,
  tiedHair,
  waves,
  wavesBehind,
} from '../../art/people.ts';
import {
  COLOURS,
  closeUp,
  darker,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  round,
  shining,
  soft,
  vanityMirrorAt,
} from '../../art/rooms.ts';
import { lipstick, makeupBrush, pipette, spray, tray, tube } from '../../art/tools.ts';
import { MIRROR } from './places.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'sunset';
const HAIR = '#8A4038';
const BROW = '#6B3A30';

/** The shades of the evening, from the inner corner of the eye to the outer one. */
const GOLD = '#FFCB6B';
const PINK = '#F58AAE';
const PLUM = '#8F4FA3';

const pair = (body: string) =>
  [-1, 1]
    .map((side) => `<g transform="translate(${side * BEAUTY.eyeRight.x} 0) scale(${side} 1)">${body}</g>`)
    .join('');

/** Large, smooth shapes need no fine drawing. */
const large = (picture: Art) => ({ ...picture, density: 1.1 });

/** All that covers her skin is drawn in one box. */
const skin = (...body: string[]) => ({
  ...layer(body.join(''), 480, 560, { x: 0, y: -17 }),
  cover: true,
  density: 0.5,
});
const around = (body: string, width: number, height: number, y: number) => ({
  ...layer(body, width, height, { x: 0, y }),
  cover: true,
});

const spots = [
  [-122, 118, 11],
  [70, 236, 12],
  [96, -118, 10],
  [-40, -140, 9],
]
  .map(
    ([x, y, r]) =>
      oval(x!, y!, r! * 1.9, r! * 1.7, glow('#FF5F4EAA', '#FF5F4E00')) + oval(x!, y!, r!, r!, round('#F2786A')),
  )
  .join('');

const bag = [
  path('M-58 44C-36 84 40 86 70 38C44 66-30 66-58 44z', '#8A5F9E', 'opacity=".42"'),
  line('M-50 56C-28 90 36 92 64 52', 4, '#7A4F7A', 'opacity=".35"'),
].join('');

/** Cool and slippery, with gold in it. */
const patch = (x: number) =>
  put(
    x,
    0,
    path('M-64-22C-34 6 36 8 70-26C84 2 62 44 4 46C-52 44-80 6-64-22z', down('#FFE9A8EE', '#E9AE3EEE')) +
      path('M-50-4C-28 16 30 18 56-6C48 18 26 30 2 30C-24 30-44 16-50-4z', '#FFFFFF', 'opacity=".3"') +
      [-30, -4, 24, 44].map((at, i) => oval(at, 18 + (i % 2) * 10, 4, 4, '#fff', 'opacity=".8"')).join(''),
  );

const pearl = [
  line('M0-44C-12-44-12-26 0-26', 5, soft('#E9B64F')),
  path('M0-26L14-8 0 10-14-8z', soft('#FFD873')),
  oval(0, 28, 17, 18, round('#FFF3EC')),
  oval(-6, 21, 5, 5, '#fff'),
].join('');

/** A drop with a light in it, so small that one wants to spread it. */
const drop = (colour: string, deep: string) =>
  svg(
    46,
    50,
    [
      oval(23, 30, 20, 17, '#6B3F2A', 'opacity=".18"'),
      path('M23 2C36 16 43 24 43 32A20 17 0 0 1 3 32C3 24 10 16 23 2z', down(colour, deep)),
      oval(16, 28, 5, 8, '#fff', 'opacity=".85"'),
    ].join(''),
  );

const pan = (colour: string) =>
  put(
    0,
    0,
    [
      rect(-47, -44, 94, 88, 20, darker(colour, 0.35)),
      rect(-43, -38, 86, 80, 17, soft(colour)),
      put(0, 4, heart(lighter(colour, 0.3), 'opacity=".8"'), 0, 1.2),
      gleam(-30, -30, 46, 7, 0.55),
    ].join(''),
  );

/** What a brush has taken up. */
const tuft = (colour: string) =>
  svg(
    46,
    58,
    path('M7 56C-4 40-2 18 10 8C17-1 30-1 36 8C48 18 50 40 39 56z', down(lighter(colour, 0.2), colour, '#8A5A44')) +
      line('M12 46C7 34 9 22 14 14M23 48V12M34 46C39 34 37 22 32 14', 3, '#fff', 'opacity=".3"'),
  );

const band = [
  ...[-1, 1].map(
    (side) =>
      `<g transform="scale(${side} 1)">${path('M70-222C78-262 104-306 122-306C142-302 168-244 172-196z', soft(COLOURS.mint))}${path('M94-226C100-252 114-280 122-280C132-276 146-238 150-212z', soft('#FFB3BF'))}</g>`,
  ),
  line('M-226-56C-196-176-104-226 0-226S196-176 226-56', 56, soft(COLOURS.mint)),
  line('M-214-70C-186-166-100-210 0-210', 9, '#fff', 'opacity=".5" stroke-dasharray="1 17"'),
  line('M0-210C100-210 186-166 214-70', 9, '#fff', 'opacity=".5" stroke-dasharray="1 17"'),
].join('');

const pencil = svg(
  30,
  166,
  [
    path('M15 0L23 30H7z', '#F6D9B0'),
    path('M15 0L18 12H12z', BROW),
    rect(6, 28, 18, 126, 4, soft('#8F5A4A')),
    line('M11 36v106', 4, '#fff', 'opacity=".4"'),
    rect(5, 120, 20, 12, 3, soft(COLOURS.honey)),
    rect(7, 150, 16, 16, 6, soft('#E8C9A8')),
  ].join(''),
  lift,
);

export default art({
  room: closeUp(
    { light: LIGHT, colour: '#E9A0B4', ground: 'marble' },
    vanityMirrorAt(MIRROR.x, MIRROR.y, MIRROR.width, MIRROR.height, '#F7C0A0'),
    shining(),
  ),
  /** A bulb that burns. */
  灯: svg(
    150,
    150,
    oval(75, 75, 74, 74, glow('#FFF6C8', '#FFE38AAA', '#FFD05A33', '#FFD05A00')) +
      path('M75 20Q79 71 130 75Q79 79 75 130Q71 79 20 75Q71 71 75 20z', '#FFFFFF', 'opacity=".75"') +
      oval(75, 75, 19, 19, '#FFFFFF'),
    { density: 0.8 },
  ),
  ...lit(LIGHT, {
    tray: tray(404, 584, 'rose'),

    // The face.
    脸图: large(layer(bareFace('fair', 'robe', COLOURS.sky), 880, 760, { x: 0, y: -114 })),
    泛红: {
      ...layer(spots + oval(0, 78, 50, 40, glow('#FF5F4E99', '#FF5F4E00')), 480, 460, { x: 0, y: -50 }),
      density: 0.9,
    },
    眼袋: layer(pair(bag), 420, 70, { x: 0, y: -66 }),
    神仙水层: skin(
      overFace(down('#E4F8FFAA', '#BFEAF7AA')),
      ...[
        [-110, -70, 60, 22, 30],
        [90, -120, 40, 15, -20],
        [-130, 110, 44, 18, -40],
        [126, 120, 40, 16, 40],
        [0, 248, 44, 12, 0],
      ].map(([x, y, rx, ry, turn]) => put(x!, y!, oval(0, 0, rx!, ry!, '#FFFFFF', 'opacity=".75"'), turn)),
    ),
    粉底层: skin(
      overFace(down('#FFE8D4', '#FFDCC0'), 'opacity=".93"'),
      oval(-150, 56, 70, 34, glow('#FFFFFFCC', '#FFFFFF00')),
      oval(150, 56, 70, 34, glow('#FFFFFFCC', '#FFFFFF00')),
      oval(0, -120, 110, 50, glow('#FFFFFFAA', '#FFFFFF00')),
    ),
    鼻子: layer(fineNose('fair'), 80, 70, { x: 0, y: -78 }),
    腮红1层: around(
      [-1, 1]
        .map((side) => put(side * 150, 92, oval(0, 0, 62, 40, glow('#FF7F93DD', '#FF7F9388', '#FF7F9300')), side * 16))
        .join(''),
      440,
      110,
      -92,
    ),
    眼影1层: around(pair(lidPowder(PINK, PINK)), 420, 112, 50),
    眼影2层: around(pair(lidPowder(`${PLUM}00`, `${PLUM}33`, `${PLUM}DD`, PLUM)), 420, 112, 50),
    眼影3层: around(pair(lidPowder(GOLD, `${GOLD}EE`, `${GOLD}22`, `${GOLD}00`)), 420, 112, 50),
    眼珠: large(layer(pair(fineEye('#7A4E35')), 420, 150)),
    美瞳: layer(put(0, 0, iris('#5FA8C9'), 0, 1.16), 86, 94),
    眉毛: layer(pair(fineBrow(BROW, false)), 420, 60, { x: 0, y: 116 }),
    画眉层: around(pair(fineBrow(BROW)), 420, 60, 124),
    嘴唇: layer(
      fineLips('#DDA99C', 0.15) + line('M-30-12v8M-8 18v9M22 14v10M38-10v7', 3, '#B97F74', 'opacity=".6"'),
      160,
      90,
    ),
    润唇层: { ...layer(fineLips('#F2968C', 0.9), 160, 90), cover: true },
    口红层: { ...layer(fineLips('#D93A56', 0.75), 160, 90), cover: true },
    睫毛: layer(falseLashes(), 220, 120, { x: 14, y: 42 }),
    闭眼: large(layer(pair(fineLid('fair')), 430, 170)),
    闭眼妆: large(layer(pair(fineLid('fair', [GOLD, PINK, PLUM])), 430, 170)),
    头发: large(layer(tiedHair(HAIR), 540, 380, { x: 0, y: 110 })),
    发箍: { ...large(layer(band, 520, 300, { x: 0, y: 176 })), ...lift },
    长发: { ...layer(wavesBehind(HAIR), 740, 820, { x: 0, y: -100 }), density: 0.6 },
    化妆头发: large(layer(waves(HAIR), 740, 760, { x: 0, y: -60 })),
    /** Where a drop is wanted. */
    圈: svg(
      74,
      74,
      oval(37, 37, 33, 33, '#FFFFFF', 'opacity=".22"') +
        oval(
          37,
          37,
          33,
          33,
          'none',
          'stroke="#fff" stroke-width="4.5" stroke-dasharray="11 9.800" stroke-linecap="round"',
        ),
    ),
    神仙水滴: drop('#D9F6FF', '#7FD0EE'),
    粉底液滴: drop('#FFE6CC', '#E9B98F'),
    耳环: { ...layer(pearl, 60, 110), ...lift },
    眼膜: { ...layer(patch(0), 160, 84, { x: 2, y: -10 }), ...lift },

    // The tray.
    神仙水: pipette('#E9AE3E', '#8FE0F0'),
    唇膏笔: lipstick('#F7A79B', COLOURS.mint),
    喷雾: spray(COLOURS.sky),
    /** It swims in its little dish. */
    美瞳片: svg(
      104,
      104,
      [
        oval(52, 52, 51, 51, soft(COLOURS.white)),
        oval(52, 54, 42, 42, down('#9FD8EE', '#D5F1FA')),
        oval(52, 54, 33, 33, 'none', 'stroke="#3F86B0" stroke-width="4"'),
        oval(52, 54, 24, 24, 'none', 'stroke="#5FA8C9" stroke-width="17" opacity=".75"'),
        Array.from({ length: 16 }, (_, i) =>
          put(52, 54, line('M0-18V-29', 3, '#D5F1FA', 'opacity=".7"'), i * 22.5),
        ).join(''),
        path('M28 38C36 24 54 20 66 26C54 26 40 32 34 44z', '#FFFFFF', 'opacity=".9"'),
      ].join(''),
      lift,
    ),
    粉底液: tube('#EBC09A', put(0, 0, heart('#F2968C'), 0, 0.8)),
    粉底刷: makeupBrush(COLOURS.honey, '#FBD9B8'),
    眉笔: pencil,
    眼影刷: makeupBrush(COLOURS.lilac, '#F6E6DA'),
    腮红刷: makeupBrush(COLOURS.rose, '#F6E6DA'),
    口红: lipstick('#D93A56'),
    刷头1: tuft(PINK),
    刷头2: tuft(PLUM),
    刷头3: tuft(GOLD),
    刷头4: tuft('#FF7F93'),
    /** From above to below, so that no way to the face leads over another colour. */
    眼影盒: svg(
      124,
      340,
      rect(0, 0, 124, 340, 28, soft('#6D5368')) +
        rect(6, 6, 112, 326, 23, '#5A4256') +
        [PINK, PLUM, GOLD].map((colour, i) => put(62, 62 + i * 106, pan(colour))).join(''),
      lift,
    ),
    腮红盒: svg(
      150,
      150,
      oval(75, 75, 75, 75, soft('#6D5368')) +
        oval(75, 75, 60, 60, darker('#FF7F93', 0.3)) +
        oval(75, 77, 56, 56, soft('#FF8FA0')) +
        put(75, 80, heart('#FFB3C0'), 0, 1.8) +
        gleam(48, 34, 50, 8, 0.55),
      lift,
    ),
    /** On the cat's head, whose joint is its middle: it has tried everything. */
    猫妆: svg(
      260,
      190,
      put(
        130,
        140,
        [
          path(
            'M-84-96C-72-122-36-122-26-98C-42-108-68-108-84-96zM84-96C72-122 36-122 26-98C42-108 68-108 84-96z',
            '#5FA8E0',
            'opacity=".85"',
          ),
          oval(-84, -44, 28, 20, glow('#FF4F74EE', '#FF4F7499', '#FF4F7400')),
          oval(84, -44, 28, 20, glow('#FF4F74EE', '#FF4F7499', '#FF4F7400')),
          line('M-34-32C-24-12-8-10 0-20C10-8 30-14 42-38', 11, '#D93A56', 'opacity=".82"'),
        ].join(''),
      ),
    ),
  }),
});
