// What runs in the page itself, before the game has come: it asks for whatever the first screens need, and helps where the
// line does not. tools/page.ts compiles it into index.html; nothing else of the game is there by then.

import { startAnew } from './anew';
import { openCanvas } from './canvas';
import { begin } from './first';
import { bring, clearAway, fetchPicture, hurry } from './line';

/** Addresses. While the game is being made it asks for all but its first script itself. */
export interface Needs {
  script: string;
  /** The cat's empty room: the first picture of all. */
  room?: string;
  /** For the loading screen. */
  pictures: string[];
  /** For the home screen. */
  later: { pictures: string[]; scripts: string[] };
}

declare const NEEDS: Needs;

/** Pictures that are on their way before the game asks for them, by the names of their files. */
const ahead = new Map<string, Promise<ImageBitmap>>();
const nameOf = (address: string) => address.slice(address.lastIndexOf('/') + 1);

function prepare(pictures: string[], moment?: Promise<unknown>) {
  for (const address of pictures) {
    const picture = moment ? moment.then(() => fetchPicture(address)) : fetchPicture(address);
    ahead.set(nameOf(address), picture);
    // The game asks anew.
    picture.catch(() => ahead.delete(nameOf(address)));
  }
}

function bringPicture(address: string): Promise<ImageBitmap> {
  const picture = ahead.get(nameOf(address)) ?? fetchPicture(address);
  // Whoever has it may close it.
  ahead.delete(nameOf(address));
  return picture;
}

const services = { bring, bringPicture, clearAway, hurry, startAnew };

declare global {
  /** What the page does for the game in a browser. */
  var page: typeof services | undefined;
}
globalThis.page = services;

const { script, room, pictures, later } = NEEDS;
if (room) document.getElementById('wait')!.style.setProperty('--room', `url(${room})`);
const hasRun = begin(script);
prepare(pictures);
prepare(later.pictures, hasRun);
hasRun.then(() => {
  for (const script of later.scripts) bring(script).catch(() => {});
});

// The graphics card starts meanwhile, which takes a cheap phone as long as a picture.
setTimeout(openCanvas);
