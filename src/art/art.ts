// Samples of the drawing kit with their names: `npm run sheet -- art` shows them. The game does not load this sheet.

import { art } from './define.ts';
import { animalSamples } from './samples/animals.ts';
import { cameraSamples } from './samples/cameras.ts';
import { letterSamples } from './samples/letters.ts';
import { lightSamples } from './samples/lights.ts';
import { materialSamples } from './samples/materials.ts';
import { peopleSamples } from './samples/people.ts';
import { placeSamples } from './samples/places.ts';
import { toolSamples } from './samples/tools.ts';

export default art({
  ...placeSamples,
  ...cameraSamples,
  ...lightSamples,
  ...materialSamples,
  ...letterSamples,
  ...toolSamples,
  ...peopleSamples,
  ...animalSamples,
});
