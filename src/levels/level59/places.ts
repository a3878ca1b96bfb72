// Positions on the fan, relative to its middle, and positions on the porch, relative to the middle of the screen.

/** The fan, in the middle of the porch. */
export const FAN = { x: 0, y: 0 };
/** The middle of the blades and of both cages. */
export const HEAD = { x: 0, y: 76 };
export const BODY = { x: 0, y: -40, width: 430, height: 630 };
export const CAGE = 384;
export const BLADE = 318;
export const SCREWS = [90, 210, 330].map((angle) => ({
  x: HEAD.x + Math.round(Math.cos((angle * Math.PI) / 180) * 172),
  y: HEAD.y + Math.round(Math.sin((angle * Math.PI) / 180) * 172),
}));
/** The buttons for the speeds 0 ("off") to 3. */
export const BUTTONS = [-126, -42, 42, 126].map((x) => ({ x, y: -296 }));

/**
 * Where the clean parts lie until the player puts them back.
 *
 * The blades and the outer cage must lie at least their own width to the right of `HEAD`. The reason: the player may
 * try to put in a part too early. If this part lies closer to `HEAD`, it later goes in by itself.
 */
export const LIE = {
  内壳: { x: 106, y: -192, scale: 0.38 },
  扇叶: { x: 325, y: -150, scale: 0.46 },
  外壳: { x: 480, y: -146, scale: 0.4 },
};
export const SCREWS_LIE = { x: -200, y: -212, step: 74 };

/** The crate that holds a part while it is cleaned. */
export const CRATE = { y: -250, height: 200 };

/** The cable: where it leaves the fan, where the plug lies, and the socket on the post. */
export const CABLE = { start: { x: -176, y: -306 }, rest: { x: -330, y: -236 }, socket: { x: -598, y: -36 } };
export const CAT = { x: -478, y: -352 };
export const HEAT = { x: -598, y: 126 };
export const CHIME = { x: -392, y: 330 };
export const MELON = { x: 430, y: -262 };
