// Builds a board for handwriting with chalk or pencil.

import { type Effect, Ink, Mask, Node, type NodeProps, Particles, type Picture, Sprite } from '../../../engine';
import { NumberRecognizerBoard } from './NumberRecognizerBoard';

interface Writing {
  /** The texture of the lines, such as chalk. It is as large as the board. */
  grain: Picture;
  brush: number;
  /** The sound that loops while a line is drawn. */
  sound: string;
  /** The picture of the pen, with its tip at the lower left. */
  pen: Picture;
  /** Dust that crumbles from the pen. */
  dust?: Effect;
  /** Position and angle of the pen while the player does not write. */
  rest: NodeProps;
}

/** One digit is written while up to two others fade. */
const SHEETS = 3;

export function digitBoard(place: NodeProps & { width: number; height: number }, writing: Writing): Node {
  const { width, height } = place;
  const { grain, pen: picture, dust, rest, brush, sound } = writing;
  const sheets = Array.from({ length: SHEETS }, () => {
    const sheet = new Mask('ink', { width, height });
    sheet.ink = new Ink({ width, height });
    sheet.add(new Sprite('grain', grain, { width, height }));
    return sheet;
  });
  const pen = new Sprite('pen', picture, { anchorX: 0.04, anchorY: 0.04, ...rest });
  if (dust) pen.add(new Particles('dust', dust, { active: false }));
  return new Node('numberBoard', place).add(...sheets, pen).with(NumberRecognizerBoard, { sheets, pen, brush, sound });
}
