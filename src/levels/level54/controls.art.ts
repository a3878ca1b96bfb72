// A panel with arrows that lead to the other sides of the car, and a rack for the tools.

import { svg } from '../../art/define.ts';
import { COLOURS, darker, down, gleam, line, oval, path, put, rect, round, soft } from '../../art/paint.ts';
import { PANEL, RACK } from './places.ts';

export const panel = svg(
  PANEL.width,
  PANEL.height,
  [
    rect(0, 0, PANEL.width, PANEL.height, 34, down('#F6F1FF', '#C6B8EE')),
    rect(12, 108, PANEL.width - 24, 208, 24, '#4B4088'),
    gleam(24, 7, 80, 7, 0.9),
  ].join(''),
  { shadow: 'rest', density: 0.7 },
);

const button = (turn: number) =>
  svg(
    104,
    92,
    [
      rect(2, 10, 100, 82, 28, darker(COLOURS.honey, 0.4)),
      rect(2, 2, 100, 80, 28, soft(COLOURS.honey)),
      gleam(20, 8, 64, 8, 0.7),
      put(
        52,
        42,
        path(
          'M0-22L26 8Q30 16 20 16H-20Q-30 16-26 8z',
          '#FFF8EC',
          'stroke="#FFF8EC" stroke-width="6" stroke-linejoin="round"',
        ),
        turn,
      ),
    ].join(''),
    { density: 1.2 },
  );
export const buttons = { 上: button(0), 下: button(180) };

const sign = (body: string) => svg(76, 56, put(38, 28, body), { density: 1.2 });
/**
 * The signs in the panel for the outside, the inside and the underside of the car. They are white, so that the level
 * can tint them.
 */
export const signs = {
  标外面: sign(
    path('M-34 8C-34-4-26-6-18-8L-8-22H14L26-8C34-6 36 0 34 12H-34z', '#fff') +
      oval(-16, 14, 9, 9, '#fff') +
      oval(18, 14, 9, 9, '#fff'),
  ),
  标里面: sign(rect(4, -26, 16, 44, 8, '#fff') + rect(-22, 4, 42, 16, 8, '#fff')),
  标底下: sign(
    rect(-32, -22, 16, 14, 5, '#fff') +
      rect(-32, 8, 16, 14, 5, '#fff') +
      rect(16, -22, 16, 14, 5, '#fff') +
      rect(16, 8, 16, 14, 5, '#fff') +
      line('M-24 0H24M-24-14V14M24-14V14', 7, '#fff'),
  ),
};

export const rack = svg(
  RACK.width,
  RACK.height,
  [
    rect(0, 0, RACK.width, RACK.height, 40, down('#F6F1FF', '#C6B8EE')),
    rect(16, 16, RACK.width - 32, RACK.height - 32, 28, down('#6F62B4', '#564A98')),
    ...[70, 206].flatMap((x) => [46, 238].map((y) => oval(x, y, 9, 9, round('#F4F8FB')))),
    gleam(40, 6, 190, 7, 0.9),
  ].join(''),
  { shadow: 'rest', density: 0.5 },
);
