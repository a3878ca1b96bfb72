// What a bundle brings, and where bundles come from.

import type { Node, Picture, SheetData } from '../../engine';
import type { Clip } from '../../sound/clip';

/** Told how it has gone; what has failed is loaded anew when it is asked for again. */
export type BundleDone = (ok: boolean) => void;
export type Percent = (percent: number) => void;

export interface LoadOptions {
  done?: BundleDone;
  progress?: Percent;
  /** Whether players see that something is loading, and wait for it. They do unless this is false. */
  overlay?: boolean;
  /** What lies there is registered. */
  folder?: string;
}

/** Builds a new copy of a piece of the scene. */
export type Prefab = () => Node;

export interface BundleContent {
  /** By path: "homeForm", "entity/powerWindow". */
  prefabs?: Record<string, Prefab>;
  sounds?: Clip[];
  /** Loaded with the bundle. */
  sheets?: SheetData[];
  /** Loaded when one of their pictures is asked for: large ones that few players see. */
  laterSheets?: SheetData[];
  data?: Record<string, unknown>;
}

export interface BundleSource {
  /** Brings code and pictures, ready to be used; rejects when anything of it cannot be had. */
  load(name: string): Promise<BundleContent>;
  /** Runs the bundle's code early; its pictures come when it is needed. */
  prepare?(name: string): void;
  /**
   * Called when the player waits for something that has failed. If trying again cannot help, the page is loaded anew.
   */
  renew?(): void;
  loadSheet(sheet: SheetData): Promise<void>;
  /** Forgets the sheet's pictures; they are loaded again when they are needed. */
  dropSheet(sheet: SheetData): void;
}

export interface AssetTypes {
  prefab: Prefab;
  picture: Picture;
  data: unknown;
}

export type AssetType = keyof AssetTypes;
