// A camel from the front. Its lower jaw is a separate picture, so that the camel can chew.

import { type Art, svg } from './define.ts';
import { across, COLOURS, darker, down, line, oval, path, put, rect, round, soft } from './paint.ts';

const FUR = '#DFA05C';
const MUZZLE = '#F6D3A2';

/** The head takes up the top 170 units. The neck reaches down to the lower edge. */
export const camel = (height = 420): Art =>
  svg(
    220,
    height,
    [
      path(
        `M74 150C70 230 58 ${height - 80} 34 ${height}H186C162 ${height - 80} 150 230 146 150z`,
        across('#EDBB80', '#DFA262', '#C98749'),
      ),
      line(`M84 220C80 290 74 330 62 ${height - 14}`, 6, '#fff', 'opacity=".25"'),
      ...[-1, 1].map((side) =>
        put(110 + side * 66, 64, oval(0, 0, 26, 14, soft(FUR)) + oval(side * 3, 1, 16, 7, '#F3A58C'), side * -28),
      ),
      path('M110 14C58 14 44 56 50 96c4 34 22 70 60 70s56-36 60-70C176 56 162 14 110 14z', round(FUR)),
      ...[-18, -6, 6, 18].map((x, i) =>
        put(110 + x, 24, oval(0, -8, 11, 18, soft(darker(FUR, 0.24))), x * -1.4 + (i % 2) * 6),
      ),
      ...[-1, 1].map((side) =>
        put(
          110 + side * 34,
          82,
          oval(0, 0, 17, 17, '#FFFFFF') +
            oval(-side * 3, 4, 10, 10, COLOURS.ink) +
            oval(-side * 3 - 3, 1, 3.5, 3.5, '#fff') +
            // Half-closed eyes with long lashes.
            path('M-20 2C-20-26 20-26 20 2z', soft(darker(FUR, 0.12))) +
            line('M-20 2H20', 5, '#8A5530') +
            line(`M${side * 14} 3l${side * 10} 8M${side * 19} 0l${side * 11} 3`, 4, '#8A5530'),
        ),
      ),
      oval(110, 134, 52, 38, down(MUZZLE, '#E9BC84')),
      // A colourful halter.
      line('M58 112Q110 92 162 112', 8, COLOURS.coral),
      ...[-1, 1].map((side) => oval(110 + side * 54, 116, 12, 12, round(COLOURS.honey))),
      ...[-1, 1].map((side) => oval(110 + side * 18, 124, 6, 9, '#A9683C')),
      line('M110 134v12', 4, '#B97F4E'),
    ].join(''),
    { density: 1 },
  );

/** The lower jaw, which moves from side to side. Its centre belongs about 150 below the upper edge of `camel`. */
export const camelJaw = (): Art =>
  svg(
    84,
    44,
    [
      path('M4 8C10 36 26 44 42 44S74 36 80 8C60 18 24 18 4 8z', soft('#F0C48E')),
      line('M6 8C24 18 60 18 78 8', 4.5, '#A9683C'),
      rect(32, 13, 9, 10, 3, '#FFFDF4') + rect(43, 13, 9, 10, 3, '#FFFDF4'),
    ].join(''),
  );
