// How a scene can be looked at, without anything in it.

import type { Art } from '../define.ts';
import { COLOURS, closeUp, fromAbove, insideBox, sheetOfPaper, street } from '../rooms.ts';

export const cameraSamples: Record<string, Art> = {
  "fromAbove('wood')": fromAbove('wood', {}),
  "fromAbove('marble', morning)": fromAbove('marble', { light: 'morning' }),
  "fromAbove('board')": fromAbove('board', {}),
  "fromAbove('cloth', mint, sunset)": fromAbove('cloth', { colour: COLOURS.mint, light: 'sunset' }),
  "fromAbove('steel', rain)": fromAbove('steel', { light: 'rain' }),
  "fromAbove('tiles')": fromAbove('tiles', {}),
  "fromAbove('asphalt', neon)": fromAbove('asphalt', { light: 'neon' }),
  "fromAbove('grass')": fromAbove('grass', {}),
  'insideBox({})': insideBox({}),
  "insideBox({ wall: 'leather', bottom: 'cloth' })": insideBox({
    wall: 'leather',
    bottom: 'cloth',
    lining: COLOURS.sky,
    ground: 'plush',
    light: 'morning',
  }),
  "insideBox({ wall: 'steel' })": insideBox({ wall: 'steel', bottom: 'rubber', ground: 'wood' }),
  'closeUp({})': closeUp({}),
  "closeUp({ rose, ground: 'plush' })": closeUp({ colour: COLOURS.rose, ground: 'plush' }),
  "closeUp({ sky, lamp, ground: 'wood' })": closeUp({ colour: COLOURS.sky, ground: 'marble', light: 'lamp' }),
  'sheetOfPaper({})': sheetOfPaper({}),
  "sheetOfPaper({ lines: 'characters' })": sheetOfPaper({ lines: 'characters', desk: 'cloth', light: 'sunset' }),
  "sheetOfPaper({ lines: 'squares' })": sheetOfPaper({ lines: 'squares', desk: 'board', light: 'lamp' }),
  'street({})': street({}),
  'street({ light: neon })': street({ light: 'neon' }),
  'street({ light: rain })': street({ light: 'rain' }),
};
