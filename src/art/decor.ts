// Decoration that makes a room look lived in: pictures, lamps, plants, rugs, vases, baskets, boxes.

import { iconBody } from './define.ts';
import {
  COLOURS,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  shadowed,
  soft,
} from './paint.ts';
import { at } from './places.ts';

/** A picture in a frame. The origin of `inside` is the centre. */
export function frameAt(
  x: number,
  y: number,
  width: number,
  height: number,
  inside: string,
  frame = '#E5A365',
  ground = '#FFF6E6',
) {
  // The frame is a plate 13 units larger than the picture on each side, and the ground covers its
  // middle, so only a border stays visible. The gleam lies inside that border. `inside` comes
  // last, above the shading under the top edge. Nothing clips it here, so its drawing must stay
  // within `width` x `height` or it covers the frame.
  return at(
    x,
    y,
    `${shadowed(rect(-width / 2 - 13, -height / 2 - 13, width + 26, height + 26, 18, soft(frame)))}${gleam(-width / 2, -height / 2 - 9, width, 4, 0.5)}${rect(-width / 2, -height / 2, width, height, 9, ground)}${rect(-width / 2, -height / 2, width, 10, 5, down('#6B3F2A22', '#6B3F2A00'))}${inside}`,
  );
}

/** A round wall clock. */
export const clockAt = (x: number, y: number, radius = 56, colour = COLOURS.coral) =>
  at(
    x,
    y,
    `${shadowed(oval(0, 0, radius, radius, soft(colour)))}${oval(0, 0, radius * 0.8, radius * 0.8, '#FFFAF0')}${[0, 90, 180, 270].map((turn) => put(0, 0, rect(-2.5, -radius * 0.72, 5, radius * 0.14, 2, '#C9976C'), turn)).join('')}${line(`M0 0V${-radius * 0.5}M0 0L${radius * 0.36} ${radius * 0.16}`, 6, COLOURS.ink)}${oval(0, 0, 5, 5, colour)}`,
  );

/** A string of little flags between two points of the same height. */
export function buntingAt(
  x: number,
  y: number,
  width: number,
  colours = [COLOURS.coral, COLOURS.honey, COLOURS.mint, COLOURS.sky],
) {
  // One flag for about every 64 units. Flags are 44 wide, so gaps remain: a width of 640 gives 10
  // flags. Below 32 the count rounds to 0 and only the cord is drawn.
  const count = Math.round(width / 64);
  const sag = width * 0.08;
  const flags = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.5) / count;
    // The height of the cord at this share of its length: 0 at both ends, `sag` in the middle.
    // This parabola is exactly the curve of the cord drawn below, so the flags hang from it.
    // Change both together.
    const drop = 4 * sag * share * (1 - share);
    const slope = (Math.atan((4 * sag * (1 - 2 * share)) / width) * -180) / Math.PI;
    // The colours repeat when there are more flags than entries, so the fifth flag has the first
    // of the four default colours again. The list must not be empty.
    return put(
      (share - 0.5) * width,
      drop,
      path('M-22 0h44L3 46c-2 3-4 3-6 0z', soft(colours[i % colours.length]!)),
      slope,
    );
  });
  // A quadratic curve reaches only half the height of its control point, hence `sag * 2` for a
  // cord that hangs `sag` deep. The cord is drawn after the flags and covers their upper edges.
  // The origin lies midway between the two ends, at their height.
  return at(
    x,
    y,
    `${shadowed(flags.join(''), 'lift')}${line(`M${-width / 2} 0Q0 ${sag * 2} ${width / 2} 0`, 5, '#fff')}`,
  );
}

/** A lamp that hangs from the ceiling, positioned by the centre of its shade. */
export const pendantAt = (x: number, y: number, colour = COLOURS.honey, width = 150) => {
  // The shade, bulb and glow scale with this half width. The shade runs from 0.62 of it above the
  // origin to 0.48 below, so a width of 150 gives about 46 up and 36 down.
  const half = width / 2;
  // The order matters: the cord ends just below the top of the shade and the bulb begins inside
  // it, so the shade, drawn later, hides both joints and leaves only the lower part of the bulb
  // visible. The cord starts 900 units up, far enough to leave a picture that is 1000 high.
  return at(
    x,
    y,
    `${oval(0, half * 2.2, half * 3, half * 2.6, glow('#FFF0A877', '#FFF0A800'))}${rect(-3, -900, 6, 900 - half * 0.6, 0, COLOURS.cocoa)}${oval(0, half * 0.52, half * 0.3, half * 0.26, '#FFF6C8')}${shadowed(path(`M${-half * 0.42}${-half * 0.62}h${half * 0.84}c${half * 0.3} ${half * 0.2} ${half * 0.56} ${half * 0.6} ${half * 0.58} ${half * 1.1}h${-half * 2}c${half * 0.02}${-half * 0.5} ${half * 0.28}${-half * 0.9} ${half * 0.58}${-half * 1.1}z`, soft(colour)), 'lift')}${line(`M${-half * 0.44}${-half * 0.36}c${-half * 0.16} ${half * 0.14}${-half * 0.24} ${half * 0.3}${-half * 0.28} ${half * 0.5}`, half * 0.11, '#fff', 'opacity=".55"')}`,
  );
};

/** An oval rug. `colours`: border, ring and centre. */
export const rugAt = (x: number, y: number, width: number, height: number, colours: [string, string, string]) => {
  const [border, ring, middle] = colours;
  const [a, b] = [width / 2, height / 2];
  // The ovals are painted from large to small, each leaving a band of the one before it. The
  // dashed seam at 0.94 and 0.93 of the radii lies within the border, which ends at 0.86 and 0.84.
  return at(
    x,
    y,
    `${oval(0, 7, a, b, '#6B3F2A', 'opacity=".16"')}${oval(0, 0, a, b, soft(border))}<ellipse rx="${a * 0.94}" ry="${b * 0.93}" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="14 12" stroke-linecap="round" opacity=".55"/>${oval(0, 0, a * 0.86, b * 0.84, ring)}${oval(0, 0, a * 0.66, b * 0.62, middle)}`,
  );
};

/** A striped mat with fringes on the floor in front of the viewer. */
export function matAt(x: number, y: number, width: number, height: number, colours: string[]) {
  // Half the width at the far edge. It is smaller than `bottom`, so the mat narrows with distance:
  // a width of 500 gives 220 at the back and 250 at the front.
  const top = width * 0.44;
  const bottom = width / 2;
  // Half the width at a share of the depth, 0 at the back and 1 at the front. Stripes and fringes
  // both use it, which keeps the fringes attached to the slanted sides.
  const edge = (share: number) => top + (bottom - top) * share;
  const stripes = colours.map((colour, i) => {
    const [from, to] = [i / colours.length, (i + 1) / colours.length];
    // The extra 0.5 lets each stripe reach slightly under the next one, so that no thin gap shows
    // between them. With three colours and a height of 120, the middle stripe runs from -20 to
    // 20.5.
    const [high, low] = [(from - 0.5) * height, (to - 0.5) * height + 0.5];
    return path(`M${-edge(from)} ${high}H${edge(from)}L${edge(to)} ${low}H${-edge(to)}z`, colour);
  });
  const fringes = Array.from({ length: Math.floor(height / 16) }, (_, i) => {
    const share = (i + 0.5) / Math.floor(height / 16);
    const place = (share - 0.5) * height;
    return line(`M${-edge(share)} ${place}h-14M${edge(share)} ${place}h14`, 5, '#FFF6E6');
  });
  return at(
    x,
    y,
    `${oval(0, height / 2, bottom, 12, '#6B3F2A', 'opacity=".14"')}${fringes.join('')}${stripes.join('')}`,
  );
}

/**
 * The origin is the foot of the leaf and the tip is 92 above it, so turning the leaf swings it
 * around its foot.
 */
const LEAF = 'M0 0C-26-20-26-64 0-92 26-64 26-20 0 0z';

/**
 * The origin is the middle of the base. The rim covers -76 to -52, and the plants in `GREENS`
 * start between -60 and -66. The pot must therefore be drawn after them to hide their lower ends.
 */
const pot = (colour: string) =>
  path('M-40-62h80l-9 54c-1 5-4 8-9 8h-44c-5 0-8-3-9-8z', soft(colour)) +
  rect(-47, -76, 94, 24, 10, soft(lighter(colour, 0.14))) +
  gleam(-38, -72, 76, 5, 0.4);

/**
 * Ready-made drawings, built once when the module loads. The keys are the kinds that `plantAt`
 * accepts. In `leafy` and `snake` the upright leaf comes last in the list of angles, so it lies in
 * front of the leaning ones.
 */
const GREENS = {
  /** Broad leaves that fan out. */
  leafy: [-62, 62, -34, 34, 0]
    .map((turn, i) =>
      put(
        0,
        -66,
        path(LEAF, soft(i % 2 ? '#6FC78B' : '#57B27A')) + line('M0-10V-74', 3, '#fff', 'opacity=".35"'),
        turn,
        1.1,
      ),
    )
    .join(''),
  /** Long, upright leaves. */
  snake: [-20, 20, -9, 10, 0]
    .map((turn, i) =>
      put(
        i * 3 - 6,
        -66,
        path('M-12 0C-16-60-8-110 0-150 8-110 16-60 12 0z', soft(i % 2 ? '#4FA67C' : '#7CCB90')) +
          line('M0-14V-110', 4, '#E6F5B8', 'opacity=".5"'),
        turn,
      ),
    )
    .join(''),
  /** A small tree with a round crown. */
  ball: `${rect(-5, -130, 10, 70, 4, COLOURS.cocoa)}${oval(0, -166, 58, 56, round('#74C98A'))}${oval(-22, -188, 12, 8, '#fff', 'opacity=".35"')}`,
  /** Flowers. */
  bloom:
    [-34, 30, -4]
      .map((turn, i) =>
        put(
          0,
          -60,
          line('M0 0V-84', 6, '#57B27A') +
            put(
              0,
              -92,
              [0, 72, 144, 216, 288]
                .map((petal) =>
                  put(0, 0, oval(0, -15, 11, 15, [COLOURS.rose, COLOURS.honey, COLOURS.coral][i]!), petal),
                )
                .join('') + oval(0, 0, 9, 9, '#FFF3C4'),
            ),
          turn,
        ),
      )
      .join('') +
    put(0, -62, path(LEAF, soft('#6FC78B')), 74, 0.6) +
    put(0, -62, path(LEAF, soft('#6FC78B')), -74, 0.6),
};

/** A plant in a pot, positioned by the middle of its base. */
export const plantAt = (x: number, y: number, kind: keyof typeof GREENS = 'leafy', colour = COLOURS.coral, size = 1) =>
  at(x, y, `${oval(0, -2, 44, 8, '#6B3F2A', 'opacity=".18"')}${shadowed(GREENS[kind] + pot(colour), 'lift')}`, 0, size);

/** A plant with trailing leaves, positioned by the centre of its pot. */
export const hangingPlantAt = (x: number, y: number, colour = COLOURS.white) => {
  // The sign of `from` decides the side: the stem ends at 1.5 times `from`, so it swings outwards.
  // There is one leaf for every full 18 units of length, turned alternately to either side.
  const tendril = (from: number, length: number) =>
    line(`M${from} -10c${from * 0.5} 10 ${from * 0.7} ${length * 0.5} ${from * 0.5} ${length}`, 4, '#57B27A') +
    Array.from({ length: Math.floor(length / 18) }, (_, i) =>
      put(
        from * 1.35,
        10 + i * 18,
        path('M0 0c-10-4-12-16-2-20 8 4 10 14 2 20z', soft(i % 2 ? '#6FC78B' : '#8ED79A')),
        i % 2 ? -70 : 70,
        0.9,
      ),
    ).join('');
  // The remainder varies the lengths without chance, so the picture is the same each time: 60,
  // 107, 84 and 61. The tendrils start behind the pot, which is drawn after them.
  return at(
    x,
    y,
    `${line('M-34-16L0-150 34-16', 4, '#fff')}${shadowed([-40, -20, 22, 42].map((from, i) => tendril(from, 60 + ((i * 47) % 70))).join('') + path('M-42-16h84c0 40-16 56-42 56s-42-16-42-56z', soft(colour)), 'lift')}`,
  );
};

/** A round vase, positioned by the middle of its base. */
export const vaseAt = (x: number, y: number, colour = COLOURS.sky, flowers: string[] = [], size = 1) =>
  at(
    x,
    y,
    `${flowers.map((name, i) => put(0, -110, line('M0 10V-70', 6, '#57B27A') + iconBody(name, 0, -84, 56), (i - (flowers.length - 1) / 2) * -26)).join('')}${shadowed(path('M-22-122h44c5 0 6 5 3 9-8 12-4 20 8 30 32 26 24 68 4 83h-74c-20-15-28-57 4-83 12-10 16-18 8-30-3-4-2-9 3-9z', soft(colour)), 'lift')}${line('M-32-66c-8 14-8 28-2 42', 8, '#fff', 'opacity=".55"')}`,
    0,
    size,
  );

/** A woven basket, positioned by the middle of its base. */
export function basketAt(x: number, y: number, width = 170, height = 110, colour = '#E8B273') {
  const half = width / 2;
  // The defaults give 5 rows and 6 columns. `height` must stay above 26, because a single row is
  // `height - 22` high and loses another 4 to the gap.
  const rows = Math.round(height / 22);
  const weave = Array.from({ length: rows }, (_, row) => {
    const columns = Math.round(width / 30);
    return Array.from({ length: columns }, (_, column) => {
      const step = (width - 16) / columns;
      const left = -half + 8 + column * step;
      // Each strip is 4 smaller than its cell in both directions, so the darker body shows through
      // as gaps. Adding row and column alternates the two shades like a chessboard.
      return rect(
        left + 2,
        -height + 16 + row * ((height - 22) / rows),
        step - 4,
        (height - 22) / rows - 4,
        6,
        (row + column) % 2 ? lighter(colour, 0.25) : darker(colour, 0.08),
      );
    }).join('');
  });
  // The rim comes after the weave and covers the upper 18 units of the basket, including the top
  // of the first row, which starts at 16.
  return at(
    x,
    y,
    `${shadowed(rect(-half, -height, width, height, 26, soft(darker(colour, 0.14))) + weave.join('') + rect(-half - 8, -height - 8, width + 16, 26, 13, soft(colour)), 'lift')}${gleam(-half + 4, -height - 4, width - 8, 6, 0.45)}`,
  );
}

/** An open box of cardboard or wood, positioned by the middle of its base. */
export const boxAt = (
  x: number,
  y: number,
  width = 180,
  height = 120,
  colour = '#E3B27C',
  mark: 'heart' | 'star' | '' = '',
) =>
  at(
    x,
    y,
    `${shadowed(
      path(
        `M${-width / 2}${-height}l-26-26h${width * 0.5}l20 26zM${width / 2}${-height}l26-26h${-width * 0.5}l-20 26z`,
        soft(darker(colour, 0.1)),
      ) + rect(-width / 2, -height, width, height, 10, soft(colour)),
      'lift',
    )}${rect(-width / 2, -height, width, 14, 6, down('#6B3F2A33', '#6B3F2A00'))}${mark ? put(0, -height / 2 + 4, mark === 'heart' ? heart(darker(colour, 0.3)) : fivePoints(darker(colour, 0.3))) : rect(-16, -height, 32, height, 0, '#fff', 'opacity=".25"')}`,
  );

/** A tray from above, positioned by its centre. */
export const trayAt = (x: number, y: number, width: number, height: number, colour = COLOURS.wood) =>
  at(
    x,
    y,
    `${shadowed(rect(-width / 2, -height / 2, width, height, 34, soft(colour)))}${rect(-width / 2 + 14, -height / 2 + 14, width - 28, height - 28, 24, down(darker(colour, 0.22), darker(colour, 0.08)))}${rect(-width / 2 + 14, -height / 2 + 14, width - 28, 16, 12, down('#6B3F2A44', '#6B3F2A00'))}${gleam(-width / 2 + 30, -height / 2 + 4, width - 60, 5, 0.5)}`,
  );

/** A mirror with a round top. */
export const mirrorAt = (x: number, y: number, width = 190, height = 260, frame = COLOURS.honey) => {
  // The outline of the mirror, enlarged by `border`: 14 for the frame, 0 for the glass. Both arcs
  // have the same centre, so the frame is equally wide all around the arch. At 190 x 260 the
  // centre is at -35, with radii of 109 and 95. The height must be at least half the width, or the
  // straight sides would turn upside down.
  const shape = (border: number) => {
    const half = width / 2 + border;
    return `M${-half} ${height / 2 + border}V${-height / 2 + width / 2}a${half} ${half} 0 0 1 ${half * 2} 0V${height / 2 + border}z`;
  };
  return at(
    x,
    y,
    `${shadowed(path(shape(14), soft(frame), 'stroke-linejoin="round"'))}${path(shape(0), down('#DDF3FB', '#B4DDEE'))}${path(`M${-width / 2 + 16} ${height * 0.1}L${width * 0.2} ${-height * 0.36}l26 18L${-width / 2 + 16} ${height * 0.28}z`, '#fff', 'opacity=".5"')}`,
  );
};
