// The pictures of the home screen's bundle.

import { findPicture, type Picture, pictures, type SheetData } from '../engine';
import { Lite } from '../script/framework/Lite';
import type art from './art';
import sheet from './art?sheet';
import type curtainArt from './curtain/art';
import curtain from './curtain/art?sheet';
import brain from './lists/brain/art?sheet';
import craft from './lists/craft/art?sheet';
import relax from './lists/relax/art?sheet';
import tidy from './lists/tidy/art?sheet';
import vip from './lists/vip/art?sheet';
import type windowArt from './windows/art';
import windowSheet from './windows/art?sheet';

export const homeSheet = sheet;
export const pic = pictures<typeof art>(sheet);
export const curtainPic = pictures<typeof curtainArt>(curtain);
export const windowPic = pictures<typeof windowArt>(windowSheet);

/** The background and the level pictures of each category, in the order of the category numbers. */
const lists: SheetData[] = [relax, tidy, brain, craft, vip];

/** Pictures that the home screen itself does not need. `bringWindows` and `bringList` load them later. */
export const laterSheets = [curtain, windowSheet, ...lists];

export const rooms = lists.map((list) => findPicture(list, 'bg')!);

export function levelPicture(level: number): Picture | null {
  const list = lists.find(({ pictures }) => pictures[`level/${level}`]);
  return list ? findPicture(list, `level/${level}`) : null;
}

const PICTURES_RETRY_SECONDS = 3;

const late = new Set<SheetData>();

/** Loads sheets, and retries each until it succeeds. Their pictures appear as soon as they are loaded. */
function bring(sheets: SheetData[]) {
  for (const sheet of sheets) {
    Lite.resource.loadSheets([sheet], (error) => {
      if (!error || late.has(sheet)) return;
      late.add(sheet);
      Lite.ui.scheduleOnce(() => {
        late.delete(sheet);
        bring([sheet]);
      }, PICTURES_RETRY_SECONDS);
    });
  }
}

export const bringWindows = () => bring([curtain, windowSheet]);
const listOf = (category: number) => lists.slice(category - 1, category);
export const bringList = (category: number) => bring(listOf(category));
export const dropList = (category: number) => Lite.resource.dropSheets(listOf(category));
