// The stall: the board with the slab of cake, the scale, and the customers.

import { Figure, Label, type Motion, Node, PolygonSprite, pictures, Sprite } from '../../engine';
import { cuttingPlace } from '../../gameform/script/cut/scene';
import { Reading } from '../../gameform/script/item/reading';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { customers } from '../../gameform/script/shop/scene';
import { speech } from '../../gameform/script/shop/speech';
import { catBehind, Idle } from '../../resources/cat/figure';
import { keys } from '../../resources/cat/motions';
import { button } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import { level62PutItem } from './badge';
import hint from './hint.webp';
import { levelMap62 } from './rules';
import { OUTLINE } from './slab';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

/** y of the far edge of the stall's table. */
const TABLE = 50;

/** The cat's delight at each cut. */
const yum: Motion = {
  seconds: 1.5,
  parts: {
    head: {
      y: keys([0, 0], [0.15, 16], [0.35, 0], [0.5, 10], [0.7, 0]),
      angle: keys([0, 0], [0.3, 7], [1.2, -5], [1.5, 0]),
    },
    eyes: {
      look: [
        [0, 'eyes/love'],
        [1.4, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [1.4, 'mouth/smile'],
      ],
    },
  },
};

function level62() {
  const { people, queue } = customers(['granny', 'woodcutter', 'boy'], pic, { counter: TABLE, feet: -66, scale: 1.25 });
  const bubble = speech({ x: 270, y: 120 });
  const place = cuttingPlace(pic, {
    // Everything to the left of the scale. The area is taller than the table, because a cut may end beyond its edge.
    area: { x: -340, y: 0, width: 1200, height: 1500 },
    knife: { x: 196, y: -160, angle: 0 },
    guide: { x: -330, y: -150 },
    scale: { x: 448, y: -188 },
    unit: '克',
    most: 100_000,
    crumbs: [0xe9c48a, 0xd08440, 0xfff0c8, 0xc6463c, 0x9dbb58],
    cutsOnScale: true,
  });
  const body = { side: pic('side'), rim: pic('rim'), shade: pic('shade') };
  const cake = new PolygonSprite('cake', pic('cake'), OUTLINE, body, { x: -214, y: -146 });

  const wordNum = new Label('wordNum', '', { y: 30, width: 340, height: 100, fontSize: 84, color: 0xd9574a });
  const xiaopiaoBack = new Sprite('xiaopiaoBack', pic('receipt'), { x: -440, y: 140, scale: 0.2 }).add(
    new Label('title', '切糕', { y: 190, fontSize: 62 }),
    wordNum,
    new Label('price', '每50克15元', { y: 110, fontSize: 46 }),
    new Label('weight', '应称 ? 克', { y: -130, fontSize: 60 }),
  );
  const dingzi = new Sprite('dingzi', pic('nail'), { x: -440, y: 186 });
  // The table hides the cat except for its head and paws.
  const [sitting, ...paws] = catBehind(-130, 0, 0.56) as [Figure, ...Node[]];
  const { data, position, scale } = sitting;
  const motions = { ...data!.motions, yum };
  const cat = new Figure('cat', { ...data!, motions }, { ...position, scale }).with(Idle);
  cat.part('tail')!.active = false;
  cat.part('head')!.add(new Sprite('cap', pic('cap'), { x: 0, y: 150 }));
  queue.add(cat);
  const holding = new Node('paws', { y: TABLE }).add(...paws);

  const banner = new Sprite('banner', pic('banner'), { x: 58, y: 236 }).add(
    new Sprite('small', pic('badge'), { y: -34, scale: 0.36 }),
    new Sprite('big', pic('badge'), { y: -34, active: false }),
    new Node('showTarget', { y: -34, width: 100, height: 110 }),
  );
  const badge = new Sprite('badge', pic('badge'), { x: 600, y: 116, scale: 0.5 }).with(level62PutItem, { banner });
  const btnFly = button('btnFly', { icon: pic('apart'), x: 196, y: 4 });

  const parts = levelParts(pic('room'), {
    behind: [place.boardNode, banner, queue, holding, place.scaleNode, btnFly],
    things: [place.pieces, badge],
    front: [...place.front, bubble, xiaopiaoBack, dingzi],
  });
  const { boardNode, scaleNode, forbidPic } = place;
  const sleeperNode = new Sprite('sleeper', pic('sleeper'), { y: 4, active: false });
  scaleNode.child('plate')!.add(sleeperNode);
  return levelRoot(62, parts)
    .with(levelMap62, {
      ...parts,
      cat,
      paws: holding,
      sleeperNode,
      people,
      speech: bubble,
      boardNode,
      scaleNode,
      forbidPic,
      cake,
      btnFly,
      xiaopiaoBack,
      dingzi,
      wordNum,
    })
    .with(Reading);
}

export default levelBundle(62, { map: level62, sheet, hint, sounds });
