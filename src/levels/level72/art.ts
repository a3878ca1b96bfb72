// Half-time at a football match: the goalkeeper's foot, and the tools to treat it.

import { art, icon, svg } from '../../art/define.ts';
import { bigFootAbove } from '../../art/people.ts';
import { COLOURS, darker, line, oval, put, rect, shadowed, soft } from '../../art/rooms.ts';
import {
  fileRoller,
  footFile,
  knife,
  nailClippers,
  nailHook,
  polishBottle,
  polishBrush,
  razor,
  scrubBrush,
  sponge,
  spray,
  swab,
  towel,
  tray,
} from '../../art/tools.ts';
import { boot, lawn } from './lawn.art.ts';
import * as its from './onFoot.art.ts';
import { TRAY } from './places.ts';

const SKIN = '#F2B48C';

/** A small spring that flattens a nail. */
const brace = svg(
  120,
  70,
  line('M14 36C34 10 42 62 60 36S88 12 106 36', 11, '#8FA0B4') +
    line('M14 33C34 7 42 59 60 33S88 9 106 33', 4, '#fff') +
    oval(14, 36, 14, 14, soft(COLOURS.blue)) +
    oval(106, 36, 14, 14, soft(COLOURS.blue)) +
    oval(10, 31, 4, 3, '#fff') +
    oval(102, 31, 4, 3, '#fff'),
  { shadow: 'lift' },
);

export default art({
  room: lawn,
  脚: svg(500, 900, put(250, 590, shadowed(bigFootAbove(SKIN, '#FFD9C6'))), { density: 0.75 }),
  靴: boot,
  球: icon('soccer-ball', 120, { shadow: 'lift' }),
  水圈: svg(
    560,
    560,
    [0, 1]
      .map((i) =>
        oval(
          280,
          280,
          230 + i * 40,
          230 + i * 40,
          'none',
          `stroke="#fff" stroke-width="${7 - i * 2}" opacity="${0.55 - i * 0.25}"`,
        ),
      )
      .join(''),
    { density: 0.6 },
  ),
  浑水: svg(
    552,
    552,
    oval(276, 276, 276, 276, '#A9805A', 'opacity=".85"') +
      [
        [120, 150],
        [400, 130],
        [430, 380],
        [130, 400],
      ]
        .map(([x, y]) => line(`M${x! - 40} ${y}q20-14 40 0t40 0`, 8, '#D9BC94', 'opacity=".7"'))
        .join(''),
    { density: 0.5 },
  ),

  泥: its.mud,
  草: its.grass,
  瓢虫: its.ladybird,
  泡沫: its.foam,
  腿毛: its.hair,
  毛1: its.hairs[0]!,
  毛2: its.hairs[1]!,
  毛3: its.hairs[2]!,
  刺青: its.tattoo,
  老茧: its.corn,
  磨红: its.rubbed,
  茧屑: its.grit,
  卷甲: its.rolled,
  直甲: its.flat,
  甲角: its.corner,
  红肿: its.swollen,
  裁判: its.referee,
  认输: its.beaten,
  甲尖: its.tip,
  趾缝: its.fluff,
  硬币: its.coin,
  蚯蚓: its.worm,
  臭气: its.smell,
  甲油: its.polish,
  队徽: its.badges,

  盘: { ...tray(TRAY.width, TRAY.height, 'sky'), density: 0.8 },
  海绵: sponge(),
  刷子: scrubBrush(COLOURS.coral),
  毛巾: towel(COLOURS.honey),
  剃毛刀: razor(COLOURS.lilac),
  打磨机: footFile(COLOURS.honey),
  磨头: fileRoller(),
  纠甲器: brace,
  切甲刀: knife(COLOURS.coral),
  棉签: swab(COLOURS.mint),
  指甲刀: nailClippers(COLOURS.rose),
  合: nailClippers(COLOURS.rose, true),
  钩针: nailHook(COLOURS.coral),
  喷雾药: spray(COLOURS.rose),
  油瓶: svg(60, 94, polishBottle('#FF6B5C') + rect(20, 38, 20, 8, 3, darker('#FF6B5C', 0.4)), { shadow: 'lift' }),
  油刷: svg(60, 94, polishBrush('#FF6B5C'), { shadow: 'lift' }),
});
