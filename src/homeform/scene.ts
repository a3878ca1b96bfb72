// The nodes of the home screen, and of the curtain that covers the change from one screen to another.

import { DESIGN, Digits, type Effect, FullWindow, Label, Layout, Node, Particles, Sprite, WHITE } from '../engine';
import { catLook, Idle } from '../resources/cat/figure';
import { digit, pic as ui } from '../resources/pictures';
import { titleCat, titleLogo, titleRoom } from '../resources/scenes/title';
import { button, newBadge, stuck } from '../resources/ui';
import { ButtonEx } from '../script/framework/ui/ButtonEx';
import { FitAcross } from '../script/framework/ui/FitAcross';
import { Spoken } from '../script/framework/ui/Spoken';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { CatTalk } from './catTalk';
import { homeForm } from './homeForm';
import { Petting } from './petting';
import { curtainPic, pic } from './pictures';
import { transitionForm } from './transitionForm';

/** The categories that have a button on the home screen. The play button leads to all categories, including VIP. */
const CATEGORIES = [1, 2, 3, 4] as const;

export const catHouseButton = () =>
  button('btnCatHouse', { icon: pic('cat-house') }).add(newBadge({ x: 34, y: 36, scale: 0.8 }));

const hostButton = (name: string, text: string) =>
  button(name, { face: 'white', text, fontSize: 28, width: 138, height: 70 });

function lamp() {
  const cord = new Sprite('cord', WHITE, { color: 0xa9643a, width: 6, height: 400, anchorY: 0, y: -4 });
  return new Sprite('lampNode', pic('lamp'), { x: -240, y: 600, anchorY: 1 }).add(cord);
}

const HEARTS: Effect = {
  pictures: [ui('power')],
  rate: 5,
  life: [0.9, 1.4],
  area: [70, 20],
  direction: [70, 110],
  speed: [80, 150],
  size: [[0.4, 0.8], 0.9],
  fade: [1, 1, 0],
  turn: [-16, 16],
};

function cat() {
  const hearts = new Particles('hearts', HEARTS, { zIndex: 9 });
  return titleCat().add(hearts).with(Idle).with(Petting, { hearts });
}

/** The room of the loading screen, with furniture. */
const furnishedRoom = () => [
  new Sprite('room', titleRoom, { mode: 'mirrored' }),
  new Sprite('lounge', pic('lounge'), { x: -600, y: -20 }),
  new Sprite('fish', pic('fish'), { x: 20, y: 268 }),
  new Sprite('yarn', pic('yarn'), { x: 90, y: -180 }),
  new Sprite('corner', pic('corner'), { x: 745, y: -150 }),
];

/** The play button grows and shrinks slightly to attract taps. */
function playButton() {
  const node = button('btnPlayGame', { icon: pic('play'), x: 370, y: -34 });
  Object.assign(node.getComponent(ButtonEx)!, { autoScale: true, scaleMin: 0.96, scaleMax: 1.04 });
  return node;
}

export function homeFormPrefab() {
  const lampNode = lamp();
  const imgCatDialog = new Sprite('imgCatDialog', null, { x: -118, y: 56, anchorX: 0, anchorY: 0 }).with(Spoken);
  const btnPlayGame = playButton();
  const btnLevel = new Node('btnLevel', { width: CATEGORIES.length * 232, height: 104 })
    .with(FitAcross)
    .add(
      ...CATEGORIES.map((type, i) =>
        button(
          `${type}`,
          { icon: pic(`category/${type}`), x: (i - 1.5) * 232 },
          newBadge({ x: 80, y: 40, scale: 0.8 }),
        ),
      ),
    );

  const labPower = new Digits('labPower', digit, { x: 2, y: 3 });
  const btnAddPowerOne = button('btnAddPowerOne', { icon: ui('plus'), x: 96, y: 4 });
  const endlessPower = new Sprite('endlessPower', ui('endless'), { y: 4 });
  const btnAddPower = button('btnAddPower', { icon: ui('power-plate') }).add(
    new Sprite('heart', ui('power'), { x: -92, y: 4 }),
    labPower,
    endlessPower,
    btnAddPowerOne,
  );
  const powerCountdownNode = new Sprite('powerCountdownNode', ui('countdown-plate')).add(
    new Digits('labPowerCountdown', digit, { scale: 0.62, y: 3 }),
  );
  const endlessNode = new Sprite('endlessNode', ui('countdown-plate')).add(
    new Label('text', '今天不限', { fontSize: 25, y: 2 }),
  );

  const btnMusic = button('btnMusic', { icon: pic('texture/ui/开') }) as Sprite;
  const btnSetting = button('btnSetting', { face: 'honey', icon: ui('settings'), width: 90, height: 86 });
  const btnCatHouse = catHouseButton();
  const btnFocus = hostButton('btnFocus', '关注');
  const btnCollection = hostButton('btnCollection', '收藏');
  const btnSubscribe = hostButton('btnSubscribe', '订阅');
  const btnAddDesk = hostButton('btnAddDesk', '加桌面');
  const btnOpenAllLevel = hostButton('btnOpenAllLevel', '全部解锁');
  const hostButtons = new Node('hostButtons', { width: 138, height: 400 })
    .with(Layout, { type: 'column', spacing: 8, from: 'start' })
    .add(btnOpenAllLevel, btnFocus, btnCollection, btnSubscribe, btnAddDesk);

  const view = new Node('view', { width: DESIGN.width })
    .with(FitAcross)
    .add(...furnishedRoom(), lampNode, titleLogo(), cat(), imgCatDialog, btnPlayGame);
  return new Node('homeForm')
    .with(FullWindow)
    .add(
      view,
      stuck(btnLevel, { bottom: 18 }),
      stuck(btnAddPower, { left: 26, top: 20 }),
      stuck(powerCountdownNode, { left: 88, top: 102 }),
      stuck(endlessNode, { left: 88, top: 102 }),
      stuck(btnSetting, { right: 26, top: 20 }),
      stuck(btnMusic, { right: 132, top: 20 }),
      stuck(btnCatHouse, { right: 234, top: 18 }),
      stuck(hostButtons, { left: 20, top: 156 }),
    )
    .with(CatTalk, { imgCatDialog, btnCatHouse })
    .with(homeForm, {
      view,
      labPower,
      endlessPower,
      powerCountdownNode,
      endlessNode,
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
  const panel = curtainPic('panel');
  const hem = new Sprite('hem', curtainPic('hem'), { anchorY: 1, y: 6, zIndex: -1, mode: 'wide' });
  const animNode1 = new Sprite('animNode1', panel, { anchorY: 0, mode: 'wide' });
  animNode1.add(hem, catLook('cat', 'cheeky', { y: DESIGN.height / 2 }));
  const animNode2 = new Node('animNode2');
  const width = panel.width / STRIPS;
  for (let i = 0; i < STRIPS; i++) {
    const x = (i + 0.5) * width - panel.width / 2;
    animNode2.add(new Sprite(`${i + 1}`, curtainPic('strip'), { x, y: DESIGN.height / 2, anchorY: 1 }));
  }
  return new Node('transitionForm')
    .add(animNode1, animNode2)
    .with(FullWindow)
    .with(StopPropagation)
    .with(transitionForm, { animNode1, animNode2, hem });
}
