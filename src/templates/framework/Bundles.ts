// The names of this game's bundles, without those of its levels. Also the names of seven bundles for future games:
// loading these fails, because this game does not contain them.

import { BundleMgr, loaderOf } from '../../script/framework/BundleMgr';
import { Bundles as ours } from '../../script/framework/config/Bundles';

export const Bundles = {
  ...ours,
  appbox: 'appbox',
  boxform: 'boxform',
  finishform: 'finishform',
  nativeform: 'nativeform',
  ad: 'ad',
  mistouch: 'mistouch',
  tryform: 'tryform',
} as const;

export const loadAppBundle = loaderOf(Bundles.appbox);
export const loadBoxBundle = loaderOf(Bundles.boxform);
export const loadFinishBundle = loaderOf(Bundles.finishform);
export const loadNativeBundle = loaderOf(Bundles.nativeform);
export const loadAdBundle = loaderOf(Bundles.ad);
export const loadMistouchBundle = loaderOf(Bundles.mistouch);
export const loadTryBundle = loaderOf(Bundles.tryform);

/** Loads levels one after the other in the background. */
export function loadAllLevelBundle(levels: number[]) {
  const [next, ...rest] = levels;
  if (next) BundleMgr.loadRemoteLevelBundle(next, { done: () => loadAllLevelBundle(rest), overlay: false });
}
