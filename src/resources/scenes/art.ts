// The pictures of the loading screen: the cat's room without furniture, the title and the progress bar.

import { art, svg } from '../../art/define.ts';
import { buttonFace } from '../../art/kit.ts';
import { room, rugAt } from '../../art/rooms.ts';

const title = (words: string, y: number, size: number, fill: string) => {
  const letters = `x="210" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle"`;
  return `<text ${letters} stroke="#fff" stroke-width="${size * 0.2}" stroke-linejoin="round">${words}</text><text ${letters}>${words}</text>`;
};

export default art({
  room: {
    ...room(
      { wall: ['#FFF3DE', '#FFDDB4'], pattern: 'paws', ink: ['#FFFFFF', 0.5], horizon: -120 },
      rugAt(-230, -190, 760, 130, ['#FFB8AA', '#FFD3C8', '#FFB8AA']),
    ),
    density: 0.9,
  },
  logo: svg(420, 170, title('Tidora', 100, 108, '#FF6B5C') + title('小猫爱整理', 156, 40, '#D98A1E'), {
    shadow: 'lift',
  }),
  progressBar: svg(
    380,
    52,
    '<rect y="4" width="380" height="48" rx="24" fill="#D98A52"/><rect width="380" height="48" rx="24" fill="#fff"/><rect x="8" y="8" width="364" height="32" rx="16" fill="#FFDDB4"/>',
    { shadow: 'lift' },
  ),
  button: buttonFace('honey'),
  bar: svg(
    364,
    32,
    '<rect width="364" height="32" rx="16" fill="url(#honey)"/><rect x="10" y="5" width="344" height="8" rx="4" fill="#fff" opacity=".45"/>',
  ),
});
