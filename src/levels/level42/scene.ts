// The workbench, the toolbox, and a door that hangs by a strip of tape.

import { tipOf } from '../../art/tools/tips';
import { Node, type NodeProps, Sprite, within } from '../../engine';
import { levelBundle, levelParts, levelRoot, type Stray, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BENCH, DOOR, HOLES, SOCKETS, socketAt } from './places';
import { levelMap42 } from './rules';
import sounds from './sounds';

/** Position of the socket box in the toolbox. */
const RACK = { x: -312, y: -37 };
/** Position of the socket box on the workbench. */
const LOOSE = { x: -430, y: -262 };
/** The number of the hole in which each socket lies on the workbench. All sockets are in wrong holes. */
const MUDDLE = [3, 6, 0, 8, 2, 7, 1, 5, 4];

type Socket = `套筒${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`;
type Bit = `刀头${1 | 2 | 3 | 4 | 5 | 6 | 7}`;

const sockets = Object.fromEntries(
  SOCKETS.map((_, i): [string, Stray] => {
    const [home, now] = [socketAt(i), socketAt(MUDDLE[i]!)];
    const stray = [LOOSE.x + now.x * 1.12 + ((i * 7) % 5) * 3 - 6, LOOSE.y + now.y * 1.1] as const;
    return [`套筒${i + 1}`, { from: stray, to: [RACK.x + home.x, RACK.y + home.y], room: 0 }];
  }),
) as Record<Socket, Stray>;

const bits = Object.fromEntries(
  [4, 1, 6, 3, 0, 5, 2].map((at, i): [string, Stray] => {
    const from = [-158 + at * 76, -310, ((i * 5) % 7) * 9 - 27] as const;
    return [`刀头${i + 1}`, { from, to: [-158 + 24 + i * 47, 166], room: 0 }];
  }),
) as Record<Bit, Stray>;

function screws() {
  const { width, height } = pic('螺丝');
  const node = (props: NodeProps) => new Node('螺丝', { width, height, ...props });
  const things = [-20, 14, -12, 24].map((angle, i) =>
    node({ x: 378 + i * 74, y: -308, angle }).add(
      new Sprite('侧', pic('螺丝')),
      new Sprite('上', pic('螺丝头'), { active: false }),
    ),
  );
  return { things, places: things.map((_, i) => node({ x: -40 + i * 62, y: -66 })) };
}

function level42() {
  const { things, places, shapes } = strays(
    {
      套筒盒: { from: [LOOSE.x, LOOSE.y], to: [RACK.x, RACK.y] },
      钳子: { from: [-110, -214, 84], to: [-476, 142] },
      扳手: { from: [92, -214, -82], to: [-386, 142], room: 0 },
      螺丝刀1: { from: [290, -214, 86], to: [-310, 142], room: 0 },
      螺丝刀2: { from: [490, -214, -88], to: [-252, 142], room: 0 },
      ...sockets,
      ...bits,
    },
    pic,
  );
  const rack = places[0]!;
  things[0]!.zIndex = -100;
  // The outlines of the sockets appear when their box is in the toolbox.
  places.forEach((place, i) => {
    if (/^套筒\d/.test(place.name)) shapes[i]!.state.after = [rack];
  });
  for (const thing of things) {
    // Sockets are small. While their box is in the toolbox, touches beside a socket take the socket, not the box.
    if (/^套筒\d/.test(thing.name))
      thing.hitTest = (point) => within(point, { x: 0, y: 0 }, rack.state.lock ? { width: 72, height: 72 } : thing);
    if (thing.name.startsWith('螺丝刀')) thing.add(new Node('trigger', tipOf('screwdriver')));
  }
  const { things: loose, places: racks } = screws();
  const racked = racks.map((place) => {
    const shape = new Sprite('影', pic('影螺丝'), place.position);
    shape.state.place = place;
    return shape;
  });

  const holes = HOLES.map(([x, y]) => new Sprite('孔', pic('光圈'), { x, y, active: false }));
  const door = new Sprite('猫门', pic('猫门'), { angle: -8 }).add(...holes);
  const cat = catFigure('猫', 'home', { y: -122, scale: 0.5 }).with(Idle);
  const tape = new Sprite('胶带', pic('胶带'), { y: 128, angle: 5, zIndex: 2 });
  const wall = new Node('墙洞', { x: DOOR.x, y: DOOR.y }).add(new Sprite('门外', pic('门外')), cat, door, tape);

  const benches = new Node('台面').add(new Node('bench', { y: BENCH.far - 250, width: 2400, height: 500 }));

  const parts = levelParts(pic('room'), {
    shapes: [...shapes, ...racked],
    behind: [wall, benches],
    places: [...places, ...racks],
    things: [...things, ...loose],
  });
  return levelRoot(42, parts).with(levelMap42, { ...parts, benches, door, holes, cat, tape });
}

export default levelBundle(42, { map: level42, sheet, hint, sounds });
