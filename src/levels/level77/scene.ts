// The desk, the block of wood on it, then the burner; a tray with what is needed next, and the cat on its cushion.

import { type Effect, Node, Particles, type Picture, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BLOCK, BURNER, CUSHION, CUTS, DISH, TOOL, TRAY } from './places';
import { levelMap77 } from './rules';
import sounds from './sounds';

const SMOKE: Effect = {
  pictures: [shared('smoke')],
  rate: 9,
  life: [2.4, 3.6],
  area: [24, 16],
  direction: [70, 110],
  speed: [70, 120],
  size: [[0.3, 0.6], 2.6],
  fade: [0, 0.5, 0],
  spin: [-30, 30],
  tints: [0xffffff, 0xefe6ff],
};

const desk = () =>
  new Node('案').add(
    new Sprite('碟', pic('碟'), DISH),
    new Sprite('粉', pic('粉1'), { x: DISH.x, y: DISH.y + 16, active: false }),
    new Sprite('沉香', pic('沉香'), BLOCK).add(
      ...CUTS.y.map((y) => new Sprite('刀痕', pic('刀痕'), { y, active: false })),
    ),
    new Sprite('木花', pic('木花'), { active: false }),
  );

const burner = (smoke: Node) =>
  new Node('炉', { x: BURNER.x, y: BURNER.y }).add(
    new Sprite('香炉', pic('香炉')),
    new Sprite('平灰', pic('平灰')),
    new Sprite('硬灰', pic('硬灰')),
    layer('松灰', pic('松灰')),
    layer('浮灰', pic('浮灰')),
    new Sprite('香', pic('香'), { active: false }),
    new Sprite('火', pic('火'), { x: -8, y: -62, active: false, width: 90, height: 90 }),
    new Sprite('香篆', pic('香篆'), { active: false }),
    new Sprite('粉线', pic('粉线'), { active: false }),
    layer('余粉', pic('余粉')).set({ active: false }),
    new Sprite('炉盖', pic('炉盖'), { active: false }),
    smoke,
  );

/** Three side by side, or a small and a large one. */
const SLOT = { left: TRAY.x - 84, right: TRAY.x + 84 };

const held = (name: string, picture: Picture, x: number, y = TRAY.y, ...parts: Node[]) =>
  tool(name, picture, x, y, [0, TOOL.tip, 44, 30], ...parts).set({ scale: 1.25 });

function level77() {
  const smoke = new Particles('烟', SMOKE, { x: -8, y: -40, active: false, zIndex: 10 });
  const roleNode = new Node('role').add(desk(), burner(smoke));
  const cat = new Sprite('猫', pic('猫睡'), CUSHION);
  const fish = new Sprite('烟鱼', pic('烟鱼'), { x: BURNER.x, y: BURNER.y + 40, active: false });
  const verses = (['诗1', '诗2'] as const).map((name, i) => {
    const picture = pic(name);
    return new Sprite(name, picture, { x: 540 - i * 120, y: 190 - picture.height / 2, active: false });
  });
  const { x, y } = TRAY;
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    held('香刀', pic('香刀'), x),
    held('灰铲', pic('灰铲'), SLOT.left),
    held('灰压', pic('灰压'), x),
    held('羽扫', pic('羽扫'), SLOT.right),
    tool('香篆', pic('香篆'), x, y + 150, [0, 0, 120, 120]),
    held('香勺', pic('香勺'), SLOT.left + 24, y - 110, new Sprite('粉', pic('勺粉'), { y: 68 })),
    held('香铲', pic('香铲'), SLOT.right - 24, y - 110),
    held('线香', pic('线香'), x, y - 150, new Sprite('火苗', pic('火苗'), { y: 112 })),
    tool('炉盖', pic('炉盖'), x, y + 120, [0, 0, 160, 160]).set({ scale: 0.6 }),
  ];
  const parts = levelParts(pic('room'), { scenery: [], behind: [cat, roleNode], things, front: [fish, ...verses] });
  return levelRoot(77, parts).with(levelMap77, { ...parts, roleNode, cat, fish, verses, smoke });
}

export default levelBundle(77, { map: level77, sheet, hint, sounds });
