// A piece of something that is cut up and sold: it knows what it is worth, and is carried to the scale.

import { clamp, distance, type Node, type PolygonSprite, sigmaSum, type Touch, world } from '../../../engine';
import { levelItem } from '../item/levelItem';

/** How far it is lifted off the board in the hand. */
const LIFTED = 16;
/** So near the window's edge a finger hardly gets hold of it. */
const EDGE = 30;
/** What a finger has let go over the plate lies well inside its edge. */
const INSIDE_UNITS = 12;

export class TexturePlus extends levelItem {
  declare node: PolygonSprite;
  override inHand = { scale: 1.05 };
  override keepsGrip = true;
  /** The scale's rectangle. */
  plate!: Node;
  /** The area of the whole thing, and what that weighs or costs. */
  allArea = 1;
  _gratiy = 100_000;
  /** True while it lies on the scale. */
  inPlaste = false;
  /** True when a customer has bought it. */
  isSold = false;

  /** Its share of what the whole thing weighs or costs. */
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
    const { node, plate } = this;
    if (plate.contains(touch) || plate.contains(node.toWorld())) this.layOnPlate();
  }

  /**
   * Large pieces may hang far from the finger: what that has brought to the scale lies there with its middle, and counts.
   * None of it reaches over the plate's far edge, where the reading is.
   */
  private layOnPlate() {
    const { node, plate } = this;
    const at = node.inSpaceOf(plate);
    const [wide, high] = [plate.width / 2 - INSIDE_UNITS, plate.height / 2 - INSIDE_UNITS];
    const highest = clamp(plate.height / 2 - node.box().top, -high, high);
    const spot = { x: clamp(at.x, -wide, wide), y: clamp(at.y, -high, highest) };
    if (distance(at, spot) > 0) this.glide(plate.inSpaceOf(node.parent!, spot));
  }

  /** Brings it back into the window when it was pushed out. */
  comeBack() {
    const { x, y } = this.node.toWorld();
    if (x > EDGE && y > EDGE && x < world.view.width - EDGE && y < world.view.height - EDGE) return;
    this.goAstray();
    this.keepInSight();
  }
}
