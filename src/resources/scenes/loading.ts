// The first scene: it brings up the hub, loads what the home screen needs and asks for consent once.

import { Component, FullWindow, Label, log, Node, Sprite, TOUCH_END, WHITE } from '../../engine';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Bundles } from '../../script/framework/config/Bundles';
import { gameEntry } from '../../script/framework/gameEntry';
import { Lite } from '../../script/framework/Lite';
import { EntityModule } from '../../script/framework/modules/EntityModule';
import { GameState } from '../../script/framework/modules/GameState';
import { UIModule } from '../../script/framework/modules/UIModule';
import { FMJava } from '../../script/platform/android/FMJava';
import { NetMgr } from '../../script/platform/NetMgr';
import { type DataFile, SheetManager } from '../../sheets/SheetManager';

/** Seconds until a load that failed is tried again. */
const PATIENCE = 3;

type Step = (done: (ok: boolean) => void) => void;

export class LoadingBase extends Component {
  bar!: Sprite;
  txtProgress!: Label;
  /** Shown to who declined the terms; a tap on it asks again. */
  declined!: Node;

  private readonly steps: Step[] = [
    (done) =>
      Lite.resource.loadAsset('data/cfg', 'data', (error, file) => {
        if (file) SheetManager.read(file as DataFile);
        else log.error('the data file cannot be loaded', error);
        done(file !== undefined);
      }),
    (done) => BundleMgr.loadBundleOnce(Bundles.resources, null, done, 'prefab/entity', false),
    (done) => BundleMgr.loadHomeBundle(done, null, false),
  ];

  override start() {
    this.declined.active = false;
    this.declined.on(TOUCH_END, this.askForConsent, this);
    this.load(0);
  }

  /** One step after the other; a failed one is tried again after a while. */
  private load(at: number) {
    const share = at / this.steps.length;
    this.bar.fill = share;
    this.txtProgress.text = `${Math.ceil(share * 100)}%`;
    const step = this.steps[at];
    if (step) step((ok) => this.scheduleOnce(() => this.load(ok ? at + 1 : at), ok ? 0 : PATIENCE));
    else this.enter();
  }

  private enter() {
    Lite.data.initUserLevel();
    Lite.data.isInitCatData();
    FMJava.InitSdk();
    NetMgr.Instance.login();
    if (Lite.data.getIsAgreement()) Lite.resource.loadScene('Main');
    else this.askForConsent();
  }

  private askForConsent() {
    this.declined.active = false;
    const onDecline = () => {
      this.declined.active = true;
    };
    Lite.entity.showEntity('agreement', this.node, { onDecline });
  }
}

export function loadingScene() {
  const bar = new Sprite('bar', WHITE, { mode: 'filled', fill: 0, width: 500, height: 20, y: -250, color: 0xffb03b });
  const txtProgress = new Label('txtProgressBar', '0%', { y: -300 });
  const declined = new Label('declined', '小猫会一直等你，点这里再看看条款吧', { width: 700, height: 60 });
  const canvas = new Node('Canvas').with(FullWindow).add(bar, txtProgress, declined);
  return new Node('Loading').add(
    new Node('framework')
      .with(gameEntry)
      .add(
        new Node('UIModule').with(UIModule),
        new Node('EntityModule').with(EntityModule),
        new Node('GameState').with(GameState),
      ),
    canvas.with(LoadingBase, { bar, txtProgress, declined }),
  );
}
