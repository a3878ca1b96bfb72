// The pages of the loaded bundles on the graphics card.

import { type Renderer, Texture, type TextureSource } from 'pixi.js';
import { log, type Picture, type SheetData, WHITE } from '../engine';
import { uploadedInTurns } from './upload';

const PAGE_RETRY_MS = 3000;

/** Loaded pages by address. While a page is on its way its name is known already. */
const pages = new Map<string, Promise<TextureSource>>();
const ready = new Map<string, TextureSource>();

/** Counts what comes and goes, so that nobody has to ask for a page in every frame. */
export const changes = { count: 0 };

/** The card has its copy before the page is shown; no other one is kept. */
async function fetchPage(address: string, renderer: Renderer): Promise<TextureSource> {
  const image = await page!.bringPicture(address);
  const source = await uploadedInTurns(image, renderer, { alphaMode: 'premultiplied-alpha' });
  image.close();
  return source;
}

/** Brings a sheet's pages; one that cannot be had is asked for anew the next time. */
export async function loadSheet({ name, pages: addresses }: SheetData, renderer: Renderer): Promise<void> {
  const load = async (address: string) => {
    const page = pages.get(address) ?? fetchPage(address, renderer);
    pages.set(address, page);
    const source = await page;
    // The sheet may have been dropped while it was loading.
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

/** The graphics card has forgotten everything: what was there comes again, however long that takes. */
export function reloadSheets(renderer: Renderer) {
  const lost: SheetData = { name: 'all that were shown', pages: [...ready.keys()], density: 1, pictures: {} };
  dropSheet(lost);
  const load = () => loadSheet(lost, renderer).catch(() => void setTimeout(load, PAGE_RETRY_MS));
  load();
}

/** Photographs have a page each; the graphics card forgets them with everything else. */
export const developed = new Map<Picture, Texture>();

/** The page that holds a picture, or null while it is not there. */
export const pageOf = (picture: Picture): TextureSource | null =>
  picture === WHITE
    ? Texture.WHITE.source
    : (developed.get(picture)?.source ?? ready.get(picture.sheet.pages[picture.data.page ?? 0] ?? '') ?? null);

export const densityOf = ({ data, sheet }: Pick<Picture, 'data' | 'sheet'>) => data.density ?? sheet.density;
