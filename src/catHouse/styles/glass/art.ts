// The first style: a glass house with plants under its roof and a meadow outside.

import { art } from '../../../art/define.ts';
import {
  at,
  bushAt,
  COLOURS,
  cloudAt,
  down,
  glow,
  hangingPlantAt,
  lighter,
  oval,
  path,
  plantAt,
  ROOM,
  rect,
  rugAt,
  scene,
  shadowed,
  shelfAt,
  soft,
  treeAt,
} from '../../../art/rooms.ts';
import { HORIZON, LEDGE } from '../../places.ts';

const { width, height } = ROOM;
/**
 * Turns the horizon, measured upwards from the centre, into a distance from the upper edge: 60
 * below the middle. Bare shapes such as rect and path use this second measure, while treeAt, rugAt
 * and the like use the first.
 */
const FLOOR = height / 2 - HORIZON;
/** Upper edge of the low wall below the glass. */
const SILL = FLOOR - 92;
/**
 * Distance from the upper edge at which the roof ends and the upright glass begins. Rafters, bars
 * and panes all meet this line.
 */
const EAVES = 168;

const FRAME = '#FFFFFF';

/** An upright bar, lit from the left. */
const bar = (x: number, top: number, foot: number, wide: number) =>
  rect(x - wide / 2, top, wide, foot - top, 0, FRAME) +
  rect(x + wide / 2 - 4, top, 4, foot - top, 0, '#7FB0A0', 'opacity=".35"');

const beam = (y: number, high: number) =>
  rect(0, y, width, high, 0, FRAME) + rect(0, y + high - 4, width, 4, 0, '#7FB0A0', 'opacity=".4"');

/**
 * Nine positions, 228 apart, around the middle at 900. The outer two are at -12 and 1812. Rafters,
 * bars and panes share them, so each rafter continues in a bar.
 */
const columns = Array.from({ length: 9 }, (_, i) => 900 + (i - 4) * 228);

/**
 * Trees and bushes are placed at y 10 to 26, which is 70 to 86 above the floor line. The low wall
 * is 92 high and drawn later, so it hides where they end.
 */
const outside = [
  rect(0, 0, width, FLOOR, 0, down('#8FD8FB', '#D5F2FF', '#F2FBEF')),
  cloudAt(-560, 230, 1.1),
  cloudAt(90, 214, 0.9),
  cloudAt(640, 262, 1.2),
  oval(360, SILL + 30, 460, 150, down('#C6EDBB', '#A9E0A4')),
  oval(1420, SILL + 40, 560, 190, down('#BDE9B8', '#9FDC9F')),
  treeAt(-330, 20, 0.62, '#93D99A'),
  treeAt(330, 26, 0.7, '#8BD498', COLOURS.coral),
  bushAt(-620, 10, 1, '#93D99A'),
  bushAt(40, 10, 0.9, '#A3E0A2'),
  bushAt(680, 10, 1.1, '#93D99A'),
];

/** The glass roof. Its rafters slope up to the ridge. */
const roof = [
  rect(0, 0, width, EAVES, 0, '#FFFFFF', 'opacity=".22"'),
  ...columns.map((x) => path(`M${x - 7} ${EAVES}h14L${900 + (x - 900) * 0.72 + 5} 0h-10z`, FRAME)),
  beam(EAVES - 12, 24),
];

/**
 * Slanted reflections, 30, 44 or 58 wide in turn. The widest ends at x + 188, before the next bar
 * at x + 228.
 */
const panes = columns.map((x, i) =>
  path(
    `M${x + 20} ${SILL - 40}L${x + 130} ${EAVES + 30}h${30 + (i % 3) * 14}L${x + 50 + (i % 3) * 14} ${SILL - 40}z`,
    '#fff',
    'opacity=".2"',
  ),
);

const tiles = () => {
  // Seven lines from the horizon to the lower edge. The power of 1.45 widens the gaps towards the
  // viewer: the first row takes about 7% of the floor's height, the last about 23%.
  const rows = Array.from({ length: 7 }, (_, i) => FLOOR + (height - FLOOR) * (i / 6) ** 1.45);
  // Column lines spread out from the middle as they come nearer. Column 1 is at 900 + 118 = 1018
  // on the horizon and at 900 + 118 * 1.95 = 1130 on the lower edge.
  const x = (column: number, y: number) => 900 + column * 118 * (1 + (0.95 * (y - FLOOR)) / (height - FLOOR));
  return rows
    .slice(1)
    .flatMap((low, row) =>
      Array.from({ length: 18 }, (_, i) => {
        // After slice(1) the index lags by one, so rows[row] is the upper line of the tile and low
        // is its lower one. The columns run from -9 to 8, which puts 900 on a line.
        const [left, top] = [i - 9, rows[row]!];
        // Leaves out every second tile, so the plain floor underneath supplies the other colour of
        // the chequerboard.
        if ((row + i) % 2) return '';
        return path(
          `M${x(left, top)} ${top}H${x(left + 1, top)}L${x(left + 1, low)} ${low}H${x(left, low)}z`,
          '#A9E3CB',
          'opacity=".55"',
        );
      }),
    )
    .join('');
};

/**
 * The order matters: outdoors, reflections and frame come first, then the wall that covers their
 * lower ends. The tiles need the plain floor below them, and the pale strip afterwards covers
 * their upper edge. The key must equal roomOf(10001).
 */
export default art({
  'bg/bg1': {
    density: 1,
    ...scene(
      'noon',
      ...outside,
      ...panes,
      ...roof,
      ...columns.map((x) => bar(x, EAVES, SILL, 14)),
      beam(EAVES + 116, 10),
      // The low wall.
      rect(0, SILL, width, FLOOR - SILL, 0, down('#FFFDF6', '#F3E9D8')),
      ...Array.from({ length: 25 }, (_, i) =>
        rect(i * 76 - 12, SILL + 18, 3, FLOOR - SILL - 18, 0, '#C9B99F', 'opacity=".4"'),
      ),
      shadowed(rect(-20, SILL - 10, width + 40, 26, 8, soft('#FFFFFF')), 'lift'),
      // The floor.
      rect(0, FLOOR, width, height - FLOOR, 0, down('#FFF9EC', '#F3E4CB')),
      tiles(),
      rect(0, FLOOR, width, 16, 0, soft('#FFFFFF')),
      rect(0, FLOOR + 16, width, 26, 0, down('#6B3F2A30', '#6B3F2A00')),
      ...[-520, -60, 400].map((x) =>
        path(`M${900 + x} ${FLOOR}h170l-190 ${height - FLOOR}h-260z`, down('#FFFFFF88', '#FFFFFF22')),
      ),
      rugAt(10, -246, 640, 170, [COLOURS.mint, '#E3F8EE', '#FFFFFF']),
      hangingPlantAt(-300, 318, COLOURS.coral),
      hangingPlantAt(296, 300, COLOURS.honey),
      hangingPlantAt(-760, 300, COLOURS.white),
      hangingPlantAt(780, 320, COLOURS.white),
      shelfAt(LEDGE.x, LEDGE.y, LEDGE.width, lighter(COLOURS.wood, 0.25)),
      plantAt(-790, -150, 'ball', COLOURS.coral, 1.3),
      plantAt(-700, -80, 'snake', COLOURS.honey, 0.8),
      plantAt(800, -140, 'leafy', COLOURS.sky, 1.3),
      plantAt(700, -76, 'bloom', COLOURS.white, 0.9),
      at(0, 0, oval(-500, -260, 800, 420, glow('#FFFFFF77', '#FFFFFF00'))),
    ),
  },
});
