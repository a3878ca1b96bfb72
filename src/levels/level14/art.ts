// Cats that like to sit on cats, a low table, and a garden that watches.

import { type Art, art, svg, target } from '../../art/define.ts';
import { at, room, shaded, thing } from '../../art/rooms.ts';

/** Fur above and below, and its darker marks. */
const FURS = [
  ['#FFC27A', '#F59A45', '#E5822F'],
  ['#FFFFFF', '#F3E3D0', '#E0C4A4'],
  ['#B9C4D6', '#8D9BB5', '#6F7E9C'],
  ['#8A6A58', '#5E4234', '#452E23'],
  ['#FFD9A8', '#F0B878', '#D99550'],
  ['#FFC9BE', '#F59E90', '#E07F70'],
  ['#C9E8C6', '#93CB9C', '#6DAF7C'],
] as const;

const eyes = (x: number, y: number, gap: number, asleep: boolean) =>
  asleep
    ? `<path d="M${x - gap - 7} ${y}q7 7 14 0M${x + gap - 7} ${y}q7 7 14 0" fill="none" stroke="#4A2A18" stroke-width="4" stroke-linecap="round"/>`
    : `<ellipse cx="${x - gap}" cy="${y}" rx="6" ry="7.500" fill="#3A2116"/><ellipse cx="${x + gap}" cy="${y}" rx="6" ry="7.500" fill="#3A2116"/><circle cx="${x - gap - 2}" cy="${y - 3}" r="2.300" fill="#fff"/><circle cx="${x + gap - 2}" cy="${y - 3}" r="2.300" fill="#fff"/>`;

const muzzle = (x: number, y: number) =>
  `<path d="M${x - 5} ${y}h10l-5 5z" fill="#FF7A6B"/><path d="M${x} ${y + 5}c-1 6-9 6-10 1M${x} ${y + 5}c1 6 9 6 10 1" fill="none" stroke="#8A4A24" stroke-width="3" stroke-linecap="round"/>`;

/** A cat that sits: 84 x 96. */
function sitting(fur: readonly string[], asleep = false): Art {
  const [light, deep, dark] = fur as [string, string, string];
  return svg(
    84,
    96,
    shaded(
      light,
      deep,
      (fill) => `
      <path d="M10 34C6 14 9 2 15 2c6 0 16 10 20 18zM74 34c4-20 1-32-5-32-6 0-16 10-20 18z" fill="${deep}"/>
      <path d="M15 24c-2-10 0-15 2-15 3 0 8 5 11 9zM69 24c2-10 0-15-2-15-3 0-8 5-11 9z" fill="#FF9C8A"/>
      <rect x="3" y="14" width="78" height="82" rx="24" fill="${fill}"/>
      <path d="M37 14h10l-2 13c-1 4-5 4-6 0zM25 15h7l1 9c0 4-5 4-6 0zM52 15h7l-2 9c-1 4-6 4-6 0z" fill="${dark}"/>
      <ellipse cx="42" cy="78" rx="20" ry="16" fill="#fff" opacity=".75"/>
      <ellipse cx="27" cy="91" rx="11" ry="5" fill="#fff"/><ellipse cx="57" cy="91" rx="11" ry="5" fill="#fff"/>
      ${eyes(42, 44, 16, asleep)}${muzzle(42, 54)}
      <circle cx="17" cy="55" r="6" fill="#FF8B7A" opacity=".45"/><circle cx="67" cy="55" r="6" fill="#FF8B7A" opacity=".45"/>
      <path d="M12 30c2-6 6-9 11-10" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".5"/>`,
    ),
    { shadow: 'lift' },
  );
}

/** A cat that lies like a loaf: 156 x 96. */
function loaf(fur: readonly string[], asleep = true): Art {
  const [light, deep, dark] = fur as [string, string, string];
  return svg(
    156,
    96,
    shaded(
      light,
      deep,
      (fill) => `
      <path d="M14 40C10 20 13 8 19 8c6 0 16 10 20 18zM76 40c4-20 1-32-5-32-6 0-16 10-20 18z" fill="${deep}"/>
      <path d="M19 30c-2-10 0-15 2-15 3 0 8 5 11 9zM71 30c2-10 0-15-2-15-3 0-8 5-11 9z" fill="#FF9C8A"/>
      <rect x="2" y="18" width="152" height="78" rx="30" fill="${fill}"/>
      <path d="M96 18h12l-4 20c-1 5-7 5-8 0zM116 18h12l-2 16c-1 5-8 5-9 0zM136 22l12 10-14 8c-5 1-7-4-4-7z" fill="${dark}"/>
      <path d="M150 70c6 18-14 26-46 24-8-1-8-11 0-12 20 0 32-4 34-14z" fill="${dark}"/><path d="M112 82c-8 0-14 2-14 6s6 7 14 6z" fill="#fff"/>
      <ellipse cx="45" cy="74" rx="24" ry="15" fill="#fff" opacity=".75"/>
      ${eyes(45, 50, 17, asleep)}${muzzle(45, 60)}
      <circle cx="18" cy="61" r="6" fill="#FF8B7A" opacity=".45"/><circle cx="72" cy="61" r="6" fill="#FF8B7A" opacity=".45"/>
      <path d="M14 36c2-6 8-10 16-11" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".5"/>`,
    ),
    { shadow: 'lift' },
  );
}

const table = at(
  0,
  -150,
  `<ellipse cy="150" rx="330" ry="34" fill="#6B3F2A" opacity=".18"/>
  ${shaded('#D98A52', '#A9592C', (fill) => `<path d="M-200 20h46l-24 130h-40zM200 20h-46l24 130h40z" fill="${fill}"/>`)}
  <g filter="url(#rest)">${shaded('#F7C793', '#E5A365', (fill) => `<rect x="-300" y="0" width="600" height="44" rx="22" fill="${fill}"/>`)}</g>
  <rect x="-280" y="6" width="560" height="9" rx="4.500" fill="#fff" opacity=".35"/>`,
);

const bush = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    `<g transform="scale(${size})"><circle cx="-60" cy="-30" r="60" fill="${colour}"/><circle cx="20" cy="-60" r="76" fill="${colour}"/><circle cx="90" cy="-26" r="58" fill="${colour}"/><path d="M-120-10h270v36h-270z" fill="${colour}"/></g>`,
  );

const fence = Array.from({ length: 26 }, (_, i) => {
  const x = (i - 13) * 72;
  return at(
    x,
    40,
    `<path d="M-24 160V-8L0-34 24-8v168z" fill="#FFF6E6"/><path d="M-24 160V-8L0-34V160z" fill="#fff" opacity=".6"/>`,
  );
}).join('');

const cloud = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `<g transform="scale(${size})" fill="#fff" opacity=".9"><circle cx="-50" r="34"/><circle cy="-18" r="46"/><circle cx="54" r="36"/><rect x="-84" y="-4" width="172" height="38" rx="19"/></g>`,
  );

export default art({
  room: room(
    {
      wall: ['#A9E3FF', '#E2F6FF'],
      pattern: 'plain',
      horizon: -90,
      floor: ['#A5E0A0', '#6DBE80'],
      ground: 'plain',
      skirting: '#8FD594',
    },
    cloud(-470, 250, 1),
    cloud(420, 290, 0.8),
    cloud(-60, 320, 0.6),
    bush(-560, -60, 1.3, '#8FD594'),
    bush(520, -60, 1.5, '#8FD594'),
    fence,
    `<rect y="466" width="1800" height="18" fill="#F3E3D0"/><rect y="540" width="1800" height="18" fill="#F3E3D0"/>`,
    thing('sunflower', -600, -60, 130),
    thing('tulip', -500, -84, 90, 6),
    thing('tulip', 590, -84, 90, -6),
    thing('hibiscus', 470, -100, 64),
    thing('butterfly', -300, 220, 56, 14),
    thing('bird', 310, 112, 70),
    table,
  ),
  'shape/1': target(sitting(FURS[0]), 0.2),
  'shape/2': target(loaf(FURS[0]), 0.2),
  '0_1': sitting(FURS[0]),
  '3_1': sitting(FURS[1], true),
  '4_1': sitting(FURS[2]),
  '7_1': sitting(FURS[3]),
  '8_1': sitting(FURS[4], true),
  '10_1': sitting(FURS[5]),
  '12_1': sitting(FURS[6]),
  '1_2': loaf(FURS[1]),
  '2_2': loaf(FURS[0], false),
  '5_2': loaf(FURS[3]),
  '6_2': loaf(FURS[5], false),
  '9_2': loaf(FURS[2]),
  '11_2': loaf(FURS[4]),
  '13_2': loaf(FURS[6], false),
});
