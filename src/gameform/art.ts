// The pictures of the game screen, its windows and the effects that levels share.

import { art, icon, iconBody, svg } from '../../tools/art/define.ts';
import { shaded } from '../art/rooms.ts';

const text = (words: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle" stroke="#fff" stroke-width="${size * 0.18}" stroke-linejoin="round" paint-order="stroke">${words}</text>`;

const soft = (size: number, body: string) => svg(size, size, body);

const foam = (size: number) =>
  svg(
    size,
    size,
    `<defs><radialGradient id="foam" cx=".35" cy=".3" r=".8"><stop stop-color="#fff"/><stop offset=".7" stop-color="#EEF9FF"/><stop offset="1" stop-color="#C9E9F8"/></radialGradient></defs><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="url(#foam)"/><ellipse cx="${size * 0.34}" cy="${size * 0.28}" rx="${size * 0.12}" ry="${size * 0.07}" fill="#fff" transform="rotate(-30 ${size * 0.34} ${size * 0.28})"/>`,
  );

/** A heap of foam. */
const heap = (...circles: [number, number, number][]) =>
  svg(
    160,
    120,
    `<defs><radialGradient id="foam" cx=".35" cy=".3" r=".8"><stop stop-color="#fff"/><stop offset=".7" stop-color="#F2FAFF"/><stop offset="1" stop-color="#CDEBF9"/></radialGradient></defs>${circles.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#foam)"/>`).join('')}`,
  );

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

  sparkle: soft(40, '<path d="M20 0c2 13 7 18 20 20-13 2-18 7-20 20-2-13-7-18-20-20 13-2 18-7 20-20z" fill="#fff"/>'),
  dot: soft(24, '<circle cx="12" cy="12" r="12" fill="#fff"/>'),
  puff: soft(
    64,
    '<defs><radialGradient id="puff"><stop stop-color="#fff"/><stop offset=".6" stop-color="#fff" stop-opacity=".7"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><circle cx="32" cy="32" r="32" fill="url(#puff)"/>',
  ),
  drop: soft(
    26,
    '<path d="M13 0c8 11 11 14 11 17a11 9 0 0 1-22 0c0-3 3-6 11-17z" fill="#A9E3FF"/><ellipse cx="9" cy="16" rx="2.500" ry="4" fill="#fff" opacity=".8"/>',
  ),
  'star-bit': soft(
    36,
    '<path d="M18 2l5 10 11 2-8 8 2 11-10-5-10 5 2-11-8-8 11-2z" fill="#FFD24D" stroke="#FFD24D" stroke-width="3" stroke-linejoin="round"/>',
  ),
  'heart-bit': soft(36, '<path d="M18 33C2 22 2 6 11 5c5 0 7 4 7 6 0-2 2-6 7-6 9 1 9 17-7 28z" fill="#FF7A8A"/>'),
  ribbon: svg(26, 16, '<rect width="26" height="16" rx="5" fill="#fff"/>'),
  'foam/1': foam(90),
  'foam/2': heap([50, 66, 46], [98, 58, 40], [126, 78, 28]),
  'foam/3': heap([40, 78, 34], [80, 54, 46], [124, 74, 34]),
  'foam/4': foam(60),
  'foam/5': heap([56, 62, 50], [108, 70, 40]),
  'foam/6': foam(40),
});
