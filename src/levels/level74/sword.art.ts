// A bronze sword from an ancient grave, and everything that covers it. The tip points to the left. Most pictures are
// 720 by 150.

import { type Art, type Look, svg } from '../../art/define.ts';
import {
  cut,
  dirt,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  round,
  scatter,
  soft,
  words,
} from '../../art/rooms.ts';
import { BLADE } from './places.ts';
import { INSCRIPTION } from './texts.ts';

const { width, height } = BLADE;
const MIDDLE = height / 2;

/** The blade is widest at the guard. To the right of the guard is the tang. */
export const OUTLINE =
  'M6 75L104 26C220 6 320 34 430 26C490 22 540 16 580 12L586 52H708V98H586L580 138C540 134 490 128 430 124C320 116 220 144 104 124z';
const EDGES =
  'M582 12C540 16 490 22 430 26C320 34 220 6 104 26L6 75L104 124C220 144 320 116 430 124C490 128 540 134 582 138';

/** Options for pictures of layers. Only their visible parts count when the player paints or wipes them. */
const covering = { cover: true, density: 1 } as const;
const over = (body: string, look: Look = covering): Art => svg(width, height, body, look);

/** The metal is bright above the ridge, and darker below. */
export const blade = (): Art =>
  over(
    cut(
      OUTLINE,
      rect(0, 0, width, MIDDLE, 0, down('#FFE9A6', '#F3C35A')) +
        rect(0, MIDDLE, width, MIDDLE, 0, down('#D5953A', '#F0BE5C')) +
        rect(586, 50, 130, 50, 0, down('#D9A752', '#A8742F')) +
        rect(6, MIDDLE - 2, 580, 4, 0, '#FFF6D0', 'opacity=".8"') +
        line(EDGES, 16, '#FFF3C4', 'opacity=".55"'),
    ),
  );

/** The pattern on the front: lozenges, as on ancient bronze swords, and the face of a cat beside the guard. */
export const lozenges = (): Art =>
  over(
    `<g opacity=".5">${cut(
      'M96 75L150 40C240 30 330 44 430 42H470V108H430C330 106 240 120 150 110z',
      repeated(
        width,
        height,
        [54, 38],
        '<path d="M0 19L27 0L54 19L27 38z" fill="none" stroke="#6B3F1E" stroke-width="4"/><path d="M16 19L27 11L38 19L27 27z" fill="#6B3F1E"/>',
      ),
    )}</g>` +
      put(
        526,
        75,
        `<g opacity=".7">${line('M-34 24C-44-2-40-22-34-36L-14-24H14L34-36C40-22 44-2 34 24C18 38-18 38-34 24z', 5, '#6B3F1E')}${oval(-15, 0, 6, 8, '#6B3F1E')}${oval(15, 0, 6, 8, '#6B3F1E')}${line('M-8 16q4 5 8 0q4 5 8 0M-26 10l-16-3M-26 17l-15 4M26 10l16-3M26 17l15 4', 4, '#6B3F1E')}</g>`,
        -90,
      ),
  );

export const inscription = (): Art =>
  over(
    `<g opacity=".68">${[...INSCRIPTION].map((letter, i) => words(letter, 168 + i * 68, 94, 54, '#6B3F1E')).join('')}${line('M120 75h14M536 75h24', 5, '#6B3F1E')}</g>`,
  );

/** The width of the tip, which sticks out of the earth. */
const BARE_UNITS = 116;

/** The earth on the sword, and the things that are stuck in the earth. */
export const crust = (): Art => {
  const earth = dirt('mud', 790 - BARE_UNITS, 186);
  const finds = [
    put(
      210,
      78,
      line('M-34 0H30M-16-13l6 26M-2-12l6 24M12-10l5 20', 5, '#F3E4CC') +
        path('M28-11C48-11 52-4 54 0C52 4 48 11 28 11zM-32 0l-16-12v24z', '#F3E4CC'),
      -14,
    ),
    put(430, 112, oval(0, 0, 20, 15, round('#A79A92')) + oval(34, 8, 12, 9, round('#C3B5A8'))),
    put(560, 66, oval(0, 0, 19, 19, round('#8FA07A')) + rect(-6, -6, 12, 12, 1, '#6B4A32'), 12),
    put(330, 62, line('M-24 8q10-18 20-4t22-6', 9, '#E79A8C') + line('M-14 0l3 5M-4 3l4 4M8 4l1-6', 2, '#B8665A')),
    put(
      660,
      104,
      path('M-16 8C-18-14 14-18 18 4C10 14-8 16-16 8z', soft('#F2D3A8')) + line('M-8 6C-8-4 0-8 10-4', 3, '#C99B6C'),
    ),
  ];
  const body = earth.kind === 'svg' ? put(BARE_UNITS, 0, earth.body) + finds.join('') : '';
  return { ...earth, ...covering, width: 790, density: 0.8, body } as Art;
};

export const patina = (): Art => dirt('mould', width, height, { outline: OUTLINE, colour: '#5FA890', density: 0.8 });
export const tarnish = (): Art => dirt('rust', width, height, { outline: OUTLINE, colour: '#8E6A48', density: 0.8 });

/** The cleaning fluid, with small bubbles. */
export const film = (): Art =>
  over(
    `<g opacity=".8">${cut(
      OUTLINE,
      rect(0, 0, width, height, 0, down('#D9FBEA', '#8FE3C4')) +
        scatter(60, width, height, (x, y, i) =>
          oval(
            x,
            y,
            4 + ((i * 5) % 7) * 1.6,
            4 + ((i * 5) % 7) * 1.6,
            i % 3 ? '#FFFFFF' : '#6CCFAB',
            `opacity="${i % 3 ? 0.7 : 0.4}"`,
          ),
        ),
    )}</g>`,
    { ...covering, density: 0.8 },
  );

/** The foam, which sticks out above and below the blade. */
export const lather = (): Art => {
  const bubbles = scatter(150, 700, 130, (x, y, i) => {
    const r = 15 + ((i * 5) % 6) * 4;
    return (
      oval(x + 34, y + 30, r, r, down('#FFFFFF', '#DDF1FB')) + oval(x + 34 - r * 0.35, y + 30 - r * 0.4, 4, 3, '#fff')
    );
  });
  return svg(770, 190, `${rect(30, 30, 710, 130, 60, '#EDF8FE')}${bubbles}`, { ...covering, density: 0.8 });
};

export const drops = (): Art =>
  over(
    cut(
      OUTLINE,
      scatter(46, width, height, (x, y, i) => {
        const r = 3.5 + ((i * 5) % 7) * 1.1;
        return (
          oval(x, y, r, r * 1.25, down('#FFFFFFAA', '#8FD3EECC')) +
          oval(x - r * 0.3, y - r * 0.4, r * 0.3, r * 0.3, '#fff')
        );
      }),
    ),
    { ...covering, density: 0.8 },
  );

/** Reflections on the polished metal. */
export const shine = (): Art =>
  over(
    cut(
      OUTLINE,
      [
        [130, 26],
        [250, 60],
        [330, 18],
        [480, 44],
      ]
        .map(([x, wide]) => path(`M${x} 0h${wide}l-70 150h-${wide}z`, '#FFFFFF', 'opacity=".42"'))
        .join(''),
    ) + line(EDGES, 4, '#FFFFFF', 'opacity=".9"'),
  );

/** A thin, warm film of oil. */
export const oil = (): Art =>
  over(
    `<g opacity=".5">${cut(
      OUTLINE,
      rect(0, 0, width, height, 0, down('#FFF0B8', '#FFB85A')) +
        scatter(26, width, height, (x, y, i) => oval(x, y, 20 + (i % 4) * 9, 6, '#FFFFFF', 'opacity=".5"')),
    )}</g>`,
    { ...covering, density: 0.8 },
  );

/** The blunt edges, which are full of notches. */
export const bluntEdges = (): Art => {
  const notches = Array.from({ length: 22 }, (_, i) => {
    const x = 112 + i * 21;
    const up = i % 2 ? 1 : -1;
    return oval(x, MIDDLE + up * 50, 7 + (i % 3) * 3, 6, '#4E3A34', 'opacity=".75"');
  });
  return over(cut(OUTLINE, line(EDGES, 46, '#7F6A60') + line(EDGES, 22, '#A08C80') + notches.join('')));
};

/** The hilt, with its guard to the left. */
export const hilt = (): Art => {
  const cord = Array.from({ length: 8 }, (_, i) => line(`M${48 + i * 12} 40l8 40`, 6, '#8F3327', 'opacity=".6"'));
  return svg(
    186,
    120,
    [
      rect(34, 36, 118, 48, 14, down('#E4604C', '#B13A2E')),
      ...cord,
      gleam(44, 42, 96, 7, 0.4),
      path('M4 20C14 4 36 4 40 18V102C36 116 14 116 4 100C10 84 10 36 4 20z', down('#FFE08A', '#C98A30')),
      [36, 60, 84].map((y) => oval(24, y, 8, 8, round('#4FC3B5'))).join(''),
      oval(160, 60, 25, 34, down('#FFE08A', '#C98A30')),
      oval(160, 60, 15, 22, round('#4FC3B5')),
      line('M12 24C18 14 30 14 34 22', 4, '#fff', 'opacity=".7"'),
    ].join(''),
    { shadow: 'lift' },
  );
};

// ---- tools that only this level has

export const steelWool = (): Art =>
  svg(
    116,
    92,
    oval(58, 48, 54, 42, round('#B9C2CC')) +
      scatter(58, 100, 76, (x, y, i) => {
        const far = Math.hypot((x - 50) / 50, (y - 38) / 38);
        return far > 0.94
          ? ''
          : put(
              x + 8,
              y + 9,
              line('M-13 4C-9-12 10-12 11 1S-2 12-5 3', 3, i % 3 ? '#F3F7FA' : '#7C8794', 'opacity=".8"'),
              i * 47,
            );
      }) +
      oval(40, 26, 22, 10, glow('#FFFFFFAA', '#FFFFFF00')),
    { shadow: 'lift' },
  );

export const whetstone = (): Art =>
  svg(
    176,
    86,
    [
      rect(0, 12, 176, 74, 16, '#6E7A86'),
      rect(0, 0, 176, 72, 16, down('#C2CDD6', '#93A1AE')),
      rect(0, 40, 176, 32, 0, down('#D59A6C00', '#C98A5C')),
      scatter(40, 160, 60, (x, y, i) => oval(x + 8, y + 6, 2, 2, i % 2 ? '#fff' : '#5F6B77', 'opacity=".5"')),
      gleam(14, 6, 146, 7, 0.6),
    ].join(''),
    { shadow: 'lift' },
  );
