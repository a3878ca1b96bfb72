// A popsicle cart in the desert.

import { camel, camelJaw } from '../../art/camel.ts';
import { catArm } from '../../art/catArm.ts';
import { art } from '../../art/define.ts';
import { crumbs, stream } from '../../art/streams.ts';
import * as cart from './cart.art.ts';
import * as cold from './freezer.art.ts';
import { cap, goods } from './goods.art.ts';

export default art({
  room: cart.room,
  冰沿: cart.rim,
  车身: cart.front,
  价签: cart.tags,
  秤: cart.scale,
  盆后: cart.tubBack,
  盆前: cart.tubFront,
  料: cart.mixture,
  波: cart.ripple,
  团: cart.lump,
  旋: cart.whirl,
  灯: cart.light,
  流: stream(),
  粉流: crumbs(),
  罐: cart.jar,
  收银机: cart.till,
  ...goods,
  盖子: cap,
  搅拌棍: cart.stick,
  喷火枪: cart.torch,
  火: cart.flame,
  冰柜: cold.freezer,
  开门: cold.openDoor,
  关门: cold.door,
  冻着: cold.filled,
  表盘: cold.dial,
  分针: cold.minute,
  时针: cold.hour,
  冰柱: cold.icicles,
  盘子: cold.plate,
  雪糕: cold.popsicle,
  棍: cold.bare,
  模具: cold.mould,
  霜: cold.frost,
  印章: cold.mark,
  章: cold.stamp,
  猫手: catArm(360),
  骆驼: camel(),
  骆驼嘴: camelJaw(),
});
