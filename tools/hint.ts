// Takes the pictures of the hints and of the level list, while a playthrough solves the level:
//
//   npm run hint -- 5 14        for these levels; without a number, for all levels
//
// The playthrough marks the moments with `hand.mark(...)`. A step has a number and the item that its picture shows:
//
//   '12 剪刀'                   the scissors and their surroundings, mostly towards the middle of the level
//   '1 灯 (tap)'                a finger on the lamp; with (tap ×2), it taps twice
//   '2 插头 (→插座)'            an arrow from the plug to the socket; (→190,55) leads to this position
//   '2 杯子 (→杯子)'            an arrow from the cup to its place
//   '2 蛋糕 (|80,190,-60)'      an arrow that cuts the cake at x = 80, from y = 190 down to y = -60
//   '3 盘子 (○-90,40○12,40)'    rings around these positions; also possible after an arrow: (→插座○12,40)
//   '1 猫 (跳 ×2)'              the cat, and in a corner the button "跳", which is tapped twice
//   '1 车 (↻方向盘)'            the same with a button that is turned
//   '3 开始 (off)'              a sign not to touch anything
//   '3 零钱 "50-36=14"'         words below the picture; they come last, after any of the above
//
// Positions are measured from the middle of the screen. If a mark needs the positions of nodes, `wayTo` and `ringsAt`
// in `src/play/steps.ts` write them.
//
// The hint gets a page at the end of the level, and at these marks:
//
//   'hint'                      the steps since the last page, and their result
//   'hint large', 'hint wide'   the same, with the picture of the result as tall or as wide as the page
//   'hint "再来一遍"'           the same, with words below the picture of the result
//   'hint enough'               no page: the hint is complete, and the rest of the level only repeats it
//
// Usually, each step has its own picture. If a page has at most two steps, a single picture can show them: the level
// before the last step. For this, each step needs a finger or an arrow, and must have no words. On pages with
// 'hint large' or 'hint wide', each step always has its own picture.
//
// A hint has as many pages as the scene of the level imports. If the hint is complete before the end of the level, the
// end adds no page.
//
// The picture in the level list shows the liveliest part of the level at its start. 'card' takes it at another moment,
// 'card 盖' around this item, and 'card 190,55,640' around this position, 640 units wide.

import { readdirSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import type { Sharp } from 'sharp';
import { ENOUGH, pageOf, stepOf } from '../src/play/steps.ts';
import { around, chosen, cornerOf } from './card.ts';
import { type Area, comic, pointed, type Scene } from './comic.ts';
import { type Sight, withGame } from './game.ts';
import { hintPages } from './hints.ts';
import { type Told, tell } from './told.ts';

const all = readdirSync('src/levels').flatMap((name) => Number(/^level(\d+)$/.exec(name)?.[1]) || []);
const levels = process.argv.length > 2 ? process.argv.slice(2).map((name) => Number(name.replace('level', ''))) : all;

/** Takes a screenshot of the level alone. With `keepsHands`, guiding hands of the game stay visible. */
async function look(page: Page, keepsHands = false) {
  await page.evaluate((keepsHands) => window.tidora.bare(keepsHands), keepsHands);
  const image = await page.screenshot();
  await page.evaluate(() => window.tidora.dress());
  return image;
}

const save = async (image: Sharp, file: string, told: Told) => {
  const picture = await image.webp({ preset: 'picture', quality: 64, effort: 6, smartDeblock: true }).toBuffer();
  await writeFile(file, file.endsWith('hint.webp') ? tell(picture, told) : picture);
  console.log(file);
};

/**
 * Returns the position and size of a node in pixels of the window. With `isTouched`, the position is the middle of the
 * node, otherwise its anchor.
 */
const whereIs = (page: Page, name: string, isTouched = false) =>
  page.evaluate(
    ([name, isTouched]) => {
      const thing = window.tidora.hand.findAll(name).at(-1);
      if (!thing) return undefined;
      const { left, right, top, bottom } = thing.box();
      const spot = thing.toWorld(isTouched ? { x: (left + right) / 2, y: (top + bottom) / 2 } : undefined);
      const { a, b, c, d } = thing.worldMatrix();
      const size = { width: thing.width * Math.hypot(a, b), height: thing.height * Math.hypot(c, d) };
      return { x: spot.x, y: 750 - spot.y, ...size };
    },
    [name, isTouched] as const,
  );

/** Returns the place to which the guiding hand would bring an item. */
const placeOf = (page: Page, name: string) =>
  page.evaluate((name) => {
    const { hand } = window.tidora;
    const thing = hand.find(name);
    const to = hand.map.moveOf(thing)?.to;
    return to && { x: to.x, y: 750 - to.y, width: thing.width, height: thing.height };
  }, name);

/**
 * From this number of steps on, each step has its own picture. Fewer steps share one picture if fingers and arrows
 * explain them without words. If the last picture of the page is enlarged, steps never share a picture.
 */
const STORY = 3;
const isDrawn = ({ points, says }: Scene) => points !== undefined && !says;

/** Returns where the player touches the item of a step, and where the item goes. */
async function pointsFor(page: Page, at: Area, { thing, goal, cut }: NonNullable<ReturnType<typeof stepOf>>) {
  if (cut) {
    const [x, top, bottom] = cut.split(',');
    return { from: spotAt(`${x},${top}`), to: spotAt(`${x},${bottom}`) };
  }
  if (goal === undefined) return undefined;
  // Part of an open door may be outside of the window. Point at the middle of the rest.
  const [left, right] = [Math.max(0, at.x - at.width / 2), Math.min(1334, at.x + at.width / 2)];
  const from = { ...at, x: (left + right) / 2 };
  if (!goal) return { from };
  const place = spotAt(goal);
  const to = !Number.isNaN(place.x) ? place : await (goal === thing ? placeOf(page, thing) : whereIs(page, goal));
  if (!to) throw new Error(`a step of the hint leads to "${goal}", which is not visible`);
  return { from, to };
}

/** Converts a text such as "190,55", measured from the middle of the screen, to a position in pixels of the window. */
function spotAt(place: string) {
  const [x, y] = place.split(',').map(Number) as [number, number];
  return { x: 667 + x, y: 375 - y, width: 0, height: 0 };
}

/** Returns an area that contains all these positions. */
function allOf(spots: { x: number; y: number }[]): Area {
  const [left, right] = [Math.min(...spots.map(({ x }) => x)), Math.max(...spots.map(({ x }) => x))];
  const [top, bottom] = [Math.min(...spots.map(({ y }) => y)), Math.max(...spots.map(({ y }) => y))];
  const size = Math.max(right - left, (bottom - top) * 1.7) + 160;
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: size, height: size };
}

/** Returns an area that contains the whole arrow, its goal and the rings. Without an arrow, returns the item. */
function wholeWay({ from, to }: NonNullable<Scene['points']>, rings: { x: number; y: number }[]): Area {
  if (!to) return from;
  // The arrow is curved, so its middle is higher than its ends.
  const bow = (from.y + to.y) / 2 - Math.abs(to.x - from.x) * 0.175;
  const [xs, ys] = [rings.map(({ x }) => x), rings.map(({ y }) => y)];
  const [left, right] = [Math.min(from.x, to.x - to.width / 2, ...xs), Math.max(from.x, to.x + to.width / 2, ...xs)];
  const top = Math.min(from.y, bow, to.y - to.height / 2, ...ys);
  const bottom = Math.max(from.y + 40, to.y + to.height / 2, ...ys);
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: right - left + 160, height: bottom - top + 120 };
}

/** Returns an area that contains the whole item and the arrow that cuts it. */
const wholeThing = ({ width, height, ...spot }: Area): Area => ({ ...spot, width: width + 80, height: height + 200 });

/** Takes the picture of a step. Returns undefined if the mark is no step, or if the item is not visible. */
async function sceneOf(page: Page, mark: string): Promise<Scene | undefined> {
  const step = stepOf(mark);
  if (!step) return undefined;
  const { thing, goal, cut, button, times, isTurned, says } = step;
  const at = await whereIs(page, thing, goal !== undefined || !!cut);
  if (!at) return undefined;
  const on = button && button !== 'off' ? await whereIs(page, button) : 'off';
  if (!on) throw new Error(`"${mark}": there is no visible button "${button}"`);
  const way = await pointsFor(page, at, step);
  const rings = step.rings.map(spotAt);
  const seen = () => {
    if (cut) return wholeThing(at);
    if (way) return wholeWay(way, rings);
    return rings.length ? allOf([at, ...rings]) : at;
  };
  return {
    image: await look(page, !way && button !== 'off'),
    at: seen(),
    rings,
    points: way && { ...way, times },
    touch: button ? { on, times, isTurned } : undefined,
    says,
  };
}

/** Draws several steps into the picture of the last one. Returns undefined if they need no finger. */
async function inOne(steps: Scene[]) {
  const ways = steps.flatMap(({ points }) => points ?? []);
  if (!ways.length) return undefined;
  let { image } = steps.at(-1)!;
  for (const [i, way] of ways.entries()) image = await pointed(image, way, ways.length > 1 ? i + 1 : undefined);
  return image;
}

/**
 * Takes a screenshot. Returns a function that cuts the picture for the level list out of the screenshot. If `place` is
 * empty, the function chooses the part itself. A picture of the solved level helps it to choose.
 */
async function cardAt(page: Page, place: string): Promise<(solved?: Buffer) => Sharp | Promise<Sharp>> {
  const image = await look(page);
  if (place.includes(',')) return () => chosen(image, place);
  const hero = place ? await whereIs(page, place) : undefined;
  return (solved) => (hero ? around(image, hero) : cornerOf(image, solved));
}

/**
 * Plays a level, and saves its hint pages and its picture for the level list. Saves nothing if the level is lost or the
 * pages are not complete.
 */
async function take(sight: Sight, level: number) {
  const { page } = sight;
  const count = hintPages(level);
  const pages: Sharp[] = [];
  let untold: Scene[] = [];
  const told: Told = { steps: 0, recipe: [] };
  let isTold = false;
  let card: Awaited<ReturnType<typeof cardAt>> | undefined;
  let solved: Buffer | undefined;
  for await (const mark of sight.play(level, 'win')) {
    if (mark === 'start') told.recipe = await page.evaluate(() => window.tidora.recipe);
    isTold ||= mark === ENOUGH;
    if (isTold) continue;
    // If the level starts with closed curtains, its playthrough marks a later moment with 'card'.
    const place = mark === 'start' ? '' : /^card ?(.*)/.exec(mark)?.[1];
    if (place !== undefined) card = await cardAt(page, place);
    const scene = await sceneOf(page, mark);
    if (scene && pages.length === count) throw new Error(`"${mark}" comes after the last page of the hint`);
    if (scene) untold.push(scene);
    if (scene) told.steps++;
    const last = pageOf(mark);
    if (!last || pages.length === count) continue;
    const isStory = untold.length >= (last.ending ? 1 : STORY) || !untold.every(isDrawn);
    // Wait until all items lie still. Do not wait if each step has its own picture: the level could be over by then.
    if (mark === 'end' && !isStory) await page.evaluate(() => window.tidora.rest());
    const image = (!isStory && (await inOne(untold))) || (await look(page));
    pages.push(await comic([...(isStory ? untold : []), { image, says: last.says }], last.ending));
    untold = [];
    solved = isStory ? image : undefined;
  }
  if (pages.length < count)
    throw new Error(`the hint has only ${pages.length} of ${count} pages: add hand.mark('hint')`);
  const folder = `src/levels/level${level}`;
  for (const [i, hint] of pages.entries()) await save(hint, `${folder}/hint${i ? i + 1 : ''}.webp`, told);
  if (card) await save(await card(solved), `${folder}/card.webp`, told);
}

await withGame(async (sight) => {
  await sight.open();
  await sight.page.evaluate(() => {
    window.tidora.marksAll = true;
  });
  for (const level of levels)
    await take(sight, level).catch((cause: Error) => {
      throw new Error(`level ${level}: ${cause.message}`, { cause });
    });
});
