// Renders the sounds of the game, measures them and reports faults:
//
//   npm run sound                    all sounds
//   npm run sound -- 喵 bgm          only these
//   npm run sound -- --out folder    writes the recordings there instead of to a temporary folder
//
// If SoX is installed, each recording gets a spectrogram.

import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { rateOf, samplesOf } from '../src/sound/studio';
import { allClips } from './sound/collect';
import { faults, kindOf, measure } from './sound/measure';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string', default: join(tmpdir(), 'sounds') } },
});

function wav(samples: Float32Array, rate: number): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF');
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write('WAVEfmt ', 8);
  for (const [value, at] of [
    [16, 16],
    [rate, 24],
    [rate * 2, 28],
    [samples.length * 2, 40],
  ] as const)
    file.writeUInt32LE(value, at);
  for (const [value, at] of [
    [1, 20],
    [1, 22],
    [2, 32],
    [16, 34],
  ] as const)
    file.writeUInt16LE(value, at);
  file.write('data', 36);
  samples.forEach((sample, i) => {
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), 44 + i * 2);
  });
  return file;
}

mkdirSync(values.out, { recursive: true });
console.log('seconds   peak   LUFS    hertz  attack   seam  alike  made in');
let wrong = 0;
for (const { home, name, sound, seconds } of await allClips()) {
  if (positionals.length && !positionals.includes(name) && !positionals.includes(home)) continue;
  const began = performance.now();
  const samples = samplesOf(sound);
  const took = performance.now() - began;
  const kind = kindOf(sound);
  const found = measure(samples, rateOf(sound));
  const flags = faults(found, kind);
  if (Math.abs(found.seconds - seconds) > 0.01) flags.push('its length differs from `seconds`');
  wrong += flags.length;
  const columns = [
    found.seconds.toFixed(2).padStart(7),
    found.peak.toFixed(2).padStart(6),
    found.loudness.toFixed(1).padStart(6),
    found.brightness.toFixed(0).padStart(8),
    found.attack.toFixed(3).padStart(7),
    (kind === 'once' ? '' : found.seam.toFixed(2)).padStart(6),
    (kind === 'tool' ? found.alike.toFixed(2) : '').padStart(6),
    `${took.toFixed(0)} ms`.padStart(8),
  ];
  console.log(columns.join(' '), ` ${home}/${name}`, flags.length ? `  <- ${flags.join(', ')}` : '');
  const file = join(values.out, `${home}-${name}.wav`);
  writeFileSync(file, wav(samples, rateOf(sound)));
  spawnSync('sox', [
    file,
    '-n',
    'spectrogram',
    '-x',
    '900',
    '-y',
    '257',
    '-z',
    '90',
    '-t',
    `${home} ${name}`,
    '-o',
    `${file.slice(0, -3)}png`,
  ]);
}
console.log(`recordings in ${values.out}`);
if (wrong) process.exitCode = 1;
