// The room with the fireplace, after the longest night of the year. All presents have been delivered, except one.

import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  down,
  gleam,
  glow,
  lamplight,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  repeated,
  room,
  rugAt,
  scatter,
  shadowed,
  shining,
  soft,
  standsAt,
  windowAt,
  words,
} from '../../art/rooms.ts';
import { makeupBrush, pipette, spoon, spray, swab, tweezers } from '../../art/tools.ts';
import * as father from './father.art.ts';
import * as guests from './guests.art.ts';
import * as navel from './navel.art.ts';
import { FIRE } from './places.ts';
import { FAMILY, OOPS, POSES } from './texts.ts';

/**
 * Used for the room and for `lit` below, so that the things on the belly are in the same light as
 * the den.
 */
const LIGHT = 'lamp';

/**
 * The origin is the middle of the hearth, at floor level, with y downwards, so the wall reaches up
 * to -360. One tile of 76 by 48 holds two courses of brick, the second shifted by half a brick,
 * and five tiles fill the width of 380. The opening is painted after the joints and hides them.
 * The cuffs of the stockings start at -352, 6 above the lower edge of the mantelpiece, so no gap
 * shows. The colours are picked by index: another stocking needs another colour, because the `!`
 * silences the compiler.
 */
const fireplace = at(
  FIRE.x,
  FIRE.y,
  shadowed(rect(-190, -360, 380, 360, 12, soft('#C9705A'))) +
    put(
      -190,
      -360,
      repeated(
        380,
        360,
        [76, 48],
        '<path d="M0 0h76v4H0zM0 24h76v4H0zM0 0h4v24H0zM38 24h4v24h-4z" fill="#FFD9BF" opacity=".35"/>',
      ),
    ) +
    path('M-120 0V-170C-120-270 120-270 120-170V0z', '#4A2A28') +
    shadowed(rect(-216, -386, 432, 40, 10, soft(COLOURS.wood)), 'lift') +
    gleam(-200, -380, 400, 7, 0.4) +
    [-140, 0, 140]
      .map((x, i) =>
        put(
          x,
          -344,
          path(
            'M-20 0H20V50C20 62 44 62 44 80C44 96-6 98-16 78C-20 66-20 30-20 0z',
            soft([COLOURS.leaf, '#E5594A', COLOURS.sky][i]!),
          ) + rect(-25, -8, 50, 22, 9, soft(COLOURS.white)),
        ),
      )
      .join(''),
);

/**
 * The firelight takes its place from FIRE, as the fireplace does, so both move together. Its
 * second colour ends in 00, which is full transparency, so the glow fades out without an edge.
 */
const den = room(
  {
    light: LIGHT,
    wall: '#C9705A',
    pattern: 'stars',
    ink: ['#FFE9B8', 0.34],
    horizon: -190,
    floor: ['#C98A5E', '#9C6240'],
    skirting: '#F3D3AE',
  },
  windowAt(300, 170, COLOURS.leaf, 'snow', { width: 190, height: 190 }),
  fireplace,
  standsAt('christmas-tree', 540, -252, 470),
  rugAt(-30, -330, 1000, 190, [COLOURS.leaf, '#D5F0DC', '#F4FBF2']),
  standsAt('wrapped-gift', 636, -300, 84),
  shining(
    at(FIRE.x, FIRE.y, oval(0, -90, 240, 210, glow('#FFB35A88', '#FF9A3D00'))),
    lamplight(FIRE.x + 60, FIRE.y + 120, 420, 340),
  ),
);

/**
 * The four rows of wicker follow the slanting sides: each starts 4 further right, and its last arc
 * is 6 shorter. The first runs from 14 to 148, the last from 26 to 142. In the path, every `t`
 * mirrors the bend before it, which turns one arc into a wave. The rim is drawn over the top of
 * the body, and the label comes last.
 */
const basket = svg(
  176,
  132,
  path('M6 14H170L152 118C150 128 144 130 136 130H40C32 130 26 128 24 118z', soft('#D9985A')) +
    [34, 60, 86, 112]
      .map((y, i) => line(`M${14 + i * 4} ${y}q18-12 36 0t36 0t36 0t${26 - i * 6} 0`, 8, '#A9642F', 'opacity=".55"'))
      .join('') +
    rect(0, 2, 176, 24, 12, soft('#F0BB7C')) +
    put(
      88,
      74,
      rect(-30, -24, 60, 48, 12, soft('#FFF6E6')) + path('M-6-16H6V-6H16V6H6V16H-6V6H-16V-6H-6z', COLOURS.coral),
    ),
  { shadow: 'lift' },
);
/**
 * The dark inside of the basket, as a picture of its own. It has the same width of 176 as
 * `basket`, so the two line up when they share a centre.
 */
const behind = svg(176, 40, oval(88, 20, 84, 18, '#7A4526'));

/**
 * The order matters: the white rim, then the opening, then the cream, which seems to rise out of
 * it. The lower edge of the cream sinks to about y 40, still within the opening, which ends at 48.
 */
const jar = svg(
  130,
  104,
  rect(8, 34, 114, 68, 20, soft(COLOURS.rose)) +
    oval(65, 34, 60, 20, soft('#FFFFFF')) +
    oval(65, 33, 50, 15, '#F7D8CC') +
    path('M30 32C38 8 56 18 62 4C72 18 94 10 100 32C90 42 40 42 30 32z', soft('#FFF8F2')) +
    rect(30, 58, 70, 28, 10, '#FFF6F0') +
    put(65, 73, path('M0-9L3-2L10-1L5 4L6 11L0 8L-6 11L-5 4L-10-1L-3-2z', COLOURS.coral)),
  { shadow: 'lift' },
);

/** The photo paper: a white edge, snow, and firs. */
const print = svg(
  660,
  600,
  shadowed(rect(0, 0, 660, 600, 16, '#FFFCF4')) +
    rect(34, 34, 592, 460, 8, down('#8FC3E8', '#EAF5FC')) +
    path('M34 400C150 350 300 420 420 380S580 370 626 390V494H34z', down('#FFFFFF', '#CFE4F2')) +
    [92, 190, 500, 568]
      .map((x, i) => path(`M${x} ${200 + (i % 2) * 50}L${x + 56} 400H${x - 56}z`, soft(i % 2 ? '#5FAE8C' : '#4C9A7C')))
      .join('') +
    scatter(30, 590, 340, (x, y, i) => oval(x + 36, y + 40, 4 + (i % 3) * 2, 4 + (i % 3) * 2, '#fff')),
  { density: 0.5 },
);
const title = (text: string) => svg(300, 70, words(text, 150, 50, 50, '#7A4526'));

const hat = svg(
  150,
  110,
  path('M20 84C26 30 70 2 108 12C130 20 140 40 140 58L118 50C128 70 126 80 124 86z', soft('#E5594A')) +
    rect(8, 76, 126, 28, 14, soft('#FFF8EE')) +
    oval(136, 62, 15, 15, soft('#FFF8EE')),
);

/** The tip of a swab that was dipped into iodine. */
const dipped = (colour: string) =>
  svg(30, 166, rect(9, 4, 12, 30, 6, soft(colour)) + line('M12 10v14', 3, '#fff', 'opacity=".5"'));

/**
 * The names are what the rest of the level uses to ask for a picture, so a renamed key has to
 * change there too. Only the pictures inside `lit` get the lamp's light; the fire, the photo, the
 * two torsos and the titles are passed on as they are. The spread makes copies of the two faces
 * with `cover` set and leaves the exported ones in father.art.ts unchanged, whereas `soot` sets
 * `cover` itself.
 */
export default art({
  room: den,
  ...lit(LIGHT, {
    身: father.figure,
    肚子1: father.tired,
    肚子2: father.happy,
    脸睡: { ...father.asleep, cover: true },
    脸笑: { ...father.tickled, cover: true },
    黑肚子: father.soot,

    肚脐: navel.pocket,
    肚脐白: navel.clean,
    唇: navel.lip,
    毛球: navel.fluff,
    皱纹: navel.creases,
    碘伏: navel.iodine,
    喷雾: navel.mist,
    精油: navel.oil,
    素颜霜: navel.cream,
    饼干: navel.cookie,
    铃铛: navel.bell,
    礼物: navel.present,
    鱼: icon('fish', 96),
    驯鹿: guests.reindeer,
    企鹅: guests.neighbour,
    肚脐钉: navel.stud,
    首饰: navel.jewel,
    精油滴: navel.drop,

    篮: basket,
    篮里: behind,
    罐: jar,
    帽: hat,

    碘伏棉签: swab(COLOURS.honey),
    碘头: dipped('#C9702E'),
    棉签: swab(COLOURS.mint),
    勺子: spoon(COLOURS.coral),
    镊子: tweezers(COLOURS.mint),
    喷瓶: spray(COLOURS.lilac),
    滴管: pipette('#F5B03A', COLOURS.leaf),
    霜刷: makeupBrush(COLOURS.rose, '#F6E6DA'),
    霜头: svg(
      46,
      44,
      path('M4 42C2 20 14 4 23 1C34 4 44 20 42 42C34 34 28 46 20 38C14 34 8 46 4 42z', soft('#FFFFFF')),
    ),
  }),
  火: icon('fire', 170),
  相片: print,
  扣好: father.buttoned,
  崩开: father.burst,
  题1: title(POSES),
  题2: title(OOPS),
  题3: title(FAMILY),
});
