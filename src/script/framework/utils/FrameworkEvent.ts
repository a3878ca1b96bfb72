// The names of the events that the parts of the game share. The value of each constant equals its name.

export * as FrameworkEvent from './events';
