// Opens the home screen for a test, and taps on it.

import { type Digits, type Label, type Node, world } from '../../src/engine';
import type { Host } from '../../src/host';
import { Hand } from '../../src/play/hand';
import type { EntityName } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, settle, start, testHost, until } from '../support/game';

export async function open(saved: Record<string, unknown> = {}, more: Partial<Host> = {}) {
  const texts = Object.entries(saved).map(([key, value]) => [key, String(value)]);
  const host = await start(testHost({ ...AGREED, token: 'known', POWER: '3', ...Object.fromEntries(texts) }, more));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  await settle();
  return { host, hand: new Hand() };
}

/** Seconds until the curtain between two screens has closed and opened again. */
export const CURTAIN = 1.1;

/** Taps as soon as the screen reacts to touches, and waits until everything that the tap has requested is loaded. */
export async function tap(hand: Hand, spot: string | Node, seconds = 0) {
  hand.until(() => !isSeen('shield'));
  hand.tap(spot);
  await settle();
  hand.wait(seconds);
  await settle();
}

export const shown = (name: EntityName) => Lite.entity.getAllEntity(name).length;

export const isSeen = (name: string) => world.scene.find(name)?.activeInHierarchy === true;

export const textOf = (hand: Hand, name: string) => (hand.find(name) as Label | Digits).text;

export async function toast() {
  await settle();
  return (world.scene.find('txtMsg') as Label | null)?.text;
}
