export * from './reserved';
export * from './used';
