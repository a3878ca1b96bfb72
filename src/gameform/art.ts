// Pictures of the game screen, its windows and the effects that levels share.

import { art, icon, iconBody, svg } from '../art/define.ts';
import { pointer } from '../art/kit.ts';
import { shaded } from '../art/rooms.ts';
import { effectPictures } from './effects.art.ts';
import { quizPictures } from './quiz.art.ts';

const text = (words: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle" stroke="#fff" stroke-width="${size * 0.18}" stroke-linejoin="round" paint-order="stroke">${words}</text>`;

const socket = `${shaded('#FFFFFF', '#E9DCCB', (fill) => `<rect width="110" height="110" rx="26" fill="${fill}"/>`)}<rect x="14" y="14" width="82" height="82" rx="20" fill="#F6E6D2"/><rect x="34" y="38" width="10" height="28" rx="5" fill="#5C3019"/><rect x="66" y="38" width="10" height="28" rx="5" fill="#5C3019"/>`;

export default art({
  'texture/addTimeWindow/+60秒': svg(
    260,
    90,
    `${iconBody('alarm-clock', 46, 44, 84, 8)}${text('+60秒', 164, 64, 56, '#FF6B5C')}`,
  ),
  'texture/addTimeWindow/增加时间': svg(220, 60, text('增加时间', 110, 46, 48, '#FF6B5C')),
  heart: icon('heart-with-ribbon', 100),
  'clock-large': icon('alarm-clock', 100),
  film: icon('clapper-board', 100),
  pointer: pointer(),
  'emo/cross': svg(
    80,
    80,
    '<path d="M16 16l48 48M64 16L16 64" stroke="#fff" stroke-width="30" stroke-linecap="round"/><path d="M16 16l48 48M64 16L16 64" stroke="#FF6B5C" stroke-width="17" stroke-linecap="round"/>',
  ),

  'texture/common/插头': svg(
    56,
    92,
    `<rect x="12" width="8" height="26" rx="3" fill="#B9C4CF"/><rect x="36" width="8" height="26" rx="3" fill="#B9C4CF"/>${shaded('#6E7A88', '#495563', (fill) => `<path d="M2 24h52v30c0 16-12 24-26 24S2 70 2 54z" fill="${fill}"/>`)}<rect x="22" y="74" width="12" height="18" rx="5" fill="#3A4450"/><path d="M10 34v18" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".4"/>`,
    { shadow: 'lift' },
  ),
  'texture/common/插头绑定': svg(
    56,
    92,
    `${shaded('#7E8B9A', '#55626F', (fill) => `<path d="M2 14h52v40c0 16-12 24-26 24S2 70 2 54z" fill="${fill}"/>`)}<rect x="22" y="74" width="12" height="18" rx="5" fill="#3A4450"/><path d="M10 26v26" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".4"/>`,
    { shadow: 'lift' },
  ),
  'texture/common/插座': svg(110, 110, socket, { shadow: 'rest' }),
  'texture/common/线': svg(
    60,
    12,
    '<rect width="60" height="12" rx="6" fill="#3A4450"/><rect y="2" width="60" height="3" rx="1.500" fill="#fff" opacity=".25"/>',
    { slice: [8, 5, 8, 5] },
  ),

  ...effectPictures,
  ...quizPictures,
});
