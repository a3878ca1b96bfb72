// The nodes of the cat house's windows and of its tools.

import { Animated, by, forever, Label, type LabelProps, type Node, Sprite } from '../engine';
import { pic as ui } from '../resources/pictures';
import { button, title, titledWindow, videoButton } from '../resources/ui';
import { ButtonEx } from '../script/framework/ui/ButtonEx';
import { catAddWindow, catBlindBox, catStone } from './offers';
import { pic } from './pictures';
import { catToolsItem, catUseTools, catUseToolsEnd, useCatToolsItem } from './tools';

/** Blank placeholder for titles that change. It makes the title's ribbon wide enough for the longest one. */
const NAME = '　　　　';

const text = (name: string, words: string, y: number, props: LabelProps = {}) =>
  new Label(name, words, { y, width: 560, height: 90, fontSize: 32, wrap: true, ...props });

/** Rotating rays behind a reward. */
const halo = (y: number) =>
  new Sprite('halo', pic('halo'), { y }).with(Animated, { actions: [forever(by(24, { angle: 360 }))] });

export function catAddWindowPrefab() {
  const imgLogo = new Sprite('imgLogo', null, { y: 82 });
  const labAddMoodNum = title('labAddMoodNum', '', { x: 216, y: 34, fontSize: 66 });
  const btnVideo = videoButton('搬回家', { y: -186, width: 320, height: 100, fontSize: 40 });
  const {
    node,
    view,
    btnClose,
    title: ribbon,
  } = titledWindow(
    'catAddWindow',
    700,
    560,
    NAME,
    halo(82),
    imgLogo,
    new Sprite('heart', pic('heart'), { x: 216, y: 100, scale: 1.5 }),
    labAddMoodNum,
    text('imgDes', '看一段视频，把它送给小猫吧！\n小猫天天用，明天可能要换新的哦', -84),
    btnVideo,
  );
  const imgTitle = ribbon.child('text') as Label;
  return node.with(catAddWindow, { view, btnClose, btnVideo, imgTitle, imgLogo, labAddMoodNum });
}

export function catBlindBoxPrefab() {
  const heading = (name: string, words: string) => new Label(name, words, { fontSize: 46, color: 0xffffff, y: 8 });
  const imgLogo = new Sprite('imgLogo', null, { y: 66, scale: 1.2 });
  const labDes = text('labDes', '', -70);
  const btnVideo = videoButton('', { y: -182, width: 340, height: 100 });
  const caption = (name: string, words: string) => new Label(name, words, { x: 36, y: 4, fontSize: 40 });
  const [imgVideo1, imgVideo2] = [caption('imgVideo1', '打开礼盒'), caption('imgVideo2', '再开一个')];
  btnVideo.child('icon')!.x = -100;
  const rays = halo(66);
  const {
    node,
    view,
    btnClose,
    title: ribbon,
  } = titledWindow('catBlindBox', 660, 520, NAME, rays, imgLogo, labDes, btnVideo.add(imgVideo1, imgVideo2));
  const [title1, title2] = [heading('title1', '神秘礼盒'), heading('title2', '恭喜获得')];
  ribbon.add(title1, title2);
  const pieces = { view, btnClose, btnVideo, title1, title2, imgVideo1, imgVideo2, labDes, imgLogo, halo: rays };
  return node.with(catBlindBox, pieces);
}

export function catStonePrefab() {
  const imgLogo = new Sprite('imgLogo', null, { y: 46, width: 576, height: 320 });
  const labDes = title('labDes', '', { y: -150, fontSize: 46 });
  const arrow = (name: 'btnLeft' | 'btnRight', x: number) =>
    button(name, {
      face: 'honey',
      icon: ui(name === 'btnLeft' ? 'arrow-left' : 'arrow-right'),
      width: 84,
      height: 84,
      x,
      y: 46,
    });
  const [btnLeft, btnRight] = [arrow('btnLeft', -346), arrow('btnRight', 346)];
  const labVideoNum = new Label('labVideoNum', '', { x: 36, y: 4, fontSize: 42 });
  const btnVideo = videoButton('', { y: -222, width: 260, height: 92 });
  btnVideo.child('icon')!.x = -58;
  const btnUse = button('btnUse', { face: 'mint', text: '使用', fontSize: 42, width: 260, height: 92, y: -222 });
  const labInUse = new Label('labInUse', '小猫正住在这里', { y: -216, fontSize: 34 });
  const { node, view, btnClose } = titledWindow(
    'catStone',
    840,
    590,
    '猫屋风格',
    new Sprite('frame', ui('panel'), { mode: 'sliced', width: 620, height: 364, y: 46 }),
    imgLogo,
    labDes,
    btnLeft,
    btnRight,
    btnVideo.add(labVideoNum),
    btnUse,
    labInUse,
  );
  const pieces = { view, btnClose, btnVideo, btnLeft, btnRight, labDes, imgLogo, btnUse, labInUse, labVideoNum };
  return node.with(catStone, pieces);
}

// ---- tools

function toolWindow(name: string, ...buttons: Node[]) {
  const imgLogo = new Sprite('imgLogo', pic('texture/catTools1'), { y: 136 });
  const labDes = text('labDes', '', 8, { fontSize: 30 });
  const labAddTime = title('labAddTime', '', { y: -58, fontSize: 38 });
  const meaning = new Label('meaning', '小猫乖巧的时候，玩关卡不限时', { y: -106, fontSize: 28, color: 0xa9643a });
  const {
    node,
    view,
    btnClose,
    title: ribbon,
  } = titledWindow(name, 680, 540, NAME, imgLogo, labDes, labAddTime, meaning, ...buttons);
  return { node, pieces: { view, btnClose, labName: ribbon.child('text') as Label, labDes, imgLogo, labAddTime } };
}

const useButton = (words: string, x = 0) =>
  button('btnUse', { face: 'mint', text: words, fontSize: 40, width: 250, height: 92, x, y: -188 });

export function catUseToolsPrefab() {
  const btnUse = useButton('使用', 140);
  const btnClose1 = button('btnClose1', {
    face: 'white',
    text: '先不用',
    fontSize: 40,
    width: 250,
    height: 92,
    x: -140,
    y: -188,
  });
  const { node, pieces } = toolWindow('catUseTools', btnUse, btnClose1);
  return node.with(catUseTools, { ...pieces, btnUse, btnClose1 });
}

export function catUseToolsEndPrefab() {
  const btnUse = useButton('再用一次');
  const { node, pieces } = toolWindow('catUseToolsEnd', btnUse);
  return node.with(catUseToolsEnd, { ...pieces, btnUse });
}

/** A tool on the shelf. */
export function catToolsItemPrefab() {
  const imgSelect = new Sprite('imgSelect', ui('button/honey'), {
    mode: 'sliced',
    width: 104,
    height: 130,
    opacity: 150,
  });
  const imgLogo = new Sprite('imgLogo', pic('texture/catTools1'), { y: 18, width: 84, height: 84 });
  const labName = new Label('labName', '', { y: -44, width: 100, fontSize: 25 });
  const labNum = title('labNum', '', { x: 28, y: -12, fontSize: 32 });
  return new Sprite('catToolsItem', null, { width: 104, height: 132 })
    .add(imgSelect, imgLogo, labName, labNum)
    .with(ButtonEx)
    .with(catToolsItem, { imgSelect, imgLogo, labName, labNum });
}

/** A tool that is working, with its remaining time. */
export function useCatToolsItemPrefab() {
  const imgLogo = new Sprite('imgLogo', pic('texture/catTools1'), { x: -48, y: 2, width: 54, height: 54 });
  const labTime = new Label('labTime', '', { x: 24, y: 2, width: 92, fontSize: 34, color: 0xffffff });
  return new Sprite('useCatToolsItem', ui('toast'), { mode: 'sliced', width: 160, height: 64 })
    .add(imgLogo, labTime)
    .with(ButtonEx)
    .with(useCatToolsItem, { imgLogo, labTime });
}
