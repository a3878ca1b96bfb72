// The date on the magpies' bridge. It plays by itself, and the level ends with it.

import {
  backOut,
  by,
  Component,
  call,
  type Effect,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  Particles,
  pop,
  repeat,
  run,
  Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  to,
  together,
  wait,
} from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { pic } from './pictures';

// ---- the moments of the date, in seconds after its beginning

/** The lovers walk towards each other on the bridge. `step` is the duration of one step. */
const WALK = { at: 1, steps: 6, step: 0.4 };
/** The lovers meet, and the fireworks begin. */
const MET = WALK.at + WALK.steps * WALK.step;
/** The magpie pays the crocodile a compliment. */
const TALK = MET + 3;
/** The magpie kisses the crocodile. */
const KISS = MET + 5;
/** Duration of the lovers' date. */
export const FESTIVAL_SECONDS = MET + 6;

// ---- effects

const sparks = (tints: number[]): Effect => ({
  pictures: [effects('dot'), effects('star'), effects('sparkle')],
  burst: 54,
  life: [0.9, 1.5],
  direction: [0, 360],
  speed: [120, 420],
  drag: 2.2,
  gravity: -120,
  size: [[0.5, 1], 0.2],
  fade: [1, 1, 0],
  tints,
});

const HEARTS: Effect = {
  pictures: [pic('心眼')],
  burst: 16,
  life: [0.9, 1.5],
  area: [120, 40],
  direction: [50, 130],
  speed: [120, 300],
  size: [[0.2, 0.4], 0.7],
  fade: [1, 1, 0],
  turn: [-20, 20],
};

const FIREWORKS: [x: number, y: number, after: number, tints: number[]][] = [
  [-390, 170, 0, [0xff7f93, 0xffd0dc, 0xfff6d8]],
  [370, 110, 0.35, [0x6fc8f0, 0xd0f0ff, 0xfff6d8]],
  [-150, 240, 0.8, [0xffd04a, 0xfff3a8, 0xfff6d8]],
  [210, 230, 1.2, [0xc9aef2, 0xf1e8ff, 0xfff6d8]],
  [-420, 30, 1.7, [0x7eddb8, 0xe0fff0, 0xfff6d8]],
  [440, 250, 2.1, [0xff8474, 0xffd04a, 0xfff6d8]],
];

/** A star that twinkles. Its picture and the direction in which it turns are random. */
class Star extends Component {
  override onLoad() {
    const isLarge = Common.randomNumBoth(1, 3) === 2;
    const angle = Common.randomNumBoth(0, 1) ? 60 : -60;
    const size = isLarge ? 0.75 : 1;
    (this.node as Sprite).wear(effects(isLarge ? 'star' : 'sparkle'));
    const grow = (scale: number) => together(by(1, { angle }), to(1, { scale }, sineInOut));
    run(this.node, forever(inTurn(grow(size), grow(0.5))));
  }
}

const STARS = [
  [-560, 210],
  [-300, 300],
  [-70, 170],
  [110, 310],
  [330, 20],
  [560, 190],
  [-500, -20],
  [600, 0],
] as const;

/** Creates the scene on the bridge. It is hidden until `beginFestival`. */
export function festival(...guests: Node[]) {
  // The lovers start at the ends of the bridge, which are lower than its middle.
  const feet = -248;
  return new Sprite('七夕', pic('鹊桥'), { mode: 'mirrored', active: false, zIndex: 1 })
    .with(Festival)
    .add(
      ...STARS.map(([x, y]) => new Sprite('星', effects('sparkle'), { x, y, scale: 0.5 }).with(Star)),
      ...FIREWORKS.map(([x, y, , tints]) => new Particles('烟花', sparks(tints), { x, y, active: false })),
      ...guests,
      new Sprite('他', pic('约会'), { x: -560, y: feet, anchorY: 0 }),
      new Sprite('她', pic('喜欢'), { x: 560, y: feet, anchorY: 0, scaleX: -1 }),
      new Particles('爱心', HEARTS, { x: 30, y: 40, active: false }),
      new Sprite('七夕快乐', pic('七夕快乐'), { y: 196, scale: 0.9, opacity: 0 }),
      new Sprite('对话', pic('对话'), { x: 210, y: 130, active: false }),
    );
}

class Festival extends Component {
  private part(name: string) {
    return this.node.child(name)!;
  }

  begin() {
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, false);
    Lite.audio.playAudioMusic('鹊桥相会');
    run(this.node, fadeIn(0.4));
    this.walk(this.part('他'), -76);
    this.walk(this.part('她'), 86);
    this.scheduleOnce(() => this.celebrate(), MET);
    this.scheduleOnce(() => this.talk(), TALK);
    this.scheduleOnce(() => this.kiss(), KISS);
  }

  /** Lets one of the lovers walk up the bridge with springy steps. */
  private walk(who: Node, goal: number) {
    const x = (goal - who.x) / WALK.steps;
    const half = WALK.step / 2;
    const up = 30 / WALK.steps;
    const step = (lean: number) =>
      inTurn(
        together(by(half, { x: x / 2, y: 22 + up }, sineOut), to(half, { angle: lean })),
        together(by(half, { x: x / 2, y: -22 }, sineIn), to(half, { angle: 0 })),
      );
    run(who, wait(WALK.at), repeat(WALK.steps / 2, inTurn(step(5), step(-5))));
  }

  private celebrate() {
    this.node.children
      .filter(({ name }) => name === '烟花')
      .forEach((firework, i) => {
        this.scheduleOnce(() => void (firework.active = true), FIREWORKS[i]![2]);
      });
    Lite.audio.playAudio('烟花');
    run(this.part('七夕快乐'), to(0.5, { opacity: 255 }));
  }

  private talk() {
    run(this.part('七夕快乐'), to(0.5, { opacity: 0 }), hide);
    run(
      this.part('对话').set({ active: true }),
      pop(),
      forever(inTurn(to(0.8, { scale: 0.9 }, sineInOut), to(0.8, { scale: 0.8 }, sineInOut))),
    );
  }

  private kiss() {
    const bubble = this.part('对话');
    stop(bubble);
    bubble.active = false;
    run(
      this.part('她'),
      to(0.25, { x: 92, y: -120, angle: 14 }, backOut),
      call(() => void (this.part('爱心').active = true)),
    );
    run(this.part('他'), to(0.25, { angle: -6 }, backOut));
    Lite.audio.playAudio('亲吻');
  }
}

export const beginFestival = (node: Node) => node.getComponent(Festival)!.begin();
