// Baking mooncakes for the night of the full moon.

import { art, icon } from '../../art/define.ts';
import { COLOURS } from '../../art/rooms.ts';
import { paintbrush, rollingPin, spatula, tray, whisk } from '../../art/tools.ts';
import * as cakes from './cakes.art.ts';
import { TRAY } from './places.ts';
import { cover, recipe } from './recipe.art.ts';
import * as table from './table.art.ts';
import * as yard from './yard.art.ts';

export default art({
  room: table.room,
  院子: yard.room,
  盘: tray(TRAY.width, TRAY.height, 'bamboo'),

  食谱: recipe,
  盖: cover,
  大碗: table.mixingBowl,
  小碗: table.smallBowl,
  油名: table.label('油'),
  黄名: table.label('蛋黄'),
  粉名: table.label('面粉'),
  油: table.oil,
  黄: table.yolks,
  面粉: table.flour,
  糖油: table.batter,
  面团: cakes.dough,
  捣蛋器: whisk(COLOURS.coral),
  刮刀: spatula(COLOURS.honey),

  面条: cakes.sheet,
  擀面杖: rollingPin(COLOURS.coral, 270),
  刀片: table.cleaver,
  条: cakes.strip,
  面剂: cakes.round,
  馅料: cakes.filling,
  磨具: table.mould,
  月饼0: cakes.mooncake('flower'),
  月饼1: cakes.mooncake('rabbit'),
  月饼2: cakes.mooncake('fish'),

  烤盘: table.bakingTray,
  油光: cakes.glaze,
  蘸碗: table.oilBowl,
  刷子: paintbrush('#FFE9C2'),

  烤箱: yard.oven,
  火光: yard.glowing,
  玻璃: yard.pane,
  旋钮: yard.knob,
  侧饼: cakes.sideways,

  红布: table.cloth,
  礼盒: table.openBox,
  盒盖: table.lid,
  月饼盒: table.tin,

  礼物: icon('wrapped-gift', 210, { density: 0.85 }),
  月亮: yard.moon,
  月牙: yard.tasted,
  咬过: cakes.bitten,
});
