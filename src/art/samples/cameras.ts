// Empty scenes from above, in close-up and in the street.

import type { Art } from '../define.ts';
import { COLOURS, closeUp, fromAbove, street } from '../rooms.ts';

/**
 * The keys are plain labels that imitate the call, so they have to be changed by hand together
 * with it. An empty object shows the default look. No things are passed after the look, which
 * leaves the background itself to be judged, with one option or a few changed at a time.
 */
export const cameraSamples: Record<string, Art> = {
  "fromAbove('wood')": fromAbove('wood', {}),
  "fromAbove('marble', morning)": fromAbove('marble', { light: 'morning' }),
  "fromAbove('board')": fromAbove('board', {}),
  "fromAbove('cloth', mint, sunset)": fromAbove('cloth', { colour: COLOURS.mint, light: 'sunset' }),
  "fromAbove('steel', rain)": fromAbove('steel', { light: 'rain' }),
  "fromAbove('tiles')": fromAbove('tiles', {}),
  "fromAbove('asphalt', neon)": fromAbove('asphalt', { light: 'neon' }),
  "fromAbove('grass')": fromAbove('grass', {}),
  'closeUp({})': closeUp({}),
  "closeUp({ rose, ground: 'plush' })": closeUp({ colour: COLOURS.rose, ground: 'plush' }),
  "closeUp({ sky, lamp, ground: 'marble' })": closeUp({ colour: COLOURS.sky, ground: 'marble', light: 'lamp' }),
  'street({})': street({}),
  'street({ light: neon })': street({ light: 'neon' }),
  'street({ light: rain })': street({ light: 'rain' }),
};
