// Plays the shops that cut goods to order: cuts off as much as the scale still lacks, and puts the piece on the scale.

import { getPolygonCenter, type Point, splitPolygon, world } from '../engine';
import type { LevelCutMap } from '../gameform/script/cut/LevelCutMap';
import { type LevelPriceMap, spoken } from '../gameform/script/cut/LevelPriceMap';
import type { TexturePlus } from '../gameform/script/cut/TexturePlus';
import { uprightCut } from '../gameform/script/cut/uprightCut';
import { Finger } from './grip';
import type { Hand } from './hand';
import { beside, sway, think } from './newcomer';

/**
 * Cuts with a swipe. `knife`: the position of the knife, if the finger takes the knife first. `mark`: the mark for the
 * picture in the hint, or an empty text.
 */
async function swipe(hand: Hand, [from, to]: [Point, Point], knife: Point | undefined, mark: string) {
  const size = { width: 10, height: 10 };
  const [start, end] = [hand.aim(from, size), hand.aim(to, size)];
  const finger = new Finger(knife ?? start);
  if (mark) {
    // Hold the knife beside the goods for the picture. Over the goods, the knife would already draw a line.
    finger.glide({ x: finger.place.x, y: start.y });
    finger.glide({ x: start.x - 42, y: start.y });
    await hand.mark(mark);
  }
  finger.glide(start);
  finger.glide(end);
  finger.lift();
}

/** Returns a point where a finger can take a piece, although others may lie on it. */
function gripOf({ node }: TexturePlus): Point | undefined {
  const { polygon } = node;
  const triangles = splitPolygon(polygon);
  const spots = [node.toWorld()];
  for (let at = 0; at < triangles.length; at += 3)
    spots.push(node.toWorld(getPolygonCenter(triangles.slice(at, at + 3).map((corner) => polygon[corner]!))));
  return spots.find((spot) => world.fingers.reach(spot) === node);
}

/** How a player estimates sizes, and how long that takes. */
interface Eye {
  guess: (share: number) => number;
  /** Typical distance between the intended cut and the real one, in units. */
  beside: number;
  think: () => void;
}
const SHARP: Eye = { guess: (share) => share, beside: 0, think: () => {} };

/** Estimates sizes like a newcomer: most guesses are less than 15 % off. */
export const newcomerEye = (hand: Hand): Eye => ({
  guess: (share) => share * (1 + sway(0.12)),
  beside: 3,
  think: () => think(hand, 2.4),
});

/** Words for the hint. */
interface Words {
  /** Text below the picture of the first cut. */
  cut?: string;
  /** Text below the picture that shows how a piece is dragged to the scale. */
  weigh?: string;
}

/** Cuts and weighs until the scale shows the target. */
export async function serveCut(
  hand: Hand<LevelCutMap>,
  target: number,
  tolerance: number,
  says: Words = {},
  eye = SHARP,
) {
  const { map } = hand;
  const { board, scale } = map;
  /** Number of pieces that were moved back to the board. Successive pieces go to different spots. */
  let aside = 0;
  const home = () =>
    board.textureRoot.toWorld({ x: board.middle.x + [0, -150, 150, 70, -70][aside++ % 5]!, y: board.middle.y });
  const worth = ({ biliArea }: TexturePlus) => biliArea;
  const lightFirst = (a: TexturePlus, b: TexturePlus) => worth(a) - worth(b);
  /** Returns the next spot on the scale. The pieces lie side by side. */
  const spot = () => {
    const count = scale.lying.length;
    return scale.rectCheng.toWorld({ x: [0, 70, -70][count % 3]!, y: (count % 2) * 30 });
  };
  /** The piece that was last taken off the scale. It does not return to the scale before it is cut. */
  let tooMuch: TexturePlus | undefined;
  for (let tries = 0; tries < 60 && map.isOrdering; tries++) {
    eye.think();
    if (!map.isOrdering || hand.findAll('addTimeWindow').length) return;
    const missing = target - scale.total;
    const isEnough = (weight: number) => Math.abs(weight - missing) < target * tolerance * 0.95;
    if (isEnough(0)) return;
    const free = board.textures.filter((piece) => !piece.inPlaste && gripOf(piece)).sort(lightFirst);
    const fitting = free.find((piece) => piece !== tooMuch && isEnough(eye.guess(worth(piece))));
    const heavier = free.filter((piece) => worth(piece) > missing);
    if (hand.strays('a cut anywhere')) {
      const { x, y } = free.at(-1)!.node.toWorld();
      hand.drag({ x: x - 330, y: y + 40 }, { x: x + 330, y: y - 40 });
    } else if (fitting) hand.drag(gripOf(fitting)!, spot());
    else if (missing < 0 || (tries % 12 === 11 && scale.lying.length)) {
      // The scale shows too much, or the missing rest is too small to be cut off. Take back the last piece.
      tooMuch = scale.lying.at(-1)!;
      hand.drag(gripOf(tooMuch) ?? tooMuch.node, home());
    } else if (heavier.length) {
      const piece = heavier.find((one) => one === tooMuch) ?? heavier[tries % heavier.length]!;
      const [from, to] = uprightCut(piece.node.polygon, Math.min(0.97, eye.guess(missing / worth(piece))));
      const before = new Set(board.textures);
      const ends = [from, to].map((end) => beside(piece.node.toWorld(end), eye.beside)) as [Point, Point];
      const line = [ends[0].x - 667, ends[0].y - 375, ends[1].y - 375].map(Math.round);
      const mark = says.cut ? `2 ${piece.node.name} (|${line}) "${says.cut}"` : '';
      await swipe(hand, ends, board.guide.active ? board.knife.toWorld() : undefined, mark);
      // If the swipe cut nothing, the piece lies too near the edge to leave room for the knife. Move it to the middle.
      if (board.textures.length === before.size) hand.drag(gripOf(piece) ?? piece.node, home());
      const [cut] = board.textures
        .filter((part) => part === piece || !before.has(part))
        .sort((a, b) => Math.abs(worth(a) - missing) - Math.abs(worth(b) - missing));
      const grip = cut && worth(cut) < missing * 1.5 && gripOf(cut);
      if (grip && says.weigh) {
        const finger = new Finger(grip);
        finger.glide({ x: grip.x + 30, y: grip.y + 30 });
        await hand.mark(`3 ${cut.node.name} (→rectCheng) "${says.weigh}"`);
        finger.glide(spot());
        finger.lift();
      } else if (grip) hand.drag(grip, spot());
      says = {};
    } else if (free.length) hand.drag(gripOf(free.at(-1)!)!, spot());
    hand.wait(0.4);
  }
}

/** Serves all customers of a shop in which they order goods for an amount of money. */
export async function servePrices(hand: Hand<LevelPriceMap>) {
  const { map } = hand;
  for (const customer of [1, 2, 3]) {
    for (let i = 0; i < 20 && !(map._currentPerson === customer && map.isOrdering); i++) hand.wait(0.5);
    hand.wait(0.4);
    if (customer === 1) {
      hand.wait(3);
      // The picture for the level list shows the customer, all the goods and the cat.
      await hand.mark('card 200,0,900');
    }
    const { money, graty, tolerance } = map.sale;
    const cut = `整个${spoken(graty)}，切${spoken(money)}元`;
    await serveCut(hand, money, tolerance, { cut, weigh: ['放到秤上', '大的那块放上去'][customer - 1] });
    await hand.mark(customer === 3 ? 'hint "少了添一片，多了拿回来切"' : `customer ${customer}`);
  }
  hand.wait(2);
}

/** Does the same as `servePrices`, but like a newcomer, who has to estimate the sizes. */
export async function servePricesRoughly(hand: Hand<LevelPriceMap>) {
  const { map } = hand;
  const goesOn = () => hand.isPlaying && !hand.findAll('addTimeWindow').length;
  for (const customer of [1, 2, 3]) {
    while (goesOn() && !(map._currentPerson === customer && map.isOrdering)) hand.wait(0.3);
    while (goesOn() && map._currentPerson === customer && map.isOrdering)
      await serveCut(hand, map.sale.money, map.sale.tolerance, {}, newcomerEye(hand));
  }
  hand.wait(2);
}
