// Particle effects, described as data.

import { Component } from './component';
import { clamp, type Point, radians } from './math';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { world } from './world';

type Range = number | [low: number, high: number];

export interface Effect {
  /** Each particle shows one of these pictures, chosen at random. */
  pictures: Picture[];
  /** Number of new particles per second. */
  rate?: number;
  /** For how many seconds new particles appear. By default, as long as the node is shown. */
  seconds?: number;
  /** Number of particles at the start. */
  burst?: number;
  /** Lifetime of a particle in seconds. */
  life: Range;
  /** Size of the box around the node in which particles start. */
  area?: [width: number, height: number];
  /** Degrees, counter-clockwise from the right. */
  direction?: Range;
  speed?: Range;
  gravity?: number;
  /** Air resistance. With 0.5, a particle keeps 60 % of its speed after a second. With 1, it keeps 36 %. */
  drag?: number;
  /** Scale at birth, and the factor by which it has changed at the end. */
  size?: [birth: Range, end: number];
  /** Opacity from 0 to 1: at birth, in the middle and at the end. */
  fade?: [number, number, number];
  /** Angle at birth, in degrees. */
  turn?: Range;
  /** Degrees per second. */
  spin?: Range;
  tints?: number[];
  glow?: boolean;
}

/** A node that plays an effect, from the start each time the node becomes active. */
export class Particles extends Node {
  /** @internal */
  emitter: Emitter;

  constructor(
    name: string,
    public effect: Effect,
    props: NodeProps = {},
  ) {
    super(name, props);
    this.emitter = new Emitter(effect);
    this.addComponent(Emission);
  }
}

/**
 * Endless effects up to this speed run at the low frame rate of calm animations. The difference is not visible. Effects
 * with gravity are an exception: they always run at the full frame rate.
 */
const SLOW_UNITS_A_SECOND = 150;

const isSlow = ({ seconds, gravity, speed = 0 }: Effect) =>
  seconds === undefined && !gravity && (typeof speed === 'number' ? speed : speed[1]) <= SLOW_UNITS_A_SECOND;

class Emission extends Component {
  override onEnable() {
    this.begin();
  }

  override update(dt: number) {
    const { emitter, effect } = this.node as Particles;
    if (emitter.effect !== effect) this.begin();
    const seconds = isSlow(effect) ? world.calm : dt;
    if (seconds) (this.node as Particles).emitter.step(seconds);
  }

  private begin() {
    const node = this.node as Particles;
    node.emitter = new Emitter(node.effect);
  }
}

interface Particle extends Point {
  picture: Picture;
  angle: number;
  size: number;
  opacity: number;
  tint: number;
}

interface Living extends Particle {
  age: number;
  life: number;
  vx: number;
  vy: number;
  spin: number;
  birthSize: number;
}

const draw = (range: Range | undefined, fallback: number) =>
  range === undefined ? fallback : typeof range === 'number' ? range : range[0] + Math.random() * (range[1] - range[0]);

/** One run of an effect. It uses its own random numbers, so effects never change the course of the game. */
export class Emitter {
  readonly particles: Living[] = [];
  /** Seconds since the start. As long as this value is the same, the particles need not be drawn again. */
  age = 0;
  private owed: number;

  constructor(readonly effect: Effect) {
    this.owed = effect.burst ?? 0;
  }

  step(dt: number) {
    const { effect } = this;
    if (this.age < (effect.seconds ?? Number.POSITIVE_INFINITY)) this.owed += (effect.rate ?? 0) * dt;
    this.age += dt;
    for (; this.owed >= 1; this.owed--) this.particles.push(this.birth());
    for (let i = this.particles.length - 1; i >= 0; i--) {
      const one = this.particles[i]!;
      one.age += dt;
      if (one.age >= one.life) {
        this.particles[i] = this.particles.at(-1)!;
        this.particles.pop();
      } else this.move(one, dt);
    }
  }

  private birth(): Living {
    const { effect } = this;
    const [width, height] = effect.area ?? [0, 0];
    const direction = radians(draw(effect.direction, 90));
    const speed = draw(effect.speed, 0);
    const size = draw(effect.size?.[0], 1);
    const pick = <T>(list: T[]) => list[Math.floor(Math.random() * list.length)]!;
    return {
      picture: pick(effect.pictures),
      x: (Math.random() - 0.5) * width,
      y: (Math.random() - 0.5) * height,
      vx: Math.cos(direction) * speed,
      vy: Math.sin(direction) * speed,
      angle: draw(effect.turn, 0),
      spin: draw(effect.spin, 0),
      size,
      birthSize: size,
      opacity: effect.fade?.[0] ?? 1,
      tint: effect.tints ? pick(effect.tints) : 0xffffff,
      age: 0,
      life: draw(effect.life, 1),
    };
  }

  private move(one: Living, dt: number) {
    const { gravity = 0, drag = 0, size, fade } = this.effect;
    const share = one.age / one.life;
    const kept = clamp(1 - drag * dt, 0, 1);
    one.vx *= kept;
    one.vy = one.vy * kept - gravity * dt;
    one.x += one.vx * dt;
    one.y += one.vy * dt;
    one.angle += one.spin * dt;
    if (size) one.size = one.birthSize * (1 + (size[1] - 1) * share);
    if (fade) {
      const [birth, middle, end] = fade;
      one.opacity = share < 0.5 ? birth + (middle - birth) * share * 2 : middle + (end - middle) * (share * 2 - 1);
    }
  }
}
