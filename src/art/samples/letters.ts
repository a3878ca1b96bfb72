// All kinds of lettering.

import { type Art, svg } from '../define.ts';
import { chalkLetter, icedLetter, inkLetter, lightLetter, seal, wallLetter, woodLetter } from '../letters.ts';
import { COLOURS, oval, rect, soft } from '../paint.ts';

/**
 * The plate has to come before the letters, or it would cover them; chalk and light get a dark one
 * to stand out. Sizes fit the width of 300: four square characters at 66 take about 264, three at
 * 96 about 288.
 */
export const letterSamples: Record<string, Art> = {
  woodLetter: svg(300, 120, woodLetter('骥横木', 150, 60, 90, COLOURS.coral), { shadow: 'lift' }),
  icedLetter: svg(300, 120, oval(150, 60, 150, 60, soft('#E0A05C')) + icedLetter('奶咖啡', 150, 60, 80)),
  inkLetter: svg(300, 120, inkLetter('断个句', 150, 60, 96)),
  chalkLetter: svg(300, 120, rect(0, 0, 300, 120, 20, '#3B4650') + chalkLetter('有一杯水', 150, 60, 66)),
  lightLetter: svg(300, 120, rect(0, 0, 300, 120, 20, '#2E2440') + lightLetter('本宫乏了', 150, 60, 66)),
  wallLetter: svg(300, 120, rect(0, 0, 300, 120, 8, '#FFF8EC') + wallLetter('大吉', 150, 60, 100)),
  seal: svg(300, 120, seal('喵', 60, 60, 110) + seal('读得通顺', 220, 60, 110)),
};
