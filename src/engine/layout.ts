// Components that position nodes: in rows, columns and grids, or at the edges of the parent or the window.

import { Component } from './component';
import type { Node } from './node';
import { world } from './world';

/**
 * Arranges the active children, in their order, whenever one is added, removed or resized. A child's scale does not
 * count: children that pop up or shrink under a finger do not move the others.
 */
export class Layout extends Component {
  type: 'row' | 'column' | 'grid' = 'row';
  spacing = 0;
  /** Distance between the rows of a grid; `spacing` by default. */
  rowSpacing?: number;
  /** Number of children in a row of a grid. By default, as many as fit into the node's width. */
  columns?: number;
  padding = 0;
  /**
   * Whether the node adapts to the size of its content. A row adapts its width, a column its height, and a grid both.
   * With "parent", a row or column is also at least as long as its parent. Scrolled lists need this.
   */
  fit: boolean | 'parent' = false;
  /** Whether the children start at the left or upper edge, or are centred. */
  from: 'start' | 'middle' = 'middle';
  /** Everything that the last layout depended on. */
  private readonly seen: unknown[] = [];

  override onEnable() {
    this.arrange();
  }

  override lateUpdate() {
    this.arrange();
  }

  /** Arranges the children now, if anything has changed. */
  arrange() {
    if (!this.look()) return;
    const kids = this.node.children.filter((kid) => kid.active);
    if (this.type === 'grid') this.grid(kids);
    else this.line(kids, this.type === 'row');
    // Record the node's new size, so that it does not trigger another layout.
    this.look();
  }

  /** Whether anything has changed since the last call. */
  private look(): boolean {
    const { node, seen } = this;
    let count = 0;
    let changed = false;
    const see = (value: unknown) => {
      if (seen[count] !== value) changed = true;
      seen[count++] = value;
    };
    see(node.width);
    see(node.height);
    if (this.fit === 'parent') {
      see(node.parent?.width);
      see(node.parent?.height);
    }
    for (const kid of node.children) {
      if (!kid.active) continue;
      see(kid);
      see(kid.width);
      see(kid.height);
    }
    if (seen.length !== count) changed = true;
    seen.length = count;
    return changed;
  }

  private line(kids: Node[], across: boolean) {
    const { node, spacing, padding } = this;
    const side = across ? 'width' : 'height';
    const total = kids.reduce((sum, kid) => sum + kid[side] + spacing, -spacing) + padding * 2;
    const least = this.fit === 'parent' ? (node.parent?.[side] ?? 0) : 0;
    if (this.fit) node[side] = Math.max(least, total);
    const { left, right, top, bottom } = node.box();
    const free = this.from === 'middle' ? (node[side] - total) / 2 : 0;
    let at = padding + free;
    for (const kid of kids) {
      const size = kid[side];
      if (across) {
        kid.x = left + at + size * kid.anchorX;
        kid.y = (top + bottom) / 2 + (kid.anchorY - 0.5) * kid.height;
      } else {
        kid.y = top - at - size * (1 - kid.anchorY);
        kid.x = (left + right) / 2 + (kid.anchorX - 0.5) * kid.width;
      }
      at += size + spacing;
    }
  }

  private grid(kids: Node[]) {
    const { node, spacing, padding, rowSpacing = spacing } = this;
    const [first] = kids;
    if (!first) return;
    const room = node.width - padding * 2;
    const columns = this.columns ?? Math.max(1, Math.floor((room + spacing) / (first.width + spacing)));
    const rows = Math.ceil(kids.length / columns);
    const width = columns * (first.width + spacing) - spacing;
    const height = rows * (first.height + rowSpacing) - rowSpacing;
    if (this.fit) node.size = { width: width + padding * 2, height: height + padding * 2 };
    const { left, top } = node.box();
    const startX = left + (node.width - width) / 2;
    const startY = top - (this.from === 'middle' ? (node.height - height) / 2 : padding);
    kids.forEach((kid, i) => {
      kid.x = startX + (i % columns) * (first.width + spacing) + first.width * kid.anchorX;
      kid.y = startY - Math.floor(i / columns) * (first.height + rowSpacing) - first.height * (1 - kid.anchorY);
    });
  }
}

/**
 * Keeps fixed distances to the edges of the parent or the window. Two opposite distances stretch the node. A node beside
 * the window's left or right edge also keeps clear of the notch.
 */
export class Edges extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Whether the distances are measured from the window's edges instead of the parent's. */
  ofWindow = false;
  private forget?: () => void;

  override onEnable() {
    this.forget = world.onResize(() => this.align());
    this.align();
  }

  /** The parent may have received its size after `onEnable`. */
  override start() {
    this.align();
  }

  override onDisable() {
    this.forget?.();
  }

  /** Must be called after a distance was changed. */
  align() {
    const { node, left, right, top, bottom } = this;
    const { parent } = node;
    if (!parent) return;
    // At distance 0, a node belongs to the edge itself. Any other distance keeps clear of the notch, even a negative one:
    // the shut shelf of the cat house sticks out of the window.
    const isBeside = Boolean(left ?? right);
    const box = this.ofWindow ? windowBox(parent, isBeside ? world.rims : undefined) : parent.box();
    if (left !== undefined && right !== undefined) node.width = box.right - right - box.left - left;
    if (top !== undefined && bottom !== undefined) node.height = box.top - top - box.bottom - bottom;
    const width = node.width * Math.abs(node.scaleX);
    const height = node.height * Math.abs(node.scaleY);
    if (left !== undefined) node.x = box.left + left + width * node.anchorX;
    else if (right !== undefined) node.x = box.right - right - width * (1 - node.anchorX);
    if (bottom !== undefined) node.y = box.bottom + bottom + height * node.anchorY;
    else if (top !== undefined) node.y = box.top - top - height * (1 - node.anchorY);
  }
}

function windowBox(parent: Node, rims = { left: 0, right: 0 }) {
  const low = parent.toLocal({ x: rims.left, y: 0 });
  const high = parent.toLocal({ x: world.view.width - rims.right, y: world.view.height });
  return { left: low.x, bottom: low.y, right: high.x, top: high.y };
}

/** Makes the node cover the whole window, wherever its parent is. */
export class FullWindow extends Component {
  private forget?: () => void;

  override onEnable() {
    const cover = () => {
      const { left, right, bottom, top } = windowBox(this.node.parent!);
      this.node.size = { width: right - left, height: top - bottom };
      this.node.position = { x: (left + right) / 2, y: (bottom + top) / 2 };
    };
    this.forget = world.onResize(cover);
    cover();
  }

  override onDisable() {
    this.forget?.();
  }
}
