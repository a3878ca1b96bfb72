// The curtain between two screens: a cloth that slides down over everything, and the strips of an awning.

import { type Art, svg } from '../../tools/art/define.ts';
import { across, down, line, path, paw, put, rect } from './paint.ts';

const CLOTH = { width: 1830, height: 900 };
const SCALLOP = 122;

/** Rounded at its upper and lower edge, so much smaller than the whole cloth. */
function scalloped(border: number, fill: string): string {
  const count = CLOTH.width / SCALLOP;
  const [r, top, bottom] = [SCALLOP / 2, 50 + border, CLOTH.height - 50 - border];
  return path(
    `M0 ${top}${`a${r} 44 0 0 1 ${SCALLOP} 0`.repeat(count)}V${bottom}${`a${r} 44 0 0 1 ${-SCALLOP} 0`.repeat(count)}z`,
    fill,
  );
}

const paws = Array.from({ length: 40 }, (_, i) => {
  const [column, row] = [i % 8, Math.floor(i / 8)];
  return put(70 + column * 236 + (row % 2) * 118, 186 + row * 132, paw('#fff'), (column + row) % 2 ? 14 : -14, 1.1);
});

export const cloth = (): Art =>
  svg(
    CLOTH.width,
    CLOTH.height,
    `${scalloped(0, '#FFF3DC')}${scalloped(16, down('#FFCE6B', '#FFB545', '#FFCE6B'))}<g opacity=".26">${paws.join('')}</g>${[120, CLOTH.height - 120].map((y) => line(`M0 ${y}h${CLOTH.width}`, 5, '#FFF3DC', 'stroke-dasharray="22 20"')).join('')}`,
    { density: 0.7 },
  );

/** White, to be given a colour. */
export const strip = (): Art =>
  svg(
    160,
    400,
    rect(0, 0, 160, 400, 0, '#fff') +
      rect(0, 0, 160, 400, 0, across('#6B3F2A18', '#6B3F2A00', '#6B3F2A00', '#6B3F2A2C')),
    { density: 0.5 },
  );
