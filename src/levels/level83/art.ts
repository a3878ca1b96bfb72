// A room high up in a lighthouse. It rains, and the window is so dirty that the sea is hardly visible.

import { art, icon, svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import {
  at,
  boxPath,
  COLOURS,
  down,
  gleam,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  room,
  round,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { hairDryer, scrubBrush, shampoo, sponge, spray, towel, tray, waterGun } from '../../art/tools.ts';
import { BAROMETER, TRAY, WINDOW } from './places.ts';
import * as out from './sea.art.ts';
import * as its from './window.art.ts';

const { x, y, width, height, casing } = WINDOW;

/** The window frame in the wall, the sill, and the curtain rail. */
const opening = at(
  x,
  y,
  [
    shadowed(
      rect(-width / 2 - casing, -height / 2 - casing, width + 2 * casing, height + 2 * casing, 16, soft('#F7EBDD')),
    ),
    rect(-width / 2 - 8, -height / 2 - 8, width + 16, height + 16, 4, '#B99A84'),
    rect(-width / 2, -height / 2, width, height, 0, '#9FB3C0'),
    shadowed(rect(-width / 2 - casing - 22, height / 2 + 14, width + 2 * casing + 44, 34, 12, soft('#FFF3E4'))),
    gleam(-width / 2 - 40, height / 2 + 18, width + 80, 6, 0.8),
    shadowed(rect(-width / 2 - 56, -height / 2 - 30, width + 112, 13, 6, soft(COLOURS.wood)), 'lift'),
    oval(-width / 2 - 58, -height / 2 - 24, 14, 14, round(COLOURS.honey)),
    oval(width / 2 + 58, -height / 2 - 24, 14, 14, round(COLOURS.honey)),
  ].join(''),
);

const { r } = BAROMETER;
const mark = (turn: number, body: string) => put(0, 0, put(0, -r + 28, put(0, 0, body, -turn)), turn);
const barometer = at(
  BAROMETER.x,
  BAROMETER.y,
  [
    shadowed(oval(0, 0, r + 14, r + 14, round('#C98F4A'))),
    oval(0, 0, r, r, down('#FFFDF6', '#F6E7CF')),
    mark(
      62,
      path('M-14 4a8 8 0 0 1 2-15 12 12 0 0 1 22 2 7 7 0 0 1 1 13z', '#8FA3B3') +
        line('M-7 9l-3 7M2 9l-3 7M11 9l-3 7', 3, '#5FA8D9'),
    ),
    mark(0, path('M-15 7a9 9 0 0 1 2-17 13 13 0 0 1 24 2 8 8 0 0 1 1 15z', '#C3D0D9')),
    mark(
      -62,
      oval(0, 0, 9, 9, '#FFC23D') +
        line('M0-15v-2M0 15v2M-15 0h-2M15 0h2M-11-11l-1-1M11 11l1 1M11-11l1-1M-11 11l-1 1', 4, '#FFC23D'),
    ),
    line('M-46 18q46 34 92 0', 3, '#C98F4A', 'opacity=".6"'),
  ].join(''),
);

/** A life buoy, red and white like the lighthouse. */
const buoy = at(
  BAROMETER.x,
  -86,
  shadowed(
    oval(0, 0, 54, 54, 'none', 'stroke="#FFF8EE" stroke-width="27"') +
      [0, 90, 180, 270]
        .map((turn) => put(0, 0, path('M-21-67A70 70 0 0 1 21-67L13-41A43 43 0 0 0-13-41z', soft('#F2695C')), turn))
        .join(''),
    'lift',
  ),
);

/** The shirt on the label of the detergent. */
const shirt = path('M-9-18L-25-9-18 5-12 1V18H12V1L18 5 25-9 9-18Q0-9-9-18z', COLOURS.rose);

export default art({
  // The level tints the room according to the weather.
  room: room(
    {
      light: 'noon',
      wall: ['#CFE0E6', '#AFC9D4'],
      pattern: 'planks',
      ink: ['#4F7688', 0.16],
      horizon: -258,
      floor: ['#C99B78', '#9C6C50'],
      skirting: '#F5EADB',
    },
    barometer,
    buoy,
    opening,
  ),
  ...lit('rain', {
    盘: { ...tray(TRAY.width, TRAY.height, 'enamel'), density: 0.6 },
  }),
  指针: svg(
    20,
    108,
    path('M10 0L16 58H4z', soft('#D9483B')) + rect(7, 54, 6, 40, 3, '#7A4526') + oval(10, 60, 9, 9, soft('#7A4526')),
  ),
  外雨: out.grey,
  外晴: out.bright,
  船: out.boat,
  猫淋: out.waiting,
  猫贴: out.squashed,
  阳光: out.sunlight,
  光斑: out.patches,
  塔: out.tower,
  望远镜: icon('telescope', 250, { shadow: 'rest' }),

  窗户: its.pane,
  纱窗: its.screen,
  玻璃脏: { ...its.grime, cover: true },
  网灰: { ...its.smear, cover: true },
  框灰: its.rim,
  蛛网: its.cobweb,
  皂液: { ...its.soap, cover: true },
  泡沫: lather(660, 470, { outline: boxPath(-306, -211, 612, 422, 40) }),
  帘布: { ...its.cloth, cover: true },
  布污: { ...its.stains, cover: true },
  水珠: { ...its.drops, cover: true },
  边帘: its.side,
  帘头: its.valance,
  绑带: its.ribbon,
  纱帘: its.lace,
  娃娃愁: its.gloomy,
  娃娃笑: its.cheerful,
  位: its.slot,
  花: its.flowers,

  篮: svg(
    190,
    140,
    [
      path('M10 34H180L164 132C162 138 156 140 150 140H40C34 140 28 138 26 132z', down('#E9B57C', '#B97C46')),
      [52, 76, 100]
        .map((top) => line(`M${14 + top * 0.14} ${top}q18 12 36 0t36 0 36 0 36 0`, 6, '#8F5A30', 'opacity=".35"'))
        .join(''),
      rect(0, 22, 190, 24, 12, soft('#D99A5E')),
    ].join(''),
    { shadow: 'rest' },
  ),
  衣堆: svg(
    160,
    84,
    path('M4 84C0 50 20 30 44 34C56 6 96 0 112 26C140 20 160 48 156 84z', down('#FFF3DF', '#E3CDB2')) +
      path('M44 34C60 40 74 58 76 84H36C30 62 34 44 44 34z', '#F2695C') +
      path('M112 26C124 44 130 62 128 84H150C156 60 140 30 112 26z', '#F2695C'),
  ),
  水槽: svg(
    660,
    100,
    [
      path('M8 14H652L632 88C630 96 622 100 614 100H46C38 100 30 96 28 88z', down('#E3EBF1', '#9DB0BF')),
      path('M24 22H636L630 40H30z', '#7FC6E6', 'opacity=".8"'),
      rect(0, 4, 660, 18, 9, soft('#D3DEE6')),
      gleam(20, 7, 620, 5, 0.8),
      [180, 480].map((way) => rect(way - 30, 62, 60, 10, 5, '#7C909F', 'opacity=".35"')).join(''),
    ].join(''),
    { shadow: 'rest', density: 0.7 },
  ),
  鸭: svg(
    84,
    78,
    path(
      'M12 40C18 34 26 38 34 38C30 14 62 4 68 24C72 36 64 42 66 48C66 66 50 76 36 76C16 76 4 60 12 40z',
      down('#FFE27A', '#F5AE2B'),
    ) +
      path('M66 22C76 20 84 24 82 30C78 34 70 34 66 32z', soft('#FF8A4C')) +
      oval(56, 22, 4, 5, '#4A2A18') +
      oval(55, 20, 1.6, 1.6, '#fff') +
      line('M22 52q12 12 24 0', 5, '#D98A1E', 'opacity=".7"'),
  ),

  吹风机: hairDryer(COLOURS.coral),
  清洁液: spray(COLOURS.leaf),
  海绵擦: sponge('#C6EE96'),
  高压水枪: waterGun(COLOURS.blue, COLOURS.honey),
  刷子: scrubBrush(COLOURS.rose),
  洗衣液: shampoo(COLOURS.rose, shirt),
  抹布: towel(COLOURS.honey),
});
