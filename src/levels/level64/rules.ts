// Characters are found with the eyes and typed with the fingers. Thirty-two of them will do.

import {
  inTurn,
  type Node,
  repeat,
  run,
  type Sprite,
  set,
  stop,
  TEXT_CHANGED,
  TextField,
  TOUCH_END,
  tintTo,
  to,
  wait,
} from '../../engine';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import type { ItemRow } from '../../gameform/script/level/levelMap';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { Lite } from '../../script/framework/Lite';
import { PARTS, str1List, strList } from './texts';

/** So many win, though the blackboard asks for more. */
const ENOUGH = 32;
const GOLD = 0xffc93c;
/** What a character is made of lights up for a moment. */
const GLOWS = inTurn(tintTo(0.15, GOLD), wait(0.9), tintTo(0.5, 0xffffff));

export class levelMap64 extends levelWordMap {
  /** What the cat says: where the flower belongs. */
  bubbleNode!: Node;
  /** Where one types. */
  edibox!: Node;
  /** The figure, stroke by stroke. */
  strokes!: Node;
  /** All characters as they are written on the board, and those that have been found. */
  letters!: Node;
  layout!: Node;
  /** The covered stroke is free. */
  isUse = false;
  private readonly haveList: string[] = [];

  override readonly ending = CURTAIN_ENDING;
  override readonly items: ItemRow[] = [
    { type: levelPutItem, rules: { missGoes: 'home', hits: anchorInside(), putScale: 0.7 } },
  ];

  override onLoad() {
    super.onLoad();
    this.edibox.on(TOUCH_END, this.onClickEdit, this);
    this.edibox.on(TEXT_CHANGED, this.onEnter, this);
    this.catAnimNode!.on(TOUCH_END, this.onCat, this);
  }

  override update() {
    this.bubbleNode.x = this.catAnimNode!.x - 15;
  }

  private get field() {
    return this.edibox.getComponent(TextField)!;
  }

  /** The flower lies on the slate. */
  override onChangeItemNum() {
    this.isUse = true;
    this.bubbleNode.active = false;
  }

  private onClickEdit() {
    if (!Lite.myGame.isGameOver) this.field.focus();
  }

  private onEnter(field: TextField) {
    const [letter] = field.text;
    if (!letter || Lite.myGame.isGameOver) return;
    if (this.haveList.includes(letter)) return this.refuse('字已存在！');
    const isThere = strList.includes(letter);
    if (isThere && !this.isUse && str1List.includes(letter)) return this.refuse('输入错误！');
    if (isThere) this.find(letter);
    else this.refuse('输入错误！');
    field.text = '';
    field.blur();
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
    for (const name of PARTS[letter] ?? []) {
      const stroke = this.strokes.child(name) as Sprite;
      stop(stroke);
      run(stroke, GLOWS);
    }
    if (this.haveList.length === ENOUGH) this.onGameOver(true);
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

  /** The window that offers more time comes unasked. */
  override onChangeCountdown() {
    super.onChangeCountdown();
    if (this.countdownNum <= 0) this.field.blur();
  }

  override onGameOver(isWin: boolean, extra?: number) {
    this.field.blur();
    super.onGameOver(isWin, extra);
  }
}
