// The tray, the bowl, the picture of the colour that granny wants, and granny in front of the mirror.

import { type Effect, Node, Particles, Sprite } from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap30 } from './rules';
import sounds from './sounds';

const TRAY = 500;

/** Hot air from under the drying hood. */
const HEAT: Effect = {
  pictures: [pic('热')],
  rate: 7,
  life: [0.7, 1],
  area: [520, 20],
  direction: [86, 94],
  speed: [90, 130],
  size: [[0.7, 1], 1],
  fade: [0, 0.9, 0],
};

function level30() {
  const face = new Sprite('脸', pic('face'), { y: -150 });
  const smile = new Sprite('微笑', pic('smile'), { y: -145 });
  const back = new Sprite('背影', pic('behind'), { y: -150 });
  const lids = new Sprite('眼睛', pic('lids'));
  const bowl = new Sprite('碗', pic('bowl'), { x: -370, y: -200, active: false }).add(
    new Sprite('染膏', pic('dye'), { y: 16, active: false }),
  );
  const hairs = (['正', '背'] as const).map((side) => [
    layer('乱发', pic(`乱${side}`)),
    layer('梳顺', pic(`顺${side}`)),
    layer('染色', pic(`染${side}`)),
  ]);
  const roleNode = new Node('role', { x: -40, y: -40, width: 520, height: 560 }).add(
    new Sprite('支架', pic('stand'), { x: 262, y: -200, active: false }),
    back,
    face,
    lids,
    smile,
    new Sprite('大笑', pic('laugh'), { y: -145, active: false }),
    // The combed hair lies over the tangles, and the dye lies over both.
    ...hairs.flat(),
    new Sprite('造型正', pic('curls'), { active: false }),
    new Sprite('墨镜', pic('shades'), { active: false }),
    new Node('戴好', { y: 120, width: 460, height: 260 }).add(new Sprite('画', pic('cap'), { y: -62 })),
    new Particles('热气', HEAT, { y: 30, active: false }),
    new Node('头', { width: 560, height: 520 }),
    new Node('头顶', { y: 120, width: 420, height: 260 }),
    bowl,
  );
  const tube = (number: 1 | 2 | 3 | 4 | 5 | 6 | 7, x: number, y: number) =>
    tool(`管${number}`, pic(`管${number}`), TRAY + x, y, [0, 66, 40, 50]);
  const things = [
    new Sprite('盘', pic('tray'), { x: TRAY, y: -70 }),
    tool('梳子', pic('梳子'), TRAY, -60, [-26, 20, 50, 90]),
    tube(1, -76, 90),
    tube(5, 0, 90),
    tube(3, 76, 90),
    tube(7, -76, -70),
    tube(2, 0, -70),
    tube(6, 76, -70),
    tube(4, 0, -230),
    tool('刷子', pic('笔'), TRAY, -60, [0, 74, 50, 30]),
    tool('浴帽', pic('浴帽'), TRAY, -60, [0, 0, 120, 80]).set({ scale: 1.4 }),
    tool('烘发机', pic('烘发机'), TRAY, -70, [0, 0, 300, 220]).set({ scale: 0.4 }),
  ];
  const logo = new Sprite('logo', pic('wish'), { x: -40, y: 40, active: false });
  const cat = catFigure('猫', 'home', { x: 470, y: -900, scale: 1 }).with(Idle);
  cat
    .part('head')!
    .add(
      new Sprite('卷发', pic('curls'), { y: 70, scale: 0.5 }),
      new Sprite('猫墨镜', pic('shades'), { y: 62, scale: 0.5 }),
    );
  const parts = levelParts(pic('room'), { behind: [roleNode, cat], things, front: [logo] });
  return levelRoot(30, parts).with(levelMap30, {
    ...parts,
    roleNode,
    logo,
    cat,
    front: [face, smile, lids, ...hairs[0]!],
    behind: [back, ...hairs[1]!],
  });
}

export default levelBundle(30, { map: level30, sheet, hint, sounds });
