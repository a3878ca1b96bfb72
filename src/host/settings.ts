// Settings that can differ between releases. They are set at build time; README.md in this folder explains each.

import { version } from '../../package.json';

const set: Partial<Record<string, string>> = import.meta.env ?? {};

const contentServer = set.VITE_CONTENT_SERVER || new URL('.', globalThis.document?.baseURI ?? 'http://game/').href;

export const settings = {
  version,
  /** URL prefix of files that can change without a new release. By default, they lie next to the game. */
  contentServer: contentServer.replace(/\/?$/, '/'),
  /** Prefix of all storage keys. */
  storeName: set.VITE_STORE_NAME || 'tidora',
  /** ID of the rewarded videos on the platform. */
  videoUnit: set.VITE_VIDEO_UNIT ?? '',
  /** ID of the template for shared videos on the short-video host. */
  shareTemplate: set.VITE_SHARE_TEMPLATE || 'tidora-level',
  /** ID of the messages that players can subscribe to on the short-video host. */
  newsTemplate: set.VITE_NEWS_TEMPLATE || 'tidora-news',
};
