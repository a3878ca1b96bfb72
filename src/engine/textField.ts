// A line of text that the player types. The letters come from a keyboard: the browser's own, or a test's hand.

import { Component } from './component';
import type { Label } from './label';

/** Events of the field's node; both carry the field. */
export const TEXT_CHANGED = 'text-changed';
const EDITING_ENDED = 'editing-did-ended';

/** Shows over the game what is being typed, and writes it into the field. */
export interface TextKeyboard {
  open(field: TextField): void;
  /** The game has changed the text. */
  show(text: string): void;
  close(): void;
}

export const typing = {
  keyboard: null as TextKeyboard | null,
  /** Where letters go at the moment. */
  field: null as TextField | null,
};

export class TextField extends Component {
  words!: Label;
  /** Seen while there is no text and nobody types. */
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

  /** Set by the game, which is not told of it. */
  set text(text: string) {
    this.typed = text;
    this.refresh();
    if (this.isEdited) typing.keyboard?.show(text);
  }

  get isEdited() {
    return typing.field === this;
  }

  /** Opens the keyboard. Browsers allow it only while they tell of a touch. */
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

  /** What the player has typed; nothing that is still being composed. */
  write(text: string) {
    if (text === this.typed) return;
    this.text = text;
    this.node.emit(TEXT_CHANGED, this);
  }

  private refresh() {
    const { words } = this;
    // While somebody types, the keyboard shows the text.
    words.text = this.isEdited && typing.keyboard ? '' : this.typed || (this.isEdited ? '' : this.placeholder);
    words.opacity = this.typed ? 255 : 130;
  }
}
