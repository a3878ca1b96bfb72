// A checkbox with a label.

import { Component, type Label, type Node } from '../../engine';
import { host } from '../../host';
import { applyClickAnim } from '../../script/framework/ui/ButtonEx';
import { GamePlatform } from '../../script/platform/GamePlatform';
import { PrizeData } from './PrizeData';

export class CheckboxEx extends Component {
  /** The tick. */
  checked!: Node;
  /** The box. A tap on it sets or removes the tick. */
  unchecked!: Node;
  text?: Label;

  override start() {
    applyClickAnim(this.unchecked, () => this.toggle());
  }

  reset(isChecked: boolean, text?: string) {
    this.checked.active = isChecked;
    if (text !== undefined && this.text) this.text.text = text;
  }

  getChecked() {
    return this.checked.active;
  }

  private toggle() {
    this.reset(!this.getChecked());
    const { checkBoxMistouch = 0 } = host.config;
    if (!this.getChecked() && checkBoxMistouch > 0) GamePlatform.offerVideo(() => PrizeData.addVideoSp());
  }
}
