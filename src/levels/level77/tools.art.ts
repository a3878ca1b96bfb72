// Tools of brass and dark wood. Their tips are at the top.

import { type Art, svg } from '../../art/define.ts';
import { across, COLOURS, darker, down, lighter, line, oval, path, put, rect, soft } from '../../art/rooms.ts';
import { TOOL } from './places.ts';

const BRASS = across('#FFEFB8', '#DDAE55', '#A97A32');
const WOOD = across('#9A5F3C', '#6E3F26', '#502C1A');
const STEEL = across('#FFFFFF', '#D5DEE8', '#97A5B5');

/**
 * Tools share one canvas size, so their handles line up and one tip position fits them. The load,
 * the flame and the curl are no tools and have sizes of their own.
 */
const tool = (body: string): Art => svg(TOOL.width, TOOL.height, body, { shadow: 'lift' });
/**
 * The handle runs from top down to y 188, centred on x 38; with top 90 it is 98 long. The
 * highlight starts 20 below top and is 60 long, so a top above 108 would push it past the end of
 * the handle.
 */
const shaft = (top: number, colour = COLOURS.coral) =>
  rect(32, top, 12, 196 - top - 8, 6, WOOD) +
  rect(30, top, 16, 14, 4, BRASS) +
  rect(29, 176, 18, 10, 5, soft(colour)) +
  rect(35, top + 20, 3, 60, 1.5, '#fff', 'opacity=".3"');

/**
 * The blade reaches y 92 and the shaft starts at 90. The shaft is drawn last, so its brass ring
 * hides the joint.
 */
export const knife = tool(
  path('M20 92L38 4C56 22 60 60 56 92z', STEEL) + line('M40 10C52 30 54 60 51 88', 3, '#fff') + shaft(90),
);
export const shovel = tool(
  path('M12 10h52l-8 56c-2 12-34 12-36 0z', BRASS) + line('M20 16h36', 4, '#FFF7D8') + shaft(68, COLOURS.mint),
);
export const press = tool(
  path('M4 46C4 18 20 6 38 6S72 18 72 46z', BRASS) +
    [14, 26, 38, 50, 62].map((x) => line(`M38 46L${x} 16`, 2.4, '#9C7030', 'opacity=".6"')).join('') +
    shaft(46, COLOURS.honey),
);
/**
 * Each y gives a pair of barbs that rise from the quill: 30 draws from (38, 42) to x 16 and x 60
 * at y 30.
 */
export const feather = tool(
  path('M38 108C6 92 8 34 38 2C68 34 70 92 38 108z', down('#FFFFFF', '#D9E6F2')) +
    path('M38 2C52 16 62 36 62 56L38 40z', down('#FFC9D6', '#FFFFFF')) +
    [30, 48, 66, 84].map((y) => line(`M38 ${y + 12}L16 ${y}M38 ${y + 12}L60 ${y}`, 2, '#B5C7D8')).join('') +
    line('M38 8v112', 3, '#C6A57A') +
    shaft(108, COLOURS.sky),
);
export const spoon = tool(oval(38, 30, 26, 26, BRASS) + oval(38, 30, 19, 19, '#8F6A2C') + shaft(56, COLOURS.lilac));
/**
 * The heap is 40 across, slightly wider than the 38 of the spoon's dark hollow, so it covers the
 * hollow from side to side.
 */
export const load = svg(
  44,
  40,
  path('M2 24C4 6 16 0 24 2C36 2 42 14 42 24C38 38 6 38 2 24z', down(lighter('#9A6238', 0.2), darker('#9A6238', 0.1))),
);
export const blade = tool(rect(4, 6, 68, 44, 8, BRASS) + rect(4, 6, 68, 7, 3, '#FFF7D8') + shaft(48, COLOURS.coral));
export const stick = tool(
  rect(34, 22, 8, 168, 4, down('#B5773F', '#7A4A28')) +
    rect(32, 10, 12, 34, 6, down('#E86A4B', '#A8402C')) +
    rect(30, 150, 16, 12, 5, soft(COLOURS.honey)),
);
export const flame = svg(
  48,
  72,
  path('M24 2C36 22 44 34 42 50C40 64 32 70 24 70S8 64 6 50C4 34 16 26 24 2z', down('#FFE27A', '#FF7A3D')) +
    put(24, 52, path('M0-20C8-8 10 2 8 8C6 15-6 15-8 8C-10 2-6-6 0-20z', '#FFF8D0')),
);

/** A curl of wood that the knife scrapes off. */
export const curl = svg(40, 26, line('M6 16C10 2 30 2 32 12C34 20 22 22 20 15', 6, '#8A5432'));
