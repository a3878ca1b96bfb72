// The platform API, and everything else that the game uses to reach its environment.

export * from './bus';
export * from './host';
export * from './settings';
export * from './store';
