// A table in front of a café.

import { type Effect, Node, Particles, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure } from '../../resources/cat/figure';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { BLANK, CARDS, CARDS_Y, CAT, CUP, EDGE, SHOULDER } from './places';
import { level69Item, levelMap69, REACH } from './rules';
import sounds from './sounds';
import type { Answer } from './texts';

const pic = pictures<typeof art>(sheet);

const SPLASH: Effect = {
  pictures: [pic('drop')],
  burst: 16,
  life: [0.5, 0.9],
  area: [50, 10],
  direction: [55, 125],
  speed: [260, 620],
  gravity: 1300,
  size: [[0.5, 1.2], 0.8],
  fade: [1, 1, 0],
};

const NAMES = Object.keys(CARDS) as Answer[];
const looks = {
  answers: { A: pic('答A'), B: pic('答B'), C: pic('答C'), D: pic('答D') },
  remarks: {
    A: pic('说A'),
    B: pic('说B'),
    C: pic('说C'),
    D: pic('说D'),
    yields: pic('yields'),
    innocent: pic('innocent'),
  },
  marks: { right: pic('right'), wrong: pic('wrong') },
};

const cards = () =>
  NAMES.map((name) => {
    const spr = new Sprite('spr', pic('wrong'), { scale: 1.8, active: false });
    return new Sprite(name, pic(name), { x: CARDS[name], y: CARDS_Y })
      .add(spr)
      .with(level69Item, { spr, isTiming: name === 'D' });
  });

function level69() {
  const serial = new Sprite('serial', pic('答A'), { x: BLANK.x - 12, y: BLANK.y });
  const mark = new Sprite('mark', pic('wrong'), { x: BLANK.x + 92, y: BLANK.y + 6 });
  const cat = catFigure('cat', 'home', { ...CAT, scale: 0.76 });
  cat.play('idle', 0);
  const remark = new Sprite('remark', pic('说A'));
  const says = new Node('says', { x: CAT.x - 20, y: 186, scale: 1.2 }).add(remark);
  const arm = new Sprite('arm', pic('arm'), { mode: 'sliced', y: CAT.y + SHOULDER.y, anchorY: 1, scale: REACH });
  const cup = new Sprite('cup', pic('glass'), { x: CUP.x, y: CUP.y + 54 });
  const splash = new Particles('splash', SPLASH, { x: EDGE - 50, y: -370, active: false });
  const endItemNode = new Sprite('endItemNode', pic('proof'), { x: 190, y: -40, angle: -4 });
  const parts = levelParts(pic('room'), {
    behind: [serial, mark, cup],
    things: cards(),
    front: [cat, arm, splash, says, endItemNode],
  });
  return levelRoot(69, parts).with(levelMap69, {
    ...parts,
    serial,
    mark,
    remark,
    cat,
    arm,
    cup,
    splash,
    endItemNode,
    looks,
  });
}

export default levelBundle(69, { map: level69, sheet, hint, sounds });
