// The piece that a tool carries. A tool carries only one piece at a time. The piece comes off as soon as the tool
// leaves the hand, for whatever reason.

import { type Node, type Point, polar, pop, run, stop, to } from '../../../engine';

/** Angle from one piece in a dish to the next, in degrees. The pieces lie around the middle of the dish. */
const ROUND = 137;
const ASIDE_SHARE = 0.16;

interface Home extends Point {
  parent: Node;
  angle: number;
  scaleX: number;
  scaleY: number;
  zIndex: number;
}

export class Load {
  piece: Node | null = null;
  /** The original place of each piece. */
  private readonly homes = new Map<Node, Home>();

  /**
   * `comesOff` is called when a piece comes off outside a dish. The piece is then still attached to the tool. Without
   * `comesOff`, the piece returns to its original place.
   */
  constructor(private readonly comesOff?: (piece: Node) => void) {}

  /** Attaches the piece to this part of the tool. */
  take(piece: Node, holder: Node) {
    const { parent, x, y, angle, scaleX, scaleY, zIndex } = piece;
    if (!this.homes.has(piece)) this.homes.set(piece, { parent: parent!, x, y, angle, scaleX, scaleY, zIndex });
    this.piece = piece;
    stop(piece);
    piece.moveInto(holder);
  }

  putDown() {
    const { piece } = this;
    if (!piece) return;
    this.piece = null;
    stop(piece);
    if (this.comesOff) this.comesOff(piece);
    else this.layBack(piece);
  }

  /**
   * Puts the piece into the dish, beside those already there. If the dish has a hidden child with the piece's name,
   * that child is shown instead.
   */
  layInto(dish: Node) {
    const { piece } = this;
    if (!piece) return;
    this.piece = null;
    stop(piece);
    const drawn = dish.children.find(({ name, active }) => name === piece.name && !active);
    if (drawn) {
      piece.active = false;
      return void run(drawn.set({ active: true }), pop(0.2, 0.1, drawn.scale));
    }
    piece.moveInto(dish);
    const { angle, scaleX, scaleY } = this.homes.get(piece)!;
    piece.zIndex = 0;
    run(piece, to(0.15, { ...polar(dish.width * ASIDE_SHARE, ROUND * dish.children.length), angle, scaleX, scaleY }));
  }

  private layBack(piece: Node) {
    const { parent, zIndex, ...place } = this.homes.get(piece)!;
    piece.moveInto(parent);
    piece.zIndex = zIndex;
    run(piece, to(0.2, place));
  }
}
