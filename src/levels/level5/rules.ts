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
  override mayPut = () => !this.awaited();

  /** What stands in an open lower half is seen before its mouth; what is in a closed doll is not seen at all. */
  protected override placed() {
    const { node, map } = this;
    const [size, half] = node.name;
    const isOpen = half === '底';
    const mouth = map.view.child(`${size}口`);
    if (mouth) mouth.active = isOpen;
    if (isOpen) node.child('口')!.active = false;
    else if (half) {
      const inner = PIECES.slice(0, PIECES.indexOf(node.name) - 1);
      for (const piece of map.showItemNode.children) if (inner.includes(piece.name)) piece.active = false;
    }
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
