// The pictures of the interface, and the digits of the countdown.

import { type Picture, pictures } from '../engine';
import type art from './interface/art';
import sheet from './interface/art?sheet';

export const interfaceSheet = sheet;
export const pic = pictures<typeof art>(sheet);

/** Digits of the countdown and the energy. "a" is the colon, "-" the slash between the energy and its maximum. */
export const digit = (letter: string): Picture | null =>
  /[0-9a-]/.test(letter) ? pic(`digit/${letter}` as 'digit/0') : null;
