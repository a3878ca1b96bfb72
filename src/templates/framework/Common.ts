// The whole table of small helpers, for games to come. A build holds only those that somebody uses.

export * as Common from './helpers';
