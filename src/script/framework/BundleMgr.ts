// Loads each bundle once, by name, when it is first needed, and calls back everybody who waits for it.
// What is loaded is known here alone.

import { guard } from '../../engine';
import type { BundleContent, BundleDone, LoadOptions } from './bundle';
import { Bundles } from './config/Bundles';
import { Lite } from './Lite';

interface BundleCacheEntry {
  loaded: boolean;
  callback: BundleDone[];
}

/** The loader of a single bundle. */
export const loaderOf = (bundleName: string) => (options?: LoadOptions) =>
  BundleMgr.loadBundleOnce(bundleName, options);

const bundlesOf = (level: number) => [
  Bundles.gameform,
  ...(level >= Lite.myGame.remote_level_open ? [`script${level}`] : []),
  `level${level}`,
];

/**
 * How many levels stay loaded besides the one that is played; each takes about 12 MB of the graphics card. A list of
 * levels prepares fewer than `choosing`, so that none of them pushes out another.
 */
const KEPT = { choosing: 9, otherwise: 2 };
let isChoosing = false;
/** The levels that are loaded or loading; the latest request is the last. */
let recent: number[] = [];

/** Lets go of the levels that nobody has asked for in a long time. */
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
  /** Once it has come. */
  content?: BundleContent;
}
/** The bundles whose code and pictures are there, or on their way. */
const opened = new Map<string, OpenBundle>();

export const BundleMgr = {
  /** Missing or null: not requested; not `loaded`: loading. */
  get bundleLoadCache() {
    return loadCache;
  },

  /** What a bundle holds. `load` is called if nobody has asked for it yet; what fails is asked for again. */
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

  /** Lets go of a bundle and its pictures; it is loaded again when it is needed. */
  forget(bundleName: string) {
    loadCache[bundleName] = null;
    recent = recent.filter((level) => `level${level}` !== bundleName);
    const content = opened.get(bundleName)?.content;
    if (!content) return;
    opened.delete(bundleName);
    Lite.resource.dropSheets([...(content.sheets ?? []), ...(content.laterSheets ?? [])]);
  },

  /** Loads a bundle with its entities and sounds. Joins the load of that bundle if it is running or done. */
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

  /** Loads a bundle that is code alone. */
  loadBundleScriptOnce(bundleName: string, { done }: Pick<LoadOptions, 'done'> = {}) {
    this.loadBundleOnce(bundleName, { done, overlay: false });
  },

  loadHomeBundle: loaderOf(Bundles.homeform),
  loadGameBundle: loaderOf(Bundles.gameform),
  loadEndBundle: loaderOf(Bundles.endform),
  loadCatHouseBundle: loaderOf(Bundles.catHouse),

  /** Whether a level can start now: its scene, its code where that is a bundle of its own, and the game screen. */
  isLevelLoaded(level: number): boolean {
    return bundlesOf(level).every((bundleName) => loadCache[bundleName]?.loaded === true);
  },

  /** Loads all that a level needs, its code before its scene. */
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

  /** Has to be told when a list of levels opens or closes. After it has closed, most of its levels are unloaded. */
  choose(isOpen: boolean) {
    isChoosing = isOpen;
    keepRecent();
  },

  /** As at the start of the program. */
  reset() {
    loadCache = {};
    opened.clear();
    recent = [];
    isChoosing = false;
  },
};
