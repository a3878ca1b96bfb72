// The global hub. All code uses it to reach the saved data, game state, forms, entities, resources and sounds.

import type { gameEntry } from './gameEntry';

export let Lite: gameEntry;

export function publish(hub: gameEntry) {
  Lite = hub;
}
