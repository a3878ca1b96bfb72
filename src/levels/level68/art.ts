// A living-room floor from above, a towel, and a vacuum cleaner that is clogged with dirt.

import { curledBody, curledHead } from '../../art/animals.ts';
import { art, svg, targets } from '../../art/define.ts';
import { COLOURS, filled, fromAbove, line, material, put, rect, thing } from '../../art/rooms.ts';
import { scrubBrush, sponge, spray, tray, waterGun } from '../../art/tools.ts';
import * as on from './carpet.art.ts';
import * as its from './cleaner.art.ts';

const cat = (mood: 'asleep' | 'sad') =>
  svg(300, 280, put(150, 140, curledBody() + curledHead(mood)), { shadow: 'lift' });

export default art({
  room: fromAbove('wood', { light: 'morning' }, thing('yarn', -600, 130, 96, 0, 'lift')),
  盘: { ...tray(262, 470, 'mint'), density: 0.7 },
  毛巾: svg(
    760,
    520,
    filled('plush', 760, 520, { colour: '#FFC9B8' }) +
      [40, 700].map((x) => rect(x, 4, 20, 512, 0, '#FFF6E6', 'opacity=".85"')).join(''),
    { shadow: 'rest', density: 0.6 },
  ),

  布: { ...material('cloth', 1130, 440, { colour: COLOURS.honey }), shadow: 'rest', density: 0.6 },
  ...targets({ 地刷: its.brush, 机头: its.head }, 0.3),
  风管: its.tube,
  机头: its.head,
  困: its.ill,
  笑: its.glad,
  电源: its.power,
  吸力: its.suction,
  尘罩: its.cup,
  气旋: its.cyclone,
  滤芯: its.filter,
  地刷: its.brush,
  刷壳: its.shell,
  壳毛: its.shellHair,
  滚筒: its.roller,

  机头脏: its.headDirt,
  尘罩脏: its.cupDirt,
  气旋脏: its.cycloneDirt,
  滤芯脏: its.filterDirt,
  地刷脏: its.brushDirt,
  滚筒毛: its.rollerHair,
  ...its.suds,

  海绵擦: sponge(),
  清洁剂: spray(COLOURS.lilac),
  刷子: scrubBrush(COLOURS.coral),
  水枪: waterGun(COLOURS.sky, COLOURS.honey),

  地毯: on.carpet,
  标志: on.logo,
  微尘: on.fineDust,
  猫毛: on.fur,
  瓜子壳: on.seed,
  吸头: on.sucker,
  ...on.gears,
  选中框: on.ring,

  毛: svg(64, 40, put(32, 20, line('M-26 6C-14-16 14-14 26 4', 5, '#E9923E'))),
  猫睡: cat('asleep'),
  猫醒: cat('sad'),
});
