// Positions of the television's parts and its cable. All are relative to the middle of the television, which is also
// the middle of the scene.

export const TV = { width: 560, height: 430 };

/** The opening in the case for the screen. */
export const SCREEN = { x: -62, y: 0, width: 372, height: 312 };

export const PARTS = {
  主板2: { x: -150, y: 82, width: 176, height: 140 },
  主板3: { x: 34, y: 82, width: 156, height: 140 },
  主板4: { x: -62, y: -84, width: 330, height: 136 },
  主板1: { x: 202, y: 70, width: 116, height: 196 },
  喇叭: { x: 202, y: -102, width: 126, height: 126 },
  显示器: { x: -62, y: 0, width: 410, height: 350 },
  外壳: { x: 0, y: 0, ...TV },
  按钮: { x: 202, y: 6, width: 96, height: 72 },
  开关: { x: 202, y: 106, width: 88, height: 88 },
};

/** The cable: where it leaves the television, where the plug lies, and the socket on the wall. */
export const CABLE = { start: { x: 262, y: -176 }, rest: { x: 430, y: -262 }, socket: { x: 584, y: 24 } };
