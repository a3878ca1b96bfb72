// What differs from one release of the game to the next. It is set when the game is built; the README tells about each.

import { version } from '../../package.json';

const set: Partial<Record<string, string>> = import.meta.env ?? {};

const contentServer = set.VITE_CONTENT_SERVER || new URL('.', globalThis.document?.baseURI ?? 'http://game/').href;

export const settings = {
  version,
  /** Begins the addresses of files that can change without a release; without a server of their own they lie beside the game. */
  contentServer: contentServer.replace(/\/?$/, '/'),
  /** Begins the keys of saved progress. */
  storeName: set.VITE_STORE_NAME || 'tidora',
  /** The number under which the host knows the game's rewarded videos. */
  videoUnit: set.VITE_VIDEO_UNIT ?? '',
  /** The short-video host's template for shared videos, and the message that players can subscribe to. */
  shareTemplate: set.VITE_SHARE_TEMPLATE || 'tidora-level',
  newsTemplate: set.VITE_NEWS_TEMPLATE || 'tidora-news',
};
