// The classroom.

import { type Effect, Label, Layout, Node, Particles, pictures, Sprite, TextField } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { walkingCat } from '../../resources/cat/walking';
import type art from './art';
import sheet from './art?sheet';
import { level64PutRotate } from './clock';
import hint from './hint.webp';
import { CLOCK, DESK, FIELD, FIGURE, FLOWER, FOUND, SLATE } from './places';
import { levelMap64 } from './rules';
import sounds from './sounds';
import { STROKES, type Stroke, strList } from './texts';

const pic = pictures<typeof art>(sheet);

/** Chalk dust in the evening sun. */
const DUST: Effect = {
  pictures: [pic('mote')],
  rate: 5,
  life: [5, 8],
  area: [1300, 500],
  direction: [20, 160],
  speed: [6, 18],
  size: [[0.5, 1.4], 1],
  fade: [0, 0.8, 0],
};

function level64() {
  const strokes = new Node('strokes').add(
    ...(Object.keys(STROKES) as Stroke[]).map((name) => new Sprite(name, pic(`笔画/${name}`))),
  );
  const letters = new Node('letters', { active: false }).add(
    ...[...new Set(strList)].map((text) => new Sprite(text, pic(`字/${text}` as keyof typeof art))),
  );
  strokes.add(new Sprite('eyes', pic('eyes'), { y: 33, active: false }));
  strokes.add(new Sprite('smile', pic('smile'), { y: -14, active: false }));
  const drawing = new Node('drawing');
  const figure = new Node('figure', FIGURE).add(strokes, drawing);
  const { columns, rows, pitch } = FOUND;
  const layout = new Node('layout', { x: FOUND.x, y: FOUND.y, width: columns * pitch, height: rows * pitch });
  layout.with(Layout, { type: 'grid', columns, spacing: pitch - FOUND.size, from: 'start' });
  const words = new Label('words', '', { fontSize: 42, width: FIELD.width - 40, height: FIELD.height });
  const edibox = new Sprite('editBox', pic('field'), FIELD)
    .add(words)
    .with(TextField, { words, placeholder: '写下一个字' });
  const catAnimNode = walkingCat('cat', { x: -60, y: DESK - 110, scale: 0.42 });
  const bubbleNode = new Sprite('bubble', pic('bubble'), { y: DESK + 20, anchorY: 0, active: false });
  const hand = new Sprite('hand', pic('hand'), { ...CLOCK, anchorY: 0.93, angle: 130 }).with(level64PutRotate);
  const slate = new Sprite('slate', pic('slate'), { x: SLATE.x, y: SLATE.y - 12 });
  const place = new Node('小红花', { ...SLATE, y: SLATE.y - 18 });
  const parts = levelParts(pic('room'), {
    behind: [figure, edibox, layout, letters, slate, hand],
    places: [place],
    things: [new Sprite('小红花', pic('小红花'), FLOWER)],
    front: [catAnimNode, bubbleNode, new Particles('dust', DUST, { y: 40 })],
  });
  return levelRoot(64, parts).with(levelMap64, {
    ...parts,
    figure,
    strokes,
    drawing,
    letters,
    layout,
    edibox,
    catAnimNode,
    bubbleNode,
  });
}

export default levelBundle(64, { map: level64, sheet, hint, sounds });
