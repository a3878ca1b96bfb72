// Tools as they lie on a tray. Most are 30 to 130 wide and up to 170 high. They are upright, with the working end at
// the top, or on the left if they point sideways. The level chooses their colours:
//
//   import { scissors, tray } from '../../art/tools.ts';
//   剪刀: scissors(COLOURS.mint), 托盘: tray(320, 540, 'steel')
//
// The scene gets the position of their tips from `tipOf` in `art/tools/tips`.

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
