// Keeps the pages of all loaded picture sheets on the graphics card.

import { type Renderer, Texture, type TextureSource } from 'pixi.js';
import { log, type Picture, type SheetData, WHITE } from '../engine';
import { uploadedInTurns } from './upload';

const PAGE_RETRY_MS = 3000;

/** Pages by URL, from the start of their download. */
const pages = new Map<string, Promise<TextureSource>>();
/** Textures of the loaded pages, by URL. */
const ready = new Map<string, TextureSource>();

/** Incremented when pages are added or removed. Only then do sprites look for their page again. */
export const changes = { count: 0 };

/** Downloads and uploads a page. Only the copy on the graphics card is kept. */
async function fetchPage(address: string, renderer: Renderer): Promise<TextureSource> {
  const image = await page!.bringPicture(address);
  const source = await uploadedInTurns(image, renderer, { alphaMode: 'premultiplied-alpha' });
  image.close();
  return source;
}

/** Loads the pages of a sheet. Failed pages are downloaded again at the next call. */
export async function loadSheet({ name, pages: addresses }: SheetData, renderer: Renderer): Promise<void> {
  const load = async (address: string) => {
    const page = pages.get(address) ?? fetchPage(address, renderer);
    pages.set(address, page);
    const source = await page;
    // The sheet may have been dropped in the meantime.
    if (pages.get(address) !== page) return source.destroy();
    if (ready.get(address) === source) return;
    ready.set(address, source);
    changes.count++;
  };
  const forget = (address: string) => (error: unknown) => {
    pages.delete(address);
    log.error(`the sheet "${name}" cannot be loaded`, error);
    throw error;
  };
  await Promise.all(addresses.map((address) => load(address).catch(forget(address))));
}

export function dropSheet({ pages: addresses }: SheetData) {
  for (const address of addresses) {
    pages.delete(address);
    ready.get(address)?.destroy();
    ready.delete(address);
  }
  changes.count++;
}

/** Loads all pages again after the graphics card has lost them. Retries until it succeeds. */
export function reloadSheets(renderer: Renderer) {
  const lost: SheetData = { name: 'all that were shown', pages: [...ready.keys()], density: 1, pictures: {} };
  dropSheet(lost);
  const load = () => loadSheet(lost, renderer).catch(() => void setTimeout(load, PAGE_RETRY_MS));
  load();
}

/** The texture of each photo. If the graphics card loses the textures, the photos are not restored. */
export const developed = new Map<Picture, Texture>();

/** Returns the page that contains a picture, or null if it is not loaded. */
export const pageOf = (picture: Picture): TextureSource | null =>
  picture === WHITE
    ? Texture.WHITE.source
    : (developed.get(picture)?.source ?? ready.get(picture.sheet.pages[picture.data.page ?? 0] ?? '') ?? null);

export const densityOf = ({ data, sheet }: Pick<Picture, 'data' | 'sheet'>) => data.density ?? sheet.density;
