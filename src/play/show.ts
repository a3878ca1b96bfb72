// Lets picture tools see the game: `?shot` stands still until the tool steps it, `?level=5` goes straight into a level,
// `?play=win` plays it and stops at the moments worth a picture.

import { world } from '../engine';
import { bus } from '../host';
import { Lite } from '../script/framework/Lite';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import type { Stage } from '../stage/stage';
import { Hand, type Plays } from './hand';

const FRAME = 1 / 30;
const plays = import.meta.glob<{ default: Plays }>('../levels/level*/plays.ts');

const turn = () => new Promise((done) => setTimeout(done));

export async function show(stage: Stage) {
  const asked = new URLSearchParams(location.search);
  const step = (seconds: number) => stage.step(seconds);
  const until = async (condition: () => unknown) => {
    // Nothing is drawn meanwhile: pictures that nobody waits for would pile up.
    while (!condition()) {
      world.step(FRAME);
      await turn();
    }
  };
  /** Any window over the shown screen. */
  const open = (name: string, data: unknown) => Lite.entity.showEntity(name, Lite.ui.canvas.children.at(-1)!, data);
  /** Where the play waits for its picture. */
  const tidora = { stage, open, step, world, hand: new Hand(), mark: '', goOn: () => {}, isThere: false };
  Object.assign(window, { tidora });

  if (asked.has('level')) {
    const level = Number(asked.get('level'));
    localStorage.setItem('AGREEMENT', 'true');
    await until(() => world.scene.name === 'Main' && Lite.ui.getUIForm('homeForm'));
    Lite.data.setPower(99);
    bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);
    await until(() => Lite.myGame.map);
    tidora.isThere = true;
    const playthrough = asked.get('play') as keyof Plays | null;
    if (playthrough) {
      const { default: all } = await plays[`../levels/level${level}/plays.ts`]!();
      const onMark = (mark: string) => {
        stage.draw();
        tidora.mark = mark;
        return new Promise<void>((goOn) => Object.assign(tidora, { goOn }));
      };
      const hand = new Hand(onMark);
      hand.wait(1.5);
      await onMark('start');
      await all[playthrough]?.(hand);
      await onMark('end');
      await until(() => Lite.ui.getUIForm('endForm')?.node.active);
      hand.wait(1);
      await onMark('result');
      hand.wait(9);
      await onMark('stars');
      tidora.mark = 'over';
    }
  }
  tidora.isThere = true;
  if (!asked.has('shot')) stage.run();
}
