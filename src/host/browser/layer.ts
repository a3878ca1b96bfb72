// The layer above the game for messages and videos of the platform. It is rotated together with the game.

import css from './browser.css?inline';

export function layer(): HTMLElement {
  const known = document.getElementById('host');
  if (known) return known;
  // Extend the page's style sheet, because the content security policy forbids inline styles.
  document.styleSheets[0]!.insertRule(`@media all{${css}}`);
  const made = document.createElement('div');
  made.id = 'host';
  document.body.append(made);
  return made;
}
