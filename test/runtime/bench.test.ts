// The workbench, on which levels with tools are built: the kinds of tasks, their order, mistakes, and that nothing can
// prevent the win once the last task is done.

import { describe, expect, test, vi } from 'vitest';
import { type Brush, distance, Node, Sprite, WHITE, wait, world } from '../../src/engine';
import { Load } from '../../src/gameform/script/bench/Load';
import { ticketOf } from '../../src/gameform/script/bench/layers';
import { levelScratchToolItem } from '../../src/gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../src/gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../src/gameform/script/bench/levelTakeApartMap';
import type { levelTakeApartPut } from '../../src/gameform/script/bench/levelTakeApartPut';
import { Screwdriver } from '../../src/gameform/script/bench/Screwdriver';
import { layer, tool } from '../../src/gameform/script/bench/scene';
import type { Step } from '../../src/gameform/script/bench/steps';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needsThat } from '../../src/gameform/script/item/missing';
import { row } from '../../src/gameform/script/level/levelMap';
import { bus } from '../../src/host';
import { machines } from '../../src/play/apart';
import { EarlyHand } from '../../src/play/early';
import { Follower } from '../../src/play/follower';
import { Grip } from '../../src/play/grip';
import { work } from '../../src/play/work';
import { Lite } from '../../src/script/framework/Lite';
import { FORGIVES_ONE, listen, open, press, scene, thing } from './level';

const TIP = [0, 40, 20, 20] as const;
const onTray = (name: string, x: number) => tool(name, WHITE, x, -280, [...TIP]).set({ width: 60, height: 100 });
const patch = (name: string, x = 0, y = 0) => layer(name, WHITE, [x, y, 160, 80]).set({ width: 160, height: 80 });

/** Stretches the tiny picture `WHITE` to the size of its layer. */
const full = (one: Node) => {
  (one.find('画') as Sprite).set({ x: 0, y: 0, width: one.width, height: one.height });
  return one;
};

const bench = (
  steps: Step[],
  parts: () => Node[],
  more: Partial<levelStepMap> = {},
  things: () => Node[] = () => [],
  brush: ToolRow = {},
) => {
  class Bench extends levelStepMap {
    override readonly steps = steps;
    override readonly brush: Brush = 60;
    override readonly tools = { 刷子: brush, 水枪: {}, 镊子: {}, 贴纸: {} };
  }
  const build = () => {
    const roleNode = new Sprite('role', null).add(...parts());
    const tools = [
      onTray('刷子', -300),
      onTray('水枪', -200),
      onTray('镊子', -100),
      onTray('贴纸', 0),
      onTray('贴纸', 100),
    ];
    return scene({ behind: [roleNode], things: [...tools, ...things()] }, Bench, { roleNode, ...more })();
  };
  return open<levelStepMap>(build, FORGIVES_ONE);
};

const hidden = (name: string, x = 0, y = 0) => thing(name, x, y, { active: false, width: 50, height: 50 });

describe('the bench', () => {
  test('runs steps with most kinds of work, in their order', async () => {
    const done: string[] = [];
    const note = (name: string) => ({ after: () => void done.push(name) });
    const { hand, map } = await bench(
      [
        { tool: '水枪', paints: ['泡沫'], ...note('paint') },
        { tool: '刷子', wipes: ['泥'], along: ['泡沫'], ...note('wipe') },
        {
          all: [
            { tool: '刷子', wipes: ['灰'] },
            { tool: '水枪', wipes: ['油'] },
          ],
          ...note('either order'),
        },
        { wipes: ['水'], touched: 90, ...note('finger') },
        { tool: '镊子', removes: '刺', ...note('remove') },
        { tool: '水枪', reveals: '水滴', ...note('reveal') },
        { tool: '贴纸', places: '贴好', ...note('place') },
        { tool: '镊子', touches: '按钮', acts: () => wait(1), ...note('act') },
        { taps: '按钮', ...note('tap') },
        { name: 'put', things: 1, ...note('put') },
      ],
      () => [
        full(patch('泥')),
        full(patch('泡沫')),
        full(patch('灰', -200, 150)),
        full(patch('油', 200, 150)),
        full(patch('水')),
        thing('刺', -150, 60, { width: 40, height: 40 }),
        thing('刺', 150, 60, { width: 40, height: 40 }),
        hidden('水滴', -200),
        hidden('水滴', 200),
        hidden('贴好', -100, 200),
        hidden('贴好', 100, 200),
        thing('按钮', 0, 250),
      ],
    );
    const put = () => {
      map.onChangeItemNum({ uuid: map.node.uuid, isAdd: true });
    };
    await work(hand, { put });
    expect(done).toEqual(['paint', 'wipe', 'either order', 'finger', 'remove', 'reveal', 'place', 'act', 'tap', 'put']);
    expect(map.isWon).toBe(true);
  });

  test('sends a wrong tool home, and counts at most one mistake per drag', async () => {
    const { hand, map } = await bench(
      [
        { tool: '刷子', wipes: ['泥'] },
        { tool: '水枪', wipes: ['油'] },
      ],
      () => [full(patch('泥')), full(patch('油', 0, 150))],
    );
    const heard = listen('ERROR_GAME_OVER');
    const errors = () => heard.filter(([, what]) => what === 'ERROR_GAME_OVER').length;
    const gun = map.showItemNode.child('水枪')!;
    // Passing over a layer that is not due yet is fine, but staying there is a mistake.
    const finger = press(gun).to(0, 110).to(0, -200).to(0, 110);
    expect([errors(), gun.state.tss!.isHeld]).toEqual([0, true]);
    hand.wait(0.7);
    finger.to(5, 110);
    expect([errors(), gun.state.tss!.isHeld, gun.parent]).toEqual([1, false, map.showItemNode]);
    finger.to(-20, 110).to(20, 110).up();
    expect([errors(), gun.x, gun.y]).toEqual([1, -200, -280]);
    // A layer of another tool: no mistake, and no effect.
    press(gun).to(0, -40).up();
    expect([errors(), map.itemNumCur]).toEqual([1, 0]);
    hand.wait(2);
  });

  describe('a tool makes a mistake', () => {
    const FOR_BRUSH = [0, 0] as const;
    const FOR_GUN = [0, 150] as const;
    const FOR_STICKER = [-250, 150] as const;
    const BARE = [200, 0] as const;
    const BESIDE = [500, 0] as const;
    const TRAY = [-500, 0] as const;
    const gunFirst: Step[] = [
      { part: '前', tool: '水枪', wipes: ['油'] },
      { tool: '刷子', wipes: ['泥'] },
      { tool: '贴纸', places: '贴好' },
    ];
    const brushFirst = [{ ...gunFirst[1]!, part: '前' }, gunFirst[0]!];
    const bothNow = [brushFirst.slice(0, 1), gunFirst.slice(0, 2)];
    const parts = () => [
      new Sprite('前', null, { width: 700, height: 400 }).add(
        full(patch('泥')),
        full(patch('油', 0, 150)),
        hidden('贴好', -250, 150),
        thing('痛处', 200, 0),
      ),
    ];

    interface Case {
      steps?: Step[];
      more?: Partial<levelStepMap>;
      look?: ToolRow;
      tool?: string;
      goes: (readonly [x: number, y: number])[];
      /** The tool stays over the last place instead of being let go. */
      stays?: boolean;
    }
    test.each<[isMistake: boolean, what: string, does: Case]>([
      [true, 'over its own place, before its turn', { goes: [FOR_BRUSH] }],
      [true, 'held over its own place for too long, before its turn', { goes: [FOR_BRUSH], stays: true }],
      [false, "over another tool's place", { goes: [FOR_GUN] }],
      [true, "over another tool's place, with `layers`", { goes: [FOR_GUN], more: { mistakes: 'layers' } }],
      [false, 'beside the layers, with `layers`', { goes: [BARE], more: { mistakes: 'layers' } }],
      [true, 'beside the layers, with `part`', { goes: [BARE], more: { mistakes: 'part' } }],
      [false, 'beside the part, with `part`', { goes: [BESIDE], more: { mistakes: 'part' } }],
      [true, 'beside the part, with `anywhere`', { goes: [BESIDE], more: { mistakes: 'anywhere' } }],
      [false, 'held beside the part, with `anywhere`', { goes: [BESIDE], more: { mistakes: 'anywhere' }, stays: true }],
      [false, 'back on the tray, with `anywhere`', { goes: [BESIDE, [-300, -240]], more: { mistakes: 'anywhere' } }],
      [false, 'anywhere on the picture of the tray, with `anywhere`', { goes: [TRAY], more: { mistakes: 'anywhere' } }],
      [false, 'over its own place, with `never`', { goes: [FOR_BRUSH], more: { mistakes: 'never' } }],
      [false, 'if it is excused', { goes: [FOR_BRUSH], look: { excused: true } }],
      [true, 'if it is excused only at other times', { goes: [FOR_BRUSH], look: { excused: () => false } }],
      [false, 'if it was used last', { goes: [FOR_BRUSH], more: { lastTool: '刷子' } }],
      [
        false,
        'held where it has work now, and more work later',
        { goes: [FOR_BRUSH], more: { tracks: bothNow }, stays: true },
      ],
      [true, 'if it is a sticker that is put too early', { goes: [FOR_STICKER], tool: '贴纸' }],
      [
        false,
        'if it is a sticker that is only held over its place',
        { goes: [FOR_STICKER], tool: '贴纸', stays: true },
      ],
      [
        true,
        'over a part that it hurts, even if it is due',
        { steps: brushFirst, goes: [BARE], look: { hurts: ['痛处'] } },
      ],
      [
        false,
        'over a part that it hurts, at the end of a stroke that has done its work',
        { steps: brushFirst, goes: [[-10, 0], BARE], look: { hurts: ['痛处'] } },
      ],
      [
        true,
        'if it is a dry brush over its place',
        { steps: brushFirst, goes: [FOR_BRUSH], look: { colours: { 红: WHITE } } },
      ],
      [
        false,
        'if it is a dry brush over its place, with `never`',
        {
          steps: brushFirst,
          goes: [FOR_BRUSH],
          look: { colours: { 红: WHITE } },
          more: { mistakes: 'never' },
          stays: true,
        },
      ],
    ])('%s: %s', async (isMistake, _what, { steps = gunFirst, more, look, tool = '刷子', goes, stays }) => {
      const { hand, map } = await bench(steps, parts, more, () => [thing('盘', ...TRAY)], look);
      const held = map.showItemNode.child(tool)!;
      const finger = press(held);
      // The tip is above the finger.
      for (const [x, y] of goes) finger.to(x, y - 40);
      if (stays) {
        hand.wait(0.7);
        finger.to(goes.at(-1)![0] + 1, goes.at(-1)![1] - 40);
      } else finger.up();
      expect([map.errorStep, map.itemNumCur]).toEqual([isMistake ? 1 : 0, 0]);
      // After a mistake, the finger no longer holds the tool.
      if (stays) expect(held.state.tss!.isHeld).toBe(!isMistake);
    });
  });

  /** Two layers in the same place, each for another tool. The brush is taller than a layer, so one stroke cleans it. */
  const dirty = () => {
    const steps: Step[] = [
      { tool: '刷子', wipes: ['泥'], left: 5 },
      { tool: '水枪', wipes: ['油'] },
    ];
    const parts = () => [full(patch('油')), full(patch('泥'))];
    return bench(steps, parts, { brush: { width: 20, height: 100 } });
  };

  /** Wipes the upper layer with the first tool, except for a strip that is `left` units wide. */
  const strip = async (left: number) => {
    const { hand, map } = await dirty();
    press(map.showItemNode.child('刷子')!)
      .to(-75, -40)
      .to(0, -40)
      .to(70 - left, -40)
      .up();
    expect(map.itemNumCur).toBe(0);
    return { hand, map, gun: map.showItemNode.child('水枪')! };
  };

  test.each([
    ['using the next tool finishes a layer with only a narrow strip left', 18, [1, 0]],
    ['using the next tool neither helps nor harms while a broad strip is left', 50, [0, 0]],
  ])('%s', async (_what, left, expected) => {
    const { map, gun } = await strip(left);
    press(gun).to(-40, -40).to(-30, -40).up();
    expect([map.itemNumCur, map.errorStep]).toEqual(expected);
  });

  test('the next tool does not make an untouched layer easier to finish', async () => {
    const { map } = await dirty();
    press(map.showItemNode.child('水枪')!).to(-40, -40).to(-30, -40).up();
    press(map.showItemNode.child('刷子')!).to(-75, -40).to(0, -40).to(52, -40).up();
    expect(map.itemNumCur).toBe(0);
  });

  test('a tool in the hand goes home without a mistake when a window opens', async () => {
    const { hand, map, gun } = await strip(50);
    const finger = press(gun).to(-40, -40);
    Lite.entity.showEntity('tipsNode', Lite.ui.getUIForm('gameForm')!.node, null);
    hand.wait(1);
    finger.to(-30, -40).up();
    expect([map.errorStep, gun.state.tss!.isHeld]).toEqual([0, false]);
  });

  test('a ring marks what is left of a layer until the layer is finished', async () => {
    const { hand, map } = await strip(50);
    const ring = () => map.view.find('rest');
    hand.wait(10);
    expect(ring()!.x).toBeGreaterThan(20);
    const finger = press(map.showItemNode.child('刷子')!).to(20, -40).to(80, -40);
    finger.up(1);
    expect([map.itemNumCur, ring()]).toEqual([1, null]);
  });

  test('the first tool hops until the player has used it', async () => {
    const { hand, map } = await bench([{ tool: '刷子', wipes: ['泥'] }], () => [full(patch('泥'))]);
    const brush = map.showItemNode.child('刷子')!;
    const hops = () => {
      let top = brush.y;
      for (let i = 0; i < 110; i++, hand.wait(0.05)) top = Math.max(top, brush.y);
      return top > -270;
    };
    expect(hops()).toBe(true);
    press(brush).to(0, -40).up();
    expect(hops()).toBe(false);
  });

  // Each of these starts another motion of the tool.
  test.each<[when: string, step: Step, more: Partial<levelStepMap>, isTapped?: boolean]>([
    ['after it has worked by itself', { tool: '镊子', touches: '刺', acts: () => wait(0.2) }, {}],
    ['when it fades after its last work', { tool: '镊子', removes: '刺' }, { wearsOut: true }],
    ['when it is dropped while its use is demonstrated', { tool: '镊子', touches: '按钮' }, {}, true],
  ])('a tool glides home %s', async (_when, step, more, isTapped) => {
    const parts = () => [thing('刺', 0, 150, { width: 40, height: 40 }), thing('按钮', 300, 150)];
    const { hand, map } = await bench([step, { taps: '按钮' }], parts, more);
    const tweezers = map.showItemNode.child('镊子')!;
    const home = tweezers.position;
    if (isTapped) hand.tap(tweezers);
    const finger = press(tweezers).to(0, 0).to(0, 110);
    let last = tweezers.toWorld();
    finger.up(0);
    let farthest = 0;
    for (let frames = 0; frames < 60; frames++) {
      hand.wait(1 / 60);
      farthest = Math.max(farthest, distance(last, tweezers.toWorld()));
      last = tweezers.toWorld();
    }
    expect(distance(tweezers, home)).toBeLessThan(1);
    expect(farthest).toBeLessThan(100);
  });

  test('a tool makes no mistake where it has removed everything', async () => {
    const { hand, map } = await bench(
      [{ tool: '镊子', removes: '刺' }, { tool: '刷子', wipes: ['泥'] }, { taps: '按钮' }],
      () => [thing('刺', 0, 150, { width: 40, height: 40 }), full(patch('泥', 0, -50)), thing('按钮', 0, 250)],
    );
    hand.drag('镊子', hand.at(0, 110));
    await hand.rub('刷子', '泥', { mark: '' });
    hand.drag('镊子', hand.at(0, 110));
    expect([map.itemNumCur, map.errorStep]).toEqual([2, 0]);
  });

  test('with several tracks, a tool that is due at one place may pass another, but staying there is a mistake', async () => {
    const tracks = [
      [
        { tool: '水枪', wipes: ['油'] },
        { tool: '刷子', wipes: ['灰'] },
      ],
      [{ tool: '刷子', wipes: ['泥'] }],
    ];
    const parts = () => [full(patch('油', 300)), full(patch('灰', -200, 150)), full(patch('泥'))];
    const { hand, map } = await bench([], parts, { tracks });
    hand.drag('刷子', hand.at(0, -40));
    expect(map.errorStep).toBe(0);
    hand.drag('刷子', hand.at(-200, 110));
    expect(map.errorStep).toBe(0);
    const brush = hand.find('刷子');
    const grip = new Grip(brush, brush.toWorld());
    grip.go(hand.at(-200, 110));
    hand.wait(0.7);
    grip.go(hand.at(-190, 110));
    grip.release();
    expect(map.errorStep).toBe(1);
    await work(hand);
    expect([map.isWon, map.itemNumTotal]).toEqual([true, 3]);
  });

  test('neither the clock nor a mistake can lose the level after the last task', async () => {
    const { hand, map } = await bench([{ tool: '刷子', wipes: ['泥'] }], () => [full(patch('泥'))], { rest: 3 });
    await work(hand);
    const left = Lite.myGame.starCountdownTime;
    map.onErrorGameOver();
    map.onErrorGameOver();
    map.onAddTimeGameOver();
    hand.wait(2);
    expect([Lite.myGame.isGameOver, Lite.myGame.starCountdownTime]).toEqual([false, left]);
    hand.wait(1.5);
    expect(Lite.myGame.isGameOver).toBe(true);
    expect(Lite.entity.getAllEntity('respawnWindow')).toEqual([]);
  });

  test('brings parts and trays one after the other, and puts tools into the slots', async () => {
    const parts = () =>
      ['前', '后'].map((name, i) =>
        new Sprite(name, null, { x: 0, y: 40 * i }).add(full(patch('泥')), full(patch('油', 0, 100))),
      );
    const { hand, map } = await bench(
      [
        { part: '前', tray: ['刷子'], tool: '刷子', wipes: ['泥'] },
        { part: '后', tray: ['水枪'], tool: '水枪', wipes: ['泥'] },
        { tool: '水枪', wipes: ['油'] },
      ],
      parts,
      { tray: { slots: [{ x: 250, y: -280 }], way: 'below' } },
    );
    expect(map.showItemNode.children.filter(({ active }) => active).map(({ name }) => name)).toEqual(['刷子']);
    await work(hand);
    const { part } = map;
    expect([map.isWon, part.name, part.x, part.y]).toEqual([true, '后', 0, 40]);
    expect(map.showItemNode.child('水枪')!.position).toEqual({ x: 250, y: -280 });
  });

  test('an item that is let go while the tray slides in ends up in sight', async () => {
    class Bench extends levelStepMap {
      override readonly steps: Step[] = [
        { taps: '按钮', tray: [] },
        { things: 1, tray: ['画'] },
      ];
      override readonly items = [row('画', levelPutItem)];
      override readonly tray = { way: 'right' } as const;
    }
    const { hand, map } = await open<levelStepMap>(() => {
      const roleNode = new Node('role').add(thing('按钮'));
      return scene({ behind: [roleNode], things: [thing('画', 500)], places: [thing('画')] }, Bench, { roleNode })();
    });
    const { showItemNode: tray } = map;
    const picture = map.thing('画')!;
    hand.tap('按钮');
    // The tray comes from the right and first slides too far. Press the picture before the tray has slid back.
    hand.until(() => tray.active && tray.x < -100);
    press(picture)
      .to(world.view.width / 2, 0)
      .up(1);
    const { x } = picture.toWorld();
    expect([tray.x, x > 550, x < world.view.width]).toEqual([0, true, true]);
  });

  test('counts items only in their own step', async () => {
    class Bench extends levelStepMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { tool: '刷子', wipes: ['泥'] },
        { name: '装回', things: 1 },
      ];
      override readonly tools = { 刷子: {} };
      override readonly items = [
        row('螺丝', levelPutItem, { missGoes: 'home', missing: needsThat(() => this.isAt('装回')) }),
      ];
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const roleNode = new Sprite('role', null).add(full(patch('泥')));
      const things = [onTray('刷子', -300), thing('螺丝', 300, -250)];
      return scene({ behind: [roleNode], things, places: [thing('螺丝', 300, 200)] }, Bench, { roleNode })();
    });
    hand.put('螺丝');
    expect([level.itemNumCur, level.showItemNode.child('螺丝')!.state.tss!.isPutOver]).toEqual([0, false]);
    await work(hand, { 装回: () => hand.put('螺丝') });
    expect(level.isWon).toBe(true);
  });

  test('washing removes the foam, the water drains, and an empty tray does not come back', async () => {
    const bubbles = () => Lite.entity.getAllEntity('bubbleNode').length;
    const seen: [string, unknown][] = [];
    const { hand, map } = await bench(
      [
        { tool: '刷子', wipes: ['泥'], foam: ['泡沫', 2], after: () => void seen.push(['foam', bubbles() > 0]) },
        { tool: '水枪', paints: ['油'], along: ['泡沫'], floods: '水' },
        { tool: '刷子', wipes: ['灰'], foam: '泡沫' },
        { taps: '按钮', tray: [] },
      ],
      () => [
        hidden('水'),
        ...['泥', '油', '灰'].map((name, i) => full(patch(name, 0, 100 * i - 50))),
        full(patch('泡沫')),
        thing('按钮', 300, 200),
      ],
    );
    const water = map.named('水')[0]!;
    await work(hand, {
      2: async () => {
        seen.push(['foam', bubbles() > 0], ['water', water.scale]);
        hand.wait(2.1);
        seen.push(['water', water.active]);
        await hand.rub('刷子', '灰', { mark: '' });
      },
      3: () => {
        hand.wait(1);
        seen.push(['tray', map.showItemNode.active]);
        hand.tap('按钮');
      },
    });
    expect(map.isWon).toBe(true);
    expect(seen).toEqual([
      ['foam', true],
      ['foam', false],
      ['water', 1],
      ['water', false],
      ['tray', false],
    ]);
  });

  test('a brush paints in the colour that it took and sweeps away drops; using it dry is a mistake', async () => {
    const boxNode = new Node('boxNode').add(thing('刷子', 300, -200).add(thing('红'), thing('蓝', 120)));
    const { hand, map } = await bench(
      [{ tray: ['刷子'], tool: '刷子', paints: ['红线', '蓝线'], sweeps: '水滴' }, { taps: '按钮' }],
      () => [
        full(patch('红线')),
        full(patch('蓝线', 0, 100)),
        thing('水滴', 0, 0, { width: 30, height: 30 }),
        thing('按钮', 300, 200),
      ],
      { boxNode },
      () => [boxNode],
      { colours: { 红: WHITE, 蓝: WHITE } },
    );
    const { named } = map;
    const [drop] = named.call(map, '水滴');
    const errors = listen('ERROR_GAME_OVER');
    press(map.showItemNode.child('刷子')!).to(0, -40).up();
    expect([errors.some(([, what]) => what === 'ERROR_GAME_OVER'), drop!.active]).toEqual([true, true]);
    await work(hand);
    expect([map.isWon, drop!.active, boxNode.children[0]!.active]).toEqual([true, false, true]);
  });

  test('drops that a tool has revealed vanish one by one under the finger that rubs them in', async () => {
    const { hand, map } = await bench(
      [
        { tool: '水枪', reveals: '水滴' },
        { wipes: ['水'], sweeps: '水滴' },
      ],
      () => [full(patch('水')), hidden('水滴', -50), hidden('水滴', 50)],
    );
    const isShown = () => map.named('水滴').map(({ active }) => active);
    press(map.showItemNode.child('水枪')!).to(-50, -40).to(50, -40).up();
    hand.wait(0.5);
    expect(isShown()).toEqual([true, true]);
    hand.drag(hand.at(-70, 0), hand.at(-40, 0));
    hand.wait(0.5);
    expect(isShown()).toEqual([false, true]);
  });

  test('a layer that the finger has wiped does not come back while it fades', async () => {
    const { hand, map } = await bench([{ wipes: ['水'], fades: ['水'] }, { taps: '按钮' }], () => [
      full(patch('水')),
      thing('按钮', 300, 200),
    ]);
    const [water] = map.named('水');
    hand.drag(hand.at(-80, 20), hand.at(80, 20), hand.at(80, -20), hand.at(-80, -20));
    expect([map.itemNumCur, water!.active, ticketOf(water!).calcProgress()]).toEqual([1, true, 100]);
  });

  test('a tool plays its sound once for each thing that it touches, but a sticker only when it is let go', async () => {
    const { hand, map } = await bench(
      [
        { tool: '刷子', touches: '按钮' },
        { tool: '刷子', removes: '刺' },
        { tool: '贴纸', places: '贴好' },
      ],
      () => [
        thing('按钮', 0, 250),
        thing('刺', 0, 100, { width: 40, height: 40 }),
        thing('刺', 60, 100, { width: 40, height: 40 }),
        hidden('贴好', 0, 0),
      ],
      { tools: { 刷子: { sound: '扎针', strikes: true }, 贴纸: { sound: '喷雾' } } },
    );
    const heard = listen();
    const sounds = (name: string) => heard.filter(([, what]) => what === name).length;
    const counts: number[] = [];
    const brush = map.showItemNode.child('刷子')!;
    press(brush).to(0, 210).up();
    counts.push(sounds('扎针'));
    press(brush).to(0, 60).to(60, 60).up();
    counts.push(sounds('扎针'));
    const stick = () => press(map.showItemNode.child('贴纸')!).to(0, -40).to(5, -40);
    // A touch that is interrupted, for example by a phone call, does not put the sticker down.
    stick();
    world.fingers.cancelAll();
    const finger = stick();
    hand.wait(1);
    counts.push(sounds('喷雾'));
    finger.up();
    expect([...counts, sounds('喷雾'), map.isWon]).toEqual([1, 3, 0, 1, true]);
  });

  test.each([
    ['nothing', ['擦桌']],
    ['strokes', ['泥', '灰', '擦桌']],
    ['steps', ['泥', '灰', '刺', '等', '擦桌']],
  ] as const)('`praises: %s` and `praised` decide after which tasks the happy cat appears', async (praises, after) => {
    const done: string[] = [];
    const note = (name: string) => ({ after: () => void done.push(name) });
    const { hand } = await bench(
      [
        {
          all: [
            { tool: '刷子', wipes: ['泥'] },
            { tool: '刷子', wipes: ['灰'] },
          ],
          ...note('泥'),
        },
        { tool: '水枪', wipes: ['油'], ...note('灰') },
        { tool: '镊子', removes: '刺', ...note('刺') },
        { taps: '按钮' },
        { takes: 1, ...note('等') },
        { wipes: ['水'], praised: false, ...note('水') },
        { tool: '刷子', paints: ['泡沫'], praised: true, ...note('擦桌') },
      ],
      () => [
        ...['泥', '灰', '油', '水', '泡沫'].map((name, i) => full(patch(name, 0, 90 * i - 100))),
        thing('刺', -200, 0, { width: 40, height: 40 }),
        thing('按钮', 300, 200),
      ],
      { praises },
    );
    const praised: (string | undefined)[] = [];
    bus.addListener('SHOW_CAT_EMO', praised, (isHappy) => void (isHappy && praised.push(done.at(-1))));
    await work(hand);
    expect(praised).toEqual(after);
  });

  test('with a `routine`, strokes are wider from the second round on', async () => {
    const steps: Step[] = ['泥', '灰', '油'].map((layer) => ({
      tool: layer === '油' ? '水枪' : '刷子',
      wipes: [layer],
    }));
    const { hand, map } = await bench(steps, () => steps.map(({ wipes }, i) => full(patch(wipes![0]!, 0, 100 * i))), {
      routine: 2,
    });
    const widths: unknown[] = [];
    for (const { tool, wipes } of steps) {
      widths.push(map.brushFor(map.named(wipes![0]!)[0]!));
      await hand.rub(tool!, wipes![0]!, { mark: '' });
    }
    expect([widths, map.isWon]).toEqual([[60, 120, 60], true]);
  });

  test.each([
    ['from the first round on', { endsStrokes: true }, 0],
    ['with a `routine`, from the second round on', { routine: 2 }, 1],
  ])('a tool goes home by itself when its layer is clean, %s', async (_when, rule, known) => {
    const steps: Step[] = ['泥', '灰'].map((layer) => ({ tool: '刷子', wipes: [layer] }));
    const { map } = await bench(steps, () => steps.map(({ wipes }) => full(patch(wipes![0]!))), rule);
    const held = steps.map(() => {
      const brush = map.showItemNode.child('刷子')!;
      const finger = press(brush).to(-70, -20);
      // A tool works for a minimum time, even if few strokes would be enough.
      for (const x of [70, -70, 70, -70]) finger.to(x, -20).to(x, -60);
      const isHeld = [brush.state.tss!.isHeld];
      for (let i = 0; i < 12; i++) finger.to(i % 2 ? 70 : -70, -40);
      isHeld.push(brush.state.tss!.isHeld);
      finger.up();
      return isHeld;
    });
    expect(held).toEqual([0, 1].map((round) => [true, round < known]));
    expect(map.isWon).toBe(true);
  });

  test.each([
    ['that fills its layer', 160, 70],
    ['in the middle of its layer', 30, 2],
  ])('dirt %s counts as removed when invisible, wherever the strokes were', async (_where, width, side) => {
    const dirt = full(patch('泥'));
    dirt.find('画')!.width = width;
    const { map } = await bench([{ tool: '刷子', wipes: ['泥'] }], () => [dirt], { endsStrokes: true });
    const brush = map.showItemNode.child('刷子')!;
    const finger = press(brush);
    const rub = (y: number) => {
      for (let i = 0; i < 24; i++) finger.to(i % 2 ? side : -side, y);
      return brush.state.tss!.isHeld;
    };
    // After the first strokes, the lower third is still visible; after the next ones, nothing is.
    expect([rub(-25), rub(-55)]).toEqual([true, false]);
    expect(map.isWon).toBe(true);
  });

  test('a stamp works only where it is let go', async () => {
    const steps = [{ tool: '刷子', wipes: ['泥'], touched: 60 }];
    const { hand, map } = await bench(
      steps,
      () => [full(patch('泥'))],
      { brush: { width: 80, height: 80 } },
      undefined,
      {
        stamps: true,
      },
    );
    const layer = map.named('泥')[0]!;
    const grip = new Grip(hand.find('刷子'), hand.find('刷子').toWorld());
    for (const x of [-40, 40]) grip.go(layer.toWorld({ x, y: 0 }));
    expect(ticketOf(layer).calcProgress()).toBe(0);
    grip.release();
    expect([ticketOf(layer).calcProgress(), map.isWon]).toEqual([50, false]);
    await work(hand);
    expect(map.isWon).toBe(true);
  });

  test('takes the tool out of the hand when the tray brings others', async () => {
    const { map } = await bench(
      [
        { tool: '镊子', removes: '刺', tray: ['镊子'] },
        { tool: '水枪', touches: '按钮', tray: ['水枪'] },
      ],
      () => [thing('刺', 0, 200), thing('按钮', 0, 200)],
    );
    const tweezers = map.showItemNode.child('镊子')!;
    const finger = press(tweezers).to(0, 160);
    finger.to(20, 160).up();
    expect([tweezers.parent, tweezers.active, tweezers.x]).toEqual([map.showItemNode, false, -100]);
  });

  test('tweezers carry thorns into a dish one by one, and a dropped thorn goes back', async () => {
    const { map } = await bench([{ tool: '镊子', removes: '刺', into: '小碟' }, { taps: '小碟' }], () => [
      thing('刺', -200, 200, { width: 40, height: 40 }),
      thing('刺', 200, 200, { width: 40, height: 40 }),
      thing('小碟', 0, -60),
    ]);
    const [left, right] = map.named('刺');
    const [dish] = map.named('小碟');
    const tweezers = map.showItemNode.child('镊子')!;
    press(tweezers).to(-200, 160).to(-100, 60).up();
    expect([left!.parent, left!.x, left!.y, map.itemNumCur]).toEqual([map.part, -200, 200, 0]);
    // The tweezers are already full when they come to the second thorn.
    const finger = press(tweezers).to(-200, 160).to(200, 160);
    expect([left!.parent, right!.parent]).toEqual([tweezers, map.part]);
    finger.to(0, -100);
    expect([left!.parent, map.itemNumCur]).toEqual([dish, 0]);
    finger.to(200, 160).to(0, -100).up();
    expect([dish!.children, map.itemNumCur]).toEqual([[left, right], 1]);
  });

  describe('two kinds of pieces for the same tweezers, each with its own dish', () => {
    const sorted: Step[] = [
      {
        all: [
          { tool: '镊子', removes: '刺', into: '小碟' },
          { tool: '镊子', removes: '钉', into: '盒' },
        ],
      },
    ];
    const small = { width: 40, height: 40 };
    // A nail lies on the way to the first thorn, and the dish for thorns lies on the way to the box for nails.
    const parts = () => [
      thing('钉', -150, 0, small),
      thing('刺', -200, 200, small),
      thing('刺', 200, 200, small),
      thing('钉', 0, 200, small),
      thing('小碟', 200, 0),
      thing('盒', 400, 0),
    ];

    test('the tweezers drop each piece only into its own dish', async () => {
      const { map } = await bench(sorted, parts);
      const [dish, box] = ['小碟', '盒'].map((name) => map.named(name)[0]!);
      const tweezers = map.showItemNode.child('镊子')!;
      const finger = press(tweezers).to(-150, -40).to(200, -40);
      expect([dish!.children.length, tweezers.child('钉')?.name]).toEqual([0, '钉']);
      finger.to(400, -40).up();
      expect([dish!.children.length, box!.children.length, map.itemNumCur]).toEqual([0, 1, 0]);
    });

    test('a playthrough brings each piece to its own dish', async () => {
      const { hand, map } = await bench(sorted, parts);
      hand.use('镊子', map.named('钉')[1]!);
      expect(map.named('盒')[0]!.children.length).toBe(1);
      await work(hand);
      expect(map.isWon).toBe(true);
    });

    test('a player who only follows the guiding hand wins', async () => {
      const { map } = await bench(sorted, parts);
      expect([new Follower().play(), map.isWon]).toEqual(['', true]);
    });
  });

  test('a playthrough reports tweezers that can take a thorn too early, even if more thorns are left', async () => {
    await bench([{ all: [{ tool: '镊子', removes: '刺', into: '小碟' }, { taps: '小碟' }] }], () => [
      thing('刺', -200, 200, { width: 40, height: 40 }),
      thing('刺', 200, 200, { width: 40, height: 40 }),
      thing('小碟', 0, -60),
    ]);
    const played = work(new EarlyHand(), {}, 6, { 0: (early) => early.use('镊子', '刺') });
    await expect(played).rejects.toThrow('changed something');
  });

  class Claw extends levelScratchToolItem {
    protected override readonly carried = new Load((piece) => piece.moveInto(this.map.view));

    protected override takesAway(piece: Node) {
      this.carried.take(piece, this.tip);
    }
  }

  test.each<[string, (finger: ReturnType<typeof press>, claw: Node, map: levelStepMap) => void]>([
    ['the player lets go', (finger) => finger.up()],
    ['the level is lost', (_finger, _claw, map) => map.onAddTimeGameOver()],
    ['another part comes in', (_finger, _claw, map) => map.finish(map.jobs[1]!)],
    [
      'the tool was hidden',
      (_finger, claw) => {
        claw.active = false;
        claw.active = true;
      },
    ],
  ])('a tool drops its piece on the spot when %s', async (_what, leave) => {
    const tracks: Step[][] = [
      [{ part: '前', tool: '刷子', removes: '刺' }],
      [
        { part: '前', taps: '按钮' },
        { part: '后', taps: '按钮' },
      ],
    ];
    const parts = () => [
      new Node('前').add(thing('刺', 0, 200), thing('刺', -200, 200), thing('按钮', 200)),
      new Node('后').add(thing('按钮')),
    ];
    const { map } = await bench([], parts, { tracks }, undefined, { type: Claw });
    const claw = map.showItemNode.child('刷子')!;
    const thorn = map.named('刺')[0]!;
    const finger = press(claw).to(0, 160).to(100, 0);
    expect(thorn.parent?.parent).toBe(claw);
    const { x, y } = thorn.toWorld();
    leave(finger, claw, map);
    expect([thorn.parent, claw.parent]).toEqual([map.view, map.showItemNode]);
    expect(thorn.toWorld()).toEqual({ x, y });
  });

  test('a tool takes only one piece at a time, even if it passes several quickly', async () => {
    const parts = () => [-100, 0, 100].map((x) => thing('刺', x, 100, { width: 40, height: 40 }));
    const { map } = await bench([{ tool: '刷子', removes: '刺' }], parts, {}, undefined, { type: Claw });
    const thorns = map.named('刺');
    const claw = map.showItemNode.child('刷子')!;
    const sweep = () => press(claw).to(-200, 60).to(200, 60).up();
    const left = [1, 2, 3].map(() => {
      sweep();
      return map.named('刺').length;
    });
    expect(left).toEqual([2, 1, 0]);
    expect(thorns.every(({ parent }) => parent === map.view)).toBe(true);
    expect(map.isWon).toBe(true);
  });

  test('a tool that works by itself stops when the level ends', async () => {
    const { hand, map } = await bench([{ tool: '镊子', touches: '按钮', acts: () => wait(3) }], () => [
      thing('按钮', 0, 200),
    ]);
    const tweezers = map.showItemNode.child('镊子')!;
    press(tweezers).to(0, 170).up();
    expect(tweezers.parent).toBe(map.view);
    map.onAddTimeGameOver();
    expect(tweezers.parent).toBe(map.showItemNode);
    hand.wait(4);
    expect(map.itemNumCur).toBe(0);
  });

  test('a tool has no effect on a covered layer, and makes no mistake there', async () => {
    let isCovered = true;
    const { hand, map } = await bench([{ tool: '刷子', wipes: ['泥'], waits: () => isCovered }], () => [
      full(patch('泥')),
    ]);
    const errors = listen('ERROR_GAME_OVER');
    await hand.rub('刷子', '泥', { mark: '' });
    expect([map.isWon, errors.some(([, what]) => what === 'ERROR_GAME_OVER')]).toEqual([false, false]);
    isCovered = false;
    await work(hand);
    expect(map.isWon).toBe(true);
  });

  test('after the player has put back two screws, the others follow', async () => {
    class Bench extends levelTakeApartMap {
      override readonly steps: Step[] = [{ name: REBUILT, part: '机器', things: 5 }];
      override readonly parts = { 螺丝: { lies: 'there' as const } };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(...[-200, -100, 0, 100, 200].map((x) => thing('螺丝', x)));
      const roleNode = new Node('role').add(machine);
      return scene({ behind: [roleNode] }, Bench, { roleNode, machine })();
    });
    const { pieces } = level;
    pieces.forEach((screw, i) => {
      screw.position = { x: 120 * (i - 2), y: -250 };
    });
    const isIn = () => pieces.filter(({ state }) => state.tss!.isPutOver).length;
    const seen = [0, 1].map((i) => {
      hand.drag(pieces[i]!, hand.at(200 * i - 100, 0));
      hand.wait(0.5);
      return isIn();
    });
    expect([seen, level.isWon]).toEqual([[1, 5], true]);
  });

  test('the outer parts of a machine come out first and go back last', async () => {
    class Bench extends levelTakeApartMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 3, tray: [] },
        { part: '页', tray: ['刷子'], tool: '刷子', wipes: ['泥'] },
        { name: REBUILT, part: '机器', things: 3, tray: [] },
      ];
      override readonly parts = { 盖: { covers: ['芯'] }, 芯: {}, 脚: { lies: { x: 300, y: -200 } } };
      override readonly tools = { 刷子: {} };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('脚', 0, -150), thing('芯'), thing('盖').add(thing('脏')));
      const roleNode = new Node('role').add(machine, new Node('页').add(full(patch('泥'))));
      return scene({ behind: [roleNode], things: [onTray('刷子', -300)] }, Bench, { roleNode, machine })();
    });
    const { machine, showItemNode } = level;
    const [lid, core, foot] = ['盖', '芯', '脚'].map((name) => machine.child(name)!);
    const places = () => [lid, core, foot].map((part) => [part!.x, part!.y]);
    core!.zIndex = 50;
    press(core!).to(200, 0).up();
    press(lid!).to(-40, 0).up();
    expect([places(), level.itemNumCur, showItemNode.active]).toEqual([
      [
        [-40, 0],
        [0, 0],
        [0, -150],
      ],
      0,
      false,
    ]);
    const parts = vi.fn();
    await work(hand, {
      ...machines,
      [REBUILT]: async (own) => {
        own.wait(1);
        parts(lid!.child('脏')!.active, foot!.active, foot!.x);
        // Too early: the lid stays where it was dropped, but does not count.
        press(lid!).to(0, 0).up();
        expect(lid!.state.tss!.isPutOver).toBe(false);
        await machines[REBUILT]!(own);
      },
    });
    expect(parts).toHaveBeenCalledWith(false, true, 300);
    expect([level.isWon, places()]).toEqual([
      true,
      [
        [0, 0],
        [0, 0],
        [0, -150],
      ],
    ]);
  });

  test('a removed part stays where it was let go, unless it would hide the machine: then it goes aside and shrinks', async () => {
    class Bench extends levelTakeApartMap {
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 2, tray: [] },
        { part: '页', taps: '按钮' },
        { name: REBUILT, part: '机器', things: 2 },
      ];
      override readonly parts: Record<string, PartRow> = { 盖: {}, 芯: { aside: { x: 400, y: 200, scale: 0.5 } } };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器', { width: 300, height: 300 });
      machine.add(thing('芯', 0, 0, { width: 280, height: 280 }), thing('盖', 0, 0, { width: 280, height: 280 }));
      const roleNode = new Node('role').add(machine, new Node('页').add(thing('按钮')));
      return scene({ behind: [roleNode] }, Bench, { roleNode, machine })();
    });
    const { machine } = level;
    const [core, lid] = ['芯', '盖'].map((name) => machine.child(name)!);
    const lying = () =>
      [lid, core].map((part) => [part!.x, part!.y, part!.scale].map((value) => Math.round(value * 10) / 10));
    press(lid!).to(-400, 0).up();
    press(core!).to(100, 0).up(1);
    hand.tap('按钮');
    hand.wait(2);
    expect(lying()).toEqual([
      [-400, 0, 1],
      [400, 200, 0.5],
    ]);
  });

  test('a part that is let go while the machine moves ends up in sight', async () => {
    class Bench extends levelTakeApartMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 2, tray: [] },
        { part: '页', taps: '按钮' },
        { name: REBUILT, part: '机器', things: 2 },
      ];
      override readonly parts = { 盖: {}, 芯: {} };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('芯', -100), thing('盖', 100));
      const roleNode = new Node('role').add(machine, new Node('页').add(thing('按钮')));
      return scene({ behind: [roleNode] }, Bench, { roleNode, machine })();
    });
    const { machine } = level;
    const [core, lid] = ['芯', '盖'].map((name) => machine.child(name)!);
    const places = () => [core, lid].map((part) => part!.toWorld().x).map((x) => x > 0 && x < world.view.width);
    press(core!).to(-300, 200).up();
    const second = press(core!).to(-200, 200);
    press(lid!).to(300, 200).up(0.5);
    second.to(400, 0).up(1);
    expect(core!.x).toBe(-200);
    world.fingers.start(1, level.view.toWorld({ x: 0, y: 0 }));
    world.fingers.end(1);
    hand.wait(0.1);
    // The machine is still moving to the left, and carries the lid out of sight. Then the lid comes back.
    press(lid!).to(-600, 0).up(2);
    expect([level.itemNumCur, machine.x, lid!.x < -300, places()]).toEqual([2, 0, true, [true, true]]);
    await machines[REBUILT]!(hand);
    expect(level.isWon).toBe(true);
  });

  test('a removed part keeps its place while the machine leaves and the tray slides in over it', async () => {
    class Bench extends levelTakeApartMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 2, tray: [] },
        { part: '页', tray: ['刷子'], tool: '刷子', wipes: ['泥'] },
        { name: REBUILT, part: '机器', things: 2, tray: [] },
      ];
      override readonly parts = { 盖: {}, 芯: {} };
      override readonly tools = { 刷子: {} };
      override readonly tray = { way: 'right' } as const;
      override readonly partWay = 'left';
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('芯', -100), thing('盖', 100));
      const roleNode = new Node('role').add(machine, new Node('页').add(full(patch('泥'))));
      const brush = onTray('刷子', 500).set({ y: 0, width: 300, height: 400 });
      return scene({ behind: [roleNode], things: [brush] }, Bench, { roleNode, machine })();
    });
    const { pieces } = level;
    const places = () => pieces.map(({ x, y }) => [x, y]);
    press(pieces[0]!).to(-300, 0).up();
    press(pieces[1]!).to(400, 0).up(0);
    const before = places();
    // The level checks now and then whether items are covered. Here, check in every frame.
    for (let frame = 0; frame < 30; frame++) {
      hand.wait(1 / 30);
      for (const { state } of pieces) state.tss!.makeWay();
    }
    expect([level.itemNumCur, places()]).toEqual([1, before]);
  });

  test('a part can contain another one, which is taken out and put back wherever the outer part lies', async () => {
    class Bench extends levelTakeApartMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 2, tray: [] },
        { name: REBUILT, things: 2, tray: [] },
      ];
      override readonly parts = { 头: { covers: ['芯'] }, 芯: {} };
    }
    const { map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('头', 0, 0, { width: 200, height: 200 }).add(thing('芯', 40, 0)));
      const roleNode = new Node('role').add(machine);
      return scene({ behind: [roleNode] }, Bench, { roleNode, machine })();
    });
    const { machine } = level;
    const head = machine.child('头')!;
    const core = head.child('芯')!;
    // Until the core can be taken out, dragging it moves the head.
    press(core).to(240, 100).up();
    expect([head.x, head.y, core.parent]).toEqual([200, 100, head]);
    press(core).to(-200, 0).up();
    expect([core.parent, core.x, level.itemNumCur]).toEqual([machine, -200, 1]);
    press(head).to(0, 0).up();
    expect(head.state.tss!.isPutOver).toBe(false);
    press(head).to(100, -100).up();
    press(core).to(140, -100).up();
    expect([core.parent, core.state.tss!.isPutOver]).toEqual([head, true]);
    press(head).to(0, 0).up();
    expect([level.isWon, head.x, head.y]).toEqual([true, 0, 0]);
  });

  test("only a screwdriver removes screws, and a part with `lies: 'there'` comes back to where it was let go", async () => {
    class Bench extends levelTakeApartMap {
      override readonly steps: Step[] = [
        { name: APART, part: '机器', all: [{ tool: '起子', removes: '螺丝' }, { things: 1 }] },
        { name: REBUILT, things: 2, tray: [] },
      ];
      override readonly parts: Record<string, PartRow> = {
        螺丝: { covers: ['板'], by: '起子', lies: { x: 0, y: -200 } },
        板: { lies: 'there' },
      };
      override readonly tools = { 起子: { type: Screwdriver } };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('板'), thing('螺丝', 80, 80, { width: 40, height: 40 }));
      const roleNode = new Node('role').add(machine);
      return scene({ behind: [roleNode], things: [onTray('起子', -300)] }, Bench, { roleNode, machine })();
    });
    const { machine } = level;
    const [plate, screw] = ['板', '螺丝'].map((name) => machine.child(name)!);
    press(screw!).to(300, 0).up(1);
    press(plate!).to(300, 0).up(1);
    expect([screw!, plate!].map(({ x }) => Math.round(x))).toEqual([80, 0]);
    hand.drag('起子', hand.at(80, 40));
    hand.wait(1.5);
    press(plate!).to(220, 120).up();
    hand.wait(2);
    expect([plate!.x, plate!.y, screw!.y]).toEqual([220, 120, -200]);
    press(plate!).to(0, 0).up();
    press(screw!).to(80, 80).up();
    expect(level.isWon).toBe(true);
  });

  test('two identical parts fit into either place, and a tray that was hidden comes back to its place', async () => {
    class Bench extends levelTakeApartMap {
      override readonly brush = 60;
      override readonly steps: Step[] = [
        { name: APART, part: '机器', things: 2, tray: [] },
        { tray: ['刷子'], tool: '刷子', wipes: ['泥'] },
        { name: REBUILT, things: 2, tray: [] },
      ];
      override readonly parts = { 扇: {} };
      override readonly tools = { 刷子: {} };
    }
    const { hand, map: level } = await open<levelTakeApartMap>(() => {
      const machine = new Node('机器').add(thing('扇', -150), thing('扇', 150), full(patch('泥')));
      const roleNode = new Node('role').add(machine);
      return scene({ behind: [roleNode], things: [onTray('刷子', -300)] }, Bench, { roleNode, machine })();
    });
    const { machine, showItemNode } = level;
    const [left, right] = machine.children.filter(({ name }) => name === '扇');
    press(right!).to(190, 0).up();
    expect((right!.state.tss as levelTakeApartPut).isOut).toBe(false);
    press(right!).to(300, 200).up();
    press(left!).to(-300, 200).up();
    hand.wait(1);
    expect([level.itemNumCur, showItemNode.active, showItemNode.y]).toEqual([1, true, 0]);
    await hand.rub('刷子', '泥', { mark: '' });
    press(left!).to(150, 0).up();
    press(right!).to(-150, 0).up();
    expect(level.isWon).toBe(true);
  });
});
