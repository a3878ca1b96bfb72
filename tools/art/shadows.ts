// Gives each shadow inside a drawing a filter of the right size.

import { Resvg } from '@resvg/resvg-js';
import { REACH, type SHADOWS, shadow, within } from './defs.ts';

const SHADOWED = /<(\w+)\s[^>]*filter="url\(#(lift|rest)\)"[^>]*>/g;

/**
 * Measures each element that has a shadow, and gives it a filter of its own. By default, the region of a filter is
 * relative to the size of its element. That cuts off the shadow of a thin shelf. It also makes the region of a room so
 * large that drawing takes seconds.
 */
export function fitShadows(svg: string): string {
  const defs = (svg.match(/<defs>.*?<\/defs>/gs) ?? []).join('');
  let filters = '';
  const fitted = svg.replace(SHADOWED, (opening, tag: string, kind: keyof typeof SHADOWS, at: number) => {
    const thing = elementAt(svg, at, tag).replace(opening, opening.replace(/\s(filter|transform)="[^"]*"/g, ''));
    const box = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg">${defs}${thing}</svg>`, {
      font: { loadSystemFonts: false },
    }).getBBox();
    if (!box) return opening;
    const region = within([box.x - REACH, box.y - REACH, box.width + 2 * REACH, box.height + 2 * REACH]);
    const id = `${kind}-at-${at}`;
    filters += shadow(id, kind, region);
    return opening.replace(`#${kind}`, `#${id}`);
  });
  return fitted.replace('<defs>', `<defs>${filters}`);
}

/** Returns the source of the element that begins at this position, with its content. */
function elementAt(svg: string, start: number, tag: string): string {
  const tags = new RegExp(`<${tag}\\b[^>]*?(/?)>|</${tag}>`, 'g');
  tags.lastIndex = start;
  let depth = 0;
  for (let found = tags.exec(svg); found; found = tags.exec(svg)) {
    if (found[0].startsWith('</')) depth--;
    else if (!found[1]) depth++;
    if (depth === 0) return svg.slice(start, tags.lastIndex);
  }
  throw new Error(`<${tag}> is never closed`);
}
