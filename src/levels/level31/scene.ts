// The table, the customer's hand, and the result screen with its photo.

import { PAW_TOES } from '../../art/animals/places';
import { Animated, findPicture, forever, inTurn, Node, type Picture, Sprite, sineInOut, to } from '../../engine';
import { layer } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { OwnResult, resultLayer } from '../../gameform/script/quiz/OwnResult';
import { button, stuck } from '../../resources/ui';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BIN, HAND, JARS, NAIL, NAILS, PAW, polishAt, slotOf, TOOLS } from './places';
import { levelMap31 } from './rules';
import sounds from './sounds';

type Lying = [x: number, y: number, angle: number];

/** The cat's paw waves impatiently. */
const BECKONS = forever(inTurn(to(0.7, { angle: 5 }, sineInOut), to(0.7, { angle: -5 }, sineInOut)));

const lying = ([x, y, angle]: Lying) => ({ x, y, angle });

/** Creates the place of an item, and the faint shape in this place if a picture is given. */
function belonging(thing: Node, shape: Picture | null, to: Lying) {
  const place = new Node(thing.name, { ...lying(to), ...thing.size });
  return { thing, place, shapes: shape ? [shapeFor(place, shape, lying(to))] : [] };
}

const tip = (x: number, y: number, width: number, height: number) => new Node('trigger', { x, y, width, height });

const polish = (i: 1 | 2 | 3 | 4 | 5, from: Lying) => {
  const { x, y } = polishAt(i - 1);
  const thing = new Node(`指甲油${i}`, { ...lying(from), width: 60, height: 94 }).add(
    new Sprite('刷', pic(`刷${i}`)),
    new Sprite('瓶', pic(`瓶${i}`)),
    tip(0, -34, 26, 26),
  );
  return belonging(thing, pic(`影指甲油${i}`), [x, y, 0]);
};

const sticker = (i: number, from: Lying | undefined) => {
  const { x, y } = slotOf(i - 1);
  const home: Lying = [x, y, 0];
  const thing = new Sprite(`nail${i}`, findPicture(sheet, `nail${i}`), lying(from ?? home));
  return belonging(thing, from ? findPicture(sheet, `影nail${i}`) : null, home);
};

function hand() {
  const nails = NAILS.map(({ x, y, angle, scale }, i) =>
    new Node(`指甲${i + 1}`, { x, y, angle, scale, ...NAIL }).add(
      new Sprite('净', pic('净')),
      new Sprite('糙', pic('糙')),
      new Sprite('色', pic('色'), { active: false }).add(new Sprite('光', pic('光'))),
      new Sprite('灰', pic('灰'), { active: false }),
    ),
  );
  const { x, hidden: y, size: scale } = HAND;
  const node = new Node('hand', { x, y, scale, active: false }).add(
    new Sprite('handimage', pic('手'), { x: -20, y: -60 }),
    ...nails,
  );
  return { hand: node, nails };
}

function catsPaw() {
  const claws = PAW_TOES.map(() => new Sprite('爪', pic('爪'), { y: 80 }));
  const toes = PAW_TOES.map(({ x, y, turn }, i) => new Node('趾', { x, y, angle: turn }).add(claws[i]!));
  const { x, y, size: scale } = PAW.first;
  const paw = new Node('猫爪', { x, y, scale })
    .add(...toes, new Sprite('掌', pic('猫爪'), { y: -110 }))
    .with(Animated, { actions: [BECKONS] });
  return { paw, claws };
}

/**
 * The photo takes the usual place of the cat on the result screen. The cat and the stars are smaller, and stand beside
 * it.
 */
function endLayer() {
  const photoSprite = new Sprite('photoSprite', null, { y: 17, width: 516, height: 290 });
  const frame = new Sprite('相框', pic('相框'), { x: -130, y: 34, angle: 3, scale: 0.92 }).add(photoSprite);
  const gameEndLayer = resultLayer('', frame);
  gameEndLayer.find('cat')!.set({ x: 286, y: -150, scale: 0.56 });
  gameEndLayer.find('starNode')!.set({ x: 278, y: 148, scale: 0.62 });
  gameEndLayer.getComponent(OwnResult)!.sound = '';
  return { gameEndLayer, photoSprite };
}

function level31() {
  /** Stickers that are not in their rows, by number. */
  const loose: Record<number, Lying> = {
    1: [56, 88, 24],
    4: [-440, -300, -30],
    8: [500, -318, 40],
    13: [-566, -316, -20],
    18: [588, -130, 12],
    24: [-214, -330, -50],
  };
  const stickers = Array.from({ length: 30 }, (_, i) => sticker(i + 1, loose[i + 1]));
  const file = new Sprite('锉刀', pic('锉刀'), { x: 552, y: -230, angle: 58 }).add(tip(0, 26, 40, 110));
  const brush = new Sprite('毛刷', pic('毛刷'), { x: 340, y: -314, angle: 82 }).add(tip(0, 60, 50, 50));
  const jars = ([1, 2] as const).map((i) => {
    const { x, y } = JARS[i - 1]!;
    return belonging(
      new Sprite(`罐${i}`, pic(`罐${i}`), i === 1 ? { x: 370, y: -110 } : { x: 294, y: -206 }),
      pic(`影罐${i}`),
      [x, y, 0],
    );
  });
  const all = [
    ...stickers,
    polish(1, [-44, 84, 20]),
    polish(2, [268, -68, -34]),
    polish(3, [-330, -292, -12]),
    polish(4, [430, -226, 64]),
    polish(5, [474, -104, -12]),
    belonging(file, pic('影锉刀'), [TOOLS.x, TOOLS.y + 34, 90]),
    belonging(brush, pic('影毛刷'), [TOOLS.x, TOOLS.y - 30, 90]),
    ...jars,
  ];
  const tissues = [
    new Sprite('纸1', pic('纸1'), { x: -44, y: -72, scale: 1.25 }),
    new Sprite('纸2', pic('纸2'), { x: -80, y: -300, scale: 1.25 }),
  ];

  const stains = [
    layer('trash2', pic('油1')).set({ x: -190, y: -16 }),
    layer('trash3', pic('油2')).set({ x: 116, y: -22 }),
    layer('trash4', pic('油3')).set({ x: -186, y: -186 }),
  ];
  const bottles = ([1, 2, 3, 4, 5] as const).map(
    (i) => new Sprite(`bottle${i}`, pic(`瓶${i}`), { ...polishAt(i - 1), active: false }),
  );
  const openJars = ([1, 2] as const).map(
    (i) => new Sprite(`nogai${i}`, pic(`开${i}`), { ...JARS[i - 1]!, active: false }),
  );
  // Three gems of each kind appear with the hand, and three more are in each jar.
  const gems = (name: string, spots: [number, number][]) =>
    new Node(name).add(
      ...JARS.flatMap(({ x, y }, jar) =>
        spots.map(
          ([aside, up]) =>
            new Sprite(`钻${jar + 1}`, pic(jar ? '钻星' : '钻心'), { x: x + aside, y: y + up, active: false }),
        ),
      ),
    );
  const trashKou = new Node('trashKou', { ...BIN, width: 124, height: 116 });
  const trashRim = new Node('trashRim', { ...BIN, width: 160, height: 150 });
  const { hand: handNode, nails } = hand();
  const { paw, claws } = catsPaw();
  const showStarNode = gems('showStarNode', [
    [-40, -82],
    [0, -96],
    [40, -82],
  ]);
  const jarNode = gems('罐中', [
    [-18, 12],
    [18, 10],
    [0, -18],
  ]);
  const parts = levelParts(pic('room'), {
    shapes: all.flatMap(({ shapes }) => shapes),
    behind: [trashRim, trashKou, ...stains, paw, handNode, ...bottles, ...openJars],
    places: all.map(({ place }) => place),
    things: [...all.map(({ thing }) => thing), ...tissues],
    front: [jarNode, showStarNode],
  });
  const btnComplete = button('btnComplete', { face: 'coral', text: '完成', fontSize: 44, width: 220, height: 104 });
  btnComplete.active = false;
  const corner = new Node('corner', { width: 220, height: 104 }).add(btnComplete);
  const end = endLayer();
  const root = levelRoot(31, parts).add(stuck(corner, { right: 30, bottom: 26 }), end.gameEndLayer);
  return root.with(levelMap31, {
    ...parts,
    hand: handNode,
    nails,
    stains,
    trashKou,
    trashRim,
    bottles,
    openJars,
    showStarNode,
    jarNode,
    btnComplete,
    ...end,
    paw,
    claws,
  });
}

export default levelBundle(31, { map: level31, sheet, hint, sounds });
