// The appearance of the template screens, built from the parts that all screens share.

import { FullWindow, Label, Layout, Mask, Node, type NodeProps, type Point, Scroll, Sprite } from '../engine';
import { catBehind, catFigure, Idle } from '../resources/cat/figure';
import { pic as ui } from '../resources/pictures';
import { titleRoom } from '../resources/scenes/title';
import { button, closeButton, panel, shade, stuck, title, videoButton } from '../resources/ui';
import { EntityLogic } from '../script/framework/entity/EntityLogic';
import { UIForm } from '../script/framework/ui/UIForm';
import { boxBase, boxItem } from './boxBase';
import { endBase } from './endBase';
import { finishBase, NativeForm } from './finishBase';
import { CheckboxEx } from './framework/CheckboxEx';
import { gameBase } from './gameBase';
import { PolicyPopup } from './PolicyPopup';
import { pic } from './pictures';
import { totalForm } from './totalForm';
import { tryBase } from './tryBase';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    /**
     * The form itself is a plain `UIForm` without data. The class `PolicyPopup` is a second
     * component on the same node, see `policyPopup`.
     */
    PolicyPopup: UIForm<null>;
  }
}

declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    /**
     * The data of a coin is the position at which it appears. `addCoin` and `addHomeCoin` pass it
     * to `showEntity`, and `coinPrefab` adds the matching `EntityLogic`.
     */
    coin: EntityLogic<Point>;
    homeCoin: EntityLogic<Point>;
  }
}

/** A checkbox with a label. Touches slightly beside the box count as well. */
function tickRow(name: string, words: string, props: NodeProps = {}) {
  // The tick is a child of the empty box. Hiding `checked` leaves the box visible and touchable,
  // but hiding `unchecked` would remove both.
  const checked = new Sprite('checked', pic('tick'), { y: 3 });
  const unchecked = new Sprite('unchecked', pic('square'), { x: -120, mode: 'natural', width: 84, height: 80 }).add(
    checked,
  );
  const text = new Label('text', words, { x: 36, fontSize: 30, width: 240, height: 50, align: 'left' });
  return { row: new Node(name, props).add(unchecked, text), checked, unchecked, text };
}

/**
 * Returns the label as well as the row, because a form places the row but writes the amount into
 * the label. The label stays empty until then.
 */
const coins = (name: string, props: NodeProps) => {
  const label = new Label(name, '', { x: 24, fontSize: 48, width: 170, height: 64, align: 'left' });
  return { row: new Node(`${name}Row`, props).add(new Sprite('coin', pic('coin'), { x: -100 }), label), label };
};

/**
 * Room for three columns and three rows of `boxItemPrefab`: 3 × 120 + 2 × 18 = 396 of 420 in
 * width, and 3 × 108 + 2 × 14 = 352 of 366 in height. Adjust this when the size of a box or the
 * spacing changes.
 */
const GRID = { width: 420, height: 366 };

export function boxForm() {
  const boxContainer = new Node('boxContainer', { ...GRID, x: -190, y: -20 }).with(Layout, {
    type: 'grid',
    columns: 3,
    spacing: 18,
    rowSpacing: 14,
  });
  const keysContainer = new Node('keysContainer', { x: 230, y: 70, width: 240, height: 220 }).with(Layout, {
    type: 'grid',
    columns: 3,
    spacing: 10,
    rowSpacing: 6,
  });
  // Nine places in three rows, all without a key at first. The form gets both pictures, `noKey`
  // and `hasKey`, to fill them.
  for (let key = 1; key <= 9; key++) keysContainer.add(new Sprite(`key${key}`, pic('key/none')));
  // Lies at the same place as the middle of the keys, so only one of the two should be visible at
  // a time.
  const noKeyContainer = new Label('noKeyContainer', '没有钥匙啦', { x: 230, y: 70, fontSize: 36 });
  const { row: checkContainer, checked, unchecked } = tickRow('checkContainer', '看视频拿钥匙', { x: 230, y: -86 });
  const btnReceive = videoButton('三把钥匙', { x: 230, y: -162, width: 290 });
  // Has the same position as `btnReceive` and is added after it. If both were active, they would
  // overlap.
  const btnClose = button('btnClose', { face: 'white', text: '不用了', width: 220, height: 92, x: 230, y: -162 });
  const view = panel('view', 860, 500, '宝箱', boxContainer, keysContainer, noKeyContainer, checkContainer);
  view.add(btnReceive, btnClose, ...catBehind(300, 250, 0.5));
  // The component comes last because its fields refer to nodes that have to exist already. The
  // keys of this object must match the fields of `boxBase`.
  return new Node('boxForm').add(view.set({ y: -20 })).with(boxBase, {
    checked,
    unchecked,
    noKey: pic('key/none'),
    hasKey: pic('key'),
    boxContainer,
    keysContainer,
    noKeyContainer,
    checkContainer,
    btnReceive,
    btnClose,
  });
}

export function boxItemPrefab() {
  const labCoin = new Label('labCoin', '', { y: 44, fontSize: 34, outline: 0xffffff });
  const closed = new Sprite('closed', pic('box'));
  // The number of coins belongs to the open box, so it appears and disappears together with it.
  const opened = new Sprite('opened', pic('box/open'), { y: -6 }).add(labCoin);
  return new Node('boxItem', { width: 120, height: 108 })
    .add(closed, opened)
    .with(boxItem, { closed, opened, labCoin });
}

/** A coin that lies somewhere or flies. */
export const coinPrefab = (name: string) => () => new Sprite(name, pic('coin')).with(EntityLogic);

export function endForm() {
  // Builds the panel for one result. Both panels contain nodes with equal names, such as
  // `btnHome`, so the form receives the nodes themselves instead of searching for them by name.
  const side = (name: string, heading: string, offer: string, cat: Node) => {
    const once = coins('coin', { x: 60, y: 92 });
    const more = coins('more', { x: 60, y: 18 });
    // This text is fixed. If the reward after a video changes, it has to be changed as well, like
    // the text of the button for winners.
    more.row.add(new Label('times', 'x3', { x: 96, fontSize: 40, color: 0xff6b5c }));
    const home = button('btnHome', { face: 'honey', icon: ui('home'), width: 120, height: 92, x: -80, y: -150 });
    const next = videoButton(offer, { x: 150, y: -150 });
    const node = panel(name, 780, 480, heading, cat, once.row, more.row, home, next);
    return { node, coin: once.label, more: more.label, home, next };
  };
  const place = { x: -250, y: -170, scale: 0.8 };
  // Both cats stand at the same place, but only the winning one gets `Idle`.
  const win = side('winContainer', '通关啦', '三倍领取', catFigure('cat', 'win', place).with(Idle));
  const fail = side('failContainer', '差一点点', '跳过这关', catFigure('cat', 'lose', place));
  // `box` holds what is left after taking out the row: `checked`, `unchecked` and `text`. It is
  // passed to `CheckboxEx` as it is, so renaming a member in `tickRow` affects that class too.
  const { row: checkboxContainer, ...box } = tickRow('checkboxContainer', '看视频拿三倍', { x: 120, y: -60 });
  // The checkbox is a sibling of the two panels, not a part of one. So a single checkbox serves
  // both results, and hiding a panel does not hide it.
  return new Node('endBase').add(win.node, fail.node, checkboxContainer.with(CheckboxEx, box)).with(endBase, {
    winContainer: win.node,
    failContainer: fail.node,
    checkboxContainer,
    btnWinNext: win.next,
    btnWinHome: win.home,
    btnFailNext: fail.next,
    btnFailHome: fail.home,
    labWinCoin: win.coin,
    labWinMore: win.more,
    labFailCoin: fail.coin,
    labFailMore: fail.more,
  });
}

export function finishForm() {
  const btnVideo = videoButton('双倍领取', { x: 130, y: -130 });
  const btnOpen = button('btnOpen', { face: 'mint', text: '继续', width: 200, height: 92, x: -150, y: -130 });
  const words = new Label('text', '这一关的金币到手啦！', { y: -36, fontSize: 36, width: 560 });
  // `x` is 0 only for the middle coin, which is therefore higher (70 instead of 50) and larger
  // (1.6 instead of 1.2). The coins at -70 and 70 count as true.
  const pile = [-70, 0, 70].map((x) => new Sprite('coin', pic('coin'), { x, y: x ? 50 : 70, scale: x ? 1.2 : 1.6 }));
  const view = panel('view', 680, 420, '完成', ...pile, words, btnVideo, btnOpen, ...catBehind(230, 210, 0.5));
  // Leave room for an advertisement below.
  return new Node('finishForm').add(view.set({ y: 74 })).with(finishBase, { btnVideo, btnOpen });
}

/** The game's own placeholder for an advertisement. */
export function nativeFormPrefab() {
  const film = new Sprite('screen', pic('screen'), { x: -214, scale: 0.5 });
  const words = new Label('text', '广告：这里会有一段别人的话', {
    x: 84,
    fontSize: 30,
    width: 390,
    height: 90,
    wrap: true,
  });
  const btnClose = closeButton({ x: 324, y: 84 });
  // With a height of 190 around y = -260, the panel ends at -165. The panel of `finishForm` starts
  // at 74 - 210 = -136, so a gap of 29 remains. Moving or enlarging one of them can make them
  // overlap.
  return new Node('nativeForm')
    .add(panel('view', 680, 190, undefined, film, words, btnClose).set({ y: -260 }))
    .with(NativeForm, { btnClose });
}

export function gameForm() {
  const bgNode = new Sprite('bgNode', titleRoom);
  // `mapNode` is where the level belongs. Here it contains just a cat.
  const mapNode = new Node('mapNode').add(catFigure('cat', 'home', { y: -230 }).with(Idle));
  const txtLevel = new Label('txtLevel', '', { fontSize: 44, y: 4, width: 180, height: 60 });
  const level = new Sprite('level', ui('clock-plate')).add(txtLevel);
  // `gameBase` sets `fill` on this sprite, which needs the mode `filled`. At full health, the bar
  // leaves a margin of 4 on the left and right of the groove: (300 - 292) / 2.
  const hpBar = new Sprite('hpBar', pic('life'), { mode: 'filled', width: 292, height: 28, y: 1 });
  const hpTxt = new Label('hpTxt', '', { fontSize: 28, y: 1, outline: 0xffffff, outlineWidth: 6 });
  // The text is added after the bar, so it stays readable in front of it.
  const groove = new Sprite('groove', pic('groove'), { mode: 'sliced', width: 300, height: 36 }).add(hpBar, hpTxt);
  const btnPause = button('btnPause', { face: 'honey', icon: pic('pause'), width: 100, height: 92 });
  const btnReplay = button('btnReplay', { face: 'mint', icon: ui('replay'), width: 100, height: 92 });
  // The background and the map come first, so that the level, the health and the buttons are drawn
  // over them. Those are attached to the edges by `stuck` and need no coordinates of their own.
  return new Node('gameBase')
    .with(FullWindow)
    .add(bgNode, mapNode)
    .add(stuck(level, { top: 14 }), stuck(groove, { top: 112 }))
    .add(stuck(btnPause, { left: 26, top: 18 }), stuck(btnReplay, { right: 26, top: 18 }))
    .with(gameBase, { btnReplay, btnPause, txtLevel, mapNode, bgNode, hpBar, hpTxt });
}

export function totalFormPrefab() {
  // No `CheckboxEx` here: `totalForm` handles touches and the tick itself, so it needs the two
  // sprites but not the row.
  const { row, checked, unchecked } = tickRow('check', '看视频再拿一份', { y: -50 });
  const { row: sum, label: levelCoin } = coins('levelCoin', { y: 46 });
  const btnReceive = button('btnReceive', { face: 'honey', text: '领取', width: 280, height: 92, y: -146 });
  const view = panel('view', 720, 440, '本关收获', sum, row, btnReceive, ...catBehind(-268, 220, 0.5));
  return new Node('totalForm').add(view.set({ y: -20 })).with(totalForm, { checked, unchecked, btnReceive, levelCoin });
}

export function tryForm() {
  // Comes first among the children to stay behind the cat. `tryBase` turns it by 180 degrees in 3
  // seconds, which makes a full turn every 6 seconds.
  const light = new Sprite('light', pic('light'), { y: 40 });
  const logo = catFigure('logo', 'home', { y: -130, scale: 0.85 }).with(Idle);
  // The hat is a child of the head and not of the cat, so it follows each movement of the head.
  // Its position is relative to the head, and the figure must have a part with this name.
  logo.part('head')!.add(new Sprite('hat', pic('hat'), { x: 0, y: 190 }));
  const btnVideo = videoButton('免费试穿', { x: 120, y: -250 });
  const btnNext = button('btnNext', { face: 'white', text: '不用了', width: 200, height: 92, x: -160, y: -250 });
  const heading = title('heading', '新帽子到啦', { y: 290 });
  return new Node('tryBase')
    .add(light, logo, heading, btnVideo, btnNext)
    .with(tryBase, { logo, light, btnVideo, btnNext });
}

/**
 * Shared by the visible window and the text in it, so that lines wrap exactly at the width of the
 * window.
 */
const TEXT = { width: 720, height: 300, fontSize: 28 };

export function policyPopup() {
  const link = (name: string, text: string, x: number) =>
    button(name, { face: 'white', text, fontSize: 28, width: 230, height: 72, x, y: 0 });
  const YSZCLabel = link('YSZCLabel', '隐私政策', -130);
  const FWXYLabel = link('FWXYLabel', '服务协议', 130);
  const okBtn = button('okBtn', { face: 'mint', text: '同意', width: 260, height: 96, x: 130, y: -130 });
  const noOkBtn = button('noOkBtn', { face: 'white', text: '不同意', width: 220, height: 92, x: -150, y: -132 });
  const words = new Label('text', '开始之前，请先看看这两份说明', { y: 92, width: 640, fontSize: 34 });
  // The first of two faces of the same panel: the question with its buttons. The second face,
  // `text`, shows one of the documents. Both lie in the same place, and `viewFace` receives them
  // in this order.
  const start = new Node('start').add(words, YSZCLabel, FWXYLabel, okBtn, noOkBtn);

  // The anchor is the upper edge, placed at the top of the window: y = 300 / 2 = 150. A long text
  // thus starts at its first line and extends downwards, where scrolling reveals it. With a
  // centred anchor, it would start above the window.
  const ruleLabel = new Label('ruleLabel', '', { ...TEXT, anchorY: 1, y: TEXT.height / 2, wrap: true, align: 'left' });
  // The mask cuts off what lies outside the window, while `Scroll` moves the label behind it. The
  // component is passed on below, so it has to be added here first.
  const view = new Mask('xy_scrollView', { ...TEXT, y: 36 }).add(ruleLabel).with(Scroll, { content: ruleLabel });
  const confirmBtn = button('confirmBtn', { face: 'honey', text: '看完了', width: 240, height: 88, y: -170 });
  const text = new Node('text').add(view, confirmBtn);
  return new Node('PolicyPopup')
    .add(shade(), panel('panel', 840, 480, '欢迎', start, text))
    .with(UIForm)
    .with(PolicyPopup, {
      okBtn,
      noOkBtn,
      confirmBtn,
      viewFace: [start, text],
      ruleLabel,
      xy_scrollView: view.getComponent(Scroll)!,
      YSZCLabel,
      FWXYLabel,
    });
}
