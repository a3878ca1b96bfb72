// How level 51 is played: the player's car is driven into its bay, then the others are moved by hand.

import { angleBetween, distance, type Point, polar, random, world } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { beside, reaction, think } from '../../play/newcomer';
import { wayTo } from '../../play/steps';
import { BAYS, STRAYS } from './places';

const FRAME = 1 / 30;
/** The player turns the wheel by this many degrees for each degree by which the car is off its course. */
const GEARING = 20;
/** The most degrees by which the thumb turns the wheel in one frame. */
const QUICK = 12;
/** After turning the wheel by this much, the thumb lets go and takes hold of it again. */
const GRIP_DEGREES = 500;

let fingers = 5100;

/** Puts down a finger, which stays on the screen. */
function press(at: Point) {
  const id = ++fingers;
  world.fingers.start(id, at);
  return { to: (point: Point) => world.fingers.move(id, point), up: () => world.fingers.end(id) };
}

/** A thumb that turns the steering wheel. */
class Thumb {
  private finger?: ReturnType<typeof press>;
  private at = 90;
  private turned = 0;

  constructor(private readonly hand: Hand) {}

  private get place() {
    const middle = this.hand.find('steeringWheel').toWorld();
    const { x, y } = polar(84, this.at);
    return { x: middle.x + x, y: middle.y + y };
  }

  turn(degrees: number) {
    if (Math.abs(this.turned) > GRIP_DEGREES) this.letGo();
    this.finger ??= press(this.place);
    const step = Math.max(-QUICK, Math.min(QUICK, degrees));
    this.at += step;
    this.turned += step;
    this.finger.to(this.place);
  }

  letGo() {
    this.finger?.up();
    this.finger = undefined;
    this.turned = 0;
    this.hand.wait(FRAME);
  }
}

/**
 * Steers the car along these points until `isThere` returns true. `eye` changes how far off course the car seems to be.
 */
export function drive(hand: Hand, way: Point[], isThere: () => boolean, eye = (off: number) => off) {
  const thumb = new Thumb(hand);
  const car = hand.find('showItemNode/mycar');
  let next = 0;
  for (let seconds = 0; seconds < 60 && !isThere(); seconds += FRAME) {
    const goal = way[next]!;
    if (next < way.length - 1 && distance(car, goal) < 90) next++;
    const wish = angleBetween(car, way[next]!) - 90 - car.angle;
    const off = eye(((((wish + 180) % 360) + 360) % 360) - 180);
    if (Math.abs(off) > 0.6) thumb.turn(off * GEARING);
    hand.wait(FRAME);
  }
  thumb.letGo();
}

export const shift = (hand: Hand, gear: string) => {
  const slider = hand.find('gearSlider');
  hand.tap(slider.child(gear)!.toWorld());
};

/** Drives between the other cars into the bay. */
export async function park(hand: Hand) {
  shift(hand, 'd');
  await hand.mark('1 mycar (d)');
  const gas = press(hand.find('gas').toWorld());
  hand.wait(0.7);
  await hand.mark('2 mycar (gas)');
  const [x, y] = BAYS.mycar;
  const car = hand.find('showItemNode/mycar');
  const way = [
    { x: 330, y: y - 6 },
    { x: 470, y },
    { x: 900, y },
  ];
  drive(hand, way, () => car.x > -100);
  await hand.mark('3 mycar (↻steeringWheel) "按住方向盘转"');
  drive(hand, way, () => car.x > 120);
  gas.up();
  drive(hand, way.slice(1), () => car.x > x - 30);
  const brake = press(hand.find('brakePedal').toWorld());
  hand.wait(0.5);
  brake.up();
  shift(hand, 'p');
  await hand.mark('4 mycar (p) "车停正再按"');
  hand.wait(0.6);
}

// ---- a new player

/** Returns an `eye` for `drive` that notices a wrong direction a third of a second late, and misjudges the angle. */
function slowEye() {
  const seen: number[] = [];
  return (off: number) => {
    seen.push(off);
    return (seen.at(-10) ?? 0) * (0.6 + random() * 0.8);
  };
}

/**
 * Drives roughly along the correct path, and releases the gas again and again. If the car stands askew, backs out and
 * tries again.
 */
function learnToPark(hand: Hand) {
  const [x, y] = BAYS.mycar;
  const car = hand.find('showItemNode/mycar');
  const isParked = () => !hand.findAll('controlLayer').length;
  const goesOn = () => hand.isPlaying && !isParked();
  think(hand, 3);
  const way = [
    { x: 60, y: y - 26 },
    { x: 330, y: y - 6 },
  ].map((point) => beside(point, 14));
  for (let tries = 0; tries < 8 && goesOn(); tries++) {
    shift(hand, 'd');
    for (let taps = 0; taps < 60 && car.x < x - 30 && goesOn(); taps++) {
      const gas = press(hand.find('gas').toWorld());
      hand.wait(0.25);
      gas.up();
      const goal = [...way.filter((point) => point.x > car.x + 40), { x: 470, y }, { x: 900, y }];
      let until = 0.8;
      drive(hand, goal, () => (until -= FRAME) < 0 || car.x > x - 30 || !goesOn(), slowEye());
    }
    if (!goesOn()) return;
    hand.wait(reaction() / 2);
    const brake = press(hand.find('brakePedal').toWorld());
    hand.wait(0.8);
    brake.up();
    shift(hand, 'p');
    hand.wait(0.8);
    if (!goesOn()) return;
    shift(hand, 'r');
    const gas = press(hand.find('gas').toWorld());
    hand.wait(1 + random());
    gas.up();
    hand.wait(1);
  }
}

const others = Object.keys(STRAYS).filter((name) => name !== 'mycar');

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    await hand.mark('card');
    hand.inVain('mycar', ...others);
    await park(hand);
    for (const [i, car] of others.entries()) {
      if (i === 4) await hand.mark(`5 ${car}${wayTo(hand.find(`hideItemNode/${car}`))} "别的车用手拖"`);
      hand.put(car);
    }
    hand.wait(1.5);
    await hand.mark('6 xiaogaga (tap) "车全停好，再打给她"');
    hand.tap('xiaogaga');
    hand.wait(4);
    await hand.mark('call');
    hand.wait(3);
    await hand.mark('cross');
    hand.wait(2);
  },

  newcomer(hand) {
    learnToPark(hand);
    if (!hand.isPlaying || hand.findAll('controlLayer').length) return;
    for (const car of others) {
      hand.put(car);
      think(hand, 1);
    }
    hand.wait(1.5);
    hand.tap('xiaogaga');
    hand.wait(9);
  },

  /** Crashes into another car. */
  async lose(hand) {
    shift(hand, 'd');
    const gas = press(hand.find('gas').toWorld());
    const [x, y] = STRAYS.car5;
    drive(hand, [{ x, y }], () => hand.findAll('bang').length > 0);
    await hand.mark('crash');
    gas.up();
    hand.wait(2);
  },
} satisfies Plays;
