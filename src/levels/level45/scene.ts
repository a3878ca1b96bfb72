// The table in the garden, and the cat that looks over its edge.

import { Mask, Node, Particles, Sprite } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { ghostFor, levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { EDGE, FACE, fallen, GRATE, PLATES } from './places';
import { levelMap45 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

/**
 * The area is 90 narrower and 100 lower than the grate, so puffs start inside its borders. They
 * drift upwards, within 20 degrees of vertical, and fade in from 0 and back to 0 so that none
 * appears or vanishes abruptly.
 */
const smoke = () =>
  new Particles(
    '烟',
    {
      pictures: [effects('puff')],
      rate: 12,
      life: [1.4, 2.4],
      area: [GRATE.width - 90, GRATE.height - 100],
      direction: [70, 110],
      speed: [50, 100],
      size: [[0.5, 1], 2],
      fade: [0, 0.36, 0],
    },
    { y: 20 },
  );

function level45() {
  // Counts the foods without a start of their own, across all plates. Each takes the next `fallen`
  // place, so adding such a food to an early plate shifts the places of all later ones.
  let fell = 0;
  const foods = PLATES.flatMap((plate, i) =>
    plate.foods.map(([look, [x, y, angle = 0], from]) => {
      const [left, top, turn = 0] = from ?? fallen(fell++);
      // The plate number keeps equal foods on different plates apart: a look on the first plate
      // ends in `_1`, on the second in `_2`.
      const name = `${look}_${i + 1}`;
      const picture = pic(look as Name);
      const { width, height } = picture;
      const place = new Node(name, { x: plate.x + x, y: plate.y + y, angle, width, height });
      return {
        thing: new Sprite(name, picture, { x: GRATE.x + left, y: GRATE.y + top, angle: turn }),
        place,
        shape: ghostFor(place, picture),
      };
    }),
  );
  // Later foods lie above earlier ones: the first gets -100, the next -99. Up to 100 foods stay
  // below 0.
  for (const [i, { place }] of foods.entries()) place.zIndex = i - 100;

  const detectNode = new Node('detectNode').add(
    ...PLATES.map(({ x, y, width, height }, i) =>
      new Node(`碟子${i + 1}`, { x, y, width, height }).add(
        // The flag stands in the upper corner of the plate, towards the grill and away from the buttons of the game.
        new Sprite('旗', pic('旗'), { x: -Math.sign(x) * (width / 2 - 16), y: height / 2 - 22, anchorY: 0, scale: 0 }),
      ),
    ),
  );

  const guest = catFigure('客人', 'home', { y: -146, scale: 0.44 }).with(Idle);
  guest.part('tail')!.active = false;
  // The lower side of the mask is at EDGE + 100 - 200 / 2 = EDGE, so the guest shows only above
  // the edge of the table. Its own y of -146 counts from the middle of the mask.
  const beyond = new Mask('对面', { x: -324, y: EDGE + 100, width: 240, height: 200 }).add(guest);
  const eyes = new Sprite('眼睛', pic('睡'), { x: FACE.x, y: FACE.y + 6 });
  const heatNode = new Node('heatNode', { ...GRATE, active: false }).add(new Sprite('炭火', pic('炭火')), smoke());
  const bakewareBtn = new Sprite('bakewareBtn', pic('旋钮'), FACE);
  const areaNode = new Node('areaNode', { y: -40, width: 1400, height: 700 });

  const parts = levelParts(pic('room'), {
    scenery: [beyond],
    shapes: foods.map(({ shape }) => shape),
    behind: [areaNode, eyes, heatNode],
    places: foods.map(({ place }) => place),
    things: foods.map(({ thing }) => thing),
    // Food never covers the knob.
    front: [detectNode, bakewareBtn],
  });
  return levelRoot(45, parts).with(levelMap45, {
    ...parts,
    areaNode,
    detectNode,
    bakewareBtn,
    eyes,
    heatNode,
    guest,
  });
}

export default levelBundle(45, { map: level45, sheet, hint, sounds });
