// An attic late in the evening, with the bag that grandma already had as a girl.

import { cat } from '../../art/animals.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { customer } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  inside,
  lamplight,
  lighter,
  line,
  oval,
  path,
  portholeAt,
  put,
  rect,
  room,
  rowAt,
  shadowed,
  shelfAt,
  shining,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { cottonPad, foam, paintbrush, scrubBrush, spatula, spray, swab } from '../../art/tools.ts';
import * as its from './bag.art.ts';
import { BAG, LAMP, PHOTOS, ROLL } from './places.ts';
import * as tools from './tools.art.ts';

/**
 * The base tone for the wooden things here. The roof, the porthole and the worktop take darker
 * shades of it, so a change of this colour reaches them all.
 */
const WOOD = COLOURS.wood;

/**
 * The thread body runs from y 9 to 47 and so overlaps both wooden discs by 1, which leaves no gap.
 * The four lines start at y 17 to 41 and rise by 4, so that they stay on the body and look wound.
 */
const spool = (colour: string): Art =>
  svg(
    44,
    56,
    rect(0, 0, 44, 10, 5, soft(WOOD)) +
      rect(0, 46, 44, 10, 5, soft(WOOD)) +
      rect(5, 9, 34, 38, 6, soft(colour)) +
      [17, 25, 33, 41].map((y) => line(`M7 ${y}l30-4`, 2.5, darker(colour, 0.3), 'opacity=".5"')).join(''),
  );

/** The lamp, with its green shade. */
const lamp = at(
  LAMP.x,
  LAMP.y,
  [
    oval(0, 2, 70, 10, '#3A241A', 'opacity=".3"'),
    rect(-58, -16, 116, 18, 9, soft('#D9A648')),
    rect(-6, -190, 12, 180, 6, soft('#D9A648')),
    path('M-92-160C-92-216-50-236 0-236S92-216 92-160z', down('#6FC79B', '#2F8A66')),
    line('M-66-178C-62-206-40-218-16-222', 8, '#fff', 'opacity=".5"'),
    rect(-96, -166, 192, 12, 6, soft('#D9A648')),
    line('M40-154v34', 4, '#E9C46A') + oval(40, -116, 6, 6, '#F6D98A'),
  ].join(''),
);

/**
 * A photo is 162 high, so its upper edge is 81 above its middle. The clip reaches from 102 down to
 * 68 above that middle and thus overlaps the photo by 13. The clips belong to the room picture, so
 * the photos cover their lower ends, and the second clip hangs empty until the new photo appears.
 */
const clips = PHOTOS.map(({ x, y }) => at(x, y + 92, rect(-6, -10, 12, 34, 4, soft(WOOD)))).join('');

/**
 * Inside `at`, y grows downwards from the middle of the roll. The cord comes first, because its
 * ends lie 6 below the upper edge and must disappear behind the leather. The stitches are inset by
 * 7, between the edge and the darker pocket, which is inset by 13.
 */
const roll = at(
  ROLL.x,
  ROLL.y,
  [
    line(`M-84 ${-ROLL.height / 2 + 6}L0 ${-ROLL.height / 2 - 46} 84 ${-ROLL.height / 2 + 6}`, 7, '#7A4A2E'),
    oval(0, -ROLL.height / 2 - 46, 9, 9, '#D9A648'),
    shadowed(rect(-ROLL.width / 2, -ROLL.height / 2, ROLL.width, ROLL.height, 26, soft('#9A5B36'))),
    rect(
      -ROLL.width / 2 + 13,
      -ROLL.height / 2 + 13,
      ROLL.width - 26,
      ROLL.height - 26,
      17,
      down('#6E3F28', '#83502F'),
    ),
    rect(
      -ROLL.width / 2 + 7,
      -ROLL.height / 2 + 7,
      ROLL.width - 14,
      ROLL.height - 14,
      21,
      'none',
      'stroke="#F0CFA0" stroke-width="3" stroke-dasharray="10 8" opacity=".8"',
    ),
    // A loop for small tools.
    shadowed(rect(-96, 92, 192, 52, 10, soft('#9A5B36')), 'lift'),
    rect(-90, 98, 180, 40, 7, 'none', 'stroke="#F0CFA0" stroke-width="3" stroke-dasharray="8 7" opacity=".7"'),
    gleam(-96, -ROLL.height / 2 + 5, 190, 4, 0.3),
  ].join(''),
);

// ---- the photos

/** Turns a drawing brown, like an old photo. */
const aged = (body: string) =>
  `<filter id="aged" color-interpolation-filters="sRGB"><feColorMatrix values=".42 .5 .16 0 .06 .36 .44 .14 0 .03 .27 .34 .11 0 0 0 0 0 1 0"/></filter><g filter="url(#aged)">${body}</g>`;

/**
 * Both photos show the bag that they are given at a scale of 0.12, so its 560 by 440 become about
 * 67 by 53. The inner `put` moves the point 210, 240 of the pet to the origin before the outer one
 * scales it, so exactly that point lands at 84, 72.
 */
const photo = (who: 'girl' | 'granny', bag: Art, pet: string, wall: string, old: boolean) => {
  const body =
    rect(0, 0, 116, 120, 0, down(lighter(wall, 0.3), wall)) +
    rect(0, 100, 116, 20, 0, soft(WOOD)) +
    inside(customer(who, 'happy'), 40, 66, 0.34) +
    inside(bag, 82, 92, 0.12) +
    put(84, 72, put(-210, -240, pet), 0, 0.14);
  // The picture of 116 by 120 leaves a border of 10 at the top and the sides, and 32 at the bottom
  // for the year or the heart. The clip path cuts off whatever sticks out of the picture, so
  // nobody is drawn over the paper.
  return svg(
    136,
    162,
    rect(0, 0, 136, 162, 6, down('#FFFDF6', '#F0E4D2')) +
      put(
        10,
        10,
        `<clipPath id="print">${rect(0, 0, 116, 120, 3, '#fff')}</clipPath><g clip-path="url(#print)">${old ? aged(body) : body}</g>`,
      ) +
      (old
        ? `<text x="68" y="152" font-family="ZCOOL KuaiLe" font-size="18" fill="#9A7A5A" text-anchor="middle">1962</text>`
        : put(
            68,
            146,
            `<g transform="scale(.5)">${path('M0 17C-20 4-24-15-10-18-4-19 0-14 0-11c0-3 4-8 10-7C24-15 20 4 0 17z', '#F4607F')}</g>`,
          )),
    { shadow: 'lift' },
  );
};

/**
 * Later arguments are drawn over earlier ones. The darkness therefore comes after the furniture
 * and before the lamp, whose light would otherwise be dimmed. The darkness keeps one colour and
 * changes only its alpha, from 00 in the middle to 80, about half, at the rim.
 */
const attic = room(
  { light: 'lamp', wall: ['#5FA396', '#3E7F76'], pattern: 'planks', ink: ['#FFFFFF', 0.14], horizon: -170 },
  // The roof, which slopes down on both sides.
  at(0, 500, path('M-900 0H-560L-900 330zM900 0H560L900 330z', soft(darker(WOOD, 0.3)))),
  portholeAt(232, 226, 62, 'night', darker(WOOD, 0.1)),
  shelfAt(-150, 226, 190),
  rowAt(-150, 238, 170, [spool(COLOURS.coral), spool(COLOURS.honey), spool(COLOURS.sky)]),
  at(-474, 226, line('M-170-4Q0 20 170-4', 4, '#F0E0C4')),
  roll,
  worktopAt(-170, -330, 'wood', darker(WOOD, 0.16), '#D99A62', false),
  clips,
  // It is late in the evening, so the corners are dark.
  rect(0, 0, 1800, 1000, 0, glow('#33204A00', '#33204A00', '#33204A30', '#33204A80')),
  shining(
    lamp,
    lamplight(LAMP.x + 40, LAMP.y + 60, 360, 250),
    at(
      LAMP.x,
      LAMP.y + 130,
      path('M-88-24H88L190 150H-190z', down('#FFE9A855', '#FFE9A800')) +
        oval(0, -20, 70, 16, glow('#FFF9DC', '#FFE9A800')),
    ),
  ),
);

/**
 * The keys are the names that the scene and the rules pass to `pic`, so a key can only be renamed
 * together with its uses there. The spread of `its.stains` adds 渍1 to 渍4. 泡沫 measures 500 by 330,
 * the same as the box of the 泡 layer in the scene.
 */
export default art({
  room: attic,
  旧包: its.worn,
  新包: its.fresh,
  铜件: its.brass,
  铭牌: its.badge,
  铜绿: its.tarnish,
  灰尘: its.dust,
  泡沫: { ...foam(BAG.width - 60, BAG.height - 110), cover: true, density: 0.8 },
  裂: its.crack,
  膏层: its.filler,
  磨痕: its.smooth,
  ...its.stains,
  膏盒: its.fillerPot,
  色盒: its.paintPot,

  清洁剂: spray(COLOURS.mint),
  刷子: scrubBrush(COLOURS.coral),
  酒精棉: cottonPad(),
  棉签: swab(COLOURS.sky),
  棉签脏: tools.smudge,
  刮刀: spatula(COLOURS.mint),
  膏团: tools.dab,
  磨砂: tools.sander,
  抛光刷: tools.polisher,
  大刷子: paintbrush('#F3DDB8', COLOURS.coral),
  色团: tools.paint,

  老照片: photo('girl', its.fresh, cat({ coat: 'grey', mood: 'happy' }), '#9CC6B8', true),
  新照片: photo('granny', its.fresh, cat({ mood: 'happy' }), '#9CC6B8', false),
  翅: svg(
    40,
    44,
    path('M39 24C30 6 14-2 4 4C-2 12 8 24 39 26z', down('#FFF9E8', '#E8CE9E')) +
      path('M39 25C24 24 12 30 14 39C22 46 34 38 39 27z', down('#F6E2B8', '#D9B478')) +
      line('M12 9q12 4 20 12', 2.5, '#C99A5C', 'opacity=".7"'),
  ),
});
