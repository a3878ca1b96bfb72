// What the host shows lies above the game and turns with it.

import css from './browser.css?inline';

export function layer(): HTMLElement {
  const known = document.getElementById('host');
  if (known) return known;
  // Added to the page's own style sheet: the page's policy forbids others, or they come too late.
  document.styleSheets[0]!.insertRule(`@media all{${css}}`);
  const made = document.createElement('div');
  made.id = 'host';
  document.body.append(made);
  return made;
}
