// Takes the hints of a level, pictures of it as its playthrough solves it, and a corner of its start for the level list.
//
//   npm run hint -- 5 14        for these levels; without a number for all
//
// A page shows the level as it is then, or the steps that have led there where tools have their order. A level with more
// pages, or one whose solved look hides what matters, says `hand.mark('hint')` at the moments that count; after 'hint large'
// what the steps have led to is as tall as the page, after 'hint wide' as wide; after 'hint enough' the level only repeats
// what has been told.
//
// `hand.mark('1 灯 (tap)')` lays the finger on the lamp, `(tap ×2)` taps it twice; `hand.mark('2 插头 (→插座)')` draws an
// arrow from the plug to the socket, `(→190,55)` one to that place, from the middle of the screen, and `(|80,190,-60)` one
// along which it is cut, at 80 from 190 down to -60.
// One or two such steps are drawn into the page itself, two with their numbers, which then shows the level as it was before the last of them. Words
// stand under a picture: `hand.mark('3 零钱 "50-36=14"')`, `hand.mark('hint "再来一遍"')`. `(○-90,40○12,40)` draws rings around
// what counts, also behind an arrow: `(→插座○12,40)`. A game tells what its buttons do: `hand.mark('1 猫 (跳 ×2)')` shows the
// cat, and in a corner the button that is tapped twice, `(↻steeringWheel)` one that is turned; "(off)" says to touch nothing.
//
// The card shows the most lively corner; `hand.mark('card')` takes it at another moment, `hand.mark('card 盖')` around that
// thing, and `hand.mark('card 190,55,640')` around that place, from the middle of the screen, and so wide.

import { readdirSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import sharp, { type Sharp } from 'sharp';
import { ENOUGH, pageOf, stepOf } from '../src/play/steps.ts';
import { LEVELS } from '../src/sheets/source/levels.ts';
import { type Area, comic, pointed, type Scene } from './comic.ts';
import { withGame } from './game.ts';
import { tell } from './told.ts';

const all = readdirSync('src/levels').flatMap((name) => Number(/^level(\d+)$/.exec(name)?.[1]) || []);
const levels = process.argv.length > 2 ? process.argv.slice(2).map((name) => Number(name.replace('level', ''))) : all;

/** With the hands that point, where a step is a tap. */
async function look(page: Page, keepsHands = false) {
  await page.evaluate((keepsHands) => window.tidora.bare(keepsHands), keepsHands);
  const image = await page.screenshot();
  await page.evaluate(() => window.tidora.dress());
  return image;
}

const save = async (image: Sharp, file: string, steps: number) => {
  const picture = await image.webp({ preset: 'picture', quality: 64, effort: 6, smartDeblock: true }).toBuffer();
  await writeFile(file, file.endsWith('hint.webp') ? tell(picture, steps) : picture);
  console.log(file);
};

/** Where something is, and how wide, in pixels of the window. A finger touches it in the middle, wherever it turns. */
const whereIs = (page: Page, name: string, isTouched = false) =>
  page.evaluate(
    ([name, isTouched]) => {
      const thing = window.tidora.hand.findAll(name).at(-1);
      if (!thing) return undefined;
      const { left, right, top, bottom } = thing.box();
      const spot = thing.toWorld(isTouched ? { x: (left + right) / 2, y: (top + bottom) / 2 } : undefined);
      return { x: spot.x, y: 750 - spot.y, width: thing.width, height: thing.height };
    },
    [name, isTouched] as const,
  );

/** So many steps are told one by one. */
const STORY = 3;

/** Where a step's thing is to be touched, and where it goes. */
async function pointsFor(page: Page, thing: Area, goal: string | undefined, cut: string | undefined) {
  if (cut) {
    const [x, top, bottom] = cut.split(',');
    return { from: spotAt(`${x},${top}`), to: spotAt(`${x},${bottom}`) };
  }
  if (goal === undefined) return undefined;
  // An open door is half out of sight.
  const [left, right] = [Math.max(0, thing.x - thing.width / 2), Math.min(1334, thing.x + thing.width / 2)];
  const from = { ...thing, x: (left + right) / 2 };
  if (!goal) return { from };
  const place = spotAt(goal);
  const to = Number.isNaN(place.x) ? await whereIs(page, goal) : place;
  if (!to) throw new Error(`a step of the hint leads to "${goal}", which is not to be seen`);
  return { from, to };
}

/** A place that a play names, from the middle of the screen. */
function spotAt(place: string) {
  const [x, y] = place.split(',').map(Number) as [number, number];
  return { x: 667 + x, y: 375 - y, width: 0, height: 0 };
}

/** All of these are to be seen. */
function allOf(spots: { x: number; y: number }[]): Area {
  const [left, right] = [Math.min(...spots.map(({ x }) => x)), Math.max(...spots.map(({ x }) => x))];
  const [top, bottom] = [Math.min(...spots.map(({ y }) => y)), Math.max(...spots.map(({ y }) => y))];
  const size = Math.max(right - left, (bottom - top) * 1.7) + 160;
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: size, height: size };
}

/** All of the way is to be seen, and the place it leads to. */
function wholeWay({ from, to }: NonNullable<Scene['points']>, rings: { x: number; y: number }[]): Area {
  if (!to) return from;
  // The arrow is a bow.
  const bow = (from.y + to.y) / 2 - Math.abs(to.x - from.x) * 0.175;
  const [xs, ys] = [rings.map(({ x }) => x), rings.map(({ y }) => y)];
  const [left, right] = [Math.min(from.x, to.x - to.width / 2, ...xs), Math.max(from.x, to.x + to.width / 2, ...xs)];
  const top = Math.min(from.y, bow, to.y - to.height / 2, ...ys);
  const bottom = Math.max(from.y + 40, to.y + to.height / 2, ...ys);
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: right - left + 160, height: bottom - top + 120 };
}

/** One sees all that is cut, and the knife. */
const wholeThing = ({ width, height, ...spot }: Area): Area => ({ ...spot, width: width + 80, height: height + 200 });

/** The part of a level that its card shows, and the card's size in pixels. */
const CORNER = { width: 640, height: 490 };
const CARD = { width: 235, height: 180 };

/** Pixels of the picture for one that is looked at. */
const STEP = 10;

const small = (image: Buffer) =>
  sharp(image)
    .removeAlpha()
    .resize(Math.ceil(1334 / STEP))
    .raw()
    .toBuffer({ resolveWithObject: true });

/**
 * The corner in which the most colourful things lie, best in its middle. Where one thing is worked on, `solved` is how it
 * will look: what changes most is what it is about.
 */
async function cornerOf(image: Buffer, solved = image) {
  const [{ data, info }, { data: later }] = await Promise.all([small(image), small(solved)]);
  const hue = (x: number, y: number, by: 0 | 1) => {
    const at = (y * info.width + x) * 3 + by;
    return data[at]! - data[at + 1]!;
  };
  const worths = new Float32Array(info.width * info.height);
  for (let y = 0; y < info.height - 1; y++)
    for (let x = 0; x < info.width - 1; x++) {
      const at = (y * info.width + x) * 3;
      const colours = ([0, 1] as const).reduce<number>((sum, by) => {
        const here = hue(x, y, by);
        return sum + Math.abs(here - hue(x + 1, y, by)) + Math.abs(here - hue(x, y + 1, by));
      }, 0);
      const change = [0, 1, 2].reduce((sum, i) => sum + Math.abs(data[at + i]! - later[at + i]!), 0);
      worths[y * info.width + x] = Math.min(120, colours) + Math.min(120, change);
    }
  const [wide, tall] = [Math.floor(CORNER.width / STEP), Math.floor(CORNER.height / STEP)];
  let best = { left: 0, top: 0, worth: -1 };
  for (let top = 8; top + tall < info.height; top += 2)
    for (let left = 2; left + wide < info.width; left += 2) {
      let worth = 0;
      for (let y = 0; y < tall; y++)
        for (let x = 0; x < wide; x++) {
          const middle = 1 - Math.max(Math.abs((2 * x) / wide - 1), Math.abs((2 * y) / tall - 1)) ** 2;
          worth += worths[(top + y) * info.width + left + x]! * middle;
        }
      if (worth > best.worth) best = { left, top, worth };
    }
  return cardOf(image, best.left * STEP, best.top * STEP);
}

const cardOf = (image: Buffer, left: number, top: number, { width, height } = CORNER) =>
  sharp(image).extract({ left, top, width, height }).resize(CARD);

/** A part that a play names itself: its middle, and how wide it is. */
function chosen(image: Buffer, place: string) {
  const [x, y, wide] = place.split(',').map(Number) as [number, number, number];
  const size = { width: wide, height: Math.floor((wide * CORNER.height) / CORNER.width) };
  return cardOf(image, Math.round(667 + x - wide / 2), Math.round(375 - y - size.height / 2), size);
}

/** With this in its middle. Near the window's edge it shows less, and that larger. */
function around(image: Buffer, { x, y }: { x: number; y: number }) {
  const near = Math.min(1, Math.max(0.55, Math.min(x, 1334 - x) / (CORNER.width * 0.42)));
  const size = { width: Math.round(CORNER.width * near), height: Math.round(CORNER.height * near) };
  const from = (middle: number, size: number, all: number) =>
    Math.round(Math.min(all - size, Math.max(0, middle - size / 2)));
  return cardOf(image, from(x, size.width, 1334), from(y, size.height, 750), size);
}

await withGame(async (sight) => {
  await sight.open();
  for (const level of levels) {
    const folder = `src/levels/level${level}`;
    const pages = LEVELS.find(([ID]) => ID === level)?.[8] ?? 1;
    const story: Scene[] = [];
    // Nothing is kept of a play that is lost after all, or whose steps are not all told.
    const made: [Sharp, string][] = [];
    let taken = 0;
    let steps = 0;
    let isTold = false;
    let start: Buffer | undefined;
    let hero: Awaited<ReturnType<typeof whereIs>>;
    let place: string | undefined;
    let solved: Buffer | undefined;
    await sight.page.evaluate(() => {
      window.tidora.marksAll = true;
    });
    for await (const mark of sight.play(level, 'win')) {
      if (isTold) continue;
      isTold = mark === ENOUGH;
      // Behind closed curtains there is nothing to see: such a level marks its own moment.
      const card = /^card ?(.*)/.exec(mark);
      if (mark === 'start' || card) start = await look(sight.page);
      if (card?.[1]?.includes(',')) place = card[1];
      else if (card?.[1]) hero = await whereIs(sight.page, card[1]);
      const step = stepOf(mark);
      const button = step?.button;
      const at = step ? await whereIs(sight.page, step.thing, step.goal !== undefined || !!step.cut) : undefined;
      const isOff = button === 'off';
      const on = isOff || !button ? ('off' as const) : await whereIs(sight.page, button);
      if (!on) throw new Error(`level ${level}: "${mark}" finds no "${button}"`);
      const points = at && (await pointsFor(sight.page, at, step!.goal, step!.cut));
      const touch = button ? { on, times: step!.times, isTurned: step!.isTurned } : undefined;
      const rings = step?.rings.map(spotAt) ?? [];
      if (at) steps++;
      if (at)
        story.push({
          image: await look(sight.page, !points && !isOff),
          at: step!.cut ? wholeThing(at) : points ? wholeWay(points, rings) : rings.length ? allOf([at, ...rings]) : at,
          rings,
          ...(points && { points: { ...points, times: step!.times } }),
          ...(touch && { touch }),
          ...(step!.says && { says: step!.says }),
        });
      if (at && taken === pages) throw new Error(`level ${level}: "${mark}" comes after the last page of its hint`);
      const last = isTold ? { ending: undefined, says: undefined } : pageOf(mark);
      if (taken === pages || !last) continue;
      const { ending, says } = last;
      taken++;
      const isStory = story.length >= (ending ? 1 : STORY);
      // What ends by itself would be over by the time that all is at rest.
      if (mark === 'end' && !isStory) await sight.page.evaluate(() => window.tidora.rest());
      let image = await look(sight.page);
      // A few last steps are drawn into the one picture.
      const ways = isStory ? [] : story.flatMap(({ points }) => points ?? []);
      if (ways.length) image = story.at(-1)!.image;
      for (const [i, points] of ways.entries())
        image = await pointed(image, points, ways.length > 1 ? i + 1 : undefined);
      const hint = await comic([...(isStory ? story : []), { image, ...(says && { says }) }], ending);
      made.push([hint, `${folder}/hint${taken > 1 ? taken : ''}.webp`]);
      story.length = 0;
      solved = isStory ? image : undefined;
    }
    if (start) {
      const corner = place ? chosen(start, place) : hero ? around(start, hero) : await cornerOf(start, solved);
      made.push([corner, `${folder}/card.webp`]);
    }
    if (taken < pages)
      throw new Error(
        `level ${level} has ${pages} hint pages: its play says hand.mark('hint') at ${pages - 1} moments`,
      );
    for (const [image, file] of made) await save(image, file, steps);
  }
});
