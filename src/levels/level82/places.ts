// Positions in the attic, relative to the middle of the screen.

/** The sofa. Its lower edge is on the floor. */
export const SOFA = { x: -85, y: -52, width: 800, height: 400 };
/** The tears in the cover. A cat has sharpened its claws here. */
export const TEAR = { x: 20, y: 2, width: 230, height: 130 };

/** Where the spider hangs when its web is gone. */
export const DANGLES = { x: -36, y: 178 };

/** The shelf from which the cat fishes for tools. */
export const SHELF = { x: 430, y: 126, width: 170 };
/** The hook at the end of the fishing line. */
export const HOOK = { x: 556, y: 122 };
/** The tip of the fishing rod, above the hook. */
export const TIP = { x: 556, y: 236 };

/** The cardboard box, in which the cat sleeps in the end. */
export const BOX = { x: -556, y: -296 };

/** The rubbish that has to be cleared away: x, y and angle. */
export const LITTER = {
  枕头2: [-176, -46, 8],
  枕头1老鼠: [-300, -44, -10],
  枕头4蟑螂: [136, -46, 12],
  枕头3: [-10, -40, -14],
  蘑菇1: [-160, 126, 4],
  蘑菇2: [256, -10, 0],
  蘑菇3: [-428, -12, 0],
  垃圾1: [-250, -278, 0],
  垃圾2: [30, -286, 0],
  垃圾3: [120, 92, 0],
} as const;

/**
 * The pillows and the blanket. `from`: where they lie on the floor. `to`: their places on the sofa. Both are x, y and
 * angle.
 */
export const COSY = {
  枕头put1: { from: [-420, -300, 8], to: [-314, -44, 5] },
  枕头put2: { from: [-244, -312, -7], to: [-200, -44, -3] },
  枕头put3: { from: [-66, -306, 4], to: [-86, -44, 0] },
  枕头put4: { from: [112, -312, -6], to: [28, -44, 4] },
  枕头put5: { from: [290, -300, 8], to: [142, -44, -5] },
  毯子put: { from: [480, -262, 0], to: [256, -100, 0] },
} as const;
