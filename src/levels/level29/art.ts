// A street corner in the rain, a cat in a cardboard box, and everything that helps it.

import { art, icon, svg } from '../../art/define.ts';
import { COLOURS, gleam, oval, path, rect, shadowed, soft, streetCorner, surface, words } from '../../art/rooms.ts';
import { cross } from '../../art/tools/parts.ts';
import { clippers, cottonPad, shampoo, spray, swab, towel, tray } from '../../art/tools.ts';
import { clean, dusty, grime, matted, medicine, ointment, tired, wound } from './cats.art.ts';

const lift = { shadow: 'lift' } as const;

const plaster = (colour: string) =>
  svg(
    118,
    52,
    rect(0, 4, 118, 44, 22, soft(colour)) +
      rect(38, 4, 42, 44, 4, '#FFF3E0') +
      [12, 24, 94, 106].flatMap((x) => [17, 34].map((y) => oval(x, y, 2.6, 2.6, '#fff', 'opacity=".8"'))).join('') +
      gleam(12, 9, 92, 5, 0.5),
    lift,
  );

export default art({
  room: streetCorner({ light: 'rain' }),
  /** The front of the box in which the cat sits. */
  box: svg(
    580,
    220,
    shadowed(rect(10, 10, 560, 230, 10, soft('#DDAF78'))) +
      rect(10, 10, 560, 14, 6, '#F3D2A4') +
      words('带我回家', 290, 96, 60, '#8A5A34'),
    { density: 1 },
  ),
  back: svg(600, 120, path('M30 120L0 30L70 8L90 60H510L530 8L600 30L570 120z', soft('#C48E55')), { density: 1 }),
  tray: tray(196, 560, 'sky'),
  tired: tired(),
  clean: clean(),
  灰: dusty(),
  毛: matted(),
  伤口: wound(),
  脏: grime(),
  药水层: medicine(),
  药膏: ointment(),
  贴好: plaster('#FFB38A'),
  泡沫层: svg(
    620,
    620,
    `<clipPath id="f"><path d="M310 40C470 30 560 130 552 260C548 350 500 400 470 410C500 470 500 560 440 580H180C120 560 120 470 150 410C110 400 70 340 68 260C60 130 150 40 310 40z"/></clipPath><g clip-path="url(#f)">${surface('foam', 620, 620)}</g>`,
    { cover: true, density: 0.7 },
  ),
  毛巾: towel(COLOURS.honey),
  剃毛刀: clippers(COLOURS.mint),
  棉球: cottonPad(),
  药水: spray(COLOURS.coral, COLOURS.white, cross('#E8574A')),
  棉签: swab(COLOURS.leaf),
  创口贴: plaster('#FFB38A'),
  香波: shampoo(COLOURS.lilac),
  食物: icon('fish', 110, lift),
  毛1: svg(40, 26, path('M4 18C8 2 24 0 36 8C26 8 20 16 16 24z', '#B59A80')),
  毛2: svg(40, 26, path('M4 8C14 0 30 4 34 20C24 12 14 14 8 20z', '#C9B097')),
  雨: svg(3, 46, rect(0, 0, 3, 46, 1.5, '#DDF1FF', 'opacity=".7"')),
});
