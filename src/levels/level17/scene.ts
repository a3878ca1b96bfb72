// The classroom after school.

import { type Effect, pictures, Sprite } from '../../engine';
import { pic as game } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { arithmetic } from '../../gameform/script/quiz/arithmetic';
import { digitBoard } from '../../gameform/script/quiz/digitBoard';
import { opening } from '../../gameform/script/quiz/opening';
import { catFigure } from '../../resources/cat/figure';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap17, view_main16 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const DUST: Effect = {
  pictures: [pic('dust')],
  rate: 30,
  life: [0.3, 0.7],
  area: [14, 8],
  direction: [200, 340],
  speed: [10, 60],
  gravity: 260,
  size: [[0.2, 0.7], 0.6],
  fade: [0.9, 0.7, 0],
};

const SUMS = { x: -294, y: 6 };

/** A graduation cap for the cat, which is the teacher. */
const cap = () => new Sprite('cap', pic('cap'), { y: 176 });

function level17() {
  const numberBoard = digitBoard(
    { x: 288, y: 17, width: 484, height: 406 },
    {
      grain: pic('chalk'),
      brush: 22,
      sound: '粉笔',
      pen: pic('piece'),
      dust: DUST,
      rest: { x: -130, y: -262, angle: -42 },
    },
  );
  const arm = new Sprite('arm', pic('arm'), { x: SUMS.x - 130, y: SUMS.y - 290, active: false });
  const cat = catFigure('teacher', 'home', { y: -322, scale: 0.56 });
  cat.part('head')!.add(cap());
  cat.play('idle', 0);
  const quiz = arithmetic(
    view_main16,
    {
      ink: 0xfff8e8,
      sheet: { ...SUMS, width: 548, height: 462 },
      marker: { color: 0xffffff, opacity: 34 },
      numberBoard,
      clear: { x: 470, y: -304 },
      layer_panel: opening({
        color: 0xffb17a,
        heading: 'B卷',
        wears: cap(),
        rules: [
          [game('clock-large'), '一分钟内', '答对三十题！'],
          [pic('change'), '符号会突然变', '按新的来算！'],
        ],
      }),
      head: 'B卷   监考：喵老师',
      penalty: 'x5分',
    },
    { arm },
  );
  const parts = levelParts(pic('room'), { front: [cat, new Sprite('desk', pic('desk'), { y: -381 }), quiz] });
  return levelRoot(17, parts).with(levelMap17, { ...parts, quiz });
}

export default levelBundle(17, { map: level17, sheet, hint, sounds });
