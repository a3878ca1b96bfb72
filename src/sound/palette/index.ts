// Ready sounds for whatever a scene needs: take one, tune it, mix a few.
//
//   export default clips({
//     敲门: mix([tap(300), later(0.2, tap(300))]),
//     倒茶: pour(1.4),
//     磨砂纸: scrub(5000, 4),
//   });
//
// Those of `running.ts` go on without end, for tools at work; mixed with others they make all of it go on.

export * from './air';
export * from './hits';
export * from './running';
export * from './signals';
export * from './voices';
export * from './wet';
