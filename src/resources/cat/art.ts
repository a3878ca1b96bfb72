// The cat, cut into the parts that move. All of them are drawn in one square of 420 units, so their joints fit.

import { type Art, art, svg } from '../../../tools/art/define.ts';

export const SIZE = 420;

const DEFS = `<defs>
  <linearGradient id="fur" x2="0" y2="1"><stop stop-color="#FFC27A"/><stop offset="1" stop-color="#F59A45"/></linearGradient>
  <linearGradient id="furdeep" x2="0" y2="1"><stop stop-color="#F7A552"/><stop offset="1" stop-color="#E5822F"/></linearGradient>
  <radialGradient id="belly" cx=".5" cy=".35" r=".7"><stop stop-color="#FFF6E6"/><stop offset="1" stop-color="#FFE3BF"/></radialGradient>
  <radialGradient id="eye" cx=".38" cy=".3" r=".8"><stop stop-color="#6B4530"/><stop offset="1" stop-color="#2E1A12"/></radialGradient>
  <radialGradient id="blush" cx=".5" cy=".5" r=".5"><stop stop-color="#FF8B7A" stop-opacity=".75"/><stop offset="1" stop-color="#FF8B7A" stop-opacity="0"/></radialGradient>
</defs>`;

const part = (body: string): Art => svg(SIZE, SIZE, DEFS + body);

const HEAD = 'M210 62c78 0 126 44 126 104 0 62-54 98-126 98S84 228 84 166C84 106 132 62 210 62z';

const paw = (arm: string, x: number) => `
  <path d="${arm}" fill="url(#fur)"/><ellipse cx="${x}" cy="376" rx="25" ry="16" fill="#FFF6E6"/>
  <path d="M${x - 8} 372v8M${x + 8} 372v8" stroke="#F0C79A" stroke-width="3.500" stroke-linecap="round"/>`;

const ear = (outer: string, inner: string) =>
  `<path d="${outer}" fill="url(#fur)"/><path d="${inner}" fill="#FF9C8A"/>`;

/** The same on both sides of the face. */
const pair = (one: (x: number, side: 1 | -1) => string) => part(one(156, -1) + one(264, 1));

const line = (d: string, width = 8, colour = '#4A2A18') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const openEye = (x: number, look = 0) =>
  `<ellipse cx="${x}" cy="168" rx="20" ry="25" fill="url(#eye)"/><circle cx="${x - 7 + look}" cy="158" r="8" fill="#fff"/><circle cx="${x + 7 + look}" cy="179" r="4" fill="#fff" opacity=".8"/>`;

const NOSE = '<path d="M198 198c0-7 24-7 24 0 0 6-8 12-12 12s-12-6-12-12z" fill="#FF7A6B"/>';
const mouth = (more: string) => part(NOSE + more);
const LIP = '#8A4A24';

export default art({
  tail: part(`
    <path d="M276 366c58 12 92-22 80-66-6-24-34-26-36-6-2 16 14 20 8 32-6 12-26 12-46 6z" fill="url(#furdeep)"/>
    <path d="M356 300c-6-24-34-26-36-6-1 8 3 13 6 18 10-6 22-8 30-12z" fill="#FFF6E6"/>`),
  body: part(`
    <path d="M210 232c58 0 92 50 92 100 0 40-34 58-92 58s-92-18-92-58c0-50 34-100 92-100z" fill="url(#fur)"/>
    <path d="M210 262c32 0 52 32 52 66 0 30-20 46-52 46s-52-16-52-46c0-34 20-66 52-66z" fill="url(#belly)"/>`),
  'paw-left': part(paw('M150 322c0-16 36-16 38 2l2 42c0 18-44 18-44 0z', 168)),
  'paw-right': part(paw('M232 324c2-18 38-18 38-2l4 44c0 18-44 18-44 0z', 252)),
  'ear-left': part(ear('M92 138C80 92 84 50 96 40c12-8 52 22 70 42z', 'M104 112c-5-26-3-46 3-50 7-3 26 14 36 26z')),
  'ear-right': part(ear('M328 138c12-46 8-88-4-98-12-8-52 22-70 42z', 'M316 112c5-26 3-46-3-50-7-3-26 14-36 26z')),
  head: part(`
    <clipPath id="headshape"><path d="${HEAD}"/></clipPath>
    <path d="${HEAD}" fill="url(#fur)"/>
    <g clip-path="url(#headshape)">
      <path d="M201 56h18l-4 46c-1 7-9 7-10 0zM166 60l17-3 3 34c0 7-8 8-11 2zM254 60l-17-3-3 34c0 7 8 8 11 2z" fill="#E5822F"/>
      <path d="M76 168l36 4c6 1 6 8 0 9l-32 4zM344 168l-36 4c-6 1-6 8 0 9l32 4z" fill="#E5822F"/>
      <ellipse cx="210" cy="232" rx="70" ry="46" fill="url(#belly)"/>
    </g>
    <ellipse cx="128" cy="206" rx="24" ry="15" fill="url(#blush)"/><ellipse cx="292" cy="206" rx="24" ry="15" fill="url(#blush)"/>
    <g stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".9"><path d="M122 224l-44 8M126 238l-38 18M298 224l44 8M294 238l38 18"/></g>`),

  'eyes/open': pair((x) => openEye(x)),
  'eyes/shut': pair((x) => line(`M${x - 19} 170c8 9 30 9 38 0`)),
  'eyes/happy': pair((x) => line(`M${x - 20} 176c6-20 34-20 40 0`, 9)),
  'eyes/cheeky': part(openEye(156, 5) + line('M244 172c10-8 30-8 40 2', 9)),
  'eyes/angry': pair((x, side) => openEye(x) + line(`M${x + side * 24} 134l${-side * 42} 16`, 9, '#A9592C')),
  'eyes/sad': pair(
    (x, side) =>
      `${openEye(x)}${line(`M${x + side * 22} 142l${-side * 34} -10`, 7, '#A9592C')}<path d="M${x + side * 16} 192c10 14 10 26 0 26s-10-12 0-26z" fill="#A9E3FF"/>`,
  ),

  'mouth/smile': mouth(line('M210 210v6c0 12-22 14-26 3M210 216c0 12 22 14 26 3', 5, LIP)),
  'mouth/open': mouth(
    `<path d="M188 214c8 6 36 6 44 0 4 26-6 40-22 40s-26-14-22-40z" fill="#A5392F"/><path d="M196 238c6-8 22-8 28 0-3 10-8 16-14 16s-11-6-14-16z" fill="#FF9C8A"/>`,
  ),
  'mouth/sad': mouth(line('M210 210v8M192 232c6-14 30-14 36 0', 5, LIP)),

  /** The tail that sweeps across the whole screen; it hangs on its lower end. */
  sweep: svg(
    190,
    760,
    `${DEFS}<path d="M54 760C40 560 10 420 22 240 30 110 60 20 104 14c52-6 74 60 66 170-10 170-22 330-12 576z" fill="url(#fur)"/>
    <path d="M32 150C44 66 70 18 104 14c40-4 62 34 66 100-30 22-42 14-66 34s-44 10-72 2z" fill="#FFF6E6"/>
    <path d="M22 290c40 20 100 20 146-8l-2 44c-44 26-104 26-146 6zM26 430c40 20 90 20 132-4l-1 44c-40 22-86 22-127 6zM40 580c36 16 80 16 116-4l1 44c-36 18-76 18-112 6z" fill="#E5822F" opacity=".75"/>
    <path d="M58 120c10-40 22-66 40-78" stroke="#fff" stroke-width="12" stroke-linecap="round" fill="none" opacity=".6"/>`,
    { shadow: 'lift' },
  ),
});
