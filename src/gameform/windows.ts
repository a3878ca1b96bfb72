// The scenes of the windows over the game screen.

import { Label, Sprite } from '../engine';
import { pic as ui } from '../resources/pictures';
import { button, titledWindow, videoButton } from '../resources/ui';
import { pic } from './pictures';
import { addLife, addTimeWindow, respawnWindow } from './script/window/offers';
import { shareWindow } from './script/window/shareWindow';
import { tipsNode } from './script/window/tipsNode';

const text = (words: string, y: number, width = 560) =>
  new Label('text', words, { y, width, height: 90, fontSize: 34, wrap: true });

export function addTimeWindowPrefab() {
  const btnVideo = videoButton('再来 60 秒', { y: -118 });
  const offer = [
    new Sprite('time', pic('texture/addTimeWindow/+60秒'), { y: 52 }),
    text('时间到啦！别急，还能再玩一会儿', -44),
  ];
  const { node, view, btnClose } = titledWindow('addTimeWindow', 640, 400, '增加时间', ...offer, btnVideo);
  return node.with(addTimeWindow, { view, btnClose, btnVideo });
}

export function respawnWindowPrefab() {
  const btnVideo = videoButton('继续玩', { y: -96 });
  const heart = new Sprite('heart', pic('heart'), { y: 82 });
  const photo = new Sprite('photo', null, { y: 82 });
  const words = text('', -22);
  const offer = [heart, photo, words, btnVideo, text('点 × 就要从头再来哦', -174).set({ fontSize: 26 })];
  const { node, view, btnClose } = titledWindow('respawnWindow', 640, 460, '再试一次', ...offer);
  return node.with(respawnWindow, { view, btnClose, btnVideo, heart, photo, words });
}

/**
 * Creates the same window under two names: `addLife` offers lives, `addTime` offers time for a level with its own
 * clock.
 */
const offerPrefab = (name: 'addLife' | 'addTime', heading: string, gain: string) => () => {
  const mark = new Sprite('video', ui('video'), { x: -104, y: 4 });
  const btnVideo = button('btnVideo', { face: 'honey', width: 330, height: 92, y: -160 }, mark);
  const labNum = new Label('labNum', gain, { y: -44, fontSize: 48 });
  const thing = new Sprite('thing', pic(name === 'addLife' ? 'heart' : 'clock-large'), { y: 72 });
  const { node, view, btnClose, title } = titledWindow(name, 600, 460, heading, thing, labNum, btnVideo);
  const words = (child: string, says: string) =>
    new Label(child, says, { x: 26, y: -156, fontSize: 34, width: 200, height: 60 });
  view.add(words('lookvid', '看视频领取'), words('imagevid', '看视频继续'));
  // Keep the button below the area in which the player was touching the level.
  view.y = -64;
  return node.with(addLife, { view, btnClose, btnVideo, labNum, thing, title });
};

export const addLifePrefab = offerPrefab('addLife', '补充生命', 'X3');
export const addTimePrefab = offerPrefab('addTime', '补充时间', '+30秒');

export function tipsNodePrefab() {
  // The picture covers this text as soon as it has loaded.
  const coming = text('图片马上就来，请稍等...', -26);
  const imgTips = new Sprite('imgTips', null, { y: -26, width: 800, height: 450 });
  const btnLeft = button('btnLeft', { face: 'honey', icon: ui('arrow-left'), width: 84, height: 84, x: -440 });
  const btnRight = button('btnRight', { face: 'honey', icon: ui('arrow-right'), width: 84, height: 84, x: 440 });
  const { node, view, btnClose } = titledWindow('tipsNode', 880, 576, '小提示', coming, imgTips, btnLeft, btnRight);
  return node.with(tipsNode, { view, btnClose, imgTips, btnLeft, btnRight });
}

export function shareWindowPrefab() {
  const btnShare = button('btnShare', { face: 'honey', text: '分享视频', width: 280, height: 92, y: -118 });
  const offer = [new Sprite('imgVideoIcon', pic('film'), { y: 50 }), text('把刚才的精彩表现发给朋友看看吧！', -44)];
  const { node, view, btnClose } = titledWindow('shareWindow', 640, 400, '精彩时刻', ...offer, btnShare);
  return node.with(shareWindow, { view, btnClose, btnShare });
}
