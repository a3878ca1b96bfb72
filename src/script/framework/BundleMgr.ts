// Loads each bundle once, when it is first needed, and keeps track of all loaded bundles.

import { guard } from '../../engine';
import type { BundleContent, BundleDone, LoadOptions } from './bundle';
import { Bundles } from './config/Bundles';
import { Lite } from './Lite';

interface BundleCacheEntry {
  loaded: boolean;
  callback: BundleDone[];
}

/** Returns the function that loads this bundle. */
export const loaderOf = (bundleName: string) => (options?: LoadOptions) =>
  BundleMgr.loadBundleOnce(bundleName, options);

const bundlesOf = (level: number) => [
  Bundles.gameform,
  ...(level >= Lite.myGame.remote_level_open ? [`script${level}`] : []),
  `level${level}`,
];

/**
 * Number of levels that stay loaded in addition to the current one. Each takes about 12 MB on the graphics card.
 *
 * `choosing` applies while a level list is open. The list preloads fewer levels than this number. So none of them is
 * unloaded again while the list is open.
 */
const KEPT = { choosing: 9, otherwise: 2 };
let isChoosing = false;
/** The levels that were requested and not unloaded since, the latest request last. */
let recent: number[] = [];

/** Unloads all levels except the current one and those that were requested last. `KEPT` says how many stay. */
function keepRecent() {
  const { gameStarted, map, gameLevel } = Lite.myGame;
  const played = gameStarted || map ? gameLevel : 0;
  const spare = recent
    .filter((level) => level !== played)
    .slice(0, -(isChoosing ? KEPT.choosing : KEPT.otherwise))
    .filter((level) => loadCache[`level${level}`]?.loaded);
  for (const old of spare) Lite.entity.clearPrefab(`level${old}`);
}

let loadCache: Record<string, BundleCacheEntry | null> = {};

interface OpenBundle {
  coming: Promise<BundleContent>;
  /** Set when the bundle has been loaded. */
  content?: BundleContent;
}
/** Bundles whose code and pictures are loaded or loading. */
const opened = new Map<string, OpenBundle>();

export const BundleMgr = {
  /** The state of each bundle. Missing or null: neither loaded nor loading. `loaded` is false: still loading. */
  get bundleLoadCache() {
    return loadCache;
  },

  /** Returns the content of a bundle. Calls `load` if the bundle is neither loaded nor loading. */
  open(bundleName: string, load: () => Promise<BundleContent>): Promise<BundleContent> {
    const known = opened.get(bundleName);
    if (known) return known.coming;
    const bundle: OpenBundle = { coming: load() };
    opened.set(bundleName, bundle);
    bundle.coming.then(
      (content) => void (bundle.content = content),
      () => opened.delete(bundleName),
    );
    return bundle.coming;
  },

  /** Unloads a bundle and its pictures. It is loaded again when it is needed. */
  forget(bundleName: string) {
    loadCache[bundleName] = null;
    recent = recent.filter((level) => `level${level}` !== bundleName);
    const content = opened.get(bundleName)?.content;
    if (!content) return;
    opened.delete(bundleName);
    Lite.resource.dropSheets([...(content.sheets ?? []), ...(content.laterSheets ?? [])]);
  },

  /** Loads a bundle with its entities and sounds. Several requests for one bundle share a single load. */
  loadBundleOnce(bundleName: string, { done, ...options }: LoadOptions = {}) {
    const known = loadCache[bundleName];
    if (known?.loaded) return done?.(true);
    const callback = done ? [done] : [];
    if (known) return void known.callback.push(...callback);
    const entry: BundleCacheEntry = { loaded: false, callback };
    loadCache[bundleName] = entry;
    const end = (ok: boolean) => {
      entry.loaded = ok;
      if (!ok && loadCache[bundleName] === entry) loadCache[bundleName] = null;
      for (const waiting of callback.splice(0)) {
        guard(
          () => bundleName,
          () => waiting(ok),
        );
      }
    };
    const loadSounds = (ok: boolean) => (ok ? Lite.resource.loadBundleSound(bundleName, { done: end }) : end(false));
    Lite.resource.loadSubEntity(bundleName, { ...options, done: loadSounds });
  },

  /** Loads a bundle that contains only code. */
  loadBundleScriptOnce(bundleName: string, { done }: Pick<LoadOptions, 'done'> = {}) {
    this.loadBundleOnce(bundleName, { done, overlay: false });
  },

  loadHomeBundle: loaderOf(Bundles.homeform),
  loadGameBundle: loaderOf(Bundles.gameform),
  loadEndBundle: loaderOf(Bundles.endform),
  loadCatHouseBundle: loaderOf(Bundles.catHouse),

  /** Whether a level can start now: its scene, its rules and the game screen are loaded. */
  isLevelLoaded(level: number): boolean {
    return bundlesOf(level).every((bundleName) => loadCache[bundleName]?.loaded === true);
  },

  /** Loads everything that a level needs, its rules before its scene. */
  loadRemoteLevelBundle(level: number, { done, overlay }: Pick<LoadOptions, 'done' | 'overlay'> = {}) {
    recent = [...recent.filter((other) => other !== level), level];
    keepRecent();
    const load = ([next, ...rest]: string[]) => {
      if (!next) return done?.(true);
      const goOn = (ok: boolean) => (ok ? load(rest) : done?.(false));
      if (next.startsWith('script')) this.loadBundleScriptOnce(next, { done: goOn });
      else this.loadBundleOnce(next, { done: goOn, overlay });
    };
    load(bundlesOf(level));
  },

  /** Must be called when a level list opens or closes. When the list closes, most of its levels are unloaded. */
  choose(isOpen: boolean) {
    isChoosing = isOpen;
    keepRecent();
  },

  /** Restores the initial state. */
  reset() {
    loadCache = {};
    opened.clear();
    recent = [];
    isChoosing = false;
  },
};
