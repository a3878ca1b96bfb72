// For the quizzes in levels 13 and 17, which ask for the results of sums.

import type { Label } from '../../src/engine';
import { RECOGNIZER } from '../../src/gameform/script/quiz/NumberRecognizerBoard';
import { view_main } from '../../src/gameform/script/quiz/view_main';
import type { Hand } from '../../src/play/hand';
import { settle } from './game';

/** Seconds until the curtains are open. */
export const CURTAINS = 2.5;
export const text = (hand: Hand, name: string) => (hand.find(name) as Label).text;

export async function watchVideo(hand: Hand, offer: string) {
  hand.tap(`${offer}/view/btnVideo`);
  await settle();
}

export const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main)!;

/** Enters a digit, as if the player had written it and the board had read it. */
export function digit(hand: Hand, name: string) {
  hand.find('numberBoard').emit(RECOGNIZER, { Name: name });
  hand.wait(0.03);
}

export function answer(hand: Hand, value = quiz(hand).calValue()!) {
  for (const name of String(value)) digit(hand, name);
}

export const solved = (hand: Hand) =>
  hand.find('examinLayout').children.filter((row) => row.child('gou')!.active).length;

/** Answers questions until the next answer has two digits. Returns that answer. */
export function findLong(hand: Hand) {
  while (quiz(hand).calValue()! < 10) answer(hand);
  hand.wait(0.3);
  return String(quiz(hand).calValue()!);
}
