// The pictures of buttons, panels and marks that every screen uses.

import { type Art, art, icon, svg } from '../../../tools/art/define.ts';

/** A pill: a darker edge below, a face with a soft gradient, a pale gleam on top. */
const pill = (width: number, height: number, face: string, edge: string, more = '') => {
  const round = Math.min(32, height / 2 - 4);
  return `
  <rect y="6" width="${width}" height="${height - 6}" rx="${round}" fill="${edge}"/>
  <rect width="${width}" height="${height - 6}" rx="${round}" fill="url(#${face})"/>
  <rect x="8" y="6" width="${width - 16}" height="${height * 0.28}" rx="${height * 0.14}" fill="#fff" opacity=".38"/>${more}`;
};

const face = (gradient: string, edge: string): Art =>
  svg(96, 90, pill(96, 90, gradient, edge), { shadow: 'lift', slice: [40, 40, 40, 44] });

const plate = (width: number, height: number): Art =>
  svg(width, height, pill(width, height, 'paper', '#D98A52'), { shadow: 'lift' });

const STAR = 'M50 6l13.5 27.8 30.5 4.3-22 21.6 5.2 30.4L50 75.7 22.8 90.1 28 59.7 6 38.1l30.5-4.3z';
const star = (fill: string, more = '') =>
  `<path d="${STAR}" fill="${fill}" stroke="${fill}" stroke-width="9" stroke-linejoin="round"/>${more}`;

const gold = `<defs><linearGradient id="gold" x2="0" y2="1"><stop stop-color="#FFE58A"/><stop offset="1" stop-color="#FFAE2E"/></linearGradient></defs>`;

const film = (x: number, y: number, size: number) => `
  <g transform="translate(${x} ${y}) scale(${size / 40})">
    <rect x="-20" y="-15" width="40" height="30" rx="9" fill="#FF6B5C"/>
    <path d="M-5-7.500l13 7.500-13 7.500z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>
  </g>`;

const arrow = (flip: boolean) =>
  `<path d="M${flip ? 26 : 14} 8L${flip ? 12 : 28} 22l${flip ? 14 : -14} 14" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A digit of the countdown, in the game's letters. */
const digit = (letter: string, width = 31): Art =>
  svg(
    width,
    52,
    `<text x="${width / 2}" y="43" font-family="ZCOOL KuaiLe" font-size="50" fill="#7A4526" text-anchor="middle">${letter}</text>`,
  );

export default art({
  'digit/0': digit('0'),
  'digit/1': digit('1', 24),
  'digit/2': digit('2'),
  'digit/3': digit('3'),
  'digit/4': digit('4'),
  'digit/5': digit('5'),
  'digit/6': digit('6'),
  'digit/7': digit('7'),
  'digit/8': digit('8'),
  'digit/9': digit('9'),
  'digit/a': digit(':', 18),

  'button/honey': face('honey', '#D98A1E'),
  'button/mint': face('mint', '#2F9C77'),
  'button/coral': face('coral', '#D8483B'),
  'button/white': face('paper', '#D98A52'),
  'button/sky': face('sky', '#5FB0D8'),

  panel: svg(
    160,
    160,
    `<rect width="160" height="160" rx="44" fill="#E5A365"/><rect x="8" y="8" width="144" height="140" rx="38" fill="#F7C793"/><rect x="18" y="18" width="124" height="122" rx="30" fill="#FFF6E6"/>`,
    { shadow: 'rest', slice: [52, 52, 52, 52] },
  ),
  ribbon: svg(
    180,
    92,
    `<path d="M0 26h34v62H0l16-31zM180 26h-34v62h34l-16-31z" fill="#D8483B"/><path d="M20 12h140v66c0 6-4 8-10 8H30c-6 0-10-2-10-8z" fill="#E0523F"/><rect x="20" y="4" width="140" height="74" rx="16" fill="url(#coral)"/><rect x="30" y="11" width="120" height="16" rx="8" fill="#fff" opacity=".28"/>`,
    { shadow: 'lift', slice: [60, 30, 60, 30] },
  ),
  close: svg(
    70,
    70,
    `${pill(70, 70, 'coral', '#D8483B')}<path d="M24 21l22 22M46 21L24 43" stroke="#fff" stroke-width="9" stroke-linecap="round"/>`,
    { shadow: 'lift' },
  ),

  video: svg(52, 40, film(26, 20, 50)),
  'video-badge': svg(48, 40, `<rect x="1" y="3" width="46" height="34" rx="13" fill="#fff"/>${film(24, 20, 38)}`, {
    shadow: 'lift',
  }),
  new: svg(
    74,
    44,
    `<rect width="74" height="40" rx="20" fill="#fff"/><rect x="4" y="4" width="66" height="32" rx="16" fill="url(#coral)"/><path d="M17 27V14l9 13V14M33 14h9M33 20.500h7M33 27h9M33 14v13M48 14l4 13 4-11 4 11 4-13" fill="none" stroke="#fff" stroke-width="3.600" stroke-linecap="round" stroke-linejoin="round"/>`,
    { shadow: 'lift' },
  ),
  star: svg(
    100,
    100,
    `${gold}${star('url(#gold)', '<path d="M34 40c4-9 8-15 14-21" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".7"/>')}`,
    { shadow: 'lift' },
  ),
  'star-slot': svg(100, 100, `<g opacity=".5">${star('#C98B58')}</g>`),
  lock: icon('locked', 60, { shadow: 'lift' }),

  home: icon('house', 50),
  tips: icon('light-bulb', 50),
  next: svg(42, 44, arrow(false)),
  'arrow-left': svg(40, 44, arrow(true)),
  'arrow-right': svg(40, 44, arrow(false)),
  replay: svg(
    52,
    52,
    `<path d="M42 18a19 19 0 1 0 3 12" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round"/><path d="M46 4v18H28z" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
  ),
  settings: icon('gear', 50),
  clock: icon('stopwatch', 56),
  'clock-plate': plate(236, 84),
  'power-plate': plate(220, 76),
  'countdown-plate': svg(120, 40, `<rect width="120" height="40" rx="20" fill="#7A4526" opacity=".75"/>`),
  power: icon('red-heart', 52),
  plus: svg(
    46,
    46,
    `<circle cx="23" cy="25" r="21" fill="#2F9C77"/><circle cx="23" cy="22" r="21" fill="url(#mint)"/><path d="M23 12v20M13 22h20" stroke="#fff" stroke-width="7" stroke-linecap="round"/>`,
  ),
  toast: svg(100, 76, '<rect width="100" height="76" rx="38" fill="#7A4526" opacity=".9"/>', {
    shadow: 'lift',
    slice: [40, 30, 40, 30],
  }),
  paw: svg(
    60,
    56,
    `<g fill="#fff"><ellipse cx="30" cy="38" rx="17" ry="14"/><ellipse cx="9" cy="24" rx="7" ry="9"/><ellipse cx="23" cy="11" rx="7" ry="10"/><ellipse cx="39" cy="11" rx="7" ry="10"/><ellipse cx="52" cy="24" rx="7" ry="9"/></g>`,
  ),
  bubble: svg(120, 90, `<path d="M30 0h60a30 30 0 0 1 0 66H60L38 88l2-22H30A30 30 0 0 1 30 0z" fill="#fff"/>`, {
    shadow: 'lift',
    slice: [44, 30, 34, 44],
  }),
});
