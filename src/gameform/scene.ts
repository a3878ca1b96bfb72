// The game screen, as it looks.

import { Digits, FullWindow, Node, Sprite } from '../engine';
import { catFigure, catLook, tailPicture } from '../resources/cat/figure';
import { digit, pic as ui } from '../resources/pictures';
import { button, stuck, videoBadge } from '../resources/ui';
import { pic } from './pictures';
import { gameForm } from './script/gameForm';

const SQUARE = { width: 92, height: 88 };

export function gameFormPrefab() {
  const paid = () => videoBadge('video', { x: 36, y: -38 });
  const btnHome = button('btnHome', { face: 'honey', icon: ui('home'), ...SQUARE });
  const btnTips = button('btnTips', { face: 'mint', icon: ui('tips'), ...SQUARE }, paid());
  const btnNext = button('btnNext', { face: 'coral', icon: ui('next'), ...SQUARE }, paid());
  const btnNode = new Node('btnNode')
    .with(FullWindow)
    .add(
      stuck(btnHome, { left: 28, top: 22 }),
      stuck(btnTips, { right: 28, top: 22 }),
      stuck(btnNext, { right: 28, top: 130 }),
    );

  const labCountdown = new Digits('labCountdown', digit, { x: 22, y: 4, scale: 0.92 }, 1);
  const btnAddCountdownTime = new Sprite('btnAddCountdownTime', ui('clock-plate')).add(
    new Sprite('clock', ui('clock'), { x: -82, y: 5 }),
    labCountdown,
    new Sprite('plus', ui('plus'), { x: 108, y: -22 }),
  );

  const miaoAnim = catFigure('miaoAnim', 'meow', { x: 330, y: 375, scaleY: -1 });
  const emoNode = new Node('emoNode', { y: 40 }).add(
    catLook('高兴', 'happy'),
    catLook('生气', 'angry'),
    new Sprite('imgErro', pic('emo/cross'), { x: 150, y: 110 }),
  );
  const tailNode = new Sprite('tailNode', tailPicture(), { y: -425, anchorY: 0 });
  return new Node('gameForm')
    .add(new Node('level'), btnNode, stuck(btnAddCountdownTime, { top: 10 }), miaoAnim, emoNode, tailNode)
    .with(FullWindow)
    .with(gameForm, {
      btnHome,
      btnTips,
      btnNext,
      tailNode,
      btnNode,
      miaoAnim,
      labCountdown,
      btnAddCountdownTime,
      emoNode,
    });
}
