// A piece of goods that can be cut and carried to the scale. It knows its own weight or price.

import {
  by,
  clamp,
  distance,
  type Node,
  type Point,
  type PolygonSprite,
  run,
  sigmaSum,
  sineOut,
  type Touch,
  world,
} from '../../../engine';
import { levelItem } from '../item/levelItem';
import type { LevelCutMap } from './LevelCutMap';

/** How far a held piece is lifted off the board. */
const LIFTED = 16;
/** A piece whose middle is closer to the window's edge than this is hard to grab. */
const EDGE = 30;
/** The middle of a piece on the plate keeps this distance from the plate's edge. */
const INSIDE_UNITS = 12;
/** A piece may extend this far beyond the far edge of the counter. Any farther, it would cover the customer's face. */
const OVERHANG = 50;

export class TexturePlus extends levelItem<LevelCutMap> {
  declare node: PolygonSprite;
  override inHand = { scale: 1.05 };
  override keepsGrip = true;
  /** The weighing area of the scale. */
  plate!: Node;
  /** The area of the uncut goods. */
  allArea = 1;
  /** The weight or price of the uncut goods. */
  _gratiy = 100_000;
  /** True while the piece lies on the scale. */
  inPlaste = false;
  /** True after a customer has bought the piece. */
  isSold = false;

  /** The weight or price of this piece. */
  get biliArea() {
    return (sigmaSum(this.node.polygon) / this.allArea) * this._gratiy;
  }

  override onLoad() {
    super.onLoad();
    this.setData({ uuid: '', targetNodeArr: [] });
  }

  protected override canMove() {
    return !this.isSold;
  }

  protected override pickUp() {
    super.pickUp();
    this.node.lift = LIFTED;
  }

  protected override drop() {
    super.drop();
    this.node.lift = 0;
  }

  protected override dropped(touch: Touch) {
    const { node, map } = this;
    if (map.scale.isUnder(touch) || map.scale.isUnder(node.toWorld())) this.layOnPlate();
    else if (this.isInAir) this.goBack();
  }

  /** Whether the piece would hang in the air behind the counter, for example in front of a customer. */
  get isInAir() {
    const { node, map } = this;
    // The customers' parent lies at the far edge of the counter.
    const { y } = node.inSpaceOf(map.people[0]!.parent!);
    return y + node.box().top > OVERHANG;
  }

  /**
   * Moves the middle of the piece onto the plate, because the scale weighs only pieces whose middle lies on the plate.
   * Keeps the reading behind the plate visible.
   */
  private layOnPlate() {
    const { node, plate } = this;
    const at = node.inSpaceOf(plate);
    const [wide, high] = [plate.width / 2 - INSIDE_UNITS, plate.height / 2 - INSIDE_UNITS];
    const highest = clamp(plate.height / 2 - node.box().top, -high, high);
    const spot = { x: clamp(at.x, -wide, wide), y: clamp(at.y, -high, highest) };
    if (distance(at, spot) > 0) this.glide(plate.inSpaceOf(node.parent!, spot));
    // Even a piece that glides lies where the player has put it. Otherwise, a piece that it covers would move to the top.
    this.goAstray();
  }

  /** Moves the piece a little aside. */
  slip({ x, y }: Point) {
    const { node } = this;
    const from = node.positionAtRest;
    // From now on, the piece belongs there. It returns there when it is tapped.
    this.onChangeInitPos({ x: from.x + x, y: from.y + y });
    run(node, by(0.16, { x, y }, sineOut));
  }

  /** Brings the piece back into the window if it was pushed out. */
  comeBack() {
    const { x, y } = this.node.toWorld();
    if (x > EDGE && y > EDGE && x < world.view.width - EDGE && y < world.view.height - EDGE) return;
    this.goAstray();
    this.keepInSight();
  }
}
