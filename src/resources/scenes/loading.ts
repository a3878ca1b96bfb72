// The first scene: it brings up the hub, loads what the home screen needs and asks for consent once.

import { Component, FullWindow, type Label, log, Node, type Sprite } from '../../engine';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Bundles } from '../../script/framework/config/Bundles';
import { gameEntry } from '../../script/framework/gameEntry';
import { Lite } from '../../script/framework/Lite';
import { EntityModule } from '../../script/framework/modules/EntityModule';
import { GameState } from '../../script/framework/modules/GameState';
import { UIModule } from '../../script/framework/modules/UIModule';
import { FMJava } from '../../script/platform/android/FMJava';
import { GamePlatform } from '../../script/platform/GamePlatform';
import { NetMgr } from '../../script/platform/NetMgr';
import { type DataFile, SheetManager } from '../../sheets/SheetManager';
import { loadingView } from './loadingView';

/** Seconds until a load that failed is tried again. */
const PATIENCE = 3;

export class LoadingBase extends Component {
  bar!: Sprite;
  txtProgress!: Label;
  private readonly steps = [this.loadTables, this.loadOwnEntities, this.loadHome];

  override start() {
    this.next();
  }

  /** The steps one after the other; a failed one is tried again after a while. */
  private next() {
    const done = 3 - this.steps.length;
    this.showProgress(done / 3);
    const [step] = this.steps;
    if (!step) return this.prepareProgress();
    step.call(this, (ok) => {
      if (ok) this.steps.shift();
      this.scheduleOnce(() => this.next(), ok ? 0 : PATIENCE);
    });
  }

  private showProgress(share: number) {
    this.bar.fill = share;
    this.txtProgress.text = `${Math.ceil(share * 100)}%`;
  }

  private loadTables(done: (ok: boolean) => void) {
    Lite.resource.loadAsset('data/cfg', 'data', (error, file) => {
      if (file) SheetManager.read(file as DataFile);
      else log.error('the data file cannot be loaded', error);
      done(file !== undefined);
    });
  }

  private loadOwnEntities(done: (ok: boolean) => void) {
    BundleMgr.loadBundleOnce(Bundles.resources, null, done, 'prefab/entity', false);
  }

  private loadHome(done: (ok: boolean) => void) {
    BundleMgr.loadHomeBundle(done, null, false);
  }

  private prepareProgress() {
    Lite.data.initUserLevel();
    Lite.data.isInitCatData();
    if (GamePlatform.is_Android) FMJava.InitSdk();
    NetMgr.Instance.login();
    if (Lite.data.getIsAgreement()) Lite.resource.loadScene('Main');
    else Lite.entity.showEntity('agreement', this.node);
  }
}

export const loadingScene = () =>
  new Node('Loading').add(
    new Node('framework')
      .with(gameEntry)
      .add(
        new Node('UIModule').with(UIModule),
        new Node('EntityModule').with(EntityModule),
        new Node('GameState').with(GameState),
      ),
    new Node('Canvas').with(FullWindow).add(...loadingView.nodes),
  );
