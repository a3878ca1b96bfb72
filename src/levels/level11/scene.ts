// The lawn, the rug with its two sides, and the cat that waits for it.

import { Node, Sprite } from '../../engine';
import { layer } from '../../gameform/script/bench/scene';
import { dirtyWaters, washingTools } from '../../gameform/script/bench/washing';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { lyingCat } from '../../resources/cat/lying';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap11 } from './rules';

const TOOLS = ['清洁剂', '打磨机', '刮水器', '洒水壶', '清洁刷', '水枪', '滚轮打沫机', '小水枪'] as const;

const DIRTS = { 灰: 0xd8dde0, 茶渍: 0xc9a26b, 果酱: 0xe0897c, 泥: 0xa67c58 } as const;
type Dirt = keyof typeof DIRTS;

/**
 * Creates one side of the rug, with layers of dirt, soap and foam. `murk` overrides the opacity of the dirty water that
 * runs off.
 */
function side(name: string, ground: Node, dirts: Dirt[], murk: Partial<Record<Dirt, number>>, ...faces: Node[]) {
  const waters = dirtyWaters(pic('污水'), Object.fromEntries(dirts.map((dirt) => [dirt, DIRTS[dirt]])), murk);
  return new Node(name, { scale: 0.88 }).add(
    ...waters,
    ground,
    ...dirts.map((dirt) => layer(dirt, pic(dirt))),
    ...faces,
    layer('皂液', pic('皂液')),
    layer('泡沫', pic('泡沫')),
  );
}

function level11() {
  const faces = ([1, 2, 3] as const).map(
    (number) => new Sprite(`脸${number}`, pic(`脸${number}`), { active: number === 1 }),
  );
  const roleNode = new Node('role', { x: -30, y: -36, width: 560, height: 460 }).add(
    side('正面', new Sprite('毛', pic('fur')), ['灰', '茶渍', '果酱', '泥'], {}, ...faces),
    side('背面', new Sprite('里子', pic('lining')), ['灰', '泥'], { 泥: 180 }),
  );
  const back = new Sprite('背', pic('猫背'), { active: false });
  const cat = new Node('猫', { x: -500, y: -190, scale: 0.72 }).add(lyingCat('正面', { y: -30 }), back);
  const disc = new Sprite('盘', pic('盘'), { zIndex: -1 });
  const things = washingTools([...TOOLS], (name) => pic(name as '水枪'), 540, -90, disc);
  const parts = levelParts(pic('room'), { behind: [roleNode, cat], things });
  return levelRoot(11, parts).with(levelMap11, { ...parts, roleNode, cat });
}

export default levelBundle(11, { map: level11, sheet, hint });
