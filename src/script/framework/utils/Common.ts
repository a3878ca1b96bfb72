// Small helpers for every part of the game. The build contains only those that are used.

export * as Common from './helpers';
