// The pictures of the result screen.

import { art, svg } from '../art/define.ts';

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
  收纳成功: svg(520, 130, words('收纳成功', '#FF6B5C'), { shadow: 'lift' }),
  过关啦: svg(520, 130, words('过关啦！', '#FF6B5C'), { shadow: 'lift' }),
  fail: svg(520, 130, words('别灰心！', '#5E7C90'), { shadow: 'lift' }),
  next: svg(
    190,
    64,
    `<text x="78" y="48" font-family="ZCOOL KuaiLe" font-size="48" text-anchor="middle" fill="#fff" stroke="#B8392E" stroke-opacity=".45" stroke-width="4" paint-order="stroke">下一关</text><path d="M162 16l16 16-16 16" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  cloud: svg(
    300,
    150,
    `<g filter="url(#lift)" fill="#8FA6B5"><circle cx="86" cy="88" r="48"/><circle cx="146" cy="62" r="60"/><circle cx="214" cy="86" r="50"/><rect x="48" y="86" width="210" height="50" rx="25"/></g><path d="M104 50c8-18 24-28 42-28" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".3"/>`,
  ),
  rain: svg(8, 30, '<rect width="8" height="30" rx="4" fill="#C9DEEB"/>'),
});
