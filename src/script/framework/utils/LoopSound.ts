// A sound that lasts as long as something works: however often it is started, it is heard once.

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
