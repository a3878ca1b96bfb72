// How to play the shops that sell by the cut: cut off what is missing on the scale, and lay it there.

import { getPolygonCenter, lineCutPolygon, type Point, sigmaSum, splitPolygon, world } from '../engine';
import type { levelCutMap } from '../gameform/script/cut/levelCutMap';
import type { levelPriceMap } from '../gameform/script/cut/levelPriceMap';
import type { TexturePlus } from '../gameform/script/cut/TexturePlus';
import { Lite } from '../script/framework/Lite';
import { Finger } from './grip';
import type { Hand } from './hand';

/** From so far outside to so far outside a piece the knife goes. */
const OVER = 24;

/** An upright cut that leaves this share of a piece on its right. */
function cutFor({ node }: TexturePlus, share: number): [Point, Point] {
  const { left, right, top, bottom } = node.box();
  let [low, high] = [left, right];
  const at = (x: number): [Point, Point] => [
    { x, y: top + OVER },
    { x, y: bottom - OVER },
  ];
  for (let i = 0; i < 24; i++) {
    const x = (low + high) / 2;
    const parts = lineCutPolygon(...at(x), node.polygon);
    const rest = parts.filter((part) => part.some((corner) => corner.x > x + 1));
    const area = parts.length
      ? rest.reduce((sum, part) => sum + sigmaSum(part), 0)
      : x < 0
        ? Number.POSITIVE_INFINITY
        : 0;
    if (area / sigmaSum(node.polygon) > share) low = x;
    else high = x;
  }
  return at((low + high) / 2);
}

/** A swipe of the knife; the picture of that name is taken on its way. */
async function swipe(hand: Hand, [from, to]: [Point, Point], mark?: string) {
  const size = { width: 10, height: 10 };
  const [start, end] = [hand.aim(from, size), hand.aim(to, size)];
  if (!mark) return hand.drag(start, end);
  const finger = new Finger(start);
  finger.glide({ x: start.x + (end.x - start.x) * 0.8, y: start.y + (end.y - start.y) * 0.8 });
  await hand.mark(mark);
  finger.glide(end);
  finger.lift();
}

/** Where a finger gets hold of a piece that others may lie upon. */
function gripOf({ node }: TexturePlus): Point | undefined {
  const { polygon } = node;
  const triangles = splitPolygon(polygon);
  const spots = [node.toWorld()];
  for (let at = 0; at < triangles.length; at += 3)
    spots.push(node.toWorld(getPolygonCenter(triangles.slice(at, at + 3).map((corner) => polygon[corner]!))));
  return spots.find((spot) => world.fingers.reach(spot) === node);
}

/** Cuts and weighs until the scale shows so much; `mark` is the picture of the first swipe. */
export async function serveCut(hand: Hand, target: number, tolerance: number, mark?: string) {
  const map = Lite.myGame.map as levelCutMap;
  const { board, scale } = map;
  /** The middle of the board. */
  const home = () => board.textureRoot.toWorld(board.middle);
  const worth = ({ biliArea }: TexturePlus) => biliArea;
  const lightFirst = (a: TexturePlus, b: TexturePlus) => worth(a) - worth(b);
  /** Side by side on the plate. */
  const spot = () => {
    const count = scale.lying.length;
    return scale.rectCheng.toWorld({ x: [0, 70, -70][count % 3]!, y: (count % 2) * 30 });
  };
  for (let tries = 0; tries < 60 && map.isOrdering; tries++) {
    const missing = target - scale.total;
    const isEnough = (weight: number) => Math.abs(weight - missing) < target * tolerance * 0.95;
    if (isEnough(0)) return;
    const free = board.textures.filter((piece) => !piece.inPlaste && gripOf(piece)).sort(lightFirst);
    const fitting = free.find((piece) => isEnough(worth(piece)));
    const heavier = free.filter((piece) => worth(piece) > missing);
    if (hand.strays('a cut anywhere')) {
      const { x, y } = free.at(-1)!.node.toWorld();
      hand.drag({ x: x - 330, y: y + 40 }, { x: x + 330, y: y - 40 });
    } else if (fitting) hand.drag(gripOf(fitting)!, spot());
    else if (missing < 0 || (tries % 12 === 11 && scale.lying.length)) {
      // Too much, or so little missing that no knife can cut it: what lies on top goes back to the board.
      hand.drag(gripOf(scale.lying.at(-1)!)!, home());
    } else if (heavier.length) {
      const piece = heavier[tries % heavier.length]!;
      const [from, to] = cutFor(piece, missing / worth(piece));
      const before = new Set(board.textures);
      await swipe(hand, [piece.node.toWorld(from), piece.node.toWorld(to)], mark);
      mark = undefined;
      // Too near the window's edge there is no room for the knife.
      if (board.textures.length === before.size) hand.drag(gripOf(piece) ?? piece.node, home());
      const [cut] = board.textures
        .filter((part) => part === piece || !before.has(part))
        .sort((a, b) => Math.abs(worth(a) - missing) - Math.abs(worth(b) - missing));
      const grip = cut && worth(cut) < missing * 1.5 && gripOf(cut);
      if (grip) hand.drag(grip, spot());
    } else if (free.length) hand.drag(gripOf(free.at(-1)!)!, spot());
    hand.wait(0.4);
  }
}

/** All customers of a shop that sells by value, one after the other. */
export async function servePrices(hand: Hand) {
  const map = Lite.myGame.map as levelPriceMap;
  for (const customer of [1, 2, 3]) {
    for (let i = 0; i < 20 && !(map._currentPerson === customer && map.isOrdering); i++) hand.wait(0.5);
    hand.wait(0.4);
    if (customer === 1) await hand.mark('card');
    const { money, tolerance } = map.sale;
    if (customer === 2) await serveCut(hand, money * 0.8, 0.01);
    await serveCut(hand, money, tolerance, customer === 2 ? 'hint' : `cut ${customer}`);
    await hand.mark(`customer ${customer}`);
  }
  hand.wait(2);
}
