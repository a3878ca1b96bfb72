// Pictures of the windows of the home screen. They are loaded after the home screen is shown.

import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import { barFill, barGroove, halo, knob, saying, titled } from '../../art/kit.ts';
import { COLOURS, down, gleam, line, oval, path, paw, put, rect, soft } from '../../art/paint.ts';
import { CATEGORIES, type Category } from '../categories.art.ts';

const SCENES: Record<Category, string> = {
  1: iconBody('bubbles', 60, 60, 86) + iconBody('sponge', 134, 84, 80, 12) + iconBody('soap', 80, 136, 74, -8),
  2: iconBody('package', 93, 112, 124) + iconBody('teddy-bear', 62, 58, 74, 8) + iconBody('books', 134, 58, 68, -8),
  3:
    iconBody('puzzle-piece', 66, 82, 96, 10) +
    iconBody('light-bulb', 136, 62, 78, -10) +
    iconBody('nesting-dolls', 126, 138, 72),
  4: iconBody('toolbox', 93, 122, 116) + iconBody('hammer', 56, 58, 74, 20) + iconBody('paintbrush', 134, 54, 72, -16),
  5:
    iconBody('crown', 93, 66, 106) +
    iconBody('gem-stone', 60, 138, 66, 10) +
    iconBody('glowing-star', 130, 134, 70, -8),
};

const logo = (type: Category): Art =>
  svg(
    186,
    186,
    rect(0, 0, 186, 186, 26, soft(CATEGORIES[type].wall)) +
      oval(93, 98, 78, 78, '#fff', 'opacity=".35"') +
      SCENES[type],
  );

const name = (type: Category) => titled(CATEGORIES[type].name, 50, CATEGORIES[type].ink);

/** A rope that sags slightly. It spans windows up to 2.4 times as wide as high. */
const ROPE = 'M0 8Q900 64 1800 8';

export default art({
  'texture/ui/catDialog1': saying('今天也要', '漂漂亮亮喵~'),
  'texture/ui/catDialog2': saying('我才没有', '藏毛线球！'),
  'texture/ui/catDialog3': saying('摸摸头，', '再开始玩嘛~'),
  'texture/ui/catDialog4': saying('小鱼干……', '不是我吃的喵'),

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
  rope: svg(1800, 44, line(ROPE, 9, '#A9592C') + line(ROPE, 3, '#E5A365', 'stroke-dasharray="10 14"'), {
    density: 1,
    shadow: 'lift',
  }),
  /** A card that hangs from a clip on the rope. */
  card: svg(214, 280, rect(0, 0, 214, 280, 30, '#FFDDB4') + rect(0, 0, 214, 275, 30, '#FFFBF3'), { shadow: 'rest' }),
  clip: svg(
    34,
    66,
    rect(4, 2, 26, 62, 9, '#A9592C') +
      rect(4, 0, 26, 60, 9, soft(COLOURS.wood)) +
      rect(4, 25, 26, 7, 0, '#A9592C', 'opacity=".5"') +
      gleam(9, 5, 16, 4, 0.5),
    { shadow: 'lift' },
  ),
  glitter: svg(48, 48, path('M24 0c3 16 8 21 24 24-16 3-21 8-24 24-3-16-8-21-24-24 16-3 21-8 24-24z', '#FFFBE0')),

  slot: svg(220, 290, rect(0, 0, 220, 290, 34, '#D98A52') + rect(0, 0, 220, 283, 34, '#FFFBF3'), { shadow: 'lift' }),
  'slot/empty': svg(
    220,
    290,
    rect(0, 0, 220, 290, 34, '#FFF6E6', 'opacity=".6"') +
      rect(
        7,
        7,
        206,
        276,
        28,
        'none',
        'stroke="#E5A365" stroke-width="5" stroke-dasharray="18 15" stroke-linecap="round"',
      ) +
      put(110, 120, paw('#E5A365'), 0, 1.5),
  ),
  mark: svg(60, 56, put(29.5, 28, paw('#6B3F2A', 'opacity=".22"'))),
  'mark-lit': svg(60, 56, put(29.5, 31, paw('#D9821A')) + put(29.5, 28, paw(down('#FFD978', '#FFB03B')))),

  'slide-bar': barGroove(28),
  'slide-full': barFill('honey', 28),
  'slide-knob': knob(66),
  note: icon('musical-notes', 60),
  speaker: icon('speaker-high-volume', 60),

  halo: halo(),
  'offer/power': svg(150, 130, iconBody('red-heart', 75, 66, 120) + iconBody('sparkles', 128, 26, 40)),
  'offer/endless': svg(
    150,
    130,
    iconBody('red-heart', 75, 66, 120) +
      line('M75 62c-8-12-32-14-32 0s24 12 32 0 32-14 32 0-24 12-32 0z', 9, '#fff') +
      iconBody('sparkles', 128, 26, 40),
  ),
  'offer/level': svg(150, 130, iconBody('locked', 62, 66, 116) + iconBody('key', 118, 84, 78, -20), { shadow: 'lift' }),
  'offer/all': svg(
    150,
    130,
    iconBody('unlocked', 74, 66, 116) +
      iconBody('glowing-star', 122, 96, 60, -8) +
      iconBody('glowing-star', 22, 100, 44, 12),
    {
      shadow: 'lift',
    },
  ),
  'offer/desk': svg(
    150,
    150,
    put(
      75,
      75,
      rect(-44, -70, 88, 144, 20, '#4F7FA8') +
        rect(-44, -72, 88, 142, 20, soft(COLOURS.blue)) +
        rect(-36, -62, 72, 122, 12, down('#FFFFFF', '#E6F6FF')) +
        rect(-27, -42, 54, 54, 16, soft(COLOURS.coral)) +
        put(0, -14, paw('#fff'), 0, 0.62) +
        [-27, -7, 13].map((x) => rect(x, 24, 14, 14, 5, '#BFE3F7')).join(''),
      8,
    ),
    { shadow: 'lift' },
  ),
});
