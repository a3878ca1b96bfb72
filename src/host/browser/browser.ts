// The plain browser as a platform: local storage, toasts, and a substitute for rewarded videos.

import { log } from '../../engine';
import type { Host } from '../host';
import { settings } from '../settings';
import { layer } from './layer';
import { browserStorage } from './storage';
import { playStandIn } from './video';

const FILE_TIMEOUT_MS = 20_000;

export interface BrowserHostOptions {
  /** Pauses the game, its sound and touches. Returns a function that resumes them. */
  hold: () => () => void;
}

export function browserHost({ hold }: BrowserHostOptions): Host {
  return {
    platform: 'web',
    module: 'web',
    config: { contentServer: settings.contentServer, byte: { version: settings.version } },
    storage: browserStorage(() => showToast('进度暂时存不下：腾出一点空间，再关掉游戏')),
    toast: showToast,
    prepareVideo() {},
    async showVideo() {
      const release = hold();
      try {
        return await playStandIn(layer());
      } finally {
        release();
      }
    },
    preloadBanner: () => -1,
    hideBanner() {},
    report: (point, details) => log.info('point', point, details ?? ''),
    async loadRemote(address) {
      const answer = await fetch(address, { signal: AbortSignal.timeout?.(FILE_TIMEOUT_MS) });
      if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
      return answer.json();
    },
    hurry: () => globalThis.page?.hurry(),
    quit: () => false,
    onFirstPicture: () => document.getElementById('wait')?.remove(),
  };
}

function showToast(text: string) {
  const toast = document.createElement('p');
  toast.className = 'host-toast';
  toast.textContent = text;
  layer().append(toast);
  toast.addEventListener('animationend', () => toast.remove());
}
