// The scene of a shop whose customers order goods for an amount of money: the scale on the left, the cutting board on
// the right, the customer behind the board, and a cat that is not for sale.

import type { cuttery } from '../../../art/cutting';
import type { CustomerName } from '../../../art/people/customers';
import {
  Figure,
  Label,
  type Motion,
  Node,
  type Picture,
  type Point,
  PolygonSprite,
  type SheetData,
  Sprite,
} from '../../../engine';
import { catBehind, Idle } from '../../../resources/cat/figure';
import { keys } from '../../../resources/cat/motions';
import type { Clip } from '../../../sound/clip';
import { levelBundle, levelParts, levelRoot } from '../level/scene';
import type { Face } from '../shop/customer';
import { customers } from '../shop/scene';
import { speech } from '../shop/speech';
import type { LevelPriceMap } from './LevelPriceMap';
import { cuttingPlace } from './scene';

/** The far edge of the counter. */
const COUNTER = 50;
/** The middle of the tray on which everything is cut. */
const TRAY = { x: 170, y: -146 };

/** Each cut startles the cat. */
const startled: Motion = {
  seconds: 1.3,
  parts: {
    head: { y: keys([0, 0], [0.08, 14], [0.3, -12], [1, -12], [1.3, 0]) },
    earLeft: { angle: keys([0, 0], [0.1, 30], [1, 24], [1.3, 0]) },
    earRight: { angle: keys([0, 0], [0.1, -30], [1, -24], [1.3, 0]) },
    eyes: {
      look: [
        [0, 'eyes/sad'],
        [1.2, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/sad'],
        [1.2, 'mouth/smile'],
      ],
    },
  },
};

/** Positions behind the counter, relative to the middle of the screen. */
interface Standing {
  /** x of the tip of the speech bubble's tail, to the left of the customer. */
  bubble: number;
  /** The card with the order. */
  card: Point;
  /** x of the cat. */
  cat: number;
}

const STANDING: Standing = { bubble: 150, card: { x: -410, y: 134 }, cat: 532 };

interface Shop<Name extends CustomerName, Goods extends string> {
  pic: (
    name:
      | keyof ReturnType<typeof cuttery>
      | 'room'
      | 'inside'
      | 'card'
      | 'tag'
      | NoInfer<Name | `${Name}/${Face}` | Goods | `${Goods}/side`>,
  ) => Picture;
  sheet: SheetData;
  hint: string;
  sounds: Clip[];
  people: Name[];
  goods: [name: Goods, outline: Point[]][];
  crumbs: number[];
  standing?: Standing;
}

export function priceShop<Name extends CustomerName, Goods extends string>(
  level: number,
  Rules: new () => LevelPriceMap,
  { pic, sheet, hint, sounds, people: names, goods: things, crumbs, standing = STANDING }: Shop<Name, Goods>,
) {
  const map = () => {
    const { people, queue } = customers(names, pic, { counter: COUNTER, feet: -66, scale: 1.25 });
    const bubble = speech({ x: standing.bubble, y: 120 });
    const place = cuttingPlace(pic, {
      // Swipes may begin and end anywhere to the right of the scale, even over the customers.
      area: { x: 441, width: 1400, height: 1200 },
      knife: { x: 588, y: -170 },
      guide: TRAY,
      scale: { x: -448, y: -188 },
      unit: '元',
      most: 1,
      crumbs,
    });
    const body = { inside: pic('inside'), rim: pic('rim'), shade: pic('shade') };
    const goods = things.map(
      ([name, outline]) => new PolygonSprite(name, pic(name), outline, { ...body, side: pic(`${name}/side`) }, TRAY),
    );

    const wordNum = new Label('wordNum', '', { y: -24, width: 98, height: 34, fontSize: 28, color: 0xd9574a });
    const wordNumOrder = new Sprite('wordNumOrder', null, { y: 14 });
    const card = new Sprite('card', pic('card')).add(wordNum, wordNumOrder);
    const board = new Node('order', standing.card).add(card);

    const [sitting, ...paws] = catBehind(standing.cat, 0, 0.5) as [Figure, ...Node[]];
    const { data, position, scale } = sitting;
    const cat = new Figure('cat', { ...data!, motions: { ...data!.motions, startled } }, { ...position, scale }).with(
      Idle,
    );
    cat.part('tail')!.active = false;
    queue.add(cat);
    const holding = new Node('paws', { y: COUNTER }).add(
      ...paws,
      new Sprite('tag', pic('tag'), { x: standing.cat, y: -12 }),
    );

    const parts = levelParts(pic('room'), {
      behind: [queue, holding, board, ...place.behind],
      things: [place.pieces],
      front: [...place.front, bubble],
    });
    const { boardNode, scaleNode, forbidPic } = place;
    return levelRoot(level, parts).with(Rules, {
      ...parts,
      people,
      speech: bubble,
      boardNode,
      scaleNode,
      forbidPic,
      goods,
      card,
      wordNum,
      wordNumOrder,
      cat,
    });
  };
  return levelBundle(level, { map, sheet, hint, sounds });
}
