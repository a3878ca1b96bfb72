// The player puts everything that must stay dry into a cabinet with glass doors, and throws away whatever drips. All
// doors have to be shut before the plug goes in: otherwise, the damp air inside causes a short circuit.

import {
  call,
  distance,
  type Figure,
  fadeIn,
  hide,
  isMoving,
  type Label,
  type Node,
  overlap,
  repeat,
  run,
  set,
  shake,
  sineInOut,
  sineOut,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  wait,
} from '../../engine';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { Contained, levelCombItem } from '../../gameform/script/item/levelCombItem';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import { REACH, type Rules } from '../../gameform/script/item/levelItem';
import { anchorInside, type Hit, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Missing, needsAll } from '../../gameform/script/item/missing';
import { PowerPlug } from '../../gameform/script/item/PowerPlug';
import { CURTAIN_ENDING, type Ending, endWithLoss } from '../../gameform/script/level/ending';
import { highlight } from '../../gameform/script/level/highlight';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { endWithShortCircuit } from '../../gameform/script/level/machines';
import { showReason } from '../../gameform/script/level/reason';
import { showSparks } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { FIELDS } from './places';

/** Scale of loose items. There are many, so they are slightly smaller than in the cabinet. */
export const LOOSE = 0.8;

const FLASH = [to(0.05, { opacity: 200 }), to(0.4, { opacity: 0 })];

const HUMID = 88;
const DRY = 42;

/** Whether the item overlaps the middle of its place. */
const reaches: Hit = (item, place) => {
  const { width, height } = place;
  return overlap(item, item, place.inSpaceOf(item.parent!), { width: width * 0.4, height: height * 0.4 });
};

const HANDLING = { inHand: { scale: 1, angle: 0 }, missGoes: 'back', tilts: false } as const;

class Packed extends Contained {
  override inHand = HANDLING.inHand;
  override loose = { scale: LOOSE };
  override missGoes = HANDLING.missGoes;
  override tilts = HANDLING.tilts;

  /** Sends the item back if it was dropped on the wrong sleeve or case, and highlights the right one. */
  protected override miss() {
    const isOver = anchorInside();
    const packings = this.map.things.filter(({ state }) => state.tss instanceof Packing);
    if (!packings.some((packing) => isOver(this.node, packing))) return super.miss();
    this.goBack();
    const own = packings.find((packing) => packing.child('hideItemNode') === this.data.targetNodeArr[0]!.parent);
    if (own) highlight(own, () => !this.isPutOver);
  }
}

/** A sleeve or a case. Its contents have to be inside before it can be put away. */
class Packing extends levelCombItem {
  protected override readonly innerType = Packed;

  protected override innerRules() {
    return { canPutNode: this.canPutNode };
  }
}

/** The electric guitar stands behind the cabinet at first. On the floor, it lies in front of the cabinet. */
class Guitar extends levelPutItem<levelMap22> {
  protected override miss() {
    super.miss();
    const { hideDianGuitaNode, showItemNode } = this.map;
    this.parentNode = distance(this.node, this.initPos) ? showItemNode : hideDianGuitaNode;
    this.node.moveInto(this.parentNode);
  }
}

export class levelMap22 extends levelMap {
  /** Parent of the areas on which items may lie. */
  floors!: Node;
  /** The three glass doors from left to right. */
  doors!: Node[];
  /** The latches that open the doors, in the same order. */
  latches!: Node[];
  plugNode!: Node;
  /** A tag beside the cabinet. A tap on it brings out the plug. */
  plugBtnNode!: Node;
  puddles!: Node[];
  /** The node behind the cabinet that contains the electric guitar at first. */
  hideDianGuitaNode!: Node;
  anim!: Figure;
  gauge!: Node;
  warmth!: Node;
  /** Our cat outside in the rain. It leaves the window at the end. After a win, `dryCat` appears in the cabinet. */
  wetCat!: Node;
  lightning!: Node;
  dryCat!: Figure;
  private isCut = false;
  private humidity = HUMID;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    effect: { name: 'ef_ganjing' },
    slides: (map) => [...CURTAIN_ENDING.slides(map), this.hideDianGuitaNode],
  };

  /** Dripping things can be thrown into the basket or over the edge of the screen. */
  override readonly litter: Rules<levelDropItem> = { bin: () => this.view.find('湿衣篮'), missGoes: 'home' };

  /** Items cannot pass shut glass doors: the latch has to come first. */
  private readonly opened: Missing = (_item, place) => {
    const at = FIELDS.findIndex(({ x, width }) => place && Math.abs(place.x - x) < width / 2);
    return this.doors[at]?.state.isOpen === false ? this.latches[at] : null;
  };

  /** The amplifier is stuck as long as a speaker stands on it. Returns that speaker. */
  private readonly speaker = () =>
    this.things.find(({ name, state: { tss } }) => {
      if (name !== '音箱' || !tss || tss.isPutOver || tss.isHeld) return false;
      return distance(tss.initPos, tss.node.positionAtRest) < 10;
    });

  private get handling(): Rules<levelPutItem> {
    return { ...HANDLING, loose: { scale: LOOSE }, isPutOverCanMove: true, canPutNode: this.floors };
  }

  private readonly row = (
    named: string,
    type: new () => levelPutItem = levelPutItem,
    rules: () => Rules<levelPutItem> = () => ({}),
  ) => row(named, type, () => ({ ...this.handling, hits: reaches, missing: this.opened, ...rules() }));

  override readonly items = [
    ...['唱片套', 'VR盒'].map((named) => row(named, Packing, () => this.handling)),
    this.row('功放', levelPutItem, () => ({ stuck: this.speaker })),
    this.row('电吉他', Guitar, () => ({ initParent: this.showItemNode })),
    this.row(''),
  ];

  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.SHORT_CUT, this, () => {
      this.isCut = true;
      this.lose({ isTold: true });
    });
  }

  /** The number of all items, including the plug. */
  protected override get total() {
    return this.things.length + 1;
  }

  protected override setUpItems() {
    super.setUpItems();
    for (const { state } of this.things) {
      const item = state.tss;
      if (item instanceof Packing) item.missing = needsAll(item.missing, this.opened);
    }
    const guitar = this.thing('电吉他')!;
    guitar.parent = guitar.state.tss!.parentNode = this.hideDianGuitaNode;

    const { uuid } = this.node;
    this.plug.setData({ uuid });
    // Behind the cabinet, the plug cannot be picked up. Tapping or pulling its tag brings it out.
    this.plug.isAway = true;
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.plugBtnNode.on(type, this.onBtnPlug, this);
    for (const [i, door] of this.doors.entries()) this.fit(door.getComponent(LevelDoor)!, this.latches[i]!);
    this.showHumidity();
    this.schedule(this.breathe, 1.7);
  }

  private get plug() {
    return this.plugNode.child('插头')!.getComponent(PowerPlug)!;
  }

  /** The plug, or the tag that brings it out. */
  private get plugOrTag() {
    return this.plugBtnNode.active ? this.plugBtnNode : this.plug.node;
  }

  private fit(door: LevelDoor, latch: Node) {
    latch.reach = () => REACH;
    for (const type of [TOUCH_END, TOUCH_CANCEL])
      latch.on(type, (touch: Touch) => touch.isInterrupted || door.turn(touch), this);
    // When only the plug is left, or while the other hand carries it, a touch on the glass must not open the door.
    door.missing = (opens) => (opens && (this.plug.isDue || this.plug.isInUse) ? this.plugOrTag : null);
    door.onMoved = (isOpen) => run(latch, to(0.12, { angle: isOpen ? 90 : 0 }, sineInOut));
  }

  /** The weather gets worse: every third item in its place brings lightning. */
  protected override counted(thing: Node | null, isAdd: boolean) {
    this.showNext();
    if (isAdd && thing) this.dryBelow(thing);
    if (!isAdd || !thing || this.itemNumCur % 3 || this.itemNumCur === this.itemNumTotal) return;
    Lite.audio.playAudio('打雷');
    run(this.lightning, set({ active: true, opacity: 230 }), to(0.12, { opacity: 40 }), ...FLASH, hide);
  }

  /** When a dripping thing has been thrown away, the nearest puddle dries. */
  private dryBelow({ state: { tss } }: Node) {
    if (!(tss instanceof levelDropItem)) return;
    const away = (puddle: Node) => distance(puddle, tss.initPos);
    const [puddle] = [...this.puddles].sort((one, other) => away(one) - away(other));
    run(puddle!, to(1.2, { scale: 0.5, opacity: 0 }), hide);
  }

  private readonly isOpen = (latch: Node) => this.doors[this.latches.indexOf(latch)]!.state.isOpen === true;

  /** When everything is put away, highlights what comes next: the latches of open doors, then the plug. */
  private showNext() {
    const open = this.latches.filter(this.isOpen);
    if (!this.isPlaying || this.itemNumCur + open.length < this.itemNumTotal - 1) return;
    for (const latch of open) highlight(latch, () => this.isOpen(latch));
    if (open.length) return;
    for (const thing of this.dueThings) highlight(thing, () => this.isPlaying && this.dueThings.includes(thing));
  }

  private onBtnPlug(touch: Touch) {
    if (touch.isInterrupted || !this.isPlaying || isMoving(this.plugNode)) return;
    Lite.audio.playAudio('拖动音效');
    this.plugBtnNode.active = false;
    run(
      this.plugNode,
      to(0.5, { x: 0, y: 0 }, sineOut),
      call(() => {
        this.plug.isAway = false;
        this.warn();
        this.showNext();
      }),
    );
  }

  /** While it is too early for power, the visible plug and the dripping things spark, and the cat outside shakes. */
  private warn() {
    if (this.plug.isDue || !this.isPlaying) return;
    for (const thing of [this.plug.node, ...this.wetThings]) showSparks(thing);
    run(this.wetCat, repeat(3, shake(0.08, { angle: 9 })));
  }

  /** Dripping things that still lie about. */
  private get wetThings() {
    return this.dropItemNode.children.filter(({ state: { tss } }) => tss && !tss.isPutOver && !tss.isHeld);
  }

  /**
   * Returns the node that had to come before the plug: a dripping thing, a loose item, or the latch of an open door.
   */
  private get undone() {
    const loose = this.things.find(({ state: { tss } }) => tss?.isPutOver === false);
    return this.wetThings[0] ?? loose ?? this.latches.find(this.isOpen);
  }

  /** When everything else is done, the plug is due. */
  override get dueThings() {
    if (!this.plug.isDue) return super.dueThings;
    return [this.plugOrTag];
  }

  /** An open door is too narrow to point at. Point at its latch instead. */
  override get lastThing() {
    const last = super.lastThing;
    return (last && this.latches[this.doors.indexOf(last)]) ?? last;
  }

  private readonly breathe = () => {
    if (!this.isPlaying) return;
    this.humidity = HUMID + ((this.humidity + 3) % 5);
    this.showHumidity();
    if (!this.plugBtnNode.active) this.warn();
  };

  private showHumidity() {
    (this.gauge as Label).text = `湿度${this.humidity}%`;
  }

  protected override playEnding(isWin: boolean) {
    if (this.isCut) this.shortCircuit();
    else super.playEnding(isWin);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    Lite.audio.playAudio('变干净');
    this.dry();
  }

  /** The cabinet dries, and our cat moves in: it is the best place in the house. */
  private dry() {
    Lite.audio.playAudio('除湿');
    run(this.warmth, fadeIn(0.8));
    this.schedule(() => {
      if (this.humidity <= DRY) return;
      this.humidity -= 2;
      this.showHumidity();
    }, 0.06);
    const { y } = this.dryCat;
    this.leaveWindow();
    run(
      this.dryCat.set({ active: true, y: y - 190 }),
      wait(0.9),
      to(0.5, { y }, sineOut),
      call(() => this.dryCat.play('wave', 0)),
    );
  }

  private leaveWindow() {
    run(this.wetCat, to(0.5, { y: this.wetCat.y - 170 }, sineInOut), hide);
  }

  /** The level is lost immediately, and rings show why. The electric arc follows a second later. */
  private shortCircuit() {
    showReason({ wrong: this.plug.node, right: this.undone });
    this.leaveWindow();
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    this.scheduleOnce(() => {
      endWithShortCircuit(this, {
        arc: this.anim,
        over: this.plugNode.child('插头2')!,
        sound: '短路1',
        smoke: 'fx_dianyan',
        next: () => {
          bus.sendEventImmediately(FrameworkEvent.ONLY_SHOW_TAIL, null);
          endWithLoss(this, this.ending);
        },
      });
    }, 1);
  }
}
