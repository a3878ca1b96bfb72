// Ready-made sounds for scenes. Choose one, tune it, or mix several:
//
//   export default clips({
//     敲门: mix([tap(300), later(0.2, tap(300))]),
//     倒茶: pour(1.4),
//     磨砂纸: scrub(5000, 4),
//   });
//
// `timer` and all sounds of `running.ts` except `unscrew` are endless loops, for tools at work. A mix that contains a
// loop becomes a loop as well.

export * from './air';
export * from './hits';
export * from './running';
export * from './signals';
export * from './voices';
export * from './wet';
