// The countdown, the ascent through the clouds, and the show among the stars. The times are fixed and do not depend on
// sounds, so all this also works in silence.

import {
  type Action,
  backOut,
  by,
  call,
  cubicIn,
  type Ease,
  type Effect,
  type Figure,
  fadeIn,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  Particles,
  pop,
  repeat,
  run,
  Sprite,
  set,
  shake,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { CLIMB, PORTHOLE } from './places';
import type { levelMap46 } from './rules';
import { RocketPart } from './things';

// ---- the moments of the flight, in seconds after lift-off

/** The lower stage drops. */
const DROP = 3;
/** The camera zooms in on the rocket. */
const NEAR = 3.9;
/** The rocket leaves the screen. */
const FAR = 6;
/** The rocket falls back into sight. */
const FALL = 7.6;
/** The rocket turns into fireworks. */
const BOOM = 8.6;
/** Fireworks in the shape of a fish, a heart and a paw appear. */
const GIFTS = 10.6;
/** The level ends. */
const END = 12.6;

// ---- effects

const faster: Ease = (t) => t * t;

const WATER = [0xa9e3ff, 0xd9f3ff, 0xffffff, 0xffffff];

/** A jet of soda under pressure. */
const jet = (width: number, rate: number): Effect => ({
  pictures: [shared('puff'), shared('drop'), shared('dot'), shared('puff')],
  rate,
  life: [0.35, 0.75],
  area: [width, 8],
  direction: [256, 284],
  speed: [420, 900],
  size: [[0.35, 0.9], 2.2],
  fade: [0.95, 0.8, 0],
  tints: WATER,
});

/** Foam that comes out of the bottles during the countdown. */
const FOAM: Effect = {
  pictures: [shared('bubble'), shared('puff'), shared('foam/4')],
  rate: 34,
  life: [0.6, 1.2],
  area: [250, 12],
  direction: [160, 380],
  speed: [40, 150],
  gravity: 60,
  size: [[0.2, 0.5], 1.4],
  fade: [0.9, 0.8, 0],
};

/** Splashes at lift-off, which reach everyone on the hill. */
const SPLASH: Effect = {
  pictures: [shared('puff'), shared('puff'), shared('drop')],
  burst: 60,
  rate: 60,
  seconds: 0.8,
  life: [0.7, 1.4],
  area: [240, 10],
  direction: [-10, 190],
  speed: [160, 620],
  drag: 1.6,
  gravity: 160,
  size: [[0.6, 1.3], 2.6],
  fade: [0.95, 0.7, 0],
  tints: WATER,
};

const WIND: Effect = {
  pictures: [shared('streak')],
  rate: 26,
  life: [0.5, 0.8],
  area: [1500, 60],
  direction: 270,
  speed: [1500, 2300],
  size: [[0.8, 1.8], 1],
  fade: [0, 0.5, 0],
  turn: 90,
};

const sparks = (tints: number[], burst = 60): Effect => ({
  pictures: [shared('dot'), shared('star'), shared('sparkle')],
  burst,
  life: [0.8, 1.6],
  direction: [0, 360],
  speed: [140, 560],
  drag: 2,
  gravity: -140,
  size: [[0.5, 1.1], 0.2],
  fade: [1, 1, 0],
  tints,
});

const FIREWORKS: [x: number, y: number, after: number, tints: number[]][] = [
  [0, -150, 0, [0xffd04a, 0xfff3a8, 0xff8474]],
  [-380, 60, 0.7, [0xff7f93, 0xffd0dc, 0xfff6d8]],
  [390, 20, 1.1, [0x6fc8f0, 0xd0f0ff, 0xfff6d8]],
  [-230, 250, 1.8, [0x7eddb8, 0xe0fff0, 0xfff6d8]],
  [250, 260, 2.4, [0xc9aef2, 0xf1e8ff, 0xfff6d8]],
  [-520, 200, 3.1, [0xffd04a, 0xfff3a8, 0xfff6d8]],
  [520, 130, 3.6, [0xff8474, 0xffd04a, 0xfff6d8]],
];

const SHIVERS = shake(0.04, { x: 3 });
const SWAYS = inTurn(to(0.5, { angle: 1.6 }, sineInOut), to(0.5, { angle: -1.6 }, sineInOut));

export class Flight {
  private readonly low: Node;
  private readonly high: Node;

  constructor(private readonly map: levelMap46) {
    this.low = map.rocket.child('火箭2')!;
    this.high = map.rocket.child('火箭1')!;
  }

  private at(seconds: number, does: () => void) {
    this.map.scheduleOnce(does, seconds);
  }

  // ---- before the start

  prepare() {
    this.gather();
    const { crowd } = this.map;
    for (const [i, guest] of crowd.children.entries()) {
      if (guest.name !== '客人') continue;
      const { y } = guest;
      run(guest, set({ y: y - 330, active: true }), wait(i * 0.15), to(0.4, { y }, backOut));
    }
    this.board();
    const box = crowd.child('箱')!;
    run(box, set({ active: true }), pop());
    pointAt(box, TAPS);
    box.on(TOUCH_START, () => this.open(box));
  }

  /** Moves all placed parts into the two stages of `map.rocket`, so that they fly together. */
  private gather() {
    const { rocket, showItemNode } = this.map;
    rocket.active = true;
    for (const part of [...showItemNode.children]) {
      const slot = part.state.slot ?? part.getComponent(RocketPart)?.mUnlockNode?.state.slot;
      if (!slot) continue;
      stop(part);
      part.moveInto(slot.isLow ? this.low : this.high);
    }
  }

  /** Our cat jumps into the rocket. */
  private board() {
    const { crowd, rocket } = this.map;
    const cat = crowd.child('猫') as Figure;
    const { x, y } = rocket.toWorld(PORTHOLE);
    const goal = crowd.toLocal({ x, y });
    const porthole = this.high.child('舷窗')!;
    cat.play('cheer', 0);
    run(
      cat,
      wait(0.5),
      call(() => Lite.audio.playAudio('喵')),
      together(to(0.6, { x: goal.x }), to(0.6, { y: goal.y + 60, scale: 0.16 }, backOut)),
      to(0.12, { y: goal.y - 20, opacity: 0 }),
      hide,
      call(() => {
        run(porthole.set({ active: true }), set({ scale: 0.5 }), to(0.2, { scale: 1.2 }), to(0.1, { scale: 1 }));
        run(this.map.rocket, by(0.07, { y: -5 }), by(0.12, { y: 5 }, backOut));
      }),
    );
  }

  /** Shows the cat's mood in the porthole. */
  private feel(mood: string) {
    for (const look of this.high.child('舷窗')!.children) look.active = look.name === mood;
  }

  private open(box: Node) {
    if (!box.active) return;
    box.active = false;
    Lite.audio.playAudio('开箱');
    const open = this.map.crowd.child('开箱')!;
    const button = open.child('按钮')!;
    run(open.set({ active: true }), set({ scaleY: 0.85 }), to(0.2, { scaleY: 1 }, backOut));
    pointAt(button, TAPS);
    let isPressed = false;
    button.on(TOUCH_START, () => {
      if (isPressed) return;
      isPressed = true;
      run(button, to(0.08, { y: button.y - 12, scaleY: 0.8 }), to(0.2, { y: button.y, scaleY: 1 }, backOut));
      this.count();
    });
  }

  // ---- the countdown

  private count() {
    const { map, low } = this;
    Lite.audio.playAudio('导弹倒计时');
    low.add(new Particles('泡沫', FOAM, { y: -208, zIndex: -2 }));
    run(map.rocket, repeat(17, SHIVERS));
    for (const [i, name] of (['数3', '数2', '数1', '发射'] as const).entries()) this.at(i * 0.9, () => this.call(name));
    this.at(2.75, () => this.start());
  }

  private call(name: '数3' | '数2' | '数1' | '发射') {
    const sign = new Sprite(name, pic(name), { x: -330, y: 96, zIndex: 20 });
    this.map.view.add(sign);
    run(
      sign,
      set({ scale: 0.3 }),
      to(0.16, { scale: 1.25 }, sineOut),
      to(0.12, { scale: 1 }),
      wait(0.34),
      to(0.2, { scale: 1.6, opacity: 0 }),
      call(() => sign.destroy()),
    );
    for (const guest of this.map.crowd.children) if (guest.name === '客人') run(guest, leap(34, 0.34));
  }

  // ---- the ascent

  private start() {
    const { map, low } = this;
    const { rocket, bg, heaven, crowd } = map;
    Lite.audio.playAudio('火箭发射');
    low.child('泡沫')?.destroy();
    low.add(new Particles('喷', jet(220, 130), { y: -205, zIndex: -2 }));
    crowd.add(new Particles('水花', SPLASH, { y: -225 }));
    heaven.active = true;
    const wind = new Particles('风', WIND, { y: world.view.height / 2 + 80, active: false });
    map.view.add(wind);
    // The rocket sinks a little on the screen, as if the camera were faster.
    run(rocket, wait(0.3), by(1.2, { y: -44 }, sineInOut));
    run(rocket, forever(SWAYS));
    run(bg, by(FAR, { y: -CLIMB * bg.scaleY }, faster));
    // Things that are not part of the rocket stay behind on the hill.
    run(map.showItemNode, by(FAR, { y: -CLIMB }, faster));
    this.at(1.3, () => void (wind.active = true));
    this.at(DROP, () => this.drop());
    this.at(NEAR, () => this.comeNear());
    this.at(FAR, () => {
      wind.active = false;
      this.vanish();
    });
    this.at(FALL, () => this.fall());
    this.at(BOOM, () => this.burst());
    this.at(GIFTS, () => this.shine());
    this.at(END, () => map.onGameOver(true));
  }

  /** Drops the empty lower stage, which sails down on a parachute. The cap of the upper stage flies off. */
  private drop() {
    const { map, low, high } = this;
    low.child('喷')?.destroy();
    low.moveInto(map.view);
    low.zIndex = -1;
    Lite.audio.playAudio('开盖');
    const umbrella = new Sprite('伞', pic('伞'), { y: 50, scale: 0.2, zIndex: -3 });
    low.add(umbrella);
    run(umbrella, to(0.35, { scale: 1.5, y: 90 }, backOut));
    run(low, together(by(1.7, { y: -1100 }, sineIn), by(1.7, { x: -130, angle: 16 }, sineInOut)), hide);
    this.popCap();
    high.add(new Particles('喷', jet(26, 90), { y: -45, zIndex: -2 }));
    run(map.rocket, by(0.12, { y: 14 }, sineOut), by(0.5, { y: -50 }, sineInOut));
    this.feel('惊');
  }

  private popCap() {
    const cap = this.high.find('盖子');
    if (!cap) return;
    cap.moveInto(this.map.view);
    run(cap, together(by(0.9, { y: -900 }, sineIn), by(0.9, { x: 240, angle: -700 })), hide);
  }

  /** Zooms in on the rocket until the cat's face can be seen. */
  private comeNear() {
    const scale = 1.75;
    run(this.map.rocket, to(1, { scale, y: -214 }, sineInOut));
    this.at(0.7, () => this.feel('爱'));
  }

  private vanish() {
    run(
      this.map.rocket,
      by(0.5, { y: world.view.height * 1.5 }, cubicIn),
      call(() => this.high.child('喷')?.destroy()),
    );
    const { finale } = this.map;
    finale.active = true;
    run(finale, set({ y: -420 }), wait(0.35), to(1, { y: 0 }, backOut));
  }

  // ---- the fall

  private fall() {
    const { rocket, finale } = this.map;
    this.feel('怕');
    Lite.audio.playAudio('坠落');
    stop(rocket);
    rocket.moveInto(finale.child('云后')!);
    rocket.set({ x: 0, y: world.view.height / 2 + 320, scale: 1, angle: 180 });
    run(rocket, to(BOOM - FALL, { y: -200, angle: 188 }, sineIn));
  }

  private burst() {
    const { rocket, finale, view } = this.map;
    Lite.audio.playAudio('爆炸');
    rocket.active = false;
    for (const [x, y, after, tints] of FIREWORKS)
      this.at(after, () => finale.child('云后')!.add(new Particles('烟花', sparks(tints, after ? 44 : 120), { x, y })));
    const shake: Action = inTurn(by(0.04, { y: 9 }), by(0.08, { y: -18 }), by(0.04, { y: 9 }));
    run(view, repeat(3, shake));
    run(finale.find('猫光')!, fadeIn(2));
    this.comeDown();
  }

  /** Our cat comes down on a parachute. */
  private comeDown() {
    const flyer = this.map.finale.child('跳伞')!;
    const cat = flyer.child('猫') as Figure;
    const { x, y } = flyer;
    flyer.set({ active: true, x: x - 90, y: world.view.height / 2 + 260 });
    const sways = inTurn(to(0.6, { angle: 9 }, sineInOut), to(0.6, { angle: -9 }, sineInOut));
    run(flyer, wait(0.4), together(to(2.6, { y }, sineOut), to(2.6, { x }, sineInOut)), to(0.3, { angle: 0 }));
    run(cat, wait(0.4), repeat(2, sways), to(0.2, { angle: 0 }));
    this.at(3.1, () => {
      run(flyer.child('伞')!, to(0.5, { scaleY: 0.2, y: 40, opacity: 0 }, sineIn), hide);
      Lite.audio.playAudio('喵');
      cat.play('cheer', 0);
    });
  }

  private shine() {
    for (const name of ['鱼光', '心光', '爪光']) run(this.map.finale.find(name)!, fadeIn(2));
  }
}
