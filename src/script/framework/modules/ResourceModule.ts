// Loads bundles and their content, remote files and scenes. No method throws when a load fails. Instead, its callback
// receives the error (type `Loaded`) or false (type `BundleDone`).

import { findPicture, log, type Node, type SheetData, world } from '../../../engine';
import { bus, host } from '../../../host';
import { BundleMgr } from '../BundleMgr';
import type { AssetType, AssetTypes, BundleContent, BundleSource, LoadOptions, Percent, Prefab } from '../bundle';
import { Bundles } from '../config/Bundles';
import { Lite } from '../Lite';
import { Common } from '../utils/Common';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { AudioModule } from './AudioModule';
import { PlainModule } from './BaseModule';

export type Loaded<T> = (error: unknown, result?: T) => void;

let source: BundleSource;
let scenes: Record<string, Prefab>;

/** Sets the sources of bundles and scenes. Called once, before the game starts. */
export function useAssets(from: { bundles: BundleSource; scenes: Record<string, Prefab> }) {
  source = from.bundles;
  scenes = from.scenes;
}

const open = (bundleName: string) => BundleMgr.open(bundleName, () => source.load(bundleName));

/** Passes the result of a load to `done`. Errors thrown by `done` itself are only logged. */
function tell<T>(load: Promise<T>, done: Loaded<T>) {
  load
    .then(
      (result) => done(null, result),
      (error) => done(error),
    )
    .catch((error) => log.error('error in the callback of a load:', error));
}

const assetName = (path: string) => path.slice(path.lastIndexOf('/') + 1);

export class ResourceModule extends PlainModule {
  /** Loads a URL from its server, and any other path from the `resources` bundle. */
  loadAsset<T extends AssetType>(path: string, type: T, done: Loaded<AssetTypes[T]>) {
    if (!Common.isRemote(path)) return this.loadBundleRes(Bundles.resources, path, type, done);
    tell(host.loadRemote(path) as Promise<AssetTypes[T]>, done);
  }

  /** Loads a bundle's code before it is needed, but not its pictures, which are too large. */
  prepare(bundleName: string) {
    source.prepare?.(bundleName);
  }

  loadBundle(name: string, done: Loaded<BundleContent>) {
    tell(open(name), done);
  }

  loadBundleRes<T extends AssetType>(bundleName: string, path: string, type: T, done: Loaded<AssetTypes[T]>) {
    const asset = open(bundleName).then(async (content) => {
      const found = await find(content, path, type);
      if (!found) throw new Error(`"${path}" is not in the bundle "${bundleName}"`);
      return found as AssetTypes[T];
    });
    tell(asset, done);
  }

  /** Loads a bundle and passes its content to `register`. Then calls `done` with whether the load has succeeded. */
  private unpack(bundleName: string, done: LoadOptions['done'], register: (content: BundleContent) => void) {
    this.loadBundle(bundleName, (error, content) => {
      if (content) register(content);
      else log.error('---分包加载错误--err>>>>>>>', bundleName, error);
      done?.(content !== undefined);
    });
  }

  /** Registers the prefabs of a bundle's folder as entities. */
  loadSubEntity(bundleName: string, { done, progress, overlay = true, folder = 'entity' }: LoadOptions = {}) {
    if (overlay) bus.sendEventImmediately(FrameworkEvent.SHOW_TRANSITION, null);
    const end = (ok: boolean) => {
      if (overlay) bus.sendEventImmediately(FrameworkEvent.HIDE_TRANSITION, null);
      done?.(ok);
    };
    const level = Number(/^level(\d+)$/.exec(bundleName)?.[1]);
    this.unpack(bundleName, end, (content) =>
      eachPrefab(content, folder, progress, (name, prefab) => {
        Lite.entity.addPrefab(name, prefab);
        if (level) Lite.entity.addLevelPrefab(level, name, prefab);
      }),
    );
  }

  /** Registers a bundle's sounds. */
  loadBundleSound(bundleName: string, { done, progress }: Pick<LoadOptions, 'done' | 'progress'> = {}) {
    this.unpack(bundleName, done, ({ sounds = [] }) => {
      AudioModule.addAudio(...sounds);
      progress?.(100);
    });
  }

  /** Loads pictures that are needed before their bundle, or that are not loaded together with it (`laterSheets`). */
  loadSheets(sheets: SheetData[], done: Loaded<unknown>) {
    tell(Promise.all(sheets.map((sheet) => source.loadSheet(sheet))), done);
  }

  /** Unloads pictures, which must not be visible. They are loaded again when they are needed. */
  dropSheets(sheets: SheetData[]) {
    for (const sheet of sheets) source.dropSheet(sheet);
  }

  /** Reloads the page if retrying cannot help. Call it when the player waits for something that has failed to load. */
  renew() {
    source.renew?.();
  }

  /** Switches to another scene, and moves `Lite.node` into it. */
  loadScene(name: string) {
    const hub: Node = Lite.node;
    world.open(scenes[name]!(), [hub]);
  }

  // ---- for future games. This game does not use them.

  /** Loads all assets of one type in a folder of the `resources` bundle. */
  loadAssetDir<T extends AssetType>(folder: string, type: T, percent: Percent | null, done: Loaded<AssetTypes[T][]>) {
    const load = async () => {
      const content = await open(Bundles.resources);
      const paths = pathsOf(content, type).filter(isIn(folder));
      const assets: AssetTypes[T][] = [];
      for (const path of paths) {
        assets.push((await find(content, path, type)) as AssetTypes[T]);
        percent?.(Math.ceil((assets.length / paths.length) * 100));
      }
      return assets;
    };
    tell(load(), done);
  }

  /** Registers the prefabs of a bundle's folder as forms. */
  loadSubForm(bundleName: string, { done, progress, folder = 'form' }: Omit<LoadOptions, 'overlay'> = {}) {
    const add = (name: string, prefab: Prefab) => Lite.ui.addPrefab(name, prefab);
    this.unpack(bundleName, done, (content) => eachPrefab(content, folder, progress, add));
  }

  /** All scenes are loaded from the start, so this only checks whether the name exists. */
  preloadScene(name: string, progress: Percent | null, loaded: Loaded<void>) {
    const isKnown = name in scenes;
    if (isKnown) progress?.(100);
    loaded(isKnown ? null : new Error(`there is no scene "${name}"`));
  }
}

const isIn = (folder: string) => (path: string) => path.startsWith(folder.endsWith('/') ? folder : `${folder}/`);

function eachPrefab(
  { prefabs = {} }: BundleContent,
  folder: string,
  progress: Percent | undefined,
  add: (name: string, prefab: Prefab) => void,
) {
  const paths = Object.keys(prefabs).filter(isIn(folder));
  paths.forEach((path, i) => {
    add(assetName(path), prefabs[path]!);
    progress?.(((i + 1) / paths.length) * 100);
  });
}

function pathsOf({ prefabs, data, sheets = [], laterSheets = [] }: BundleContent, type: AssetType): string[] {
  if (type === 'picture') return [...sheets, ...laterSheets].flatMap(({ pictures }) => Object.keys(pictures));
  return Object.keys((type === 'prefab' ? prefabs : data) ?? {});
}

async function find(content: BundleContent, path: string, type: AssetType) {
  if (type === 'prefab') return content.prefabs?.[path];
  if (type === 'data') return content.data?.[path];
  const at = content.sheets?.find((sheet) => sheet.pictures[path]);
  if (at) return findPicture(at, path);
  const later = content.laterSheets?.find((sheet) => sheet.pictures[path]);
  if (!later) return null;
  await source.loadSheet(later);
  return findPicture(later, path);
}
