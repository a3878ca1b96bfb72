// The table in the bar, the things on it, and the cat behind it.

import {
  by,
  Figure,
  forever,
  inTurn,
  Label,
  Mask,
  Node,
  type NodeProps,
  pictures,
  run,
  Sprite,
  set,
  sineIn,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { pic as cat, catFigure } from '../../resources/cat/figure';
import { pic as ui } from '../../resources/pictures';
import { button } from '../../resources/ui';
import { Spoken } from '../../script/framework/ui/Spoken';
import { UIScrollSelectNew } from '../../script/framework/ui/UIScrollSelectNew';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { chu, daiji, deyi, he, kaixin, shajiao, xiang, xinxu } from './motions';
import { EDGE } from './places';
import { levelMap66 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const PIPS = [1, 2, 3, 4, 5, 6] as const;

const die = (name: string, props: NodeProps = {}) =>
  new Node(name, props).add(...PIPS.map((pip) => new Sprite(`${pip}`, pic(`die${pip}`))));

const diceRow = (name: string, x: number, y: number, scale: number) =>
  new Node(name, { x, y, scale }).add(...[-2, -1, 0, 1, 2].map((at) => die('die', { x: at * 86 })));

// ---- the cat

const SEAT = { x: 0, y: -66, scale: 0.84 };
/** The height of the area above the table in which the cat is visible. */
const HOLE_HEIGHT = 500;

/** The signs for the cat's moods: sweat drops and musical notes. */
function moods() {
  const drop = (x: number, y: number, late: number) => {
    const node = new Sprite('drop', pic('sweat'), { x, y });
    const falls = inTurn(set({ y, opacity: 255, scale: 0.4 }), to(0.3, { scale: 1 }), by(0.9, { y: -46 }, sineIn));
    run(node, wait(late), forever(inTurn(falls, to(0.2, { opacity: 0 }), wait(0.2))));
    return node;
  };
  const note = (x: number, y: number, late: number) => {
    const node = new Sprite('note', pic('note'), { x, y });
    const rises = together(by(1.2, { x: 26, y: 44 }, sineOut), inTurn(to(0.3, { angle: 14 }), to(0.9, { angle: -14 })));
    run(
      node,
      wait(late),
      forever(inTurn(set({ x, y, opacity: 255, angle: 0 }), rises, to(0.2, { opacity: 0 }), wait(0.2))),
    );
    return node;
  };
  return new Node('moods', { zIndex: 4 }).add(
    new Node('xinxu').add(drop(-112, 120, 0), drop(-142, 62, 0.7)),
    new Node('deyi').add(note(-170, 96, 0), note(-210, 40, 0.7)),
  );
}

/** Our cat, dressed up for the evening. The table hides its lower part. */
function opponent() {
  const { data } = catFigure('cat', 'home');
  const motions = { daiji, xinxu, deyi, chu, xiang, he, kaixin, shajiao };
  const animNode = new Figure(
    'cat',
    { ...data!, motions },
    { ...SEAT, y: SEAT.y - EDGE - HOLE_HEIGHT / 2, anchorY: 0 },
  );
  const blushNode = new Sprite('blush', pic('blush'), { y: 44, opacity: 0 });
  const moodNode = moods();
  animNode
    .part('head')!
    .add(new Sprite('bow', pic('bow'), { x: 104, y: 156, angle: -32, zIndex: 3 }), blushNode, moodNode);
  const behind = new Mask('behind', { y: EDGE + HOLE_HEIGHT / 2, width: 900, height: HOLE_HEIGHT }).add(animNode);
  const paws = (['armLeft', 'armRight'] as const).map(
    (arm, i) => new Sprite('paw', cat(arm), { x: (i ? 1 : -1) * 62, y: EDGE + 130, scale: 0.8 }),
  );
  const gloveNode = new Node('glove', { x: 128, y: EDGE + 2 }).add(
    ...([0, 1, 2, 3, 4, 5, 6, 7, 8] as const).map(
      (number) => new Sprite(`${number}`, pic(`shou${number}`), { anchorY: 0.04, scale: 0.82 }),
    ),
  );
  return { animNode, blushNode, moodNode, gloveNode, behind, paws };
}

// ---- calls and texts

/** Creates a node for a call such as "three fives": the number of dice as text, and their value as a die. */
const call = (name: string, props: NodeProps, color: number, size: number) => {
  const dian = die('dian', { x: size * 1.08, scale: size / 84 });
  return new Node(name, props).add(
    new Label('call', '', { x: -size * 0.56, width: size * 2, height: size * 1.3, fontSize: size, color }),
    dian,
  );
};

function bubble() {
  const size = { width: 388, height: 150 };
  // The tip of the bubble's tail is at the position of the node.
  const middle = { x: size.width / 2 - 36, y: size.height / 2 + 12 };
  return new Node('aiTalk', { x: 198, y: 132, zIndex: 5 }).add(
    new Sprite('speech', ui('bubble'), { mode: 'sliced', ...middle, y: size.height / 2, ...size }).with(Spoken),
    new Label('line', '', { ...middle, width: size.width - 52, height: 100, fontSize: 33, wrap: true }),
    call('call', middle, 0x7a4526, 62),
  );
}

function board() {
  const side = (name: string, who: string, color: number) =>
    call(name, { y: 2 }, 0xffffff, 58).add(new Label('who', who, { y: 62, fontSize: 28, color }));
  const playerTalkNode = new Node('calls').add(
    side('plLayout', '你叫了', 0x9bebcb),
    side('aiLayout', '猫姐叫了', 0xffb3c4),
  );
  const sumLabel = new Label('sum', '', { y: -51, fontSize: 28, color: 0xffe27a });
  const ruleNode = new Label('rule', '两家的骰子\n一起数！', { y: 8, fontSize: 44, color: 0xffffff });
  const node = new Sprite('board', pic('board'), { x: -404, y: 120 }).add(playerTalkNode, sumLabel, ruleNode);
  return { playerTalkNode, sumLabel, ruleNode, node };
}

// ---- the things on the table

function cup(name: string, x: number, y: number, scale: number) {
  const close = new Sprite('close', pic('cup'));
  return { close, node: new Node(name, { x, y, scale }).add(close) };
}

const glass = (name: string, x: number, y: number, scale: number) =>
  new Node(name, { x, y, scale }).add(
    ...(['ban1', 'ban', 'man', 'glass'] as const).map(
      (layer) => new Sprite(layer === 'glass' ? 'kong' : layer, pic(layer)),
    ),
  );

// ---- the buttons

function faces() {
  return new Node('callBtn', { x: -362, y: -312 }).add(
    ...PIPS.map((pip, i) =>
      button(
        `${pip}`,
        { width: 92, height: 92, x: (i - 2.5) * 98 },
        new Sprite('weiSelect', pic(`face${pip}`)),
        new Sprite('selected', pic(`chosen${pip}`)),
      ),
    ),
  );
}

/** The counts on the dial, from right to left, because the dial is mirrored. */
const COUNTS = [3, 10, 9, 8, 7, 6, 5, 4];

function counts() {
  const content = new Node('content').add(
    ...COUNTS.map((count) =>
      new Node(`${count}`).add(new Label('text', `${count}个`, { fontSize: 50, y: 4, scaleX: -1 })),
    ),
  );
  const node = new Sprite('callTime', pic('dial'), { x: 82, y: -312, scaleX: -1 }).add(content, new Node('hold'));
  return node.with(UIScrollSelectNew, { content, deltaX: 92, minScale: 0.6 });
}

/** A button for an answer, with its meaning below. */
const answer = (name: string, face: 'mint' | 'coral', word: string, meaning: string, x: number) =>
  button(
    name,
    { face, x, y: -310, width: 184, height: 108 },
    new Label('text', word, { fontSize: 50, y: 20 }),
    new Label('meaning', meaning, { fontSize: 27, y: -25 }),
  );

function level66() {
  const { animNode, blushNode, moodNode, gloveNode, behind, paws } = opponent();
  const aiTalkNode = bubble();
  const { playerTalkNode, sumLabel, ruleNode, node: boardNode } = board();
  const aiCup = cup('aiCup', 0, -46, 0.62);
  const playerbeizi = new Node('playerbeizi', { x: -330, y: -166 }).add(
    new Sprite('close', pic('cup'), { y: 10 }),
    new Sprite('open', pic('lying'), { x: 636, y: 10, angle: 6 }),
  );
  const aiDices = diceRow('aiDices', 0, -54, 0.66);
  const playerDices = diceRow('playerDices', -362, -186, 0.94);
  const yellow = { color: 0xffe27a, outline: 0x2f5f50 };
  const extraLabels = [
    new Label('aiExtra', '', { ...yellow, x: -222, y: -54, fontSize: 34 }),
    new Label('playerExtra', '', { ...yellow, x: -68, y: -186, fontSize: 44 }),
  ];
  const aiWine = glass('aiWine', 232, -22, 0.66);
  const playWine = glass('playWine', 130, -164, 0.84);
  const callBtn = faces();
  const list = counts();
  const callDiceNode = answer('callDice', 'mint', '叫', '我还有更多', 340);
  const kaiShaiNode = answer('kaiShai', 'coral', '开', '我不信！', 544);
  const parts = levelParts(pic('room'), {
    behind: [boardNode, behind, ...paws],
    things: [aiWine, aiDices, aiCup.node, playerDices, ...extraLabels, playWine, playerbeizi],
    front: [
      gloveNode,
      new Sprite('wild', pic('wild'), { x: 530, y: -186 }),
      callBtn,
      list,
      callDiceNode,
      kaiShaiNode,
      aiTalkNode,
    ],
  });
  return levelRoot(66, parts).with(levelMap66, {
    ...parts,
    animNode,
    gloveNode,
    pawNode: paws[1]!,
    blushNode,
    moodNode,
    aiTalkNode,
    playerTalkNode,
    sumLabel,
    ruleNode,
    callBtn,
    callDiceNode,
    kaiShaiNode,
    aiDices,
    playerDices,
    extraLabels,
    aibeizi: aiCup.close,
    playerbeizi,
    aiWine,
    playWine,
    list: list.getComponent(UIScrollSelectNew)!,
  });
}

export default levelBundle(66, { map: level66, sheet, hint, sounds });
