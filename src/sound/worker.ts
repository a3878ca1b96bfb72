// Renders sounds in a worker, so that they do not delay any frame.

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
