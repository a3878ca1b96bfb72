// Music steps back for a jingle, and is never begun anew on the way through the screens.

import { expect, test } from 'vitest';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { AudioModule } from '../../src/script/framework/modules/AudioModule';
import { type Clip, clips, type Voice } from '../../src/sound/clip';
import { bell } from '../../src/sound/palette';
import { mix } from '../../src/sound/recipe';
import { AGREED, pass, settle, start, testHost, until } from '../support/game';

test('music is soft under a jingle, at the volume that is set', async () => {
  await start(testHost(AGREED));
  const voices = new Map<string, Voice>();
  AudioModule.useSpeaker({
    prepare() {},
    play({ name }, _loop, volume) {
      const voice = { volume, stop() {}, finish() {} };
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
  expect(volume()).toBe(0.1);
  pass(4);
  expect(volume()).toBe(0.4);
});

test('a piece goes on through levels, results and home, and another one waits for its end', async () => {
  await start(testHost(AGREED));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  const begun: (Clip & { end?: () => void })[] = [];
  AudioModule.useSpeaker({
    prepare() {},
    play(clip, loop) {
      if (!loop) return null;
      const music: (typeof begun)[number] = { ...clip };
      begun.push(music);
      return { volume: 1, stop: () => expect.unreachable(), finish: (done) => void (music.end = done) };
    },
  });
  Lite.audio.stopMusic();
  for (const level of [1, 6, 7]) {
    bus.sendEventImmediately('GAME_STATE_START', level);
    await until(() => Lite.myGame.map, 'the level');
    pass(2);
    await settle();
    bus.sendEventImmediately('GAME_STATE_OVER', level === 7 ? null : { isWin: true });
    await until(() => Lite.ui.getUIForm(level === 7 ? 'homeForm' : 'endForm')?.node.active, 'the way out');
    pass(2);
  }
  expect(begun).toHaveLength(1);
  AudioModule.addAudio(...clips({ bgm: mix([bell()], { loop: 9 }) }));
  pass(1);
  expect(begun).toHaveLength(1);
  begun[0]!.end!();
  pass(1);
  expect(begun.map(({ seconds }) => seconds)).toEqual([begun[0]!.seconds, 9]);
});
