// The sums of the arithmetic quizzes, and the rows that show them.

import { draw, Label, Node, Sprite } from '../../../engine';
import { pic } from '../../pictures';

/** These numbers are also the names of the pictures: "quiz/sign/0". */
export const MINUS = 0;
export const PLUS = 1;
export const TIMES = 2;
const EQUALS = 3;

export type Operator = typeof MINUS | typeof PLUS | typeof TIMES;

export interface Question {
  a: number;
  operator: Operator;
  b: number;
}

/** Returns a question with numbers from 0 to `bound - 1`. Results are never negative. */
export function drawQuestion(bound: number): Question {
  const operator = draw(3) as Operator;
  const [a, b] = [draw(bound), draw(bound)];
  return operator === MINUS && a < b ? { a: b, operator, b: a } : { a, operator, b };
}

export const answerOf = ({ a, operator, b }: Question) =>
  operator === MINUS ? a - b : operator === PLUS ? a + b : a * b;

export const ROW = { width: 560, height: 150 };

const SIZE = 78;

/** Creates a row with five cells: number, sign, number, equals sign, and the empty answer. */
export function questionRow({ a, operator, b }: Question, color: number): Node {
  const number = (name: string, text: string, x: number, width = 110) =>
    new Label(name, text, { x, width, height: SIZE * 1.3, fontSize: SIZE, color });
  const sign = (name: string, operator: Operator | typeof EQUALS, x: number) =>
    new Sprite(name, signPicture(operator), { x, color });
  return new Node('examinItem', ROW).add(
    number('first', String(a), -212),
    sign('operator', operator, -130),
    number('second', String(b), -50),
    sign('equals', EQUALS, 34),
    number('answer', '', 132, 130),
    new Sprite('gou', pic('quiz/right'), { x: 232, y: 14, active: false }),
  );
}

export const signPicture = (operator: Operator | typeof EQUALS) => pic(`quiz/sign/${operator}`);
