// Position of the crayfish's face. The picture reaches above the head, because it shows the snoring.

export const FACE = { x: 0, y: 165 };
