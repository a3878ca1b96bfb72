// The player watches a drama, and repeats each line with a remote control. The keys show ten characters at a time,
// including the next two of the line.

import {
  backOut,
  by,
  Component,
  call,
  clock,
  draw,
  hide,
  inTurn,
  type Label,
  type Node,
  type Picture,
  pop,
  run,
  Sprite,
  set,
  sineIn,
  sineOut,
  TOUCH_START,
  type Touch,
  to,
  wait,
  world,
} from '../../engine';
import type { Help } from '../../gameform/script/guide/pointing';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LINES, SYLLABLE_SECONDS } from './texts';

/** How long the title is visible. Its music continues during the countdown. */
const TITLE_SECONDS = 2.8;
const COUNT = 3;
/** Duration of each number of the countdown. */
const COUNT_SECONDS = 0.6;
/** Delay from one character to the next when a finished line hops. */
const CHEER = 0.04;
/** Points that a wrong key costs, out of 100. */
const PENALTY = 10;
const RANKS = 10;
const DOUBLE_TAP_SECONDS = 0.6;
/** Distance from a slot to the middle of the character above it. */
const ABOVE = 25;
const FLASH = 0.2;
const RED = 0xff0000;

export class Kuang extends Component {
  word!: Node;
  /** The character on this key. */
  typename = '';

  override onLoad() {
    this.node.on(TOUCH_START, (touch) => (Lite.myGame.map as levelMap81).clickWord(this, touch), this);
  }
}

export class levelMap81 extends levelMap {
  tv!: Node;
  red!: Node;
  blue!: Node;
  /** The title: its logo and its captions. */
  titleGroup!: Node;
  logo!: Node;
  captions!: Node[];
  /** The screen of the television. When the player touches it, the drama says the current line again. */
  screen!: Node;
  /** The countdown. */
  counter!: Node;
  clocks!: Node[];
  /** The pictures of the drama, one for each line. */
  scenes!: Node[];
  /** The rows of slots for the characters, one row for each line. */
  rows!: Node[];
  /** Parent of the characters that the player has entered. */
  wordNode!: Node;
  gameEndLayer!: Node;
  btnOver!: Node;
  allScoreLabel!: Node;
  overLabel!: Node;
  letters: Record<string, Picture> = {};

  /** Index of the current line. */
  _level = 0;
  /** How many characters of the current line are already entered. */
  _step = 0;
  private _failure = 0;
  private _isStart = false;
  /** The play time at which the keys last changed. */
  private filledAt = 0;
  /** Whether the title or the countdown is visible. Until they are over, the time of the level stands still. */
  private isOpening = false;
  /** Whether the keys are switched off. */
  isForbidden = true;

  /** The keys cannot be moved. */
  override readonly items = [row('', null)];

  override onLoad() {
    this.red.on(TOUCH_START, this.startTv, this);
    this.btnOver.on(TOUCH_START, this.gameOverClickBtn, this);
    this.screen.on(TOUCH_START, () => this.isForbidden || this.say(), this);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const later = [this.blue, this.titleGroup, this.counter, this.gameEndLayer, ...this.scenes, ...this.rows];
    for (const node of [...later, ...this.showItemNode.children]) node.active = false;
    (this.allScoreLabel as Label).text = '100';
  }

  /** The current line. Empty after the last one. */
  get line() {
    return LINES[this._level] ?? '';
  }

  /** The character that the player has to enter next. */
  get due() {
    return this.line[this._step];
  }

  // ---- the title

  /**
   * Starts the clocks, except during the title and the countdown. Called when the level starts, and when the player
   * closes the hint or adds time.
   */
  protected override startClocks() {
    if (!this.isOpening) super.startClocks();
  }

  private startTv() {
    if (this._isStart || !this.isPlaying) return;
    this._isStart = this.isBegun = true;
    this.isOpening = true;
    this.stopClocks();
    Lite.audio.playAudio('开机');
    Lite.audio.playAudio('titleTheme');
    this.tv.active = this.red.active = false;
    this.blue.active = this.titleGroup.active = true;
    const { logo, captions } = this;
    run(logo, set({ opacity: 0 }), to(1, { opacity: 255 }));
    run(
      logo,
      set({ scale: 0 }),
      to(1.3, { scale: 1.4 }),
      to(0.4, { scale: 1 }),
      call(() => {
        (logo as Sprite).look = 'shine';
      }),
    );
    for (const caption of captions) run(caption, set({ opacity: 0 }), to(1.5, { opacity: 255 }));
    this.scheduleOnce(() => this.countDown(COUNT), TITLE_SECONDS);
  }

  private countDown(left: number) {
    if (!this.isPlaying) return;
    if (left === COUNT) {
      this.titleGroup.active = false;
      this.showScene();
    }
    this.counter.active = left > 0;
    Lite.audio.playAudio(left ? '倒计时1' : '倒计时2');
    if (!left) {
      this.isOpening = false;
      this.startClocks();
      return this.open();
    }
    this.clocks.forEach((clock, i) => {
      clock.active = i === COUNT - left;
    });
    run(this.clocks[COUNT - left]!, pop(0.14, 0.08));
    this.scheduleOnce(() => this.countDown(left - 1), COUNT_SECONDS);
  }

  // ---- the lines

  private showScene() {
    this.scenes.forEach((scene, i) => {
      scene.active = i === this._level;
    });
  }

  /** Says the current line, and lets the player enter it. */
  private open() {
    this.isForbidden = false;
    this.rows.forEach((row, i) => {
      row.active = i === this._level;
    });
    this.fill();
    this.say();
  }

  /** Says the current line. The characters that are not entered yet are visible in their slots for a moment. */
  private say() {
    const echoes = this.rows[this._level]!.children.slice(this._step).map((slot) => slot.child('echo')!);
    if (echoes.at(-1)!.active) return;
    const speaker = this.scenes[this._level]!.child('speaker')!;
    Lite.audio.playAudio(`台词${this._level + 1}`);
    const nod = inTurn(
      by(SYLLABLE_SECONDS / 2, { scaleY: 0.05 }, sineOut),
      by(SYLLABLE_SECONDS / 2, { scaleY: -0.05 }, sineIn),
    );
    run(speaker, ...Array.from(this.line, () => nod));
    echoes.forEach((echo, i) => {
      run(
        echo,
        set({ active: true, opacity: 0 }),
        wait(i * SYLLABLE_SECONDS),
        to(0.1, { opacity: 150 }),
        // All characters vanish together, so that slow readers still see the first ones.
        wait(1.1 + (echoes.length - i) * SYLLABLE_SECONDS),
        to(0.4, { opacity: 0 }),
        hide,
      );
    });
  }

  /** Fills the ten keys with the next two characters, and with random ones from the other lines. */
  private fill() {
    this.filledAt = clock.play;
    const others = LINES.filter((line) => line !== this.line).join('');
    const first = draw(10);
    let second = draw(10);
    if (second === first) second += first === 9 ? -1 : 1;
    this.showItemNode.children.forEach((node, i) => {
      const key = node.getComponent(Kuang)!;
      const due = i === first ? this.due : i === second ? this.line[this._step + 1] : undefined;
      key.typename = due ?? others[draw(others.length)]!;
      (key.word as Sprite).wear(this.letters[key.typename]!);
      run(node, set({ active: true, scale: 0.8 }), to(0.12, { scale: 1 }, backOut));
    });
  }

  clickWord({ node, typename }: Kuang, { isDouble }: Touch) {
    if (this.isForbidden || !this.due || !this.isPlaying) return;
    // A wrong key may be the second half of a double tap, above all right after the keys have changed.
    if (typename !== this.due && (isDouble || clock.play < this.filledAt + DOUBLE_TAP_SECONDS)) return;
    const slot = this.rows[this._level]!.children[this._step]!;
    const word = new Sprite('word', this.letters[typename]!, { x: slot.x, y: slot.y + ABOVE });
    this.wordNode.add(word);
    if (typename !== this.due) return this.refuse(word);
    Lite.audio.playAudio('物品吸附音效');
    run(word, pop(0.1, 0.06));
    node.active = slot.child('echo')!.active = false;
    this._step++;
    if (!this.due) this.changeLayer();
    else if (this._step % 2 === 0) this.fill();
  }

  /** A wrong key only costs points. */
  private refuse(word: Node) {
    Lite.audio.playAudio('错误');
    this.isForbidden = true;
    this._failure++;
    (this.allScoreLabel as Label).text = String(Math.max(0, 100 - PENALTY * this._failure));
    word.color = RED;
    run(
      word,
      to(FLASH, { opacity: 0 }),
      to(FLASH, { opacity: 255 }),
      call(() => {
        this.isForbidden = false;
        word.destroy();
      }),
    );
  }

  /** Lets the finished line hop, then continues with the next one. */
  private changeLayer() {
    const words = this.wordNode.children;
    this.isForbidden = true;
    this._level++;
    this._step = 0;
    Lite.audio.playAudio('成功');
    for (const key of this.showItemNode.children) key.active = false;
    words.forEach((word, i) => {
      run(word, wait(CHEER * i), to(0.2, { y: word.y + 100 }, sineOut), to(0.3, { y: word.y }, sineIn));
    });
    const isLast = this._level === LINES.length;
    if (isLast) this.secureWin();
    this.scheduleOnce(
      () => {
        if (this.isOver) return;
        if (isLast) return this.gameEndLayerShow();
        for (const word of words) word.destroy();
        this.showScene();
        this.open();
      },
      0.5 + CHEER * words.length,
    );
  }

  /**
   * Shows what the player has to do next. Before the start, the red button hops. After the start, 'hop' says the line
   * again, and 'move' lets the key that is due hop.
   */
  override showDue(help: Help) {
    if (!this._isStart) return hop(this.red);
    if (this.isForbidden) return;
    if (help === 'hop') return this.say();
    const key = this.showItemNode.children.find(
      (node) => node.active && node.getComponent(Kuang)!.typename === this.due,
    );
    if (key) hop(key);
  }

  // ---- the end

  private gameEndLayerShow() {
    const { gameEndLayer } = this;
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
    Lite.audio.playAudio('变干净');
    (this.overLabel as Label).text = String(Math.max(1, RANKS - this._failure));
    const below = -(world.view.height / this.view.scaleY + this.node.height) / 2;
    run(gameEndLayer, wait(2), set({ active: true, y: below }), to(1, { y: 0 }, backOut));
  }

  private gameOverClickBtn() {
    this.onGameOver(true);
  }
}
