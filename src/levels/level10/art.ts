// A computer in parts, its case with a sliding lid, a dark screen, and a secret stock of fish.

import { catHead } from '../../art/animals.ts';
import { cable, electricArc } from '../../art/cable.ts';
import { art, icon, iconBody, svg } from '../../art/define.ts';
import {
  at,
  deskAt,
  down,
  frameAt,
  ghosts,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  rect,
  room,
  shaded,
  shelfAt,
  thing,
} from '../../art/rooms.ts';
import { CABLE, CASE, LAMPS, LID } from './places.ts';

const lift = { shadow: 'lift' } as const;

const PAW =
  '<ellipse cx="30" cy="38" rx="17" ry="14"/><ellipse cx="9" cy="24" rx="7" ry="9"/><ellipse cx="23" cy="11" rx="7" ry="10"/><ellipse cx="39" cy="11" rx="7" ry="10"/><ellipse cx="52" cy="24" rx="7" ry="9"/>';
const paw = (x: number, y: number, size: number, fill: string) =>
  `<g transform="translate(${x - 30 * size} ${y - 28 * size}) scale(${size})" fill="${fill}">${PAW}</g>`;

const pins = (count: number, x: number, y: number, step: number, width: number, height: number) =>
  Array.from(
    { length: count },
    (_, i) => `<rect x="${x + i * step}" y="${y}" width="${width}" height="${height}" rx="1.500" fill="#FFD24D"/>`,
  ).join('');

/** A round fan with five blades. */
const fan = (x: number, y: number, radius: number, blade: string, hub: string) => {
  const blades = [0, 72, 144, 216, 288]
    .map(
      (turn) =>
        `<path d="M0-${radius * 0.2}c${radius * 0.5}-${radius * 0.1} ${radius * 0.6}-${radius * 0.5} ${radius * 0.3}-${radius * 0.66}-${radius * 0.4} 0-${radius * 0.6} ${radius * 0.3}-${radius * 0.3} ${radius * 0.66}z" transform="rotate(${turn})"/>`,
    )
    .join('');
  return `<g transform="translate(${x} ${y})"><circle r="${radius}" fill="#33405A"/><g fill="${blade}">${blades}</g><circle r="${radius * 0.28}" fill="${hub}"/><circle r="${radius * 0.96}" fill="none" stroke="#fff" stroke-opacity=".25" stroke-width="3"/></g>`;
};

const parts = {
  bindOver1_CPU: svg(
    74,
    74,
    `${pins(9, 6, 0, 7.4, 4, 74)}<rect x="3" y="4" width="68" height="66" rx="9" fill="#3F9E7A"/>${shaded('#EEF3F8', '#B9C4D2', (fill) => `<rect x="12" y="12" width="50" height="50" rx="9" fill="${fill}"/>`)}${paw(37, 38, 0.55, '#8D9BB0')}`,
    lift,
  ),
  bindClick2_内存条: svg(
    150,
    44,
    `${shaded('#6FD0B0', '#3F9E7A', (fill) => `<path d="M6 0h138c4 0 6 2 6 6v30H0V6c0-4 2-6 6-6z" fill="${fill}"/>`)}${pins(17, 6, 34, 8.2, 5, 10)}${[14, 46, 78, 110].map((x) => `<rect x="${x}" y="9" width="26" height="18" rx="4" fill="#2C3A4F"/>`).join('')}`,
    lift,
  ),
  bindClick3_显卡: svg(
    196,
    86,
    `<rect x="20" y="66" width="120" height="18" rx="3" fill="#3F9E7A"/>${pins(13, 26, 74, 8.4, 5, 10)}${shaded('#FF9C8A', '#E0574A', (fill) => `<rect width="196" height="72" rx="16" fill="${fill}"/>`)}<rect x="8" y="5" width="180" height="10" rx="5" fill="#fff" opacity=".3"/>${fan(52, 38, 28, '#7385A8', '#FFD24D')}${fan(142, 38, 28, '#7385A8', '#FFD24D')}`,
    lift,
  ),
  click2_风扇: svg(
    104,
    104,
    `${shaded('#5A6B8C', '#3B4963', (fill) => `<rect width="104" height="104" rx="20" fill="${fill}"/>`)}${fan(52, 52, 43, '#A9E3FF', '#fff')}${[12, 92].flatMap((x) => [12, 92].map((y) => `<circle cx="${x}" cy="${y}" r="5" fill="#C3CCD6"/>`)).join('')}`,
    lift,
  ),
  click3_硬盘: svg(
    120,
    84,
    `${shaded('#E6EBF1', '#B4BFCC', (fill) => `<rect width="120" height="84" rx="14" fill="${fill}"/>`)}<circle cx="50" cy="42" r="32" fill="#fff" opacity=".75"/><circle cx="50" cy="42" r="9" fill="#8D9BB0"/><path d="M98 70L64 46" stroke="#6F7E93" stroke-width="8" stroke-linecap="round"/><circle cx="100" cy="70" r="8" fill="#6F7E93"/><rect x="84" y="10" width="28" height="16" rx="5" fill="#FFD24D"/>`,
    lift,
  ),
  click5_水冷散热: svg(
    148,
    98,
    `<path d="M44 30c10-32 52-30 66-4M54 66c20 26 54 18 62 0" fill="none" stroke="#33405A" stroke-width="11" stroke-linecap="round"/>${shaded('#5A6B8C', '#3B4963', (fill) => `<rect x="100" y="6" width="48" height="86" rx="10" fill="${fill}"/>`)}${[18, 30, 42, 54, 66, 78].map((y) => `<rect x="107" y="${y}" width="34" height="5" rx="2.500" fill="#8DA0C4"/>`).join('')}<circle cx="42" cy="50" r="40" fill="#33405A"/>${shaded('#C9F0FF', '#5FB8EA', (fill) => `<circle cx="42" cy="48" r="33" fill="${fill}"/>`)}${paw(42, 50, 0.62, '#fff')}`,
    lift,
  ),
  电源4: svg(
    176,
    98,
    `${shaded('#4C5B78', '#323E57', (fill) => `<rect width="176" height="98" rx="16" fill="${fill}"/>`)}${fan(58, 49, 38, '#8DA0C4', '#33405A')}<rect x="112" y="16" width="50" height="30" rx="7" fill="#FFD24D"/><path d="M140 20l-11 13h9l-4 10 12-13h-9z" fill="#7A4526"/><rect x="116" y="60" width="42" height="9" rx="4" fill="#8DA0C4"/><rect x="116" y="76" width="42" height="9" rx="4" fill="#8DA0C4"/>`,
    lift,
  ),
};

const { width: W, height: H } = CASE;
/** Height of the upper bar of the case. The bar has a socket for each lamp. */
const BAR = 44;

const inside = [
  rect(0, 0, W, H, 32, down('#7C8DB8', '#4A5780')),
  gleam(30, 5, W - 60, 5, 0.6),
  ...LAMPS.map((x) => oval(W / 2 + x, BAR / 2 + 5, 13, 13, '#2B3554') + oval(W / 2 + x, BAR / 2 + 5, 9, 9, '#5A688F')),
  rect(20, BAR + 10, W - 40, H - BAR - 30, 20, down('#2F3B62', '#435182')),
  rect(20, BAR + 10, W - 40, 26, 14, down('#161D3A88', '#161D3A00')),
  rect(28, H - 138, W - 56, 8, 4, '#fff', 'opacity=".16"'),
  iconBody('canned-food', 352, H - 76, 62) +
    iconBody('fish', 298, H - 68, 60, 20) +
    iconBody('fish', 396, H - 64, 48, -30),
].join('');

const board = svg(
  236,
  236,
  `${shaded('#6FD0B0', '#3F9E7A', (fill) => `<rect width="236" height="236" rx="16" fill="${fill}"/>`)}
  <g fill="none" stroke="#fff" stroke-opacity=".25" stroke-width="4"><path d="M20 40h40v30M120 20v30h30M20 140h30l20 20h90M200 60v60l-20 20"/></g>
  <rect x="64" y="34" width="88" height="88" rx="10" fill="#2C3A4F" opacity=".55"/><rect x="74" y="44" width="68" height="68" rx="6" fill="#E8EEF5" opacity=".5"/>
  <rect x="10" y="14" width="44" height="156" rx="8" fill="#2C3A4F" opacity=".5"/><rect x="24" y="22" width="16" height="140" rx="4" fill="#E8EEF5" opacity=".45"/>
  <rect x="18" y="176" width="180" height="24" rx="7" fill="#2C3A4F" opacity=".55"/><rect x="26" y="183" width="164" height="10" rx="4" fill="#E8EEF5" opacity=".45"/>`,
);

/** A handle. The glass lid has one at each side, so that one is always visible, whether the lid is shut or open. */
const grip = (x: number, way: 1 | -1) =>
  rect(x - 19, 128, 38, 120, 19, down('#E9F0FF', '#A9B8E0')) +
  line(`M${x - way * 6} 172l${way * 12} 16 ${-way * 12} 16`, 7, '#4A5780');

const lid = svg(
  LID.width,
  LID.height,
  [
    rect(0, 0, LID.width, LID.height, 22, down('#1B2448', '#2A3560'), 'opacity=".26"'),
    rect(3, 3, LID.width - 6, LID.height - 6, 20, 'none', 'stroke="#B9C8F2" stroke-width="6" opacity=".75"'),
    path('M40 370L214 6H292L118 370z', '#fff', 'opacity=".13"') +
      path('M150 370L324 6H346L172 370z', '#fff', 'opacity=".13"'),
    grip(33, -1),
    grip(LID.width - 33, 1),
  ].join(''),
  { shadow: 'rest' },
);

/** The picture on the screen until the computer runs. */
const standby = `<path d="M-134 74L-40-88H10L-84 74z" fill="#fff" opacity=".07"/><g opacity=".6">${paw(0, -14, 1.2, '#8FA6E8')}</g>${[-26, 0, 26].map((x) => `<circle cx="${x}" cy="46" r="5" fill="#8FA6E8" opacity=".6"/>`).join('')}`;

const screen = `
  <g filter="url(#rest)"><rect x="-22" y="90" width="44" height="60" fill="#B4BFCC"/><rect x="-80" y="140" width="160" height="20" rx="10" fill="#D5DEE9"/>${shaded('#5A6B8C', '#3B4963', (fill) => `<rect x="-150" y="-104" width="300" height="204" rx="24" fill="${fill}"/>`)}</g>
  ${shaded('#2C3A4F', '#3F5070', (fill) => `<rect x="-134" y="-88" width="268" height="162" rx="12" fill="${fill}"/>`)}${standby}`;

export default art({
  room: room(
    {
      light: 'lamp',
      wall: ['#A9B6EC', '#8C98D8'],
      pattern: 'stripes',
      ink: ['#FFFFFF', 0.14],
      horizon: -130,
      skirting: '#C9B9E8',
    },
    shelfAt(-530, 120, 230),
    thing('robot', -586, 174, 92),
    thing('joystick', -484, 168, 84),
    frameAt(-520, -8, 130, 96, iconBody('video-game', 0, 0, 80)),
    deskAt(-130, ['#C98A63', '#A5664A'], '#7A4536'),
    at(390, -143, oval(0, 0, 120, 15, '#3F2440', 'opacity=".3"')),
    at(390, 14, screen),
    at(
      CABLE.socket[0],
      CABLE.socket[1],
      `<g filter="url(#rest)">${shaded('#FFFFFF', '#E3E9F0', (fill) => `<rect x="-55" y="-55" width="110" height="110" rx="26" fill="${fill}"/>`)}</g><rect x="-40" y="-40" width="80" height="80" rx="18" fill="#EEF3F8"/><rect x="-17" y="-22" width="9" height="26" rx="4" fill="#5A6B8C"/><rect x="8" y="-22" width="9" height="26" rx="4" fill="#5A6B8C"/>`,
    ),
  ),
  ...parts,
  ...ghosts(parts, 0.42),
  机箱: svg(W, H, inside, { shadow: 'rest' }),
  主板1: board,
  机箱盖: lid,
  线1: cable([...CABLE.start], [CABLE.socket[0], CABLE.socket[1] - 46], 150),
  线2: cable([...CABLE.start], [CABLE.rest[0], CABLE.rest[1] - 46], 60),
  亮屏: svg(
    268,
    162,
    `${shaded('#A9E3FF', '#E2F6FF', (fill) => `<rect width="268" height="162" rx="12" fill="${fill}"/>`)}${put(134, 68, put(-210, -160, catHead({ mood: 'happy' })), 0, 0.38)}<text x="134" y="148" font-family="ZCOOL KuaiLe" font-size="30" text-anchor="middle" fill="#3F8FB8">开机啦！</text>`,
  ),
  流光: svg(
    470,
    466,
    '<defs><linearGradient id="r" x2="1" y2="1"><stop stop-color="#FF9C8A"/><stop offset=".33" stop-color="#FFD24D"/><stop offset=".66" stop-color="#6FE3B8"/><stop offset="1" stop-color="#8FB8FF"/></linearGradient></defs><rect x="10" y="10" width="450" height="446" rx="36" fill="none" stroke="url(#r)" stroke-width="16"/><rect x="10" y="10" width="450" height="446" rx="36" fill="none" stroke="#fff" stroke-width="5" opacity=".8"/>',
  ),
  /** A lamp. It is white, since the scene tints each lamp in its own colour. */
  灯: svg(110, 110, oval(55, 55, 55, 55, glow('#FFFFFFB0', '#FFFFFF38', '#FFFFFF00')) + oval(55, 55, 10, 10, '#fff'), {
    density: 1,
  }),
  /** The light that the lamps cast on the wall. */
  光晕: svg(900, 620, oval(450, 310, 450, 310, glow('#FFE6B8A8', '#FFC9E070', '#B9A8FF00')), { density: 0.3 }),
  梦: icon('zzz', 46),
  电弧: electricArc(),
});
