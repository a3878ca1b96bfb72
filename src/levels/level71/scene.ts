// The shed: a door with a hole, a bench with the radishes, tools on a board, grandma at the window, and a cat that
// keeps watch.

import { tipOf } from '../../art/tools/tips';
import { type Effect, Mask, Node, Particles, type Picture, type Point, Sprite } from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind, catFigure } from '../../resources/cat/figure';
import { Bowl } from './bowl';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  ASIDE,
  BENCH,
  BOARD,
  COIN,
  DOOR,
  FLAP,
  GRANDPA,
  HOLE,
  PATCH,
  PLAN,
  POTS,
  RED,
  RED_AT,
  SIZES,
  SOCK,
  WHITE,
  WHITE_AT,
  WINDOW,
} from './places';
import { levelMap71 } from './rules';
import sounds from './sounds';

/** The seeds that run out of their bag. */
const RUNNING: Effect = {
  pictures: [pic('瓜子粒')],
  rate: 34,
  life: [0.35, 0.6],
  area: [40, 10],
  direction: [250, 290],
  speed: [60, 180],
  gravity: 900,
  size: [[0.6, 0.9], 1],
  fade: [1, 1, 0],
  spin: [-300, 300],
};

/** Creates a faint picture of an item, which marks its place. */
const ghost = (name: '钱' | '红萝卜' | '白萝卜', place: Point, scale = 1) =>
  new Sprite(`影${name}`, pic(name), { ...place, scale, opacity: 110, zIndex: -2 });

/**
 * Creates a radish to be filled. From back to front: its inside, the item in it, its front, and the layers that hide
 * the seam when the radish is closed.
 */
const radish = (
  colour: '红' | '白',
  place: Point,
  { width, up, down }: typeof RED,
  takes: [name: '钱' | '红萝卜', place: Point, width: number, height: number],
) => {
  const [name, at, wide, high] = takes;
  // Only the lower half can be touched.
  const node = new Node(colour, { ...place, width, height: down, anchorY: 1 }).with(Bowl, { floor: place.y });
  return node.add(
    new Sprite('底', pic(`${colour}底`), { zIndex: -3 }),
    ghost(name, at, SIZES[name]),
    new Sprite('下', pic(`${colour}下`)),
    new Node(`放${name}`, { ...at, width: wide, height: high }),
    new Node(`放${colour}上`, { width, height: up }),
    new Sprite('合', pic(`${colour}合`), { active: false }),
    new Sprite('砂', pic(`${colour}砂`), { active: false }),
    layer(`${colour}胶水`, pic(`${colour}胶`)),
    layer(`${colour}毛笔${colour === '红' ? 3 : 6}`, pic(`${colour}漆`)),
  );
};

/** Creates an upper half. It can only be touched above the mouth, because the rest of its picture is empty. */
function upperHalf(name: '红上' | '白上', { width }: typeof RED) {
  const half = new Sprite(name, pic(name), ASIDE);
  half.hitTest = ({ x, y }) => Math.abs(x) < width / 2 && y > -20 && y < half.height / 2;
  return half;
}

/** The position of the white radish in the hole. */
const IN_HOLE = { x: HOLE.x, y: HOLE.y - 14 };

const door = () => {
  const on = (name: string, picture: Picture) => layer(name, picture).set({ x: HOLE.x, y: HOLE.y });
  return new Node('门', DOOR).add(
    new Sprite('门板', pic('门'), { zIndex: -4 }),
    new Sprite('猫门', pic('猫门'), { ...FLAP, y: FLAP.y + FLAP.height / 2, anchorY: 1, zIndex: -2 }),
    new Sprite('洞', pic('洞'), { x: HOLE.x, y: HOLE.y, zIndex: -3 }),
    ghost('白萝卜', IN_HOLE, SIZES.白萝卜),
    new Node('放白萝卜', { ...IN_HOLE, width: PATCH.width - 80, height: PATCH.height - 80 }),
    on('门瓜子', pic('瓜子层')),
    on('门胶水', pic('胶层')),
    on('门刮刀', pic('刮层')),
    on('门铲子', pic('铲层')),
    on('门毛笔11', pic('漆层')),
    on('门铅笔', pic('纹层')),
  );
};

/** Creates the plan: the tools for the door in their order, two in each row. */
const plan = () =>
  new Sprite('计划', pic('计划'), { ...PLAN, active: false }).add(
    ...(['瓜子', '胶水', '刮刀', '铲子', '毛笔', '铅笔'] as const).map((name, i) =>
      new Sprite(`${i}`, pic(name), {
        x: i % 2 ? 60 : -60,
        y: 68 - Math.floor(i / 2) * 74,
        scale: 0.42,
        angle: 24,
      }).add(...(name === '毛笔' ? [new Sprite('漆', pic('漆头11'), { y: 61 })] : [])),
    ),
  );

const ROWS = [BOARD.y + 84, BOARD.y - 84] as const;

function level71() {
  const granny = new Sprite('奶奶', pic('奶奶'), { x: -260, y: -34 });
  const outside = new Mask('窗外', WINDOW).add(granny);
  const bars = new Sprite('窗棂', pic('窗棂'), { x: WINDOW.x, y: WINDOW.y - 9 });
  const bench = new Node('桌', { y: BENCH.top }).add(
    new Sprite('桌面', pic('桌'), { y: -215, mode: 'wide' }),
    new Sprite('袜', pic('袜'), { x: SOCK.x, y: SOCK.y - BENCH.top }),
  );
  const drawing = plan();
  const roleNode = new Node('role').add(
    door(),
    drawing,
    bench,
    radish('红', RED_AT, RED, ['钱', { x: 0, y: 14 }, 150, 130]),
    radish('白', WHITE_AT, WHITE, ['红萝卜', { x: 0, y: 44 }, 180, 190]),
  );
  const edge = BOARD.y + BOARD.height / 2 + 14;
  const [head, ...paws] = catBehind(0, -60, 0.42);
  const lookout = new Node('望风', { x: BOARD.x - 30, y: edge + 60 }).add(
    new Mask('板后', { width: 220, height: 120 }).add(head!),
    ...paws,
  );
  const cat = catFigure('猫', 'home', { x: DOOR.x + FLAP.x, y: -318, scale: 0.5, active: false });
  cat.part('head')!.add(new Sprite('鱼', pic('鱼'), { y: 22, scale: 1.25 }));

  const [upper, lower] = ROWS;
  const brushHead = new Sprite('logo', pic('漆头3'), { y: 61 });
  const seeds = new Particles('流', RUNNING, { y: 60, angle: -130, active: false });
  const tools = [
    tool('胶水', pic('胶水'), BOARD.x - 112, upper, [...tip(tipOf('glue')), 40, 40]),
    tool('磨砂纸', pic('磨砂纸'), BOARD.x, upper, [0, -20, 90, 50]),
    tool('毛笔', pic('毛笔'), BOARD.x + 112, upper, [0, 74, 36, 30], brushHead),
    tool('瓜子', pic('瓜子'), BOARD.x - 116, lower, [0, 62, 60, 40], seeds),
    tool('刮刀', pic('刮刀'), BOARD.x - 22, lower, [...tip(tipOf('scraper')), 70, 30]),
    tool('铲子', pic('铲子'), BOARD.x + 66, lower, [0, 70, 70, 30]),
    tool('铅笔', pic('铅笔'), BOARD.x + 132, lower, [0, 82, 20, 20]),
  ];
  const pots = new Node('毛笔', { x: POTS.x }).add(
    ...([3, 6, 11] as const).map((colour, i) => new Sprite(String(colour), pic(`漆桶${colour}`), { y: POTS.ys[i] })),
  );
  const boxNode = new Node('boxNode').add(pots);
  const things = [
    ...tools,
    new Sprite('钱', pic('钱'), COIN),
    upperHalf('红上', RED),
    new Sprite('红萝卜', pic('红萝卜'), { x: -560, y: BENCH.foot + RED.down - 12, scale: 0.88, active: false }),
    upperHalf('白上', WHITE).set({ active: false }),
    new Sprite('白萝卜', pic('白萝卜'), { ...WHITE_AT, active: false }),
  ];
  const bubble = new Sprite('话', pic('问'), { x: WINDOW.x + 186, y: WINDOW.y + 30, active: false });
  const grandpa = new Sprite('爷爷', pic('爷爷'), { x: GRANDPA.x, y: GRANDPA.y - 130, active: false });
  const hush = new Sprite('嘘', pic('嘘'), { x: GRANDPA.x + 130, y: GRANDPA.y + 190, active: false });
  const parts = levelParts(pic('room'), {
    scenery: [outside, bars],
    behind: [lookout, boxNode, roleNode],
    things,
    front: [cat, bubble, grandpa, hush],
  });
  return levelRoot(71, parts).with(levelMap71, {
    ...parts,
    roleNode,
    boxNode,
    granny,
    bubble,
    bench,
    plan: drawing,
    lookout,
    cat,
    grandpa,
    hush,
  });
}

const tip = ({ x, y }: Point): [number, number] => [x, y];

export default levelBundle(71, { map: level71, sheet, hint, sounds });
