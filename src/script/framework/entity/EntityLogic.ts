// Base class of entities, which are shown by name and pooled: windows, level maps, effects and other small parts.

import { Component } from '../../../engine';

/**
 * The class of each entity, by name. Each entity's module declares it here; undeclared names do not compile.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files that define entities add them here
export interface Entities {}

export type EntityName = keyof Entities;

/** The type of the data that is passed when this entity is shown. */
export type EntityData<Name extends EntityName> = Entities[Name]['LogicData'];

export class EntityLogic<Data = unknown> extends Component {
  /** The name under which the entity was shown. */
  poolName = '';
  /** @internal key of the entity's pool and prefab; for entities of a single level, it starts with the level's name */
  poolKey = '';
  /** Becomes the node's `zIndex` each time the entity is shown. */
  id = 0;
  private mLogicData!: Data;

  /** The data that was passed when the entity was shown. */
  get LogicData(): Data {
    return this.mLogicData;
  }

  /** Stores the data. If it contains `x` or `y`, the node moves there. */
  willShow(data: Data) {
    this.mLogicData = data;
    const { x, y } = (data ?? {}) as { x?: unknown; y?: unknown };
    if (typeof x === 'number') this.node.x = x;
    if (typeof y === 'number') this.node.y = y;
  }

  onShow(_data: Data) {}

  /** Called every frame while the entity is shown. */
  onFwUpdate(_dt: number) {}

  willHide(_data: unknown) {}

  onHide(_data: unknown) {}
}
