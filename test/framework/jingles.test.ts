// Music steps back for a jingle and returns after it.

import { expect, test } from 'vitest';
import { Lite } from '../../src/script/framework/Lite';
import { AudioModule } from '../../src/script/framework/modules/AudioModule';
import { clips, type Voice } from '../../src/sound/clip';
import { bell } from '../../src/sound/palette';
import { mix } from '../../src/sound/recipe';
import { AGREED, pass, start, testHost } from '../support/game';

// Plays a looping song through a test speaker, then a plain sound, which leaves the volume alone,
// and a clip with `leads: true`, which lowers the song to a quarter until the clip is over.
test('music is soft under a jingle, at the volume that is set', async () => {
  await start(testHost(AGREED));
  const voices = new Map<string, Voice>();
  AudioModule.useSpeaker({
    prepare() {},
    play({ name }, _loop, volume) {
      // The audio module changes the volume on this very object, so the test must keep the object
      // itself and not a copy.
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
  expect(volume()).toBe(0.25);
  Lite.audio.volumeMusic = 0.4;
  // The quarter applies to the new setting at once: 0.4 × 0.25 = 0.1.
  expect(volume()).toBe(0.1);
  pass(4);
  expect(volume()).toBe(0.4);
});
