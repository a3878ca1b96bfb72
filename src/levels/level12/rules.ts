// The player cleans a cow's hoof, pulls a nail out of it, and treats the wound.

import {
  by,
  call,
  clock,
  curveTo,
  type Figure,
  hide,
  inTurn,
  type Node,
  repeat,
  run,
  sineInOut,
  sineOut,
  to,
  together,
} from '../../engine';
import { LevelPatientMap } from '../../gameform/script/bench/LevelPatientMap';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import type { Cow } from './cow';
import { pic } from './pictures';
import { BASIN } from './places';

const PULL_PAUSE_SECONDS = 1;

/** The nail sits tight, so the first pull only loosens it. */
class Pliers extends levelScratchToolItem<levelMap12> {
  private lastPull = Number.NEGATIVE_INFINITY;
  private isLoose = false;

  protected override meets(nail: Node, job: Job) {
    if (clock.play - this.lastPull < PULL_PAUSE_SECONDS) return;
    this.lastPull = clock.play;
    Lite.audio.playAudio('拔钉子');
    if (this.isLoose) return super.meets(nail, job);
    this.isLoose = true;
    run(nail, by(0.12, { x: 18, y: 24, angle: -8 }, sineOut));
    this.map.cow.moo();
    // Pull again even if the hand keeps still.
    this.scheduleOnce(() => {
      if (this.isHeld) for (const one of this.jobs) this.does(one);
    }, PULL_PAUSE_SECONDS + 0.05);
  }
}

const KICK = inTurn(to(0.09, { angle: 5 }, sineOut), to(0.14, { angle: -4 }, sineInOut), to(0.12, { angle: 0 }));
const DANCE = inTurn(to(0.24, { angle: 6 }, sineInOut), to(0.24, { angle: -6 }, sineInOut));

export class levelMap12 extends LevelPatientMap {
  cow!: Cow;
  cat!: Figure;

  override readonly steps: Step[] = [
    { tool: '水枪', wipes: ['泥'] },
    { tool: '磨砂刀', wipes: ['粗角'] },
    { tool: '刮刀', wipes: ['老茧'], sweeps: '黑斑', hides: ['黑斑'] },
    { tool: '钳子', touches: '钉子', on: '蹄面', after: () => this.throwNail() },
    { tool: '消毒液', wipes: ['细菌'] },
    { tool: '药', paints: ['药泡'], along: ['红肿'], fades: ['药泡'] },
    { tool: '绑带', places: '绑好', after: () => this.rejoice() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    水枪: { sound: '高压水枪', always: true, working: '水柱', effect: 'ef_001', effectScale: 0.9 },
    磨砂刀: {
      sound: '打磨',
      always: true,
      motions: { 磨盘: by(0.5, { angle: 360 }) },
      crumbs: [pic('碎角1'), pic('碎角2')],
    },
    刮刀: { angle: 20, sound: '修脚刀', crumbs: [pic('碎茧1'), pic('碎茧2')] },
    钳子: { type: Pliers, angle: 20 },
    消毒液: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    药: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    绑带: { sound: '绷带' },
  };

  override readonly wearsOut = true;
  override readonly brush = 100;
  override readonly brushes = { 老茧: 80, 细菌: 80, 红肿: 90 };
  override readonly limbFrom = 'above';
  override readonly limbSound = '牛叫';

  /** A tool that is dipped into the basin does no harm, even if its tip reaches the hoof. */
  override verdictOn(tool: levelScratchToolItem, isLetGo: boolean) {
    return tool.node.y < BASIN.y + BASIN.rim ? 'fine' : super.verdictOn(tool, isLetGo);
  }

  protected override flinch() {
    this.cow.moo();
    run(this.roleNode, KICK);
  }

  protected override ended(isWin: boolean) {
    if (isWin) return;
    this.cow.feel('难过');
    this.cow.startle();
  }

  /** Lets the nail fly in a curve into the basin. */
  private throwNail() {
    const nail = this.named('钉子')[0]!;
    nail.moveInto(this.view);
    const { x, y } = nail;
    const water = { x: BASIN.x + 40, y: BASIN.y + BASIN.water + 20 };
    const flight = curveTo(0.7, { x: x + 60, y: y + 220 }, { x: water.x + 90, y: y + 160 }, water);
    run(
      nail,
      together(flight, to(0.7, { angle: -350 })),
      call(() => Lite.audio.playAudio('落水')),
      to(0.2, { y: water.y - 40, opacity: 0 }),
      hide,
    );
    this.cow.feel('平静');
  }

  private rejoice() {
    this.cow.feel('开心');
    this.cow.moo();
    run(this.roleNode, repeat(5, DANCE), to(0.1, { angle: 0 }));
    this.cat.play('wave', 0);
  }
}
