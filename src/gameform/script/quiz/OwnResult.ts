// The result window of quizzes and other levels that do not use the usual result screen. It shows stars, details from
// the level, and buttons for the next level, the way home, and sharing if the host supports it.

import {
  backOut,
  Component,
  type Figure,
  Label,
  type LabelProps,
  Layout,
  Node,
  run,
  set,
  TOUCH_END,
  to,
  wait,
} from '../../../engine';
import { bus } from '../../../host';
import { catFigure } from '../../../resources/cat/figure';
import { pic as ui } from '../../../resources/pictures';
import { button, lightStars, panel, shade, stars, videoBadge } from '../../../resources/ui';
import { UIForms } from '../../../script/config/UIForms';
import { Lite } from '../../../script/framework/Lite';
import { unlock } from '../../../script/framework/ui/enter';
import { shield } from '../../../script/framework/ui/shield';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

export class OwnResult extends Component {
  view!: Node;
  btnNext!: Node;
  btnShare!: Node;
  btnHome!: Node;
  starNode!: Node;
  cat!: Node;
  /** Played with the stars. Empty if the level plays its own sound. */
  sound = '收纳成功';
  private isLeaving = false;

  override onLoad() {
    this.btnNext.on(TOUCH_END, this.onNext, this);
    this.btnShare.on(TOUCH_END, () => Lite.myGame.share(), this);
    this.btnHome.on(TOUCH_END, this.onHome, this);
  }

  /** Wins the level and shows the result. */
  win(stars: number) {
    const { data, myGame, audio } = Lite;
    if (!myGame.map!.decide(true, stars)) return;
    myGame.endRun();
    const next = data.getNextLevel(myGame.gameLevel);
    if (this.sound) audio.playAudio(this.sound);
    this.showBadge(next !== undefined && !data.getLevelIsLock(next));
    this.btnShare.active = myGame.canShare;
    this.show(stars);
  }

  private show(count: number) {
    this.node.active = true;
    shield(this.node);
    // The clock and the stars of the game screen lie over the level, so they would cover the shade of this window.
    const { btnAddCountdownTime, starsLeft } = Lite.ui.getUIForm(UIForms.GameForm)!;
    btnAddCountdownTime.active = starsLeft.active = false;
    run(this.view, set({ scale: 0 }), to(0.2, { scale: 1.1 }), to(0.05, { scale: 1 }));
    (this.cat as Figure).play('newAnimation', 1, () => (this.cat as Figure).play('idle', 0));
    lightStars(this.starNode, count);
    this.starNode.children.slice(0, count).forEach((slot, i) => {
      run(slot.child('star')!, set({ scale: 0 }), wait(0.4 + i * 0.3), to(0.25, { scale: 1 }, backOut));
    });
  }

  /** Shows or hides the badge which says that the next level must be unlocked with a video. */
  private showBadge(visible: boolean) {
    this.btnNext.child('imgVideo')!.active = visible;
  }

  onNext() {
    const goOn = () => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_NEXT, null);
    const next = Lite.data.getNextLevel(Lite.myGame.gameLevel);
    if (!next || !this.btnNext.child('imgVideo')!.active) return goOn();
    unlock(next, this.node, () => {
      this.showBadge(false);
      goOn();
    });
  }

  /**
   * Returns to the home screen. Players need this if they have no energy for the next level, or do not want to watch a
   * video.
   */
  private onHome() {
    if (this.isLeaving) return;
    this.isLeaving = true;
    Lite.myGame.curtain(1, () => Lite.myGame.gameOverReturnHome());
  }
}

/**
 * Creates the result window, hidden until the level is won. The details of the level appear to the right of the cat,
 * around (150, -30).
 */
export function resultLayer(heading: string, ...says: Node[]): Node {
  const btnHome = button('btnHome', { face: 'honey', icon: ui('home'), width: 120, height: 92 });
  const btnNext = button(
    'btnNext',
    { face: 'coral', text: '下一关', fontSize: 42, width: 270, height: 96 },
    videoBadge('imgVideo', { x: 122, y: 40 }),
  );
  const btnShare = button('btnShare', { face: 'sky', text: '分享', width: 150, height: 92 });
  const starNode = stars('starNode', 104, 116, { x: 150, y: 142 }, 14);
  const cat = catFigure('cat', 'win', { x: -232, y: -140, scale: 0.82 });
  const frame = panel('panel', 840, 540, heading);
  const buttons = new Node('buttons', { y: -198, width: 760, height: 96 })
    .with(Layout, { spacing: 26 })
    .add(btnHome, btnNext, btnShare);
  const view = new Node('view').add(frame, cat, starNode, ...says, buttons);
  return new Node('gameEndLayer', { active: false })
    .add(shade(), view)
    .with(OwnResult, { view, btnNext, btnShare, btnHome, starNode, cat });
}

/** Creates a line of the result window: a caption, and a label with this name for the value. */
export function resultLine(caption: string, name: string, y: number, props: LabelProps = {}): Node {
  const size = props.fontSize ?? 32;
  const place = { y, height: size * 1.4, fontSize: size };
  return new Node('line', { x: 150 }).add(
    new Label('caption', caption, { ...place, x: -90, width: 200, align: 'left' }),
    new Label(name, '', { ...place, x: 120, width: 200, align: 'right', ...props }),
  );
}
