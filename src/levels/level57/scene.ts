// The exam paper on a table.

import { type Effect, Node, Particles, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { button } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import hint3 from './hint3.webp';
import { levelMap57 } from './rules';
import sounds from './sounds';
import { DISH, PAINTING, PAPER, SENTENCES, STAMP } from './texts';

const pic = pictures<typeof art>(sheet);

/** Petals of a cherry tree nearby. */
const PETALS: Effect = {
  pictures: [pic('petal')],
  rate: 1.1,
  life: [7, 10],
  area: [1500, 20],
  direction: [250, 285],
  speed: [60, 110],
  size: [[0.6, 1.1], 1],
  spin: [-60, 60],
  fade: [1, 1, 0],
};

const most = Math.max(...SENTENCES.map(({ gaps }) => gaps.length));

/** Creates the punctuation marks, which lie in the dish. */
const marks = () =>
  Array.from({ length: most }, (_, i) => {
    const [across, up] = [((i * 0.618) % 1) - 0.5, ((i * 0.381) % 1) - 0.5];
    return new Sprite(`停顿${i + 1}`, pic('停顿'), {
      x: DISH.x + across * 110,
      y: DISH.y + up * 22,
      angle: ((i * 53) % 70) - 35,
    });
  });

function level57() {
  const gaps = SENTENCES.map((sentence, i) =>
    sentence.gaps.map((spot, at) => new Node(`slash${i + 1}-${at + 1}`, { ...spot, width: 70, height: 120 })),
  );
  const titles = ([1, 2, 3] as const).map((number) => {
    const text = pic(`句${number}`);
    return new Node(`title${number}`).add(
      new Sprite('text', text, { y: PAPER.y + (PAPER.height - text.height) / 2 }),
      new Sprite('painting', pic(`画${number}`), { ...PAINTING, scale: 1.08 }),
    );
  });
  const win = new Sprite('win', pic('win'), { ...STAMP, angle: -8, active: false });
  const fail = new Sprite('fail', pic('fail'), { ...STAMP, angle: -8, active: false });
  const arm = new Sprite('arm', pic('arm'), { x: STAMP.x, y: STAMP.y + 180 });
  const tips = new Sprite('tips', pic('tips'), { x: -48, y: DISH.y });
  const btnRest = button('btnRest', { face: 'honey', text: '重来', width: 150, height: 92, x: 298, y: DISH.y });
  const btnPapers = button('btnPapers', {
    face: 'coral',
    text: '交卷',
    width: 190,
    height: 92,
    fontSize: 42,
    x: 490,
    y: DISH.y,
  });
  const parts = levelParts(pic('room'), {
    behind: [...titles, win, fail, tips, btnRest, btnPapers],
    places: gaps.flat(),
    things: marks(),
    front: [arm, new Particles('petals', PETALS, { y: 400 })],
  });
  return levelRoot(57, parts).with(levelMap57, { ...parts, titles, gaps, win, fail, arm, tips, btnRest, btnPapers });
}

export default levelBundle(57, { map: level57, sheet, hint: [hint1, hint2, hint3], sounds });
