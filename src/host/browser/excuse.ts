// A message for players whose game cannot be drawn, with a button that reloads the page.

import { layer } from './layer';
import { CAT } from './video';

/** Shows the message. Returns a function that removes it, in case the game recovers. */
export function showExcuse(words: string): () => void {
  const excuse = document.createElement('div');
  excuse.className = 'host-excuse';
  excuse.innerHTML = `${CAT}<p>${words}</p><button type="button">重新开始</button>`;
  excuse.querySelector('button')!.addEventListener('click', () => location.reload());
  layer().append(excuse);
  return () => excuse.remove();
}
