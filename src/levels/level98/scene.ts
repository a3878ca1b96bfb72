// Grandma backstage, a rack with the make-up beside her, and the cat on a drum.

import { Animated, forever, inTurn, Node, type Point, Sprite, sineInOut, to } from '../../engine';
import { both, madeUpFace, makeUpTools } from '../../gameform/script/bench/makeUpScene';
import { tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { CROWN, DRESSED, DRUM, FLOWER, GRANNY, JEWELS, LANTERNS, RACK, VELVET } from './places';
import { levelMap98 } from './rules';
import sounds from './sounds';

/** The lanterns swing in the draught. */
const swings = (seconds: number) =>
  forever(inTurn(to(seconds / 2, { angle: 3 }, sineInOut), to(seconds / 2, { angle: -3 }, sineInOut)));

/**
 * A hidden place on grandma's head that shows one piece once it is worn. The name must equal the
 * tool's name: `dressing` uses one name for both, and `placed` compares it with `DRESS`.
 */
const spot = (name: '发冠' | '头面' | '妆花', place: { x: number; y: number }, width: number, height: number) =>
  new Node(name, { ...place, width, height, active: false }).add(new Sprite('画', pic(name)));

/**
 * The name is built from the flower, so '绒花' gives '圈绒花', and must match `RINGS` in the rules.
 * Rings stay hidden until the dressing step begins.
 */
const ring = (flower: string, place: Point, scale: number) =>
  new Sprite(`圈${flower}`, pic('圈'), { ...place, scale, active: false });

/**
 * `letHairDown` finds '头发', '发层2' and '衣服' by these names. It hides the first and pops up the
 * other two, which is why those start inactive.
 */
const granny = () =>
  madeUpFace(
    pic,
    GRANNY,
    [],
    [
      new Sprite('头发', pic('头发'), { y: 110 }),
      new Sprite('衣服', pic('衣服'), { y: -612, active: false }),
      new Sprite('发层2', pic('发层2'), { y: -152, active: false }),
      // The rings that show where the flowers belong.
      ring('妆花', FLOWER, 1),
      ...VELVET.map((place) => ring('绒花', place, 1.9)),
      spot('妆花', FLOWER, 200, 160),
      spot('头面', JEWELS, 360, 160),
      ...both('绒花', pic('绒花'), [VELVET[0], VELVET[1]], [180, 200]),
      spot('发冠', CROWN, 400, 260),
      new Sprite('发箍', pic('发箍'), { y: 176 }),
    ],
  );

/** Creates the pieces of the headdress on their stand. They are as large as on grandma's head. */
function dress() {
  // Grandma's move in `letHairDown` ends at `DRESSED`, so changing its scale resizes these pieces
  // along with her.
  const { scale } = DRESSED;
  const piece = (name: '发冠' | '头面' | '绒花' | '妆花', x: number, y: number) =>
    tool(name, pic(name), RACK.x + x, RACK.y + y, [0, 0, 80, 80]).set({ scale });
  return [
    new Sprite('头饰架', pic('头饰架'), { x: RACK.x, y: RACK.y - 10 }),
    piece('头面', 0, -16),
    piece('绒花', -112, -160),
    piece('绒花', 112, -160),
    piece('妆花', 0, -154),
    piece('发冠', 0, 196),
  ];
}

/**
 * Beard and helmet are children of the head, so they follow its movements. When the beard falls,
 * the rules move it out of the cat into '将军' and give it the cat's scale of 0.62, because it no
 * longer inherits that.
 */
function general() {
  const cat = catFigure('猫', 'home', { ...DRUM, y: DRUM.y + 62, scale: 0.62 }).with(Idle);
  cat.part('head')!.add(new Sprite('髯口', pic('髯口'), { y: -84 }), new Sprite('盔', pic('盔'), { y: 236 }));
  return new Node('将军').add(new Sprite('鼓', pic('鼓'), { x: DRUM.x, y: DRUM.y - 70 }), cat);
}

function level98() {
  const roleNode = granny();
  const { boxNode, tools } = makeUpTools(pic, RACK, -1, true);
  // Each half is 930 wide, so at -452 and 452 they overlap by 26 in the middle and leave no gap.
  // The rules also read `scaleX` as the direction of opening: 1 moves a half by -760, and -1 by
  // 760.
  const curtains = new Node('幕布').add(
    new Sprite('幕', pic('幕'), { x: -452 }),
    new Sprite('幕', pic('幕'), { x: 452, scaleX: -1 }),
  );
  // In `LANTERNS`, `y` is the centre of the paper, which lies 70 below the top of the picture.
  // Each node therefore sits 70 * `scale` higher, and the lantern swings around its upper edge.
  // Dividing by `scale` cancels the node's own scaling, so the rope is 520 - `y` long.
  const lanterns = new Node('灯串').add(
    ...LANTERNS.map(({ x, y, size: scale }, i) =>
      new Node('挂', { x, y: y + 70 * scale, scale }).add(
        // The rope starts above the upper edge of the screen, even on a tablet.
        new Sprite('绳', pic('绳'), { anchorY: 0, scaleY: (520 - y) / pic('绳').height / scale }),
        new Sprite('灯笼', pic('灯笼'), { anchorY: 1 }).with(Animated, { actions: [swings(2.6 + i * 0.3)] }),
      ),
    ),
  );
  // One light for each lantern, centred on its paper. Lights and lanterns need the same `x`,
  // because the rules shift both kinds aside by testing `x` < 0.
  const lights = new Node('灯光').add(
    ...LANTERNS.map(({ x, y, size }) =>
      new Node('灯', { x, y, active: false }).add(new Sprite('光', pic('灯'), { scale: size })),
    ),
  );
  const players = general();
  const things = [new Sprite('木架', pic('木架'), RACK), boxNode, ...tools, ...dress()];
  const parts = levelParts(pic('room'), { behind: [curtains, lanterns, lights, roleNode, players], things });
  return levelRoot(98, parts).with(levelMap98, {
    ...parts,
    roleNode,
    boxNode,
    lights,
    curtains,
    lanterns,
    cat: players.child('猫') as ReturnType<typeof catFigure>,
  });
}

export default levelBundle(98, { map: level98, sheet, hint, sounds });
