// The player types characters that are hidden in a figure on the blackboard. After thirty-two of them, the figure comes
// to life.

import {
  backOut,
  by,
  draw,
  forever,
  inTurn,
  type Node,
  repeat,
  run,
  Sprite,
  set,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TEXT_CHANGED,
  TextField,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  tintTo,
  to,
  together,
  wait,
} from '../../engine';
import { REACH } from '../../gameform/script/item/levelItem';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { PLAIN_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { drawingOf, STROKES, str1List, strList } from './texts';

/** The number of characters that the blackboard asks for. */
const CHARACTERS_TO_WIN = 32;
const GOLD = 0xffc93c;
/** The colour of strokes that belong to a character that was found. */
const USED = 0xffe9a8;
/** Opacity of the figure while a character is drawn on it. */
const DIMMED = 60;
/** After this many characters, the figure opens its eyes, and later smiles. */
const CHARACTERS_TO_WAKE = { eyes: 8, smile: 20 };

const DANCE = forever(
  inTurn(
    to(0.12, { scaleY: 0.93, angle: 0 }),
    together(by(0.2, { y: 26 }, sineOut), to(0.2, { scaleY: 1.03, angle: 5 }, sineOut)),
    together(by(0.2, { y: -26 }, sineIn), to(0.2, { scaleY: 1 }, sineIn)),
    to(0.12, { scaleY: 0.93, angle: 0 }),
    together(by(0.2, { y: 26 }, sineOut), to(0.2, { scaleY: 1.03, angle: -5 }, sineOut)),
    together(by(0.2, { y: -26 }, sineIn), to(0.2, { scaleY: 1 }, sineIn)),
  ),
);

export class levelMap64 extends levelWordMap {
  /** The cat's speech bubble. It shows that the paper flower belongs on the slate. */
  bubbleNode!: Node;
  /** The text field. */
  edibox!: Node;
  /** Contains `strokes` and `drawing`. */
  figure!: Node;
  /** The strokes of the figure, and its parts "eyes" and "smile", which appear later. */
  strokes!: Node;
  /** The character that is currently shown. It consists of copies of the strokes. */
  drawing!: Node;
  /** The pictures of the characters that were not found yet. */
  letters!: Node;
  /** The grid of the characters that were found. */
  layout!: Node;
  /** Whether the flower lies on the slate, and no longer covers a stroke of the figure. */
  isUse = false;
  private readonly haveList: string[] = [];
  /** All strokes that belong to the characters found so far. */
  private readonly used = new Set<string>();

  /** After a loss, nothing slides off the screen. */
  override readonly ending = { ...PLAIN_ENDING, slides: () => [] };
  override readonly items = [row('', levelPutItem, { missGoes: 'home', hits: anchorInside(), putScale: 0.7 })];

  override onLoad() {
    super.onLoad();
    this.edibox.reach = () => REACH;
    // The finger may slip off the field.
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.edibox.on(type, this.onClickEdit, this);
    this.edibox.on(TEXT_CHANGED, this.onEnter, this);
    this.catAnimNode!.on(TOUCH_END, this.onCat, this);
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    // Close the keyboard when a window opens.
    bus.addListener(FrameworkEvent.GAME_TO_PAUSE, this, () => this.field.blur());
  }

  override update() {
    this.bubbleNode.x = this.catAnimNode!.x - 15;
  }

  private get field() {
    return this.edibox.getComponent(TextField)!;
  }

  /** When the time is up, the player can still finish typing a character. */
  protected override get isUnderWay() {
    return this.field.isEdited || super.isUnderWay;
  }

  /** Called when the flower lies on the slate. */
  protected override counted() {
    this.isUse = true;
    this.bubbleNode.active = false;
  }

  protected override allDone() {}

  private onClickEdit({ isInterrupted }: Touch) {
    if (isInterrupted) return;
    this.isBegun = true;
    if (this.isPlaying) this.field.focus();
  }

  private onEnter(field: TextField) {
    const [letter] = field.text;
    if (!letter || !this.isPlaying) return;
    field.text = '';
    if (this.haveList.includes(letter)) return this.refuse('字已存在！');
    const isThere = strList.includes(letter);
    if (isThere && !this.isUse && str1List.includes(letter)) {
      this.refuse('输入错误！');
      return hop(this.flower);
    }
    if (isThere) this.find(letter);
    else this.refuse('输入错误！');
    field.blur();
  }

  private get flower() {
    return this.thing('小红花')!;
  }

  private refuse(why: string) {
    Lite.ui.showToast(why);
    Lite.audio.playAudio('cuowu');
  }

  private find(letter: string) {
    this.haveList.push(letter);
    Lite.audio.playAudio('物品吸附音效');
    const written = this.letters.child(letter)!;
    written.parent = this.layout;
    run(written, set({ scale: 1.6, opacity: 0 }), to(0.25, { scale: 1, opacity: 255 }));
    this.showLetter(letter, 0.9);
    for (const { stroke } of drawingOf(letter)) {
      if (!this.used.has(stroke)) run(this.strokes.child(stroke)!, tintTo(0.5, USED));
      this.used.add(stroke);
    }
    for (const [part, count] of Object.entries(CHARACTERS_TO_WAKE)) if (count === this.haveList.length) this.wake(part);
    if (this.haveList.length === CHARACTERS_TO_WIN) this.onGameOver(true);
  }

  /** Shows a character: copies of its strokes light up in the figure, form the character, and fade. */
  private showLetter(letter: string, seconds: number) {
    const { strokes, drawing } = this;
    for (const copy of drawing.children) copy.destroy();
    for (const { stroke, x, y, scaleX, scaleY } of drawingOf(letter)) {
      const copy = new Sprite(stroke, (strokes.child(stroke) as Sprite).picture, { color: GOLD });
      drawing.add(copy);
      run(copy, wait(0.25), to(0.35, { x, y: -y, scaleX, scaleY }, sineInOut));
    }
    stop(drawing);
    run(drawing, set({ opacity: 255 }), wait(0.6 + seconds), to(0.3, { opacity: 0 }));
    stop(strokes);
    run(strokes, to(0.15, { opacity: DIMMED }), wait(0.45 + seconds), to(0.3, { opacity: 255 }));
  }

  /** Shows the eyes or the smile of the figure. */
  private wake(part: string) {
    run(this.strokes.child(part)!, set({ active: true, scale: 0 }), wait(0.4), to(0.3, { scale: 1 }, backOut));
    run(this.figure, wait(0.4), by(0.12, { y: 14 }, sineOut), by(0.14, { y: -14 }, sineIn));
    Lite.audio.playAudio('醒来');
  }

  protected override ended(isWin: boolean) {
    this.field.blur();
    if (!isWin) return;
    // Wait while the last character is shown.
    run(this.figure, wait(1.4), DANCE);
    // Colour the unused strokes, too, so that the whole figure comes to life.
    const white = this.strokes.children.filter(({ name }) => name in STROKES && !this.used.has(name));
    for (const stroke of white) run(stroke, wait(0.5), tintTo(0.5, USED));
  }

  /**
   * Lets the text field or the flower hop, or shows a character that was not found yet. Some of the calls do nothing,
   * so that the player also searches alone.
   */
  override showDue() {
    const { turn } = this.guide;
    if (!this.isBegun || turn % 6 === 3) return hop(this.edibox);
    if (turn % 6 === 5 && !this.isUse) return hop(this.flower);
    if (turn % 3) return;
    const open = strList.filter((one) => !this.haveList.includes(one) && (this.isUse || !str1List.includes(one)));
    this.showLetter(open[draw(open.length)]!, 1.8);
  }

  private onCat() {
    const { bubbleNode } = this;
    if (this.isUse || bubbleNode.active) return;
    Lite.audio.playAudio('喵');
    const pulse = inTurn(to(0.25, { scale: 1.1 }), to(0.25, { scale: 1 }));
    run(
      bubbleNode,
      set({ active: true, scale: 0 }),
      to(0.4, { scale: 1.2 }),
      repeat(7, pulse),
      to(0.3, { scale: 0 }),
      set({ active: false }),
    );
  }
}
