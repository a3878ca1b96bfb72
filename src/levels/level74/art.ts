// The hall above an ancient grave: the clay army, and the board with the sword.

import { sitting } from '../../art/animals.ts';
import { art, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  gleam,
  line,
  lit,
  path,
  put,
  rect,
  room,
  round,
  shadowed,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { scrubDisc, scrubMotor, soap, spray, tray, waterGun } from '../../art/tools.ts';
import { armour, knot, openEyes, shutEyes, soldier } from './army.art.ts';
import { BOARD, SOLDIERS } from './places.ts';
import {
  blade,
  bluntEdges,
  crust,
  drops,
  film,
  hilt,
  inscription,
  lather,
  lozenges,
  OUTLINE,
  oil,
  patina,
  shine,
  steelWool,
  tarnish,
  whetstone,
} from './sword.art.ts';

const LIGHT = 'morning';

/** Layers of rammed earth. */
const strata = Array.from({ length: 9 }, (_, i) =>
  line(
    `M0 ${40 + i * 42}C300 ${30 + i * 42} 500 ${54 + i * 42} 900 ${40 + i * 42}S1500 ${28 + i * 42} 1800 ${44 + i * 42}`,
    i % 3 ? 4 : 9,
    '#A8703F',
    `opacity="${i % 3 ? 0.2 : 0.14}"`,
  ),
).join('');

const row = (y: number, size: number, places: number[], eyes = '') =>
  places.map((x) => at(x, y, sitting(soldier(eyes), 420 * size))).join('');

/** A wall of earth. One is behind the soldiers, and one is in front of them. */
const bank = (y: number, high: number) =>
  at(-900, y, rect(0, 0, 1800, high, 0, soft('#D09A64')) + rect(0, 0, 1800, 10, 5, '#F0C994'));

const { width, height } = BOARD;
const board = at(
  BOARD.x,
  BOARD.y,
  [
    line(
      `M${-width / 2 + 90} 0L${-width / 2 + 50} ${height / 2 + 76}M${width / 2 - 90} 0L${width / 2 - 50} ${height / 2 + 76}`,
      22,
      '#9A5B34',
    ),
    shadowed(rect(-width / 2, -height / 2, width, height, 30, soft('#C98350'))),
    rect(-width / 2 + 16, -height / 2 + 16, width - 32, height - 32, 20, soft('#2F6F73')),
    rect(-width / 2 + 16, -height / 2 + 16, width - 32, 22, 18, '#17383C', 'opacity=".4"'),
    rect(
      -width / 2 + 30,
      -height / 2 + 30,
      width - 60,
      height - 60,
      14,
      'none',
      'stroke="#F2D9A0" stroke-width="3" stroke-dasharray="11 9" stroke-linecap="round" opacity=".6"',
    ),
    gleam(-width / 2 + 30, -height / 2 + 5, width - 60, 6, 0.5),
    put(-360, -75, path(OUTLINE, '#123438', 'opacity=".35"')),
    ...[-150, 190].map((x) => put(x, 66, rect(-9, -10, 18, 34, 9, round('#F0C050')))),
  ].join(''),
);

const eyes = (body: string) => svg(160, 80, put(-130, -128, body));
const ofCat = (x: number, y: number, wide: number, high: number, body: string) => svg(wide, high, put(-x, -y, body));

export default art({
  room: room(
    {
      light: LIGHT,
      wall: ['#F6DDB4', '#E2B07C'],
      pattern: 'plain',
      horizon: -90,
      ground: 'plain',
      floor: ['#D9A46E', '#B97F4E'],
      skirting: '#D9A46E',
    },
    strata,
    bank(186, 400),
    row(160, 0.36, [-505, -330, -143, 43, 230, 415, 594], shutEyes()),
    row(SOLDIERS.y, SOLDIERS.size, SOLDIERS.x),
    bank(72, 400),
    worktopAt(-196, -330, 'wood', '#C98350', '#D9985F', false),
    board,
  ),
  闭眼: eyes(shutEyes()),
  睁眼: eyes(openEyes()),
  铠甲: ofCat(110, 240, 200, 130, armour('#B5694E')),
  发髻: ofCat(170, 10, 100, 76, knot()),

  ...lit(LIGHT, {
    剑身: blade(),
    花纹: lozenges(),
    铭文: inscription(),
    泥壳: crust(),
    绿锈: patina(),
    暗斑: tarnish(),
    药膜: film(),
    泡沫: lather(),
    水珠: drops(),
    光泽: shine(),
    油膜: oil(),
    钝刃: bluntEdges(),
    剑柄: hilt(),

    盘: tray(216, 300, 'enamel'),
    洗衣粉: spray(COLOURS.leaf, COLOURS.honey),
    钢丝球: steelWool(),
    清洁剂: spray(COLOURS.coral),
    香皂: soap(COLOURS.honey),
    小水枪: waterGun(COLOURS.sky, COLOURS.coral),
    刷子: scrubMotor(COLOURS.coral),
    刷头: scrubDisc(COLOURS.honey),
    洗衣液: spray(COLOURS.honey, darker(COLOURS.coral, 0.1)),
    磨刀石: whetstone(),
  }),
});
