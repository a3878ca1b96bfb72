// Asks for consent to the two texts that `SDKCtrl` downloads.

import { Component, type Label, log, type Node, type Scroll } from '../engine';
import { host, store } from '../host';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { SDKCtrl } from './SDKCtrl';

const SIGNED = 'isSignRule';

export class PolicyPopup extends Component {
  okBtn!: Node;
  noOkBtn!: Node;
  confirmBtn!: Node;
  /** The start page, and the page with a text. */
  viewFace!: [start: Node, text: Node];
  ruleLabel!: Label;
  xy_scrollView!: Scroll;
  /** The link to the privacy policy. */
  YSZCLabel!: Node;
  /** The link to the service agreement. */
  FWXYLabel!: Node;
  private onAgreed?: () => void;

  override onLoad() {
    SDKCtrl.Inst.GetXYText();
    applyClickAnim(this.okBtn, () => this.agree());
    applyClickAnim(this.noOkBtn, () => void host.quit());
    applyClickAnim(this.confirmBtn, () => this.turnTo(0));
    applyClickAnim(this.YSZCLabel, () => {
      log.info('点击隐私政策');
      this.showText(0);
    });
    applyClickAnim(this.FWXYLabel, () => {
      log.info('点击服务协议');
      this.showText(1);
    });
    this.turnTo(0);
  }

  /** Shows the popup. `onAgreed` is called when the player agrees. */
  StartSet(onAgreed: () => void) {
    this.onAgreed = onAgreed;
    this.node.active = true;
  }

  private turnTo(face: number) {
    this.viewFace.forEach((node, i) => {
      node.active = i === face;
    });
  }

  private showText(index: number) {
    const text = SDKCtrl.Inst.textArray[index];
    if (!text) return;
    const { ruleLabel } = this;
    const { width, fontSize, lineHeight } = ruleLabel;
    const lines = text.split('\n').reduce((sum, { length }) => sum + Math.ceil((length + 1) / (width / fontSize)), 0);
    ruleLabel.text = text;
    ruleLabel.height = lines * fontSize * lineHeight;
    this.xy_scrollView.scrollTo(0);
    this.turnTo(1);
  }

  private agree() {
    if (!this.node.isValid) return;
    store.setValue(SIGNED, 'ok');
    this.node.destroy();
    this.onAgreed?.();
  }
}
