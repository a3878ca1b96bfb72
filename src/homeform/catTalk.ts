// Shared by the home screen, the category picker and the level list: the cat's remarks, and the button of the cat
// house.

import {
  backOut,
  Component,
  forever,
  hide,
  inTurn,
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
import { wish } from '../script/framework/ui/wish';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';

const HOUSE_LOADING = '云养猫系统加载中...';

/** Seconds between two remarks. */
const EVERY = 6;

/** What the cat says after goods in its house have worn out overnight: `all` if none are left, otherwise `most`. */
const CONFESSION = {
  all: '昨晚我把小屋里的东西都玩旧啦！来帮我换新的，好吗？',
  most: '昨晚我把小屋里的好多东西玩旧啦！来帮我换新的，好吗？',
};

/** Shakes the button of the cat house, for example while the house loads. */
const IMPATIENT = forever(inTurn(to(0.12, { angle: 7 }), to(0.24, { angle: -7 }), to(0.12, { angle: 0 }), wait(0.3)));

/** The open screens with a cat. The last one covers the others, so only its cat talks. */
let screens: CatTalk[] = [];

/** Makes the cat say something now and then while its screen is open. Also opens the cat house. */
export class CatTalk extends Component {
  imgCatDialog!: Sprite;
  /** Contains the badge "new". */
  btnCatHouse!: Node;

  private size = 1;
  private rest?: () => void;

  override onLoad() {
    this.size = this.imgCatDialog.scale;
  }

  override onEnable() {
    this.btnCatHouse.on(TOUCH_START, this.openCatHouse, this);
    bus.addListener(FrameworkEvent.HAS_NEW_CAT_CHANGE, this, this.showBadge);
    this.showBadge();
    this.hush();
    screens.at(-1)?.hush();
    screens.push(this);
    this.schedule(this.talk, EVERY, Number.POSITIVE_INFINITY, 0);
  }

  override onDisable() {
    this.btnCatHouse.off(TOUCH_START, undefined, this);
    bus.removeListener(FrameworkEvent.HAS_NEW_CAT_CHANGE, this);
    this.unschedule(this.talk);
    this.hush();
    screens = screens.filter((other) => other !== this);
    this.rattle(false);
  }

  private hush() {
    stop(this.imgCatDialog);
    this.imgCatDialog.active = false;
  }

  /** Tells the player once that goods have worn out, and shakes the button of the cat house. */
  private confess() {
    Lite.data.hasNewlyWorn = false;
    const { parent, x, y } = this.imgCatDialog;
    const str = Lite.data.getCatMood() > 0 ? CONFESSION.most : CONFESSION.all;
    const bubble = { str, x: x + 120, y: y - 36, delayTime: 9 };
    Lite.entity.showEntity('tips', parent!, bubble);
    this.rattle(true);
    this.scheduleOnce(() => this.rattle(false), 4);
  }

  /** Opens the cat house, and loads it first if necessary. */
  private openCatHouse() {
    const { btnCatHouse } = this;
    const push = () => {
      if (Lite.ui.hasUIForm(UIForms.catHouse)) return;
      Lite.ui.hideToast(HOUSE_LOADING);
      Lite.ui.pushUIForm(UIForms.catHouse, null);
    };
    if (BundleMgr.bundleLoadCache[Bundles.catHouse]?.loaded) return push();
    Lite.ui.showToast(HOUSE_LOADING);
    const open = wish(btnCatHouse, push);
    this.rattle(true);
    const done = (ok: boolean) => {
      this.rattle(false);
      if (!ok) Lite.ui.showToast('网络不太好，小猫没来开门，请再试一次');
      if (!ok) Lite.resource.renew();
      open(ok);
    };
    BundleMgr.loadCatHouseBundle({ done, overlay: false });
  }

  private rattle(isOn: boolean) {
    this.rest?.();
    this.btnCatHouse.angle = 0;
    this.rest = isOn ? run(this.btnCatHouse, IMPATIENT) : undefined;
  }

  private showBadge() {
    this.btnCatHouse.child('new')!.active = Lite.data.getHasNewCat();
  }

  private readonly talk = () => {
    if (this !== screens.at(-1)) return;
    if (Lite.data.hasNewlyWorn) return this.confess();
    if (Lite.entity.getAllEntity('tips').length) return;
    const path = `texture/ui/catDialog${Common.randomNumBoth(1, 4)}`;
    Lite.resource.loadBundleRes(Bundles.homeform, path, 'picture', (_error, picture?: Picture) => {
      const { imgCatDialog } = this;
      if (!picture || this !== screens.at(-1)) return;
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
