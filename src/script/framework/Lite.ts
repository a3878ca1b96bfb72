// The global hub, which gives every part of the game its saved data, game state, forms, entities, resources and sounds.

import type { gameEntry } from './gameEntry';

export let Lite: gameEntry;

export function publish(hub: gameEntry) {
  Lite = hub;
}
