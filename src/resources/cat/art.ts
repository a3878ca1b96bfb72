// The movable parts of the cat. All of them are drawn in one square, so that their joints fit.

import { arm, body, COATS, earLeft, earRight, head, NOSE, raisedArm } from '../../art/animals/cat.ts';
import { EYES, MOUTHS } from '../../art/animals/faces.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { down, glow, line, oval, path } from '../../art/paint.ts';
import { JOINTS, SIZE } from './joints.ts';
import { TAIL, tail } from './tail.art.ts';

const {
  fur,
  stripe: STRIPE,
  paws: [CREAM],
  belly,
} = COATS.ginger;
const FUR = down(...(fur as [string, string]));

const part = (body: string, density?: number): Art => svg(SIZE, SIZE, body, density ? { density } : {});

/** Draws one part of the tail: a short tube with round ends. The next part turns around the end of this tube. */
const tube = (from: keyof typeof JOINTS, bend: string, width: number, colour: string) =>
  line(`M${JOINTS[from].join(' ')}${bend}`, width, colour);

const FLANK = 'M98 212c60-10 170-12 220 4 40 14 52 50 46 88-6 36-34 50-70 50H124c-44 0-72-22-74-64-2-40 14-72 48-78z';
const leg = (fur: string, toes: string, lines: string) =>
  `${path('M188 300c0-22 44-22 44 0l-2 72c-2 18-38 18-40 0z', fur)}${oval(206, 378, 25, 13, toes)}${line('M196 375v6M210 375v6', 3.5, lines)}`;

const mouth = (kind: keyof typeof MOUTHS) => part(MOUTHS[kind] + NOSE);

const tear = (x: number) =>
  path(`M${x} 190c9 13 12 18 12 24a12 12 0 0 1-24 0c0-6 3-11 12-24z`, down('#D6F2FF', '#8FD2F5')) +
  oval(x - 4, 214, 3, 4, '#fff');

export default art({
  tail: part(tube('tail', 'c14 5 30 4 42-4', 34, '#EE9440')),
  tail2: part(tube('tail2', 'c14-7 23-18 26-32', 33, '#EE9440')),
  tail3: part(tube('tail3', 'c3-12 3-23 2-34', 32, '#EE9440')),
  tail4: part(tube('tail4', 'c-2-12 0-22 8-30', 31, CREAM)),
  body: part(body()),
  armLeft: part(arm(170)),
  armRight: part(arm(250)),
  'armLeft/up': part(raisedArm(170)),
  'armRight/up': part(raisedArm(250)),
  earLeft: part(earLeft()),
  earRight: part(earRight()),
  head: part(head()),

  'eyes/open': part(EYES.open),
  'eyes/shut': part(EYES.shut),
  'eyes/happy': part(EYES.happy),
  'eyes/cheeky': part(EYES.cheeky),
  'eyes/angry': part(EYES.angry),
  'eyes/sad': part(EYES.sad),
  'eyes/stars': part(EYES.stars),
  'eyes/love': part(EYES.love),

  'mouth/smile': mouth('smile'),
  'mouth/cheeky': mouth('cheeky'),
  'mouth/open': mouth('open'),
  'mouth/sad': mouth('sad'),
  'mouth/angry': mouth('angry'),

  /** The cat seen from the side. Only the trunk and the legs have pictures of their own. */
  trunk: part(`
    <clipPath id="flank"><path d="${FLANK}"/></clipPath>${path(FLANK, FUR)}
    <g clip-path="url(#flank)">
      ${oval(222, 368, 122, 40, glow(...belly))}
      ${path('M176 214h20l-4 40c-1 8-10 8-12 0zM226 212h20l-2 48c-1 8-13 8-14 0zM278 216h20l4 38c0 9-12 10-15 2z', STRIPE, 'opacity=".9"')}
      ${oval(150, 226, 84, 26, glow('#FFFFFF55', '#FFFFFF00'))}
    </g>`),
  leg: part(leg(FUR, CREAM, '#F0C79A')),
  'leg/far': part(leg(down('#EC9A4B', '#D97F32'), '#F1D6B4', '#D9AE7E')),

  tears: part(tear(140) + tear(280)),
  shadow: part(oval(212, 392, 112, 13, '#6B3F2A', 'opacity=".18"'), 0.6),

  /** The badge behind the cat's head. It is white, so that it can be tinted in the colour of the cat's mood. */
  disc: svg(300, 300, oval(150, 150, 150, 150, '#fff'), { density: 0.8 }),

  /** The large tail of `tail.art.ts`. It turns around the middle of its lower end. */
  sweep: svg(TAIL.width, TAIL.height, tail, { shadow: 'lift', density: 0.8 }),
});
