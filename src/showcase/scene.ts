// Most features of the engine in one scene, to try out and to copy from.

import {
  Digits,
  Edges,
  FullWindow,
  forever,
  inTurn,
  Label,
  Layout,
  Mask,
  Node,
  Particles,
  pictures,
  pop,
  run,
  Scroll,
  Slider,
  Sprite,
  sineInOut,
  TOUCH_END,
  to,
} from '../engine';
import type art from './art';
import sheet from './art?sheet';
import { Drag, Rub } from './behaviours';
import { robot } from './robot';

const pic = pictures<typeof art>(sheet);

const TOYS = [
  'crown',
  'fish',
  'icecream',
  'rocket',
  'teddy',
  'unicorn',
  'balloon',
  'umbrella',
  'cake',
  'ball',
] as const;

/** Strokes remove the content of an inverted mask. In a normal mask, they reveal it. */
function easel(name: string, picture: 'mud' | 'paint', inverted: boolean, x: number) {
  const size = { width: 242, height: 172 };
  const mask = new Mask('mask', { ...size, inverted }).add(new Sprite('picture', pic(picture)));
  // Invisible, only needed to count all pixels.
  const whole = new Sprite('whole', pic(picture), { active: false });
  const share = new Label('share', inverted ? '100%' : '0%', { fontSize: 32 });
  const sign = new Sprite('sign', pic('plate'), { mode: 'sliced', y: -132, width: 120, height: 54 }).add(share);
  return new Node(name, { x, y: 90, ...size })
    .add(new Sprite('easel', pic('easel'), { y: -50 }), whole, mask, sign)
    .with(Rub, { mask, whole, share });
}

/** A scrollable list of toys: rows in a column. The mask shows a part of it. */
function toyList(onPick: (toy: Sprite) => void) {
  const column = new Node('column', { width: 170, anchorY: 1, y: 150 });
  column.with(Layout, { type: 'column', spacing: 10, padding: 12, fit: true });
  for (let i = 0; i < TOYS.length; i += 2) {
    const pair = TOYS.slice(i, i + 2).map((name) => new Sprite(name, pic(name), { width: 72, height: 72 }));
    for (const toy of pair) toy.on(TOUCH_END, () => onPick(toy));
    column.add(new Node('row', { width: 170, height: 80 }).with(Layout, { spacing: 8 }).add(...pair));
  }
  const list = new Mask('list', { width: 178, height: 300 }).add(column).with(Scroll, { content: column });
  return new Sprite('panel', pic('panel'), { mode: 'sliced', x: -520, y: 70, width: 220, height: 340 }).add(list);
}

/** The settings of a particle effect. */
const cheerEffect = {
  pictures: [pic('spark')],
  burst: 46,
  life: [0.6, 1.3] as [number, number],
  direction: [30, 150] as [number, number],
  speed: [200, 560] as [number, number],
  gravity: 700,
  spin: [-200, 200] as [number, number],
  fade: [1, 1, 0] as [number, number, number],
  tints: [0xff6b5c, 0xffc23d, 0x4cc79b, 0x5fb8ea, 0xb794ec],
};

export function showcase() {
  const toy = new Sprite('toy', pic('rocket'));
  run(toy, forever(inTurn(to(1, { angle: 14 }, sineInOut), to(1, { angle: -14 }, sineInOut))));
  const swing = new Node('swing').add(toy);
  const sky = new Mask('sky', { shape: 'ellipse', x: 500, y: 160, width: 200, height: 200 });
  sky.add(new Sprite('air', pic('sky')), swing);

  const count = new Digits('count', (digit) => pic(digit as '0'), { x: 500, y: 2 }, -4);
  const handle = new Sprite('handle', pic('knob'));
  const slider = new Sprite('slider', pic('groove'), { mode: 'sliced', x: 500, y: -56, width: 230, height: 28 });
  slider.add(handle).with(Slider, { handle });
  const slide = (share: number) => {
    count.text = String(Math.round(share * 100));
    swing.scale = 0.8 + share * 1.2;
  };
  slider.on('slide', slide);
  slider.getComponent(Slider)!.progress = 0.4;
  slide(0.4);

  const list = toyList((picked) => {
    run(picked, pop());
    toy.wear(picked.picture!);
  });

  const basket = new Sprite('basket', pic('basket'), { x: 300, y: -250 });
  const cheer = new Particles('cheer', cheerEffect, { x: 300, y: -220, active: false });
  const ball = new Sprite('ball', pic('ball'), { x: 20, y: -262 }).with(Drag, { target: basket, cheer });

  const dancer = robot(pic, { x: -270, y: -310, width: 130, height: 300, anchorY: 0 });
  dancer.on(TOUCH_END, () => dancer.play('wave', 3, () => dancer.play('idle', 0)));

  const cake = new Sprite('cake', pic('cake'), { x: 540, y: -244, look: 'shine' });
  cake.on(TOUCH_END, () => run(cake, pop()));

  const greeting = new Sprite('plate', pic('plate'), { mode: 'sliced', width: 500, height: 84 });
  greeting.add(new Label('text', '你好！摸一摸，拖一拖', { y: 2, fontSize: 40, width: 440, height: 60 }));

  const view = new Node('view').with(FullWindow);
  view.add(
    new Sprite('room', pic('room')),
    new Sprite('flags', pic('flags'), { mode: 'tiled' }).with(Edges, { left: 0, right: 0, top: 0 }),
    easel('erase', 'mud', true, -230),
    easel('paint', 'paint', false, 120),
    list,
    sky,
    new Sprite('porthole', pic('porthole'), { x: 500, y: 160 }),
    count,
    slider,
    basket,
    dancer,
    cake,
    ball,
    cheer,
    greeting.with(Edges, { top: 46 }),
  );
  return { scene: new Node('showcase').add(view), sheet };
}
