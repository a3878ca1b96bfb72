// Base of everything that is shown by name and pooled: windows, level maps, small pieces, effects.

import { Component } from '../../../engine';

/** What each name shows. Whoever makes an entity declares its class here; without that nobody can show it. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the entities are made
export interface Entities {}

export type EntityName = keyof Entities;

/** What an entity of that name is shown with. */
export type EntityData<Name extends EntityName> = Entities[Name]['LogicData'];

export class EntityLogic<Data = unknown> extends Component {
  /** The name the entity was shown under. */
  poolName = '';
  /** @internal the name of its pool */
  poolKey = '';
  /** The node's depth at every show. */
  id = 0;
  private mLogicData!: Data;

  /** What the entity was shown with. */
  get LogicData(): Data {
    return this.mLogicData;
  }

  /** Data with a place puts the node there. */
  willShow(data: Data) {
    this.mLogicData = data;
    const { x, y } = (data ?? {}) as { x?: unknown; y?: unknown };
    if (typeof x === 'number') this.node.x = x;
    if (typeof y === 'number') this.node.y = y;
  }

  onShow(_data: Data) {}

  /** Each frame while it is shown. */
  onFwUpdate(_dt: number) {}

  willHide(_data: unknown) {}

  onHide(_data: unknown) {}
}
