// Every feature of the engine once, to look at, to touch and to copy from.

import {
  backOut,
  by,
  Component,
  call,
  countVisible,
  Digits,
  Edges,
  Figure,
  type FigureData,
  FullWindow,
  forever,
  Ink,
  inTurn,
  Label,
  Layout,
  Mask,
  Node,
  overlap,
  Particles,
  type Picture,
  pictures,
  run,
  Scroll,
  Slider,
  Sprite,
  set,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
} from '../engine';
import type art from './art';
import sheet from './art?sheet';

const pic = pictures<typeof art>(sheet);

/** Follows the finger; dropped on its target it stays there, anywhere else it goes home. */
class Drag extends Component {
  target!: Node;
  isHome = false;
  private home = { x: 0, y: 0 };

  override onLoad() {
    this.home = this.node.position;
    this.node.on(TOUCH_START, () => stop(this.node));
    this.node.on(TOUCH_MOVE, (touch: Touch) => {
      this.node.position = touch.in(this.node.parent!);
    });
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.node.on(type, () => this.drop());
  }

  private drop() {
    const { node, target, home } = this;
    this.isHome = overlap(node, node, target, target);
    const { x, y } = this.isHome ? target.position : home;
    run(node, to(0.3, { x, y }, backOut));
  }
}

/** The finger draws into the mask: pictures below are wiped away or painted in, and the share left is told. */
class Rub extends Component {
  mask!: Mask;
  share!: Label;
  private last?: { x: number; y: number };

  override onLoad() {
    this.mask.ink = new Ink(this.node.size);
    this.node.on(TOUCH_MOVE, (touch: Touch) => {
      const point = touch.in(this.node);
      this.mask.ink!.draw({ from: this.last ?? point, to: point, brush: 46 });
      this.last = point;
    });
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.node.on(type, () => this.measure());
  }

  measure() {
    this.last = undefined;
    const whole = countVisible(this.node.child('whole')!);
    this.share.text = `${Math.round((countVisible(this.mask) / whole) * 100)}%`;
  }
}

function layer(name: string, picture: Picture, inverted: boolean, x: number) {
  const mask = new Mask('mask', { inverted, width: 220, height: 150 }).add(new Sprite('picture', picture));
  // Never seen, only counted: the picture as a whole.
  const whole = new Sprite('whole', picture, { opacity: 1 });
  const share = new Label('share', inverted ? '100%' : '0%', { y: -104, fontSize: 28 });
  return new Sprite(name, pic('canvas'), { x, y: 150 }).add(whole, mask, share).with(Rub, { mask, share });
}

const ROBOT: FigureData = {
  parts: [
    { name: 'body', picture: pic('body'), x: 0, y: 0, pivot: [0.5, 0] },
    { name: 'left', picture: pic('arm'), on: 'body', x: -50, y: 80, pivot: [0.5, 0.9], z: -1 },
    { name: 'right', picture: pic('arm'), on: 'body', x: 50, y: 80, pivot: [0.5, 0.9], z: -1 },
    { name: 'head', picture: pic('head'), on: 'body', x: 0, y: 92, pivot: [0.5, 0] },
  ],
  motions: {
    wave: {
      seconds: 1.6,
      parts: {
        head: {
          angle: [
            [0, 0],
            [0.4, 8],
            [1.2, -8],
            [1.6, 0],
          ],
        },
        left: {
          angle: [
            [0, -20],
            [0.8, -150],
            [1.6, -20],
          ],
        },
        right: {
          angle: [
            [0, 20],
            [0.8, 40],
            [1.6, 20],
          ],
        },
        body: {
          scaleY: [
            [0, 1],
            [0.8, 1.05],
            [1.6, 1],
          ],
        },
      },
    },
  },
};

class Play extends Component {
  override onEnable() {
    (this.node as Figure).play('wave', 0);
  }
}

export function showcase() {
  const basket = new Sprite('basket', pic('basket'), { x: 250, y: -250 });
  const ball = new Sprite('ball', pic('ball'), { x: -40, y: -260 }).with(Drag, { target: basket });

  const cake = new Sprite('cake', pic('cake'), { x: 500, y: -40, look: 'shine' });
  run(cake, forever(inTurn(to(0.8, { angle: 8 }, sineInOut), to(0.8, { angle: -8 }, sineInOut))));

  const coins = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => new Sprite(`coin${number}`, pic('coin')));
  const column = new Node('column', { width: 90 })
    .with(Layout, { type: 'column', spacing: 12, fit: true, padding: 10 })
    .add(...coins);
  const list = new Mask('list', { x: -560, y: -60, width: 100, height: 300 })
    .add(column)
    .with(Scroll, { content: column });

  const count = new Digits('count', (digit) => (digit === '1' ? pic('spark') : null), { x: 470, y: 250 });
  const handle = new Sprite('handle', pic('knob'));
  const bar = new Sprite('slider', pic('bar'), { mode: 'sliced', x: 470, y: 200, width: 220, height: 22 })
    .add(handle)
    .with(Slider, { handle });
  bar.on('slide', (share: number) => {
    count.text = '1'.repeat(Math.round(share * 7));
    cake.set({ scale: 0.6 + share * 0.8 });
  });

  const greeting = new Sprite('plate', pic('plate'), { mode: 'sliced', width: 520, height: 84 }).add(
    new Label('text', '你好！摸一摸，拖一拖', { y: 4, fontSize: 40, width: 470, height: 60 }),
  );
  const effect = {
    pictures: [pic('spark')],
    rate: 12,
    life: 1.2,
    area: [120, 20] as [number, number],
    speed: 90,
    gravity: -40,
    fade: [0, 1, 0] as [number, number, number],
  };
  const robot = new Figure('robot', ROBOT, { x: -330, y: -290 }).with(Play);
  robot.part('right')!.add(new Particles('sparks', effect, { y: -70 }));

  const view = new Node('view')
    .with(FullWindow)
    .add(
      new Sprite('room', pic('room')),
      new Sprite('tiles', pic('tile'), { mode: 'tiled', x: 0, y: 20, width: 520, height: 40 }),
      layer('erase', pic('mud'), true, -180),
      layer('paint', pic('paint'), false, 130),
      list,
      cake,
      count,
      bar,
      basket,
      robot,
      ball,
      greeting.with(Edges, { top: 16 }),
    );
  run(
    greeting,
    forever(
      inTurn(
        by(1, { angle: 1.5 }, sineInOut),
        by(1, { angle: -1.5 }, sineInOut),
        call(() => {}),
      ),
    ),
    set({}),
  );
  return { scene: new Node('showcase').add(view), sheet };
}
