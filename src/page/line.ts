// Downloads with retries, for connections that drop requests or stall.

/** A connection without any data for this time counts as stalled. */
export const SILENCE_SECONDS = 6;
/**
 * This limit applies when the player does not want to wait any longer. A connection without data is then aborted after
 * this many seconds.
 */
const IN_A_HURRY = 2;

/**
 * The current time in seconds, counted by a timer. While a phone is too busy to receive data, the timer stands still as
 * well.
 */
let now = 0;
/** Running requests, with the time at which each last received data. */
const heard = new Map<XMLHttpRequest, number>();
let lastHeard = 0;

/**
 * Whether no data has arrived for too long. The limit is `SILENCE_SECONDS`, or the loading time before the silence if
 * that time is longer. Slow connections load longer, and also pause longer.
 */
export const isSilent = () => now - lastHeard >= Math.max(SILENCE_SECONDS, lastHeard);
export const isAsking = () => heard.size > 0;

function watch(request: XMLHttpRequest) {
  heard.set(request, now);
  request.addEventListener('progress', () => heard.set(request, (lastHeard = now)));
  request.addEventListener('loadend', () => heard.delete(request));
}

/** Aborts requests that have been stalled for `silence` seconds. `fetchFile` retries them. */
export function hurry(silence = IN_A_HURRY) {
  for (const [request, at] of heard) if (now - at >= silence) request.abort();
}

setInterval(() => {
  now++;
  // Abort stalled requests only if no other file arrives either. Otherwise they may just be queued.
  if (now - lastHeard >= SILENCE_SECONDS) hurry(SILENCE_SECONDS);
}, 1000);

const rest = (milliseconds: number) => new Promise((goOn) => setTimeout(goOn, milliseconds));

/** Sends a request. Resolves when it is over, even if it has failed. */
const ask = (address: string, type: XMLHttpRequestResponseType) =>
  new Promise<XMLHttpRequest>((end) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = type;
    request.onloadend = () => end(request);
    watch(request);
    request.send();
  });

/** Downloads a file, with several retries. */
async function fetchFile(address: string, type: XMLHttpRequestResponseType): Promise<XMLHttpRequest> {
  for (let pause = 500; ; pause *= 2) {
    const request = await ask(address, type);
    if (request.status >= 200 && request.status < 300) return request;
    // Do not retry a missing file: the server has a newer version of the game.
    if (request.status === 404) throw new Error(`${address} is gone`);
    if (pause > 2000) throw Object.assign(new Error(`${address} cannot be downloaded`), { name: 'Offline' });
    await rest(pause);
  }
}

/** Downloads a picture and decodes it in the background. */
export const fetchPicture = async (address: string) =>
  createImageBitmap((await fetchFile(address, 'blob')).response, { premultiplyAlpha: 'premultiply' });

/**
 * Adds a preload link for a script that was just downloaded. Then the browser can run the script at once. Safari's
 * private windows download the script again for the link. Other browsers take it from their cache. `took` is how long
 * the first download took, in milliseconds. Returns whether the link has loaded.
 */
async function lay(address: string, took: number): Promise<boolean> {
  const link = document.createElement('link');
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isThere = await new Promise<boolean>((tell) => {
    const look = { rel: 'preload', as: 'script', crossOrigin: '', href: address };
    document.head.append(Object.assign(link, look, { onload: () => tell(true), onerror: () => tell(false) }));
    const giveUp = () => {
      // Removing the link would not always abort a stalled request.
      window.stop();
      tell(false);
    };
    // On a busy phone, the event of a loaded link may be late. The second timer lets the phone handle this event first.
    timer = setTimeout(() => (timer = setTimeout(giveUp, 1000)), 1000 + 3 * took);
  });
  clearTimeout(timer);
  // Safari retries a failed link only after it was removed.
  if (!isThere) link.remove();
  return isThere;
}

async function fetchScript(address: string) {
  for (let tries = 0; tries < 4; tries++) {
    const start = Date.now();
    await fetchFile(address, 'text');
    if (await lay(address, Date.now() - start)) return;
  }
}

const brought = new Map<string, Promise<void>>();

/**
 * Downloads a script, but does not run it. After a script has failed, browsers do not request it again until the page
 * is reloaded. So each script must be in the cache before it runs.
 */
export function bring(script: string): Promise<void> {
  const address = new URL(script, document.baseURI).href;
  const known = brought.get(address);
  if (known) return known;
  const coming = fetchScript(address);
  brought.set(address, coming);
  coming.catch(() => brought.delete(address));
  return coming;
}

/** Removes the preload link of a script that has run. */
export const clearAway = (script: string) =>
  document.querySelector(`link[href="${new URL(script, document.baseURI).href}"]`)?.remove();
