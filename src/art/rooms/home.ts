// Places at home, one call each. All leave their middle to the level; what it adds is drawn over them, each given its
// place as everywhere: `bathroom({ light: 'sunset' }, standsAt('duck', 60, -190, 90))`.

import { fromAbove, room, type SceneLook } from '../cameras.ts';
import { basketAt, frameAt, hangingPlantAt, lampAt, plantAt, rugAt } from '../decor.ts';
import type { Art } from '../define.ts';
import { basinAt, catBedAt, catTreeAt, hoodAt, hungAt, tapAt, towelRailAt, washerAt, worktopAt } from '../fittings.ts';
import { bathtubAt, bedAt, bookcaseAt, cushionAt, hollow, shelfAt, sofaAt } from '../furniture.ts';
import { isDark, lamplight, scene, shining } from '../light.ts';
import { filled } from '../materials.ts';
import {
  COLOURS,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  shadowed,
  soft,
} from '../paint.ts';
import { at, ROOM, rowAt, standsAt, thing } from '../places.ts';
import { bottle, cloth, dish, jar } from '../things.ts';
import { portholeAt, windowAt } from '../windows.ts';

/** A tub on the left, a basin on the right; between them the floor is free from -190 down. */
export const bathroom = ({ light = 'morning', colour = COLOURS.mint }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'tiles',
      ink: ['#FFFFFF', 0.7],
      horizon: -190,
      floor: [lighter(colour, 0.5), lighter(colour, 0.1)],
      ground: 'tiles',
      skirting: '#FFFFFF',
    },
    portholeAt(-440, 190, 84, undefined, COLOURS.white),
    at(
      -250,
      -230,
      line('M0 0V-500q0-40-40-40h-30', 12, '#C3CFD9') +
        line('M-3-10V-496', 3, '#fff') +
        shadowed(path('M-116-516c0-30 20-44 46-44s46 14 46 44z', soft('#E3EAF0')), 'lift') +
        rect(-120, -518, 100, 12, 6, '#AEBBC8'),
    ),
    bathtubAt(-430, -230, COLOURS.white, 470),
    thing('bubbles', -520, -46, 96),
    standsAt('baby-chick', -350, -46, 74),
    towelRailAt(90, 120),
    at(
      470,
      190,
      shadowed(oval(0, 0, 108, 118, soft(COLOURS.honey))) +
        oval(0, 0, 92, 102, down('#E6F7FD', '#BCE2F0')) +
        path('M-66 30L20-78l34 18L-56 66z', '#fff', 'opacity=".5"'),
    ),
    basinAt(470, -225, COLOURS.apricot),
    standsAt('soap', 376, 8, 56),
    standsAt('toothbrush', 566, 8, 80),
    rugAt(60, -330, 420, 92, [COLOURS.rose, '#FFD3DC', '#FFEDF1']),
    ...things,
  );

/** Two machines on the right under a line of clothes; the floor is free from -180 down, the wall on the left from 130. */
export const laundry = ({ light = 'noon', colour = COLOURS.honey }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'stripes',
      ink: ['#FFFFFF', 0.4],
      wainscot: { look: 'planks', height: 170, colours: ['#FFFFFF', '#F6E9DA'] },
      horizon: -180,
      floor: [lighter(COLOURS.sky, 0.4), COLOURS.sky],
      ground: 'tiles',
      skirting: '#FFFFFF',
    },
    hungAt(-250, 240, 560, ['t-shirt', 'socks', 'jeans', 'dress'], 118, true),
    shelfAt(400, 216, 330),
    rowAt(400, 216, 300, [bottle(COLOURS.mint, 54, 118), jar(COLOURS.sky, 66, 84), bottle(COLOURS.rose, 54, 104)]),
    washerAt(250, -200, COLOURS.white),
    washerAt(522, -200, lighter(COLOURS.sky, 0.3)),
    standsAt(cloth(COLOURS.rose, 120, 66), 522, 100),
    standsAt('bucket', 250, 100, 74),
    plantAt(-590, -190, 'leafy', COLOURS.coral),
    basketAt(20, -196, 150, 96),
    standsAt(cloth(COLOURS.honey, 110, 60), 16, -102),
    ...things,
  );

/** A worktop from -80 down to -330, a stove on the right, a window over the sink. */
export const kitchen = ({ light = 'morning', colour = COLOURS.mint }: SceneLook = {}, ...things: string[]): Art =>
  room(
    { light, wall: '#FFE9CC', pattern: 'tiles', ink: ['#FFFFFF', 0.8], horizon: -80 },
    windowAt(-120, 176, COLOURS.coral, undefined, { width: 270, height: 180 }),
    hungAt(-480, 236, 250, ['cooking', 'spoon', 'kitchen-knife'], 92),
    shelfAt(-480, 40, 270),
    rowAt(-480, 40, 250, [jar(COLOURS.honey, 62, 82), jar(COLOURS.coral, 62, 82), jar(COLOURS.leaf, 62, 82)]),
    hoodAt(440, 160, lighter(colour, 0.3)),
    worktopAt(-80, -330, 'marble', colour),
    tapAt(-120, -84, 1.1),
    at(-120, -116, oval(0, 0, 150, 32, soft('#D3DCE4')) + oval(0, 4, 134, 25, down('#8E9DAC', '#C9D5DF'))),
    at(
      440,
      -140,
      shadowed(rect(-160, -46, 320, 92, 24, soft('#5B5560'))) +
        [-76, 76]
          .map(
            (x) =>
              oval(x, 0, 58, 32, '#3B3640') +
              oval(x, 0, 44, 23, 'none', 'stroke="#FF8A5C" stroke-width="6" opacity=".8"'),
          )
          .join(''),
    ),
    standsAt('shallow-pan-of-food', 364, -152, 126),
    standsAt('teapot', 516, -146, 92),
    ...things,
  );

/** The kitchen table from above: a cutting board in the middle (620 x 380), a plate and a cloth beside it. */
export const kitchenTable = ({ light = 'noon', colour = COLOURS.coral }: SceneLook = {}, ...things: string[]): Art =>
  fromAbove(
    'wood',
    { light },
    at(-560, 60, shadowed(put(-210, -330, filled('cloth', 420, 660, { colour })), 'lift'), 7),
    at(
      0,
      20,
      shadowed(
        put(
          -325,
          -205,
          filled('board', 650, 410, {
            outline: 'M44 0H606a44 44 0 0 1 44 44V366a44 44 0 0 1-44 44H44a44 44 0 0 1-44-44V44A44 44 0 0 1 44 0z',
          }),
        ),
      ) +
        oval(284, 0, 17, 17, '#B9763F') +
        oval(284, 3, 15, 14, '#8A4A24'),
    ),
    thing(dish(COLOURS.white, 230), -520, 130),
    thing('fork-and-knife', -530, -150, 130, 0, 'lift'),
    thing(dish(COLOURS.sky, 150), 500, 190),
    thing('salt', 492, 190, 74),
    thing('herb', 560, -40, 92, 20, 'lift'),
    thing('tomato', 470, -190, 84, 0, 'lift'),
    thing('garlic', 566, -236, 72, 0, 'lift'),
    ...things,
  );

/** Into an open fridge: glass shelves at 150, 0 and -150, from -400 to 400, two drawers below. */
export function insideFridge({ light = 'noon', colour = COLOURS.sky }: SceneLook = {}, ...things: string[]): Art {
  // These are screen units from the top left, used for the parts that fill the full height of the
  // room. The shelves, drawers and pockets go through at() or rowAt() instead and count from the
  // centre with y upwards, so both systems meet in this function.
  const { width, height } = ROOM;
  // A very light tint of the chosen colour. It ends the gradients of the back wall and of the
  // wider cabinet behind it, so that the two match at the bottom while the back wall starts from
  // pure white at the top.
  const cold = lighter(colour, 0.66);
  // Left and right edge of the back wall in screen units. With the centre at 900, they are -400
  // and 400 in room positions, which is where the shelves begin and end. The shelves and drawers
  // have these widths written into them as plain numbers, so moving an edge here means changing
  // those too, while the side walls, white strips and doors follow by themselves.
  const [left, right] = [500, 1300];
  // The given y is the level on which things stand. The glass reaches from 3 above it to 12 below,
  // a shadow fades out over the next 30, and a pale shine rises to 26 above. The gradients fade to
  // the same colour with no opacity, which avoids a visible edge. Between two shelves 150 apart, a
  // thing can be up to 138 high before it touches the glass above: from 0 to the underside of the
  // shelf at 150.
  const shelf = (y: number) =>
    at(
      0,
      y,
      rect(-400, 12, 800, 30, 0, down('#3F7C9C3A', '#3F7C9C00')) +
        rect(-400, -3, 800, 15, 5, down('#FFFFFF', '#BFE3F2')) +
        rect(-400, -26, 800, 23, 0, down('#FFFFFF00', '#FFFFFF90')),
    );
  // A drawer is 380 wide around x and reaches from y -180 down to -380. At x -198 and 198 the pair
  // covers -388 to -8 and 8 to 388, which leaves a gap of 16 in the middle and 12 at either wall.
  // The front is slightly transparent, so the shadow of the lowest shelf, which ends at -192,
  // still shows through faintly at its upper edge. The handle is a white bar with a thin darker
  // line along its bottom.
  const drawer = (x: number) =>
    at(
      x,
      -262,
      shadowed(rect(-190, -82, 380, 200, 22, down('#F2FBFFE8', '#C4E6F4E8'))) +
        gleam(-166, -74, 332, 9, 0.9) +
        rect(-60, -52, 120, 20, 10, '#fff') +
        rect(-60, -36, 120, 5, 2, '#7FB4CC', 'opacity=".4"'),
    );
  // A door pocket with its contents. The row is drawn first and the front afterwards, so that the
  // front covers the lowest 40 of the things and they seem to stand inside. The front is 196 wide
  // for a row of 170, which leaves 13 on both sides. Around x 588 it spans 490 to 686 and fits the
  // right door, which reaches from 480 to 730; -588 mirrors this on the left. Both parts come back
  // as one string, so a pocket counts as a single layer.
  const pocket = (x: number, y: number, what: string[]) =>
    rowAt(x, y, 170, what, 82) +
    at(
      x,
      y,
      shadowed(rect(-98, -40, 196, 50, 14, down('#FFFFFFE0', '#CFEAF6E0')), 'lift') + gleam(-84, -35, 168, 6, 0.9),
    );
  // Painted from back to front. The cabinet is 60 wider than the back wall on both sides, and the
  // two shaded strips turn that margin into side walls. Their fills refer to gradients by id, so
  // gradients with exactly these ids must exist in the drawing. The warm glow comes before the
  // shelves and drawers, so it lights the back wall without washing over them. The doors lie
  // outside the white strips, 170 to 420 and 1380 to 1630 on the screen, and the pockets must
  // follow them, or the doors would cover their contents. The things of the level come last, in
  // front of the shelves.
  return scene(
    light,
    rect(0, 0, width, height, 0, down(lighter(colour, 0.3), colour)),
    rect(left - 60, 0, right - left + 120, height, 0, down(lighter(colour, 0.86), cold)),
    rect(left, 0, right - left, height, 0, down('#FFFFFF', cold)),
    path(`M${left - 60} 0h60v${height}h-60z`, 'url(#across-3F7C9C55-3F7C9C11)'),
    path(`M${right} 0h60v${height}h-60z`, 'url(#across-3F7C9C11-3F7C9C44)'),
    rect(left - 78, 0, 22, height, 0, '#FFFFFF'),
    rect(right + 56, 0, 22, height, 0, '#FFFFFF'),
    oval(width / 2, 130, 560, 420, glow('#FFF8D0F0', '#FFF8D000')),
    at(0, 338, shadowed(rect(-86, -16, 172, 34, 17, soft('#FFF3B8')), 'lift')),
    shelf(150),
    shelf(0),
    shelf(-150),
    drawer(-198),
    drawer(198),
    rect(left - 330, 0, 250, height, 34, down('#FFFFFF', lighter(colour, 0.5))),
    rect(right + 80, 0, 250, height, 34, down('#FFFFFF', lighter(colour, 0.5))),
    pocket(588, 130, ['glass-of-milk', 'beverage-box']),
    pocket(588, -80, ['butter', 'egg']),
    pocket(588, -290, ['honey-pot', 'canned-food']),
    pocket(-588, 130, ['cheese-wedge', 'lemon']),
    pocket(-588, -80, ['bottle-with-popping-cork', 'jar']),
    pocket(-588, -290, ['cup-with-straw', 'beverage-box']),
    ...things,
  );
}

/** A sofa in the middle with pictures over it, books on the left, a carpet from -230 down. */
export const livingRoom = ({ light = 'sunset', colour = COLOURS.leaf }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'flowers',
      ink: ['#FFFFFF', 0.6],
      wainscot: { look: 'panels', height: 130, colours: ['#FFF8EE', '#F6E3CB'] },
      horizon: -140,
      ground: 'parquet',
    },
    windowAt(480, 150, COLOURS.honey, undefined, { width: 220, height: 230 }),
    frameAt(-150, 230, 150, 110, put(0, 4, paw(COLOURS.apricot), 0, 1.3)),
    frameAt(50, 230, 110, 110, put(0, 0, heart(COLOURS.rose), 0, 1.4)),
    bookcaseAt(-540, -160, 220, 420, 3),
    rugAt(0, -320, 980, 200, [COLOURS.apricot, '#FFE3C4', '#FFF4E4']),
    sofaAt(-40, -190, COLOURS.coral, 520),
    cushionAt(-190, -70, COLOURS.honey, 8),
    cushionAt(110, -70, COLOURS.mint, -8),
    lampAt(310, -180, COLOURS.honey, 370),
    isDark(light) ? shining(lamplight(310, 130, 260, 230)) : '',
    plantAt(600, -190, 'leafy', COLOURS.white),
    ...things,
  );

/** An open wardrobe on the right (rail at 200, shelves at -20 and -140 from 230 to 590), a bed on the left. */
export const bedroom = ({ light = 'lamp', colour = COLOURS.lilac }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'stars',
      ink: ['#FFFFFF', 0.7],
      horizon: -170,
      ground: 'parquet',
      skirting: '#FFFFFF',
    },
    windowAt(-120, 170, COLOURS.rose, undefined, { width: 190, height: 190 }),
    frameAt(-480, 190, 150, 110, put(0, 0, heart(COLOURS.coral), 0, 1.6)),
    bedAt(-430, -215, 520, COLOURS.sky),
    cushionAt(-560, -70, COLOURS.rose, 10),
    lampAt(70, -200, COLOURS.honey, 300),
    isDark(light) ? shining(lamplight(70, 50, 220, 200)) : '',
    at(
      410,
      -215,
      `${oval(0, 0, 240, 14, '#6B3F2A', 'opacity=".18"')}${shadowed(rect(-232, -540, 464, 532, 26, soft(COLOURS.wood)))}${hollow(-208, -516, 416, 486, 16)}${rect(-196, -430, 392, 10, 5, 'url(#across-F8FBFD-A9B6C4)')}${[-196, -76].map((y) => rect(-208, y, 416, 18, 4, soft(lighter(COLOURS.wood, 0.1)))).join('')}${gleam(-208, -533, 416, 7, 0.5)}`,
    ),
    rugAt(20, -330, 560, 110, [COLOURS.rose, '#FFD3DC', '#FFEDF1']),
    ...things,
  );

/** The cats' own room under the roof: a round window, a tree to climb on the left, a nest on the right. */
export const catRoom = ({ light = 'sunset', colour = COLOURS.apricot }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'paws',
      ink: ['#FFFFFF', 0.65],
      horizon: -150,
      ground: 'boards',
      wainscot: { look: 'panels', height: 150, colours: ['#FFF8EE', '#F8E2C6'] },
    },
    portholeAt(0, 170, 116),
    shelfAt(440, 150, 330),
    rowAt(440, 150, 300, ['yarn', 'fish', 'mouse'], 78),
    shelfAt(330, 24, 190, COLOURS.mint),
    standsAt('potted-plant', 330, 24, 84),
    hangingPlantAt(240, 330, COLOURS.white),
    catTreeAt(-460, -205),
    rugAt(40, -300, 640, 150, [COLOURS.mint, '#D5F4E6', '#EFFBF5']),
    catBedAt(460, -232, COLOURS.lilac),
    at(
      -250,
      -330,
      shadowed(path('M-62-30H62l14 34H-76z', soft(COLOURS.coral)), 'lift') +
        oval(0, -30, 60, 12, '#A9643A') +
        put(0, -8, paw('#fff', 'opacity=".85"'), 0, 0.5),
    ),
    ...things,
  );
