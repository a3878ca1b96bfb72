// The morning of a journey: an open suitcase on the bed, a cat in its lid, and the items to pack.

import { catHead, curledBody, curledHead } from '../../art/animals.ts';
import { type Art, art, icon, iconBody, svg, targets } from '../../art/define.ts';
import { filled } from '../../art/materials.ts';
import {
  at,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  fromAbove,
  gleam,
  heart,
  inside,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  ROOM,
  rect,
  repeated,
  round,
  scatter,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { comb, lipstick, puff, toothbrush, tube } from '../../art/tools.ts';
import { LID, LINING, POUCH, SHELL, WALLET, WASHBAG, ZIP } from './places.ts';

const lift = { shadow: 'lift' } as const;
const CASE = COLOURS.coral;
const GOLD = down('#FFE9AE', '#E2A94C');

// ---- the bed

const stitches = (d: string) => line(d, 3.5, '#FFFFFF', 'stroke-dasharray="11 10" opacity=".7"');
const PATCH = 150;
const quilt = repeated(
  ROOM.width,
  ROOM.height,
  [2 * PATCH, 2 * PATCH],
  [
    rect(0, 0, PATCH, PATCH, 0, '#8FC7EE', 'opacity=".55"'),
    rect(PATCH, PATCH, PATCH, PATCH, 0, '#FFF8EE', 'opacity=".4"'),
    put(PATCH * 1.5, PATCH / 2, heart('#8FC7EE', 'opacity=".6"'), 0, 1.1),
    put(PATCH / 2, PATCH * 1.5, paw('#FFF8EE', 'opacity=".7"'), 0, 0.9),
    stitches(
      `M9 9H${PATCH - 9}V${PATCH - 9}H9zM${PATCH + 9} ${PATCH + 9}H${2 * PATCH - 9}V${2 * PATCH - 9}H${PATCH + 9}z`,
    ),
    line(
      `M0 0H${2 * PATCH}M0 0V${2 * PATCH}M${PATCH} 0V${2 * PATCH}M0 ${PATCH}H${2 * PATCH}`,
      5,
      '#5C7FA8',
      'opacity=".13"',
    ),
  ].join(''),
);

const pillow = (x: number, y: number, turn: number, colour: string) =>
  at(
    x,
    y,
    shadowed(
      path(
        'M-150-84C-120-96 120-96 150-84C166-78 160-40 158 0C160 44 166 78 150 86C120 98-120 98-150 86C-166 78-160 44-158 0C-160-40-166-78-150-84z',
        soft(colour),
      ),
    ) +
      line('M-132-64C-100-74 40-76 90-72', 8, '#fff', 'opacity=".6"') +
      line('M-126 30c16-10 26-24 30-44M128 34c-16-8-26-20-32-38', 6, darker(colour, 0.3), 'opacity=".2"'),
    turn,
  );

/** A leaflet with the forbidden items. Its arrow shows where to throw them. */
const leaflet = put(
  0,
  0,
  shadowed(rect(-112, -74, 224, 148, 12, down('#FFFFFF', '#FFF3E0')), 'lift') +
    rect(-112, -74, 224, 40, 12, '#D9463A') +
    rect(-112, -48, 224, 14, 0, '#D9463A') +
    words('违禁品不能带', 0, -44, 27, '#fff') +
    ['bomb', 'kitchen-knife', 'firecracker']
      .map((name, i) => {
        const x = -70 + i * 70;
        return `${iconBody(name, x, -4, 38)}${oval(x, -4, 27, 27, 'none', 'stroke="#E8503F" stroke-width="5"')}${line(`M${x - 19}-23l38 38`, 5, '#E8503F')}`;
      })
      .join('') +
    words('往外扔！', 22, 62, 25, COLOURS.ink) +
    line('M-34 53H-88M-74 41L-88 53L-74 65', 7, '#E8503F'),
  4,
);

// ---- the suitcase

const inner = (w: number, h: number, colour: string) =>
  cut(
    boxPath(-w / 2, -h / 2, w, h, 30),
    put(
      -w / 2,
      -h / 2,
      rect(0, 0, w, h, 0, down(lighter(colour, 0.6), lighter(colour, 0.4))) +
        repeated(
          w,
          h,
          [56, 56],
          `${put(14, 16, heart('#fff', 'opacity=".75"'), 0, 0.34)}${put(42, 44, heart('#fff', 'opacity=".75"'), 0, 0.34)}`,
        ) +
        rect(0, 0, w, 40, 0, down('#7A452655', '#7A452600')) +
        rect(0, 0, 26, h, 0, '#7A4526', 'opacity=".08"'),
    ),
  );

const shell = (w: number, h: number) =>
  rect(-w / 2, -h / 2, w, h, 54, soft(CASE)) +
  rect(
    -w / 2 + 9,
    -h / 2 + 9,
    w - 18,
    h - 18,
    47,
    'none',
    `stroke="${darker(CASE, 0.3)}" stroke-width="4" stroke-dasharray="9 7" opacity=".6"`,
  ) +
  gleam(-w / 2 + 46, -h / 2 + 5, w - 92, 6, 0.5);

const lower = at(
  SHELL.x,
  SHELL.y,
  shadowed(shell(SHELL.width, SHELL.height)) + inner(LINING.width, LINING.height, COLOURS.honey),
);

const strap = (x: number) =>
  rect(x - 13, 16, 26, LID.height - 32, 4, soft(lighter(CASE, 0.25))) +
  line(
    `M${x - 7} 20V${LID.height - 20}M${x + 7} 20V${LID.height - 20}`,
    2,
    '#fff',
    'stroke-dasharray="6 6" opacity=".7"',
  );

const net = put(-104, -28, repeated(208, 66, [18, 18], line('M0 0L18 18M18 0L0 18', 2, '#C98A62', 'opacity=".5"')));

const lid = svg(
  LID.width,
  LID.height,
  [
    put(
      LID.width / 2,
      LID.height / 2,
      shell(LID.width, LID.height) + inner(LID.width - 56, LID.height - 34, COLOURS.honey),
    ),
    strap(250),
    strap(400),
    // A net for flat items, with a postcard in it.
    put(
      540,
      66,
      put(
        -8,
        -24,
        rect(-62, -30, 124, 66, 6, '#FFFDF6') +
          rect(-54, -22, 108, 50, 4, down('#9ADFFA', '#FFE9B8')) +
          iconBody('beach-with-umbrella', 0, 0, 46),
        -5,
      ) +
        cut(boxPath(-104, -18, 208, 56, 14), rect(-104, -18, 208, 56, 0, '#fff', 'opacity=".4"') + net) +
        rect(-108, -26, 216, 12, 6, soft(lighter(CASE, 0.25))),
    ),
  ].join(''),
  { density: 1 },
);

/** The lid from outside, with stickers from other journeys. */
const cover = (() => {
  const { width: w, height: h } = SHELL;
  const sticker = (x: number, y: number, turn: number, body: string) => put(x, y, body, turn);
  const ribs = Array.from({ length: 6 }, (_, i) => {
    const x = 70 + i * 106;
    return (
      rect(x, 26, 20, h - 52, 10, down(lighter(CASE, 0.16), darker(CASE, 0.22)), 'opacity=".8"') +
      rect(x + 3, 34, 5, h - 68, 2.5, '#fff', 'opacity=".3"')
    );
  });
  return svg(
    w,
    h,
    [
      put(w / 2, h / 2, rect(-w / 2, -h / 2, w, h, 54, soft(CASE))),
      ...ribs,
      gleam(46, 6, w - 92, 8, 0.5),
      rect(0, h - 66, w, 12, 6, darker(CASE, 0.4), 'opacity=".5"'),
      line(`M8 ${h - 60}H${w - 8}`, 5, '#FFE0A0', 'stroke-dasharray="5 5"'),
      // The handle and the locks.
      line(`M${w / 2 - 62} ${h - 30}v-8q0-10 12-10h100q12 0 12 10v8`, 15, darker(CASE, 0.55)),
      ...[130, w - 130].map((x) => rect(x - 26, h - 78, 52, 40, 9, GOLD) + rect(x - 9, h - 62, 18, 12, 5, '#9C6A24')),
      sticker(
        w / 2,
        150,
        -6,
        shadowed(oval(0, 0, 96, 96, '#FFF8EE') + oval(0, 0, 84, 84, soft(COLOURS.sky)), 'lift') +
          put(0, 4, put(-210, -163, catHead({ mood: 'happy' })), 0, 0.5),
      ),
      sticker(
        150,
        120,
        12,
        shadowed(rect(-70, -36, 140, 72, 14, '#FFF8EE'), 'lift') +
          rect(-62, -28, 124, 56, 9, soft(COLOURS.mint)) +
          words('喵游世界', 0, 11, 30, '#fff'),
      ),
      sticker(
        w - 140,
        236,
        -10,
        shadowed(rect(-52, -52, 104, 104, 20, '#FFF8EE'), 'lift') + iconBody('airplane', 0, 0, 82),
      ),
      sticker(190, 252, -14, iconBody('palm-tree', 0, 0, 92)),
      sticker(w - 150, 104, 8, iconBody('fish-cake-with-swirl', 0, 0, 78)),
    ].join(''),
    { shadow: 'rest', density: 1.2 },
  );
})();

// ---- the items to pack

const shirt = svg(
  136,
  148,
  cut(
    'M14 8C40 0 96 0 122 8C134 12 136 24 136 40V130C136 142 130 148 118 148H18C6 148 0 142 0 130V40C0 24 2 12 14 8z',
    rect(0, 0, 136, 148, 0, soft(COLOURS.mint)) +
      scatter(13, 130, 150, (x, y, i) =>
        put(
          x,
          y,
          [0, 72, 144, 216, 288]
            .map((turn) => put(0, 0, oval(0, -8, 6, 8, i % 2 ? '#FFF8EE' : '#FFD978'), turn))
            .join('') + oval(0, 0, 4, 4, COLOURS.coral),
          i * 30,
        ),
      ) +
      line('M68 40V148', 3, darker(COLOURS.mint, 0.5), 'opacity=".4"') +
      rect(0, 118, 136, 30, 0, down('#2F6E5500', '#2F6E5533')),
  ) +
    path('M40 3L68 42L96 3C86 0 50 0 40 3z', darker(COLOURS.mint, 0.45)) +
    path('M40 2L24 14L50 46L68 38zM96 2l16 12L86 46L68 38z', soft(lighter(COLOURS.mint, 0.45))) +
    [66, 92, 118].map((y) => oval(68, y, 4.5, 4.5, '#FFF8EE')).join(''),
  lift,
);

const jeans = svg(
  116,
  146,
  rect(0, 0, 116, 146, 14, soft('#6C9BD2')) +
    rect(0, 0, 116, 22, 11, soft('#5A87BE')) +
    line('M6 26H110M58 26V146', 2.5, '#FFD99A', 'stroke-dasharray="6 5"') +
    path('M68 42h38v34l-19 12-19-12z', '#5A87BE') +
    line('M71 45h32v29l-16 10-16-10z', 2.5, '#FFD99A', 'stroke-dasharray="6 5"') +
    put(87, 61, heart('#FFD99A'), 0, 0.36) +
    oval(58, 11, 6, 6, round('#FFC457')) +
    line('M12 40V130', 5, '#fff', 'opacity=".35"') +
    rect(0, 118, 116, 28, 14, down('#27466E00', '#27466E44')),
  lift,
);

const sandals = svg(
  126,
  116,
  [34, 92]
    .map((x, i) =>
      put(
        x,
        58,
        path(
          'M0-56C22-56 30-38 26-12C24 6 30 18 26 36C22 54-22 54-26 36C-30 18-24 6-26-12C-30-38-22-56 0-56z',
          soft(COLOURS.honey),
        ) +
          path(
            'M0-49C17-49 24-35 20-11C18 6 24 18 20 33C16 46-16 46-20 33C-24 18-18 6-20-11C-24-35-17-49 0-49z',
            lighter(COLOURS.honey, 0.5),
          ) +
          line('M-21 6C-16-14-6-24 0-32C6-24 16-14 21 6', 9, CASE) +
          put(0, -32, paw(CASE), 0, 0.36),
        i ? -5 : 5,
      ),
    )
    .join(''),
  lift,
);

const passport = svg(
  84,
  112,
  rect(5, 4, 79, 108, 9, '#FFFDF6') +
    rect(0, 0, 79, 110, 9, soft('#6B79C9')) +
    rect(0, 0, 12, 110, 6, '#4A5796', 'opacity=".5"') +
    put(45, 46, oval(0, 0, 24, 24, 'none', 'stroke="#FFE08A" stroke-width="3"') + paw('#FFE08A'), 0, 0.94) +
    words('护照', 45, 96, 22, '#FFE08A') +
    gleam(16, 5, 54, 4, 0.5),
  lift,
);

const WASH = COLOURS.rose;
const washbag = svg(
  156,
  116,
  line('M52 22C52-4 104-4 104 22', 11, darker(WASH, 0.3)) +
    rect(0, 16, 156, 100, 26, soft(WASH)) +
    repeatedDots(156, 100) +
    rect(8, 44, 140, 9, 4.5, darker(WASH, 0.35)) +
    line('M12 48.500H144', 4, '#FFE0A0', 'stroke-dasharray="4 4"') +
    rect(122, 42, 12, 30, 5, GOLD) +
    gleam(22, 21, 112, 6, 0.6) +
    put(64, 84, heart('#FFF8EE'), 0, 0.9),
  lift,
);

function repeatedDots(w: number, h: number) {
  return cut(
    boxPath(0, 16, w, h, 26),
    put(
      0,
      16,
      scatter(16, w, h, (x, y) => oval(x, y, 4.5, 4.5, '#fff', 'opacity=".45"')),
    ),
  );
}

const washbagOpen = (() => {
  const { width: w, height: h } = WASHBAG;
  const side = { x: 62, width: 100, height: POUCH.height };
  const field = (x: number, width: number, height: number, fill: string) =>
    put(
      w / 2 + x,
      h / 2,
      rect(0, -height / 2, width, height, 20, fill) +
        rect(0, -height / 2, width, 24, 12, down('#8A3A5055', '#8A3A5000')),
    );
  return svg(
    w,
    h,
    [
      rect(0, 0, w, h, 34, soft(WASH)),
      rect(7, 7, w - 14, h - 14, 28, 'none', 'stroke="#fff" stroke-width="3" stroke-dasharray="8 7" opacity=".7"'),
      field(POUCH.x - POUCH.width / 2, POUCH.width, POUCH.height, down('#C7E9F6', '#E6F6FC')),
      field(side.x, side.width, side.height, down(lighter(WASH, 0.5), lighter(WASH, 0.7))),
    ].join(''),
    lift,
  );
})();

/** The clear plastic front of the pouch in the washbag. */
const film = svg(
  POUCH.width,
  POUCH.height,
  rect(0, 0, POUCH.width, POUCH.height, 20, '#DDF4FC', 'opacity=".3"') +
    path(
      `M16 ${POUCH.height - 10}L86 8h34L50 ${POUCH.height - 10}zM72 ${POUCH.height - 10}L142 8h10L82 ${POUCH.height - 10}z`,
      '#fff',
      'opacity=".4"',
    ) +
    rect(3, 3, POUCH.width - 6, POUCH.height - 6, 18, 'none', 'stroke="#fff" stroke-width="4" opacity=".8"'),
  { density: 1 },
);

const zipHeight = ZIP.top - ZIP.bottom;
const teeth = (shut: boolean) =>
  svg(
    22,
    zipHeight,
    shut
      ? rect(2, 0, 18, zipHeight, 5, darker(WASH, 0.3)) +
          line(`M11 4V${zipHeight - 4}`, 12, '#FFE0A0', 'stroke-dasharray="0.100 9"')
            .replace('stroke-linecap="round"', 'stroke-linecap="butt"')
            .replace('0.100 9', '5 4')
      : rect(0, 0, 22, zipHeight, 8, '#8A3A50', 'opacity=".55"') +
          line(`M3 4V${zipHeight - 4}M19 4V${zipHeight - 4}`, 4, '#FFE0A0', 'stroke-dasharray="5 5"'),
  );

const LEATHER = '#B4734A';
const wallet = svg(
  128,
  92,
  put(0, 0, filled('leather', 128, 92, { colour: LEATHER })) +
    line('M9 10H119V82H9z', 2.5, '#FFD9A3', 'stroke-dasharray="7 6" opacity=".8"') +
    rect(92, 32, 36, 28, 9, soft(darker(LEATHER, 0.2))) +
    oval(106, 46, 7, 7, round('#FFC457')) +
    put(46, 46, paw('#FFD9A3', 'opacity=".8"'), 0, 0.7),
  lift,
);
const walletOpen = svg(
  WALLET.width,
  WALLET.height,
  put(0, 0, filled('leather', WALLET.width, WALLET.height, { colour: LEATHER })) +
    line(`M9 10H${WALLET.width - 9}V${WALLET.height - 10}H9z`, 2.5, '#FFD9A3', 'stroke-dasharray="7 6" opacity=".8"') +
    [18, WALLET.width / 2 + 6].map((x) => rect(x, 22, 102, WALLET.height - 44, 9, '#7A4526', 'opacity=".5"')).join('') +
    rect(WALLET.width / 2 - 3, 4, 6, WALLET.height - 8, 3, '#7A4526', 'opacity=".35"'),
  lift,
);

const card = (body: string) => svg(92, 64, body + gleam(8, 4, 76, 4, 0.6), lift);
const cards = {
  银行卡: card(
    rect(0, 0, 92, 64, 9, soft('#7F8FE0')) +
      rect(10, 22, 20, 16, 4, GOLD) +
      put(68, 26, paw('#fff', 'opacity=".9"'), 0, 0.6) +
      line('M11 52h16M33 52h16M55 52h16', 4.5, '#fff', 'opacity=".8"'),
  ),
  车票: card(
    cut(
      'M9 0H83a9 9 0 0 1 9 9V24a8 8 0 0 0 0 16V55a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V40a8 8 0 0 0 0-16V9a9 9 0 0 1 9-9z',
      rect(0, 0, 92, 64, 0, down('#FFF3C9', '#FFD978')) + rect(0, 0, 92, 18, 0, COLOURS.coral),
    ) +
      iconBody('high-speed-train', 30, 40, 34) +
      line('M54 33h24M54 45h16', 5, COLOURS.cocoa, 'opacity=".7"'),
  ),
};

/** Returns a smaller version of a drawing, so that it fits into the washbag. */
const small = (tool: Art, size: number): Art => {
  if (tool.kind !== 'svg') throw new Error('small() only works with SVG drawings');
  const [w, h] = [Math.round(tool.width * size), Math.round(tool.height * size)];
  return svg(w, h, inside(tool, w / 2, h / 2, size), lift);
};

const washing = {
  口红: small(lipstick(), 0.74),
  洗面奶: small(tube(COLOURS.lilac), 0.66),
  粉扑: small(puff(COLOURS.apricot), 0.78),
  梳子: small(comb(COLOURS.blue), 0.7),
  牙刷: small(toothbrush(COLOURS.leaf), 0.7),
};

const luggage = {
  花衬衫: shirt,
  牛仔裤: jeans,
  相机: icon('camera-with-flash', 116, lift),
  凉鞋: sandals,
  小熊: icon('teddy-bear', 118, lift),
  护照: passport,
  洗漱包: washbag,
  钱包: wallet,
};

const tail = svg(
  170,
  110,
  line('M6 34C60 20 96 34 112 62C122 80 142 84 152 66', 36, soft('#F9A94F').replace('url', 'url')) +
    line('M146 74C150 72 152 68 153 62', 34, '#FFF3E2') +
    line('M50 14l4 34M84 22l-6 34M112 44l-24 22', 9, '#E07F28', 'opacity=".8"'),
  lift,
);

export default art({
  room: fromAbove(
    'plush',
    { light: 'morning', colour: '#B9DDF6' },
    quilt,
    pillow(-470, 356, -5, '#FFF3E2'),
    pillow(476, 352, 6, '#FFD3DB'),
    at(-516, 150, leaflet),
    lower,
  ),
  ...lit('morning', { ...luggage, ...washing, ...cards }),
  ...targets({ ...luggage, ...washing, ...cards }),
  箱盖: lid,
  箱面: cover,
  猫身: svg(280, 280, put(140, 140, curledBody())),
  猫头: svg(280, 280, put(140, 140, curledHead())),
  尾巴: tail,
  洗漱包开: washbagOpen,
  薄膜: film,
  拉链: teeth(false),
  拉链合: teeth(true),
  拉链头: svg(
    34,
    50,
    rect(4, 0, 26, 22, 7, GOLD) +
      rect(10, 16, 14, 34, 7, GOLD) +
      oval(17, 41, 4, 4, '#9C6A24') +
      gleam(9, 3, 16, 4, 0.8),
    lift,
  ),
  钱包开: walletOpen,
  炸弹: icon('bomb', 98, lift),
  菜刀: icon('kitchen-knife', 108, lift),
  鞭炮: icon('firecracker', 104, lift),
});
