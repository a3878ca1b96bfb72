// Draws a label in the game's letters.

import { family } from 'virtual:letters';
import { Text } from 'pixi.js';
import type { Label } from '../engine';
import { type Art, Memory } from './art';

/** Pixels for one design unit; the letters of all labels are drawn for it. */
export const sharpness = { value: 2 };

export class LabelArt implements Art {
  readonly container = new Text({ text: '' });
  private readonly words = new Memory();
  private readonly place = new Memory();

  constructor(private readonly node: Label) {}

  update(): boolean {
    const { node, container: text } = this;
    const { fontSize, color, outline, outlineWidth, align, wrap, lineHeight, shadow, width, height } = node;
    const style = [fontSize, color, outline, outlineWidth, align, wrap, lineHeight, shadow, wrap && width] as const;
    const changed = this.words.changed(node.text, sharpness.value, ...style);
    if (changed) {
      text.text = node.text;
      text.resolution = sharpness.value;
      text.style = {
        fontFamily: family,
        fontSize,
        fill: color,
        align,
        lineHeight: fontSize * lineHeight,
        wordWrap: wrap,
        breakWords: true,
        wordWrapWidth: width,
        padding: outline === undefined ? 4 : outlineWidth,
        stroke: outline === undefined ? undefined : { color: outline, width: outlineWidth, join: 'round' },
        dropShadow: shadow ? { color: 0x6b3f2a, alpha: 0.28, blur: 5, distance: 7, angle: 1.1 } : undefined,
      };
    }
    if (!this.place.changed(width, height, align, node.anchorX, node.anchorY) && !changed) return false;
    const { left, right, top, bottom } = node.box();
    text.scale.set(1);
    if (!wrap && width && text.width > width) text.scale.set(width / text.width);
    const side = align === 'left' ? 0 : align === 'right' ? 1 : 0.5;
    text.anchor.set(side, 0.5);
    text.position.set(left + (right - left) * side, -(top + bottom) / 2);
    return true;
  }

  destroy() {
    this.container.destroy();
  }
}
