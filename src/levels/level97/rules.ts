// The player wipes extra strokes off the sayings on a wall, and the feet off a painted snake. Too much fruitless
// rubbing annoys the cat.

import type { Node } from '../../engine';
import type { ItemRow } from '../../gameform/script/level/levelMap';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { GameEventName, level97 } from './level97';

/** After this many fruitless rubs, the cat gets angry. */
const FRUITLESS_RUBS = 9;

export class levelMap97 extends levelWordMap {
  wall!: Node;
  /** The wall handles all touches itself. */
  override readonly items: ItemRow[] = [];

  override willShow(data: Parameters<levelWordMap['willShow']>[0]) {
    super.willShow(data);
    bus.addListener(GameEventName.GAME_OVER97, this, this.onIsGameOver);
  }

  private onIsGameOver({ gameWin }: { gameWin: boolean }) {
    if (!gameWin) return;
    Lite.entity.showEntity('ef_ganjing', this.node, null);
    Lite.audio.playAudio('变干净');
    this.onGameOver(true);
  }

  override showDue() {
    this.wall.getComponent(level97)!.show(this.guide.turn);
  }

  protected override onChangeItemNumEx() {
    if (this.itemNumCur === FRUITLESS_RUBS) bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
  }
}
