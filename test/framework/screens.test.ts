// The stack of screens, the entities above them, and the toast, the loading overlay and buttons.

import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Label, Node, TOUCH_END, TOUCH_START, world } from '../../src/engine';
import { bus, host } from '../../src/host';
import { Finger } from '../../src/play/grip';
import { EntityLogic } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import type { LevelRun } from '../../src/script/framework/modules/GameState';
import { useAssets } from '../../src/script/framework/modules/ResourceModule';
import { applyClickAnim, ButtonEx } from '../../src/script/framework/ui/ButtonEx';
import { UIForm } from '../../src/script/framework/ui/UIForm';
import { CheckboxEx } from '../../src/templates/framework/CheckboxEx';
import { PrizeData } from '../../src/templates/framework/PrizeData';
import { AGREED, EXPECTED, expectFault, finger, heard, pass, settle, start, testHost } from '../support/game';

/**
 * These two declarations only add names to the type maps, so that calls such as
 * `showEntity('thing')` are typed and give back a `Thing`. They register nothing at run time: a
 * name without a prefab, such as `nothing`, compiles and then fails when it is shown.
 */
declare module '../../src/script/framework/entity/EntityLogic' {
  interface Entities extends Record<'thing' | 'bare' | 'nothing', Thing> {}
}

declare module '../../src/script/framework/ui/UIForm' {
  interface Forms extends Record<'screen' | 'other' | 'nowhere', Screen> {}
}

/** The hooks that were called, in order, with their data. */
let calls: string[];
/**
 * The suffix ` hidden` tells whether the node was outside the active tree at the moment of the
 * hook. `willShow null hidden` therefore means that the hook ran before the node was visible,
 * which a plain list of names would not show.
 */
const call = (hook: string, self: { node: Node }, data: unknown) =>
  calls.push(`${hook} ${JSON.stringify(data)}${self.node.activeInHierarchy ? '' : ' hidden'}`);

/**
 * `willShow` has to call `super.willShow`, so it is a method, while the other hooks are arrow
 * properties of the instance. `taps` is a mark: a test sets it to recognise a screen that comes
 * back from the cache.
 */
class Screen extends UIForm {
  taps = 0;
  override willShow(data: unknown) {
    super.willShow(data);
    call('willShow', this, data);
  }
  override onShow = (data: unknown) => void call('onShow', this, data);
  override willHide = (data: unknown) => void call('willHide', this, data);
  override onHide = (data: unknown) => void call('onHide', this, data);
}

class Thing extends EntityLogic {
  time = 0;
  override willShow(data: unknown) {
    super.willShow(data);
    call('willShow', this, data);
  }
  /**
   * The data `go` makes the entity hide itself inside its own `onShow`, that is, before
   * `showEntity` has returned to its caller.
   */
  override onShow = (data: unknown) => {
    call('onShow', this, data);
    if (data === 'go') Lite.entity.hideEntity(this);
  };
  /**
   * Adds up the seconds it is given, so `time` tells for how long the entity was really updated.
   */
  override onFwUpdate(dt: number) {
    this.time += dt;
  }
  override willHide = (data: unknown) => void call('willHide', this, data);
  override onHide = (data: unknown) => void call('onHide', this, data);
}

const thing = () => new Node('thing').with(Thing);

// Consent is already given in `AGREED`, so the game starts without asking. The list is emptied
// last, after the pending loads have settled, so that a test sees only the hooks it has caused
// itself.
beforeEach(async () => {
  await start(testHost(AGREED));
  await settle();
  calls = [];
});

describe('a screen', () => {
  // Runs after the outer `beforeEach`, so it replaces the assets of a game that has already
  // started. The bundle knows only `screen`; `other` and `nowhere` have types but no prefab.
  // `load` is async, so the first push of a screen can't finish synchronously.
  beforeEach(() => {
    const load = async () => ({ prefabs: { screen: () => new Node('screen').with(Screen) } });
    useAssets({ bundles: { load, loadSheet: async () => {}, dropSheet: () => {} }, scenes: {} });
  });

  // Looks at the children of the canvas, not at the bookkeeping of `Lite.ui`. A hidden screen is
  // taken off the canvas, so it is missing here even while it is cached.
  const shown = () => Lite.ui.canvas.children.filter(({ name }) => name === 'screen');
  // Waits for the bundle and returns the last matching child, which is the screen just pushed. The
  // `!` holds only if the push succeeded.
  const push = async (data?: unknown) => {
    Lite.ui.pushUIForm('screen', data, null, 'box');
    await settle();
    return shown().at(-1)!;
  };

  test('calls its hooks in the right order', async () => {
    await push({ level: 5 });
    // The callback comes after the removal: `done 0` proves that the screen has left the canvas by
    // then. Neither hide hook has the suffix ` hidden`, so both run while the screen is still
    // active.
    Lite.ui.hideUIForm('screen', 'bye', () => calls.push(`done ${shown().length}`));
    expect(calls).toEqual(['willShow {"level":5}', 'onShow {"level":5}', 'willHide "bye"', 'onHide "bye"', 'done 0']);
  });

  test('that was hidden is reused, and then lies on top', async () => {
    const first = await push();
    first.getComponent(Screen)!.taps = 7;
    const second = await push();
    expect(second).not.toBe(first);
    expect(second.zIndex).toBe(first.zIndex + 1);
    // Hiding by name takes away both screens, not just the top one. Both are cached, and the next
    // push gets `first` back.
    Lite.ui.hideUIForm('screen');
    expect(shown()).toEqual([]);
    calls = [];
    Lite.ui.pushUIForm('screen', null, ({ node }) => calls.push(`shown ${node === first}`), 'box');
    // No `settle` comes between the push and this check. `willShow` runs while the node is still
    // outside the active tree, so a screen can prepare itself before it is seen.
    expect(calls, 'a cached screen is shown synchronously').toEqual([
      'willShow null hidden',
      'onShow null',
      'shown true',
    ]);
    // The zIndex goes on counting instead of returning to the old value. With `first` at n and
    // `second` at n + 1, the reused `first` gets n + 2.
    expect(first.zIndex).toBe(second.zIndex + 1);
    // `taps` is still 7, so a cached screen keeps its fields, and a screen that needs a fresh
    // state must reset it in its own hooks.
    expect(Lite.ui.getUIForm('screen')).toMatchObject({ taps: 7, formName: 'screen', FormData: null });
  });

  test('takes its zIndex from its data', async () => {
    expect((await push({ zIndex: 5 })).zIndex).toBe(5);
  });

  test('can be pushed twice, and hidden, while it is loading', async () => {
    Lite.ui.pushUIForm('screen', 1, null, 'box');
    Lite.ui.pushUIForm('screen', 2, null, 'box');
    // While the bundle loads, the two queries differ: `hasUIForm` already counts the pending
    // request, but `getUIForm` has no instance to return yet. Code that needs the instance must
    // not rely on `hasUIForm`.
    expect([Lite.ui.hasUIForm('screen'), Lite.ui.getUIForm('screen')]).toEqual([true, null]);
    await settle();
    expect(shown()).toHaveLength(2);
    Lite.ui.hideUIForm('screen');
    calls = [];
    Lite.ui.pushUIForm('other', 3, () => calls.push('shown'), 'box');
    // Hiding a form that is still loading withdraws the request. Neither the callback nor a hook
    // runs afterwards, and the name no longer counts as present.
    Lite.ui.hideUIForm('other');
    await settle();
    expect([calls, Lite.ui.hasUIForm('other')]).toEqual([[], false]);
  });

  const hooks = ['willHide', 'onHide'];
  // `left` is the number of screens still on the canvas, and `kept` tells whether the node of the
  // top screen is still valid, so it separates hiding from destroying. Two screens that go away
  // give the pair of hooks twice. Destroying runs the hide hooks as well.
  test.each<[string, () => void, left: number, kept: boolean, called: string[]]>([
    ['pop', () => Lite.ui.pop(), 1, true, hooks],
    ['pop(true)', () => Lite.ui.pop(true), 1, false, hooks],
    ['hideAllUIForm', () => Lite.ui.hideAllUIForm(), 0, true, [...hooks, ...hooks]],
    ['destroyUIForm', () => Lite.ui.destroyUIForm('screen'), 0, false, [...hooks, ...hooks]],
    ['destroyUIForm of another form', () => Lite.ui.destroyUIForm('other'), 2, true, []],
  ])('of two screens, %s removes only the intended ones', async (_, act, left, isKept, called) => {
    // Clears the stack first, so that `pop` and `hideAllUIForm` meet just the two screens pushed
    // here.
    Lite.ui.hideAllUIForm();
    await push();
    const top = await push();
    calls = [];
    act();
    expect([shown().length, top.isValid, calls.map((told) => told.split(' ')[0])]).toEqual([left, isKept, called]);
    // One more push shows what happened to the top screen. After `pop()` it is cached and comes
    // back, and after `hideAllUIForm` it is the first to come back. After `pop(true)` it was
    // destroyed, so a new one is made. With two left, nothing was cached, and the push has to make
    // a third.
    expect((await push()) === top).toBe(isKept && left < 2);
  });

  test('pop reports its end, and does nothing on an empty stack', async () => {
    Lite.ui.hideAllUIForm();
    Lite.ui.pop();
    await push();
    Lite.ui.pop(false, () => calls.push('done'));
    expect(calls.at(-1)).toBe('done');
  });

  test('that is registered is shown at once, without its bundle', () => {
    const named = (name: string) => () => new Node(name).with(Screen);
    Lite.ui.addPrefab('screen', named('first'));
    // The third argument `false` forbids replacing: the conflict is reported and the prefab
    // `first` stays. Without the argument, as for `third` below, the new prefab takes its place.
    Lite.ui.addPrefab('screen', named('second'), false);
    expectFault('已经存在同名 prefab');
    // The bundle name is wrong on purpose. A registered prefab is found before any bundle is
    // needed, so this succeeds, and without waiting.
    Lite.ui.pushUIForm('screen', null, null, 'nowhere');
    Lite.ui.addPrefab('screen', named('third'));
    Lite.ui.pushUIForm('screen');
    expect(Lite.ui.canvas.children.slice(-2).map(({ name }) => name)).toEqual(['first', 'third']);
  });

  test('that does not exist leaves nothing behind', async () => {
    Lite.ui.pushUIForm('nowhere', null, () => calls.push('shown'));
    // The request counts as present until the load has ended. The failure must then remove it, or
    // the name would look pending for ever.
    expect(Lite.ui.hasUIForm('nowhere')).toBe(true);
    await settle();
    expectFault('form "nowhere" cannot be shown');
    expect([calls, Lite.ui.hasUIForm('nowhere')]).toEqual([[], false]);
  });
});

describe('an entity', () => {
  // Registers the prefab directly, so `showEntity` can return the entity at once and these tests
  // need no `settle`.
  beforeEach(() => Lite.entity.addPrefab('thing', thing));
  const show = (data?: unknown) => Lite.entity.showEntity('thing', Lite.ui.canvas, data);
  const count = () => Lite.entity.getAllEntity('thing').length;

  test('returns from its pool unchanged', () => {
    const first = show(1)!;
    first.time = 5;
    Lite.entity.hideEntity(first);
    // Hiding without data passes null to the hooks. Unlike a screen, an entity is already out of
    // the active tree when `onHide` runs.
    expect(calls).toEqual(['willShow 1 hidden', 'onShow 1', 'willHide null', 'onHide null hidden']);
    const second = show()!;
    // The pool gives back the same object with `time` still 5. Nothing resets the fields, so a
    // logic class has to do this itself. The next `show` finds the pool empty and makes a second
    // entity.
    expect([second === first, second.time]).toEqual([true, 5]);
    expect(show() === first).toBe(false);
    expect(count()).toBe(2);
    Lite.entity.hideAllEntity('thing');
    expect(count()).toBe(0);
  });

  // The entity hangs in the scene rather than on the canvas, so `hideAllEntity` has to find it by
  // its name and not by its parent. A hook that throws must not leave it in the tree or in the
  // list, whether it is pooled or destroyed.
  test.each([false, true])('is removed even if willHide throws (destroyed: %s)', (destroy) => {
    const entity = Lite.entity.showEntity('thing', world.scene, null)!;
    entity.willHide = () => {
      throw EXPECTED;
    };
    Lite.entity.hideAllEntity('thing', destroy);
    expect([entity.node.parent, Lite.entity.getAllEntity('thing')]).toEqual([null, []]);
  });

  test('can hide itself while it is being shown', () => {
    // `hideEntity` runs in the middle of `showEntity`. The entity must not be listed as shown
    // afterwards, and the next `show` must still give an active node.
    show('go');
    expect(count()).toBe(0);
    expect(show(1)?.node.activeInHierarchy).toBe(true);
  });

  test('logs an error of willHide, and is removed', () => {
    const first = show()!;
    first.willHide = () => {
      throw new Error('no goodbye');
    };
    Lite.entity.hideEntity(first);
    expectFault('no goodbye');
    expect([count(), first.node.parent]).toEqual([0, null]);
  });

  // Covers two ways to die: `hideAllEntity` with `true`, and a node destroyed from outside. In the
  // second case the entity drops out of the count by itself, and the later `hideEntity` must not
  // put it into the pool, or the next `show` would return a dead node.
  test('is not reused after it was destroyed', () => {
    const { node } = show()!;
    Lite.entity.hideAllEntity('thing', true);
    expect(node.isValid).toBe(false);
    const next = show()!;
    next.node.destroy();
    expect(count()).toBe(0);
    Lite.entity.hideEntity(next);
    expect(show()?.node.isValid).toBe(true);
  });

  test('is updated every frame unless the game is paused', () => {
    const moving = show()!;
    const still = show()!;
    pass(1);
    Lite.entity.hideEntity(still);
    Lite.myGame.pauseGame();
    pass(1);
    Lite.myGame.resumeGame();
    pass(1);
    // `moving` gets the first and the third second, which makes 2. `still` gets only the first,
    // because it was hidden before the pause. The second that passes during the pause counts for
    // neither.
    expect([moving.time, still.time]).toEqual([expect.closeTo(2), expect.closeTo(1)]);
  });

  test('of a later bundle replaces one of the same name', () => {
    Lite.entity.addPrefab('thing', () => new Node('new thing').with(Thing));
    Lite.entity.addPrefab('thing', thing, false);
    expectFault('已经存在同名 prefab');
    expect(show()?.node.name).toBe('new thing');
  });

  test('takes its position from its data, and does not stop other entities if its update throws', () => {
    const first = show({ x: 30, y: -40 })!;
    expect(first.node.position).toEqual({ x: 30, y: -40 });
    // `first` was shown before `second` and throws in its update. If the error ended the loop over
    // the entities, `second.time` would stay 0 instead of 0.1.
    first.onFwUpdate = () => {
      throw EXPECTED;
    };
    const second = show()!;
    pass(0.1);
    expect(second.time).toBeCloseTo(0.1);
  });

  test('of the current level takes precedence over others of the same name', () => {
    const named = (name: string) => () => new Node(name).with(Thing);
    // The common name `thing` is registered twice here, so its last prefab, `level22`, wins. The
    // prefabs of the levels are kept apart by their number and don't replace each other.
    for (const level of [10, 22]) {
      Lite.entity.addPrefab('thing', named(`level${level}`));
      Lite.entity.addLevelPrefab(level, 'thing', named(`of level${level}`));
    }
    // Shows an entity under the given level and hides it again, so it goes into a pool. The third
    // call, for `level10`, must still find `of level10`, so the pools of different prefabs can't
    // be mixed.
    const name = (level: string | null) => {
      // Only `poolName` of the map matters for the choice, so a bare `Thing` can play the level.
      // Without a map the common prefab is used.
      const map = new Thing();
      map.poolName = level ?? '';
      Lite.myGame.map = level ? (map as unknown as LevelRun) : null;
      const entity = show()!;
      Lite.entity.hideEntity(entity);
      return entity.node.name;
    };
    expect(['level10', 'level22', 'level10', null].map(name)).toEqual([
      'of level10',
      'of level22',
      'of level10',
      'level22',
    ]);
    // An entity of another level can be shown as well.
    Lite.entity.showLevelEntity(22, 'thing', Lite.ui.canvas, 1);
    const { entity } = Lite;
    // The names and numbers must match as a whole: `thin` is the beginning of `thing`, and 2 the
    // beginning of 22, yet both find nothing.
    const found = [
      entity.getAllLevelEntityByName(22, 'thing'),
      entity.getAllLevelEntityByName(22, 'thin'),
      entity.getAllLevelEntity(22),
      entity.getAllLevelEntity(2),
    ];
    expect(found.map((shown) => shown.map(({ node }) => node.name))).toEqual([['of level22'], [], ['of level22'], []]);
    // Once the prefabs of level 10 are cleared, the same map falls back to the common prefab,
    // which is `level22`.
    Lite.entity.clearPrefab('level10');
    expect(name('level10')).toBe('level22');
    Lite.myGame.map = null;
  });

  // Two different failures, an unknown name and a prefab without a logic component. Both are
  // logged and give null instead of throwing, so callers have to check the result.
  test('that cannot be shown is null', () => {
    expect(Lite.entity.showEntity('nothing', Lite.ui.canvas, null)).toBe(null);
    expectFault('-----name---预制体展示失败-- nothing');
    Lite.entity.addPrefab('bare', () => new Node('bare'));
    expect(Lite.entity.showEntity('bare', Lite.ui.canvas, null)).toBe(null);
    expectFault('--a--获取logic脚本失败--');
  });
});

test('a toast appears above all screens and disappears by itself', async () => {
  Lite.ui.showToast('一');
  Lite.ui.showToast('二');
  await settle();
  const toast = Lite.ui.canvas.child('toastForm')!;
  // Both messages share one `toastForm`, so the second replaces the text of the first instead of
  // waiting for it.
  expect(toast.child('txtMsg')).toMatchObject({ text: '二' });
  expect(toast.zIndex).toBe(1000);
  pass(1);
  expect([toast.active, toast.opacity]).toEqual([true, 255]);
  pass(3);
  expect(toast.active).toBe(false);
  // The display time grows with the text. The one-character toast was gone after 1 + 3 = 4
  // seconds, while this one, with 24 characters, is still fully opaque after 3.9.
  Lite.ui.showToast('给读得慢的人多留一点时间，二十四个字要读四秒才行');
  pass(3.9);
  expect([toast.active, toast.opacity]).toEqual([true, 255]);
});

describe('the loading overlay', () => {
  test.each([
    ['+', true],
    ['++-', true],
    ['++--', false],
    ['--+', true],
    ['+-', false],
  ])('is visible after the requests %s: %s', (requests, visible) => {
    // The requests are counted, and the count stops at zero. `++-` leaves 1, so the overlay stays.
    // In `--+` the two early hides are dropped and the show makes 1; with a count of -2 it would
    // stay hidden.
    for (const request of requests) {
      bus.sendEventImmediately(request === '+' ? 'SHOW_TRANSITION' : 'HIDE_TRANSITION', null);
    }
    expect(Lite.ui.canvas.child('transitionForm')!.active).toBe(visible);
  });

  test('changes its picture every five frames', () => {
    bus.sendEventImmediately('SHOW_TRANSITION', null);
    const pictures = Lite.ui.canvas.child('transitionForm/bar')!.children;
    const lit = () => pictures.findIndex(({ active }) => active);
    const seen = [lit()];
    for (let i = 0; i < 9; i++) {
      // Five frames of a thirtieth of a second each. There are nine pictures, so the ninth step
      // returns to index 0.
      pass(5 / 30);
      seen.push(lit());
    }
    expect(seen).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 0]);
    expect(pictures.filter(({ active }) => active)).toHaveLength(1);
  });
});

describe('a button', () => {
  let button: Node;
  // Counts the click sounds. The sound comes on the press, not on the release, so tests can check
  // it right after `press`.
  const clicks = () => heard.filter((name) => name === 'btnClick').length;
  // Finger 99 stays down until `release`, so a test can let time pass or use the other `finger` in
  // between.
  const press = () => world.fingers.start(99, button.toWorld());
  const release = () => world.fingers.end(99, button.toWorld());

  beforeEach(() => {
    // The zIndex of 2000 puts the button above the screens and the toast, so nothing covers it
    // when a finger looks for its target.
    button = new Node('button', { width: 100, height: 100, zIndex: 2000 }).with(ButtonEx);
    Lite.ui.canvas.add(button);
  });

  test('shrinks with a click and springs back', () => {
    let taps = 0;
    button.on(TOUCH_END, () => taps++);
    press();
    expect(clicks()).toBe(1);
    pass(0.11);
    expect(button.scale).toBeCloseTo(0.7);
    finger.tap(button);
    expect(clicks(), 'a second finger makes no second click').toBe(1);
    release();
    pass(0.2);
    // Both fingers end on the button, so `taps` is 2, although there was one click sound. The
    // guard against a second click doesn't swallow the touch events.
    expect([button.scale, taps]).toEqual([1, 2]);
  });

  test('keeps its size when a button in it is pressed and released', () => {
    const sign = new Node('sign', { width: 300, height: 300, zIndex: 2000 }).with(ButtonEx);
    Lite.ui.canvas.add(sign);
    button.parent = sign;
    press();
    pass(0.11);
    release();
    // Stops halfway through the spring back, while `button` is still smaller than 1. If the
    // release had started an animation of the enclosing `sign` too, its scale would differ from 1
    // now.
    pass(0.04);
    expect(button.scale).toBeLessThan(1);
    expect(sign.scale).toBe(1);
  });

  test('has its normal size again if it was hidden while pressed', () => {
    press();
    pass(0.05);
    button.active = false;
    // Deactivating resets the scale at once, without an animation. The release then goes to an
    // inactive node, so the second click below proves that the pressed state was cleared as well.
    expect(button.scale).toBe(1);
    release();
    button.active = true;
    press();
    expect(clicks()).toBe(2);
  });

  test('reports presses to the analytics if this is enabled', () => {
    const report = vi.spyOn(host, 'report');
    press();
    release();
    pass(0.2);
    // The first press came before these fields were set and was not reported, so the list holds
    // one `play` and not two.
    Object.assign(button.getComponent(ButtonEx)!, { enableLogPoint: true, logPointName: 'play' });
    press();
    expect(report.mock.calls).toEqual([['play']]);
  });

  test.each<[string, [stop?: boolean, once?: boolean], clicks: number, above: number]>([
    ['counts two quick taps as one', [], 1, 3],
    ['counts every tap', [false, false], 2, 3],
    ['keeps touches from its ancestors', [true], 1, 0],
  ])('that `applyClickAnim` has made from a node %s', (_, options, wanted, above) => {
    const plain = new Node('plain', { width: 100, height: 100 });
    // Hides the imported `heard`. `above` counts the touch starts that bubble up to the frame.
    const heard = { clicks: 0, above: 0 };
    const frame = new Node('frame', { zIndex: 3000 }).add(plain);
    frame.on(TOUCH_START, () => heard.above++);
    Lite.ui.canvas.add(frame);
    // The second call has to remove the listener of the first. If both stayed, this one would fail
    // the test on the first tap.
    applyClickAnim(plain, () => expect.fail('this listener was replaced'));
    applyClickAnim(plain, () => heard.clicks++, ...options);
    // Both taps happen without any time between them. By default the second is ignored; with
    // `once` false both count. After the 0.2 seconds below, a tap counts again in every case,
    // hence `wanted + 1`. Three taps in all give `above` 3, or 0 if they are stopped.
    for (let taps = 0; taps < 2; taps++) new Finger(plain.toWorld()).lift(0);
    expect(heard.clicks).toBe(wanted);
    pass(0.2);
    finger.tap(plain);
    expect([heard.clicks, heard.above]).toEqual([wanted + 1, above]);
  });

  test('`applyClickAnim` reports a missing node', () => {
    applyClickAnim(null, Object);
    expectFault('缺少对象，无法绑定事件');
  });

  test('clicks and springs back even if the press opens a video or closes the screen', () => {
    // Runs in the middle of the touch start. At first it cancels all fingers, as when something
    // takes the touch away; later it deactivates the frame that holds the button.
    let breaks = () => world.fingers.cancelAll();
    const frame = new Node('frame', { width: 300, height: 300, zIndex: 2000 }).with(ButtonEx);
    Lite.ui.canvas.add(frame);
    button.on(TOUCH_START, () => breaks());
    button.parent = frame;
    // Enable the button again, so that it adds its listeners after the listener that this test has added.
    frame.active = false;
    frame.active = true;
    // The second round shows that the first left nothing behind: a button that still believed
    // itself pressed would make no second click.
    for (const count of [1, 2]) {
      press();
      pass(0.3);
      expect([clicks(), button.scale, frame.scale]).toEqual([count, 1, 1]);
    }
    breaks = () => {
      frame.active = false;
    };
    press();
    expect(clicks()).toBe(3);
  });
});

// The second column is the number of videos shown, the third the value of `getVideoSp`. With
// `checkBoxMistouch` set, three taps still show one video, not one per tick.
test.each([
  [undefined, 0, 0],
  [1, 1, 1],
])(
  'a checkbox can be ticked and unticked; with checkBoxMistouch = %j this shows %i videos',
  async (checkBoxMistouch, videos, counted) => {
    // The game was already started by the outer `beforeEach`. The option must be in the config
    // before the start, so this test starts the game again with a host of its own.
    const host = testHost(AGREED);
    host.config.checkBoxMistouch = checkBoxMistouch;
    await start(host);
    const checked = new Node('checked');
    const unchecked = new Node('unchecked', { width: 60, height: 60, zIndex: 3000 });
    const text = new Label('text');
    unchecked.add(checked, text).with(CheckboxEx, { checked, unchecked, text });
    Lite.ui.canvas.add(unchecked);
    const box = unchecked.getComponent(CheckboxEx)!;
    box.reset(false, '领取');
    pass(0.1);
    // Each tap gets 0.2 seconds to finish, so that the next isn't taken for a quick repetition.
    // Starting from `reset(false, …)`, the states alternate: true, false, true.
    const states = [1, 2, 3].map(() => {
      finger.tap(unchecked);
      pass(0.2);
      return box.getChecked();
    });
    await settle();
    expect([states, text.text, host.videos, PrizeData.getVideoSp()]).toEqual([
      [true, false, true],
      '领取',
      videos,
      counted,
    ]);
  },
);

test('every touch is reported, even if no node receives it', () => {
  const told: string[] = [];
  for (const name of ['TOUCH_DOWN', 'TOUCH_MOVE', 'TOUCH_UP'] as const) {
    bus.addListener(name, told, ({ x, y }) => told.push(`${name} ${x},${y}`));
  }
  // The first round has a canvas that can receive the touch, the second has not, because the
  // canvas is switched off at the end of the round. Both must give the same three events.
  for (const id of [1, 2]) {
    world.fingers.start(id, { x: 10, y: 20 });
    world.fingers.end(id, { x: 30, y: 20 });
    Lite.ui.canvas.active = false;
  }
  // The finger ends at another place than it started, so a move to 30,20 is reported before it is
  // lifted there.
  const touch = ['TOUCH_DOWN 10,20', 'TOUCH_MOVE 30,20', 'TOUCH_UP 30,20'];
  expect(told).toEqual([...touch, ...touch]);
});
