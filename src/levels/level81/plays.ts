import { stop } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { Kuang, type levelMap81 } from './rules';
import { LINES } from './texts';

/** Returns the key with the character that is due, or else any key. */
function dueKey({ map }: Hand<levelMap81>) {
  const keys = map.showItemNode.children.filter(({ active }) => active);
  return keys.find((key) => key.getComponent(Kuang)!.typename === map.due) ?? keys[0]!;
}

/** Waits until the keys work. */
const untilOpen = (hand: Hand<levelMap81>) =>
  hand.until(() => hand.map.showItemNode.children.some(({ active }) => active));

/** Enters the line. After a wrong key, tries again. */
function repeat(hand: Hand<levelMap81>, line: string, until = line.length) {
  for (let tries = 0; hand.map.line === line && hand.map._step < until && tries < 60; tries++) {
    hand.tap(dueKey(hand));
    // After a wrong key, the keys do not work for a moment.
    hand.wait(hand.map.isForbidden ? 0.5 : 0.1);
  }
}

/** Shows all lines at once while the picture for the hint is taken. */
async function tellAll(hand: Hand<levelMap81>) {
  const { rows, scenes, _level: now } = hand.map;
  const show = (isTold: boolean) => {
    scenes[now]!.active = !isTold;
    rows.forEach((row, i) => {
      row.set(
        isTold ? { active: true, scale: 0.82, y: 290 - i * 60, x: -8 } : { active: i === now, scale: 1, y: 0, x: 0 },
      );
      for (const slot of row.children) {
        const echo = slot.child('echo')!;
        stop(echo);
        echo.set({ active: isTold, opacity: 255 });
      }
    });
  };
  show(true);
  await hand.mark('hint "六句话依次来，每句从头点到尾"');
  show(false);
}

export default {
  isGame: true,

  async win(hand) {
    hand.inOrder();
    hand.tap('red');
    hand.wait(2.4);
    await hand.mark('card');
    hand.wait(1.2);
    await hand.mark('count');
    untilOpen(hand);
    hand.wait(2.6);
    await hand.mark('said');
    await tellAll(hand);
    for (const [i, line] of LINES.entries()) {
      repeat(hand, line, line.length - 2);
      await hand.mark(`line ${i + 1}`);
      repeat(hand, line);
      if (line !== LINES.at(-1)) untilOpen(hand);
    }
    hand.wait(4.5);
    await hand.mark('edict');
    hand.tap('btnOver');
  },
} satisfies Plays<levelMap81>;
