// Hands and paws that show paper, rock and scissors. The origin is the middle of the palm; the arm continues below.

import { darker, down, lighter, line, moulded, oval, path, put, rect, soft } from '../../art/rooms.ts';

export type Gesture = 'hand' | 'ham' | 'shear';

const BOX = [-210, -220, 420, 760];

/** The fingers from the index finger to the little finger: position, stretched length, and angle. */
const FINGERS = [
  [-52, 88, 13],
  [-18, 106, 4],
  [17, 102, -5],
  [50, 80, -15],
] as const;

/** The angles of the two fingers that show scissors. */
const SPREAD = [20, -16];

const SKIN = '#FFD6B0';

export function hand(gesture: Gesture, sleeve: string): string {
  const shade = darker(SKIN, 0.34);
  const isOut = (i: number) => gesture === 'hand' || (gesture === 'shear' && i < 2);
  const out = FINGERS.map(([x, length, turn], i) =>
    isOut(i)
      ? put(x, -46, rect(-19, -length, 38, length + 50, 19, '#fff'), gesture === 'shear' ? SPREAD[i] : turn)
      : '',
  );
  const thumb = gesture === 'hand' ? put(-56, 20, rect(-20, -84, 40, 120, 20, '#fff'), 56) : '';
  const palm = rect(-74, -66, 148, 152, 54, '#fff') + rect(-46, 40, 92, 480, 30, '#fff');
  const folded = FINGERS.map(([x], i) =>
    isOut(i)
      ? ''
      : rect(x - 19, -72, 38, 78, 18, soft(i % 2 ? darker(SKIN, 0.04) : SKIN)) +
        line(`M${x - 10} -20q10 7 20 0`, 4.5, shade, 'opacity=".4"') +
        line(`M${x - 8}-60h14`, 5, '#fff', 'opacity=".5"'),
  );
  const closed =
    gesture === 'hand'
      ? line('M-60 6C-20-10 10 10 14 66M-44-20C0-34 40-14 58 20', 5, shade, 'opacity=".35"')
      : `${put(-58, 30, rect(-18, -20, 112, 40, 20, soft(lighter(SKIN, 0.1))), 14)}${line('M-36 44q34 8 70-6', 4.5, shade, 'opacity=".35"')}`;
  return [
    moulded(`player-${gesture}`, `${palm}${out.join('')}${thumb}`, BOX, soft(SKIN)),
    ...FINGERS.map(([x, length, turn], i) =>
      isOut(i)
        ? put(
            x,
            -46,
            line(`M-8 ${-length + 20}v${length * 0.3}`, 5, '#fff', 'opacity=".5"'),
            gesture === 'shear' ? SPREAD[i] : turn,
          )
        : '',
    ),
    ...folded,
    closed,
    path('M-66 176C-30 164 30 164 66 176L92 540H-92z', soft(sleeve)),
    rect(-76, 150, 152, 48, 22, soft(lighter(sleeve, 0.35))),
  ].join('');
}

const TOES = [
  [-58, -44, 34],
  [-22, -72, 11],
  [20, -72, -11],
  [57, -44, -34],
] as const;

const pad = (x: number, y: number, rx: number, ry: number, turn = 0) =>
  put(x, y, oval(0, 0, rx, ry, down('#FFB0A0', '#FF8B7A')), turn);

/** A cat's paw. For scissors, it stretches the two middle toes. */
export function paw(gesture: Gesture): string {
  const [fur, cream] = [down('#FFC47D', '#F59A45'), down('#FFF8EA', '#FFE9CC')];
  const stripes = [150, 230, 310, 390].map((y) =>
    path(`M-54 ${y}c36 16 72 16 108 0v24c-36 16-72 16-108 0z`, '#E5822F', 'opacity=".8"'),
  );
  const arm = `${path('M-48 20h96l14 520H-62z', fur)}${stripes.join('')}`;
  const big = `${path('M0-8c30 0 48 22 42 42-6 16-24 12-42 12s-36 4-42-12c-6-20 12-42 42-42z', down('#FFB0A0', '#FF8B7A'))}`;
  if (gesture === 'ham')
    return `${arm}${oval(0, -6, 88, 78, cream)}${line('M-34-62v34M0-68v36M34-62v34', 7, '#E9BE90')}${oval(-36, 10, 16, 10, '#FFFFFF', 'opacity=".6"')}`;
  const toes = TOES.map(([x, y, turn], i) => {
    const isLong = gesture === 'shear' && (i === 1 || i === 2);
    if (gesture === 'shear' && !isLong) return put(x * 0.94, y * 0.6, oval(0, 0, 24, 26, cream), turn);
    const [far, long, lean] = isLong ? [-96, 62, i === 1 ? 17 : -17] : [y, 34, turn];
    return put(x, far, `${oval(0, 0, isLong ? 25 : 27, long, cream)}${pad(0, isLong ? -30 : -5, 13, 17)}`, lean);
  });
  return `${arm}${toes.join('')}${oval(0, 8, 80, 70, cream)}${big}`;
}
