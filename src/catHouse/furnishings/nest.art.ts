// The bed: a rocking moon with stars above it.

import { COLOURS, darker, down, fivePoints, glow, lighter, line, oval, path, put, soft } from '../../art/paint.ts';
import { type Furnishing, fade, fluff, ground, patch } from './worn.art.ts';

/**
 * Paints a moon-shaped bed in layers, from the floor shadow and the branch through the hanging
 * stars to the moon and its bedding. The moon's outline is painted after the pillow and quilt, so
 * that it hides their lower edges and they seem to lie inside it. When worn, the bedding gives way
 * to a dark hollow, one star hangs while another lies on the floor, and cloth and stuffing spill
 * out in front.
 */
const MOON =
  'M-146-152C-160-60-96-6 0-6S160-60 146-152C142-172 122-172 116-154 104-108 66-86 0-86S-104-108-116-154C-122-172-142-172-146-152z';

/**
 * The thread ends 16 times the size above the star's centre, so it follows the scale: a star at y
 * -200 with size 0.9 has a thread down to -214.4.
 */
const star = (x: number, from: number, y: number, colour: string, size: number) =>
  line(`M${x} ${from}V${y - 16 * size}`, 3, '#fff', 'opacity=".9"') + put(x, y, fivePoints(soft(colour)), 0, size);

export const nest: Furnishing = (isWorn) => {
  const hue = fade(isWorn);
  const [wood, cloth, linen] = [hue('#FFD35F'), hue(COLOURS.lilac), hue('#FFF6E6')];
  const quilt =
    path('M-118-128C-70-164 70-164 118-128 112-86 66-66 0-66S-112-86-118-128z', soft(linen)) +
    path('M-104-104C-60-134 60-134 104-104c-12 34-52 46-104 46s-92-12-104-46z', soft(cloth)) +
    [-62, -22, 20, 60]
      .map((x, i) => put(x, -92 + (i % 2) * 12, fivePoints('#fff', 'opacity=".65"'), i * 20, 0.42))
      .join('');
  const pillow = path('M-104-150c12-18 60-20 74-4 8 14 6 32-4 38-18 8-60 6-70-2-8-8-8-22 0-32z', soft(hue('#FFFFFF')));
  // The fallen star is placed with put, because the star helper would add a thread. The new stars
  // need no fading, as that branch is taken only when the goods are not worn.
  const stars = isWorn
    ? star(-30, -236, -182, hue(COLOURS.coral), 0.6) + put(118, -14, fivePoints(soft(hue(COLOURS.honey))), 30, 0.9)
    : star(-54, -236, -178, COLOURS.coral, 0.62) +
      star(2, -242, -200, '#FFD35F', 0.9) +
      star(56, -236, -174, COLOURS.sky, 0.62);
  // Only the inner group, with moon, bedding and face, tilts by -5 when worn. Shadow, branch,
  // stars and spilled stuffing stay outside it and keep their position on the floor or in the air.
  return [
    ground(270),
    // The branch that the stars hang from.
    line('M152-8C206-70 186-238 90-248H-70', 13, darker(hue(COLOURS.wood), 0.2)),
    line('M150-12C200-70 180-234 90-244H-70', 5, lighter(hue(COLOURS.wood), 0.4), 'opacity=".7"'),
    oval(150, -6, 26, 8, darker(hue(COLOURS.wood), 0.3)),
    stars,
    put(
      0,
      0,
      [
        isWorn
          ? path('M-112-116C-60-92 60-92 112-116 96-78 60-64 0-64S-96-78-112-116z', darker(wood, 0.5))
          : pillow + quilt,
        path(MOON, down(lighter(wood, 0.45), wood, darker(wood, 0.22))),
        path(
          'M-132-150c-4 66 34 112 92 126',
          'none',
          'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".5"',
        ),
        // The moon's face, with closed eyes.
        line('M-34-46c5 7 17 7 22 0M12-46c5 7 17 7 22 0', 5, '#8A4A24'),
        line('M-8-32c4 5 12 5 16 0', 4.5, '#8A4A24'),
        oval(-48, -34, 12, 8, glow('#FF8B7AB0', '#FF8B7A00')),
        oval(48, -34, 12, 8, glow('#FF8B7AB0', '#FF8B7A00')),
        isWorn
          ? line('M92-96l-14 18 12 8-10 16', 4, '#8A4A24', 'opacity=".7"') + patch(-84, -70, hue(COLOURS.coral))
          : '',
      ].join(''),
      isWorn ? -5 : 0,
    ),
    isWorn
      ? path('M-176 2c-8-18 6-34 28-32 10-12 46-10 54 6 22-2 30 14 20 26z', soft(cloth)) +
        fluff(-70, 4, 0.8) +
        fluff(60, 6, 0.6)
      : '',
  ].join('');
};
