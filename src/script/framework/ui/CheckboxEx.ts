// A box to be ticked, with its words.

import { Component, type Label, type Node } from '../../../engine';
import { host } from '../../../host';
import { GamePlatform } from '../../platform/GamePlatform';
import { PrizeData } from '../modules/PrizeData';
import { applyClickAnim } from './ButtonEx';

export class CheckboxEx extends Component {
  /** The tick. */
  checked!: Node;
  /** The box, which is tapped. */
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
