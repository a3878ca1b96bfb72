// Hands and feet in close-up, drawn around their centres and without nails. `FINGERNAILS` has the positions of the
// fingernails.

import { darker, down, lighter, line, mix, moulded, oval, path, put, rect, soft } from '../paint.ts';
import { SKINS, type Skin } from './face.ts';
import { FINGERS, TOES } from './places.ts';

type Limbs = typeof FINGERS;

/** Palms and soles are paler and pinker than other skin. */
const inner = (tone: Skin) => mix(SKINS[tone], '#FFCDB4', 0.42);

/** Draws all fingers or toes. `draw` returns a single one that points up, with its root at the origin. */
const limbs = (all: Limbs, draw: (width: number, length: number, i: number) => string) =>
  all.map(({ root: [x, y], length, width, turn }, i) => put(x, -y, draw(width, length, i), turn)).join('');

const bare = (all: Limbs) =>
  limbs(all, (width, length) => rect(-width / 2, -length, width, length + 50, width / 2, '#fff'));

/** Shadows between the fingers or toes. */
const creases = (all: Limbs, skin: string, from = 1) =>
  limbs(all, (width, length, i) =>
    i >= from && i < all.length - 1
      ? line(`M${width / 2 + 1} 14V${-length * 0.36}`, 7, darker(skin, 0.4), 'opacity=".4"')
      : '',
  );

const gleams = (all: Limbs) =>
  limbs(all, (width, length) =>
    line(`M${-width * 0.27} ${-length + width * 0.55}v${length * 0.34}`, width * 0.12, '#fff', 'opacity=".4"'),
  );

const HAND = [-320, -300, 640, 1000];
const BACK =
  'M-131-72C-124-30-112 40-100 110C-84 170-80 230-82 300V700H84V300C84 230 92 190 104 130C114 80 124 20 138-46C100-96-90-96-131-72z';
const BALL = 'M-112 4C-184 40-180 132-122 172C-92 192-60 180-60 120z';

const bareHand = (id: string, skin: string) =>
  moulded(id, bare(FINGERS) + path(BACK, '#fff') + path(BALL, '#fff'), HAND, soft(skin));

/** The end of a sleeve. Without a colour, the arm is bare. */
const cuff = (colour: string) =>
  colour
    ? path('M-112 330C-60 310 60 310 116 330L136 700H-132z', soft(colour)) +
      rect(-124, 306, 252, 62, 28, soft(lighter(colour, 0.3)))
    : '';

/** The back of a hand, fingers up, for nails, rings and cream. */
export function hand(tone: Skin = 'fair', sleeve = ''): string {
  const skin = SKINS[tone];
  const shade = darker(skin, 0.35);
  const knuckles = limbs(FINGERS, (_, length, i) =>
    line(`M-11 ${-length * 0.42}c7 5 15 5 22 0`, 5, shade, `opacity="${i ? 0.4 : 0}"`),
  );
  return `${bareHand(`hand-${tone}`, skin)}${creases(FINGERS, skin)}${gleams(FINGERS)}${knuckles}${line('M-84-10c10 8 24 8 34-2M-20-26c10 8 24 8 36-2M50-18c10 8 22 6 32-4', 6, shade, 'opacity=".28"')}${cuff(sleeve)}`;
}

/** The palm of a hand, fingers up. */
export function palm(tone: Skin = 'fair', sleeve = ''): string {
  const skin = inner(tone);
  const shade = darker(skin, 0.4);
  const pads = limbs(FINGERS, (width, length) =>
    oval(0, -length + width * 0.56, width * 0.3, width * 0.34, '#FF8B7A', 'opacity=".28"'),
  );
  return `${bareHand(`palm-${tone}`, skin)}${creases(FINGERS, skin)}${oval(-84, 96, 44, 56, '#FF8B7A', 'opacity=".16"')}${pads}${limbs(FINGERS, (_, length, i) => line(`M-15 ${-length * 0.46}h30`, 4.5, shade, `opacity="${i ? 0.45 : 0}"`))}${line('M-112 2C-50-16-20 20-28 160M-104 24C-40 20 30 40 76 96M112-2C60 40 0 20-34-22', 6, shade, 'opacity=".45"')}${cuff(sleeve)}`;
}

/** The fingers of a fist around something upright. Draw them over the object that the hand holds. */
export function holding(tone: Skin = 'fair'): string {
  const skin = SKINS[tone];
  return [-66, -22, 22, 64]
    .map((y, i) => {
      const reach = [52, 58, 54, 44][i]!;
      return (
        rect(-reach, y - 24, reach + 76, 48, 24, soft(i % 2 ? darker(skin, 0.04) : skin)) +
        line(`M${-reach + 22} ${y - 11}h34`, 6, '#fff', 'opacity=".45"') +
        (i < 3 ? line(`M${-reach + 26} ${y + 23}h${reach + 36}`, 5, darker(skin, 0.4), 'opacity=".35"') : '')
      );
    })
    .join('');
}

const FOOT =
  'M-110-128C-106-60-98 20-90 90C-84 150-70 190-68 240V700H68V240C70 190 84 130 98 70C112 10 132-50 146-104C100-150-70-166-110-128z';

/** A foot from above, toes up, with the leg below. */
export function foot(tone: Skin = 'fair', trousers = ''): string {
  const skin = SKINS[tone];
  const shade = darker(skin, 0.35);
  return [
    moulded(`foot-${tone}`, bare(TOES) + path(FOOT, '#fff'), [-260, -280, 520, 980], soft(skin)),
    creases(TOES, skin, 0),
    gleams(TOES),
    line('M-40-30C-34 20-30 60-28 100M14-44C14 10 12 50 8 92M60-30C54 10 46 50 38 88', 7, shade, 'opacity=".16"'),
    trousers
      ? path('M-108 320C-50 300 50 300 108 320L124 700H-124z', soft(trousers)) +
        rect(-116, 300, 232, 50, 24, soft(lighter(trousers, 0.3)))
      : '',
  ].join('');
}

const SOLE =
  'M-110-130C-112-40-84 40-80 120C-80 200-60 256 4 256S92 200 90 120C90 50 136-30 146-104C104-160-70-166-110-130z';

/** The sole of a foot. */
export function sole(tone: Skin = 'fair'): string {
  const skin = inner(tone);
  const shade = darker(skin, 0.35);
  const pink = (x: number, y: number, rx: number, ry: number) => oval(x, y, rx, ry, down('#FF9C8A66', '#FF8B7A33'));
  return [
    moulded(`sole-${tone}`, bare(TOES) + path(SOLE, '#fff'), [-260, -280, 520, 560], soft(skin)),
    creases(TOES, skin, 0),
    limbs(TOES, (width, length) => pink(0, -length + width * 0.52, width * 0.34, width * 0.34)),
    pink(-48, -62, 50, 56),
    pink(62, -50, 58, 48),
    pink(4, 186, 54, 46),
    line('M-36 26C-20 60-18 90-24 120M6 40C12 66 12 86 8 106', 6, shade, 'opacity=".3"'),
  ].join('');
}
