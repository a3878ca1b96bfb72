// The television with its drama, the remote control, and a cat that watches.

import {
  Animated,
  by,
  Component,
  forever,
  inTurn,
  Label,
  Node,
  type NodeProps,
  pictures,
  run,
  Sprite,
  sineInOut,
  stop,
  to,
  WHITE,
} from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { button, title } from '../../resources/ui';
import { ButtonEx } from '../../script/framework/ui/ButtonEx';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { KEYS, PANEL, SCREEN, SLOTS, STAGE } from './places';
import { Kuang, levelMap81 } from './rules';
import sounds from './sounds';
import { LETTERS, LINES } from './texts';

const pic = pictures<typeof art>(sheet);
type Picture = keyof typeof art & string;

const BREATH = forever(inTurn(by(1.3, { scaleX: 0.014 }, sineInOut), by(1.3, { scaleX: -0.014 }, sineInOut)));

/** The pulsing motion of a button that the player has to touch. */
const CALLS = { autoScale: true, scaleMax: 1.06, scaleMin: 0.94, zoomTime: 0.5 };

class Breathes extends Component {
  override onEnable() {
    stop(this.node);
    run(this.node, BREATH);
  }
}

/** The motion of the tail of the cat that watches. */
const SWAYS = forever(inTurn(to(1.1, { angle: 9 }, sineInOut), to(1.4, { angle: -5 }, sineInOut)));

/** An animal or item in a scene: its picture, and its position relative to the middle of the scene's lower edge. */
type Prop = [what: Picture, x: number, y?: number, more?: NodeProps];

/**
 * The scene of each line: who speaks, and what is behind and in front of the speaker. `light` tints the palace for the
 * time of day.
 */
const SCENES: { light: number; speaker: Prop; behind?: Prop[]; front?: Prop[] }[] = [
  { light: 0x9fa6e6, speaker: ['弃妃', -150], behind: [['侍卫', 190]] },
  { light: 0xffffff, speaker: ['偷鱼', -160], behind: [['圣怒', 170]] },
  { light: 0xffe0d0, speaker: ['圣怒', -170], front: [['tub', 170, -8]] },
  { light: 0xd8f0ff, speaker: ['弃妃', 0, 26], front: [['tub', 0, -16]] },
  { light: 0xffe9b8, speaker: ['圣心', -170], front: [['petition', 130, -2]] },
  { light: 0xf2c9a0, speaker: ['asleep', 60, -12, { scaleX: 0.9, scaleY: 0.74 }], behind: [['beam', 0]] },
];

const standing = (name: string, [what, x, y = 0, more]: Prop) =>
  new Sprite(name, pic(what), { x: SCREEN.x + x, y: STAGE + y, anchorY: 0, ...more });

const scenes = () =>
  SCENES.map(({ light, speaker, behind = [], front = [] }, i) =>
    new Node(`layer${i + 1}`).add(
      new Sprite('palace', pic('palace'), { ...SCREEN, color: light }),
      ...behind.map((prop) => standing(prop[0], prop).with(Breathes)),
      standing('speaker', speaker).with(Breathes),
      ...front.map((prop) => standing(prop[0], prop)),
    ),
  );

const letters = Object.fromEntries(LETTERS.map((letter) => [letter, pic(`字${letter}` as Picture)]));

/** Creates a row of slots for each line, one slot per character. `echo` shows the character while the line is said. */
const rows = () =>
  LINES.map((line, i) =>
    new Node(`line${i + 1}`).add(
      ...Array.from(line, (letter, at) =>
        new Node(String(at), { x: SCREEN.x + (at - (line.length - 1) / 2) * 67, y: SLOTS }).add(
          new Sprite('line', WHITE, { y: -8, width: 52, height: 4, color: 0xffd978 }),
          new Sprite('echo', letters[letter]!, { y: 25, active: false }),
        ),
      ),
    ),
  );

function level81() {
  const tv = new Sprite('tv', pic('tv'), SCREEN);
  const place = { x: PANEL, y: SCREEN.y - 138 };
  const red = new Sprite('red', pic('red'), place).with(ButtonEx, CALLS);
  const blue = new Sprite('blue', pic('blue'), place);
  const logo = new Sprite('logo', pic('logo'), { x: SCREEN.x, y: SCREEN.y + 50 });
  const captions = (['logo1', 'logo2', 'logo3'] as const).map(
    (name, i) => new Sprite(name, pic(name), { x: SCREEN.x + (i - 1) * 256, y: SLOTS + 34 }),
  );
  const titleGroup = new Node('titleGroup').add(
    new Sprite('palace', pic('palace'), { ...SCREEN, color: 0xe8b0a0 }),
    logo,
    ...captions,
  );
  const clocks = [3, 2, 1].map((number) =>
    title(`clock${number}`, String(number), { fontSize: 130, color: 0x5a4a3a, outlineWidth: 0, shadow: false }),
  );
  const counter = new Node('layer8', { x: SCREEN.x, y: SCREEN.y }).add(
    new Sprite('leader', pic('leader'), { y: 40 }).add(...clocks),
    new Label('remember', '忘了台词就点屏幕', {
      y: SLOTS - SCREEN.y + 28,
      fontSize: 42,
      color: 0xffe59a,
    }),
  );
  const screen = new Node('screen', SCREEN);
  const wordNode = new Node('word1');
  const allScoreLabel = new Label('allScore', '100', { x: PANEL, y: SCREEN.y + 146, fontSize: 50, color: 0xff8a5c });
  const overLabel = new Label('over', '10', { x: -44, y: -24, fontSize: 92, color: 0xd9483b });
  const btnOver = button('btnOver', { face: 'coral', text: '谢恩', fontSize: 44, width: 220, height: 96, y: -250 });
  Object.assign(btnOver.getComponent(ButtonEx)!, CALLS);
  const gameEndLayer = new Node('gameEndLayer').add(new Sprite('edict', pic('edict'), { y: 30 }), overLabel, btnOver);
  const lines = new Sprite('lines', pic('lines'), { ...SCREEN, mode: 'tiled' });
  const [theScenes, theRows] = [scenes(), rows()];
  const keys = KEYS.map((spot, i) => {
    const word = new Sprite('word', null, { y: 3 });
    return new Sprite(`kuang${i}`, pic('key'), spot).add(word).with(Kuang, { word });
  });
  const viewer = new Node('viewer', { x: -500, y: -262 }).add(
    new Sprite('tail', pic('tail'), { anchorX: 300 / 420, anchorY: 1 - 372 / 420, x: 71, y: -127 }).with(Animated, {
      actions: [SWAYS],
    }),
    new Sprite('cat', pic('viewer')),
  );
  const parts = levelParts(pic('room'), {
    behind: [
      ...theScenes,
      tv,
      titleGroup,
      counter,
      ...theRows,
      wordNode,
      lines,
      new Sprite('glass', pic('glass'), { x: SCREEN.x, y: SCREEN.y }),
      screen,
      red,
      blue,
      allScoreLabel,
    ],
    things: keys,
    front: [viewer, new Sprite('popcorn', pic('popcorn'), { x: 486, y: -286 }), gameEndLayer],
  });
  return levelRoot(81, parts).with(levelMap81, {
    ...parts,
    tv,
    red,
    blue,
    titleGroup,
    logo,
    captions,
    screen,
    counter,
    clocks,
    scenes: theScenes,
    rows: theRows,
    wordNode,
    gameEndLayer,
    btnOver,
    allScoreLabel,
    overLabel,
    letters,
  });
}

export default levelBundle(81, { map: level81, sheet, hint, sounds });
