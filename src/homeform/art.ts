// The home screen: the cat's living room, the signs that lead to the levels, and the curtain.

import { type Art, art, icon, iconBody, svg } from '../../tools/art/define.ts';
import { at, frameAt, room, rugAt, shaded, shelfAt, thing, windowAt } from '../art/rooms.ts';

const text = (words: string, x: number, y: number, size: number, fill = '#7A4526', more = '') =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle" ${more}>${words}</text>`;

/** White below, colour above: the letters of titles. */
const titleText = (words: string, x: number, y: number, size: number, fill = '#FF6B5C') =>
  text(words, x, y, size, fill, `stroke="#fff" stroke-width="${size * 0.2}" stroke-linejoin="round"`) +
  text(words, x, y, size, fill);

const sofa = at(
  -560,
  -96,
  `<g filter="url(#rest)">
    ${shaded('#B5EBD6', '#7FCDB2', (fill) => `<rect x="-210" y="-150" width="420" height="200" rx="60" fill="${fill}"/>`)}
    ${shaded('#9BE3C8', '#63BE9E', (fill) => `<rect x="-240" y="-70" width="80" height="140" rx="38" fill="${fill}"/><rect x="160" y="-70" width="80" height="140" rx="38" fill="${fill}"/>`)}
    ${shaded('#C6F3E2', '#8FD8BF', (fill) => `<rect x="-170" y="-40" width="340" height="84" rx="30" fill="${fill}"/>`)}
  </g><path d="M0-34v72" stroke="#63BE9E" stroke-width="6" stroke-linecap="round" opacity=".5"/>
  <g transform="translate(-95 -58) rotate(-10)"><rect x="-46" y="-40" width="92" height="80" rx="24" fill="#FFD978"/><path d="M-12-8c-8-8 4-18 12-8 8-10 20 0 12 8l-12 14z" fill="#FF6B5C"/></g>`,
);

const CATEGORY_ICONS = ['', 'bubbles', 'card-file-box', 'puzzle-piece', 'hammer-and-wrench', 'crown'];
const CATEGORY_NAMES = ['', '解压', '收纳', '烧脑', '手作', 'VIP'];
const CATEGORY_TONES = [
  [],
  ['#BDEBFF', '#7FCBF0', '#4FA6D4'],
  ['#FFE08A', '#FFB840', '#D98A1E'],
  ['#E5CCFF', '#B794EC', '#8D66CC'],
  ['#B5F0D6', '#66CFA6', '#2F9C77'],
  ['#FFB3A6', '#FF7A6B', '#D8483B'],
];

/** A wide button with its own picture. */
const category = (type: number): Art => {
  const [light, deep, edge] = CATEGORY_TONES[type]! as [string, string, string];
  return svg(
    200,
    100,
    `<rect y="8" width="200" height="92" rx="34" fill="${edge}"/>${shaded(light, deep, (fill) => `<rect width="200" height="92" rx="34" fill="${fill}"/>`)}<rect x="10" y="7" width="180" height="26" rx="13" fill="#fff" opacity=".35"/>${iconBody(CATEGORY_ICONS[type]!, 46, 46, 64, 6)}${text(CATEGORY_NAMES[type]!, 130, 62, 44, '#fff', 'stroke="#7A4526" stroke-opacity=".35" stroke-width="3" paint-order="stroke"')}`,
    { shadow: 'lift' },
  );
};

/** The card of a category, as it hangs in the picker. */
const SCENES = [
  '',
  iconBody('bubbles', 60, 60, 90) + iconBody('sponge', 150, 90, 84, 12) + iconBody('soap', 90, 140, 76, -8),
  iconBody('package', 100, 104, 130) + iconBody('teddy-bear', 66, 60, 76, 8) + iconBody('books', 150, 60, 70, -8),
  iconBody('puzzle-piece', 74, 84, 100, 10) +
    iconBody('light-bulb', 150, 66, 84, -10) +
    iconBody('nesting-dolls', 138, 146, 76),
  iconBody('toolbox', 100, 118, 120) + iconBody('hammer', 60, 60, 76, 20) + iconBody('paintbrush', 150, 56, 76, -16),
  iconBody('crown', 100, 66, 110) + iconBody('gem-stone', 64, 146, 70, 10) + iconBody('glowing-star', 142, 142, 74, -8),
];

const logo = (type: number): Art => {
  const [light, deep] = CATEGORY_TONES[type]! as [string, string, string];
  return svg(
    200,
    200,
    `${shaded(light, deep, (fill) => `<rect width="200" height="200" rx="30" fill="${fill}"/>`)}<circle cx="100" cy="104" r="84" fill="#fff" opacity=".3"/>${SCENES[type]}`,
    { density: 1.3 },
  );
};

const name = (type: number): Art =>
  svg(160, 60, titleText(CATEGORY_NAMES[type]!, 80, 46, 48, CATEGORY_TONES[type]![2]));

const talk = (...lines: string[]): Art => {
  const width = Math.max(...lines.map((line) => line.length)) * 34 + 60;
  const height = lines.length * 42 + 34;
  return svg(
    width,
    height + 24,
    `<path d="M34 0h${width - 68}a34 34 0 0 1 34 34v${height - 68}a34 34 0 0 1-34 34H84l-40 26 8-26H34a34 34 0 0 1-34-34V34A34 34 0 0 1 34 0z" fill="#fff"/>${lines.map((line, i) => text(line, width / 2, 48 + i * 42, 32)).join('')}`,
    { shadow: 'lift' },
  );
};

const disc = (more: string): Art =>
  svg(
    86,
    86,
    `<circle cx="43" cy="46" r="40" fill="#4A2A18"/><circle cx="43" cy="43" r="40" fill="#7A4526"/><g fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="3"><circle cx="43" cy="43" r="33"/><circle cx="43" cy="43" r="26"/></g><path d="M43 43L12 26a36 36 0 0 1 16-15z" fill="#fff" opacity=".25"/><circle cx="43" cy="43" r="17" fill="url(#coral)"/>${more}`,
    { shadow: 'lift' },
  );

const wave = (y: number, fill: string) =>
  `<path d="M0 ${y}c76-40 152 40 229 0s152-40 229 0 152 40 229 0 152-40 229 0 152 40 229 0 152-40 229 0 152 40 229 0 152-40 227 0v${1000}H0z" fill="${fill}"/>`;

const pawPrints = Array.from({ length: 28 }, (_, i) => {
  const x = 90 + (i % 7) * 270 + (Math.floor(i / 7) % 2) * 130;
  const y = 190 + Math.floor(i / 7) * 160;
  return `<g transform="translate(${x} ${y}) rotate(${(i % 3) * 16 - 16}) scale(1.300)" fill="#fff" opacity=".28"><ellipse cx="30" cy="38" rx="17" ry="14"/><ellipse cx="9" cy="24" rx="7" ry="9"/><ellipse cx="23" cy="11" rx="7" ry="10"/><ellipse cx="39" cy="11" rx="7" ry="10"/><ellipse cx="52" cy="24" rx="7" ry="9"/></g>`;
}).join('');

export default art({
  room: room(
    { wall: ['#FFF3DE', '#FFDDB4'], pattern: 'paws', ink: ['#FFFFFF', 0.5], horizon: -120 },
    windowAt(-420, 130),
    shelfAt(560, 60, 300),
    thing('potted-plant', 470, 108, 92),
    thing('books', 560, 102, 84),
    thing('framed-picture', 650, 104, 84),
    frameAt(-120, 190, 120, 90, iconBody('fish', 0, 0, 80, 10)),
    sofa,
    rugAt(-150, -212, 760, 150, ['#FFB8AA', '#FFD3C8', '#FFB8AA']),
    thing('yarn', 120, -190, 70, 8),
    thing('mouse', -420, -250, 74),
  ),
  lamp: svg(
    200,
    400,
    `<path d="M97 0h6v290h-6z" fill="#A9592C"/><g filter="url(#lift)">${shaded('#FFD978', '#FFA52E', (fill) => `<path d="M64 290h72c26 12 44 40 50 74H14c6-34 24-62 50-74z" fill="${fill}"/>`)}</g><path d="M62 306c-14 12-22 26-26 42" stroke="#fff" stroke-width="9" stroke-linecap="round" fill="none" opacity=".55"/><ellipse cx="100" cy="364" rx="86" ry="12" fill="#D98A1E"/><circle cx="100" cy="370" r="20" fill="#FFF6C8"/>`,
  ),
  glow: svg(
    560,
    520,
    `<defs><radialGradient id="light" cx=".5" cy="0" r="1"><stop stop-color="#FFE9A0" stop-opacity=".65"/><stop offset="1" stop-color="#FFE9A0" stop-opacity="0"/></radialGradient></defs><path d="M190 0h180l190 520H0z" fill="url(#light)"/>`,
    { density: 0.5 },
  ),
  play: svg(
    360,
    150,
    `<rect y="12" width="360" height="138" rx="66" fill="#D8483B"/><rect width="360" height="138" rx="66" fill="url(#coral)"/><rect x="22" y="10" width="316" height="42" rx="21" fill="#fff" opacity=".33"/><path d="M58 44l42 25-42 25z" fill="#fff" stroke="#fff" stroke-width="14" stroke-linejoin="round"/>${text('开始游戏', 224, 88, 54, '#fff', 'stroke="#B8392E" stroke-opacity=".5" stroke-width="4" paint-order="stroke"')}`,
    { shadow: 'rest' },
  ),
  logo: svg(420, 170, `${titleText('Tidora', 210, 100, 108)}${titleText('小猫爱整理', 210, 156, 40, '#D98A1E')}`, {
    shadow: 'lift',
  }),
  'cat-house': svg(
    92,
    88,
    `<path d="M10 40h72v36c0 8-4 12-12 12H22c-8 0-12-4-12-12z" fill="url(#cream)"/><path d="M46 0L2 36c-6 6-2 14 6 14h76c8 0 12-8 6-14z" fill="url(#coral)"/><path d="M32 88V66a14 14 0 0 1 28 0v22z" fill="#8A4A24"/><path d="M39 34c-4-5 2-10 7-5 5-5 11 0 7 5l-7 8z" fill="#fff"/>`,
    { shadow: 'lift' },
  ),
  'texture/ui/开': disc(
    '<path d="M39 50V35l11-3v15" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/><circle cx="36" cy="50" r="4" fill="#fff"/><circle cx="47" cy="47" r="4" fill="#fff"/>',
  ),
  'texture/ui/关': disc('<path d="M20 20l46 46" stroke="#fff" stroke-width="9" stroke-linecap="round"/>'),
  'texture/ui/catDialog1': talk('今天也要', '收拾得漂漂亮亮喵~'),
  'texture/ui/catDialog2': talk('我才没有', '把毛线球藏起来！'),
  'texture/ui/catDialog3': talk('摸摸头，', '再开始玩嘛~'),
  'texture/ui/catDialog4': talk('小鱼干…', '不是我吃的喵'),
  'category/1': category(1),
  'category/2': category(2),
  'category/3': category(3),
  'category/4': category(4),
  'texture/modelSelect/imgLogo1': logo(1),
  'texture/modelSelect/imgLogo2': logo(2),
  'texture/modelSelect/imgLogo3': logo(3),
  'texture/modelSelect/imgLogo4': logo(4),
  'texture/modelSelect/imgLogo5': logo(5),
  'texture/modelSelect/imgName1': name(1),
  'texture/modelSelect/imgName2': name(2),
  'texture/modelSelect/imgName3': name(3),
  'texture/modelSelect/imgName4': name(4),
  'texture/modelSelect/imgName5': name(5),
  /** Hangs from a clip on the rope. */
  card: svg(
    232,
    300,
    '<rect width="232" height="300" rx="26" fill="#fff"/><rect x="6" y="6" width="220" height="288" rx="22" fill="#FFF6E6"/>',
    { shadow: 'rest' },
  ),
  clip: svg(
    34,
    64,
    '<rect x="4" width="26" height="60" rx="8" fill="url(#wood)"/><rect x="4" y="26" width="26" height="8" fill="#A9592C" opacity=".5"/>',
    { shadow: 'lift' },
  ),
  slot: svg(
    180,
    210,
    '<rect width="180" height="210" rx="28" fill="#E5A365"/><rect x="6" y="6" width="168" height="194" rx="24" fill="#FFF6E6"/>',
    { shadow: 'lift', slice: [40, 40, 40, 40] },
  ),
  mark: svg(60, 14, '<rect width="60" height="14" rx="7" fill="#6B3F2A" opacity=".25"/>'),
  'mark-lit': svg(60, 14, '<rect width="60" height="14" rx="7" fill="url(#honey)"/>'),
  'slide-bar': svg(60, 24, '<rect width="60" height="24" rx="12" fill="#E2B48A"/>', { slice: [12, 11, 12, 11] }),
  'slide-full': svg(60, 24, '<rect width="60" height="24" rx="12" fill="url(#honey)"/>', { slice: [12, 11, 12, 11] }),
  'slide-knob': svg(
    58,
    60,
    `<circle cx="29" cy="32" r="27" fill="#D98A52"/><circle cx="29" cy="28" r="27" fill="url(#paper)"/>${iconBody('paw-prints', 29, 28, 30)}`,
    { shadow: 'lift' },
  ),
  note: icon('musical-notes', 54),
  speaker: icon('speaker-high-volume', 54),

  'curtain/panel': svg(
    1830,
    900,
    `${wave(60, '#FFD978')}${wave(96, '#FFB03B')}<rect y="130" width="1830" height="770" fill="#FFB03B"/>${pawPrints}${wave(860, '#FFD978')}`,
    { density: 0.7 },
  ),
  'curtain/strip': svg(
    160,
    400,
    `<rect width="160" height="400" fill="#FF9C8A"/><rect width="26" height="400" fill="#fff" opacity=".18"/><rect x="134" width="26" height="400" fill="#6B3F2A" opacity=".1"/>`,
    { density: 0.7 },
  ),
});
