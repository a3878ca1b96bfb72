// The events of this game and of future games. The value of each constant equals its name, except for `NEW_STEP`.

export * as FrameworkEvent from './events';
