// Takes pictures of any screen or level in a real browser, and puts them into one file:
//
//   npm run shot -- level9                      the start of the level, also on a phone and on a tablet
//   npm run shot -- level9 --play win           a win at each `hand.mark`; `lose` shows a loss, `hard` the hard mode
//   npm run shot -- home --at 1,4               the home screen after one and after four seconds
//   npm run shot -- catHouse                    the cat house
//   npm run shot -- boxForm finishForm          template screens; src/templates/bundle.ts lists their names
//   npm run shot -- level9 --do "drag 闹钟 抽屉; wait 2; tap -200,80"    positions are measured from the middle
//   npm run shot -- level9 --do 'open respawnWindow {}; wait 1'         the level with an open window
//   npm run shot -- level2 level5 showcase --size 844x390 --size 390x844
//
// --size: the window size. --out: the file. --no-strip: writes each picture to its own file, in full size. --result:
// with --play, continues to the result screen.

import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import sharp, { type Sharp } from 'sharp';
import type { Plays, Spot } from '../src/play/hand';
import type { EntityName } from '../src/script/framework/entity/EntityLogic';
import type { FormName } from '../src/script/framework/ui/UIForm';
import { type Sight, withGame } from './game.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  allowNegative: true,
  options: {
    at: { type: 'string', default: '2' },
    do: { type: 'string', default: '' },
    play: { type: 'string' },
    size: { type: 'string', multiple: true },
    strip: { type: 'boolean', default: true },
    result: { type: 'boolean', default: false },
    out: { type: 'string' },
  },
});
const names = positionals.length ? positionals : ['home'];
const out = values.out ?? `shots/${names.join('-')}${values.play ? `-${values.play}` : ''}.png`;

/** The design size, a long phone, and a tablet. */
const [DESIGN, ...OTHERS] = ['1334x750', '844x390', '1024x768'] as const;

interface Shot {
  label: string;
  image: Buffer;
}

const save = (image: Sharp, file: string) =>
  (/png$/.test(file) ? image.png({ palette: true }) : image.jpeg({ quality: 72, mozjpeg: true })).toFile(file);

const WIDTH = 667;
const GAP = 8;

/** Puts all pictures into one file, in rows, as large as on a phone. */
async function saveStrip(shots: Shot[]) {
  const across = shots.length > 4 ? 3 : 2;
  const small = await Promise.all(
    shots.map(({ image }) =>
      sharp(image).resize(WIDTH, WIDTH, { fit: 'inside' }).toBuffer({ resolveWithObject: true }),
    ),
  );
  let top = 0;
  const parts = [];
  for (let i = 0; i < small.length; i += across) {
    const row = small.slice(i, i + across);
    parts.push(...row.map(({ data }, column) => ({ input: data, left: column * (WIDTH + GAP), top })));
    top += Math.max(...row.map(({ info }) => info.height)) + GAP;
  }
  const width = Math.min(across, small.length) * (WIDTH + GAP) - GAP;
  await save(sharp({ create: { width, height: top - GAP, channels: 3, background: '#7a4526' } }).composite(parts), out);
  console.log(`${shots.map(({ label }, i) => `${i + 1}. ${label}`).join('   ')}\n${out}`);
}

async function saveEach(shots: Shot[]) {
  for (const [i, { label, image }] of shots.entries()) {
    const file = out.replace(/(\.\w+)?$/, (end) => `-${i + 1}${end || '.png'}`);
    await save(sharp(image), file);
    console.log(`${file}  ${label}`);
  }
}

/** Lets the game run in short steps, so that pictures can finish loading in between. */
async function wait({ page }: Sight, seconds: number) {
  for (let left = seconds; left > 1e-6; left -= 0.5) {
    await page.evaluate((step) => window.tidora.step(step), Math.min(0.5, left));
    await page.waitForTimeout(10);
  }
}

async function act(sight: Sight, line: string) {
  const [verb, ...spots] = line.trim().split(/\s+/);
  if (verb === 'wait') return wait(sight, Number(spots[0]));
  await sight.page.evaluate(
    ([verb, spots]) => {
      const game = window.tidora;
      const { hand } = game;
      const places = (spots as string[]).map((spot): Spot => {
        const [x, y] = spot.split(',').map(Number);
        return y === undefined ? spot : hand.at(x!, y);
      });
      if (verb === 'open') game.open(spots![0] as EntityName, JSON.parse(spots![1] ?? 'null'));
      else if (verb === 'tap') hand.tap(places[0]!);
      else if (verb === 'drag') hand.drag(places[0]!, ...places.slice(1));
      else throw new Error(`unknown action "${verb}". There are: wait, tap, drag, open, shot`);
      game.step(1 / 30);
    },
    [verb, spots] as const,
  );
}

await withGame(async (sight) => {
  const shots: Shot[] = [];
  const add = async (label: string) => void shots.push({ label, image: await sight.page.screenshot() });

  async function show(name: string, size: string, play = values.play) {
    const [level, label] = [Number(/^level(\d+)$/.exec(name)?.[1]), size === DESIGN ? name : `${name} ${size}`];
    await sight.resize(size);
    if (level && play) {
      for await (const mark of sight.play(level, play as keyof Plays, values.result)) await add(mark);
      return;
    }
    if (level) await sight.enter(level);
    else if (name === 'catHouse') await sight.visitCat();
    else if (name === 'home') await sight.visitHome();
    else if (name !== 'showcase') await sight.pushForm(name as FormName);
    let now = 0;
    for (const moment of values.at.split(',').map(Number)) {
      await wait(sight, moment - now);
      now = moment;
      await add(`${label} ${moment} s`);
    }
    const lines = values.do.split(';').filter((part) => part.trim());
    for (const line of lines) await (line.trim() === 'shot' ? add('shot') : act(sight, line));
    if (lines.length) await add(`${label} after that`);
  }

  try {
    for (const name of names) {
      await sight.open(name === 'showcase' ? 'showcase.html' : '');
      if (values.size) for (const size of values.size) await show(name, size);
      else {
        // In the other window sizes, do not play the level: its start is enough. These pictures come last.
        const before = shots.splice(0);
        for (const size of OTHERS) await show(name, size, '');
        const others = shots.splice(0, shots.length, ...before);
        await show(name, DESIGN).finally(() => shots.push(...others));
      }
    }
  } catch (error) {
    await add('where it failed').catch(() => {});
    throw error;
  } finally {
    await mkdir(dirname(out), { recursive: true });
    if (shots.length) await (values.strip ? saveStrip : saveEach)(shots);
  }
});
