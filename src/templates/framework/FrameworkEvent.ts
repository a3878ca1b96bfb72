// The whole table of events, for games to come. Each name carries itself as text, but for one.

export * as FrameworkEvent from './events';
