// Explains how to earn stars in a level.

import type { Label, Node } from '../../engine';
import { lightStars } from '../../resources/ui';
import { Lite } from '../../script/framework/Lite';
import { TIME_LEFT_FOR } from '../../script/framework/modules/GameDataCenter';
import { Window } from '../../script/framework/ui/Window';
import { Common } from '../../script/framework/utils/Common';
import { LevelCfg, type LevelRecord } from '../../sheets/vo/LevelCfg';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    starWindow: starWindow;
  }
}

const DONE = '完成关卡';

const timeLeft = (seconds: number) => `剩 ${Common.secondToDate(Math.ceil(seconds))} 以上`;

/** The explanation for levels without a visible countdown. */
function otherwise({ starType, countdownTime }: LevelRecord): string {
  if (starType === 2) return '剩下的爱心越多，星星就越多';
  // Nobody needs half of a time limit above an hour, so every win earns three stars.
  return countdownTime > 3600 ? '过关就有三颗星星，慢慢玩' : '过关越快，星星就越多';
}

export class starWindow extends Window<{ level: number }> {
  labTime1!: Label;
  labTime2!: Label;
  labTime3!: Label;
  starNode!: Node;
  /** Explains the stars in levels without a visible countdown. Other levels show `labTime1` to `labTime3`. */
  liveNode!: Label;

  override onShow(data: { level: number }) {
    super.onShow(data);
    const row = LevelCfg.get(data.level)!;
    const { countdownTime, starType, isShowCountdownTime } = row;
    const byTime = starType === 1 && Boolean(isShowCountdownTime);
    this.liveNode.active = !byTime;
    this.liveNode.text = otherwise(row);
    for (const label of [this.labTime1, this.labTime2, this.labTime3]) label.active = byTime;
    this.labTime1.text = DONE;
    this.labTime2.text = timeLeft(countdownTime * TIME_LEFT_FOR[2]);
    this.labTime3.text = timeLeft(countdownTime * TIME_LEFT_FOR[3]);
    lightStars(this.starNode, Lite.data.getLevelStar(data.level));
  }
}
