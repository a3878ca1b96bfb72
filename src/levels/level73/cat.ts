// The cat that the player leads across the toy stage. When the cat touches a node, the collision group of that node
// decides what happens.

import {
  by,
  call,
  type Figure,
  hide,
  type KeyListener,
  type Node,
  type Point,
  run,
  set,
  stop,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { type Collider, TOUCHED } from '../../gameform/script/contact/Contacts';
import type { MoveControl } from '../../gameform/script/contact/MoveControl';
import { bus } from '../../host';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { GROUND } from './places';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    level73Cat: level73Cat;
  }
}

export interface CatData extends Point {
  /** Number of the map in the order of play, from 0. */
  mapType: number;
  /** Whether this is the first cat on the map. If so, it comments on the place. */
  firstShowCat: boolean;
  /** Whether at least two cats have died on the map. If so, this one says what helps. */
  isWiser: boolean;
}

declare module '../../host/bus' {
  interface Payloads {
    ROCKER_MOVE: Point;
    ROCKER_JUMP: null;
    /** The number of the notice to show, from 1. */
    LEVEL_73_MAP1_TITLE_CHANGE: string;
    /** How often this cat has set off the thorns, bumped the box or emptied a bowl. */
    LEVEL_73_MAP1_BOX_CHANGE: number;
    LEVEL_73_MAP_RESPAWN: null;
    LEVEL_73_MAP_BULLET: null;
    LEVEL_73_MAP3_RESPAWN: null;
    LEVEL_73_MAP3_MOVE: null;
  }
}

type State = 'AWAIT' | 'MOVE' | 'DIE';

const WEIGHT = -60;
const MOTIONS = { AWAIT: 'daiji', MOVE: 'zou' } as const;

/** Half the width of the area in which the cat touches other things. */
export const HALF = 38;
/** The height of the area in which the cat touches other things. */
export const TALL = 100;

const SHADOW = -4;

/** Objects that fall onto the cat appear at this distance above it. */
const OVERHEAD = { pot: 180, rock: 400 };

export class level73Cat extends EntityLogic<CatData> implements KeyListener {
  /** The picture of the cat. It looks to the left unless it is mirrored. */
  mDragon!: Figure;
  dialog!: Node;
  moveControl!: MoveControl;

  readonly maxSpeed = 300;
  readonly jumpSpeed = 1300;
  readonly maxJumps = 1;
  jumps = 1;
  /** Whether the cat jumps in the next frame. */
  private mUp = false;
  /** Whether the cat is climbing the curtain. */
  mUpMove = false;
  /** True while the cat eats, goes home or is dead. The player cannot move it then. */
  isOver = false;
  mMap1BoxCount = 0;
  /** Direction of the walk: -1 is left, 1 is right, 0 is none. */
  private mMoveFlags = 0;
  private mState: State = 'AWAIT';
  private size = 1;

  override onLoad() {
    this.size = Math.abs(this.mDragon.scaleX);
    this.node.on(TOUCHED, this.onCollisionEnter, this);
  }

  override onEnable() {
    world.keys.listen(this);
  }

  override onDisable() {
    world.keys.forget(this);
  }

  override willShow(data: CatData) {
    super.willShow(data);
    bus.addListener('ROCKER_MOVE', this, this.onSetMove);
    bus.addListener('ROCKER_JUMP', this, this.onJump);
    bus.addListener('LEVEL_73_MAP_BULLET', this, this.onShowBullet);
    bus.addListener('LEVEL_73_MAP3_RESPAWN', this, this.onMap3Respawn);
    bus.addListener('LEVEL_73_MAP3_MOVE', this, () => this.onSetMove({ x: 1, y: 0 }));
  }

  override willHide() {
    bus.removeAll(this);
    for (const name of ['level73Obstacles', 'level73Bullet'] as const) Lite.entity.hideAllEntity(name);
    this.unscheduleAll();
  }

  override onShow({ mapType, firstShowCat, isWiser }: CatData) {
    this.moveControl.gravity = WEIGHT;
    this.mDragon.play('daiji', 0);
    this.dialog.active = firstShowCat || isWiser;
    for (const said of this.dialog.children) said.active = said.name === (isWiser ? `help${mapType}` : `${mapType}`);
    run(this.dialog, wait(isWiser ? 4 : 2), to(1, { opacity: 0 }), hide);
  }

  // ---- what the cat is doing

  get state() {
    return this.mState;
  }

  set state(state: State) {
    if (this.mState === 'DIE') return;
    this.mState = state;
    if (state === 'DIE') this.die();
    else if (this.mDragon.motion !== MOTIONS[state]) this.mDragon.play(MOTIONS[state], 0);
  }

  /** Stops everything that the cat was doing. After a second, the map starts again. */
  private die() {
    this.isOver = true;
    this.unscheduleAll();
    stop(this.node);
    this.standUp();
    this.node.scale = Math.max(this.node.scale, 0.6);
    this.moveControl.velocity = { x: 0, y: 0 };
    this.dialog.active = false;
    this.mDragon.play('si1');
    this.scheduleOnce(() => {
      bus.sendEventImmediately('LEVEL_73_MAP_RESPAWN', null);
      this.leave();
    }, 1);
  }

  private leave() {
    Lite.entity.hideEntity(this, null, true);
  }

  onSetMove({ x }: Point) {
    if (this.mState === 'DIE') return;
    const way = Math.sign(x);
    if (way === this.mMoveFlags && way) return;
    this.mMoveFlags = way;
    if (!this.isOver) this.state = way ? 'MOVE' : 'AWAIT';
  }

  onJump() {
    if (this.isOver || this.mUpMove || this.jumps <= 0 || this.jumps > this.maxJumps) return;
    this.mUp = true;
    if (this.LogicData.mapType === 0) this.drop('level73Obstacles', OVERHEAD.pot);
    Lite.audio.playAudio('猫跳');
  }

  /** On the third map, the cat walks by itself. */
  private get ignoresKeys() {
    return this.LogicData.mapType === 2;
  }

  onKeyDown(key: string) {
    if (this.ignoresKeys) return;
    if (key === 'a') this.onSetMove({ x: -1, y: 0 });
    else if (key === 'd') this.onSetMove({ x: 1, y: 0 });
    else if (key === 's') this.moveControl.down = true;
    else if (key === 'j') this.onJump();
  }

  onKeyUp(key: string) {
    if (!this.ignoresKeys && (key === 'a' || key === 'd')) this.onSetMove({ x: 0, y: 0 });
  }

  // ---- each frame

  override onFwUpdate(dt: number) {
    if (!this.isOver) this.applyMove();
    this.stretch(dt);
    this.castShadow();
  }

  private applyMove() {
    const { moveControl, mMoveFlags: way, maxSpeed, mUpMove, mDragon } = this;
    const { velocity, onGround } = moveControl;
    const v = { ...velocity };
    if (way) mDragon.scaleX = -way * this.size;
    // On the curtain, walking to the right means climbing.
    v[mUpMove ? 'y' : 'x'] = way * maxSpeed;
    if (mUpMove && onGround && way < 0) return this.standUp(HALF);
    if (onGround && Math.abs(v.y) < 10) this.jumps = this.maxJumps;
    if (this.jumps > 0 && this.mUp) {
      v.y = this.jumpSpeed;
      this.jumps--;
    }
    this.mUp = false;
    if (velocity.y === 0) this.state = way ? 'MOVE' : 'AWAIT';
    moveControl.velocity = v;
  }

  /** Stretches the cat in the air. The faster it rises or falls, the taller it gets. */
  private stretch(dt: number) {
    const { mDragon, moveControl, size } = this;
    const speed = this.mUpMove ? 0 : moveControl.velocity.y;
    const tall = size * (1 + Math.min(0.14, Math.abs(speed) / 6000));
    mDragon.scaleY += (tall - mDragon.scaleY) * Math.min(1, dt * 18);
    mDragon.scaleX = Math.sign(mDragon.scaleX) * size * (2 - mDragon.scaleY / size);
  }

  /** Keeps the shadow on the floor while the cat jumps. */
  private castShadow() {
    const shadow = this.mDragon.part('shadow')!;
    const high = Math.max(0, this.node.y - GROUND - 2);
    shadow.active = !this.mUpMove;
    shadow.set({ y: SHADOW - high / this.node.scale / this.size, scale: 1 / (1 + high / 260) });
  }

  // ---- what the cat touches

  private onCollisionEnter({ group, node }: Collider) {
    if (group === 'enemy' && !this.isOver) this.angered(node);
    if (group === 'road') this.climb(node.name);
    if (group === 'buffer') this.setOff(node);
    if (group === 'enemy_bullet' && this.mState !== 'DIE') {
      Lite.audio.playAudio('石头杀猫', false, () => Lite.audio.playAudio('猫嗝屁'));
      this.state = 'DIE';
    }
    if (group === 'end' && !this.isOver) this.goHome(node);
  }

  private angered({ name }: Node) {
    this.onShowBullet();
    if (this.LogicData.mapType === 1) bus.sendEventImmediately('LEVEL_73_MAP1_TITLE_CHANGE', name);
  }

  /** The cat climbs the curtain on the right until it touches the pelmet. There it falls off. */
  private climb(road: string) {
    const { node, moveControl } = this;
    if (road === '右边' && !this.mUpMove && !this.isOver) {
      moveControl.velocity = { x: 0, y: 0 };
      moveControl.gravity = 0;
      node.angle = 90;
      node.set({ x: node.x + HALF, y: node.y + 50 });
      this.mUpMove = true;
      Lite.audio.playAudio('抓窗帘');
    } else if (road === '下边' && this.mUpMove) this.standUp(TALL - HALF + 2);
  }

  /**
   * Ends the climb. The cat is upright again. `lower` is how far the cat moves down: onto the floor, or out of the
   * pelmet.
   */
  private standUp(lower = 0) {
    if (!this.mUpMove) return;
    this.moveControl.gravity = WEIGHT;
    this.node.angle = 0;
    this.node.set({ x: this.node.x - HALF - 50, y: this.node.y - lower });
    this.mUpMove = false;
  }

  private setOff(node: Node) {
    const { mapType } = this.LogicData;
    const tell = (count: number) => bus.sendEventImmediately('LEVEL_73_MAP1_BOX_CHANGE', count);
    if (mapType === 1) {
      const box = node.parent!.child('box')!;
      stop(box);
      run(box, set({ x: 0, y: 0, angle: 0 }), by(0.2, { y: 20 }), by(0.2, { y: -20 }));
      tell(++this.mMap1BoxCount);
    } else if (mapType === 0 && this.mMap1BoxCount < 1) tell(++this.mMap1BoxCount);
    else if (mapType === 2 && this.mMap1BoxCount < 2 && !this.isOver) this.eat(++this.mMap1BoxCount, tell);
  }

  /** The first bowl makes the cat sick. The second bowl completes the map. */
  private eat(count: number, tell: (count: number) => void) {
    this.isOver = true;
    this.moveControl.velocity = { x: 0, y: 0 };
    Lite.audio.playAudio('吃');
    this.mDragon.play('chi', 0);
    this.scheduleOnce(() => {
      if (count === 1) Lite.audio.playAudio('吃东西猫叫');
      this.mDragon.play(count === 1 ? 'si1' : 'kaixin1', count === 1 ? 1 : 0);
      this.scheduleOnce(() => {
        tell(count);
        if (count === 2) Lite.myGame.map!.count();
      }, 1);
    }, 1.5);
  }

  private goHome(home: Node) {
    this.isOver = true;
    this.moveControl.velocity = { x: 0, y: 0 };
    this.moveControl.gravity = 0;
    run(
      this.node,
      together(to(0.5, home.inSpaceOf(this.node.parent!)), to(0.5, { scale: 0 })),
      call(() => {
        this.leave();
        Lite.myGame.map!.count();
      }),
    );
  }

  /** The cat walks to the middle of the stage and bows. */
  takeBow() {
    this.mDragon.scaleX = Math.sign(this.node.x) * this.size;
    this.mDragon.play('zou', 0);
    run(
      this.node,
      to(Math.abs(this.node.x) / this.maxSpeed, { x: 0 }),
      call(() => this.mDragon.play('jugong', 0)),
    );
  }

  // ---- falling objects

  onShowBullet() {
    this.drop('level73Bullet', OVERHEAD.rock);
  }

  private drop(name: 'level73Bullet' | 'level73Obstacles', high: number) {
    const { x, y, parent } = this.node;
    Lite.entity.showEntity(name, parent!, { x, y: y + high });
  }

  /** Called when the cat has recovered from the first bowl of food. The cat walks on at once. */
  private onMap3Respawn() {
    this.isOver = false;
    this.state = 'AWAIT';
    this.scheduleOnce(() => this.onSetMove({ x: 1, y: 0 }), 1);
  }
}
