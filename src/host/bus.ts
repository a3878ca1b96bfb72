// The event bus through which the parts of the game communicate.

import { Component, guard } from '../engine';

/** The payload type of each event. Modules add their events with `declare module`; unknown events do not compile. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the events are owned
export interface Payloads {}

interface Listener {
  owner: unknown;
  handler: (payload: never) => void;
  off: boolean;
}

const listeners = new Map<keyof Payloads, Listener[]>();

/** Components whose listeners are removed when their node is destroyed. */
const watched = new WeakSet<object>();

export const bus = {
  /** Calls all listeners before it returns. */
  sendEventImmediately<Name extends keyof Payloads>(name: Name, payload: Payloads[Name]) {
    for (const { owner, handler, off } of listeners.get(name) ?? []) {
      if (!off)
        guard(
          () => `event ${name}`,
          () => handler.call(owner, payload as never),
        );
    }
  },

  /**
   * Adds a listener, unless the owner has already added the same handler. The listeners of a component are removed when
   * its node is destroyed.
   */
  addListener<Name extends keyof Payloads>(name: Name, owner: object, handler: (payload: Payloads[Name]) => void) {
    if (listeners.get(name)?.some((entry) => entry.owner === owner && entry.handler === handler)) return;
    listeners.set(name, [...(listeners.get(name) ?? []), { owner, handler, off: false }]);
    if (owner instanceof Component && owner.node && !watched.has(owner)) {
      watched.add(owner);
      owner.node.atEnd(() => this.removeAll(owner));
    }
  },

  /** Removes all listeners of this owner for the event. */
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

  /** Number of listeners. */
  get count() {
    let count = 0;
    for (const list of listeners.values()) count += list.length;
    return count;
  },

  clear() {
    listeners.clear();
  },
};
