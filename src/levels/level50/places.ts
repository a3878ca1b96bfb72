// Position of the crayfish's face, relative to the middle of the crayfish. The picture reaches above the head, since it
// also shows the snoring.

export const FACE = { x: 0, y: 165 };
