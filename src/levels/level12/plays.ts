// How level 12 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  win: (hand) => work(hand),

  /** The pliers in the mud. */
  lose: misuse('钳子', '蹄面'),
} satisfies Plays;
