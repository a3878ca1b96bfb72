// The savanna at noon, with a lion at the hairdresser's.

import { art, icon, svg } from '../../art/define.ts';
import { saying } from '../../art/kit.ts';
import { COLOURS, gleam, line, oval, path, rect, soft } from '../../art/rooms.ts';
import { comb, hairBrush, hairDryer, shampoo, showerHead, towel, tray, tweezers } from '../../art/tools.ts';
import * as his from './lion.art.ts';
import * as hair from './mane.art.ts';
import { TRAY } from './places.ts';
import { savanna } from './savanna.art.ts';
import { BAA } from './texts.ts';

const velvet = (width: number, height: number, hollows: number[]) =>
  svg(
    width,
    height,
    [
      rect(0, 0, width, height, 26, soft('#B9733F')),
      rect(9, 9, width - 18, height - 18, 20, soft('#7A3F8F')),
      hollows.map((y) => oval(width / 2, y, width * 0.36, 44, '#5A2A6E', 'opacity=".7"')).join(''),
      gleam(18, 4, width - 36, 4, 0.6),
      oval(width / 2, height - 5, 9, 6, '#FFD25F'),
    ].join(''),
    { shadow: 'lift', density: 1 },
  );

/** The open box, with a hollow for the old bow. */
const jewelBox = svg(
  112,
  152,
  [
    rect(6, 0, 100, 62, 16, soft('#B9733F')),
    rect(14, 8, 84, 46, 10, '#E3B4F0'),
    line('M26 42L44 18M42 44L62 16', 6, '#fff', 'opacity=".7"'),
    rect(0, 50, 112, 102, 20, soft('#B9733F')),
    rect(9, 59, 94, 84, 14, soft('#7A3F8F')),
    oval(56, 98, 40, 32, '#5A2A6E', 'opacity=".7"'),
    oval(56, 147, 9, 5, '#FFD25F'),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

export default art({
  room: savanna,
  盘: { ...tray(TRAY.width, TRAY.height, 'bamboo'), density: 0.6 },

  罩衣: his.cape,
  头: his.head,
  愁: his.looks.愁,
  闭: his.looks.闭,
  惊: his.looks.惊,
  笑: his.looks.笑,
  咩: saying(BAA),

  乱毛: { ...hair.tangled, cover: true },
  顺毛: { ...hair.combed, cover: true },
  水珠: { ...hair.drops, cover: true },
  泡沫: { ...hair.foam, cover: true },
  蓬毛: hair.curled,
  洗发水液: hair.shampoo,
  白毛: hair.whiteHair,
  发丝: hair.combings,
  小鬃毛: hair.little,

  口香糖: svg(
    110,
    84,
    path('M14 46C6 18 34 6 54 12C78 0 106 16 98 42C108 62 84 80 66 70C46 84 12 76 14 46z', soft('#FF9FC4')) +
      path('M66 70C70 78 68 84 62 84C56 84 58 76 56 72z', '#F27FAE') +
      line('M30 34C38 24 50 22 60 24', 7, '#fff', 'opacity=".8"') +
      line('M44 52q12 8 26-2', 5, '#D95A8F', 'opacity=".6"'),
    { shadow: 'lift' },
  ),
  虱子: svg(
    92,
    96,
    line('M18 44L4 34M16 58L2 60M20 72L8 84M74 44L88 34M76 58L90 60M72 72L84 84', 6, '#5F6B3A') +
      oval(46, 58, 30, 34, soft('#A9C25A')) +
      line('M24 62q22 10 44 0M28 76q18 8 36 0', 5, '#7F963A') +
      line('M36 24Q30 8 20 6M56 24Q62 8 72 6', 5, '#5F6B3A') +
      oval(34, 38, 12, 13, '#fff') +
      oval(58, 38, 12, 13, '#fff') +
      oval(36, 40, 5, 6, '#2E1A12') +
      oval(56, 40, 5, 6, '#2E1A12') +
      line('M40 56q6 5 12 0', 4, '#4F5A2A'),
    { shadow: 'lift' },
  ),
  鸟窝: icon('nest-with-eggs', 116, { shadow: 'lift' }),
  雏鸟: icon('hatching-chick', 46),
  棒棒糖: icon('lollipop', 116, { shadow: 'lift' }),

  旧结: his.oldBow,
  新结: his.newBow,
  花: his.flower,
  首饰盒: jewelBox,
  新首饰盒: velvet(220, 400, [112, 288]),

  镊子: tweezers(COLOURS.coral),
  梳子: comb(COLOURS.sky),
  洗发水: shampoo(COLOURS.leaf),
  刷子: hairBrush(COLOURS.rose),
  花洒: showerHead(COLOURS.blue),
  毛巾: towel(COLOURS.honey),
  吹风机: hairDryer(COLOURS.lilac),
});
