// Rolled yoghurt to take away, made on a cold plate that is seen from above.

import { art } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { tray } from '../../art/tools.ts';
import * as sweets from './sweets.art.ts';
import * as table from './table.art.ts';

export default art({
  room: table.room,
  tray: tray(268, 568, 'wood'),
  草莓碟: table.dish('#FF6F86', 'strawberry'),
  芒果碟: table.dish('#FFB32E', 'mango'),
  蓝莓碟: table.dish('#8B74DC', 'blueberries'),
  抹茶碟: table.dish('#84BC4E', 'herb'),
  草莓酱: table.sauceSpoon('#FF6F86'),
  芒果酱: table.sauceSpoon('#FFB32E'),
  蓝莓酱: table.sauceSpoon('#8B74DC'),
  抹茶酱: table.sauceSpoon('#84BC4E'),
  酸奶: table.flask('#FFFFFF', COLOURS.sky, '酸奶', 92, 156),
  米酒: table.flask('#F3DFB6', COLOURS.coral, '米'),
  可乐: table.flask('#8A4B2C', '#FF6B5C', '可'),
  汽水: table.flask('#8FDCA0', COLOURS.honey, '汽'),
  流: table.stream,
  巧克力豆罐: table.beanPot('cocoa'),
  彩虹豆罐: table.beanPot('rainbow'),
  巧克力豆: table.beanSpoon('cocoa'),
  彩虹豆: table.beanSpoon('rainbow'),
  撒巧克力豆: table.strewn('cocoa'),
  撒彩虹豆: table.strewn('rainbow'),
  铲子: table.shovel(92, COLOURS.mint),
  卷铲: table.shovel(132, COLOURS.coral),
  刀: table.blade,
  碗: table.bowl,

  奶: sweets.puddle,
  酱: sweets.sauce,
  水花: sweets.splash,
  奶皮: sweets.sheet,
  条: sweets.strip,
  滚: sweets.rolling,
  卷: sweets.roll,

  小票: table.receipt,
  单0: table.named('草莓酒酿酸奶'),
  单1: table.named('草莓可乐酸奶'),
  单2: table.named('芒果酒酿酸奶'),
  单3: table.named('芒果可乐酸奶'),
  单4: table.named('蓝莓汽水酸奶'),
  单5: table.named('抹茶汽水酸奶'),
  勾: table.tick,
  光: table.halo,
  箱: table.crate,
  猫手: table.arm,
});
