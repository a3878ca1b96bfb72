// A terrace by the sea on a warm evening, with a yeti who gets a pedicure.

import { art, svg } from '../../art/define.ts';
import { bigSole, furAround } from '../../art/people.ts';
import {
  at,
  COLOURS,
  gleam,
  line,
  lit,
  path,
  paw,
  plantAt,
  put,
  rect,
  shadowed,
  soft,
  terrace,
} from '../../art/rooms.ts';
import {
  fileRoller,
  footFile,
  gauze,
  nailClippers,
  nailHook,
  pliers,
  scraper,
  spray,
  swab,
  tray,
  waterGun,
} from '../../art/tools.ts';
import * as its from './onFoot.art.ts';
import { FOOT, TRAY } from './places.ts';
import * as yeti from './yeti.art.ts';

export default art({
  room: terrace(
    { sun: { x: FOOT.x, y: 30, size: 300 } },
    plantAt(-640, -130, 'leafy', COLOURS.coral, 1.2),
    // A footstool for the heel.
    at(
      FOOT.x,
      FOOT.y - 264,
      shadowed(
        rect(-170, 0, 340, 200, 40, soft('#FFF1DD')) +
          [-120, -50, 20, 90].map((x) => rect(x, 2, 34, 196, 0, soft('#5FB8C9'))).join('') +
          gleam(-140, 8, 280, 9, 0.6),
      ),
    ),
  ),
  雪人: yeti.body,
  头: yeti.head,
  ...lit('sunset', {
    平静: yeti.faces.calm,
    眨眼: yeti.faces.blink,
    偷笑: yeti.faces.giggle,
    好痛: yeti.faces.ouch,
    陶醉: yeti.faces.bliss,
    拖鞋: yeti.slipper,
    鞋带: yeti.strap,
  }),
  脚: svg(540, 660, put(270, 330, furAround(yeti.FUR, yeti.SHADE) + bigSole('#E9B3BE', '#FF93A6')), {
    shadow: 'rest',
    density: 0.85,
  }),
  ...lit('sunset', {
    短甲: its.shortNails,
    长甲1: its.claws[0]!,
    长甲2: its.claws[1]!,
    甲泥: its.grime,
    泥: its.mud,
    硬茧: its.rock,
    小旗: its.flag,
    行李贴: its.sticker,
    口香糖: its.gum,
    红: its.sore,
    乳霜: its.cream,
    贝壳: its.shells,
    小蟹: its.crab(false),
    惊蟹: its.crab(true),
    夹痕: its.pinched,
    药膏: its.ointment,
    贴布: its.patch,
    石屑: its.crumbs.rock,
    雪屑: its.crumbs.snow,
    沙屑: its.crumbs.sand,
    糖屑: its.crumbs.gum,
    霜: its.jar,
    爪印: svg(84, 78, put(42, 40, put(2, 4, paw('#C98AA0', 'opacity=".5"')) + paw('#FFFFFF'), 0, 1.25)),
  }),

  盘: { ...tray(TRAY.width, TRAY.height, 'bamboo'), density: 0.7 },
  水枪: waterGun(COLOURS.sky, COLOURS.coral),
  水柱: svg(
    96,
    34,
    path('M96 14C64 10 30 4 4 2C0 12 0 22 4 32C30 30 64 24 96 20z', '#BFEBFF', 'opacity=".85"') +
      line('M90 16C62 14 34 10 10 9M90 18C62 20 36 23 12 25', 4, '#fff', 'opacity=".9"'),
  ),
  甲缝勾: nailHook(COLOURS.lilac),
  指甲钳: nailClippers(COLOURS.honey),
  合: nailClippers(COLOURS.honey, true),
  刮刀: scraper(COLOURS.mint),
  钳子: pliers(COLOURS.coral),
  棉签: swab(),
  纱布: gauze(),
  喷雾: spray(COLOURS.mint),
  打磨机: footFile(COLOURS.rose),
  磨头: fileRoller(),
});
