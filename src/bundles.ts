// The bundles of the game, each a chunk of the build that is loaded by name when it is first needed.

import type { SheetData } from './engine';
import type { BundleContent, BundleSource } from './script/framework/bundle';

interface BundleModule {
  default: BundleContent;
}

const screens = import.meta.glob<BundleModule>('./{resources,homeform,gameform,endform,catHouse}/bundle.ts');
const levels = import.meta.glob<BundleModule>('./levels/level*/scene.ts');
/** Loaded before their scenes, from that level on that the game state names. */
const scripts = import.meta.glob<object>('./levels/level*/rules.ts');

/** Screens whose code runs before anybody asks for it; what cannot be had is asked for again then. */
const ahead = new Map<string, Promise<BundleModule>>();

export function runAhead(screen: string) {
  if (ahead.has(screen)) return;
  const module = screens[`./${screen}/bundle.ts`]!();
  module.catch(() => ahead.delete(screen));
  ahead.set(screen, module);
}

/** Lets a bundle be loaded that no player needs. */
export function addBundle(name: string, load: () => Promise<BundleModule>) {
  screens[`./${name}/bundle.ts`] = load;
}

/** Puts pictures on the screen's side and takes them away again. */
export interface SheetKeeper {
  load(sheet: SheetData): Promise<void>;
  drop(sheet: SheetData): void;
}

export function bundleSource(keeper: SheetKeeper, onLost?: () => void): BundleSource {
  const loaded = new Map<string, BundleContent>();
  /** On their way: whoever else asks waits for the same. */
  const coming = new Map<string, Promise<BundleContent>>();
  /** How often scripts that could be had have failed all the same. Most browsers try each only once in the life of a page. */
  const failures = new Map<string, number>();

  async function bring<Module>(name: string, load: () => Promise<Module>): Promise<Module> {
    try {
      const module = await load();
      failures.delete(name);
      return module;
    } catch (error) {
      // What the line has dropped on its way is asked for again.
      if ((error as Error).name !== 'Offline') failures.set(name, (failures.get(name) ?? 0) + 1);
      throw error;
    }
  }

  async function open(name: string): Promise<BundleContent> {
    if (name.startsWith('script')) {
      // A level that is data alone has none.
      const rules = scripts[`./levels/${name.replace('script', 'level')}/rules.ts`];
      if (rules) await bring(name, rules);
      return {};
    }
    const entry = screens[`./${name}/bundle.ts`] ?? levels[`./levels/${name}/scene.ts`];
    if (!entry) throw new Error(`there is no bundle "${name}"`);
    const { default: content } = await bring(name, () => ahead.get(name) ?? entry());
    await Promise.all((content.sheets ?? []).map((sheet) => keeper.load(sheet)));
    return content;
  }

  return {
    async load(name) {
      const known = loaded.get(name);
      if (known) return known;
      const bundle = coming.get(name) ?? open(name).finally(() => coming.delete(name));
      coming.set(name, bundle);
      const content = await bundle;
      loaded.set(name, content);
      return content;
    },
    prepare(screen) {
      runAhead(screen);
    },
    renew() {
      if ([...failures.values()].some((count) => count > 1)) onLost?.();
    },
    loadSheet: (sheet) => keeper.load(sheet),
    dropSheet: (sheet) => keeper.drop(sheet),
    release(name) {
      const content = loaded.get(name);
      loaded.delete(name);
      for (const sheet of [...(content?.sheets ?? []), ...(content?.laterSheets ?? [])]) keeper.drop(sheet);
    },
  };
}
