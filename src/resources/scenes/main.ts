// The scene in which the whole game is played: screens are pushed onto its canvas.

import { Component, FullWindow, Node } from '../../engine';
import { UIForms } from '../../script/config/UIForms';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Bundles } from '../../script/framework/config/Bundles';
import { Lite } from '../../script/framework/Lite';
import { AudioModule } from '../../script/framework/modules/AudioModule';
import { TouchManager } from '../../script/framework/ui/TouchManager';
import { overlay } from '../overlay';

class MainBase extends Component {
  override onLoad() {
    Lite.ui.pushUIForm(UIForms.HomeForm, null, null, Bundles.homeform);
    const prepareHouse = () => Lite.resource.prepare(Bundles.catHouse);
    const loadEnd = () => BundleMgr.loadEndBundle(prepareHouse, null, false);
    this.scheduleOnce(() => BundleMgr.loadGameBundle(loadEnd, null, false), 0.5);
  }
}

/** There is no camera: who moves the canvas moves the whole picture. */
class CameraControl extends Component {
  override onLoad() {
    Lite.myGame.mainCamera = this.node;
  }
}

export const mainScene = () =>
  new Node('Main').add(
    new Node('AudioModule').with(AudioModule),
    new Node('touch').with(TouchManager),
    new Node('Canvas').with(FullWindow).add(new Node('mapNode'), overlay()).with(CameraControl).with(MainBase),
  );
