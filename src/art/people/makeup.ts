// Everything for making up a face: the flaws of the skin, the make-up, and the tools. The level adds the face, hair and
// jewellery. `gameform/script/bench/makeUpScene.ts` arranges all of it.
//
//   export default art({ ...lit('sunset', { ...makeUp({ lipstick: '#D93A56' }), 脸图: ... }) });

import { svg } from '../define.ts';
import {
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  soft,
} from '../paint.ts';
import { lipstick, makeupBrush, pipette, spray, tube } from '../tools.ts';
import {
  aroundFace,
  falseLashes,
  fineBrow,
  fineEye,
  fineLid,
  fineLips,
  fineNose,
  iris,
  lidPowder,
  overFace,
} from './beauty.ts';
import { type Age, SKINS, type Skin } from './face.ts';
import { layer } from './layer.ts';
import { BEAUTY } from './places.ts';

const lift = { shadow: 'lift' } as const;

export interface MakeUpLook {
  age?: Age;
  tone?: Skin;
  eyes?: string;
  lenses?: string;
  brows?: string;
  /** Colours at the forehead and at the chin. */
  foundation?: [string, string];
  /** Three eyeshadows in the order of use: for the whole lid, its outer corner and its inner corner. */
  powders?: [string, string, string];
  blush?: string;
  lipstick?: string;
}

/** Draws both eyes. The left one is the mirror image. */
const bothEyes = (body: string) =>
  [-1, 1]
    .map((side) => `<g transform="translate(${side * BEAUTY.eyeRight.x} 0) scale(${side} 1)">${body}</g>`)
    .join('');

/** Large, smooth shapes look fine at a lower density. */
const large = <Picture extends object>(picture: Picture) => ({ ...picture, density: 1.1 });

/** A layer of make-up that the player applies. */
const around = (body: string, width: number, height: number, y: number) => ({
  ...layer(body, width, height, { x: 0, y }),
  cover: true,
});

/** Layers that cover the skin. All have the same size and position. */
const skin = (...body: string[]) => ({ ...around(body.join(''), 480, 560, -17), density: 0.5 });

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

/** A golden gel patch for under the eyes. */
const patch = (x: number) =>
  put(
    x,
    0,
    path('M-64-22C-34 6 36 8 70-26C84 2 62 44 4 46C-52 44-80 6-64-22z', down('#FFE9A8EE', '#E9AE3EEE')) +
      path('M-50-4C-28 16 30 18 56-6C48 18 26 30 2 30C-24 30-44 16-50-4z', '#FFFFFF', 'opacity=".3"') +
      [-30, -4, 24, 44].map((at, i) => oval(at, 18 + (i % 2) * 10, 4, 4, '#fff', 'opacity=".8"')).join(''),
  );

/** A shiny drop to spread. */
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

/**
 * An eyeshadow pan. The empty space around it belongs to the picture, so that a brush held slightly beside the pan
 * still takes the colour.
 */
const powder = (colour: string) => svg(150, 146, put(75, 73, pan(colour), 0, 1.3));

/** The powder on a brush. */
const tuft = (colour: string) =>
  svg(
    46,
    58,
    path('M7 56C-4 40-2 18 10 8C17-1 30-1 36 8C48 18 50 40 39 56z', down(lighter(colour, 0.2), colour, '#8A5A44')) +
      line('M12 46C7 34 9 22 14 14M23 48V12M34 46C39 34 37 22 32 14', 3, '#fff', 'opacity=".3"'),
  );

const pencil = (colour: string) =>
  svg(
    30,
    166,
    [
      path('M15 0L23 30H7z', '#F6D9B0'),
      path('M15 0L18 12H12z', colour),
      rect(6, 28, 18, 126, 4, soft('#8F5A4A')),
      line('M11 36v106', 4, '#fff', 'opacity=".4"'),
      rect(5, 120, 20, 12, 3, soft(COLOURS.honey)),
      rect(7, 150, 16, 16, 6, soft('#E8C9A8')),
    ].join(''),
    lift,
  );

export function makeUp(look: MakeUpLook = {}) {
  const {
    age = 'woman',
    tone = 'fair',
    eyes = '#7A4E35',
    lenses = '#5FA8C9',
    brows = '#6B3A30',
    foundation = ['#FFF6EE', '#FFE9DD'],
    powders = ['#F58AAE', '#8F4FA3', '#FFCB6B'],
    blush = '#FF7F93',
    lipstick: rouge = '#D93A56',
  } = look;
  const [inner, outer, middle] = powders;
  return {
    // The face.
    泛红: {
      ...layer(spots + oval(0, 78, 50, 40, glow('#FF5F4E99', '#FF5F4E00')), 480, 460, { x: 0, y: -50 }),
      density: 0.9,
    },
    眼袋: layer(bothEyes(bag), 420, 70, { x: 0, y: -66 }),
    神仙水层: skin(
      overFace(down('#E4F8FFAA', '#BFEAF7AA'), '', age),
      ...[
        [-110, -70, 60, 22, 30],
        [90, -120, 40, 15, -20],
        [-130, 110, 44, 18, -40],
        [126, 120, 40, 16, 40],
        [0, 248, 44, 12, 0],
      ].map(([x, y, rx, ry, turn]) => put(x!, y!, oval(0, 0, rx!, ry!, '#FFFFFF', 'opacity=".75"'), turn)),
    ),
    粉底层: skin(
      overFace(down(...foundation), 'opacity=".93"', age),
      oval(-150, 56, 70, 34, glow('#FFFFFFCC', '#FFFFFF00')),
      oval(150, 56, 70, 34, glow('#FFFFFFCC', '#FFFFFF00')),
      oval(0, -120, 110, 50, glow('#FFFFFFAA', '#FFFFFF00')),
    ),
    鼻子: { ...layer(fineNose(foundation[1]), 80, 70, { x: 0, y: -78 }), cover: true },
    素鼻: { ...layer(fineNose(SKINS[tone]), 80, 70, { x: 0, y: -78 }), cover: true },
    颈耳: { ...layer(aroundFace(foundation[1], age), 580, 440, { x: 0, y: -190 }), density: 0.6 },
    腮红1层: around(
      [-1, 1]
        .map((side) =>
          put(side * 150, 92, oval(0, 0, 62, 40, glow(`${blush}DD`, `${blush}88`, `${blush}00`)), side * 16),
        )
        .join(''),
      440,
      110,
      -92,
    ),
    眼影1层: { ...around(bothEyes(lidPowder(inner, inner)), 420, 112, 50), density: 1 },
    眼影2层: {
      ...around(bothEyes(lidPowder(`${outer}33`, `${outer}55`, `${outer}DD`, outer)), 420, 112, 50),
      density: 1,
    },
    眼影3层: {
      ...around(bothEyes(lidPowder(middle, `${middle}EE`, `${middle}44`, `${middle}33`)), 420, 112, 50),
      density: 1,
    },
    眼珠: { ...large(layer(bothEyes(fineEye(eyes)), 420, 150)), cover: true },
    美瞳: layer(put(0, 0, iris(lenses), 0, 1.16), 86, 94),
    眉毛: layer(bothEyes(fineBrow(brows, false)), 420, 60, { x: 0, y: 116 }),
    画眉层: around(bothEyes(fineBrow(brows)), 420, 60, 124),
    嘴唇: {
      ...layer(
        fineLips('#DDA99C', 0.15) + line('M-30-12v8M-8 18v9M22 14v10M38-10v7', 3, '#B97F74', 'opacity=".6"'),
        160,
        90,
      ),
      cover: true,
    },
    润唇层: { ...layer(fineLips('#F2968C', 0.9), 160, 90), cover: true },
    口红层: { ...layer(fineLips(rouge, 0.75), 160, 90), cover: true },
    睫毛: layer(falseLashes(), 220, 120, { x: 14, y: 42 }),
    闭眼: large(layer(bothEyes(fineLid(tone)), 430, 170)),
    闭眼妆: large(layer(bothEyes(fineLid(tone, [middle, inner, outer])), 430, 170)),
    /** The ring that shows where a drop belongs. */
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
    眼膜: { ...layer(patch(0), 160, 84, { x: 2, y: -10 }), ...lift },

    // The tray.
    神仙水: pipette('#E9AE3E', '#8FE0F0'),
    唇膏笔: lipstick('#F7A79B', COLOURS.mint),
    喷雾: spray(COLOURS.sky),
    /** A contact lens in its dish. */
    美瞳片: svg(
      104,
      104,
      [
        oval(52, 52, 51, 51, soft(COLOURS.white)),
        oval(52, 54, 42, 42, down('#9FD8EE', '#D5F1FA')),
        oval(52, 54, 33, 33, 'none', `stroke="${darker(lenses, 0.3)}" stroke-width="4"`),
        oval(52, 54, 24, 24, 'none', `stroke="${lenses}" stroke-width="17" opacity=".75"`),
        Array.from({ length: 16 }, (_, i) =>
          put(52, 54, line('M0-18V-29', 3, '#D5F1FA', 'opacity=".7"'), i * 22.5),
        ).join(''),
        path('M28 38C36 24 54 20 66 26C54 26 40 32 34 44z', '#FFFFFF', 'opacity=".9"'),
      ].join(''),
      lift,
    ),
    粉底液: tube('#EBC09A', put(0, 0, heart('#F2968C'), 0, 0.8)),
    粉底刷: makeupBrush(COLOURS.honey, '#FBD9B8'),
    眉笔: pencil(brows),
    眼影刷: makeupBrush(COLOURS.lilac, '#F6E6DA'),
    腮红刷: makeupBrush(COLOURS.rose, '#F6E6DA'),
    口红: lipstick(rouge),
    刷头1: tuft(inner),
    刷头2: tuft(outer),
    刷头3: tuft(middle),
    刷头4: tuft(blush),
    /** The colours lie one above the other, so that the brush crosses no other colour on its way to the face. */
    眼影盒: svg(
      156,
      456,
      rect(0, 0, 156, 456, 34, soft('#6D5368')) +
        rect(7, 7, 142, 440, 28, '#5A4256') +
        powders.map((_, i) => rect(16, 22 + i * 146, 124, 120, 24, '#3F2C3B')).join(''),
      lift,
    ),
    粉1: powder(inner),
    粉2: powder(outer),
    粉3: powder(middle),
    腮红盒: svg(
      150,
      150,
      oval(75, 75, 75, 75, soft('#6D5368')) +
        oval(75, 75, 60, 60, darker(blush, 0.3)) +
        oval(75, 77, 56, 56, soft(lighter(blush, 0.12))) +
        put(75, 80, heart(lighter(blush, 0.4)), 0, 1.8) +
        gleam(48, 34, 50, 8, 0.55),
      lift,
    ),
  };
}
