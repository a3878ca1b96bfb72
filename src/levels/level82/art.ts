// An attic in the rain, with a sofa that has been forgotten for a long time.

import { type Art, art, icon } from '../../art/define.ts';
import { COLOURS, lit } from '../../art/rooms.ts';
import { featherDuster, flySwatter, paintbrush, scraper, scrubDisc, sponge, spray, vacuum } from '../../art/tools.ts';
import * as up from './attic.art.ts';
import * as its from './sofa.art.ts';
import * as more from './things.art.ts';

/** Gives the pictures a lower density. Soft things do not need a high one. */
const softened = <Things extends Record<string, Art>>(density: number, things: Things) =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [name, { ...thing, density }])) as Things;

export default art({
  room: up.attic,
  暖光: up.glowing,
  灯泡: up.bulbs,
  灯: up.lamp,
  灯光: up.halo,
  灯污渍: up.lampDirt,

  ...lit('rain', {
    沙发底: its.sofa,
    尾巴: its.tail,
    ...softened(1, more.oldPillows),
    蘑菇1: icon('mushroom', 84),
    蘑菇2: icon('brown-mushroom', 76),
    蘑菇3: icon('mushroom', 66, { flip: true }),
    垃圾1: icon('pizza', 86, { turn: 18 }),
    垃圾2: icon('canned-food', 74, { turn: -64 }),
    垃圾3: icon('socks', 84, { turn: 20 }),
  }),
  沙发污渍: its.stains,
  ...its.fluffs,
  破损: its.tear,
  破损填充: its.filler,
  泡沫: its.foam,
  蜘蛛网: more.web,
  蜘蛛: more.spider,
  拍印: more.print,
  老鼠: more.mouse,
  蟑螂: more.beetle,
  地面污渍: more.puddle,

  木盆: more.tub,
  ...more.bathed,
  枕头污渍: more.pillowStains,

  ...softened(1.2, { ...more.newPillows, 毯子put: more.blanket }),

  ...more.box,
  鱼竿: more.rod,
  钩: more.hook,
  鸡毛掸子: featherDuster(),
  苍蝇拍子: flySwatter(COLOURS.leaf),
  清洁剂: spray(COLOURS.lilac),
  打磨机: { ...scrubDisc(COLOURS.honey), density: 1 },
  海绵擦: sponge(),
  吸尘器: vacuum(),
  铲子: scraper(COLOURS.apricot),
  笔: paintbrush(its.VELVET),
});
