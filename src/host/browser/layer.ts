// What the host shows lies above the game and turns with it.

import css from './browser.css?inline';

export function layer(): HTMLElement {
  const known = document.getElementById('host');
  if (known) return known;
  // Among the page's own rules: another sheet would keep its first words waiting, or is not allowed there.
  document.styleSheets[0]!.insertRule(`@media all{${css}}`);
  const made = document.createElement('div');
  made.id = 'host';
  document.body.append(made);
  return made;
}
