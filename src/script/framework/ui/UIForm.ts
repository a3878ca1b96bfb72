// Base of every full screen.

import { Component } from '../../../engine';

export class UIForm<Data = unknown> extends Component {
  /** Opens and closes with a pop. */
  isPopEffect = false;
  /** Dims what lies below. */
  isMask = false;
  formName = '';
  maskName = 'maskLayer';
  private mFormData!: Data;

  /** What the form was pushed with. */
  get FormData(): Data {
    return this.mFormData;
  }

  willShow(data: Data) {
    this.mFormData = data;
  }

  onShow(_data: Data) {}

  willHide(_data: unknown) {}

  onHide(_data: unknown) {}

  /** The closing animation; calls back when it has ended. */
  hideAnim(done: () => void) {
    done();
  }
}
