// All small helpers: those of this game, and those that are reserved for future games.

export * from '../../../script/framework/utils/helpers';
export * from './chance';
export * from './effects';
export * from './numbers';
export * from './places';
export * from './times';
export * from './values';
