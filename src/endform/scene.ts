// The nodes of the result screen.

import {
  Animated,
  by,
  Digits,
  type Effect,
  FullWindow,
  forever,
  inTurn,
  Label,
  Node,
  Particles,
  Sprite,
  sineInOut,
  WHITE,
} from '../engine';
import { catFigure } from '../resources/cat/figure';
import { digit, pic as ui } from '../resources/pictures';
import { button, stars } from '../resources/ui';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { endForm } from './endForm';
import { pic } from './pictures';

/** Moves slowly to the left and right. */
const DRIFTS = forever(inTurn(by(3, { x: 26 }, sineInOut), by(3, { x: -26 }, sineInOut)));

const RAIN: Effect = {
  pictures: [pic('rain')],
  rate: 34,
  life: [1, 1.4],
  area: [1800, 20],
  direction: 262,
  speed: [620, 760],
  turn: -8,
  fade: [0.5, 0.35, 0.2],
  size: [[0.6, 1], 1],
};

/** Stars that rise from the countdown. */
const SPARKS: Effect = {
  pictures: [ui('star')],
  rate: 16,
  life: [0.5, 0.7],
  area: [180, 10],
  direction: [70, 110],
  speed: [220, 300],
  spin: [-160, 160],
  fade: [0.4, 1, 0],
  size: [[0.2, 0.32], 1],
};

const ROUND = { width: 150, height: 100, y: -290 };

export function endFormPrefab() {
  const bg = new Sprite('bg', WHITE).with(FullWindow) as Sprite;
  const winBanner = new Sprite('banner', null, { y: 300 });
  const win = new Node('win').add(
    new Sprite('rays', pic('rays'), { y: -20, scale: 2.9 }).with(Animated, {
      actions: [forever(by(40, { angle: 360 }))],
    }),
    winBanner,
  );
  const failNode = new Node('failNode').add(
    new Particles('rain', RAIN, { y: 400 }),
    new Sprite('cloud', pic('cloud'), { x: -420, y: 210 }).with(Animated, { actions: [DRIFTS] }),
    new Sprite('cloud', pic('cloud'), { x: 440, y: 130, scale: 0.8 }).with(Animated, { actions: [DRIFTS] }),
    new Sprite('banner', pic('fail'), { y: 290 }),
  );
  const winMiao = catFigure('winMiao', 'win', { x: -330, y: -200 });
  const failMiao = catFigure('failMiao', 'lose', { y: -190, scale: 1.15 });

  const labTimeStar = new Digits('labTimeStar', digit, { x: 24, y: 4, scale: 0.92 }, 1);
  const timeNode = new Node('timeNode', { x: 20, y: -110 }).add(
    new Particles('sparks', SPARKS, { y: 20 }),
    new Label('before', '剩余时间', { x: -238, y: 4, fontSize: 46 }),
    new Sprite('plate', ui('clock-plate')).add(new Sprite('clock', ui('clock'), { x: -82, y: 5 }), labTimeStar),
    new Label('after', '换星星', { x: 212, y: 4, fontSize: 46 }),
  );
  const labVerdict = new Label('labVerdict', '', { y: -106, width: 660, fontSize: 54, color: 0xd9533f });
  const lifeNode = new Node('lifeNode', { y: -110 }).add(
    ...[1, 2, 3].map((number) => new Sprite(`star${number}`, ui('power'), { x: (number - 2) * 80 })),
  );
  const starNode = stars('starNode', 150, 172, { y: 80 }, 34);
  const starLevelNode = new Node('starLevelNode', { x: 190, y: 10 }).add(starNode, timeNode, lifeNode, labVerdict);

  const btnHome = button('btnHome', { face: 'honey', icon: ui('home'), ...ROUND });
  const btnNext = button('btnNext', { face: 'coral', width: 330, height: 120, x: 190, y: -284 }).add(
    new Sprite('imgNext', pic('next'), { y: 5 }),
    new Sprite('imgVideo', ui('video'), { x: -104, y: 5 }),
  );
  const btnReplay = button('btnReplay', { face: 'mint', icon: ui('replay'), ...ROUND });
  const btnShare = button('btnShare', { face: 'sky', text: '分享', ...ROUND });
  const view = new Node('view').add(
    win,
    failNode,
    winMiao,
    failMiao,
    starLevelNode,
    btnHome,
    btnNext,
    btnReplay,
    btnShare,
  );
  return new Node('endForm').with(FullWindow).with(StopPropagation).add(bg, view).with(endForm, {
    view,
    bg,
    win,
    winBanner,
    failNode,
    btnHome,
    btnNext,
    btnReplay,
    btnShare,
    winMiao,
    failMiao,
    starLevelNode,
    timeNode,
    labTimeStar,
    labVerdict,
    lifeNode,
    starNode,
  });
}
