// Draws labels in the game's font.

import { faces } from 'virtual:letters';
import { type Renderer, Sprite, Texture, TextureSource } from 'pixi.js';
import type { Label } from '../engine';
import type { Art } from './art';
import { linesOf } from './lines';

/** State shared by all labels. */
export const writing = {
  /** Pixels per design unit. */
  sharpness: 2,
  /** Incremented when all labels must be drawn again. */
  edition: 0,
  /** The first `edition` since the graphics card last lost its textures. Labels of earlier editions have no texture. */
  firstKept: 0,
  /** False until the font has loaded or is known to be late. Until then, no label is drawn. */
  hasLetters: false,
  /** Milliseconds left in this frame for drawing new or outdated labels. The others are drawn in later frames. */
  left: Number.POSITIVE_INFINITY,
};

/** Texture sizes are rounded up to this step, so that a changing number rarely needs a new texture. */
const STEP_PIXELS = 32;

const FAMILIES = faces.map(({ family }) => `"${family}"`).join();

const SHADOW = { color: '#6b3f2a47', x: 3, y: 6, blur: 5 };

/**
 * All labels are drawn on one canvas. `willReadFrequently` keeps it in main memory, from where the upload is faster.
 */
const paper = document.createElement('canvas');
const pen = paper.getContext('2d', { willReadFrequently: true })!;

const css = (color: number) => `#${color.toString(16).padStart(6, '0')}`;
const widthOf = (text: string) => pen.measureText(text).width;

export class LabelArt implements Art {
  readonly container: Sprite;
  private readonly source = new TextureSource({ width: 1, height: 1 });
  /** The label's fields when it was last drawn. */
  private written: Partial<Label> = {};
  private edition = -1;

  constructor(
    private readonly node: Label,
    private readonly renderer: Renderer,
  ) {
    this.source.uploadMethodId = 'image';
    this.container = new Sprite(new Texture({ source: this.source, dynamic: true }));
    this.container.visible = false;
  }

  update(): boolean {
    if (!writing.hasLetters || !this.isStale()) return false;
    if (this.edition !== writing.edition && writing.left <= 0) return this.hideIfLost();
    const { text, color, width, height, anchorX, anchorY, fontSize, lineHeight } = this.node;
    const { align, wrap, outline, outlineWidth, shadow } = this.node;
    const look = { align, wrap, outline, outlineWidth, shadow };
    this.written = { text, color, width, height, anchorX, anchorY, fontSize, lineHeight, ...look };
    this.edition = writing.edition;
    this.container.visible = text !== '';
    if (!text) return true;
    const start = performance.now();
    this.write();
    writing.left -= performance.now() - start;
    return true;
  }

  /** Hides a label whose texture was lost, until it is drawn again. */
  private hideIfLost(): boolean {
    const { container } = this;
    if (!container.visible || this.edition >= writing.firstKept) return false;
    container.visible = false;
    return true;
  }

  /** Called for every label in every frame, so it compares field by field instead of in a loop. */
  private isStale(): boolean {
    const { node, written } = this;
    return (
      node.text !== written.text ||
      node.color !== written.color ||
      node.width !== written.width ||
      node.height !== written.height ||
      node.anchorX !== written.anchorX ||
      node.anchorY !== written.anchorY ||
      node.fontSize !== written.fontSize ||
      node.lineHeight !== written.lineHeight ||
      node.align !== written.align ||
      node.wrap !== written.wrap ||
      node.outline !== written.outline ||
      node.outlineWidth !== written.outlineWidth ||
      node.shadow !== written.shadow ||
      this.edition !== writing.edition
    );
  }

  private write() {
    const { node } = this;
    const { fontSize, align, width } = node;
    const { sharpness } = writing;
    const font = `${fontSize}px ${FAMILIES}`;
    pen.font = font;
    const lines = linesOf(node.text, node.wrap && width ? width : Number.POSITIVE_INFINITY, widthOf);
    const long = Math.max(...lines.map(widthOf));
    const lineHeight = fontSize * node.lineHeight;
    const rim = node.outline === undefined ? 0 : node.outlineWidth / 2;
    /** Margin around the text for its outline and shadow. */
    const room = rim + (node.shadow ? SHADOW.y + SHADOW.blur : 0) + 2;
    const pixels = (length: number) => Math.ceil(((length + room * 2) * sharpness) / STEP_PIXELS) * STEP_PIXELS;
    paper.width = pixels(long);
    paper.height = pixels(lineHeight * lines.length);
    const [wide, high] = [paper.width / sharpness, paper.height / sharpness];

    pen.font = font;
    pen.textAlign = align;
    pen.scale(sharpness, sharpness);
    const x = align === 'left' ? room : align === 'right' ? wide - room : wide / 2;
    const { actualBoundingBoxAscent: up, actualBoundingBoxDescent: down } = pen.measureText('国');
    const y = (high - lineHeight * (lines.length - 1) + up - down) / 2;
    this.draw(lines, (line) => [x, y + line * lineHeight]);
    this.upload();

    const factor = width ? Math.min(1, width / (long + rim * 2)) : 1;
    const { left, right, top, bottom } = node.box();
    const { container } = this;
    const reach = (room - rim) * factor;
    if (align === 'left') container.x = left - reach;
    else if (align === 'right') container.x = right + reach - wide * factor;
    else container.x = (left + right - wide * factor) / 2;
    container.y = -(top + bottom + high * factor) / 2;
    container.scale.set(factor);
  }

  /**
   * Draws the outlines of all lines before any letters, so that no outline covers a letter. The shadow belongs to the
   * outline, or to the letters if there is no outline.
   */
  private draw(lines: string[], place: (line: number) => [x: number, y: number]) {
    const { color, outline, outlineWidth, shadow } = this.node;
    if (shadow) {
      pen.shadowColor = SHADOW.color;
      pen.shadowOffsetX = SHADOW.x * writing.sharpness;
      pen.shadowOffsetY = SHADOW.y * writing.sharpness;
      pen.shadowBlur = SHADOW.blur * writing.sharpness;
    }
    if (outline !== undefined) {
      pen.lineJoin = 'round';
      pen.lineWidth = outlineWidth;
      pen.strokeStyle = css(outline);
      lines.forEach((line, i) => {
        pen.strokeText(line, ...place(i));
      });
      pen.shadowColor = 'transparent';
    }
    pen.fillStyle = css(color);
    lines.forEach((line, i) => {
      pen.fillText(line, ...place(i));
    });
  }

  private upload() {
    const { source, container } = this;
    source.resource = paper;
    source.resolution = writing.sharpness;
    source.update();
    this.renderer.texture.initSource(source);
    source.resource = null;
    container.texture.update();
  }

  destroy() {
    this.container.destroy({ texture: true, textureSource: true });
  }
}
