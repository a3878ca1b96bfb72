// The start of the game: new and returning players, consent, damaged saved data, and the platform with its videos.

import { describe, expect, test, vi } from 'vitest';
import { Scroll, world } from '../../src/engine';
import type { ShortVideo } from '../../src/host';
import { chooseHost } from '../../src/host/choose';
import { agreement } from '../../src/resources/agreement';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, EXPECTED, finger, network, pass, start, testHost, until } from '../support/game';

/**
 * Restarts the game as a returning player: only the saved strings pass to the new host, and
 * nothing that was held in memory counts.
 */
const again = (host: { saved: Map<string, string> }) => start(testHost(Object.fromEntries(host.saved)));
/**
 * The `!` is only a promise to the compiler. For a missing node the result is null, which one test
 * below relies on with `?.`.
 */
const node = (name: string) => world.scene.find(name)!;

/** Opens the consent panel and waits for the end of its animation. */
const arrive = async (host = testHost()) => {
  await start(host);
  pass(1);
  return host;
};

test('a new player has three energy, and all progress is still there after a restart', async () => {
  const { saved } = await start(testHost(AGREED));
  // Reads everything through the getters that the game uses, so the comparison covers both the
  // saving and the parsing of each value.
  const has = () => {
    const { data, audio } = Lite;
    return {
      power: data.getPower(),
      stars: data.getLevelStar(3),
      'the next level': data.getLevelIsLock(16),
      'a new level': data.getHasNewLevelByType(5),
      'videos for energy': data.getInfinitePowerVideoNum(),
      'videos for levels': data.getOpenAllLevelVideoNum(),
      'goods for the cat': data.getCatDataItemById(1001)?.isOpen,
      'tools for the cat': data.getCatToolsById(10001),
      'the style of its house': data.getCurCatStone(),
      'videos for another style': data.getCatStone()[10002]?.videoNum,
      sound: [audio.isMute, audio.volumeMusic, audio.volumeSound],
    };
  };
  const first = has();
  expect(first.power).toBe(3);
  const { data, audio } = Lite;
  data.setPower(1);
  data.keepWin(3, 2);
  data.setHasNewLevel(5, true);
  data.addInfinitePowerVideoNum();
  data.addOpenAllLevelVideoNum();
  data.addCatData(1001);
  data.addCatTools(10001);
  data.setCurCatStone(10002);
  data.addCatStoneVideo(10002);
  Object.assign(audio, { isMute: true, volumeMusic: 0.4, volumeSound: 0.3 });
  const last = has();
  // Each value must differ from its default. Otherwise the check after the restart could succeed
  // although the value was not saved.
  for (const [name, value] of Object.entries(last)) expect(value, name).not.toEqual(first[name as keyof typeof first]);
  await again({ saved });
  expect(has()).toEqual(last);
});

test('the modules of `Lite` are kept when the main scene opens', async () => {
  await arrive();
  const { data, myGame, ui, entity, resource } = Lite;
  finger.tap(node('btnAgree'));
  expect(world.scene.name).toBe('Main');
  const after = [Lite.data, Lite.myGame, Lite.ui, Lite.entity, Lite.resource];
  // Compares by identity: a module made anew with equal content would fail, and references taken
  // before the change of scene would point to a stale object.
  expect([data, myGame, ui, entity, resource].every((part, i) => part === after[i])).toBe(true);
  expect(Lite.audio).toBeDefined();
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
});

describe('consent', () => {
  test('comes before any service learns about the player', async () => {
    const login = vi.fn();
    const shortVideo = { getGameRecorderManager: () => null, login } as Partial<ShortVideo> as ShortVideo;
    const call = vi.fn();
    const host = await arrive(testHost({}, { platform: 'tt', shortVideo, androidApp: { call } }));
    expect([login.mock.calls.length, call.mock.calls]).toEqual([0, []]);
    finger.tap(node('btnAgree'));
    expect([login.mock.calls.length, call.mock.calls]).toEqual([1, [['taptapInitOnly']]]);
    // Here consent comes from the saved data, so the login happens during the start without any
    // tap. The count of 2 includes the one from the first run.
    await start(testHost(Object.fromEntries(host.saved), { platform: 'tt', shortVideo }));
    expect(login).toHaveBeenCalledTimes(2);
  });

  test('is requested until the player agrees, and then never again', async () => {
    const host = await arrive();
    finger.tap(node('btnDisagree'));
    pass(5);
    expect(world.scene.name).toBe('Loading');
    // The panel has been removed, so the search finds nothing. Declining keeps the player in the
    // loading scene, and tapping `declined` brings the question back.
    expect(node('agreement')?.path).toBeUndefined();
    expect(Lite.data.getIsAgreement()).toBe(false);
    finger.tap(node('declined'));
    pass(1);
    finger.tap(node('btnAgree'));
    expect(world.scene.name).toBe('Main');
    await again(host);
    expect(world.scene.name).toBe('Main');
  });

  test('the privacy policy can be scrolled, and the user agreement opens above it', async () => {
    await arrive();
    const panels = [node('privacy ScrollView'), node('user ScrollView')];
    const open = () => panels.map(({ active }) => active);
    expect(open()).toEqual([false, false]);
    finger.tap(node('btnPrivacy'));
    expect(open()).toEqual([true, false]);
    const text = panels[0]!.find('content')!;
    const top = text.y;
    // The finger moves 200 up, and the text must follow by more than 100, which leaves room for
    // the distance before a drag begins.
    finger.drag({ x: 667, y: 300 }, { x: 667, y: 500 });
    expect(text.y, 'a finger scrolls the text').toBeGreaterThan(top + 100);
    const more = panels[0]!.find('more')!;
    // Pages down until the button has faded out. The limit of nine keeps the test from hanging if
    // the end is never reached.
    for (let pages = 0; pages < 9 && more.opacity; pages++) finger.tap(more);
    const { range, offset } = panels[0]!.find('view')!.getComponent(Scroll)!;
    expect([more.opacity, offset], 'the button scrolls to the end').toEqual([0, range]);
    // The text stands at its end, `top + range`, so a turn of the wheel in the other direction
    // must lower it.
    world.fingers.wheel({ x: 667, y: 375 }, -200);
    expect(text.y, 'the mouse wheel scrolls as well').toBeLessThan(top + range);
    // Calls the handler directly to open the second panel over the first. The loop below then
    // closes the upper one first, and the privacy policy must still be open behind it.
    node('agreement').getComponent(agreement)!.btnUser();
    for (const left of [
      [true, false],
      [false, false],
    ]) {
      finger.tap(panels.findLast(({ active }) => active)!.find('btnClose')!);
      expect(open()).toEqual(left);
    }
  });

  // `quit` returns true if the host can close the game. Declining must not be saved as consent on
  // the way out.
  test('declining quits the game if the host supports this', async () => {
    const quit = vi.fn(() => true);
    await arrive(testHost({}, { quit }));
    finger.tap(node('btnDisagree'));
    expect(quit).toHaveBeenCalledOnce();
    expect(Lite.data.getIsAgreement()).toBe(false);
  });
});

test('failed loads are retried until the game starts', async () => {
  // The next five loads fail. A value of 0 after the start proves that all five failures were used
  // up and overcome.
  network.failures = 5;
  await start(testHost(AGREED));
  expect(network.failures).toBe(0);
  expect(world.scene.name).toBe('Main');
});

describe('damaged saved data', () => {
  const sound = {
    ...AGREED,
    token: 'known',
    POWER: '2',
    USER_STAR: '{"3":3}',
    USER_LEVEL:
      '{"3":{"prefab":3,"isLock":true,"order":1,"isOpen":1,"star":3},"5":{"isLock":true,"order":3,"isOpen":1}}',
    CAT_DATA: '{"1001":{"isOpen":true}}',
    CAT_TOOLS: '{"10001":2}',
    CAT_TOOLS_TIME: '{"10001":50}',
    CAT_TIME_B: '2030/05/06',
    CAT_STONE: '{"10001":{"videoNum":1},"10002":{"videoNum":1}}',
    HAS_NEW_LEVEL: '{"6":true}',
  };
  // The keys are those of the saved data, so that a test can replace the expected value of exactly
  // the entry it damages.
  const progress = () => ({
    POWER: Lite.data.getPower(),
    USER_LEVEL: [Lite.data.getLevelStar(3), Lite.data.getLevelIsLock(5)],
    CAT_DATA: Lite.data.getCatDataItemById(1001)?.isOpen,
    CAT_TOOLS: Lite.data.getCatToolsById(10001),
    CAT_TOOLS_TIME: Lite.data.getCatToolsTimeById(10001),
    CAT_STONE: Lite.data.getCatStone()[10002]?.videoNum,
    HAS_NEW_LEVEL: Lite.data.getHasNewLevelByType(6),
  });

  // `lost` is the value that remains when an entry can't be read. For `POWER` it is 3, the amount
  // of a new player, instead of the saved 2.
  test.each([
    ['POWER', 3],
    // The stars are not lost, because `USER_STAR` has a copy.
    ['USER_LEVEL', [3, false]],
    ['CAT_DATA', undefined],
    ['CAT_TOOLS', undefined],
    ['CAT_TOOLS_TIME', undefined],
    ['CAT_STONE', undefined],
    ['HAS_NEW_LEVEL', undefined],
  ])('in %s does not affect other values', async (key, lost) => {
    await start(testHost(sound));
    const before = progress();
    // The damage includes text that breaks off, valid JSON of the wrong kind, and an object whose
    // entries are wrong, so parsing without an error isn't enough: the entries have to be checked
    // too.
    for (const damage of ['{"3":', '[1,2]', 'null', '{"x":{},"3":null,"10001":"?","10002":7}', '']) {
      await start(testHost({ ...sound, [key]: damage }));
      expect(world.scene.name).toBe('Main');
      // The game must still reach the main scene, and only the damaged key may change compared
      // with `before`.
      expect(progress()).toEqual({ ...before, [key]: lost });
    }
  });
});

test('each platform is recognised by its global object, and has its own way to quit', () => {
  const exit = vi.fn();
  const known = (page: object) => {
    const host = chooseHost({ hold: () => () => {} }, page);
    // `splice(0)` empties the list of calls while counting them, so each row shows only its own
    // exit. `platform` and `module` are separate answers: with `qg` they are `web` and `oppo`.
    // `quit` returns false where no way to exit exists.
    return [host.platform, host.module, host.quit(), exit.mock.calls.splice(0).length];
  };
  expect(known({})).toEqual(['web', 'web', false, 0]);
  expect(known({ tt: {} })).toEqual(['tt', 'web', false, 0]);
  expect(known({ qg: { exitApplication: exit } })).toEqual(['web', 'oppo', true, 1]);
  expect(known({ qq: { exitMiniProgram: exit } })).toEqual(['qq', 'web', true, 1]);
  expect(known({ androidActivity: {} })).toEqual(['android', 'web', false, 0]);
});

describe('a video of the platform', () => {
  /** A platform whose videos the test controls. */
  function cinema(isThere = true) {
    // Holds the close callback that the host registers, so the test plays the part of the player
    // who closes the video.
    const told: { close?: (how?: { isEnded?: boolean }) => void } = {};
    const held: string[] = [];
    const show = vi.fn(async () => {
      if (!isThere) throw new Error('no film');
    });
    const film = {
      load: vi.fn(async () => {}),
      show,
      onError() {},
      onClose: (run: typeof told.close) => void (told.close = run),
    };
    // The host calls this to stop the game during a video and calls the returned function to let
    // it go on. `held` must therefore end with `go on` after any outcome, or the game would stay
    // frozen.
    const hold = () => {
      held.push('stop');
      return () => void held.push('go on');
    };
    const host = chooseHost({ hold }, { qq: { createRewardedVideoAd: () => film, exitMiniProgram() {} } });
    return { host, told, held, film };
  }

  // Only an explicit `isEnded: false` means that the player left early. A platform that passes
  // nothing on closing counts as finished, so the reward isn't lost there.
  test.each([
    [{ isEnded: true }, 'finished'],
    [undefined, 'finished'],
    [{ isEnded: false }, 'closed'],
  ])('that closes with %j is reported as %j', async (how, outcome) => {
    const { host, told, held } = cinema();
    // Not awaited, because the promise stays open until the video closes. The second request fails
    // at once and must not disturb the first: `held` has a single pair of entries.
    const seen = host.showVideo();
    expect(await host.showVideo(), 'only one video plays at a time').toBe('failed');
    told.close!(how);
    expect([await seen, held]).toEqual([outcome, ['stop', 'go on']]);
  });

  test('that cannot be shown fails after a second attempt', async () => {
    const { host, held, film } = cinema(false);
    expect([await host.showVideo(), held]).toEqual(['failed', ['stop', 'go on']]);
    // The order is show, load, show: after the first failure the video is loaded once and tried
    // again.
    expect([film.show.mock.calls.length, film.load.mock.calls.length]).toEqual([2, 1]);
  });

  test('that never starts fails after a timeout', async () => {
    // The fake clock must be in place before `showVideo` sets its timeout, or the test would wait
    // in real time.
    vi.useFakeTimers();
    const { host, film } = cinema();
    // This promise never settles, so nothing but the timeout can end the request.
    film.show.mockReturnValue(new Promise(() => {}));
    const seen = host.showVideo();
    await vi.advanceTimersByTimeAsync(20_000);
    expect(await seen).toBe('failed');
    vi.useRealTimers();
  });

  test('that is loaded after the timeout waits for the next request', async () => {
    vi.useFakeTimers();
    const { host, told, held, film } = cinema();
    film.show.mockRejectedValueOnce(EXPECTED);
    // The first `show` fails, and the reload takes 20 seconds, longer than the host waits. After
    // 16 seconds the request has already failed and the game goes on.
    film.load.mockReturnValueOnce(new Promise((done) => setTimeout(done, 20_000)));
    const late = host.showVideo();
    await vi.advanceTimersByTimeAsync(16_000);
    expect([await late, held]).toEqual(['failed', ['stop', 'go on']]);
    await vi.advanceTimersByTimeAsync(10_000);
    // At 26 seconds the load has finished, but its request is over. A second `show` now would put
    // a video over a game that is no longer held.
    expect(film.show, 'no video over the running game').toHaveBeenCalledTimes(1);
    // The late load does no harm to the next request, which plays and ends normally.
    const seen = host.showVideo();
    told.close!();
    expect(await seen).toBe('finished');
    vi.useRealTimers();
  });
});
