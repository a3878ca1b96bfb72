// How level 29 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  win: (hand) => work(hand),

  /** Shampoo on all that dirt. */
  lose: misuse('香波', '泡沫层'),
} satisfies Plays;
