// A courtyard in the evening sun, a carpet from a distant country, and the rail on which it will dry.

import { art, icon, svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import { at, COLOURS, fromAbove, glow, line, oval, path, put, rect, shadowed, soft, surface } from '../../art/rooms.ts';
import { squeegee } from '../../art/things.ts';
import {
  foamRoller,
  scrubBrush,
  scrubDisc,
  scrubMotor,
  spray,
  vacuum,
  waterGun,
  wateringCan,
} from '../../art/tools.ts';
import { carpet, OUTLINE, SIZE } from './carpets.art.ts';
import { STAINS } from './stains.art.ts';

const inCarpet = (body: string, opacity: number) =>
  `<clipPath id="r"><path d="${OUTLINE}"/></clipPath><g clip-path="url(#r)" opacity="${opacity}">${body}</g>`;

const pot = (x: number, y: number, colour: string, size = 1) =>
  at(
    x,
    y,
    shadowed(oval(0, 0, 74, 74, soft('#D97F52'))) +
      oval(0, 0, 58, 58, '#6B4030') +
      Array.from({ length: 9 }, (_, i) =>
        put(0, 0, path('M0 0C-22-30-16-62 0-84C16-62 22-30 0 0z', i % 2 ? '#5FB37A' : '#7FCB8F'), i * 40),
      ).join('') +
      Array.from({ length: 5 }, (_, i) =>
        put(0, 0, oval(0, -40, 15, 15, colour) + oval(0, -40, 6, 6, '#FFE08A'), i * 72 + 20),
      ).join(''),
    0,
    size,
  );

/** The colour of the magic lamp. */
const GOLD = soft('#F7B731');
const magicLamp = [
  line('M-46-12C-92-44-100 26-44 14', 10, GOLD),
  path('M-20 24L-34 46H38L24 24z', GOLD),
  path('M-54-12C-50 34 36 40 56 8C70-4 82-20 100-34L84-42C74-28 60-18 46-16C20-28-30-28-54-12z', GOLD),
  path('M-32-20C-24-46 24-46 32-20z', soft('#FFD35C')),
  oval(0, -46, 8, 8, GOLD),
  line('M-36 0C-30 14-14 20 2 20', 7, '#fff', 'opacity=".7"'),
].join('');

export default art({
  room: fromAbove(
    'tiles',
    { light: 'sunset', colour: '#86C4BC' },
    at(404, -314, shadowed(magicLamp, 'lift'), 6, 0.86),
    pot(620, -330, '#B794EC', 0.9),
    pot(690, -210, '#FF8FA3', 0.6),
  ),
  rail: svg(
    300,
    640,
    shadowed(
      rect(20, 0, 26, 640, 13, soft('#C98A55')) +
        rect(254, 0, 26, 640, 13, soft('#C98A55')) +
        [30, 320, 590].map((y) => rect(24, y, 252, 24, 12, soft('#E5A970'))).join(''),
    ) + line('M40 190H260M40 470H260', 5, '#FFF1DA', 'opacity=".8"'),
  ),
  carpet: carpet(),
  ...STAINS,
  水渍: svg(...SIZE, inCarpet(surface('water', ...SIZE), 0.62), { cover: true, density: 0.5 }),
  皂液: svg(...SIZE, inCarpet(surface('foam', ...SIZE), 0.85), { cover: true, density: 0.5 }),
  /** Thick foam on the whole carpet. */
  泡沫: lather(SIZE[0] - 20, SIZE[1] - 20, { density: 0.4 }),
  污水: svg(
    760,
    580,
    path(
      'M70 130C120 10 300 60 420 30 560 0 700 40 730 170c50 110 10 200-20 270-60 120-220 90-330 110-150 30-290 10-340-100C0 360 30 230 70 130z',
      glow('#FFFFFF', '#FFFFFFEE', '#FFFFFFAA'),
    ),
    { density: 0.5 },
  ),
  影: svg(460, 300, oval(230, 150, 226, 146, glow('#4A2A3A88', '#4A2A3A55', '#4A2A3A00')), { density: 0.5 }),
  毛巾: svg(
    164,
    250,
    shadowed(rect(0, 0, 164, 250, 14, '#FFFDF6')) +
      [0, 1, 2, 3, 4].map((i) => rect(0, 20 + i * 46, 164, 23, 0, COLOURS.coral)).join('') +
      line('M8 4v10M30 4v10M52 4v10M74 4v10M96 4v10M118 4v10M140 4v10M156 4v10', 4, '#E9DCC4'),
  ),
  墨镜: icon('sunglasses', 176),
  清洁剂: spray(COLOURS.lilac),
  盘: scrubDisc(COLOURS.mint),
  打磨机: scrubMotor(COLOURS.honey),
  刮水器: squeegee(COLOURS.sky, 170),
  杀菌药水: spray(COLOURS.coral, COLOURS.honey),
  清洁刷: scrubBrush(COLOURS.rose),
  水枪: waterGun(COLOURS.coral, COLOURS.honey),
  洒水壶: wateringCan(COLOURS.sky),
  滚轮打沫机: foamRoller(COLOURS.coral),
  吸水机: vacuum(COLOURS.sky),
});
