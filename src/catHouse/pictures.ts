// The pictures of the cat house, and its styles: the first comes with it, the others when they are looked at.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';
import cosy from './styles/cosy/art?sheet';
import garden from './styles/garden/art?sheet';
import glass from './styles/glass/art?sheet';

export const pic = pictures<typeof art>(sheet);
export const houseSheets = [sheet, glass];
export const otherStyles = [cosy, garden];

type Goods = 1001 | 1002 | 1003 | 1004 | 1005;

export const goodsPicture = (id: number, isOpen = true) => pic(`texture/build${id as Goods}${isOpen ? '' : '_1'}`);

const FIRST_TOOL = 10000;
export const toolPicture = (id: number) => pic(`texture/catTools${(Number(id) - FIRST_TOOL) as 1 | 2}`);

const FIRST_STYLE = 10000;
/** Where a style's room is found in the bundle. */
export const roomOf = (style: number) => `bg/bg${style - FIRST_STYLE}`;
export const pageOf = (style: number) => style - FIRST_STYLE;
export const styleOn = (page: number) => FIRST_STYLE + page;
