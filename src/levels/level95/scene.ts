// The bag on the bench, the tools on the wall, and a moth that flies around the lamp.

import { tipOf } from '../../art/tools/tips';
import { Component, clock, type Figure, Node, type Picture, Sprite, world } from '../../engine';
import { type Box, layer, tip, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BAG, CRACKS, LAMP, PHOTOS, PLATE, POT, RIM, ROLL, STAINS } from './places';
import { levelMap95 } from './rules';
import sounds from './sounds';

/** A moth that flies around the lamp. Its path repeats only after a minute. */
class Moth extends Component {
  override update() {
    if (!world.calm) return;
    // The place depends on the time alone and is not added up, so skipped updates do not change
    // the path.
    const t = clock.play;
    // Stays between 0.35 and 1, so a wing narrows but never vanishes or flips over. The absolute
    // value gives 17 / π, about 5.4 beats a second.
    const wings = 0.35 + 0.65 * Math.abs(Math.sin(t * 17));
    // Circles around the point -476, 2, at most 118 to the side and 66 up or down.
    this.node.set({
      x: LAMP.x + Math.sin(t * 1.7) * 96 + Math.sin(t * 4.1) * 22,
      y: LAMP.y + LAMP.bulb + 26 + Math.cos(t * 2.3) * 52 + Math.sin(t * 5.3) * 14,
      angle: Math.sin(t * 2.9) * 30,
    });
    // Relies on exactly two children: the first keeps its direction and the second is mirrored.
    for (const [i, wing] of this.node.children.entries()) wing.scaleX = i ? -wings : wings;
  }
}

/**
 * Both wings are anchored at their right edge, so they meet at the node's origin and fold there.
 */
const moth = () =>
  new Node('蛾').with(Moth).add(...[0, 1].map(() => new Sprite('翅', pic('翅'), { anchorX: 1, anchorY: 0.4 })));

/** Creates small layers with the same name, one at each of these positions. */
const each = (
  name: string,
  spots: readonly { x: number; y: number; angle?: number }[],
  picture: (i: number) => Picture,
) => spots.map((spot, i) => layer(name, picture(i)).set(spot));

/**
 * Goes with STAINS by index, so a further position there needs a further picture here.
 */
const STAIN = ['渍1', '渍2', '渍3', '渍4'] as const;

/**
 * 磨痕 waits hidden under the cracks until the filler step swaps the two. The new colour lies above
 * them but below the brass, and the dirt lies on top. 泡 has no picture, only the area for the
 * foam.
 */
const bag = () =>
  new Node('role', BAG).add(
    new Sprite('旧包', pic('旧包')),
    ...CRACKS.map((spot) => new Sprite('磨痕', pic('磨痕'), { ...spot, active: false })),
    ...CRACKS.map((spot) => new Sprite('裂', pic('裂'), spot)),
    ...each('膏', CRACKS, () => pic('膏层')),
    layer('新色', pic('新包')),
    new Sprite('铜件', pic('铜件')),
    new Sprite('铭牌', pic('铭牌'), PLATE),
    layer('铜绿', pic('铜绿')).set({ x: PLATE.x, y: PLATE.y }),
    layer('灰尘', pic('灰尘')),
    ...each('渍', STAINS, (i) => pic(STAIN[i]!)),
    layer('泡沫', pic('泡沫')).set({ y: -34 }),
    layer('泡', null, [0, -46, BAG.width - 60, BAG.height - 110]),
  );

function level95() {
  const roleNode = bag();
  // The pot has its tool's name, and its child has the name of the colour that the rules list for
  // this tool, such as 膏 for 修复膏.
  const pot = (name: string, colour: string, picture: Picture) =>
    new Sprite(name, picture, POT).add(new Node(colour, { y: 20, width: 150, height: 110 }));
  const boxNode = new Node('boxNode').add(pot('修复膏', '膏', pic('膏盒')), pot('大刷子', '色', pic('色盒')));
  const { x, y } = ROLL;
  // All tools share one place on the roll, which works because only the due one hangs there.
  const held = (name: string, picture: Picture, box: Box, ...parts: Node[]) =>
    tool(name, picture, x, y, box, ...parts).set({ scale: 1.35 });
  // The swab's two dirty ends start hidden, and the rules find them by the names 脏 and 脏尾.
  const tools = [
    held('清洁剂', pic('清洁剂'), tip(tipOf('spray'), 50)),
    held('刷子', pic('刷子'), tip(tipOf('scrubBrush'), 60)),
    held('酒精棉', pic('酒精棉'), [0, 0, 70, 70]),
    held(
      '棉签',
      pic('棉签'),
      tip(tipOf('swab'), 34),
      new Sprite('脏', pic('棉签脏'), { y: 66, active: false }),
      new Sprite('脏尾', pic('棉签脏'), { y: -66, scaleY: -1, active: false }),
    ),
    held('修复膏', pic('刮刀'), tip(tipOf('spatula'), 50), new Sprite('logo', pic('膏团'), { y: 62 })),
    held('磨砂', pic('磨砂'), [0, -20, 80, 40]),
    held('抛光刷', pic('抛光刷'), [0, -26, 80, 40]),
    held('大刷子', pic('大刷子'), tip(tipOf('paintbrush'), 50), new Sprite('logo', pic('色团'), { y: 62 })),
  ];
  const rim = BAG.y + RIM;
  // The rim is at -18 + 132 = 114. The cat is then lowered by 112, the same distance by which the
  // ending lifts it again.
  const [cat, ...paws] = catBehind(168 + BAG.x, rim, 0.62);
  // At first, only the top of the cat's head is visible.
  cat!.y -= 112;
  cat!.zIndex = 0;
  // The tail is inside the bag.
  (cat as Figure).part('tail')!.active = false;
  // The paws would otherwise lie on the rim while the cat is still down in the bag. The ending
  // shows them.
  for (const paw of paws) paw.active = false;
  const photo = new Sprite('新照片', pic('新照片'), { ...PHOTOS[1], active: false });
  // The bag is drawn over the cat and the paws over the bag, so the cat seems to sit inside and
  // hold the rim. The photo is in front, because it flies across the scene to its clip.
  const parts = levelParts(pic('room'), {
    scenery: [new Sprite('老照片', pic('老照片'), PHOTOS[0]), moth()],
    behind: [cat!, roleNode, ...paws],
    things: [boxNode, ...tools],
    front: [photo],
  });
  return levelRoot(95, parts).with(levelMap95, { ...parts, roleNode, boxNode, cat: cat as Figure, paws, photo });
}

export default levelBundle(95, { map: level95, sheet, hint, sounds });
