// The powder compact in the shape of a cat's head: the front, the back, the inside, and the dirt.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  cut,
  down,
  gleam,
  glow,
  heart,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
  words,
} from '../../art/rooms.ts';
import { BASE, CASE, GLASS, PAN } from './places.ts';

const lift = { shadow: 'lift', density: 1.1 } as const;
/** Options for the pictures of dirt, foam and water. These have no sharp edges, so a low density is enough. */
export const COVER = { cover: true, density: 0.6 };
const GOLD = down('#FFE7A6', '#E9AE4C', '#C98632');
const ENAMEL = down('#FFF8F1', '#FBDCD6');
const { width, height } = CASE;
const EAR = 66;

/** A wide shape with soft corners, like a rice cake. */
const cake = (x: number, y: number, w: number, h: number) =>
  `M${x} ${y + h / 2}C${x} ${y + h * 0.1} ${x + w * 0.12} ${y} ${x + w / 2} ${y}S${x + w} ${y + h * 0.1} ${x + w} ${y + h / 2} ${x + w * 0.88} ${y + h} ${x + w / 2} ${y + h}S${x} ${y + h * 0.9} ${x} ${y + h / 2}z`;

const ear = (fill: string, inset = 0) =>
  [1, -1]
    .map(
      (side) =>
        `<g transform="translate(${width / 2} 0) scale(${side} 1)">${path(
          `M${-226 + inset} 150C${-250 + inset} 90 ${-246 + inset} ${26 + inset} ${-214 + inset * 0.6} ${10 + inset}C${-180} ${2 + inset} ${-130 - inset} 34 ${-92 - inset} 84z`,
          fill,
        )}</g>`,
    )
    .join('');

const head = (inset: number) =>
  cake(10 + inset, EAR - 16 + inset, width - 20 - 2 * inset, height - EAR + 10 - 2 * inset);

/** The case with its golden rim. */
const shell = (enamel: string) =>
  [ear(GOLD), path(head(0), GOLD), ear(enamel, 12), path(head(11), enamel)].join('') +
  line(`M96 ${height - 88}C170 ${height - 26} 390 ${height - 26} 464 ${height - 88}`, 10, '#B9706A', 'opacity=".14"');

const mirrored = (body: string) => `${body}<g transform="translate(${width} 0) scale(-1 1)">${body}</g>`;

/** The area of the case that gets dirty. */
export const FACE = head(8);

export const lid: Art = svg(
  width,
  height,
  [
    shell(ENAMEL),
    mirrored(
      [
        path('M66 52C74 40 92 42 112 58C98 66 82 80 72 98C64 82 60 64 66 52z', '#FFB9C0'),
        line('M142 212C158 236 198 236 214 212', 11, '#B9772F'),
        line('M150 226l-12 12M178 232v14M206 226l12 12', 7, '#B9772F'),
        line('M64 262L24 254M66 284L28 290', 6, '#D9A04A'),
        oval(136, 276, 38, 24, glow('#FFA3B2', '#FFA3B200')),
      ].join(''),
    ),
    path('M262 246c8-6 28-6 36 0 4 8-10 20-18 20s-22-12-18-20z', soft('#E79A3C')),
    line('M280 266c-2 20-26 26-36 12M280 266c2 20 26 26 36 12', 8, '#B9772F'),
    put(280, 122, heart(soft('#FF8FA6')), 0, 1.5),
    line('M84 190C96 130 160 84 240 74', 12, '#fff', 'opacity=".85"'),
  ].join(''),
  lift,
);

/** The back of the case, with a paw and a warning. */
export const bottom: Art = svg(
  width,
  height,
  [
    shell(down('#FFE0A8', '#EDBB68')),
    path(head(30), 'none', 'stroke="#C98632" stroke-width="4" opacity=".5"'),
    put(280, 172, paw('#C98632', 'opacity=".6"'), 0, 1.7),
    put(280, 272, rect(-104, -28, 208, 58, 18, soft('#FFFFFF')) + words('小心猫咪', 0, 14, 38, '#D9543F'), 3),
    line('M84 190C96 130 160 84 240 74', 12, '#fff', 'opacity=".7"'),
  ].join(''),
  lift,
);

const glassTop = height / 2 - (GLASS.y - 134);

/** The inside of the lid, with the mirror. */
export const mirror: Art = svg(
  width,
  height,
  [
    shell(ENAMEL),
    oval(width / 2, glassTop, GLASS.width / 2 + 12, GLASS.height / 2 + 12, GOLD),
    oval(width / 2, glassTop, GLASS.width / 2, GLASS.height / 2, down('#8FB4E8', '#D9E6FA')),
  ].join(''),
  lift,
);

export const shine: Art = svg(
  GLASS.width,
  GLASS.height,
  cut(
    `M0 ${GLASS.height / 2}a${GLASS.width / 2} ${GLASS.height / 2} 0 0 1 ${GLASS.width} 0a${GLASS.width / 2} ${GLASS.height / 2} 0 0 1 ${-GLASS.width} 0z`,
    `<g opacity=".32">${path('M60 220L180 0h60L120 220zM150 220L270 0h22L172 220z', '#fff')}</g>`,
  ),
);

export const base: Art = svg(
  BASE.width,
  BASE.height,
  [
    rect(120, -2, 70, 26, 10, GOLD),
    rect(350, -2, 70, 26, 10, GOLD),
    path(cake(0, 10, BASE.width, BASE.height - 10), GOLD),
    path(cake(11, 20, BASE.width - 22, BASE.height - 32), ENAMEL),
    ...[148, 392].map((x) =>
      [
        oval(x, 149, 108, 108, GOLD),
        oval(x, 149, 101, 101, down('#B9808A', '#E3B3B2')),
        oval(x, 154, 95, 94, down('#D9A3A6', '#EBC4C0')),
      ].join(''),
    ),
    put(270, 270, heart(soft('#FF8FA6')), 0, 0.7),
    gleam(150, 27, 240, 7, 0.8),
  ].join(''),
  lift,
);

/** A thin metal pan for powder. */
export const pan: Art = svg(
  PAN,
  PAN,
  [
    oval(PAN / 2, PAN / 2, PAN / 2, PAN / 2, across('#F8FBFD', '#B9C4D0', '#F1F5F8', '#9DABBA')),
    oval(PAN / 2, PAN / 2, PAN / 2 - 12, PAN / 2 - 12, down('#8D9BAB', '#C9D3DC')),
    oval(PAN / 2, PAN / 2 + 5, PAN / 2 - 18, PAN / 2 - 19, across('#DCE4EA', '#F7FAFC', '#CBD5DE', '#E9EFF3')),
    ...[40, 66, 92].map((r) =>
      oval(PAN / 2, PAN / 2 + 5, r, r, 'none', 'stroke="#8D9BAB" stroke-width="2" opacity=".28"'),
    ),
    line('M40 96C54 62 80 42 112 34', 8, '#fff', 'opacity=".9"'),
  ].join(''),
  lift,
);

/** Smears of powder, and paw prints. */
export const smears = (outline: string, w: number, h: number): Art =>
  svg(
    w,
    h,
    `<g opacity=".86">${cut(
      outline,
      [
        rect(0, 0, w, h, 0, down('#D9A3B0', '#A98BB0')),
        scatter(Math.ceil((w * h) / 5200), w, h, (x, y, i) =>
          oval(x, y, 20 + (i % 4) * 8, 13 + (i % 3) * 7, ['#F2B3BE', '#8F7CB0', '#C98FA0'][i % 3]!, 'opacity=".5"'),
        ),
        scatter(Math.ceil((w * h) / 17000), w, h, (x, y, i) =>
          put(x, y, paw(i % 2 ? '#FF8FA6' : '#8F76D6', 'opacity=".8"'), i * 47, 0.9),
        ),
        scatter(Math.ceil((w * h) / 8000), w, h, (x, y, i) =>
          oval(x, y, 3 + (i % 3), 3 + (i % 2), i % 2 ? '#6F5A86' : '#FFE1E6'),
        ),
      ].join(''),
    )}</g>`,
    COVER,
  );

/** Drops of water after rinsing. */
export const drops = (outline: string, w: number, h: number): Art =>
  svg(
    w,
    h,
    cut(
      outline,
      rect(0, 0, w, h, 0, '#BFE6FA', 'opacity=".4"') +
        scatter(Math.ceil((w * h) / 3600), w, h, (x, y, i) => {
          const r = 7 + ((i * 7) % 5) * 3.4;
          return (
            oval(x, y, r, r * 1.1, down('#8CCBF0', '#E6F7FF')) +
            oval(x - r * 0.3, y - r * 0.4, r * 0.3, r * 0.24, '#fff')
          );
        }),
    ),
    COVER,
  );
