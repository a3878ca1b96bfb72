// Base class of all full screens.

import { Component } from '../../../engine';
import type { EntityName } from '../entity/EntityLogic';

/** The class of each form, by name. Each form's module declares it here; undeclared names do not compile. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the screens are defined
export interface Forms {}

export type FormName = keyof Forms;

/** The type of the data that is passed when this form is pushed. */
export type DataOfForm<Name extends FormName> = Forms[Name]['FormData'];

export class UIForm<Data = unknown> extends Component {
  /** Whether the form opens and closes with a pop animation. */
  isPopEffect = false;
  formName!: FormName;
  private mFormData!: Data;

  /** The data that was passed when the form was pushed. */
  get FormData(): Data {
    return this.mFormData;
  }

  willShow(data: Data) {
    this.mFormData = data;
  }

  onShow(_data: Data) {}

  willHide(_data: unknown) {}

  onHide(_data: unknown) {}

  /** Plays the closing animation, then calls `done`. */
  hideAnim(done: () => void) {
    done();
  }

  // ---- for future games: only forms in `templates/` set `isMask`.

  /** Whether the form dims the screens below it. */
  isMask = false;
  maskName: EntityName = 'maskLayer';
}
