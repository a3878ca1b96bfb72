// Lets clips be heard in a browser. A worker makes them; until the first touch browsers allow no sound.

import { log } from '../engine';
import { type Clip, isScore, type Sound, type Speaker, type Voice } from './clip';
import type { Recording } from './worker';

/** After the start there is time for the worker, and to open the sound card. */
const CALM_MS = { card: 1500, worker: 2000 };

/** How late a sound may come that is asked for before it has been made. */
const LATE_SECONDS = 0.2;

/** Plays of one sound that follow each other within that go up its steps. */
const ROW_SECONDS = 1.2;

/** How many samples are kept, 32 MB of them: half is the music that takes turns, a level brings one or two. */
const KEPT = 8_000_000;

/** How many samples are copied at once. */
const PIECE = 200_000;

const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown'];

interface Row {
  at: number;
  count: number;
}

export class BrowserSpeaker implements Speaker {
  /** It starts once the game is there, or with the first touch. */
  private worker?: Worker;
  /** A worker that did not start is replaced; the patience grows each time. */
  private patienceMs = 2000;
  private readonly queue: Sound[] = [];
  private making: Sound | undefined;
  /** The longest unheard comes first. */
  private readonly made = new Map<Sound, AudioBuffer>();
  private readonly awaited = new Map<Sound, ((buffer: AudioBuffer) => void)[]>();
  private readonly rows = new Map<Sound, Row>();
  /** Opened soon after the start, which has no time to spare for it, or with the first touch. Null: nothing can be heard here. */
  private output?: Output | null;
  private touched = false;
  private holds = 0;

  constructor() {
    // Some browsers send the context to sleep again after a call, so every touch wakes it.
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
    // Before a touch browsers allow no sound.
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

  /** Silence until what it answers is called. */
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
    // Refused until the browser takes something for a real touch; the next one tries again.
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
      // Music is long: all of it at once could be felt in a frame.
      if (at > 0) await new Promise((done) => setTimeout(done));
      buffer.copyToChannel(samples.subarray(at, at + PIECE), 0, at);
    }
    this.made.set(sound, buffer);
    this.letGo();
    for (const heard of this.awaited.get(sound) ?? []) heard(buffer);
    this.next();
  }

  /** What is asked for is the last to go. */
  private recall(sound: Sound): AudioBuffer | undefined {
    const buffer = this.made.get(sound);
    if (buffer) {
      this.made.delete(sound);
      this.made.set(sound, buffer);
    }
    return buffer;
  }

  /** What was not heard for the longest time goes first; what happens once stays longest, for it may not come late. */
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

  /** As a factor. */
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

/** Many sounds at once stay below what a speaker can give. */
function openOutput(): Output {
  const context = new AudioContext({ latencyHint: 'interactive' });
  const master = new DynamicsCompressorNode(context, {
    threshold: -9,
    knee: 6,
    ratio: 12,
    attack: 0.002,
    release: 0.15,
  });
  // The browser makes up for the loudness it expects to be lost; that is taken back.
  const volume = new GainNode(context, { gain: 0.7 });
  master.connect(volume).connect(context.destination);
  return { context, master };
}

class Playing implements Voice {
  private source: AudioBufferSourceNode | undefined;
  private readonly gain: GainNode;
  private stopped = false;

  constructor(
    private readonly context: AudioContext,
    private readonly master: AudioNode,
    private readonly sound: Sound,
    private readonly loop: boolean,
    private wanted: number,
    private readonly pitch: number,
  ) {
    this.gain = new GainNode(context, { gain: sound.loop ? 0 : wanted });
  }

  start(buffer: AudioBuffer) {
    if (this.stopped) return;
    const { context, gain, loop, pitch } = this;
    this.source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate: pitch });
    this.source.connect(gain).connect(this.master);
    this.source.onended = () => gain.disconnect();
    this.source.start();
    if (!this.sound.loop) return;
    // It has neither a beginning nor an end of its own.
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
    this.glide(volume, 0.03);
  }

  stop() {
    if (this.stopped) return;
    this.stopped = true;
    this.gain.gain.cancelScheduledValues(this.context.currentTime);
    this.glide(0, 0.015);
    this.source?.stop(this.context.currentTime + 0.1);
  }

  /** A jump in volume would be heard as a click. */
  private glide(volume: number, seconds: number) {
    this.gain.gain.setTargetAtTime(volume, this.context.currentTime, seconds);
  }
}
