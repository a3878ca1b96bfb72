// What the home screen, the category picker and the level list share: the cat's remarks and the way to its house.

import {
  backOut,
  Component,
  hide,
  type Node,
  type Picture,
  run,
  type Sprite,
  set,
  stop,
  TOUCH_START,
  to,
  wait,
} from '../engine';
import { bus } from '../host';
import { UIForms } from '../script/config/UIForms';
import { BundleMgr } from '../script/framework/BundleMgr';
import { Bundles } from '../script/framework/config/Bundles';
import { Lite } from '../script/framework/Lite';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';

const EVERY = 6;

/** While its screen is shown the cat says something now and then, and its house's button leads there. */
export class CatTalk extends Component {
  imgCatDialog!: Sprite;
  /** Its child "new" is the badge. */
  btnCatHouse!: Node;

  private size = 1;

  override onLoad() {
    this.size = this.imgCatDialog.scale;
  }

  override onEnable() {
    this.btnCatHouse.on(TOUCH_START, openCatHouse, this);
    bus.addListener(FrameworkEvent.HAS_NEW_CAT_CHANGE, this, this.showBadge);
    this.showBadge();
    this.imgCatDialog.active = false;
    this.schedule(this.talk, EVERY, Number.POSITIVE_INFINITY, 0);
  }

  override onDisable() {
    this.btnCatHouse.off(TOUCH_START, undefined, this);
    bus.removeListener(FrameworkEvent.HAS_NEW_CAT_CHANGE, this);
    this.unschedule(this.talk);
    stop(this.imgCatDialog);
  }

  private showBadge() {
    this.btnCatHouse.child('new')!.active = Lite.data.getHasNewCat();
  }

  private readonly talk = () => {
    const path = `texture/ui/catDialog${Common.randomNumBoth(1, 4)}`;
    Lite.resource.loadBundleRes(Bundles.homeform, path, 'picture', (_error, picture?: Picture) => {
      const { imgCatDialog } = this;
      if (!picture || !this.life.on) return;
      imgCatDialog.wear(picture);
      stop(imgCatDialog);
      run(imgCatDialog, set({ scale: 0 }), to(0.25, { scale: this.size }, backOut));
      run(
        imgCatDialog,
        set({ active: true, opacity: 255, angle: 0 }),
        to(0.1, { angle: 10 }),
        to(0.2, { angle: -10 }),
        to(0.1, { angle: 0 }),
        wait(2),
        to(0.5, { opacity: 0 }),
        hide,
      );
    });
  };
}

/** The cat house opens once it is loaded; a first tap loads it. */
function openCatHouse() {
  if (BundleMgr.bundleLoadCache[Bundles.catHouse]?.loaded) {
    Lite.ui.pushUIForm(UIForms.catHouse, null, null, Bundles.catHouse);
    return;
  }
  Lite.ui.showToast('云养猫系统加载中...');
  BundleMgr.loadCatHouseBundle((ok) => ok || Lite.resource.renew(), null, false);
}
