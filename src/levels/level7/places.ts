// Positions of the wardrobe and its contents.

export const WARDROBE = { x: -100, y: 34, width: 860, height: 492 };

/** Compartments of the wardrobe, positioned by their middles. */
export const FIELDS = {
  rail: { x: -302, y: 133, width: 420, height: 262 },
  cabinet: { x: -302, y: -104, width: 420, height: 180 },
  top: { x: 120, y: 204, width: 384, height: 120 },
  middle: { x: 120, y: 70, width: 384, height: 120 },
  bottom: { x: 120, y: -92, width: 384, height: 176 },
} as const;

/** The sliding door covers the left half of the cabinet. */
export const DOOR = { x: -406, y: -104, width: 214, height: 184 };

/** The stand for earrings. */
export const STAND = { x: 226, y: -98, width: 150, height: 160 };

export const BAG = { x: 528, y: -206 };
export const MOUTH = { x: BAG.x, y: BAG.y + 84 };

const floorOf = ({ y, height }: { y: number; height: number }) => y - height / 2;

/** y of the floors on which items stand. */
export const FLOOR = {
  top: floorOf(FIELDS.top) + 8,
  middle: floorOf(FIELDS.middle) + 8,
  bottom: floorOf(FIELDS.bottom) + 8,
  cabinet: floorOf(FIELDS.cabinet) + 8,
};
