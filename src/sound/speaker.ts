// Plays clips in a browser. A worker renders them. Browsers allow no sound before the first touch.

import { log } from '../engine';
import { type Clip, isScore, type Sound, type Speaker, type Voice } from './clip';
import type { Recording } from './worker';

/** How long after the start the sound card and the worker are opened. Any earlier, they would slow down loading. */
const CALM_MS = { card: 1500, worker: 2000 };

/** If a sound is not rendered within this time after `play`, it is skipped. A loop starts late instead. */
const LATE_SECONDS = 0.2;

/** Default for `row`: playbacks within this time count as a succession and go through the sound's `steps`. */
const ROW_SECONDS = 1.2;

/** Loops are quieter than single sounds. A single sound that a tool repeats is lowered by this factor. */
const REPEATED = 0.35;

/**
 * Maximum number of samples in memory (32 MB). The two pieces of music take half of it, and the sounds that levels
 * share take a quarter.
 */
const KEPT = 8_000_000;

/** Number of samples that are copied at once. */
const PIECE = 200_000;

const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown'];

interface Row {
  at: number;
  count: number;
}

export class BrowserSpeaker implements Speaker {
  /** Renders the sounds. Started shortly after the game, or at the first touch. */
  private worker?: Worker;
  /** Pause before a worker that failed to start is replaced. Doubled before each use. */
  private patienceMs = 2000;
  private readonly queue: Sound[] = [];
  private making: Sound | undefined;
  /** Rendered sounds. Those that were prepared or played longest ago come first. */
  private readonly made = new Map<Sound, AudioBuffer>();
  private readonly awaited = new Map<Sound, ((buffer: AudioBuffer) => void)[]>();
  private readonly rows = new Map<Sound, Row>();
  /** The audio output. Opened shortly after the start, or at the first touch. Null if the device has no sound. */
  private output?: Output | null;
  private touched = false;
  private holds = 0;

  constructor() {
    // Some browsers suspend the context after a phone call, so every touch resumes it.
    for (const gesture of GESTURES)
      window.addEventListener(gesture, () => this.wake(), { capture: true, passive: true });
    document.addEventListener('visibilitychange', () => this.settle());
    setTimeout(() => this.worker ?? this.hire(), CALM_MS.worker);
    setTimeout(() => this.open(), CALM_MS.card);
  }

  private hire() {
    let hasStarted = false;
    const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' });
    this.worker = worker;
    worker.onmessage = ({ data }: MessageEvent<Recording>) => {
      hasStarted = true;
      this.keep(data);
    };
    worker.onerror = ({ message }) => {
      log.warn('a sound could not be made', message);
      if (hasStarted) return this.next();
      worker.terminate();
      this.patienceMs *= 2;
      setTimeout(() => this.hire(), this.patienceMs);
    };
    if (this.making) worker.postMessage(this.making);
    else this.makeNext();
  }

  private open(): Output | null {
    if (this.output !== undefined) return this.output;
    try {
      this.output = openOutput();
    } catch (error) {
      log.warn('the game plays silently', error);
      this.output = null;
    }
    return this.output;
  }

  prepare(clips: Clip[]) {
    for (const { sound } of clips) {
      if (this.made.has(sound)) this.recall(sound);
      else if (this.making !== sound && !this.queue.includes(sound)) this.queue.push(sound);
    }
    this.makeNext();
  }

  play({ sound }: Clip, loop: boolean, volume: number): Voice | null {
    // Browsers allow no sound before the first touch.
    const output = this.touched && this.open();
    if (!output) return null;
    const { context, master } = output;
    const voice = new Playing(context, master, sound, loop, volume, this.pitchOf(sound, context.currentTime));
    const buffer = this.recall(sound);
    const isPatient = loop || (isScore(sound) && sound.loop);
    if (buffer) voice.start(buffer);
    else this.hurry(sound, voice, isPatient ? Number.POSITIVE_INFINITY : context.currentTime + LATE_SECONDS, context);
    return voice;
  }

  /** Pauses all sounds. Returns a function that resumes them. */
  hold(): () => void {
    this.holds++;
    this.settle();
    return () => {
      this.holds--;
      this.settle();
    };
  }

  private wake() {
    this.touched = true;
    this.settle();
    if (!this.worker) this.hire();
  }

  private settle() {
    const context = this.touched && this.open()?.context;
    if (!context) return;
    const silent = this.holds > 0 || document.hidden;
    // The browser may refuse, because it does not accept every event as a touch. The next touch tries again.
    (silent ? context.suspend() : context.resume()).catch(() => {});
  }

  private hurry(sound: Sound, voice: Playing, latest: number, context: AudioContext) {
    const { awaited, queue } = this;
    awaited.set(sound, [
      ...(awaited.get(sound) ?? []),
      (buffer) => {
        if (context.currentTime < latest) voice.start(buffer);
      },
    ]);
    const place = queue.indexOf(sound);
    if (place >= 0) queue.splice(place, 1);
    if (this.making !== sound) queue.unshift(sound);
    this.makeNext();
  }

  private makeNext() {
    if (!this.worker || this.making || !this.queue.length) return;
    this.making = this.queue.shift();
    this.worker.postMessage(this.making);
  }

  private async keep({ samples, rate }: Recording) {
    const sound = this.making as Sound;
    const buffer = new AudioBuffer({ length: samples.length, sampleRate: rate });
    for (let at = 0; at < samples.length; at += PIECE) {
      // Copying a long piece of music at once would delay a frame.
      if (at > 0) await new Promise((done) => setTimeout(done));
      buffer.copyToChannel(samples.subarray(at, at + PIECE), 0, at);
    }
    this.made.set(sound, buffer);
    this.letGo();
    for (const heard of this.awaited.get(sound) ?? []) heard(buffer);
    this.next();
  }

  /** Returns a rendered sound, and marks it as recently used. */
  private recall(sound: Sound): AudioBuffer | undefined {
    const buffer = this.made.get(sound);
    if (buffer) {
      this.made.delete(sound);
      this.made.set(sound, buffer);
    }
    return buffer;
  }

  /**
   * Removes rendered sounds until at most `KEPT` samples are left. Loops are removed first, because loops may start
   * late. The other sounds follow. In both groups, sounds that were prepared or played longest ago are removed first.
   */
  private letGo() {
    const made = [...this.made];
    let kept = made.reduce((sum, [, { length }]) => sum + length, 0);
    for (const [old, { length }] of made.sort(([a], [b]) => Number(!a.loop) - Number(!b.loop))) {
      if (kept <= KEPT) return;
      this.made.delete(old);
      kept -= length;
    }
  }

  private next() {
    if (this.making) this.awaited.delete(this.making);
    this.making = undefined;
    this.makeNext();
  }

  /** Returns the playback rate of a sound. In quick succession, each playback uses the next of its `steps`. */
  private pitchOf(sound: Sound, now: number): number {
    if (!sound.steps) return 1;
    const last = this.rows.get(sound);
    const count = last && now - last.at < (sound.row ?? ROW_SECONDS) ? last.count + 1 : 0;
    this.rows.set(sound, { at: now, count });
    return 2 ** (sound.steps[count % sound.steps.length]! / 12);
  }
}

interface Output {
  context: AudioContext;
  master: AudioNode;
}

/** Opens the sound card. A compressor keeps many simultaneous sounds below the maximum. */
function openOutput(): Output {
  const context = new AudioContext({ latencyHint: 'interactive' });
  const master = new DynamicsCompressorNode(context, {
    threshold: -9,
    knee: 6,
    ratio: 12,
    attack: 0.002,
    release: 0.15,
  });
  // The browser's compressor raises the volume. This undoes it.
  const volume = new GainNode(context, { gain: 0.7 });
  master.connect(volume).connect(context.destination);
  return { context, master };
}

class Playing implements Voice {
  private source: AudioBufferSourceNode | undefined;
  private readonly gain: GainNode;
  private stopped = false;
  private readonly share: number;

  constructor(
    private readonly context: AudioContext,
    private readonly master: AudioNode,
    private readonly sound: Sound,
    private readonly loop: boolean,
    private wanted: number,
    private readonly pitch: number,
  ) {
    this.share = loop && !sound.loop && !isScore(sound) ? REPEATED : 1;
    this.gain = new GainNode(context, { gain: sound.loop ? 0 : wanted * this.share });
  }

  start(buffer: AudioBuffer) {
    if (this.stopped) return;
    const { context, gain, loop, pitch } = this;
    this.source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate: pitch });
    this.source.connect(gain).connect(this.master);
    this.source.onended = () => gain.disconnect();
    this.source.start();
    if (!this.sound.loop) return;
    // Sounds made for looping start and end abruptly. Fade them in, and fade them out if they play only once.
    this.glide(this.wanted, 0.015);
    if (loop) return;
    const fade = isScore(this.sound) ? 0.4 : 0.08;
    gain.gain.setTargetAtTime(0, context.currentTime + buffer.duration / pitch - fade, fade / 4);
  }

  get volume() {
    return this.wanted;
  }

  set volume(volume: number) {
    this.wanted = volume;
    this.glide(volume * this.share, 0.03);
  }

  stop() {
    if (this.stopped) return;
    this.stopped = true;
    this.gain.gain.cancelScheduledValues(this.context.currentTime);
    this.glide(0, 0.015);
    this.source?.stop(this.context.currentTime + 0.1);
  }

  /** Changes the volume smoothly, because a jump would be audible as a click. */
  private glide(volume: number, seconds: number) {
    this.gain.gain.setTargetAtTime(volume, this.context.currentTime, seconds);
  }
}
