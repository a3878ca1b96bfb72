// A gamer's room at night: neon light, a pegboard, and a computer covered with cat hair.

import { cable } from '../../art/cable.ts';
import { type Art, art } from '../../art/define.ts';
import {
  at,
  COLOURS,
  glow,
  line,
  oval,
  pegboardAt,
  rect,
  room,
  shadowed,
  shining,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { hammer, screwdriver, scrubBrush, spray, toothbrush, towel, tray } from '../../art/tools.ts';
import * as pc from './computer.art.ts';
import { CABLE } from './places.ts';
import * as on from './screen.art.ts';

const start = [CABLE.start.x, CABLE.start.y] as const;
const end = ({ x, y }: typeof CABLE.start) => [x, y - 46] as const;

const socket = at(
  CABLE.socket.x,
  CABLE.socket.y,
  `${shadowed(rect(-52, -52, 104, 104, 26, soft('#FFFFFF')))}${rect(-38, -38, 76, 76, 18, '#EDE6FF')}${rect(-17, -20, 9, 26, 4, '#5A4C72')}${rect(8, -20, 9, 26, 4, '#5A4C72')}`,
);

/** The outline of the neon fish, which always flickers a little. */
const FISH = 'M-86 4C-60-46 20-50 56-6L92-36V36L56 6C20 50-60 46-86 4zM-52-6h1M-18-26c12 16 12 36 0 52';

/** Limits the density of the pictures, since this level has many of them. */
const light = <Things extends Record<string, Art>>(things: Things) =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [name, { ...thing, density: 1.1 }])) as Things;

export default art({
  room: room(
    { light: 'neon', wall: ['#A79AE0', '#8272C4'], pattern: 'stripes', ink: ['#FFFFFF', 0.06], horizon: -100 },
    pegboardAt(0, 96, 1260, 420, '#CFC2F5'),
    worktopAt(-112, -352, 'wood', '#8A6AA8', '#C99AD0'),
    socket,
    shining(at(-552, 16, oval(0, 0, 190, 130, glow('#FF6FC044', '#FF6FC000')))),
  ),
  霓虹: {
    kind: 'svg',
    density: 1,
    width: 220,
    height: 120,
    body: `<g transform="translate(110 60)">${line(FISH, 13, '#FF6FC0', 'opacity=".55"')}${line(FISH, 6, '#FFE3F4')}</g>`,
  },
  盘: { ...tray(262, 520, 'sky'), density: 0.7 },

  箱: pc.box,
  主机盖: pc.lid,
  睁眼: pc.eyes,
  闭眼: pc.shut,
  疼: pc.ouch,
  螺丝: pc.screw,
  ...pc.parts,
  管: pc.tubes,
  灰团: pc.dustBunny,
  灯带: pc.lights,

  灰尘: pc.dustOnCase,
  污垢: pc.grimeOnCase,
  药水: pc.suds,
  ...pc.dirts,

  ...light({
    刷子: scrubBrush(COLOURS.lilac),
    清洁剂: spray(COLOURS.mint),
    毛巾: towel(COLOURS.honey),
    螺丝刀: screwdriver(COLOURS.coral, true),
    锤子: hammer(),
    牙刷: toothbrush(COLOURS.mint),
    气吹: pc.bulb,
  }),
  夹子: pc.peg,

  线1: cable(start, end(CABLE.socket), 90),
  线2: cable(start, end(CABLE.rest), 44),

  显示器: on.monitor,
  转圈: on.waiting,
  桌面: on.wallpaper,
  ...on.icons,
  战报: on.message,
});
