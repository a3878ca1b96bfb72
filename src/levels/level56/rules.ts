// Nine words, one sentence.

import type { Node } from '../../engine';
import type { ItemRow } from '../../gameform/script/level/levelMap';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { levelWordTileItem } from '../../gameform/script/word/levelWordTileItem';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { ANSWER, ANSWERS, NAME } from './texts';

/** Seconds in which a sentence is judged. */
const JUDGED = 2;

export class levelMap56 extends levelWordMap {
  /** The sentence. */
  wordLayout!: Node;
  private isJudging = false;

  override readonly items: ItemRow[] = [
    {
      type: levelWordTileItem,
      own: ({ name }) => ({
        wordLayout: this.wordLayout,
        rests: () => this.isJudging || this.isWon,
        pun: name === NAME ? ANSWER.at(-1) : undefined,
      }),
    },
  ];

  /** The next word of what the sentence may become, or the last one if it leads nowhere. */
  override get dueThings(): Node[] {
    if (this.isJudging) return [];
    const row = this.wordLayout.children;
    const begun = row.map((tile) => tile.getComponent(levelWordTileItem)!.myname);
    const answer = ANSWERS.find((words) => begun.every((word, i) => word === words[i]));
    if (!answer) return row.slice(-1);
    const due = answer[row.length];
    return [this.thing(due === ANSWER.at(-1) ? NAME : due!)!];
  }

  /** The cat's name shows for a moment what it may become. */
  override showDue(turn?: number) {
    super.showDue(turn);
    const [due] = this.dueThings;
    if (due?.name === NAME && !this.wordLayout.children.includes(due)) due.getComponent(levelWordTileItem)!.hint();
  }

  protected override onChangeItemNumEx() {
    if (this.itemNumCur !== ANSWER.length) return;
    const tiles = this.wordLayout.children.map((tile) => tile.getComponent(levelWordTileItem)!);
    if (ANSWERS.some((answer) => tiles.every(({ myname }, i) => myname === answer[i]))) {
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
