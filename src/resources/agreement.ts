// Asks once for consent to the privacy policy and the user agreement.

import { type Node, pop, run, TOUCH_END } from '../engine';
import { host } from '../host';
import { EntityLogic } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';

declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    agreement: agreement;
  }
}

export class agreement extends EntityLogic<{ onAgree: () => void; onDecline: () => void }> {
  view!: Node;
  btn_user!: Node;
  btn_privacy!: Node;
  btn_disagree!: Node;
  btn_agree!: Node;
  /** The panel with the privacy policy. Contains a button "btnClose". */
  privacyAgreement!: Node;
  /** The panel with the user agreement. Contains a button "btnClose". */
  userAgreement!: Node;

  override onLoad() {
    this.privacyAgreement.active = this.userAgreement.active = false;
    this.btn_user.on(TOUCH_END, this.btnUser, this);
    this.btn_privacy.on(TOUCH_END, this.btnPrivacy, this);
    this.btn_disagree.on(TOUCH_END, this.btnDisagree, this);
    this.btn_agree.on(TOUCH_END, this.btnAgree, this);
    for (const panel of [this.privacyAgreement, this.userAgreement]) {
      panel.find('btnClose')!.on(TOUCH_END, this.btnClose, this);
    }
  }

  override onShow() {
    run(this.view, pop());
  }

  btnPrivacy() {
    this.privacyAgreement.active = true;
  }

  btnUser() {
    this.userAgreement.active = true;
  }

  btnClose() {
    if (this.userAgreement.active) this.userAgreement.active = false;
    else this.privacyAgreement.active = false;
  }

  /** Quits the game if the host supports this. Otherwise the loading screen offers to read the terms again. */
  btnDisagree() {
    if (host.quit()) return;
    Lite.entity.hideEntity(this);
    this.LogicData.onDecline();
  }

  btnAgree() {
    Lite.data.setIsAgreement(true);
    Lite.entity.hideEntity(this);
    this.LogicData.onAgree();
  }
}
