// Small helpers for every part of the game. A build holds only those that somebody uses.

export * as Common from './helpers';
