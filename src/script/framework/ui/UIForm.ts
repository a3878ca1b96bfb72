// Base of every full screen.

import { Component } from '../../../engine';
import type { EntityName } from '../entity/EntityLogic';

/** What each name shows. Whoever makes a screen declares its class here; without that nobody can push it. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the screens are made
export interface Forms {}

export type FormName = keyof Forms;

/** What the screen of that name is pushed with. */
export type DataOfForm<Name extends FormName> = Forms[Name]['FormData'];

export class UIForm<Data = unknown> extends Component {
  /** Opens and closes with a pop. */
  isPopEffect = false;
  formName!: FormName;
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

  // ---- for games to come: `templates/` sets it, and no screen here.

  /** Dims what lies below. */
  isMask = false;
  maskName: EntityName = 'maskLayer';
}
