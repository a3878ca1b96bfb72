// An old tree by a lane with a puddle, and a bicycle that was ridden through the puddle.

import { art, icon } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { scrubBrush, sponge, spray, waterGun } from '../../art/tools.ts';
import * as its from './bicycle.art.ts';
import * as tree from './tree.art.ts';

export default art({
  room: tree.meadow,
  秋千: tree.swing,
  绳: tree.rope,
  水洼: tree.puddle,
  架: tree.shelf,

  影子: its.shade,
  框架: its.frame,
  车篮: its.basket,
  前轮: its.wheel,
  瘪轮: its.flatWheel,
  ...its.gears,
  链条: its.chain,
  挡板: its.guard,
  踏板: its.pedal,

  框架油: its.frameGrease,
  泡沫: its.frameSuds,
  轮泥: its.wheelMud,
  草屑: its.weeds,
  链锈: its.chainRust,
  齿锈: its.gearRust,
  传动沫: its.driveFizz,
  油光: its.driveOil,
  ...its.coats,

  海绵擦: sponge('#FFB8C6', COLOURS.mint),
  清洁剂: spray(COLOURS.sky, COLOURS.coral),
  水枪: waterGun(COLOURS.mint, COLOURS.honey),
  刷子: scrubBrush(COLOURS.blue),
  润滑油: tree.oilCan,
  除锈剂: tree.rustSpray,
  ...tree.pump,

  花1: icon('tulip', 74),
  花2: icon('sunflower', 84),
  花3: icon('hibiscus', 54),
  花4: icon('blossom', 50),
});
