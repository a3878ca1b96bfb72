// Plays clips by name. The module measures the time of each sound itself, so `onEnd` is also called when nothing can be
// heard.

import { clamp, clock, log } from '../../../engine';
import { store } from '../../../host';
import type { Clip, Speaker, Voice } from '../../../sound/clip';
import { Lite } from '../Lite';
import { BaseModule } from './BaseModule';

/** The music fades to this part of its volume while a jingle plays. */
const HUSHED = { volume: 0.25, downSeconds: 0.15, upSeconds: 0.9 };

/** Pause after each piece, for music that consists of several pieces. */
const SECONDS_BETWEEN_PIECES = 0.7;

const SILENCE: Speaker = { prepare: () => {}, play: () => null };

const clips = new Map<string, Clip>();
let speaker = SILENCE;

interface Playing {
  name: string;
  loop: boolean;
  leads: boolean;
  voice: Voice | null;
  /** The value of `clock.play` when the sound began. */
  began: number;
  /** The value of `clock.play` at which the sound ends. */
  end: number;
  onEnd?: () => void;
}

interface Music {
  name: string;
  loop: boolean;
  voice: Voice | null;
  /** The value of `clock.play` at which the next piece of music begins. */
  end: number;
}

/** Volumes are stored in percent, because the store rounds numbers. */
const volumeSetting = (key: string) => ({
  read: () => Math.min(100, Math.max(0, store.getInt(key, 100))) / 100,
  write: (volume: number) => store.setValue(key, volume * 100),
});

const MUTE = 'AUDIO_MUTE';
const MUSIC = volumeSetting('AUDIO_MUSIC');
const SOUND = volumeSetting('AUDIO_SOUND');

export class AudioModule extends BaseModule {
  private mIsMute = store.getBool(MUTE, false);
  private mVolumeMusic = MUSIC.read();
  private mVolumeSound = SOUND.read();
  private readonly sounds = new Map<number, Playing>();
  private music: Music | null = null;
  private lastId = 0;
  /** Volume of the music relative to the player's setting. Below 1 during a jingle. */
  private share = 1;

  static useSpeaker(next: Speaker) {
    speaker = next;
  }

  /** Adds the clips of a loaded bundle. They replace earlier clips of the same name. */
  static addAudio(...added: Clip[]) {
    for (const clip of added) clips.set(clip.name, clip);
    speaker.prepare(added);
  }

  override onLoad() {
    Lite.audio = this;
  }

  /** Returns an ID for `stopSound`. An unknown clip is logged as an error, plays nothing and ends at once. */
  playAudio(name: string, loop = false, onEnd?: () => void): number {
    const id = ++this.lastId;
    const clip = clips.get(name);
    if (!clip) log.error(`no clip "${name}"`);
    const isAudible = clip && !this.mIsMute && (loop || !this.hasJustBegun(name));
    const voice = isAudible ? speaker.play(clip, loop, this.mVolumeSound) : null;
    const began = clock.play;
    const end = began + (clip?.seconds ?? 0);
    const leads = clip?.sound.leads === true;
    this.sounds.set(id, { name, loop: loop && clip !== undefined, leads, voice, began, end, onEnd });
    return id;
  }

  /** Two identical clips at the same moment would sound twice as loud, so the second one is silent. */
  private hasJustBegun(name: string) {
    return [...this.sounds.values()].some((one) => one.name === name && one.voice && one.began === clock.play);
  }

  stopSound(id: number) {
    this.sounds.get(id)?.voice?.stop();
    this.sounds.delete(id);
  }

  /** Stops all sounds without calling their `onEnd`. Used when the player leaves a level. */
  stopAllSounds() {
    for (const id of [...this.sounds.keys()]) this.stopSound(id);
  }

  /** Stops looping sounds, such as that of a working tool. The others play to their end. */
  stopLoops() {
    for (const [id, { loop }] of [...this.sounds]) if (loop) this.stopSound(id);
  }

  /** Silences looping sounds while a window is open over the level, because everything stands still there. */
  hushLoops(isHushed: boolean) {
    for (const { loop, voice } of this.sounds.values())
      if (loop && voice) voice.volume = isHushed ? 0 : this.mVolumeSound;
  }

  /** The names of the sounds that are playing. */
  get playing(): string[] {
    return [...this.sounds.values()].map(({ name }) => name);
  }

  /** Lowers the music while a jingle plays, and raises it again afterwards. */
  private hush(dt: number) {
    const isLed = [...this.sounds.values()].some(({ leads }) => leads);
    const way = 1 - HUSHED.volume;
    const share = clamp(
      this.share + (isLed ? -dt / HUSHED.downSeconds : dt / HUSHED.upSeconds) * way,
      HUSHED.volume,
      1,
    );
    if (share === this.share) return;
    this.share = share;
    if (this.music?.voice) this.music.voice.volume = this.mVolumeMusic * share;
  }

  override update(dt: number) {
    this.hush(dt);
    for (const [id, { loop, end, onEnd }] of this.sounds) {
      if (loop || clock.play < end) continue;
      this.sounds.delete(id);
      onEnd?.();
    }
    const { music } = this;
    if (music?.voice && clock.play >= music.end) {
      music.voice.stop();
      music.voice = null;
    }
    // Browsers allow no sound before the first touch, so retry in every frame.
    if (music && !music.voice && !this.mIsMute) this.startMusic(music);
  }

  /** Does nothing if music of that name is already playing. */
  playAudioMusic(name: string, loop = true) {
    if (!clips.has(name)) return log.error(`no music "${name}"`);
    if (this.music?.name === name && this.music.voice) return;
    this.stopMusic();
    this.music = { name, loop, voice: null, end: 0 };
    if (!this.mIsMute) this.startMusic(this.music);
  }

  private startMusic(music: Music) {
    const clip = clips.get(music.name)!;
    music.voice = speaker.play(clip, music.loop && !clip.next, this.mVolumeMusic * this.share);
    music.end = clip.next ? clock.play + clip.seconds + SECONDS_BETWEEN_PIECES : Number.POSITIVE_INFINITY;
    if (!music.voice || !clip.next) return;
    clips.set(music.name, clip.next);
    speaker.prepare([clip.next]);
  }

  stopMusic() {
    this.music?.voice?.stop();
    this.music = null;
  }

  /** The click is not kept in `sounds`, so it plays to its end even when the player leaves the level. */
  playClickEffect() {
    this.sounds.delete(this.playAudio('btnClick'));
  }

  get isMute() {
    return this.mIsMute;
  }

  set isMute(value: boolean) {
    this.mIsMute = value;
    store.setBool(MUTE, value);
    if (!value) return;
    for (const sound of this.sounds.values()) {
      sound.voice?.stop();
      sound.voice = null;
    }
    if (this.music) {
      this.music.voice?.stop();
      this.music.voice = null;
    }
  }

  get volumeMusic() {
    return this.mVolumeMusic;
  }

  set volumeMusic(value: number) {
    this.mVolumeMusic = value;
    MUSIC.write(value);
    if (this.music?.voice) this.music.voice.volume = value * this.share;
  }

  get volumeSound() {
    return this.mVolumeSound;
  }

  set volumeSound(value: number) {
    this.mVolumeSound = value;
    SOUND.write(value);
    for (const { voice } of this.sounds.values()) if (voice) voice.volume = value;
  }
}
