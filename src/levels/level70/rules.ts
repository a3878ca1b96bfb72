// The player packs a lunch box into which everything has to fit. A ham serves as a hammer: it breaks the cookie, whose
// crumbs go into the dish with the yogurt, and then shortens the bar of chocolate. The cat wants to have the lunch.

import {
  type Action,
  backOut,
  by,
  call,
  inTurn,
  type Node,
  type Picture,
  pop,
  repeat,
  run,
  Sprite,
  set,
  show,
  sineInOut,
  stop,
  to,
  wait,
} from '../../engine';
import { demonstrate, type Help, type Move } from '../../gameform/script/guide/pointing';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Crumbs, Hammer, Yogurt } from './helpers';
import { levelPutItem70 } from './packing';
import { pic } from './pictures';
import { GRID } from './places';

/** Position of the packed lunch after the win. */
const SERVED = { x: 0, y: -96 };
/** Scale of the packed lunch after the win. */
const CLOSE = 1.25;

/** The strikes of a hammer in the demonstration. */
const KNOCKS = repeat(2, inTurn(to(0.3, { angle: -50 }, sineInOut), to(0.1, { angle: 16 }), wait(0.15)));

/** Seconds that the chocolate takes to slide out of the box. Then `showHammer` demonstrates how to use the ham. */
const COMES_OUT_SECONDS = 0.6;

const COLOURS = { free: 0xffffff, due: 0xecedad, taken: 0x98d3b8 };

export class levelMap70 extends levelMap {
  /** The node that contains the cells of the box. */
  left!: Node;
  boxNode!: Node;
  paw!: Node;
  /** Whether the ham or the yogurt moves by itself. Meanwhile, the player cannot touch any item. */
  isBusy = false;
  isCookieBroken = false;
  isSmashed = false;
  isPoured = false;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净', '收纳成功'],
    extra: 200,
    hops: false,
    effect: { name: 'ef_ganjing' },
  };

  override readonly items = [
    row('ham', Hammer),
    row('suannai', Yogurt),
    row('cookie', Crumbs),
    row('toastDish', levelPutItem70, { missing: () => (this.isFilled ? null : this.cookie) }),
    row('chuiPhone', Chocolate, {
      // The ham has to break the cookie first, because it is used up after it has cracked the chocolate.
      missing: () => (this.isSmashed ? null : this.isCookieBroken ? this.thing('ham') : this.cookie),
      turns: 90,
    }),
    row('spoon', levelPutItem70, { turns: 90, isUpright: true }),
    row('', levelPutItem70),
  ];

  get cells() {
    return this.left.children;
  }

  get cookie() {
    return this.thing('cookie')!;
  }

  get phone() {
    return this.thing('chuiPhone')!.getComponent(Chocolate)!;
  }

  get dish() {
    return this.thing('toastDish')!.getComponent(levelPutItem70)!;
  }

  /** Whether an item lies in the box although it still has to be prepared. */
  get hasUnprepared() {
    return [this.phone, this.dish].some(({ isLaid, isPutOver }) => isLaid && !isPutOver);
  }

  private get isFilled() {
    return this.cookie.state.tss?.isPutOver === true;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.isBusy = this.isCookieBroken = this.isSmashed = this.isPoured = false;
    this.show([]);
  }

  /** Colours the cells: those that are taken, and those where the held item would lie. */
  show(cells: readonly Node[]) {
    for (const cell of this.cells)
      cell.color = cell.state.lock ? COLOURS.taken : cells.includes(cell) ? COLOURS.due : COLOURS.free;
  }

  override readonly isPuzzle = true;

  /** Until the chocolate is cracked, `showDue` demonstrates what to do, and no guiding hand is needed. */
  override showsItself() {
    return !this.isSmashed;
  }

  /**
   * Returns the move that would currently count for `thing`. If another item lies in the cells where `thing` belongs,
   * this is a tap on the other item. The tap sends that item home.
   */
  override moveOf(thing: Node): Move | null {
    const { tss } = thing.state;
    const intruder = tss instanceof levelPutItem70 ? tss.intruder : undefined;
    return intruder ? { thing: intruder } : super.moveOf(thing);
  }

  /** Demonstrates how the next item is prepared, or shows which item has to be turned or packed. */
  override showDue(help: Help) {
    const { dish } = this;
    if (!this.isCookieBroken) return this.showHammer();
    if (!this.isPoured) return this.showHow('suannai', pic('酸奶'), dish.node);
    if (!this.isFilled) return this.showHow('cookie', pic('饼干碎'), dish.node);
    if (!this.isSmashed) return this.showHammer();
    const across = this.things.find((thing) => (thing.state.tss as levelPutItem70).liesAcross)?.state.tss;
    if (across) return (across as unknown as levelPutItem70).askToBeTurned();
    super.showDue(help);
  }

  /** Demonstrates the ham on the cookie, or on the chocolate if the cookie is already broken. */
  showHammer() {
    this.showHow('ham', pic('火腿'), this.isCookieBroken ? this.phone.node : this.cookie, KNOCKS);
  }

  private showHow(name: string, picture: Picture, goal: Node, does?: Action) {
    const helper = this.thing(name)!;
    hop(helper);
    const { x, y } = goal.inSpaceOf(helper.parent!);
    demonstrate(helper, picture, does ? { x: x + 96, y: y + 40 } : { x, y }, does);
  }

  // ---- preparing the items

  breakCookie() {
    this.isCookieBroken = true;
    Lite.audio.playAudio('砸手机');
    this.cookie.child('nor')!.active = false;
    this.cookie.child('sui')!.active = true;
  }

  pourYogurt() {
    this.isPoured = true;
    const dan = this.dish.node.child('dan')!;
    run(dan, set({ active: true, scale: 0.2 }), to(0.5, { scale: 1 }, backOut));
  }

  /** Cracks the chocolate. Before the cookie is broken, this wastes the ham and is a mistake. */
  smashPhone(isTooEarly: boolean) {
    Lite.audio.playAudio('砸手机');
    this.isSmashed = !isTooEarly;
    this.phone.crack();
    if (!isTooEarly) return;
    this.reason = { wrong: this.phone.node, right: this.cookie };
    this.scheduleOnce(() => bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null), 1);
    this.onErrorGameOver(null, 1);
  }

  // ---- the end

  /** The packed lunch comes closer, and the cat tries to pull it away. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { paw, boxNode, left, showItemNode } = this;
    const lunch = [boxNode, left, showItemNode];
    for (const node of lunch) {
      const [x, y] = node === boxNode ? [0, 0] : [GRID.x * CLOSE, GRID.y * CLOSE];
      run(node, to(0.5, { x: SERVED.x - x, y: SERVED.y - y, scale: CLOSE }, backOut));
    }
    // The cat adds a fish in the cell that is still free.
    const gap = this.cells.find(({ state }) => !state.lock);
    const fish = new Sprite('鱼', pic('鱼'), { active: false });
    gap?.add(fish);
    run(fish, wait(0.6), show, pop());
    const tug = inTurn(by(0.3, { y: 44 }, sineInOut), by(0.5, { y: -22 }, sineInOut), wait(0.15));
    stop(paw);
    run(
      paw,
      wait(0.7),
      to(0.45, { x: 236, y: 142, angle: 0 }, sineInOut),
      wait(0.2),
      call(() => {
        Lite.audio.playAudio('喵');
        for (const node of [...lunch, paw]) run(node, repeat(3, tug));
      }),
    );
  }
}

/** The bar of chocolate. It takes up too many cells, until the ham cracks it and it is folded up. */
class Chocolate extends levelPutItem70 {
  private get look() {
    return (['nor', 'sui', 'chuip'] as const).map((name) => this.node.child(name) as Sprite);
  }

  protected override get blocks(): readonly Node[] {
    const shown = this.look.find(({ active }) => active)!;
    return shown.children.filter(({ name }) => name === 'xiaobaikuai');
  }

  /** Demonstrates at once how to shorten the bar. The whole bar fits into the box, but leaves too few cells free. */
  protected override callFor() {
    this.map.showHammer();
  }

  override comeOut() {
    super.comeOut();
    this.scheduleOnce(() => this.map.showHammer(), COMES_OUT_SECONDS);
  }

  crack() {
    const [nor, sui, chuip] = this.look as [Sprite, Sprite, Sprite];
    nor.active = false;
    sui.active = true;
    this.scheduleOnce(() => {
      sui.active = false;
      chuip.active = true;
      this.node.size = chuip.size;
      // The folded chocolate is square, so it does not need to be turned.
      this.turns = 0;
      this.node.angle = this.initAngle = 0;
      if (!this.isHeld) super.comeOut();
    }, 1);
  }
}
