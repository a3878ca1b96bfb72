// Animals, and their paws and hoofs close up.

import { type Art, svg } from '../../../tools/art/define.ts';
import * as animals from '../animals.ts';
import { COLOURS, put } from '../paint.ts';

const half = (body: string): Art => svg(260, 300, put(130, 120, body, 0, 0.5));

export const animalSamples: Record<string, Art> = {
  ...Object.fromEntries(
    animals.CAT_COATS.map((coat) => [`cat: ${coat}`, animals.figure(animals.cat({ coat }), 220)]),
  ),
  catCloseUp: half(animals.catCloseUp({ mood: 'cheeky' })),
  dog: animals.figure(animals.dog(), 220),
  bear: animals.figure(animals.bear(), 220),
  'bear, panda': animals.figure(animals.bear({ panda: true, mood: 'amazed' }), 220),
  cow: animals.figure(animals.cow(), 220),
  penguin: animals.figure(animals.penguin({ mood: 'happy' }), 220),
  fish: half(animals.fish({ colour: COLOURS.sky })),
  crab: half(animals.crab({ mood: 'happy' })),
  crayfish: half(animals.crayfish()),
  'pawCloseUp + claws': half(animals.claws() + animals.pawCloseUp()),
  'hoof + horseshoe': half(animals.hoof() + animals.horseshoe()),
  'hoof + hoofDirt': half(animals.hoof() + animals.hoofDirt()),
};
