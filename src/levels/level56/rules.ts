// Nine words, one sentence.

import { by, call, inTurn, type Node, repeat, run, shake, wait } from '../../engine';
import { pointAt } from '../../gameform/script/guide/pointing';
import { row } from '../../gameform/script/level/levelMap';
import { showReason } from '../../gameform/script/level/reason';
import type { LevelMapData } from '../../gameform/script/records';
import { Speech } from '../../gameform/script/shop/speech';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { levelWordTileItem } from '../../gameform/script/word/levelWordTileItem';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { ANSWER, ANSWERS, ASKS, CORRECTS, INVITES, NAME, WONDERS } from './texts';

const JUDGING_SECONDS = 2;
/** Time for what granny says. */
const READING_SECONDS = 4.5;

const COFFEE = ANSWER.at(-1)!;
const SHAKES = repeat(3, shake(0.06, { angle: 9 }));

const tileOf = (node: Node) => node.getComponent(levelWordTileItem)!;

/** So many words make sense from the start. */
const sensible = (words: string[]) =>
  Math.max(
    ...ANSWERS.map((answer) => {
      const wrong = words.findIndex((word, i) => word !== answer[i]);
      return wrong < 0 ? words.length : wrong;
    }),
  );

export class levelMap56 extends levelWordMap {
  /** The sentence. */
  wordLayout!: Node;
  /** Time for what granny says. */
  speech!: Node;
  private isJudging = false;
  /** Shows how the cat's name is held. */
  private pointer?: Node;

  override readonly items = [
    row('', levelWordTileItem, ({ name }) => ({
      wordLayout: this.wordLayout,
      rests: () => this.isJudging || this.isWon,
      pun: name === NAME ? COFFEE : undefined,
    })),
  ];

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.scheduleOnce(() => this.say(ASKS), 1);
  }

  private say(text: string, seconds = READING_SECONDS) {
    this.speech.getComponent(Speech)!.say(text, seconds);
  }

  private get sentence() {
    return this.wordLayout.children.map((tile) => tileOf(tile).myname);
  }

  /** The next word of what the sentence may become, or the last one if it leads nowhere. */
  override get dueThings(): Node[] {
    if (this.isJudging) return [];
    const { sentence } = this;
    const answer = ANSWERS.find((words) => sentence.every((word, i) => word === words[i]));
    if (!answer) return this.wordLayout.children.slice(-1);
    const due = answer[sentence.length];
    return [this.thing(due === COFFEE ? NAME : due!)!];
  }

  /** The cat's name shows for a moment what it may become. */
  override showDue(turn?: number) {
    super.showDue(turn);
    const [due] = this.dueThings;
    if (due?.name === NAME) tileOf(due).hint();
  }

  protected override onChangeItemNumEx() {
    this.pointer?.destroy();
    this.pointer = undefined;
    if (this.isJudging) return;
    if (this.itemNumCur === ANSWER.length) this.judge();
    else if (this.itemNumCur === ANSWER.length - 1) this.invite();
  }

  /** Only the cat's name is left: a hand holds it until it has become something else. */
  private invite() {
    const cat = this.thing(NAME)!;
    const isLast = sensible([...this.sentence, COFFEE]) === ANSWER.length;
    if (!isLast || tileOf(cat).myname === COFFEE) return;
    this.say(INVITES);
    const press = { x: -14, y: 14 };
    this.pointer = pointAt(
      cat,
      inTurn(
        by(0.25, press),
        call(() => tileOf(cat).hint(1.6)),
        wait(2.1),
        by(0.25, { x: -press.x, y: -press.y }),
        wait(0.5),
      ),
    );
  }

  private judge() {
    const { sentence } = this;
    const tiles = [...this.wordLayout.children];
    const right = sensible(sentence);
    if (right === ANSWER.length) {
      Lite.entity.showEntity('ef_ganjing', this.node, null);
      Lite.audio.playAudio('变干净');
      return this.winIn(JUDGING_SECONDS);
    }
    this.isJudging = true;
    const isBrewed = sensible(sentence.map((word) => (word === NAME ? COFFEE : word))) === ANSWER.length;
    // Until the words are back one looks at them.
    this.say(isBrewed ? CORRECTS : WONDERS, JUDGING_SECONDS + READING_SECONDS);
    const wrong = tiles[right]!;
    run(wrong, SHAKES);
    showReason({ wrong });
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
    this.scheduleOnce(() => {
      if (!this.isPlaying) return;
      wrong.child('wrong')?.destroy();
      for (const tile of tiles.reverse()) tileOf(tile).resetPos();
      this.isJudging = false;
      Lite.audio.playAudio('咻xiu');
    }, JUDGING_SECONDS);
  }
}
