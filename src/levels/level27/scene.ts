// The bedroom and the mess in it.

import { Node, type Picture, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap27 } from './rules';

const pic = pictures<typeof art>(sheet);

const box = (name: string, x: number, y: number, width: number, height: number) =>
  new Node(name, { x, y, width, height });

const graffiti = (name: string, picture: Picture, x: number, y: number) =>
  scratchLayer(new Node(name, { x, y, width: picture.width, height: picture.height }), true, new Sprite('画', picture));

function level27() {
  const { things, places, shapes } = strays(
    {
      // Flowers may be dropped on their vase, and glasses on the books below them.
      bind15: { from: [355, -318, 50], to: [-140, 24], room: 190 },
      '16': { from: [-385, -315], to: [-140, -46] },
      小熊: { from: [325, -205, -10], to: [-520, 50] },
      抱枕: { from: [205, -205, 16], to: [-398, 22, 46], room: 140 },
      '4': { from: [-486, -312, 8], to: [566, -132] },
      bind3: { from: [-110, -200, -20], to: [562, -84], room: 150 },
      闹钟: { from: [135, -318, 10], to: [-52, -56], room: 80 },
      拖鞋: { from: [475, -322, 12], to: [-335, -226] },
      吉他: { from: [555, -205, -64], to: [162, -66] },
      书包: { from: [-75, -312, 12], to: [423, -4] },
      上衣: { from: [-280, -316, -16], to: [384, 134] },
      裙子: { from: [240, -312, -14], to: [460, 124] },
      帽子: { from: [-215, -195, -12], to: [577, 108] },
      足球: { from: [35, -322], to: [400, -136] },
      '18': { from: [-470, -205], to: [577, -10] },
      bind17: { from: [95, -205, 40], to: [577, -24], room: 90 },
      垃圾桶: { from: [-590, -200, 82], to: [50, -108] },
      // The towel jumps to the finger, so it needs room to stay on its hook when a finger only slips.
      ticket19: { from: [284, -84], to: [284, -84], room: 180 },
    },
    pic,
  );
  // The flowers are drawn behind their vase, so their place (`bind15`) comes first.
  places.sort((a, b) => Number(b.name === 'bind15') - Number(a.name === 'bind15'));
  const trashNode = things.find(({ name }) => name === '垃圾桶')!.add(box('target', 0, 40, 130, 110));
  const litter = [
    new Sprite('纸团', pic('paper'), { x: -180, y: -320 }),
    new Sprite('糖', pic('candy'), { x: 430, y: -205 }),
    new Sprite('骨头', pic('bone'), { x: 0, y: -205, angle: 30 }),
  ];
  const ticketNode = new Node('涂鸦').add(
    graffiti('ticket1', pic('ticket1'), -24, 190),
    graffiti('ticket2', pic('ticket2'), 176, 214),
    graffiti('ticket3', pic('ticket3'), 214, 92),
    graffiti('ticket4', pic('ticket4'), 36, 62),
  );
  const canPutNode = new Node('可摆放区域').add(
    box('floor', 0, -290, 1800, 230),
    box('bed', -400, -30, 420, 130),
    box('cupboard', 490, 200, 330, 60),
  );
  const areaNode = box('areaNode', 0, 60, 1334, 460);
  const parts = levelParts(pic('room'), {
    shapes,
    behind: [ticketNode, areaNode, canPutNode],
    places,
    things,
    litter,
  });
  return levelRoot(27, parts).with(levelMap27, { ...parts, areaNode, ticketNode, canPutNode, trashNode });
}

export default levelBundle(27, { map: level27, sheet, hint });
