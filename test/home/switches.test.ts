// The switch file: a remote file that turns features on and off. Only the game on the short-video host loads it.

import { expect, test, vi } from 'vitest';
import type { ShortVideo } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { EXPECTED } from '../support/game';
import { isSeen, open } from './open';

/**
 * The order matters, because a test below cuts this list by index: the first button depends on its
 * own switch, the last one on the shortcut.
 */
const BUTTONS = ['btnOpenAllLevel', 'btnFocus', 'btnCollection', 'btnSubscribe', 'btnAddDesk'];
const NAMES = ['isOpenType2', 'isShowNextBtn', 'isOpenAllLevelLock', 'isOpenTTWwitch', 'isOpenRespawn'] as const;

/**
 * null stands for a failed request, and an object without status for a host that gives no clear
 * answer.
 */
type Shortcut = { status?: { exist?: unknown } } | null;

async function read(answer: unknown, shortcut: Shortcut = null) {
  const shortVideo = {
    getGameRecorderManager: () => null,
    // An empty object is truthy and therefore reaches success, while null goes to fail.
    checkShortcut: ({ success, fail }) => (shortcut ? success?.(shortcut) : fail?.({ errMsg: 'no' })),
  } as Partial<ShortVideo> as ShortVideo;
  const loadRemote = vi.fn(async () => {
    if (answer === EXPECTED) throw EXPECTED;
    return answer;
  });
  await open({}, { platform: 'tt', shortVideo, loadRemote });
  // Without this check, a game that never asked for the file would pass the tests that expect
  // unchanged switches.
  expect(loadRemote).toHaveBeenCalledWith('https://content.example/kvfo_config/1.2.3/gmConfig.json');
  return {
    switches: NAMES.map((name) => Lite.myGame[name]),
    buttons: BUTTONS.filter(isSeen),
    closed: [2, 3, 5].filter((level) => !Lite.data.getUserLevel()[level]!.isOpen),
  };
}

test.each([
  ['a failed request', EXPECTED],
  ['null', null],
  ['a web page', '<html>'],
  ['a list', [{ isOpen: true }]],
  ['an error message', { code: 404, msg: 'not found' }],
  ['an unknown format', { isOpen: true, closeLevelArr: '2' }],
])('%s changes no switches', async (_, answer) => {
  // These are the values without a file: isOpenRespawn alone starts as true. The last case has
  // isOpen, but its closeLevelArr is a string, so the whole file is ignored.
  expect(await read(answer)).toEqual({ switches: [false, false, false, false, true], buttons: [], closed: [] });
});

test('the game takes the values of the switch file as they are, and missing ones become undefined', async () => {
  // Levels 2 and 5 close, but the string '3' leaves level 3 open. The other entries match no level
  // and must do no harm.
  const file = { isOpenType2: 1, isOpenAllLevelLock: true, closeLevelArr: [2, '3', null, 5.5, 999, 5] };
  expect(await read(file)).toEqual({
    switches: [1, undefined, true, undefined, undefined],
    buttons: ['btnOpenAllLevel'],
    closed: [2, 5],
  });
});

test.each<[string, Shortcut, boolean]>([
  ['there is no shortcut', { status: { exist: 0 } }, true],
  ['there is a shortcut', { status: { exist: true } }, false],
  ['the host does not know', {}, false],
  ['the request fails', null, false],
])('if %s (%j), the button for a shortcut is visible: %s', async (_, shortcut, isOffered) => {
  // The file has no isOpenAllLevelLock, so the first button stays hidden in every case.
  const { buttons } = await read({ isOpen: true }, shortcut);
  // slice(1, 5) includes btnAddDesk, and slice(1, 4) ends before it.
  expect(buttons).toEqual(BUTTONS.slice(1, isOffered ? 5 : 4));
});

test('other platforms do not load the switch file', async () => {
  const loadRemote = vi.fn();
  await open({}, { loadRemote });
  expect([loadRemote.mock.calls, BUTTONS.filter(isSeen)]).toEqual([[], []]);
});
