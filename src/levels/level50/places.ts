// Position of the crayfish's face, relative to the middle of the crayfish. The picture of the face also shows the
// snoring, so it reaches above the head.

export const FACE = { x: 0, y: 165 };
