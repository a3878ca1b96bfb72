// The basin, the layers of dirt in it, and the water.

import { centred } from '../../art/circuits.ts';
import { lather } from '../../art/lather.ts';
import { blob, cut, darker, down, lighter, line, oval, path, put, rect, scatter } from '../../art/paint.ts';
import { BASIN, EDGE, FLOOR, isIn, WATER } from './places.ts';

const TILE = '#8FE3F0';

/** The hotel's emblem in blue tiles, which shows through the water. */
const mosaic = put(
  0,
  36,
  `<g transform="scale(1 .52)">${[
    path(
      'M-150-60L-140-190-50-130zM150-60L140-190 50-130z',
      '#3DB3DA',
      'stroke="#3DB3DA" stroke-width="22" stroke-linejoin="round"',
    ),
    oval(0, 0, 176, 146, '#4FC1E4'),
    path('M-20-146h40l-8 60h-24zM-74-134l30-8 8 44h-20zM74-134l-30-8-8 44h20z', '#2A93C4'),
    oval(-64, -10, 19, 27, '#1B6C9E') +
      oval(64, -10, 19, 27, '#1B6C9E') +
      oval(-58, -20, 7, 9, '#fff') +
      oval(70, -20, 7, 9, '#fff'),
    oval(0, 58, 74, 50, '#E6FAFF') + oval(0, 32, 15, 11, '#FF9C8A'),
    line('M-26 62q13 16 26 0 13 16 26 0', 8, '#1B6C9E'),
  ].join('')}</g>`,
);

export const basin = centred(
  BASIN,
  cut(
    EDGE,
    [
      rect(-540, -200, 1080, 400, 0, down(darker(TILE, 0.1), lighter(TILE, 0.2))),
      // The far wall and the side walls.
      path('M-340-183H340L302-99H-302z', down('#5FC6DC', '#8ADBE9')),
      path('M-340-183L-302-99-440 185H-520zM340-183L302-99 440 185H520z', '#74D0E2'),
      Array.from({ length: 16 }, (_, i) => rect(-339 + i * 42.5, -181, 38, 20, 4, i % 2 ? '#FFFFFF' : '#3FA9CC')).join(
        '',
      ),
      path(FLOOR, down('#A9ECF4', '#C9F6F8')),
      mosaic,
      Array.from({ length: 13 }, (_, i) =>
        line(`M${(i - 6) * 50}-99L${(i - 6) * 73} 185`, 3, '#fff', 'opacity=".5"'),
      ).join(''),
      [-82, -56, -20, 28, 92].map((y) => line(`M-460 ${y}H460`, 3, '#fff', 'opacity=".5"')).join(''),
      line('M-302-99H302L440 185M-302-99L-440 185', 5, '#4FB4CF', 'opacity=".5"'),
    ].join(''),
  ),
  { density: 0.9, shadow: undefined },
);

const inBasin = (things: string, density = 0.42) =>
  centred(BASIN, cut(EDGE, things), { cover: true, density, shadow: undefined });

const patch = (x: number, y: number, w: number, h: number, seed: number) =>
  blob(
    Array.from({ length: 17 }, (_, i): [number, number] => {
      const angle = (i / 17) * 2 * Math.PI;
      const reach = 0.82 + 0.18 * Math.sin(i * 2.3 + seed);
      return [Math.round(x + Math.cos(angle) * w * reach), Math.round(y + Math.sin(angle) * h * reach)];
    }),
  );
const spread = (count: number, draw: (x: number, y: number, i: number) => string) =>
  scatter(count, 1060, 380, (x, y, i) => draw(x - 530, y - 190, i));

/** The top layer of dirt: leaves and mud of a whole winter. */
export const scum = inBasin(
  [
    path(patch(-40, 40, 430, 130, 1), down('#8A6A44', '#5F4630')),
    path(patch(-150, 20, 210, 60, 3), '#A5835A', 'opacity=".7"'),
    path(patch(160, 90, 180, 54, 5), '#A5835A', 'opacity=".6"'),
    spread(56, (x, y, i) =>
      put(
        x,
        y,
        path('M0-15Q17-7 0 17-17-7 0-15z', ['#E09A45', '#C8653A', '#8FA848', '#F0C25A'][i % 4]!) +
          line('M0-9V14', 2, '#6B4A2A', 'opacity=".5"'),
        i * 47,
        0.9 + (i % 3) * 0.25,
      ),
    ),
  ].join(''),
  0.6,
);

const coat = (clear: number, colours: [string, string], ...things: string[]) =>
  inBasin(`<g opacity="${clear}">${rect(-540, -200, 1080, 400, 0, down(...colours))}${things.join('')}</g>`);

/** The lower layers of dirt: slippery algae, then yellow stains, then lime. */
export const dirts = {
  污垢3: coat(
    0.94,
    ['#4F7A3C', '#6E9A48'],
    spread(60, (x, y, i) =>
      oval(x, y, 34 + (i % 4) * 14, 14 + (i % 3) * 6, i % 2 ? '#3C6330' : '#8DB75A', 'opacity=".55"'),
    ),
    spread(34, (x, y, i) => line(`M${x} ${y}q${i % 2 ? 12 : -12}-16 2-32`, 6, '#A6CC6A', 'opacity=".7"')),
  ),
  污垢2: coat(
    0.86,
    ['#B9A65A', '#D0BC74'],
    spread(50, (x, y, i) =>
      path(patch(x, y, 44 + (i % 3) * 20, 16 + (i % 3) * 6, i), i % 2 ? '#9A8540' : '#DCCB8C', 'opacity=".55"'),
    ),
  ),
  污垢1: coat(
    0.66,
    ['#DCE3D8', '#EFF2E6'],
    spread(40, (x, y, i) =>
      oval(x, y, 20 + (i % 4) * 9, 10 + (i % 3) * 4, 'none', 'stroke="#A9B8AC" stroke-width="5" opacity=".8"'),
    ),
  ),
};

export const foam = lather(BASIN.width, BASIN.height, {
  outline: EDGE,
  isCut: true,
  isOn: isIn,
  density: 0.6,
});

// ---- water

const SURFACE = `M-334 -176H334L520 176H-520z`;
const size = { width: WATER.width, height: WATER.height };

/** The dirty water. It is pale, so that the level can tint it in the colour of the dirt. */
export const murk = centred(
  size,
  cut(
    SURFACE,
    `<g opacity=".88">${rect(-520, -176, 1040, 352, 0, down('#C9D2C6', '#F4F8F0'))}${scatter(30, 1000, 330, (x, y, i) => line(`M${x - 500} ${y - 160}q22-10 44 0t44 0`, 5, i % 2 ? '#FFFFFF' : '#A9B5A4', 'opacity=".6"'))}${scatter(16, 940, 300, (x, y, i) => oval(x - 470, y - 150, 8 + (i % 3) * 5, 5 + (i % 3) * 3, '#FFFFFF', 'opacity=".5"'))}</g>`,
  ),
  { density: 0.5, shadow: undefined },
);

export const water = centred(
  size,
  cut(
    SURFACE,
    `<g opacity=".7">${rect(-520, -176, 1040, 352, 0, down('#12A0DC', '#27C2EE', '#5FE2F4'))}${rect(-520, -176, 1040, 40, 0, down('#0E7FB888', '#0E7FB800'))}${scatter(
      22,
      1000,
      330,
      (x, y, i) => {
        const far = 0.6 + (y / 330) * 0.9;
        return put(
          x - 500,
          y - 160,
          line(`M-30 0q15-9 30 0t30 0`, 6, '#FFFFFF', `opacity="${0.5 + (i % 3) * 0.2}"`),
          0,
          far,
        );
      },
    )}</g>`,
  ),
  { density: 0.7, shadow: undefined },
);

/** Reflections of light on the water, which move all the time. */
export const ripples = centred(
  size,
  cut(
    SURFACE,
    scatter(34, 1000, 330, (x, y, i) => {
      const near = 0.5 + (y / 330) * 0.9;
      return put(
        x - 500,
        y - 165,
        path('M-40 0Q0-7 40 0 0 7-40 0z', '#FFFFFF', `opacity="${0.5 + (i % 3) * 0.25}"`),
        0,
        near * (0.7 + (i % 4) * 0.2),
      );
    }),
  ),
  { density: 0.6, shadow: undefined },
);
