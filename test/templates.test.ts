// The template screens: each can be shown, and its buttons work.

import { beforeEach, describe, expect, test } from 'vitest';
import { addBundle } from '../src/bundles';
import { type Label, type Node, world } from '../src/engine';
import { bus } from '../src/host';
import { Lite } from '../src/script/framework/Lite';
import type { DataOfForm, FormName } from '../src/script/framework/ui/UIForm';
import { LEVELS } from '../src/sheets/source/levels';
import bundle from '../src/templates/bundle';
import type { finishBase } from '../src/templates/finishBase';
import { Bundles } from '../src/templates/framework/Bundles';
import { PrizeBoxCfg, PrizeData } from '../src/templates/framework/PrizeData';
import { UIForms } from '../src/templates/framework/UIForms';
import { PolicyPopup } from '../src/templates/PolicyPopup';
import { SDKCtrl } from '../src/templates/SDKCtrl';
import { AGREED, finger, pass, settle, start, type TestHost, testHost, until } from './support/game';

for (const name of [Bundles.boxform, Bundles.nativeform]) addBundle(name, async () => ({ default: bundle }));

let host: TestHost;
let told: unknown[];

beforeEach(async () => {
  told = [];
  host = await start(
    testHost(
      { ...AGREED, COIN: '500' },
      {
        report: (point, details) => void told.push(point, details),
        preloadBanner: () => 7,
        hideBanner: () => void told.push('no banner'),
        adverts: {
          show: (place) => void told.push(`at ${place}`),
          hide: () => void told.push('hidden'),
          openSite: (site) => void told.push(site),
        },
      },
    ),
  );
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  pass(1);
  await settle();
  Lite.myGame.gameCoin = 120;
});

async function push<Name extends FormName>(name: Name, data: DataOfForm<Name>) {
  Lite.ui.pushUIForm(name, data, null, Bundles.boxform);
  await until(() => Lite.ui.getUIForm(name), name);
  pass(0.5);
  return Lite.ui.getUIForm(name)!;
}

/** Taps, and waits for the video that the tap may have started. */
async function tap(node: Node) {
  finger.tap(node);
  pass(0.2);
  await settle();
}

const isShown = (name: FormName) => Lite.ui.hasUIForm(name);

describe('the boxes', () => {
  test('need a key each; a video brings more keys, and the window can always be closed', async () => {
    const form = await push(UIForms.BoxForm, { callback: () => told.push('closed') });
    await until(() => form.boxContainer.children.length === 9, 'the boxes');
    const boxes = form.boxContainer.children;
    expect(form.node.child('maskLayer')?.zIndex).toBe(-1);
    expect(new Set(form.boxList).size).toBe(9);
    const state = () => [PrizeData.getPrizeKey(), PrizeData.openBoxNum(), form.noKeyContainer.active];
    const states = [state()];
    for (const box of boxes.slice(0, 4)) await tap(box);
    states.push(state());
    await tap(form.btnReceive);
    states.push(state());
    expect(states).toEqual([
      [3, 0, false],
      [0, 3, true],
      [3, 3, false],
    ]);
    await tap(form.unchecked);
    expect([form.btnReceive.active, form.btnClose.active]).toEqual([false, true]);
    await tap(form.unchecked);
    await tap(form.btnReceive);
    for (const box of boxes) await tap(box);
    expect(state()).toEqual([0, 9, true]);
    expect(PrizeData.getCoin()).toBe(500 + PrizeBoxCfg.reduce((sum, { coin }) => sum + coin, 0));
    expect(form.checkContainer.active).toBe(false);
    await tap(form.btnClose);
    expect([told, isShown(UIForms.BoxForm)]).toEqual([['closed'], false]);
    await push(UIForms.BoxForm, null);
    expect(state(), 'all boxes are closed again next time').toEqual([3, 0, false]);
  });
});

describe('the result', () => {
  test.each<[isWin: boolean, button: 'Next' | 'Home', untick: boolean, coins: number, videos: number, level: number]>([
    [true, 'Next', false, 360, 1, 1],
    [true, 'Next', true, 120, 0, 1],
    [true, 'Home', false, 120, 0, 1],
    [false, 'Next', false, 360, 0, 2],
    [false, 'Home', false, 120, 0, 1],
  ])(
    'gives the coins and leads home; won: %s, button: %s, tick removed: %s',
    async (isWin, button, untick, coins, videos, level) => {
      Lite.data.setLevelStar(1, 2);
      const form = await push('endBase', { isWin });
      const side = isWin ? 'Win' : 'Fail';
      expect([form.winContainer.active, form.failContainer.active]).toEqual([isWin, !isWin]);
      expect([form[`lab${side}Coin`].text, form[`lab${side}More`].text]).toEqual(['120', '360']);
      if (untick) await tap(form.checkboxContainer.child('unchecked')!);
      const node = form[`btn${side}${button}`];
      await tap(node);
      expect([PrizeData.getCoin() - 500, PrizeData.getVideoSp(), Lite.myGame.gameLevel]).toEqual([
        coins,
        videos,
        level,
      ]);
      expect(Lite.data.getLevelStar(1), 'earlier stars are kept').toBe(2);
      expect([isShown('endBase'), isShown('homeForm'), told]).toEqual([false, true, ['at rotate', 'hidden', 'site04']]);
    },
  );
});

describe('after a level', () => {
  test.each<[string, (form: finishBase) => Node, number]>([
    ['closing the advertisement gives the coins', () => world.scene.find('nativeForm')!.find('btnClose')!, 120],
    ['a video doubles the coins', (form) => form.btnVideo, 240],
    ['continuing without a video gives the coins', (form) => form.btnOpen, 120],
  ])('%s', async (_, button, coins) => {
    const form = await push(UIForms.FinishForm, { callback: () => told.push('back') });
    await until(() => isShown(UIForms.NativeForm) && Lite.ui.getUIForm(UIForms.NativeForm), 'the advertisement');
    const advert = Lite.ui.getFormModel(UIForms.NativeForm)!.node!;
    expect(advert.zIndex).toBe(form.node.zIndex + 1);
    const node = button(form);
    // The advertisement covers the other buttons.
    if (!node.path.includes('nativeForm')) advert.active = false;
    await tap(node);
    expect(PrizeData.getCoin()).toBe(500 + coins);
    expect([isShown(UIForms.FinishForm), isShown(UIForms.NativeForm)]).toEqual([false, false]);
    expect(told).toEqual(['结束页', { name: '结束页' }, 'back']);
  });

  test.each([
    [false, 120],
    [true, 240],
  ])('the total leads to the result with the correct number of coins; with a video: %s', async (isChecked, coin) => {
    const form = await push(UIForms.TotalForm, { isWin: true });
    expect(form.levelCoin.text).toBe('120');
    if (!isChecked) await tap(form.unchecked);
    await tap(form.btnReceive);
    await until(() => Lite.ui.getUIForm(UIForms.EndForm), 'the result');
    expect(Lite.ui.getUIForm(UIForms.EndForm)!.FormData).toEqual({
      coin,
      level: 1,
      levelShareCoinNum: 120,
      isWin: true,
    });
    expect([isShown(UIForms.TotalForm), told]).toEqual([false, ['no banner']]);
  });
});

test('the screen around a level shows its number and the health, can pause it, and wins it after a video', async () => {
  const ends: unknown[] = [];
  bus.addListener('GAME_STATE_OVER', ends, (result) => ends.push(result));
  const form = await push('gameBase', { level: 200 });
  expect([form.txtLevel.text, form.mGameLevel]).toEqual(['第201关', LEVELS.length]);
  bus.sendEventImmediately('ROLE_HP_CHANGED', { hp: 30, max: 120 });
  expect([form.hpBar.fill, form.hpTxt.text]).toEqual([0.25, '30/120']);
  await tap(form.btnPause);
  expect(Lite.myGame.gamePause).toBe(true);
  await tap(form.btnReplay);
  form.failGame();
  expect([ends, Lite.myGame.gamePause]).toEqual([
    [
      { isWin: true, level: 200 },
      { isWin: false, level: 200 },
    ],
    false,
  ]);
});

test.each([
  ['btnVideo', true],
  ['btnNext', false],
] as const)('the offer to try on something new reports the choice: %s', async (button, isTried) => {
  const form = await push('tryBase', { callback: (tried: boolean) => told.push(tried) });
  expect([form.preloadIndex, told.splice(0)]).toEqual([7, ['页面打开次数', { name: '皮肤试用页' }]]);
  await tap(form[button]);
  expect([isShown('tryBase'), told]).toEqual([false, ['no banner', isTried]]);
});

describe('the consent', () => {
  test.each([
    [[{ text: 'company的' }, { text: ['app_name', '，好玩'] }], '本公司的本游戏，好玩'],
    [[{ text: '<b>粗</b>' }, { text: 5 }, null, 'x', {}], '<b>粗</b>'],
    [{ text: '没有列表' }, ''],
    [null, ''],
  ])('shows the document %j as %j', async (document, text) => {
    host.loadRemote = async () => document;
    const popup = (await push('PolicyPopup', null)).node.getComponent(PolicyPopup)!;
    await settle();
    await tap(popup.YSZCLabel);
    expect([SDKCtrl.Inst.textArray[0], popup.viewFace[1].active]).toEqual([text, text !== '']);
    if (!text) return;
    expect((popup.ruleLabel as Label).text).toBe(text);
    await tap(popup.confirmBtn);
    expect(popup.viewFace[0].active).toBe(true);
  });

  test('is stored when the player agrees; declining quits the game', async () => {
    let quits = 0;
    host.quit = () => quits++ < 0;
    host.loadRemote = () => Promise.reject(new Error('no connection'));
    const popup = (await push('PolicyPopup', null)).node.getComponent(PolicyPopup)!;
    popup.StartSet(() => told.push('agreed'));
    await tap(popup.noOkBtn);
    expect([quits, popup.isValid, host.saved.get('isSignRule')]).toEqual([1, true, undefined]);
    await tap(popup.okBtn);
    expect([told, popup.isValid, host.saved.get('isSignRule')]).toEqual([['agreed'], false, 'ok']);
  });

  test('`setVersion` stores the switches of each version of the app', () => {
    const { Inst } = SDKCtrl;
    Object.assign(Inst, { qv_version: '1.1', qv_box_switch: 1 });
    Inst.setVersion();
    expect(Inst.IsOppoVersion).toBe(true);
    expect([Inst.getVersion('1.1').qv_box_switch, Inst.getVersion('2')]).toEqual([1, {}]);
  });
});
