// A small repair shop on a rainy evening, with a very old television on the bench.

import { cable } from '../../art/cable.ts';
import { art, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  gleam,
  glow,
  line,
  oval,
  pegboardAt,
  put,
  rect,
  room,
  rowAt,
  shadowed,
  shelfAt,
  shining,
  soft,
  thing,
  windowAt,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { paintbrush, sponge, spray, tray } from '../../art/tools.ts';
import { CABLE } from './places.ts';
import * as on from './programmes.art.ts';
import * as tv from './television.art.ts';
import { SHOP, TAG } from './texts.ts';

const start = [CABLE.start.x, CABLE.start.y] as const;
const end = ({ x, y }: typeof CABLE.start) => [x, y - 46] as const;

/** A sign on two chains. */
const sign = at(
  366,
  282,
  `${line('M-90-110V-30M90-110V-30', 5, '#8A6A50')}${shadowed(rect(-130, -34, 260, 74, 22, soft(COLOURS.wood)))}${rect(-120, -25, 240, 56, 16, '#FFF1DA')}${words(SHOP, 0, 16, 40, '#A9592C')}`,
);

const socket = at(
  CABLE.socket.x,
  CABLE.socket.y,
  `${shadowed(rect(-52, -52, 104, 104, 26, soft('#FFFFFF')))}${rect(-38, -38, 76, 76, 18, '#EDE6DF')}${rect(-17, -20, 9, 26, 4, '#5A4C52')}${rect(8, -20, 9, 26, 4, '#5A4C52')}`,
);

/** A wall lamp on a bent arm, which lights the bench. */
const lamp = at(
  -600,
  -150,
  `${line('M-10-100L-34-150L64-262', 12, '#3C8F7A')}${shadowed(rect(-28, -124, 34, 46, 11, soft('#4FB79A')))}${oval(-34, -150, 12, 12, '#9BEBCB')}${shadowed(put(84, -262, `<path d="M-50 34C-46-26 46-26 50 34z" fill="${soft('#5FCBA8')}"/>${gleam(-20, -4, 34, 7, 0.6)}`, -30))}`,
);

export default art({
  room: room(
    {
      light: 'lamp',
      wall: ['#7FA5B5', '#5C8298'],
      pattern: 'planks',
      ink: ['#FFFFFF', 0.22],
      horizon: -100,
    },
    pegboardAt(0, 130, 760, 330),
    windowAt(-560, 190, null, 'drizzle', { width: 280, height: 230, frame: COLOURS.wood }),
    shelfAt(560, 140, 280, COLOURS.wood),
    rowAt(560, 140, 260, ['radio', 'telephone'], 96),
    sign,
    worktopAt(-110, -345, 'wood', darker(COLOURS.wood, 0.2), '#DDA36C'),
    socket,
    lamp,
    shining(at(-490, 60, oval(0, 0, 190, 170, glow('#FFE9A855', '#FFE9A800')))),
    thing('screwdriver', 40, -318, 96, 20, 'lift'),
    thing('nut-and-bolt', 128, -326, 50, 0, 'lift'),
  ),
  盘: { ...tray(262, 470, 'steel'), density: 0.7 },

  后壳: tv.back,
  ...tv.boards,
  喇叭: tv.speaker,
  显示器: tv.tube,
  外壳: tv.front,
  按钮: tv.keys,
  开关: tv.knob,
  垫: tv.mat,
  灰板: { ...tv.dustyBoard, density: 0.85 },
  焦板: { ...tv.burntBoard, density: 0.85 },

  外壳脏: tv.caseDirt,
  显示器脏: tv.tubeDirt,
  喇叭脏: tv.jamEar,
  按键脏: tv.jamPrints,
  灰: tv.boardDust,
  焦: tv.burns,
  尘: tv.dust,
  果酱: tv.blot,
  泡沫: tv.suds,
  外壳沫: tv.caseSuds,
  按键沫: tv.keySuds,

  海绵擦: sponge(),
  清洁剂: spray(COLOURS.mint),
  刷子: paintbrush('#FFE9C2', COLOURS.coral),
  蓝光: tv.torch,

  线1: cable(start, end(CABLE.socket), 90),
  线2: cable(start, end(CABLE.rest), 50),

  /** The tag on the plug. It says that the television has to be repaired first. */
  牌: svg(
    170,
    104,
    line('M4 56C24 30 44 76 68 50', 5, '#FFF1DA') +
      rect(60, 4, 106, 96, 18, '#F4523F') +
      rect(66, 10, 94, 84, 13, 'none', 'stroke="#fff" stroke-width="4"') +
      TAG.map((text, i) => words(text, 113, 47 + i * 36, 34, '#FFFFFF')).join(''),
    { density: 1.1 },
  ),

  雪花: on.snow,
  地球: on.world,
  主播台: on.desk,
  领带: on.tie,
  滚动: on.ticker,
  头条: on.headline,
  ...on.ribbons,
  月夜: { ...on.moonlight, density: 0.85 },
  白猫: { ...on.beloved, density: 1.1 },
  鱼: on.fish,
  片名: on.logo,
});
