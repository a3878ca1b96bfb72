// All places, without anything that a level adds.

import type { SceneLook } from '../cameras.ts';
import type { Art } from '../define.ts';
import * as desert from '../rooms/desert.ts';
import * as seaside from '../rooms/seaside.ts';
import * as shops from '../rooms/shops.ts';
import * as town from '../rooms/town.ts';

type Place = (look?: SceneLook) => Art;

const places: Record<string, Place> = { ...shops, ...seaside, ...town, desert: desert.desert };

export const placeSamples: Record<string, Art> = Object.fromEntries(
  Object.entries(places).map(([name, place]) => [`place: ${name}`, place()]),
);
