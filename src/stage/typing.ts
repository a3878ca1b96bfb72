// Shows the browser's own text field over the canvas while the player types. Players enter Chinese characters by typing
// Latin letters. The game receives only the finished characters.

import { faces } from 'virtual:letters';
import type { TextField, TextKeyboard } from '../engine';
import type { Fit } from './window';

/** Minimum distance in pixels between the text field and the phone's keyboard. */
const GAP = 10;
/** In an upright window, distance from the top to the text field, as a share of the window's height. */
const UPRIGHT = 0.42;

const LOOK = `position:fixed;box-sizing:border-box;margin:0;padding:0;border:0;outline:0;text-align:center;color:#7a4526;
background:#fffaf0;box-shadow:0 2px 8px #6b3f2a55;user-select:text;-webkit-user-select:text`;

export class Typing implements TextKeyboard {
  private readonly input = document.createElement('input');
  private field: TextField | null = null;

  constructor(
    private readonly fit: Fit,
    canvas: HTMLCanvasElement,
  ) {
    const { input } = this;
    input.style.cssText = LOOK;
    input.style.fontFamily = [...faces.map(({ family }) => `"${family}"`), 'sans-serif'].join();
    Object.assign(input, { type: 'text', autocomplete: 'off', spellcheck: false, enterKeyHint: 'done' });
    input.addEventListener('input', (event) => {
      if (!(event as InputEvent).isComposing) this.tell();
    });
    // Some browsers write the composed text only after this event.
    input.addEventListener('compositionend', () => setTimeout(() => this.tell()));
    input.addEventListener('keydown', ({ key, isComposing, keyCode }) => {
      // Key code 229 means that the input method has handled the key.
      if (key === 'Enter' && !isComposing && keyCode !== 229) this.field?.blur();
    });
    input.addEventListener('blur', () => this.field?.blur());
    canvas.addEventListener('pointerdown', () => this.field?.blur());
    const place = () => this.place();
    window.visualViewport?.addEventListener('resize', place);
    window.visualViewport?.addEventListener('scroll', place);
  }

  get isOpen() {
    return this.field !== null;
  }

  open(field: TextField) {
    this.field = field;
    this.input.value = field.text;
    document.body.append(this.input);
    this.place();
    this.input.focus({ preventScroll: true });
  }

  show(text: string) {
    if (this.input.value !== text) this.input.value = text;
  }

  close() {
    this.field = null;
    this.input.remove();
    // Some phones scroll the page to make room for their keyboard.
    window.scrollTo(0, 0);
  }

  private tell() {
    this.field?.write(this.input.value);
  }

  /**
   * Places the text field where the game shows it, or higher if the phone's keyboard would cover it. In an upright
   * window, the game is rotated, but the text field is not.
   */
  place() {
    const { field, fit, input } = this;
    if (!field) return;
    const { node, words } = field;
    const box = node.box();
    const low = node.toWorld({ x: box.left, y: box.bottom });
    const high = node.toWorld({ x: box.right, y: box.top });
    const width = (high.x - low.x) * fit.scale;
    const height = (high.y - low.y) * fit.scale;
    const left = fit.isUpright ? (fit.width - width) / 2 : low.x * fit.scale;
    const top = fit.isUpright ? fit.height * UPRIGHT : fit.top + fit.height - high.y * fit.scale;
    const { offsetTop = 0, height: free = fit.height } = window.visualViewport ?? {};
    const lowest = offsetTop + free - height - GAP;
    Object.assign(input.style, {
      left: `${left}px`,
      top: `${Math.max(offsetTop, Math.min(top, lowest))}px`,
      width: `${width}px`,
      height: `${height}px`,
      borderRadius: `${height * 0.3}px`,
      fontSize: `${words.fontSize * node.worldMatrix().a * fit.scale}px`,
    });
  }
}
