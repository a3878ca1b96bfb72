// The player grooms a cat's paw: cuts the claws, shaves the fur, soaps and rinses the paw, and applies cream.

import { inTurn, type Node, repeat, run, type Sprite, sineInOut, stop, to, wait } from '../../engine';
import { LevelPatientMap } from '../../gameform/script/bench/LevelPatientMap';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { cutOff } from '../../gameform/script/motions';
import type { Bather } from './bather';
import { pic } from './pictures';

class NailScissors extends levelScratchToolItem {
  protected override takesAway(nail: Node) {
    run(nail, cutOff(Math.sign(nail.x)));
    for (const [name, angle] of [
      ['剪1', -16],
      ['剪2', 16],
    ] as const) {
      const blade = this.node.child(name)!;
      stop(blade);
      run(blade, to(0.05, { angle }), wait(0.08), to(0.06, { angle: 0 }));
    }
  }
}

const WIGGLE = inTurn(to(0.22, { angle: 3 }, sineInOut), to(0.22, { angle: -3 }, sineInOut));

export class levelMap8 extends LevelPatientMap {
  bather!: Bather;

  override readonly steps: Step[] = [
    { tool: '指甲剪', removes: '指甲' },
    { tool: '剃毛刀', wipes: ['乱毛'], praised: true },
    { tool: '香波', paints: ['泡沫'], along: ['污垢'] },
    { tool: '喷雾', wipes: ['泡沫'], after: () => this.gleam() },
    { tool: '护脚膏', paints: ['粉肉垫'], after: () => this.rejoice() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    指甲剪: { type: NailScissors, sound: '剪猫指甲', strikes: true },
    剃毛刀: { sound: '剃毛', crumbs: [pic('碎毛1'), pic('碎毛2'), pic('碎毛3')] },
    香波: { sound: '泡沫清洁', effect: 'ef_010', effectScale: 1 },
    喷雾: { sound: '喷雾', effect: 'ef_penwu' },
    护脚膏: { angle: 155, sound: '护脚膏', resting: '盖子' },
  };

  override readonly brush = 130;
  override readonly brushes = { 乱毛: 60, 粉肉垫: 170 };
  override readonly limbSound = '胜利喵';

  override get partingSound() {
    return '喵';
  }

  protected override flinch() {
    this.bather.peek();
  }

  protected override ended(isWin: boolean) {
    if (isWin) return;
    this.bather.sitUp();
  }

  /** Lets the clean fur shine for a moment. */
  private gleam() {
    const paw = this.roleNode.child('爪') as Sprite;
    paw.look = 'shine';
    this.scheduleOnce(() => {
      paw.look = 'none';
    }, 1.5);
  }

  private rejoice() {
    run(this.roleNode, wait(0.6), repeat(5, WIGGLE), to(0.1, { angle: 0 }));
    this.bather.feast();
  }
}
