// Nesting dolls on a mat: five sizes, the larger ones in halves, and somebody small who started it all.

import { type Art, art, svg } from '../../../tools/art/define.ts';

/** Scarf, dress, flower. */
const COLOURS = [
  ['#FFD978', '#FFB03B', '#FF6B5C'],
  ['#9BEBCB', '#4CC79B', '#FFD978'],
  ['#FFB4C4', '#F2789A', '#FF9C8A'],
  ['#A9E3FF', '#5FB8EA', '#FFD978'],
  ['#FF9C8A', '#F0574A', '#FFC24D'],
] as const;

/** Drawn 200 x 300 and scaled: the seam lies at y = 168. */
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

/** A doll so many units high, or one of its halves; the lower one shows its hollow. */
function doll(number: number, height: number, part?: 'top' | 'bottom'): Art {
  const colours = COLOURS[number - 1]!;
  const size = height / 300;
  const shape = (clip: string, more = '', below = '') =>
    `<g transform="scale(${size})"><defs>${defs(colours)}<clipPath id="half">${clip}</clipPath></defs>${below}<g clip-path="url(#half)">${whole(colours)}</g>${more}</g>`;
  const across = (y: number) => `<ellipse cx="100" cy="${y}" rx="80" ry="11"`;
  if (part === 'top') {
    const clip = `<path d="M0 0h200v${SEAM}h-20a80 11 0 0 1-160 0H0z"/>`;
    return svg(200 * size, (SEAM + 11) * size, shape(clip), { shadow: 'lift' });
  }
  if (part === 'bottom') {
    const rim = `<g transform="translate(0 -${SEAM - 12})">`;
    const clip = `<path d="M0 ${SEAM}h20a80 11 0 0 0 160 0h20v140H0z"/>`;
    const hollow = `${across(SEAM)} fill="#C98B58"/>${across(SEAM + 2)} fill="#8A4A24" transform="translate(4 0) scale(.96 1)"/>`;
    const body = shape(clip, '', hollow).replace(
      `<g transform="scale(${size})">`,
      `<g transform="scale(${size})">${rim}`,
    );
    return svg(200 * size, (300 - SEAM + 12) * size, `${body}</g>`, { shadow: 'lift' });
  }
  return svg(200 * size, 300 * size, shape('<rect width="200" height="300"/>'), { shadow: 'lift' });
}

export default art({
  doll1: doll(1, 110),
  'doll2/top': doll(2, 165, 'top'),
  'doll2/bottom': doll(2, 165, 'bottom'),
  'doll3/top': doll(3, 225, 'top'),
  'doll3/bottom': doll(3, 225, 'bottom'),
  'doll4/top': doll(4, 290, 'top'),
  'doll4/bottom': doll(4, 290, 'bottom'),
  'doll5/top': doll(5, 360, 'top'),
  'doll5/bottom': doll(5, 360, 'bottom'),
  doll5: doll(5, 360),
});
