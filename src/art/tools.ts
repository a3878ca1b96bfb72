// Tools as they lie on a tray, most with the working end at the top:
//
//   import { scissors, tray } from '../../art/tools.ts';
//   剪刀: scissors(COLOURS.mint), 托盘: tray(320, 540, 'steel')
//
// In the scene, `tipOf` from `art/tools/tips` gives the positions of their tips.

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
