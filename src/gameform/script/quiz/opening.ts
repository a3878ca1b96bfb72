// The opening of a quiz. On a stage in front of closed curtains, the cat shows the numbers three, two, one. Then the
// curtains open.

import {
  backOut,
  by,
  Component,
  call,
  DESIGN,
  type Figure,
  FullWindow,
  hide,
  Label,
  Node,
  type Picture,
  run,
  Sprite,
  type SpriteProps,
  set,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  to,
  WHITE,
  wait,
  world,
} from '../../../engine';
import { catBehind } from '../../../resources/cat/figure';
import { title } from '../../../resources/ui';
import { Lite } from '../../../script/framework/Lite';
import { StopPropagation } from '../../../script/framework/ui/StopPropagation';
import { pic } from '../../pictures';

/** How long the scene behind the closed curtains stays hidden. */
const DRAWN_SECONDS = 0.6;
/** How far each curtain slides to leave the window. */
const aside = () => Math.max(1000, world.view.width / 2);

export class Opening extends Component {
  /** The numbers 3, 2 and 1 of the countdown, in this order. */
  clocks!: Node[];
  /** Contains the heading, the cards and the board. */
  layerbg!: Node;
  /** The cat with the sign that shows the countdown. */
  board!: Node;
  /** The cards with the rules of the quiz. */
  cards!: Node[];
  /** Spectators in the first row. They hop at each number of the countdown. */
  viewers!: Node[];
  /** The stage. It sinks when the curtains open. */
  stage!: Node;
  /** The spotlight, and the darkness around it. */
  dark!: Node;
  /** The heading above the stage. */
  tipword!: Node;
  /** The left half of the curtains. */
  leftPicture!: Node;
  /** The right half of the curtains. */
  rightPicture!: Node;
  /**
   * The original opacity of each node behind the curtains. Stored, because the countdown may start again while the
   * nodes are hidden.
   */
  private readonly behind = new Map<Node, number>();
  /** The original y of each card. */
  private cardsAt?: number[];

  /**
   * Enlarges the whole opening until the curtains fill the height of the window. Shrinks the heading, the cards and the
   * board to fit a narrow window.
   */
  override update() {
    const curtain = this.leftPicture.height * this.node.parent!.worldMatrix().a;
    this.node.scale = Math.max(1, world.view.height / curtain);
    this.layerbg.scale = Math.min(1, world.view.width / DESIGN.width / this.node.worldMatrix().a);
  }

  /** Counts down, starts the music and opens the curtains. Calls `opened` when they are open. */
  begin(music: string, opened: () => void) {
    this.unscheduleAll();
    Lite.audio.stopMusic();
    this.waitBehind();
    this.letDownCards();
    let left = this.clocks.length;
    const count = () => {
      if (left === 0) return this.openCurtains(music, opened);
      Lite.audio.playAudio('倒计时1');
      const at = this.clocks.length - left--;
      this.clocks.forEach((clock, i) => {
        clock.active = i === at;
      });
      run(this.clocks[at]!, set({ scale: 0.4 }), to(0.25, { scale: 1 }, backOut));
      this.viewers.forEach((viewer, i) => {
        run(viewer, wait((i % 3) * 0.06), by(0.12, { y: 18 }, sineOut), by(0.16, { y: -18 }, sineIn));
      });
    };
    count();
    this.schedule(count, 1, this.clocks.length);
  }

  /**
   * Hides everything behind the closed curtains for a moment. This way, the scene is not drawn in the first frames of a
   * level. These frames already take long.
   */
  private waitBehind() {
    for (const node of this.node.parent!.children) {
      if (node === this.node || !node.active) continue;
      const opacity = this.behind.get(node) ?? node.opacity;
      this.behind.set(node, opacity);
      node.opacity = 0;
      this.scheduleOnce(() => node.set({ opacity }), DRAWN_SECONDS);
    }
  }

  /** Lowers the cards on their ropes, one after the other. */
  private letDownCards() {
    this.cardsAt ??= this.cards.map(({ y }) => y);
    this.cards.forEach((card, i) => {
      const y = this.cardsAt![i]!;
      stop(card);
      card.active = false;
      run(card, wait(0.25 + i * 0.25), set({ active: true, y: y + 480 }), to(0.45, { y }, backOut));
    });
  }

  private openCurtains(music: string, opened: () => void) {
    Lite.audio.playAudioMusic(music);
    Lite.audio.playAudio('倒计时2');
    for (const card of this.cards) run(card, by(0.3, { y: 560 }, sineIn));
    run(this.board, by(0.35, { y: -640 }, sineIn));
    run(this.dark, to(0.3, { opacity: 0 }));
    run(this.tipword, by(0.2, { y: 200 }, sineIn));
    for (const node of [this.stage, ...this.viewers]) run(node, by(0.35, { y: -360 }, sineInOut), hide);
    run(this.leftPicture, by(0.5, { x: -aside() }, sineInOut));
    run(
      this.rightPicture,
      by(0.5, { x: aside() }, sineInOut),
      call(() => {
        this.node.active = false;
        opened();
      }),
    );
  }
}

/** A rule of the quiz: a picture and a few short lines. */
type Rule = [picture: Picture, ...lines: string[]];

interface Show {
  /** Colour of the curtains. */
  color: number;
  heading: string;
  /** Something that the cat wears, positioned relative to its head. */
  wears: Sprite;
  rules: [left: Rule, right: Rule];
}

/** Spectators in the first row: distance from the middle, and scale. */
const VIEWERS = [
  [-760, 1],
  [-560, 0.86],
  [-372, 1.04],
  [-170, 0.8],
  [34, 0.98],
  [226, 0.84],
  [420, 1.06],
  [618, 0.9],
  [800, 1],
] as const;

const ROPE = { width: 5, height: 360, color: 0x7a4526 };
const PICTURE = 124;

function ruleCard([picture, ...lines]: Rule, side: 1 | -1): Node {
  const scale = Math.min(1, PICTURE / picture.height, 240 / picture.width);
  return new Node('card', { x: side * 432, y: 64, angle: side * -3 }).add(
    ...[-100, 100].map((x) => new Sprite('rope', WHITE, { ...ROPE, x, y: 314 })),
    new Sprite('paper', pic('quiz/card')),
    new Sprite('picture', picture, { y: 56, scale }),
    ...lines.map((text, i) => new Label('tip', text, { y: -42 - (i + (2 - lines.length) / 2) * 50, fontSize: 40 })),
  );
}

export function opening({ color, heading, wears, rules }: Show): Node {
  /** Creates one half of the curtains or of the stage. In very wide windows, a mirrored copy continues the half. */
  const half = (name: string, picture: Picture, x: number, props: SpriteProps = {}) => {
    const more = new Sprite('more', picture, { x: 2 - picture.width, scaleX: -1, zIndex: -1, ...props });
    return new Sprite(name, picture, { x, scaleX: -Math.sign(x), ...props }).add(more);
  };
  const curtain = (name: string, side: 1 | -1) => half(name, pic('quiz/curtain'), side * 455, { color });
  const leftPicture = curtain('leftPicture', -1);
  const rightPicture = curtain('rightPicture', 1);
  const clocks = [3, 2, 1].map((number) => title(`clock${number}`, String(number), { y: 14, fontSize: 190 }));
  const viewers = VIEWERS.map(
    ([x, scale]) => new Sprite('viewer', pic('quiz/viewer'), { x, y: -312 + 70 * scale, anchorY: 1, scale }),
  );
  const stage = new Node('stage', { y: -425 }).add(...[-459, 459].map((x) => half('half', pic('quiz/stage'), x)));
  const [cat, ...paws] = catBehind(0, 138, 0.78);
  (cat as Figure).part('head')!.add(wears);
  const board = new Node('board', { y: -112 }).add(new Sprite('sign', pic('quiz/sign'), { scale: 1.12 }), ...clocks);
  board.add(cat!, ...paws);
  const cards = rules.map((rule, i) => ruleCard(rule, i ? 1 : -1));
  const dark = new Node('light').add(
    new Sprite('dark', pic('quiz/dark'), { scaleX: 2.2, scaleY: 2, mode: 'wide' }),
    new Sprite('spot', pic('quiz/spot'), { y: -10, scaleX: 1.1, scaleY: 1.2, opacity: 120 }),
  );
  const tipword = title('tipword', heading, { y: 312, fontSize: 84 });
  const layerbg = new Node('layerbg').add(tipword, ...cards, board);
  return new Node('layer_panel')
    .with(FullWindow)
    .with(StopPropagation)
    .add(leftPicture, rightPicture, dark, stage, layerbg, ...viewers)
    .with(Opening, { clocks, board, cards, viewers, dark, tipword, layerbg, stage, leftPicture, rightPicture });
}
