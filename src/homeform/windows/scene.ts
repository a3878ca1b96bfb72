// The windows of the home screen, as they look.

import { FullWindow, Label, Layout, Mask, Node, Scroll, Slider, Sprite, WHITE } from '../../engine';
import { pic as ui } from '../../resources/pictures';
import { button, closeButton, newBadge, stars, stuck, titledWindow, videoButton } from '../../resources/ui';
import { StopPropagation } from '../../script/framework/ui/StopPropagation';
import { CatTalk } from '../catTalk';
import { pic, windowPic } from '../pictures';
import { catHouseButton } from '../scene';
import { levelSelectItem, levelSelectItemShow, levelWindow } from './levelWindow';
import { modelItem, modelWindow } from './modelWindow';
import { musicSetting } from './musicSetting';
import { openLockAllLevelWindow, powerWindow, videoLockLevelWindow } from './offers';
import { addDeskWindow, tips } from './small';
import { starWindow } from './starWindow';

const text = (name: string, words: string, y: number, width = 540) =>
  new Label(name, words, { y, width, height: 90, fontSize: 34, wrap: true });

// ---- categories and levels

/** A list over the whole window: its background, a way back, and the cat, who has something to say. */
function wholeScreen(name: string, heading: string, ...children: Node[]) {
  const btnClose = closeButton();
  const btnCatHouse = catHouseButton();
  const imgCatDialog = new Sprite('imgCatDialog', null, { anchorX: 0.3, anchorY: 0, scale: 0.8 });
  const bg = new Sprite('bg', pic('room'), { width: 1800, height: 1000 });
  const node = new Node(name)
    .with(FullWindow)
    .with(StopPropagation)
    .add(
      bg,
      new Sprite('veil', WHITE, { color: 0xfff1da, opacity: 120 }).with(FullWindow),
      ...children,
      new Label('title', heading, { y: 300, fontSize: 64, color: 0xff6b5c, outline: 0xffffff, outlineWidth: 14 }),
      stuck(btnClose, { left: 28, top: 24 }),
      stuck(btnCatHouse, { right: 28, top: 20 }),
      stuck(imgCatDialog, { right: 150, top: 190 }),
    );
  return { node: node.with(CatTalk, { imgCatDialog, btnCatHouse }), btnClose, bg };
}

/** A list that scrolls sideways, as wide as the window. */
function row(name: string, y: number, height: number, spacing: number) {
  const layout = new Node(name, { height }).with(Layout, { spacing, fit: true, padding: 40 });
  const scroll = new Mask('scroll', { y, height: height + 60, masking: false }).add(layout);
  return {
    layout,
    scroll: stuck(scroll, { left: 0, right: 0 }).with(Scroll, { content: layout, direction: 'across' }),
  };
}

export function modelWindowPrefab() {
  const { layout, scroll } = row('levelLayout', -30, 330, 34);
  const rope = new Sprite('rope', WHITE, { color: 0xa9592c, height: 6, y: 148 }).with(FullWindow);
  const { node, btnClose } = wholeScreen('modelWindow', '选个喜欢的吧', scroll);
  rope.destroy();
  return node.with(modelWindow, { btnClose, levelLayout: layout });
}

export function modelItemPrefab() {
  const imgLogo = new Sprite('imgLogo', null, { y: 26 });
  const imgName = new Sprite('imgName', null, { y: -110 });
  const newNode = newBadge({ x: 96, y: 136 });
  const animNode = new Sprite('animNode', ui('star'), { x: -100, y: 130, scale: 0.6 });
  const card = new Sprite('card', windowPic('card'), { y: -150 }).add(imgLogo, imgName, newNode, animNode);
  const jiaziNode = new Node('jiaziNode', { y: 140 }).add(card, new Sprite('clip', windowPic('clip')));
  return new Node('modelItem', { width: 232, height: 320 })
    .add(jiaziNode)
    .with(modelItem, { imgLogo, imgName, newNode, jiaziNode, animNode });
}

export function levelWindowPrefab() {
  const { layout, scroll } = row('levelLayout', 0, 230, 30);
  const selectLayout = new Node('selectLayout', { y: -210, height: 20 }).with(Layout, { spacing: 25, fit: true });
  scroll.add(new Node('scrollBar', { height: 14 }));
  const { node, btnClose, bg } = wholeScreen('levelWindow', '挑一关', scroll, selectLayout);
  return node.with(levelWindow, { bg, btnClose, scroll, levelLayout: layout, selectLayout, bgSpri: [] });
}

export function levelSelectItemPrefab() {
  const imgIcon = new Sprite('imgIcon', null, { y: 22, width: 140, height: 104 });
  const imgName = new Label('imgName', '', { y: -56, width: 156, height: 40, fontSize: 28 });
  const starNode = stars('starNode', 40, 44, { y: -86, width: 150, height: 50 }, 0);
  const imgVideo = new Sprite('imgVideo', ui('video-badge'), { y: -84 });
  const lockVideoNode = new Sprite('lockVideoNode', ui('lock'), { y: 26 });
  const emptyNode = new Node('emptyNode').add(
    new Sprite('paw', ui('paw'), { y: 20, color: 0xe5a365, scale: 1.3 }),
    new Label('soon', '敬请期待', { y: -56, fontSize: 28 }),
  );
  return button('levelSelectItem', { icon: windowPic('slot') })
    .add(imgIcon, imgName, starNode, lockVideoNode, imgVideo, emptyNode)
    .with(levelSelectItem, { imgIcon, imgName, imgVideo, lockVideoNode, starNode, emptyNode });
}

export const levelSelectItemShowPrefab = () =>
  new Sprite('levelSelectItemShow', windowPic('mark'))
    .add(new Sprite('select', windowPic('mark-lit')))
    .with(levelSelectItemShow);

export function starWindowPrefab() {
  const [labTime1, labTime2, labTime3] = [1, 2, 3].map(
    (number) =>
      new Label(`labTime${number}`, '', {
        x: (number - 2) * 190,
        y: -70,
        width: 180,
        height: 80,
        fontSize: 28,
        wrap: true,
      }),
  ) as [Label, Label, Label];
  const starNode = stars('starNode', 100, 190, { y: 30 }, 0);
  const liveNode = text('liveNode', '剩下的爱心越多，星星就越多', -70);
  const { node, view, btnClose } = titledWindow(
    'starWindow',
    680,
    360,
    '怎样得星星',
    starNode,
    labTime1,
    labTime2,
    labTime3,
    liveNode,
  );
  return node.with(starWindow, { view, btnClose, labTime1, labTime2, labTime3, starNode, liveNode });
}

// ---- offers

export function powerWindowPrefab() {
  const heading = (name: string, words: string) => new Label(name, words, { fontSize: 46, color: 0xffffff, y: 8 });
  const labNum = new Label('labNum', '', { x: 70, y: 48, fontSize: 60 });
  const btnVideo = videoButton('看视频领取', { y: -122, width: 330 }).add(
    new Label('labVideoNum', '', { y: -66, fontSize: 28 }),
  );
  const heart = (name: string, picture: 'power' | 'star') =>
    new Sprite(name, ui(picture), { x: -50, y: 50, scale: 1.5 });
  const { node, view, btnClose, title } = titledWindow(
    'powerWindow',
    640,
    430,
    '　　　　　',
    heart('power1', 'power'),
    heart('power2', 'power'),
    text('des1', '看一段视频，马上多 1 点体力', -30),
    text('des2', '今天看完 3 段视频，体力一整天用不完！', -30),
    labNum,
    btnVideo,
  );
  title.add(heading('power1', '补充体力'), heading('power2', '无限体力'));
  return node.with(powerWindow, { view, btnClose, btnVideo, title, labNum });
}

export function openLockAllLevelWindowPrefab() {
  const labVideoNum = new Label('labVideoNum', '', { y: -176, fontSize: 28 });
  const btnVideo = videoButton('看视频解锁', { y: -112, width: 330 });
  const { node, view, btnClose } = titledWindow(
    'openLockAllLevelWindow',
    640,
    430,
    '全部解锁',
    new Sprite('lock', ui('lock'), { y: 62, scale: 1.3 }),
    text('des', '今天看完 3 段视频，所有关卡随便玩！', -30),
    btnVideo,
    labVideoNum,
  );
  return node.with(openLockAllLevelWindow, { view, btnClose, btnVideo, labVideoNum });
}

export function videoLockLevelWindowPrefab() {
  const btnVideo = videoButton('看视频解锁', { y: -118, width: 330 });
  const { node, view, btnClose } = titledWindow(
    'videoLockLevelWindow',
    640,
    410,
    '解锁关卡',
    new Sprite('lock', ui('lock'), { y: 62, scale: 1.3 }),
    text('des', '看一段视频，这一关永远为你打开', -30),
    btnVideo,
  );
  return node.with(videoLockLevelWindow, { view, btnClose, btnVideo });
}

// ---- settings and small pieces

function slider(name: string, picture: 'note' | 'speaker', y: number) {
  const handle = new Sprite('handle', windowPic('slide-knob'));
  const bar = new Sprite(name, windowPic('slide-bar'), { mode: 'sliced', width: 288, height: 26, x: 34, y });
  const mask = new Sprite('mask', windowPic('slide-full'), {
    mode: 'sliced',
    width: 288,
    height: 26,
    anchorX: 0,
    x: -144,
  });
  // A finger needs more room than the bar is high.
  bar.hitTest = (point) => Math.abs(point.x) < 180 && Math.abs(point.y) < 40;
  return bar.add(mask, handle, new Sprite('icon', windowPic(picture), { x: -202 })).with(Slider, { handle });
}

export function musicSettingPrefab() {
  const musicSlide = slider('musicSlide', 'note', 48);
  const soundSlide = slider('soundSlide', 'speaker', -44);
  const labID = new Label('labID', '', { y: -124, fontSize: 26 });
  const { node, view, btnClose } = titledWindow('musicSetting', 600, 360, '声音设置', musicSlide, soundSlide, labID);
  return node.with(musicSetting, { view, btnClose, musicSlide, soundSlide, labID });
}

export function addDeskWindowPrefab() {
  const btnAdd = button('btnAdd', { face: 'honey', text: '添加到桌面', width: 300, height: 92, y: -110 });
  const { node, view, btnClose } = titledWindow(
    'addDeskWindow',
    600,
    360,
    '常来看我',
    text('des', '把小猫放到桌面上，想玩就能马上玩', 20),
    btnAdd,
  );
  return node.with(addDeskWindow, { view, btnClose, btnAdd });
}

export function tipsPrefab() {
  const lab = new Label('lab', '', { y: 12, width: 230, height: 60, fontSize: 28 });
  return new Node('tips')
    .add(new Sprite('img', ui('bubble'), { mode: 'sliced', width: 260, height: 96 }), lab)
    .with(tips, { lab });
}
