// Detects the platform on which the page runs. Every platform is a browser, most with additional services.

import { log } from '../engine';
import { type BrowserHostOptions, browserHost } from './browser/browser';
import { type Films, hostFilms } from './films';
import type { AndroidApp, Host, ShortVideo } from './host';

/** Global objects that the platforms provide. A plain browser has none of them. */
interface Page {
  /** The short-video host. */
  tt?: ShortVideo & Films;
  /** The "oppo" host. */
  qg?: Films & { exitApplication(): void };
  /** The "qq" host. */
  qq?: Films & { exitMiniProgram(): void };
  /** Bridge to the static methods of the Android app's main activity. */
  androidActivity?: AndroidApp;
}

const leave = (exit: () => void) => () => {
  exit();
  return true;
};

export function chooseHost(options: BrowserHostOptions, page: Page = globalThis as Page): Host {
  const browser = browserHost(options);
  const { tt, qg, qq, androidActivity } = page;
  const films = (theirs: Films) => hostFilms(theirs, options.hold);
  if (tt) return { ...browser, ...films(tt), platform: 'tt', shortVideo: tt };
  if (qg) return { ...browser, ...films(qg), module: 'oppo', quit: leave(() => qg.exitApplication()) };
  if (qq) return { ...browser, ...films(qq), platform: 'qq', quit: leave(() => qq.exitMiniProgram()) };
  if (androidActivity) return { ...browser, platform: 'android', androidApp: androidActivity };
  log.info('host: plain browser');
  return browser;
}
