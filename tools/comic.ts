// Creates the pages of a hint: small pictures of the steps, and a picture of their result.

import sharp, { type OverlayOptions } from 'sharp';
import { pointer } from '../src/art/kit.ts';
import { COLOURS } from '../src/art/paint.ts';
import type { Ending } from '../src/play/steps.ts';
import { defsFor } from './art/defs.ts';
import { render, toPng } from './art/render.ts';

export interface Scene {
  image: Buffer;
  /** The part of the image that matters, in pixels. By default, as much of the image is shown as fits. */
  at?: Area;
  /** A finger on an item, which may tap it several times. With `to`, an arrow leads there. */
  points?: { from: Area; to?: Area; times?: number };
  /** Positions with a ring around them. */
  rings?: Spot[];
  /**
   * What the finger does with a button: taps it once or several times, or turns it. "off" means that the player must
   * not touch anything.
   */
  touch?: { on: Area | 'off'; times: number; isTurned: boolean };
  /** The words below the picture. */
  says?: string;
}

interface Spot {
  x: number;
  y: number;
}

/** A position and the size around it, in pixels of the image. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Columns and rows of a page. The first grid that has room for all pictures is used. */
const GRIDS = [
  [1, 1],
  [2, 2],
  [3, 2],
  [3, 3],
  [4, 3],
  [5, 3],
  [5, 4],
] as const;

const SIZE = { width: 800, height: 450 };
const GAP = 6;
/**
 * Usual size of the part of the level that a picture shows, in pixels. Most parts are not square. The number is the
 * side of a square with the same area.
 */
const SIGHT = 430;
const MIDDLE = { x: 667, y: 400 };

/** Width of the number in a picture. */
const NUMBER = 38;

const numbered = (number: number) =>
  `<circle cx="19" cy="19" r="17" fill="${COLOURS.coral}" stroke="#fff" stroke-width="3"/><text x="19" y="27" font-size="24" text-anchor="middle" fill="#fff">${number}</text>`;

const badge = async (number: number) =>
  toPng(
    await render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${NUMBER}" height="${NUMBER}">${numbered(number)}</svg>`,
    ),
  );

const hand = pointer();
const FINGER = hand.kind === 'svg' ? `<defs>${defsFor(hand.body)}</defs>${hand.body}` : '';

/** Draws the button for the corner of a picture, with a finger on it. */
async function corner(image: Buffer, { on, times, isTurned }: NonNullable<Scene['touch']>) {
  const tall = isTurned ? 92 : 62;
  const isOff = on === 'off';
  const wide = isOff ? tall : Math.round(Math.min(1.7, Math.max(1, on.width / on.height)) * tall);
  const frame = (more: string, inside = '') =>
    render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${wide + 26}" height="${tall + 34}"><rect x="3" y="3" width="${wide}" height="${tall}" rx="14" fill="${inside || 'none'}" stroke="#fff" stroke-width="5"/>${more}</svg>`,
    ).then(toPng);
  const finger = (x: number, y: number) => `<g transform="translate(${x} ${y}) scale(.5)">${FINGER}</g>`;
  if (isOff) {
    const ban = `<circle cx="34" cy="34" r="24" fill="none" stroke="${COLOURS.coral}" stroke-width="6"/><path d="M17 17L51 51" stroke="${COLOURS.coral}" stroke-width="6"/>`;
    return frame(finger(14, 10) + ban, '#6F9BC4');
  }
  const high = Math.round(Math.max(on.height, on.width / 1.7) * 1.08);
  const broad = Math.round((high * wide) / tall);
  const from = (middle: number, size: number, end: number) =>
    Math.round(Math.min(end - size, Math.max(0, middle - size / 2)));
  const [left, top] = [from(on.x, broad, 1334), from(on.y, high, 750)];
  const mask = `<svg width="${wide}" height="${tall}"><rect width="${wide}" height="${tall}" rx="14"/></svg>`;
  const button = await sharp(image)
    .extract({ left, top, width: broad, height: high })
    .resize(wide, tall, { fit: 'fill' })
    .ensureAlpha()
    .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
    .png()
    .toBuffer();
  const often =
    times > 1
      ? `<text x="${wide - 6}" y="28" font-size="30" text-anchor="end" fill="${COLOURS.coral}" stroke="#fff" stroke-width="6" paint-order="stroke">×${times}</text>`
      : '';
  const around = isTurned ? turning(wide / 2 + 3, tall / 2 + 3, tall * 0.33) : '';
  return sharp(await frame(around + finger(wide * 0.66, tall * 0.7) + often))
    .composite([{ input: button, left: 3, top: 3, blend: 'dest-over' }])
    .png()
    .toBuffer();
}

/** Draws a half circle with arrow heads at both ends, for a button that turns in both directions. */
function turning(x: number, y: number, radius: number) {
  const [left, right] = [x - radius, x + radius];
  const head = (end: number) => `M${end - 10} ${y - 8}L${end} ${y + 4}L${end + 10} ${y - 8}`;
  const way = `M${left} ${y + 2}A${radius} ${radius} 0 0 1 ${right} ${y + 2}${head(left)}${head(right)}`;
  return [
    ['#fff', 12],
    [COLOURS.coral, 6],
  ]
    .map(
      ([colour, width]) =>
        `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
    )
    .join('');
}

/** Sizes of letters. A phone shows the page at half its size, so smaller letters would be illegible. */
const LETTERS = { most: 30, least: 26 };

/** Returns the length of a text in Chinese characters. */
const lengthOf = (words: string) => [...words].reduce((sum, one) => sum + (one > '⺀' ? 1 : 0.58), 0);

/**
 * Splits a text into two lines, preferably after a punctuation mark. Avoids splitting a sum, and avoids beginning a line
 * with a punctuation mark.
 */
function inTwo(words: string): string[] {
  const ways = Array.from({ length: words.length - 1 }, (_, i) => {
    const [first, second] = [words.slice(0, i + 1), words.slice(i + 1)];
    const isTorn = /^[，、：；。！？）》]/.test(second) || /[!-~]\|[!-~]/.test(`${first}|${second}`);
    const lines = [first.replace(/，$/, ''), second];
    const cost = Math.max(...lines.map(lengthOf)) + (isTorn ? 100 : 0) - (/[，、：；。！？]$/.test(first) ? 2 : 0);
    return { lines, cost };
  });
  return ways.reduce((best, way) => (way.cost < best.cost ? way : best)).lines;
}

/** Draws words on a strip, as large as possible. Uses two lines if they would be too small on one. */
async function caption(words: string, width: number) {
  const fits = (line: string) => Math.floor((width - 16) / lengthOf(line));
  const isLong = fits(words) < LETTERS.least;
  const lines = isLong ? inTwo(words) : [words];
  if (lines.some((line) => fits(line) < LETTERS.least)) throw new Error(`"${words}" is too long for its picture`);
  // Use small letters for two lines, so that enough of the picture remains.
  const size = isLong ? LETTERS.least : Math.min(LETTERS.most, fits(words));
  const step = Math.round(size * 1.12);
  const high = size + 14 + step * (lines.length - 1);
  const text = lines.map(
    (line, i) =>
      `<text x="${width / 2}" y="${7 + size * 0.86 + step * i}" font-size="${size}" text-anchor="middle" fill="${COLOURS.ink}">${line.replaceAll('<', '&lt;')}</text>`,
  );
  const strip = `<rect width="${width}" height="${high}" fill="#FFFDF6"/>${text.join('')}`;
  const image = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${high}">${strip}</svg>`;
  return { input: await toPng(await render(image)), high };
}

/**
 * Returns how many rows a page with this many pictures needs. Throws an error if they do not fit: if a step were
 * missing, the player would lose the level.
 */
function rowsFor(count: number) {
  const grid = GRIDS.find(([across, down]) => across * down >= count);
  if (!grid) throw new Error(`${count} pictures do not fit on one page: split it with another hand.mark('hint')`);
  return grid[1];
}

/**
 * Returns the position of a picture in rows that are as equal as possible: 17 pictures in four rows are 5, 4, 4 and 4.
 */
function placeOf(picture: number, of: number, down: number): [row: number, column: number, inRow: number] {
  let column = picture;
  for (let row = 0; ; row++) {
    const inRow = Math.ceil((of - row) / down);
    if (column < inRow) return [row, column, inRow];
    column -= inRow;
  }
}

interface Size {
  width: number;
  height: number;
}

interface Frame extends Size {
  left: number;
  top: number;
}

/** Returns frames in rows that fill the page. */
function inRows(count: number, down: number): Frame[] {
  const height = Math.floor((SIZE.height - GAP * (down - 1)) / down);
  return Array.from({ length: count }, (_, i) => {
    const [row, column, inRow] = placeOf(i, count, down);
    const width = Math.floor((SIZE.width - GAP * (inRow - 1)) / inRow);
    return { left: column * (width + GAP), top: row * (height + GAP), width, height };
  });
}

/** Returns a column of frames for the steps, and a tall frame beside them for the result. */
function besideLast(count: number): Frame[] {
  const steps = inRows(count - 1, count - 1);
  const width = 200;
  const last = { left: width + GAP, top: 0, width: SIZE.width - width - GAP, height: SIZE.height };
  return [...steps.map((frame) => ({ ...frame, width })), last];
}

/** Returns a row of frames for the steps, and below them a wide frame for the upper part of the result. */
function aboveLast(count: number): Frame[] {
  const height = 146;
  const width = Math.floor((SIZE.width - GAP * (count - 2)) / (count - 1));
  const steps = Array.from({ length: count - 1 }, (_, i) => ({ left: i * (width + GAP), top: 0, width, height }));
  return [...steps, { left: 0, top: height + GAP, width: SIZE.width, height: SIZE.height - height - GAP }];
}

/**
 * Draws a finger into an image of the level, and an arrow if there is a goal. Pass a `number` if the image shows
 * several steps.
 */
export async function pointed(
  image: Buffer,
  { from, to, times = 1 }: NonNullable<Scene['points']>,
  number?: number,
): Promise<Buffer> {
  const finger = `<g transform="translate(${from.x} ${from.y}) scale(${to || number ? 0.8 : 1.15})">${FINGER}</g>`;
  const often =
    times > 1
      ? `<text x="${from.x + 84}" y="${from.y + 12}" font-size="84" fill="${COLOURS.coral}" stroke="#fff" stroke-width="18" paint-order="stroke">×${times}</text>`
      : '';
  const turn = number
    ? `<g transform="translate(${from.x - 90} ${from.y - 80}) scale(1.9)">${numbered(number)}</g>`
    : '';
  const arrow = to
    ? [
        ['#fff', 20],
        [COLOURS.coral, 12],
      ].map(([colour, width]) => arrowTo(from, to, `${colour}`, Number(width)))
    : [];
  const drawn = await render(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1334" height="750">${arrow.join('')}${finger}${often}${turn}</svg>`,
  );
  return sharp(image)
    .composite([{ input: await toPng(drawn) }])
    .png()
    .toBuffer();
}

/** Draws rings around positions of the image. */
async function ringed(image: Buffer, spots: Spot[]): Promise<Buffer> {
  const ring = ({ x, y }: Spot) =>
    `<g fill="none"><circle cx="${x}" cy="${y}" r="50" stroke="#fff" stroke-width="16"/><circle cx="${x}" cy="${y}" r="50" stroke="${COLOURS.coral}" stroke-width="9"/></g>`;
  const drawn = `<svg xmlns="http://www.w3.org/2000/svg" width="1334" height="750">${spots.map(ring).join('')}</svg>`;
  return sharp(image)
    .composite([{ input: await toPng(await render(drawn)) }])
    .png()
    .toBuffer();
}

/** Draws a curved arrow. */
function arrowTo(from: Spot, to: Spot, colour: string, width: number) {
  const rise = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 - Math.abs(to.x - from.x) * 0.35 };
  const turn = Math.atan2(to.y - rise.y, to.x - rise.x);
  const wing = (side: number) =>
    `L${to.x - 34 * Math.cos(turn + side * 0.6)} ${to.y - 34 * Math.sin(turn + side * 0.6)}`;
  return `<path d="M${from.x} ${from.y}Q${rise.x} ${rise.y} ${to.x} ${to.y}M${to.x} ${to.y}${wing(1)}M${to.x} ${to.y}${wing(-1)}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
}

function framesFor(count: number, ending: Ending) {
  if (ending === 'large') return besideLast(count);
  return ending === 'wide' ? aboveLast(count) : inRows(count, rowsFor(count));
}

/** Returns the part of the image to show for a step, in a picture of this size. */
function partAround(at: Area, { points, rings }: Scene, { width, height }: Size, ending: Ending) {
  // Show more of the level around large items.
  const most = Math.min(750, Math.floor((1334 * height) / width));
  const enough = Math.max(SIGHT, points?.to ? 0 : at.width) * Math.sqrt(height / width);
  const way = points?.to ? Math.max(at.height, (at.width * height) / width) : 0;
  const tall = Math.min(most, Math.round(Math.max(enough, way)));
  const wide = Math.min(1334, Math.round((tall * width) / height));
  // If the picture shows only a tool, include more of the middle of the level, where the tool mostly works.
  const shift = points || rings?.length ? 0 : ending === 'large' ? 0.1 : 0.4;
  const start = (from: number, middle: number, size: number, end: number) =>
    Math.round(Math.min(end - size, Math.max(0, from + (middle - from) * shift - size / 2)));
  return { left: start(at.x, MIDDLE.x, wide, 1334), top: start(at.y, MIDDLE.y, tall, 750), width: wide, height: tall };
}

/**
 * Returns the position of a picture's number, which is always in a corner. If possible, the number covers neither the
 * head of an arrow nor a ring.
 */
function numberIn({ width, height }: Size, part: Frame, { points, rings }: Scene) {
  const scale = height / part.height;
  const counts = [points?.to ?? [], rings ?? []].flat();
  const corners = [
    [0, 0],
    [0, height],
    [width, 0],
  ] as const;
  const isFree = ([x, y]: (typeof corners)[number]) =>
    counts.every((spot) => Math.hypot((spot.x - part.left) * scale - x, (spot.y - part.top) * scale - y) >= NUMBER * 2);
  const [x, y] = corners.find(isFree) ?? corners[0];
  return { left: x ? width - NUMBER - 5 : 5, top: y ? height - NUMBER - 5 : 5 };
}

/** Draws a single picture of a page, with everything on it. */
async function panel(scene: Scene, frame: Frame, number: number, ending: Ending, position: string) {
  const { image, at, points, rings, touch, says } = scene;
  const { left, top, width } = frame;
  const words = says && (await caption(says, width));
  const size = { width, height: words ? frame.height - words.high : frame.height };
  const marked = rings?.length ? await ringed(image, rings) : image;
  const picture = sharp(points ? await pointed(marked, points) : marked);
  const part = at && partAround(at, scene, size, ending);
  if (part) picture.extract(part);
  const layers: OverlayOptions[] = [
    { input: await picture.resize({ ...size, fit: 'cover', position }).toBuffer(), left, top },
  ];
  if (part) {
    const spot = numberIn(size, part, scene);
    layers.push({ input: await badge(number), left: left + spot.left, top: top + spot.top });
  }
  if (part && touch) {
    const { data, info } = await sharp(await corner(image, touch)).toBuffer({ resolveWithObject: true });
    // Put the button on the other side, so that it does not cover the item.
    const isRight = at.x > part.left + part.width * 0.64;
    layers.push({ input: data, left: left + (isRight ? 50 : width - info.width), top: top + 2 });
  }
  if (words) layers.push({ input: words.input, left, top: top + size.height });
  return layers;
}

/** Draws a page of the hint. Scenes without `at` have no number. */
export async function comic(scenes: Scene[], ending: Ending) {
  const frames = framesFor(scenes.length, ending);
  // If a page has a single picture, what the player touches is often at its bottom.
  const position = ending === 'wide' ? 'top' : scenes.length === 1 ? 'bottom' : 'centre';
  const panels = await Promise.all(scenes.map((scene, i) => panel(scene, frames[i]!, i + 1, ending, position)));
  const page = sharp({ create: { ...SIZE, channels: 3, background: '#fff8ea' } }).composite(panels.flat());
  return sharp(await page.png().toBuffer());
}
