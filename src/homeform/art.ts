// Pictures of the home screen: the furniture in the cat's living room, and the buttons.

import { type Art, art, iconBody, svg } from '../art/define.ts';
import { button, sign } from '../art/kit.ts';
import { darker, heart, line, oval, path, put, words } from '../art/paint.ts';
import { basketAt, COLOURS, cushionAt, down, frameAt, piece, plantAt, sofaAt, thing, windowAt } from '../art/rooms.ts';
import { CATEGORIES, type Category } from './categories.art.ts';

/** White letters with an outline, so that they stand out from a button. */
const raised = (text: string, x: number, y: number, size: number, edge: string) =>
  words(text, x, y, size, '#fff', `stroke="${edge}" stroke-width="5" paint-order="stroke"`);

/** The wide button of a category. */
const category = (type: Category): Art => {
  const { face, icon, name, ink } = CATEGORIES[type];
  return button(face, 206, 104, iconBody(icon, -50, 0, 68, 6) + raised(name, 36, 16, 46, darker(ink, 0.2)));
};

const record = (inside: string): Art =>
  svg(
    86,
    86,
    [
      oval(43, 46, 40, 40, '#4A2A18'),
      oval(43, 43, 40, 40, COLOURS.ink),
      '<g fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="3"><circle cx="43" cy="43" r="33"/><circle cx="43" cy="43" r="26"/></g>',
      path('M43 43L12 26a36 36 0 0 1 16-15z', '#fff', 'opacity=".25"'),
      oval(43, 43, 17, 17, 'url(#coral)'),
      inside,
    ].join(''),
    { shadow: 'lift' },
  );

export default art({
  // Furniture for the home screen, which shows it in the empty room of the loading screen.
  lounge: piece(
    560,
    560,
    windowAt(100, 130),
    sofaAt(0, -150),
    cushionAt(-90, -40, COLOURS.honey, 10),
    thing('mouse', 40, -230, 74),
  ),
  fish: piece(200, 170, frameAt(0, 0, 112, 82, iconBody('fish', 0, 0, 72, 10))),
  yarn: piece(90, 90, thing('yarn', 0, 0, 62, 8)),
  corner: piece(
    400,
    300,
    plantAt(-105, -116, 'leafy', COLOURS.coral, 1.05),
    thing('teddy-bear', 47, 2, 120, -6),
    basketAt(55, -112, 190, 120),
  ),
  lamp: svg(
    180,
    200,
    [
      path('M87 0h6v104h-6z', COLOURS.cocoa),
      // The bulb is off by day.
      oval(90, 166, 20, 20, down('#E3EEF0', '#FFFFFF')),
      path('M66 96h48c24 10 44 36 50 66 1 5-2 8-7 8H23c-5 0-8-3-7-8 6-30 26-56 50-66z', down('#FFE08A', '#FFA52E')),
      line('M60 112c-13 10-22 24-27 40', 8, '#fff', 'opacity=".55"'),
      path('M16 162c-1 5 2 8 7 8h134c5 0 8-3 7-8z', '#D98A1E'),
    ].join(''),
  ),
  play: button('coral', 380, 156, put(-116, 0, sign('play', 1.5)) + raised('开始游戏', 42, 21, 62, '#C23C2E'), {
    shadow: 'rest',
  }),
  'cat-house': svg(
    92,
    88,
    [
      path('M10 40h72v36c0 8-4 12-12 12H22c-8 0-12-4-12-12z', 'url(#cream)'),
      path('M46 0L2 36c-6 6-2 14 6 14h76c8 0 12-8 6-14z', 'url(#coral)'),
      line('M20 34L44 13', 5, '#fff', 'opacity=".4"'),
      path('M32 88V66a14 14 0 0 1 28 0v22z', '#8A4A24'),
      put(46, 33, heart('#fff'), 0, 0.5),
    ].join(''),
    { shadow: 'lift' },
  ),
  'texture/ui/开': record(
    line('M39 50V35l11-3v15', 4, '#fff') + oval(36, 50, 4, 4, '#fff') + oval(47, 47, 4, 4, '#fff'),
  ),
  'texture/ui/关': record(line('M20 20l46 46', 9, '#fff')),
  'category/1': category(1),
  'category/2': category(2),
  'category/3': category(3),
  'category/4': category(4),
});
