// The pictures of the template screens.

import { art, icon, svg, target } from '../art/define.ts';
import { barFill, barGroove } from '../art/kit.ts';
import { down, line, path, put, rect } from '../art/paint.ts';

const key = icon('old-key', 62, { turn: 20, shadow: 'lift' });

const RAYS = 14;
const ray = (i: number) => put(260, 260, path('M0 0L-30 255A257 257 0 0 1 30 255Z', 'url(#ray)'), (i * 360) / RAYS);

export default art({
  key,
  'key/none': target(key, 0.3),
  coin: icon('coin', 58, { shadow: 'lift' }),
  box: icon('wrapped-gift', 92, { shadow: 'lift' }),
  'box/open': svg(
    100,
    84,
    rect(4, 30, 92, 54, 10, down('#FF9C8A', '#E9604F')) +
      rect(42, 30, 16, 54, 0, '#FFD978') +
      rect(8, 24, 84, 18, 9, '#8F3A30') +
      rect(8, 24, 84, 7, 3.5, '#B9503F'),
    { shadow: 'lift' },
  ),
  tick: svg(44, 44, line('M7 23l11 12L38 8', 9, '#4CC79B')),
  square: svg(
    56,
    56,
    rect(0, 3, 56, 53, 15, '#B9713F') + rect(0, 0, 56, 53, 15, '#E8A968') + rect(5, 5, 46, 43, 10, '#FFFDF8'),
  ),
  light: svg(
    520,
    520,
    `<defs><radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="256"><stop offset=".2" stop-color="#FFD978"/><stop offset="1" stop-color="#FFD978" stop-opacity="0"/></radialGradient></defs>${Array.from({ length: RAYS }, (_, i) => ray(i)).join('')}`,
    { density: 0.8 },
  ),
  hat: icon('top-hat', 150, { shadow: 'lift' }),
  screen: icon('television', 250, { shadow: 'rest' }),
  pause: svg(44, 44, rect(7, 5, 11, 34, 5, '#fff') + rect(26, 5, 11, 34, 5, '#fff')),
  groove: barGroove(36),
  life: barFill('mint', 28),
});
