// The basics of the engine: the node tree and its lifecycle, touches, time, coordinates and ink.

import { afterEach, beforeEach, describe, expect, onTestFinished, test } from 'vitest';
import {
  type Action,
  by,
  Component,
  call,
  calmly,
  countVisible,
  DESIGN,
  Edges,
  Figure,
  forever,
  hide,
  Ink,
  inTurn,
  Layout,
  Mask,
  meet,
  Node,
  oval,
  overlap,
  Particles,
  type Point,
  pauseActions,
  pop,
  repeat,
  resumeActions,
  run,
  Scroll,
  Sprite,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
  together,
  turnTo,
  useLog,
  WHITE,
  wait,
  world,
  worldBox,
} from '../src/engine';
import { bus } from '../src/host';

const faults: unknown[] = [];
useLog({ error: (...what) => void faults.push(what), warn() {}, info() {} });
afterEach(() => expect(faults.splice(0)).toEqual([]));

/** What was noted since the last `read`, in order. */
const diary: string[] = [];
const note = (what: string) => () => void diary.push(what);
const read = () => diary.splice(0).join(' ');

class Diarist extends Component {
  private write(what: string) {
    diary.push(`${this.node.name}.${what}`);
  }
  override onLoad() {
    this.write('load');
  }
  override onEnable() {
    this.write('enable');
  }
  override start() {
    this.write('start');
  }
  override update() {
    this.write('update');
  }
  override onDisable() {
    this.write('disable');
  }
  override onDestroy() {
    this.write('destroy');
  }
}

let scene: Node;
beforeEach(() => {
  scene = new Node('scene');
  world.open(scene);
  read();
});

describe('lifecycle', () => {
  test('activating a node loads all components in it, then enables them; each starts before its first update', () => {
    const inner = new Node('inner').with(Diarist);
    const outer = new Node('outer', { active: false }).with(Diarist).add(inner);
    scene.add(outer);
    expect(read()).toBe('');
    outer.active = true;
    expect(read()).toBe('outer.load inner.load outer.enable inner.enable');
    world.step(0.01);
    expect(read()).toBe('outer.start inner.start outer.update inner.update');
    outer.active = false;
    expect(read()).toBe('outer.disable inner.disable');
    outer.active = true;
    world.step(0.01);
    expect(read()).toBe('outer.enable inner.enable outer.update inner.update');
  });

  test('a component that is added during a frame also starts before its first update', () => {
    class Host extends Component {
      override update() {
        if (!this.node.child('guest')) this.node.add(new Node('guest').with(Diarist));
      }
    }
    scene.with(Host);
    world.step(0.01);
    world.step(0.01);
    expect(read()).toBe('guest.load guest.enable guest.start guest.update');
  });

  test('moving a node between active parents calls no hooks, but removing it from the scene does', () => {
    const [left, right] = [new Node('left'), new Node('right')];
    const item = new Node('item').with(Diarist);
    scene.add(left.add(item), right);
    read();
    item.parent = right;
    expect(read()).toBe('');
    item.parent = null;
    expect(read()).toBe('item.disable');
  });

  test('a node can be activated again while it is being deactivated', () => {
    class Stubborn extends Component {
      override onDisable() {
        this.node.active = true;
      }
    }
    const node = new Node('node').with(Stubborn).add(new Node('inner').with(Diarist));
    scene.add(node);
    node.active = false;
    world.step(0.01);
    expect(read()).toMatch(/inner.enable (inner.start )?inner.update$/);
  });

  test('an owner can add several listeners, but each only once, and removes them together', () => {
    const owner = {};
    const [one, two] = [note('one'), note('two')];
    for (const listener of [one, two, one]) bus.addListener('SHOW_TRANSITION', owner, listener);
    bus.sendEventImmediately('SHOW_TRANSITION', null);
    expect(read()).toBe('one two');
    bus.removeListener('SHOW_TRANSITION', owner);
    bus.sendEventImmediately('SHOW_TRANSITION', null);
    expect(read()).toBe('');
  });

  const speaker = new Node('speaker');
  test.each([
    {
      whom: 'a node',
      hear: (run: () => void) => speaker.on('word', run, run),
      ignore: (run: () => void) => speaker.off('word', run, run),
      say: () => speaker.emit('word'),
    },
    {
      whom: 'the bus',
      hear: (run: () => void) => bus.addListener('SHOW_TRANSITION', run, run),
      ignore: (run: () => void) => bus.removeListener('SHOW_TRANSITION', run),
      say: () => bus.sendEventImmediately('SHOW_TRANSITION', null),
    },
  ])('listeners that are added to or removed from $whom during an event miss that event', ({ hear, ignore, say }) => {
    const [late, gone] = [note('late'), note('gone')];
    const first = () => {
      note('first')();
      hear(late);
      ignore(gone);
      ignore(first);
    };
    hear(first);
    hear(gone);
    say();
    expect(read()).toBe('first');
    say();
    expect(read()).toBe('late');
  });

  test('destroying a node ends everything that it has started', () => {
    const node = new Node('node').with(Diarist);
    scene.add(node);
    const before = world.census();
    const busy = new Node('busy').with(Diarist).add(new Node('inner').with(Diarist));
    scene.add(busy);
    run(busy, wait(0.05), call(note('action')));
    busy.getComponent(Diarist)!.schedule(note('timer'), 0.05);
    busy.on('call', () => busy.destroy());
    busy.on('call', note('called after the end'));
    busy.emit('call');
    read();
    world.step(0.1);
    expect(read()).toBe('node.start node.update');
    expect(world.census()).toEqual(before);
  });
});

describe('touch', () => {
  /** A node that notes all its touch events. */
  function listener(name: string, x = 100, more = {}) {
    const node = new Node(name, { x, y: 100, width: 40, height: 40, ...more });
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) {
      node.on(type, () => void diary.push(`${name}:${type.slice(6)}`));
    }
    return node;
  }
  const { fingers } = world;
  const at = (x: number, y = 100): Point => ({ x, y });

  test('a touch stays with its node, even outside its box or in a new parent; moves are reported once per frame', () => {
    const item = listener('item');
    const other = new Node('other', { x: 500, angle: 30 });
    scene.add(item, other);
    fingers.start(1, at(100));
    fingers.move(1, at(300));
    fingers.move(1, at(400));
    world.step(0.01);
    item.moveInto(other);
    fingers.move(1, at(105));
    world.step(0.01);
    fingers.end(1);
    expect(read()).toBe('item:start item:move item:move item:end');
    fingers.start(1, at(100));
    fingers.end(1, at(300));
    expect(read()).toBe('item:start item:move item:cancel');
  });

  test('a touch goes to the topmost listener, then bubbles up until a listener stops it', () => {
    const below = listener('below');
    const holder = listener('holder', 100, { zIndex: 1 });
    const silent = new Node('silent', { width: 40, height: 40 });
    const lock = listener('lock', 0, { y: 0 });
    scene.add(holder.add(lock, silent), below);
    fingers.start(1, at(100));
    expect(read()).toBe('lock:start holder:start');
    lock.on(TOUCH_START, (touch: Touch) => touch.stop());
    fingers.start(2, at(100));
    expect(read()).toBe('lock:start');
    // A child with a negative zIndex lies behind its parent.
    lock.zIndex = -1;
    fingers.start(3, at(100));
    expect(read()).toBe('holder:start');
    fingers.cancelAll();
  });

  test.each([
    ['a mask', new Mask('mask', { x: 300, y: 100, width: 40, height: 40 }), 300],
    ['a flat parent', new Node('flat', { scaleX: 0 }), 100],
  ])('parts that %s hides receive no touches', (_, holder, seen) => {
    scene.add(holder.add(listener('item', 0, { x: 60, y: 0, width: 400, height: 400 })));
    fingers.start(1, at(seen + 30));
    fingers.cancelAll();
    expect(read()).toBe('');
  });

  test('a hopping node and its children can also be tapped at their position at rest', () => {
    const holder = listener('holder').add(listener('lid', 0, { y: 60 }));
    const table = listener('table', 100, { width: 400, height: 400, zIndex: -1 });
    scene.add(holder, table);
    const tapAt = (y: number) => {
      fingers.start(1, at(100, y));
      fingers.end(1);
      return read().split(':')[0];
    };
    run(holder, calmly(by(1, { y: 30 })));
    for (let i = 0; i < 6; i++) world.step(0.1);
    expect([85, 145, 75].map(tapAt)).toEqual(['holder', 'lid', 'table']);
    stop(holder);
    expect(tapAt(85)).toBe('table');
  });

  test('fingers are independent, and each touch knows how many are on the screen', () => {
    const counts: number[] = [];
    const [one, two] = [listener('one'), listener('two', 200)];
    two.on(TOUCH_START, (touch: Touch) => void counts.push(touch.count));
    scene.add(one, two);
    fingers.start(1, at(100));
    fingers.start(2, at(200));
    fingers.end(1);
    fingers.end(2);
    fingers.end(2);
    expect(read()).toBe('one:start two:start one:end two:end');
    expect(counts).toEqual([2]);
  });

  test('a touch ends only once, even if its listener opens another scene', () => {
    const item = listener('item');
    scene.add(item);
    item.on(TOUCH_END, () => world.open(new Node('next')));
    fingers.start(1, at(100));
    fingers.end(1);
    expect(read()).toBe('item:start item:end');
  });

  test.each<[string, (node: Node) => unknown]>([
    ['hidden', (node) => Object.assign(node, { active: false })],
    ['destroyed', (node) => node.destroy()],
  ])('a node that is %s during a touch receives no more events, but its parent receives a cancel', (_, remove) => {
    const item = listener('item', 0, { y: 0 });
    scene.add(listener('holder').add(item));
    item.on(TOUCH_MOVE, () => remove(item));
    fingers.start(1, at(100));
    fingers.move(1, at(101));
    world.step(0.01);
    fingers.move(1, at(102));
    fingers.end(1);
    expect(read()).toBe('item:start holder:start item:move holder:move holder:cancel');
  });

  test('if the touched node has moved to another parent, the first parent receives a cancel', () => {
    const item = listener('item', 0, { y: 0 });
    const table = new Node('table');
    scene.add(listener('row').add(item), table);
    fingers.start(1, at(100));
    item.moveInto(table);
    fingers.end(1);
    expect(read()).toBe('item:start row:start item:end row:cancel');
  });

  test('a list takes touches over from its items, and still scrolls after an item was destroyed', () => {
    const content = new Node('content', { width: 40, height: 400, anchorY: 1, y: 20 });
    const item = listener('item', 0, { y: -20 });
    const list = new Mask('list', { x: 100, y: 100, width: 40, height: 40 }).add(content.add(item));
    scene.add(list.with(Scroll, { content }));
    fingers.start(1, at(100));
    for (let y = 110; y <= 160; y += 10) {
      fingers.move(1, at(100, y));
      world.step(0.01);
    }
    fingers.end(1);
    expect(read()).toBe('item:start item:move item:move item:cancel');
    const scroll = list.getComponent(Scroll)!;
    expect(scroll.offset).toBeGreaterThan(30);
    scroll.scrollTo(0);
    fingers.start(1, at(100));
    item.destroy();
    fingers.end(1);
    fingers.start(2, at(100));
    fingers.move(2, at(100, 130));
    fingers.move(2, at(100, 130));
    world.step(0.01);
    fingers.move(2, at(100, 160));
    world.step(0.01);
    expect(scroll.offset).toBeGreaterThan(20);
    fingers.end(2);
  });

  test('any finger scrolls a list while others rest on it, but only one at a time', () => {
    const content = new Node('content', { width: 40, height: 4000, anchorY: 1, y: 100 });
    const list = new Mask('list', { x: 100, y: 100, width: 40, height: 200 }).add(content);
    scene.add(list.with(Scroll, { content }));
    const scroll = list.getComponent(Scroll)!;
    /** Moves these fingers up, and returns how far the list scrolls. */
    const swipe = (...ids: number[]) => {
      const before = scroll.offset;
      for (let way = 10; way <= 100; way += 10) {
        for (const id of ids) fingers.move(id, at(100, id * 10 + way));
        world.step(0.02);
      }
      return Math.round((scroll.offset - before) / 10);
    };
    const rest = () => {
      for (let frames = 0; frames < 30; frames++) world.step(0.02);
    };
    for (const id of [1, 2, 3]) fingers.start(id, at(100, id * 10));
    const ways = [2, 3, 1].map((id) => {
      rest();
      return swipe(id);
    });
    expect(ways).toEqual([8, 8, 8]);
    fingers.cancelAll();
    rest();
    for (const id of [1, 2]) fingers.start(id, at(100, id * 10));
    expect(swipe(1, 2)).toBe(8);
    fingers.cancelAll();
  });

  test('a list inside another one still scrolls after the outer one took over a touch', () => {
    const long = new Node('long', { width: 400, height: 40, anchorX: 0, x: -20 });
    const inner = new Mask('inner', { width: 40, height: 40, y: -20 }).add(long);
    const content = new Node('content', { width: 40, height: 400, anchorY: 1, y: 20 }).add(inner);
    const outer = new Mask('outer', { x: 100, y: 100, width: 40, height: 40 }).add(content);
    inner.with(Scroll, { content: long, direction: 'across' });
    scene.add(outer.with(Scroll, { content }));
    const drag = (...way: [number, number][]) => {
      fingers.start(1, at(100, 100));
      for (const [x, y] of way) {
        fingers.move(1, at(x, y));
        world.step(0.01);
      }
      fingers.end(1);
    };
    drag([80, 100], [60, 140], [60, 180]);
    const scroll = inner.getComponent(Scroll)!;
    outer.getComponent(Scroll)!.scrollTo(0);
    scroll.scrollTo(0);
    drag([80, 100], [60, 100], [40, 100]);
    expect(scroll.offset).toBeGreaterThan(20);
  });
});

describe('time', () => {
  const pass = (seconds: number) => {
    for (let i = 0; i < Math.round(seconds * 100); i++) world.step(0.01);
  };

  test('timers and actions pause while their node is hidden, but actions started on a hidden node run', () => {
    const node = new Node('node');
    const owner = node.addComponent(Diarist);
    let ticks = 0;
    scene.add(node);
    owner.schedule(() => ticks++, 0.1);
    run(node, to(1, { x: 100 }));
    pass(0.5);
    expect([ticks, node.x]).toEqual([5, expect.closeTo(50)]);
    scene.active = false;
    pass(3);
    expect([ticks, node.x]).toEqual([5, expect.closeTo(50)]);
    run(node, to(0.1, { y: 7 }));
    pass(0.2);
    expect(node.y).toBe(7);
    scene.active = true;
    pass(0.5);
    expect([ticks, node.x]).toEqual([10, 100]);
    read();
  });

  test.each([60, 90, 120])(
    'at %i Hz, calm animations are updated together thirty times per second, at the right speed',
    (rate) => {
      const [spinning, going] = [new Node('spinning'), new Node('going')];
      const drifting = (speed: number) => new Particles('dust', { pictures: [WHITE], burst: 1, life: 9, speed });
      const [dust, sparks] = [drifting(20), drifting(600)];
      scene.add(spinning);
      run(spinning, wait(0.1), forever(by(1, { angle: 360 })));
      // This step updates the calm animations, so the interval until their next update starts now.
      world.step(0.1);
      scene.add(going, dust, sparks);
      run(going, to(1, { x: 60 }));
      const places = () => [`${spinning.angle} ${dust.emitter.age}`, going.x, sparks.emitter.age];
      const seen = places().map((place) => new Set([place]));
      for (let i = 0; i < rate; i++) {
        world.step(1 / rate);
        places().forEach((place, at) => void seen[at]!.add(place));
      }
      // Do not count the initial values.
      expect(seen.map(({ size }) => size - 1)).toEqual([30, rate, rate]);
      expect([spinning.angle, dust.emitter.age]).toEqual([expect.closeTo(360), expect.closeTo(1)]);
    },
  );

  test('nodes and actions that a timer starts are first drawn in their initial state', () => {
    const [window, owner] = [new Node('window', { width: 100, height: 50 }), new Node('owner').addComponent(Diarist)];
    // This action makes the engine update the window before the timer. The test must pass in this order, too.
    run(window, wait(1));
    scene.add(window, owner.node);
    owner.scheduleOnce(() => {
      run(window, pop());
      window.add(new Node('sign').with(Diarist));
    }, 0.05);
    pass(0.04);
    read();
    world.step(0.01);
    expect([window.scale, read()]).toEqual([0.5, 'owner.update sign.load sign.enable sign.start']);
    pass(0.3);
    expect(window.scale).toBe(1);
    read();
  });

  test('actions can be paused for a single node', () => {
    const [one, two] = [new Node('one'), new Node('two')];
    scene.add(one, two);
    for (const node of [one, two]) run(node, to(0.1, { x: 10 }));
    pauseActions(one);
    pass(0.2);
    expect([one.x, two.x]).toEqual([0, 10]);
    resumeActions(one);
    pass(0.1);
    expect(one.x).toBe(10);
  });

  test('timers can repeat a fixed number of times, be restarted, and be stopped during a long frame', () => {
    const owner = new Node('node').addComponent(class extends Component {});
    scene.add(owner.node);
    let calls = 0;
    const count = () => calls++;
    owner.schedule(count, 0.02, 3);
    world.step(0.1);
    expect(calls).toBe(3);
    owner.scheduleOnce(count, 0.05);
    owner.scheduleOnce(count, 0.05);
    pass(0.1);
    expect(calls).toBe(4);
    const once = () => {
      calls++;
      owner.unschedule(once);
    };
    owner.schedule(once, 0.01);
    world.step(0.1);
    expect(calls).toBe(5);
  });

  test('if an action ends during a frame, the rest of the frame counts for the next action', () => {
    const node = new Node('node');
    scene.add(node);
    const third = to(0.033, { x: 1 });
    run(node, repeat(3, third), together(wait(0.02), to(0.05, { y: 1 })), call(note('end')));
    for (let i = 0; i < 14; i++) world.step(0.01);
    expect(read()).toBe('');
    world.step(0.01);
    expect(read()).toBe('end');
  });

  test.each<[string, Action, string]>([
    ['stopped', call((node) => stop(node)), ''],
    ['destroyed', call((node) => node.destroy()), ''],
    // A sequence that hides its own node pauses. Before that, it still runs the next actions that take no time.
    ['hidden', hide, 'on'],
  ])('a sequence does not continue after one of its own actions has %s its node', (_, action, rest) => {
    const node = new Node('node');
    scene.add(node);
    run(node, together(inTurn(action, call(note('on')))), wait(0.05), call(note('later')));
    pass(0.1);
    expect(read()).toBe(rest);
  });

  test.each([
    [350, 10, 370],
    [0, 270, -90],
    [-720, 90, -630],
  ])('a turn from %i to %i degrees takes the shorter way, towards %i', (from, target, end) => {
    const node = new Node('node', { angle: from });
    scene.add(node);
    run(node, turnTo(1, target));
    pass(0.5);
    expect(node.angle).toBeCloseTo((from + end) / 2);
    pass(0.5);
    expect(node.angle).toBe(target);
  });

  test('a figure reports the end of an animation with its name, even if the animation does not exist', () => {
    const parts = [{ name: 'arm', picture: null, x: 0, y: 0 }];
    const wave = {
      seconds: 0.1,
      parts: {
        arm: {
          angle: [
            [0, 0],
            [0.1, 40],
          ] as [number, number][],
        },
      },
    };
    const figure = new Figure('cat', { parts, motions: { wave } });
    scene.add(figure, new Figure('lost', null));
    const tell = (name: string) => void diary.push(name);
    figure.play('wave', 2, tell);
    pass(0.18);
    expect(read()).toBe('');
    pass(0.03);
    expect(read()).toBe('wave');
    expect(figure.part('arm')!.angle).toBe(40);
    figure.play('wave', 0, tell);
    pass(1);
    figure.play('dance', 0, tell);
    (scene.child('lost') as Figure).play('wave', 1, tell);
    pass(0.01);
    expect(read()).toBe('dance wave');
  });
});

describe('space', () => {
  test('conversions between spaces are exact, even on hidden nodes and after a change of parent', () => {
    const frame = new Node('frame', { x: 200, y: 100, angle: 90, scaleX: 2, active: false });
    const item = new Node('item', { x: 10, y: 5, anchorX: 0, anchorY: 0, width: 4, height: 4 });
    scene.add(frame.add(item));
    expect(item.toWorld()).toEqual({ x: expect.closeTo(195), y: expect.closeTo(120) });
    expect(item.toLocal({ x: 193, y: 124 })).toEqual({ x: expect.closeTo(2), y: expect.closeTo(2) });
    expect(item.contains({ x: 193, y: 124 })).toBe(true);
    const other = new Node('other', { x: -50, scale: 0.5, angle: 33 });
    scene.add(other);
    item.moveInto(other);
    expect(item.toWorld()).toEqual({ x: expect.closeTo(195), y: expect.closeTo(120) });
  });

  test('`overlap` ignores scale and touching edges, `meet` includes both', () => {
    const size = { width: 10, height: 10, scale: 3 };
    const [a, b] = [new Node('a', size), new Node('b', { ...size, x: 30 })];
    scene.add(a, b);
    expect([overlap(a, a, b, b), meet(a, b)]).toEqual([false, true]);
    b.x = 30.1;
    expect(meet(a, b)).toBe(false);
    b.add(new Node('hidden', { x: -5, width: 4, height: 4, active: false }));
    expect(meet(a, b)).toBe(false);
    b.child('hidden')!.active = true;
    expect(meet(a, b)).toBe(true);
    expect([overlap(a, a, { x: 10, y: 0 }, b), overlap(a, a, { x: 9.9, y: 0 }, b)]).toEqual([false, true]);
  });
});

test.each([28, -28])('a node at distance %i from the edge of the window keeps clear of the notch', (left) => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(2.2, { left: 90, right: 0 });
  const node = new Node('button', { width: 100 }).with(Edges, { ofWindow: true, left });
  world.scene.add(node);
  expect(worldBox(node).left).toBe(left + 90);
  world.resize(2.2);
  expect(worldBox(node).left).toBe(left);
});

test('a layout ignores the scale of its nodes, so a pressed button pushes nothing aside', () => {
  const row = new Node('row').with(Layout, { spacing: 10 });
  scene.add(row.add(...['a', 'b', 'c'].map((name) => new Node(name, { width: 100 }))));
  const places = () => row.children.map(({ x }) => x);
  expect(places()).toEqual([-110, 0, 110]);
  row.children[1]!.scale = 0;
  row.add(new Node('d', { width: 100, scale: 0 }));
  world.step(0.01);
  expect(places()).toEqual([-165, -55, 55, 165]);
});

describe('ink', () => {
  /** A white layer of 100 x 60 units. `countVisible` checks 50 x 30 points of it. */
  function layer(inverted: boolean) {
    const mask = new Mask('mask', { inverted, width: 100, height: 60 });
    mask.ink = new Ink(mask.size);
    mask.add(new Sprite('white', WHITE, { width: 100, height: 60 }));
    return { mask, ink: mask.ink };
  }

  test('visible pixels are counted on every second column and row', () => {
    const { mask, ink } = layer(true);
    expect(countVisible(mask)).toBe(1500);
    // A horizontal stroke across the whole layer, 20 units thick. It covers 11 of the counted rows, including its
    // edges.
    ink.draw({ from: { x: -50, y: 0 }, to: { x: 50, y: 0 }, brush: { width: 20, height: 20 } });
    expect(countVisible(mask)).toBe(1500 - 11 * 50);
    mask.inverted = false;
    expect(countVisible(mask)).toBe(11 * 50);
    mask.masking = false;
    expect(countVisible(mask)).toBe(1500);
    ink.clear();
    mask.masking = true;
    expect(countVisible(mask)).toBe(0);
  });

  test.each([
    ['round brush', 20, { x: 0, y: 0 }, { x: 0, y: 0 }, Math.PI * 100],
    [
      'round brush in one long stroke',
      20,
      { x: -30.3, y: -15.6 },
      { x: 29.7, y: 14.4 },
      Math.PI * 100 + Math.hypot(60, 30) * 20,
    ],
    [
      'flat brush in a diagonal stroke',
      { width: 20, height: 10 },
      { x: -30.3, y: -15.6 },
      { x: 29.7, y: 14.4 },
      200 + 60 * 10 + 30 * 20,
    ],
    [
      'oval brush in a diagonal stroke',
      oval(20, 28),
      { x: -30.3, y: -15.6 },
      { x: 29.7, y: 14.4 },
      (Math.PI / 4 + Math.hypot(60 / 20, 30 / 28)) * 20 * 28,
    ],
  ])('a %s covers its area', (_, brush, from, end, area) => {
    const { mask, ink } = layer(false);
    ink.draw({ from, to: end, brush });
    expect(countVisible(mask) * 4).toBeGreaterThan(area * 0.93);
    expect(countVisible(mask) * 4).toBeLessThan(area * 1.07);
    // Two strokes cover the same area as one.
    const middle = { x: (from.x + end.x) / 2, y: (from.y + end.y) / 2 };
    const whole = countVisible(mask);
    ink.clear();
    ink.draw({ from, to: middle, brush });
    ink.draw({ from: middle, to: end, brush });
    expect(countVisible(mask)).toBe(whole);
  });

  test('a layer is measured by its active children, even if it is hidden, rotated or transparent', () => {
    const { mask, ink } = layer(true);
    const holder = new Node('holder', { opacity: 0, active: false, angle: 40, scale: 3 });
    scene.add(holder.add(mask));
    ink.draw({ from: { x: -25, y: 0 }, to: { x: -25, y: 0 }, brush: { width: 50, height: 60 } });
    const left = countVisible(mask);
    expect(left).toBe(24 * 30);
    mask.children[0]!.active = false;
    expect(countVisible(mask)).toBe(0);
    mask.add(new Sprite('bubble', WHITE, { x: 20, y: 10, width: 10, height: 10 }));
    expect(countVisible(mask)).toBe(25);
  });
});
