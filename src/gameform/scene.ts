// The scene of the game screen.

import { Digits, FullWindow, Node, Sprite } from '../engine';
import { catFigure, catLook, tailPicture } from '../resources/cat/figure';
import { digit, pic as ui } from '../resources/pictures';
import { button, stars, stuck, videoBadge } from '../resources/ui';
import { ButtonEx } from '../script/framework/ui/ButtonEx';
import { pic } from './pictures';
import { gameForm } from './script/gameForm';
import { StarsLeft } from './script/starsLeft';

const SQUARE = { width: 92, height: 88 };

export function gameFormPrefab() {
  const btnHome = button('btnHome', { face: 'honey', icon: ui('home'), ...SQUARE });
  const paid = (x: number) => videoBadge('video', { x, y: -38 });
  const btnTips = button('btnTips', { face: 'mint', icon: ui('tips'), ...SQUARE }, paid(36));
  const btnNext = button('btnNext', { face: 'coral', icon: ui('next'), ...SQUARE }, paid(-28));
  // All levels leave room for a button of this size beside the hint button, but not for a larger one.
  const beside = new Node('beside', { ...SQUARE, scale: 0.78 }).add(btnNext);
  const btnNode = new Node('btnNode')
    .with(FullWindow)
    .add(
      stuck(btnHome, { left: 28, top: 22 }),
      stuck(btnTips, { right: 28, top: 22 }),
      stuck(beside, { right: 126, top: 22 }),
    );

  const labCountdown = new Digits('labCountdown', digit, { x: 10, y: 4, scale: 0.92 }, 1);
  const btnAddCountdownTime = new Sprite('btnAddCountdownTime', ui('clock-plate'))
    .add(
      new Sprite('clock', ui('clock'), { x: -94, y: 5 }),
      labCountdown,
      new Sprite('plus', ui('plus'), { x: 128, y: 12 }),
      videoBadge('video', { x: 128, y: -34 }),
    )
    .with(ButtonEx);

  const starNode = stars('starNode', 54, 62, { x: 34, y: 5 });
  const starsLeft = new Sprite('starsLeft', ui('clock-plate'))
    .add(new Sprite('clock', ui('clock'), { x: -94, y: 5 }), starNode)
    .with(StarsLeft, { starNode });

  const miaoAnim = catFigure('miaoAnim', 'meow', { scaleY: -1 });
  // The happy cat appears beside the home button, where players do not work. The angry cat follows the finger.
  const emoNode = new Node('emoNode').add(
    catLook('高兴', 'happy', { scale: 0.46 }),
    catLook('生气', 'angry', { scale: 0.46 }),
    new Sprite('imgErro', pic('emo/cross'), { x: 68, y: 48, scale: 0.6 }),
  );
  const tailNode = new Sprite('tailNode', tailPicture(), { y: -425, anchorY: 0 });
  return new Node('gameForm')
    .add(
      new Node('level'),
      btnNode,
      stuck(btnAddCountdownTime, { top: 10 }),
      stuck(starsLeft, { top: 10 }),
      miaoAnim,
      stuck(emoNode, { left: 216, top: 92 }),
      tailNode,
    )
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
      starsLeft,
      emoNode,
    });
}
