// All small helpers, for future games. The build contains only those that are used.

export * as Common from './helpers';
