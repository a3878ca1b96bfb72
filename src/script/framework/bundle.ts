// What bundles contain, and the interface that loads them.

import type { Node, Picture, SheetData } from '../../engine';
import type { Clip } from '../../sound/clip';

/** Called when a load has ended. A failed load starts again at the next request. */
export type BundleDone = (ok: boolean) => void;
export type Percent = (percent: number) => void;

export interface LoadOptions {
  done?: BundleDone;
  progress?: Percent;
  /** Whether to show the loading overlay, which also blocks touches. Default: true. */
  overlay?: boolean;
  /** Only prefabs in this folder are registered. */
  folder?: string;
}

/** Builds a new node tree: a form, an entity or a scene. */
export type Prefab = () => Node;

export interface BundleContent {
  /** The keys are paths, such as "homeForm" or "entity/powerWindow". */
  prefabs?: Record<string, Prefab>;
  sounds?: Clip[];
  /** Loaded together with the bundle. */
  sheets?: SheetData[];
  /** Loaded when they are needed, for example the pictures of a hint. */
  laterSheets?: SheetData[];
  data?: Record<string, unknown>;
}

export interface BundleSource {
  /** Loads a bundle's code and pictures. Rejects if any of them is not available. */
  load(name: string): Promise<BundleContent>;
  /** Loads and runs the bundle's code in advance, without its pictures. */
  prepare?(name: string): void;
  /** Called when the player waits for something that has failed to load. Reloads the page if retrying cannot help. */
  renew?(): void;
  loadSheet(sheet: SheetData): Promise<void>;
  /** Unloads a sheet. It is loaded again when it is needed. */
  dropSheet(sheet: SheetData): void;
}

export interface AssetTypes {
  prefab: Prefab;
  picture: Picture;
  data: unknown;
}

export type AssetType = keyof AssetTypes;
