// A beauty salon in the evening: a tired face in front of a mirror with lights, and all the make-up for it.

import { type Art, art, svg } from '../../art/define.ts';
import { bareFace, layer, makeUp, tiedHair, waves, wavesBehind } from '../../art/people.ts';
import {
  COLOURS,
  closeUp,
  glow,
  line,
  lit,
  oval,
  path,
  put,
  round,
  shining,
  soft,
  vanityMirrorAt,
} from '../../art/rooms.ts';
import { tray } from '../../art/tools.ts';
import { MIRROR } from './places.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'sunset';
const HAIR = '#8A4038';
const FOUNDATION: [string, string] = ['#FFF6EE', '#FFE9DD'];
/** Large, smooth shapes do not need a high resolution. */
const large = (picture: Art) => ({ ...picture, density: 1.1 });

const pearl = [
  line('M0-44C-12-44-12-26 0-26', 5, soft('#E9B64F')),
  path('M0-26L14-8 0 10-14-8z', soft('#FFD873')),
  oval(0, 28, 17, 18, round('#FFF3EC')),
  oval(-6, 21, 5, 5, '#fff'),
].join('');

const band = [
  ...[-1, 1].map(
    (side) =>
      `<g transform="scale(${side} 1)">${path('M70-222C78-262 104-306 122-306C142-302 168-244 172-196z', soft(COLOURS.mint))}${path('M94-226C100-252 114-280 122-280C132-276 146-238 150-212z', soft('#FFB3BF'))}</g>`,
  ),
  line('M-226-56C-196-176-104-226 0-226S196-176 226-56', 56, soft(COLOURS.mint)),
  line('M-214-70C-186-166-100-210 0-210', 9, '#fff', 'opacity=".5" stroke-dasharray="1 17"'),
  line('M0-210C100-210 186-166 214-70', 9, '#fff', 'opacity=".5" stroke-dasharray="1 17"'),
].join('');

export default art({
  room: closeUp(
    { light: LIGHT, colour: '#E9A0B4', ground: 'marble' },
    vanityMirrorAt(MIRROR.x, MIRROR.y, MIRROR.width, MIRROR.height, '#F7C0A0'),
    shining(),
  ),
  /** A bulb that is switched on. */
  灯: svg(
    150,
    150,
    oval(75, 75, 74, 74, glow('#FFF6C8', '#FFE38AAA', '#FFD05A33', '#FFD05A00')) +
      path('M75 20Q79 71 130 75Q79 79 75 130Q71 79 20 75Q71 71 75 20z', '#FFFFFF', 'opacity=".75"') +
      oval(75, 75, 19, 19, '#FFFFFF'),
    { density: 0.8 },
  ),
  ...lit(LIGHT, {
    ...makeUp({ foundation: FOUNDATION }),
    tray: tray(404, 584, 'rose'),

    脸图: large(layer(bareFace('fair', 'robe', COLOURS.sky), 880, 760, { x: 0, y: -114 })),
    头发: { ...large(layer(tiedHair(HAIR), 540, 380, { x: 0, y: 110 })), cover: true },
    发箍: { ...large(layer(band, 520, 300, { x: 0, y: 176 })), ...lift, cover: true },
    长发: { ...layer(wavesBehind(HAIR), 740, 820, { x: 0, y: -100 }), density: 0.6 },
    化妆头发: large(layer(waves(HAIR), 740, 760, { x: 0, y: -60 })),
    耳环: { ...layer(pearl, 60, 110), ...lift },
    /** The make-up that the cat has tried on. It is drawn around the joint of the cat's head. */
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
