// A lawn at noon with a rug that has been through a lot; soaps, brushes and water for it.

import { art, svg } from '../../art/define.ts';
import {
  at,
  bushAt,
  COLOURS,
  dirt,
  fromAbove,
  glow,
  line,
  oval,
  path,
  rect,
  shadowed,
  soft,
  surface,
} from '../../art/rooms.ts';
import { squeegee } from '../../art/things.ts';
import { foamRoller, scrubBrush, scrubDisc, scrubMotor, spray, waterGun, wateringCan } from '../../art/tools.ts';
import { face, fur, lining, OUTLINE, SIZE } from './rugs.ts';

const soiled = (name: Parameters<typeof dirt>[0], colour?: string) =>
  dirt(name, ...SIZE, { outline: OUTLINE, colour, density: 0.5 });

const daisy = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    Array.from(
      { length: 7 },
      (_, i) => `<ellipse rx="6" ry="12" cy="-13" fill="#fff" transform="rotate(${i * 51.4})"/>`,
    ).join('') + oval(0, 0, 8, 8, '#FFC23D'),
    0,
    size,
  );

export default art({
  room: fromAbove(
    'grass',
    {},
    at(
      -690,
      150,
      shadowed(rect(-170, -560, 250, 1120, 22, soft('#E9B47E'))) +
        line('M-90-560V560M-6-560V560', 5, '#B97B48', 'opacity=".5"'),
    ),
    bushAt(-640, 350, 1.1),
    bushAt(700, -420, 1),
    line(`M1800 760C1500 700 1560 900 1300 900S1180 1000 1100 1010`, 22, '#3F9C78'),
    line(`M1800 754C1500 694 1560 894 1300 894S1180 994 1100 1004`, 7, '#A6E8C9', 'opacity=".7"'),
    daisy(-430, -300),
    daisy(-470, -330, 0.8),
    daisy(500, 250, 0.9),
    daisy(540, 230, 0.7),
    daisy(420, -330, 0.8),
  ),
  fur: fur(),
  lining: lining(),
  脸1: face('sad'),
  脸2: face('calm'),
  脸3: face('glad'),
  泥: soiled('mud'),
  果酱: soiled('grease', '#D8574A'),
  茶渍: soiled('rust', '#A9763F'),
  灰: soiled('dust'),
  皂液: svg(
    ...SIZE,
    `<clipPath id="r"><path d="${OUTLINE}"/></clipPath><g clip-path="url(#r)" opacity=".8">${surface('foam', ...SIZE)}</g>`,
    {
      cover: true,
      density: 0.5,
    },
  ),
  污水: svg(
    800,
    660,
    path(
      'M70 180C20 90 190 20 330 50 480-10 690 40 740 150c60 90 40 170 20 240 30 130-110 240-250 220-120 50-290 40-360-30C30 540-10 320 70 180z',
      glow('#FFFFFF', '#FFFFFFEE', '#FFFFFFAA'),
    ),
    { density: 0.5 },
  ),
  清洁剂: spray(COLOURS.sky),
  盘: scrubDisc(),
  打磨机: scrubMotor(),
  刮水器: squeegee(COLOURS.coral, 170),
  洒水壶: wateringCan(),
  清洁刷: scrubBrush(COLOURS.honey),
  水枪: waterGun(COLOURS.sky, COLOURS.honey),
  滚轮打沫机: foamRoller(),
  小水枪: waterGun(COLOURS.leaf, COLOURS.rose),
});
