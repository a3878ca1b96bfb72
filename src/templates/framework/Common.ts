// All small helpers, for games to come. The build contains only those that are used.

export * as Common from './helpers';
