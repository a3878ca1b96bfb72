// A pier in the evening, cats that are stacked on each other, and fish that hang out of their reach.

import { fish } from '../../art/animals.ts';
import { type Art, art, svg, target } from '../../art/define.ts';
import { scene } from '../../art/light.ts';
import { at, down, glow, line, oval, path, put, rect, scatter, shaded, shadowed, soft } from '../../art/rooms.ts';
import { skyAbove } from '../../art/sky.ts';
import { BOXES, PIER, ROPE } from './places.ts';

const lift = { shadow: 'lift' } as const;

/** Colours of fur: at the top, at the bottom, and of the markings. Two cats share each row. */
const FURS = [
  ['#FFC27A', '#F59A45', '#E5822F'],
  ['#FFFFFF', '#F3E3D0', '#E0C4A4'],
  ['#B9C4D6', '#8D9BB5', '#6F7E9C'],
  ['#8A6A58', '#5E4234', '#452E23'],
  ['#FFD9A8', '#F0B878', '#D99550'],
  ['#FFC9BE', '#F59E90', '#E07F70'],
  ['#C9E8C6', '#93CB9C', '#6DAF7C'],
] as const;

const eyes = (x: number, y: number, gap: number, asleep: boolean) =>
  asleep
    ? `<path d="M${x - gap - 7} ${y}q7 7 14 0M${x + gap - 7} ${y}q7 7 14 0" fill="none" stroke="#4A2A18" stroke-width="4" stroke-linecap="round"/>`
    : `<ellipse cx="${x - gap}" cy="${y}" rx="6" ry="7.500" fill="#3A2116"/><ellipse cx="${x + gap}" cy="${y}" rx="6" ry="7.500" fill="#3A2116"/><circle cx="${x - gap - 2}" cy="${y - 3}" r="2.300" fill="#fff"/><circle cx="${x + gap - 2}" cy="${y - 3}" r="2.300" fill="#fff"/>`;

const muzzle = (x: number, y: number) =>
  `<path d="M${x - 5} ${y}h10l-5 5z" fill="#FF7A6B"/><path d="M${x} ${y + 5}c-1 6-9 6-10 1M${x} ${y + 5}c1 6 9 6 10 1" fill="none" stroke="#8A4A24" stroke-width="3" stroke-linecap="round"/>`;

/** A sitting cat, 84 x 96 units. */
function sitting(fur: readonly string[], asleep = false): Art {
  const [light, deep, dark] = fur as [string, string, string];
  return svg(
    84,
    96,
    shaded(
      light,
      deep,
      (fill) => `
      <path d="M10 34C6 14 9 2 15 2c6 0 16 10 20 18zM74 34c4-20 1-32-5-32-6 0-16 10-20 18z" fill="${deep}"/>
      <path d="M15 24c-2-10 0-15 2-15 3 0 8 5 11 9zM69 24c2-10 0-15-2-15-3 0-8 5-11 9z" fill="#FF9C8A"/>
      <rect x="3" y="14" width="78" height="82" rx="24" fill="${fill}"/>
      <path d="M37 14h10l-2 13c-1 4-5 4-6 0zM25 15h7l1 9c0 4-5 4-6 0zM52 15h7l-2 9c-1 4-6 4-6 0z" fill="${dark}"/>
      <ellipse cx="42" cy="78" rx="20" ry="16" fill="#fff" opacity=".75"/>
      <ellipse cx="27" cy="91" rx="11" ry="5" fill="#fff"/><ellipse cx="57" cy="91" rx="11" ry="5" fill="#fff"/>
      ${eyes(42, 44, 16, asleep)}${muzzle(42, 54)}
      <circle cx="17" cy="55" r="6" fill="#FF8B7A" opacity=".45"/><circle cx="67" cy="55" r="6" fill="#FF8B7A" opacity=".45"/>
      <path d="M12 30c2-6 6-9 11-10" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".5"/>`,
    ),
    { shadow: 'lift' },
  );
}

/** A cat that lies like a loaf of bread, 156 x 96 units. */
function loaf(fur: readonly string[], asleep = true): Art {
  const [light, deep, dark] = fur as [string, string, string];
  return svg(
    156,
    96,
    shaded(
      light,
      deep,
      (fill) => `
      <path d="M14 40C10 20 13 8 19 8c6 0 16 10 20 18zM76 40c4-20 1-32-5-32-6 0-16 10-20 18z" fill="${deep}"/>
      <path d="M19 30c-2-10 0-15 2-15 3 0 8 5 11 9zM71 30c2-10 0-15-2-15-3 0-8 5-11 9z" fill="#FF9C8A"/>
      <rect x="2" y="18" width="152" height="78" rx="30" fill="${fill}"/>
      <path d="M96 18h12l-4 20c-1 5-7 5-8 0zM116 18h12l-2 16c-1 5-8 5-9 0zM136 22l12 10-14 8c-5 1-7-4-4-7z" fill="${dark}"/>
      <path d="M150 70c6 18-14 26-46 24-8-1-8-11 0-12 20 0 32-4 34-14z" fill="${dark}"/><path d="M112 82c-8 0-14 2-14 6s6 7 14 6z" fill="#fff"/>
      <ellipse cx="45" cy="74" rx="24" ry="15" fill="#fff" opacity=".75"/>
      ${eyes(45, 50, 17, asleep)}${muzzle(45, 60)}
      <circle cx="18" cy="61" r="6" fill="#FF8B7A" opacity=".45"/><circle cx="72" cy="61" r="6" fill="#FF8B7A" opacity=".45"/>
      <path d="M14 36c2-6 8-10 16-11" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".5"/>`,
    ),
    { shadow: 'lift' },
  );
}

const fishOn = (mood: 'calm' | 'amazed') =>
  svg(62, 104, put(31, 56, fish({ colour: '#7FB4DC', mood }), 90, 0.34), lift);

/** The bones of a fish that was eaten. */
const bones = svg(
  62,
  104,
  [
    line('M31 6V74', 5, '#FFF6E6'),
    ...[22, 36, 50, 64].map((y, i) => line(`M${17 + i * 2} ${y + 6}Q31 ${y - 6} ${45 - i * 2} ${y + 6}`, 5, '#FFF6E6')),
    path('M31 12L15 0C22 4 40 4 47 0z', '#FFF6E6'),
    path('M31 104C16 98 14 80 20 72H42C48 80 46 98 31 104z', '#FFF6E6'),
    line('M23 82l8 8M31 82l-8 8', 3.5, '#8A6A5A'),
  ].join(''),
  lift,
);

const sunset = [
  oval(900, 430, 640, 420, glow('#FFF3C2E8', '#FFE2A070', '#FFD09000')),
  // A lighthouse and a sailing boat.
  at(
    -560,
    -6,
    path('M-26 0L-18-150H18L26 0z', down('#FFF6EC', '#F3D9CC')) +
      path('M-23-44L-21-84H21L23-44zM-19-124L-18-150H18L19-124z', '#F0705C') +
      rect(-24, -160, 48, 12, 4, '#8A4A5A') +
      rect(-13, -186, 26, 28, 4, '#FFE9A0') +
      path('M-20-184L0-208 20-184z', '#F0705C') +
      oval(0, 4, 90, 16, '#B4707C'),
  ),
  at(
    520,
    20,
    path('M-4-84V-12H-52C-46-44-28-70-4-84z', soft('#FFF1E2')) +
      path('M4-96C34-74 48-44 50-12H4z', soft('#FFC08A')) +
      path('M-58-6H58c-4 18-14 26-28 26h-60c-14 0-24-8-28-26z', soft('#9A5560')),
  ),
].join('');

const SEA = 500 - 10;
const sea =
  rect(0, SEA, 1800, 500 - PIER - SEA + 4, 0, down('#F7A98C', '#C98AA0', '#8E7FB0')) +
  scatter(44, 1800, 100, (x, y, i) =>
    line(`M${x} ${SEA + 14 + y}h${30 + (i % 4) * 16}`, 4, '#FFF0CC', `opacity="${0.25 + (i % 3) * 0.18}"`),
  );

const pier = [
  rect(0, 500 - PIER, 1800, 640, 0, down('#D9A27E', '#A66C58')),
  ...Array.from({ length: 9 }, (_, i) => rect(0, 500 - PIER + 104 + i * 54, 1800, 5, 0, '#7A4238', 'opacity=".28"')),
  scatter(30, 1800, 400, (x, y) =>
    rect(x, 500 - PIER + 106 + Math.floor(y / 54) * 54, 5, 52, 0, '#7A4238', 'opacity=".24"'),
  ),
  rect(0, 500 - PIER, 1800, 14, 0, '#F3C9A4'),
].join('');

/** Three boxes in a row, on which the cats are stacked. */
const boxes = at(
  0,
  BOXES.y,
  [
    oval(0, BOXES.height, BOXES.width / 2 + 24, 16, '#4A2430', 'opacity=".3"'),
    ...[-1, 0, 1].map((side) =>
      put(
        (side * BOXES.width) / 3,
        0,
        shadowed(rect(-104, 0, 208, BOXES.height, 8, soft(['#6FA8C8', '#E9B070', '#7FBFA4'][side + 1]!))) +
          rect(-96, 12, 192, 5, 2, '#fff', 'opacity=".35"') +
          rect(-104, BOXES.height / 2 + 8, 208, 5, 0, '#4A2430', 'opacity=".16"') +
          put(0, 38, fish({ colour: '#FFF6E6', mood: 'asleep' }), 0, 0.2),
      ),
    ),
  ].join(''),
);

const poles = [
  ...[-1, 1].map((side) =>
    at(
      side * ROPE.half,
      ROPE.y + 14,
      rect(-9, 0, 18, ROPE.y - PIER + 60, 8, down('#B9785A', '#8A5040')) +
        oval(0, 2, 15, 10, '#D99A74') +
        rect(-12, 10, 24, 7, 3, '#FFE9C8'),
    ),
  ),
  at(0, ROPE.y, path(`M${-ROPE.half} 0Q0 ${2 * ROPE.sag} ${ROPE.half} 0`, 'none', 'stroke="#7A4A44" stroke-width="5"')),
].join('');

export default art({
  room: scene('sunset', skyAbove('sunset', SEA + 4), sunset, sea, pier, poles, boxes),
  鱼: fishOn('calm'),
  怕: fishOn('amazed'),
  鱼骨: bones,
  'shape/1': target(sitting(FURS[0]), 0.2),
  'shape/2': target(loaf(FURS[0]), 0.2),
  '0_1': sitting(FURS[0]),
  '3_1': sitting(FURS[1], true),
  '4_1': sitting(FURS[2]),
  '7_1': sitting(FURS[3]),
  '8_1': sitting(FURS[4], true),
  '10_1': sitting(FURS[5]),
  '12_1': sitting(FURS[6]),
  '1_2': loaf(FURS[1]),
  '2_2': loaf(FURS[0], false),
  '5_2': loaf(FURS[3]),
  '6_2': loaf(FURS[5], false),
  '9_2': loaf(FURS[2]),
  '11_2': loaf(FURS[4]),
  '13_2': loaf(FURS[6], false),
});
