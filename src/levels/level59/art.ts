// A hot porch with a fan that does not run.

import { cable } from '../../art/cable.ts';
import { art } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { rustyNut } from '../../art/tools/parts.ts';
import { featherDuster, foamCan, spray, towel, tray } from '../../art/tools.ts';
import * as its from './fan.art.ts';
import { CABLE } from './places.ts';
import * as on from './porch.art.ts';

const { start, rest, socket } = CABLE;
const end = ({ x, y }: { x: number; y: number }) => [x, y - 40] as const;

export default art({
  room: on.porch,
  风铃: on.chime,
  纸条: on.slip,
  温度计: on.thermometer,
  水银: on.mercury,
  汗: on.sweat,
  花瓣: on.petal,
  西瓜: on.melon,
  箱: on.crate,
  盘: { ...tray(258, 500, 'bamboo'), density: 0.6 },

  机身: its.body,
  ...its.cages,
  扇叶: its.blade,
  整瓜: its.whole,
  螺丝: its.screw,
  ...its.keys,
  ...its.soil,

  鸡毛掸子: featherDuster(),
  清洁剂: spray(COLOURS.sky),
  毛巾: towel(),
  除锈剂: foamCan(COLOURS.honey, rustyNut),
  钢丝球: its.steelWool,

  线1: cable([start.x, start.y], end(socket), 70),
  线2: cable([start.x, start.y], end(rest), 40),
});
