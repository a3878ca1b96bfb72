// Tools as they lie on a tray: 30 to 130 wide, up to 170 high, upright, their working end on top (or to the left where
// they look to a side). Each is drawn once and takes the colours that a level gives it:
//
//   import { scissors, tray } from '../../art/tools.ts';
//   剪刀: scissors(COLOURS.mint), 托盘: tray(320, 540, 'steel')
//
// The scene finds out where they touch with `tipOf` from `art/tools/tips`.

export * from './tools/bath.ts';
export * from './tools/cleaning.ts';
export * from './tools/dusting.ts';
export * from './tools/kitchen.ts';
export * from './tools/pedicure.ts';
export * from './tools/polish.ts';
export * from './tools/salon.ts';
export * from './tools/tray.ts';
export * from './tools/washing.ts';
export * from './tools/workshop.ts';
