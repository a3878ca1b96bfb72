// Three, two, one: the cat shows the numbers on a stage before closed curtains, then they open.

import {
  backOut,
  by,
  Component,
  call,
  FullWindow,
  hide,
  Label,
  Node,
  run,
  Sprite,
  set,
  sineInOut,
  stop,
  to,
} from '../../../engine';
import { catBehind } from '../../../resources/cat/figure';
import { title } from '../../../resources/ui';
import { Lite } from '../../../script/framework/Lite';
import { StopPropagation } from '../../../script/framework/ui/StopPropagation';
import { pic } from '../../pictures';

/** How far each curtain slides: out of the widest window. */
const ASIDE = 1000;

export class Opening extends Component {
  /** "clock3", "clock2" and "clock1". */
  clocks!: Node[];
  /** What is seen before the curtains. */
  layerbg!: Node;
  /** It sinks when the curtains open. */
  stage!: Node;
  leftPicture!: Node;
  rightPicture!: Node;

  /** Counts, starts the music, opens the curtains and tells when they are apart. */
  begin(music: string, opened: () => void) {
    this.unscheduleAll();
    Lite.audio.stopMusic();
    let left = this.clocks.length;
    const count = () => {
      if (left === 0) return this.openCurtains(music, opened);
      Lite.audio.playAudio('倒计时1');
      const at = this.clocks.length - left--;
      this.clocks.forEach((clock, i) => {
        clock.active = i === at;
      });
      run(this.clocks[at]!, set({ scale: 0.4 }), to(0.25, { scale: 1 }, backOut));
    };
    count();
    this.schedule(count, 1, this.clocks.length);
  }

  private openCurtains(music: string, opened: () => void) {
    Lite.audio.playAudioMusic(music);
    Lite.audio.playAudio('倒计时2');
    stop(this.layerbg);
    run(this.layerbg, to(0.15, { scale: 0 }), hide);
    run(this.stage, by(0.35, { y: -360 }, sineInOut), hide);
    run(this.leftPicture, by(0.5, { x: -ASIDE }, sineInOut));
    run(
      this.rightPicture,
      by(0.5, { x: ASIDE }, sineInOut),
      call(() => {
        this.node.active = false;
        opened();
      }),
    );
  }
}

/** `tips` tells what the game is about, line by line. */
export function opening(color: number, heading: string, ...tips: string[]): Node {
  const curtain = (name: string, side: 1 | -1) =>
    new Sprite(name, pic('quiz/curtain'), { x: side * 455, scaleX: -side, color });
  const leftPicture = curtain('leftPicture', -1);
  const rightPicture = curtain('rightPicture', 1);
  const clocks = [3, 2, 1].map((number) => title(`clock${number}`, String(number), { y: 14, fontSize: 190 }));
  const half = (side: 1 | -1) => new Sprite('half', pic('quiz/stage'), { x: side * 459, scaleX: -side });
  const stage = new Node('stage', { y: -425 }).add(half(-1), half(1));
  const board = new Node('board', { y: -96 }).add(
    new Sprite('sign', pic('quiz/sign'), { scale: 1.12 }),
    ...clocks,
    ...catBehind(0, 138, 0.78),
  );
  const layerbg = new Node('layerbg').add(
    new Sprite('spot', pic('quiz/spot'), { y: -10, scaleX: 1.25, scaleY: 1.2, opacity: 130 }),
    title('tipword', heading, { y: 318, fontSize: 76 }),
    board,
    new Node('tippss', { y: -298 }).add(
      ...tips.map(
        (tip, i) =>
          new Label('tip', tip, { y: -i * 46, fontSize: 40, color: 0xfff1da, outline: 0x6b3f2a, outlineWidth: 8 }),
      ),
    ),
  );
  return new Node('layer_panel')
    .with(FullWindow)
    .with(StopPropagation)
    .add(leftPicture, rightPicture, stage, layerbg)
    .with(Opening, { clocks, layerbg, stage, leftPicture, rightPicture });
}
