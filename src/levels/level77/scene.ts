// The desk with the block of wood, and later with the burner. A tray with the tools, and the cat on its cushion.

import { type Effect, Node, Particles, type Picture, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BLOCK, BURNER, CUSHION, CUTS, DISH, TOOL, TRAY } from './places';
import { levelMap77 } from './rules';
import sounds from './sounds';

/**
 * Puffs drift within 20 of the angle 90. The fade runs 0, 0.5, 0, so a puff appears and vanishes
 * softly instead of popping, and it grows from 0.3–0.6 to 2.6 meanwhile.
 */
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

/**
 * The cuts are children of the block, one for each value in CUTS.y, so their y counts from the
 * block and they move with it. They start hidden, like the powder and 木花.
 */
const desk = () =>
  new Node('案').add(
    new Sprite('碟', pic('碟'), DISH),
    new Sprite('粉', pic('粉1'), { x: DISH.x, y: DISH.y + 16, active: false }),
    new Sprite('沉香', pic('沉香'), BLOCK).add(
      ...CUTS.y.map((y) => new Sprite('刀痕', pic('刀痕'), { y, active: false })),
    ),
    new Sprite('木花', pic('木花'), { active: false }),
  );

/**
 * Positions here count from BURNER. The names 香篆 and 炉盖 are used again for two tools on the tray,
 * so a name alone does not tell those nodes apart.
 */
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

/** x of the three columns of tools on the tray. */
const COLUMNS = [TRAY.x - 106, TRAY.x, TRAY.x + 106] as const;
/** y of the rows: two rows with three tools each, and a third row with the mould and the lid. */
const ROWS = [TRAY.y + 170, TRAY.y - 30, TRAY.y - 202] as const;

/**
 * One box at TOOL.tip serves these tools, which relies on pictures of one size with the tip at the
 * same end.
 */
const held = (name: string, picture: Picture, x: number, y: number, ...parts: Node[]) =>
  tool(name, picture, x, y, [0, TOOL.tip, 44, 30], ...parts);
/** Creates a tool in the third row, scaled to fit there. */
const laid = (name: string, picture: Picture, x: number) =>
  tool(name, picture, x, ROWS[2], [0, 0, 140, 140]).set({ scale: 136 / picture.width });

function level77() {
  const smoke = new Particles('烟', SMOKE, { x: -8, y: -40, active: false, zIndex: 10 });
  const roleNode = new Node('role').add(desk(), burner(smoke));
  const cat = new Sprite('猫', pic('猫睡'), CUSHION);
  const fish = new Sprite('烟鱼', pic('烟鱼'), { x: BURNER.x, y: BURNER.y + 40, active: false });
  // The verses stand in columns from right to left, at x 540 and 420. Subtracting half the height
  // lines up their top edges at 190: a picture 300 high gets its centre at 40.
  const verses = (['诗1', '诗2'] as const).map((name, i) => {
    const picture = pic(name);
    return new Sprite(name, picture, { x: 540 - i * 120, y: 190 - picture.height / 2, active: false });
  });
  const [left, middle, right] = COLUMNS;
  const [top, centre] = ROWS;
  // The tray comes first, so that the tools lie on it. The two laid tools are 136 wide and their
  // centres are 156 apart, which leaves a gap of 20.
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    held('香刀', pic('香刀'), TRAY.x, TRAY.y).set({ scale: 1.25 }),
    held('灰铲', pic('灰铲'), left, top),
    held('灰压', pic('灰压'), middle, top),
    held('羽扫', pic('羽扫'), right, top),
    held('香勺', pic('香勺'), left, centre, new Sprite('粉', pic('勺粉'), { y: 68 })),
    held('香铲', pic('香铲'), middle, centre),
    held('线香', pic('线香'), right, centre, new Sprite('火苗', pic('火苗'), { y: 112 })),
    laid('香篆', pic('香篆'), TRAY.x - 78),
    laid('炉盖', pic('炉盖'), TRAY.x + 78),
  ];
  const parts = levelParts(pic('room'), { scenery: [], behind: [cat, roleNode], things, front: [fish, ...verses] });
  // The rules get direct references to the nodes they change, besides the grouped parts, and need
  // not search the tree for them.
  return levelRoot(77, parts).with(levelMap77, { ...parts, roleNode, cat, fish, verses, smoke });
}

export default levelBundle(77, { map: level77, sheet, hint, sounds });
