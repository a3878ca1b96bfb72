// A line is said, and put together again from the keys of a remote control, two characters at a time.

import {
  backOut,
  by,
  Component,
  call,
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
  to,
  wait,
  world,
} from '../../engine';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LINES, SYLLABLE_SECONDS } from './texts';

/** Its theme goes on while the count runs. */
const TITLE_SECONDS = 2.8;
const COUNT = 3;
/** The level's clock runs already. */
const COUNT_SECONDS = 0.6;
/** From one character to the next when a line is cheered. */
const CHEER = 0.04;
/** What a wrong key costs, of 100. */
const PENALTY = 10;
const RANKS = 10;
/** How far above its line a character stands. */
const ABOVE = 25;
const FLASH = 0.2;
const RED = 0xff0000;

export class Kuang extends Component {
  word!: Node;
  /** The character on the key. */
  typename = '';

  override onLoad() {
    this.node.on(TOUCH_START, () => (Lite.myGame.map as levelMap81).clickWord(this), this);
  }
}

export class levelMap81 extends levelMap {
  tv!: Node;
  red!: Node;
  blue!: Node;
  /** The title, its logo and its captions. */
  titleGroup!: Node;
  logo!: Node;
  captions!: Node[];
  /** A touch there repeats the line. */
  screen!: Node;
  /** The count, from 3. */
  counter!: Node;
  clocks!: Node[];
  /** A scene and a row of places for each line. */
  scenes!: Node[];
  rows!: Node[];
  /** What has been put together so far. */
  wordNode!: Node;
  gameEndLayer!: Node;
  btnOver!: Node;
  allScoreLabel!: Node;
  overLabel!: Node;
  letters: Record<string, Picture> = {};

  /** The line that is due, from 0, and how much of it there is. */
  _level = 0;
  _step = 0;
  private _failure = 0;
  private _isStart = false;
  /** No key does anything. */
  isForbidden = true;

  /** Keys stay where they are. */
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

  /** The line that is due. */
  get line() {
    return LINES[this._level] ?? '';
  }

  /** Its next character. */
  get due() {
    return this.line[this._step];
  }

  // ---- the programme begins

  private startTv() {
    if (this._isStart || !this.isPlaying) return;
    this._isStart = this.isBegun = true;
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
    if (!left) return this.open();
    this.clocks.forEach((clock, i) => {
      clock.active = i === COUNT - left;
    });
    run(this.clocks[COUNT - left]!, pop(0.14, 0.08));
    this.scheduleOnce(() => this.countDown(left - 1), COUNT_SECONDS);
  }

  // ---- a line

  private showScene() {
    this.scenes.forEach((scene, i) => {
      scene.active = i === this._level;
    });
  }

  /** It is said, and can be put together from now on. */
  private open() {
    this.isForbidden = false;
    this.rows.forEach((row, i) => {
      row.active = i === this._level;
    });
    this.fill();
    this.say();
  }

  /** The words stand under the picture for as long as it takes to read them. */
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
        wait(1.1),
        to(0.4, { opacity: 0 }),
        hide,
      );
    });
  }

  /** Ten keys: the next two characters, and what is said elsewhere. */
  private fill() {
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

  clickWord({ node, typename }: Kuang) {
    if (this.isForbidden || !this.due || !this.isPlaying) return;
    const slot = this.rows[this._level]!.children[this._step]!;
    const word = new Sprite('word', this.letters[typename]!, { x: slot.x, y: slot.y + ABOVE });
    this.wordNode.add(word);
    if (typename !== this.due) return this.refuse(word);
    Lite.audio.playAudio('物品吸附音效');
    run(word, pop(0.1, 0.06));
    node.active = false;
    this._step++;
    if (!this.due) this.changeLayer();
    else if (this._step % 2 === 0) this.fill();
  }

  /** Only the score suffers. */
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

  /** The line is cheered, and the next one follows. */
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

  /** First the red button; later the line once more, and then the key that is due. */
  override showDue(turn: number) {
    if (!this._isStart) return hop(this.red);
    if (this.isForbidden) return;
    if (turn % 2 === 0) return this.say();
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
