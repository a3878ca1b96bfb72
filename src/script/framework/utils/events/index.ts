// The names of all events: those in use, and those that are kept for later.

export * from './reserved';
export * from './used';
