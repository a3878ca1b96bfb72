// The layer above the game for messages and videos of the platform. It is rotated together with the game.

import css from './browser.css?inline';

export function layer(): HTMLElement {
  const known = document.getElementById('host');
  if (known) return known;
  // Extend the page's own style sheet. The content security policy forbids inline styles, and a separate file could
  // load too late.
  document.styleSheets[0]!.insertRule(`@media all{${css}}`);
  const made = document.createElement('div');
  made.id = 'host';
  document.body.append(made);
  return made;
}
