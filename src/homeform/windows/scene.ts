// The nodes of the small windows of the home screen.

import { Animated, by, forever, Label, type LabelProps, Node, Slider, Sprite } from '../../engine';
import { pic as ui } from '../../resources/pictures';
import { button, shade, stars, title, titledWindow, videoButton } from '../../resources/ui';
import { Spoken } from '../../script/framework/ui/Spoken';
import { windowPic } from '../pictures';
import { musicSetting } from './musicSetting';
import { openLockAllLevelWindow, powerWindow, videoLockLevelWindow } from './offers';
import { PrizeWindow } from './prize';
import { addDeskWindow, Tips } from './small';
import { starWindow } from './starWindow';

const text = (name: string, words: string, y: number, props: LabelProps = {}) =>
  new Label(name, words, { y, width: 580, height: 60, fontSize: 36, ...props });

export function starWindowPrefab() {
  const times = [1, 2, 3].map(
    (number) => new Label(`labTime${number}`, '', { x: (number - 2) * 216, y: -80, width: 206, fontSize: 31 }),
  ) as [Label, Label, Label];
  const [labTime1, labTime2, labTime3] = times;
  const starNode = stars('starNode', 124, 216, { y: 46 });
  const liveNode = text('liveNode', '', -84);
  const { node, view, btnClose } = titledWindow('starWindow', 760, 400, '怎样得星星', starNode, ...times, liveNode);
  return node.with(starWindow, { view, btnClose, labTime1, labTime2, labTime3, starNode, liveNode });
}

// ---- offers

const OFFER = { width: 680, height: 510 };
/** A line below the video button that names another way to get the reward. */
const otherwise = (name: string, y: number) => text(name, '', y, { fontSize: 30, color: 0xa9643a });
const count = (props: LabelProps) => new Label('labVideoNum', '', { fontSize: 32, ...props });
const watchButton = (words: string) => videoButton(words, { y: -112, width: 370, height: 104, fontSize: 40 });

export function powerWindowPrefab() {
  const heading = (name: string, words: string) => new Label(name, words, { fontSize: 46, color: 0xffffff, y: 8 });
  const labNum = title('labNum', '', { x: 84, y: 144, fontSize: 76 });
  const btnVideo = watchButton('看视频领取').add(count({ x: 236 }));
  const btnOne = button('btnOne', {
    face: 'white',
    text: '看一段，领 1 点体力',
    fontSize: 30,
    width: 350,
    height: 74,
    y: -180,
  });
  const labLeft = text('des2', '', 12, { fontSize: 32 });
  const labWhy = text('labWhy', '体力用完了', 60, { color: 0xff6b5c });
  const {
    node,
    view,
    btnClose,
    title: ribbon,
  } = titledWindow(
    'powerWindow',
    OFFER.width,
    OFFER.height + 10,
    '　　　　　',
    new Sprite('power1', windowPic('offer/power'), { x: -96, y: 144 }),
    new Sprite('power2', windowPic('offer/endless'), { y: 144 }),
    labWhy,
    text('des1', '看一段视频，马上多 1 点体力', 12, { fontSize: 32 }),
    labLeft,
    labNum,
    btnVideo,
    btnOne,
  );
  ribbon.add(heading('power1', '补充体力'), heading('power2', '无限体力'));
  return node.with(powerWindow, { view, btnClose, btnVideo, btnOne, title: ribbon, labNum, labWhy, labLeft });
}

export function openLockAllLevelWindowPrefab() {
  const labVideoNum = count({ y: -190 });
  const labLeft = text('des', '', -8, { fontSize: 32 });
  const btnVideo = watchButton('看视频解锁');
  const { node, view, btnClose } = titledWindow(
    'openLockAllLevelWindow',
    OFFER.width,
    OFFER.height,
    '全部解锁',
    new Sprite('lock', windowPic('offer/all'), { y: 92 }),
    labLeft,
    btnVideo,
    labVideoNum,
  );
  return node.with(openLockAllLevelWindow, { view, btnClose, btnVideo, labVideoNum, labLeft });
}

export function videoLockLevelWindowPrefab() {
  const btnVideo = watchButton('看视频解锁');
  const labWin = otherwise('labWin', -200);
  const { node, view, btnClose } = titledWindow(
    'videoLockLevelWindow',
    OFFER.width,
    OFFER.height,
    '解锁关卡',
    new Sprite('lock', windowPic('offer/level'), { y: 84 }),
    text('des', '看一段视频，这一关永远为你打开', -12),
    btnVideo,
    labWin,
  );
  return node.with(videoLockLevelWindow, { view, btnClose, btnVideo, labWin });
}

export function prizeWindowPrefab() {
  const imgPrize = new Sprite('imgPrize', null, { y: 16 });
  const labPrize = title('labPrize', '', { y: -176, width: 700, fontSize: 58 });
  const rays = new Sprite('rays', windowPic('halo'), { y: 16, scale: 1.7 }).with(Animated, {
    actions: [forever(by(24, { angle: 360 }))],
  });
  const view = new Node('view').add(rays, imgPrize, labPrize);
  const below = shade().set({ opacity: 205 });
  return new Node('prizeWindow').add(below, view).with(PrizeWindow, { shade: below, view, imgPrize, labPrize });
}

// ---- settings and small pieces

const BAR = 288;

function slider(name: string, picture: 'note' | 'speaker', y: number) {
  const handle = new Sprite('handle', windowPic('slide-knob'));
  const bar = new Sprite(name, windowPic('slide-bar'), { mode: 'sliced', width: BAR, height: 28, x: 42, y });
  const mask = new Sprite('mask', windowPic('slide-full'), { mode: 'sliced', height: 28, anchorX: 0, x: -BAR / 2 });
  // The touch area is larger than the bar.
  bar.hitTest = ({ x, y }) => Math.abs(x) < BAR / 2 + 40 && Math.abs(y) < 45;
  return bar.add(mask, handle, new Sprite('icon', windowPic(picture), { x: -212 })).with(Slider, { handle });
}

export function musicSettingPrefab() {
  const musicSlide = slider('musicSlide', 'note', 46);
  const soundSlide = slider('soundSlide', 'speaker', -66);
  const labID = text('labID', '', -142, { fontSize: 28 });
  const { node, view, btnClose } = titledWindow('musicSetting', 640, 400, '声音设置', musicSlide, soundSlide, labID);
  return node.with(musicSetting, { view, btnClose, musicSlide, soundSlide, labID });
}

export function addDeskWindowPrefab() {
  const btnAdd = button('btnAdd', { face: 'mint', text: '添加到桌面', fontSize: 40, width: 330, height: 104, y: -112 });
  const { node, view, btnClose } = titledWindow(
    'addDeskWindow',
    OFFER.width,
    OFFER.height - 50,
    '常来看我',
    new Sprite('phone', windowPic('offer/desk'), { y: 92 }),
    text('des', '把小猫放到桌面上，想玩就马上玩', -14),
    btnAdd,
  );
  return node.with(addDeskWindow, { view, btnClose, btnAdd });
}

/** A speech bubble. It is drawn above the position of its node. */
export function tipsPrefab() {
  const lab = new Label('lab', '', { fontSize: 30, wrap: true });
  const img = new Sprite('img', ui('bubble'), { mode: 'sliced', anchorY: 0 }).with(Spoken);
  return new Node('tips').add(img, lab).with(Tips, { lab, img });
}
