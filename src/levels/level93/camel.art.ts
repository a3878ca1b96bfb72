// The camel. The middle of its lips is the origin for the drawings of its head, lips and chin.

import { svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  across,
  cut,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  round,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { CHIN, LIPS } from './places.ts';

/**
 * The hump in desert.art.ts repeats this colour as a literal, so a new fur colour has to be
 * entered in both places or the body will no longer match the head.
 */
const FUR = '#DDA063';
const DEEP = darker(FUR, 0.42);
const PALE = '#F9DDB4';
const LASH = '#4A2A1C';

/**
 * Emits the body twice, the second time flipped at x = 0. Draw one side, usually at positive x.
 * Whatever is lopsided in the body, such as a highlight or a glance, gets flipped too.
 */
const mirrored = (body: string) => `${body}<g transform="scale(-1 1)">${body}</g>`;

/**
 * The outline is centred on x = 0 but not on y = 0: it reaches from -466 at the crown to 246 at
 * the chin, because the origin is the middle of the lips.
 */
const HEAD =
  'M0-466C112-466 198-426 216-344C228-286 220-240 252-190C312-130 346-50 332 46C318 150 222 246 0 246S-318 150-332 46C-346-50-312-130-252-190C-220-240-228-286-216-344C-198-426-112-466 0-466z';

/** The upper lip, which is parted in the middle. */
const UPPER =
  'M-222-14C-204-80-116-124-46-113C-20-109-8-90 0-62C8-90 20-109 46-113C116-124 204-80 222-14C150 28 60 18 0 30C-60 18-150 28-222-14z';
/**
 * Starts with the very curve that closes UPPER, from (-222, -14) through (0, 30) to (222, -14), so
 * the two lips meet without a gap. The seam is written out again in fullLips and in kiss, so a
 * change of the mouth line has to be made in all of them.
 */
const LOWER = 'M-222-14C-150 28-60 18 0 30C60 18 150 28 222-14C216 78 118 126 0 126S-216 78-222-14z';
/**
 * The top edge of UPPER joined to the bottom edge of LOWER, without the seam. Masks and oil use it
 * as one surface, and jelly also clips to it, so it has to follow when either lip changes.
 */
const BOTH =
  'M-222-14C-204-80-116-124-46-113C-20-109-8-90 0-62C8-90 20-109 46-113C116-124 204-80 222-14C216 78 118 126 0 126S-216 78-222-14z';

// ---- the head

/** The tuft of hair over the forehead. */
const tuft =
  path(
    'M-150-410C-166-452-128-476-104-470C-90-500-40-506-20-492C10-510 60-504 76-482C110-490 158-462 148-412C132-424 116-420 106-402C90-418 74-414 66-392C48-402 34-396 30-370C20-380 8-378 2-358C-8-380-22-384-34-368C-38-396-54-402-70-388C-76-414-94-418-108-400C-118-420-134-422-150-410z',
    soft(darker(FUR, 0.42)),
  ) +
  line(
    'M-108-456C-114-440-112-428-106-418M-60-474C-70-446-68-424-62-408M-14-478C-24-440-18-408-6-384M36-478C34-446 36-424 38-404M84-462C86-444 90-430 96-418',
    8,
    lighter(FUR, 0.1),
    'opacity=".35"',
  );

/**
 * Serves both as the painted strap and as the clip for its pattern, so diamonds can't spill over
 * the edge. The two trim lines of the halter are separate curves that run 2 units inside these
 * edges and don't follow by themselves.
 */
const BAND = 'M-252-212C-150-262 150-262 252-212L262-172C150-222-150-222-262-172z';

/** A woven halter. */
const halter =
  path(BAND, soft('#E2483D')) +
  cut(
    BAND,
    Array.from({ length: 19 }, (_, i) => {
      // Nineteen diamonds at steps of 28 run from -252 to -252 + 18 * 28 = 252, so the row is
      // centred. Each is 22 wide, which leaves gaps of 6.
      const x = -252 + i * 28;
      // A parabola that follows the middle of the strap. At x = 0 it gives -192 - 38 = -230, and
      // the strap there reaches from about -249.5 to -209.5. Towards the ends it drops to about
      // -194, close to the strap's middle of -192. If BAND gets another bend, these numbers must
      // change with it.
      const y = -192 - 38 * (1 - (x / 260) ** 2);
      // The remainder is 0, 1 or 2, so the lookup can't miss and the assertion holds. Diamonds 0,
      // 9 and 18 get the first colour, which puts it at both ends and in the middle.
      return put(x, y, path('M0-15L11 0L0 15L-11 0z', ['#FFD04A', '#3FC2B4', '#FFF3DC'][i % 3]!));
    }).join(''),
  ) +
  line('M-250-210C-150-260 150-260 250-210', 5, '#FFD88A', 'opacity=".9"') +
  line('M-260-174C-150-224 150-224 260-174', 5, '#9E2C2A', 'opacity=".5"');

/**
 * The right nostril; head mirrors it for the left one.
 */
const nostril = path(
  'M28-136C46-166 92-176 112-158C120-146 98-142 84-128C68-114 44-114 32-122C26-126 25-131 28-136z',
  down('#6E3F2A', '#9A5C3C'),
);

/**
 * Painted from back to front, so the order matters. The neck and its strokes come first, and the
 * face hides their upper ends. The muzzle lies over the face, the nostrils over the muzzle, and
 * the halter and the tuft over everything else. The strokes are shifted by -190 and 270 to bring
 * points from a field of 380 by 300 onto the neck. Each glow ends in its own colour at zero alpha,
 * so it fades out without a visible rim.
 */
const head = [
  path('M-190 190C-214 330-236 470-230 620H230C236 470 214 330 190 190z', down(darker(FUR, 0.34), darker(FUR, 0.1))),
  scatter(26, 380, 300, (x, y, i) =>
    line(`M${x - 190} ${y + 270}q${i % 2 ? 8 : -8} 16 0 30`, 7, i % 2 ? DEEP : lighter(FUR, 0.3), 'opacity=".4"'),
  ),
  path(HEAD, down(lighter(FUR, 0.26), FUR, darker(FUR, 0.12))),
  oval(-70, -372, 120, 56, glow('#FFFFFF66', '#FFFFFF00')),
  // The muzzle.
  path(
    'M0-196C104-202 208-146 268-58C330 30 280 128 220 172C158 214 84 230 0 230S-158 214-220 172C-280 128-330 30-268-58C-208-146-104-202 0-196z',
    down(lighter(PALE, 0.3), PALE, darker(PALE, 0.14)),
  ),
  oval(0, 134, 230, 54, glow('#8A4A2455', '#8A4A2400')),
  mirrored(oval(268, -44, 54, 42, glow('#FF7F70AA', '#FF7F7000'))),
  mirrored(nostril),
  line('M0-140V-70', 8, darker(PALE, 0.4), 'opacity=".6"'),
  mirrored(line('M150-112l30-12M166-92l30-8M136-132l26-14', 5, darker(PALE, 0.35), 'opacity=".45"')),
  halter,
  tuft,
].join('');

/**
 * From the tuft near -490 to the end of the neck at 620 the drawing is about 1110 units tall, more
 * than the 910 of the box, so part of it lies outside. The density comes after the spread so that
 * it overrides one set by layer.
 */
export const camel = { ...layer(head, 700, 910, { x: 0, y: 40 }), density: 0.8 };

/**
 * Drawn around its root, which lies at (120, 80) near the right edge; the tip points to the left.
 * The pink inside is a smaller shape on top and leaves a rim of fur.
 */
export const ear = svg(
  130,
  110,
  put(
    120,
    80,
    path('M0 14C-40 26-96 2-112-44C-118-64-96-78-74-72C-36-62 6-36 12-6z', soft(darker(FUR, 0.12))) +
      path('M-14 0C-44 4-82-16-94-44C-96-56-84-60-72-56C-46-48-20-28-14 0z', soft('#F2B49A')),
  ),
);

/**
 * The origin is the upper end of the cord, placed at (36, 8), and everything hangs down from
 * there. The order hides the joins: the bead covers the end of the cord at 46, and the ball, from
 * 52 to 108, covers the tops of the threads, which start at 92.
 */
export const pompom = svg(
  72,
  150,
  put(
    36,
    8,
    [
      line('M0 0V46', 7, '#9E2C2A'),
      oval(0, 52, 12, 10, round('#FFC93F')),
      line('M-16 92L-22 136M-8 96L-10 140M0 96V142M8 96L10 140M16 92L22 136', 9, '#3FC2B4'),
      oval(0, 80, 30, 28, round('#F0564A')),
      line('M-16 70q6-8 12-8M-18 88q8 6 14 4M4 66q8 0 12 8M6 94q10-2 12-10', 4, '#fff', 'opacity=".45"'),
    ].join(''),
  ),
);

// ---- the eyes, with their heavy lids

const lashes = (d: string) => line(d, 9, LASH);
/**
 * Takes one eye drawn around its own centre, enlarges it by 1.1, moves it to x = 128 and mirrors
 * it to -128. Every look gets the same box, so one can replace another without the eyes jumping.
 */
const eyes = (body: string) => ({ ...layer(mirrored(put(128, 0, body, 0, 1.1)), 420, 160), density: 1.1 });

/**
 * The look value moves the iris and its highlights sideways together. The iris is 33 wide to each
 * side and the white 47, which leaves about 14 of play; with -6 it reaches from -39 to 27. Since
 * the eye is mirrored afterwards, a negative value turns both eyes towards the nose, not both to
 * the left.
 */
const ball = (look: number) =>
  [
    oval(0, 2, 47, 46, down('#EADFD6', '#FFFFFF')),
    oval(look, 6, 33, 36, down('#5B3524', '#2C1710')),
    oval(look, 18, 20, 13, glow('#C98448DD', '#C9844800')),
    oval(look - 12, 0, 12, 12, '#fff'),
    oval(look + 10, 18, 5, 5, '#fff', 'opacity=".9"'),
  ].join('');

/**
 * A crescent over the top of the eyeball: its lower edge rises to about -19 in the middle, while
 * the ball starts at -44. The upper edge is the same curve as in the closed eye, so the brow line
 * holds still in a blink.
 */
const lid = path('M-54 2C-56-34-30-58 0-58S56-34 54 2C34-26-34-26-54 2z', down(lighter(FUR, 0.2), darker(FUR, 0.16)));

/**
 * The open eye needs its order of ball, lid, lashes, because the lid has to cover the ball. The
 * closed eye has no ball; its skin reaches down to 48, where the ball would end. The laughing and
 * the hurting eye are bare strokes on the fur of the head. The wedge of the hurting eye has its
 * tip at x = 34, which points away from the nose on both sides after mirroring.
 */
export const looks = {
  眼睁: eyes(ball(-6) + lid + lashes('M-54 4C-34-27 34-27 54 4') + lashes('M50-4l28-8M38-14l24-18M20-20l14-24')),
  眼闭: eyes(
    path(
      'M-54 2C-56-34-30-58 0-58S56-34 54 2C46 36 26 48 0 48S-46 36-54 2z',
      down(lighter(FUR, 0.24), darker(FUR, 0.1)),
    ) +
      lashes('M-52 8C-30 38 30 38 52 8') +
      lashes('M44 20l22 14M26 31l12 22M4 34l2 24M-18 31l-8 20'),
  ),
  眼笑: eyes(lashes('M-48 20C-36-30 36-30 48 20') + lashes('M44 6l26-8M34-8l20-20M16-18l8-26')),
  眼痛: eyes(lashes('M-40-30L34 2L-40 34') + lashes('M-46-54L20-40')),
};

// ---- lips

const inLips = (body: string, density = 0.75) => ({
  ...layer(body, LIPS.width, LIPS.height, { x: LIPS.x, y: LIPS.y }),
  cover: true,
  density,
});

/**
 * Derives all shades from one colour, so dry, healed and painted lips differ just by their
 * arguments. The gloss is the opacity of the highlights as a group: 0.1 almost hides them on dry
 * lips, 0.85 makes the healed ones shine. The dark line is drawn after both lips and covers the
 * join between them. The result is bare markup, which the caller still has to put into a layer.
 */
const fullLips = (colour: string, gloss: number) =>
  [
    path(UPPER, down(lighter(colour, 0.12), darker(colour, 0.2))),
    path(LOWER, down(lighter(colour, 0.16), colour, darker(colour, 0.14))),
    line('M-224-16C-150 28-60 18 0 30C60 18 150 28 224-16', 8, darker(colour, 0.62), 'opacity=".7"'),
    line('M0-60V26', 5, darker(colour, 0.4), 'opacity=".35"'),
    `<g opacity="${gloss}">${line('M-112 62C-74 84-20 90 32 84', 17, '#FFFFFF')}${oval(74, 76, 10, 8, '#FFFFFF')}${line('M-150-54C-124-80-92-90-60-90', 13, '#FFFFFF')}${line('M70-88C84-88 100-84 112-78', 11, '#FFFFFF')}</g>`,
  ].join('');

/** Fine lines of different lengths on the lips. */
const folds = (colour: string, width: number, opacity: number) =>
  `<g opacity="${opacity}">${Array.from({ length: 17 }, (_, i) => {
    const x = -176 + i * 22;
    const tall = (1 - (x / 222) ** 2) * [1, 0.5, 0.8, 0.4][i % 4]!;
    const up = 4 - 62 * (1 - (x / 222) ** 2) * (i % 2 ? 0.7 : 0.15);
    const low = 34 + 46 * (1 - (x / 222) ** 2) * (i % 2 ? 0.15 : 0.6);
    return (
      line(`M${x} ${up}q${-x / 20 + 3} ${-tall * 18} ${x / 18} ${-tall * 40}`, width, colour) +
      line(`M${x + 8} ${low}q${x / 24 - 3} ${tall * 16} ${-x / 16} ${tall * 36}`, width, colour)
    );
  }).join('')}</g>`;

/**
 * The base colour handed to fullLips, which works out the light, the shade and the seam of the dry
 * lips from it.
 */
const DRY = '#F0BCA6';

/** A thick lip mask, slightly larger than the lips. */
const jelly = (light: string, deep: string, more: string) =>
  `<path d="${BOTH}" fill="${down(light, deep)}" stroke="${down(light, deep)}" stroke-width="20" stroke-linejoin="round"/>${cut(BOTH, more)}`;

/**
 * The shifts of 220 and 104 bring a field of 440 by 220 over the lips. The widths cycle through
 * four sizes and the heights through three, so a shape recurs only after 12 blobs. Nothing is
 * clipped here: blobs near the edge would stick out if jelly didn't cut them to BOTH.
 */
const blobs = (colour: string, opacity: number) =>
  scatter(22, 440, 220, (x, y, i) =>
    oval(x - 220, y - 104, 10 + (i % 4) * 5, 8 + (i % 3) * 4, colour, `opacity="${opacity}"`),
  );

/**
 * Apart from the film, which is larger than the lips and has its own box, all these pictures use
 * the LIPS box and so line up when stacked. The sores in 伤口层 share their places with five entries
 * of FLAKES in places.ts, with the sign of the angle reversed: the sore at (-76, 84) is turned by
 * 8, the flake there by -8. Move a flake and its sore has to move as well, or the flake no longer
 * covers it.
 */
export const lips = {
  /** The dry lips. */
  干唇: { ...layer(fullLips(DRY, 0.1) + folds('#B97F6C', 4, 0.25), LIPS.width, LIPS.height, LIPS), density: 0.85 },
  /** The lips after all the care. */
  润唇: { ...layer(fullLips('#F58F8C', 0.85), LIPS.width, LIPS.height, LIPS), density: 0.85 },
  唇纹层: inLips(folds('#B8735F', 5, 0.75)),
  伤口层: inLips(
    [
      // Sores: x, y and angle.
      [-76, 84, 8],
      [72, 80, -12],
      [142, 52, 24],
      [-44, -78, -6],
      [134, -34, -22],
    ]
      .map(([x, y, turn]) =>
        put(
          x!,
          y!,
          line('M-14 0H14', 26, '#FF9C90', 'opacity=".55"') + line('M-16 0L-6-5 5 5 16 0', 6, '#EF6A5E'),
          turn,
        ),
      )
      .join(''),
  ),
  唇膜一层: inLips(
    jelly('#FFE9A0', '#F2A93A', blobs('#FFFFFF', 0.35) + blobs('#E58B1E', 0.2)) +
      line('M-140 72C-90 104-20 108 50 100', 16, '#FFFFFF', 'opacity=".75"') +
      line('M-160-46C-130-78-92-88-54-88', 12, '#FFFFFF', 'opacity=".7"'),
  ),
  唇膜二层: inLips(
    jelly(
      '#FFFFFF',
      '#FBD9E2',
      scatter(34, 460, 240, (x, y, i) => oval(x - 230, y - 114, 14 + (i % 4) * 5, 12 + (i % 3) * 5, round('#FFF4F7'))),
    ),
  ),
  唇油层: inLips(
    path(BOTH, down('#FFB3A0', '#FF8F86'), 'opacity=".55"') +
      line('M-166 56C-110 108-10 120 90 104', 22, '#FFFFFF', 'opacity=".85"') +
      line('M-172-34C-140-74-96-92-52-92', 15, '#FFFFFF', 'opacity=".85"') +
      line('M62-94C100-94 140-76 160-54', 13, '#FFFFFF', 'opacity=".8"'),
  ),
  口红层: inLips(fullLips('#E0263F', 0.8), 0.9),
  膜: {
    ...layer(
      `<path d="M-236-16C-218-94-120-140-46-130C-16-126 16-126 46-130C120-140 218-94 236-16C228 92 124 142 0 142S-228 92-236-16z" fill="#D8F4FF" fill-opacity=".5" stroke="#FFFFFF" stroke-width="6" stroke-opacity=".9"/>${line('M-190-30L-60 110M-150-70L20 130M60-110L190 60M120-100L214 20', 7, '#FFFFFF', 'opacity=".75"')}${line('M-100-110l-20 50 26 30M100 60l-30 30 10 34M-200 40l40 10 10 34', 4, '#8FC9E6', 'opacity=".8"')}`,
      520,
      320,
      { x: 0, y: -12 },
    ),
    density: 0.6,
  },
};

// ---- the chin, from cheek to cheek

/** A broad band around the mouth, where the beard grows. */
const BEARD =
  'M-308-10C-328 66-296 132-222 176C-158 212-88 230 0 230S158 212 222 176C296 132 328 66 308-10C296-32 260-34 246-6C226 100 112 152 0 152S-226 100-246-6C-260-34-296-32-308-10z';

/**
 * The counterpart of inLips for the CHIN box. The beard reaches 308 to each side and the box 330,
 * which leaves room for the stroke around the aloe.
 */
const onChin = (body: string) => ({
  ...layer(body, CHIN.width, CHIN.height, { x: CHIN.x, y: CHIN.y }),
  cover: true,
  density: 0.75,
});

/** Spreads small drawings along the band of the beard, at different distances from the mouth. */
const around = (count: number, draw: (x: number, y: number, lean: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    // Runs a little past a half circle, from -0.02 to 1.02 of pi, so that the row can climb
    // slightly above the corners of the mouth. The added 0.5 centres each drawing in its share of
    // the arc: with 16 of them, the first sits at 0.0125 of pi and the last at 0.9875.
    const angle = Math.PI * (-0.02 + 1.04 * ((i + 0.5) / count));
    // How far out in the band a drawing lies, from 0 at the inner side to 1 at the outer. The five
    // values are out of order so that neighbours don't form rows.
    const out = [0.12, 0.72, 0.38, 0.9, 0.55][i % 5]!;
    // The minus sign makes the row start at the left cheek. The distance at the sides lies between
    // 256 and 299, inside the band's 246 to 308.
    const x = -Math.cos(angle) * (250 + out * 54);
    // Below the mouth this gives about 165 to 212, inside the band's 152 to 230. A change to BEARD
    // has to be matched here.
    const y = -2 + Math.sin(angle) * (160 + out * 60);
    // The third argument is -1 at the left cheek, 0 under the mouth and 1 at the right, so hairs
    // that use it lean outwards on both sides.
    return draw(Math.round(x), Math.round(y), -Math.cos(angle), i);
  }).join('');

/**
 * Each petal is drawn 12 above the origin and then turned around it, which spreads five petals at
 * steps of 72 degrees. The yellow middle comes last and covers their inner ends.
 */
const flower = (x: number, y: number, colour: string) =>
  put(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -12, 8, 11, soft(colour)), turn)).join('') +
      oval(0, 0, 7, 7, '#FFD04A'),
  );

/**
 * All four layers fill the same BEARD shape, since rules.ts replaces one by another under the
 * tool: the razor wipes the beard while it paints the redness, and the swab wipes the aloe and the
 * redness while it paints 匀层. The flowers belong to the beard layer and vanish with it. The aloe
 * is nearly opaque and has a stroke of 12, so it reaches 6 beyond the redness that it covers.
 */
export const chin = {
  /** A beard in which flowers have begun to grow. */
  胡子层: onChin(
    path(BEARD, '#A98A5E', 'opacity=".5"') +
      around(126, (x, y, lean, i) =>
        line(
          `M${x} ${y}q${Math.round(lean * 4)} 6 ${Math.round(lean * 14 + ((i % 3) - 1) * 5)} ${18 + (i % 4) * 3}`,
          6.5,
          i % 3 ? '#5F4632' : '#84644A',
        ),
      ) +
      flower(-274, 70, '#FF7FA8') +
      flower(90, 204, '#FFFFFF') +
      flower(268, 90, '#FF7FA8'),
  ),
  红肿层: onChin(
    path(BEARD, '#FF8474', 'opacity=".5"') +
      around(16, (x, y, _, i) => oval(x, y, 8 + (i % 3) * 3, 7 + (i % 3) * 3, '#FF6A5C', 'opacity=".55"')),
  ),
  芦荟层: onChin(
    `<path d="${BEARD}" fill="${down('#B9F0A0', '#5CC981')}" stroke="#7EDB8E" stroke-width="12" stroke-linejoin="round" opacity=".94"/>` +
      around(34, (x, y, _, i) => oval(x, y, 7 + (i % 4) * 4, 6 + (i % 4) * 3, '#FFFFFF', 'opacity=".5"')) +
      line('M-292 16C-290 84-236 142-160 174M-112 194C-56 210 20 212 76 204', 11, '#FFFFFF', 'opacity=".7"'),
  ),
  匀层: onChin(
    path(BEARD, across('#E4FFE9', '#FFFFFF', '#E4FFE9'), 'opacity=".55"') +
      around(18, (x, y, _, i) => put(x, y, path('M0-14L4-4 14 0 4 4 0 14-4 4-14 0-4-4z', '#FFFFFF'), i * 20)),
  ),
};

// ---- the pimple and the sores

const cross = (y: number) => line(`M-16 ${y - 8}l10 6M16 ${y - 8}l-10 6`, 5, '#7D2A22');

/**
 * The swollen and the flat pimple must keep the same size and origin, because squeeze in rules.ts
 * swaps the picture on the same sprite in the middle of its movement. The blisters and the
 * ointment share a box of 120 by 100 for a similar reason: the ointment is painted where the
 * blisters are wiped, and its outline is wide enough to cover all three.
 */
export const spots = {
  /** An angry pimple. */
  痘痘: svg(
    120,
    110,
    put(
      60,
      60,
      [
        oval(0, 8, 58, 44, glow('#FF5F4ECC', '#FF5F4E00')),
        path('M-40 30C-34-10-18-32 0-32S34-10 40 30C24 42-24 42-40 30z', soft('#F2685C')),
        oval(0, -26, 15, 10, down('#FFF7D0', '#F2DF9A')),
        oval(-14, 6, 5, 6, '#7D2A22'),
        oval(14, 6, 5, 6, '#7D2A22'),
        cross(2),
        line('M-8 22q8-7 16 0', 4.5, '#7D2A22'),
      ].join(''),
    ),
  ),
  痘瘪: svg(
    120,
    110,
    put(
      60,
      60,
      [
        oval(0, 14, 44, 28, glow('#FF5F4E99', '#FF5F4E00')),
        path('M-34 28C-28 12-14 8 0 14S28 12 34 28C20 38-20 38-34 28z', soft('#F79A8C')),
        line('M-18 24q5 5 10 0M8 24q5 5 10 0', 4, '#A8483C'),
      ].join(''),
    ),
  ),
  /** The bean that comes out of the pimple. */
  豆: svg(
    80,
    96,
    put(
      40,
      56,
      [
        line('M0-30C-2-44 4-48 8-52', 5, '#4FA05A'),
        path('M8-52C20-62 34-56 36-46C24-40 12-42 8-52zM6-50C-6-62-20-58-24-48C-12-40 0-42 6-50z', soft('#7CC95A')),
        path('M-30 0C-32-26-8-36 12-28C36-18 34 20 12 32C-10 42-28 26-30 0z', soft('#A5DC6E')),
        oval(-10, -2, 4.5, 6, '#3E5A2A'),
        oval(12, -2, 4.5, 6, '#3E5A2A'),
        path('M-6 10C-2 20 8 20 12 10z', '#3E5A2A'),
        oval(-14, -18, 8, 4, '#fff', 'opacity=".7"'),
      ].join(''),
    ),
  ),
  疱疹层: {
    ...layer(
      oval(0, 0, 58, 46, glow('#FF6A5CBB', '#FF6A5C00')) +
        [
          [-20, -10, 20],
          [18, -14, 17],
          [2, 18, 22],
        ]
          .map(([x, y, r]) =>
            put(
              x!,
              y!,
              oval(0, 0, r!, r! * 0.94, round('#F7867A')) +
                oval(-r! * 0.35, -r! * 0.4, r! * 0.25, r! * 0.2, '#fff', 'opacity=".9"') +
                line('M-8-2l6 3M8-2l-6 3M-4 9q4-4 8 0', 3.2, '#8E2F2A'),
            ),
          )
          .join(''),
      120,
      100,
    ),
    cover: true,
  },
  药膏层: {
    ...layer(
      path(
        'M-52-8C-56-36-26-46-2-40C24-50 56-32 52-4C60 24 32 44 6 38C-18 48-54 30-52-8z',
        down('#FFFFFF', '#D6F3E6'),
      ) + line('M-36-8q9-12 18 0t18 0 18 0 18 0M-26 14q9-12 18 0t18 0 18 0', 6, '#B4E4CF'),
      120,
      100,
    ),
    cover: true,
  },
};

/**
 * Gives the three states one size and one origin at (50, 44), so a flake stays in place when its
 * picture changes.
 */
const flake = (body: string) => svg(100, 84, put(50, 44, body));
/** The crisp surface of sunburnt skin. */
const CRUST = down('#FFDC94', '#E9A552');
/**
 * The paler underside, seen where a flake has folded over.
 */
const UNDER = down('#FFF3D0', '#F8CF8A');
/**
 * The whole outline of the flat flake, used for its shadow, which is shifted by 3 and 5. The
 * half-loose state brings its own outline because its corner has folded in, and the curled one has
 * no shadow.
 */
const SHADE = 'M-36 12C-40-14-20-26 4-24C28-26 42-10 38 8C34 28 12 30-6 26C-22 30-34 26-36 12z';

/** The three states of a flake of dry skin: it lies almost flat, comes off, and curls up. */
export const flakes = {
  皮1: flake(
    put(3, 5, path(SHADE, '#9A5844', 'opacity=".3"')) +
      path('M-36 10C-40-14-20-26 2-24L38 4C34 26 12 28-6 24C-22 28-34 24-36 10z', CRUST) +
      path('M2-24C10-8 22 4 38 4C32-6 20-18 2-24z', '#A9642A', 'opacity=".4"') +
      path('M2-24C-6-6 12 12 38 4C28-2 14-12 2-24z', UNDER) +
      line('M-26 4C-26-6-18-14-8-16', 4, '#FFF6DC') +
      line('M-20 14l10-5M-4 16l9-4M-10 0l8-4', 3.5, '#C27C36', 'opacity=".6"'),
  ),
  皮2: flake(
    put(3, 5, path('M-36 10C-38-12-22-24-6-22L14 22C-10 30-34 26-36 10z', '#9A5844', 'opacity=".3"')) +
      path('M-36 10C-38-12-22-24-6-22L14 22C-10 30-34 26-36 10z', CRUST) +
      path('M-6-22C6-42 34-42 40-26C36-4 26 14 14 22C-2 14-8-4-6-22z', UNDER),
  ),
  皮3: flake(
    path('M-30 18C-40-12-16-36 12-34C34-30 36-10 24 0C18-14 2-18-8-6C-14 4-10 18 0 26C-14 30-26 28-30 18z', CRUST) +
      line('M-22 8C-22-12-8-26 12-26', 6, '#FFFFFF'),
  ),
};

/**
 * The camel's own lips at a fifth of their size, so 444 units become about 89 in a picture 106
 * wide. Line widths shrink as well, which is why they are so large here: 18 ends up as 3.6. The
 * opacity belongs to the group, so the overlapping parts don't show through each other.
 */
export const kiss = svg(
  106,
  80,
  put(
    53,
    38,
    `<g opacity=".88">${put(0, 0, path(UPPER, '#E0263F') + path(LOWER, '#E0263F') + line('M-222-14C-150 28-60 18 0 30C60 18 150 28 222-14', 18, '#FFC9C4') + folds('#FFC9C4', 9, 0.8), 0, 0.2)}</g>`,
    8,
  ),
);
