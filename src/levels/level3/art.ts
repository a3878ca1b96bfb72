// A living room in the evening: a vase, a picture to hang up, and a lot of bubble wrap.

import { catHead } from '../../art/animals.ts';
import { type Art, art, iconBody, svg, target } from '../../art/define.ts';
import { at, lit, put, room, rugAt, shaded, shelfAt, thing, windowAt } from '../../art/rooms.ts';

const CELL = 70;

const bubble = (whole: boolean): Art =>
  svg(
    CELL,
    CELL,
    whole
      ? `<defs><radialGradient id="dome" cx=".36" cy=".3" r=".8"><stop stop-color="#fff"/><stop offset=".45" stop-color="#CFEFFF"/><stop offset="1" stop-color="#86C9EA"/></radialGradient></defs>
        <circle cx="35" cy="38" r="30" fill="#5FA9CC" opacity=".35"/><circle cx="35" cy="35" r="30" fill="url(#dome)"/>
        <ellipse cx="25" cy="22" rx="10" ry="6" fill="#fff" transform="rotate(-32 25 22)"/><path d="M58 42a24 24 0 0 1-15 16" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"/>`
      : `<circle cx="35" cy="35" r="29" fill="#A9D8EE" opacity=".55"/><circle cx="35" cy="35" r="29" fill="none" stroke="#fff" stroke-width="3" opacity=".6"/>
        <path d="M20 26c8 6 6 10 14 10s10-8 18-6M18 42c8-2 12 6 18 4s8-4 14 2M33 18c-2 8 4 10 2 16" fill="none" stroke="#6FB4D2" stroke-width="3.500" stroke-linecap="round" opacity=".8"/>`,
  );

const wrapDots = (columns: number, rows: number, size: number) =>
  Array.from({ length: columns * rows }, (_, i) => {
    const x = (i % columns) * size + size / 2;
    const y = Math.floor(i / columns) * size + size / 2;
    return `<circle cx="${x}" cy="${y}" r="${size * 0.4}" fill="#fff" opacity=".55"/><ellipse cx="${x - size * 0.12}" cy="${y - size * 0.14}" rx="${size * 0.14}" ry="${size * 0.08}" fill="#fff"/>`;
  }).join('');

/** A portrait of a very proud cat. */
const portrait = svg(
  170,
  190,
  `${shaded('#FFD978', '#E9A23B', (fill) => `<rect width="170" height="190" rx="20" fill="${fill}"/>`)}<rect x="6" y="5" width="158" height="10" rx="5" fill="#fff" opacity=".4"/><rect x="17" y="17" width="136" height="156" rx="10" fill="#8FD0C2"/>
  <path d="M17 140c30-20 106-20 136 0v23c0 6-4 10-10 10H27c-6 0-10-4-10-10z" fill="#4F9C8C"/>${put(85, 92, put(-210, -160, catHead({ mood: 'cheeky' })), 0, 0.42)}<path d="M58 148l27 12 27-12v18l-27-8-27 8z" fill="#FF6B5C"/>`,
  { shadow: 'lift' },
);

const vase = (shape: string) => shaded('#BFE6FF', '#6DB8E0', (fill) => `<path d="${shape}" fill="${fill}"/>`);

const sideboard = at(
  -200,
  -60,
  `<g filter="url(#rest)">${shaded('#F7C793', '#E5A365', (fill) => `<rect x="-280" y="0" width="560" height="220" rx="26" fill="${fill}"/>`)}</g>
  <rect x="-298" y="-18" width="596" height="34" rx="17" fill="#FFD9A8"/><rect x="-284" y="-13" width="568" height="8" rx="4" fill="#fff" opacity=".5"/>
  ${[-182, 0, 182].map((x) => `<rect x="${x - 82}" y="38" width="164" height="150" rx="18" fill="#D98A52" opacity=".35"/><circle cx="${x}" cy="112" r="12" fill="#A9592C"/><circle cx="${x - 3}" cy="108" r="4" fill="#fff" opacity=".5"/>`).join('')}
  <path d="M-246 218h40v40h-40zM206 218h40v40h-40z" fill="#A9592C"/>`,
);

const armchair = at(
  470,
  -120,
  `<g filter="url(#rest)">${shaded('#FFB3A6', '#F28A7B', (fill) => `<rect x="-130" y="-190" width="260" height="270" rx="70" fill="${fill}"/>`)}${shaded('#FFA294', '#E87868', (fill) => `<rect x="-165" y="-60" width="74" height="170" rx="36" fill="${fill}"/><rect x="91" y="-60" width="74" height="170" rx="36" fill="${fill}"/>`)}${shaded('#FFC4B8', '#F79C8D', (fill) => `<rect x="-104" y="-16" width="208" height="84" rx="30" fill="${fill}"/>`)}</g>`,
);

export default art({
  ...lit('sunset', {
    room: room(
      {
        light: 'sunset',
        wall: ['#E9E0FF', '#FFDCD2'],
        pattern: 'stripes',
        ink: ['#FFFFFF', 0.28],
        horizon: -200,
        floor: ['#D99C78', '#B87450'],
        skirting: '#FFF1E6',
      },
      windowAt(-392, 170, '#B794EC'),
      shelfAt(470, 170, 250),
      thing('cactus', 400, 216, 84),
      thing('radio', 510, 214, 96),
      rugAt(300, -300, 760, 150, ['#B794EC', '#CDB4F4', '#E5D8FB']),
      armchair,
      sideboard,
    ),

    teapot: svg(110, 90, iconBody('teapot', 55, 45, 100), { shadow: 'lift' }),
    books: svg(100, 90, iconBody('books', 50, 45, 92), { shadow: 'lift' }),

    vase: svg(
      110,
      150,
      `${vase('M30 8h50c4 0 6 4 4 8-8 16-4 26 8 42 26 36 8 86-18 90H36c-26-4-44-54-18-90 12-16 16-26 8-42-2-4 0-8 4-8z')}<path d="M26 80c-8 18-6 36 2 48" stroke="#fff" stroke-width="9" stroke-linecap="round" fill="none" opacity=".6"/><path d="M20 96c22 10 48 10 70 0" stroke="#fff" stroke-width="6" fill="none" opacity=".7"/>`,
      { shadow: 'lift' },
    ),
    bouquet: svg(
      150,
      210,
      `<path d="M66 120l-6 86M76 120v88M86 120l8 84" stroke="#4CA873" stroke-width="8" stroke-linecap="round"/>${iconBody('hibiscus', 46, 66, 66, 12)}${iconBody('sunflower', 100, 56, 76)}${iconBody('cherry-blossom', 80, 108, 56)}${iconBody('herb', 34, 112, 54, 20)}${iconBody('herb', 120, 112, 54, -30)}`,
      { shadow: 'lift' },
    ),
    paper: svg(
      84,
      76,
      `${shaded('#FFFFFF', '#E9DCCB', (fill) => `<path d="M20 12l22-9 26 8 13 22-4 26-24 15-30-3L4 52 6 27z" fill="${fill}"/>`)}<path d="M20 12l16 20L6 27M36 32l32-21M36 32l18 16 27-15M36 32L23 71M54 48l-1 26M54 48l23 11" fill="none" stroke="#CDB9A2" stroke-width="3" stroke-linejoin="round"/>`,
      { shadow: 'lift' },
    ),
    bin: svg(140, 150, iconBody('wastebasket', 70, 75, 138), { shadow: 'lift' }),
    portrait,
    'portrait/place': target(portrait, 0.2),
    nail: svg(
      22,
      22,
      '<circle cx="11" cy="12" r="9" fill="#8A939E"/><circle cx="11" cy="10" r="9" fill="#C3CCD6"/><ellipse cx="8" cy="7" rx="3.500" ry="2.500" fill="#fff"/>',
    ),
    wrap: svg(
      200,
      222,
      `<rect width="200" height="222" rx="30" fill="#BFE6FF" opacity=".72"/>${wrapDots(7, 8, 27.5)}<path d="M0 92h200v26H0z" fill="#FFD978" opacity=".85"/><rect x="82" width="30" height="222" fill="#FFD978" opacity=".7"/>`,
      { shadow: 'lift' },
    ),
  }),
  // The panel with the bubbles. It is bright, so that they can be seen well.
  sheet: svg(
    1110,
    470,
    `<rect width="1110" height="470" rx="44" fill="#D6F1FF"/><rect x="10" y="8" width="1090" height="452" rx="38" fill="#BFE3F5"/>`,
    { shadow: 'rest', density: 0.8 },
  ),
  完整的泡泡: bubble(true),
  挤破的泡泡: bubble(false),
  boom1: svg(
    80,
    80,
    '<g stroke="#fff" stroke-width="6" stroke-linecap="round"><path d="M40 4v12M40 64v12M4 40h12M64 40h12M15 15l8 8M57 57l8 8M65 15l-8 8M23 57l-8 8"/></g>',
  ),
  light: svg(
    900,
    700,
    '<defs><radialGradient id="l"><stop stop-color="#FFF3B0" stop-opacity=".75"/><stop offset="1" stop-color="#FFF3B0" stop-opacity="0"/></radialGradient></defs><ellipse cx="450" cy="350" rx="450" ry="350" fill="url(#l)"/>',
    { density: 0.4 },
  ),
});
