// Photos: a snapshot of some nodes, kept as a picture. The stage renders them; without a screen they stay blank.

import type { Box } from './math';
import type { Node } from './node';
import { Picture } from './picture';

export interface Darkroom {
  develop(photo: Picture, nodes: readonly Node[], box: Box): void;
  forget(photo: Picture): void;
}

export const photos = { darkroom: null as Darkroom | null };

/** Width of the transparent border, which all pictures have. */
const RIM = 1;

/**
 * Takes a photo of these nodes, given in drawing order, within a box in world space. The caller must release it with
 * `throwAway`.
 */
export function photograph(nodes: readonly Node[], box: Box, density = 1): Picture {
  const [width, height] = [box.right - box.left, box.top - box.bottom];
  const photo = new Picture(
    'photo',
    { name: 'photo', pages: [], density, pictures: {} },
    { frame: [RIM, RIM, width * density, height * density], at: [0, 0], size: [width, height] },
  );
  photos.darkroom?.develop(photo, nodes, box);
  return photo;
}

export const throwAway = (photo: Picture) => photos.darkroom?.forget(photo);
