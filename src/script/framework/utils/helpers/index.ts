// The small helpers that `Common` offers.

export * from './chance';
export * from './effects';
export * from './numbers';
export * from './places';
export * from './times';
export * from './values';
