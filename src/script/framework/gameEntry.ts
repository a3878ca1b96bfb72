// The hub. It exists as long as the game runs, and holds all modules.

import { Component } from '../../engine';
import { publish } from './Lite';
import type { AudioModule } from './modules/AudioModule';
import type { EntityModule } from './modules/EntityModule';
import { GameDataCenter } from './modules/GameDataCenter';
import type { GameState } from './modules/GameState';
import { ResourceModule } from './modules/ResourceModule';
import { AppConfig, HttpRequest, MoveUtil } from './modules/reserved';
import type { UIModule } from './modules/UIModule';

export class gameEntry extends Component {
  // The next four fields are set by the modules themselves, when they start.
  myGame!: GameState;
  ui!: UIModule;
  entity!: EntityModule;
  audio!: AudioModule;

  private mData!: GameDataCenter;
  private readonly mConfig = new AppConfig();
  private readonly mResource = new ResourceModule();
  private readonly mMoveUtil = new MoveUtil();
  private readonly mHttpRe = new HttpRequest();

  get data() {
    return this.mData;
  }

  get config() {
    return this.mConfig;
  }

  get resource() {
    return this.mResource;
  }

  get moveUtil() {
    return this.mMoveUtil;
  }

  get HttpMgr() {
    return this.mHttpRe;
  }

  override start() {
    this.mData = new GameDataCenter();
    publish(this);
  }

  override update(dt: number) {
    this.mMoveUtil.onUpdate(dt);
  }
}
