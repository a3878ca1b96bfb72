// Lets the screenshot tools control the game in the browser. With `?shot`, time stands still until a tool advances it.
// `?level=5` starts a level, even a locked one. `?form=boxForm` opens a template screen.

import { addBundle } from '../bundles';
import { isMoving, type Node, seedRandom, world } from '../engine';
import { bus } from '../host';
import { settings } from '../host/settings';
import { BundleMgr } from '../script/framework/BundleMgr';
import type { EntityData, EntityName } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';
import type { FormName } from '../script/framework/ui/UIForm';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import type { Stage } from '../stage/stage';
import { Bundles } from '../templates/framework/Bundles';
import { Hand, type Plays } from './hand';
import { recipeOf } from './recipe';

const FRAME = 1 / 30;
/**
 * Seed of every playthrough, so that its pictures are always the same. With this seed, the dice of level 66 are a good
 * example of the level's rules.
 */
const LUCK = 164;
/** Names of nodes that help the player: rings around unfinished spots, discs behind items that are due, tool copies. */
const SIGNS = ['rest', 'due', '样子'];
const plays = import.meta.glob<{ default: Plays }>('../levels/level*/plays.ts');

const turn = () => new Promise((done) => setTimeout(done));

const until = async (condition: () => unknown) => {
  // Advance the game without drawing: frames that are not needed would pile up.
  while (!condition()) {
    world.step(FRAME);
    await turn();
  }
};

export class Show {
  readonly hand = new Hand();
  /** Whether levels with tools stop for a picture at every step. By default, they stop only at a few steps. */
  marksAll = false;
  /** Whether the requested screen is visible. */
  isThere = false;
  /** The name of the picture for which the playthrough is waiting. "over" after the last one. */
  mark = '';
  /** Continues the playthrough. Called when the picture `mark` has been taken. */
  goOn = () => {};

  private hidden: Node[] = [];

  /** Fingerprints of the level's steps, which are stored in the hint. See recipe.ts. */
  get recipe() {
    return recipeOf(Lite.myGame.map!);
  }

  constructor(readonly stage: Stage) {}

  step(seconds: number) {
    this.stage.step(seconds);
  }

  /** Opens any window above the current screen. */
  open<Name extends EntityName>(name: Name, data: EntityData<Name>) {
    Lite.entity.showEntity(name, Lite.ui.canvas.children.at(-1)!, data);
  }

  /** Starts a level, whatever was shown before. */
  async enter(level: number) {
    this.mark = '';
    this.isThere = false;
    if (Lite?.myGame?.gameStarted) bus.sendEventImmediately(FrameworkEvent.GAME_STATE_OVER, null);
    // The level may have ended by itself, and still show its own result. Leave it.
    else if (Lite?.ui?.getUIForm('gameForm')) Lite.myGame.gameOverReturnHome();
    await until(() => world.scene.name === 'Main' && Lite.ui.getUIForm('homeForm'));
    Lite.data.setPower(99);
    bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);
    await until(() => Lite.myGame.map);
    this.isThere = true;
  }

  /** Waits for the home screen. */
  async visitHome() {
    this.isThere = false;
    await until(() => world.scene.name === 'Main' && Lite.ui.getUIForm('homeForm')?.node.active);
    this.isThere = true;
  }

  /** Opens the cat house directly, without the tap that opens it for players. */
  async visitCat() {
    this.isThere = false;
    await until(() => world.scene.name === 'Main' && Lite.ui.getUIForm('homeForm'));
    const open = () => Lite.ui.pushUIForm('catHouse', null);
    if (!Lite.ui.hasUIForm('catHouse')) BundleMgr.loadCatHouseBundle({ done: open, overlay: false });
    await until(() => Lite.ui.getUIForm('catHouse')?.node.active);
    this.isThere = true;
  }

  /** Opens a template screen above the home screen. */
  async pushForm(name: FormName) {
    this.isThere = false;
    for (const bundle of [Bundles.boxform, Bundles.nativeform]) addBundle(bundle, () => import('../templates/bundle'));
    await until(() => world.scene.name === 'Main' && Lite.ui.getUIForm('homeForm'));
    const { samples } = await import('../templates/samples');
    Lite.ui.destroyUIForm(name);
    Lite.myGame.gameCoin = 120;
    Lite.ui.pushUIForm(name, samples[name], null, Bundles.boxform);
    await until(() => Lite.ui.getUIForm(name)?.node.active);
    this.isThere = true;
  }

  /** Plays the current level to its end. With `seesResult`, also waits for the result screen. */
  async play(level: number, name: keyof Plays, seesResult: boolean) {
    const play = (await plays[`../levels/level${level}/plays.ts`]?.())?.default[name];
    if (typeof play !== 'function') throw new Error(`level ${level} has no playthrough "${name}"`);
    let isWon: boolean | undefined;
    bus.addListener(FrameworkEvent.GAME_LEVEL_END, {}, (isWin) => {
      isWon ??= isWin;
    });
    const hand = new Hand((mark) => this.pause(mark));
    hand.marksAll = this.marksAll;
    seedRandom(LUCK);
    hand.wait(1.5);
    await hand.mark('start');
    await play(hand);
    await hand.mark('end');
    // Some levels end by themselves and show their own result.
    const isOver = () => Lite.myGame.isGameOver || !Lite.myGame.gameStarted;
    for (let left = 10; left > 0 && !isOver(); left -= FRAME) hand.wait(FRAME);
    if (!isOver()) throw new Error(`the playthrough "${name}" is finished, but the level is not over`);
    if (name === 'win' && !(isWon ?? Lite.data.getLevelStar(level)))
      throw new Error(`the playthrough "win" loses level ${level}`);
    hand.wait(0.8);
    await hand.mark('ending');
    if (seesResult && Lite.myGame.isGameOver) {
      await until(() => Lite.ui.getUIForm('endForm')?.node.active);
      hand.wait(1);
      await hand.mark('result');
      hand.wait(9);
      await hand.mark('stars');
    }
    this.mark = 'over';
  }

  /** Waits until hopping items have come to rest. */
  rest() {
    const moves = (node: Node): boolean => (node.state.tss && isMoving(node)) || node.children.some(moves);
    const level = this.hand.find('level');
    for (let seconds = 0; seconds < 0.6 || (seconds < 2.5 && moves(level)); seconds += FRAME) world.step(FRAME);
  }

  /**
   * Hides everything but the level itself: the buttons of the screen, particles, and the signs and hands that help
   * players.
   */
  bare(keepsHands = false) {
    const passing = (node: Node): Node[] =>
      'emitter' in node || SIGNS.includes(node.name) || (!keepsHands && node.name === 'pointer')
        ? [node]
        : node.children.flatMap(passing);
    const around = this.hand.find('gameForm').children.filter(({ name }) => name !== 'level');
    this.hidden = [...around, ...passing(this.hand.find('level'))].filter(({ active }) => active);
    for (const node of this.hidden) node.active = false;
    this.stage.draw();
  }

  /** Shows what `bare` has hidden. */
  dress() {
    for (const node of this.hidden.splice(0)) node.active = true;
  }

  private pause(mark: string) {
    this.stage.draw();
    this.mark = mark;
    return new Promise<void>((goOn) => {
      this.goOn = () => {
        this.mark = '';
        goOn();
      };
    });
  }
}

export async function show(stage: Stage) {
  const asked = new URLSearchParams(location.search);
  localStorage.setItem(`${settings.storeName}/AGREEMENT`, 'true');
  const tidora = new Show(stage);
  Object.assign(window, { tidora });
  if (asked.has('level')) await tidora.enter(Number(asked.get('level')));
  const form = asked.get('form');
  if (form) await tidora.pushForm(form as FormName);
  tidora.isThere = true;
  if (!asked.has('shot')) stage.run();
}
