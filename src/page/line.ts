// The line to the server drops requests, or falls silent. What is asked for here is asked anew until it comes.

/** Without a sign of life for longer, a line counts as silent. */
export const SILENCE_SECONDS = 6;
/** The same for a player who does not want to wait any longer. */
const IN_A_HURRY = 2;

/** Seconds in which the page could listen: a phone that is busy for long hears nothing, and the line is not to blame. */
let now = 0;
/** Requests on their way, with the time at which each has last brought something. */
const heard = new Map<XMLHttpRequest, number>();
let lastHeard = 0;

/** Whether nothing at all has come for long; on a slow line, for as long as everything else has taken. */
export const isSilent = () => now - lastHeard >= Math.max(SILENCE_SECONDS, lastHeard);
export const isAsking = () => heard.size > 0;

function watch(request: XMLHttpRequest) {
  heard.set(request, now);
  request.addEventListener('progress', () => heard.set(request, (lastHeard = now)));
  request.addEventListener('loadend', () => heard.delete(request));
}

/** Gives up what has been silent for so long; whoever wants it asks anew. */
export function hurry(silence = IN_A_HURRY) {
  for (const [request, at] of heard) if (now - at >= silence) request.abort();
}

setInterval(() => {
  now++;
  // While other files come, a silent one may only wait for its turn.
  if (now - lastHeard >= SILENCE_SECONDS) hurry(SILENCE_SECONDS);
}, 1000);

const rest = (milliseconds: number) => new Promise((goOn) => setTimeout(goOn, milliseconds));

/** Answers when the request is over, well or not. */
const ask = (address: string, type: XMLHttpRequestResponseType) =>
  new Promise<XMLHttpRequest>((end) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = type;
    request.onloadend = () => end(request);
    watch(request);
    request.send();
  });

/** Asks as often as it takes, within reason. */
async function fetchFile(address: string, type: XMLHttpRequestResponseType): Promise<XMLHttpRequest> {
  for (let pause = 500; ; pause *= 2) {
    const request = await ask(address, type);
    if (request.status >= 200 && request.status < 300) return request;
    // The server has a newer game; whoever asks again gets nothing else.
    if (request.status === 404) throw new Error(`${address} is gone`);
    if (pause > 2000) throw Object.assign(new Error(`${address} does not come`), { name: 'Offline' });
    await rest(pause);
  }
}

/** A picture is unpacked beside the page's own thread. */
export const fetchPicture = async (address: string) =>
  createImageBitmap((await fetchFile(address, 'blob')).response, { premultiplyAlpha: 'premultiply' });

/**
 * Safari's private windows run nothing that a request has fetched, and ask the line once more. There a link brings what
 * they run; others take it from their cache at once. Answers whether it has come; the request has taken so long.
 */
async function lay(address: string, took: number): Promise<boolean> {
  const link = document.createElement('link');
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isThere = await new Promise<boolean>((tell) => {
    const look = { rel: 'preload', as: 'script', crossOrigin: '', href: address };
    document.head.append(Object.assign(link, look, { onload: () => tell(true), onerror: () => tell(false) }));
    // Removing a silent link does not always end its request. A phone that was busy for long first hears what has come.
    const giveUp = () => {
      window.stop();
      tell(false);
    };
    timer = setTimeout(() => (timer = setTimeout(giveUp, 1000)), 1000 + 3 * took);
  });
  clearTimeout(timer);
  // Safari forgets a link that has failed when the file is requested again.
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
 * Browsers remember for as long as a page lives that a script of it has failed. So each is fetched first, as often as it
 * takes, and run when it is at hand.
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

/** Told when a script runs: the page has it for good, and its link may go. */
export const clearAway = (script: string) =>
  document.querySelector(`link[href="${new URL(script, document.baseURI).href}"]`)?.remove();
