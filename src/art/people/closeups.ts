// An ear, a mouth, an eye and a back, so close that they fill the screen. Around their own middles.

import { COLOURS, darker, down, glow, lighter, line, oval, path, put, soft } from '../paint.ts';
import { SKINS, type Skin } from './face.ts';
import { HAIR, type HairColour } from './hair.ts';
import { EAR_HOLE, type Spot, TEETH } from './places.ts';

const toneOf = (colour: HairColour | string) => (colour in HAIR ? HAIR[colour as HairColour] : colour);

/** The outline of the large ear, for what lies on it. */
export const EAR =
  'M-130-150C-130-250-30-296 60-280C170-260 214-160 196-50C182 36 124 76 106 140C86 216 40 284-34 276C-110 266-118 190-124 130C-170 60-130-60-130-150z';

/** 400 wide, 560 high; the head that it belongs to is on the left. */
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

/** The head beside a big ear: skin as far as one sees, and the hair's edge above and behind. */
export function besideEar(tone: Skin = 'fair', colour: HairColour | string = 'brown'): string {
  const hair = toneOf(colour);
  return [
    skinAround(tone),
    oval(-380, 60, 300, 240, glow('#FF7F7066', '#FF7F7000')),
    path(
      'M-900-500H900V500H470C500 380 380 300 400 160C300 130 330-40 270-130C250-250 120-330 0-320C-60-250-110-250-150-130C-190-110-210-140-220-190C-260-330-520-330-620-400C-700-440-800-420-900-430z',
      soft(hair),
    ),
    line(
      'M-700-460C-500-420-300-390-220-290M-300-470C-100-420 200-440 330-270M420-420C520-300 520-100 560 60M700-400C760-200 700 100 760 400M500 120C540 240 600 320 580 460',
      16,
      lighter(hair, 0.35),
      'opacity=".35"',
    ),
  ].join('');
}

/** Skin as far as one sees, for what is worked on from very close. */
export const skinAround = (tone: Skin = 'fair') =>
  path('M-900-500H900V500H-900z', down(lighter(SKINS[tone], 0.3), darker(SKINS[tone], 0.03))) +
  oval(-300, -200, 500, 300, glow('#FFFFFF66', '#FFFFFF00'));

/** Around its own middle: the crown up, `width` as in the mouth. */
export const tooth = (width = 60, colour = '#FFFDF8') => {
  const [w, h] = [width / 2, width * 0.62];
  return (
    path(
      `M${-w * 0.8} ${-h}C${-w * 0.4} ${-h * 1.16} ${w * 0.4} ${-h * 1.16} ${w * 0.8} ${-h}C${w * 1.04} ${-h * 0.3} ${w * 1.02} ${h * 0.4} ${w * 0.86} ${h * 0.76}C${w * 0.6} ${h * 1.12} ${-w * 0.6} ${h * 1.12} ${-w * 0.86} ${h * 0.76}C${-w * 1.02} ${h * 0.4} ${-w * 1.04} ${-h * 0.3} ${-w * 0.8} ${-h}z`,
      down(colour, darker(colour, 0.12)),
    ) + line(`M${-w * 0.5} ${-h * 0.56}V${h * 0.2}`, w * 0.22, '#fff', 'opacity=".9"')
  );
};

/** A tooth at its place in the mouth; the same picture serves alone with `tooth`. */
const placed = ({ x, y, turn, width }: Spot, colour?: string) => put(x, -y, tooth(width, colour), turn);

/** All teeth, or those that are left; `colours` by number for bad ones. */
export const teeth = (missing: number[] = [], colours: Record<number, string> = {}) =>
  TEETH.map((spot, i) => (missing.includes(i) ? '' : placed(spot, colours[i]))).join('');

const THROAT = 'M0-224C170-224 286-160 286-10C286 150 170 236 0 236S-286 150-286-10C-286-160-170-224 0-224z';

/** Wide open, 640 wide: lips, gums, tongue. The `teeth` come on top. */
export const mouthCloseUp = (lip = '#F08C7D') =>
  [
    path('M0-252C60-282 330-230 322-10C316 180 190 276 0 276S-316 180-322-10C-330-230-60-282 0-252z', soft(lip)),
    line('M-270-120C-220-200-130-240-50-244', 13, '#fff', 'opacity=".5"'),
    line('M-120 250C-60 262 40 262 110 250', 12, '#fff', 'opacity=".45"'),
    `<clipPath id="throat"><path d="${THROAT}"/></clipPath>${path(THROAT, down('#6E2426', '#A33F3A'))}<g clip-path="url(#throat)">`,
    oval(0, -30, 150, 120, glow('#3F1216CC', '#3F121600')),
    path('M-18-130C-16-90-26-78-26-56A26 26 0 0 0 26-56C26-78 16-90 18-130z', soft('#F2766B')),
    path(
      'M0 44C60 10 190 40 200 150C206 250 100 300 0 300S-206 250-200 150C-190 40-60 10 0 44z',
      down('#FF9C8E', '#F4776A'),
    ),
    line('M0 62V200', 9, '#D9574E', 'opacity=".5"'),
    oval(-86, 96, 44, 22, '#fff', 'opacity=".25"'),
    line('M-262-36C-236-160-130-204 0-204S236-160 262-36', 70, '#F58A83'),
    line('M-240 70C-214 180-120 220 0 220S214 180 240 70', 62, '#EE7F79'),
    '</g>',
  ].join('');

/** 520 wide, with lid and brow; `lashes` long enough to be counted. */
export function eyeCloseUp(
  tone: Skin = 'fair',
  colour = '#6FA8C9',
  brow: HairColour | string = 'brown',
  lashes = true,
): string {
  const skin = SKINS[tone];
  const almond = 'M-236 10C-170-116-80-150 0-150S170-116 236 10C170 104 80 132 0 132S-170 104-236 10z';
  const ticks = [-190, -140, -86, -30, 30, 86, 140, 190].map((x) => {
    const y = Math.round(-150 + (x / 236) ** 2 * 118);
    return `M${x} ${y}q${x * 0.04}-24 ${x * 0.14}-42`;
  });
  return [
    oval(0, -20, 330, 230, glow(`${darker(skin, 0.3)}66`, `${darker(skin, 0.3)}00`)),
    path(
      'M-250-10C-190-170-90-206 0-206S190-170 250-10C170-130 90-158 0-158S-170-130-250-10z',
      soft(lighter(skin, 0.16)),
    ),
    `<clipPath id="almond"><path d="${almond}"/></clipPath>${path(almond, down('#EADFDB', '#FFFFFF', '#FFFFFF'))}<g clip-path="url(#almond)">`,
    oval(0, -8, 122, 122, soft(darker(colour, 0.35))),
    oval(0, -8, 108, 108, down(darker(colour, 0.2), lighter(colour, 0.3))),
    Array.from({ length: 24 }, (_, i) =>
      put(0, -8, line('M0-62V-98', 5, lighter(colour, 0.45), 'opacity=".45"'), i * 15),
    ).join(''),
    oval(0, -8, 56, 56, down('#2E1A12', '#4A2A1C')),
    oval(-38, -52, 30, 33, '#fff'),
    oval(36, 34, 14, 14, '#fff', 'opacity=".8"'),
    path('M-240-30C-170-130-80-160 0-160S170-130 240-30V-180H-240z', '#6B3F2A', 'opacity=".18"'),
    '</g>',
    line('M-238 12C-170-116-80-152 0-152S170-116 238 12', 17, '#4A2A18'),
    lashes ? line(ticks.join(''), 11, '#4A2A18') : '',
    line('M-220-246C-120-316 80-322 224-238', 38, darker(toneOf(brow), 0.25)),
  ].join('');
}

/** The lid that closes over it. */
export const lidCloseUp = (tone: Skin = 'fair', shadow = '') => {
  const skin = SKINS[tone];
  const lid = 'M-256 14C-284-180-120-222 0-222S284-180 256 14C170 116 80 146 0 146S-170 116-252 14z';
  return `${path(lid, down(lighter(skin, 0.14), skin))}${shadow ? path(lid, down(`${shadow}00`, `${shadow}AA`, shadow)) : ''}${line('M-240 14C-170 110-80 138 0 138S170 110 240 14', 17, '#4A2A18')}${line('M-170 92l-22 40M-96 124l-14 46M0 138v48M96 124l14 46M170 92l22 40', 11, '#4A2A18')}`;
};

/** Somebody from behind, 620 wide, down to below the screen's edge; the middle lies between the shoulder blades. */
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
