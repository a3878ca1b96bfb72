// Items that are thrown about, even out of the window, can always be reached again.

import { expect, test } from 'vitest';
import { type Node, random, world, worldBox } from '../../src/engine';
import { levelItem } from '../../src/gameform/script/item/levelItem';
import { isDecided } from '../../src/play/careless';
import { Hand, type Play } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enter, levels, playsOf } from '../support/levels';

const SEED = Number(process.env.SEED ?? 1);
const THROWS = 25;

/** Returns all movable items that are not in their places yet. */
function loose(node: Node, found: Node[] = []) {
  const item = node.getComponent(levelItem);
  if (item && !item.isPutOver && !node.state.hiddenBy) found.push(node);
  for (const child of node.children) if (child.active) loose(child, found);
  return found;
}

function isInReach(thing: Node) {
  const { x, y } = thing.toWorld();
  const { buttons } = Lite.ui.getUIForm('gameForm')!;
  const covers = buttons.map(worldBox).filter((box) => x > box.left && x < box.right && y > box.bottom && y < box.top);
  return x > 0 && x < world.view.width && y > 0 && y < world.view.height && !covers.length;
}

/** Whether the player can reach the item, or another item in which it lies. Dragging that other item moves both. */
const canBeHad = (thing: Node, _: number, things: Node[]) =>
  things.some((other) => isInReach(other) && (other === thing || other.contains(thing.toWorld())));

const BEGUN = new Error('an item can be thrown');

/**
 * Plays until an item can be thrown. In some levels, items first have to come out of a box. Returns false if no item
 * can ever be thrown.
 */
async function untilLoose(win: Play, view: Node) {
  const { fingers } = world;
  const { start } = fingers;
  fingers.start = (id, point) => {
    if (loose(view).some(isInReach)) throw BEGUN;
    start.call(fingers, id, point);
  };
  try {
    await win(new Hand());
    return false;
  } catch (error) {
    if (error !== BEGUN) throw error;
    return true;
  } finally {
    fingers.start = start;
  }
}

test.for(levels)('thrown items can always be reached again in level %i', async (level, { skip }) => {
  const { win } = await playsOf(level);
  await enter(level, SEED);
  const map = Lite.myGame.map!;
  const { view } = map;
  const hand = new Hand();
  hand.wait(1.5);
  skip(!(await untilLoose(win, view)), 'no item can be thrown');
  const lost = () => {
    const things = loose(view);
    const had = things.filter(canBeHad);
    return things.filter((thing) => !had.includes(thing)).map(({ name }) => name);
  };
  let throws = 0;
  while (throws < THROWS) {
    const things = loose(view).filter(isInReach);
    const thing = things[Math.floor(random() * things.length)];
    if (!thing) break;
    const { width, height } = world.view;
    hand.drag(thing, { x: (random() * 1.4 - 0.2) * width, y: (random() * 1.4 - 0.2) * height });
    hand.wait(0.3);
    // The item may still be moving back or hopping.
    hand.until(() => !lost().length, 1);
    throws++;
    if (isDecided()) break;
    expect(lost(), `items out of reach after throw ${throws}, of "${thing.name}"`).toEqual([]);
  }
  expect(throws, 'number of throws').toBeGreaterThan(0);
});
