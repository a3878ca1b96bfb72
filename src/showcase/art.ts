// The pictures of the showcase.

import { art, icon, svg } from '../art/define.ts';
import { barGroove, knob, panelFrame } from '../art/kit.ts';
import { gleam, heart, line, oval, path, put, title } from '../art/paint.ts';
import { COLOURS, darker, down, plantAt, room, round, rugAt, soft } from '../art/rooms.ts';

const lift = { shadow: 'lift' } as const;

const digit = (text: string) => svg(text === ':' ? 22 : 36, 56, title(text, text === ':' ? 11 : 18, 46, 50));

const flag = (x: number, colour: string) =>
  path(`M${x} 8h52l-22 44c-2 4-6 4-8 0z`, soft(colour)) + gleam(x + 8, 12, 36, 6, 0.5);

/** A canvas on its easel. */
const easel = svg(
  270,
  300,
  [
    line('M70 180L44 290M200 180L226 290M135 180V280', 14, darker(COLOURS.wood, 0.2)),
    `<rect width="270" height="200" rx="24" fill="${soft(COLOURS.wood)}"/>`,
    '<rect x="14" y="14" width="242" height="172" rx="14" fill="#FFFDF8"/>',
    `<rect x="20" y="196" width="230" height="16" rx="8" fill="${darker(COLOURS.wood, 0.15)}"/>`,
  ].join(''),
  lift,
);

export default art({
  room: room(
    { wall: ['#E8F7F1', '#C4EBDD'], pattern: 'clouds', horizon: -96 },
    rugAt(0, -250, 1180, 210, ['#FFB4A2', '#FFD0C2', '#FFEDE4']),
    plantAt(-650, -150, 'leafy', COLOURS.coral, 0.9),
  ),
  flags: svg(120, 60, line('M-6 8H126', 5, '#fff') + flag(4, COLOURS.coral) + flag(64, COLOURS.honey)),
  plate: svg(90, 90, `<rect width="90" height="90" rx="32" fill="${down('#FFFFFF', '#FFF1DC')}"/>`, {
    ...lift,
    slice: [36, 36, 36, 36],
  }),
  panel: panelFrame(),
  easel,
  mud: svg(
    242,
    172,
    [
      path(
        'M18 96C-8 44 40-4 92 16c34-26 98-14 116 16 44 14 38 74 4 92-24 36-80 40-112 22-40 12-78-8-82-50z',
        '#8A5A3A',
      ),
      oval(80, 66, 17, 14, '#A9704A'),
      oval(158, 104, 22, 18, '#A9704A'),
      oval(176, 50, 10, 8, '#A9704A'),
    ].join(''),
    { cover: true },
  ),
  paint: svg(
    242,
    172,
    `<rect width="242" height="172" rx="14" fill="${down('#BFE9FF', '#EAF8FF')}"/>${oval(196, 38, 20, 20, '#FFD24D')}${path('M0 118c50-40 92-30 130-4 34-22 76-20 112 4v40a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14z', '#8FD694')}${put(112, 96, heart('#FF6B5C'), 0, 2.3)}`,
    { cover: true },
  ),
  porthole: svg(
    240,
    240,
    `<path fill-rule="evenodd" d="M120 0a120 120 0 1 1 0 240 120 120 0 0 1 0-240zm0 26a94 94 0 1 0 0 188 94 94 0 0 0 0-188z" fill="${soft(COLOURS.wood)}"/>`,
    lift,
  ),
  sky: svg(200, 200, `<rect width="200" height="200" fill="${down('#9ADCFF', '#EAF8FF')}"/>`),
  ball: icon('soccer-ball', 84, lift),
  basket: icon('basket', 140, lift),
  cake: icon('shortcake', 120, lift),
  crown: icon('crown', 72, lift),
  icecream: icon('soft-ice-cream', 72, lift),
  fish: icon('blowfish', 72, lift),
  rocket: icon('rocket', 72, lift),
  teddy: icon('teddy-bear', 72, lift),
  unicorn: icon('unicorn', 72, lift),
  balloon: icon('balloon', 72, lift),
  umbrella: icon('umbrella', 72, lift),
  head: icon('robot', 120),
  body: svg(
    104,
    100,
    `<rect width="104" height="100" rx="34" fill="${soft(COLOURS.lilac)}"/>${gleam(22, 8, 60, 12, 0.45)}${put(52, 54, heart('#FF6B5C'), 0, 1.1)}`,
  ),
  arm: svg(
    34,
    96,
    `<rect x="6" width="22" height="76" rx="11" fill="${soft(COLOURS.lilac)}"/>${oval(17, 78, 17, 17, round('#E7598A'))}`,
  ),
  foot: svg(
    46,
    44,
    `<rect x="12" width="20" height="30" rx="8" fill="${darker(COLOURS.lilac)}"/>${oval(23, 32, 23, 12, round('#E7598A'))}`,
  ),
  spark: svg(30, 30, path('M15 0c2 10 5 13 15 15-10 2-13 5-15 15-2-10-5-13-15-15C10 13 13 10 15 0z', '#FFFFFF')),
  groove: barGroove(),
  knob: knob(56),
  '0': digit('0'),
  '1': digit('1'),
  '2': digit('2'),
  '3': digit('3'),
  '4': digit('4'),
  '5': digit('5'),
  '6': digit('6'),
  '7': digit('7'),
  '8': digit('8'),
  '9': digit('9'),
});
