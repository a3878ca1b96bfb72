// A picnic blanket with an exercise book on it.

import { Animated, by, forever, inTurn, pictures, Sprite, sineInOut, to, wait } from '../../engine';
import { pic as game } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { arithmetic } from '../../gameform/script/quiz/arithmetic';
import { digitBoard } from '../../gameform/script/quiz/digitBoard';
import { opening } from '../../gameform/script/quiz/opening';
import { view_main } from '../../gameform/script/quiz/view_main';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap13 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** The shadow of a tree in the wind. */
const SWAYS = forever(inTurn(to(2.6, { angle: 4, x: 12 }, sineInOut), to(2.9, { angle: -3, x: -10 }, sineInOut)));

/** An ant carries a strawberry across the blanket, again and again. */
const MARCHES = [
  forever(inTurn(to(0, { x: 980 }), to(30, { x: -980 }), wait(4))),
  forever(inTurn(by(0.12, { y: 3 }), by(0.12, { y: -3 }))),
];

const PAT = inTurn(to(0.12, { angle: -7 }), to(0.16, { angle: 3 }));
/** Now and then the cat reaches for the ice cream. */
const REACHES = forever(
  inTurn(wait(7), by(0.9, { y: -190 }, sineInOut), PAT, PAT, wait(0.4), by(0.3, { y: 190 }), wait(3)),
);

function level13() {
  const numberBoard = digitBoard(
    { x: 286, y: -8, width: 484, height: 432 },
    { grain: pic('lead'), brush: 17, sound: '铅笔', pen: pic('pencil'), rest: { x: -226, y: -272, angle: -40 } },
  );
  const quiz = arithmetic(view_main, {
    ink: 0x4e4857,
    sheet: { x: -286, y: -32, width: 540, height: 500 },
    marker: { color: 0xffe27a, opacity: 150 },
    numberBoard,
    clear: { x: 456, y: -272 },
    layer_panel: opening({
      color: 0x8fd0f2,
      heading: '暑假作业',
      wears: new Sprite('hat', pic('hat'), { y: 204, angle: 7 }),
      rules: [
        [pic('pencil'), '用手指', '写出答案'],
        [game('clock-large'), '一分钟内', '答对三十题！'],
      ],
    }),
    head: '姓名：小猫   第1页',
    penalty: 'x5s',
  });
  const parts = levelParts(pic('room'), {
    behind: [
      new Sprite('ant', pic('ant'), { y: -356 }).with(Animated, { actions: MARCHES }),
      new Sprite('arm', pic('arm'), { x: 640, y: 470 }).with(Animated, { actions: [REACHES] }),
    ],
    front: [
      new Sprite('shade', pic('shade'), { x: -430, y: 240, scale: 1.5, opacity: 34 }).with(Animated, {
        actions: [SWAYS],
      }),
      quiz,
    ],
  });
  return levelRoot(13, parts).with(levelMap13, { ...parts, quiz });
}

export default levelBundle(13, { map: level13, sheet, hint, sounds });
