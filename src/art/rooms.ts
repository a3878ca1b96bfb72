// Everything for drawing the place of a level. A room is 1800 x 1000 around the centre of the screen. Objects in it
// have the same positions as in the game, measured from the centre, y upwards.
//
//   room({ wall: COLOURS.mint, pattern: 'hearts', horizon: -90, light: 'sunset' },
//     windowAt(-420, 180, COLOURS.honey), shelfAt(450, 120, 300), thing('teddy-bear', 420, 168, 90))

export * from './cameras.ts';
export * from './decor.ts';
export * from './fittings.ts';
export * from './furniture.ts';
export * from './ghosts.ts';
export * from './light.ts';
export * from './materials.ts';
export * from './outdoors.ts';
export * from './paint.ts';
export * from './places.ts';
export * from './rooms/desert.ts';
export * from './rooms/seaside.ts';
export * from './rooms/shops.ts';
export * from './rooms/town.ts';
export * from './sky.ts';
export * from './surfaces.ts';
export * from './windows.ts';
