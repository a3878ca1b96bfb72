// Nail polish, 60 wide and 94 high: the bottle, the cap alone, and the cap with its brush. A closed bottle needs only
// the cap, because the bottle hides the brush.

import { heart, line, path, put, rect, soft } from '../paint.ts';

export const polishBottle = (colour: string) =>
  [
    path('M16 44h28c10 4 16 12 16 22v16c0 8-4 12-12 12H12C4 94 0 90 0 82V66c0-10 6-18 16-22z', soft(colour)),
    put(30, 72, heart('#fff', 'opacity=".8"'), 0, 0.55),
    line('M9 66c0-6 3-10 8-13', 5, '#fff', 'opacity=".7"'),
  ].join('');

export const polishCap = () => rect(20, 0, 20, 50, 8, soft('#6D5368')) + line('M26 8v30', 4, '#fff', 'opacity=".45"');

export const polishBrush = (colour: string) =>
  rect(27, 44, 6, 30, 2, '#E9D9D4') + path('M23 70h14c2 10 0 18-7 24-7-6-9-14-7-24z', soft(colour)) + polishCap();
