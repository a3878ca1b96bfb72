// Words in the place of a game that cannot be seen, and the way to start it anew.

import { layer } from './layer';
import { CAT } from './video';

/** Answers how to take them away, should the game come back by itself. */
export function showExcuse(words: string): () => void {
  const excuse = document.createElement('div');
  excuse.className = 'host-excuse';
  excuse.innerHTML = `${CAT}<p>${words}</p><button type="button">重新开始</button>`;
  excuse.querySelector('button')!.addEventListener('click', () => location.reload());
  layer().append(excuse);
  return () => excuse.remove();
}
