// Nesting dolls on a stage in winter. There are five sizes, all in two halves, and a kitten in the middle.

import { type Art, art, svg, target } from '../../art/define.ts';
import { scene } from '../../art/light.ts';
import { at, down, glow, line, oval, path, rect, scatter, soft } from '../../art/rooms.ts';
import { BOARDS, FLOOR, LAMPS } from './places.ts';

/** Colours of scarf, dress and flower for each doll. */
const COLOURS = [
  ['#FFD978', '#FFB03B', '#FF6B5C'],
  ['#9BEBCB', '#4CC79B', '#FFD978'],
  ['#FFB4C4', '#F2789A', '#FF9C8A'],
  ['#A9E3FF', '#5FB8EA', '#FFD978'],
  ['#D9C2FF', '#A884E6', '#FFB4C4'],
  ['#FF9C8A', '#F0574A', '#FFC24D'],
] as const;

/** y of the seam between the halves of a doll. Dolls are drawn at 200 x 300 units and then scaled. */
const SEAM = 168;

const defs = ([scarf, dress]: readonly string[]) => `
  <linearGradient id="scarf" x2="0" y2="1"><stop stop-color="${scarf}"/><stop offset="1" stop-color="${dress}"/></linearGradient>
  <linearGradient id="dress" x2="0" y2="1"><stop stop-color="${dress}"/><stop offset="1" stop-color="${dress}"/></linearGradient>
  <radialGradient id="side" cx=".34" cy=".3" r=".85"><stop stop-color="#fff" stop-opacity=".34"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#6B3F2A" stop-opacity=".3"/></radialGradient>
  <radialGradient id="cheek"><stop stop-color="#FF8B7A" stop-opacity=".8"/><stop offset="1" stop-color="#FF8B7A" stop-opacity="0"/></radialGradient>`;

const BODY =
  'M100 6c44 0 66 32 66 68 0 22-8 34-4 50 5 20 26 36 26 80 0 58-34 90-88 90S12 262 12 204c0-44 21-60 26-80 4-16-4-28-4-50C34 38 56 6 100 6z';

const FACE = `
  <ellipse cx="100" cy="78" rx="44" ry="42" fill="#FFE9D2"/>
  <path d="M56 74c2-30 22-42 44-42s42 12 44 42c-14-4-26-14-30-26-8 16-34 24-58 26z" fill="#8A4A24"/>
  <ellipse cx="82" cy="82" rx="6" ry="8" fill="#4A2A18"/><ellipse cx="118" cy="82" rx="6" ry="8" fill="#4A2A18"/>
  <circle cx="80" cy="79" r="2.4" fill="#fff"/><circle cx="116" cy="79" r="2.4" fill="#fff"/>
  <ellipse cx="70" cy="96" rx="12" ry="8" fill="url(#cheek)"/><ellipse cx="130" cy="96" rx="12" ry="8" fill="url(#cheek)"/>
  <path d="M91 98c3 8 15 8 18 0" fill="none" stroke="#E0604F" stroke-width="4" stroke-linecap="round"/>`;

const flower = (x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288]
    .map((turn) => `<ellipse cy="-13" rx="9" ry="13" fill="${colour}" transform="rotate(${turn})"/>`)
    .join('')}<circle r="8" fill="#fff" opacity=".85"/></g>`;

const dress = (flowers: string) => `
  <path d="M38 150c30 22 94 22 124 0l26 54c0 58-34 90-88 90S12 262 12 204z" fill="url(#dress)"/>
  <path d="M100 150c36 0 52 34 52 70s-18 66-52 66-52-30-52-66 16-70 52-70z" fill="#FFF6E6"/>
  ${flower(100, 226, 1.5, flowers)}${flower(70, 258, 0.7, flowers)}${flower(130, 258, 0.7, flowers)}
  <path d="M30 190c-6 8-8 18-8 30M170 190c6 8 8 18 8 30" stroke="#fff" stroke-opacity=".45" stroke-width="5" stroke-linecap="round" fill="none"/>`;

const whole = (colours: readonly string[]) => `
  <path d="${BODY}" fill="url(#scarf)"/>${dress(colours[2]!)}${FACE}
  <path d="M84 128l16 10 16-10 6 20-22-8-22 8z" fill="${colours[2]}"/>
  <path d="${BODY}" fill="url(#side)"/>`;

/** A whole doll, or one of its halves. The opening of a lower half is a separate picture, see `mouth`. */
function doll(number: number, height: number, part?: 'top' | 'bottom'): Art {
  const colours = COLOURS[number - 1]!;
  const size = height / 300;
  const shape = (clip: string) =>
    `<g transform="scale(${size})"><defs>${defs(colours)}<clipPath id="half">${clip}</clipPath></defs><g clip-path="url(#half)">${whole(colours)}</g></g>`;
  if (part === 'top') {
    const clip = `<path d="M0 0h200v${SEAM}h-20a80 11 0 0 1-160 0H0z"/>`;
    return svg(200 * size, (SEAM + 11) * size, shape(clip), { shadow: 'lift' });
  }
  if (part === 'bottom') {
    const clip = `<path d="M0 ${SEAM}h20a80 11 0 0 0 160 0h20v140H0z"/>`;
    const body = shape(clip).replace('>', `><g transform="translate(0 -${SEAM - 12})">`);
    const rim = `<path d="M20 13.500a80 11 0 0 0 160 0" transform="scale(${size})" fill="none" stroke="#C98B58" stroke-width="3"/>`;
    return svg(200 * size, (300 - SEAM + 12) * size, `${body}</g>${rim}`, { shadow: 'lift' });
  }
  return svg(200 * size, 300 * size, shape('<rect width="200" height="300"/>'), { shadow: 'lift' });
}

/** The ears of the kitten, which is the smallest figure. */
const CAT = `
  <path d="M52 62C42 32 44 12 54 8c10-2 30 16 38 26zM148 62c10-30 8-50-2-54-10-2-30 16-38 26z" fill="#F59A45"/>
  <path d="M58 44c-4-16-2-24 2-26 6 0 14 8 20 16zM142 44c4-16 2-24-2-26-6 0-14 8-20 16z" fill="#FF9C8A"/>`;

const kitten = (height: number): Art => {
  const size = height / 300;
  const face = `<ellipse cx="100" cy="96" rx="34" ry="22" fill="#FFF1DA"/><ellipse cx="78" cy="80" rx="8" ry="10" fill="#4A2A18"/><ellipse cx="122" cy="80" rx="8" ry="10" fill="#4A2A18"/><circle cx="75" cy="76" r="3" fill="#fff"/><circle cx="119" cy="76" r="3" fill="#fff"/><path d="M94 90h12l-6 7z" fill="#FF6B5C"/><path d="M100 97v5c-2 6-12 6-14 0M100 102c2 6 12 6 14 0" fill="none" stroke="#8A4A24" stroke-width="4" stroke-linecap="round"/><path d="M92 40h16l-8 22z" fill="#E5822F"/><path d="M54 92l-26-4M54 102l-24 8M146 92l26-4M146 102l24 8" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;
  return svg(
    200 * size,
    300 * size,
    `<g transform="scale(${size})"><defs>${defs(['#FFC27A', '#F59A45'])}</defs>${CAT}<path d="${BODY}" fill="url(#scarf)"/><path d="M100 150c36 0 52 34 52 70s-18 66-52 66-52-30-52-66 16-70 52-70z" fill="#FFF6E6"/>${face}<path d="M60 130h80v14H60z" fill="#FF6B5C"/><circle cx="100" cy="144" r="13" fill="#FFD24D"/><path d="${BODY}" fill="url(#side)"/></g>`,
    { shadow: 'lift' },
  );
};

/** Height of each figure, the smallest first. */
export const HEIGHTS = [88, 136, 186, 238, 294, 354];

const half = (number: number, part: 'top' | 'bottom') => doll(number - 1, HEIGHTS[number - 1]!, part);

/** The opening of a doll's lower half. It is drawn behind the figure that stands in the doll. */
const mouth = (number: number): Art => {
  const size = HEIGHTS[number - 1]! / 300;
  return svg(
    164 * size,
    24 * size,
    `<g transform="scale(${size})"><ellipse cx="82" cy="12" rx="81" ry="11.500" fill="#C98B58"/><ellipse cx="82" cy="13" rx="77" ry="10" fill="#8A4A24"/></g>`,
  );
};

const whole6 = doll(5, HEIGHTS[5]!);

// ---- a stage in winter

const star = (x: number, y: number, size: number) =>
  path(
    `M${x} ${y - size}q${size * 0.16} ${size * 0.84} ${size} ${size}q${-size * 0.84} ${size * 0.16} ${-size} ${size}q${-size * 0.16} ${-size * 0.84} ${-size} ${-size}q${size * 0.84} ${-size * 0.16} ${size} ${-size}z`,
    '#FFF3C4',
  );

/** A tower with an onion dome, positioned by its base. */
const tower = (x: number, height: number, wide: number, colour: string) =>
  at(
    x,
    BOARDS,
    [
      rect(-wide / 2, -height, wide, height + 6, 6, down('#E9DDF8', '#B9A8DC')),
      ...[0.3, 0.62].map((share) => rect(-wide * 0.13, -height * share - 20, wide * 0.26, 38, wide * 0.13, '#FFDF8F')),
      rect(-wide / 2 - 7, -height - 6, wide + 14, 14, 6, '#FFFFFF'),
      path(
        `M${-wide * 0.46} ${-height - 4}C${-wide * 0.95} ${-height - wide * 0.5} ${-wide * 0.4} ${-height - wide * 0.86} 0 ${-height - wide * 1.36}C${wide * 0.4} ${-height - wide * 0.86} ${wide * 0.95} ${-height - wide * 0.5} ${wide * 0.46} ${-height - 4}z`,
        soft(colour),
      ),
      path(
        `M${-wide * 0.1} ${-height - 6}C${-wide * 0.3} ${-height - wide * 0.5} ${-wide * 0.1} ${-height - wide * 0.9} 0 ${-height - wide * 1.3}C${wide * 0.1} ${-height - wide * 0.9} ${wide * 0.3} ${-height - wide * 0.5} ${wide * 0.1} ${-height - 6}z`,
        '#fff',
        'opacity=".35"',
      ),
      oval(0, -height - wide * 1.4, 6, 6, '#FFD34D'),
    ].join(''),
  );

/** Half of the curtain, gathered at the side. */
const curtain = (side: 1 | -1) =>
  at(
    side * 667,
    BOARDS - 10,
    `<g transform="scale(${-side} 1)">${[
      path('M-260-520H168C176-330 116-170 44-92 60-40 66-10 62 20H-260z', down('#FF8B7C', '#E0574F', '#C2433F')),
      ...[-200, -120, -50, 10, 66, 116].map((x) =>
        line(`M${x + 40}-500C${x + 46}-300 ${x * 0.5 + 10}-160 ${x * 0.3 - 6}-84`, 12, '#A93536', 'opacity=".35"'),
      ),
      path('M-260-108H44c12 8 12 26 0 34H-260z', down('#FFE39A', '#E9A93C')),
      oval(30, -60, 11, 15, '#F4BE52') + line('M24-46v26M30-46v30M36-46v26', 4, '#E9A93C'),
    ].join('')}</g>`,
  );

const stage = [
  rect(0, 0, 1800, 500 - BOARDS + 10, 0, down('#3F4E9E', '#7C7FCB', '#F0B9C6')),
  scatter(46, 1800, 380, (x, y, i) => star(x, 20 + y, 3 + (i % 4) * 1.4)),
  at(
    0,
    42,
    oval(0, 0, 330, 330, glow('#FFF1C8A8', '#FFE9B830', '#FFE9B800')) +
      oval(0, 0, 214, 214, down('#FFF9E2', '#FFE9B8')),
  ),
  ...[-1, 1].map((side) =>
    path(
      side < 0
        ? `M300 ${500 - BOARDS}C380 ${440 - BOARDS} 520 ${430 - BOARDS} 660 ${500 - BOARDS}z`
        : `M1140 ${500 - BOARDS}C1280 ${430 - BOARDS} 1420 ${440 - BOARDS} 1500 ${500 - BOARDS}z`,
      '#F6F0FF',
    ),
  ),
  tower(-404, 226, 64, '#F2789A'),
  tower(-318, 150, 54, '#4CC79B'),
  tower(336, 170, 58, '#5FB8EA'),
  tower(420, 246, 66, '#FFB03B'),
  rect(0, 490 - BOARDS, 1800, 22, 0, '#FFFFFF'),
  rect(0, 504 - BOARDS, 1800, 600, 0, down('#F2B77E', '#CE8850')),
  ...Array.from({ length: 17 }, (_, i) =>
    line(`M${900 + (i - 8) * 96} ${506 - BOARDS}L${900 + (i - 8) * 190} 1000`, 4, '#A9643A', 'opacity=".3"'),
  ),
  // The turntable in a spotlight.
  oval(900, 520 - FLOOR, 430, 120, glow('#FFF6D0B0', '#FFF0B800')),
  oval(900, 516 - FLOOR, 226, 54, '#8A4A2A', 'opacity=".3"'),
  oval(900, 506 - FLOOR, 216, 50, down('#E9A93C', '#B9762A')),
  oval(900, 494 - FLOOR, 216, 50, down('#FFF3D2', '#FFD98A')),
  oval(900, 494 - FLOOR, 188, 40, 'none', 'stroke="#F0574A" stroke-width="5" stroke-dasharray="18 12" opacity=".7"'),
  ...LAMPS.map(({ x, y }) => oval(900 + x, 500 - y, 10, 9, '#8A5A2A') + oval(900 + x, 498 - y, 8, 7, '#D9B98A')),
  curtain(-1),
  curtain(1),
  // The valance at the top, behind the level's countdown.
  path(`M0 0H1800V150${'q-45 56 -90 0t-90 0'.repeat(10)}z`, down('#E0574F', '#FF8B7C')),
  path(`M1800 150${'q-45 56 -90 0t-90 0'.repeat(10)}`, 'none', 'stroke="#FFD978" stroke-width="9"'),
].join('');

export default art({
  room: scene('noon', stage),
  小猫: kitten(196),
  灯: svg(90, 90, oval(45, 45, 45, 45, glow('#FFF3B0E0', '#FFD97860', '#FFD97800')) + oval(45, 45, 9, 8, '#FFFFFF'), {
    density: 1,
  }),
  雪: svg(16, 16, oval(8, 8, 8, 8, '#FFFFFF'), { density: 1 }),
  shape: target(whole6, 0.3),
  '1': kitten(HEIGHTS[0]!),
  '2底': half(2, 'bottom'),
  '2盖': half(2, 'top'),
  '3底': half(3, 'bottom'),
  '3盖': half(3, 'top'),
  '4底': half(4, 'bottom'),
  '4盖': half(4, 'top'),
  '5底': half(5, 'bottom'),
  '5盖': half(5, 'top'),
  '6底': half(6, 'bottom'),
  '6盖': half(6, 'top'),
  '2口': mouth(2),
  '3口': mouth(3),
  '4口': mouth(4),
  '5口': mouth(5),
  '6口': mouth(6),
});
