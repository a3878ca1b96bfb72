// The player's car: its gears, its speed, and its movement.

import {
  Component,
  call,
  clamp,
  type Node,
  type Point,
  radians,
  run,
  Sprite,
  set,
  sineIn,
  sineOut,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

/** Speeds are in units per frame. One frame is 1/60 of a second, whatever the display. */
export const FRAMES_A_SECOND = 60;

/** Degrees by which the car turns for each degree of the steering wheel: 18 for a full turn. */
const STEER = 0.05;
/**
 * The car keeps turning while the player holds the steering wheel at the end of its range. Its speed of turning is this
 * share of the wheel's last speed.
 */
const LOCKED_STEER = 0.1;

/** The speed and the acceleration after a change of gear: the car creeps. */
const CREEP = { currentSpeed: 0.2, accelerate: 0.1 };

/** Minimum distance from the car's middle to the edge of the window, as a share of the car's size. */
const HALF = 0.8 / 2;

/**
 * The angle of the front tyres: `each` degrees for each degree that the car has just turned, but at most `far` degrees.
 */
const TYRES = { far: 32, each: 14 };

/** The rings that spread from the car to draw attention to it. */
const WAVES = { count: 3, every: 0.5, seconds: 0.9 };

export class Car extends Component {
  /** The body, which rocks on the wheels. */
  bodyNode!: Node;
  driverNode!: Node;
  tyreNodes!: Node[];
  brakeNode!: Node;
  /** Smoke from the tyres while the player turns the steering wheel beyond the end of its range. */
  smokeNode!: Node;
  /** Marks the car while the player drives it. */
  ringNode!: Sprite;

  readonly maxSpeed = 2;
  currentSpeed = 0;
  accelerate = 0.1;
  isBraking = true;
  isMoveForward = false;
  isMoveBack = false;
  /** Whether the car has hit a barrier of old tyres. It can then only drive off in the opposite direction. */
  isCollision = false;
  /** Whether the edge of the window stops the car. */
  isAtEdge = false;
  /** Whether the player has turned the steering wheel past the end of its range and still holds it. */
  isTurned = false;
  turnedAngle = 0;
  _isPark = false;
  iscarPark = false;

  /** Whether the player is pressing the brake pedal. */
  private isSlowing = false;
  /** The speed with a delay. While this differs from the real speed, the body tilts. */
  private felt = 0;
  /** Degrees by which the car has just turned. They make the body and the driver lean. */
  private leaning = 0;
  private running = 0;

  private get way() {
    return this.isMoveForward ? 1 : this.isMoveBack ? -1 : 0;
  }

  // ---- gears

  park() {
    Object.assign(this, CREEP, { isBraking: true, _isPark: true });
  }

  neutral() {
    Object.assign(this, CREEP, { isBraking: true, _isPark: false });
  }

  moveReserver() {
    Object.assign(this, CREEP);
    if (this.isCollision && this.isMoveBack) return;
    Object.assign(this, {
      isCollision: false,
      isBraking: false,
      isMoveForward: false,
      isMoveBack: true,
      _isPark: false,
    });
  }

  moveDriver() {
    Object.assign(this, CREEP);
    if (this.isCollision && this.isMoveForward) return;
    Object.assign(this, {
      isCollision: false,
      isBraking: false,
      isMoveForward: true,
      isMoveBack: false,
      _isPark: false,
    });
  }

  // ---- pedals

  speedUp() {
    this.isBraking = false;
    this.accelerate += 0.1;
    this.currentSpeed = Math.min(this.maxSpeed, this.currentSpeed + this.accelerate);
  }

  slowDown() {
    this.isSlowing = true;
    this.accelerate = 0;
    const left = this.currentSpeed - 0.2;
    // Because of rounding errors, `left` may be slightly above 0 when the car should stop.
    if (left < 1e-6) this.isBraking = true;
    this.currentSpeed = this.isBraking ? 0 : left;
  }

  letRoll() {
    this.isSlowing = false;
  }

  // ---- the wheel

  steer(step: number) {
    this.isTurned = false;
    if (!this.isBraking) this.turn(step * STEER);
  }

  steerBeyond(step: number) {
    this.isTurned = true;
    this.turnedAngle = step;
  }

  private turn(degrees: number) {
    this.node.angle += degrees * this.way;
    this.leaning += degrees * this.way;
  }

  // ---- on the road

  drive(dt: number) {
    const frames = dt * FRAMES_A_SECOND;
    if (this.isTurned) this.turn(this.turnedAngle * LOCKED_STEER * frames);
    const { node, way, isCollision, isBraking } = this;
    if (!way || isCollision || isBraking) return;
    const far = this.currentSpeed * frames * way;
    const [x, y] = [-Math.sin(radians(node.angle)) * far, Math.cos(radians(node.angle)) * far];
    this.isAtEdge = this.onIsOut(x, y);
    if (!this.isAtEdge) node.position = { x: node.x + x, y: node.y + y };
  }

  /**
   * Whether a step by `dx` and `dy` leads over the edge of the window. If the window has become smaller, the car may be
   * outside already. It can then come back.
   */
  onIsOut(dx: number, dy: number) {
    const { node } = this;
    const { view_scale } = Lite.myGame;
    const at: Point = node.toWorld();
    const [x, y] = [at.x + dx * view_scale, at.y + dy * view_scale];
    const [w, h] = [node.width * HALF * view_scale, node.height * HALF * view_scale];
    const isOver = (step: number, at: number, half: number, far: number) =>
      step > 0 ? at + half >= far : step < 0 && at - half <= 0;
    return isOver(dx, x, w, world.view.width) || isOver(dy, y, h, world.view.height);
  }

  /** Draws attention to the car: three rings spread from it, one after the other. */
  showWaves() {
    for (let i = 0; i < WAVES.count; i++) {
      const wave = new Sprite('wave', this.ringNode.picture, { opacity: 0 });
      this.node.add(wave);
      run(
        wave,
        wait(i * WAVES.every),
        set({ opacity: 255 }),
        together(to(WAVES.seconds, { scale: 1.9 }, sineOut), to(WAVES.seconds, { opacity: 0 }, sineIn)),
        call(() => wave.destroy()),
      );
    }
  }

  /** The body tilts back when the car starts, and forward when it stops. In a curve, the driver leans outwards. */
  rock(dt: number) {
    const { way, bodyNode, driverNode, isBraking, isCollision } = this;
    const speed = isBraking || isCollision ? 0 : this.currentSpeed * way;
    this.felt += (speed - this.felt) * Math.min(1, dt * 5);
    this.leaning *= Math.max(0, 1 - dt * 7);
    const pitch = clamp((speed - this.felt) * 3.5, -6, 6);
    const lean = clamp(this.leaning * 1.4, -7, 7);
    this.running += dt;
    const hum = way && !this._isPark ? Math.sin(this.running * 50) * 0.006 : 0;
    bodyNode.set({ y: -pitch, x: lean * 0.3, scaleX: 1 + hum, scaleY: 1 - hum });
    driverNode.set({ x: lean, angle: -lean * 3 });
    // In reverse, the car turns to the left when the tyres point to the right, and vice versa.
    const turned = clamp(this.leaning * way * TYRES.each, -TYRES.far, TYRES.far);
    for (const tyre of this.tyreNodes) tyre.angle += (turned - tyre.angle) * Math.min(1, dt * 12);
    this.brakeNode.active = isBraking || this.isSlowing;
    this.smokeNode.active = this.isTurned && way !== 0 && Math.abs(this.turnedAngle) > 1;
  }
}
