// The loading overlay that covers the screen while a bundle is being fetched.

import { FullWindow, Label, Node, Sprite, WHITE } from '../engine';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { TransitionBase } from '../script/framework/ui/TransitionBase';

export function overlay() {
  const bar = new Node('bar');
  for (let i = 1; i <= 9; i++) bar.add(new Node(`${i}`, { active: i === 1 }));
  const black = new Sprite('black', WHITE, { color: 0x7a4526, opacity: 110 }).with(FullWindow);
  return new Node('transitionForm')
    .add(black, bar, new Label('logo', '加载中', { y: -110, fontSize: 40, color: 0xffffff }))
    .with(FullWindow)
    .with(StopPropagation)
    .with(TransitionBase, { bar });
}
