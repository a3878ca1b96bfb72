// A car wash at night, a yellow car under a lot of mud, and everything that was left inside the car.

import { bear, figure } from '../../art/animals.ts';
import { art, icon } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import { COLOURS } from '../../art/rooms.ts';
import { foamGun, mop, pressureGun, scrubBrush, showerHead, towel, vacuum, wipe } from '../../art/tools.ts';
import * as its from './bay.art.ts';
import * as belly from './belly.art.ts';
import * as cabin from './cabin.art.ts';
import * as car from './car.art.ts';
import * as on from './controls.art.ts';

export default art({
  room: its.bay,
  招牌: its.neonSign,
  箭头: its.arrow,
  面板: on.panel,
  ...on.buttons,
  ...on.signs,
  架: on.rack,

  熊猫: figure(bear({ panda: true, mood: 'happy' }), 200),
  影子: car.shade,
  车身: car.body,
  车内: car.behindGlass,
  玻璃: car.panes,
  车轮: car.wheel,
  泥: car.mud,
  灰: car.grime,
  水珠: car.drops,
  车泡沫: car.foam,

  车框: cabin.frame,
  内壁: cabin.inner,
  方向盘: cabin.wheel,
  座椅: cabin.seat,
  存钱罐: cabin.bank,
  污渍: cabin.stains,
  渍沫: cabin.suds,
  碎屑: cabin.crumbs,
  泡沫: lather(640, 360),

  吊带: belly.strap,
  底盘: belly.belly,
  泥块: belly.clods,
  油污: belly.oil,
  睡鼠: belly.mouse(false),
  醒鼠: belly.mouse(true),

  垃圾披萨: icon('pizza', 92),
  垃圾杯子: icon('cup-with-straw', 96),
  垃圾袜子: icon('socks', 92),
  垃圾报纸: icon('newspaper', 96),
  垃圾薯条: icon('french-fries', 92),
  垃圾糖: icon('candy', 66),
  垃圾骨头: icon('bone', 78),
  垃圾球: icon('yarn', 72),
  私房钱: icon('dollar-banknote', 92),
  墨镜: icon('sunglasses', 108),

  高压水枪: pressureGun(),
  泡沫枪: foamGun(),
  拖把: mop(),
  抹布擦: wipe(COLOURS.honey),
  花洒: showerHead(),
  刷子: scrubBrush(COLOURS.mint),
  抹布: towel(COLOURS.rose),
  吸尘器: vacuum(),
});
