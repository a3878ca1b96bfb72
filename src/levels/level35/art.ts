// A hotel pool after a long winter, and everything to clean and fill it.

import { art, icon } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { pressureGun, scrubBrush, showerHead, spray } from '../../art/tools.ts';
import * as basin from './basin.art.ts';
import { hotelPool } from './hotel.art.ts';
import * as its from './things.art.ts';

export default art({
  room: hotelPool,
  池底: basin.basin,
  浮渣: basin.scum,
  ...basin.dirts,
  泡沫: basin.foam,
  污水: basin.murk,
  清水: basin.water,
  波光: basin.ripples,
  水圈: its.wave,

  垃圾桶: its.can,
  桶盖: its.lid,
  清洁剂: spray(COLOURS.lilac),
  花洒: showerHead(COLOURS.rose),
  清洁刷: scrubBrush(COLOURS.coral),
  高压水枪: pressureGun(COLOURS.mint),
  抽水泵: its.pump,
  叶轮: its.rotor,
  消防栓: its.hydrant,
  阀门: its.valve,

  跳台: its.post,
  跳板: its.plank,
  圈后: its.ringBehind,
  圈前: its.ringBefore,
  ...its.friends,
  墨镜: icon('sunglasses', 108),

  泥坑: its.mire,
  杂物轮胎: icon('wheel', 124),
  杂物拖鞋: icon('thong-sandal', 92),
  杂物罐头: icon('canned-food', 84),
  杂物排球: icon('volleyball', 92),
  杂物草帽: icon('womans-hat', 104),
  杂物饮料: icon('tropical-drink', 96),
});
