// The kitchen, the fridge with its doors and parts, and the sink.

import { Node, type NodeProps, type Picture, type Size, Sprite, WHITE } from '../../engine';
import { tool } from '../../gameform/script/bench/scene';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import { ALONE, BIG, BIN, BODY, CAT, COLD, DUST, FREEZER, FRIDGE, PAIR, PARTS, RACK, WALLS } from './places';
import { levelMap49 } from './rules';
import sounds from './sounds';

/** Creates a layer of this size, whatever the size of its picture. */
const layer = (name: string, picture: Picture, { width, height }: Size, place: NodeProps = {}, color = 0xffffff) =>
  scratchLayer(new Node(name, { ...place, width, height }), true, new Sprite('画', picture, { width, height, color }));

/** The colour of the fine foam. It is pink because of the dirt in it. */
const FINE = 0xffd3e2;

// ---- the fridge

/**
 * Creates a part. All shelves have the same name, so each of them fits into the place of any other. The same applies to
 * the drawers.
 */
function part(place: keyof typeof PARTS) {
  const box = PARTS[place];
  const name = place.replace(/\d/, '') as '隔板' | '抽屉' | '侧槽';
  const picture = pic(name);
  const dirt = new Sprite('脏', pic('脏'), { width: box.width * 0.8, height: box.height * 0.7 });
  return new Sprite(name, picture, box).add(dirt);
}

/** Creates a door. Doors on the right are mirrored. */
function door(side: -1 | 1, top: number, outer: Picture, inner: Picture) {
  const inside = new Sprite('里', inner, { anchorX: 0 });
  const { width, height } = outer;
  return new Node('门', { x: (side * BODY.width) / 2, y: top - height / 2, scaleX: -side, width, height, anchorX: 0 })
    .add(new Sprite('外', outer, { anchorX: 0 }), inside)
    .with(LevelDoor, { counts: false, seconds: 0.2, opened: { scaleX: side * 0.32 }, inside });
}

const RUBBISH = {
  垃圾1: [-160, 262],
  垃圾2: [20, 260],
  垃圾3: [-70, 182],
  垃圾4: [80, 180],
  垃圾5: [-160, 102],
  垃圾6: [0, 100],
  垃圾7: [-90, 22],
} as const;

function fridge(light: Node) {
  return new Node('冰箱', FRIDGE).add(
    light,
    new Sprite('箱体', pic('冰箱')),
    layer('内壁油', pic('油'), WALLS, WALLS),
    layer('内壁沫', pic('内壁沫'), WALLS, WALLS),
    layer('冰霜', pic('冰霜'), FREEZER, FREEZER),
    ...(Object.keys(PARTS) as (keyof typeof PARTS)[]).map(part),
    layer('果酱', pic('果酱'), pic('果酱'), { x: -10, y: COLD.y }),
    ...(Object.keys(RUBBISH) as (keyof typeof RUBBISH)[]).map((name) => {
      const [x, y] = RUBBISH[name];
      return new Sprite(name, pic(name), { x, y });
    }),
    new Sprite('美食', pic('美食'), { x: 1, y: 128, active: false }),
    door(-1, 308, pic('上门'), pic('上门里')),
    door(1, 308, pic('上门'), pic('上门里')),
    door(-1, -45, pic('下门'), pic('下门里')),
    door(1, -45, pic('下门'), pic('下门里')),
    new Sprite('嘴', pic('嘴'), { y: 100 }),
  );
}

// ---- the sink

type Dirt = '硬块' | '霉';

/**
 * Creates the page on which parts are washed. Each part has its layers above it: first the dirt, then the foam on top.
 */
function sink(name: string, kind: keyof typeof BIG, dirt?: Dirt, spots = ALONE) {
  const washed = spots.flatMap(({ x, y, scale }) => {
    const { width, height } = BIG[kind];
    const place = { x, y: y - 84 + (height * scale) / 2 };
    // The layers are smaller than the part, so its edges stay free.
    const size = { width: width * scale * 0.93, height: height * scale * 0.8 };
    return [
      new Sprite(kind, pic(`大${kind}`), { ...place, scale }),
      layer('水渍', pic('水渍'), size, place),
      dirt && layer(dirt, pic(dirt), size, place),
      layer('污渍', pic('污渍'), size, place),
      layer('油', pic('油'), size, place),
      layer('泡沫', pic('泡沫'), size, place),
      dirt && layer('细沫', pic('细沫'), size, place, FINE),
    ];
  });
  return new Node(name, { x: -20 }).add(new Sprite('水槽', pic('水槽'), { y: -164 }), ...washed);
}

function level49() {
  const light = new Sprite('光', pic('光'), { scale: 4.6 });
  const machine = fridge(light);
  const roleNode = new Node('role').add(
    machine,
    sink('隔板1页', '隔板', '硬块'),
    sink('隔板架页', '隔板', '霉', RACK),
    sink('抽屉页', '抽屉', undefined, PAIR),
    sink('侧槽页', '侧槽'),
    new Node('墙').add(layer('墙灰', pic('墙灰'), DUST, DUST)),
  );
  const dust = new Sprite('墙灰', pic('墙灰'), { x: DUST.x, y: DUST.y, opacity: 130 });
  const cat = catFigure('猫', 'home', { ...CAT, scale: 0.74 }).with(Idle);
  cat
    .part('head')!
    .add(
      new Sprite('猫眼', pic('猫眼'), { y: 82, zIndex: 5 }),
      new Sprite('小鱼', pic('小鱼'), { y: 22, zIndex: 5, active: false }),
    );
  const night = new Sprite('夜', WHITE, { width: 2400, height: 1800, color: 0x1c2154 });
  const binPlace = new Node('垃圾桶', { ...BIN, width: 130, height: 150 });
  const things = [
    new Sprite('盘', pic('盘'), { x: 529, y: -50 }),
    new Sprite('垃圾桶', pic('垃圾桶'), { x: 467, y: 130 }),
    tool('铲子', pic('铲子'), 591, 130, [0, 70, 80, 30]),
    tool('清洁剂', pic('清洁剂'), 467, -50, [-70, 64, 50, 50]),
    tool('海绵擦', pic('海绵擦'), 591, -50, [0, 0, 90, 60]),
    tool('洗涤剂', pic('洗涤剂'), 467, 130, [-70, 64, 50, 50]),
    tool('清洁刷', pic('清洁刷'), 591, 130, [0, 66, 90, 40]),
    tool('刮水器', pic('刮水器'), 467, -50, [0, 52, 120, 30]),
    tool('小刷子', pic('小刷子'), 591, -50, [-14, 56, 40, 50]),
    tool('水管', pic('水管'), 467, -236, [-90, 20, 60, 60]),
    tool('毛巾', pic('毛巾'), 467, 130, [0, 0, 100, 70]),
  ];
  const parts = levelParts(pic('room'), {
    scenery: [dust],
    shapes: [shapeFor(binPlace, pic('影垃圾桶'))],
    behind: [roleNode, cat, night],
    places: [binPlace],
    things,
  });
  return levelRoot(49, parts).with(levelMap49, { ...parts, roleNode, machine, night, light, cat, dust });
}

export default levelBundle(49, { map: level49, sheet, hint: [hint1, hint2], sounds });
