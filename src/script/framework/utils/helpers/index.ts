// The small helpers that `Common` offers.

export * from './chance';
export * from './effects';
export * from './times';
export * from './values';
