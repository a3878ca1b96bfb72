// Helpers that other games may count on. This one calls none of them, and its build holds none.

export * from './chance';
export * from './effects';
export * from './numbers';
export * from './places';
export * from './times';
export * from './values';
