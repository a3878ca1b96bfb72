// A living room late at night. The television shows a drama about cats at the court of an emperor. The player repeats
// the lines with a remote control.

import { cat, catBehindUs, curledBody, curledHead, dog, driedFish, figure, tailBehind } from '../../art/animals.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { inkLetter, lightLetter, seal } from '../../art/letters.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  cut,
  down,
  gleam,
  glow,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  room,
  rugAt,
  shadowed,
  shining,
  soft,
  standsAt,
  windowAt,
  words,
} from '../../art/rooms.ts';
import { KEYS, PANEL, REMOTE, SCREEN } from './places.ts';
import { CAPTIONS, EDICT, LETTERS, TITLE } from './texts.ts';

// ---- the television

const [WIDE, HIGH] = [1050, 436];
const television = [
  // The ears of the television.
  ...[-1, 1].map((side) =>
    put(
      side * 330,
      -HIGH / 2 + 20,
      shadowed(path('M-66 10C-60-40-46-74-34-78-20-80 40-40 66 10z', soft('#C9773F'))) +
        path('M-40 10C-38-24-32-46-26-50-16-50 16-22 34 10z', soft('#F29A8A')),
      side < 0 ? 4 : -4,
    ),
  ),
  line('M-400 226l-30 44M400 226l30 44', 24, '#6B3A24'),
  shadowed(rect(-WIDE / 2, -HIGH / 2, WIDE, HIGH, 46, soft('#C9773F'))),
  gleam(-WIDE / 2 + 40, -HIGH / 2 + 9, WIDE - 80, 7, 0.45),
  rect(
    SCREEN.x - 18 - SCREEN.width / 2,
    -SCREEN.height / 2,
    SCREEN.width,
    SCREEN.height,
    30,
    down('#3B3148', '#241B30'),
  ),
  put(-WIDE / 2 + 20, 0, line('M0-120q14 60 0 120M6 60q-10 50 0 90', 4, '#8A4A24', 'opacity=".4"')),
].join('');

const panel = [
  rect(-62, -196, 124, 390, 26, down('#5B3428', '#432620')),
  rect(-50, -184, 100, 76, 14, '#2A1A1E'),
  ...[0, 1, 2, 3, 4].map((i) => rect(-44, -88 + i * 17, 88, 8, 4, '#2A1A1E', 'opacity=".8"')),
  oval(0, 44, 34, 34, soft('#E9C9A0')),
  put(0, 44, rect(-5, -32, 10, 34, 5, '#8A5A3A'), -50),
].join('');

const remote = [
  shadowed(rect(-318, -112, 636, 226, 46, down('#5A4A66', '#3B2F48'))),
  gleam(-280, -105, 560, 6, 0.35),
  // The keys while they are off. While the player can use a key, a brighter one covers it.
  ...KEYS.map(({ x, y }) =>
    put(
      x - REMOTE.x,
      REMOTE.y - y,
      rect(-55, -43, 110, 86, 20, '#221A2C', 'opacity=".75"') +
        rect(-50, -37, 100, 74, 16, down('#5C4C6E', '#4A3C5A')) +
        put(0, 0, paw('#2A2036', 'opacity=".5"'), 0, 0.7),
    ),
  ),
].join('');

/** The glass of the television's screen, with round corners and reflections. */
const glass = () => {
  const [w, h] = [SCREEN.width + 28, SCREEN.height + 28];
  const hole = `M46 14H${w - 46}q32 0 32 32V${h - 46}q0 32-32 32H46q-32 0-32-32V46q0-32 32-32z`;
  return svg(
    w,
    h,
    [
      `<path d="M22 0H${w - 22}q22 0 22 22V${h - 22}q0 22-22 22H22q-22 0-22-22V22Q0 0 22 0z${hole}" fill-rule="evenodd" fill="#2A1E28"/>`,
      `<path d="${hole}" fill="none" stroke="#120A18" stroke-width="12" opacity=".35"/>`,
      path('M60 30H250L150 200H40V50q0-20 20-20z', '#fff', 'opacity=".07"'),
      path('M290 30h50L240 200h-50z', '#fff', 'opacity=".05"'),
    ].join(''),
    { density: 1 },
  );
};

const power = (face: string, light: string) =>
  svg(
    104,
    104,
    [
      oval(52, 56, 46, 46, '#2A1A1E'),
      oval(52, 51, 42, 42, ball(light, face, '#6B1F1F')),
      line('M38 42a18 18 0 1 0 28 0M52 34v16', 7, '#fff'),
      oval(40, 30, 14, 7, '#fff', 'opacity=".5"'),
    ].join(''),
  );

/** The test card before the programme begins: a cat that has fallen asleep. */
const testCard = (() => {
  const { width: w, height: h } = SCREEN;
  const [x, y, r] = [w / 2, 150, 126];
  const bars = ['#FFF3D6', '#FFD23F', '#6FD6D0', '#62C46F', '#E58AD0', '#F2584A', '#5B7BE0'];
  const ear = (side: 1 | -1, colour: string) =>
    path(
      `M${x + side * 118} ${y - 46}L${x + side * 112} ${y - 142}Q${x + side * 104} ${y - 150} ${x + side * 92} ${y - 142}L${x + side * 28} ${y - 112}z`,
      colour,
    );
  const whiskers = [-1, 1]
    .map((side) => `M${x + side * 84} ${y + 26}l${side * 78}-10M${x + side * 84} ${y + 44}l${side * 78} 8`)
    .join('');
  return [
    rect(0, 0, w, h, 0, down('#7D7690', '#5A526C')),
    repeated(w, h, [46, 46], '<path d="M0 0h46v3H0zM0 0h3v46H0z" fill="#fff" opacity=".34"/>'),
    ear(-1, bars[0]!),
    ear(1, bars[6]!),
    cut(
      `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`,
      bars.map((colour, i) => rect(x - r + i * 36, y - r, 37, 2 * r, 0, colour)).join(''),
    ),
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#fff" stroke-width="6"/>`,
    line(
      `M${x - 74} ${y - 6}q24 24 48 0M${x + 26} ${y - 6}q24 24 48 0M${x - 22} ${y + 44}q11 16 22 0q11 16 22 0`,
      9,
      '#2A2236',
    ),
    path(`M${x - 13} ${y + 28}h26l-13 15z`, '#2A2236'),
    line(whiskers, 5, '#fff'),
    words('z', x + 150, y - 60, 44, '#fff'),
    words('z', x + 184, y - 92, 60, '#fff'),
    rect(0, 284, w, h - 284, 0, '#1B1220'),
    words('按下红键，准时开播', x, 342, 46, '#FFE59A'),
  ].join('');
})();

// ---- the drama

const palace = (() => {
  const [w, h] = [SCREEN.width, SCREEN.height];
  const column = (x: number) =>
    rect(x - 26, 0, 52, 262, 0, across('#F27A5C', '#D9483B', '#9C2A2A')) +
    rect(x - 32, 236, 64, 26, 6, down('#FFE0A0', '#D99A3C')) +
    rect(x - 32, 30, 64, 20, 4, down('#FFE0A0', '#D99A3C'));
  const lattice = repeated(
    150,
    170,
    [30, 34],
    line('M0 0H30V34M15 0V34M0 17H30', 4, '#C9543F', 'opacity=".8"') + oval(15, 17, 5, 5, '#F2B45A'),
  );
  return svg(
    w,
    h,
    [
      rect(0, 0, w, h, 0, down('#F9C77A', '#F29A5C')),
      ...[90, 343, 596].map((x) => put(x, 62, rect(0, 0, 150, 170, 8, down('#FFF0C4', '#FFD98F')) + lattice)),
      ...[30, 290, 546, 806].map(column),
      rect(0, 0, w, 34, 0, down('#3F8F86', '#2C6B6B')),
      ...Array.from({ length: 14 }, (_, i) => oval(i * 64 + 2, 17, 12, 8, '#FFD978', 'opacity=".85"')),
      rect(0, 250, w, 60, 0, down('#C9433B', '#A32F33')),
      rect(0, 250, w, 8, 0, '#FFD978'),
      // The dark band for the subtitles.
      rect(0, 278, w, h - 278, 0, '#1B1220'),
    ].join(''),
    { density: 0.6 },
  );
})();

const PEARL = '#FFF6E0';

/** The headdress of a lady at court. */
const headdress = [
  path(
    'M70 22C150-6 270-6 350 22C360 40 352 62 338 70C260 50 160 50 82 70C68 62 60 40 70 22z',
    down('#5A4A66', '#2E2238'),
  ),
  line('M84 62C160 44 260 44 336 62', 5, '#FFD978'),
  ...[0, 72, 144, 216, 288].map((turn) => put(210, 34, oval(0, -16, 14, 17, soft('#FF7F9C')), turn)),
  oval(210, 34, 9, 9, '#FFE08A'),
  ...[120, 300].map((x) => put(x, 34, oval(0, 0, 12, 12, soft('#7FD6C8')) + oval(0, 0, 5, 5, PEARL))),
  ...[74, 346].map(
    (x) =>
      line(`M${x} 60V128`, 3, '#FFD978') +
      [74, 92, 110].map((y) => oval(x, y, 6, 6, PEARL)).join('') +
      line(`M${x} 128v22`, 9, '#FF7F9C'),
  ),
].join('');

const collar = (colour: string, edge: string) =>
  path('M146 258Q210 296 274 258L296 326Q210 366 124 326z', soft(colour)) +
  line('M124 326Q210 366 296 326M210 280V344', 6, edge) +
  oval(210, 282, 9, 9, edge);

const lady = (mood: 'sad' | 'cheeky', more = '') =>
  figure(cat({ coat: 'white', mood }) + collar('#FF9CB5', '#FFE08A') + headdress + more, 262);

const crown = [
  ...[112, 145, 178, 210, 242, 275, 308].map(
    (x) =>
      line(`M${x} 46V98`, 2.5, '#FFD978') +
      [62, 78, 94].map((y, i) => oval(x, y, 4.5, 4.5, i === 1 ? '#FF6F5E' : PEARL)).join(''),
  ),
  path('M84 14L336 14 344 48 76 48z', down('#5A4A66', '#2E2238')),
  line('M76 48H344', 7, '#FFD978'),
  oval(210, 31, 10, 10, soft('#FF6F5E')),
].join('');

const emperor = (mood: 'angry' | 'cheeky', more = '') =>
  figure(
    cat({ coat: 'grey', mood }) + collar('#FFC93D', '#E2653F') + put(210, 318, paw('#E2653F'), 0, 0.5) + crown + more,
    262,
  );

const tub = svg(
  330,
  190,
  [
    ...[
      [40, 60, 30],
      [86, 44, 38],
      [140, 54, 34],
      [196, 46, 38],
      [246, 56, 34],
      [290, 64, 26],
    ].map(([x, y, r]) => oval(x!, y!, r!, r!, ball('#FFFFFF', '#F3FBFF', '#BFE3F7'))),
    shadowed(path('M10 66H320L300 152q-4 26-32 26H62q-28 0-32-26z', down('#FFE0A0', '#C98B3C'))),
    rect(4, 56, 322, 20, 10, down('#FFF0C4', '#E2A94F')),
    put(165, 122, paw('#FFF0C4', 'opacity=".8"')),
    put(
      268,
      36,
      oval(0, 0, 26, 20, soft('#FFD23F')) +
        oval(16, -20, 15, 14, soft('#FFD23F')) +
        path('M28-22l14 3-13 6z', '#FF8A3D') +
        oval(20, -23, 2.5, 3, '#4A2A18'),
    ),
  ].join(''),
  { density: 0.85 },
);

/** A petition to the emperor, with the paw prints of a cat. */
const petition = svg(
  300,
  190,
  [
    shadowed(
      path('M8 20L58 8 108 20 158 8 208 20 258 8 292 18V168L258 158 208 170 158 158 108 170 58 158 8 170z', '#FFF3D6'),
    ),
    ...[58, 108, 158, 208, 258].map((x, i) => line(`M${x} ${i % 2 ? 22 : 10}V${i % 2 ? 168 : 158}`, 3, '#D9B98C')),
    ...[24, 76, 126, 176, 226].map((x) =>
      line(`M${x} 40V140M${x + 16} 40V110`, 5, '#8A6A5A', 'opacity=".45" stroke-dasharray="12 8"'),
    ),
    put(64, 80, paw('#33272B'), 20, 0.9),
    put(150, 114, paw('#33272B'), -14, 0.9),
    put(228, 70, paw('#33272B'), 10, 0.9),
  ].join(''),
  { density: 0.7 },
);

const asleep = svg(
  330,
  300,
  [
    oval(165, 250, 150, 40, soft('#7FB8E0')),
    oval(165, 244, 128, 30, soft('#A9D6F2')),
    put(165, 150, curledBody('white') + curledHead('asleep', 'white'), 0, 0.98),
    put(117, 168, put(-210, -163, headdress), 14, 0.56),
  ].join(''),
  { density: 0.85 },
);

const small = (art: Art): Art => ({ ...art, density: 0.85 }) as Art;

// ---- the texts

const letters = Object.fromEntries(
  LETTERS.map((letter) => [`字${letter}`, svg(66, 66, lightLetter(letter, 33, 33, 66))]),
) as Record<`字${string}`, Art>;

const golden = (text: string, x: number, y: number, size: number) =>
  words(text, x, y, size, '#8A1F2B', `stroke="#8A1F2B" stroke-width="${size * 0.2}" stroke-linejoin="round"`) +
  words(text, x, y, size, '#FFF3C4', `stroke="#FFF3C4" stroke-width="${size * 0.05}" stroke-linejoin="round"`) +
  words(text, x, y, size, down('#FFE58A', '#F2A63C'));

const edict = [
  shadowed(rect(40, 26, 700, 398, 10, down('#FFE08A', '#F7C04F'))),
  put(
    40,
    26,
    repeated(
      700,
      398,
      [233, 133],
      line('M20 50q0-18 18-18 6-16 22-12 18 0 16 18 14 4 8 16z', 4, '#E2A23A', 'opacity=".45"'),
    ),
  ),
  `<rect x="62" y="46" width="656" height="358" rx="6" fill="none" stroke="#D9483B" stroke-width="5"/>`,
  ...[24, 732].map(
    (x) =>
      shadowed(rect(x, 4, 28, 442, 14, across('#F27A5C', '#D9483B', '#9C2A2A'))) +
      rect(x - 3, 0, 34, 22, 8, '#FFD978') +
      rect(x - 3, 428, 34, 22, 8, '#FFD978'),
  ),
  inkLetter(EDICT[0]!, 390, 96, 62, '#9C2A2A', 3),
  inkLetter(EDICT[1]!, 186, 186, 48, '#4A2A18', 4),
  words(`《${TITLE}》`, 420, 206, 60, '#D9483B'),
  inkLetter(EDICT[2]!, 486, 282, 56, '#4A2A18', 6),
  inkLetter(EDICT[3]!, 160, 354, 44, '#9C2A2A', 5),
  seal('喵', 640, 336, 100),
].join('');

export default art({
  room: room(
    {
      light: 'neon',
      wall: COLOURS.lilac,
      pattern: 'stripes',
      ink: ['#FFFFFF', 0.25],
      horizon: -150,
      floor: ['#C98B6C', '#9C6250'],
    },
    windowAt(-760, 150, COLOURS.blue),
    windowAt(760, 150, COLOURS.blue),
    rugAt(0, -330, 1300, 260, ['#F7A8B8', '#FFD9DC', '#F7B8C4']),
    at(0, -190, shadowed(rect(-600, -10, 1200, 84, 16, soft('#B9794F'))) + gleam(-570, -6, 1140, 6, 0.4)),
    standsAt('potted-plant', 610, -176, 130),
    shining(
      at(SCREEN.x + 60, SCREEN.y, oval(0, 30, 720, 330, glow('#FFE3B066', '#FFC9D000'))),
      at(18, SCREEN.y, television),
      at(PANEL, SCREEN.y, panel),
      at(REMOTE.x, REMOTE.y, remote),
    ),
  ),
  tv: svg(SCREEN.width, SCREEN.height, testCard, { density: 0.75 }),
  glass: glass(),
  // Scan lines. Six copies of this picture cover the television's screen. With smaller pictures, thousands of nodes
  // would be needed.
  lines: svg(
    418,
    126,
    Array.from({ length: 21 }, (_, i) => rect(0, i * 6, 418, 2, 0, '#1B1026', 'opacity=".13"')).join(''),
    { density: 1 },
  ),
  red: power('#F2453A', '#FF9C8A'),
  blue: power('#3FA9F2', '#B4E4FF'),
  key: svg(
    108,
    84,
    rect(1, 4, 106, 80, 19, '#2A2036') + rect(1, 0, 106, 77, 19, down('#9C86B8', '#6F5C8C')) + gleam(18, 5, 72, 5, 0.4),
  ),
  palace,
  logo: svg(560, 150, golden(TITLE, 280, 112, 118), { density: 0.85 }),
  logo1: svg(230, 60, golden(CAPTIONS[0]!, 115, 42, 38), { density: 0.8 }),
  logo2: svg(230, 60, golden(CAPTIONS[1]!, 115, 42, 38), { density: 0.8 }),
  logo3: svg(230, 60, golden(CAPTIONS[2]!, 115, 42, 38), { density: 0.8 }),
  leader: svg(
    220,
    220,
    oval(110, 110, 106, 106, down('#FFF6E0', '#EBD9BC')) +
      `<circle cx="110" cy="110" r="92" fill="none" stroke="#5A4A3A" stroke-width="5"/>` +
      line('M110 6V214M6 110H214', 3, '#5A4A3A', 'opacity=".5"'),
    { density: 1 },
  ),
  弃妃: small(lady('sad')),
  偷鱼: small(
    lady(
      'cheeky',
      put(
        254,
        236,
        path('M-44-6C-20-16 0-12 14-4L44-26C38-8 40 10 48 26L12 10C0 14-24 12-44 6z', soft('#7FB8E0')),
        -16,
      ),
    ),
  ),
  圣怒: small(emperor('angry')),
  圣心: small(emperor('cheeky', oval(170, 378, 26, 16, '#33272B') + oval(250, 378, 26, 16, '#33272B'))),
  侍卫: small(figure(dog({ mood: 'happy' }) + put(210, 236, driedFish, 6, 1.3), 240)),
  tub,
  petition,
  asleep,
  beam: svg(560, 260, path('M40 0H250L560 260H150z', down('#FFF3B0AA', '#FFE58A55')), { density: 0.5 }),
  ...lit('neon', {
    viewer: small(figure(catBehindUs(), 330)),
    tail: small(figure(tailBehind(), 330)),
    popcorn: { kind: 'icon', icon: 'popcorn', size: 170, density: 0.85 } as Art,
  }),
  ...letters,
  edict: { ...svg(784, 450, edict), density: 0.7 },
});
