// The names of all events: those that the game sends and hears, and those for others.

export * from './reserved';
export * from './used';
