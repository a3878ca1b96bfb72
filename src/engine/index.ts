// The 2D engine in plain TypeScript. It runs with or without a screen.

export * from './actions';
export * from './animated';
export * from './boxes';
export * from './component';
export * from './controls';
export * from './figure';
export * from './ink';
export * from './keyboard';
export * from './label';
export * from './layout';
export * from './log';
export * from './mask';
export * from './math';
export * from './node';
export * from './oneFinger';
export * from './particles';
export * from './photo';
export * from './picture';
export * from './polygon';
export * from './polygonSprite';
export * from './sprite';
export * from './textField';
export * from './time';
export * from './touch';
export * from './visible';
export * from './world';
