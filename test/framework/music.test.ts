// Music becomes softer during a jingle, and continues through all screens.

import { expect, test } from 'vitest';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { AudioModule } from '../../src/script/framework/modules/AudioModule';
import { LoopSound } from '../../src/script/framework/utils/LoopSound';
import { type Clip, clips, type Voice } from '../../src/sound/clip';
import { bell } from '../../src/sound/palette';
import { mix } from '../../src/sound/recipe';
import { AGREED, heard, pass, settle, start, testHost, until } from '../support/game';

// Checks how music and sounds share the speaker. Two tests install a speaker of their own with
// `useSpeaker` and watch the voices it hands out; the other two rely on the shared `heard` list or
// on `Lite.audio.playing`. Clips are registered after `start` and before they are played, and
// `pass` moves the game's clock so that sounds can end.
test('music gets softer during a jingle, relative to the volume setting', async () => {
  await start(testHost(AGREED));
  const voices = new Map<string, Voice>();
  AudioModule.useSpeaker({
    prepare() {},
    play({ name }, _loop, volume) {
      const voice = { volume, stop() {} };
      voices.set(name, voice);
      return voice;
    },
  });
  AudioModule.addAudio(
    ...clips({ song: mix([bell()], { loop: 9 }), knock: bell(), fanfare: mix([bell()], { leads: true }) }),
  );
  const volume = () => Math.round(voices.get('song')!.volume * 100) / 100;
  Lite.audio.playAudioMusic('song');
  Lite.audio.playAudio('knock');
  pass(0.3);
  expect(volume()).toBe(1);
  Lite.audio.playAudio('fanfare');
  pass(0.3);
  // A jingle reduces the music to a quarter of the set volume. After the change to 0.4 below, that
  // is 0.4 × 0.25 = 0.1, and the full 0.4 returns once the jingle is over.
  expect(volume()).toBe(0.25);
  Lite.audio.volumeMusic = 0.4;
  expect(volume()).toBe(0.1);
  pass(4);
  expect(volume()).toBe(0.4);
});

test('a sound that starts twice at the same moment plays once, but calls back twice', async () => {
  await start(testHost(AGREED));
  AudioModule.addAudio(...clips({ knock: bell() }));
  const ends: number[] = [];
  // The list is shared through the import, so it is emptied in place to drop what the start of the
  // game added.
  heard.length = 0;
  for (const i of [1, 2]) Lite.audio.playAudio('knock', false, () => ends.push(i));
  expect(heard).toEqual(['knock']);
  pass(0.1);
  Lite.audio.playAudio('knock');
  // After 0.1 seconds the same sound counts as a new one and is heard again. This third call has
  // no callback, so `ends` still gets two entries.
  expect(heard).toHaveLength(2);
  pass(4);
  expect(ends).toEqual([1, 2]);
});

test('a looping sound never plays twice at the same time', async () => {
  await start(testHost(AGREED));
  AudioModule.addAudio(...clips({ hum: bell() }));
  const motor = new LoopSound();
  // The second round calls `start` while the first sound is still on. Nine seconds then cover
  // repeats of the loop, and the list must still hold a single entry.
  for (const seconds of [1, 9]) {
    motor.start('hum');
    pass(seconds);
    expect(Lite.audio.playing).toEqual(['hum']);
  }
  motor.stop();
  expect(Lite.audio.playing).toEqual([]);
});

test('music continues through all screens, and its pieces alternate', async () => {
  await start(testHost(AGREED));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  const begun: Clip[] = [];
  let playing = 0;
  AudioModule.useSpeaker({
    prepare() {},
    play(clip, loop, volume) {
      // Other sounds get no voice, so `begun` and `playing` count the music alone.
      if (clip.name !== 'bgm') return null;
      // The speaker must not loop a piece, because the next piece has to follow when it ends.
      expect(loop).toBe(false);
      begun.push(clip);
      playing++;
      return { volume, stop: () => void playing-- };
    },
  });
  // The music that is already on belongs to the previous speaker. Stopping it makes the music
  // begin again on the new one, where it is counted.
  Lite.audio.stopMusic();
  for (const level of [1, 6, 7]) {
    bus.sendEventImmediately('GAME_STATE_START', level);
    await until(() => Lite.myGame.map, 'the level');
    pass(2);
    await settle();
    bus.sendEventImmediately('GAME_STATE_OVER', level === 7 ? null : { isWin: true });
    await until(() => Lite.ui.getUIForm(level === 7 ? 'homeForm' : 'endForm')?.node.active, 'the next screen');
    pass(2);
    // Still one piece after three levels, so no change of screen has restarted the music or added
    // a second voice.
    expect([begun.length, playing]).toEqual([1, 1]);
  }
  // The full length of the first piece surely reaches its end, since part of it has already
  // played. The same holds for the second piece, so the third is then playing.
  pass(begun[0]!.seconds);
  pass(begun[1]!.seconds);
  expect([begun.length, playing]).toEqual([3, 1]);
  expect(begun[1]).not.toBe(begun[0]);
  expect(begun[2]).toBe(begun[0]);
});
