// The pictures of the result screen.

import { art, svg } from '../../tools/art/define.ts';

const rays = Array.from(
  { length: 14 },
  (_, i) =>
    `<path d="M450 450L${450 + 640 * Math.cos((i * Math.PI) / 7)} ${450 + 640 * Math.sin((i * Math.PI) / 7)}L${450 + 640 * Math.cos(((i + 0.45) * Math.PI) / 7)} ${450 + 640 * Math.sin(((i + 0.45) * Math.PI) / 7)}z" fill="#fff"/>`,
).join('');

const words = (text: string, fill: string) =>
  `<text x="260" y="100" font-family="ZCOOL KuaiLe" font-size="104" text-anchor="middle" fill="${fill}" stroke="#fff" stroke-width="22" stroke-linejoin="round" paint-order="stroke">${text}</text>`;

export default art({
  rays: svg(
    900,
    900,
    `<clipPath id="c"><circle cx="450" cy="450" r="450"/></clipPath><g clip-path="url(#c)" opacity=".32">${rays}</g>`,
    { density: 0.6 },
  ),
  win: svg(520, 130, words('收纳成功', '#FF6B5C'), { shadow: 'lift' }),
  fail: svg(520, 130, words('差一点点', '#5E7C90'), { shadow: 'lift' }),
  floor: svg(700, 90, '<ellipse cx="350" cy="45" rx="350" ry="45" fill="#6B3F2A" opacity=".14"/>', { density: 0.7 }),
});
