// What a tool has got hold of: one piece at a time, so it meets no other meanwhile. It comes off as soon as the tool leaves
// the hand, whoever takes it.

import { type Node, stop } from '../../../engine';

export class Load {
  piece: Node | null = null;

  /** What becomes of a piece that comes off. It is still where the tool has carried it. */
  constructor(private readonly comesOff: (piece: Node) => void) {}

  /** From now on the piece hangs in this part of the tool. */
  take(piece: Node, holder: Node) {
    this.piece = piece;
    stop(piece);
    piece.moveInto(holder);
  }

  putDown() {
    const { piece } = this;
    if (!piece) return;
    this.piece = null;
    stop(piece);
    this.comesOff(piece);
  }
}
