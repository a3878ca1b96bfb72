// A board with a knife. A swipe makes a straight cut through all goods that it crosses. The parts slip aside, the
// lighter one farther.

import {
  angleBetween,
  backIn,
  boxesOverlap,
  by,
  Component,
  call,
  clamp,
  distance,
  type Effect,
  forever,
  inTurn,
  isInside,
  isMoving,
  lineCutPolygon,
  type Node,
  OneFinger,
  Particles,
  type Point,
  type Polygon,
  type PolygonSprite,
  pointBetween,
  run,
  SLANT,
  sigmaSum,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  thickness,
  to,
  together,
  turnTo,
  wait,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { strokeOver } from './stroke';
import { TexturePlus } from './TexturePlus';
import { uprightCut } from './uprightCut';

const SLIP_UNITS = 12;
/** A cut at most this far beside the dotted line follows the line. */
const BESIDE = 30;
const NUDGE_UNITS = 10;
/**
 * Pieces thinner than `size` can also be picked up by a touch beside them, even if a thicker piece lies there. The thinner
 * they are, the farther away the touch may be, up to `reach`. With a larger `reach`, a player who wants to cut beside a
 * slice would pick up the slice instead.
 */
const SLIM = { size: 40, reach: 18 };

const liesAt = ({ node }: TexturePlus, spot: Point) => isInside(node.polygon, node.toLocal(spot));

export class splitTexture extends Component {
  /** The parent of the pieces. */
  textureRoot!: Node;
  /** The knife. It turns along the swipe, and then returns to its position in the scene. */
  knife!: Node;
  /** Shows where the cut will go. Its anchor is at its left end. */
  line!: Node;
  /** A dotted line that suggests the first cut. */
  guide!: Node;
  /** The scale. No cut begins there. */
  scale!: Node;
  /** The weighing area of the scale. A swipe that ends there does not cut. */
  rectCheng!: Node;
  /** Crumbs that appear along a cut. */
  crumbs?: Effect;
  /** Whether pieces on the scale can be cut, too. */
  cutsOnScale = false;
  /** Called after each swipe that has cut something. */
  onCut?: () => void;

  textures: TexturePlus[] = [];
  /** The position at which the current goods were laid down. */
  middle: Point = { x: 0, y: 0 };
  /** True after the first cut: the player needs no more demonstration. */
  private isKnown = false;
  private readonly finger = new OneFinger(this);
  /** The path of the finger that holds the knife, in world coordinates. */
  private path: Point[] = [];
  /** The share of the goods that the first cut should take off. */
  private share = 0;
  /** The ends of the first cut, as the knife demonstrates it. */
  private cut: [Point, Point] = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];
  private rest = { x: 0, y: 0, angle: 0 };

  override onLoad() {
    const { node, knife, line, scale } = this;
    const { x, y, angle } = knife;
    this.rest = { x, y, angle };
    line.active = this.guide.active = false;
    // Without this, a touch close to a small piece would take the board or the scale instead of the piece.
    node.reach = scale.reach = () => 0;
    // The knife handles touches, too. Otherwise, a touch on the knife would take the goods below the knife.
    for (const taken of [node, knife]) this.finger.listen(taken);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) scale.on(type, this.swipedOnScale, this);
  }

  /** Removes all pieces. */
  clear() {
    for (const piece of this.textures) {
      piece.isSold = true;
      run(
        piece.node,
        to(0.25, { scale: 0 }, backIn),
        call((node) => node.destroy()),
      );
    }
    this.textures = [];
  }

  /** Lays goods on the board. `gratiy` is their weight or price. */
  lay(thing: PolygonSprite, gratiy: number) {
    this.clear();
    this.middle = thing.position;
    const whole = thing.copyOf(thing.polygon);
    this.textures.push(this.add(whole, sigmaSum(whole.polygon), gratiy));
    return whole;
  }

  private add(node: PolygonSprite, allArea: number, _gratiy: number): TexturePlus {
    const piece = node.addComponent(TexturePlus, { allArea, _gratiy, plate: this.rectCheng });
    this.textureRoot.add(node);
    const isCoveredAt = (spot: Point) =>
      this.textures
        .slice(this.textures.indexOf(piece) + 1)
        .some((above) => liesAt(above, spot) && thickness(above.node.polygon) >= SLIM.size);
    // A touch on a thicker piece takes a slice beside this piece, but not a slice below it.
    const isBelow = (touch: Point) => isCoveredAt(touch) && (liesAt(piece, touch) || isCoveredAt(node.toWorld()));
    node.reach = (touch) => {
      const reach = clamp(SLIM.size - thickness(node.polygon), 0, SLIM.reach);
      return reach && touch && isBelow(touch) ? 0 : reach;
    };
    return piece;
  }

  /** Forgets a piece that was sold. */
  remove(piece: TexturePlus) {
    this.textures = this.textures.filter((other) => other !== piece);
  }

  /** Moves a held piece above all others. It stays there after its release. */
  override lateUpdate() {
    this.teach();
    const held = this.textures.findIndex(({ isHeld }) => isHeld);
    if (held < 0 || held === this.textures.length - 1) return;
    this.textures.push(...this.textures.splice(held, 1));
    this.order();
  }

  private order() {
    this.textures.forEach((piece, depth) => {
      if (piece.isHeld) piece.initZindex = depth;
      else piece.onChangeInitZindex(depth);
    });
  }

  // ---- the swipe

  /** The knife may lie on the scale, but no cut begins there. */
  accepts({ startX, startY }: Touch) {
    return !Lite.myGame.isGameOver && this.node.contains({ x: startX, y: startY });
  }

  begin({ startX, startY }: Touch) {
    this.path = [{ x: startX, y: startY }];
    this.line.active = false;
    Lite.audio.playAudio('拖动音效');
    stop(this.knife);
  }

  follow(touch: Touch) {
    const { knife, line, path } = this;
    path.push({ x: touch.x, y: touch.y });
    knife.position = touch.in(knife.parent!);
    const { stroke } = this;
    line.active = stroke !== null;
    if (!stroke) return;
    const [from, to] = stroke.map((end) => line.parent!.toLocal(end)) as [Point, Point];
    line.set({ ...from, width: distance(from, to), angle: angleBetween(from, to) });
    // The handle is in the player's hand, and the tip points back along the cut.
    knife.angle = angleBetween(to, from) - 90;
  }

  release(touch: Touch) {
    this.line.active = false;
    this.putDown();
    if (touch.isInterrupted || Lite.myGame.isGameOver) return;
    if (!this.node.contains(touch) || this.rectCheng.contains(touch)) {
      // Without the knife, the player probably wanted to carry a piece to the scale, and has missed the piece.
      if (touch.target === this.knife) this.refuse(this.path);
      return;
    }
    const { stroke } = this;
    if (stroke && !this.useLineCutPolygon(...stroke)) this.explain(...stroke);
  }

  /** The cut that the finger has made so far. */
  private get stroke(): [from: Point, to: Point] | null {
    const stroke = strokeOver(this.path, (spot) => this.isGoods(spot));
    return stroke && this.guide.active ? this.ontoGuide(stroke) : stroke;
  }

  /** Moves a cut onto the dotted line if it runs close beside this line. */
  private ontoGuide([from, to]: [Point, Point]): [from: Point, to: Point] {
    const [top, bottom] = this.cut.map((end) => this.knife.parent!.toWorld(end)) as [Point, Point];
    const isBeside = [from, to].every(({ x }) => Math.abs(x - top.x) < BESIDE);
    if (!isBeside || Math.abs(to.y - from.y) < Math.abs(to.x - from.x)) return [from, to];
    // The goods may be taller on the line than under the finger. So a cut that leaves the goods goes to the line's end.
    const onto = (end: Point, lineEnd: Point) => (this.isGoods(end) ? { x: top.x, y: end.y } : lineEnd);
    return from.y > to.y ? [onto(from, top), onto(to, bottom)] : [onto(from, bottom), onto(to, top)];
  }

  /** Whether a piece that can be cut lies at this point. */
  private isGoods(spot: Point) {
    return this.textures.some((piece) => this.canBeCut(piece) && liesAt(piece, spot));
  }

  private swipedOnScale(touch: Touch) {
    // A finger that ends on the board probably wanted to take a piece there, and has missed the piece.
    if (touch.isInterrupted || Lite.myGame.isGameOver || this.node.contains(touch)) return;
    this.refuse([{ x: touch.startX, y: touch.startY }, touch]);
  }

  /** Tells a player who tries to cut a piece on the scale that nothing is cut there. */
  private refuse(path: Point[]) {
    if (!strokeOver(path, (spot) => this.textures.some((piece) => piece.inPlaste && liesAt(piece, spot)))) return;
    Lite.ui.showToast('秤上不能切，拿回来切');
    Lite.audio.playAudio('切不动');
  }

  /** Tells the player why a swipe over a piece did not cut it. */
  private explain(p: Point, q: Point) {
    const steps = Array.from({ length: 40 }, (_, i) => (i + 0.5) / 40);
    const isCrossed = ({ node }: TexturePlus, from: Point, to: Point) => {
      const [a, b] = [node.toLocal(from), node.toLocal(to)];
      return steps.some((at) => isInside(node.polygon, pointBetween(a, b, at)));
    };
    const piece = this.textures.find((one) => this.canBeCut(one) && isCrossed(one, p, q));
    if (!piece) return;
    const { node } = piece;
    const far = 2000 / distance(p, q);
    const [dx, dy] = [(q.x - p.x) * far, (q.y - p.y) * far];
    const [from, to] = [node.toLocal({ x: p.x - dx, y: p.y - dy }), node.toLocal({ x: q.x + dx, y: q.y + dy })];
    const isShort = lineCutPolygon(from, to, node.polygon).length > 0;
    Lite.ui.showToast(isShort ? '要一刀切到底' : '太薄了，切不下来');
    Lite.audio.playAudio('切不动');
    run(node, ...[6, -12, 9, -3].map((x) => by(0.05, { x })));
  }

  private putDown() {
    const { x, y, angle } = this.rest;
    stop(this.knife);
    run(
      this.knife,
      wait(0.25),
      to(0.3, { x, y }, sineInOut),
      call(() => this.guide.active && this.show()),
    );
    run(this.knife, wait(0.25), turnTo(0.3, angle, sineInOut));
  }

  // ---- the demonstration

  /**
   * Until the first cut, a dotted line shows how to take off this share of the goods. From time to time the knife
   * demonstrates the cut.
   */
  demonstrate(share: number) {
    this.share = share;
  }

  /** Shows the dotted line only while the goods are whole, at rest and not on the scale. */
  private teach() {
    const { guide, textures, textureRoot, share } = this;
    const [piece] = textures;
    const isDue =
      share > 0 &&
      !this.isKnown &&
      textures.length === 1 &&
      !!piece &&
      !piece.isHeld &&
      !piece.inPlaste &&
      !isMoving(piece.node);
    if (isDue === guide.active) return;
    guide.active = isDue;
    stop(guide);
    if (!isDue) return this.finger.isDown ? undefined : this.putDown();
    const { position, polygon } = piece.node;
    this.cut = uprightCut(polygon, share).map(({ x, y }) =>
      textureRoot.inSpaceOf(this.knife.parent!, { x: position.x + x, y: position.y + y }),
    ) as [Point, Point];
    const [from, end] = this.cut;
    guide.set({ x: from.x, y: (from.y + end.y) / 2, opacity: 230 });
    run(guide, forever(inTurn(to(0.8, { opacity: 110 }), to(0.8, { opacity: 230 }))));
    if (!this.finger.isDown) this.show();
  }

  private show() {
    const { knife, rest, cut } = this;
    const { x, y, angle } = rest;
    const [from, end] = cut;
    stop(knife);
    run(
      knife,
      forever(
        inTurn(
          wait(2),
          together(to(0.4, from, sineInOut), to(0.4, { angle: 0 }, sineInOut)),
          wait(0.15),
          to(0.7, end, sineInOut),
          wait(0.2),
          together(to(0.4, { x, y }, sineInOut), to(0.4, { angle }, sineInOut)),
        ),
      ),
    );
  }

  // ---- the cut

  private canBeCut(piece: TexturePlus) {
    return !piece.isSold && !(piece.isHeld && piece.isInAir) && (!piece.inPlaste || this.cutsOnScale);
  }

  /** Cuts along a line in world coordinates. Returns the number of pieces that were cut. */
  useLineCutPolygon(p: Point, q: Point): number {
    const { textureRoot } = this;
    const [from, to] = [textureRoot.toLocal(p), textureRoot.toLocal(q)];
    const length = distance(from, to);
    // The normal of the cut. It points towards the player.
    const [x, y] = [(to.y - from.y) / length, (from.x - to.x) / length];
    const across = x * SLANT > y ? { x, y } : { x: -x, y: -y };
    const beyond = ({ node: { x, y } }: TexturePlus) => (x - from.x) * across.x + (y - from.y) * across.y;
    const slips = new Map<TexturePlus, number>();
    let count = 0;
    for (const piece of [...this.textures]) {
      if (!this.canBeCut(piece)) continue;
      const { node } = piece;
      // The entrance animation of new goods may still be running.
      if (node.scale !== 1 && !piece.isHeld) {
        stop(node);
        node.scale = 1;
      }
      const polygons = lineCutPolygon(node.toLocal(p), node.toLocal(q), node.polygon);
      if (!polygons.length) continue;
      count++;
      piece.leaveHand();
      const whole = sigmaSum(node.polygon);
      const parts = this.splitTexture(piece, polygons).sort((a, b) => beyond(a) - beyond(b));
      for (const part of parts)
        slips.set(part, Math.sign(beyond(part)) * SLIP_UNITS * (1 - sigmaSum(part.node.polygon) / whole));
      // The parts keep the position of the piece in the drawing order.
      this.textures.splice(this.textures.indexOf(piece), 1, ...parts);
      this.crumble(piece, from, to);
    }
    if (!count) return 0;
    this.push(slips, across, beyond);
    for (const [piece, way] of slips) piece.slip({ x: across.x * way, y: across.y * way });
    this.scheduleOnce(() => this.textures.forEach((piece) => void piece.comeBack()), 0.2);
    this.order();
    this.isKnown = true;
    Lite.audio.playAudio('切开');
    this.onCut?.();
    return count;
  }

  /** Pushes the pieces on the board a little apart. The topmost piece stays where it is. */
  onClickFly() {
    const { middle } = this;
    for (const piece of this.textures.slice(0, -1)) {
      const { node, inPlaste, isHeld } = piece;
      const far = distance(middle, node);
      if (inPlaste || isHeld || far < 1) continue;
      piece.slip({ x: ((node.x - middle.x) / far) * NUDGE_UNITS, y: ((node.y - middle.y) / far) * NUDGE_UNITS });
    }
    this.scheduleOnce(() => this.textures.forEach((piece) => void piece.comeBack()), 0.2);
  }

  private splitTexture(piece: TexturePlus, polygons: Polygon[]): TexturePlus[] {
    const { node, allArea, _gratiy, inPlaste } = piece;
    stop(node);
    const others = polygons.slice(1).map((polygon) => this.add(node.copyOf(polygon), allArea, _gratiy));
    node.becomes(polygons[0]!);
    for (const other of others) other.inPlaste = inPlaste;
    return [piece, ...others];
  }

  /** Extends `slips` by the pieces that are in the way of the slipping pieces. */
  private push(slips: Map<TexturePlus, number>, across: Point, beyond: (piece: TexturePlus) => number) {
    const boxes = new Map(
      this.textures.map((piece) => {
        const { x, y } = piece.node;
        const { left, right, bottom, top } = piece.node.box();
        return [piece, { left: left + x, right: right + x, bottom: bottom + y, top: top + y }];
      }),
    );
    // This loop also visits the pieces that it adds, because pushed pieces push others.
    for (const [mover, way] of slips) {
      const { left, right, bottom, top } = boxes.get(mover)!;
      const [x, y] = [across.x * way, across.y * way];
      const reach = { left: left + x, right: right + x, bottom: bottom + y, top: top + y };
      for (const [piece, box] of boxes) {
        if (slips.has(piece) || piece.isHeld || piece.isSold || piece.inPlaste !== mover.inPlaste) continue;
        if (beyond(piece) * way > beyond(mover) * way && boxesOverlap(reach, box)) slips.set(piece, way);
      }
    }
  }

  private crumble({ node }: TexturePlus, from: Point, to: Point) {
    const { crumbs, textureRoot } = this;
    if (!crumbs) return;
    const { left, right, bottom, top } = node.box();
    const reach = Math.max(right - left, top - bottom);
    const length = distance(from, to);
    // Place the crumbs at the point of the cut that is nearest to the piece.
    const share = ((node.x - from.x) * (to.x - from.x) + (node.y - from.y) * (to.y - from.y)) / length ** 2;
    const spot = pointBetween(from, to, share);
    const area: [number, number] = [Math.min(length, reach), 6];
    const shower = new Particles(
      'crumbs',
      { ...crumbs, area },
      { ...spot, angle: angleBetween(from, to), zIndex: 999 },
    );
    textureRoot.add(shower);
    run(
      shower,
      wait(1),
      call(() => shower.destroy()),
    );
  }
}
