// What grandma and the cat wear. In the drawings of grandma's hair, scarf and costume, the origin is the point between
// her eyes, and y points down.

import { svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import { COLOURS, cut, darker, down, lighter, line, oval, path, put, round, soft } from '../../art/rooms.ts';

const lift = { shadow: 'lift' } as const;
const GOLD = '#F7C04A';
const TEAL = '#2FB5B0';
const RED = '#E23B4E';
const INK = '#2E2438';

const mirrored = (body: string) => `${body}<g transform="scale(-1 1)">${body}</g>`;
const bead = (x: number, y: number, r: number, colour = '#FFF3EC') =>
  oval(x, y, r, r, round(colour)) + oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.25, '#fff');
/** Beads on a string. The last one is large. */
const string = (x: number, y: number, count: number, step: number, colour: string) =>
  line(`M${x} ${y}v${count * step}`, 3, GOLD) +
  Array.from({ length: count }, (_, i) =>
    bead(x, y + (i + 0.7) * step, i === count - 1 ? 10 : 6.5, i === count - 1 ? colour : '#FFF3EC'),
  ).join('');

/** A plume of kingfisher feathers on gold wire. */
const plume = (size: number) =>
  path('M0 0C-26-14-34-44-16-70C-10-84 10-84 16-70C34-44 26-14 0 0z', soft(GOLD)) +
  path('M0-8C-18-18-24-42-11-62C-6-74 6-74 11-62C24-42 18-18 0-8z', soft(TEAL)) +
  line('M0-12V-58', 3, lighter(TEAL, 0.5)) +
  bead(0, -30, 7, RED) +
  (size > 1 ? bead(0, -78, 8) : '');

const fan = [-72, -48, -24, 0, 24, 48, 72]
  .map((turn, i) => {
    const size = 1.28 - Math.abs(i - 3) * 0.1;
    return put(Math.sin((turn * Math.PI) / 180) * 96, -Math.cos((turn * Math.PI) / 180) * 50, plume(size), -turn, size);
  })
  .join('');

const phoenix = [
  mirrored(
    path('M14-4C40-44 84-58 124-44C104-38 96-26 104-14C82-18 74-6 78 10C56 2 34 8 14 18z', soft(GOLD)) +
      line('M30-8C50-30 76-40 100-40M34 4C50-8 66-14 82-14', 4, '#FFF3C8', 'opacity=".8"'),
  ),
  path('M-20 24C-26-10-14-40 0-48C14-40 26-10 20 24C10 34-10 34-20 24z', soft(lighter(GOLD, 0.15))),
  oval(0, -54, 19, 18, round(GOLD)),
  path('M-6-70C-14-88-4-94 0-84C4-94 14-88 6-70z', soft(RED)),
  oval(-7, -56, 3, 4, INK) + oval(7, -56, 3, 4, INK) + path('M-5-48H5L0-38z', soft(RED)),
  bead(0, -6, 11, RED),
].join('');

const pompom = (x: number, y: number, r: number, colour: string) =>
  oval(x, y, r, r, round(colour)) +
  Array.from({ length: 8 }, (_, i) =>
    put(x, y, line(`M0-${r * 0.55}v-${r * 0.3}`, 3.5, lighter(colour, 0.5), 'opacity=".6"'), i * 45),
  ).join('');

const crown = [
  fan,
  mirrored(pompom(176, 26, 26, RED) + pompom(146, -38, 22, '#FF8FA8') + pompom(92, -92, 20, RED)),
  path('M-214 62C-180-12-90-40 0-40S180-12 214 62C170 34 90 16 0 16S-170 34-214 62z', soft(GOLD)),
  path('M-196 44C-160-2-84-26 0-26S160-2 196 44C150 20 80 4 0 4S-150 20-196 44z', soft(TEAL)),
  [-150, -100, -50, 50, 100, 150]
    .map((x) => bead(x, 16 - 24 * (1 - (x / 200) ** 2), 9, x % 100 ? '#FFF3EC' : RED))
    .join(''),
  put(0, -8, phoenix, 0, 1.1),
  mirrored(string(206, 58, 6, 19, RED) + string(184, 50, 4, 19, TEAL)),
].join('');

/** Creates the picture of a piece of the headdress. The origin of `body` becomes the middle of the picture. */
const piece = (body: string, width: number, height: number, density = 0.72) => ({
  ...svg(width, height, put(width / 2, height / 2, body)),
  ...lift,
  density,
});

/** The outline of each petal. */
const EDGE = 'stroke="#B93A5E" stroke-width="3" stroke-opacity=".75"';

const velvet = [
  put(-30, 44, path('M0 0C-40-4-56 22-50 48C-24 50-2 34 0 0z', soft('#5DB98A'))),
  put(26, 40, path('M0 0C40 0 54 26 44 52C20 50 0 32 0 0z', soft('#5DB98A'))),
  Array.from({ length: 8 }, (_, i) =>
    put(0, 0, oval(0, -44, 25, 32, soft(i % 2 ? '#FF8FA8' : '#FF7492'), EDGE), i * 45),
  ).join(''),
  Array.from({ length: 6 }, (_, i) => put(0, 0, oval(0, -22, 17, 21, soft('#FFB3C2'), EDGE), i * 60 + 20)).join(''),
  bead(0, 0, 14, GOLD),
].join('');

const star = (r: number, colour: string) =>
  Array.from({ length: 6 }, (_, i) => put(0, 0, oval(0, -r * 0.62, r * 0.27, r * 0.36, soft(GOLD)), i * 60)).join('') +
  bead(0, 0, r * 0.42, colour);

/** A row of jewels along the hairline. */
const jewels = [-3, -2, -1, 0, 1, 2, 3]
  .map((i) => put(i * 54, 8 * i * i - 24, star(i ? 27 - Math.abs(i) * 1.5 : 35, i % 2 ? TEAL : RED)))
  .join('');

const flower = [
  path('M0-30C10-18 12-8 0 4C-12-8-10-18 0-30z', soft(RED)),
  mirrored(
    path('M4 2C10-12 24-16 34-10C30 4 18 12 4 6z', soft(RED)) +
      path('M4 8C14 8 22 16 22 26C12 26 4 20 2 10z', soft(RED)),
  ),
  bead(0, 4, 5.5, GOLD),
].join('');

export const pieces = {
  发冠: piece(crown, 460, 330),
  头面: piece(jewels, 400, 130),
  绒花: piece(velvet, 160, 170),
  妆花: piece(flower, 84, 76, 1.2),
};

// ---- hair

const SCALLOPS = Array.from({ length: 7 }, (_, i) => {
  const x = (i - 3) * 50;
  return { x, y: -204 + (x / 150) ** 2 * 42 };
});

/** The black wig: small curls on the forehead, a long strand beside each cheek, and two ponytails. */
const wig = [
  mirrored(
    path(
      'M206 120C262 160 276 260 262 380C256 470 262 540 250 600C236 616 206 616 194 600C186 520 196 440 196 360C196 260 186 190 206 120z',
      soft(INK),
    ) +
      line('M232 200C246 300 234 420 230 560', 8, '#8A7AA8', 'opacity=".5"') +
      path('M190 382C210 396 246 396 266 382L262 420C244 432 212 432 194 420z', soft(RED)),
  ),
  path(
    'M0-310C190-310 292-176 270 10C264 100 240 180 196 206C212 130 212 40 196-40C184-130 110-206 0-206S-184-130-196-40C-212 40-212 130-196 206C-240 180-264 100-270 10C-292-176-190-310 0-310z',
    soft(INK),
  ),
  mirrored(
    path(
      'M168-150C222-80 238 50 214 140C206 186 188 208 174 212C190 170 188 110 184 60C182 0 184-70 150-130z',
      soft(lighter(INK, 0.1)),
    ) + line('M208-50C222 24 216 104 198 166', 7, '#8A7AA8', 'opacity=".5"'),
  ),
  ...SCALLOPS.map(
    ({ x, y }) =>
      oval(x, y, 33, 29, soft(INK)) + line(`M${x - 15} ${y + 3}c2 16 28 18 30 0`, 5, '#8A7AA8', 'opacity=".6"'),
  ),
].join('');

export const hair = {
  发层2: { ...layer(wig, 560, 930, { x: 0, y: -152 }), density: 0.62 },
};

// ---- grandma's scarf

const roller = (colour: string) =>
  [
    path('M-30-20C-30-28 30-28 30-20V20C30 28-30 28-30 20z', soft(colour)),
    oval(-30, 0, 9, 21, darker(colour, 0.25)) + oval(-30, 0, 5, 13, '#D9D2E0'),
    line('M-14-18V18M0-19V19M14-18V18', 5, '#E9E4EE', 'opacity=".85"'),
    line('M-20-16H24', 4, '#fff', 'opacity=".5"'),
  ].join('');

/** The scarf with grandma's hair rollers. */
const scarf = [
  ...[-56, -28, 0, 28, 56].map((turn, i) => {
    const angle = (turn * Math.PI) / 180;
    return put(
      Math.sin(angle) * 232,
      -40 - Math.cos(angle) * 232,
      roller([COLOURS.rose, COLOURS.mint, COLOURS.honey, COLOURS.sky, COLOURS.rose][i]!),
      -turn,
      1.12,
    );
  }),
  line('M-226-56C-196-176-104-226 0-226S196-176 226-56', 58, soft('#E8566A')),
  Array.from({ length: 11 }, (_, i) => {
    const angle = ((i - 5) * 15.5 * Math.PI) / 180;
    return oval(Math.sin(angle) * 224, 0 - Math.cos(angle) * 222, 9, 9, '#FFF3E2');
  }).join(''),
].join('');

const bow =
  path('M0 0C-30-36-66-34-70-12C-72 16-36 26 0 0C36 26 72 16 70-12C66-34 30-36 0 0z', soft('#7EDDB8')) +
  oval(0, -2, 15, 17, soft('#4CC79B'));

export const granny = {
  发箍: { ...layer(scarf + put(0, -232, bow), 580, 330, { x: 0, y: 176 }), cover: true, density: 0.75, ...lift },
};

// ---- grandma's costume and make-up, and the cat's costume

const BODY =
  'M-96 286C-170 300-300 330-380 430C-440 520-470 660-480 900H480C470 660 440 520 380 430C300 330 170 300 96 286C60 330-60 330-96 286z';
/** One of the cloud-shaped parts of the collar. */
const CLOUD = 'M0 0C-30 20-62 18-74 50C-84 84-56 104-34 92C-30 120 30 120 34 92C56 104 84 84 74 50C62 18 30 20 0 0z';

const lobe = (turn: number, colour: string) => {
  const angle = (turn * Math.PI) / 180;
  return put(
    Math.sin(angle) * 96,
    292 + Math.cos(angle) * 40,
    path(CLOUD, soft(GOLD)) +
      put(0, 9, path(CLOUD, soft(colour)), 0, 0.84) +
      put(0, 56, star(22, RED)) +
      string(0, 106, 3, 17, RED),
    turn * 0.9,
    1.25,
  );
};

export const costume = {
  衣服: {
    ...layer(
      [
        path(BODY, down('#FF9DB0', '#E8566A')),
        cut(
          BODY,
          [
            [-330, 600],
            [330, 600],
            [-250, 780],
            [250, 780],
            [0, 720],
          ]
            .map(([x, y]) => put(x!, y!, put(0, 0, velvet, 0, 0.7), 0, 0.9))
            .join('') +
            line('M-210 460C-240 600-240 740-250 900M210 460C240 600 240 740 250 900', 10, '#B93A4E', 'opacity=".35"'),
        ),
        lobe(-78, '#7ED0C8'),
        lobe(78, '#7ED0C8'),
        lobe(-40, '#FFE3A0'),
        lobe(40, '#FFE3A0'),
        lobe(0, '#7ED0C8'),
        path('M-96 232C-60 266 60 266 96 232L112 292C70 352-70 352-112 292z', soft('#FFF6EA')) +
          line('M-104 262C-66 306 66 306 104 262', 4, GOLD, 'opacity=".8"'),
      ].join(''),
      980,
      640,
      { x: 0, y: -580 },
    ),
    density: 0.48,
  },
};

/** Eyeliner from the eyelid up to the temple. */
export const WING = path('M48 2C76 2 100-20 118-56C112-12 88 26 44 26z', '#33222B');

/** An eyebrow in the shape of a willow leaf. */
export const willow = path('M-58-112C-26-148 44-160 110-136C58-142 4-128-48-100C-58-97-64-106-58-112z', soft(INK));

export const earring = [
  line('M0-44C-12-44-12-26 0-26', 5, soft(GOLD)),
  put(0, -12, star(17, TEAL)),
  string(0, 6, 3, 15, RED),
].join('');

/** The cat's false beard. The cat plays a general. */
export const beard = svg(
  190,
  220,
  put(
    95,
    20,
    [
      path(
        'M-60 0C-30-16 30-16 60 0C78 60 74 130 56 186C44 174 40 190 28 196C18 180 8 198-2 198C-12 186-22 198-32 192C-42 178-48 184-58 182C-74 130-78 60-60 0z',
        soft(INK),
      ),
      line(
        'M-40 16C-48 70-46 120-40 168M-14 14C-18 70-16 130-14 178M14 14C18 70 18 130 16 178M40 16C48 70 46 120 40 168',
        5,
        '#8A7AA8',
        'opacity=".55"',
      ),
      line('M-66-6C-34-20 34-20 66-6', 5, GOLD),
    ].join(''),
  ),
  { density: 0.7 },
);

/** The cat's helmet, with two long feathers. */
export const helmet = svg(
  300,
  300,
  put(
    150,
    250,
    [
      mirrored(
        line('M34-60C60-150 100-214 138-236', 13, '#C98A3A') +
          line('M34-60C60-150 100-214 138-236', 9, '#F2D08A', 'stroke-dasharray="12 9"') +
          oval(138, -236, 11, 9, INK),
      ),
      path('M-92 4C-92-64-46-92 0-92S92-64 92 4C60-14-60-14-92 4z', soft('#3F6FC4')),
      path('M-96 10C-60-18 60-18 96 10L88 28C56 4-56 4-88 28z', soft(GOLD)),
      pompom(0, -92, 19, RED) + pompom(-54, -70, 14, '#FFFFFF') + pompom(54, -70, 14, '#FFFFFF'),
      put(0, -36, star(24, RED)),
    ].join(''),
  ),
  { density: 0.75 },
);
