// A balcony with a dirty washing machine, seen from above.

import { art } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { screwdriver, scrubBrush, scrubDisc, shampoo, sponge, spray, tray, waterGun } from '../../art/tools.ts';
import * as on from './balcony.art.ts';
import * as its from './washer.art.ts';

export default art({
  room: on.balcony,
  盘: { ...tray(268, 560, 'enamel'), density: 0.6 },
  篮: on.basket,
  ...on.cats,
  ...on.fishes,
  把手: on.lever,
  盆: on.basin,
  ...on.foams,

  机箱: its.housing,
  机箱脏: its.housingDirt,
  ...its.face,
  ...its.lids,
  盖脏: its.lidDirt,
  ...its.turning,
  固定面板: its.plate,
  脱水盖: its.spinLid,
  螺丝: its.screw,
  ...its.pools,

  清洁剂: spray(COLOURS.lilac),
  刷子: scrubBrush(COLOURS.coral),
  水枪: waterGun(COLOURS.honey, COLOURS.blue),
  洗衣液: shampoo(COLOURS.blue),
  圆刷子: { ...scrubDisc(COLOURS.mint), density: 1 },
  海绵擦: sponge(),
  螺丝刀: screwdriver(COLOURS.leaf, true),
});
