// The event bus on which the parts of the game talk to each other.

import { Component, guard } from '../engine';

/** What each event carries. The owner of an event declares it here; without that nobody can send it or hear it. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the events are owned
export interface Payloads {}

interface Listener {
  owner: unknown;
  handler: (payload: never) => void;
  off: boolean;
}

const listeners = new Map<keyof Payloads, Listener[]>();

/** Components whose listeners end with their node. */
const watched = new WeakSet<object>();

export const bus = {
  /** Every listener has run when this returns. */
  sendEventImmediately<Name extends keyof Payloads>(name: Name, payload: Payloads[Name]) {
    for (const { owner, handler, off } of listeners.get(name) ?? []) {
      if (!off)
        guard(
          () => `event ${name}`,
          () => handler.call(owner, payload as never),
        );
    }
  },

  /** The same handler listens once. A component's listeners end with its node. */
  addListener<Name extends keyof Payloads>(name: Name, owner: object, handler: (payload: Payloads[Name]) => void) {
    if (listeners.get(name)?.some((entry) => entry.owner === owner && entry.handler === handler)) return;
    listeners.set(name, [...(listeners.get(name) ?? []), { owner, handler, off: false }]);
    if (owner instanceof Component && owner.node && !watched.has(owner)) {
      watched.add(owner);
      owner.node.atEnd(() => this.removeAll(owner));
    }
  },

  /** Removes all listeners that the owner has for that event. */
  removeListener(name: keyof Payloads, owner: object) {
    const list = listeners.get(name);
    if (!list) return;
    for (const entry of list) if (entry.owner === owner) entry.off = true;
    const rest = list.filter((entry) => !entry.off);
    if (rest.length) listeners.set(name, rest);
    else listeners.delete(name);
  },

  removeAll(owner: object) {
    for (const name of [...listeners.keys()]) this.removeListener(name, owner);
  },

  /** How many listen at the moment. */
  get count() {
    let count = 0;
    for (const list of listeners.values()) count += list.length;
    return count;
  },

  clear() {
    listeners.clear();
  },
};
