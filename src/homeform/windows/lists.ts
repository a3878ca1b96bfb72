// The nodes of the category picker and the level lists.

import {
  Component,
  DESIGN,
  type Effect,
  FullWindow,
  forever,
  inTurn,
  Label,
  Layout,
  Mask,
  Node,
  type NodeProps,
  Particles,
  run,
  Scroll,
  Sprite,
  set,
  stop,
  to,
  WHITE,
  wait,
} from '../../engine';
import { catFigure, Idle } from '../../resources/cat/figure';
import { pic as ui } from '../../resources/pictures';
import { titleRoom } from '../../resources/scenes/title';
import { button, closeButton, newBadge, stars, stuck, title } from '../../resources/ui';
import { ButtonEx } from '../../script/framework/ui/ButtonEx';
import { FitAcross } from '../../script/framework/ui/FitAcross';
import { Spoken } from '../../script/framework/ui/Spoken';
import { StopPropagation } from '../../script/framework/ui/StopPropagation';
import { CatTalk } from '../catTalk';
import { rooms, windowPic } from '../pictures';
import { catHouseButton } from '../scene';
import { levelSelectItem, levelSelectItemShow, levelWindow } from './levelWindow';
import { modelItem, modelWindow } from './modelWindow';

/** A full-screen list: its background, a close button, the button of the cat house, and the cat with its remarks. */
function wholeScreen(name: string, heading: string, ...children: Node[]) {
  const btnClose = closeButton();
  const btnCatHouse = catHouseButton();
  const imgCatDialog = new Sprite('imgCatDialog', null, {
    width: 264,
    height: 144,
    anchorX: 0,
    anchorY: 0,
    scale: 0.85,
  }).with(Spoken);
  const bg = new Sprite('bg', titleRoom, { mode: 'mirrored' });
  const node = new Node(name)
    .with(FullWindow)
    .with(StopPropagation)
    .add(
      new Sprite('ground', WHITE, { color: 0xffedd2 }).with(FullWindow),
      bg,
      new Sprite('veil', WHITE, { color: 0xfff6e6, opacity: 90 }).with(FullWindow),
      ...children,
      title('title', heading, { y: 300, fontSize: 62 }),
      stuck(btnClose, { left: 28, top: 24 }),
      stuck(btnCatHouse, { right: 28, top: 20 }),
      stuck(catFigure('cat', 'home', { scale: 0.66 }).with(Idle), { left: 24, bottom: -92 }),
      stuck(imgCatDialog, { left: 190, bottom: 28 }),
    );
  return {
    node: node.with(CatTalk, { imgCatDialog, btnCatHouse }),
    btnClose,
    bg,
    heading: node.child('title') as Label,
  };
}

// ---- categories

const GLITTER: Effect = {
  pictures: [windowPic('glitter')],
  rate: 14,
  life: [0.7, 1.3],
  area: [220, 290],
  size: [[0.6, 1.2], 0.3],
  fade: [0, 1, 0],
  spin: [-60, 60],
  tints: [0xffb81a, 0xffe05a, 0xffffff, 0xff8fa0],
};

export function modelWindowPrefab() {
  const levelLayout = new Node('levelLayout', { height: 330 }).with(Layout, {
    spacing: 44,
    fit: 'parent',
  });
  const scroll = new Mask('scroll', { width: DESIGN.width, height: 330, masking: false })
    .add(levelLayout)
    .with(Scroll, { content: levelLayout, direction: 'across' });
  const line = new Node('line', { width: DESIGN.width })
    .with(FitAcross)
    .add(new Sprite('rope', windowPic('rope'), { y: 164 }), scroll);
  const { node, btnClose } = wholeScreen('modelWindow', '今天玩哪一种？', line);
  return node.with(modelWindow, { btnClose, levelLayout });
}

export function modelItemPrefab() {
  const imgLogo = new Sprite('imgLogo', null, { y: 30 });
  const imgName = new Sprite('imgName', null, { y: -102 });
  const newNode = newBadge({ x: 84, y: 128 });
  const animNode = new Particles('animNode', GLITTER);
  const card = new Sprite('card', windowPic('card'), { y: -14, anchorY: 1 });
  const middle = new Node('middle', { y: -140 }).add(imgLogo, imgName, newNode, animNode);
  const jiaziNode = new Node('jiaziNode', { y: 150 }).add(card.add(middle), new Sprite('clip', windowPic('clip')));
  return new Node('modelItem', { width: 214, height: 330 })
    .add(jiaziNode)
    .with(ButtonEx)
    .with(modelItem, { imgLogo, imgName, newNode, jiaziNode, card, animNode });
}

// ---- levels

export function levelWindowPrefab() {
  const levelLayout = new Node('levelLayout', { height: 300 }).with(Layout, {
    spacing: 26,
    padding: 48,
    fit: 'parent',
  });
  const selectLayout = new Node('selectLayout').with(Layout, { spacing: 25, fit: true });
  const scrollBar = new Node('scrollBar', { y: -192 }).add(selectLayout).with(FitAcross, { margin: 40 });
  const scroll = stuck(new Mask('scroll', { y: 18, height: 330, masking: false }), { left: 0, right: 0 })
    .add(levelLayout, scrollBar)
    .with(Scroll, { content: levelLayout, direction: 'across' });
  const { node, btnClose, bg, heading } = wholeScreen('levelWindow', '', scroll);
  return node.with(levelWindow, { bg, heading, bgSpri: rooms, btnClose, scroll, levelLayout, selectLayout });
}

export function levelSelectItemPrefab() {
  const imgIcon = new Sprite('imgIcon', null, { y: 54, width: 188, height: 144 });
  const imgName = new Label('imgName', '', { y: -50, width: 196, height: 44, fontSize: 32 });
  const starNode = stars('starNode', 50, 54, { y: -98, width: 180, height: 64 });
  const lockVideoNode = new Sprite('lockVideoNode', ui('lock'), { x: 82, y: 116, scale: 0.72 });
  const imgVideo = new Sprite('imgVideo', ui('video-badge'), { x: 64, y: 2, scale: 1.15 });
  const waitNode = comingPaws('waitNode', { y: 54 });
  return button('levelSelectItem', { icon: windowPic('slot') })
    .add(imgIcon, imgName, starNode, lockVideoNode, imgVideo, waitNode)
    .with(levelSelectItem, { imgIcon, imgName, imgVideo, lockVideoNode, starNode, waitNode });
}

/** Lights up the children one after the other, in a loop. */
class Treading extends Component {
  override onEnable() {
    this.node.children.forEach((paw, i) => {
      run(
        paw,
        set({ opacity: 50 }),
        wait(0.25 * i),
        forever(inTurn(to(0.2, { opacity: 255 }), to(0.8, { opacity: 50 }))),
      );
    });
  }

  override onDisable() {
    for (const paw of this.node.children) stop(paw);
  }
}

const comingPaws = (name: string, props: NodeProps) =>
  new Sprite(name, ui('toast'), { mode: 'sliced', width: 184, height: 84, ...props })
    .add(
      ...[0, 1, 2, 3].map(
        (i) => new Sprite('paw', ui('paw'), { x: i * 38 - 57, y: i % 2 ? 12 : -12, scale: 0.55, angle: -90 }),
      ),
    )
    .with(Treading);

export const levelSelectItemShowPrefab = () =>
  new Sprite('levelSelectItemShow', windowPic('mark'))
    .add(new Sprite('select', windowPic('mark-lit')))
    .with(levelSelectItemShow);
