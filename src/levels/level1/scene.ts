// The dressing table, the mirror with its cat, and the jewel box with its dancer.

import { Component, call, forever, inTurn, Mask, Node, run, Sprite, sineIn, sineOut, to } from '../../engine';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { catFigure } from '../../resources/cat/figure';
import { Lite } from '../../script/framework/Lite';
import hint from './hint.webp';
import { BULBS, GLASS } from './mirror';
import { pic, sheet } from './pictures';
import { levelMap1 } from './rules';
import sounds from './sounds';

const BOX = { x: 450, y: -42 };

const SIDE_SCALE = 0.6;

/** The dancer turns, and the music plays, as long as the jewel box is open. */
class Dance extends Component {
  private tune = 0;

  override onLoad() {
    const dancer = this.node as Sprite;
    const halfTurn = (look: '舞者' | '舞者背') =>
      inTurn(
        to(0.4, { scaleX: SIDE_SCALE }, sineIn),
        call(() => dancer.wear(pic(look))),
        to(0.4, { scaleX: 1 }, sineOut),
      );
    run(dancer, forever(inTurn(halfTurn('舞者背'), halfTurn('舞者'))));
  }

  override onEnable() {
    this.tune = Lite.audio.playAudio('八音盒', true);
  }

  override onDisable() {
    Lite.audio.stopSound(this.tune);
  }
}

/** The cat in the mirror. Only the part of it that is within the glass is visible. */
const cat = () => catFigure('猫', 'home', { y: -GLASS.height / 2 - 66, scale: 0.82 });

function mirror(figure: Node) {
  const bulbs = new Node('灯泡', { x: GLASS.x, y: GLASS.y }).add(
    ...BULBS.map((place) => new Sprite('灯', pic('灯'), { ...place, opacity: 0, scale: 0.3 })),
  );
  const glass = new Mask('镜子', GLASS).add(new Sprite('镜面', pic('镜面')), figure);
  return { bulbs, parts: [glass, new Sprite('镜框', pic('镜框'), { x: GLASS.x, y: GLASS.y - 23 })] };
}

function level1() {
  const figure = cat();
  const { bulbs, parts: glass } = mirror(figure);
  const night = new Sprite('夜', pic('夜'), { width: 1800, height: 1000, mode: 'mirrored' });

  const { things, places, shapes } = strays(
    {
      眼影盘: { from: [-440, -186, 8], to: [-509, 87] },
      粉扑: { from: [-300, -270], to: [-352, 82] },
      指甲油红: { from: [-596, -180, -12], to: [-552, -32] },
      指甲油紫: { from: [-160, -180, 70], to: [-484, -32] },
      指甲油蓝: { from: [590, -190, 14], to: [-416, -32] },
      口红: { from: [330, -270, 66], to: [-344, -33] },
      香水: { from: [-530, -266, -6], to: [-386, 204] },
      面霜: { from: [430, -182], to: [-496, 189] },
      戒指: { from: [40, -172, 10], to: [BOX.x - 66, 58], room: 110 },
      项链: { from: [-410, -282, -8], to: [BOX.x + 64, 58], room: 110 },
      粉刷: { from: [190, -196, 62], to: [240, 4, 8] },
      梳子: { from: [-100, -276, -74], to: [286, 2, -8] },
      蝴蝶结: { from: [140, -282, 6], to: [46, 152, -14] },
    },
    pic,
  );
  const shape = (name: string) => shapes[places.findIndex((place) => place.name === name)]!;
  shape('蝴蝶结').scale = figure.scale;
  // The shapes of the jewellery are children of the jewel box. All other shapes are drawn behind the box. There, the
  // box would hide the jewellery's shapes.
  const inBox = ['戒指', '项链'].map(shape);
  const inBoxShapes = new Node('shapes').add(...inBox).with(Outlines);

  const dancer = new Sprite('舞者', pic('舞者'), { x: BOX.x, y: 70 }).with(Dance);
  const inside = new Node('打开').add(new Sprite('盖', pic('打开'), { x: BOX.x, y: 63 }), dancer);
  // The contents are children of the box, so that everything hops together and a tap anywhere shuts the box.
  for (const part of [inside, inBoxShapes]) part.set({ x: -BOX.x, y: -BOX.y });
  const box = new Sprite('首饰盒', pic('首饰盒'), BOX)
    .add(inside, inBoxShapes)
    .with(LevelDoor, { inside, seconds: 0.2 });
  const cup = new Sprite('杯子', pic('杯子'), { x: 262, y: -62 });
  const parts = levelParts(pic('room'), {
    scenery: [...glass, night, bulbs],
    shapes: shapes.filter((one) => !inBox.includes(one)),
    behind: [box],
    places,
    things,
    front: [cup],
  });
  return levelRoot(1, parts).with(levelMap1, {
    ...parts,
    cat: figure,
    bulbs,
    night,
    dim: [box, cup],
    inside,
  });
}

export default levelBundle(1, { map: level1, sheet, hint, sounds });
