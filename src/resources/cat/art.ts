// The cat, cut into the parts that move. All of them are drawn in one square, so that their joints fit.

import { type Art, art, svg } from '../../../tools/art/define.ts';
import { down, fivePoints, glow, heart, line, oval, path, put } from '../../art/paint.ts';
import { JOINTS, SIZE } from './joints.ts';
import { TAIL, tail } from './tail.ts';

const FUR = down('#FFC47D', '#F59A45');
const STRIPE = '#E5822F';
const CREAM = '#FFF6E6';
const BELLY = glow('#FFF8EA', '#FFF3DF', '#FFE3BF');
const LASH = '#4A2A18';
const LIP = '#8A4A24';

const part = (body: string, density?: number): Art => svg(SIZE, SIZE, body, density ? { density } : {});

const HEAD = 'M210 62c78 0 126 44 126 104 0 62-54 98-126 98S84 228 84 166C84 106 132 62 210 62z';
const BODY = 'M210 232c58 0 92 50 92 100 0 40-34 58-92 58s-92-18-92-58c0-50 34-100 92-100z';

/** The tail is made of short tubes; each ends round where the next one turns. */
const tube = (from: keyof typeof JOINTS, bend: string, width: number, colour: string) =>
  line(`M${JOINTS[from].join(' ')}${bend}`, width, colour);

/** An arm hangs from its shoulder: the back of the paw, or its inside once it is up. */
const arm = (x: number) =>
  `${path(`M${x - 20} 322c0-22 40-22 40 0l4 44c1 18-49 18-48 0z`, FUR)}${oval(x, 376, 25, 16, CREAM)}${line(`M${x - 8} 373v8M${x + 8} 373v8`, 3.5, '#F0C79A')}`;
const palm = (x: number) =>
  `${path(`M${x - 20} 322c0-22 40-22 40 0l5 40c10 38-60 38-50 0z`, FUR)}${oval(x, 372, 27, 22, CREAM)}${path(`M${x} 358c9 0 15 7 13 13-2 5-8 4-13 4s-11 1-13-4c-2-6 4-13 13-13z`, '#FF9C8A')}${[-16, -6, 6, 16].map((way) => oval(x + way, 387 - Math.abs(way) * 0.45, 4.6, 5.6, '#FF9C8A')).join('')}`;

const FLANK = 'M98 212c60-10 170-12 220 4 40 14 52 50 46 88-6 36-34 50-70 50H124c-44 0-72-22-74-64-2-40 14-72 48-78z';
const leg = (fur: string, toes: string, lines: string) =>
  `${path('M188 300c0-22 44-22 44 0l-2 72c-2 18-38 18-40 0z', fur)}${oval(206, 378, 25, 13, toes)}${line('M196 375v6M210 375v6', 3.5, lines)}`;

const ear = (outer: string, inner: string) => path(outer, FUR) + path(inner, down('#FFB0A0', '#FF8B7A'));

/** The same on both sides of the face; the side is -1 on the left. */
const pair = (one: (x: number, side: 1 | -1) => string) => part(one(156, -1) + one(264, 1));

const lash = (d: string, width = 9) => line(d, width, LASH);

/** A round dark eye that looks a little aside. */
function eye(x: number, { look = 0, size = 1, light = '' } = {}): string {
  const ball = oval(0, 0, 20, 25, down('#5E3B29', '#2E1A12')) + oval(0, 13, 15, 11, glow('#B9713FCC', '#B9713F00'));
  return put(
    x,
    168,
    ball + (light || oval(look - 7, -10, 8, 8, '#fff') + oval(look + 7, 11, 4, 4, '#fff', 'opacity=".8"')),
    0,
    size,
  );
}

/** An eye under a lid that comes down aslant. */
const lidded = (x: number, lid: string, id: string) =>
  `<clipPath id="${id}"><path d="${lid}V230H${x - 40}z"/></clipPath><g clip-path="url(#${id})">${eye(x)}</g>`;

const NOSE = path('M197 198c0-8 26-8 26 0 0 6-8 13-13 13s-13-7-13-13z', down('#FF8F80', '#FF6F60'));
const mouth = (more: string) => part(more + NOSE);
const lips = (d: string) => line(d, 5, LIP);
const SMILE = 'M210 210v6c0 12-22 14-26 3M210 216c0 12 22 14 26 3';
const TONGUE = '#FF9C8A';

const tear = (x: number) =>
  path(`M${x} 190c9 13 12 18 12 24a12 12 0 0 1-24 0c0-6 3-11 12-24z`, down('#D6F2FF', '#8FD2F5')) +
  oval(x - 4, 214, 3, 4, '#fff');

export default art({
  tail: part(tube('tail', 'c14 5 30 4 42-4', 34, '#EE9440')),
  tail2: part(tube('tail2', 'c14-7 23-18 26-32', 33, '#EE9440')),
  tail3: part(tube('tail3', 'c3-12 3-23 2-34', 32, '#EE9440')),
  tail4: part(tube('tail4', 'c-2-12 0-22 8-30', 31, CREAM)),
  body: part(`
    <clipPath id="trunk"><path d="${BODY}"/></clipPath>${path(BODY, FUR)}
    <g clip-path="url(#trunk)">
      ${path('M210 262c32 0 52 32 52 66 0 30-20 46-52 46s-52-16-52-46c0-34 20-66 52-66z', BELLY)}
      ${path('M112 300l22 6c5 2 5 8 0 9l-24 2zM110 330l20 2c6 1 6 8 0 9l-18 2zM308 300l-22 6c-5 2-5 8 0 9l24 2zM310 330l-20 2c-6 1-6 8 0 9l18 2z', STRIPE, 'opacity=".85"')}
      ${oval(210, 248, 104, 34, glow('#9C4F1C77', '#9C4F1C44', '#9C4F1C00'))}
    </g>
    ${[148, 272].map((x) => `${oval(x, 381, 25, 13, '#F7DDBE')}${line(`M${x - 7} 378v6M${x + 7} 378v6`, 3, '#E5B888')}`).join('')}`),
  armLeft: part(arm(170)),
  armRight: part(arm(250)),
  'armLeft/up': part(palm(170)),
  'armRight/up': part(palm(250)),
  // Their round foot stays within the head however far they turn.
  earLeft: part(
    ear(
      'M92 140C78 94 82 50 96 40c12-8 54 24 72 46 12 28-8 64-38 68-22 2-34-2-38-14z',
      'M105 116c-6-27-4-48 2-52 7-3 28 14 38 27z',
    ),
  ),
  earRight: part(
    ear(
      'M328 140c14-46 10-90-4-100-12-8-54 24-72 46-12 28 8 64 38 68 22 2 34-2 38-14z',
      'M315 116c6-27 4-48-2-52-7-3-28 14-38 27z',
    ),
  ),
  head: part(`
    <clipPath id="skull"><path d="${HEAD}"/></clipPath>${path(HEAD, FUR)}
    <g clip-path="url(#skull)">
      ${oval(160, 104, 92, 52, glow('#FFFFFF55', '#FFFFFF00'))}
      ${path('M201 56h18l-4 46c-1 7-9 7-10 0zM166 60l17-3 3 34c0 7-8 8-11 2zM254 60l-17-3-3 34c0 7 8 8 11 2z', STRIPE)}
      ${path('M76 168l36 4c6 1 6 8 0 9l-32 4zM344 168l-36 4c-6 1-6 8 0 9l32 4z', STRIPE)}
      ${oval(210, 232, 70, 46, BELLY)}
    </g>
    ${oval(128, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00'))}${oval(292, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00'))}
    ${line('M122 224l-44 8M126 238l-38 18M298 224l44 8M294 238l38 18', 4, '#fff', 'opacity=".9"')}`),

  'eyes/open': pair((x) => eye(x)),
  'eyes/shut': pair((x) => lash(`M${x - 19} 170c8 10 30 10 38 0`, 8)),
  'eyes/happy': pair((x) => lash(`M${x - 20} 177c6-21 34-21 40 0`)),
  'eyes/cheeky': part(eye(156, { look: 5 }) + lash('M243 174c10-10 32-10 42 2')),
  'eyes/angry': pair((x, side) => {
    const lid = `M${x - 40} ${158 + side * 18}L${x + 40} ${158 - side * 18}`;
    return `${lidded(x, lid, `lid${side + 1}`)}${lash(`M${x - 22} ${158 + side * 10}L${x + 22} ${158 - side * 10}`)}`;
  }),
  'eyes/sad': pair(
    (x, side) =>
      `${eye(x, { size: 1.06 })}${oval(x, 184, 13, 6, '#fff', 'opacity=".5"')}${line(`M${x + side * 22} 141c${-side * 10} 0 ${-side * 22}-4 ${-side * 32}-12`, 7, '#B5662B')}`,
  ),
  'eyes/stars': pair((x) => eye(x, { size: 1.12, light: put(0, -1, fivePoints('#FFE36B'), 0, 0.62) })),
  'eyes/love': pair((x) => put(x, 170, heart('#F4523F') + oval(-8, -9, 5, 4, '#fff', 'opacity=".8"'), 0, 1.35)),

  'mouth/smile': mouth(lips(SMILE)),
  'mouth/cheeky': mouth(`${path('M203 222c2 20 20 20 21 2z', TONGUE)}${lips(SMILE)}`),
  'mouth/open': mouth(
    `${path('M186 215c8 5 40 5 48 0 6 28-6 43-24 43s-30-15-24-43z', '#9C352C')}${path('M194 240c6-9 26-9 32 0-3 11-9 18-16 18s-13-7-16-18z', TONGUE)}${path('M190 216l10 2-4 10zM230 216l-10 2 4 10z', '#fff')}`,
  ),
  'mouth/sad': mouth(lips('M210 210v8M192 233c6-15 30-15 36 0')),
  'mouth/angry': mouth(
    `${lips('M210 210v7M190 229c8-12 12 0 20-8 8 8 12-4 20 8')}${path('M222 222l9-1-3 10z', '#fff')}`,
  ),

  /** Seen from its side: only the trunk and the legs are other ones. */
  trunk: part(`
    <clipPath id="flank"><path d="${FLANK}"/></clipPath>${path(FLANK, FUR)}
    <g clip-path="url(#flank)">
      ${oval(222, 368, 122, 40, BELLY)}
      ${path('M176 214h20l-4 40c-1 8-10 8-12 0zM226 212h20l-2 48c-1 8-13 8-14 0zM278 216h20l4 38c0 9-12 10-15 2z', STRIPE, 'opacity=".9"')}
      ${oval(150, 226, 84, 26, glow('#FFFFFF55', '#FFFFFF00'))}
    </g>`),
  leg: part(leg(FUR, CREAM, '#F0C79A')),
  'leg/far': part(leg(down('#EC9A4B', '#D97F32'), '#F1D6B4', '#D9AE7E')),

  tears: part(tear(140) + tear(280)),
  shadow: part(oval(212, 392, 112, 13, '#6B3F2A', 'opacity=".18"'), 0.6),

  /** Behind a mood; it takes any colour. */
  disc: svg(300, 300, oval(150, 150, 150, 150, '#fff'), { density: 0.8 }),

  /** It turns about the middle of its lower end. */
  sweep: svg(TAIL.width, TAIL.height, tail, { shadow: 'lift', density: 0.8 }),
});
