// The pictures of the loaded bundles on the graphics card's side.

import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { log, type Picture, type SheetData, WHITE } from '../engine';

interface Page {
  source: ImageSource;
  textures: Map<Picture, Texture>;
}

const pages = new Map<string, Promise<Page>>();
const ready = new Map<string, Page>();

async function loadPage(address: string): Promise<Page> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  const resource = await createImageBitmap(await answer.blob(), { premultiplyAlpha: 'premultiply' });
  const source = new ImageSource({ resource, alphaMode: 'premultiplied-alpha' });
  return { source, textures: new Map() };
}

/** Fetches and unpacks a sheet's pages; one that cannot be had is asked for anew the next time. */
export async function loadSheet(sheet: SheetData, upload: (source: ImageSource) => void): Promise<void> {
  await Promise.all(
    sheet.pages.map(async (address) => {
      let page = pages.get(address);
      if (!page) pages.set(address, (page = loadPage(address)));
      try {
        const { source } = await page;
        if (ready.has(address)) return;
        ready.set(address, await page);
        upload(source);
      } catch (error) {
        pages.delete(address);
        log.error(`the sheet "${sheet.name}" cannot be loaded`, error);
        throw error;
      }
    }),
  );
}

export function dropSheet(sheet: SheetData) {
  for (const address of sheet.pages) {
    const page = ready.get(address);
    pages.delete(address);
    ready.delete(address);
    for (const texture of page?.textures.values() ?? []) texture.destroy();
    page?.source.destroy();
  }
}

/** Nothing is shown of a picture whose sheet is not there. */
export function textureOf(picture: Picture): Texture {
  if (picture === WHITE) return Texture.WHITE;
  const { data, sheet } = picture;
  const page = ready.get(sheet.pages[data.page ?? 0] ?? '');
  if (!page) return Texture.EMPTY;
  let texture = page.textures.get(picture);
  if (!texture) {
    texture = new Texture({ source: page.source, frame: new Rectangle(...data.frame) });
    page.textures.set(picture, texture);
  }
  return texture;
}

export const densityOf = ({ data, sheet }: Picture) => data.density ?? sheet.density;
