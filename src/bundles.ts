// The bundles of the game. Each is a chunk of the build that is loaded by name when it is first needed.

import files from 'virtual:scripts';
import type { SheetData } from './engine';
import type { BundleContent, BundleSource } from './script/framework/bundle';

interface BundleModule {
  default: BundleContent;
}

export const screens = import.meta.glob<BundleModule>('./{resources,homeform,gameform,endform,catHouse}/bundle.ts');
export const levels = import.meta.glob<BundleModule>('./levels/level*/scene.ts');
/** The rules of the levels. From level `GameState.remote_level_open` on, they are loaded before the scene. */
export const scripts = import.meta.glob<object>('./levels/level*/rules.ts');

/** Timeout for running a script that has already been downloaded. */
const RUN_TIMEOUT_MS = 20_000;

/**
 * Downloads all files of a module with retries, then runs the module. To run it, a browser without a cache downloads
 * the files again. So running has a timeout.
 */
async function run<Module>(source: string, load: () => Promise<Module>): Promise<Module> {
  const addresses = (files[source] ?? []).map((file) => new URL(file, import.meta.url).href);
  await Promise.all(addresses.map((address) => page!.bring(address)));
  const module = await new Promise<Module>((done, fail) => {
    const timer = setTimeout(() => fail(new Error(`${source} does not run`)), RUN_TIMEOUT_MS);
    load()
      .then(done, fail)
      .finally(() => clearTimeout(timer));
  });
  for (const address of addresses) page!.clearAway(address);
  return module;
}

/**
 * The code of each screen that is loaded in advance, with the screen's name as the key. After a failure, the code is
 * loaded again when it is needed.
 */
const ahead = new Map<string, Promise<BundleModule>>();

/** Adds a bundle that is not part of the game, such as a template. */
export function addBundle(name: string, load: () => Promise<BundleModule>) {
  screens[`./${name}/bundle.ts`] = load;
}

/** Loads and releases the textures of picture sheets. */
export interface SheetKeeper {
  load(sheet: SheetData): Promise<void>;
  drop(sheet: SheetData): void;
}

export function bundleSource(keeper: SheetKeeper, onLost?: () => void): BundleSource {
  /**
   * Number of failures per bundle, apart from lost connections. Most browsers request a failed script again only after
   * the page has been reloaded. So `renew` asks for a reload if a bundle has failed twice.
   */
  const failures = new Map<string, number>();

  async function bring<Module>(name: string, load: () => Promise<Module>): Promise<Module> {
    try {
      const module = await load();
      failures.delete(name);
      return module;
    } catch (error) {
      // Do not count lost connections: the same download can be retried.
      if ((error as Error).name !== 'Offline') failures.set(name, (failures.get(name) ?? 0) + 1);
      throw error;
    }
  }

  async function load(name: string): Promise<BundleContent> {
    if (name.startsWith('script')) {
      // Nothing is loaded for a level without a `rules.ts`.
      const source = `./levels/${name.replace('script', 'level')}/rules.ts`;
      const rules = scripts[source];
      if (rules) await bring(name, () => run(source, rules));
      return {};
    }
    const source = /^level\d/.test(name) ? `./levels/${name}/scene.ts` : `./${name}/bundle.ts`;
    const entry = screens[source] ?? levels[source];
    if (!entry) throw new Error(`there is no bundle "${name}"`);
    const { default: content } = await bring(name, () => ahead.get(name) ?? run(source, entry));
    await Promise.all((content.sheets ?? []).map((sheet) => keeper.load(sheet)));
    return content;
  }

  return {
    load,
    prepare(screen) {
      if (ahead.has(screen)) return;
      const source = `./${screen}/bundle.ts`;
      const module = run(source, screens[source]!);
      module.catch(() => ahead.delete(screen));
      ahead.set(screen, module);
    },
    renew() {
      if ([...failures.values()].some((count) => count > 1)) onLost?.();
    },
    loadSheet: (sheet) => keeper.load(sheet),
    dropSheet: (sheet) => keeper.drop(sheet),
  };
}
