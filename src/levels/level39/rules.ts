// The player assembles an old phone from a row of parts, closes its cover, inserts the card, peels the film off the
// front, and opens the cat's message.

import {
  backOut,
  by,
  call,
  type Figure,
  forever,
  hide,
  inTurn,
  type Label,
  type Node,
  repeat,
  run,
  set,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
} from '../../engine';
import { setRules } from '../../gameform/script/item/levelItem';
import { closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop, quiver } from '../../gameform/script/motions';
import { pic as catLooks } from '../../resources/cat/figure';
import { Lite } from '../../script/framework/Lite';
import { UIScrollSelectNew } from '../../script/framework/ui/UIScrollSelectNew';
import { PhoneCall } from './call';
import { LINES } from './lines';
import { Card, Film, Part, Supper } from './parts';
import { pic } from './pictures';
import { NEAR, PARTS, type PartPlace } from './places';

/** The cover counts if it is dropped at most this far from the middle of the phone. */
const COVERS = 110;

const SHAKE = inTurn(
  repeat(6, inTurn(by(0.04, { angle: 1.5 }), by(0.08, { angle: -3 }), by(0.04, { angle: 1.5 }))),
  wait(0.7),
);

const SIGH = forever(inTurn(by(1.1, { scaleY: 0.016 }, sineInOut), by(1.1, { scaleY: -0.016 }, sineInOut)));

export class levelMap39 extends levelMap {
  /** The tray with the row of parts. */
  scollNode!: Node;
  /** The speech bubble that describes the part in the middle of the row. */
  desNode!: Node;
  imgTitle!: Label;
  imgDes!: Label;
  cover!: Node;
  /** The front of the finished phone. */
  phone!: Node;
  film!: Node;
  /** The animation on the phone's screen while the phone starts: two paws meet. */
  animNode!: Node;
  cat!: Figure;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    effect: { name: 'ef_ganjing' },
    slides: ({ view }) => [
      this.scollNode,
      this.phone,
      this.hideItemNode,
      ...view.children.filter(({ state }) => state.tss),
    ],
  };

  override readonly items = [
    ...Object.entries<PartPlace>(PARTS).map(([named, { grows = 1, after = [] }]) =>
      row(named, Part, () => ({
        missGoes: 'home',
        inHand: { scale: grows, angle: 0 },
        putScale: grows,
        missing: () => after.map((name) => this.thing(name)!).find(({ state }) => !state.tss?.isPutOver),
        initParent: this.hideItemNode,
      })),
    ),
    row('电话卡', Card, () => ({ missGoes: 'home', inHand: { scale: 1, angle: 0 }, initParent: this.view })),
    row('小鱼干', Supper, { inHand: { scale: 1.2, angle: 0 } }),
  ];

  get row(): UIScrollSelectNew {
    return this.scollNode.getComponent(UIScrollSelectNew)!;
  }

  private get call() {
    return this.phone.getComponent(PhoneCall)!;
  }

  /** Ten parts, the dried fish, the cover, the card, the film and the message. */
  protected override get total() {
    return 15;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.cover.active = this.phone.active = false;
    setRules(this.adopt(this.cover, levelPutItem, this.placesOf(this.cover)), {
      hits: closerThan(COVERS),
      missGoes: 'home',
      inHand: { scale: 1 },
      keepsGrip: true,
      initParent: this.hideItemNode,
    });
    this.film.on(TOUCH_START, this.holdFilm, this);
    this.row.selectEvents = [({ type }) => (type === 2 ? this.describe() : this.beQuiet())];
    this.row.onPull = (thing, touch) => {
      this.describe(thing);
      thing.state.tss?.seize(touch);
    };
    this.describe();
  }

  /** Whether an item can be taken. In the row, only the item in the middle can. */
  offers(thing: Node) {
    return thing.parent !== this.showItemNode || this.row.current === thing;
  }

  neededBeforeCard() {
    if (this.itemNumCur === 12) return null;
    const left = this.things.find(({ name, state }) => name !== '电话卡' && !state.tss?.isPutOver);
    return left ?? this.cover;
  }

  /** While the phone rings, returns the key to press next, or the film if it covers that key. */
  override get dueThings() {
    const { next } = this.call;
    if (next) return [next];
    return this.itemNumCur < 13 ? super.dueThings : [this.film];
  }

  // ---- what the cat says about the parts

  private describe(thing = this.row.current) {
    const name = thing?.name;
    if (!name || this.things.some(({ state }) => state.tss?.isHeld)) return;
    const [title, text] = LINES[name as keyof typeof LINES];
    if (this.desNode.active && this.imgTitle.text === title) return;
    this.imgTitle.text = title;
    this.imgDes.text = text;
    stop(this.desNode);
    this.desNode.set({ active: true, scale: 0.7 });
    run(this.desNode, to(0.2, { scale: 1 }, backOut));
  }

  private beQuiet() {
    this.desNode.active = false;
  }

  // ---- the steps

  protected override counted(thing: Node | null) {
    if (thing?.name === '小鱼干' && !this.isFed) this.sulk('sad');
    this.describe();
    if (this.itemNumCur === 11) this.bringCover();
    if (this.itemNumCur === 12) this.turnRound();
    if (this.itemNumCur === 13) this.lightUp();
  }

  private get isFed() {
    return this.thing('小鱼干')!.getComponent(Supper)!.isEaten;
  }

  /** Lets the cat look sad or angry, because the player has thrown away its dried fish. */
  private sulk(mood: 'sad' | 'angry') {
    const { cat } = this;
    cat.halt();
    for (const part of ['eyes', 'mouth'] as const) cat.part(part)!.picture = catLooks(`${part}/${mood}`);
    stop(cat);
    run(cat, SIGH);
  }

  private bringCover() {
    const { cover } = this;
    cover.active = true;
    const { x } = cover;
    cover.x = x - 500;
    run(cover, to(0.4, { x }, sineOut));
  }

  private turnRound() {
    const { hideItemNode, phone } = this;
    run(hideItemNode, wait(0.45), to(0.16, { scaleX: 0 }), hide, set({ scaleX: 1 }));
    phone.set({ active: true, scaleX: 0 });
    run(
      phone,
      wait(0.61),
      call(() => Lite.audio.playAudio('翻面')),
      to(0.2, { scaleX: 1 }, backOut),
    );
    this.row.show(this.thing('电话卡')!);
  }

  /** The phone starts: two paws meet on its screen. */
  private lightUp() {
    const { phone, animNode, scollNode } = this;
    this.beQuiet();
    run(scollNode, to(0.3, { y: -240 }), hide);
    run(phone, together(to(0.5, { x: 0, y: -12 }, sineOut), to(0.5, { scale: NEAR }, sineOut)));
    Lite.audio.playAudio('开机');
    phone.child('手机亮')!.active = animNode.active = true;
    const [hand1, hand2, clap, des] = ['hand1', 'hand2', '击掌', 'des'].map((name) => animNode.child(name)!) as [
      Node,
      Node,
      Node,
      Node,
    ];
    des.opacity = clap.opacity = 0;
    run(des, to(3, { opacity: 255 }));
    run(hand1, to(3, { x: -50 }, sineOut));
    run(hand2, to(3, { x: 50 }, sineOut));
    run(clap, wait(2.8), together(to(0.2, { opacity: 255 }), to(0.3, { scale: 1.2 }, backOut)));
    this.scheduleOnce(() => this.ring(), 3.5);
  }

  /** Called when the film is touched. Before the phone rings, shows what has to be done first. */
  private holdFilm() {
    if (this.film.getComponent(Film)) return;
    quiver(this.phone);
    const [first] = super.dueThings;
    if (!first) return;
    hop(first);
    this.guide.remindOf(first);
  }

  private ring() {
    const { phone, film: cover, animNode, view } = this;
    if (!this.isPlaying) return;
    animNode.active = false;
    this.call.hasFilm = () => cover.activeInHierarchy;
    this.call.isCovered = (key) => cover.activeInHierarchy && cover.contains(key.toWorld());
    this.call.onAnswered = () => this.answer();
    this.call.ring();
    run(phone, forever(SHAKE));
    // From now on, the film can be peeled off.
    cover.moveInto(view);
    cover.set({ scale: NEAR, zIndex: 1 });
    const item = this.adopt(cover, Film);
    setRules(item, { inHand: { scale: NEAR }, loose: { scale: NEAR }, clears: () => phone });
    const flap = cover.child('揭我')!;
    flap.set({ active: true, scale: 0 });
    run(flap, to(0.3, { scale: 1 }, backOut));
  }

  private answer() {
    stop(this.phone);
    this.phone.angle = 0;
    if (this.isFed) {
      this.call.infoNode.wear(pic('谢谢'));
      this.cat.play('glad', 0);
    } else this.sulk('angry');
    this.count();
  }
}
