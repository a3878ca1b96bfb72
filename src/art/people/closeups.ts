// An ear, teeth and a back that fill the screen, each drawn around its centre.

import { COLOURS, darker, down, glow, lighter, line, oval, path, put, soft } from '../paint.ts';
import { SKINS, type Skin } from './face.ts';
import { HAIR, type HairColour } from './hair.ts';
import { EAR_HOLE, type Spot, TEETH } from './places.ts';

const toneOf = (colour: HairColour | string) => (colour in HAIR ? HAIR[colour as HairColour] : colour);

/** The outline of the large ear, for clipping what is drawn on it. */
export const EAR =
  'M-130-150C-130-250-30-296 60-280C170-260 214-160 196-50C182 36 124 76 106 140C86 216 40 284-34 276C-110 266-118 190-124 130C-170 60-130-60-130-150z';

/** An ear, 350 wide and 560 high. The head is on its left. */
export function earCloseUp(tone: Skin = 'fair'): string {
  const skin = SKINS[tone];
  const [shade, deep] = [darker(skin, 0.28), darker(skin, 0.6)];
  return [
    path(EAR, soft(skin)),
    path(
      'M-96-150C-90-216-20-250 50-236C128-220 160-146 146-60C136 0 92 36 74 96C62 140 40 168 4 160C30 110 20 70 40 30C64-16 90-60 80-116C68-170 10-184-34-160C-66-142-80-120-84-92C-96-104-98-130-96-150z',
      soft(shade),
      'opacity=".75"',
    ),
    path(
      'M-110-70C-96-110-40-124-4-100C40-70 36-16 10 20C-14 52-10 96-40 112C-76 128-104 90-112 50C-118 10-122-36-110-70z',
      soft(darker(skin, 0.36)),
    ),
    oval(EAR_HOLE.x, -EAR_HOLE.y, 40, 48, down(deep, darker(skin, 0.95))),
    path('M-128-14C-104-8-84 12-84 36C-84 62-104 84-124 92z', down(lighter(skin, 0.12), skin)),
    line('M-70-246C20-286 130-250 160-160', 16, '#fff', 'opacity=".4"'),
    oval(-36, 216, 46, 36, glow('#FF7F7088', '#FF7F7000')),
    line('M150-110C152-70 138-36 120-8', 9, '#fff', 'opacity=".22"'),
  ].join('');
}

/** A tooth with its root at the top, drawn around its centre. */
const tooth = (width = 60, colour = '#FFFDF8') => {
  const [w, h] = [width / 2, width * 0.62];
  return (
    path(
      `M${-w * 0.8} ${-h}C${-w * 0.4} ${-h * 1.16} ${w * 0.4} ${-h * 1.16} ${w * 0.8} ${-h}C${w * 1.04} ${-h * 0.3} ${w * 1.02} ${h * 0.4} ${w * 0.86} ${h * 0.76}C${w * 0.6} ${h * 1.12} ${-w * 0.6} ${h * 1.12} ${-w * 0.86} ${h * 0.76}C${-w * 1.02} ${h * 0.4} ${-w * 1.04} ${-h * 0.3} ${-w * 0.8} ${-h}z`,
      down(colour, darker(colour, 0.12)),
    ) + line(`M${-w * 0.5} ${-h * 0.56}V${h * 0.2}`, w * 0.22, '#fff', 'opacity=".9"')
  );
};

/** A tooth at its place in the mouth. */
const placed = ({ x, y, turn, width }: Spot, colour?: string) => put(x, -y, tooth(width, colour), turn);

/**
 * The teeth of an open mouth. `missing`: indexes of missing teeth in `TEETH`. `colours`: colours of bad teeth, by the
 * same indexes.
 */
export const teeth = (missing: number[] = [], colours: Record<number, string> = {}) =>
  TEETH.map((spot, i) => (missing.includes(i) ? '' : placed(spot, colours[i]))).join('');

/**
 * A person from behind, about 650 wide, down to below the edge of the screen. The origin is between the shoulder
 * blades.
 */
export function back(
  tone: Skin = 'fair',
  colour: HairColour | string = 'brown',
  towel: string = COLOURS.white,
): string {
  const skin = SKINS[tone];
  const hair = toneOf(colour);
  const shade = darker(skin, 0.34);
  return [
    path(
      'M-62-240C-66-180-90-166-160-150C-270-126-318-60-322 60C-326 180-318 400-318 700H-226C-226 400-218 260-206 160C-196 260-190 330-196 700H196C190 330 196 260 206 160C218 260 226 400 226 700H318C318 400 326 180 322 60C318-60 270-126 160-150C90-166 66-180 62-240z',
      soft(skin),
    ),
    oval(-90, -60, 120, 80, glow('#FFFFFF66', '#FFFFFF00')),
    line('M0-120C-6 0 6 120 0 330', 9, shade, 'opacity=".28"'),
    line('M-134-50C-70-30-54 40-92 96M134-50C70-30 54 40 92 96', 10, shade, 'opacity=".26"'),
    oval(-128, -300, 24, 36, soft(skin)),
    oval(128, -300, 24, 36, soft(skin)),
    path(
      'M0-450C90-450 132-390 130-310C130-250 100-206 56-196C40-186-40-186-56-196C-100-206-130-250-130-310C-132-390-90-450 0-450z',
      soft(hair),
    ),
    line('M-70-400C-30-430 40-430 76-396M-90-330C-80-290-60-260-36-246', 9, lighter(hair, 0.4), 'opacity=".4"'),
    towel
      ? path('M-212 370C-70 396 70 396 212 370L216 700H-216z', soft(towel)) +
        line('M-206 410C-70 434 70 434 206 410', 12, COLOURS.coral, 'opacity=".6"')
      : '',
    put(112, 190, oval(0, 0, 6, 5, darker(skin, 0.8), 'opacity=".55"')),
  ].join('');
}
