// A sushi bar late in the evening, from the cook's side. The last guest has been looking at the fish for an hour.

import { type Art, art, icon, svg, targets } from '../../art/define.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  ghosts,
  gleam,
  lanternAt,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  round,
  scatter,
  scene,
  shadowed,
  shining,
  soft,
  surface,
  words,
} from '../../art/rooms.ts';
import { jar } from '../../art/things.ts';
import { knife } from '../../art/tools.ts';
import { CASE, CRATE, type Cut, DISH_WIDTH, EDGE, MAT, PLATE, SLICES, TRAY, TUB } from './places.ts';

/** A reduced density, since there are many small pictures. */
const lift = { shadow: 'lift', density: 1.25 } as const;
/** For large pictures without fine lines. */
const SOFT = { density: 1 };
const NORI = '#3F5A48';
const RICE = '#FFFDF6';

// ---- the delivered ingredients, before they are cut

const crabSticks = svg(
  90,
  70,
  [0, 1, 2]
    .map((i) =>
      put(
        45,
        16 + i * 19,
        rect(-42, -9, 84, 18, 8, soft('#FFF3EA')) +
          rect(-42, -9, 84, 9, 6, soft('#F2604E')) +
          gleam(-34, -7, 50, 3, 0.6),
        i * 3 - 3,
      ),
    )
    .join(''),
  lift,
);
const salmon = svg(
  96,
  68,
  path('M4 26C8 8 60 0 84 8C96 12 96 52 84 58C60 68 8 64 4 46z', soft('#FF8F5E')) +
    [22, 40, 58, 74].map((x) => line(`M${x} 10q12 22-2 48`, 5, '#FFD2B4', 'opacity=".9"')).join('') +
    line('M8 26C14 12 60 4 84 10', 4, '#fff', 'opacity=".5"'),
  lift,
);
const noriPack = svg(
  80,
  86,
  rect(0, 0, 80, 86, 10, soft('#F2E2BC')) +
    rect(8, 24, 64, 54, 5, down(lighter(NORI, 0.1), darker(NORI, 0.3))) +
    rect(0, 0, 80, 18, 8, soft(COLOURS.coral)) +
    words('海苔', 40, 60, 26, '#FFF6E0') +
    line('M14 30v40', 4, '#fff', 'opacity=".35"'),
  lift,
);

const delivered = {
  黄瓜: icon('cucumber', 92, { ...lift, turn: -34 }),
  蟹棒: crabSticks,
  鱼籽罐: jar('#FF8A3C', 66, 80, 0.8, '#D9483B'),
  鸡蛋: icon('egg', 82, { ...lift, turn: 24 }),
  // The lid is pale, since a darker green looks like the red lid to colour-blind players.
  青籽罐: jar('#A9D04E', 66, 80, 0.8, '#C6E8A8'),
  三文鱼: salmon,
  牛油果: icon('avocado', 88, lift),
  胡萝卜: icon('carrot', 88, lift),
  海苔包: noriPack,
};

// ---- the pieces of food, each with two pictures: in its dish, and laid out on the mat or the plate

const filling = (colour: string, heart: string) => {
  const stick = (width: number) =>
    rect(0, 0, width, 19, 7, soft(colour)) +
    rect(5, 7, width - 10, 6, 3, heart, 'opacity=".8"') +
    gleam(8, 2, width - 16, 3, 0.5);
  return [
    svg(86, 62, [0, 1, 2].map((i) => put(2 + i * 3, 1 + i * 20, stick(76))).join(''), lift),
    svg(276, 20, stick(276), SOFT),
  ] as const;
};

const grains = (width: number, height: number) =>
  scatter(Math.round((width * height) / 150), width, height, (x, y, i) =>
    put(x, y, rect(-6, -2.5, 12, 5, 2.5, i % 3 ? '#FFFFFF' : '#EADFCB'), i * 53),
  );
const riceLayer = 'M14 8C60-2 210 2 254 8C268 14 268 150 256 158C210 168 60 166 14 158C0 150 2 14 14 8z';
const mound = 'M4 54C2 22 20 4 44 4S88 22 86 54C84 72 6 72 4 54z';

const roe = (colour: string, width: number, height: number, outline: string) =>
  path(outline, darker(colour, 0.14)) +
  cut(
    outline,
    repeated(
      width,
      height,
      [15, 13],
      [
        [4, 4],
        [11, 10],
      ]
        .map(([x, y]) => oval(x!, y!, 5, 5, round(colour)) + oval(x! - 1.5, y! - 1.5, 1.5, 1.5, '#fff'))
        .join(''),
    ),
  );
const HATS = [0, 82, 164]
  .map(
    (x) =>
      `M${x + 2} 26C${x + 4} 4 ${x + 16} 1 ${x + 24} 1S${x + 44} 4 ${x + 46} 26C${x + 36} 33 ${x + 12} 33 ${x + 2} 26z`,
  )
  .join('');
const topping = (colour: string) =>
  [
    svg(84, 58, roe(colour, 84, 58, 'M4 44C4 14 24 2 42 2S80 14 80 44C78 58 6 58 4 44z'), lift),
    svg(212, 34, roe(colour, 212, 34, HATS), lift),
  ] as const;

/** The two pictures of each piece: in its dish, and laid out. */
const cuts: Record<Cut, readonly [Art, Art]> = {
  黄瓜条: filling('#7CBF5A', '#DDF2B8'),
  蟹肉条: filling('#F2705C', '#FFF3EA'),
  玉子条: filling('#FFD25A', '#FFEBA8'),
  鱼条: filling('#FF9160', '#FFD2B4'),
  果条: filling('#BFD85E', '#EEF6B4'),
  萝卜条: filling('#FFA43C', '#FFCB85'),
  鱼籽: topping('#FF8A3C'),
  青鱼籽: topping('#A9D04E'),
  海苔: [
    svg(
      86,
      66,
      [8, 4, 0].map((y, i) => rect(i * 2, y, 82, 56, 4, i === 2 ? soft(NORI) : darker(NORI, 0.3))).join('') +
        line('M10 10h60M10 24h40', 2, '#fff', 'opacity=".18"'),
      lift,
    ),
    svg(
      294,
      204,
      rect(0, 0, 294, 204, 5, soft(NORI)) +
        scatter(60, 270, 190, (x, y, i) =>
          line(`M${x + 4} ${y + 8}q6-4 12 0`, 2, i % 2 ? '#6E8F74' : '#2B4034', 'opacity=".6"'),
        ),
      SOFT,
    ),
  ],
  米饭: [
    svg(90, 72, path(mound, soft(RICE)) + cut(mound, grains(90, 72)), lift),
    svg(
      268,
      166,
      path(riceLayer, RICE) +
        cut(riceLayer, grains(268, 166)) +
        path(riceLayer, 'none', 'stroke="#E6D6BC" stroke-width="4" opacity=".7"'),
      SOFT,
    ),
  ],
};
const looks = Object.fromEntries(
  Object.entries(cuts).flatMap(([name, [loose, laid]]) => [
    [name, loose],
    [`${name}/put`, laid],
  ]),
) as Record<Cut | `${Cut}/put`, Art>;

/** A slice of the roll. It always shows the same cat. */
const face = [
  oval(39, 39, 38, 38, soft(NORI)),
  oval(39, 39, 33, 33, RICE),
  path(
    'M19 33C17 18 19 12 23 12C27 12 32 18 34 21H44C46 18 51 12 55 12C59 12 61 18 59 33C64 52 52 61 39 61S14 52 19 33z',
    soft('#FFA650'),
  ),
  path('M36 22h6l-1 10c-1 3-3 3-4 0z', '#E5762E'),
  oval(30, 39, 3.6, 4.6, '#33272B') +
    oval(48, 39, 3.6, 4.6, '#33272B') +
    oval(31, 37.5, 1.2, 1.5, '#fff') +
    oval(49, 37.5, 1.2, 1.5, '#fff'),
  oval(39, 46, 3, 2.2, '#F2604E'),
  line('M39 48c0 4-6 5-8 2M39 48c0 4 6 5 8 2', 2, '#33272B'),
  oval(24, 47, 4, 2.5, '#FF7F6E', 'opacity=".6"') + oval(54, 47, 4, 2.5, '#FF7F6E', 'opacity=".6"'),
].join('');

const roll = (width: number, end: 'left' | 'right') =>
  svg(
    width,
    76,
    rect(end === 'left' ? 6 : 0, 0, width - 6, 76, 16, down('#5F8068', NORI, '#26382D')) +
      rect(12, 9, width - 24, 8, 4, '#fff', 'opacity=".25"') +
      oval(end === 'left' ? 13 : width - 13, 38, 13, 36, soft(RICE)) +
      oval(end === 'left' ? 12 : width - 12, 38, 7, 18, soft('#FFA650')),
    { ...lift, ...SOFT },
  );

// ---- the bar

const slats = (height: number) =>
  repeated(
    MAT.width,
    height,
    [MAT.width, 16],
    rect(0, 0, MAT.width, 14, 5, down('#EFE0A0', '#CDB46A')) + rect(0, 14, MAT.width, 2, 0, '#8F7636'),
  ) +
  [0.14, 0.5, 0.86]
    .map((share) => line(`M${MAT.width * share} 0V${height}`, 4, '#FFF8E6', 'stroke-dasharray="7 9" opacity=".9"'))
    .join('');

const plate = svg(
  PLATE.width,
  PLATE.height,
  [
    rect(0, 4, PLATE.width, PLATE.height - 4, 44, darker('#7FB0D8', 0.2)),
    rect(0, 0, PLATE.width, PLATE.height - 6, 44, soft('#A9CFEA')),
    rect(10, 9, PLATE.width - 20, PLATE.height - 25, 36, down('#E9F4FB', '#FFFFFF')),
    ...SLICES.map(({ x, y }) =>
      put(
        PLATE.width / 2 + x,
        PLATE.height / 2 - y - 2,
        oval(0, 0, 34, 33, 'none', 'stroke="#A9CFEA" stroke-width="3" stroke-dasharray="8 8"'),
      ),
    ),
    put(266, 132, paw('#A9CFEA'), 20, 0.6),
  ].join(''),
  { ...lift, ...SOFT },
);

const bottle = (colour: string, cap: string, text: string) =>
  svg(
    54,
    92,
    [
      path('M18 18h18v12c12 6 16 14 16 24v30c0 5-3 8-8 8H10c-5 0-8-3-8-8V54c0-10 4-18 16-24z', soft(colour)),
      rect(4, 52, 46, 30, 4, '#FFF8EA'),
      words(text, 27, 76, 25, darker(colour, 0.3)),
      rect(14, 0, 26, 20, 6, soft(cap)),
      line('M12 48c1-6 4-9 8-11', 4, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );

const smallDish = (colour: string, inside: string) =>
  svg(
    68,
    62,
    oval(34, 34, 33, 27, darker(colour, 0.2)) +
      oval(34, 30, 33, 27, soft(colour)) +
      oval(34, 31, 25, 19, lighter(colour, 0.6)) +
      inside,
    lift,
  );

/** The lucky cat, which waves. */
const luckyCat = svg(
  84,
  96,
  [
    path('M58 40C58 20 62 6 72 6S84 22 76 44L68 60z', soft('#FFFDF8')) + line('M68 14h9M67 20h9', 2.5, '#F2B05C'),
    path('M20 56C22 46 62 46 64 56C74 74 72 94 62 95H22C12 94 10 74 20 56z', soft('#FFFDF8')),
    path(
      'M12 20C10 8 14 2 18 3C23 4 28 9 30 12H54C56 9 61 4 66 3C70 2 74 8 72 20C78 42 62 54 42 54S6 42 12 20z',
      soft('#FFFDF8'),
    ),
    path('M15 18C14 10 16 7 18 8C21 9 24 12 26 14zM69 18C70 10 68 7 66 8C63 9 60 12 58 14z', '#FF8F80'),
    line('M24 30q5-6 10 0M50 30q5-6 10 0', 3.5, '#4A2A18'),
    oval(42, 37, 3, 2.2, '#FF6F60') + line('M42 39c0 4-6 5-8 2M42 39c0 4 6 5 8 2', 2, '#4A2A18'),
    rect(22, 52, 40, 7, 3, '#E2442F') + oval(42, 60, 6, 6, round('#FFD04A')),
    path('M30 68h24c4 0 4 22 0 22H30c-4 0-4-22 0-22z', soft('#FFD04A')) + words('福', 42, 87, 19, '#C9382A'),
  ].join(''),
  lift,
);

const set = {
  招财猫: luckyCat,
  酱油瓶: bottle('#8A4A34', '#D9483B', '酱'),
  醋瓶: bottle('#D9A24A', '#6F8F4E', '醋'),
  清酒: icon('sake', 84, lift),
  盆栽: icon('potted-plant', 92, lift),
  茶杯: icon('teacup-without-handle', 84, lift),
  味噌汤: svg(
    88,
    78,
    oval(44, 44, 43, 33, darker('#B8362C', 0.25)) +
      oval(44, 38, 43, 34, soft('#C9463A')) +
      oval(44, 38, 35, 26, ball('#F2C27A', '#DDA050', '#B97A34')) +
      [
        [32, 32],
        [52, 44],
        [46, 28],
      ]
        .map(([x, y], i) => put(x!, y!, rect(-7, -6, 14, 12, 3, '#FFFBEE'), i * 25))
        .join('') +
      [
        [60, 30],
        [34, 46],
        [26, 40],
      ]
        .map(([x, y]) => oval(x!, y!, 4, 3, '#6FA84E'))
        .join(''),
    lift,
  ),
  筷子: svg(
    158,
    30,
    put(0, 4, rect(0, 0, 156, 8, 4, across('#E2573F', '#C23A2C', '#5C2A24')) + rect(104, 0, 8, 8, 0, '#FFD978')) +
      put(0, 17, rect(0, 0, 156, 8, 4, across('#E2573F', '#C23A2C', '#5C2A24')) + rect(104, 0, 8, 8, 0, '#FFD978')),
    lift,
  ),
  酱油碟: smallDish(
    '#7FA9CF',
    oval(34, 32, 21, 15, ball('#8A5238', '#4E2A20', '#2E1814')) + oval(27, 27, 6, 3, '#fff', 'opacity=".6"'),
  ),
  姜碟: smallDish(
    '#F4EBDD',
    path('M16 36C14 24 26 18 34 22S54 22 52 34C50 46 20 46 16 36z', soft('#FFB9B4')) +
      line('M20 32q8-8 14 0t14-2M22 39q8-6 13 0t12-2', 2.5, '#F0857E'),
  ),
  芥末: smallDish(
    '#8FB873',
    path('M20 40C18 28 28 16 34 16S50 28 48 40C44 46 24 46 20 40z', soft('#B4D66A')) +
      line('M27 32q7-6 14 0', 3, '#8FB84A'),
  ),
  毛巾: svg(
    70,
    56,
    rect(0, 8, 70, 42, 18, soft('#FFFFFF')) +
      oval(58, 29, 11, 20, '#EFE6DA') +
      line('M58 18c8 4 6 20-2 20s-6-12 1-12', 3, '#CBBBA6') +
      line('M14 12v35M22 10v38', 4, '#8FC3E2'),
    lift,
  ),
};

const { 鱼籽罐, 青籽罐 } = delivered;
const { 酱油瓶, 醋瓶, 酱油碟, 姜碟, 芥末 } = set;
/** Items with similar silhouettes. Pale copies of their pictures show where they belong. */
const alike = { 鱼籽罐, 青籽罐, 酱油瓶, 醋瓶, 酱油碟, 姜碟, 芥末 };

const flag = svg(
  46,
  80,
  rect(6, 0, 5, 80, 2.5, across('#F6D295', '#B97A3C')) +
    path('M10 4H42C46 4 44 8 40 18C44 28 46 34 42 34H10z', soft('#FFFDF8')) +
    put(26, 19, paw('#E2442F'), 0, 0.4),
  lift,
);

/** A leaf on which food is served. */
const leaf = svg(
  108,
  84,
  path('M2 44C14 12 60 0 106 18C104 62 50 90 2 44z', soft('#7DB562')) +
    line('M6 44C40 44 74 36 102 20', 3, '#A9D58A') +
    [26, 46, 66]
      .map((x) => line(`M${x} ${45 - x * 0.1}l16-14M${x} ${45 - x * 0.1}l14 14`, 2, '#A9D58A', 'opacity=".7"'))
      .join(''),
  { density: 1.25 },
);

const cloths = [-588, -392, -196, 0, 196, 392, 588]
  .map((x, i) =>
    at(
      x,
      420,
      shadowed(path('M-94 0h188v108q-94 14-188 0z', soft(i % 2 ? '#C9483C' : '#D95A48')), 'lift') +
        rect(-94, 88, 188, 6, 0, '#FFE3B8', 'opacity=".7"'),
    ),
  )
  .join('');

const ice = (width: number, height: number) =>
  rect(0, 0, width, height, 12, down('#8CC4E0', '#B9DFF0')) +
  scatter(Math.round((width * height) / 1700), width - 16, height - 16, (x, y, i) =>
    put(x + 8, y + 8, rect(-11, -10, 22, 20, 6, '#FFFFFF', 'opacity=".55"') + line('M-6-5h6', 2.5, '#fff'), i * 37),
  );

const glassCase = at(
  0,
  CASE.y,
  shadowed(rect(-CASE.width / 2 - 16, -CASE.height / 2 - 14, CASE.width + 32, CASE.height + 28, 18, soft('#8A5238'))) +
    put(-CASE.width / 2, -CASE.height / 2, ice(CASE.width, CASE.height)) +
    Array.from({ length: 9 }, (_, i) =>
      put(
        (i - 4) * DISH_WIDTH,
        6,
        rect(-57, -46, 114, 96, 16, '#2F5A78', 'opacity=".5"') +
          rect(-57, -50, 114, 96, 16, soft('#5B94B5')) +
          rect(-50, -43, 100, 82, 11, down('#8FBDD4', '#B3D6E6')),
      ),
    ).join('') +
    gleam(-CASE.width / 2 + 10, -CASE.height / 2 - 9, CASE.width - 20, 5, 0.5),
);

const crate = at(
  CRATE.x,
  CRATE.y,
  shadowed(rect(-CRATE.width / 2, -CRATE.height / 2, CRATE.width, CRATE.height, 22, soft('#FFFFFF'))) +
    put(-CRATE.width / 2 + 14, -CRATE.height / 2 + 14, ice(CRATE.width - 28, CRATE.height - 28)) +
    rect(-CRATE.width / 2 + 14, -CRATE.height / 2 + 14, CRATE.width - 28, 16, 8, down('#6B8FA555', '#6B8FA500')),
);

const tray = at(
  TRAY.x,
  TRAY.y,
  shadowed(rect(-TRAY.width / 2, -TRAY.height / 2, TRAY.width, TRAY.height, 24, soft('#B8463C'))) +
    rect(-TRAY.width / 2 + 9, -TRAY.height / 2 + 9, TRAY.width - 18, TRAY.height - 18, 17, down('#F3DDB4', '#FBEBCB')),
);

const tub = at(
  TUB.x,
  TUB.y,
  shadowed(oval(0, 0, 56, 54, soft('#D9A468'))) +
    oval(0, 0, 56, 54, 'none', 'stroke="#B97A45" stroke-width="5"') +
    oval(0, 1, 48, 44, down('#A9713E', '#E2B27A')),
);

export default art({
  room: scene(
    'lamp',
    rect(0, 0, 1800, 500 - CASE.y, 0, down('#E9B27C', '#F6D2A0')),
    repeated(1800, 400, [90, 400], rect(0, 0, 3, 400, 0, '#A9692F', 'opacity=".3"')),
    cloths,
    put(0, 500 - CASE.y, surface('board', 1800, 500 + CASE.y, '#EBC08C')),
    glassCase,
    crate,
    tray,
    tub,
    shining(lanternAt(-166, EDGE + 72, '#FF6B55', 0.52)),
  ),
  ...lit('lamp', { ...delivered, ...set, 小旗: flag }),
  ...targets({ ...delivered, ...set }, 0.24),
  ...ghosts(alike, 0.45),
  ...looks,
  刀: knife('#8A5238'),
  竹叶: leaf,
  竹帘: svg(MAT.width, MAT.height, slats(MAT.height), { ...lift, ...SOFT }),
  帘卷: svg(
    MAT.width + 12,
    54,
    rect(0, 0, MAT.width + 12, 54, 22, '#A98D4A') +
      cut(`M0 0H${MAT.width + 12}V54H0z`, put(6, 3, slats(48))) +
      rect(0, 0, MAT.width + 12, 54, 22, down('#FFFFFF55', '#FFFFFF00', '#5C3A1566')),
    lift,
  ),
  卷左: roll(150, 'left'),
  卷右: roll(150, 'right'),
  寿司盘: plate,
  寿司立: svg(
    48,
    74,
    rect(0, 0, 48, 74, 12, across('#5F8068', NORI, '#26382D')) +
      rect(0, 0, 9, 74, 4, soft(RICE)) +
      gleam(14, 8, 28, 6, 0.25),
    lift,
  ),
  寿司: svg(78, 78, face, lift),
  虚线: svg(8, 130, line('M4 6V124', 6, '#FFFDF8', 'stroke-dasharray="12 13"')),
});
