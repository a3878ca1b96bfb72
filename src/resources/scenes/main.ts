// The scene in which the whole game takes place. Screens are pushed onto its canvas.

import { Component, FullWindow, hide, Mask, Node, run, Sprite, show, WHITE, wait } from '../../engine';
import { UIForms } from '../../script/config/UIForms';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Bundles } from '../../script/framework/config/Bundles';
import { Lite } from '../../script/framework/Lite';
import { AudioModule } from '../../script/framework/modules/AudioModule';
import { TouchManager } from '../../script/framework/ui/TouchManager';
import { overlay } from '../overlay';

/**
 * Two small pictures that make the graphics card compile the shaders for levels. Compiling stalls cheap phones, so it
 * must not wait until a level begins. One picture is masked, the other shines. Each is drawn for a moment behind the
 * home screen.
 */
const lessons = () => [
  new Mask('masking', { picture: WHITE, width: 8, height: 8, active: false }).add(
    new Sprite('light', WHITE, { width: 8, height: 8 }),
  ),
  new Sprite('gleaming', WHITE, { width: 8, height: 8, look: 'shine', active: false }),
];

class MainBase extends Component {
  lessons!: Node[];

  override onLoad() {
    Lite.ui.pushUIForm(UIForms.HomeForm, null);
    const prepareHouse = () => Lite.resource.prepare(Bundles.catHouse);
    const loadEnd = () => BundleMgr.loadEndBundle({ done: prepareHouse, overlay: false });
    this.scheduleOnce(() => {
      this.lessons.forEach((lesson, i) => void run(lesson, wait(i * 0.2), show, wait(0.1), hide));
      BundleMgr.loadGameBundle({ done: loadEnd, overlay: false });
    }, 0.5);
  }
}

/** There is no camera: to move the whole picture, move the canvas. */
class CameraControl extends Component {
  override onLoad() {
    Lite.myGame.mainCamera = this.node;
  }
}

export function mainScene() {
  const learning = lessons();
  return new Node('Main').add(
    new Node('AudioModule').with(AudioModule),
    new Node('touch').with(TouchManager),
    new Node('Canvas')
      .with(FullWindow)
      .add(...learning, new Node('mapNode'), overlay())
      .with(CameraControl)
      .with(MainBase, { lessons: learning }),
  );
}
