// The wall with the sayings, the cat with its bucket of paint, and the sponge.

import { Node, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { level97 } from './level97';
import { levelMap97 } from './rules';
import sounds from './sounds';
import { FEET, placeOf, SAYINGS, SNAKE } from './texts';

const pic = pictures<typeof art>(sheet);
type Picture = keyof typeof art & string;

function tooMuch(name: string, picture: Picture, x: number, y: number) {
  const paint = new Sprite('paint', pic(picture));
  return scratchLayer(new Node(name, { x, y, ...paint.size }), true, paint);
}

const strokes = () => [
  ...SAYINGS.flatMap((saying) => {
    const { wrong, text } = saying;
    if (!wrong) return [];
    const { x, y } = placeOf(saying, wrong.at);
    return [tooMuch(`多${text[wrong.at]}`, `多${text[wrong.at]}` as Picture, x, y)];
  }),
  ...FEET.map((x, i) => tooMuch(`足${i + 1}`, 'feet', SNAKE.x + x, SNAKE.y - 44)),
];

function level97Map() {
  const theStrokes = strokes();
  const sponge = new Sprite('sponge', pic('sponge'), { x: 20, y: -312 });
  const wall = new Node('wall', { y: -40, width: 1334, height: 620 }).with(level97, { strokes: theStrokes, sponge });
  const cat = catFigure('cat', 'home', { x: -330, y: 198, scale: 0.49 }).with(Idle);
  const parts = levelParts(pic('room'), {
    behind: [cat, new Sprite('bucket', pic('bucket'), { x: -216, y: 258 }), ...theStrokes, wall],
    front: [sponge],
  });
  return levelRoot(97, parts).with(levelMap97, { ...parts, wall });
}

export default levelBundle(97, { map: level97Map, sheet, hint, sounds });
