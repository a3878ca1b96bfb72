// The player plays liar's dice against our cat. Three won games win the level. The loser of each game has to drink.

import {
  backOut,
  by,
  draw,
  type Figure,
  hide,
  inTurn,
  type Label,
  type Node,
  repeat,
  run,
  set,
  show,
  sineIn,
  sineOut,
  stop,
  TOUCH_END,
  to,
  together,
  wait,
} from '../../engine';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import type { Selection, UIScrollSelectNew } from '../../script/framework/ui/UIScrollSelectNew';
import { LOSE, OPEN, WAIT, WIN } from './lines';
import { type Call, callState, callsAfter, countOf, isHigher, Person, winOrLoseLogic } from './logic';
import { Opponent } from './opponent';

const GAMES_TO_WIN = 3;

/** Seconds from the opening of the cups to the end of the game. */
const COUNT_SECONDS = 1;
/** Seconds from the end of a game to the next one, or to the end of the level. */
const PAUSE_SECONDS = 4.5;
/** While the player hesitates, the cat asks them to hurry at this interval. */
const HURRIES_EVERY_SECONDS = 10;
/** Seconds until the game suggests a move to a player who hesitates. */
const WONDERS = 8;

/** The layers of a drink. Each sip hides one, and shows the next one below it. */
const SIPS = ['man', 'ban', 'ban1'];

/** The rule on the board after a call: the dice of both players count. */
const TOGETHER = '两家一起数';

/** The rules on the board after a call that is too low. The first one is for a call with fewer dice than the cat's. */
const FEWER = '个数不能比她少';
const HIGHER = '个数或点数要更大';
/** Replaces both if the cat has called ones. Then the player must call more ones. */
const MORE_ONES = '只能叫更多爪印';

/** The tint of dice that do not count. */
const DIM = 0x9a8fb0;

/** The position and angle of a cup that stands in its place. */
const UPRIGHT = { x: 0, y: 0, angle: 0 };

const SHAKE = repeat(
  2,
  inTurn(...[-15, 30, -30, 30, -15].map((x, i) => together(by(0.2, { x }), by(0.2, { angle: i % 2 ? 8 : -8 })))),
);

export class levelMap66 extends levelMap {
  animNode!: Figure;
  /** The glove with which the cat shows numbers. It has a picture for each number. */
  gloveNode!: Node;
  /** The paw of `armRight` on the table. It is hidden while the cat raises this arm. */
  pawNode!: Node;
  blushNode!: Node;
  /** The signs for the cat's moods: sweat drops and musical notes. Each child has the name of a mood. */
  moodNode!: Node;
  /** The cat's speech bubble. "call" shows a call, "line" a text. */
  aiTalkNode!: Node;
  /** The current call on the board: "plLayout" is the player's, "aiLayout" the cat's. */
  playerTalkNode!: Node;
  /** Shows a rule about calls. After the cups were opened, it shows how many dice counted. */
  sumLabel!: Label;
  /** Before the first call, shows that the dice of both players are added up. Between two games, shows the score. */
  ruleNode!: Label;
  /** The buttons for the faces. */
  callBtn!: Node;
  /** The button that makes the call. */
  callDiceNode!: Node;
  /** The button that opens the cups. */
  kaiShaiNode!: Node;
  aiDices!: Node;
  playerDices!: Node;
  /** Beside the cat's dice and the player's: by how much five equal dice count more than five. */
  extraLabels!: Label[];
  aibeizi!: Node;
  playerbeizi!: Node;
  aiWine!: Node;
  playWine!: Node;
  /** The dial for the number of dice in the player's call. */
  list!: UIScrollSelectNew;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    extra: 200,
    effect: { name: 'ef_ganjing' },
    winCurtain: true,
    slides: ({ showItemNode, dropItemNode }) => [showItemNode, dropItemNode],
  };

  /** This level has no items: nothing on the table can be moved. */
  override readonly items: ItemRow[] = [];

  readonly opponent = new Opponent();
  readonly _player = new Person(1);
  /** Whose turn it is: 0 is the cat, 1 the player. Between two games, this is who opens the next one. */
  private _nowCallIndex = 0;
  _playerWin = 0;
  _aiWin = 0;
  /** The die that the player has chosen, from 1 to 6. */
  private _selectDian = 2;
  /** The count that the player has chosen. */
  private selectIndex = 3;
  /** Whether the player has to make the first call of the game. Any first call is allowed. */
  private _isPlayerStartCall = false;
  /** Whether the player has to wait for the cat. */
  isWait = true;
  /** The seconds for which the player has hesitated. */
  private _addTime = 20;
  private _winRan = 0;
  private _loseRan = 0;
  private hasEnded = false;

  override willShow(data: LevelMapData) {
    super.willShow(data);
    for (const [i, button] of this.callBtn.children.entries())
      button.on(TOUCH_END, () => this.onBtnDicesIndex(i + 1), this);
    this.callDiceNode.on(TOUCH_END, this.onBtnCallDice, this);
    this.kaiShaiNode.on(TOUCH_END, this.onBtnKaiShai, this);
    this.list.selectEvents = [(selection) => this.onUIScrollSelect(selection)];
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this._winRan = 2 + draw(4);
    this._loseRan = draw(LOSE.length);
    this.act('daiji', 0);
    for (const node of [this.aiDices, this.playerDices, this.gloveNode, this.aiTalkNode]) node.active = false;
    this.showCall(null);
    this.choose(0);
    this.yourTurn(false);
    this.schedule(this.shechduleWait, 1);
    this.after(1, () => this.gameStart());
  }

  /** Calls `then` later, unless the ending has begun by that time. */
  private after(seconds: number, then: () => void) {
    this.scheduleOnce(() => {
      if (!this.hasEnded) then();
    }, seconds);
  }

  private yourTurn(isYours: boolean) {
    this.isWait = !isYours;
    this._player.callDiceState = isYours ? callState.KAISAI : callState.JIAOSAI;
    if (isYours) this._addTime = 0;
    const canOpen = isYours && !this._isPlayerStartCall;
    // Dim everything that cannot be chosen now.
    for (const choice of [this.callBtn, this.list.node]) run(choice, to(0.15, { opacity: isYours ? 255 : 120 }));
    for (const [button, isOn] of [
      [this.callDiceNode, isYours],
      [this.kaiShaiNode, canOpen],
    ] as const) {
      button.opacity = isOn ? 255 : 120;
      if (isOn) run(button, to(0.12, { scale: 1.12 }), to(0.12, { scale: 1 }));
    }
  }

  /**
   * Plays a motion of the cat `times` times (0: endlessly). `signs` is the number of sweat drops or notes that show her
   * mood.
   */
  private act(name: string, times: number, onEnd?: () => void, signs = 0) {
    this.animNode.play(name, times, onEnd);
    for (const mood of this.moodNode.children)
      for (const [i, sign] of mood.children.entries()) sign.active = mood.name === name && i < signs;
  }

  override onFwUpdate() {
    this.pawNode.active = Math.abs(this.animNode.part('armRight')!.angle) < 30;
  }

  // ---- a game begins

  private gameStart() {
    const { aibeizi, playerbeizi, aiDices, playerDices } = this;
    const sound = Lite.audio.playAudio('摇骰子', true);
    aiDices.active = playerDices.active = false;
    for (const label of this.extraLabels) label.text = '';
    playerbeizi.child('open')!.active = false;
    const cup = playerbeizi.child('close')!;
    for (const each of [aibeizi, cup]) {
      stop(each);
      run(each, set({ active: true, ...UPRIGHT, opacity: 255 }), SHAKE, set(UPRIGHT));
    }
    this.after(2, () => {
      Lite.audio.stopSound(sound);
      this.startAg();
    });
  }

  /** Called when the cups stand still. Deals new dice, and shows the player's. */
  private startAg() {
    const { opponent, _player, list, aiDices, playerDices, playerbeizi } = this;
    list.scrollTo(0, false);
    this.choose(0);
    this._selectDian = 2;
    this.selectIndex = 3;
    opponent.deal();
    _player.init();
    this.showDice(aiDices, opponent.person.dices);
    this.showDice(playerDices, _player.dices);
    playerDices.active = true;
    playerDices.children.forEach((die, i) => {
      run(die, set({ scale: 0 }), wait(i * 0.06), to(0.22, { scale: 1 }, backOut));
    });
    Lite.audio.playAudio('亮骰子');
    const cup = playerbeizi.child('close')!;
    run(cup, together(by(0.2, { y: 60 }, sineOut), to(0.2, { opacity: 0 })), hide);
    run(playerbeizi.child('open')!, show, set({ scale: 0.6 }), to(0.25, { scale: 1 }, backOut));
    if (this._nowCallIndex === 0) return this.nextPerson(opponent.aiCallDice());
    this._isPlayerStartCall = true;
    this.yourTurn(true);
  }

  private showDice(row: Node, dices: readonly number[]) {
    for (const [i, die] of row.children.entries()) {
      stop(die);
      die.set({ scale: 1, y: 0 });
      for (const face of die.children) {
        face.active = face.name === `${dices[i]! + 1}`;
        face.color = 0xffffff;
      }
    }
  }

  // ---- the cat's turn

  /** Shows the cat's call in her speech bubble. Her glove shows the count, then a fist, then the face of the dice. */
  private nextPerson(called: Call) {
    const { gloveNode } = this;
    this.showAiTalk(called);
    const signs = [called.count, 0, called.face + 1];
    signs.forEach((number, i) => {
      this.after(i * 0.6, () => {
        this.act('chu', 1);
        gloveNode.active = true;
        for (const sign of gloveNode.children) sign.active = sign.name === `${number}`;
        run(gloveNode, set({ scale: 0.75 }), to(0.14, { scale: 1 }, backOut));
        if (number) Lite.audio.playAudio('比手势');
      });
    });
    this.after(signs.length * 0.6, () => {
      gloveNode.active = false;
      const [mood, signs] = this.opponent.mood;
      this.act(mood, 0, undefined, signs);
      this.hopDice(called.face);
      this._nowCallIndex = 1;
      this.yourTurn(true);
    });
  }

  private showAiTalk(called: Call) {
    this.showCall(called, 'aiLayout');
    this.talk(called, 2);
  }

  /** Shows a call or a text in the cat's bubble. */
  private talk(said: Call | string, seconds: number) {
    const { aiTalkNode } = this;
    Lite.audio.playAudio('btnClick');
    const isLine = typeof said === 'string';
    aiTalkNode.child('line')!.active = isLine;
    aiTalkNode.child('call')!.active = !isLine;
    if (isLine) (aiTalkNode.child('line') as Label).text = said;
    else writeCall(aiTalkNode.child('call')!, said);
    stop(aiTalkNode);
    run(
      aiTalkNode,
      set({ active: true, scale: 0 }),
      to(0.5, { scale: 1 }, backOut),
      wait(seconds),
      to(0.12, { scale: 0 }),
      hide,
    );
  }

  /** Makes the player's dice hop if they count for this face. */
  private hopDice(face: number) {
    for (const die of this.playerDices.children) if (countsFor(face, die)) jump(die, 0);
  }

  /** Writes the current call on the board. */
  private showCall(called: Call | null, who?: 'plLayout' | 'aiLayout') {
    this.sumLabel.text = called ? TOGETHER : '';
    this.ruleNode.active = !called;
    if (this._playerWin + this._aiWin) this.ruleNode.text = `你 ${this._playerWin} : ${this._aiWin} 猫姐\n先赢三局`;
    for (const side of this.playerTalkNode.children) {
      side.active = side.name === who;
      if (!side.active || !called) continue;
      writeCall(side, called);
      run(side, set({ scale: 0.7 }), to(0.2, { scale: 1 }, backOut));
    }
  }

  /** Lets the cat answer the player's last call. Turning the dial in the meantime does not change the call. */
  private answer() {
    const { opponent, _player } = this;
    const called = opponent.aiFollowCallDice(_player.call);
    if (called) {
      // Mark the player's last die again: it is still chosen.
      this.choose(this._selectDian);
      return this.nextPerson(called);
    }
    this.talk(OPEN, 2);
    this.act('chu', 1);
    this.decideGame(winOrLoseLogic.isWin(opponent.person.dices, _player.dices, _player.call), _player.call, 1);
  }

  // ---- the player's turn

  private get isMyTurn() {
    return this._player.callDiceState === callState.KAISAI && this.isPlaying;
  }

  private choose(pip: number) {
    this.callBtn.children.forEach((button, i) => {
      button.child('selected')!.active = i === pip - 1;
      button.child('weiSelect')!.active = i !== pip - 1;
    });
  }

  /**
   * A reasonable call for the player, judged by their own dice and the cat's face. Null if the player should rather open
   * the cups.
   */
  private get advice(): Call | null {
    const { opponent, _player } = this;
    const standing = this._isPlayerStartCall ? null : opponent.person.call;
    const own = (face: number) => countOf(_player.dices, face);
    if (standing && own(standing.face) + opponent.seems < standing.count) return null;
    // Do not suggest calling ones: after that, only a higher number of ones can be called.
    const calls = callsAfter(standing).filter(({ face }) => face > 0);
    return calls.length ? calls.reduce((a, b) => (own(b.face) > own(a.face) ? b : a)) : null;
  }

  /** If the player hesitates, returns the button for a reasonable move. */
  override get dueThings() {
    if (!this.isMyTurn || this._addTime < WONDERS) return [];
    const { advice, callBtn, callDiceNode, kaiShaiNode, list } = this;
    if (!advice) return [kaiShaiNode];
    if (this._selectDian !== advice.face + 1) return [callBtn.children[advice.face]!];
    return [advice.count === this.selectIndex ? callDiceNode : list.node];
  }

  /** On the dial, the guiding hand taps the side that brings the suggested count nearer. Moves `hold` there. */
  override moveOf(thing: Node) {
    const { advice, list } = this;
    // The dial is mirrored: lower counts have a greater x.
    if (thing === list.node && advice)
      thing.child('hold')!.x = advice.count < this.selectIndex ? list.deltaX : -list.deltaX;
    return super.moveOf(thing);
  }

  private onBtnDicesIndex(pip: number) {
    if (!this.isMyTurn) return;
    this._selectDian = pip;
    this.choose(pip);
    this.hopDice(pip - 1);
  }

  private onUIScrollSelect({ type, index }: Selection) {
    if (type === 2) this.selectIndex = index ? 11 - index : 3;
  }

  private onBtnCallDice() {
    if (!this.isMyTurn) return;
    // The dial may still be turning. Let it stop at once, so that `selectIndex` is the chosen count.
    this.list.settle();
    const { opponent, _player } = this;
    const called = { face: this._selectDian - 1, count: this.selectIndex };
    this.choose(0);
    if (!this._isPlayerStartCall && !isHigher(called, opponent.person.call)) return this.refuse();
    _player.call = called;
    this._isPlayerStartCall = false;
    this._nowCallIndex = 0;
    this.yourTurn(false);
    this.showCall(called, 'plLayout');
    Lite.audio.playAudio('叫骰');
    this.act('xiang', 1);
    this.after(1, () => this.answer());
  }

  /** Shows on the board why a call was refused, and marks the chosen die again. */
  private refuse() {
    const { sumLabel } = this;
    const { face, count } = this.opponent.person.call;
    Lite.ui.showToast('不能这样叫噢');
    sumLabel.text = !face ? MORE_ONES : this.selectIndex < count ? FEWER : HIGHER;
    run(sumLabel, ...[1.2, 1, 1.2, 1].map((scale) => to(0.14, { scale })));
    this.after(0.4, () => this.isMyTurn && this.choose(this._selectDian));
  }

  private onBtnKaiShai() {
    if (!this.isMyTurn || this._isPlayerStartCall) return;
    const { opponent, _player } = this;
    const { call: called, dices } = opponent.person;
    this.yourTurn(false);
    this.decideGame(!winOrLoseLogic.isWin(dices, _player.dices, called), called);
  }

  // ---- the cups are opened

  /** Opens the cups after `seconds`. If this was the last game, the result of the level is certain now. */
  private decideGame(isWin: boolean, called: Call, seconds = 0) {
    const isLast = (isWin ? this._playerWin : this._aiWin) + 1 === GAMES_TO_WIN;
    const left = seconds + COUNT_SECONDS + PAUSE_SECONDS;
    if (isLast && isWin) this.winIn(left);
    else if (isLast) this.loseIn(left);
    this.after(seconds, () => this.aiKaiShai(isWin, called));
  }

  private aiKaiShai(isWin: boolean, called: Call) {
    const { aibeizi, aiDices, playerDices, playerbeizi, opponent, _player } = this;
    _player.callDiceState = callState.WU;
    Lite.audio.playAudio('开骰子');
    run(
      aibeizi,
      together(by(0.25, { y: 90, x: -60 }, sineOut), by(0.25, { angle: 40 }), to(0.25, { opacity: 0 })),
      hide,
    );
    playerbeizi.child('open')!.active = false;
    aiDices.active = true;
    // Dim the dice that do not count, and let the others jump up, one after the other.
    const dice = [...aiDices.children, ...playerDices.children];
    for (const die of dice) if (!countsFor(called.face, die)) faceOf(die).color = DIM;
    for (const [i, die] of dice.filter((die) => countsFor(called.face, die)).entries()) jump(die, 0.25 + i * 0.08);
    const counts = [opponent.person, _player].map(({ dices }) => countOf(dices, called.face));
    this.after(0.9, () => {
      this.sumLabel.text = `一共有${counts[0]! + counts[1]!}个！`;
      run(this.sumLabel, set({ scale: 1.5 }), to(0.3, { scale: 1 }, backOut));
      for (const [i, label] of this.extraLabels.entries()) {
        const extra = counts[i]! - 5;
        if (extra > 0) label.text = `豹子 +${extra}`;
        run(label, set({ scale: 0 }), to(0.3, { scale: 1 }, backOut));
      }
    });
    this.after(COUNT_SECONDS, () => this.gameEnd(isWin));
  }

  private gameEnd(isWin: boolean) {
    const { opponent, _player } = this;
    opponent.person.callDiceState = _player.callDiceState = callState.WU;
    const wins = isWin ? ++this._playerWin : ++this._aiWin;
    const isLast = wins === GAMES_TO_WIN;
    Lite.audio.playAudio(isWin ? '胜利' : '失败');
    this.act(isWin ? 'daiji' : isLast ? 'shajiao' : 'kaixin', 0);
    if (isWin) this.aiTalkLose();
    else this.aiTalkWin(isLast);
    this.after(1, () => this.drinkWine(isWin ? this.aiWine : this.playWine, wins));
    if (isWin) {
      this.after(1, () => this.act('he', 1, () => this.act('daiji', 0)));
      run(this.blushNode, wait(2.4), show, to(0.6, { opacity: wins * 85 }));
    }
    if (isLast) return this.after(2.2, () => this.tellWinner(isWin));
    this.after(PAUSE_SECONDS, () => {
      this.act('daiji', 0);
      this.showCall(null);
      this._nowCallIndex = isWin ? 0 : 1;
      this.gameStart();
    });
  }

  /** Shows in large letters who has won the level. */
  private tellWinner(isWin: boolean) {
    const { ruleNode } = this;
    this.showCall(null);
    ruleNode.text = isWin
      ? `${this._playerWin} : ${this._aiWin}\n今晚你赢了！`
      : `${this._playerWin} : ${this._aiWin}\n猫姐赢了`;
    run(ruleNode, set({ scale: 0.4 }), to(0.3, { scale: 0.9 }, backOut));
  }

  private drinkWine(glass: Node, sip: number) {
    Lite.audio.playAudio('饮酒');
    run(
      glass,
      together(to(0.3, { angle: glass === this.aiWine ? 16 : -16 }), by(0.3, { y: 26 })),
      wait(0.4),
      together(to(0.3, { angle: 0 }), by(0.3, { y: -26 })),
    );
    this.scheduleOnce(() => {
      glass.child(SIPS[sip - 1]!)!.active = false;
    }, 0.5);
  }

  // ---- what the cat says

  private aiTalkLose() {
    this._loseRan = (this._loseRan + 1) % LOSE.length;
    this.talk(LOSE[this._loseRan]!, 3);
  }

  private aiTalkWin(isFinal: boolean) {
    if (++this._winRan >= WIN.length) this._winRan = 2;
    this.talk(WIN[isFinal ? draw(2) : this._winRan]!, 3);
  }

  private readonly shechduleWait = () => {
    if (this.isPlaying && ++this._addTime % HURRIES_EVERY_SECONDS === 0 && !this.isWait) this.talk(WAIT, 2);
  };

  protected override ended(isWin: boolean) {
    this.hasEnded = true;
    this.unschedule(this.shechduleWait);
    if (!isWin) this.aiWine.active = this.playWine.active = false;
    if (isWin) Lite.audio.playAudio('变干净');
  }
}

/** Returns the visible side of a die. */
const faceOf = (die: Node) => die.children.find(({ active }) => active)!;

/** Whether a die counts for this face. Ones count for every face. */
const countsFor = (face: number, die: Node) => [`${face + 1}`, '1'].includes(faceOf(die).name);

const jump = (die: Node, delay: number) =>
  run(die, wait(delay), by(0.1, { y: 26 }, sineOut), by(0.12, { y: -26 }, sineIn));

/** Writes a call into the bubble or onto the board, as a count and a die. */
function writeCall(plate: Node, { face, count }: Call) {
  (plate.child('call') as Label).text = `${count}个`;
  for (const die of plate.child('dian')!.children) die.active = die.name === `${face + 1}`;
}
