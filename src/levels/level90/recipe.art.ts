// The recipe beside the bowl: what is mixed first and next, and with which tool.

import { type Art, iconBody, svg } from '../../art/define.ts';
import { COLOURS, down, inside, line, oval, path, put, rect, soft, words } from '../../art/rooms.ts';
import { bowlAbove, spatula, whisk } from '../../art/tools.ts';
import { flour, oil, yolks } from './table.art.ts';

const INK = '#C93F38';

const dish = (x: number, y: number, content: Art, size: number) =>
  inside(bowlAbove('#6F8FD8', 72), x, y) + inside(content, x, y + 2, size);
const number = (y: number, text: string) => oval(27, y, 15, 15, INK) + words(text, 27, y + 9, 25, '#fff');
const plus = (x: number, y: number) => line(`M${x - 8} ${y}H${x + 8}M${x} ${y - 8}V${y + 8}`, 6, INK);
const arrow = (x: number, y: number) => path(`M${x - 7} ${y - 11}L${x + 9} ${y}L${x - 7} ${y + 11}z`, INK);

export const recipe: Art = svg(
  276,
  204,
  [
    rect(0, 0, 276, 204, 14, soft('#FFF6E2')),
    rect(7, 7, 262, 190, 9, 'none', 'stroke="#F0604E" stroke-width="3" opacity=".5"'),
    line('M20 102H256', 3, '#F3C266', 'stroke-dasharray="3 9"'),
    number(55, '1'),
    dish(84, 55, oil, 0.16),
    plus(132, 55),
    dish(178, 55, yolks, 0.2),
    put(238, 55, inside(whisk(COLOURS.coral), 0, 0, 0.46), -24),
    number(149, '2'),
    dish(84, 149, flour, 0.17),
    put(148, 149, inside(spatula(COLOURS.honey), 0, 0, 0.46), -24),
    arrow(184, 149),
    iconBody('moon-cake', 228, 149, 62),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

/** The lid on the flour. It comes off when the flour is due. */
export const cover: Art = svg(
  146,
  146,
  [
    oval(73, 73, 73, 73, down('#E9B872', '#B97A3A')),
    ...[62, 50, 38, 26].map((r) => oval(73, 72, r, r, 'none', 'stroke="#A9662E" stroke-width="4" opacity=".55"')),
    ...Array.from({ length: 12 }, (_, i) => put(73, 72, line('M0-20V-66', 3, '#F8D9A0', 'opacity=".7"'), i * 30)),
    oval(73, 77, 17, 17, '#8A4A24'),
    oval(73, 72, 17, 17, down('#F0604E', INK)),
    oval(68, 66, 5, 4, '#fff', 'opacity=".7"'),
  ].join(''),
  { shadow: 'lift', density: 0.9 },
);
