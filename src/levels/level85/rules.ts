// The player cares for the navel of Father Winter while he sleeps, and takes out everything that has been lost in it.

import {
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  type Picture,
  photograph,
  pop,
  repeat,
  run,
  Sprite,
  set,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  type Touch,
  throwAway,
  to,
  together,
  wait,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { PULLS } from '../../gameform/script/guide/pointing';
import { SLOW_TRAY_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { Lifter } from './lifting';
import { pic } from './pictures';
import { FAR, NEAR, SEAT, SIGHT } from './places';
import { Stud } from './stud';

export const PULLED = '拔钉';

/** The flash of a camera: the photo turns white, and slowly becomes visible again. */
const flash = inTurn(
  wait(0.5),
  call(() => Lite.audio.playAudio('拍照')),
  to(0.2, { opacity: 255 }),
  to(1, { opacity: 0 }),
);

export class levelMap85 extends levelStepMap {
  cat!: Figure;
  hat!: Node;
  present!: Node;
  fish!: Node;
  fire!: Node;
  guests!: Node[];
  photos!: Node;
  /** The last photo. It is empty until it is taken. */
  family!: Node;
  private photo?: Picture;

  override readonly steps: Step[] = oneByOne([
    {
      name: PULLED,
      things: 1,
      before: () => this.beckon(this.named('肚脐钉')[0]!, PULLS),
      after: () => this.comeCloser(),
    },
    { tool: '碘伏棉签', paints: ['碘伏'], fades: ['碘伏'], after: () => this.palesSoot() },
    { tool: '棉签', wipes: ['毛球'] },
    { tool: '勺子', removes: '污渍' },
    { tool: '镊子', removes: '大污渍' },
    { tool: '喷雾', paints: ['喷雾'], fades: ['喷雾'], shows: ['肚脐白', '滴影'], hides: ['肚脐', '唇'] },
    { tool: '精油', reveals: '精油滴', hides: ['滴影'] },
    { paints: ['精油'], touched: 60, sweeps: '精油滴', hides: ['精油滴'], fades: ['精油', '皱纹'] },
    {
      tool: '素颜霜',
      paints: ['素颜霜'],
      along: ['黑肚子'],
      fades: ['素颜霜'],
      shows: ['肚子2'],
      // During this step, the jar of cream stands on the cat's head, so the hat is hidden.
      before: () => void this.hat.set({ active: false }),
      after: () => void this.hat.set({ active: true }),
    },
    { tool: '首饰', places: '首饰' },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    碘伏棉签: { angle: 45, sound: '刮黑头' },
    棉签: { angle: 45, sound: '抠' },
    勺子: { type: Lifter, angle: 45 },
    镊子: { type: Lifter, angle: 45 },
    喷雾: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    精油: { angle: 150, sound: '挤粉底液', strikes: true },
    素颜霜: { angle: 45, sound: '刮黑头', colours: { 霜: pic('霜头') } },
    首饰: {},
  };

  override readonly praises = 'strokes';
  override readonly mistakes = 'never';
  override readonly limits = { left: 10, seen: 90 };
  override readonly brush = 120;
  override readonly brushes = { 碘伏: 100, 毛球: 70, 精油: 110 };
  override readonly covered = { 碘伏: ['脸'], 喷雾: ['脸'], 素颜霜: ['脸'] };
  override readonly rest = 3.8;
  /** The jar leaves together with the tools. */
  override readonly ending = { ...SLOW_TRAY_ENDING, slides: () => [this.showItemNode, this.boxNode] };

  protected override setUpItems() {
    super.setUpItems();
    this.adopt(this.named('肚脐钉')[0]!, Stud);
    const [belly, face] = [...this.named('肚子1'), ...this.named('脸')];
    run(belly!, forever(inTurn(to(1.4, { scale: 1.018 }, sineInOut), to(1.6, { scale: 1 }, sineInOut))));
    run(face!, forever(inTurn(by(1.4, { y: 8 }, sineInOut), by(1.6, { y: -8 }, sineInOut))));
    run(
      this.fire,
      forever(
        inTurn(
          to(0.34, { scaleY: 1.1, scaleX: 0.96, angle: 1.6 }, sineInOut),
          to(0.28, { scaleY: 0.97, scaleX: 1.02, angle: -1 }, sineInOut),
        ),
      ),
    );
    this.pose();
  }

  // ---- the opening

  /** Shows two photos: how Father Winter wants to look, and how he really looks. A touch skips them. */
  private pose() {
    const { photos } = this;
    const [light, first, second] = ['相/闪光', '相/人物1', '相/人物2'].map((name) => photos.child(name)!) as [
      Node,
      Node,
      Node,
    ];
    const away = () => {
      photos.off(TOUCH_START, undefined, this);
      stop(photos);
      stop(light);
      run(photos, to(0.25, { opacity: 0 }), hide);
    };
    photos.set({ active: true, opacity: 255, width: 2400, height: 1600 });
    photos.on(
      TOUCH_START,
      (touch: Touch) => {
        touch.stop();
        away();
      },
      this,
    );
    run(
      photos,
      wait(0.5),
      call(() => run(light, flash)),
      wait(1.5),
      call(() => {
        first.active = false;
        second.active = true;
        stop(light);
        light.opacity = 0;
        run(light, flash);
      }),
      wait(2.2),
      call(() => {
        second.child('duqi')!.active = true;
        Lite.audio.playAudio('放屁');
      }),
      wait(1),
      call(away),
    );
  }

  private comeCloser() {
    run(this.roleNode, to(1, NEAR, sineInOut));
  }

  /** The iodine removes some of the soot. The cream removes the rest. */
  private palesSoot() {
    run(this.named('黑肚子')[0]!, to(1, { opacity: 110 }));
  }

  // ---- while Father Winter sleeps

  /** Each finished task tickles Father Winter, so he laughs. */
  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    this.laughs();
  }

  private laughs() {
    const face = this.named('脸')[0] as Sprite;
    face.wear(pic('脸笑'));
    Lite.audio.playAudio('呵呵');
    this.unschedule(this.dozes);
    if (!this.isWon) this.scheduleOnce(this.dozes, 1.3);
  }

  private readonly dozes = () => {
    if (!this.isWon) (this.named('脸')[0] as Sprite).wear(pic('脸睡'));
  };

  /**
   * Called when a thing comes out of the navel. If the thing is the present, Father Winter laughs. Otherwise, a bell
   * rings.
   */
  comesOut({ name }: Node) {
    if (name === '大污渍') this.laughs();
    else Lite.audio.playAudio('铃铛');
  }

  /** Called when the tool has let go of a thing. Most things fall down, but the present moves to the cat. */
  falls(thing: Node) {
    const { present } = this;
    if (thing.name !== '大污渍') {
      run(thing, together(by(1, { y: -260, angle: 160 }, cubicIn), inTurn(wait(0.4), to(0.6, { opacity: 0 }))), hide);
      return;
    }
    Lite.audio.playAudio('礼物');
    run(thing, to(0.3, { scale: 0.2, opacity: 0 }), hide);
    run(present, wait(0.3), set({ active: true }), to(0.01, { scale: 0.7 }));
    this.cat.play('glad', 1, () => this.cat.play('idle', 0));
  }

  // ---- the last photo

  protected override winning() {
    const { cat, fish, present, roleNode } = this;
    this.boxNode!.active = false;
    run(roleNode, wait(0.5), to(1, FAR, sineInOut));
    run(
      cat,
      wait(1.5),
      call(() => {
        Lite.audio.playAudio('跳');
        cat.play('glad', 0);
      }),
      to(0.26, { x: (cat.x + SEAT.x) / 2, y: SEAT.y + 130, scale: 0.5 }, sineOut),
      to(0.26, { ...SEAT, scale: 0.42 }, cubicIn),
    );
    run(present, wait(2.1), to(0.12, { scaleY: 0.56 }), to(0.25, { scaleY: 0.7 }, backOut));
    run(fish, wait(2.2), set({ active: true }), pop(), forever(inTurn(leap(46, 0.5), wait(0.2))));
    for (const [i, guest] of this.guests.entries()) this.comes(guest, 1.1 + i * 0.3);
    // When everybody smiles, Father Winter breaks wind.
    this.scheduleOnce(() => {
      this.named('duqi')[0]!.active = true;
      Lite.audio.playAudio('放屁');
    }, 2.5);
  }

  /** A guest comes from the left in three hops. */
  private comes(guest: Node, after: number) {
    const { x } = guest;
    const far = 420;
    run(
      guest,
      wait(after),
      set({ active: true, x: x - far }),
      call(() => Lite.audio.playAudio('铃铛')),
      repeat(3, together(by(0.3, { x: far / 3 }), leap(44, 0.3))),
    );
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { photos, family, view, bg } = this;
    const [from, upTo] = [view.toWorld(SIGHT.from), view.toWorld(SIGHT.to)];
    const box = { left: from.x, bottom: from.y, right: upTo.x, top: upTo.y };
    this.photo = photograph([bg, view], box, 0.8 / view.scaleX);
    Lite.audio.playAudio('拍照');
    const width = 710;
    const height = (width * this.photo.height) / this.photo.width;
    family.add(new Sprite('照', this.photo, { y: 31, width, height }));
    const light = photos.child('闪光')!;
    photos.child('相')!.active = false;
    photos.set({ active: true, opacity: 255 });
    light.opacity = 255;
    run(light, to(0.8, { opacity: 0 }));
    run(family, set({ active: true }), pop(0.4, 0.2, 1.12));
  }

  override willHide(data: unknown) {
    super.willHide(data);
    if (this.photo) throwAway(this.photo);
  }
}
