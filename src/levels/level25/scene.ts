// The courtyard, with the carpet in the middle and the rail at its side.

import { Node, Sprite } from '../../engine';
import { layer } from '../../gameform/script/bench/scene';
import { dirtyWaters, washingTools } from '../../gameform/script/bench/washing';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { lyingCat } from '../../resources/cat/lying';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap25 } from './rules';

const TOOLS = ['清洁剂', '打磨机', '刮水器', '杀菌药水', '清洁刷', '水枪', '洒水壶', '滚轮打沫机', '吸水机'] as const;

/** The layers of dirt from bottom to top, each with the colour that it gives the water. */
const DIRTS = { 灰: 0xd8dde0, 茶渍: 0xb7a26b, 果酱: 0xe6b070, 泥: 0xa67c58, 沙: 0xdcc196 } as const;

function level25() {
  const dirts = Object.keys(DIRTS) as (keyof typeof DIRTS)[];
  const roleNode = new Node('role', { x: 40, y: -30, width: 640, height: 460 }).add(
    ...dirtyWaters(pic('污水'), DIRTS),
    new Sprite('毯子', pic('carpet')),
    layer('水渍', pic('水渍')),
    ...dirts.map((dirt) => layer(dirt, pic(dirt))),
    layer('皂液', pic('皂液')),
    layer('泡沫', pic('泡沫')),
  );
  const posNode = new Node('posNode', { x: -490, y: -40, width: 300, height: 520, angle: -90 });
  const rail = new Sprite('rail', pic('rail'), { x: -490, y: -40 });
  const shade = new Sprite('影', pic('影'), { x: 30, y: -230, active: false });
  const towel = new Sprite('毛巾', pic('毛巾'), { x: 508, y: 112, angle: 8 });
  const cat = lyingCat('猫', { x: 508, y: 98, scale: 0.56, angle: 8 });
  cat.part('head')!.add(new Sprite('墨镜', pic('墨镜'), { y: 84 }));
  cat.play('sunbathe', 0);
  const disc = new Sprite('盘', pic('盘'), { zIndex: -1 });
  const things = washingTools([...TOOLS], (name) => pic(name as '水枪'), 530, -160, disc);
  const parts = levelParts(pic('room'), { behind: [rail, towel, shade, posNode, roleNode, cat], things });
  return levelRoot(25, parts).with(levelMap25, { ...parts, roleNode, posNode, cat, shade });
}

export default levelBundle(25, { map: level25, sheet, hint });
