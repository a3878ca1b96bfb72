// Where the crayfish has its face, from its middle; it sleeps, and that takes room above its head.

export const FACE = { x: 0, y: 165 };
