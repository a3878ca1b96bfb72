// Levels to puzzle over: a study, and the riddles in it.

import { art, iconBody } from '../../../art/define.ts';
import {
  COLOURS,
  clockAt,
  frameAt,
  plantAt,
  put,
  rect,
  room,
  shelfAt,
  soft,
  thing,
  words,
} from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

const paper = (...lines: [text: string, size: number][]) =>
  rect(-38, -48, 76, 98, 10, '#E3CDB0') +
  rect(-38, -50, 76, 96, 10, '#FFFDF8') +
  lines.map(([text, size], i) => words(text, 0, (i - lines.length / 2) * 34 + 28, size)).join('');

const character = put(
  0,
  0,
  rect(-44, -44, 88, 92, 16, '#8D66CC') + rect(-44, -48, 88, 88, 16, soft('#FFFBF3')) + words('找', 0, 20, 68),
);

export default art({
  bg: room(
    { wall: COLOURS.lilac, pattern: 'stars', floor: COLOURS.lilac, ground: 'carpet' },
    clockAt(-470, 210),
    frameAt(-670, 190, 130, 100, iconBody('puzzle-piece', 0, 0, 84, 10)),
    shelfAt(520, 130, 380),
    thing('books', 420, 176, 92),
    thing('globe-showing-asia-australia', 530, 178, 90),
    thing('telescope', 650, 178, 96),
    plantAt(-700, -180, 'leafy', COLOURS.honey),
    thing('game-die', 690, -190, 110, 12),
  ),
  ...levelPictures(3, {
    5: ['nesting-dolls', 'light-bulb'],
    14: ['cat', 'black-cat', 'pouting-cat'],
    17: [paper(['1+1', 26], ['=?', 30]), 'pencil'],
    19: ['cat-face', 'speech-balloon'],
    21: ['artist-palette', 'eye'],
    24: ['wastebasket', 'banana', 'recycling-symbol'],
    26: ['raised-hand', 'raised-fist', 'scissors'],
    34: ['pool-8-ball', 'trophy'],
    44: ['convenience-store', 'coin'],
    47: ['bouquet', 'broken-heart'],
    56: [paper(['造', 32], ['句', 32]), 'pencil'],
    57: [paper(['断', 32], ['句', 32]), 'scissors'],
    62: ['shortcake', 'balance-scale'],
    64: [character, 'magnifying-glass-tilted-left'],
    66: ['game-die', 'game-die'],
    69: ['check-box-with-check', 'thinking-face'],
    73: ['cat', 'pushpin'],
    81: ['headphone', 'clapper-board'],
    84: ['watermelon', 'kitchen-knife'],
    87: ['jar', 'strawberry', 'lemon'],
  }),
});
