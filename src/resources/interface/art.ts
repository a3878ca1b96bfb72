// The pictures of buttons, panels and symbols that every screen uses.

import { type Art, art, icon, svg } from '../../art/define.ts';
import {
  badge,
  buttonFace,
  closeButton,
  film,
  padlock,
  panelFrame,
  plate,
  ribbon,
  roundButton,
  sign,
  speech,
  star,
} from '../../art/kit.ts';
import { line, paw, put, rect, words } from '../../art/paint.ts';

/** A digit of the countdown, in the game's font. */
const digit = (letter: string, width = 31): Art => svg(width, 52, words(letter, width / 2, 43, 50));

/** A white symbol for buttons. */
const mark = (name: Parameters<typeof sign>[0], size = 1): Art => svg(52, 52, put(26, 26, sign(name, size)));

export default art({
  'digit/0': digit('0'),
  'digit/1': digit('1', 24),
  'digit/2': digit('2'),
  'digit/3': digit('3'),
  'digit/4': digit('4'),
  'digit/5': digit('5'),
  'digit/6': digit('6'),
  'digit/7': digit('7'),
  'digit/8': digit('8'),
  'digit/9': digit('9'),
  'digit/a': digit(':', 18),
  'digit/-': digit('/', 24),
  endless: svg(84, 52, line('M42 26c-9-14-32-17-32 0s23 14 32 0 32-17 32 0-23 14-32 0z', 8, '#7A4526')),

  'button/honey': buttonFace('honey'),
  'button/mint': buttonFace('mint'),
  'button/coral': buttonFace('coral'),
  'button/white': buttonFace('white'),
  'button/sky': buttonFace('sky'),

  panel: panelFrame(),
  ribbon: ribbon(),
  close: closeButton(),
  bubble: speech(),
  toast: svg(100, 76, rect(0, 0, 100, 76, 38, '#7A4526', 'opacity=".9"'), { shadow: 'lift', slice: [40, 30, 40, 30] }),

  video: svg(52, 40, put(26, 21, film())),
  'video-badge': svg(52, 42, `${rect(0, 0, 52, 42, 15, '#fff')}${put(26, 22, film(0.8))}`, { shadow: 'lift' }),
  new: badge('NEW', 78),
  star: star(true),
  'star-slot': star(false),
  lock: padlock(),

  home: icon('house', 50),
  tips: icon('light-bulb', 50),
  next: mark('next', 1.1),
  'arrow-left': mark('back'),
  'arrow-right': mark('next'),
  replay: mark('replay', 1.05),
  settings: icon('gear', 50),
  clock: icon('stopwatch', 56),
  'clock-plate': plate(262, 84),
  'power-plate': plate(252, 78),
  'countdown-plate': plate(124, 48),
  power: icon('red-heart', 52),
  plus: roundButton('mint', 48, sign('plus', 0.72)),
  paw: svg(60, 56, put(29.5, 28, paw('#fff'))),
});
