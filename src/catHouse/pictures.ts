// The pictures of the cat house. The first style loads with the house. Other styles and the worn-out goods load when
// they are shown.

import { type Picture, pictures } from '../engine';
import { Bundles } from '../script/framework/config/Bundles';
import { Lite } from '../script/framework/Lite';
import type art from './art';
import sheet from './art?sheet';
import cosy from './styles/cosy/art?sheet';
import garden from './styles/garden/art?sheet';
import glass from './styles/glass/art?sheet';
import worn from './worn/art?sheet';

export const pic = pictures<typeof art>(sheet);
export const houseSheets = [sheet, glass];
export const laterSheets = [worn, cosy, garden];

type Goods = 1001 | 1002 | 1003 | 1004 | 1005;

export const goodsPicture = (id: number) => pic(`texture/build${id as Goods}`);
/** Path of the picture of worn-out goods in the bundle. */
export const wornGoods = (id: number) => `texture/build${id}_1`;

const FIRST_TOOL = 10000;
export const toolPicture = (id: number) => pic(`texture/catTools${(id - FIRST_TOOL) as 1 | 2}`);

const FIRST_STYLE = 10000;
/** Path of a style's room in the bundle. */
export const roomOf = (style: number) => `bg/bg${pageOf(style)}`;
/** The page that shows a style. Pages start at 1. */
export const pageOf = (style: number) => style - FIRST_STYLE;
export const styleOn = (page: number) => FIRST_STYLE + page;

/** Unloads the rooms of the second and third style, unless they are in use. `bring` loads them again. */
export function dropRooms() {
  const own = roomOf(Lite.data.getCurCatStone());
  Lite.resource.dropSheets([cosy, garden].filter(({ pictures }) => !pictures[own]));
}

/** Calls `use` with a picture, and loads it first if necessary. Does nothing if loading fails. */
export const bring = (path: string, use: (picture: Picture) => void) =>
  Lite.resource.loadBundleRes(Bundles.catHouse, path, 'picture', (_error, picture) => picture && use(picture));
