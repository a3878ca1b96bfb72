// A desk under a lamp, late at night. A powder compact has fallen down, and paw prints lead away from it.

import { catArm } from '../../art/catArm.ts';
import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  cut,
  fromAbove,
  glow,
  heart,
  lamplight,
  line,
  lit,
  oval,
  paw,
  put,
  rect,
  shadowed,
  shining,
  soft,
  surface,
  thing,
  words,
} from '../../art/rooms.ts';
import { glue, makeupBrush, spray, swab, toothbrush, tray, tube, tweezers, wipe } from '../../art/tools.ts';
import * as compact from './compact.art.ts';
import { CASE, DISH, PAN, ROLE } from './places.ts';
import * as powder from './powder.art.ts';
import { dish, glueCap, glueLine, grinder, stamp, wrapper } from './tools.art.ts';

const LIGHT = 'lamp';
const [W, H] = [640, 610];

const quilting = Array.from({ length: 9 }, (_, i) =>
  line(`M${i * 70 - 280} ${20 - H / 2}V${H / 2 - 20}`, 3, i % 2 ? '#FFFFFF' : '#4A5FB0', 'opacity=".2"'),
).join('');

const mat = at(
  ROLE.x,
  ROLE.y + 8,
  shadowed(rect(-W / 2, -H / 2, W, H, 30, soft('#6F88D8'))) +
    quilting +
    rect(
      -W / 2 + 16,
      -H / 2 + 16,
      W - 32,
      H - 32,
      20,
      'none',
      'stroke="#FFF1DA" stroke-width="4" stroke-dasharray="14 11" stroke-linecap="round" opacity=".75"',
    ),
);

/** Crumbs of powder that lie far away from the compact. */
const crumbs = Array.from({ length: 30 }, (_, i) => {
  const [angle, far] = [i * 2.4, 330 + ((i * 37) % 150)];
  const colour = i % 2 ? '#FF8CA4' : '#A287EE';
  return at(
    ROLE.x + Math.cos(angle) * far * 1.25,
    ROLE.y + Math.sin(angle) * far * 0.8,
    oval(0, 0, 4 + (i % 4) * 2, 3 + (i % 3) * 2, colour, 'opacity=".75"'),
  );
});

/** The letter in which the cat apologises. */
const letter = svg(
  250,
  300,
  [
    rect(0, 0, 250, 300, 12, soft('#FFF6E2')),
    line('M26 84H224M26 128H224M26 172H224', 3, '#F3CFB0'),
    words('对不起', 125, 76, 54, '#D9543F'),
    words('是风吹的喵', 125, 122, 38),
    put(178, 226, paw('#FF8CA4'), 14, 1.35),
    put(70, 240, heart('#FF8CA4'), -12, 1.2),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

const foam = (outline: string, w: number, h: number) => svg(w, h, cut(outline, surface('foam', w, h)), compact.COVER);

/** The outline of a pan, measured from the upper left corner of its picture. */
const ROUND = `M6 ${PAN / 2}a${PAN / 2 - 6} ${PAN / 2 - 6} 0 0 1 ${PAN - 12} 0a${PAN / 2 - 6} ${PAN / 2 - 6} 0 0 1 ${12 - PAN} 0z`;
const { width, height } = CASE;

export default art({
  room: fromAbove(
    'wood',
    { light: LIGHT, colour: '#D9956A' },
    mat,
    thing('ribbon', 330, 262, 96, 12),
    thing('ring', 452, 240, 74, -14),
    thing('glasses', -560, -306, 120, 12),
    thing('lipstick', 584, -312, 92, -52),
    ...crumbs,
    shining(lamplight(ROLE.x, 40, 300, 220)),
  ),

  ...lit(LIGHT, {
    盒盖: compact.lid,
    盒底: compact.bottom,
    镜盖: compact.mirror,
    镜光: compact.shine,
    底座: compact.base,
    铁盘: compact.pan,
    盒污: compact.smears(compact.FACE, width, height),
    盒沫: foam(compact.FACE, width, height),
    盒水: compact.drops(compact.FACE, width, height),
    盘污: compact.smears(ROUND, PAN, PAN),
    盘沫: foam(ROUND, PAN, PAN),
    盘水: compact.drops(ROUND, PAN, PAN),

    碎0: powder.shard(0),
    碎1: powder.shard(1),
    碎2: powder.shard(2),
    碎3: powder.shard(3),
    碎4: powder.shard(4),
    粉尘: powder.dust,
    残粉: powder.rest,
    散粉: powder.heap,
    压粉: powder.pressed,
    胶: glueLine,
    皿: dish(DISH),

    盘: { ...tray(310, 440, 'rose'), density: 0.7 },
    镊子: tweezers(COLOURS.mint),
    粉刷: makeupBrush(COLOURS.lilac, '#FFE3D0'),
    棉签: swab(COLOURS.coral),
    清洁液: tube(COLOURS.leaf, undefined, true),
    牙刷: toothbrush(COLOURS.blue),
    喷瓶: spray(COLOURS.sky, COLOURS.coral),
    酒精片: wipe(COLOURS.white),
    包装: wrapper,
    打磨机: grinder,
    印章: stamp,
    胶水: glue(COLOURS.coral),
    胶盖: glueCap,

    爪印: svg(64, 58, put(32, 31, paw('#FFFFFF', 'opacity=".85"'))),
    腮红: svg(64, 46, oval(32, 23, 32, 23, glow('#FFFFFF', '#FFFFFFCC', '#FFFFFF00'))),
    猫臂: catArm(300),
    信: letter,
    鱼: icon('fish', 150),
  }),
});
