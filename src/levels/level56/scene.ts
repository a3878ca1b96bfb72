// Granny's coffee corner.

import { Layout, Node, Particles, pictures, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { speech } from '../../gameform/script/shop/speech';
import { walkingCat } from '../../resources/cat/walking';
import { ButtonEx } from '../../script/framework/ui/ButtonEx';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap56 } from './rules';
import sounds from './sounds';
import { ANSWER, NAME, WORDS } from './texts';

const pic = pictures<typeof art>(sheet);
type Picture = keyof typeof art;

const GAP = 12;

/** The biscuits on their plate. Most are slightly tilted. */
function tiles() {
  const sizes = WORDS.map((word) => pic(word as Picture));
  const total = sizes.reduce((sum, { width }) => sum + width + GAP, -GAP);
  let left = -total / 2;
  return WORDS.map((word, i) => {
    const picture = sizes[i]!;
    const place = { x: left + picture.width / 2, y: -250 + (i % 2 ? -6 : 5), angle: ((i * 5) % 7) - 3 };
    left += picture.width + GAP;
    if (word !== NAME) return new Sprite(word, picture, place);
    const coffee = ANSWER.at(-1)!;
    return new Node(word, { ...place, width: picture.width, height: picture.height }).add(
      new Sprite(word, picture),
      new Sprite(coffee, pic(coffee as Picture), { active: false }),
    );
  });
}

const steam = (x: number, y: number, scale: number) =>
  new Particles(
    'steam',
    {
      pictures: [shared('smoke'), shared('puff')],
      rate: 5,
      life: [1.4, 2.2],
      area: [16, 6],
      direction: [80, 100],
      speed: [30, 60],
      size: [[0.2, 0.4], 2.4],
      fade: [0, 0.6, 0],
      spin: [-20, 20],
    },
    { x, y, scale },
  );

function level56() {
  const wordLayout = new Node('wordLayout', { y: -93, width: 1112, height: 100 }).with(Layout, {
    spacing: 8,
    from: 'start',
  });
  const catAnimNode = walkingCat('cat', { x: 40, y: -2, scale: 0.4 });
  const says = speech({ x: -84, y: 132 });
  const btnMiao = new Sprite('bell', pic('bell'), { x: 560, y: 20 }).with(ButtonEx);
  const parts = levelParts(pic('room'), {
    behind: [steam(-310, 150, 1), steam(-154, 64, 0.8), catAnimNode, btnMiao, wordLayout],
    things: tiles(),
    front: [says],
  });
  return levelRoot(56, parts).with(levelMap56, { ...parts, wordLayout, speech: says, catAnimNode, btnMiao });
}

export default levelBundle(56, { map: level56, sheet, hint, sounds });
