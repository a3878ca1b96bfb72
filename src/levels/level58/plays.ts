import type { Node } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import type { levelMap58 } from './rules';

/** Carries all shards into the dishes, one by one. */
async function sort(hand: Hand<levelMap58>) {
  const { shards, dishes } = hand.map;
  const tweezers = hand.find('镊子');
  const grip = hand.hold(tweezers);
  const told = new Set<Node>();
  for (let tries = 0; tries < 30; tries++) {
    const next = shards.find(({ state }) => !state.isOver);
    if (!next) break;
    grip.go(hand.aim(next.toWorld(), { width: 40, height: 40 }));
    hand.wait(0.15);
    // The tweezers may have picked up another shard that was in the way.
    const held = shards.find(({ parent }) => parent === tweezers);
    if (!held) continue;
    const dish = dishes[held.name.endsWith('left') ? 0 : 1]!;
    const isNew = !told.has(dish);
    told.add(dish);
    hand.wait(0.1);
    if (isNew) await hand.mark('1 镊子');
    grip.go(hand.aim(dish.toWorld(), { width: 60, height: 60 }));
    if (isNew) await hand.mark(`1 ${dish.name}`);
  }
  grip.release();
  hand.wait(0.3);
  await hand.mark('hint');
}

/** Rubs once across each of the layers. Takes a picture on the way. */
const wash = (tool: string, layer: string) => async (hand: Hand<levelMap58>) => {
  const { map } = hand;
  const item = hand.find(tool);
  const grip = hand.hold(item);
  const [first] = map.named(layer);
  // Begin at the right edge, so that the hint shows a layer that is partly done.
  const { right } = first!.box();
  grip.go(hand.aim(first!.toWorld({ x: right - 70, y: 0 }), { width: 60, height: 60 }));
  await hand.mark(`${map.itemNumCur} ${tool}`);
  // The strokes are so wide that one across the middle cleans the whole layer.
  for (const face of map.named(layer)) {
    const { left, right } = face.box();
    // Stop when the tool is no longer held: it goes home by itself as soon as everything is done.
    for (const x of [right, left])
      if (item.state.tss!.isHeld) grip.go(hand.aim(face.toWorld({ x, y: 0 }), { width: 60, height: 60 }));
  }
  grip.release();
  hand.wait(0.4);
};
const spray = wash('喷瓶', '水珠');
const dry = wash('酒精片', '水珠');

const isGround = (dish: Node) => dish.child('散粉')!.active;

/** Grinds the shards in one of the dishes. */
async function grind(hand: Hand<levelMap58>) {
  const { dishes } = hand.map;
  // End the page of the hint before the first grinding, so that its last picture shows the clean pans.
  if (!dishes.some(isGround)) await hand.mark('hint');
  const dish = dishes.find((one) => !isGround(one));
  if (dish) hand.drag('打磨机', hand.aim(dish.toWorld(), { width: 60, height: 60 }));
  hand.wait(0.1);
  await hand.mark('19 打磨机');
  hand.wait(0.4);
  hand.until(() => !hand.find('打磨机').getComponent(levelScratchToolItem)!.isBusy);
}

/** Pours a full dish into an empty pan. */
async function pour(hand: Hand<levelMap58>) {
  const { map } = hand;
  const dish = map.dishes.find((one) => one.child('散粉')!.scale > 0.1);
  const pan = map.named('粉位').find(({ state }) => !state.lock);
  if (dish && pan) hand.drag(dish, hand.aim(pan.toWorld(), { width: 60, height: 60 }));
  hand.wait(0.1);
  await hand.mark(`20 ${dish?.name}`);
  hand.wait(0.3);
  hand.until(() => !map.isPouring);
}

export default {
  win: (hand) =>
    work(hand, {
      async 0(hand) {
        hand.wait(0.2);
        await hand.mark('0 合盒');
        hand.tap('合盒/盒盖');
        hand.wait(0.6);
      },
      夹碎片: sort,
      // Spray and dry the front, the back and the pans.
      ...{ 7: spray, 8: dry, 12: spray, 13: dry, 16: spray, 17: dry },
      async 翻面(hand) {
        hand.wait(0.4);
        await hand.mark('9 盒盖');
        await hand.mark('hint');
        hand.tap('盒盖');
      },
      19: grind,
      20: pour,
      async 压粉(hand) {
        const { map } = hand;
        for (const [i, cake] of map.named('压粉').entries()) {
          if (cake.active) continue;
          const stamp = hand.find('印章');
          const grip = hand.hold(stamp);
          grip.go(hand.aim(map.named('粉位')[i]!.toWorld(), { width: 60, height: 60 }));
          await hand.mark('21 印章');
          grip.release();
        }
      },
      async 装盘(hand) {
        hand.wait(0.6);
        for (const [i, name] of ['粉盘_1', '粉盘_2'].entries()) {
          const well = hand.findAll('盘位').find(({ state }) => !state.lock);
          if (well) hand.drag(name, hand.aim(well.toWorld(), { width: 60, height: 60 }));
          if (!i) await hand.mark('24 空盒');
        }
        hand.wait(0.5);
        await hand.mark('a paw');
        hand.wait(2.6);
        await hand.mark('card 镜');
        await hand.mark('hint');
      },
    }),

  /** Uses the swab before the shards are picked up. */
  async lose(hand) {
    hand.wait(1);
    hand.tap('盒盖');
    hand.wait(1);
    await misuse('棉签', '碎粉')(hand);
  },

  gone: ['碎粉', '泡沫', '盒底', '散粉', '猫臂', '印'],
  seen: ['镜盖', '镜光', '信', '鱼', '镜'],
} satisfies Plays<levelMap58>;
