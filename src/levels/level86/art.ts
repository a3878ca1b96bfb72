// Morning in a pavilion, with a silk fan on which the player makes a picture of a pond.

import { catArm } from '../../art/catArm.ts';
import { art, targets } from '../../art/define.ts';
import { lit } from '../../art/rooms.ts';
import { spoon, tray } from '../../art/tools.ts';
import * as its from './fan.art.ts';
import { lake } from './lake.art.ts';
import { TRAY } from './places.ts';
import * as tools from './utensils.art.ts';

const jewels = { 蝴蝶: its.butterfly, 荷花: its.lotus, 珠花: its.pearls, 流苏: its.tassel, 玉佩: its.jade };

export default art({
  room: lake,
  ...lit('morning', {
    盘: { ...tray(TRAY.width, TRAY.height, 'mint'), density: 0.7 },
    扇架: its.frame,
    绢: its.silk,
    胶: its.glue,
    粗胶: its.lumps,
    水波: its.waves,
    亮胶: its.gloss,
    水纹: its.water,
    叶: its.greens,
    锦鲤: its.koi,
    贴纸: its.sticker,

    灯: its.lamp,
    灯钮: its.button,
    紫光: its.rays,

    UV胶: tools.bottle,
    勺: spoon('#B794EC'),
    笔: tools.brush,
    笔头橙: tools.inked('#FF8A3C'),
    笔头绿: tools.inked('#4DBB84'),
    橙颜料: tools.dish('#FF8A3C'),
    绿颜料: tools.dish('#4DBB84'),

    ...jewels,
    ...targets(jewels, 0.3),

    花苞: tools.bud,
    船: tools.boat,
    猫睡: tools.cat('asleep'),
    猫看: tools.cat('calm'),
    猫惊: tools.cat('amazed'),
    墨镜: tools.glasses,
    猫臂: { ...catArm(430), density: 0.8 },
  }),
});
