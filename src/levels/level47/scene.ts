// The chopping board with the fish, the torches and the knife, and the cat behind it.

import { Digits, type Figure, Label, Mask, Node, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { resultLayer } from '../../gameform/script/quiz/OwnResult';
import { catBehind } from '../../resources/cat/figure';
import { digit, pic as ui } from '../../resources/pictures';
import { button, panel, stuck } from '../../resources/ui';
import { FitAcross } from '../../script/framework/ui/FitAcross';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { BOARD, EDGE, FISH, FLAME, LANES, NOZZLE, RAISED, REACH } from './lanes';
import { MOODS } from './moods';
import { levelMap47 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const SIZE = 1;

function fish() {
  const looks = { fish: '鱼', 鱼红: '鱼红', completeAnim: '鱼骨' } as const;
  const sprites = Object.entries(looks).map(([name, look]) => new Sprite(name, pic(look), { scale: SIZE }));
  sprites[0]!.add(new Sprite('怕', pic('鱼怕'), { active: false }));
  return new Node('fishNode', { x: FISH, y: LANES[0], zIndex: 100 }).add(
    new Sprite('shadom', pic('影子'), { y: -66, width: 270, height: 72 }),
    ...sprites,
  );
}

/** A paw with a torch. The flame starts at the nozzle. */
function torch(lane: number) {
  const flame = new Sprite('firefire', pic('flame'), { x: 6, y: 2, anchorX: 1, width: FLAME, active: false });
  return new Node(`fire${lane + 1}`, { x: NOZZLE, y: LANES[lane], active: false, zIndex: 110 - lane }).add(
    flame,
    new Sprite('torch', pic('torch'), { x: 104 }),
    new Sprite('arm', pic('arm'), { x: 196, y: 270 }),
  );
}

/** Height of the opening through which the cat is visible. */
const HOLE_HEIGHT = 300;

/** The cat, with a knife behind its back. */
function hungryCat() {
  const [cat, ...paws] = catBehind(300, EDGE, 0.62, MOODS);
  const raisedNode = new Sprite('raised', pic('raised'), { x: 428, y: RAISED - 200, angle: -14, active: false });
  cat!.y -= EDGE + HOLE_HEIGHT / 2;
  const behind = new Mask('behind', { y: EDGE + HOLE_HEIGHT / 2, width: 1800, height: HOLE_HEIGHT }).add(
    raisedNode,
    cat!,
  );
  return { catNode: cat as Figure, raisedNode, nodes: [behind, ...paws] };
}

function introPanel() {
  const line = (y: number, text: string, ...pictures: Node[]) =>
    new Node('tip', { y }).add(
      ...pictures,
      new Label('text', text, { x: 96, width: 380, height: 60, fontSize: 38, align: 'left' }),
    );
  const small = { scale: 0.62 };
  return new Node('layer_panel', { y: 58 }).add(
    panel('panel', 700, 350, '求生欲'),
    line(
      84,
      '上下滑：翻个身',
      new Sprite('up', pic('up'), { x: -238, ...small }),
      new Sprite('down', pic('down'), { x: -160, ...small }),
    ),
    line(-6, '点一下：跳起来', new Sprite('jump', pic('jump'), { x: -200, ...small })),
    line(-96, '躲过火和刀，活两分钟！', new Sprite('fish', pic('鱼'), { x: -200, scale: 0.42 })),
  );
}

function level47() {
  const fishNode = fish();
  const knifeNode = new Sprite('knifeNode', pic('cleaver'), {
    x: FISH + REACH,
    y: BOARD.y + 90,
    zIndex: 150,
    active: false,
  });
  knifeNode.add(new Sprite('arm', pic('arm'), { x: 4, y: 570 }));
  const warningNode = new Sprite('knife', pic('warning'), { x: FISH + 250, y: BOARD.y, zIndex: 160, active: false });

  const labCountdown = new Digits('labCountdown', digit, { x: 22, y: 4, scale: 0.92 }, 1);
  const countdownNode = new Sprite('countdownNode', ui('clock-plate')).add(
    new Sprite('clock', ui('clock'), { x: -82, y: 5 }),
    labCountdown,
  );
  const lifeNode = new Node('lifeLayout', { x: -252 }).add(
    ...[-1, 0, 1].map((at) => new Sprite('life', pic('life'), { x: at * 68 }).add(new Sprite('live', pic('live')))),
  );
  const score = new Node('score', { width: 720, height: countdownNode.height })
    .with(FitAcross, { margin: 130 })
    .add(lifeNode, countdownNode);
  const buttonsNode = new Node('buttons').add(
    stuck(button('up', { icon: pic('up') }), { left: 26, bottom: 150 }),
    stuck(button('down', { icon: pic('down') }), { left: 26, bottom: 26 }),
    stuck(button('jump', { icon: pic('jump') }), { right: 26, bottom: 34 }),
  );
  const layer_panel = introPanel();
  const gameEndLayer = resultLayer(
    '求生报告',
    new Sprite('king', pic('king'), { x: -232, y: 142 }),
    new Label('word', '这条鱼活到了', { x: 150, y: 52, fontSize: 34 }),
    new Label('winking', '长命百岁！', { x: 150, y: 52, fontSize: 38, color: 0xff6b5c }),
    new Label('yearLabel', '', { x: 120, y: -14, fontSize: 76, color: 0xff6b5c, width: 150, height: 90 }),
    new Label('岁', '岁', { x: 218, y: -20, fontSize: 40 }),
    new Node('stamps', { x: 150, y: -104 }).add(
      ...(['59', '60', '90'] as const).map((age, i) => new Sprite(age, pic(age), { x: (i - 1) * 104, scale: 0.8 })),
    ),
  );
  const { catNode, raisedNode, nodes } = hungryCat();
  const parts = levelParts(pic('room'), {
    behind: nodes,
    things: [...LANES.map((_, lane) => torch(lane)), fishNode, knifeNode, warningNode],
  });
  const root = levelRoot(47, parts).add(buttonsNode, stuck(score, { top: 10 }), layer_panel, gameEndLayer);
  // The player may touch anywhere.
  root.hitTest = () => true;
  return root.with(levelMap47, {
    ...parts,
    lifeNode,
    gameEndLayer,
    layer_panel,
    fishNode,
    knifeNode,
    warningNode,
    catNode,
    raisedNode,
    countdownNode,
    labCountdown,
    buttonsNode,
  });
}

export default levelBundle(47, { map: level47, sheet, hint, sounds });
