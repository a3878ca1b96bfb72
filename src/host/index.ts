// The host behind one interface: what the rest of the game knows of the place it runs in.

export * from './bus';
export * from './host';
export * from './settings';
export * from './store';
