// Shows entities by name under any node, and returns hidden ones to their pools.

import { guard, log, type Node, world } from '../../../engine';
import { BundleMgr } from '../BundleMgr';
import type { Prefab } from '../bundle';
import { type Entities, type EntityData, EntityLogic, type EntityName } from '../entity/EntityLogic';
import { Lite } from '../Lite';
import { BaseModule } from './BaseModule';

const levelKey = (level: number, name: string) => `level${level}_${name}`;

export class EntityModule extends BaseModule {
  /** The visible entities, in the order in which they were shown. */
  private entityLogics: EntityLogic[] = [];
  private readonly entityPools = new Map<string, Node[]>();
  private readonly prefabs = new Map<string, Prefab>();
  /** The keys of all entities that belong to a single level. */
  private readonly levelKeyQuene = new Set<string>();

  override start() {
    Lite.entity = this;
    this.resume();
  }

  addPrefab(name: string, prefab: Prefab, replace = true) {
    log.info(' addPrefab ~ name', name);
    if (!replace && this.prefabs.has(name)) return log.error('已经存在同名 prefab', name);
    this.prefabs.set(name, prefab);
  }

  addLevelKey(level: number, name: string) {
    this.levelKeyQuene.add(levelKey(level, name));
  }

  /** Registers an entity of one level. In that level, it takes precedence over others of the same name. */
  addLevelPrefab(level: number, name: string, prefab: Prefab) {
    this.addLevelKey(level, name);
    this.prefabs.set(levelKey(level, name), prefab);
  }

  /**
   * Removes a prefab and its pool, and unloads the bundle of the same name. For a level such as "level9", this also
   * removes all entities that belong to it. The bundle is loaded again when it is needed.
   */
  clearPrefab(name: string) {
    for (const key of [name, ...this.levelKeyQuene]) {
      if (key !== name && !key.startsWith(`${name}_`)) continue;
      this.prefabs.delete(key);
      for (const node of this.entityPools.get(key) ?? []) node.destroy();
      this.entityPools.delete(key);
    }
    BundleMgr.forget(name);
  }

  showEntity<Name extends EntityName>(name: Name, parent: Node, data: EntityData<Name>): Entities[Name] | null {
    return this.show(name, parent, data) as Entities[Name] | null;
  }

  private show(name: string, parent: Node, data: unknown): EntityLogic | null {
    const entity = this.take(name);
    if (!entity) {
      log.error('-----name---预制体展示失败--', name);
      return null;
    }
    const { node } = entity;
    entity.poolName = name;
    node.parent = parent;
    node.active = false;
    entity.willShow(data);
    node.active = true;
    node.zIndex = entity.id;
    entity.onShow(data);
    // `onShow` may already have hidden the entity.
    if (node.parent) this.entityLogics.push(entity);
    return entity;
  }

  /** Returns the entity that went back to its pool last, or a new one. Null if there is no prefab with this name. */
  private take(name: string): EntityLogic | null {
    const own = `${Lite.myGame?.map?.poolName}_${name}`;
    const key = this.prefabs.has(own) ? own : name;
    const pooled = this.entityPools.get(key)?.pop();
    if (pooled) return pooled.getComponent(EntityLogic);
    const prefab = this.prefabs.get(key);
    if (!prefab) return null;
    const node = prefab();
    const entity = node.getComponent(EntityLogic);
    if (!entity) {
      log.error('--a--获取logic脚本失败--', node.path);
      return null;
    }
    entity.poolKey = key;
    node.atEnd(() => this.forget(entity));
    return entity;
  }

  hideEntity(entity: EntityLogic, data: unknown = null, destroy = false) {
    const { node } = entity;
    if (!node.isValid) return;
    // Hide the entity even if `willHide` or `onHide` throws: a level that stays visible would block the game.
    const tell = (event: 'willHide' | 'onHide') =>
      guard(
        () => `${entity.poolName}.${event}`,
        () => entity[event](data),
      );
    tell('willHide');
    this.forget(entity);
    if (destroy) {
      node.active = false;
      tell('onHide');
      node.destroy();
    } else {
      const pool = this.entityPools.get(entity.poolKey) ?? [];
      this.entityPools.set(entity.poolKey, pool);
      node.parent = null;
      node.active = false;
      if (!pool.includes(node)) pool.push(node);
      tell('onHide');
    }
  }

  private forget(entity: EntityLogic) {
    this.entityLogics = this.entityLogics.filter((shown) => shown !== entity);
  }

  hideAllEntity(name: EntityName, destroy = false) {
    for (const entity of this.getAllEntity(name)) this.hideEntity(entity, null, destroy);
  }

  /** Hides all entities directly under a node, for example the windows over a screen. */
  hideAllIn(parent: Node) {
    for (const entity of this.entityLogics) if (entity.node.parent === parent) this.hideEntity(entity);
  }

  getAllEntity<Name extends EntityName>(name: Name) {
    return this.entityLogics.filter(({ poolName }) => poolName === name) as Entities[Name][];
  }

  override update(dt: number) {
    if (this.paused) return;
    for (const entity of this.entityLogics) {
      if (!entity.node.parent || world.isHalted(entity.node)) continue;
      guard(
        () => `${entity.poolName}.onFwUpdate`,
        () => entity.onFwUpdate(dt),
      );
    }
  }

  // ---- for future games: a pause, and entities that are shown by level number. This game does not use them.

  private paused = true;

  pause() {
    this.paused = true;
  }

  resume() {
    this.paused = false;
  }

  /** Shows an entity of that level, even while another level is shown. */
  showLevelEntity<Name extends EntityName>(level: number, name: Name, parent: Node, data: EntityData<Name>) {
    this.show(levelKey(level, name), parent, data);
  }

  getAllLevelEntityByName(level: number, name: string) {
    return this.entityLogics.filter(({ poolKey }) => poolKey === levelKey(level, name));
  }

  getAllLevelEntity(level: number) {
    return this.entityLogics.filter(({ poolKey }) => poolKey.startsWith(levelKey(level, '')));
  }
}
