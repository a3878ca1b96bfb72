// The underside of a paw and of a hoof in close-up, drawn around their centres. The leg continues below the screen.

import { darker, down, glow, idOf, lighter, line, moulded, oval, path, put, soft } from '../paint.ts';
import { PAW_PAD, PAW_TOES } from './places.ts';

const PAW = [
  ...PAW_TOES.map(({ x, y, turn }) => put(x, -y, oval(0, 0, 62, 76, '#fff'), turn)),
  oval(0, 40, 172, 140, '#fff'),
  path('M-128 90C-116 180-112 240-118 700H118C112 240 116 180 128 90z', '#fff'),
].join('');
const PAW_BOX = [-240, -230, 480, 930];

/** Clips dirt or foam to the outline of the paw. */
export const onPaw = (body: string) => {
  const id = idOf(body);
  const [x, y, width, height] = PAW_BOX;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}">${PAW}</mask><g mask="url(#${id})">${body}</g>`;
};

/** Only the pads, for levels that change them. */
export const pawPads = (colour = '#FF9C8A') =>
  [
    put(
      PAW_PAD.x,
      -PAW_PAD.y,
      path(
        'M0-54C46-54 62-14 86 8C112 34 96 76 56 74C36 72 22 64 0 64S-36 72-56 74C-96 76-112 34-86 8C-62-14-46-54 0-54z',
        soft(colour),
      ) + line('M-34-22C-28-34-18-40-6-42', 10, '#fff', 'opacity=".6"'),
    ),
    ...PAW_TOES.map(({ x, y, turn }) =>
      put(x, -y, oval(0, 2, 31, 40, soft(colour)) + line('M-14-8c2-10 6-16 12-20', 8, '#fff', 'opacity=".6"'), turn),
    ),
  ].join('');

/** A paw, about 350 wide. */
export const pawCloseUp = (fur = '#F9B161', pads = '#FF9C8A') =>
  [
    moulded(`paw-${fur.slice(1)}`, PAW, PAW_BOX, soft(fur)),
    line('M-78-44C-76-66-78-84-84-104M0-70V-112M78-44C76-66 78-84 84-104', 8, darker(fur, 0.35), 'opacity=".3"'),
    line('M-92 236l-20 26M-60 250l-16 28M92 236l20 26M60 250l16 28', 9, darker(fur, 0.3), 'opacity=".4"'),
    oval(-90, -90, 90, 60, glow('#FFFFFF55', '#FFFFFF00')),
    pawPads(pads),
  ].join('');

/** The claws. Draw them behind the paw. `long`: how much they have overgrown. */
export const claws = (long = 0, colour = '#FFF3E2') =>
  PAW_TOES.map(({ x, y, turn }) =>
    put(
      x,
      -y,
      path(
        `M-19-56C-17 ${-88 - long * 0.7}-6 ${-100 - long} 4 ${-104 - long}C10 ${-90 - long * 0.6} 18-74 19-56z`,
        down(colour, darker(colour, 0.2)),
      ),
      turn,
    ),
  ).join('');

/** A hoof, 380 wide, with its tip at the top. Draw the horseshoe and the dirt over it. */
export const hoof = (fur = '#B9794F', horn = '#8C7468') =>
  [
    path('M-142 60C-150 200-132 260-128 700H128C132 260 150 200 142 60z', soft(fur)),
    path(
      'M-136 120C-150 180-150 216-158 244C-138 240-128 232-118 222C-112 244-104 256-92 268C-84 254-78 244-72 232C-58 256-46 268-30 280C-22 262-14 250-6 240C6 258 20 270 36 280C44 262 50 248 56 234C68 250 80 260 96 266C104 250 108 238 112 222C126 234 140 240 158 244C150 216 150 180 136 120z',
      soft(lighter(fur, 0.34)),
    ),
    path(
      'M0-204C128-204 196-114 192 4C190 90 150 164 84 170C50 172 30 160 0 160S-50 172-84 170C-150 164-190 90-192 4C-196-114-128-204 0-204z',
      soft(horn),
    ),
    path(
      'M0-164C98-164 152-92 150 2C148 74 118 126 74 134C46 136 28 126 0 126S-46 136-74 134C-118 126-148 74-150 2C-152-92-98-164 0-164z',
      soft('#E3CDB4'),
    ),
    path(
      'M0-66C10-66 20-30 40 30C58 84 74 112 58 128C44 138 20 120 0 120S-44 138-58 128C-74 112-58 84-40 30C-20-30-10-66 0-66z',
      soft('#B99C86'),
    ),
    line('M0-14V96', 9, '#7D6455', 'opacity=".5"'),
    line('M-150-92C-122-150-70-180-10-184', 13, '#fff', 'opacity=".4"'),
  ].join('');
