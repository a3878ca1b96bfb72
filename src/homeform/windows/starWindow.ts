// Tells how a level earns its stars.

import type { Label, Node } from '../../engine';
import { lightStars } from '../../resources/ui';
import { Lite } from '../../script/framework/Lite';
import { Window } from '../../script/framework/ui/Window';
import { Common } from '../../script/framework/utils/Common';
import { LevelCfg } from '../../sheets/vo/LevelCfg';

const DONE = '完成关卡';

/** Levels with hours to spare ask for no haste. */
function timeLeft(seconds: number): string {
  const time = Common.secondToDate(Math.ceil(seconds));
  return time ? `剩 ${time} 以上` : DONE;
}

export class starWindow extends Window<{ level: number }> {
  labTime1!: Label;
  labTime2!: Label;
  labTime3!: Label;
  starNode!: Node;
  /** For levels whose stars are lives. */
  liveNode!: Node;

  override onShow(data: { level: number }) {
    super.onShow(data);
    const { countdownTime, starType } = LevelCfg.get(data.level)!;
    const byTime = starType === 1;
    this.liveNode.active = !byTime;
    for (const label of [this.labTime1, this.labTime2, this.labTime3]) label.active = byTime;
    this.labTime1.text = DONE;
    this.labTime2.text = timeLeft(countdownTime / 4);
    this.labTime3.text = timeLeft(countdownTime / 2);
    lightStars(this.starNode, Lite.data.getLevelStar(data.level));
  }
}
