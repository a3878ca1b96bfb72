// Physical keyboard. Keys are identified by their position, so the active keyboard layout does not matter.

export interface KeyListener {
  onKeyDown(key: string): void;
  onKeyUp?(key: string): void;
}

export class Keyboard {
  private readonly held = new Set<string>();
  private readonly listeners = new Set<KeyListener>();

  listen(listener: KeyListener) {
    this.listeners.add(listener);
  }

  forget(listener: KeyListener) {
    this.listeners.delete(listener);
  }

  /** Reports a key once, however long it is held down. */
  press(key: string) {
    if (this.held.has(key)) return;
    this.held.add(key);
    for (const listener of [...this.listeners]) listener.onKeyDown(key);
  }

  release(key: string) {
    if (!this.held.delete(key)) return;
    for (const listener of [...this.listeners]) listener.onKeyUp?.(key);
  }

  releaseAll() {
    for (const key of [...this.held]) this.release(key);
  }
}
