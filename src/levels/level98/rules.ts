// The player does grandma's make-up and dresses her as a princess. Meanwhile, the lanterns light up one after the
// other. In the end, the curtain opens.

import {
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  hide,
  type Node,
  pop,
  run,
  sineInOut,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import { LevelMakeUpMap } from '../../gameform/script/bench/LevelMakeUpMap';
import type { Step } from '../../gameform/script/bench/steps';
import { showSnap } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { DRESSED, ON_STAGE } from './places';

/** The pieces of the headdress. The player can put them on in any order. */
const DRESS = ['妆花', '头面', '绒花', '发冠'] as const;
/** The rings that show where the flowers belong. */
const RINGS: Partial<Record<(typeof DRESS)[number], string>> = { 妆花: '圈妆花', 绒花: '圈绒花' };

export class levelMap98 extends LevelMakeUpMap {
  /** The cat, which is dressed as a general. */
  cat!: Figure;
  curtains!: Node;
  lanterns!: Node;

  override readonly rest = 0.6;

  protected override get side() {
    return -1 as const;
  }

  protected override get comesOneByOne() {
    return true;
  }

  protected override look(name: Parameters<typeof pic>[0]) {
    return pic(name);
  }

  protected override get finery() {
    return Object.fromEntries(DRESS.map((name) => [name, { sound: '戴头面' }]));
  }

  protected override dressing(): Step[] {
    return [
      {
        all: DRESS.map((name) => ({ tool: name, places: name, ...(RINGS[name] && { hides: [RINGS[name]] }) })),
        tray: ['头饰架', ...DRESS],
        before: () => {
          for (const ring of Object.values(RINGS).flatMap((name) => this.named(name))) ring.active = true;
        },
        after: () => this.raiseTheCurtain(),
      },
    ];
  }

  /** Replaces the scarf and the rollers with the wig and the robe. Then grandma steps back, to show her costume. */
  protected override letHairDown() {
    const { band, roleNode, showItemNode } = this;
    showItemNode.child('木架')!.active = false;
    run(band, together(by(0.5, { y: 60, angle: -30 }, sineOut), to(0.5, { opacity: 0 })), hide);
    for (const hair of this.named('头发')) hair.active = false;
    for (const part of [...this.named('发层2'), ...this.named('衣服')]) run(part.set({ active: true }), pop());
    Lite.audio.playAudio('戴头面');
    run(roleNode, wait(0.3), to(0.8, DRESSED, sineInOut));
  }

  override placed(spot: Node) {
    super.placed(spot);
    if (DRESS.some((name) => name === spot.name)) showSnap(this, spot);
  }

  private raiseTheCurtain() {
    const { curtains, lanterns, lights, roleNode, cat } = this;
    Lite.audio.playAudio('开场');
    for (const half of curtains.children) run(half, wait(0.3), by(1.3, { x: half.scaleX * -760 }, sineInOut));
    // The lanterns on the left make room for grandma.
    for (const lamp of [...lanterns.children, ...lights.children])
      if (lamp.x < 0) run(lamp, wait(0.3), by(1.3, { x: -340 }, sineInOut));
    run(roleNode, wait(0.3), to(1.3, ON_STAGE, sineInOut));
    cat.play('cheer', 0);
    // The cat cheers so much that its false beard falls off.
    const beard = cat.part('head')!.child('髯口')!;
    run(
      beard,
      wait(3.6),
      call(() => Lite.audio.playAudio('掉')),
      to(0.25, { angle: 24 }, backOut),
      wait(0.25),
      call(() => beard.set({ scale: cat.scale }).moveInto(cat.parent!)),
      together(by(0.45, { y: -94 }, cubicIn), to(0.45, { angle: 74 })),
    );
    this.winks(2);
  }
}
