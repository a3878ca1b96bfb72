// A single-line text field. The player types into a text field of the browser, which passes the text on.

import { Component } from './component';
import type { Label } from './label';

/** Event of the field's node: the player has changed the text. The payload is the field. */
export const TEXT_CHANGED = 'text-changed';
/** Event of the field's node: the player no longer edits the text. The payload is the field. */
const EDITING_ENDED = 'editing-did-ended';

/** Shows the text in front of the game while the player types, and writes it into the field. */
export interface TextKeyboard {
  open(field: TextField): void;
  /** Called when the text has changed, whether by the game or by the player. */
  show(text: string): void;
  close(): void;
}

export const typing = {
  keyboard: null as TextKeyboard | null,
  /** The field that is being edited. */
  field: null as TextField | null,
};

export class TextField extends Component {
  words!: Label;
  /** Shown while the field is empty and not being edited. */
  placeholder = '';
  private typed = '';

  override onEnable() {
    this.refresh();
  }

  override onDisable() {
    this.blur();
  }

  get text() {
    return this.typed;
  }

  /** Sets the text without emitting `TEXT_CHANGED`. */
  set text(text: string) {
    this.typed = text;
    this.refresh();
    if (this.isEdited) typing.keyboard?.show(text);
  }

  get isEdited() {
    return typing.field === this;
  }

  /** Opens the keyboard. Browsers allow this only while they handle a touch. */
  focus() {
    if (this.isEdited) return;
    typing.field?.blur();
    typing.field = this;
    this.refresh();
    typing.keyboard?.open(this);
  }

  blur() {
    if (!this.isEdited) return;
    typing.field = null;
    typing.keyboard?.close();
    this.refresh();
    this.node.emit(EDITING_ENDED, this);
  }

  /** Called by the keyboard with the text typed so far, without characters that are still being composed. */
  write(text: string) {
    if (text === this.typed) return;
    this.text = text;
    this.node.emit(TEXT_CHANGED, this);
  }

  private refresh() {
    const { words } = this;
    // While the field is being edited, the keyboard shows the text.
    words.text = this.isEdited && typing.keyboard ? '' : this.typed || (this.isEdited ? '' : this.placeholder);
    words.opacity = this.typed ? 255 : 130;
  }
}
