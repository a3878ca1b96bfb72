// The player packs a suitcase. The washbag and the wallet have to be filled first, and forbidden items are thrown over
// the edge of the screen. At the end, the lid closes over the cat that sleeps in it.

import { backOut, call, forever, inTurn, type Node, repeat, run, shake, sineInOut, to, wait } from '../../engine';
import type { levelDropItem } from '../../gameform/script/item/levelDropItem';
import type { Rules } from '../../gameform/script/item/levelItem';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { Bag } from './bags';

const SWAY = forever(inTurn(to(0.5, { angle: 14 }, sineInOut), to(0.5, { angle: -10 }, sineInOut)));
const WRIGGLE = repeat(3, shake(0.06, { angle: 1.2 }));

export class levelMap40 extends levelMap {
  /** The open lid, with the cat in it. */
  lid!: Node;
  /** The lid from outside. */
  cover!: Node;
  tail!: Node;

  override readonly ending: Ending = { ...PLAIN_ENDING, winSounds: ['变干净', '收纳成功'] };
  override readonly rest = 1;

  override readonly items = [
    row('包', Bag, { putDepth: 'as the place', isPutOverCanMove: true }),
    row('', levelPutItem, { hits: anchorInside(), putDepth: 'as the place', isPutOverCanMove: true }),
  ];

  /** Forbidden items are held upright, because one of them is a bomb with a burning fuse. */
  override readonly litter: Rules<levelDropItem> = { inHand: { scale: 1.2, angle: 0 } };

  /** All items, including those that belong in the bags. */
  override get things() {
    return super.things.flatMap((thing) => [thing, ...(thing.getComponent(Bag)?.contents ?? [])]);
  }

  protected override setUpItems() {
    super.setUpItems();
    this.cover.active = this.tail.active = false;
  }

  /** Closes the lid before the win is shown. */
  protected override winning() {
    const { lid, cover } = this;
    // Nothing can be taken out of the closing suitcase.
    this.each((item) => {
      item.isAway = true;
    });
    Lite.audio.playAudio('关箱');
    run(
      lid,
      to(0.22, { scaleY: 0 }),
      call(() => {
        cover.set({ active: true, scaleY: 0 });
        run(
          cover,
          to(0.2, { scaleY: 1 }, backOut),
          call(() => this.shut()),
        );
      }),
    );
  }

  /** Called when the lid is closed. The suitcase wriggles, and the tail of the cat sticks out. */
  private shut() {
    const { cover, tail } = this;
    this.showItemNode.active = false;
    run(cover, wait(0.5), WRIGGLE, wait(0.6), WRIGGLE);
    tail.set({ active: true, scale: 0 });
    run(
      tail,
      to(0.25, { scale: 1 }, backOut),
      call(() => Lite.audio.playAudio('箱中猫')),
      SWAY,
    );
  }
}
