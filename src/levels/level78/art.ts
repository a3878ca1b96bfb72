// The lab of an alchemist, and a lipstick in tears.

import { art } from '../../art/define.ts';
import { lit } from '../../art/rooms.ts';
import { cottonPad, dropper, tweezers } from '../../art/tools.ts';
import * as cold from './freezer.art.ts';
import * as hero from './hero.art.ts';
import * as its from './lab.art.ts';
import { HEATER } from './places.ts';
import * as tools from './tools.art.ts';

/**
 * The keys are the names of the pictures, and the values come from the drawing files of this level
 * or from the shared tools. The room stays outside lit because it sets its own light in
 * lab.art.ts; both say 'moon' and should change together. The tube and the two glasses are split
 * into a back and a front, so that their contents can be shown in between. The heater takes its
 * size from HEATER.
 */
export default art({
  room: its.lab,
  ...lit('moon', {
    架子: its.rack,
    底座: hero.base,
    脸哭: hero.crying,
    脸笑: hero.giggling,
    脸喜: hero.proud,
    管背: hero.tubeBack,
    管前: hero.tubeFront,
    残根: hero.stump,
    残根低: hero.stumpLow,
    断头: hero.top,
    膏块: hero.lump,
    红渍: hero.smears,
    油渍: hero.grease,
    药水: hero.elixir,
    泡沫: hero.suds,

    镊子: tweezers(),
    铲子: tools.scoop,
    棉线: tools.mop,
    酒精棉: cottonPad('#8FDBFF'),
    溶液瓶: dropper(),
    刷子: tools.bottleBrush,
    水滴: tools.bead,

    杯背: tools.glassBack,
    杯前: tools.glassFront,
    大杯背: tools.beakerBack,
    大杯前: tools.beakerFront,
    碎料: tools.scrap,
    溶液: tools.liquid,
    斜液: tools.tilted,
    流: tools.stream,
    温度计: tools.thermometer,
    水银: tools.mercury,

    炉子: its.heater(HEATER.width, HEATER.height),
    旋钮: its.knob,
    炉火: its.heat,

    磨具: hero.mould,
    霜: hero.frost,
    膏体: hero.stick,
    螺杆: hero.screw,
    橡胶套: hero.coat,
    光: hero.halo,

    冰柜: cold.body,
    柜门: cold.door,
    柜门开: cold.doorOpen,

    帽子: tools.hat,
    红唇: tools.lips,
    唇印: tools.kiss,
  }),
});
