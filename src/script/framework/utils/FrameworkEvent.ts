// The names of the events that the parts of the game share. Each carries its own name as text.

export * as FrameworkEvent from './events';
