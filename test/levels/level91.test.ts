// Cutting goods to the price that a customer wants to pay: how precise a cut must be.

import { expect, test } from 'vitest';
import { takeTooMuch } from '../support/prices';

test('no customer accepts 10 % too much', async () => {
  expect(await takeTooMuch(91)).toEqual({ content: [], isWon: true });
});
