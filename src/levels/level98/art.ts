// Backstage, by the light of lanterns: grandma gets ready to play the princess.

import { type Art, art } from '../../art/define.ts';
import { bareFace, falseLashes, layer, makeUp, tiedHair } from '../../art/people.ts';
import { glow, lit, oval, put } from '../../art/rooms.ts';
import { spray } from '../../art/tools.ts';
import { beard, costume, earring, granny, hair, helmet, pieces, WING, willow } from './headdress.art.ts';
import { curtain, drum, LIGHT, lanterns, rack, stage, stand } from './stage.art.ts';

const BLUSH = '#FF5F86';
const both = (body: string) =>
  [-106, 106].map((x) => `<g transform="translate(${x} 0) scale(${Math.sign(x)} 1)">${body}</g>`).join('');

/** Returns the pictures with a lower default resolution, which is enough in the dim light of the lanterns. */
const dim = <Things extends Record<string, Art>>(things: Things) =>
  Object.fromEntries(
    Object.entries(things).map(([name, thing]) => [
      name,
      { ...thing, density: ('density' in thing && thing.density) || 1.05 },
    ]),
  ) as Things;

export default art({
  room: { ...stage, density: 0.85 },
  幕: curtain,
  ...lanterns,
  ...lit(LIGHT, {
    ...dim(
      makeUp({
        age: 'granny',
        foundation: ['#FFF8F2', '#FFEBE2'],
        powders: ['#FF7FA0', '#D92F55', '#FFC24D'],
        blush: BLUSH,
        brows: '#9C93A6',
        lenses: '#4FB39A',
        lipstick: '#D4213A',
      }),
    ),
    脸图: { ...layer(bareFace('fair', 'robe', '#E9DDD0', 'granny'), 880, 760, { x: 0, y: -114 }), density: 0.75 },
    /** Stage rouge, from the eyes down over the cheeks. */
    腮红1层: {
      ...layer(
        [-1, 1]
          .map((side) =>
            put(side * 148, 72, oval(0, 0, 76, 96, glow(`${BLUSH}EE`, `${BLUSH}99`, `${BLUSH}00`)), side * 22),
          )
          .join(''),
        460,
        210,
        { x: 0, y: -92 },
      ),
      cover: true,
      density: 0.5,
    },
    画眉层: { ...layer(both(willow), 460, 100, { x: 0, y: 124 }), cover: true },
    睫毛: layer(falseLashes() + WING, 220, 120, { x: 14, y: 42 }),
    喷雾: { ...spray('#7ED0C8'), flip: true },
    耳环: { ...layer(earring, 60, 120), shadow: 'lift' },
    头发: { ...layer(tiedHair('#D6CFDD'), 540, 380, { x: 0, y: 110 }), cover: true, density: 0.7 },
    ...granny,
    ...hair,
    ...pieces,
    ...costume,
    木架: rack(404, 584),
    头饰架: stand,
    鼓: drum,
    髯口: beard,
    盔: helmet,
  }),
});
