// A morning in the desert: a camel with very large, dry lips, and a flying carpet that brings the tools for their care.

import { art, svg } from '../../art/define.ts';
import { COLOURS, down, heart, line, lit, oval, path, paw, put, rect, soft } from '../../art/rooms.ts';
import { cottonPad, lipstick, razor, squeezer, swab, tweezers } from '../../art/tools.ts';
import { camel, chin, ear, flakes, kiss, lips, looks, pompom, spots } from './camel.art.ts';
import { carpet, desert, LIGHT, pot } from './desert.art.ts';

/**
 * The options shared by the aloe, the spreader and the film. The const assertion keeps the value
 * as the literal 'lift' instead of widening it to string.
 */
const lift = { shadow: 'lift' } as const;

/** A fresh piece of aloe. The gel comes out at the top. */
const aloe = svg(
  84,
  176,
  [
    path('M18 26C10 70 14 130 34 172C38 178 46 178 50 172C70 130 74 70 66 26z', soft('#5FB96E')),
    path('M30 34C28 80 32 126 42 164C52 126 56 80 54 34z', '#8FDB8C', 'opacity=".7"'),
    [50, 76, 102, 128]
      .map((y, i) => path(`M${17 + i * 3} ${y}l-11-8 9-6zM${67 - i * 3} ${y}l11-8-9-6z`, '#D8F5B0'))
      .join(''),
    oval(42, 26, 25, 12, soft('#C9F2B4')),
    path('M22 24C22 4 34-2 44 4C58 2 64 14 62 26C58 34 26 36 22 24z', down('#EFFFE6', '#A6EBA0')),
    oval(34, 14, 6, 4, '#fff'),
    line('M28 56C27 90 31 116 36 140', 5, '#fff', 'opacity=".4"'),
  ].join(''),
  lift,
);

/** A broad brush for the thick lip mask. */
const spreader = svg(
  70,
  170,
  [
    rect(26, 70, 18, 98, 9, soft(COLOURS.coral)),
    line('M31 84v66', 4, '#fff', 'opacity=".5"'),
    rect(16, 52, 38, 30, 6, down('#FFE3A0', '#E0A64A')),
    path('M10 54C4 30 10 10 22 4C32 0 40 0 50 4C62 12 66 32 60 54z', down('#FFF3E0', '#DDBE9C')),
    line('M22 46C18 30 20 18 26 10M35 48V8M48 46C52 30 50 18 45 10', 3, '#B58A64', 'opacity=".5"'),
  ].join(''),
  lift,
);

/** The ointment, lip mask or oil that sticks to a tool. */
const load = (light: string, deep: string, width: number) =>
  svg(
    width,
    48,
    path(
      `M4 34C0 12 ${width * 0.3} 0 ${width / 2} 2C${width * 0.7} 0 ${width} 12 ${width - 4} 34C${width - 10} 50 10 50 4 34z`,
      down(light, deep),
    ) + oval(width * 0.34, 16, width * 0.12, 5, '#fff', 'opacity=".9"'),
  );

/**
 * The film as a tool in the hand; the one that lies on the lips is drawn separately in
 * camel.art.ts. Fill and border use the same rectangle, and the border comes second with no fill
 * of its own, so it stays crisp above the translucent sheet. The folded corner is painted after
 * both because it has to cover the border at the top right, where the sheet ends at 4 + 142 = 146.
 */
const film = svg(
  150,
  120,
  [
    rect(4, 18, 142, 92, 10, '#D8F4FF', 'opacity=".72"'),
    rect(4, 18, 142, 92, 10, 'none', 'stroke="#FFFFFF" stroke-width="5"'),
    line('M24 92L84 34M50 98L120 32', 8, '#FFFFFF', 'opacity=".8"'),
    path('M112 18H146V52C134 50 118 36 112 18z', down('#FFFFFF', '#B9E4F5')),
    put(75, 68, heart('#FF9FB0', 'opacity=".75"'), 0, 1.2),
  ].join(''),
  lift,
);

/**
 * The keys are names that other code asks for: rules.ts calls pic with 胡茬, 膜团, 油团 and 痘瘪, so
 * renaming one here means renaming it there. The groups are spread into one object, where a later
 * key silently replaces an equal earlier one, so names must stay distinct across all groups. The
 * room stays outside lit because desert has already been given the same light, and its density is
 * set after the spread in order to win.
 */
export default art({
  room: { ...desert, density: 1 },
  ...lit(LIGHT, {
    地毯: carpet(300, 470),
    骆驼: camel,
    耳: ear,
    绒球: pompom,
    ...looks,
    ...lips,
    ...chin,
    ...spots,
    ...flakes,
    吻: kiss,
    心: svg(48, 46, put(24, 24, heart('#FF5F7E') + oval(-8, -8, 4, 3, '#fff', 'opacity=".8"'), 0, 1.1)),
    刮刀: razor(COLOURS.honey),
    胡茬: svg(40, 30, line('M6 20l8-12M16 24l6-16M28 24l4-14M22 12l10 2', 5, '#5F4632')),
    挤痘器: squeezer(COLOURS.mint),
    芦荟胶: aloe,
    棉签: swab(COLOURS.coral),
    药膏团: load('#FFFFFF', '#CFF0E2', 34),
    油团: load('#FFEBB0', '#F6A94E', 34),
    镊子: tweezers(COLOURS.rose),
    膜刷: spreader,
    膜团: load('#FFE9A0', '#F2A93A', 58),
    膜罐: pot('#F6B545', paw('#FFF3DC', 'opacity=".8"')),
    油罐: pot('#FF9E6B', heart('#FFF3DC')),
    棉片: cottonPad(),
    膜片: film,
    口红: lipstick('#E0263F'),
  }),
});
