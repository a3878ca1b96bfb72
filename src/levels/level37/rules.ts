// The player cleans a computer that is full of cat hair: takes it apart, cleans each part on a washing line, and puts
// everything back in. Then the computer boots, and the cat lies down on it again.

import {
  backOut,
  by,
  call,
  type Figure,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  run,
  type Sprite,
  set,
  show,
  sineInOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import { HALF_TURN, Screwdriver } from '../../gameform/script/bench/Screwdriver';
import type { Step } from '../../gameform/script/bench/steps';
import { plugItemNode } from '../../gameform/script/item/plugItemNode';
import { answersFinger } from '../../gameform/script/level/answering';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { Hammer } from './hammer';
import { pic } from './pictures';
import { CABLE, CASE, LINE } from './places';

/** The two tools that clean each part, in this order. "风扇2" is the second fan. */
export const CARE: Record<string, [first: string, second: string]> = {
  水冷: ['毛巾_5', '刷子_6'],
  风扇: ['毛巾_5', '刷子_6'],
  风扇2: ['毛巾_5', '刷子_6'],
  装饰: ['毛巾_5', '刷子_6'],
  内存: ['毛巾_5', '刷子_6'],
  电源: ['刷子_6', '刷子_7'],
  主板: ['刷子_6', '刷子_7'],
  CPU: ['刷子_7', '空气_8'],
  显卡: ['刷子_7', '空气_8'],
  散热器: ['刷子_7', '空气_8'],
};
export const KINDS = Object.keys(CARE);

const cleaned = (kind: string): Step[] => {
  const [first, second] = CARE[kind]!;
  return [
    { part: `${kind}页`, tray: [first, second], tool: first, wipes: ['脏'], left: 8 },
    { tool: second, wipes: ['灰'], left: 8 },
  ];
};

/** The number of parts, including the lid but not the screws. When the machine is rebuilt, the screws count as well. */
const LOOSE = KINDS.length + 1;
const SCREWS = 10;

/** The phases of booting, from the moment the plug is in until the icons appear. */
const [HUM_SECONDS, SHRINK_SECONDS, DROP_SECONDS, WAIT_SECONDS] = [3, 1, 1.5, 2];

/** Where the computer moves to make room for its screen. */
const ASIDE = { x: 440, y: -182, scale: 0.52 };

const SWAY = inTurn(to(0.3, { angle: -4 }, sineInOut), to(0.4, { angle: 3 }, sineInOut), to(0.4, { angle: 0 }));
const SHIVER = inTurn(by(0.04, { x: 2 }), by(0.04, { x: -2 }));
const PULSE = inTurn(to(0.35, { opacity: 255 }, sineInOut), to(0.35, { opacity: 90 }, sineInOut));

export class levelMap37 extends levelTakeApartMap {
  /** The plug, the socket and the cables. */
  plugNode!: Node;
  /** The washing line on which the parts hang. */
  line!: Node;
  screen!: Node;
  cat!: Figure;
  /** The parts in the order in which they came out. */
  private taken: string[] = [];

  override readonly steps: Step[] = [
    {
      part: '机箱',
      tray: ['刷子_3', '清洁剂_6', '毛巾_4', '螺丝刀_1', '锤子_2'],
      tool: '刷子_3',
      wipes: ['灰尘'],
      left: 5,
    },
    { tool: '清洁剂_6', paints: ['药水'] },
    { tool: '毛巾_4', wipes: ['污垢'], left: 5, along: ['药水'] },
    { tool: '螺丝刀_1', removes: '螺丝', on: '主机盖' },
    { name: APART, things: LOOSE, tray: [], after: () => this.hangUp() },
    ...KINDS.flatMap(cleaned),
    { name: REBUILT, part: '机箱', things: LOOSE + SCREWS, tray: [], before: () => this.scatter() },
    { name: '插电', things: 1, before: () => this.showPlug(), after: () => this.boot() },
  ];

  override readonly parts: Record<string, PartRow> = {
    螺丝: { covers: ['主机盖'] },
    主机盖: {
      covers: ['主板', 'CPU', '散热器', '内存', '显卡', '水冷', '电源', '装饰', '风扇'],
      aside: { x: 322, y: -60, scale: 0.38 },
    },
    主板: { aside: { x: 540, y: -48, scale: 0.62 } },
    CPU: { covers: ['主板'], aside: { x: -470, y: -104, scale: 0.8 } },
    散热器: { covers: ['CPU'], aside: { x: -554, y: -83, scale: 0.8 } },
    内存: { covers: ['主板'], aside: { x: -436, y: -232, scale: 0.7 } },
    显卡: { covers: ['主板'], aside: { x: 300, y: -250, scale: 0.7 } },
    水冷: { aside: { x: -632, y: -57, scale: 0.6 } },
    电源: { aside: { x: 474, y: -248, scale: 0.75 } },
    装饰: { aside: { x: 604, y: -244, scale: 0.8 } },
    风扇: { aside: { x: -614, y: -241, scale: 0.72 } },
  };

  /** y of the desk on which the removed parts lie. */
  override readonly ground = -134;

  override readonly tools: Record<string, ToolRow> = {
    刷子_3: { angle: 40, sound: '小刷子', effect: 'saohui' },
    清洁剂_6: { sound: '清洁剂', always: true, effect: 'ef_penwu' },
    毛巾_4: { sound: '抹布' },
    螺丝刀_1: { type: Screwdriver, angle: 30, sound: '螺丝刀', strikes: true },
    锤子_2: { type: Hammer, hurts: ['主机盖'] },
    毛巾_5: { sound: '抹布' },
    刷子_6: { angle: 30, sound: '小刷子' },
    刷子_7: { angle: 30, sound: '大刷子', effect: 'saohui' },
    空气_8: { angle: 30, sound: '喷雾', always: true, effect: 'penwu_bai', effectAngle: -90 },
  };

  /** The dirt does not show which tool removes it, so tools that are not due are dimmed. */
  override readonly shades = true;
  override readonly endsStrokes = true;
  override readonly brush = 100;
  override readonly brushes = { 灰尘: 150, 药水: 150, 污垢: 150 };
  override readonly routine = 1.3;
  override readonly rest = HUM_SECONDS + SHRINK_SECONDS + DROP_SECONDS + WAIT_SECONDS + 0.6;
  override readonly ending = {
    ...CURTAIN_ENDING,
    hops: false,
    slides: () => [this.roleNode, this.plugNode, this.showItemNode],
  };

  protected override setUpItems() {
    super.setUpItems();
    // The player cannot pull out the plug while the computer boots.
    this.adopt(this.plugNode.child('插头')!, plugItemNode).isPutOverCanMove = false;
    this.plugNode.active = this.line.active = false;
    // The player cannot remove the ball of hair. When touched, it squeaks, and a part that can come out hops.
    const hairball = this.machine.child('脏')!;
    answersFinger(hairball, '叽');
    hairball.on(TOUCH_START, () => this.showDue('hop'));
    this.wake();
  }

  // ---- the face on the lid

  private get face() {
    return this.machine.child('主机盖')!.child('眼') as Sprite;
  }

  private wake() {
    const { face } = this;
    const wear = (picture: '睁眼' | '闭眼') => call(() => face.wear(pic(picture)));
    stop(face);
    run(face, forever(inTurn(wear('睁眼'), wait(2.8), wear('闭眼'), wait(0.13))));
  }

  protected override flinch() {
    const { face } = this;
    stop(face);
    face.wear(pic('疼'));
    run(
      face,
      by(0.06, { x: 8 }),
      by(0.1, { x: -16 }),
      by(0.06, { x: 8 }),
      wait(0.8),
      call(() => this.wake()),
    );
  }

  // ---- taking apart and rebuilding

  /** Puts the second fan beside the first. */
  override aside(part: Node) {
    const spot = super.aside(part);
    const isTwin = (other: Node) => other !== part && other.name === part.name;
    const isSecond = this.pieces.some((other) => isTwin(other) && other.getComponent(levelTakeApartPut)!.isOut);
    return isSecond ? { ...spot, x: spot.x + 98 } : spot;
  }

  protected override counted(thing: Node | null, isAdd: boolean) {
    if (thing && isAdd) this.notice(thing);
  }

  private notice(part: Node) {
    const { name } = part;
    // The tubes are there only while the water cooling is in the case.
    if (name === '水冷') this.machine.child('管')!.active = this.isRebuilt;
    if (this.isRebuilt && name === '螺丝') run(part, wait(0.3), HALF_TURN);
    if (this.isApart && CARE[name]) this.taken.push(this.taken.includes(name) ? `${name}2` : name);
  }

  /** Sorts the steps: the part that came out first is cleaned first. */
  private hangUp() {
    const first = this.steps.findIndex(({ name }) => name === APART) + 1;
    this.steps.splice(first, 2 * KINDS.length, ...this.taken.flatMap(cleaned));
  }

  /**
   * Moves the parts along the line: the clean one makes room, the next one comes to the middle, and one more comes into
   * view.
   */
  protected override change(before: Node, next: Node) {
    const isFirst = before === this.machine;
    const isLast = next === this.machine;
    this.line.active = !isLast;
    if (isFirst || isLast) super.change(before, next);
    else {
      for (const page of this.roleNode.children)
        if (page.active && page.x === LINE.done.x) run(page, by(0.5, { x: -400 }, sineInOut), hide);
      stop(before);
      run(before, together(to(0.8, LINE.done, sineInOut), SWAY));
      stop(next);
      run(next.set({ active: true }), together(to(0.8, LINE.here, backOut), SWAY));
    }
    if (isLast) for (const page of this.roleNode.children) page.active &&= page === next || page === before;
    const at = this.taken.findIndex((kind) => `${kind}页` === next.name);
    const waiting = at >= 0 && this.roleNode.child(`${this.taken[at + 1]}页`);
    if (!waiting) return;
    const { x, scale } = LINE.next;
    run(waiting.set({ active: true, scale, x: x + 500 }), to(0.8, { x }, sineInOut), SWAY);
  }

  /** Spreads the screws below the machine, where nothing else lies. */
  private scatter() {
    const { width } = world.view;
    const reach = width / this.view.scaleX / 2 - 150;
    this.named('螺丝').forEach((screw, i) => {
      const share = (i + 0.2 + Common.randomNumBoth(0, 60) / 100) / SCREWS;
      screw.getComponent(levelTakeApartPut)!.data.lies = {
        x: (2 * share - 1) * reach - CASE.x,
        y: -300 + Common.randomNumBoth(-14, 14) - CASE.y,
      };
    });
  }

  // ---- booting

  private showPlug() {
    run(this.plugNode.set({ active: true }), set({ opacity: 0 }), to(0.25, { opacity: 255 }));
  }

  private boot() {
    const { machine, cat, plugNode, screen } = this;
    const lights = machine.child('灯带')!;
    Lite.audio.playAudio('机箱启动');
    run(lights.set({ active: true, opacity: 0 }), forever(PULSE));
    cat.play('idle', 0);
    run(machine, forever(SHIVER));
    this.scheduleOnce(() => {
      stop(machine);
      run(machine, to(SHRINK_SECONDS, ASIDE, sineInOut));
      // The cable stretches as the computer moves away.
      plugNode.child('线1')!.active = false;
      const exit = { x: CABLE.start.x - CASE.x, y: CABLE.start.y - CASE.y };
      const end = { x: ASIDE.x + exit.x * ASIDE.scale, y: ASIDE.y + exit.y * ASIDE.scale };
      run(plugNode.child('线3')!.set({ active: true }), to(SHRINK_SECONDS, end, sineInOut));
    }, HUM_SECONDS);
    run(
      screen,
      wait(HUM_SECONDS + SHRINK_SECONDS),
      set({ y: world.view.height }),
      show,
      to(DROP_SECONDS, { y: -52 }, backOut),
      call(() => this.showDesktop()),
    );
  }

  private showDesktop() {
    const { screen, cat } = this;
    const [ring, desktop] = [screen.child('转圈')!, screen.child('桌面')!];
    Lite.audio.playAudio('开机音效');
    run(ring.set({ active: true }), forever(by(2, { angle: -360 })));
    this.scheduleOnce(() => {
      ring.active = false;
      desktop.active = true;
      desktop.children.forEach((icon, i) => void run(icon.set({ scale: 0 }), wait(0.12 * i), pop()));
      // The computer is warm again, so the cat sleeps on it.
      cat.play('sleep', 0);
    }, WAIT_SECONDS);
  }
}
