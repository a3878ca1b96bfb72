// The stall, the phone, the row of parts, and the cat that repairs phones.

import { Label, Mask, Node, type Picture, Sprite } from '../../engine';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import { pic as shared } from '../../resources/pictures';
import { UIScrollSelectNew } from '../../script/framework/ui/UIScrollSelectNew';
import { PhoneCall } from './call';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { CARD, KEYS, ORDER, PARTS, type PartName, type PartPlace, PHONE, ROW, SCREEN, TABLE } from './places';
import { levelMap39 } from './rules';
import sounds from './sounds';

const sized = (name: string, { width, height }: Picture, x: number, y: number, grows = 1) =>
  new Node(name, { x, y, width: Math.max(100, width * grows), height: Math.max(100, height * grows) });

function placesAndShapes() {
  const places = Object.entries<PartPlace>(PARTS).map(
    ([
      name,
      {
        at: [x, y],
        grows,
      },
    ]) => sized(name, pic(name as PartName), PHONE.x + x, PHONE.y + y, grows),
  );
  const shapes = places.map((place) => shapeFor(place, pic(`影${place.name as PartName}`)));
  // The outline of the board appears when the shell is in its place.
  shapes[1]!.state.after = [places[0]!];
  const cover = new Node('手机背', { ...PHONE, height: PHONE.height / 2 });
  const card = sized('电话卡', pic('电话卡'), CARD.x, CARD.y);
  places.push(cover, card);
  places.forEach((place, i) => {
    place.zIndex = i;
  });
  return { places, shapes: [...shapes, shapeFor(card, pic('影电话卡'))] };
}

/** Creates the front of the phone, with all pictures that its screen shows one after the other. */
function front() {
  const screen = (name: string, look: Parameters<typeof pic>[0]) =>
    new Sprite(name, pic(look), { ...SCREEN, active: false });
  const lockNode = screen('lockNode', '锁屏');
  const receiveNode = screen('receiveNode', '新消息').add(new Sprite('imgInfo', pic('信封'), { y: -10 }));
  const infoNode = screen('infoNode', '消息');
  const animNode = new Mask('animNode', { ...SCREEN, active: false }).add(
    new Sprite('hand1', pic('手1'), { x: -335, y: 8 }),
    new Sprite('hand2', pic('手2'), { x: 285, y: 8, scaleX: -1 }),
    new Sprite('击掌', pic('击掌'), { y: 12, scale: 0.6 }),
    new Label('des', '喵喵开机中', { y: -58, fontSize: 26 }),
  );
  const btnNode = new Node('btnNode').add(
    ...Object.entries(KEYS).map(
      ([name, [x, y, width, height]]) => new Node(name, { x, y, width: width + 4, height: height + 6 }),
    ),
  );
  // The tab of the film. It sticks out as soon as the film can be peeled off.
  const flap = new Sprite('揭我', pic('揭我'), { x: 80, y: 163, angle: 8, active: false });
  const film = new Sprite('贴膜', pic('贴膜')).add(flap);
  const phone = new Sprite('手机', pic('手机正'), { ...PHONE, active: false })
    .add(screen('手机亮', '开机屏'), animNode, lockNode, receiveNode, infoNode, btnNode, film)
    .with(PhoneCall, { lockNode, receiveNode, infoNode, btnNode });
  return { phone, film, animNode };
}

function saying() {
  const imgTitle = new Label('imgTitle', '', { y: 62, fontSize: 38, color: 0xf0604f });
  const imgDes = new Label('imgDes', '', { y: -4, width: 270, height: 80, fontSize: 28, wrap: true });
  const bubble = new Sprite('bubble', shared('bubble'), { mode: 'sliced', width: 330, height: 214, scaleX: -1 });
  const desNode = new Node('desNode', { x: 432, y: 128, active: false }).add(bubble, imgTitle, imgDes);
  return { desNode, imgTitle, imgDes };
}

function level39() {
  const things = ORDER.map((name, i) => new Sprite(name, pic(name), { zIndex: i }));
  const { places, shapes } = placesAndShapes();
  const { phone, film, animNode } = front();
  const { desNode, imgTitle, imgDes } = saying();
  const cover = new Sprite('手机背', pic('手机背'), { x: -330, y: PHONE.y });
  const cat = catFigure('猫', 'home', { x: 470, y: TABLE - 12, scale: 0.66 }).with(Idle);
  // The outline of the shell lies below the parts. If the player places the board first, the board must stay visible.
  const drawing = new Node('shapes').add(shapes[0]!).with(Outlines);
  const outlines = new Node('shapes').add(...shapes.slice(1)).with(Outlines);
  const scollNode = new Sprite('scollNode', pic('零件盘'), ROW);

  const parts = levelParts(pic('room'), {
    behind: [cat, drawing],
    places,
    things,
    front: [outlines, scollNode, phone, cover, desNode],
  });
  // Move the items into the row that the player scrolls.
  scollNode
    .add(parts.showItemNode)
    .with(UIScrollSelectNew, { content: parts.showItemNode, deltaX: 97, minScale: 0.66 });
  return levelRoot(39, parts).with(levelMap39, {
    ...parts,
    scollNode,
    desNode,
    imgTitle,
    imgDes,
    cover,
    phone,
    film,
    animNode,
    cat,
  });
}

export default levelBundle(39, { map: level39, sheet, hint, sounds });
