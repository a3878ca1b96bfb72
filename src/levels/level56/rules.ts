// The player puts nine words together into a sentence.

import { by, call, inTurn, type Node, repeat, run, shake, wait } from '../../engine';
import { type Help, pointAt } from '../../gameform/script/guide/pointing';
import { row } from '../../gameform/script/level/levelMap';
import { showReason } from '../../gameform/script/level/reason';
import type { LevelMapData } from '../../gameform/script/records';
import { Speech } from '../../gameform/script/shop/speech';
import { levelWordMap } from '../../gameform/script/word/levelWordMap';
import { levelWordTileItem, TURNS_SECONDS } from '../../gameform/script/word/levelWordTileItem';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { ANSWER, ANSWERS, NAME } from './texts';

/** Granny says this at the start. */
const ASKS = '把饼干拼成一句话！';
/** Granny says this when only the cat's name is missing. */
const INVITES = '按住卡飞别松手，\n捂热就变咖啡！';
/** Granny says this after a sentence that has the cat's name instead of "coffee", but is otherwise right. */
export const CORRECTS = '卡飞是猫！按住它，\n捂热才变咖啡！';
/** Granny says this after a wrong sentence to which `CORRECTS` does not apply. */
const WONDERS = '读不通呀！\n我煮的啥你最爱闻？';

const JUDGING_SECONDS = 2;
/** How long granny's words remain visible. */
const READING_SECONDS = 4.5;

const COFFEE = ANSWER.at(-1)!;
const SHAKES = repeat(3, shake(0.06, { angle: 9 }));

const tileOf = (node: Node) => node.getComponent(levelWordTileItem)!;

/** Returns the number of words before the first mistake, compared with the answer that fits best. */
const sensible = (words: string[]) =>
  Math.max(
    ...ANSWERS.map((answer) => {
      const wrong = words.findIndex((word, i) => word !== answer[i]);
      return wrong < 0 ? words.length : wrong;
    }),
  );

export class levelMap56 extends levelWordMap {
  /** Contains the tiles of the sentence. */
  wordLayout!: Node;
  /** Granny's speech bubble. */
  speech!: Node;
  private isJudging = false;
  /** A hand that shows that the tile with the cat's name has to be held. */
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

  private say(text: string) {
    this.speech.getComponent(Speech)!.say(text, READING_SECONDS);
  }

  private get sentence() {
    return this.wordLayout.children.map((tile) => tileOf(tile).myname);
  }

  /**
   * Returns the tile of the next word. If the sentence is already wrong, returns its last tile. The player has to take
   * out this tile.
   */
  override get dueThings(): Node[] {
    if (this.isJudging) return [];
    const { sentence } = this;
    const answer = ANSWERS.find((words) => sentence.every((word, i) => word === words[i]));
    if (!answer) return this.wordLayout.children.slice(-1);
    const due = answer[sentence.length];
    return [this.thing(due === COFFEE ? NAME : due!)!];
  }

  /**
   * The tile with the cat's name also shows the word for coffee for a moment, unless a hand demonstrates the long press:
   * the word then appears as slowly as for the player.
   */
  override showDue(help: Help) {
    super.showDue(help);
    const [due] = this.dueThings;
    if (due?.name === NAME && !this.pointer?.isValid) tileOf(due).hint();
  }

  protected override onChangeItemNumEx() {
    this.pointer?.destroy();
    this.pointer = undefined;
    if (this.isJudging) return;
    if (this.itemNumCur === ANSWER.length) this.judge();
    else if (this.itemNumCur === ANSWER.length - 1) this.invite();
  }

  /** If only the word "coffee" is missing, shows how to get it: a hand holds the tile with the cat's name. */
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
        call(() => tileOf(cat).hint(TURNS_SECONDS)),
        wait(TURNS_SECONDS + 0.5),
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
    // Granny is silent until the player can do what she says.
    this.speech.getComponent(Speech)!.hush();
    const wrong = tiles[right]!;
    run(wrong, SHAKES);
    showReason({ wrong });
    bus.sendEventImmediately(FrameworkEvent.SHOW_CAT_EMO, false);
    this.scheduleOnce(() => {
      if (!this.isPlaying) return;
      wrong.child('wrong')?.destroy();
      for (const tile of tiles.reverse()) tileOf(tile).resetPos();
      this.isJudging = false;
      this.say(isBrewed ? CORRECTS : WONDERS);
      Lite.audio.playAudio('咻xiu');
    }, JUDGING_SECONDS);
  }
}
