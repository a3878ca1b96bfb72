// Sounds and visuals of a tool at work: its sound, an effect at its tip, and children that appear or move. Each call
// receives the tool's look, since the look may change from round to round.

import { forever, type Node, run, stop } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { ToolLook } from './toolLook';

export class ToolShow {
  private isAtWork = false;
  /** The id of the sound that is playing; 0 if none. */
  private sound = 0;
  private cloud: Node | null = null;

  constructor(
    private readonly tool: Node,
    private readonly tip: Node,
  ) {}

  work(isAtWork: boolean, look: ToolLook) {
    const { sound, strikes, working, motions = {} } = look;
    if (isAtWork && sound && !strikes) this.sound ||= Lite.audio.playAudio(sound, true);
    if (isAtWork) this.showCloud(look);
    if (isAtWork === this.isAtWork) return;
    this.isAtWork = isAtWork;
    this.show(working, isAtWork);
    for (const [name, motion] of Object.entries(motions)) {
      const child = this.tool.child(name)!;
      stop(child);
      child.angle = 0;
      if (isAtWork) run(child, forever(motion));
    }
    if (!isAtWork) this.hush();
  }

  /** Plays the sound of a stroke, unless the previous one is still playing. */
  strike({ sound, strikes }: ToolLook) {
    if (!sound || !strikes || this.sound) return;
    this.sound = Lite.audio.playAudio(sound, false, () => {
      this.sound = 0;
    });
  }

  /** Shows or hides a child that is visible only at certain times. */
  show(name: string | undefined, isShown: boolean) {
    const child = name && this.tool.child(name);
    if (child) child.active = isShown;
  }

  private showCloud({ effect, effectAngle = 0, effectScale = 0.5 }: ToolLook) {
    if (!effect) return;
    const { position } = this.tool.child('nozzle') ?? this.tip;
    this.cloud ??= Lite.entity.showEntity(effect, this.tool, position)?.node ?? null;
    this.cloud?.set({ active: true, angle: effectAngle, scale: effectScale, zIndex: -1 });
  }

  private hush() {
    if (this.sound) Lite.audio.stopSound(this.sound);
    this.sound = 0;
    if (this.cloud) this.cloud.active = false;
  }
}
