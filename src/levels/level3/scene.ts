// The living room with the wrapped picture.

import { FullWindow, Layout, Node, pictures, Sprite, WHITE } from '../../engine';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { catFigure } from '../../resources/cat/figure';
import { StopPropagation } from '../../script/framework/ui/StopPropagation';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { bubbleItem, levelMap3 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const VASE = { x: -330, y: 8 };
const WALL = { x: 60, y: 160 };
const COLUMNS = 15;

function level3() {
  const bottleNode = new Sprite('瓶子', pic('vase'), VASE);
  const behind = [
    new Sprite('lightAnim', pic('light'), { ...WALL, active: false }),
    bottleNode,
    new Sprite('bin', pic('bin'), { x: -580, y: -222 }),
  ];
  // Scenery that is swept away together with the items after a loss.
  const otherNode = new Node('otherNode').add(
    new Sprite('teapot', pic('teapot'), { x: -170, y: -10 }),
    new Sprite('books', pic('books'), { x: -432, y: -8 }),
  );
  const places = [
    new Node('花束', { x: VASE.x, y: VASE.y + 112, width: 170, height: 200 }),
    new Node('bubble1', { ...WALL, width: 190, height: 210 }),
  ];
  const scenery = [new Sprite('钉子', pic('nail'), { x: WALL.x, y: WALL.y + 84 })];
  const shapes = [shapeFor(places[1]!, pic('portrait/place'))];
  shapes[0]!.state.isEarly = true;
  const cat = catFigure('猫', 'home', { x: 470, y: -136, scale: 0.58 });
  const wrapped = new Sprite('bubble1', pic('portrait'), { x: 210, y: -150, angle: -8 });
  const things = [
    new Sprite('花束', pic('bouquet'), { x: -20, y: -280, angle: 62 }),
    wrapped.add(new Sprite('泡泡纸', pic('wrap'))),
  ];
  const litter = [new Sprite('纸团', pic('paper'), { x: -380, y: -318 })];

  const mask = new Sprite('mask', WHITE, { color: 0x4a2a16, opacity: 150 }).with(FullWindow);
  const layout = new Sprite('layout', pic('sheet')).with(Layout, { type: 'grid', columns: COLUMNS, spacing: 1 });
  const bubbleNode = new Node('bubbleNode').add(mask, layout).with(StopPropagation);
  const parts = levelParts(pic('room'), {
    scenery: [...scenery, cat],
    shapes,
    behind: [...behind, otherNode],
    places,
    things,
    litter,
    front: [bubbleNode],
  });
  const areaNode = new Node('areaNode', { width: 1300, height: 700 });
  parts.view.add(areaNode);
  return levelRoot(3, parts).with(levelMap3, { ...parts, areaNode, bottleNode, bubbleNode, cat });
}

function bubble() {
  const showNode = new Sprite('showNode', pic('完整的泡泡'));
  const hideNode = new Sprite('hideNode', pic('挤破的泡泡'));
  const anim = new Sprite('anim', pic('boom1'), { active: false });
  const { width, height } = showNode;
  return new Node('bubbleItem', { width, height })
    .add(hideNode, showNode, anim)
    .with(bubbleItem, { showNode, hideNode, anim });
}

export default levelBundle(3, { map: level3, sheet, hint, sounds, entities: { bubbleItem: bubble } });
