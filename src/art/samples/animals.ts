// Animals, and close-ups of paws and hoofs.

import * as animals from '../animals.ts';
import type { Art } from '../define.ts';
import { COLOURS } from '../paint.ts';
import { framed } from './framed.ts';

/**
 * At the default size of 0.5, the frame shows 520 x 540 of the drawing: 250 above its origin and
 * 290 below.
 */
const half = (body: string): Art => framed(260, 270, 125, body);

/**
 * Where parts are joined with a plus, the first lies at the back: the claws go before the paw and
 * the body before the head. The coats come from CAT_COATS, so a new coat there gets its sample
 * without a change here.
 */
export const animalSamples: Record<string, Art> = {
  ...Object.fromEntries(animals.CAT_COATS.map((coat) => [`cat: ${coat}`, animals.figure(animals.cat({ coat }), 220)])),
  catCloseUp: framed(300, 270, 125, animals.catCloseUp({ mood: 'cheeky' }), 0.45),
  'curledBody + curledHead': half(animals.curledBody() + animals.curledHead()),
  'catBehindUs + tailBehind': animals.figure(animals.tailBehind() + animals.catBehindUs(), 220),
  catFaceDown: animals.figure(animals.catFaceDown(), 220),
  dog: animals.figure(animals.dog(), 220),
  bear: animals.figure(animals.bear(), 220),
  'bear, panda': animals.figure(animals.bear({ panda: true, mood: 'amazed' }), 220),
  cow: animals.figure(animals.cow(), 220),
  penguin: animals.figure(animals.penguin({ mood: 'happy' }), 220),
  fish: half(animals.fish({ colour: COLOURS.sky })),
  crab: half(animals.crab({ mood: 'happy' })),
  crayfish: half(animals.crayfish()),
  'pawCloseUp + claws': half(animals.claws() + animals.pawCloseUp()),
  hoof: half(animals.hoof()),
};
