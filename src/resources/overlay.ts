// The loading overlay, which covers the screen while a bundle is loading: paw prints show that the cat is on its way.

import { FullWindow, Label, Node, Sprite, WHITE } from '../engine';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { TransitionBase } from '../script/framework/ui/TransitionBase';
import { longWait } from './longWait';
import { pic } from './pictures';

const STEPS = 9;

/** One of the paw prints. They lie alternately to the left and to the right of the cat's way. */
const print = (name: string, step: number, opacity: number) =>
  new Sprite(name, pic('paw'), { x: (step - (STEPS - 1) / 2) * 64, y: step % 2 ? 20 : -20, angle: -80, opacity });

export function overlay() {
  const bar = new Node('bar');
  const white = new Node('white');
  for (let step = 0; step < STEPS; step++) {
    white.add(print('', step, 70));
    bar.add(print(`${step + 1}`, step, 255).set({ active: step === 0 }));
  }
  const black = new Sprite('black', WHITE, { color: 0x4a2a16, opacity: 130 }).with(FullWindow);
  const logo = new Label('logo', '小猫正在赶来...', { y: -100, fontSize: 40, color: 0xffffff });
  return new Node('transitionForm')
    .add(black, white, bar, logo, longWait(pic('button/honey'), 0xffffff, { y: -170 }))
    .with(FullWindow)
    .with(StopPropagation)
    .with(TransitionBase, { bar });
}
