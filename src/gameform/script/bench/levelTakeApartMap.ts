// Machines that are taken apart, cleaned and put together again. The parts are children of the machine, which is a part of
// the role like the pages on which they are cleaned; the steps say when:
//
//   { name: APART, part: '电视', things: 9, tray: [] },
//   { part: '外壳页', tray: ['海绵擦'], tool: '海绵擦', wipes: ['灰'] },
//   { name: REBUILT, part: '电视', things: 9, tray: [] },

import { Node, type Point } from '../../../engine';
import { levelStepMap } from './levelStepMap';
import { levelTakeApartPut } from './levelTakeApartPut';
import type { Track } from './steps';

/** The names of the two steps in which parts can be moved. */
export const APART = '拆开';
export const REBUILT = '装回';

export interface PartRow {
  /** The parts right behind it: they come out after it, and go back before it. */
  covers?: string[];
  /** Pulled out it flies off, and here it lies later, so large. Without this it lies where it was let go. */
  lies?: Point & { scale?: number };
}

export class levelTakeApartMap extends levelStepMap {
  machine!: Node;
  readonly parts: Record<string, PartRow> = {};

  get isApart() {
    return this.isAt(APART);
  }

  get isRebuilt() {
    return this.isAt(REBUILT);
  }

  get pieces(): Node[] {
    return this.machine.children.filter(({ name }) => this.parts[name]);
  }

  protected override setUpItems() {
    const { pieces } = this;
    const places = new Node('places');
    this.machine.children.forEach((child, depth) => {
      child.zIndex ||= depth;
    });
    for (const { name, x, y, angle, zIndex, width, height } of pieces)
      places.add(new Node(name, { x, y, angle, zIndex, width, height, active: false }));
    this.machine.add(places);
    for (const piece of pieces) {
      const { covers = [], lies } = this.parts[piece.name]!;
      piece.need(levelTakeApartPut).setData({
        uuid: this.node.uuid,
        targetNodeArr: places.children.filter(({ name }) => name === piece.name),
        map: this,
        above: pieces.filter(({ name }) => this.parts[name]!.covers?.includes(piece.name)),
        below: pieces.filter(({ name }) => covers.includes(name)),
        lies,
      });
    }
    super.setUpItems();
  }

  protected override begin(track: Track) {
    super.begin(track);
    if (track.step?.name !== REBUILT) return;
    this.shine(this.machine);
    for (const piece of this.pieces) piece.getComponent(levelTakeApartPut)!.comeBack();
  }

  /** Everything comes back without its "脏". */
  private shine(node: Node) {
    for (const child of node.children) {
      if (child.name === '脏') child.active = false;
      else this.shine(child);
    }
  }
}
