// A kitchen at midnight. Each open door of the fridge lets out more light, which shows the cat that is stealing a fish.

import { art, icon, svg, target } from '../../art/define.ts';
import {
  COLOURS,
  frameAt,
  glow,
  hungAt,
  oval,
  paw,
  put,
  room,
  rowAt,
  rugAt,
  shelfAt,
  windowAt,
} from '../../art/rooms.ts';
import { squeegee } from '../../art/things.ts';
import { scraper, scrubBrush, sponge, spray, toothbrush, towel, tray, waterGun } from '../../art/tools.ts';
import { dust } from './dust.art.ts';
import * as fridge from './fridge.art.ts';

export default art({
  room: room(
    {
      light: 'lamp',
      wall: ['#9FB4DE', '#7E94C9'],
      pattern: 'squares',
      ink: ['#FFFFFF', 0.28],
      horizon: -176,
      floor: ['#8E86B8', '#6F6AA0'],
      ground: 'tiles',
      skirting: '#C9D3F0',
    },
    windowAt(-500, 190, COLOURS.lilac, 'night', { width: 220, height: 190 }),
    hungAt(330, 290, 230, ['cooking', 'spoon'], 84),
    shelfAt(560, 96, 250, COLOURS.wood),
    rowAt(560, 96, 220, ['teapot', 'honey-pot'], 84),
    frameAt(-500, -10, 130, 100, put(0, 4, paw(COLOURS.apricot), 0, 1.2)),
    rugAt(-540, -290, 330, 130, [COLOURS.lilac, '#E4D5FA', '#F4ECFF']),
    rugAt(470, -290, 380, 130, [COLOURS.rose, '#FFD3DC', '#FFF1F4']),
  ),
  盘: { ...tray(262, 560, 'enamel'), density: 0.7 },

  冰箱: fridge.body,
  上门: fridge.upperDoor,
  下门: fridge.lowerDoor,
  嘴: fridge.mouth,
  上门里: fridge.upperInside,
  下门里: fridge.lowerInside,
  隔板: fridge.board,
  抽屉: fridge.drawer,
  侧槽: fridge.trough,
  大隔板: fridge.bigBoard,
  大抽屉: fridge.bigDrawer,
  大侧槽: fridge.bigTrough,
  水槽: fridge.sink,

  果酱: fridge.spill,
  冰霜: fridge.frost,
  油: fridge.grease,
  污渍: fridge.stains,
  硬块: fridge.crust,
  霉: fridge.mould,
  水渍: fridge.streaks,
  泡沫: fridge.foam,
  细沫: fridge.fineFoam,
  内壁沫: fridge.wallFoam,
  墙灰: dust,
  脏: fridge.blot,

  ...fridge.rubbish,
  垃圾桶: fridge.bin,
  影垃圾桶: target(fridge.bin),
  美食: fridge.food,

  铲子: scraper(COLOURS.honey),
  清洁剂: spray(COLOURS.mint),
  海绵擦: sponge(),
  洗涤剂: spray(COLOURS.lilac, COLOURS.honey),
  清洁刷: scrubBrush(COLOURS.coral),
  刮水器: squeegee(COLOURS.blue, 120),
  小刷子: toothbrush(COLOURS.rose),
  水管: waterGun(COLOURS.sky),
  毛巾: towel(COLOURS.honey),

  /** The light from the open fridge. */
  光: svg(300, 300, oval(150, 150, 150, 150, glow('#FFF6D0', '#FFF0C088', '#FFF0C000')), { density: 0.5 }),
  /** The eyes of the cat, which shine in the dark. */
  猫眼: svg(170, 64, [32, 138].map((x) => oval(x, 32, 25, 30, '#FFE27A') + oval(x, 32, 7, 24, '#2A2350')).join('')),
  小鱼: icon('fish', 96),
});
