// Nesting dolls: the smallest goes first, then each larger one closes around it, lower half before upper.

import { backOut, by, inTurn, repeat, run, sineInOut, to, wait } from '../../engine';
import { levelPremiseItem } from '../../gameform/script/item/levelPremiseItem';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';

/** In the order in which they go into one another. */
export const PIECES = ['1', '2底', '2盖', '3底', '3盖', '4底', '4盖', '5底', '5盖', '6底', '6盖'];

class doll extends levelPremiseItem {
  override putDepth = 'as the place' as const;

  /** The smallest waits for nobody. */
  override mayPut = () => !this.mBindNode || this.mBindNode.state.tss?.isPutOver === true;

  /** An open lower half shows its inside behind what stands in it. */
  protected override placed() {
    const inside = this.map.view.find(`里${this.node.name}`);
    if (inside) inside.active = true;
    super.placed();
  }
}

export class levelMap5 extends levelMap {
  override readonly ending = CURTAIN_ENDING;

  override readonly items: ItemRow[] = [
    {
      type: doll,
      data: ({ name }) => ({
        isRecoverPos: true,
        bindNode: this.showItemNode.child(PIECES[PIECES.indexOf(name) - 1] ?? ''),
      }),
    },
  ];

  /** The finished doll rocks with joy. */
  override onGameOver(isWin: boolean, extra?: number) {
    super.onGameOver(isWin, extra);
    if (!isWin) return;
    const rock = inTurn(
      to(0.15, { angle: 5 }, sineInOut),
      to(0.3, { angle: -5 }, sineInOut),
      to(0.15, { angle: 0 }, sineInOut),
    );
    run(this.showItemNode, wait(0.3), repeat(3, rock));
    run(this.showItemNode, wait(0.3), by(0.25, { y: 46 }, backOut), by(0.2, { y: -46 }));
  }
}
