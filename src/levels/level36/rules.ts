// The player puts characters together from their parts, and places them in a frame.

import {
  backOut,
  call,
  distance,
  type Effect,
  isMoving,
  type Node,
  overlap,
  Particles,
  type Point,
  polar,
  run,
  set,
  stop,
  type Touch,
  to,
  wait,
  within,
} from '../../engine';
import { type Move, pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { levelPutItem, REST_SECONDS } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { wayIntoSight } from '../../gameform/script/level/sight';
import { hop, showSnap } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { FRAME } from './places';
import { CHARACTERS, kindOf, madeWith, OFFSETS } from './texts';

const COMMA = '逗号';
/** A dropped piece covers another piece if their distance is less than this. */
const COVERS = 44;
/** Ways to the places beside a piece, the best one first. */
const ASIDE = [
  { x: -50, y: 0 },
  ...[90, 180, 270, 360, 450, 540, 630, 720].flatMap((way) =>
    [180, 0, -90, 90, -135, -45, 135, 45].map((angle) => polar(way, angle)),
  ),
];
const LARGE = 1.6;
/** A mouth (口) grows when it has been released this many times, and shrinks after twice as many. */
const GROWS = 2;

/** A part or a complete character. It moves aside if it was dropped on another piece. */
class LevelPieceItem extends levelPutItem<levelMap36> {
  /** If the piece cannot stay where it is, the point beside which it can lie. */
  protected get crowdedAt(): Point | undefined {
    return this.coveredAt(this.node, [this]);
  }

  /**
   * Returns the position of another piece that this one would cover at `spot`. A gliding piece counts where it will lie.
   * `own`: the pieces that may be covered.
   */
  protected coveredAt(spot: Point, own: LevelPieceItem[]): Point | undefined {
    const others = this.map.pieces.filter((piece) => !own.includes(piece) && !piece.isPutOver);
    return others.map(({ lies }) => lies).find((lies) => distance(lies, spot) < COVERS);
  }

  protected override wayToRest() {
    const { node } = this;
    const { position } = node;
    const from = node.toWorld();
    const way = super.wayToRest();
    if (way) node.position = node.parent!.toLocal({ x: from.x + way.x, y: from.y + way.y });
    const { crowdedAt } = this;
    const isFree = ({ x, y }: Point) => {
      node.position = { x: crowdedAt!.x + x, y: crowdedAt!.y + y };
      return !this.crowdedAt && !super.wayToRest();
    };
    const isAside = crowdedAt && ASIDE.some(isFree);
    const to = node.toWorld();
    node.position = position;
    return isAside ? { x: to.x - from.x, y: to.y - from.y } : way;
  }
}

export class LevelPartItem extends LevelPieceItem {
  override inHand = { angle: 0 };
  override loose = {};
  /** The parts of an incomplete character that lie together, including this one. */
  parts: LevelPartItem[] = [this];
  /** Whether the player has turned the part: the mountain (山) with a tap, or the stroke (丿) by touching it. */
  isTurned = false;
  private released = 0;
  /** True after the part has been released for the first time. */
  private isKnown = false;
  /** The guiding hand that asks for a tap on this part. */
  private finger: Node | null = null;

  get kind() {
    return kindOf(this.node.name);
  }

  get isLarge() {
    return this.released >= GROWS;
  }

  override onLoad() {
    super.onLoad();
    // Only the mountain (山), the stroke (丿) and the mouths (口) react to taps.
    if (this.kind === '山' || this.kind === '丿') this.tapped = () => this.turn();
    if (this.kind === '口')
      this.tapped = () => {
        this.grow();
        if (!this.joins()) this.answerTap();
      };
  }

  override onDisable() {
    super.onDisable();
    if (this.finger?.isValid) this.finger.destroy();
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (this.kind === '丿') this.isTurned = true;
    if (this.kind === '山') this.node.scale = 1.3;
    else this.node.scale = this.isLarge ? LARGE : 1;
    this.node.angle = this.rightAngle;
  }

  override onTouchEnd(touch: Touch) {
    const { kind } = this;
    if (kind !== '口') this.node.scale = 1;
    if ((kind === '山' || kind === '丿') && !this.isKnown) Lite.audio.playAudio('物品吸附音效');
    this.isKnown = true;
    super.onTouchEnd(touch);
  }

  /** The angle at which the part fits the others. */
  private get rightAngle() {
    return this.kind === '山' && this.isTurned ? 90 : 0;
  }

  private turn() {
    this.isTurned = true;
    this.node.scale = 1;
    run(
      this.node,
      to(0.2, { angle: this.rightAngle }, backOut),
      call(() => void this.joins()),
    );
    Lite.audio.playAudio('物品吸附音效');
  }

  private grow() {
    this.released = this.map.isMade('回') ? 0 : (this.released + 1) % (2 * GROWS);
    if (this.released === GROWS) Lite.audio.playAudio('物品吸附音效');
    this.node.scale = this.isLarge ? LARGE : 1;
  }

  /**
   * Lets a mouth (口) swell briefly after a tap. The mouth grows only after the second tap. So after the first one, a
   * hand asks for another.
   */
  private answerTap() {
    const { scale } = this.node;
    run(this.node, to(0.1, { scale: scale * 1.2 }), to(0.15, { scale }));
    if (this.released && !this.isLarge) this.askForTap();
  }

  private askForTap() {
    if (!this.finger?.isValid) this.finger = pointAt(this.node, TAPS);
  }

  /** Makes a mouth (口) small again. Called when 回 is complete, because no other character needs a large mouth. */
  shrink() {
    this.released = 0;
    stop(this.node);
    this.node.scale = 1;
  }

  /**
   * Joins this part with the part on which it was dropped, if they belong together. If a mouth (口) does not fit, the
   * drop counts like a tap. This may change the size of the mouth. Then the mouth tries again.
   */
  override onHoming(): boolean {
    this.leaveOthers();
    if (this.joins()) return true;
    if (this.kind === '口') {
      this.grow();
      if (this.joins()) return true;
    }
    // First, the part may have to glide out from under a button.
    this.scheduleOnce(() => !this.isHeld && this.wayward?.beg(), REST_SECONDS);
    return false;
  }

  /** Takes the part out of its incomplete character. */
  private leaveOthers() {
    const others = this.parts.filter((part) => part !== this);
    for (const part of others) part.parts = others;
    this.parts = [this];
  }

  /** If this part belongs to the one below, the part that must first be turned or change its size. */
  private get wayward(): LevelPartItem | undefined {
    const [under] = this.near;
    if (!under) return undefined;
    const parts = [...under.parts, this];
    const [character] = madeWith(parts.map(({ kind }) => kind));
    return character ? waywardIn(character, parts) : undefined;
  }

  /** Stays on a part that it will fit after a tap. The tap does not move it, either. */
  protected override get crowdedAt(): Point | undefined {
    return this.parts.length > 1 || this.wayward || !this.drag?.isFar ? undefined : super.crowdedAt;
  }

  /** The parts on which this one lies, the nearest first. */
  private get near(): LevelPartItem[] {
    const { node } = this;
    return this.map.parts
      .filter((other) => !other.parts.some((part) => part === this || part.isCarried) && this.hits(node, other.node))
      .sort((a, b) => distance(a.node, node) - distance(b.node, node));
  }

  private joins(): boolean {
    for (const other of this.near) {
      const parts = [...other.parts, this];
      const [character] = madeWith(parts.map(({ kind }) => kind));
      if (!character || waywardIn(character, parts)) continue;
      if (parts.length === CHARACTERS[character]!.length) this.map.make(character, parts, other.node);
      else this.lieBeside(other, parts);
      return true;
    }
    return false;
  }

  /** Arranges the parts of an incomplete character where they cover no other piece, and no button covers them. */
  private lieBeside(other: LevelPartItem, parts: LevelPartItem[]) {
    for (const part of parts) part.parts = parts;
    const { lies } = other;
    const from = OFFSETS[other.kind]!;
    const spotOf = ({ kind }: LevelPartItem, way: Point) => {
      const { x, y } = OFFSETS[kind]!;
      return { x: lies.x + x - from.x + way.x, y: lies.y + y - from.y + way.y };
    };
    const here = { x: 0, y: 0 };
    const way = [here, ...ASIDE].find((one) => parts.every((part) => part.hasRoomAt(spotOf(part, one)))) ?? here;
    for (const part of parts) {
      part.node.angle = 0;
      // The dropped part glides there by itself.
      if (part === this) part.node.position = spotOf(part, way);
      else if (way !== here) part.glide(spotOf(part, way));
    }
    Lite.audio.playAudio('物品吸附音效');
    showSnap(this.map, this.node);
  }

  /** Whether the part can lie at this point, next to the others of its character. */
  private hasRoomAt(spot: Point): boolean {
    const { node, parts } = this;
    const { position } = node;
    node.position = spot;
    const isSeen = !wayIntoSight(node, this.map.buttons);
    node.position = position;
    return isSeen && !this.coveredAt(spot, parts);
  }

  /** Shows that the part would fit if it were turned, or had another size. */
  beg() {
    if (this.tapped) this.askForTap();
    if (isMoving(this.node)) return;
    const { angle } = this.node;
    if (this.kind === '口') {
      const scale = this.isLarge ? 1 : LARGE;
      run(this.node, to(0.15, { scale }), to(0.15, { scale: this.isLarge ? LARGE : 1 }));
    } else run(this.node, to(0.12, { angle: angle + 24 }), to(0.16, { angle: angle - 10 }), to(0.1, { angle }));
  }
}

/** Returns the part that is not ready for the character yet. This part must still be turned or change its size. */
function waywardIn(character: string, parts: LevelPartItem[]): LevelPartItem | undefined {
  if (character === '扫' || character === '千')
    return parts.find(({ kind, isTurned }) => (kind === '山' || kind === '丿') && !isTurned);
  const mouths = parts.filter(({ kind }) => kind === '口');
  const large = mouths.filter(({ isLarge }) => isLarge);
  if (character === '回') return large.length === 1 ? undefined : mouths.at(-1);
  return large[0];
}

/** A complete character, or the comma. */
export class LevelCharacterItem extends LevelPieceItem {
  /** Puts a new character into its cell if it appears there. Otherwise, the character leaves the frame. */
  appear() {
    if (this.onHoming()) return true;
    this.goAstray();
    this.keepInSight();
    return false;
  }

  protected override get crowdedAt() {
    return overlap(this.node, this.node, FRAME, FRAME) ? this.node.position : super.crowdedAt;
  }

  /**
   * Called when the character was dropped outside its own cell. If it lies on a different cell, it goes back.
   * Otherwise, the player would think that it belongs there.
   */
  protected override miss() {
    const { node } = this;
    const cells = this.map.hideItemNode.children;
    if (cells.some((cell) => within(node, cell.inSpaceOf(node.parent!), cell))) this.goBack();
  }
}

export class levelMap36 extends levelMap {
  /** Wood chips that fly when a character is complete. */
  chips!: Effect;
  /** The sleeping kitten that serves as the comma. */
  kitten!: Node;
  /** The kitten after a win, when it is awake. */
  kittenAwake!: Node;
  /** Dishes that appear after a win, because the text is about cooking at home. */
  feast!: Node[];

  /** Characters that are in the frame from the start. */
  fixed!: Node;

  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    effect: { name: 'ef_ganjing' },
    visitor: 0,
    slides: (map) => [...PLAIN_ENDING.slides(map), this.fixed],
  };

  override readonly items = [
    ...[...Object.keys(CHARACTERS), COMMA].map((named) => row(named, LevelCharacterItem)),
    row('', LevelPartItem),
  ];

  /** All parts and characters that the player can see. */
  get pieces(): LevelPieceItem[] {
    return this.things.flatMap((thing) => (thing.active && thing.getComponent(LevelPieceItem)) || []);
  }

  /** The parts that have not been used yet. */
  get parts(): LevelPartItem[] {
    return this.pieces.filter((piece) => piece instanceof LevelPartItem);
  }

  isMade(character: string) {
    return this.thing(character)!.active;
  }

  override readonly isPuzzle = true;

  /** The guiding hand demonstrates how to make the next character, part by part. */
  override moveOf(thing: Node): Move | null {
    if (!thing.getComponent(LevelPartItem)) return super.moveOf(thing);
    const character = this.open[0]!;
    const parts = this.partsFor(character);
    const wayward = waywardIn(character, parts);
    if (wayward) return thing === wayward.node ? { thing } : null;
    const [first, ...others] = parts;
    const next = others.find((part) => !first!.parts.includes(part));
    return thing === next?.node ? { thing, to: first!.node.toWorld() } : null;
  }

  /** The characters that are still to be made. */
  private get open() {
    return Object.keys(CHARACTERS).filter((character) => !this.isMade(character));
  }

  /** Returns the parts for a character. Prefers joined parts, and mouths (口) of the right size. */
  private partsFor(character: string): LevelPartItem[] {
    const size = character === '回' ? 1 : -1;
    const free = this.parts.sort(
      (a, b) => b.parts.length - a.parts.length || size * (Number(b.isLarge) - Number(a.isLarge)),
    );
    const take = (kind: string) => free.findIndex((part) => part.kind === kind);
    return CHARACTERS[character]!.map((kind) => free.splice(take(kind), 1)[0]!);
  }

  /**
   * Shows what is due: first a complete character that is not in the frame yet, then all parts of an unfinished
   * character, and the comma last.
   */
  override showDue() {
    const loose = this.things.filter(({ active, state: { tss } }) => active && tss && !tss.isPutOver);
    const whole = loose.find((thing) => thing.getComponent(LevelCharacterItem));
    const { open } = this;
    const character = open[(this.guide.turn - 1) % open.length];
    if (whole && (!character || whole.name !== COMMA)) return hop(whole);
    if (!character) return;
    const parts = this.partsFor(character);
    const wayward = waywardIn(character, parts);
    for (const part of parts) {
      if (part === wayward) part.beg();
      else hop(part.node);
    }
  }

  /** Replaces the parts with the complete character. If it appears over its own cell, it snaps into the cell. */
  make(character: string, parts: LevelPartItem[], place: Node) {
    const whole = this.thing(character)!;
    whole.position = place.position;
    for (const { node } of parts) node.active = false;
    whole.active = true;
    if (character === '回') for (const part of this.parts) if (part.kind === '口') part.shrink();
    Lite.audio.playAudio('合字');
    const chips = new Particles('chips', this.chips, place.position);
    this.view.add(chips);
    run(
      chips,
      wait(1),
      call(() => chips.destroy()),
    );
    if (whole.getComponent(LevelCharacterItem)!.appear()) return;
    showSnap(this, whole);
    run(whole, set({ scale: 0.5 }), to(0.25, { scale: 1 }, backOut));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.kitten.active = false;
    this.kittenAwake.active = true;
    Lite.audio.playAudio('小逗号');
    this.feast.forEach((dish, i) => {
      run(dish, wait(0.3 + i * 0.14), set({ active: true, scale: 0 }), to(0.3, { scale: 1 }, backOut));
    });
  }
}
