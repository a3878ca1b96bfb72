// The small helpers that `Common` offers.

export * from './chance';
export * from './effects';
export * from './numbers';
export * from './reserved';
export * from './times';
export * from './values';
