// A roof at sunset, a tub, and our cat: muddy, foamy, thin, and in the end far too large.

import { art } from '../../art/define.ts';
import { COLOURS, lit } from '../../art/rooms.ts';
import { hairDryer, scrubBrush, shampoo, showerHead, towel, tray } from '../../art/tools.ts';
import * as cats from './cats.art.ts';
import { TRAY } from './places.ts';
import * as its from './roof.art.ts';

export default art({
  room: its.roof,
  盘: { ...tray(TRAY.width, TRAY.height, 'wood'), density: 0.7 },
  盆后: its.back,
  盆前: its.front,
  水: its.water,
  水前: its.near,
  水柱: its.stream,
  龙头: its.wheel,
  地毯: its.mat,

  猫: cats.dry,
  腿: cats.muddyLegs,
  湿: cats.wet,
  泥: cats.muddy,
  结: cats.tangles,
  泡沫: cats.lather,
  '脸/calm': cats.face('calm'),
  '脸/sad': cats.face('sad'),
  '脸/angry': cats.face('angry'),
  '脸/happy': cats.face('happy'),
  '脸/asleep': cats.face('asleep'),
  浴液: cats.dollop(COLOURS.mint),
  发膜: cats.dollop(COLOURS.rose),

  左耳: cats.leftEar,
  右耳: cats.rightEar,
  瘦: cats.skinny,
  滴水: cats.dripping,
  蓬松: cats.warm,
  毛球: cats.fluffy,
  浴衣: cats.coat,
  头巾: cats.band,

  ...lit('sunset', {
    鸭子: its.duck,
    沐浴露: shampoo(COLOURS.mint, its.suds),
    护毛素: shampoo(COLOURS.rose, its.combed),
    刷子: scrubBrush(COLOURS.lilac),
    花洒: showerHead(COLOURS.sky),
    毛巾: towel(COLOURS.honey),
    吹风机: hairDryer(COLOURS.coral),
  }),
});
