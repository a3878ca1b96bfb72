// The global hub: every part of the game reaches save data, game state, forms, entities, resources and sound through it.

import type { gameEntry } from './gameEntry';

export let Lite: gameEntry;

export function publish(hub: gameEntry) {
  Lite = hub;
}
