// Runs in the page before the game has loaded: starts the downloads that the first screens need, and retries them.
// tools/page.ts compiles this module into index.html, so it must not import anything else of the game.

import { startAnew } from './anew';
import { openCanvas } from './canvas';
import { begin } from './first';
import { bring, clearAway, fetchPicture, hurry } from './line';

/** URLs to load. The development server lists only the first script. */
export interface Needs {
  script: string;
  /** The empty room, which is the first picture to appear. */
  room?: string;
  /** Pictures of the loading screen. */
  pictures: string[];
  /** Files of the home screen. */
  later: { pictures: string[]; scripts: string[] };
}

declare const NEEDS: Needs;

/** Pictures that are already being downloaded, by file name. */
const ahead = new Map<string, Promise<ImageBitmap>>();
const nameOf = (address: string) => address.slice(address.lastIndexOf('/') + 1);

function prepare(pictures: string[], moment?: Promise<unknown>) {
  for (const address of pictures) {
    const picture = moment ? moment.then(() => fetchPicture(address)) : fetchPicture(address);
    ahead.set(nameOf(address), picture);
    // If this download fails, the game starts a new one when it needs the picture.
    picture.catch(() => ahead.delete(nameOf(address)));
  }
}

function bringPicture(address: string): Promise<ImageBitmap> {
  const picture = ahead.get(nameOf(address)) ?? fetchPicture(address);
  // Hand out each picture only once, because the receiver may close it.
  ahead.delete(nameOf(address));
  return picture;
}

const services = { bring, bringPicture, clearAway, hurry, startAnew };

declare global {
  /** Services of the page for the game. Undefined outside a browser. */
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

// Create the WebGL context while the downloads run. On a cheap phone, this takes as long as loading a picture.
setTimeout(openCanvas);
