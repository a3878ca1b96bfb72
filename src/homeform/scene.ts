// The home screen and the curtain, as they look.

import { Component, Digits, type Figure, FullWindow, Label, Node, Sprite } from '../engine';
import { catFigure } from '../resources/cat/figure';
import { digit, pic as ui } from '../resources/pictures';
import { button, newBadge, stuck } from '../resources/ui';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { CatTalk } from './catTalk';
import { homeForm } from './homeForm';
import { pic } from './pictures';
import { transitionForm } from './transitionForm';

/** The categories on the home screen; VIP is found through the play button. */
const CATEGORIES = [1, 2, 3, 4] as const;

export const catHouseButton = () =>
  button('btnCatHouse', { icon: pic('cat-house') }).add(newBadge({ x: 36, y: 38, scale: 0.8 }));

const hostButton = (name: string, text: string) =>
  button(name, { face: 'white', text, fontSize: 26, width: 132, height: 66 });

/** Breathes and looks about as long as it is seen. */
class Idle extends Component {
  override onEnable() {
    (this.node as Figure).play('idle', 0);
  }
}

export function homeFormPrefab() {
  const lampNode = new Sprite('lampNode', pic('lamp'), { x: -40, y: 600, anchorY: 1 - 60 / 400 }).add(
    new Sprite('glow', pic('glow'), { y: -300, anchorY: 1, zIndex: -1 }),
  );
  const imgCatDialog = new Sprite('imgCatDialog', null, { x: -60, y: 36, anchorX: 0, anchorY: 0 });
  const btnPlayGame = button('btnPlayGame', { icon: pic('play'), x: 360, y: -34 });
  const btnLevel = new Node('btnLevel', { y: -300 }).add(
    ...CATEGORIES.map((type, i) => button(`${type}`, { icon: pic(`category/${type}`), x: (i - 1.5) * 226 })),
  );

  const labPower = new Label('labPower', '', { x: 2, y: 3, fontSize: 36, width: 96, height: 50 });
  const btnAddPowerOne = button('btnAddPowerOne', { icon: ui('plus'), x: 82, y: 3 });
  const btnAddPower = button('btnAddPower', { icon: ui('power-plate') }).add(
    new Sprite('heart', ui('power'), { x: -78, y: 4 }),
    labPower,
    btnAddPowerOne,
  );
  const powerCountdownNode = new Sprite('powerCountdownNode', ui('countdown-plate')).add(
    new Digits('labPowerCountdown', digit, { scale: 0.6, y: 1 }),
  );

  const btnMusic = button('btnMusic', { icon: pic('texture/ui/开') }) as Sprite;
  const btnSetting = button('btnSetting', { face: 'honey', icon: ui('settings'), width: 90, height: 86 });
  const btnCatHouse = catHouseButton();
  const btnFocus = hostButton('btnFocus', '关注');
  const btnCollection = hostButton('btnCollection', '收藏');
  const btnSubscribe = hostButton('btnSubscribe', '订阅');
  const btnAddDesk = hostButton('btnAddDesk', '加桌面');
  const btnOpenAllLevel = hostButton('btnOpenAllLevel', '全部解锁');

  const view = new Node('view').add(
    new Sprite('room', pic('room')),
    lampNode,
    new Sprite('logo', pic('logo'), { x: 360, y: 150 }),
    catFigure('cat', 'home', { x: -170, y: -246 }).with(Idle),
    imgCatDialog,
    btnPlayGame,
    btnLevel,
  );
  return new Node('homeForm')
    .with(FullWindow)
    .add(
      view,
      stuck(btnAddPower, { left: 26, top: 20 }),
      stuck(powerCountdownNode, { left: 76, top: 104 }),
      stuck(btnSetting, { right: 26, top: 20 }),
      stuck(btnMusic, { right: 132, top: 20 }),
      stuck(btnCatHouse, { right: 234, top: 18 }),
      stuck(btnFocus, { right: 20, top: 130 }),
      stuck(btnCollection, { right: 20, top: 204 }),
      stuck(btnSubscribe, { right: 20, top: 278 }),
      stuck(btnAddDesk, { right: 20, top: 352 }),
      stuck(btnOpenAllLevel, { left: 20, top: 160 }),
    )
    .with(CatTalk, { imgCatDialog, btnCatHouse })
    .with(homeForm, {
      view,
      labPower,
      powerCountdownNode,
      btnAddPower,
      btnAddPowerOne,
      lampNode,
      btnPlayGame,
      btnLevel,
      btnMusic,
      btnSetting,
      btnFocus,
      btnCollection,
      btnSubscribe,
      btnAddDesk,
      btnOpenAllLevel,
    });
}

const STRIPS = 6;

export function transitionFormPrefab() {
  const panel = pic('curtain/panel');
  const animNode1 = new Sprite('animNode1', panel, { anchorY: 0.1 });
  const animNode2 = new Node('animNode2');
  const width = panel.width / STRIPS;
  for (let i = 0; i < STRIPS; i++) {
    const x = (i + 0.5) * width - panel.width / 2;
    animNode2.add(new Sprite(`${i + 1}`, pic('curtain/strip'), { x, width: width + 2, height: 760 }));
  }
  return new Node('transitionForm')
    .add(animNode1, animNode2)
    .with(FullWindow)
    .with(StopPropagation)
    .with(transitionForm, { animNode1, animNode2 });
}
