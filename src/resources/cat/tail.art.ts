// The large tail that sweeps across the whole screen, drawn along a curve.

import { across, line, path } from '../../art/paint.ts';

export const TAIL = { width: 340, height: 900 };

/** A point on the tail's centre line, and half of the tail's width there. `t` is 0 at the root and 1 at the tip. */
const spine = (t: number) => {
  const round = Math.sqrt(Math.max(0, 1 - Math.max(0, (t - 0.78) / 0.22) ** 2));
  return {
    x: 170 + 74 * Math.sin(t * 5.8) * t ** 0.5,
    y: TAIL.height - t * (TAIL.height - 16),
    half: (48 + 38 * Math.sin(t * 2.4)) * round,
  };
};

/** A point of the tail. `side` is -1 at the left edge and 1 at the right one. */
function beside(t: number, side: number): string {
  const { x, y, half } = spine(t);
  const ahead = spine(t + 0.01);
  const length = Math.hypot(ahead.x - x, ahead.y - y);
  const [dx, dy] = [(ahead.x - x) / length, (ahead.y - y) / length];
  return `${(x - dy * half * side).toFixed(1)} ${(y + dx * half * side).toFixed(1)}`;
}

const steps = (from: number, to: number, count = 24) =>
  Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count);

/** A section of the tail. Its ends are curved, which makes it look round. */
function band(from: number, to: number, fill: string, bend = 0.028, fringe = 0): string {
  const end = (at: number, sides: number[], rough: number) =>
    sides.map((side, i) => beside(at === 1 ? 1 : at - bend * (1 - side ** 2) + (i % 2) * rough, side));
  const points = [
    ...steps(from, to).map((t) => beside(t, -1)),
    ...end(to, steps(-1, 1, 12), 0),
    ...steps(to, from).map((t) => beside(t, 1)),
    ...end(from, steps(1, -1, 12), fringe),
  ];
  return path(`M${points.join('L')}z`, fill);
}

const edge = (from: number, to: number, side: number) =>
  `M${steps(from, to)
    .map((t) => beside(t, side))
    .join('L')}`;

export const tail = [
  band(0, 1, across('#FFC885', '#F9A758', '#E9873A'), 0),
  ...[0.16, 0.3, 0.44, 0.58].map((t) => band(t, t + 0.065, across('#EE9443', '#DD7526'))),
  band(0.76, 1, across('#FFFFFF', '#FFF4E2', '#F6D9B5'), 0.02, -0.022),
  line(edge(0.8, 0.93, -0.62), 13, '#fff', 'opacity=".9"'),
  line(edge(0.5, 0.72, -0.66), 11, '#fff', 'opacity=".35"'),
].join('');
