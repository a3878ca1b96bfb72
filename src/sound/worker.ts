// Makes sounds away from the game, so that no frame waits for one.

import type { Sound } from './clip';
import { rateOf, samplesOf } from './studio';

export interface Recording {
  samples: Float32Array<ArrayBuffer>;
  rate: number;
}

addEventListener('message', ({ data }: MessageEvent<Sound>) => {
  const recording: Recording = { samples: samplesOf(data), rate: rateOf(data) };
  postMessage(recording, { transfer: [recording.samples.buffer] });
});
