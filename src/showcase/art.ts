// The pictures of the page that shows what the engine can do.

import { art, icon, svg } from '../../tools/art/define.ts';
import { COLOURS, room, rugAt, soft } from '../art/rooms.ts';

const lift = { shadow: 'lift' } as const;

export default art({
  room: room(
    { wall: ['#E8F7F1', '#CFEFE3'], pattern: 'clouds', horizon: -60 },
    rugAt(0, -230, 1100, 190, ['#9BEBCB', '#C9F5E3', '#E8FBF3']),
  ),
  plate: svg(90, 90, `<rect width="90" height="90" rx="30" fill="${soft(COLOURS.white)}"/>`, {
    ...lift,
    slice: [34, 34, 34, 34],
  }),
  ball: icon('soccer-ball', 84, lift),
  basket: icon('basket', 130, lift),
  cake: icon('shortcake', 110, lift),
  mud: svg(
    220,
    150,
    '<path d="M20 90C0 50 30 10 80 20c30-20 80-14 100 10 40 10 40 60 10 80-20 30-70 34-100 22-34 8-60-10-70-42z" fill="#8A5A3A"/><circle cx="70" cy="60" r="14" fill="#A9704A"/><circle cx="140" cy="90" r="18" fill="#A9704A"/>',
    { cover: true },
  ),
  window: icon('framed-picture', 150, lift),
  paint: svg(
    220,
    150,
    '<rect width="220" height="150" rx="20" fill="#FFB4C4"/><path d="M110 120C60 84 64 44 92 42c10 0 16 10 18 16 2-6 8-16 18-16 28 2 32 42-18 78z" fill="#FF6B5C"/>',
    { cover: true },
  ),
  canvas: svg(
    240,
    170,
    '<rect width="240" height="170" rx="22" fill="#E5A365"/><rect x="10" y="10" width="220" height="150" rx="14" fill="#fff"/>',
    lift,
  ),
  head: icon('robot', 110, lift),
  arm: svg(26, 84, `<rect width="26" height="84" rx="13" fill="${soft(COLOURS.sky)}"/>`, lift),
  body: svg(100, 100, `<rect width="100" height="100" rx="26" fill="${soft(COLOURS.coral)}"/>`, lift),
  spark: svg(
    30,
    30,
    '<path d="M15 0c2 10 5 13 15 15-10 2-13 5-15 15-2-10-5-13-15-15C10 13 13 10 15 0z" fill="#FFD24D"/>',
  ),
  tile: svg(40, 40, '<rect width="40" height="40" fill="#FFE3BF"/><circle cx="20" cy="20" r="8" fill="#FFC27A"/>'),
  coin: icon('coin', 60, lift),
  knob: icon('paw-prints', 44),
  bar: svg(60, 20, '<rect width="60" height="20" rx="10" fill="#E2B48A"/>', { slice: [10, 9, 10, 9] }),
});
