// The first scene. It creates the modules of the game (`Lite`), loads what the home screen needs, and asks for consent
// once.

import {
  Component,
  DESIGN,
  type Figure,
  FullWindow,
  Label,
  log,
  Node,
  run,
  Sprite,
  set,
  TOUCH_END,
  to,
  world,
} from '../../engine';
import { host } from '../../host';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Bundles } from '../../script/framework/config/Bundles';
import { gameEntry } from '../../script/framework/gameEntry';
import { Lite } from '../../script/framework/Lite';
import { EntityModule } from '../../script/framework/modules/EntityModule';
import { GameState } from '../../script/framework/modules/GameState';
import { UIModule } from '../../script/framework/modules/UIModule';
import { FMJava } from '../../script/platform/android/FMJava';
import { NetMgr } from '../../script/platform/shortVideo/NetMgr';
import { type DataFile, SheetManager } from '../../sheets/SheetManager';
import { catSheet } from '../cat/figure';
import { LongWait, longWait } from '../longWait';
import { button, stuck } from '../ui';
import { pic, titleCat, titleLogo, titleSheet } from './title';

const STEP_RETRY_SECONDS = 3;
const OFFLINE = '网络不太好，马上再试一次...';

type Step = (done: (ok: boolean) => void) => void;

class LoadingBase extends Component {
  view!: Node;
  /** Everything except the room, which the page has already shown. */
  content!: Node;
  cat!: Figure;
  progressBar!: Node;
  bar!: Sprite;
  txtProgress!: Label;
  longWait!: Node;
  /** Shown after the player has declined the terms. A tap shows them again. */
  declined!: Node;
  /** How much is loaded, from 0 to 1. The bar follows smoothly. */
  private loaded = 0;

  private readonly steps: Step[] = [
    (done) =>
      Lite.resource.loadSheets([titleSheet, catSheet], (error) => {
        if (error) return done(false);
        this.showView();
        // Show the first picture before anything else keeps the phone busy.
        this.scheduleOnce(() => {
          // Start all downloads at once. The steps then wait for them in order.
          for (const name of [Bundles.resources, Bundles.homeform]) Lite.resource.loadBundle(name, () => {});
          done(true);
        });
      }),
    (done) =>
      Lite.resource.loadAsset('data/cfg', 'data', (error, file) => {
        if (file) SheetManager.read(file as DataFile);
        else log.error('the data file cannot be loaded', error);
        done(file !== undefined);
      }),
    (done) => BundleMgr.loadBundleOnce(Bundles.resources, { done, folder: 'prefab/entity', overlay: false }),
    (done) => BundleMgr.loadHomeBundle({ done, overlay: false }),
  ];

  override start() {
    this.declined.active = this.view.active = false;
    this.declined.on(TOUCH_END, this.askForConsent, this);
    this.load(0);
  }

  private showView() {
    const { view, content, cat } = this;
    view.scale = Math.min(1, world.view.width / DESIGN.width);
    view.active = true;
    host.onFirstPicture?.();
    run(content, set({ opacity: 0 }), to(0.3, { opacity: 255 }));
    cat.play('idle', 0);
  }

  /** Runs the steps one after the other. A failed one is retried after a pause. */
  private load(at: number) {
    this.loaded = at / this.steps.length;
    this.txtProgress.text = `${Math.ceil(this.loaded * 100)}%`;
    this.longWait.getComponent(LongWait)!.restart();
    if (at === this.steps.length) this.enter();
    else this.take(at);
  }

  private take(at: number) {
    this.steps[at]!((ok) => {
      if (ok) return this.load(at + 1);
      this.txtProgress.text = OFFLINE;
      Lite.resource.renew();
      this.scheduleOnce(() => this.take(at), STEP_RETRY_SECONDS);
    });
  }

  override update(dt: number) {
    this.bar.fill += (this.loaded - this.bar.fill) * Math.min(1, dt * 8);
  }

  private enter() {
    Lite.data.initUserLevel();
    Lite.data.isInitCatData();
    if (Lite.data.getIsAgreement()) this.openGame();
    else this.askForConsent();
  }

  /** Called after the player has accepted the terms. Before that, no online service may learn about the player. */
  private readonly openGame = () => {
    FMJava.InitSdk();
    NetMgr.Instance.login();
    Lite.resource.loadScene('Main');
  };

  private askForConsent() {
    this.declined.active = this.progressBar.active = false;
    const onDecline = () => {
      this.declined.active = true;
    };
    Lite.entity.showEntity('agreement', this.node, { onAgree: this.openGame, onDecline });
  }
}

export function loadingScene() {
  const cat = titleCat();
  const bar = new Sprite('bar', pic('bar'), { mode: 'filled', fill: 0, y: 2 });
  const txtProgress = new Label('txtProgressBar', '0%', { fontSize: 30, y: -56 });
  const waiting = longWait(pic('button'), 0x7a4526, { y: -116 });
  const progressBar = new Sprite('progressBar', pic('progressBar'), { x: 370, y: -20 }).add(bar, txtProgress, waiting);
  const declined = button('declined', { face: 'honey', text: '再看看条款', width: 340, height: 104, x: 370, y: -34 });
  declined.add(new Label('text', '小猫会一直等你~', { y: -90, fontSize: 30 }));
  const content = new Node('content').add(cat, titleLogo(), progressBar, declined);
  const view = new Node('view').add(new Sprite('bg', pic('room'), { mode: 'mirrored' }), content);
  const txtVersion = new Label('txtVersion', `version ${host.config.byte.version}`, { fontSize: 22, anchorX: 1 });
  return new Node('Loading').add(
    new Node('framework')
      .with(gameEntry)
      .add(
        new Node('UIModule').with(UIModule),
        new Node('EntityModule').with(EntityModule),
        new Node('GameState').with(GameState),
      ),
    new Node('Canvas')
      .with(FullWindow)
      .add(view, stuck(txtVersion, { right: 90, bottom: 24 }))
      .with(LoadingBase, { view, content, cat, progressBar, bar, txtProgress, longWait: waiting, declined }),
  );
}
