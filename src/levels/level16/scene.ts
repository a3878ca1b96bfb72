// The boy in front of the photographer's blue paper, and the cat with the camera.

import { tipOf } from '../../art/tools/tips';
import { by, type Effect, forever, inTurn, Node, Particles, run, Sprite, sineInOut, wait } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { LODGERS, NOSE, PIMPLE, SIZE } from './places';
import { levelMap16 } from './rules';
import sounds from './sounds';

const STEAM: Effect = {
  pictures: [effects('smoke'), effects('puff')],
  rate: 16,
  life: [0.9, 1.5],
  area: [80, 10],
  direction: [76, 104],
  speed: [50, 100],
  size: [[0.3, 0.6], 2.4],
  fade: [0, 0.75, 0],
};

/** Converts a position in the drawing of the face to a position in the node of the boy. */
const on = (x: number, y: number) => ({ x: x * SIZE, y: y * SIZE });

/** Creates the blackheads. They look out of their pores at different times. */
function lodgers() {
  const peek = (i: number) =>
    inTurn(wait(0.5 + ((i * 7) % 5) * 0.6), by(0.25, { y: 5 }, sineInOut), wait(1), by(0.2, { y: -5 }));
  return LODGERS.map(([x, y], i) => {
    const one = new Sprite('黑头', pic('黑头'), { ...on(x, y), width: 56, height: 56, mode: 'natural' });
    run(one, forever(peek(i)));
    return one;
  });
}

function boy() {
  const face = (name: '斗眼' | '看' | '闭眼' | '愁眉' | '眉' | '愁嘴' | '笑嘴', y: number, isShown = false) =>
    new Sprite(name, pic(name), { ...on(0, y), active: isShown });
  const nose = on(NOSE.x, NOSE.y);
  return new Node('role', { x: 170, y: 40, width: 520, height: 620 }).add(
    new Sprite('身体', pic('身体'), { y: -160 }),
    face('斗眼', 14, true),
    face('看', 14),
    face('闭眼', 14),
    face('愁眉', 74, true),
    face('眉', 74),
    face('愁嘴', -166, true),
    face('笑嘴', -168),
    new Sprite('鼻', pic('鼻'), on(0, -56)),
    new Sprite('红', pic('红'), nose),
    new Node('鼻头', { ...nose, width: NOSE.width * SIZE, height: NOSE.height * SIZE }),
    ...LODGERS.map(([x, y]) => new Sprite('毛孔', pic('毛孔'), on(x, y))),
    ...lodgers(),
    ...LODGERS.map(
      ([x, y]) => new Sprite('惊', pic('惊'), { ...on(x, y), width: 56, height: 56, mode: 'natural', active: false }),
    ),
    layer('油光', pic('油光')).set({ ...nose, active: false }),
    layer('鼻霜', pic('鼻霜')).set(nose),
    new Sprite('亮', pic('亮'), { ...on(-60, -50), active: false }),
    new Sprite('痘痘', pic('痘痘'), on(PIMPLE.x, PIMPLE.y)),
    new Node('痘心', { ...on(PIMPLE.x, PIMPLE.y), width: 50, height: 50 }),
    new Sprite('白头', pic('白头'), { ...on(PIMPLE.x, PIMPLE.y + 22), active: false }),
    layer('岩浆', pic('岩浆')).set({ ...on(PIMPLE.x, PIMPLE.y + 4), active: false }),
    layer('药膏', pic('药膏')).set(on(PIMPLE.x, PIMPLE.y)),
  );
}

const TRAY = { x: -420, y: 100 };
const tipFor = (name: 'pricker' | 'squeezer' | 'swab', size: number): Box => [0, tipOf(name).y, size, size];

function level16() {
  const roleNode = boy();
  const cat = catFigure('猫', 'home', { x: -430, y: -368, scale: 0.9 }).with(Idle);
  // The head covers the upper end of the camera strap.
  cat.part('head')!.zIndex = 1;
  cat
    .part('body')!
    .add(new Sprite('相机带', pic('相机带'), { y: 128 }), new Sprite('相机', pic('相机'), { y: 66, zIndex: 2 }));
  const things = [
    new Sprite('盘', pic('tray'), TRAY),
    tool('毛巾', pic('毛巾'), TRAY.x - 138, TRAY.y, [0, 0, 90, 60], new Particles('热气', STEAM, { y: 24 })),
    tool('挤痘针', pic('挤痘针'), TRAY.x - 20, TRAY.y, tipFor('pricker', 12)),
    tool('挤痘器', pic('挤痘器'), TRAY.x + 76, TRAY.y, tipFor('squeezer', 20)),
    tool('面签棒', pic('面签棒'), TRAY.x + 168, TRAY.y, tipFor('swab', 24)),
  ];
  const album = new Sprite('相册', pic('相册'), { mode: 'mirrored', active: false });
  const flash = new Sprite('闪光', pic('闪光'), { width: 2400, height: 1400, active: false });
  const parts = levelParts(pic('room'), { behind: [roleNode, cat], things, front: [album, flash] });
  return levelRoot(16, parts).with(levelMap16, { ...parts, roleNode, cat, album, flash });
}

export default levelBundle(16, { map: level16, sheet, hint, sounds });
