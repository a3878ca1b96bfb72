// Nine words, one sentence.

import type { Node } from '../../engine';
import type { ItemRow } from '../../gameform/script/level/levelMap';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { levelWordTileItem } from '../../gameform/script/word/levelWordTileItem';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { ANSWER, NAME } from './texts';

/** Seconds in which a sentence is judged. */
const JUDGED = 2;

export class levelMap56 extends levelWordMap {
  /** The sentence. */
  wordLayout!: Node;
  private isJudging = false;

  override readonly items: ItemRow[] = [
    {
      type: levelWordTileItem,
      data: ({ name }) => ({
        wordLayout: this.wordLayout,
        rests: () => this.isJudging || this.isWon,
        pun: name === NAME ? ANSWER.at(-1) : undefined,
      }),
    },
  ];

  protected override onChangeItemNumEx() {
    if (this.itemNumCur !== ANSWER.length) return;
    const tiles = this.wordLayout.children.map((tile) => tile.getComponent(levelWordTileItem)!);
    if (tiles.every(({ myname }, i) => myname === ANSWER[i])) {
      Lite.entity.showEntity('ef_ganjing', this.node, null);
      Lite.audio.playAudio('变干净');
      return this.winIn(JUDGED);
    }
    this.isJudging = true;
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
    this.scheduleOnce(() => {
      this.isJudging = false;
      if (Lite.myGame.isGameOver) return;
      for (const tile of tiles.reverse()) tile.resetPos();
      Lite.audio.playAudio('咻xiu');
    }, JUDGED);
  }
}
