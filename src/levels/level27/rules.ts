// The player tidies a bedroom: puts everything in its place, throws litter into the bin, wipes the graffiti off the
// walls, and hangs the towel back on its hook.

import { type Node, stop, type Touch, within } from '../../engine';
import { type Help, STROKES } from '../../gameform/script/guide/pointing';
import type { Rules } from '../../gameform/script/item/levelItem';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { LevelItemData } from '../../gameform/script/records';
import { circle } from '../../gameform/script/scratch/circle';
import { countWhole, isComplete, Scratch_ticket, thickestLeft } from '../../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../../script/framework/Lite';

/** A drawing on the wall counts as wiped off when at most this much of it is left. */
const LEFT_PERCENT = 5;

/** An item that is scaled and mirrored like its place. */
export class level27PutItem extends levelPutItem<levelMap27> {
  override missGoes = 'home' as const;
  override hits = anchorInside();
  override putDepth = 'as the place' as const;
  override putScale = 'as the place' as const;

  protected override keeper(place: Node) {
    return place.parent;
  }
}

/** The towel. It wipes the graffiti over which it is dragged. */
export class level27TicketItem extends level27PutItem {
  private get layers() {
    return this.map.graffiti;
  }

  override setData(data: LevelItemData) {
    super.setData(data);
    this.layers.forEach(countWhole);
  }

  /** The towel wipes under the finger, even if the finger has taken it off its hook by a corner. */
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.drag!.grip = { x: 0, y: 0 };
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const point = this.node.toWorld();
    for (const layer of this.layers) layer.getComponent(Scratch_ticket)!.setClearMask(point);
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    for (const layer of this.layers) {
      layer.getComponent(Scratch_ticket)!.touchEndEvent();
      if (!isComplete(layer, LEFT_PERCENT)) continue;
      layer.active = false;
      Lite.audio.playAudio('变干净');
      this.report(true);
    }
  }

  /** The guiding hand takes the towel to the graffiti and rubs, as long as some is left. */
  override get destination() {
    const [layer] = this.layers;
    return layer?.inSpaceOf(this.node.parent!, thickestLeft(layer)) ?? super.destination;
  }

  override get gesture() {
    return this.layers.length ? STROKES : undefined;
  }

  protected override goHome() {
    super.goHome();
    this.hang();
  }

  /** Called after a tap or an interrupted touch. */
  protected override goBack() {
    super.goBack();
    this.hang();
  }

  /** The towel counts as put away again when it is back on its hook. */
  private hang() {
    const hook = this.data.targetNodeArr.find((place) => !place.state.lock && this.hits(this.node, place));
    if (hook) this.put(hook);
  }
}

/** Litter. It goes into the bin, which must be in its place first. */
export class level27DropItem extends level27PutItem {
  override tilts = false;
  override missing = needs(() => this.map.trashNode);

  override onAreaAngle() {}

  override get destination() {
    return this.map.trashNode.child('target')!.inSpaceOf(this.node.parent!);
  }

  override onHoming(): boolean {
    const { trashNode } = this.map;
    const opening = trashNode.child('target')!;
    const isIn = within(this.node, opening.inSpaceOf(this.node.parent!), opening);
    if (!this.canStayIn(isIn ? trashNode : null)) return false;
    this.isPutOver = true;
    this.node.active = false;
    this.placed();
    return true;
  }
}

/**
 * For each fastened item: the item that holds it (`on`), and whether this holder can still be moved (`bindType`).
 * - 1: The holder can no longer be moved.
 * - 2: The player can take the holder away again. The fastened item then comes off.
 */
const PARTNERS: Record<string, { on: string; bindType: 1 | 2 }> = {
  bind3: { on: '4', bindType: 2 },
  bind15: { on: '16', bindType: 1 },
  bind17: { on: '18', bindType: 1 },
};

/** An item that is fastened to another one. The other one must be in its place first. */
export class level27BindItem extends level27PutItem {
  override missing = needs(() => this.partner && this.map.thing(this.partner.on));

  private get partner() {
    return PARTNERS[this.node.name];
  }

  override update() {
    super.update();
    const stands = !this.missing(this, null);
    if (!this.isPutOver || this.partner?.bindType !== 2 || stands || !this.map.isPlaying) return;
    const { node } = this;
    const from = node.toWorld();
    // Stop this item if it is still snapping into its place.
    stop(node);
    this.unlock();
    node.parent = this.parentNode;
    node.scale = 1;
    this.goHome();
    this.settle(from);
  }
}

export class levelMap27 extends levelMap {
  /** The graffiti: scratch layers "ticket1" to "ticket4". */
  ticketNode!: Node;
  /** Parent of the surfaces on which items may lie. */
  canPutNode!: Node;
  /** The bin, which is an item itself. Its child "target" is the opening. */
  trashNode!: Node;

  override readonly ending: Ending = { ...PLAIN_ENDING, effect: { name: 'ef_ganjing', scale: 1.5 }, visitor: 0 };

  override readonly items = [
    row('bind', level27BindItem, () => this.movable),
    row('ticket19', level27TicketItem, () => this.movable),
    // These two cannot be picked up again, since another item is fastened to them.
    ...['16', '18'].map((named) => row(named, level27PutItem, () => ({ canPutNode: this.canPutNode }))),
    row('', level27PutItem, () => this.movable),
  ];

  /** If everything is put away, but graffiti is left, the towel is due. */
  override get dueThings() {
    const due = super.dueThings;
    return due.length || !this.graffiti.length ? due : [this.thing('ticket19')!];
  }

  override showDue(help: Help) {
    super.showDue(help);
    if (this.things.every(({ state }) => !state.tss || state.tss.isPutOver))
      for (const layer of this.graffiti) circle(layer);
  }

  /** The graffiti that is left. `ticketNode` may also contain rings that mark it. */
  get graffiti() {
    return this.ticketNode.children.filter((node) => node.active && node.getComponent(Scratch_ticket));
  }

  private get movable(): Rules<levelPutItem> {
    return { isPutOverCanMove: true, canPutNode: this.canPutNode };
  }

  /** All items, and the graffiti. */
  protected override get total() {
    return this.things.length + this.ticketNode.children.length;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.hideItemNode.active = true;
    this.hideItemNode.children.forEach((place, index) => {
      place.zIndex = index;
      place.active = place.name === 'noMove';
    });
    for (const layer of this.ticketNode.children) {
      const size = layer.name === 'ticket3' ? 100 : 50;
      layer.getComponent(Scratch_ticket)!.onInit(size, size);
    }
  }

  protected override setUpDropItem(litter: Node) {
    this.adopt(litter, level27DropItem).canPutNode = this.canPutNode;
  }
}
