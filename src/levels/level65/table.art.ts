// The counter of a yoghurt shop from above: its cold plate, its tools, and the receipts.

import { catArm } from '../../art/catArm.ts';
import { type Art, iconBody, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  inside,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { bottle } from '../../art/things.ts';
import { STEEL } from '../../art/tools/parts.ts';
import { bowlAbove } from '../../art/tools.ts';
import { BOWL, PACKED, PLATE } from './places.ts';

const lift = { shadow: 'lift' } as const;

const plate = () => {
  const { x, y, width, height } = PLATE;
  const [w, h] = [width / 2, height / 2];
  return at(
    x,
    y,
    [
      shadowed(rect(-w, -h, width, height, 54, down('#F4F8FB', '#A9B9C8'))),
      rect(-w + 8, -h + 8, width - 16, height - 16, 47, down('#B7C6D3', '#E9F0F5')),
      rect(-w + 20, -h + 20, width - 40, height - 76, 38, down('#E4F3FB', '#BCDCEC')),
      put(
        -w + 40,
        -h + 36,
        scatter(46, width - 80, height - 116, (fx, fy, i) =>
          put(fx, fy, line('M0-8V8M-7-4L7 4M-7 4L7-4', 2.5, '#fff'), i * 13, 0.6 + (i % 4) * 0.3),
        ),
      ),
      oval(-w * 0.3, -h * 0.35, w * 0.62, h * 0.42, glow('#FFFFFFCC', '#FFFFFF00')),
      line(`M${-w + 36} ${-h + 150}V${-h + 66}q0-28 28-28h120`, 9, '#fff', 'opacity=".9"'),
      rect(-62, h - 47, 124, 34, 17, '#3E5366'),
      words('-20度', 0, h - 21, 25, '#9DF0FF'),
      oval(-110, h - 30, 12, 12, down('#7EDDB8', '#3FA984')),
      oval(110, h - 30, 12, 12, down('#FFFFFF', '#B9C6D2')),
    ].join(''),
  );
};

export const room = fromAbove(
  'marble',
  { light: 'noon', colour: '#CFEFE6' },
  plate(),
  at(
    BOWL.x,
    BOWL.y - 2,
    shadowed(oval(0, 0, 110, 110, soft('#8FDCC4'))) +
      oval(0, 0, 99, 99, 'none', 'stroke="#fff" stroke-width="4" stroke-dasharray="12 11" opacity=".75"'),
  ),
);

/** A dish of sauce, with a picture of the fruit or herb that it is made of. */
export const dish = (colour: string, fruit: string): Art =>
  svg(
    112,
    112,
    inside(bowlAbove(COLOURS.white, 112), 56, 56) +
      oval(56, 60, 44, 43, down(darker(colour, 0.16), colour)) +
      line('M26 46C34 32 48 26 62 26', 7, '#fff', 'opacity=".55"') +
      iconBody(fruit, 38, 80, 50),
    lift,
  );

/** A spoon with something in its bowl. */
const spoonful = (top: string, handle: string): Art =>
  svg(
    56,
    124,
    [
      rect(23, 46, 10, 34, 4, STEEL),
      rect(19, 70, 18, 54, 9, soft(handle)),
      line('M25 80v32', 3.5, '#fff', 'opacity=".6"'),
      oval(28, 28, 28, 28, STEEL),
      top,
    ].join(''),
    lift,
  );

export const sauceSpoon = (colour: string): Art =>
  spoonful(
    oval(28, 28, 23, 23, down(lighter(colour, 0.2), darker(colour, 0.14))) +
      line('M14 24C17 16 23 12 30 12', 5, '#fff', 'opacity=".8"'),
    colour,
  );

const bean = (colour: string, i: number) =>
  put(
    0,
    0,
    oval(0, 0, 8.5, 6.5, down(lighter(colour, 0.22), darker(colour, 0.2))) +
      oval(-2.5, -2.5, 2.6, 1.5, '#fff', 'opacity=".85"'),
    i * 47,
  );

const COCOA = ['#7A4526', '#93552F', '#653619'];
const RAINBOW = ['#FF6B5C', '#FFC23D', '#4CC79B', '#5FB8EA', '#B794EC', '#FF9FB4'];
const KINDS = { cocoa: COCOA, rainbow: RAINBOW };
type Kind = keyof typeof KINDS;

/** Beans within a circle. Those in the middle lie on top. */
const heap = (kind: Kind, count: number, radius: number, size = 1) =>
  Array.from({ length: count }, (_, i) => {
    const way = radius * Math.sqrt((count - i - 0.5) / count);
    const colours = KINDS[kind];
    return put(Math.cos(i * 2.4) * way, Math.sin(i * 2.4) * way, bean(colours[i % colours.length]!, i), 0, size);
  }).join('');

export const beanSpoon = (kind: Kind): Art =>
  spoonful(
    oval(28, 28, 23, 23, '#8FA0B0') + put(28, 28, heap(kind, 14, 20)),
    kind === 'cocoa' ? COLOURS.wood : COLOURS.coral,
  );

export const beanPot = (kind: Kind): Art =>
  svg(
    112,
    112,
    inside(bowlAbove(kind === 'cocoa' ? COLOURS.wood : COLOURS.sky, 112), 56, 56) +
      oval(56, 60, 43, 42, '#6B3F2A', 'opacity=".35"') +
      put(56, 60, heap(kind, 46, 40)),
    lift,
  );

/** Beans on top of a roll. */
export const strewn = (kind: Kind): Art => svg(76, 76, put(38, 38, heap(kind, 5, 31, 0.95)));

export const flask = (colour: string, cap: string, name: string, width = 70, height = 152): Art =>
  bottle(colour, width, height, cap, words(name, 0, name.length > 1 ? 10 : 12, name.length > 1 ? 27 : 34, COLOURS.ink));

/** The stream from a bottle's mouth. The scene gives it its colour. */
export const stream: Art = svg(
  30,
  92,
  path('M9 92C11 66 9 40 3 18C-2 2 32 2 27 18C21 40 19 66 21 92z', down('#FFFFFF', '#F5ECE6')) +
    line('M12 20q2 30 2 56', 4, '#fff'),
);

/** A steel scraper with its edge at the top. */
export const shovel = (width: number, colour: string): Art => {
  const middle = width / 2;
  return svg(
    width,
    156,
    [
      path(`M4 0H${width - 4}q4 0 4 5L${middle + 26} 62H${middle - 26}L0 5q0-5 4-5z`, STEEL),
      rect(2, 0, width - 4, 7, 3, '#fff', 'opacity=".9"'),
      rect(middle - 12, 56, 24, 24, 5, down('#DDE5EC', '#93A2B2')),
      rect(middle - 15, 72, 30, 84, 14, soft(colour)),
      line(`M${middle - 6} 86v52`, 5, '#fff', 'opacity=".55"'),
      oval(middle, 144, 4, 4, darker(colour, 0.4), 'opacity=".6"'),
    ].join(''),
    lift,
  );
};

/** The scraper that cuts the yoghurt, seen from the side. */
export const blade: Art = svg(
  22,
  150,
  rect(7, 66, 8, 84, 3, STEEL) +
    rect(2, 0, 18, 74, 9, soft(COLOURS.honey)) +
    line('M8 10v50', 4, '#fff', 'opacity=".6"'),
  lift,
);

/** A bowl with cat ears. */
export const bowl: Art = svg(
  212,
  222,
  [
    ...[-1, 1].map(
      (side) =>
        `<g transform="translate(106 116) scale(${side} 1)">${path('M26-92C44-112 74-122 88-112C98-102 98-70 88-50z', soft('#F7A04B'))}${path('M50-92C62-102 74-106 80-100C86-92 86-76 82-66z', '#FFD3C0')}</g>`,
    ),
    inside(bowlAbove('#F7A04B', 206), 106, 118),
  ].join(''),
  lift,
);

// ---- the receipts

const SMALL = '#A9765A';

const columns = (texts: string[], y: number, size: number, colour: string) =>
  texts.map((text, i) => words(text, 32 + i * 47, y, size, colour));

export const receipt: Art = svg(
  204,
  246,
  [
    path(
      `M0 6Q0 0 6 0H198Q204 0 204 6V238${Array.from({ length: 12 }, (_, i) => `L${195.5 - i * 17} ${i % 2 ? 238 : 246}`).join('')}L0 238z`,
      down('#FFFFFF', '#FFF4E2'),
    ),
    rect(0, 0, 204, 33, 6, soft(COLOURS.honey)),
    put(26, 17, paw('#FFFFFF'), 0, 0.36),
    words('喵团外卖', 112, 25, 23, COLOURS.ink),
    words('喵家酸奶铺', 56, 49, 14, SMALL),
    words('单号0065', 156, 49, 14, SMALL),
    line('M14 150H190', 2.5, '#D9BFA6', 'stroke-dasharray="6 7"'),
    ...columns(['商品', '单价', '数量', '小计'], 166, 14, SMALL),
    ...columns(['酸奶', '18', '1', '18'], 182, 15, COLOURS.ink),
    words('合计 18元', 102, 202, 19, COLOURS.ink),
    words('喵喵街65号 喵先生', 102, 218, 14, SMALL),
    words('电话 138****0065', 102, 233, 14, SMALL),
  ].join(''),
  lift,
);

export const named = (name: string): Art => svg(196, 34, words(name, 98, 26, 26, '#D9543F'));

export const tick: Art = svg(
  40,
  40,
  oval(20, 20, 19, 19, '#fff') + oval(20, 20, 16, 16, down('#8BE8C4', '#3FB68C')) + line('M12 21l6 6 10-12', 5, '#fff'),
);

/** White glow behind tools and ingredients that the player needs next. The scene tints the glow. */
export const halo: Art = svg(190, 190, oval(95, 95, 95, 95, glow('#FFFFFF', '#FFFFFFD8', '#FFFFFF00')), {
  density: 0.5,
});

/** The courier's box. */
export const crate: Art = svg(
  760,
  330,
  [
    rect(0, 0, 760, 330, 44, soft('#FFC23D')),
    rect(20, 20, 720, 270, 32, down('#C98A1E', '#E9AE3A')),
    ...PACKED.map(({ x, y }) => oval(380 + x, 165 - y, 112, 112, '#8A5A12', 'opacity=".35"')),
    words('喵团外卖', 380, 319, 26, '#8A4B12'),
    gleam(40, 6, 680, 7, 0.6),
  ].join(''),
  { shadow: 'rest' },
);

export const arm = catArm(420);
