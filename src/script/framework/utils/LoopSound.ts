// A looping sound for something that is working, such as a tool. Starting it again while it plays has no effect.

import { Lite } from '../Lite';

export class LoopSound {
  private id = 0;

  start(name: string) {
    this.id ||= Lite.audio.playAudio(name, true);
  }

  stop() {
    if (this.id) Lite.audio.stopSound(this.id);
    this.id = 0;
  }
}
